import type { GameplayCapability, SelectionKind } from '../../gameplay/capability-rules'
import { executableCapability, resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import type { GroupingKind } from '../../gameplay/pricing-contracts'
import { isSemanticNeutralConnectorSurface } from '../../language/neutral-connectors'
import { oncePer } from '../../language/once-per'
import {
  BEHIND_ALL_TEXT,
  DECORATIVE_CURLY_BRACE,
  PUNCTUATION_OR_SPACE,
  RESERVED_BUSINESS_SYMBOL,
  ROLE_FREE_UNICODE_PUNCTUATION,
  type SourceRange,
} from '../../language/source-text'
import {
  hasKnowledge,
  isSelectionToken,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
} from '../evidence-token'
import { lineFeedLine } from '../scan-text'
import { tokenIndex } from '../token-index'
import {
  isDrawNumber,
  isPositiveAmount,
  isPricingMarker,
  isTailAttribute,
  relationSelectionKind,
  visibleTokens,
} from '../token-questions'

type Diagnosis = (sourceText: string, token: SemanticEvidence, evidence: Tokens) => boolean

/** Punctuation that means nothing on a line whose order is complete. */
export const isRoleFreePunctuationDiagnostic: Diagnosis = (sourceText, token, evidence) => {
  // 老、王 is a name, and 01、02 a list.
  const isInside = standsBetween(DIGIT, token, sourceText) || standsBetween(LETTER, token, sourceText)
  if (!isUnknownNoise(token) || isInside || !isPunctuationWithoutUse(token.raw)) return false
  return isCompleteOrder(lineOf(token, evidence, sourceText))
}

const DIGIT = /[0-9]/
const LETTER = /\p{L}/u

const isUnknownNoise = ({ kind, knowledgeIds }: SemanticEvidence): boolean =>
  kind === '噪声' && knowledgeIds === undefined

const isPunctuationWithoutUse = (surface: string): boolean =>
  ROLE_FREE_UNICODE_PUNCTUATION.test(surface) &&
  !RESERVED_BUSINESS_SYMBOL.test(surface) &&
  (!/%/.test(surface) || isSemanticNeutralConnectorSurface(surface))

/** Are the characters on both sides of the token of this sort? */
const standsBetween = (sort: RegExp, { start, end }: SemanticEvidence, sourceText: string): boolean =>
  sort.test(sourceText.charAt(start - 1)) && sort.test(sourceText.charAt(end))

/** A separator inside the pool of the bankers or of the drags, never between the two. */
export function isGovernedBankerDragNumberSeparator(token: SemanticEvidence, evidence: Tokens): boolean {
  if (!isUnknownNoise(token) || allDragMarkers(evidence).length === 0 || !isPoolSeparator(token.raw)) return false

  const heading = tokenIndex(evidence).before(token.start, '玩法')
  const capability = resolveSemanticGameplayCapability(heading?.normalized)
  if (!heading || !capability || !takesBankerAndDrag(capability)) return false

  const order = orderAround(token, heading, evidence)
  const markerCount = dragMarkerCount(capability)
  const dragMarkers = firstDragMarkers(markerCount + 1, order, evidence)
  if (dragMarkers.length !== markerCount) return false

  const visible = tokenIndex(visibleTokens(evidence))
  const before = visible.before(token.start)
  const after = visible.after(token.end)
  if (!before || !after || before.start < order.start || after.end > order.end) return false
  if (!isSelectionToken(before) || after.kind !== before.kind) return false

  return dragMarkers.every(({ start, end }) => start >= after.end || end <= before.start)
}

const isPoolSeparator = (surface: string): boolean => isSemanticNeutralConnectorSurface(surface) || surface === '|'

/** From the play or the last price to the next play or through the next price. */
function orderAround(token: SemanticEvidence, heading: SemanticEvidence, evidence: Tokens): SourceRange {
  const index = tokenIndex(evidence)
  const nextHeading = index.after(token.end, '玩法')
  const nextPrice = index.after(token.end, '金额')
  return {
    start: Math.max(heading.start, index.before(token.start, '金额')?.end ?? 0),
    end: Math.min(nextHeading?.start ?? BEHIND_ALL_TEXT, nextPrice?.end ?? BEHIND_ALL_TEXT),
  }
}

const isLinked = ({ family }: GameplayCapability): boolean => family === 'linked-zodiac' || family === 'linked-tail'

const takesBankerAndDrag = (capability: GameplayCapability): boolean =>
  capability.support === 'executable' &&
  (isLinked(capability) || capability.grouping.allowedKinds.includes('banker-drag'))

/** Where each place of a combination has a pool of its own, a marker stands between every two pools. */
function dragMarkerCount(capability: GameplayCapability): number {
  const { dragRequiresOrderedPools, chooseCount = 0 } = capability.grouping
  return dragRequiresOrderedPools || isLinked(capability) ? chooseCount - 1 : 1
}

/** No more than the limit: a long text may hold thousands, and every separator asks. */
function firstDragMarkers(limit: number, { start, end }: SourceRange, evidence: Tokens): Tokens {
  const index = tokenIndex(allDragMarkers(evidence))
  const found: SemanticEvidence[] = []
  let marker = index.after(start)
  while (marker && marker.end <= end && found.length < limit) {
    found.push(marker)
    marker = index.after(marker.end)
  }
  return found
}

const allDragMarkers = oncePer((evidence: Tokens) =>
  evidence.filter((token) => hasKnowledge(token, 'selection-role.drag')),
)

/** {01 02 03}各10: braces around a pool of single numbers decorate it. */
export const isContextClosedDecorativeNumberPoolBrace: Diagnosis = (sourceText, token, evidence) => {
  if (!isUnknownNoise(token) || !DECORATIVE_CURLY_BRACE.test(token.raw)) return false

  const line = lineOf(token, evidence, sourceText)
  if (!isPricedNumberPool(line)) return false

  const structure = tokenIndex(undecoratedTokens(line))
  const previous = structure.before(token.start)?.kind
  const next = structure.after(token.end)?.kind
  if (previous === '号码') return next === '号码' || next === '介词' || next === '金额'
  return next === '号码' && (previous === undefined || previous === '彩种' || previous === '玩法')
}

const undecoratedTokens = oncePer((line: Tokens) =>
  line.filter(
    ({ kind, raw }) => kind !== '噪声' || !(PUNCTUATION_OR_SPACE.test(raw) || DECORATIVE_CURLY_BRACE.test(raw)),
  ),
)

/** A connector that says nothing, such as 啊, beside the parts of an order. */
export const isGovernedNeutralConnector: Diagnosis = (sourceText, token, evidence) => {
  if (!isPlainNoise(token) || standsBetween(DIGIT, token, sourceText)) return false
  if (!isSemanticNeutralConnectorSurface(connectorSurface(token.raw))) return false

  const context = tokenIndex(tokensButStops(evidence))
  const before = context.before(token.start)
  const after = context.after(token.end)
  // Without a price, 01，鼠 may be two lists or one.
  if (before?.kind === '号码' && after && after.kind !== '号码' && isSelectionToken(after)) {
    if (tokenIndex(evidence).ofKind('金额').length === 0) return false
  }
  const sides = [before, after].filter((side) => side !== undefined)
  return sides.length > 0 && sides.every(({ kind }) => ORDER_PARTS.has(kind))
}

const ORDER_PARTS: ReadonlySet<SemanticEvidenceKind> = new Set([
  ...(['彩种', '玩法', '号码', '生肖', '属性', '尾数'] as const),
  ...(['介词', '金额', '单位'] as const),
])

const isPlainNoise = ({ kind, knowledgeIds = [] }: SemanticEvidence): boolean =>
  kind === '噪声' && knowledgeIds.every((id) => id === 'ontology.annotation.discourse-particle')

/** The text without the stops and blanks around it; a text of nothing else stays whole. */
const connectorSurface = (raw: string): string => /[^\s。;；!！?？](?:.*[^\s。;；!！?？])?/su.exec(raw)?.[0] ?? raw

const tokensButStops = oncePer((evidence: Tokens) =>
  evidence.filter(({ kind, raw }) => kind !== '噪声' || !/^[\s。;；!！?？]*$/u.test(raw)),
)

/** The tokens that lie wholly on the line where this one starts. Only LF ends a line here. */
const lineOf = ({ start }: SemanticEvidence, evidence: Tokens, sourceText: string): Tokens =>
  linesByTokenStart(evidence, sourceText).get(start) ?? []

const linesByTokenStart = oncePer((evidence: Tokens, sourceText: string) => {
  const lines = new Map<number, SemanticEvidence[]>()
  const linesByStart = new Map<number, SemanticEvidence[]>()
  let range = lineFeedLine(sourceText, 0)

  for (const token of evidence) {
    if (token.start > range.end) range = lineFeedLine(sourceText, token.start)
    const line = lines.get(range.start) ?? []
    lines.set(range.start, line)
    linesByStart.set(token.start, line)
    if (token.end <= range.end) line.push(token)
  }
  return linesByStart
})

/** Selections with a price and its marker, and nothing that takes them back. */
const isCompleteOrder = oncePer(
  (line: Tokens): boolean =>
    line.some(isSelectionToken) &&
    line.some(isPositiveAmount) &&
    line.some(isPricingMarker) &&
    !line.some(({ kind }) => kind === '撤销' || kind === '否定'),
)

/** One price for a list of single numbers. */
const isPricedNumberPool = oncePer((line: Tokens): boolean => {
  const selections = line.filter(isSelectionToken)
  return (
    selections.length > 0 &&
    selections.every(isDrawNumber) &&
    line.filter(isPricingMarker).length === 1 &&
    line.filter(isPositiveAmount).length === 1 &&
    line.every((token) => token.kind !== '玩法' || takesPlainList(token))
  )
})

function takesPlainList({ normalized }: SemanticEvidence): boolean {
  const { grouping } = executableCapability(normalized) ?? {}
  return grouping?.allowedKinds.includes('single-selection-list') === true && grouping.fixedGroupSize === undefined
}

// What the role passes share.

const knowsAbout = ({ knowledgeIds = [] }: SemanticEvidence, subject: string): boolean =>
  knowledgeIds.some((id) => id.includes(subject))

/** What the play calls the kind of this selection. */
export function capabilitySelectionKind(
  token: SemanticEvidence,
  capability: GameplayCapability,
): SelectionKind | undefined {
  const kind = relationSelectionKind(token)
  if (kind !== 'number-attribute') return kind
  // 平尾5尾 below another order is not yet known as a tail.
  if (isTailAttribute(token) && capability.selection.acceptedKinds.includes('tail')) return 'tail'
  return capability.selection.acceptedKinds.includes('package-attribute') ? 'package-attribute' : kind
}

/** Whether the play takes this selection. */
export function takesSelection(capability: GameplayCapability, token: SemanticEvidence): boolean {
  const kind = capabilitySelectionKind(token, capability)
  return kind !== undefined && capability.selection.acceptedKinds.includes(kind)
}

/** How a local stretch is grouped: as banker and drag, as a system, or as the play is by default. */
export function terminalGroupingKind(tokens: Tokens, { grouping }: GameplayCapability): GroupingKind | undefined {
  const names = (side: 'banker' | 'drag'): boolean =>
    tokens.some((token) => token.roleHypothesis?.canonicalValue === side || knowsAbout(token, side))
  const ifAllowed = (kind: GroupingKind): GroupingKind | undefined =>
    grouping.allowedKinds.includes(kind) ? kind : undefined

  if (names('banker') && names('drag')) return ifAllowed('banker-drag')
  // A banker without a drag is half an order.
  if (names('banker') || names('drag')) return undefined
  if (tokens.some((token) => hasKnowledge(token, 'grouping.system-combination'))) return ifAllowed('system-combination')
  return grouping.defaultKind
}

/** Does the token say that every selection has the price? */
export function isPerSelectionPricingToken(token: SemanticEvidence): boolean {
  if (token.kind !== '介词' && !isPerSelectionNoise(token)) return false
  return (
    token.roleHypothesis?.canonicalValue === 'per-selection' ||
    (token.roleCandidates ?? []).some(({ canonicalValue }) => canonicalValue === 'per-selection') ||
    knowsAbout(token, 'per-selection')
  )
}

const isPerSelectionNoise = (token: SemanticEvidence): boolean =>
  token.kind === '噪声' && hasKnowledge(token, 'pricing.per-selection', 'ontology.pricing.per-selection')
