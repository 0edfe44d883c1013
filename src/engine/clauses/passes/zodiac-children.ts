import type { SemanticEvidence, Tokens } from '../../evidence/evidence-token'
import { isSemanticExplicitZodiacPerNumberPricingSurface } from '../../evidence/roles/per-number-pricing'
import { isTailAttribute } from '../../evidence/token-questions'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { grouped, mapped, sole } from '../../language/lists'
import { isGameplayTerm } from '../../terms/canonical-term'
import type { ClauseMessage, ModelPass } from '../clause-message'
import {
  createClauseScope,
  namedTokens,
  pricesOf,
  type ScopePricingBinding,
  type SemanticClause,
  termsOfClause,
} from '../clause-scope'
import { takesSingleZodiacs } from '../conditions'

/** 特肖鼠牛各10, 平尾5，7各20: each zodiac or tail becomes a clause of its own. */
export const splitZodiacSelections: ModelPass = (message, model) => {
  if (model.controlScopes?.length || model.sharedParent) return model

  const blocked = new Set(model.issues.flatMap((issue) => (issue.coreRelationFact ? issue.clauseIds : [])))
  const outcomes = model.clauses.flatMap((clause): readonly Outcome[] => {
    const { clauseId, selectionTokenIds, pricingBindingIds } = clause
    if (selectionTokenIds.length < 2 || pricingBindingIds.length !== 1 || blocked.has(clauseId)) return [{ clause }]
    const selections = namedTokens(message.tokens, selectionTokenIds)
    if (!selections.every(isSign) && !selections.every(isTail)) return [{ clause }]

    const written = writtenOrder(message, clause, selections)

    const [price] = pricesOf(model, clause)
    return price && isListOfSingles(written, price) ? singleOrders(clause, written.selections, price) : [{ clause }]
  })

  const clauses = mapped(outcomes, ({ clause }) => clause)
  if (clauses.every((clause, place) => clause === model.clauses[place])) return model
  const listed = new Set(clauses.flatMap(({ pricingBindingIds }) => pricingBindingIds))
  const partsOf = grouped(
    outcomes.filter(({ parentId }) => parentId !== undefined),
    ({ parentId }) => parentId,
  )
  const issues = mapped(model.issues, (issue) => ({
    ...issue,
    clauseIds: issue.clauseIds.flatMap((id) => partsOf.get(id)?.map(({ clause }) => clause.clauseId) ?? id),
  }))
  return createClauseScope({
    ...model,
    issues,
    clauses,
    pricingBindings: [
      ...model.pricingBindings.filter(({ bindingId }) => listed.has(bindingId)),
      ...outcomes.flatMap(({ price }) => price ?? []),
    ],
  })
}

const isSign = ({ kind }: SemanticEvidence): boolean => kind === '生肖'
const isTail = (token: SemanticEvidence): boolean => token.kind === '尾数' || isTailAttribute(token)

interface Outcome {
  readonly clause: SemanticClause
  /** The price that was made for it. */
  readonly price?: ScopePricingBinding
  /** The clause that it is a part of, whose doubts are also its own. */
  readonly parentId?: string
}

interface WrittenOrder {
  /** All are signs, or all are tails. */
  readonly selections: Tokens
  readonly gameplays: Tokens
  /** The only play that the clause names, in words or by its terms. */
  readonly gameplay: string | undefined
  /** 每个号: the price is for the numbers of the signs. */
  readonly pricesNumbers: boolean
}

function writtenOrder({ tokens, terms }: ClauseMessage, clause: SemanticClause, selections: Tokens): WrittenOrder {
  const local = namedTokens(tokens, clause.evidenceTokenIds)
  const gameplays = local.filter(({ kind }) => kind === '玩法')
  const told = termsOfClause(terms, clause).filter(isGameplayTerm)
  const names = new Set([
    ...gameplays.map(({ normalized }) => normalized),
    ...told.map(({ canonicalValue }) => canonicalValue),
  ])
  return {
    selections,
    gameplays,
    gameplay: sole([...names]),
    pricesNumbers: local.some(
      ({ kind, raw }) =>
        kind === '介词' && isSemanticExplicitZodiacPerNumberPricingSurface(raw) && !PER_ITEM_SURFACES.has(raw),
    ),
  }
}

/** These count signs as well. */
export const PER_ITEM_SURFACES: ReadonlySet<string> = new Set(['每个', '一个', '各一个'])

function isListOfSingles(
  { selections, gameplays, gameplay, pricesNumbers }: WrittenOrder,
  { basis, amount, sourceRole }: ScopePricingBinding,
): boolean {
  const capability = resolveSemanticGameplayCapability(gameplay)
  if (!capability?.grouping.independentSelectionChildrenAllowed) return false
  // 各 is said of each tail, though a tail is an order as a whole.
  const isForEach =
    basis === 'per-selection' || (capability.family === 'ping-tail' && sourceRole === 'canonical-pricing-marker')
  const hasOwnPrice = isForEach && amount > 0
  if (!hasOwnPrice || selections.length > MOST_SINGLES) return false

  // 鼠牛每个号10特肖
  const lastEnd = selections.reduce((latest, { end }) => Math.max(latest, end), 0)
  return !pricesNumbers || !gameplays.some((play) => play.start >= lastEnd && takesSingleZodiacs(play))
}

/**
 * Each order repeats the tokens of the whole list, so a text of thousands of signs would fill the memory. Nobody who
 * plays names so many, and a list that stays whole is paid the same.
 */
const MOST_SINGLES = 100

/** Each keeps all that the clause has, the amount too, but for the other selections. */
function singleOrders(clause: SemanticClause, selections: Tokens, price: ScopePricingBinding): readonly Outcome[] {
  const selectionIds = new Set(clause.selectionTokenIds)
  return selections.map(({ id, start, end }) => {
    const clauseId = `${clause.clauseId}-selection-${id}`
    const bindingId = `${price.bindingId}-selection-${id}`
    return {
      clause: {
        ...clause,
        clauseId,
        sourceRange: { start, end },
        evidenceTokenIds: clause.evidenceTokenIds.filter((other) => other === id || !selectionIds.has(other)),
        selectionTokenIds: [id],
        pricingBindingIds: [bindingId],
      },
      price: { ...price, bindingId, targetClauseId: clauseId },
      parentId: clause.clauseId,
    }
  })
}
