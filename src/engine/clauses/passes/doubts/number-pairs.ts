import {
  hasKnowledge,
  isSelectionToken,
  SELECTION_KINDS,
  type SemanticEvidence,
  type SemanticEvidenceKind,
} from '../../../evidence/evidence-token'
import { hasToken, tokenIndex } from '../../../evidence/token-index'
import { oncePer } from '../../../language/once-per'
import type { SourceRange } from '../../../language/source-text'
import { executableCapability } from '../../../terms/pricing-aliases'
import type { ClauseMessage } from '../../clause-message'
import { textsBetween } from '../../facts/clause-tokens'
import { type ClauseTokens, isLikeStake } from './doubt'

// 48-30, 01/20: a number with its price, or two numbers?

export function isPricedByPair(_message: ClauseMessage, { markers }: ClauseTokens): boolean {
  return markers.some(isPairConnector)
}

/** The - of 48-30元 */
export const isPairConnector = (token: SemanticEvidence): boolean =>
  token.kind === '介词' && hasKnowledge(token, 'structure.number-amount-pair') && /^\s*[^\p{L}\s]+\s*$/u.test(token.raw)

/**
 * 05/20.18/30.33/50: five numbers for 50 each, or three with a price of their own? In 01-02-03/10 04-05-06/20 the 10
 * may price the first list.
 */
export function holdsPairsInList({ sourceText }: ClauseMessage, { selections, markers }: ClauseTokens): boolean {
  const sign = markers.find(isPairConnector)?.raw.trim()
  const isJoint = textsBetween(sourceText, selections).map((text) => text.trim() === sign)
  return selections.slice(1).some(({ raw }, place) => {
    const isPair = isJoint[place] && !isJoint[place - 1] && isJoint[place + 1] === false
    return isPair && !raw.startsWith('0')
  })
}

/** 46。22/29。18二中二各2: the stop joins the numbers before the slash, so 29 may go on with 18. */
export function holdsPartOfGroup(
  { sourceText, tokens }: ClauseMessage,
  { selections, markers }: ClauseTokens,
): boolean {
  const connector = markers.find(isPairConnector)
  const amount = connector && tokenIndex(tokens).after(connector.end, '金额')
  const [last, previous] = selections.toReversed()
  if (!amount || !last || !previous) return false
  return (
    sourceText.slice(previous.end, last.start) === '。' && /^。\d/.test(sourceText.slice(amount.end, amount.end + 2))
  )
}

/** 17-48 above 二中二50元, 特串各5 above 11/31，21/25: 17 for 48, or the groups of the play? */
export function holdsPairBesideTitle(message: ClauseMessage, { gameplays, selections }: ClauseTokens): boolean {
  const [number] = selections
  if (gameplays.length > 0 || !number || selections.length > 1) return false
  return pairsBesideTitles(message).some(({ start, end }) => start <= number.start && number.end <= end)
}

const pairsBesideTitles = oncePer(({ sourceText, tokens }: ClauseMessage): readonly SourceRange[] => {
  const index = tokenIndex(tokens)
  const titles = index.ofKind('玩法').filter(({ normalized }) => {
    const capability = executableCapability(normalized)
    return capability?.family === 'number-combination' && capability.grouping.fixedGroupSize === 2
  })
  if (titles.length === 0) return []

  const pairs = Array.from(sourceText.matchAll(PAIRS), (run) => ({ start: run.index, end: run.index + run[0].length }))
  return pairs.filter(({ start, end }) => {
    const above = index.before(start, '玩法', ...SELECTION_KINDS)
    const below = index.after(end, '玩法', '金额', ...SELECTION_KINDS)
    const next = below && index.after(below.end, '介词', '金额', ...SELECTION_KINDS)
    // 二中二05.06 has numbers of its own.
    const closesList = next !== undefined && (!isSelectionToken(next) || Number(next.raw) > 49)
    return titles.some((title) => title === above || (title === below && closesList))
  })
})

const PAIRS = /(?<!\d)\d{1,2}([-－—/+*])\d{1,2}(?!\d)(?:[\s,，、;；。]+\d{1,2}\1\d{1,2}(?!\d))*/gu

/** 01-13-20 above 02-14-50元: three numbers of one list, or two for 20? */
export function holdsLineLikePricedList({ sourceText }: ClauseMessage, { selections, markers }: ClauseTokens): boolean {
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

/** 16-5 above 48-30元: two numbers of one list, or 16 for 5? Also 01/20 above 02/30 and 各10. */
export function holdsLineLikePair(message: ClauseMessage, { selections }: ClauseTokens): boolean {
  const lines = linesReadApart(message)
  return lines.size > 0 && selections.some(({ line }) => lines.has(line))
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

const VALUE_KINDS: ReadonlySet<SemanticEvidenceKind> = new Set([...SELECTION_KINDS, '金额', '玩法'])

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
