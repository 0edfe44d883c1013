import type { Pattern } from '../../language/late-pattern'
import type { SourceRange } from '../../language/source-text'
import { execWithLexicalPreflight, matchAt } from '../lexicon/lexical-preflight'
import { semanticAmountValue } from '../lexicon/written-amounts'
import { type Captured, captured, capturedIfAny } from '../scan-text'

/** 12/50: a number with the amount that is played on it. Its own range is the stretch that it claims. */
export interface NumberAmountPairCandidate extends SourceRange {
  readonly number: Captured
  readonly connector: Captured
  readonly amount: Captured
  /** The money unit behind the amount. */
  readonly unit?: Captured | undefined
  /** Absent where the connector itself proves the pair. A weak pair may also be read the other way round. */
  readonly relationConfidence?: 'structural' | 'weak' | undefined
}

/** Two finders that answer the same key have found the same pair. */
export const pairId = ({ connector, amount }: NumberAmountPairCandidate): string => `${connector.start}:${amount.start}`

/** The amount with what ties it to its number. */
export const priceOf = ({ connector, amount }: NumberAmountPairCandidate): SourceRange => ({
  start: connector.start,
  end: amount.end,
})

/**
 * The pair in a match with the groups `number`, `connector`, `amount` and, where written, `unit`. What
 * was found behind the match may be given apart: the unit, and the end of the stretch that the pair claims.
 */
export function matchedPair(
  match: RegExpExecArray,
  relationConfidence?: 'structural' | 'weak',
  behind: { readonly unit?: Captured | undefined; readonly end?: number } = {},
): NumberAmountPairCandidate {
  const number = captured(match, 'number')
  const connector = captured(match, 'connector')
  const amount = captured(match, 'amount')
  const unit = behind.unit ?? capturedIfAny(match, 'unit')
  const end = behind.end ?? (unit ?? amount).end
  return { start: number.start, end, number, connector, amount, unit, relationConfidence }
}

export function hasPositiveValue(amount: string): boolean {
  const value = semanticAmountValue(amount)
  return value > 0 && Number.isFinite(value)
}

/** What is read from the matches of a pattern. Where nothing is, the search goes on at the very next character. */
export function readMatches<Found>(
  text: string,
  pattern: Pattern,
  read: (match: RegExpExecArray) => Found | undefined,
): readonly Found[] {
  const found: Found[] = []
  for (let match = matchAt(text, 0, pattern); match; match = execWithLexicalPreflight(text, pattern)) {
    const result = read(match)
    if (result) found.push(result)
    else pattern.lastIndex = match.index + 1
  }
  return found
}

/** What a stretch holds outside the ranges, with a blank in the place of each. */
export function textOutside(
  ranges: readonly SourceRange[],
  text: string,
  stretch: SourceRange = { start: 0, end: text.length },
): string {
  let outside = ''
  let place = stretch.start
  for (const { start, end } of ranges.toSorted((a, b) => a.start - b.start)) {
    if (start > place) outside += `${text.slice(place, start)} `
    place = Math.max(place, end)
  }
  return outside + text.slice(place, stretch.end)
}
