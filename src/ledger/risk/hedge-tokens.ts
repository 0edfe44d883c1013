import { groupedBy } from '../facts/sums'
import { id } from '../records/clock-and-ids'
import type { Region } from '../records/draw-regions'
import { jsonOf } from '../records/frozen-records'
import type { HedgeChange } from '../records/risk-records'
import type { WorkspaceState } from '../records/workspace-records'

/** What a suggestion was made from and what it says. It serves only while both still hold. */
interface HedgeDraft {
  readonly basis: readonly string[]
  /** The keys of what may be confirmed: all of it, or all that it says of one play. */
  readonly changes: readonly string[]
  readonly allowCapped: boolean
}

/** By token, the oldest first. */
const hedgeDrafts = new Map<string, HedgeDraft>()

/** Each key that the user types makes a suggestion, and most are never confirmed. */
const KEPT_DRAFTS = 256

/**
 * All that a suggestion rests on, as JSON texts. They are not joined: the text of an order is kept with the order, so
 * hundreds of suggestions do not hold the ledger hundreds of times.
 */
export function hedgeBasis(scoped: WorkspaceState, region: Region): readonly string[] {
  const { ledger, pricingProfiles, riskLimits, playThresholds, pendingHedgeRounding } = scoped
  // A hedge counts only while its snapshots are the texts of its orders, which are here anyway.
  const hedges = scoped.riskAdjustments.map(({ orderSnapshots, ...batch }) => batch)
  return [
    JSON.stringify([region, hedges, riskLimits, playThresholds, pendingHedgeRounding]),
    jsonOf(pricingProfiles),
    ...ledger.orders.map(jsonOf),
  ]
}

function hedgeChangesKey(changes: readonly HedgeChange[]): string {
  return JSON.stringify(
    changes.map(({ number = null, play = null, selection = null, amount }) => [number, play, selection, amount]),
  )
}

/** Hands out a suggestion with its token; an empty one needs none. */
export function stampHedgeChanges(
  scoped: WorkspaceState,
  region: Region,
  changes: readonly HedgeChange[],
  allowCapped = false,
): readonly HedgeChange[] {
  if (!changes.length) return changes

  const draftToken = id('hedge-draft')
  const plays = groupedBy(changes, ({ play = '' }) => play)
  hedgeDrafts.set(draftToken, {
    basis: hedgeBasis(scoped, region),
    changes: [changes, ...plays].map(hedgeChangesKey),
    allowCapped,
  })
  const [oldest] = hedgeDrafts.keys()
  if (hedgeDrafts.size > KEPT_DRAFTS) withdrawHedgeDrafts([oldest])
  return changes.map((change) => ({ ...change, draftToken }))
}

/** The suggestion of a token, if it was made from the same data and says the same. */
export function fittingHedgeDraft(
  token: string,
  basis: readonly string[],
  changes: readonly HedgeChange[],
): HedgeDraft | undefined {
  const draft = hedgeDrafts.get(token)
  const isSame = draft?.basis.length === basis.length && basis.every((text, index) => text === draft.basis[index])
  return isSame && draft.changes.includes(hedgeChangesKey(changes)) ? draft : undefined
}

/** Takes back suggestions that were confirmed, or only looked at. */
export function withdrawHedgeDrafts(tokens: Iterable<string | undefined>): void {
  for (const token of tokens) if (token !== undefined) hedgeDrafts.delete(token)
}
