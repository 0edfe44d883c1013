import { html, render } from 'lit-html'
import { getOrderGroupEdit, type OrderGroupEdit } from '../../ledger/booked-orders/group-edit'
import {
  getOrderInsertion,
  type InsertionPosition,
  type OrderInsertion,
} from '../../ledger/booked-orders/group-insertion'
import { optionalIdSet } from '../../ledger/facts/order-scope'
import type { OrderScope } from '../../ledger/records/integrity-records'
import type { WorkspaceState } from '../../ledger/records/workspace-records'
import type { WorkspaceViewSelectors } from '../../ledger/views/workspace-view'
import type { PreparedAnswer } from '../../platform/worker/recognition-controller'
import { syncFlatSelects } from '../controls/flat-select'
import { orderQuery } from '../shell/listed-declarants'
import { type OrderRow, pageElement } from '../shell/page-state'
import { adoptKeepingDraft, saveWorkspace } from '../shell/saving'
import { refreshDomainViewsInBackground } from '../shell/view-refresh'
import { mutationHandler } from '../shell/write-actions'
import { detailRequest, openOrderDetailSelection } from './detail-opening'
import { locateDetailOrder, scheduleDetailWindows } from './detail-orders'
import { closeOrderDialog, type DetailScreen, type OrderDialog } from './detail-state'

type EditMode = 'edit' | 'insert'

/** What is being typed; it is there as long as the detail. */
interface OrderEditor extends OrderDialog<OrderGroupEdit | OrderInsertion> {
  activeOrderEditMode: EditMode
}

const WORDS = {
  edit: { title: '修改原单', save: '保存修改', done: '原单已修改' },
  insert: { title: '插入订单', save: '确认插入', done: '订单已插入' },
} as const

const FAILED = '处理未完成，请重试'

/** Where a message is changed or inserted. Answers with what opens it. */
export function startOrderEditor(screen: DetailScreen): (mode: EditMode) => void {
  const editor: OrderEditor = { screen, layer: 'orderEditModal', plan: undefined, activeOrderEditMode: 'edit' }
  const cancel = (): void => {
    screen.detailEpoch += 1
    closeOrderDialog(editor)
  }
  const save = mutationHandler(screen.page, {
    capture: () => {
      showReason('')
      pageElement('saveOrderEdit').textContent = '正在识别…'
      return editCommand(editor)
    },
    run: (command) => saveOrderEdit(editor, command),
    redraw: () => nameSaving(editor),
  })
  render(dialog(cancel, save), screen.page.section('orderEditModal'))
  return (mode) => openOrderEditor(editor, mode)
}

// Drawn once: the texts are written at every opening.
const dialog = (cancel: () => void, save: (event: Event) => unknown) => html`
  <div class="dialog">
    <h2 id="orderEditTitle"></h2>
    <div id="orderInsertPositionField">
      <select id="orderInsertPosition" aria-label="插入位置">
        <option value="before">订单前</option>
        <option value="after">订单后</option>
      </select>
    </div>
    <textarea
      class="field"
      id="orderEditText"
      rows="6"
      aria-label="完整原单文本"
      aria-describedby="orderEditScope orderEditFeedback"
      @input=${() => showReason('')}
    ></textarea>
    <p class="notice" id="orderEditFeedback" role="alert" hidden></p>
    <p id="orderEditScope"></p>
    <div class="dialog-buttons">
      <button class="button" id="cancelOrderEdit" @click=${cancel}>取消</button>
      <button class="button next" id="saveOrderEdit" @click=${save}></button>
    </div>
  </div>`

const textField = (): HTMLTextAreaElement => pageElement('orderEditText') as HTMLTextAreaElement

const positionField = (): HTMLSelectElement => pageElement('orderInsertPosition') as HTMLSelectElement

function openOrderEditor(editor: OrderEditor, mode: EditMode): void {
  const { page, activeDetailOrder: order } = editor.screen
  if (!order) return

  const isInserting = mode === 'insert'
  const plan = isInserting ? getOrderInsertion(page.state, order.id) : getOrderGroupEdit(page.state, order.id)
  editor.activeOrderEditMode = mode
  editor.plan = plan.ok ? plan : undefined
  if (!plan.ok) {
    page.showToast(plan.reason)
    return
  }

  pageElement('orderEditTitle').textContent = WORDS[mode].title
  nameSaving(editor)
  pageElement('orderInsertPositionField').hidden = !isInserting
  positionField().value = 'after'
  syncFlatSelects()
  textField().value = 'sourceText' in plan ? plan.sourceText : ''
  pageElement('orderEditScope').textContent = isInserting
    ? '插在整条原单前或后，不插到原单内部。沿用申报人和赔率；彩种、玩法按输入，未写彩种用录单默认。'
    : `保存后自动识别本原单的${plan.orderIds.length}笔订单；删除部分内容请修改此完整原单。`
  showReason('')
  page.section('orderEditModal').classList.add('show')
  requestAnimationFrame(() => textField().focus())
}

const nameSaving = ({ activeOrderEditMode: mode }: OrderEditor): void => {
  pageElement('saveOrderEdit').textContent = WORDS[mode].save
}

function showReason(reason: string): void {
  const line = pageElement('orderEditFeedback')
  line.textContent = reason
  line.hidden = !reason
}

/** What the user saw when saving. */
interface EditCommand {
  readonly epoch: number
  readonly order: OrderRow | undefined
  readonly editPlan: OrderEditor['plan']
  readonly editMode: EditMode
  readonly detailIds: readonly string[]
  readonly detailScroll: number
  readonly explicitScope: boolean
  readonly text: string
  readonly position: InsertionPosition
}

const editCommand = ({ screen, plan, activeOrderEditMode }: OrderEditor): EditCommand => ({
  epoch: screen.detailEpoch,
  order: screen.activeDetailOrder,
  editPlan: plan,
  editMode: activeOrderEditMode,
  detailIds: screen.activeDetailIds,
  detailScroll: pageElement('detailContent').scrollTop,
  explicitScope: screen.activeDetailExplicitScope,
  text: textField().value,
  position: positionField().value === 'before' ? 'before' : 'after',
})

async function saveOrderEdit(editor: OrderEditor, command: EditCommand): Promise<void> {
  const { screen } = editor
  const { recognition, ports } = screen.page
  const { order, editPlan } = command
  if (!order || !editPlan) return
  const dropsRecognition = recognition.isBusy()
  const startedAt = performance.now()
  const revision = ports.entry.sourceRevision()
  const saved = await saveMutation(screen, command, order.id, editPlan, revision)
  if (saved) await showChanged(editor, command, { ...saved, startedAt, revision })
  // The worker leaves a recognition for this, and nobody else would ask for it again.
  if (dropsRecognition) ports.entry.recognizeNow()
}

/** What is stored now, and whose orders are whose. */
interface SavedMutation {
  readonly state: WorkspaceState
  readonly orderIds: readonly string[]
  readonly replacedOrderIds: readonly string[]
}

/** Has the worker read the text and saves what it made of it. Whatever is refused stays in the editor, with the reason. */
async function saveMutation(
  screen: DetailScreen,
  { epoch, editMode: mode, text, position }: EditCommand,
  orderId: string,
  editPlan: OrderGroupEdit | OrderInsertion,
  revision: number,
): Promise<SavedMutation | undefined> {
  const { intake, store, recognition } = screen.page
  const refuse = (reason: string): undefined => {
    if (screen.detailEpoch === epoch) showReason(reason)
  }
  const context = intake.capture()
  const baseline = store.prepareBaseline()
  const { expectedSnapshot } = editPlan
  const insertion = 'batchId' in editPlan && { batchId: editPlan.batchId }
  const answer = await recognition
    .prepareOrderMutation(
      { state: context.state, context, text, revision },
      { mode, orderId, expectedSnapshot, position, ...insertion },
    )
    .catch((): PreparedAnswer => ({ ok: false, reason: FAILED }))
  const { prepared, reason = FAILED, orderIds = [], replacedOrderIds = [] } = answer
  if (!prepared) return refuse(reason)
  if (screen.detailEpoch !== epoch || intake.capture().version !== context.version) return undefined

  const saved = await saveWorkspace(screen.page, { prepared, expected: context.state, baseline }, 'order-mutation')
  return saved.ok ? { state: saved.state, orderIds, replacedOrderIds } : refuse(saved.reason)
}

interface ShownMutation extends SavedMutation {
  readonly startedAt: number
  /** Of the text on the entry screen, when saving began. */
  readonly revision: number
}

/** Takes up what was saved and opens the detail anew, unless the user has left it. */
async function showChanged(editor: OrderEditor, command: EditCommand, saved: ShownMutation): Promise<void> {
  const { screen } = editor
  const { page } = screen
  const { editMode, detailIds, explicitScope, text } = command
  const isCurrent = (): boolean => screen.detailEpoch === command.epoch
  const keepsScope = editMode === 'insert' || explicitScope
  const scope = keepsScope ? changedScope(screen.activeDetailScope, saved) : undefined
  // Asked while the view still fits the workspace: afterwards the page would have to work out another one for it.
  const selection: WorkspaceViewSelectors = {
    includeCurrentDraws: true,
    list: orderQuery(page),
    detail: detailRequest(page, detailIds, scope),
  }

  await nextTask()
  const adoptedAt = performance.now()
  adoptKeepingDraft(page, saved.state)
  if (page.ports.entry.sourceRevision() !== saved.revision) page.ports.entry.recognizeNow()
  await nextTask()
  if (!isCurrent()) {
    await refreshDomainViewsInBackground(page, { activeOnly: true, refreshDetail: false })
    return
  }

  if (scope) screen.activeDetailScope = scope
  const selected = (): WorkspaceViewSelectors | undefined => (isCurrent() ? selection : undefined)
  const view = await refreshDomainViewsInBackground(page, { refreshDetail: false }, selected)
  if (!isCurrent()) return

  closeOrderDialog(editor)
  openOrderDetailSelection(screen, detailIds, 'orders', keepsScope, undefined, view)
  showPlace(screen, command, saved)
  const now = performance.now()
  page.feedback.metric({
    link: 'order-mutation',
    stage: 'complete',
    milliseconds: now - saved.startedAt,
    orders: page.state.ledger.orders.length,
    characters: text.length,
    timings: { renderMs: now - adoptedAt },
  })
  page.showToast(WORDS[editMode].done)
}

/** Lets the page paint. */
const nextTask = (): Promise<unknown> => new Promise((next) => setTimeout(next))

/** The same orders with the new in place of the old. A scope that names no orders holds them already. */
function changedScope(scope: OrderScope, { orderIds, replacedOrderIds }: SavedMutation): OrderScope {
  const before = optionalIdSet(scope, 'orderIds')
  if (!before) return scope
  const replaced = new Set(replacedOrderIds)
  const kept = [...before].filter((id) => !replaced.has(id))
  return { ...scope, orderIds: [...new Set([...kept, ...orderIds])] }
}

/** After a change the user is where he was, after an insertion at the new order. */
function showPlace(
  screen: DetailScreen,
  { editMode, detailScroll }: EditCommand,
  { orderIds: [firstId = ''] }: SavedMutation,
): void {
  const { detailProjection: shown } = screen
  // The rows are measured in this frame too, before.
  requestAnimationFrame(() => {
    if (!shown || screen.detailProjection !== shown || screen.activeDetailTab !== 'orders') return
    if (editMode === 'insert') {
      locateDetailOrder(screen, firstId)?.scrollIntoView({ block: 'nearest' })
      return
    }
    pageElement('detailContent').scrollTop = detailScroll
    shown.scrolls.orders = detailScroll
    scheduleDetailWindows(screen)
  })
}
