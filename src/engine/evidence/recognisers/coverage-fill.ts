import { decimalText } from '../../gameplay/exact-amounts'
import { matchesIn } from '../../language/late-pattern'
import { matching, type SourceRange } from '../../language/source-text'
import { isSelectionToken, type SemanticEvidence } from '../evidence-token'
import { matchAllWhen } from '../lexicon/lexical-preflight'
import { AMOUNT_TEXT, chineseAmountValue } from '../lexicon/written-amounts'
import type { Scan } from '../scan-setup'
import { captured, capturedIfAny, lineForOffset, overlaps } from '../scan-text'

/** A token for every character: from here on no text is lost. */
export function coverageFill(scan: Scan): void {
  punctuation(scan)
  gaps(scan)
  selectionCounts(scan)
  wordsApartFromSigns(scan)
}

/** A run of common signs and blanks that nobody has read. */
function punctuation({ board, scanText }: Scan): void {
  board.addMatches('噪声', matchesIn(scanText, COMMON_SIGNS), undefined, board.tokens)
}

const COMMON_SIGNS = /[\\/|,.;；:!?#*+=~—–\-<>\s]+/gu

/** Everything else. */
function gaps({ board, sourceText }: Scan): void {
  const fill = (start: number, end: number) => board.put('噪声', { start, end }, sourceText.slice(start, end))

  let covered = 0
  for (const { start, end } of board.tokens.toSorted((a, b) => a.start - b.start || a.end - b.end)) {
    if (start > covered) fill(covered, start)
    covered = Math.max(covered, end)
  }
  if (covered < sourceText.length) fill(covered, sourceText.length)
}

/** （共5码）: how many selections there are. What an earlier token says beside the count stays. */
function selectionCounts(scan: Scan): void {
  const { board, scanText } = scan
  for (const match of matchAllWhen(scanText, /共|合计/u.test(scanText), SELECTION_COUNT)) {
    const label = capturedIfAny(match, 'label')
    const end = match.index + match[0].length
    // 12 24 36共3个号20: each number costs 20. Behind a price, the 20 has been read as a total.
    const isPriceWord = label && AMOUNT_NEXT.test(scanText.slice(end, end + 4)) && !isTotalNext(scan, end)
    const count = { start: match.index, end: isPriceWord ? label.start : end }
    const value = chineseAmountValue(captured(match, 'amount').text)
    if (!Number.isFinite(value)) continue

    const replaced = board.tokens.filter(
      (token) =>
        ((token.kind === '合计' || token.kind === '噪声') && overlaps(token, [count])) ||
        (token.kind === '介词' && token.start >= count.start && token.end <= count.end),
    )
    board.removeWhere((token) => replaced.includes(token))
    for (const token of replaced) keepOutside(scan, token, count)

    const isWrong = isWrongCount(scan, count, value)
    board.put(
      '噪声',
      count,
      isWrong
        ? scanText.slice(count.start, count.end)
        : `selection-count:${decimalText(value)}:${captured(match, 'unit').text}`,
      [isWrong ? 'ontology.command.unresolved-business-modifier' : 'ontology.declaration.selection-count'],
    )
  }
}

/** 01.02.03共4个各10: the price speaks of four numbers, and one is missing. A sign has several, so it is not counted. */
function isWrongCount({ board, scanText }: Scan, { start, end }: SourceRange, value: number): boolean {
  if (!PRICE_BEHIND.test(scanText.slice(end, end + 8))) return false
  const before = board.tokens.filter((token) => token.end <= start)
  const priceEnd = Math.max(0, ...before.filter(({ kind }) => kind === '金额').map((amount) => amount.end))
  const counted = before.filter((token) => token.start >= priceEnd && isSelectionToken(token))
  return counted.length > 0 && counted.length !== value && counted.every(({ kind }) => kind === '号码')
}

const AMOUNT_NEXT = /^\s*\d/u

const isTotalNext = ({ board }: Scan, offset: number): boolean =>
  board.tokens.some(({ kind, start, end }) => kind === '合计' && start <= offset + 1 && end > offset)

const PRICE_BEHIND = /^[码号数字]{0,2}[\s,]{0,3}[各每]/u

const SELECTION_COUNT = matching('dgu')`
  (?:[(（]\s*)?(?:共计?|合计)\s*(?<amount>${AMOUNT_TEXT})\s*(?<unit>[码个号])(?<label>(?<=个)[号数码])?(?:\s*[)）])?
`

function keepOutside({ board, sourceText }: Scan, token: SemanticEvidence, { start, end }: SourceRange): void {
  const parts = [
    { start: token.start, end: start },
    { start: end, end: token.end },
  ]
  for (const part of parts.filter((part) => part.start < part.end)) {
    const normalized = sourceText.slice(part.start, part.end)
    board.append({ ...token, kind: '噪声', ...part, normalized, line: lineForOffset(sourceText, part.start) })
  }
}

/** 好的！谢谢: later steps judge words and signs each for themselves. */
function wordsApartFromSigns({ board, sourceText }: Scan): void {
  const tokens = [...board.tokens]
  if (!tokens.some(isMixed)) return

  // The pieces stand where their token stood, for the order of the list tells who came first.
  board.removeWhere(() => true)
  for (const token of tokens) {
    if (!isMixed(token)) {
      board.append(token)
      continue
    }
    for (const { index, 0: normalized } of token.raw.matchAll(WORD_OR_SIGNS)) {
      const start = token.start + index
      board.append({
        ...token,
        start,
        end: start + normalized.length,
        normalized,
        line: lineForOffset(sourceText, start),
      })
    }
  }
}

const isMixed = ({ kind, raw, knowledgeIds }: SemanticEvidence): boolean =>
  kind === '噪声' && !knowledgeIds?.length && /[\p{L}\p{N}]/u.test(raw) && /[\p{P}\p{S}]/u.test(raw)

const WORD_OR_SIGNS = /[\p{L}\p{N}]+|[^\p{L}\p{N}]+/gu
