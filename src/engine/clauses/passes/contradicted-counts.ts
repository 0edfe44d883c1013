import type { SemanticEvidence } from '../../evidence/evidence-token'
import { countCombinations } from '../../evidence/roles/banker-drag-groups'
import { tokenIndex } from '../../evidence/token-index'
import { exactSum, semanticCountedAmount } from '../../gameplay/exact-amounts'
import { executableCapability } from '../../gameplay/gameplay-capabilities'
import { enter } from '../../language/lists'
import { isGameplayTerm } from '../../terms/canonical-term'
import type { ClauseMessage, ModelPass } from '../clause-message'
import {
  createPriceDoubt,
  namedTokens,
  pricesOf,
  type SemanticClause,
  type SemanticClauseScope,
  termsOfClause,
  withIssues,
} from '../clause-scope'

/**
 * 鼠牛各10共20, 20-25各10共60: read as usual, eight and two numbers are played. The total fits the two signs, and all
 * numbers from 20 to 25.
 */
export const askAboutContradictedCounts: ModelPass = (message, model) => {
  const clausesOfTotals = new Map<SemanticEvidence, SemanticClause[]>()
  for (const clause of model.clauses) {
    const total = tokenIndex(message.tokens).after(clause.sourceRange.end, '合计')
    if (total) enter(clausesOfTotals, total, clause)
  }

  const issues = Array.from(clausesOfTotals).flatMap(([total, clauses]) => {
    if (fitsOnePool(message, model, total, clauses)) return clauses.map(createPriceDoubt)
    const doubtful = clauses.filter((clause) => clause.relationsLinked && otherCount(message, clause) !== undefined)
    if (doubtful.length === 0 || sumOtherwise(message, model, clauses) !== amountIn(total)) return []
    return doubtful.map(createPriceDoubt)
  })
  return withIssues(model, issues)
}

/** 二中二复式48.43.34,25.01.46 共15组: read as two pools of three, but only all six numbers make so many pairs. */
function fitsOnePool(
  { tokens }: ClauseMessage,
  model: SemanticClauseScope,
  { raw }: SemanticEvidence,
  clauses: readonly SemanticClause[],
): boolean {
  const prices = clauses.flatMap((clause) => pricesOf(model, clause))
  const [first] = prices
  const [play] = namedTokens(tokens, clauses[0]?.gameplayTokenIds ?? [])
  const { chooseCount } = executableCapability(play?.normalized)?.grouping ?? {}
  const isShared = prices.every(
    ({ basis, amountSourceTokenId }) =>
      basis === 'per-generated-combination' && amountSourceTokenId === first?.amountSourceTokenId,
  )
  if (!first || !chooseCount || clauses.length < 2 || !isShared) return false

  const count = countCombinations(
    clauses.reduce((sum, { selectionTokenIds }) => sum + selectionTokenIds.length, 0),
    chooseCount,
  )
  const told = (raw.match(/\d+(?:\.\d+)?/g) ?? []).map(Number)
  return told.includes(count) || told.includes(semanticCountedAmount(first.amount, count))
}

/** What the orders cost when each selection that may count otherwise does so. */
const sumOtherwise = (message: ClauseMessage, model: SemanticClauseScope, clauses: readonly SemanticClause[]): number =>
  exactSum(
    clauses.flatMap((clause) =>
      pricesOf(model, clause).map(({ amount, basis }) => {
        const count = otherCount(message, clause) ?? clause.selectionTokenIds.length
        return semanticCountedAmount(amount, basis === 'per-selection' ? count : 1)
      }),
    ),
  )

/** How many a clause may play besides what it is read as: signs for themselves, or a range by its ends. */
function otherCount({ sourceText, tokens, terms }: ClauseMessage, clause: SemanticClause): number | undefined {
  const plays = namedTokens(tokens, clause.gameplayTokenIds)
  const selections = namedTokens(tokens, clause.selectionTokenIds)
  const [first, last, ...others] = selections
  if (!first || !plays.every(({ normalized }) => executableCapability(normalized)?.family === 'number-single')) {
    return undefined
  }
  if (selections.every(({ kind }) => kind !== '号码')) {
    const isMarked = namedTokens(tokens, clause.evidenceTokenIds).some(({ kind }) => kind === '介词')
    const isForSigns = termsOfClause(terms, clause).some(isGameplayTerm)
    return isMarked && !isForSigns ? selections.length : undefined
  }

  const isRange = last && others.length === 0 && DASH.test(sourceText.slice(first.end, last.start))
  const length = Number(last?.normalized) - Number(first.normalized) + 1
  return isRange && length > 2 ? length : undefined
}

const DASH = /^\s*[-－—–]\s*$/

const amountIn = ({ raw }: SemanticEvidence): number => Number(/\d+(?:\.\d+)?/.exec(raw)?.[0])
