import { oncePer } from '../language/once-per'
import type { SemanticEvidence, SemanticEvidenceKind } from './evidence-token'
import { countWhile } from './scan-text'

/** Worked out once for each list: ask it in a loop instead of searching the list. */
export const tokenIndex = oncePer((tokens: readonly SemanticEvidence[]): TokenIndex => new TokenIndex(tokens))

/** A list of tokens by what one asks of it, and each order of it made at the first question. Answers keep its order. */
export class TokenIndex {
  readonly #tokens: readonly SemanticEvidence[]
  #byId: ReadonlyMap<string, SemanticEvidence> | undefined
  #places: ReadonlyMap<SemanticEvidence, number> | undefined
  #isInOrder: boolean | undefined
  #byLine: ReadonlyMap<number, readonly SemanticEvidence[]> | undefined
  #byKind: ReadonlyMap<SemanticEvidenceKind, readonly SemanticEvidence[]> | undefined
  readonly #byStart = new Map<SemanticEvidenceKind | 'any', readonly SemanticEvidence[]>()
  readonly #byEnd = new Map<SemanticEvidenceKind | 'any', readonly SemanticEvidence[]>()

  constructor(tokens: readonly SemanticEvidence[]) {
    this.#tokens = tokens
  }

  withId(id: string): SemanticEvidence | undefined {
    // Of two tokens with one id the first counts, and a map keeps the last.
    this.#byId ??= new Map(this.#tokens.toReversed().map((token) => [token.id, token]))
    return this.#byId.get(id)
  }

  /** Where the token stands in the list; -1 for a stranger. */
  placeOf(token: SemanticEvidence): number {
    this.#isInOrder ??= isInOrder(this.#tokens, 'start')
    if (!this.#isInOrder) {
      this.#places ??= new Map(this.#tokens.map((known, place) => [known, place]))
      return this.#places.get(token) ?? -1
    }
    // A map of thousands of tokens takes longer than to look for a few.
    let place = countWhile(this.#tokens, ({ start }) => start < token.start)
    while (this.#tokens[place]?.start === token.start && this.#tokens[place] !== token) place += 1
    return this.#tokens[place] === token ? place : -1
  }

  startingAt(offset: number): readonly SemanticEvidence[] {
    const tokens = this.#sortedByStart('any')
    const first = countWhile(tokens, ({ start }) => start < offset)
    let next = first
    while (tokens[next]?.start === offset) next += 1
    return tokens.slice(first, next)
  }

  endingAt(offset: number): readonly SemanticEvidence[] {
    const tokens = this.#sortedByEnd('any')
    const first = countWhile(tokens, ({ end }) => end < offset)
    let next = first
    while (tokens[next]?.end === offset) next += 1
    return tokens.slice(first, next)
  }

  onLine(line: number): readonly SemanticEvidence[] {
    this.#byLine ??= grouped(this.#tokens, (token) => token.line)
    return this.#byLine.get(line) ?? []
  }

  ofKind(kind: SemanticEvidenceKind): readonly SemanticEvidence[] {
    this.#byKind ??= grouped(this.#tokens, (token) => token.kind)
    return this.#byKind.get(kind) ?? []
  }

  /** The nearest token that ends at or before the place, of the given kinds or of any. */
  before(offset: number, ...kinds: readonly SemanticEvidenceKind[]): SemanticEvidence | undefined {
    let nearest: SemanticEvidence | undefined
    for (const kind of kinds.length > 0 ? kinds : ANY_KIND) {
      const tokens = this.#sortedByEnd(kind)
      const token = tokens[countWhile(tokens, ({ end }) => end <= offset) - 1]
      if (token && (!nearest || token.end > nearest.end)) nearest = token
    }
    return nearest
  }

  /** The nearest token that starts at or after the place, of the given kinds or of any. */
  after(offset: number, ...kinds: readonly SemanticEvidenceKind[]): SemanticEvidence | undefined {
    let nearest: SemanticEvidence | undefined
    for (const kind of kinds.length > 0 ? kinds : ANY_KIND) {
      const tokens = this.#sortedByStart(kind)
      const token = tokens[countWhile(tokens, ({ start }) => start < offset)]
      if (token && (!nearest || token.start < nearest.start)) nearest = token
    }
    return nearest
  }

  #sortedByStart(kind: SemanticEvidenceKind | 'any'): readonly SemanticEvidence[] {
    const known = this.#byStart.get(kind)
    if (known) return known

    const tokens = sortedBy(kind === 'any' ? this.#tokens : this.ofKind(kind), 'start')
    this.#byStart.set(kind, tokens)
    return tokens
  }

  #sortedByEnd(kind: SemanticEvidenceKind | 'any'): readonly SemanticEvidence[] {
    const known = this.#byEnd.get(kind)
    if (known) return known

    const tokens = sortedBy(kind === 'any' ? this.#tokens : this.ofKind(kind), 'end')
    this.#byEnd.set(kind, tokens)
    return tokens
  }
}

const ANY_KIND = ['any'] as const

/** Most lists follow the text already. */
const sortedBy = (tokens: readonly SemanticEvidence[], edge: 'start' | 'end'): readonly SemanticEvidence[] =>
  isInOrder(tokens, edge) ? tokens : tokens.toSorted((a, b) => a[edge] - b[edge])

const isInOrder = (tokens: readonly SemanticEvidence[], edge: 'start' | 'end'): boolean =>
  tokens.every((token, place) => token[edge] >= (tokens[place - 1] ?? token)[edge])

function grouped<Key>(
  tokens: readonly SemanticEvidence[],
  keyOf: (token: SemanticEvidence) => Key,
): ReadonlyMap<Key, readonly SemanticEvidence[]> {
  const groups = new Map<Key, SemanticEvidence[]>()
  for (const token of tokens) {
    const key = keyOf(token)
    const group = groups.get(key)
    if (group) group.push(token)
    else groups.set(key, [token])
  }
  return groups
}
