import type { KnowledgeId } from '../language/knowledge-ids'
import type { SourceRange } from '../language/source-text'
import {
  cutEvidenceToken,
  type EvidenceDraft,
  evidenceId,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
} from './evidence-token'
import { overlaps, shares } from './scan-text'

/** Reads a match: `surface` as the scan text has it, `raw` as the message has it. */
export type MatchNormalizer = (surface: string, raw: string) => string

/**
 * The tokens that the recognisers have found so far, in the order of finding: who claims a stretch
 * first keeps it. The only thing in the engine that changes in place.
 */
export class TokenBoard {
  readonly #sourceText: string
  /** How many tokens hold each character; a message has thousands of tokens, and every push asks. */
  readonly #coverage: number[]
  #zeroWidthTokens: SemanticEvidence[] = []
  #tokens: SemanticEvidence[] = []
  #amountRanges: SourceRange[] = []
  /** The same for the claims of amounts. */
  readonly #amountCoverage: number[]
  #given = 0

  constructor(sourceText: string) {
    this.#sourceText = sourceText
    // Most messages are short, and for them a typed array takes ten times as long to make.
    this.#coverage = new Array<number>(sourceText.length).fill(0)
    this.#amountCoverage = new Array<number>(sourceText.length).fill(0)
  }

  /** In the order of finding, not of the text. Grows while it is read: copy it where a loop pushes. */
  get tokens(): Tokens {
    return this.#tokens
  }

  /** Stretches that an amount has claimed, some of them without a token. */
  get amountRanges(): readonly SourceRange[] {
    return this.#amountRanges
  }

  /** Adds a token with all that it knows. Its id is new: none is given twice within a scan. */
  append(draft: EvidenceDraft): SemanticEvidence {
    this.#given += 1
    const token = cutEvidenceToken(this.#sourceText, evidenceId(this.#given), draft)
    this.#tokens.push(token)
    this.#cover(token, 1)
    return token
  }

  /** Adds a token unless an earlier one holds a part of the stretch; then nothing happens. */
  push(
    kind: SemanticEvidenceKind,
    { start, end }: SourceRange,
    normalized: string,
    knowledgeIds?: readonly KnowledgeId[],
  ): SemanticEvidence | undefined {
    return this.overlapsAny({ start, end }) ? undefined : this.put(kind, { start, end }, normalized, knowledgeIds)
  }

  /** The same, wherever it stands. */
  put(
    kind: SemanticEvidenceKind,
    { start, end }: SourceRange,
    normalized: string,
    knowledgeIds?: readonly KnowledgeId[],
  ): SemanticEvidence {
    return this.append({ kind, normalized, start, end, knowledgeIds })
  }

  /** Adds a token for every match outside the excluded ranges. Other tokens count only if they are excluded too. */
  addMatches(
    kind: SemanticEvidenceKind,
    matches: Iterable<RegExpExecArray>,
    normalize: MatchNormalizer = (surface) => surface,
    excluded: readonly SourceRange[] = [],
  ): void {
    for (const match of matches) {
      const [surface] = match
      const start = match.index
      const end = start + surface.length
      // Mostly all tokens are excluded, and then the count per character answers at once.
      if (excluded === this.#tokens ? this.overlapsAny({ start, end }) : overlaps({ start, end }, excluded)) continue

      this.append({ kind, normalized: normalize(surface, this.#sourceText.slice(start, end)), start, end })
    }
  }

  /** Puts another reading in the place of this very token; the id stays. */
  replace(token: SemanticEvidence, next: EvidenceDraft): SemanticEvidence {
    const index = this.#tokens.indexOf(token)
    if (index < 0) throw new Error(`${token.id} is not on the board`)

    const replacement = cutEvidenceToken(this.#sourceText, token.id, next)
    this.#tokens[index] = replacement
    this.#cover(token, -1)
    this.#cover(replacement, 1)
    return replacement
  }

  removeWhere(test: (token: SemanticEvidence) => boolean): void {
    this.#tokens = this.#tokens.filter((token) => {
      if (!test(token)) return true
      this.#cover(token, -1)
      return false
    })
  }

  /** Whether any token holds a part of the stretch. */
  overlapsAny(range: SourceRange): boolean {
    // A stretch without width lies between two characters, which the count per character cannot show.
    if (range.start === range.end) return this.#tokens.some((token) => shares(range, token))

    return (
      isCovered(this.#coverage, range) ||
      (range.end - range.start > 1 && this.#zeroWidthTokens.some((token) => shares(range, token)))
    )
  }

  claimAmount({ start, end }: SourceRange): void {
    this.#amountRanges.push({ start, end })
    count(this.#amountCoverage, { start, end }, 1)
  }

  /** Whether an amount has claimed a part of the stretch. */
  isClaimed(range: SourceRange): boolean {
    return isCovered(this.#amountCoverage, range)
  }

  /** Gives up the first claim on exactly this stretch. */
  releaseAmount({ start, end }: SourceRange): void {
    const index = this.#amountRanges.findIndex((range) => range.start === start && range.end === end)
    if (index < 0) return
    this.#amountRanges.splice(index, 1)
    count(this.#amountCoverage, { start, end }, -1)
  }

  /** Gives up every claim that lies within the stretch. */
  releaseAmountsWithin({ start, end }: SourceRange): void {
    this.#amountRanges = this.#amountRanges.filter((range) => {
      if (range.start < start || range.end > end) return true
      count(this.#amountCoverage, range, -1)
      return false
    })
  }

  #cover(token: SemanticEvidence, change: 1 | -1): void {
    if (token.start === token.end) {
      this.#zeroWidthTokens = this.#zeroWidthTokens.filter((other) => other !== token)
      if (change === 1) this.#zeroWidthTokens.push(token)
    }
    count(this.#coverage, token, change)
  }
}

function count(coverage: number[], { start, end }: SourceRange, change: 1 | -1): void {
  for (let offset = start; offset < end; offset += 1) coverage[offset] = (coverage[offset] ?? 0) + change
}

function isCovered(coverage: readonly number[], { start, end }: SourceRange): boolean {
  for (let offset = start; offset < end; offset += 1) if (coverage[offset]) return true
  return false
}
