import type { PublishedClause } from '../../clauses/clause-scope'
import { SELECTION_KINDS, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { oncePer } from '../../language/once-per'
import type { SemanticRegionContextCandidate } from '../facts/parallel-regions'
import { resolveSemanticRegionContextCandidates } from '../facts/region-context'
import { type RegionGap, regionGaps } from '../facts/region-gaps'
import type { MessageContext } from './message-context'

/** 01各10新老，香港02各5: where no order takes a draw that is named behind a price, that order must not go without it. */
export const clausesBeforeUnusedRegions = oncePer((message: MessageContext): ReadonlySet<PublishedClause> => {
  const { evidence, scope, bindingsById, parallelHeading, postfixRegionTokenIds } = message
  const held = new Set<PublishedClause>()
  const gaps = regionGaps(evidence).filter(mayLoseRegion)
  if (gaps.length === 0) return held

  const index = tokenIndex(evidence)
  const { clauses } = scope
  const places = new Map(clauses.flatMap(({ selectionTokenIds }, place) => selectionTokenIds.map((id) => [id, place])))
  const placeOf = (selection: SemanticEvidence | undefined): number => places.get(selection?.id ?? '') ?? -1
  const options = { parallelHeading, headingIndexed: true, postfixRegionTokenIds }
  const contextsOf = (clause: PublishedClause | undefined): readonly SemanticRegionContextCandidate[] =>
    clause ? resolveSemanticRegionContextCandidates(evidence, clause, options) : []

  for (const { amount, regions, next } of gaps) {
    const follower = clauses[placeOf(index.after(amount.end, ...SELECTION_KINDS))]
    const leadingIds = contextsOf(follower).flatMap(({ evidenceTokenIds }) => evidenceTokenIds)
    const closing = regions.filter(({ id, line }) => (!next || line === amount.line) && !leadingIds.includes(id))

    // The orders of that price, and those before them that take one of the draws.
    const last = placeOf(index.before(amount.start, ...SELECTION_KINDS))
    for (let place = last, clause = clauses[place]; clause; place -= 1, clause = clauses[place]) {
      const contexts = contextsOf(clause)
      const isReached =
        place === last ||
        clause.pricingBindingIds.some((id) => bindingsById.get(id)?.amountSourceTokenId === amount.id) ||
        contexts.some(({ evidenceTokenIds }) => closing.some(({ id }) => evidenceTokenIds.includes(id)))
      if (!isReached) break

      const draws = contexts.flatMap((context) => context.regions)
      if (closing.some(({ normalized }) => !draws.includes(normalized))) held.add(clause)
    }
  }
  return held
})

/** One region between two orders always goes to one of them. */
const mayLoseRegion = ({ amount, regions, next }: RegionGap): boolean =>
  !next || (regions.length > 1 && regions[0]?.line === amount.line)
