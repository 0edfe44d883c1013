import { hasKnowledge, isSelectionToken, SELECTION_KINDS, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { oncePer } from '../../language/once-per'
import type { ClauseMessage, ModelPass } from '../clause-message'
import {
  createBlockingIssue,
  namedTokens,
  pricesOf,
  type SemanticClause,
  type SemanticClauseScope,
  withIssues,
} from '../clause-scope'

/** 16-5 above 48-30元: two numbers of one list, or 16 for 5? Both lines look the same, so nobody can tell. */
export const askAboutLinesLikePairs: ModelPass = (message, model) => {
  const doubtful = model.clauses.filter(
    (clause) => clause.relationsLinked && DOUBTS.some((isDoubtful) => isDoubtful(message, clause)),
  )
  // What shares its price with such a list is as doubtful.
  const amounts = new Set(doubtful.flatMap((clause) => amountIds(model, clause)))
  const issues = model.clauses
    .filter((clause) => clause.relationsLinked && amountIds(model, clause).some((id) => amounts.has(id)))
    .map(({ clauseId, selectionTokenIds }) =>
      createBlockingIssue('pricing-basis-conflict', selectionTokenIds, [clauseId]),
    )
  return withIssues(model, issues)
}

const amountIds = (model: SemanticClauseScope, clause: SemanticClause): readonly string[] =>
  pricesOf(model, clause).map(({ amountSourceTokenId }) => amountSourceTokenId)

const DOUBTS = [
  holdsLineLikePair,
  holdsPairsInList,
  holdsPairLine,
  isTimeOfDay,
  holdsNumberLikePrice,
  holdsStakeBehindTitle,
  holdsDottedPrice,
  holdsLineNumber,
]

/** 12各.5: 5, or half of one? */
function holdsDottedPrice({ sourceText, tokens }: ClauseMessage, clause: SemanticClause): boolean {
  return namedTokens(tokens, clause.evidenceTokenIds).some(({ kind, start }) => {
    const marker = kind === '金额' ? tokenIndex(tokens).before(start, '介词') : undefined
    return marker !== undefined && DECIMAL_POINT.test(sourceText.slice(marker.start, start))
  })
}

const DECIMAL_POINT = /^[\p{L}=＝]+[\s:：]*[.．]$/u

/** 特码 一、12各50: the number 1, or the first line of several? */
function holdsLineNumber({ sourceText, tokens }: ClauseMessage, clause: SemanticClause): boolean {
  const [first, next] = namedTokens(tokens, clause.selectionTokenIds)
  if (!first || !next || !/^[一二三四五六七八九十]$/.test(first.raw) || !/^\d/.test(next.raw)) return false
  return DOT.test(sourceText.slice(first.end, next.start))
}

/** 05/20.18/30.33/50: five numbers for 50 each, or three with a price of their own? */
function holdsPairsInList({ sourceText, tokens }: ClauseMessage, clause: SemanticClause): boolean {
  const connector = namedTokens(tokens, clause.evidenceTokenIds).find(isPairConnector)
  const selections = namedTokens(tokens, clause.selectionTokenIds)
  if (!connector || selections.length < 3 || selections.length % 2 === 0) return false
  return selections.slice(1).every(({ start, raw }, place) => {
    const isLikePair = sourceText.slice(selections[place]?.end, start).trim() === connector.raw.trim()
    return place % 2 === 0 ? isLikePair && !raw.startsWith('0') : !isLikePair
  })
}

/** 11-20 above 06.07各5: two numbers of the list, or 11 for 20? */
function holdsPairLine({ sourceText, tokens }: ClauseMessage, clause: SemanticClause): boolean {
  const selections = namedTokens(tokens, clause.selectionTokenIds)
  const [number, amount, next] = selections
  if (!number || !amount || !next || !isLikeStake(amount)) return false
  const isPair = PAIR_SIGN.test(sourceText.slice(number.end, amount.start))
  return isPair && !PAIR_SIGN.test(sourceText.slice(amount.end, next.start))
}

/** 三中三复式01.02.03.04 10，05.06各5: dots join the numbers, and a blank parts the 10 from them. */
function holdsNumberLikePrice({ sourceText, tokens }: ClauseMessage, clause: SemanticClause): boolean {
  const selections = namedTokens(tokens, clause.selectionTokenIds)
  const place = selections.findIndex(
    ({ start }, index) => index > 0 && !DOT.test(sourceText.slice(selections[index - 1]?.end, start)),
  )
  const last = selections[place - 1]
  const number = selections[place]
  if (place < 2 || !last || !number || !isLikeStake(number)) return false
  if (!BLANKS.test(sourceText.slice(last.end, number.start))) return false
  return PARTED.test(sourceText.slice(number.end))
}

/** 01 02 03 04 05 五不中10。01 02 03 04各10: the 10 behind the title may price the numbers before it. */
function holdsStakeBehindTitle({ sourceText, tokens }: ClauseMessage, clause: SemanticClause): boolean {
  const title = namedTokens(tokens, clause.gameplayTokenIds).at(-1)
  if (!title) return false
  const [number, next, third] = namedTokens(tokens, clause.selectionTokenIds).filter(({ start }) => start >= title.end)
  if (!number || !next || !isLikeStake(number)) return false
  if (sourceText.slice(title.end, number.start).trim() !== '') return false

  const isApart = sourceText.slice(number.end, next.start) !== sourceText.slice(next.end, third?.start ?? next.end)
  const before = tokenIndex(tokens).before(title.start, ...SELECTION_KINDS, '玩法', '金额')
  return isApart && before !== undefined && isSelectionToken(before) && before.line === title.line
}

const isLikeStake = ({ raw }: SemanticEvidence): boolean => /^[1-9]\d*$/.test(raw) && Number(raw) % 5 === 0

const PAIR_SIGN = /^\s*[-－—=]\s*$/
const DOT = /^\s*[.．、]\s*$/
const BLANKS = /^[^\S\r\n]+$/
/** In 01.02.03 10 各5 the 10 goes on with the list. */
const PARTED = /^(?!\s*[各每一=])[\s，,。；;]/

/** 12:30 on a line of its own, and no other such line: 12 for 30, or the time? */
function isTimeOfDay(message: ClauseMessage, clause: SemanticClause): boolean {
  const connector = namedTokens(message.tokens, clause.evidenceTokenIds).find(isPairConnector)
  return connector !== undefined && /[:：]/u.test(connector.raw) && holdsOnlyClock(message)
}

const holdsOnlyClock = oncePer(({ sourceText }: ClauseMessage): boolean => {
  const [line = '', ...others] = sourceText.split(/[\r\n]+/u).filter((text) => /\d\s*[:：]\s*\d/u.test(text))
  return others.length === 0 && CLOCK.test(line)
})

const CLOCK = /^\s*(?:[01]?\d|2[0-3])[:：][0-5]\d\s*$/u

function holdsLineLikePair({ sourceText, tokens }: ClauseMessage, clause: SemanticClause): boolean {
  const connector = namedTokens(tokens, clause.evidenceTokenIds).find(isPairConnector)
  if (!connector) return false

  const selections = tokenIndex(namedTokens(tokens, clause.selectionTokenIds))
  if (selections.onLine(connector.line).length !== 1) return false
  const earlierLines = new Set(selections.ofKind('号码').map(({ line }) => line))
  return [...earlierLines].some((line) => {
    const [number, amount, ...others] = selections.onLine(line)
    const isPair = number !== undefined && amount !== undefined && others.length === 0
    return isPair && sourceText.slice(number.end, amount.start).trim() === connector.raw.trim()
  })
}

/** The - of 48-30元 */
const isPairConnector = (token: SemanticEvidence): boolean =>
  token.kind === '介词' && hasKnowledge(token, 'structure.number-amount-pair') && /^\s*[^\p{L}\s]+\s*$/u.test(token.raw)
