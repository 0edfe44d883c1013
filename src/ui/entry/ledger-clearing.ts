/*
 * Deletes all booked orders after a question in a dialog. The first step makes a plan from the
 * current state and shows its number of orders; the second hands the token of that plan back, so a
 * ledger that changed in between is refused. Only once the emptied ledger is saved are the draft,
 * the open layers and the place among the questions reset, and the text in the editor read again.
 * Both steps share one `Clearing` object, which holds the plan and whether a clearing is running.
 */
import { html, render } from 'lit-html'
import { confirmClearLedger, previewClearLedger } from '../../ledger/booked-orders/clear-ledger'
import type { DestructivePlan } from '../../ledger/workspace/two-step-plans'
import type { LayerName, Page } from '../shell/page-state'
import { saveChange } from '../shell/saving'
import { mutationHandler } from '../shell/write-actions'
import type { EntryScreen } from './entry-state'
import { recognizeNow } from './recognition-exchange'

type ClearingPlan = DestructivePlan<'clear-ledger'>

interface Clearing {
  readonly screen: EntryScreen
  /** What the dialog shows. */
  pendingClearLedger: ClearingPlan | undefined
  /**
   * True from the confirmation until the save has ended; meanwhile neither a new question nor a
   * second confirmation is accepted.
   */
  clearLedgerBusy: boolean
}

/** What 清空账单 does, in two steps. */
export function ledgerClearing(screen: EntryScreen): () => void {
  // Made once for each call, so the returned handler finds the same plan and busy flag at every
  // press.
  const clearing: Clearing = { screen, pendingClearLedger: undefined, clearLedgerBusy: false }
  return () => askToClear(clearing)
}

function askToClear(clearing: Clearing): void {
  const { page, source } = clearing.screen
  if (clearing.clearLedgerBusy) return
  const plan = previewClearLedger(page.state)
  if (!plan.ok || !plan.hasRecords) {
    page.showToast(plan.ok ? '暂无可清空的账单' : plan.reason)
    return
  }
  source.blur()
  clearing.pendingClearLedger = plan
  showDialog(clearing, plan)
  page.section('clearLedgerModal').classList.add('show')
}

/**
 * Draws the whole dialog from the busy flag as it is now, so it must be called again after each
 * change of the flag.
 */
function showDialog(clearing: Clearing, { orderCount }: ClearingPlan): void {
  const { clearLedgerBusy: isBusy } = clearing
  render(
    html`
      <div class="dialog">
        <h2>清空全部账单？</h2>
        <p id="clearLedgerCopy">将删除全部 ${orderCount} 笔账单及相关兑奖记录，删除后无法恢复。</p>
        <div class="dialog-buttons">
          <button
            class="button" id="cancelClearLedger"
            ?disabled=${isBusy} @click=${() => closeClearLedger(clearing)}
          >取消</button>
          <button
            class="button danger" id="confirmClearLedger"
            @click=${(event: Event) => confirmClearing(clearing, event)}
          >${isBusy ? '正在清空…' : '确认清空'}</button>
        </div>
      </div>`,
    clearing.screen.page.section('clearLedgerModal'),
  )
}

function closeClearLedger(clearing: Clearing): void {
  clearing.pendingClearLedger = undefined
  clearing.screen.page.section('clearLedgerModal').classList.remove('show')
}

async function confirmClearing(clearing: Clearing, event: Event): Promise<void> {
  const { pendingClearLedger: plan, clearLedgerBusy } = clearing
  // The confirm button is not disabled while busy, only relabelled, so a second press has to be
  // stopped here. Without a plan the dialog was closed and there is nothing to confirm.
  if (!plan || clearLedgerBusy) return

  const showBusy = (isBusy: boolean): void => {
    clearing.clearLedgerBusy = isBusy
    showDialog(clearing, plan)
  }
  // The plan is the one read at the press. Closing the dialog sets `pendingClearLedger` to
  // undefined, but the run under way keeps its own.
  const clear = mutationHandler(clearing.screen.page, {
    capture: () => plan,
    run: (plan) => clearLedger(clearing, plan),
  })
  showBusy(true)
  await clear(event)
  showBusy(false)
}

/** The screens keep showing the old ledger until the empty one is saved. */
async function clearLedger(clearing: Clearing, { token }: ClearingPlan): Promise<void> {
  const { screen } = clearing
  const { page } = screen
  // The token ties the confirmation to the previewed orders: if `b` was booked after the question
  // was asked about `a`, this fails and nothing is saved.
  const cleared = confirmClearLedger(page.state, token)
  if (!cleared.ok) {
    closeClearLedger(clearing)
    page.showToast(cleared.reason)
    return
  }
  const isSaved = await saveChange(page, cleared.state)
  closeClearLedger(clearing)
  // After a failed save the draft, the batch and the open layers stay as they were; only the
  // dialog is gone.
  if (!isSaved) return

  // Drops the results of the last reading but not the text in the editor, which is why
  // `recognizeNow` has to follow.
  page.adoptDraft({ draftContext: null, pending: [], draftContinuation: null })
  forgetOrders(page)
  screen.pendingAnchor = undefined
  // No question is chosen, so the next step forward leads to the first one, at 0.
  screen.pendingCursor = -1
  screen.intakeBatchId = crypto.randomUUID()
  recognizeNow(screen)
  page.showToast(`已清空全部账单，共 ${cleared.removedOrderCount} 笔`)
}

/** Whatever other screens had open or picked is gone with the orders. */
function forgetOrders(page: Page): void {
  const { detail, orders, statistics } = page.ports
  detail.closeDetail()
  orders.setDeclarantEditMode(false)
  statistics.forgetAfterClear()
  // These layers can show an order or declarant picked before the clearing, so they are closed
  // whether open or not; removing an absent class does nothing.
  for (const layer of ORDER_LAYERS) page.section(layer).classList.remove('show')
}

const ORDER_LAYERS: readonly LayerName[] = [
  ...(['declarantDetail', 'orderGroupActions', 'orderEditModal', 'orderDeleteModal'] as const),
  ...(['declarantDeleteModal', 'formImageModal', 'detailShareModal'] as const),
]
