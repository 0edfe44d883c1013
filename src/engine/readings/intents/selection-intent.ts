import type { SelectionKind } from '../../gameplay/capability-rules'
import { mapped } from '../../language/lists'
import { type IntentState, type SemanticSelectionIntent, type SemanticSelectionItem, value } from './intent-bundle'
import type { PreparedEvidence } from './prepared-evidence'
import { selectionDerivation } from './selection-derivation'
import type { ShapeFacts } from './shape-facts'

export function selectionIntent(prepared: PreparedEvidence, shape: ShapeFacts): SemanticSelectionIntent {
  const written = writtenSelection(prepared, shape)
  const { state, reasonCodes } = verdictOn(written)
  const derivation = selectionDerivation(prepared, shape)
  return {
    state,
    selectionKind: value(state, written.kind),
    items: selectionItems(written),
    reasonCodes,
    ...(derivation && { derivation }),
  }
}

/** The selection with all facts that bear on it. */
interface WrittenSelection {
  readonly kind: SelectionKind | undefined
  readonly prepared: PreparedEvidence
  readonly shape: ShapeFacts
  readonly attributes: PreparedEvidence['attributeFacts']
  readonly relations: PreparedEvidence['relationFacts']
  readonly bankerDrag: PreparedEvidence['bankerDragFacts']
}

function writtenSelection(prepared: PreparedEvidence, shape: ShapeFacts): WrittenSelection {
  const { attributeFacts: attributes, relationFacts: relations, bankerDragFacts: bankerDrag } = prepared
  return { kind: selectionKind(prepared, shape), prepared, shape, attributes, relations, bankerDrag }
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
    ({ attributes }) => attributes.attributeExpressionScopeConflict,
  ),
  refusal('ambiguous', 'attribute-mixed-scope-unresolved', hasUnclearAttribute),
  refusal('unresolved', OPEN_EXPRESSION, ({ attributes }) =>
    attributes.attributeExpressionReasonCodes.includes(OPEN_EXPRESSION),
  ),
  { state: 'unsupported', reasons: ({ attributes }) => attributes.attributeExpressionReasonCodes },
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
function hasUnknownSurface({ relations }: WrittenSelection): boolean {
  return relations.unresolvedParallelOperatorSurface
}

/** 10到01 */
function hasBrokenRange({ prepared }: WrittenSelection): boolean {
  return prepared.terms.rangeOperatorTerms.length > 0 && !prepared.rangeResolution
}

function hasUnknownPackage({ prepared }: WrittenSelection): boolean {
  return prepared.packageRequested && !prepared.packageAuthority?.ok
}

/** 二连尾3尾 */
function hasWrongTails({ shape }: WrittenSelection): boolean {
  return (shape.tail.pingTailRequested || shape.tail.linkedTailRequested) && !shape.tail.tailShapeApproved
}

/** 三连肖01.02.03 */
function isKindRefusedByGameplay({ kind, prepared, bankerDrag }: WrittenSelection): boolean {
  const { explicitGameplayCapability: capability } = prepared
  if (!kind || capability?.support !== 'executable' || hasBankerDragShape(bankerDrag)) return false
  const isNotIn = capability.family === 'not-in'
  return !isNotIn && !capability.selection.acceptedKinds.includes(kind)
}

/** 鼠红波: an attribute among other selections, and nothing says how they belong together. */
function hasUnclearAttribute({ attributes, relations, bankerDrag }: WrittenSelection): boolean {
  return attributes.ambiguousAttributeScope && !relations.genericParallelResolution && !hasBankerDragShape(bankerDrag)
}

const hasBankerDragShape = (bankerDrag: WrittenSelection['bankerDrag']): boolean =>
  bankerDrag.authorityBankerDragShapeApproved ||
  bankerDrag.mixedBankerDragShapeApproved ||
  bankerDrag.zodiacBankerDragShapeApproved

/** An attribute is to be read as its numbers, and the registry has none. */
function hasUnknownNumbers({ attributes }: WrittenSelection): boolean {
  return attributes.attributeExpansionRequested && !attributes.attributeResolution
}

function hasUnknownBankerDrag({ bankerDrag }: WrittenSelection): boolean {
  return bankerDrag.zodiacBankerDragShapeApproved && !bankerDrag.zodiacBankerDragResolution
}

// What is told of it

/** The written values; a package of signs and a play of numbers not drawn list what they stand for. */
function selectionItems({ prepared, attributes, relations }: WrittenSelection): readonly SemanticSelectionItem[] {
  const zodiacs = attributes.zodiacPackageResolution
  if (zodiacs?.ok) {
    const sourceTokenIds = prepared.attributeTokens.slice(0, 1).map(({ id }) => id)
    return zodiacs.expandedValues.map((normalizedValue) => ({ normalizedValue, sourceTokenIds }))
  }
  if (relations.notInResolution) {
    return relations.notInResolution.sources.flatMap(({ expandedValues, sourceTokenIds }) =>
      expandedValues.map((normalizedValue) => ({ normalizedValue, sourceTokenIds })),
    )
  }
  return mapped(prepared.selectionTokens, ({ id, normalized }) => ({
    normalizedValue: normalized,
    sourceTokenIds: [id],
  }))
}
