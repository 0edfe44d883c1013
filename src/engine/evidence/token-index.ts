import { grouped } from '../language/lists'
import { oncePer } from '../language/once-per'
import type { SourceRange } from '../language/source-text'
import type { SemanticEvidence, SemanticEvidenceKind, Tokens } from './evidence-token'

/** Worked out once for each list: ask it in a loop instead of searching the list. */
export const tokenIndex = oncePer((tokens: Tokens): TokenIndex => new TokenIndex(tokens))

/** Whether a token of the kind passes the test: the cheap question before a pass that walks the whole list. */
export const hasToken = (
  tokens: Tokens,
  kind: SemanticEvidenceKind,
  holds: (token: SemanticEvidence) => boolean,
): boolean => tokens.some((token) => token.kind === kind && holds(token))

/** The tokens by start, and of two with one start the shorter first; the very same list when they stand so. */
export function inTextOrder(tokens: Tokens): Tokens {
  return tokenIndex(tokens).followsText ? tokens : sortedBy(tokens, startThenEnd)
}

/** The tokens by start alone; the very same list when they stand so. */
export const byStart = (tokens: Tokens): Tokens => tokenIndex(tokens).sortedByStart()

/**
 * A list of tokens by what one asks of it, and each order of it made at the first question. Answers keep its order.
 * Most lists are short and asked once, so an index begins empty.
 */
export class TokenIndex {
  readonly #tokens: Tokens
  #followsText: boolean | undefined
  #idsAsked = 0
  #byId: ReadonlyMap<string, SemanticEvidence> | undefined
  #places: ReadonlyMap<SemanticEvidence, number> | undefined
  #byLine: ReadonlyMap<number, Tokens> | undefined
  #byKind: ReadonlyMap<SemanticEvidenceKind, Tokens> | undefined
  #byStart: Map<SemanticEvidenceKind | undefined, Tokens> | undefined
  #byEnd: Map<SemanticEvidenceKind | undefined, Tokens> | undefined

  constructor(tokens: Tokens) {
    this.#tokens = tokens
  }

  /** Whether no token starts or ends before the one in front of it. Such a list needs no other order. */
  get followsText(): boolean {
    this.#followsText ??= neverGoesBack(this.#tokens)
    return this.#followsText
  }

  withId(id: string): SemanticEvidence | undefined {
    if (this.#idsAsked < FEW_IDS) {
      this.#idsAsked += 1
      return this.#tokens.find((token) => token.id === id)
    }
    this.#byId ??= firstById(this.#tokens)
    return this.#byId.get(id)
  }

  /** Where the token stands in the list; -1 for a stranger. */
  placeOf(token: SemanticEvidence): number {
    const tokens = this.#tokens
    if (this.sortedByStart() !== tokens) {
      this.#places ??= new Map(tokens.map((known, place) => [known, place]))
      return this.#places.get(token) ?? -1
    }
    // A map of thousands of tokens takes longer than to look for a few.
    let place = countStartingBefore(tokens, token.start)
    while (tokens[place] !== token && tokens[place]?.start === token.start) place += 1
    return tokens[place] === token ? place : -1
  }

  startingAt(offset: number): Tokens {
    const tokens = this.sortedByStart()
    const first = countStartingBefore(tokens, offset)
    let next = first
    while (tokens[next]?.start === offset) next += 1
    return tokens.slice(first, next)
  }

  /** Those that have exactly this place. */
  on({ start, end }: SourceRange): Tokens {
    return this.startingAt(start).filter((token) => token.end === end)
  }

  endingAt(offset: number): Tokens {
    const tokens = this.#sortedByEnd()
    const next = countEndedAt(tokens, offset)
    let first = next
    while (first > 0 && tokens[first - 1]?.end === offset) first -= 1
    return tokens.slice(first, next)
  }

  onLine(line: number): Tokens {
    this.#byLine ??= grouped(this.#tokens, lineOf)
    return this.#byLine.get(line) ?? []
  }

  ofKind(kind: SemanticEvidenceKind): Tokens {
    this.#byKind ??= grouped(this.#tokens, kindOf)
    return this.#byKind.get(kind) ?? NO_TOKENS
  }

  has(kind: SemanticEvidenceKind): boolean {
    return this.ofKind(kind).length > 0
  }

  /** The nearest token that ends at or before the place, of the given kinds or of any. */
  before(offset: number, ...kinds: readonly SemanticEvidenceKind[]): SemanticEvidence | undefined {
    let nearest = lastEndedAt(this.#sortedByEnd(kinds[0]), offset)
    for (let place = 1; place < kinds.length; place += 1) {
      const token = lastEndedAt(this.#sortedByEnd(kinds[place]), offset)
      if (token && (!nearest || token.end > nearest.end)) nearest = token
    }
    return nearest
  }

  /** The nearest token that starts at or after the place, of the given kinds or of any. */
  after(offset: number, ...kinds: readonly SemanticEvidenceKind[]): SemanticEvidence | undefined {
    let nearest = firstStartingFrom(this.sortedByStart(kinds[0]), offset)
    for (let place = 1; place < kinds.length; place += 1) {
      const token = firstStartingFrom(this.sortedByStart(kinds[place]), offset)
      if (token && (!nearest || token.start < nearest.start)) nearest = token
    }
    return nearest
  }

  /** The tokens of a kind, or all of them. */
  sortedByStart(kind?: SemanticEvidenceKind): Tokens {
    const tokens = kind ? this.ofKind(kind) : this.#tokens
    if (this.followsText) return tokens

    this.#byStart ??= new Map()
    const sorted = this.#byStart.get(kind) ?? sortedBy(tokens, startOnly)
    this.#byStart.set(kind, sorted)
    return sorted
  }

  #sortedByEnd(kind?: SemanticEvidenceKind): Tokens {
    const tokens = kind ? this.ofKind(kind) : this.#tokens
    if (this.followsText) return tokens

    this.#byEnd ??= new Map()
    const sorted = this.#byEnd.get(kind) ?? sortedBy(tokens, endOnly)
    this.#byEnd.set(kind, sorted)
    return sorted
  }
}

/** So many ids are sooner looked for one by one than in a map that must be made first. */
const FEW_IDS = 4

const NO_TOKENS: Tokens = []

// Orders

type Order = (a: SemanticEvidence, b: SemanticEvidence) => number

const startOnly: Order = (a, b) => a.start - b.start
const endOnly: Order = (a, b) => a.end - b.end
const startThenEnd: Order = (a, b) => a.start - b.start || a.end - b.end

function sortedBy(tokens: Tokens, order: Order): Tokens {
  let previous: SemanticEvidence | undefined
  for (const token of tokens) {
    if (previous && order(previous, token) > 0) return tokens.toSorted(order)
    previous = token
  }
  return tokens
}

// Every list of a message goes through these, mostly before they are compiled, and until then `for … of` makes an
// object for each step. So they count places.

function neverGoesBack(tokens: Tokens): boolean {
  let previous = tokens[0]
  for (let place = 1; place < tokens.length; place += 1) {
    const token = tokens[place]
    if (token && previous && (token.start < previous.start || token.end < previous.end)) return false
    previous = token
  }
  return true
}

// Searches. Every stage asks them for every token, so they compare offsets themselves and call no test.

const firstStartingFrom = (sorted: Tokens, offset: number): SemanticEvidence | undefined =>
  sorted[countStartingBefore(sorted, offset)]

function lastEndedAt(sorted: Tokens, offset: number): SemanticEvidence | undefined {
  const count = countEndedAt(sorted, offset)
  return count > 0 ? sorted[count - 1] : undefined
}

function countStartingBefore(sorted: Tokens, offset: number): number {
  let low = 0
  let high = sorted.length
  while (low < high) {
    const middle = (low + high) >> 1
    if ((sorted[middle]?.start ?? offset) < offset) low = middle + 1
    else high = middle
  }
  return low
}

function countEndedAt(sorted: Tokens, offset: number): number {
  let low = 0
  let high = sorted.length
  while (low < high) {
    const middle = (low + high) >> 1
    if ((sorted[middle]?.end ?? offset) <= offset) low = middle + 1
    else high = middle
  }
  return low
}

// Groups

/** Of two tokens with one id the first counts. */
function firstById(tokens: Tokens): ReadonlyMap<string, SemanticEvidence> {
  const byId = new Map<string, SemanticEvidence>()
  for (let place = tokens.length - 1; place >= 0; place -= 1) {
    const token = tokens[place]
    if (token) byId.set(token.id, token)
  }
  return byId
}

const lineOf = ({ line }: SemanticEvidence): number => line
const kindOf = ({ kind }: SemanticEvidence): SemanticEvidenceKind => kind
