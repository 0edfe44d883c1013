import { normalizeSemanticBoundaryGlyphs } from '../language/neutral-connectors'
import { ONLY_SPACE_OR_SIGN } from '../language/source-text'
import {
  createEvidenceToken,
  cutEvidenceToken,
  evidenceId,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type SemanticEvidenceRoleCandidate,
  type Tokens,
  withId,
} from './evidence-token'
import { inTextOrder } from './token-index'

// A pass that changes nothing hands on the very list that it got, and with it its index.

/** The list with each token as the repair leaves it. */
export function withRepairs(
  tokens: Tokens,
  repair: (token: SemanticEvidence, place: number) => SemanticEvidence | undefined,
): Tokens {
  let repaired: SemanticEvidence[] | undefined
  tokens.forEach((token, place) => {
    const other = repair(token, place)
    if (!other || other === token) return
    repaired ??= [...tokens]
    repaired[place] = other
  })
  return repaired ?? tokens
}

/** The same for a repair that concerns one kind. */
export function withRepairsOf(
  kind: SemanticEvidenceKind,
  tokens: Tokens,
  repair: (token: SemanticEvidence) => SemanticEvidence | undefined,
): Tokens {
  const repaired = changesOf(kind, tokens, repair)
  return repaired ? tokens.map((token) => repaired.get(token) ?? token) : tokens
}

/** The list with pieces in the place of those tokens of a kind that fall apart. */
export function withPiecesOf(
  kind: SemanticEvidenceKind,
  tokens: Tokens,
  piecesOf: (token: SemanticEvidence) => Tokens | undefined,
): Tokens {
  const pieces = changesOf(kind, tokens, piecesOf)
  return pieces ? tokens.flatMap((token) => pieces.get(token) ?? token) : tokens
}

function changesOf<Change>(
  kind: SemanticEvidenceKind,
  tokens: Tokens,
  changeOf: (token: SemanticEvidence) => Change | undefined,
): ReadonlyMap<SemanticEvidence, Change> | undefined {
  let changes: Map<SemanticEvidence, Change> | undefined
  for (const token of tokens) {
    const change = token.kind === kind ? changeOf(token) : undefined
    if (change === undefined) continue
    changes ??= new Map()
    changes.set(token, change)
  }
  return changes
}

export function without(tokens: Tokens, goes: (token: SemanticEvidence, place: number) => boolean): Tokens {
  return tokens.some(goes) ? tokens.filter((token, place) => !goes(token, place)) : tokens
}

/** The list with the ids evidence-1, evidence-2 … in its order. */
export const numberedThrough = (tokens: Tokens): Tokens =>
  withRepairs(tokens, (token, place) => withId(token, evidenceId(place + 1)))

/**
 * Tokens of one kind and value, one of them within the other, become one token: it has the wider
 * text, the first id, and what either of them knew. The result is sorted by place.
 */
export function mergeEquivalentSourceEvidence(evidence: Tokens): Tokens {
  const ordered = evidence.toSorted((a, b) => a.start - b.start || a.end - b.end)
  if (areApart(ordered)) return ordered

  const merged: SemanticEvidence[] = []
  const placesByMeaning = new Map<string, number[]>()

  for (const token of ordered) {
    const meaning = `${token.kind} ${token.normalized}`
    const places = placesByMeaning.get(meaning) ?? []
    placesByMeaning.set(meaning, places)

    // Tokens come in the order of the text, so what has ended before this one holds none of those that follow.
    while ((merged[places[0] ?? -1]?.end ?? token.start) < token.start) places.shift()
    const place = places.find((candidate) => isNested(merged[candidate], token))
    const kept = place === undefined ? undefined : merged[place]
    if (place !== undefined && kept) merged[place] = mergedToken(kept, token)
    else places.push(merged.push(token) - 1)
  }
  return merged
}

/** Whether each token has text of its own, and none of it is another's. */
function areApart(ordered: Tokens): boolean {
  let readTo = 0
  for (const { start, end } of ordered) {
    if (start < readTo) return false
    readTo = end
  }
  return true
}

const isNested = (kept: SemanticEvidence | undefined, token: SemanticEvidence): boolean =>
  kept !== undefined &&
  ((kept.start <= token.start && kept.end >= token.end) || (kept.start >= token.start && kept.end <= token.end))

const mergedToken = (kept: SemanticEvidence, token: SemanticEvidence): SemanticEvidence =>
  createEvidenceToken({
    ...(token.end - token.start > kept.end - kept.start ? token : kept),
    id: kept.id,
    knowledgeIds: [...new Set([...(kept.knowledgeIds ?? []), ...(token.knowledgeIds ?? [])])],
    roleCandidates: distinctCandidates([...(kept.roleCandidates ?? []), ...(token.roleCandidates ?? [])]),
    roleHypothesis: kept.roleHypothesis ?? token.roleHypothesis,
    coverage: kept.coverage ?? token.coverage,
  })

const distinctCandidates = (
  candidates: readonly SemanticEvidenceRoleCandidate[],
): readonly SemanticEvidenceRoleCandidate[] =>
  candidates.filter(
    (candidate, index) =>
      candidates.findIndex(
        (earlier) =>
          earlier.role === candidate.role &&
          earlier.canonicalValue === candidate.canonicalValue &&
          earlier.confidence === candidate.confidence &&
          earlier.relationDirection === candidate.relationDirection,
      ) === index,
  )

/** What several recognisers found becomes one token. From here on the list follows the text, and so do the ids. */
export function mergeAndNumber(tokens: Tokens, { sourceText }: { readonly sourceText: string }): Tokens {
  const merged = mergeEquivalentSourceEvidence(tokens)
  const pieces = withPiecesOf('噪声', merged, (token) => bracketsApart(token, sourceText))
  return numberedThrough(inTextOrder(pieces))
}

/** )、( closes one group and opens the next: later steps pair the brackets one by one. */
function bracketsApart(token: SemanticEvidence, sourceText: string): Tokens | undefined {
  const marks = ONLY_SPACE_OR_SIGN.test(token.raw) ? normalizeSemanticBoundaryGlyphs(token.raw) : ''
  if (!HAS_BRACKET.test(marks)) return undefined

  return Array.from(marks.matchAll(BRACKET_OR_OTHER_MARKS), ({ index, 0: normalized }) => {
    const start = token.start + index
    return cutEvidenceToken(sourceText, token.id, { ...token, normalized, start, end: start + normalized.length })
  })
}

const HAS_BRACKET = /[()（）[\]【】]/u
const BRACKET_OR_OTHER_MARKS = /[()（）[\]【】]|[^()（）[\]【】]+/gu
