import { isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { executableCapability } from '../../terms/pricing-aliases'
import type { ClauseMessage, ModelPass } from '../clause-message'
import {
  amountIdsOf,
  createPriceDoubt,
  namedTokens,
  type SemanticClause,
  type SemanticClauseScope,
  withIssues,
} from '../clause-scope'

/** 各10, and below it 01 02 03: a price in front of a list is not for its first number alone. */
export const askAboutCutLists: ModelPass = (message, model) => {
  const { clauses } = model
  const arePricesAbove = standPricesAbove(message, model)
  const inFront = clauses.map((clause) => (clause.relationsLinked ? pricesInFront(message, model, clause) : []))
  if (!arePricesAbove && inFront.every(({ length }) => length === 0)) return model

  const priced = new Set(clauses.flatMap((clause) => (clause.relationsLinked ? clause.selectionTokenIds : [])))
  const issues = clauses.flatMap((clause, place) => {
    const rest = clauses[place + 1]
    const isDoubtful =
      (arePricesAbove && listsNumbers(message, clause)) ||
      inFront[place]?.some(
        (amount) => (rest && isCutBehind(message, clause, rest)) || standsBehindOther(message, amount, priced),
      )
    return clause.relationsLinked && isDoubtful ? [createPriceDoubt(clause)] : []
  })
  return withIssues(model, issues)
}

/** The prices of a clause that stand before its selections. */
function pricesInFront(
  { tokens }: ClauseMessage,
  model: SemanticClauseScope,
  clause: SemanticClause,
): readonly SemanticEvidence[] {
  const [first] = namedTokens(tokens, clause.selectionTokenIds)
  return namedTokens(tokens, amountIdsOf(model, clause)).filter(({ end }) => first && end <= first.start)
}

/** 各10, 01 02 03, 各20 and 04 05 06, each on its line: no price is left for the last list, so the first was for 01. */
function standPricesAbove({ sourceText, tokens }: ClauseMessage, model: SemanticClauseScope): boolean {
  const last = model.clauses.at(-1)
  if (!last || last.pricingBindingIds.length > 0 || last.selectionTokenIds.length === 0) return false

  const first = tokens.find((token) => token.kind !== '彩种' && token.kind !== '噪声' && !isNumberPlay(token))
  const isPriceFirst = first !== undefined && PRICE.test(sourceText.slice(first.start, first.end + 2))
  return (
    isPriceFirst &&
    model.clauses.some((clause) => {
      const [selection] = namedTokens(tokens, clause.selectionTokenIds)
      return (
        selection !== undefined &&
        namedTokens(tokens, amountIdsOf(model, clause)).some(({ start }) => start >= selection.end)
      )
    })
  )
}

/** Numbers for themselves, and not in groups. */
const listsNumbers = ({ tokens }: ClauseMessage, { gameplayTokenIds, selectionTokenIds }: SemanticClause): boolean =>
  namedTokens(tokens, selectionTokenIds).every(({ kind }) => kind === '号码') &&
  namedTokens(tokens, gameplayTokenIds).every(isNumberPlay)

const isNumberPlay = ({ normalized }: SemanticEvidence): boolean =>
  executableCapability(normalized)?.family === 'number-single'

/** In 各05 12各50 the 各 stands for 买, for nobody writes a price as 05. */
const PRICE = /^[各每]\D*[1-9]/

/** 平特 马100 羊50 猴50 鸡: the last 50 touches 猴, which has no other price. */
function standsBehindOther({ tokens }: ClauseMessage, amount: SemanticEvidence, priced: ReadonlySet<string>): boolean {
  return tokenIndex(tokens)
    .endingAt(amount.start)
    .some((token) => isSelectionToken(token) && !priced.has(token.id))
}

/** Selections, and the rest of their list. */
function isCutBehind({ sourceText, tokens }: ClauseMessage, clause: SemanticClause, rest: SemanticClause): boolean {
  const last = namedTokens(tokens, clause.selectionTokenIds).at(-1)
  const [next] = namedTokens(tokens, rest.selectionTokenIds)
  if (!last || !next || rest.pricingBindingIds.length > 0) return false
  return next.kind === last.kind && ONLY_SEPARATORS.test(sourceText.slice(last.end, next.start))
}

const ONLY_SEPARATORS = /^[ \t\u3000.,，、/-]+$/
