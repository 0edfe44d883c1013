import type { SourceRange } from '../../language/source-text'
import { isWithin } from '../../language/source-text'
import { hasKnowledge, isSelectionToken, type SemanticEvidence, type SemanticEvidenceKind } from '../evidence-token'
import { tokenIndex } from '../token-index'

/** How far one written selection reaches, and the tokens in it that nobody knows. */
export function semanticSelectionSourceMembers(
  sourceText: string,
  selections: readonly SemanticEvidence[],
  evidence: readonly SemanticEvidence[],
): {
  readonly unknown: readonly SemanticEvidence[]
  readonly sourceRange: SourceRange
} {
  const [first] = selections
  const last = selections.at(-1)
  if (!first || !last) return { unknown: [], sourceRange: { start: 0, end: 0 } }

  const core = { start: first.start, end: last.end }
  const lineTokens = [...new Set([first.line, last.line])].flatMap((line) => tokenIndex(evidence).onLine(line))
  const reach = withoutOtherBusiness(reachOnLines(sourceText, core, selections, lineTokens), core, lineTokens)
  const unknown = evidence.filter(
    (token) => isWithin(token, reach) && isUnknown(token) && isBesideSelection(sourceText, token, selections),
  )
  return { unknown, sourceRange: unknown.reduce(rangeAround, core) }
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
export function sourceFromSemanticEvidence(evidence: readonly SemanticEvidence[]): string {
  const length = evidence.reduce((furthest, { end }) => Math.max(furthest, end), 0)
  let text = ''
  for (const { start, raw } of evidence) {
    text = text.slice(0, start).padEnd(start) + raw + text.slice(start + raw.length)
  }
  return text.slice(0, length).padEnd(length)
}

const rangeAround = (range: SourceRange, token: SourceRange): SourceRange => ({
  start: Math.min(range.start, token.start),
  end: Math.max(range.end, token.end),
})

/** The whole lines, when they hold no other selection; else as far as the next "/" or colon, when that parts them. */
function reachOnLines(
  sourceText: string,
  core: SourceRange,
  selections: readonly SemanticEvidence[],
  lineTokens: readonly SemanticEvidence[],
): SourceRange {
  const own = new Set(selections.map(({ id }) => id))
  const foreign = lineTokens.filter((token) => isSelectionToken(token) && !own.has(token.id))
  const lines = lineTokens.reduce(rangeAround, core)
  if (foreign.length === 0) return lines

  const before = sourceText.slice(lines.start, core.start)
  const after = sourceText.slice(core.end, lines.end)
  const reach = {
    start: core.start - (before.split(SOURCE_DIVIDER).at(-1) ?? '').length,
    end: core.end + (after.split(SOURCE_DIVIDER)[0] ?? '').length,
  }
  return foreign.some((token) => isWithin(token, reach)) ? core : reach
}

const SOURCE_DIVIDER = /[/／:：]/

/** A play, a price or another word of business ends the selection beside it. */
function withoutOtherBusiness(
  reach: SourceRange,
  core: SourceRange,
  lineTokens: readonly SemanticEvidence[],
): SourceRange {
  const business = lineTokens.filter(({ kind }) => BUSINESS_KINDS.has(kind))
  return {
    start: business.reduce((start, { end }) => (end <= core.start ? Math.max(start, end) : start), reach.start),
    end: business.reduce((end, { start }) => (start >= core.end ? Math.min(end, start) : end), reach.end),
  }
}

const BUSINESS_KINDS: ReadonlySet<SemanticEvidenceKind> = new Set([
  ...(['玩法', '金额', '介词', '彩种'] as const),
  ...(['合计', '撤销', '否定'] as const),
])

const isUnknown = ({ coverage }: SemanticEvidence): boolean =>
  coverage?.classification === 'diagnostic-pending' && coverage.reason === 'unknown-business-surface'

/** Only Chinese words count, joined to a selection by stops or slashes, or a single character in its list. */
function isBesideSelection(
  sourceText: string,
  token: SemanticEvidence,
  selections: readonly SemanticEvidence[],
): boolean {
  if (!/^\p{Script=Han}+$/u.test(token.raw)) return false

  const before = tokenIndex(selections).before(token.start)
  const after = tokenIndex(selections).after(token.end)
  const gaps = [
    ...(before ? [sourceText.slice(before.end, token.start)] : []),
    ...(after ? [sourceText.slice(token.end, after.start)] : []),
  ]
  const isOneCharacter = [...token.raw].length === 1
  return gaps.some((gap) => /^[.．/／]+$/.test(gap) || (isOneCharacter && /^[、，,;；:：]*$/.test(gap)))
}
