import { matchesIn, type Pattern } from '../../language/late-pattern'
import { mapped } from '../../language/lists'
import { oncePerLifetime, oncePerText } from '../../language/once-per'
import type { MarkerRange } from '../scan-text'
import { matchedRange } from '../scan-text'
import { EACH_MARKER, EACH_MARKER_WITHOUT_QUANTITY, QUANTITY_PRICING_SURFACE_PATTERN } from './pricing-markers'

/**
 * The guarded price marker is a very large piece, and compiling it costs more than matching it. So a
 * pattern that holds it has two forms, and most texts need only the small one. Both find the same.
 */
export function selectLexicalPattern(text: string, pattern: Pattern): Pattern {
  const small = withoutQuantityMarkers(pattern)
  if (small === pattern || holdsQuantityMarker(text)) return pattern
  small.lastIndex = pattern.lastIndex
  return small
}

const withoutQuantityMarkers = oncePerLifetime((pattern: Pattern): Pattern => {
  const source = pattern.source.replaceAll(EACH_MARKER, () => EACH_MARKER_WITHOUT_QUANTITY)
  return source === pattern.source ? pattern : new RegExp(source, pattern.flags)
})

const holdsQuantityMarker = oncePerText((text) => QUANTITY_PRICING_SURFACE_PATTERN.test(text))

/** All matches in a text, each with its place and its groups. */
export const matchAllWithLexicalPreflight = (text: string, pattern: Pattern): readonly RegExpExecArray[] =>
  matchesIn(text, selectLexicalPattern(text, pattern))

/** The next match from the pattern's place on, which moves as with `exec`. */
export function execWithLexicalPreflight(text: string, pattern: Pattern): RegExpExecArray | undefined {
  const selected = selectLexicalPattern(text, pattern)
  const match = selected.exec(text) ?? undefined
  pattern.lastIndex = selected.lastIndex
  return match
}

/** All matches, or none at once where a cheap question has shown that there can be none. */
export function matchAllWhen(text: string, possible: boolean, pattern: Pattern): readonly RegExpExecArray[] {
  return possible ? matchAllWithLexicalPreflight(text, pattern) : []
}

/** Every place where a pattern matches, with its text. */
export const matchedPlaces = (text: string, pattern: Pattern): readonly MarkerRange[] =>
  mapped(matchAllWithLexicalPreflight(text, pattern), matchedRange)

/** The match from a place on; with the flag `y` it stands exactly there, or looks back from there. */
export function matchAt(text: string, offset: number, pattern: Pattern): RegExpExecArray | undefined {
  pattern.lastIndex = offset
  return execWithLexicalPreflight(text, pattern)
}
