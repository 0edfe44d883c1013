import { normalizeSemanticBoundaryGlyphs } from '../../language/neutral-connectors'
import { ONLY_SPACE_OR_SIGN } from '../../language/source-text'
import { cutEvidenceToken, type SemanticEvidence } from '../evidence-token'
import type { Scan } from '../scan-setup'
import { inTextOrder } from '../token-index'
import { mergeEquivalentSourceEvidence, numberedThrough, withPiecesOf } from '../token-list'

/** What several recognisers found becomes one token. From here on the list follows the text, and so do the ids. */
export function mergeAndNumber(tokens: readonly SemanticEvidence[], { sourceText }: Scan): readonly SemanticEvidence[] {
  const merged = mergeEquivalentSourceEvidence(tokens)
  const pieces = withPiecesOf('噪声', merged, (token) => bracketsApart(token, sourceText))
  return numberedThrough(inTextOrder(pieces))
}

/** )、( closes one group and opens the next: later steps pair the brackets one by one. */
function bracketsApart(token: SemanticEvidence, sourceText: string): readonly SemanticEvidence[] | undefined {
  const marks = ONLY_SPACE_OR_SIGN.test(token.raw) ? normalizeSemanticBoundaryGlyphs(token.raw) : ''
  if (!HAS_BRACKET.test(marks)) return undefined

  return Array.from(marks.matchAll(BRACKET_OR_OTHER_MARKS), ({ index, 0: normalized }) => {
    const start = token.start + index
    return cutEvidenceToken(sourceText, token.id, { ...token, normalized, start, end: start + normalized.length })
  })
}

const HAS_BRACKET = /[()（）[\]【】]/u
const BRACKET_OR_OTHER_MARKS = /[()（）[\]【】]|[^()（）[\]【】]+/gu
