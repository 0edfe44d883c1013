import { type DeclarantLookup, ensureDeclarant } from '../declarants/declarants'
import { recognizeFreshSource } from '../drafts/fresh-recognition'
import { auditOrderIntegrity } from '../integrity/integrity-audit'
import { id, now } from '../records/clock-and-ids'
import { overlaps } from '../records/continuation-records'
import type { OrderScope } from '../records/integrity-records'
import type { Declarant, LedgerOrder, RecognisedOrder, SubmissionSource } from '../records/order-records'
import { type Plan, type Refusal, refuse } from '../records/outcome'
import type { Books, WorkspaceState } from '../records/workspace-records'
import { type AcceptedPricing, senderName } from '../workspace/nickname-ownership'
import { retainSubmission } from './retained-text'
import {
  batchConflict,
  batchIdOf,
  batchSource,
  bookedOrder,
  chosenPricing,
  isEdited,
  type Submission,
  type SubmissionOptions,
  shortKey,
  sortedOut,
  submissionFactKey,
  submissionFingerprint,
  submitted,
} from './submission-facts'

/** Books a text by itself: what can be booked is, and all else stays in the editor. */
export function submitFresh(
  workspace: Books,
  text: string,
  options: SubmissionOptions,
  acceptedPricing: ReadonlyMap<string, AcceptedPricing>,
): Submission {
  // A repeat is read as it was the first time, whatever year it is by now.
  const originalContext = batchSource(workspace, text, options)?.originalContext ?? null
  const recognised = recognizeFreshSource(workspace, text, { originalContext })
  if (!recognised.ok) return recognised

  const { state } = recognised
  const { accepted, pending } = sortedOut(recognised.view, options)
  if (!accepted.length) return refuse({ ...state, pending }, '没有可提交的已识别订单')

  const fingerprint = submissionFingerprint(text, accepted, options.pricingProfileIdsByDeclarant)
  const earlier = batchSource(state, text, options)
  if (earlier && batchIdOf(options) !== undefined) {
    const odds = { ...options.pricingProfileIdsByDeclarant }
    const hasSameOdds = JSON.stringify(earlier.pricingProfileIdsByDeclarant) === JSON.stringify(odds)
    if (earlier.originalText !== text || !hasSameOdds) return batchConflict(workspace)
    const orders = ordersOf(state, earlier)
    const refusal = auditRefusal(workspace, state, { orderIds: orders.map((order) => order.id) })
    if (refusal) return refusal
    if (workspace.draftContinuation || earlier.continuationBatches?.length) return submitted(workspace)
    if (shortKey(earlier.fingerprint) === fingerprint) {
      // A save that was given up may have arrived all the same. Then the draft still holds what was booked.
      const retained = retainSubmission(state, { document: text, pending, source: earlier, orders, accepted })
      return retained.ok ? submitted(retained.state) : { ...retained, state: workspace }
    }
    // The same text reads otherwise by now: what had no order may have one.
  }

  const found = withOwners(state, accepted, options, acceptedPricing)
  if (!found.ok) return { ...found, state: workspace }

  const isKnown = knownFacts(state, accepted, earlier)
  const unbooked = found.owned.filter(({ fact }) => !isKnown(fact))
  const source = earlier ?? (unbooked.length ? newSource(state, text, options, fingerprint) : undefined)
  const orders = source ? bookedOrders(unbooked, source, ordersOf(state, source)) : []
  const booked = withOrders(found.state, source, orders)

  const declarantIds = found.owned.map(({ declarantId }) => declarantId)
  const refusal = auditRefusal(workspace, booked, { declarantIds })
  if (refusal) return refusal

  const ownOrders = source ? ordersOf(booked, source) : []
  const retained = retainSubmission(booked, { document: text, pending, source, orders: ownOrders, accepted })
  if (!retained.ok) return { ...retained, state: workspace }
  return submitted(retained.state, orders)
}

const ordersOf = ({ ledger }: WorkspaceState, source: SubmissionSource): readonly LedgerOrder[] =>
  ledger.orders.filter(({ submissionSourceId }) => submissionSourceId === source.id)

/** The first thing wrong with some orders, as a refusal that hands back the workspace as it was. */
function auditRefusal(workspace: WorkspaceState, audited: WorkspaceState, scope: OrderScope): Refusal | undefined {
  const { issues } = auditOrderIntegrity(audited, scope)
  return issues[0] && refuse(workspace, issues[0].reason, { issues })
}

/** An accepted fact, for whom it is booked, and at which odds. */
interface OwnedFact {
  readonly fact: RecognisedOrder
  readonly declarantId: string
  readonly pricingProfileId: string
}

/** Finds or creates everybody before anything is booked. */
function withOwners(
  recognised: Books,
  facts: readonly RecognisedOrder[],
  { pricingProfileIdsByDeclarant }: SubmissionOptions,
  acceptedPricing: ReadonlyMap<string, AcceptedPricing>,
): Plan<{ state: Books; owned: readonly OwnedFact[] }> {
  const profileIds = new Set(recognised.pricingProfiles.profiles.map((profile) => profile.id))
  const lookup = declarantLookup(recognised.declarants)
  const owned: OwnedFact[] = []
  let state = recognised
  for (const fact of facts) {
    const found = ensureDeclarant(state, fact.nickname, lookup)
    if (!found) {
      const reason = '申报人显示名称尚未接纳为原单昵称，请核对后再提交'
      return { ok: false, reason, code: 'display-name-not-nickname' }
    }
    const { declarant } = found
    const pricingProfileId =
      acceptedPricing.get(senderName(fact.nickname))?.pricingProfileId ??
      chosenPricing(pricingProfileIdsByDeclarant, declarant) ??
      declarant.pricingProfileId
    if (!profileIds.has(pricingProfileId) || !mayUse(declarant, pricingProfileId)) {
      return { ok: false, reason: '所选赔率配置不存在或不在允许范围', code: 'invalid-pricing-profile' }
    }
    owned.push({ fact, declarantId: declarant.id, pricingProfileId })
    state = found.state
  }
  return { ok: true, state, owned }
}

function declarantLookup(declarants: readonly Declarant[]): DeclarantLookup {
  const byNickname = new Map<string, Declarant>()
  for (const declarant of declarants) {
    for (const nickname of declarant.nicknames) {
      if (!byNickname.has(nickname)) byNickname.set(nickname, declarant)
    }
  }
  return { byNickname, names: new Set(declarants.map(({ name }) => name)) }
}

const mayUse = (declarant: Declarant, profileId: string): boolean =>
  profileId === declarant.pricingProfileId ||
  (declarant.multiPricingEnabled && declarant.allowedPricingProfileIds.includes(profileId))

/** Tells whether a fact is in the books already, or belongs to a message that was changed or deleted there. */
function knownFacts(
  state: WorkspaceState,
  facts: readonly RecognisedOrder[],
  earlier: SubmissionSource | undefined,
): (fact: RecognisedOrder) => boolean {
  const factIds = new Set(facts.map((fact) => fact.id))
  const oldOrders = state.ledger.orders.filter((order) => !order.submissionSourceId && factIds.has(order.id))
  const own = earlier ? ordersOf(state, earlier) : []
  const oldIdentities = new Set(oldOrders.map((order) => identityOf(order.id, submissionFactKey(order))))
  // An order booked from leftovers has an id of its own, but the same key.
  const ownKeys = new Set(own.map((order) => shortKey(order.submissionFactKey)))
  const closedGroupIds = new Set([
    ...(earlier?.deletedSubmissionGroupIds ?? []),
    ...own.filter(isEdited).map(({ submissionGroupId }) => submissionGroupId),
  ])
  const isReadOtherwise = (fact: RecognisedOrder): boolean =>
    own.some((order) => order.submissionGroupId === fact.groupId && overlaps(order, fact))
  return (fact) => {
    const key = submissionFactKey(fact)
    const isBooked = ownKeys.has(key) || oldIdentities.has(identityOf(fact.id, key))
    return isBooked || closedGroupIds.has(fact.groupId) || isReadOtherwise(fact)
  }
}

const identityOf = (factId: string, factKey: string): string => JSON.stringify([factId, factKey])

function newSource(
  { draftContext }: WorkspaceState,
  originalText: string,
  options: SubmissionOptions,
  fingerprint: string,
): SubmissionSource {
  const batchId = batchIdOf(options)
  return {
    id: id('android-submission-source'),
    originalText,
    originalContext: draftContext,
    pricingProfileIdsByDeclarant: { ...options.pricingProfileIdsByDeclarant },
    ...(batchId !== undefined && { batchId, fingerprint }),
    createdAt: now(),
  }
}

/** Orders of one message stand in one group, also with those that were booked before. */
function bookedOrders(
  facts: readonly OwnedFact[],
  source: SubmissionSource,
  before: readonly LedgerOrder[],
): readonly LedgerOrder[] {
  const groupIds = new Map<string | undefined, string>()
  for (const { submissionGroupId, groupId } of before) {
    if (!groupIds.has(submissionGroupId)) groupIds.set(submissionGroupId, groupId)
  }
  return facts.map(({ fact, ...owner }) => {
    const groupId = groupIds.get(fact.groupId) ?? id('android-source-message')
    groupIds.set(fact.groupId, groupId)
    return bookedOrder(fact, {
      groupId,
      submissionSourceId: source.id,
      submissionOrderId: fact.id,
      submissionGroupId: fact.groupId,
      submissionFactKey: submissionFactKey(fact),
      ...owner,
    })
  })
}

function withOrders(state: Books, source: SubmissionSource | undefined, orders: readonly LedgerOrder[]): Books {
  const { ledger } = state
  const isNew = source && !ledger.submissionSources.includes(source)
  const submissionSources = isNew ? [...ledger.submissionSources, source] : ledger.submissionSources
  return { ...state, ledger: { ...ledger, orders: [...ledger.orders, ...orders], submissionSources } }
}
