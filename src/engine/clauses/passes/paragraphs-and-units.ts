import { idsOf, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { mapped } from '../../language/lists'
import { BLANK, LINE_FEED, type SourceRange } from '../../language/source-text'
import { lyingWithin } from '../clause-message'
import {
  createBlockingIssue,
  createClauseScope,
  createIsolatedClause,
  namedTokens,
  pricesOf,
  type ScopePricingBinding,
  type SemanticClause,
  type SemanticClauseScope,
  withIssues,
} from '../clause-scope'
import { sole } from '../facts/clause-primitives'
import { hasSemanticParagraphBarrier } from '../facts/clause-tokens'
import type { CorrectionPass } from '../prefilter/evidence-prefilter'
import { isClosed } from './clause-attachments'
import { extentOf } from './residual-cores'
import { createNote, freeClauseIds, withUnit } from './withheld-tokens'

/** An unpriced clause that reaches over a blank line. */
export const reportParagraphCrossings: CorrectionPass = ({ message: { sourceText, tokens } }, model) => {
  const barriers = paragraphBarriers(sourceText)
  if (barriers.length === 0) return model

  const crosses = (clause: SemanticClause): boolean => {
    const own = namedTokens(tokens, clause.evidenceTokenIds)
    const { start, end } = extentOf(own.filter(({ kind }) => kind !== '彩种' && kind !== '噪声'))
    return lyingWithin(barriers, start + 1, end - 1).length > 0
  }
  const crossing = model.clauses.filter((clause) => !isClosed(clause) && crosses(clause))
  if (crossing.length === 0) return model

  const breaks = tokens.filter(
    ({ kind, start, end }) => kind === '噪声' && lyingWithin(barriers, start + 1, end).length > 0,
  )
  const clauseIds = crossing.map(({ clauseId }) => clauseId)
  return withIssues(model, [createNote('amount-scope-conflict', idsOf(breaks), clauseIds)])
}

/** Where a new paragraph begins: places without width. */
const paragraphBarriers = (sourceText: string): readonly SourceRange[] =>
  mapped([...sourceText.matchAll(PARAGRAPH_END)], ({ 0: { length }, index }) => ({
    start: index + length,
    end: index + length,
  }))

const PARAGRAPH_END = new RegExp(`(?:${LINE_FEED}|[。；;])${BLANK}*${LINE_FEED}`, 'gu')

/** A unit that a blank line parts from its amount stands on its own. */
export const detachParagraphUnits: CorrectionPass = ({ message: { sourceText, tokens } }, model) => {
  const index = tokenIndex(tokens)
  const amountOf = ({ amountSourceTokenId }: ScopePricingBinding) => index.withId(amountSourceTokenId)
  const amounts = tokenIndex(model.pricingBindings.flatMap((price) => amountOf(price) ?? []))
  const isBeyond = (amount: SemanticEvidence | undefined, unit: SemanticEvidence): boolean =>
    amount !== undefined &&
    hasSemanticParagraphBarrier(sourceText.slice(Math.min(amount.end, unit.start), Math.max(amount.end, unit.start)))

  const beyondOwnAmount = new Set(
    model.pricingBindings.flatMap((price) => {
      const unit = index.withId(price.unitSourceTokenId ?? '')
      return unit && isBeyond(amountOf(price), unit) ? [unit] : []
    }),
  )
  const units = tokens.filter(
    (token) => beyondOwnAmount.has(token) || (token.kind === '单位' && isBeyond(amounts.before(token.start), token)),
  )
  return units.length > 0 ? withUnitsApart(model, units, tokens) : model
}

function withUnitsApart(
  model: SemanticClauseScope,
  units: readonly SemanticEvidence[],
  tokens: readonly SemanticEvidence[],
): SemanticClauseScope {
  const nextId = freeClauseIds(model, 'semantic-detached-unit-clause')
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
      const { unitSourceTokenId, ...withoutUnit } = price
      return unitSourceTokenId !== undefined && unitIds.has(unitSourceTokenId) ? withoutUnit : price
    }),
    issues: [
      ...model.issues,
      ...apart.map(({ clauseId, evidenceTokenIds }) =>
        createBlockingIssue('unknown-business-surface', evidenceTokenIds, [clauseId]),
      ),
    ],
  })
}

/** One loose unit and one closed clause belong together. */
export const attachOnlyLooseUnit: CorrectionPass = ({ message: { sourceText, tokens } }, model) => {
  const index = tokenIndex(tokens)
  const boundIds = new Set(model.pricingBindings.map(({ unitSourceTokenId }) => unitSourceTokenId))
  const unit = sole(index.ofKind('单位').filter(({ id }) => !boundIds.has(id)))
  const clause = sole(
    model.clauses.filter(({ relationsLinked, pricingBindingIds }) => relationsLinked && pricingBindingIds.length === 1),
  )
  const price = clause && pricesOf(model, clause)[0]
  const amount = index.withId(price?.amountSourceTokenId ?? '')
  if (!unit || !price || !amount || unit.start < amount.end) return model

  const isBehindAmount =
    lyingWithin(tokens, amount.end, unit.start).every(({ kind }) => kind === '噪声') &&
    !hasSemanticParagraphBarrier(sourceText.slice(amount.end, unit.start))
  return isBehindAmount ? withUnit(model, clause.clauseId, price, unit.id) : model
}
