/*
 * Draws the right half of the entry screen from the recognition state. The filter step derives
 * viewState from rawState, and rendering then picks one of three views: a notice that work is
 * going on, a failure, or the messages. rawState decides which view is due, while the messages are
 * built from viewState, so viewState has to be set first. For the messages, orders and questions
 * are cut into pieces, sorted by place, merged per sender and drawn with a subtotal each.
 */
import { html, nothing, render, type TemplateResult } from 'lit-html'
import { shouldDisplayPending } from '../../engine/intake/review-policy'
import { loadedEngine } from '../../ledger/engine-access/engine'
import { pageElement } from '../shell/page-state'
import { attachmentEditorMarkup } from './attachment-entry'
import { renderBatchPricing } from './batch-pricing'
import { retireComparison, scheduleComparisonPresentation } from './comparison-numbers'
import { plain } from './editor-text'
import type { ComparisonCandidate, EntryScreen } from './entry-state'
import { pendingWay, showPlace, syncPendingNavigationState } from './pending-navigation'
import { isAttachmentPending, pendingRow } from './pending-row'
import {
  entryAmount,
  entryGroupAmount,
  mergeComparisonPieces,
  NO_NICKNAME,
  orderPieces,
  placeButton,
  type RecognisedPiece,
  type ShowPlace,
  totalCents,
} from './recognised-pieces'
import { retryRecognition } from './recognition-exchange'
import { markSource } from './source-editor'

/** Works out what of the result is shown, and draws the right half of the screen with it. */
export function applyFilter(screen: EntryScreen): void {
  const { orders, pending, presentation } = screen.rawState
  // Only the questions are filtered. One with an attachment pending stays whatever the review
  // policy says, and rawState itself is left whole.
  screen.viewState = {
    orders,
    pending: pending.filter((item) => isAttachmentPending(item) || shouldDisplayPending(item)),
    presentation,
  }
  renderRecognized(screen)
  renderBatchPricing(screen)
  // While the source has focus or an input method is composing, the marking is skipped and left to
  // a later call.
  const isTyping = screen.composing || document.activeElement === screen.source
  if (!isTyping) markSource(screen, plain(screen), false)
}

export function renderRecognized(screen: EntryScreen): void {
  const { recognitionFailure } = screen.rawState
  // This has to come before showMessages, which reads comparisonPresentationToken from the screen
  // and hands it on with the new candidates.
  retireComparison(screen)
  if (isAtWork(screen)) showInstead(screen, '正在识别…', status('正在识别…'))
  else if (recognitionFailure) showFailure(screen, recognitionFailure)
  else showMessages(screen)
}

/** While there is nothing else to see. */
function isAtWork(screen: EntryScreen): boolean {
  // The raw lists are asked, not the filtered ones: a result whose questions are all hidden is
  // still a result. The busy state is read back from the attribute that the recognition callbacks
  // write.
  const { orders, pending, recognitionFailure } = screen.rawState
  const isBusy = screen.recognized.getAttribute('aria-busy') === 'true'
  return isBusy && !orders.length && !pending.length && !recognitionFailure && plain(screen).trim() !== ''
}

const status = (text: string): TemplateResult => html`<p class="result-status">${text}</p>`

/**
 * Total and pane are written together, so the sum of an earlier result can't stay above a notice.
 */
function showInstead({ recognized }: EntryScreen, total: string, view: TemplateResult): void {
  render(total, pageElement('entryTotal'))
  render(view, recognized)
}

function showFailure(screen: EntryScreen, { reason, canRetry }: { reason: string; canRetry: boolean }): void {
  const retry = html`<button class="button" @click=${() => retryRecognition(screen)}>重新识别</button>`
  const view = html`${status(reason)}${canRetry ? html`<p class="result-status">${retry}</p>` : nothing}`
  showInstead(screen, '识别未完成，原文已保留', view)
  // showMessages does not run in this case, so the mark and the cursor for questions are reset
  // here, the cursor before the navigation is synced with it.
  screen.page.section('entry').classList.remove('has-pending')
  screen.pendingCursor = -1
  syncPendingNavigationState(screen)
}

function showMessages(screen: EntryScreen): void {
  const { page, viewState, comparisonPresentationToken, sourceRevision } = screen
  const { orders, pending } = viewState
  const text = plain(screen)
  const show: ShowPlace = (place) => showPlace(screen, place)
  page.section('entry').classList.toggle('has-pending', pending.length > 0)
  const pieces = [...orderPieces(viewState, show), ...pendingPieces(screen, text, show)]
  // A piece with a position sorts by that: an order that points back to 3 but has position 16
  // comes after a question at 8. The sort is stable, so on a tie orders stay before questions.
  pieces.sort((one, other) => (one.position ?? one.start) - (other.position ?? other.start))
  const messages = mergeComparisonPieces(pieces, text)
  const candidates = comparisonCandidates(messages, text)

  render(totalLine(screen), pageElement('entryTotal'))
  const ordersById = new Map(orders.map((order) => [order.id, order]))
  const blocks = messages.map((message, position) => {
    const start = candidates[position]?.nicknameStart ?? message.start
    const end = Math.min(start + message.nickname.length, text.length)
    return html`
      <section class="message-block">
        ${placeButton({ start, end, label: 'nickname' }, message.nickname, show, `定位昵称 ${message.nickname}`)}
        ${message.views}
        ${subtotalLine(entryGroupAmount(message, ordersById, pending))}
      </section>`
  })
  // What did not change keeps its elements, so a field in which somebody types keeps focus and caret.
  render(blocks.length ? blocks : status('暂无订单'), screen.recognized)
  if (candidates.length) {
    scheduleComparisonPresentation(screen, candidates, sourceRevision, comparisonPresentationToken)
  }
}

function pendingPieces(screen: EntryScreen, text: string, show: ShowPlace): readonly RecognisedPiece[] {
  const { targets, stepOf } = pendingWay(screen)
  // Besides making rows, this moves the cursor: the engine picks the target for the remembered
  // anchor, and -1 means that there is none.
  screen.pendingCursor = targets.length ? loadedEngine().pendingNavigationIndex(screen.pendingAnchor, targets) : -1
  syncPendingNavigationState(screen)
  return screen.viewState.pending.map((item, index) => {
    const attachmentEditor = isAttachmentPending(item) ? attachmentEditorMarkup(screen, item) : undefined
    const row = pendingRow(item, { index, stepOf, text, attachmentEditor, show })
    const { start, end, nickname } = item
    // Without a groupKey the merge goes by nickname and message header, and without order ids the
    // question adds nothing to the subtotal.
    return { start, end, nickname: nickname || NO_NICKNAME, orderIds: [], views: [row] }
  })
}

/** Each message from the last mention of its sender on; a sender who is not named begins with his message. */
function comparisonCandidates(messages: readonly RecognisedPiece[], text: string): readonly ComparisonCandidate[] {
  const firstMentions = new Map<string, number>()
  return messages.map(({ nickname, start, end }, position) => {
    // A nickname that is not in the text is remembered as -1, which ?? lets through, so each name
    // is searched from the front only once.
    const first = firstMentions.get(nickname) ?? text.indexOf(nickname)
    firstMentions.set(nickname, first)
    const isNamed = first >= 0 && first <= start
    // As first is at or before start, this search backwards always finds something. In 甲：01各10, a
    // line break and 甲：52各10, the piece at 10 gets the nickname at 8, not the one at 0.
    const nicknameStart = isNamed ? text.lastIndexOf(nickname, start) : start
    return { position, nickname, nicknameStart, sourceStart: nicknameStart, sourceEnd: end }
  })
}

function totalLine({ viewState: { orders, pending } }: EntryScreen): TemplateResult {
  const cents = totalCents(orders)
  const hint = pending.length ? html`<span class="doubtful">（含待确认）</span>` : nothing
  return html`已识别合计：<strong>${amountText(cents, Number.isSafeInteger(cents))}</strong>${hint}`
}

function subtotalLine({ cents, unresolved, valid }: ReturnType<typeof entryGroupAmount>): TemplateResult {
  // An amount that is not valid reads 待核对 instead of a number, independently of whether a question
  // is open.
  const amount = html`<strong>${amountText(cents, valid)}</strong>`
  return unresolved
    ? html`<p class="subtotal has-unresolved">已识别小计：${amount} · 含待确认</p>`
    : html`<p class="subtotal">本组合计：${amount}</p>`
}

const amountText = (cents: number, isExact: boolean): string => (isExact ? `${entryAmount(cents)}元` : '待核对')
