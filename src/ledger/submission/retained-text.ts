import { declarantForNickname } from '../declarants/declarants'
import { continuationDisplayItem } from '../drafts/carried-items'
import { id } from '../records/clock-and-ids'
import type { ContinuationBinding, ContinuationGroup, DraftContinuation, Slot } from '../records/continuation-records'
import type { LedgerOrder, RecognisedOrder, SubmissionSource } from '../records/order-records'
import { continuationFailure, type Outcome } from '../records/outcome'
import {
  type Books,
  DEFAULT_PRICING_PROFILE_ID,
  type DraftPendingItem,
  type WorkspaceState,
} from '../records/workspace-records'
import { type AcceptedPricing, acceptedPricingByNickname } from '../workspace/nickname-ownership'
import { withContextAbove } from './context-above'
import { type PendingSlot, pendingSlots, withItsPrice } from './pending-slots'
import { chosenPricing } from './submission-facts'

/** What was left open, and all that ties it to what was booked. */
interface Retention {
  /** The text in which the open items have their places. */
  readonly document: string
  readonly pending: readonly DraftPendingItem[]
  /** Absent when every order of the text was in the books already, without a source. */
  readonly source: SubmissionSource | undefined
  readonly orders: readonly LedgerOrder[]
  readonly accepted: readonly RecognisedOrder[]
  /** What the user has deleted from earlier leftovers, though it still stands in the text. */
  readonly deleted?: readonly Slot[]
}

/** Puts what was left open back into the draft. */
export function retainSubmission(state: Books, retention: Retention): Outcome {
  const { document, pending, source, orders, accepted, deleted = [] } = retention
  if (!pending.length) {
    return { ok: true, state: { ...state, draft: '', draftContext: null, pending: [], draftContinuation: null } }
  }

  if (!source) return continuationFailure(state)

  const booked = accepted.map((order) => withItsPrice(document, order))
  const found = pendingSlots(document, pending, [...booked, ...deleted])
  if (!found.ok) return continuationFailure(state, found.reason)
  const pricing = acceptedPricingByNickname(state)
  if (!pricing.ok) return continuationFailure(state, pricing.reason)

  const { originalContext } = source
  const parts = withContextAbove({ state, document, accepted, originalContext }, found.slots)
  const { retained, slots } = retainedText(document, parts)
  const draftContinuation: DraftContinuation = {
    version: 'android-draft-continuation.v1',
    id: id('draft-continuation'),
    sourceId: source.id,
    document,
    retained,
    slots: [...slots, ...deleted].toSorted((one, other) => one.start - other.start),
    groups: groupsOf(orders),
    originalContext,
    snapshot: JSON.stringify(orders),
    anchors: orders.map(({ id: orderId, start, end }) => ({ id: orderId, start, end })),
    bindings: [...new Set(slots.map(({ nickname }) => nickname))].map((nickname) =>
      bindingOf(nickname, state, source, pricing.owners),
    ),
  }
  const shown = pending.map((item) => continuationDisplayItem(item, draftContinuation))
  return { ok: true, state: { ...state, draft: retained, pending: shown, draftContinuation } }
}

/** A message for each part, under the name of its sender. */
function retainedText(
  document: string,
  parts: readonly PendingSlot[],
): { readonly retained: string; readonly slots: readonly Slot[] } {
  let retained = ''
  const slots = parts.map(({ start, end, nickname, contextText }) => {
    retained += `${retained && '\n\n'}${nickname}:\n`
    const displayStart = retained.length
    retained += contextText
    const editorStart = retained.length
    const leftText = document.slice(start, end)
    retained += leftText
    return { start, end, nickname, contextText, displayStart, editorStart, editorEnd: retained.length, leftText }
  })
  return { retained, slots }
}

/** The booked messages, each at the place that its first order tells. */
function groupsOf(orders: readonly LedgerOrder[]): readonly ContinuationGroup[] {
  const groups = new Map<string, ContinuationGroup>()
  for (const { groupId, submissionGroupId = '', sourceGroupRange: range } of orders) {
    if (groups.has(groupId)) continue
    groups.set(groupId, { id: groupId, submissionGroupId, ...(range && { start: range.start, end: range.end }) })
  }
  return [...groups.values()]
}

/** Who the sender is now, if anybody, and which odds he gets. */
function bindingOf(
  nickname: string,
  state: WorkspaceState,
  { pricingProfileIdsByDeclarant }: SubmissionSource,
  acceptedPricing: ReadonlyMap<string, AcceptedPricing>,
): ContinuationBinding {
  const declarant = declarantForNickname(state, nickname)
  const pricingProfileId =
    acceptedPricing.get(nickname)?.pricingProfileId ??
    (declarant && chosenPricing(pricingProfileIdsByDeclarant, declarant)) ??
    declarant?.pricingProfileId ??
    DEFAULT_PRICING_PROFILE_ID
  return { nickname, declarantId: declarant?.id ?? null, pricingProfileId }
}
