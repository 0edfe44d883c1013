import { decimalText } from '../../gameplay/exact-amounts'
import { matchesIn } from '../../language/late-pattern'
import { matching, type SourceRange } from '../../language/source-text'
import type { SemanticEvidence } from '../evidence-token'
import { matchAllWhen } from '../lexicon/lexical-preflight'
import { AMOUNT, chineseAmountValue } from '../lexicon/written-amounts'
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

    const normalized = `selection-count:${decimalText(value)}:${captured(match, 'unit').text}`
    board.put('噪声', count, normalized, ['ontology.declaration.selection-count'])
  }
}

const AMOUNT_NEXT = /^\s*\d/u

const isTotalNext = ({ board }: Scan, offset: number): boolean =>
  board.tokens.some(({ kind, start, end }) => kind === '合计' && start <= offset + 1 && end > offset)

const SELECTION_COUNT = matching('dgu')`
  (?:[(（]\s*)?(?:[一总]?共计?|合计)\s*${AMOUNT}\s*(?<unit>[码个号])(?<label>(?<=个)[号数码])?(?:\s*[)）])?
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
