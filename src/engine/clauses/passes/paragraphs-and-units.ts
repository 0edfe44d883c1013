/*
 * Finds units that a paragraph break parts from their amount and moves each into an isolated
 * clause with a blocking issue. A unit is judged by the amount of the price that names it, and
 * also by the last priced amount before it. The units are then taken out of the clauses and prices
 * that held them, so that the new clause is their one owner. Without such a unit the model is
 * returned as it is.
 */
import { idsOf, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import {
  createClauseScope,
  createIsolatedClause,
  issueWithEach,
  type ScopePricingBinding,
  type SemanticClauseScope,
} from '../clause-scope'
import { hasSemanticParagraphBarrier } from '../facts/clause-tokens'
import type { CorrectionPass } from '../prefilter/evidence-prefilter'
import { freeClauseIds } from './withheld-tokens'

/** A unit that a blank line parts from its amount stands on its own. */
export const detachParagraphUnits: CorrectionPass = ({ message: { sourceText, tokens } }, model) => {
  const index = tokenIndex(tokens)
  const amountOf = ({ amountSourceTokenId }: ScopePricingBinding) => index.withId(amountSourceTokenId)
  // Only amounts that a price uses are indexed here. A unit with none of them before it is not
  // beyond anything and stays where it is.
  const amounts = tokenIndex(model.pricingBindings.flatMap((price) => amountOf(price) ?? []))
  // The unit may stand on either side of its amount, so the text between them is cut from the
  // smaller offset to the larger.
  const isBeyond = (amount: SemanticEvidence | undefined, unit: SemanticEvidence): boolean =>
    amount !== undefined &&
    hasSemanticParagraphBarrier(sourceText.slice(Math.min(amount.end, unit.start), Math.max(amount.end, unit.start)))

  const beyondOwnAmount = new Set(
    model.pricingBindings.flatMap((price) => {
      const unit = index.withId(price.unitSourceTokenId ?? '')
      return unit && isBeyond(amountOf(price), unit) ? [unit] : []
    }),
  )
  // Filtering the tokens keeps the units in the order of the message, and takes a unit once even
  // if both tests find it.
  const units = tokens.filter(
    (token) => beyondOwnAmount.has(token) || (token.kind === '单位' && isBeyond(amounts.before(token.start), token)),
  )
  return units.length > 0 ? withUnitsApart(model, units, tokens) : model
}

function withUnitsApart(model: SemanticClauseScope, units: Tokens, tokens: Tokens): SemanticClauseScope {
  const nextId = freeClauseIds(model, 'semantic-detached-unit-clause')
  // The id is asked for with the place of the unit counted from one: the fifth token leads to
  // semantic-detached-unit-clause-5.
  const apart = units.map((unit) =>
    createIsolatedClause(model, {
      clauseId: nextId(tokenIndex(tokens).placeOf(unit) + 1),
      sourceRange: { start: unit.start, end: unit.end },
      evidenceTokenIds: [unit.id],
    }),
  )
  const unitIds = new Set(idsOf(units))
  const clauses = model.clauses.map((clause) => ({
    ...clause,
    evidenceTokenIds: clause.evidenceTokenIds.filter((id) => !unitIds.has(id)),
  }))
  return createClauseScope({
    ...model,
    clauses: [...clauses, ...apart],
    pricingBindings: model.pricingBindings.map((price) => {
      // The key is left out altogether, not set to undefined. Prices with another unit or none
      // pass through unchanged.
      const { unitSourceTokenId, ...withoutUnit } = price
      return unitSourceTokenId !== undefined && unitIds.has(unitSourceTokenId) ? withoutUnit : price
    }),
    issues: [...model.issues, ...issueWithEach(apart, 'unknown-business-surface')],
  })
}
