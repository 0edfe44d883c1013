import { isWithin, rangeAround, type SourceRange } from '../../language/source-text'
import { hasKnowledge, type SemanticEvidence, type SemanticEvidenceKind, type Tokens } from '../evidence-token'
import { tokenIndex } from '../token-index'

/** How far the selections of a message reach, and the tokens among them that nobody knows. */
export function semanticSelectionSourceMembers(
  sourceText: string,
  selections: Tokens,
  evidence: Tokens,
): {
  readonly unknown: Tokens
  readonly sourceRange: SourceRange
} {
  const [first] = selections
  const last = selections.at(-1)
  if (!first || !last) return { unknown: [], sourceRange: { start: 0, end: 0 } }

  const core = { start: first.start, end: last.end }
  const lineTokens = [...new Set([first.line, last.line])].flatMap((line) => tokenIndex(evidence).onLine(line))
  const reach = withoutOtherBusiness(core, lineTokens)
  const unknown = evidence.filter(
    (token) => isWithin(token, reach) && isUnknown(token) && isBesideSelection(sourceText, token, selections),
  )
  return { unknown, sourceRange: rangeAround([core, ...unknown]) }
}

/** 鼠牛数 means the numbers of the zodiacs: does this word say so? */
export function isSemanticNumberSourceClassifier(token: SemanticEvidence): boolean {
  return (
    hasKnowledge(token, 'ontology.selection.number-label', 'ontology.selection.number') ||
    (token.raw === '数' && hasKnowledge(token, 'ontology.selection.quantifiers')) ||
    (token.kind === '玩法' && token.normalized === '号码')
  )
}

/** The text that the tokens cover, at their offsets, with blanks between them. Where two overlap, the later one shows. */
export function sourceFromSemanticEvidence(evidence: Tokens): string {
  const length = evidence.reduce((furthest, { end }) => Math.max(furthest, end), 0)
  let text = ''
  for (const { start, raw } of evidence) {
    text = text.slice(0, start).padEnd(start) + raw + text.slice(start + raw.length)
  }
  return text.slice(0, length).padEnd(length)
}

/** The lines of a selection, as far as the next play, price or other word of business. */
function withoutOtherBusiness(core: SourceRange, lineTokens: Tokens): SourceRange {
  const lines = rangeAround([core, ...lineTokens])
  const business = lineTokens.filter(({ kind }) => BUSINESS_KINDS.has(kind))
  return {
    start: business.reduce((start, { end }) => (end <= core.start ? Math.max(start, end) : start), lines.start),
    end: business.reduce((end, { start }) => (start >= core.end ? Math.min(end, start) : end), lines.end),
  }
}

const BUSINESS_KINDS: ReadonlySet<SemanticEvidenceKind> = new Set([
  ...(['玩法', '金额', '介词', '彩种'] as const),
  ...(['合计', '撤销', '否定'] as const),
])

const isUnknown = ({ coverage }: SemanticEvidence): boolean =>
  coverage?.classification === 'diagnostic-pending' && coverage.reason === 'unknown-business-surface'

/** Only Chinese words count, joined to a selection by stops or slashes, or a single character in its list. */
function isBesideSelection(sourceText: string, token: SemanticEvidence, selections: Tokens): boolean {
  if (!/^\p{Script=Han}+$/u.test(token.raw)) return false

  const before = tokenIndex(selections).before(token.start)
  const after = tokenIndex(selections).after(token.end)
  const gaps = [
    ...(before ? [sourceText.slice(before.end, token.start)] : []),
    ...(after ? [sourceText.slice(token.end, after.start)] : []),
  ]
  const isOneCharacter = [...token.raw].length === 1
  return gaps.some((gap) => /^[./]+$/.test(gap) || (isOneCharacter && /^[、，,;；:：]*$/.test(gap)))
}
