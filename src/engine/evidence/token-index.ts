import { oncePer } from '../language/once-per'
import type { SemanticEvidence, SemanticEvidenceKind } from './evidence-token'

/** Worked out once for each list: ask it in a loop instead of searching the list. */
export const tokenIndex = oncePer((tokens: readonly SemanticEvidence[]): TokenIndex => new TokenIndex(tokens))

/** A list of tokens by what one asks of it. Lists in the answers keep its order. */
export class TokenIndex {
  readonly #tokens: readonly SemanticEvidence[]
  readonly #byId = new Map<string, SemanticEvidence>()
  readonly #places = new Map<SemanticEvidence, number>()
  readonly #byStart = new Map<number, SemanticEvidence[]>()
  readonly #byEnd = new Map<number, SemanticEvidence[]>()
  readonly #byLine = new Map<number, SemanticEvidence[]>()
  readonly #byKind = new Map<SemanticEvidenceKind, SemanticEvidence[]>()
  readonly #neighbours = new Map<SemanticEvidenceKind | 'any', Neighbours>()

  constructor(tokens: readonly SemanticEvidence[]) {
    this.#tokens = tokens
    for (const [place, token] of tokens.entries()) {
      if (!this.#byId.has(token.id)) this.#byId.set(token.id, token)
      this.#places.set(token, place)
      listAt(this.#byStart, token.start).push(token)
      listAt(this.#byEnd, token.end).push(token)
      listAt(this.#byLine, token.line).push(token)
      listAt(this.#byKind, token.kind).push(token)
    }
  }

  withId(id: string): SemanticEvidence | undefined {
    return this.#byId.get(id)
  }

  /** Where the token stands in the list; -1 for a stranger. */
  placeOf(token: SemanticEvidence): number {
    return this.#places.get(token) ?? -1
  }

  startingAt(offset: number): readonly SemanticEvidence[] {
    return this.#byStart.get(offset) ?? []
  }

  endingAt(offset: number): readonly SemanticEvidence[] {
    return this.#byEnd.get(offset) ?? []
  }

  onLine(line: number): readonly SemanticEvidence[] {
    return this.#byLine.get(line) ?? []
  }

  ofKind(kind: SemanticEvidenceKind): readonly SemanticEvidence[] {
    return this.#byKind.get(kind) ?? []
  }

  /** The nearest token that ends at or before the place, of the given kinds or of any. */
  before(offset: number, ...kinds: readonly SemanticEvidenceKind[]): SemanticEvidence | undefined {
    const [nearest] = this.#neighboursOf(kinds)
      .flatMap(({ byEnd }) => byEnd[firstWhere(byEnd, ({ end }) => end > offset) - 1] ?? [])
      .toSorted((a, b) => b.end - a.end)
    return nearest
  }

  /** The nearest token that starts at or after the place, of the given kinds or of any. */
  after(offset: number, ...kinds: readonly SemanticEvidenceKind[]): SemanticEvidence | undefined {
    const [nearest] = this.#neighboursOf(kinds)
      .flatMap(({ byStart }) => byStart[firstWhere(byStart, ({ start }) => start >= offset)] ?? [])
      .toSorted((a, b) => a.start - b.start)
    return nearest
  }

  #neighboursOf(kinds: readonly SemanticEvidenceKind[]): readonly Neighbours[] {
    return kinds.length > 0 ? kinds.map((kind) => this.#sorted(kind)) : [this.#sorted('any')]
  }

  #sorted(kind: SemanticEvidenceKind | 'any'): Neighbours {
    const known = this.#neighbours.get(kind)
    if (known) return known

    const tokens = kind === 'any' ? this.#tokens : this.ofKind(kind)
    const neighbours = {
      byStart: tokens.toSorted((a, b) => a.start - b.start),
      byEnd: tokens.toSorted((a, b) => a.end - b.end),
    }
    this.#neighbours.set(kind, neighbours)
    return neighbours
  }
}

interface Neighbours {
  readonly byStart: readonly SemanticEvidence[]
  readonly byEnd: readonly SemanticEvidence[]
}

function listAt<Key>(lists: Map<Key, SemanticEvidence[]>, key: Key): SemanticEvidence[] {
  const known = lists.get(key)
  if (known) return known

  const list: SemanticEvidence[] = []
  lists.set(key, list)
  return list
}

/** The first place in a sorted list from which on the test holds. */
function firstWhere(tokens: readonly SemanticEvidence[], holds: (token: SemanticEvidence) => boolean): number {
  let low = 0
  let high = tokens.length
  while (low < high) {
    const middle = (low + high) >> 1
    const token = tokens[middle]
    if (token && holds(token)) high = middle
    else low = middle + 1
  }
  return low
}
