import type { Tokens } from '../evidence/evidence-token'
import { byStart } from '../evidence/token-index'
import { countWhile, mapped } from '../language/lists'
import { oncePer } from '../language/once-per'
import type { SourceRange } from '../language/source-text'
import type { CanonicalEvidenceTerms } from '../terms/canonical-term'
import type { SemanticClauseScope } from './clause-scope'
import { changedTerm, changedToken } from './equal-copies'

/** A message, or a stretch of one, as the layouts see it. */
export interface ClauseMessage {
  readonly sourceText: string
  /** Sorted by start. */
  readonly tokens: Tokens
  readonly terms: CanonicalEvidenceTerms
}

/** What a layout builds parts of its message with. */
export interface ClauseBuilders {
  base(message: ClauseMessage): SemanticClauseScope
  internal(message: ClauseMessage): SemanticClauseScope
}

/** A message that waits for its model, and what the layouts build its parts with. */
export interface OpenMessage {
  readonly message: ClauseMessage
  readonly build: ClauseBuilders
}

/** Knows one way to write an order: the whole message in clauses, or nothing. */
export type ClauseRecogniser = (message: ClauseMessage, build: ClauseBuilders) => SemanticClauseScope | undefined

/** Puts right what the layouts made of a message. */
export type ModelPass = (message: ClauseMessage, model: SemanticClauseScope) => SemanticClauseScope

export function clauseMessage(sourceText: string, tokens: Tokens, terms: CanonicalEvidenceTerms): ClauseMessage {
  return {
    sourceText,
    tokens: byStart(tokens),
    terms,
  }
}

/** The message with changes; the very same where nothing differs, for what is known of a message is kept by it. */
export function changedMessage(message: ClauseMessage, changes: Partial<ClauseMessage>): ClauseMessage {
  const changed = { ...message, ...changes }
  const isSame =
    changed.tokens === message.tokens && changed.terms === message.terms && changed.sourceText === message.sourceText
  return isSame ? message : changed
}

interface CutOptions {
  /** Headings from outside the stretch, which stand first in it, without width. */
  readonly lent?: Tokens
  /** Still under the offsets of the message. Without them: the terms in the stretch that rest on its tokens alone. */
  readonly terms?: CanonicalEvidenceTerms
}

/** A stretch of the message as a message of its own, its offsets counted from its start. */
export function cut(message: ClauseMessage, range: SourceRange, options: CutOptions = {}): ClauseMessage {
  const { start, end } = range
  const local = lyingWithin(message.tokens, start, end)
  const terms = options.terms ?? termsOn(local, lyingWithin(message.terms, start, end))

  const line = local[0]?.line
  const lent = mapped(options.lent ?? [], (token) =>
    changedToken(token, { start: 0, end: 0, line: line ?? token.line }),
  )
  const moved = start > 0 ? mapped(local, (token) => changedToken(token, movedBack(token, start))) : local
  const movedTerms =
    start > 0 ? mapped(terms, (term) => changedTerm(term, { sourceRange: movedBack(term.sourceRange, start) })) : terms
  return clauseMessage(message.sourceText.slice(start, end), [...lent, ...moved], movedTerms)
}

const movedBack = ({ start, end }: SourceRange, offset: number): SourceRange => ({
  start: start - offset,
  end: end - offset,
})

/** The whole text with fewer or changed tokens, and the terms that rest on them. */
export function withTokens(message: ClauseMessage, tokens: Tokens): ClauseMessage {
  return clauseMessage(message.sourceText, tokens, termsOn(tokens, message.terms))
}

function termsOn(tokens: Tokens, terms: CanonicalEvidenceTerms): CanonicalEvidenceTerms {
  const ids = new Set(tokens.map(({ id }) => id))
  return terms.filter(({ sourceTokenIds }) => sourceTokenIds.every((id) => ids.has(id)))
}

/** A token stands at its place itself; terms and clauses have a range. */
type Placed = SourceRange | { readonly sourceRange: SourceRange }

/**
 * What lies in the window, edges included, in the order of the list. Long messages ask this for every line, so a long
 * list that is sorted by start, as nearly all are, is entered where the window begins.
 */
export function lyingWithin<Item extends Placed>(items: readonly Item[], start: number, end: number): readonly Item[] {
  const near =
    items.length > SHORT_LIST && isSortedByStart(items)
      ? items.slice(firstStartingFrom(items, start), firstStartingFrom(items, end + 1))
      : items
  const inside: Item[] = []
  for (const item of near) {
    const place = placeOf(item)
    if (place.start >= start && place.end <= end) inside.push(item)
  }
  return inside.length < near.length ? inside : near
}

/** So many items are sooner passed than asked whether they are sorted. */
const SHORT_LIST = 32

const placeOf = (item: Placed): SourceRange => ('sourceRange' in item ? item.sourceRange : item)

const isSortedByStart = oncePer((items: readonly Placed[]): boolean => {
  let latest = 0
  return items.every((item) => {
    const { start } = placeOf(item)
    const follows = start >= latest
    latest = start
    return follows
  })
})

/** The first place in a sorted list whose item starts at the offset or behind it. */
const firstStartingFrom = (items: readonly Placed[], offset: number): number =>
  countWhile(items, (item) => placeOf(item).start < offset)
