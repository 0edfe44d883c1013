import {
  hasKnowledge,
  isSelectionToken,
  SELECTION_KINDS,
  type SemanticEvidence,
  type SemanticEvidenceKind,
} from '../../evidence/evidence-token'
import { hasToken, tokenIndex } from '../../evidence/token-index'
import { oncePer } from '../../language/once-per'
import { TIME_OF_DAY } from '../../language/source-text'
import { executableCapability } from '../../terms/pricing-aliases'
import type { ClauseMessage, ModelPass } from '../clause-message'
import { amountIdsOf, createBlockingIssue, withIssues } from '../clause-scope'
import { sole } from '../facts/clause-primitives'
import { textsBetween } from '../facts/clause-tokens'
import {
  type ClauseTokens,
  type Doubt,
  holdsAnnouncedPrice,
  holdsCountLikeNumber,
  holdsCountOfGroups,
  holdsGroupOfTitleAbove,
  holdsLeadingPrice,
  holdsMoreThanCounted,
  holdsNumberGluedToPrice,
  holdsNumberInPrice,
  holdsNumberInTwoForms,
  holdsNumberLikeFraction,
  holdsNumberSpokenOf,
  holdsOddAmount,
  holdsPairBesideTitle,
  holdsPartOfPool,
  holdsPriceBeforeRegion,
  holdsPriceBelowMarker,
  holdsRegionInList,
  holdsRestOfList,
  holdsRestOfTotal,
  holdsTimeBeforeText,
  isDigit,
  isLikeStake,
  tokensOfClause,
} from './doubtful-numbers'

/** 16-5 above 48-30元: two numbers of one list, or 16 for 5? Both lines look the same, so nobody can tell. */
export const askAboutLinesLikePairs: ModelPass = (message, model) => {
  const doubtful = model.clauses.filter((clause) => {
    const named = clause.relationsLinked && tokensOfClause(message, clause)
    return named && DOUBTS.some((isDoubtful) => isDoubtful(message, named))
  })
  if (doubtful.length === 0) return model

  // What shares its price with such a list is as doubtful.
  const amounts = new Set(doubtful.flatMap((clause) => amountIdsOf(model, clause)))
  const issues = model.clauses
    .filter((clause) => clause.relationsLinked && amountIdsOf(model, clause).some((id) => amounts.has(id)))
    .map(({ clauseId, selectionTokenIds }) =>
      createBlockingIssue('pricing-basis-conflict', selectionTokenIds, [clauseId]),
    )
  return withIssues(model, issues)
}

/** Why an order may mean something else. Those that many orders cannot raise stand behind a question of their own. */
const DOUBTS: readonly Doubt[] = [
  // Where the price begins and ends, and what it is for
  where(holdsOddAmount, holdsDottedPrice, holdsNumberInPrice, holdsNumberGluedToPrice, holdsNumberLikeFraction),
  holdsPriceBeforeRegion,
  holdsPriceBelowMarker,
  holdsTimeBeforeText,
  holdsDateAbove,
  holdsAnnouncedPrice,
  holdsRestOfTotal,
  holdsRegionInList,

  // Numbers that are no selections
  holdsLineNumber,
  holdsCountLikeNumber,
  holdsCountOfGroups,
  holdsRestOfList,
  holdsMoreThanCounted,
  holdsNumberSpokenOf,
  holdsPriceLikeTails,
  holdsStakeBehindTitle,
  holdsGroupOfTitleAbove,
  holdsPartOfPool,
  where(
    namesLikelyStake,
    holdsNumberInTwoForms,
    holdsPairLine,
    holdsSpacedPairLine,
    holdsPricedList,
    opensWithPriceOfOther,
    holdsNumberLikePrice,
    holdsLeadingPrice,
  ),

  // 48-30元, 01/20
  holdsLineLikePair,
  where(isPricedByPair, holdsPairBesideTitle, holdsLineLikePricedList, holdsPairsInList, holdsPartOfGroup, isTimeOfDay),
]

/** Doubts that can arise only where the first holds. */
function where(mayArise: Doubt, ...doubts: readonly Doubt[]): Doubt {
  return (message, clause) => mayArise(message, clause) && doubts.some((isDoubtful) => isDoubtful(message, clause))
}

/** 01.02.10: the 10 may be a price. */
function namesLikelyStake(_message: ClauseMessage, { selections }: ClauseTokens): boolean {
  return selections.length > 1 && selections.some((selection) => isDigit(selection) || isLikeStake(selection))
}

function isPricedByPair(_message: ClauseMessage, { markers }: ClauseTokens): boolean {
  return markers.some(isPairConnector)
}

/** 12各.5: 5, or half of one? */
function holdsDottedPrice({ sourceText, tokens }: ClauseMessage, { amounts }: ClauseTokens): boolean {
  return amounts.some(({ start }) => {
    const marker = tokenIndex(tokens).before(start, '介词')
    return marker !== undefined && DECIMAL_POINT.test(sourceText.slice(marker.start, start))
  })
}

const DECIMAL_POINT = /^[\p{L}=＝]+[\s:：]*[.．]$/u

/** 特码 一、12各50: the number 1, or the first line of several? */
function holdsLineNumber({ sourceText }: ClauseMessage, { selections }: ClauseTokens): boolean {
  const [first, next] = selections
  if (!first || !next || !/^[一二三四五六七八九十]$/.test(first.raw) || !/^\d/.test(next.raw)) return false
  return DOT.test(sourceText.slice(first.end, next.start))
}

/**
 * 05/20.18/30.33/50: five numbers for 50 each, or three with a price of their own? In 01-02-03/10 04-05-06/20 the 10
 * may price the first list.
 */
function holdsPairsInList({ sourceText }: ClauseMessage, { selections, markers }: ClauseTokens): boolean {
  const sign = markers.find(isPairConnector)?.raw.trim()
  const isJoint = textsBetween(sourceText, selections).map((text) => text.trim() === sign)
  return selections.slice(1).some(({ raw }, place) => {
    const isPair = isJoint[place] && !isJoint[place - 1] && isJoint[place + 1] === false
    return isPair && !raw.startsWith('0')
  })
}

/** 11-20 above 06.07各5, 01//20 02//30各5: two numbers of the list, or 11 for 20? */
function holdsPairLine({ sourceText }: ClauseMessage, { selections }: ClauseTokens): boolean {
  if (selections.length < 3) return false
  const isJoint = textsBetween(sourceText, selections).map((text) => PAIR_SIGN.test(text))
  // 05-10 12-24 36-48各5: nobody stakes 24, so the dash joins numbers.
  const joined = selections.slice(1).filter((_, place) => isJoint[place])
  return isJoint[0] === true && !isJoint[1] && joined.every(isLikeStake)
}

/** 10 5 above 19=15: two more numbers for 15, or 10 for 5? */
function holdsSpacedPairLine({ sourceText }: ClauseMessage, { selections }: ClauseTokens): boolean {
  const last = selections.at(-1)
  const [number, amount, third] = selections.filter(({ line }) => line === selections[0]?.line)
  if (!number || !amount || third || !last || selections.at(-2)?.line === last.line || !isLikeStake(amount))
    return false
  return BLANKS.test(sourceText.slice(number.end, amount.start)) && PRICED_BY_SIGN.test(sourceText.slice(last.end))
}

/** 01.02.03-5 above 08各20: four numbers of the list, or three for 5 each? Their own signs are the dots. */
function holdsPricedList({ sourceText, tokens }: ClauseMessage, { gameplays, selections }: ClauseTokens): boolean {
  // 二中二 01-10 above 02-20各5 is a whole group, and none without its 10.
  if (executableCapability(sole(gameplays)?.normalized)?.grouping.fixedGroupSize === selections.length) return false

  const signs = selections.map(({ start, line }, place) => {
    const previous = selections[place - 1]
    return previous?.line === line ? sourceText.slice(previous.end, start).trim() : undefined
  })
  const partsOtherNumbers = (sign: string): boolean =>
    selections.some((number, place) => signs[place] === sign && !isDigit(number) && !isLikeStake(number))
  const isOddDigit = selections.filter(isDigit).length === 1 && writesZeros(tokens)
  return selections.some((number, place) => {
    const sign = signs[place]
    if (sign === undefined || isPricedRightBehind(tokens, number)) return false
    if (isOddDigit && isDigit(number) && signs[place + 1] === undefined) return true
    const [before, behind] = [signs[place - 1], signs[place + 1]]
    const isOddSign = STAKE_SIGN.test(sign) && sign !== before && sign !== behind
    // 01.02.03/10.11.12各5: the list goes on behind the 10.
    const partsLists = (before === behind && /^[^\s,，]$/.test(behind ?? '')) || partsOtherNumbers(sign)
    return isOddSign && !partsLists && (isDigit(number) || isLikeStake(number))
  })
}

/** Whoever writes 01 writes 05 too. */
const writesZeros = oncePer((tokens: readonly SemanticEvidence[]): boolean =>
  tokens.some(({ kind, raw }) => kind === '号码' && raw.startsWith('0')),
)

const isPricedRightBehind = (tokens: readonly SemanticEvidence[], { end }: SemanticEvidence): boolean =>
  PRICE_KINDS.has(tokenIndex(tokens).after(end, ...SELECTION_KINDS, '玩法', '介词', '金额')?.kind)

const PRICE_KINDS: ReadonlySet<SemanticEvidenceKind | undefined> = new Set(['介词', '金额'])

/** 46。22/29。18二中二各2: the stop joins the numbers before the slash, so 29 may go on with 18. */
function holdsPartOfGroup({ sourceText, tokens }: ClauseMessage, { selections, markers }: ClauseTokens): boolean {
  const connector = markers.find(isPairConnector)
  const amount = connector && tokenIndex(tokens).after(connector.end, '金额')
  const [last, previous] = selections.toReversed()
  if (!amount || !last || !previous) return false
  return (
    sourceText.slice(previous.end, last.start) === '。' && /^。\d/.test(sourceText.slice(amount.end, amount.end + 2))
  )
}

/** 二连尾6.1尾-2，5尾各2: the first tail of the second group, or the price of the first? */
function opensWithPriceOfOther({ sourceText, tokens }: ClauseMessage, { selections }: ClauseTokens): boolean {
  const [first, next] = selections
  if (!first || !next || !(isDigit(first) || isLikeStake(first))) return false
  const before = tokenIndex(tokens).before(first.start, ...SELECTION_KINDS, '玩法', '金额')
  if (!before || !isSelectionToken(before)) return false
  return (
    STAKE_SIGN.test(sourceText.slice(before.end, first.start).trim()) &&
    COMMA.test(sourceText.slice(first.end, next.start))
  )
}

/** 平特尾6 40，2尾各15: the tails 4 and 0, or the price of the 6? */
function holdsPriceLikeTails({ sourceText }: ClauseMessage, { selections }: ClauseTokens): boolean {
  return selections.some(
    ({ kind, end }) => kind === '尾数' && TAIL_AND_STAKE.test(sourceText.slice(Math.max(0, end - 6), end + 1)),
  )
}

/** 三中三复式01.02.03.04 10，05.06各5: dots join the numbers, and a blank parts the 10 from them. */
function holdsNumberLikePrice({ sourceText }: ClauseMessage, { selections }: ClauseTokens): boolean {
  const between = textsBetween(sourceText, selections)
  const gap = between.findIndex((text) => !JOINT.test(text))
  const number = selections[gap + 1]
  if (gap < 1 || !number || !isLikeStake(number)) return false
  return BLANKS.test(between[gap] ?? '') && PARTED.test(sourceText.slice(number.end))
}

/** 01 02 03 04 05 五不中10。01 02 03 04各10, 24二连尾15 above 19.35各40: the 10 may price the numbers before the title. */
function holdsStakeBehindTitle(
  { sourceText, tokens }: ClauseMessage,
  { gameplays, selections }: ClauseTokens,
): boolean {
  const title = gameplays.at(-1)
  if (!title) return false
  const own = selections.filter(({ start }) => start >= title.end)
  // The tails of 19 are a clause by themselves.
  const isCompact = own.length === 1 && own.some((token) => hasKnowledge(token, COMPACT_TAILS))
  const list = isCompact ? tokens.filter((token) => isSelectionToken(token) && token.start >= title.end) : own
  const [number, next, third] = list
  if (!number || !next || !isLikeStake(number)) return false
  if (sourceText.slice(title.end, number.start).trim() !== '') return false

  const isApart = sourceText.slice(number.end, next.start) !== sourceText.slice(next.end, third?.start ?? next.end)
  const before = tokenIndex(tokens).before(title.start, ...SELECTION_KINDS, '玩法', '金额')
  return isApart && before !== undefined && isSelectionToken(before) && before.line === title.line
}

const STAKE_SIGN = /^(?:[-－—–~～]{1,2}|[/:：=＝+＋*×xX])$/
const COMPACT_TAILS = 'ontology.selection.tail.compact-capability-slot'
const TAIL_AND_STAKE = /(?:^|\D)\d[ \u3000]+[1-9][05](?:\D|$)/
const PRICED_BY_SIGN = /^\s*[-－—/:：=＝]\s*\d/
const PAIR_SIGN = /^\s*(?:[-－—=]|\/\/)\s*$/
const DOT = /^\s*[.．、]\s*$/
const COMMA = /^\s*[,，]\s*$/
const JOINT = /^\s*[-.．、]\s*$/
const BLANKS = /^[^\S\r\n]+$/
/** In 01.02.03 10 各5 the 10 goes on with the list. */
const PARTED = /^(?!\s*[各每一=])[\s，,。；;]/

/** 12:30 on a line of its own, and no other such line: 12 for 30, or the time? */
function isTimeOfDay(message: ClauseMessage, { markers }: ClauseTokens): boolean {
  const connector = markers.find(isPairConnector)
  return connector !== undefined && /[:：]/u.test(connector.raw) && holdsOnlyClock(message)
}

const holdsOnlyClock = oncePer(({ sourceText }: ClauseMessage): boolean => {
  const [line = '', ...others] = sourceText.split(/[\r\n]+/u).filter((text) => /\d\s*[:：]\s*\d/u.test(text))
  return others.length === 0 && CLOCK.test(line)
})

const CLOCK = new RegExp(`^\\s*${TIME_OF_DAY}\\s*$`, 'u')

/** 6/5香港 above 06.18各10, and no other such line: 6 for 5, or the date? Then 香港 is the draw of 06.18 as well. */
function holdsDateAbove(message: ClauseMessage, { selections }: ClauseTokens): boolean {
  const line = lineOfDate(message)
  const [first] = selections
  if (line === undefined || !first) return false
  if (first.line === line) return true

  const index = tokenIndex(message.tokens)
  const region = index.before(first.start, '彩种')
  return region?.line === line && index.before(region.start, '金额') !== undefined
}

const lineOfDate = oncePer(({ sourceText, tokens }: ClauseMessage): number | undefined => {
  const [first = '', ...others] = sourceText.split(/[\r\n]+/u).filter((text) => /\d/.test(text))
  if (!DATE.test(first) || others.length === 0 || others.some((line) => LONE_PAIR.test(line))) return undefined

  const line = tokenIndex(tokens).ofKind('号码')[0]?.line ?? 0
  // 6/5元 has a price.
  return tokenIndex(tokens)
    .onLine(line)
    .some(({ kind }) => kind === '单位')
    ? undefined
    : line
})

const DATE = /^\D*(?:[1-9]|1[0-2])[/-](?:[1-9]|[12]\d|3[01])\D*$/u
const LONE_PAIR = /^\D*\d+[/-]\d+\D*$/u

/** Also 01/20 above 02/30 and 各10. */
function holdsLineLikePair(message: ClauseMessage, { selections }: ClauseTokens): boolean {
  const lines = linesReadApart(message)
  return lines.size > 0 && selections.some(({ line }) => lines.has(line))
}

/** 01-13-20 above 02-14-50元: three numbers of one list, or two for 20? */
function holdsLineLikePricedList({ sourceText }: ClauseMessage, { selections, markers }: ClauseTokens): boolean {
  const connector = markers.find(isPairConnector)
  if (!connector) return false

  const isJoined = (list: readonly SemanticEvidence[]): boolean =>
    textsBetween(sourceText, list).every((text) => text.trim() === connector.raw.trim())
  const priced = selections.filter(({ line }) => line === connector.line)
  if (priced.length < 2 || !isJoined(priced)) return false
  const index = tokenIndex(selections)
  const earlierLines = new Set(index.ofKind('号码').map(({ line }) => line))
  return [...earlierLines].some((line) => {
    const list = index.onLine(line)
    const amount = list.at(-1)
    const isLonger = line !== connector.line && list.length === priced.length + 1
    return isLonger && amount !== undefined && isLikeStake(amount) && isJoined(list)
  })
}

/** Lines below each other that look the same, though only some of them are read as a number with its price. */
const linesReadApart = oncePer(({ sourceText, tokens }: ClauseMessage): ReadonlySet<number> => {
  if (!hasToken(tokens, '介词', isPairConnector)) return new Set()

  const index = tokenIndex(tokens)
  const runs: PairLine[][] = []
  let previousSign: string | undefined
  for (let line = tokens[0]?.line ?? 1; line <= (tokens.at(-1)?.line ?? 0); line += 1) {
    const onLine = index.onLine(line)
    // The price behind 36/48各5 says nothing of the slash.
    const marker = onLine.find((token) => token.kind === '介词' && !isPairConnector(token))
    const [number, value, ...others] = onLine.filter(
      ({ kind, end }) => VALUE_KINDS.has(kind) && !(marker && marker.start < end),
    )
    const isPair = number?.kind === '号码' && value !== undefined && others.length === 0
    const isList = marker !== undefined && value?.kind === '号码'
    const sign = isPair ? sourceText.slice(number.end, value.start).trim() : undefined
    if (sign === undefined || sign !== previousSign) runs.push([])
    if (isPair) runs.at(-1)?.push({ line, value, isList })
    previousSign = sign
  }
  return new Set(runs.filter(isReadApart).flatMap((run) => run.map(({ line }) => line)))
})

interface PairLine {
  readonly line: number
  readonly value: SemanticEvidence
  /** 02/14各5: both are numbers, with a price of their own. */
  readonly isList: boolean
}

function isReadApart(run: readonly PairLine[]): boolean {
  const isPriced = ({ value }: PairLine): boolean => value.kind === '金额'
  // 01/100 above 02/14各5: 100 is no number.
  const isCertain = run.some(({ isList }) => isList) && run.some(({ value }) => Number(value.raw) > 49)
  return run.some(isPriced) && !run.every(isPriced) && !isCertain
}

const VALUE_KINDS: ReadonlySet<SemanticEvidenceKind> = new Set([...SELECTION_KINDS, '金额', '玩法'])

/** The - of 48-30元 */
const isPairConnector = (token: SemanticEvidence): boolean =>
  token.kind === '介词' && hasKnowledge(token, 'structure.number-amount-pair') && /^\s*[^\p{L}\s]+\s*$/u.test(token.raw)
