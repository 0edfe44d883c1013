import type { SemanticEvidence } from '../evidence/evidence-token'
import type { SourceRange } from '../language/source-text'
import type { CanonicalEvidenceTerms } from '../terms/canonical-term'
import type { SemanticClauseScope } from './clause-scope'
import { changedTerm, changedToken } from './equal-copies'

/** A message, or a stretch of one, as the layouts see it. */
export interface ClauseMessage {
  readonly sourceText: string
  /** Sorted by start. */
  readonly tokens: readonly SemanticEvidence[]
  readonly terms: CanonicalEvidenceTerms
  /** May an order be read from its play and amount alone? */
  readonly allowCapabilityAtomicGraph: boolean
  /** May a closed beginning be cut off and the rest be read on its own? */
  readonly allowClosedPrefixSplit: boolean
}

/** What a layout builds parts of its message with. */
export interface ClauseBuilders {
  base(message: ClauseMessage): SemanticClauseScope
  internal(message: ClauseMessage): SemanticClauseScope
}

/** Knows one way to write an order: the whole message in clauses, or nothing. */
export type ClauseRecogniser = (message: ClauseMessage, build: ClauseBuilders) => SemanticClauseScope | undefined

/** Puts right what the layouts made of a message. */
export type ModelPass = (message: ClauseMessage, model: SemanticClauseScope) => SemanticClauseScope

/** Both flags are true. Nobody inherits a flag: who wants another value writes it. */
export function clauseMessage(
  sourceText: string,
  tokens: readonly SemanticEvidence[],
  terms: CanonicalEvidenceTerms,
): ClauseMessage {
  return {
    sourceText,
    tokens: tokens.toSorted((a, b) => a.start - b.start),
    terms,
    allowCapabilityAtomicGraph: true,
    allowClosedPrefixSplit: true,
  }
}

interface CutOptions {
  /** Headings from outside the stretch, which stand first in it, without width. */
  readonly lent?: readonly SemanticEvidence[]
  /** Still under the offsets of the message. Without them: the terms in the stretch that rest on its tokens alone. */
  readonly terms?: CanonicalEvidenceTerms
}

/** A stretch of the message as a message of its own, its offsets counted from its start. */
export function cut(message: ClauseMessage, range: SourceRange, options: CutOptions = {}): ClauseMessage {
  const { start, end } = range
  const local = message.tokens.filter((token) => token.start >= start && token.end <= end)
  const moved = local.map((token) => changedToken(token, { start: token.start - start, end: token.end - start }))
  const lent = (options.lent ?? []).map((token) =>
    changedToken(token, { start: 0, end: 0, line: local[0]?.line ?? token.line }),
  )
  const terms =
    options.terms ??
    termsOn(local, message.terms).filter(({ sourceRange }) => sourceRange.start >= start && sourceRange.end <= end)
  const movedTerms = terms.map((term) =>
    changedTerm(term, {
      sourceRange: { start: term.sourceRange.start - start, end: term.sourceRange.end - start },
    }),
  )
  return clauseMessage(message.sourceText.slice(start, end), [...lent, ...moved], movedTerms)
}

/** The whole text with fewer or changed tokens, and the terms that rest on them. */
export function withTokens(message: ClauseMessage, tokens: readonly SemanticEvidence[]): ClauseMessage {
  return clauseMessage(message.sourceText, tokens, termsOn(tokens, message.terms))
}

function termsOn(tokens: readonly SemanticEvidence[], terms: CanonicalEvidenceTerms): CanonicalEvidenceTerms {
  const ids = new Set(tokens.map(({ id }) => id))
  return terms.filter(({ sourceTokenIds }) => sourceTokenIds.every((id) => ids.has(id)))
}
