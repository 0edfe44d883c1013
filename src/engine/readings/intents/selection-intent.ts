import type { SelectionKind } from '../../gameplay/capability-rules'
import { mapped } from '../../language/lists'
import type { IntentState, SemanticSelectionIntent, SemanticSelectionItem } from './intent-bundle'
import type { PreparedEvidence } from './prepared-evidence'
import { selectionDerivation } from './selection-derivation'
import type { ShapeFacts } from './shape-facts'

export function selectionIntent(prepared: PreparedEvidence, shape: ShapeFacts): SemanticSelectionIntent {
  const written = { ...prepared, shape, kind: selectionKind(prepared, shape) }
  const { state, reasonCodes } = verdictOn(written)
  const derivation = selectionDerivation(prepared, shape)
  return {
    state,
    selectionKind: written.kind,
    items: selectionItems(prepared),
    reasonCodes,
    ...(derivation && { derivation }),
  }
}

/** The selection with all facts that bear on it. */
interface WrittenSelection extends PreparedEvidence {
  readonly kind: SelectionKind | undefined
  readonly shape: ShapeFacts
}

/** None without a selection, or where the kinds are mixed and nothing joins them. */
function selectionKind(
  prepared: PreparedEvidence,
  { numberOnly, zodiacOnly, attributeOnly }: ShapeFacts,
): SelectionKind | undefined {
  const { selectionTokens, tailTokens } = prepared
  if (selectionTokens.length === 0) return undefined
  if (prepared.attributeFacts.zodiacPackageResolution?.ok) return 'zodiac'
  if (prepared.packageAttributeToken) return 'package-attribute'
  if (tailTokens.length === selectionTokens.length) return 'tail'
  if (prepared.relationFacts.notInResolution) return 'number'
  if (hasJoinedSources(prepared)) return 'parallel-source'
  if (numberOnly) return 'number'
  if (zodiacOnly) return 'zodiac'
  return attributeOnly ? 'number-attribute' : undefined
}

/** 鼠加3尾, 1头2头, 红波拖05: several sources, and it is known how they make one list. */
function hasJoinedSources({ attributeFacts, relationFacts, bankerDragFacts }: PreparedEvidence): boolean {
  return Boolean(
    relationFacts.genericParallelResolution ||
      relationFacts.mixedNumberZodiacResolution?.ok ||
      attributeFacts.zodiacAttributeIntersectionResolution ||
      attributeFacts.tailUnionResolution ||
      attributeFacts.resolvedHeadUnion ||
      bankerDragFacts.authorityBankerDragShapeApproved ||
      (bankerDragFacts.mixedBankerDragShapeApproved && bankerDragFacts.mixedDragResolution?.ok) ||
      (bankerDragFacts.zodiacBankerDragShapeApproved && bankerDragFacts.zodiacBankerDragResolution),
  )
}

// What stands against it

interface Verdict {
  readonly state: IntentState
  readonly reasonCodes: readonly string[]
}

interface RefusalRule {
  readonly state: IntentState
  /** Nothing where the rule does not apply. */
  readonly reasons: (written: WrittenSelection) => readonly string[]
}

const OPEN_EXPRESSION = 'attribute-expression-operator-unresolved'

/** All that can keep a selection from standing. The first rule that applies is the one that is told. */
const REFUSAL_RULES: readonly RefusalRule[] = [
  refusal('unresolved', 'unknown-business-surface', hasUnknownSurface),
  refusal('unsupported', 'selection-range-invalid', hasBrokenRange),
  refusal('unsupported', 'package-attribute-authority-missing', hasUnknownPackage),
  refusal('unsupported', 'tail-shape-unsupported', hasWrongTails),
  refusal(
    'unsupported',
    'explicit-zodiac-gameplay-selection-mismatch',
    ({ shape }) => shape.explicitZodiacGameplaySelectionMismatch,
  ),
  refusal(
    'unsupported',
    'gameplay-category-selection-mismatch',
    ({ shape }) => shape.capabilityCategorySelectionMismatch,
  ),
  refusal('unsupported', 'gameplay-selection-kind-mismatch', isKindRefusedByGameplay),
  refusal(
    'ambiguous',
    'attribute-expression-scope-conflict',
    ({ attributeFacts }) => attributeFacts.attributeExpressionScopeConflict,
  ),
  refusal('ambiguous', 'attribute-mixed-scope-unresolved', hasUnclearAttribute),
  refusal('unresolved', OPEN_EXPRESSION, ({ attributeFacts }) =>
    attributeFacts.attributeExpressionReasonCodes.includes(OPEN_EXPRESSION),
  ),
  { state: 'unsupported', reasons: ({ attributeFacts }) => attributeFacts.attributeExpressionReasonCodes },
  refusal('unsupported', 'attribute-expansion-unavailable', hasUnknownNumbers),
  refusal('unsupported', 'zodiac-banker-drag-authority-missing', hasUnknownBankerDrag),
  refusal('unresolved', 'missing-selection', ({ kind }) => kind === undefined),
]

function verdictOn(written: WrittenSelection): Verdict {
  for (const { state, reasons } of REFUSAL_RULES) {
    const reasonCodes = reasons(written)
    if (reasonCodes.length > 0) return { state, reasonCodes }
  }
  return { state: 'resolved', reasonCodes: [] }
}

function refusal(state: IntentState, code: string, holds: (written: WrittenSelection) => boolean): RefusalRule {
  return { state, reasons: (written) => (holds(written) ? [code] : []) }
}

/** An attribute or a plus that nothing explains. */
function hasUnknownSurface({ relationFacts }: WrittenSelection): boolean {
  return relationFacts.unresolvedParallelOperatorSurface
}

/** 10到01 */
function hasBrokenRange({ terms, rangeResolution }: WrittenSelection): boolean {
  return terms.rangeOperatorTerms.length > 0 && !rangeResolution
}

function hasUnknownPackage({ packageRequested, packageAuthority }: WrittenSelection): boolean {
  return packageRequested && !packageAuthority?.ok
}

/** 二连尾3尾 */
function hasWrongTails({ shape }: WrittenSelection): boolean {
  return (shape.tail.pingTailRequested || shape.tail.linkedTailRequested) && !shape.tail.tailShapeApproved
}

/** 三连肖01.02.03 */
function isKindRefusedByGameplay(written: WrittenSelection): boolean {
  const { kind, explicitGameplayCapability: capability } = written
  if (!kind || capability?.support !== 'executable' || hasBankerDragShape(written)) return false
  return capability.family !== 'not-in' && !capability.selection.acceptedKinds.includes(kind)
}

/** 鼠红波: an attribute among other selections, and nothing says how they belong together. */
function hasUnclearAttribute(written: WrittenSelection): boolean {
  const { attributeFacts, relationFacts } = written
  return (
    attributeFacts.ambiguousAttributeScope && !relationFacts.genericParallelResolution && !hasBankerDragShape(written)
  )
}

const hasBankerDragShape = ({ bankerDragFacts }: PreparedEvidence): boolean =>
  bankerDragFacts.authorityBankerDragShapeApproved ||
  bankerDragFacts.mixedBankerDragShapeApproved ||
  bankerDragFacts.zodiacBankerDragShapeApproved

/** An attribute is to be read as its numbers, and the registry has none. */
function hasUnknownNumbers({ attributeFacts }: WrittenSelection): boolean {
  return attributeFacts.attributeExpansionRequested && !attributeFacts.attributeResolution
}

function hasUnknownBankerDrag({ bankerDragFacts }: WrittenSelection): boolean {
  return bankerDragFacts.zodiacBankerDragShapeApproved && !bankerDragFacts.zodiacBankerDragResolution
}

// What is told of it

/** The written values; a package of signs and a play of numbers not drawn list what they stand for. */
function selectionItems(prepared: PreparedEvidence): readonly SemanticSelectionItem[] {
  const { notInResolution } = prepared.relationFacts
  const zodiacs = prepared.attributeFacts.zodiacPackageResolution
  if (zodiacs?.ok) {
    const sourceTokenIds = prepared.attributeTokens.slice(0, 1).map(({ id }) => id)
    return zodiacs.expandedValues.map((normalizedValue) => ({ normalizedValue, sourceTokenIds }))
  }
  if (notInResolution) {
    return notInResolution.sources.flatMap(({ expandedValues, sourceTokenIds }) =>
      expandedValues.map((normalizedValue) => ({ normalizedValue, sourceTokenIds })),
    )
  }
  return mapped(prepared.selectionTokens, ({ id, normalized }) => ({
    normalizedValue: normalized,
    sourceTokenIds: [id],
  }))
}
