import { SELECTION_KINDS, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { executableCapability } from '../../terms/pricing-aliases'
import type { ClauseMessage, ModelPass } from '../clause-message'
import {
  amountIdsOf,
  createBlockingIssue,
  namedTokens,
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
        (hasBarePrice(message, clause) || takesPriceOfOther(message, clause, amountIdsOf(model, clause))),
    )
    .map(({ clauseId, selectionTokenIds }) =>
      createBlockingIssue('pricing-basis-conflict', selectionTokenIds, [clauseId]),
    )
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
  const hasVerb = evidence.some(({ kind, start }) => kind === '命令' && start >= lastEnd)
  return selections.some(
    // Without a play 红波100 is a bet on the colour, but 红波买100 could be one on each number.
    ({ kind }) => (kind === '生肖' && !gameplay) || (kind === '属性' && (gameplay !== undefined || hasVerb)),
  )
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

/** A "=" or a verb ties a price to its selections, but does not say what it is for. */
const isPriceWord = ({ kind, raw }: SemanticEvidence): boolean =>
  kind === '介词' && /\p{L}/u.test(raw) && !/^[买下打投压押落]$/u.test(raw)
