import {
  hasKnowledge,
  SELECTION_KINDS,
  type SemanticEvidence,
  type SemanticEvidenceKind,
} from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { decimalValue } from '../../gameplay/exact-amounts'
import { executableCapability } from '../../terms/pricing-aliases'
import { isTailAttribute } from '../../terms/selection-operands'
import type { ClauseMessage, ModelPass } from '../clause-message'
import {
  amountIdsOf,
  createPriceDoubt,
  namedTokens,
  pricesOf,
  type SemanticClause,
  termsOfClause,
  withIssues,
} from '../clause-scope'

/** 特码红波100, 牛，虎30: the price of the whole, or of each of its numbers? Only a word such as 各 tells. */
export const askAboutBarePrices: ModelPass = (message, model) => {
  const issues = model.clauses
    .filter(
      (clause) =>
        clause.relationsLinked &&
        !pricesOf(model, clause).some(({ basis }) => basis === 'per-source-group') &&
        (hasBarePrice(message, clause) || takesPriceOfOther(message, clause, amountIdsOf(model, clause))),
    )
    .map((clause) => createPriceDoubt(clause))
  return withIssues(model, issues)
}

function hasBarePrice({ tokens, terms }: ClauseMessage, clause: SemanticClause): boolean {
  const selections = namedTokens(tokens, clause.selectionTokenIds)
  if (!selections.some(({ kind }) => kind === '生肖' || kind === '属性')) return false

  const [gameplay] = namedTokens(tokens, clause.gameplayTokenIds)
  const isListOfNumbers = gameplay
    ? executableCapability(gameplay.normalized)?.family === 'number-single'
    : !termsOfClause(terms, clause).some(({ concept }) => concept.startsWith('gameplay.'))
  const evidence = namedTokens(tokens, clause.evidenceTokenIds)
  if (!isListOfNumbers || evidence.some(isPriceWord)) return false

  const lastEnd = selections.at(-1)?.end ?? 0
  const isBehind = (word: SemanticEvidenceKind): boolean =>
    evidence.some(({ kind, start }) => kind === word && start >= lastEnd)
  const hasVerb = isBehind('命令')
  // 大数100 is a bet on them all, but 大数10 and 大数=100 could be one on each number.
  const isDoubtful = isBehind('介词') || isSmallStake(evidence)
  return selections.some((token) => {
    if (token.kind === '生肖') return !gameplay
    return token.kind === '属性' && (gameplay !== undefined || hasVerb || (isDoubtful && !isTailAttribute(token)))
  })
}

/** 12/50.24/10，三中三01.02.03: the 10 stands before the play like its price, but goes on with the order before it. */
function takesPriceOfOther({ tokens }: ClauseMessage, clause: SemanticClause, amountIds: readonly string[]): boolean {
  const [title] = namedTokens(tokens, clause.gameplayTokenIds)
  if (!title) return false

  const [first] = namedTokens(tokens, clause.selectionTokenIds)
  const [price] = namedTokens(tokens, amountIds)
  if (!first || !price || price.end > title.start || price.end > first.start) return false

  const previous = tokenIndex(tokens).before(price.start, ...SELECTION_KINDS, '金额', '介词', '玩法')
  return previous?.line === price.line && (previous.kind === '金额' || previous.kind === '号码')
}

/** Colours are always bet on as a whole, and so is all that 包 is said of. */
const isSmallStake = (evidence: readonly SemanticEvidence[]): boolean =>
  evidence.some(({ kind, normalized }) => kind === '金额' && decimalValue(normalized) <= 49) &&
  !evidence.some((token) => token.raw === '包' || hasKnowledge(token, 'ontology.attribute.wave'))

/** A "=" or a verb ties a price to its selections, but does not say what it is for. */
const isPriceWord = ({ kind, raw }: SemanticEvidence): boolean =>
  kind === '介词' && /\p{L}/u.test(raw) && !/^[买下打投压押落]$/u.test(raw)
