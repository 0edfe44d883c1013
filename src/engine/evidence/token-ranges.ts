import { mapped } from '../language/lists'
import type { SourceRange } from '../language/source-text'
import type { SemanticEvidence, Tokens } from './evidence-token'
import { tokenIndex } from './token-index'

// The tokens of a stretch.

function placeFrom(ordered: Tokens, offset: number): number {
  const first = tokenIndex(ordered).after(offset)
  return first ? tokenIndex(ordered).placeOf(first) : ordered.length
}

/** The first place, from the given one on, whose token is not passed over. */
export function placeBeyond(
  isPassedOver: (token: SemanticEvidence, place: number) => boolean,
  tokens: Tokens,
  from: number,
  step: 1 | -1 = 1,
): number {
  let place = from
  for (let token = tokens[place]; token && isPassedOver(token, place); token = tokens[place]) place += step
  return place
}

/** For each place the last token before it that passes. */
export function lastBeforeEach(
  tokens: Tokens,
  passes: (token: SemanticEvidence) => boolean,
): readonly (SemanticEvidence | undefined)[] {
  let last: SemanticEvidence | undefined
  return mapped(tokens, (token) => {
    const found = last
    if (passes(token)) last = token
    return found
  })
}

/** From the first token to the last. */
export const spanOf = (tokens: readonly SourceRange[]): SourceRange => ({
  start: tokens[0]?.start ?? 0,
  end: tokens.at(-1)?.end ?? 0,
})

/** Whether all of them pass. It looks no further than the first that does not. */
export function everyWithin(
  ordered: Tokens,
  { start, end }: SourceRange,
  passes: (token: SemanticEvidence) => boolean,
): boolean {
  const isFine = (token: SemanticEvidence): boolean => token.start <= end && (token.end > end || passes(token))
  const stop = ordered[placeBeyond(isFine, ordered, placeFrom(ordered, start))]
  return !stop || stop.start > end
}

/** The tokens of a sorted list that lie in the range; one without width may lie on its edge. */
export function tokensWithin(ordered: Tokens, { start, end }: SourceRange): Tokens {
  const from = placeFrom(ordered, start)
  const to = placeBeyond((token) => token.start <= end, ordered, from)
  return ordered.slice(from, to).filter((token) => token.end <= end)
}

/** 01各10 02, 01，特码02各10: selections on both sides of a price or a title are never one order. */
export const standsAmong = ({ start, end }: SourceRange, selections: Tokens): boolean =>
  selections.some((selection) => selection.end <= start) && selections.some((selection) => selection.start >= end)
