import {
  hasKnowledge,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
} from '../../evidence/evidence-token'
import {
  fixedGroupsFromNumberTokens,
  matchedSemanticGroupRanges,
  type SemanticFixedGroupBuild,
  type SemanticSelectionGroup,
  semanticSelectionContainerRanges,
  validateSemanticFixedGroupCount,
} from '../../evidence/roles/bracket-groups'
import {
  projectSemanticCapabilityTailSelections,
  projectSemanticCoreTailSuffixSelections,
  type SemanticCoreSelectionKind,
  validateSemanticCoreSelectionGroup,
} from '../../evidence/roles/selection-checks'
import { isSemanticNumberSourceClassifier, sourceFromSemanticEvidence } from '../../evidence/roles/selection-sources'
import { tokenIndex } from '../../evidence/token-index'
import type { GameplayCapability } from '../../gameplay/capability-rules'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import type { GroupingKind } from '../../gameplay/pricing-contracts'
import { mapped } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { resolveZodiacSelectionFromRegistry } from '../../numbers/attribute-registry'
import {
  hasResolvedSides,
  resolveSemanticBankerDragFacts,
  type SemanticBankerDragFacts,
} from '../../terms/banker-drag-facts'
import type { CanonicalConcept, CanonicalEvidenceTerm } from '../../terms/canonical-term'
import { resolveSemanticPoolCombinationFacts, type SemanticPoolCombinationFacts } from '../../terms/pool-combinations'
import { attributeOperatorTerms } from '../../terms/selection-operands'
import {
  resolveSemanticSelectionRelationFacts,
  type SemanticSelectionRelationFacts,
} from '../../terms/selection-relations'
import { resolveSemanticAttributeSelectionFacts, type SemanticAttributeSelectionFacts } from '../facts/attribute-facts'
import { type AuthoritativeSelection, groupingCandidates } from './candidate-readings'
import type { ClauseFacts } from './clause-facts'
import type { MessageContext } from './message-context'

/** A clause under one play; the same for all its groupings, prices and regions. */
export interface GameplayFacts extends PlayedSelections, SelectionRelations {
  readonly unownedAttributeOperator: CanonicalEvidenceTerm | undefined
  readonly authoritativeSelection: AuthoritativeSelection | undefined
  /** One value for each of `selectionTokens`. */
  readonly selectionValues: readonly string[]
  readonly groupingKinds: readonly GroupingKind[]
}

/** The selections as the play takes them. */
interface PlayedSelections {
  readonly gameplay: string
  readonly capability: GameplayCapability | undefined
  /** Tails where the play takes tails. */
  readonly selectionTokens: Tokens
  readonly hasLocalDragBoundary: boolean
  /** The same tokens, with the digits before a 尾 as tails too. */
  readonly projectedSelections: Tokens
  readonly inferredTailUnion: boolean
}

/** What the written form says about how they belong together. */
interface SelectionRelations {
  readonly poolFacts: SemanticPoolCombinationFacts | undefined
  readonly bankerDragFacts: SemanticBankerDragFacts | undefined
  readonly attributeFacts: SemanticAttributeSelectionFacts | undefined
  readonly relationFacts: SemanticSelectionRelationFacts
}

/** A clause under one play in one grouping. */
export interface GroupingFacts {
  readonly groupingKind: GroupingKind
  readonly selectionValueReasons: readonly string[]
  readonly fixedSourceGroups: readonly SemanticSelectionGroup[] | undefined
  readonly fixedGroupReasons: readonly string[]
  readonly bankerDragReasons: readonly string[]
  readonly missingBankerDragFacts: boolean
}

export function gameplayFacts(gameplay: string, clause: ClauseFacts, message: MessageContext): GameplayFacts {
  const { tokens, sourceSelectionTokens, knowledge } = clause
  const played = playedSelections(gameplay, clause)
  const { capability, selectionTokens, projectedSelections } = played
  const relations = selectionRelations(played, clause)

  const hasAttributes = projectedSelections.some(({ kind }) => kind === '属性')
  const unownedAttributeOperator = hasAttributes ? foreignAttributeOperator(clause, message) : undefined
  const authoritativeSelection = expandedSelection(relations) ?? numbersOfZodiacPool(projectedSelections, clause)
  const inheritedGrouping = message.scope.sharedParent?.state === 'resolved' ? 'fixed-groups' : undefined
  return Object.assign(played, relations, {
    selectionValues: mapped(projectedSelections, (token, place) =>
      selectionValue(token, place, sourceSelectionTokens, message),
    ),
    groupingKinds: relations.poolFacts
      ? (['system-combination'] as const)
      : groupingCandidates(tokens, selectionTokens, knowledge, capability, inheritedGrouping),
    unownedAttributeOperator,
    authoritativeSelection,
  })
}

function playedSelections(gameplay: string, clause: ClauseFacts): PlayedSelections {
  const capability = resolveSemanticGameplayCapability(gameplay)
  const selectionTokens = projectSemanticCapabilityTailSelections(clause.sourceSelectionTokens, capability)
  const hasLocalDragBoundary = says(clause, 'grouping.drag-boundary')
  // 1.2拖3尾: what 拖 parts is no list of tails.
  const projection = hasLocalDragBoundary
    ? { tokens: selectionTokens, inferredTailUnion: false }
    : projectSemanticCoreTailSuffixSelections(selectionTokens, clause.localCanonicalTerms)
  return {
    gameplay,
    capability,
    selectionTokens,
    hasLocalDragBoundary,
    projectedSelections: projection.tokens,
    inferredTailUnion: projection.inferredTailUnion,
  }
}

const says = ({ localCanonicalTerms }: ClauseFacts, ...concepts: readonly CanonicalConcept[]): boolean =>
  localCanonicalTerms.some(({ concept }) => concepts.includes(concept))

/** Pools settle everything; without them, 胆拖 and attributes say how the selections may be joined. */
function selectionRelations(played: PlayedSelections, clause: ClauseFacts): SelectionRelations {
  const { capability, projectedSelections, inferredTailUnion } = played
  const { localTokens, localCanonicalTerms } = clause
  const poolFacts = played.hasLocalDragBoundary ? poolsOf(played, clause) : undefined

  const hasSides = !poolFacts && says(clause, 'grouping.banker-boundary', 'grouping.drag-boundary')
  const bankerDragFacts = hasSides
    ? resolveSemanticBankerDragFacts(
        withoutCombinationCounts(clause),
        projectedSelections,
        localCanonicalTerms,
        capability,
      )
    : undefined

  const mayExpand = !poolFacts && projectedSelections.some(({ kind }) => kind === '属性' || kind === '生肖')
  const attributeFacts = mayExpand
    ? resolveSemanticAttributeSelectionFacts(localTokens, projectedSelections, localCanonicalTerms, {
        inferredTailUnion,
        packageRequested: capability?.family === 'package-attribute' || says(clause, 'gameplay.package'),
        hasResolvedSides: bankerDragFacts !== undefined && hasResolvedSides(bankerDragFacts),
      })
    : undefined

  return {
    poolFacts,
    bankerDragFacts,
    attributeFacts,
    relationFacts: resolveSemanticSelectionRelationFacts(localTokens, projectedSelections, localCanonicalTerms, {
      explicitGameplay: localTokens.find(({ kind }) => kind === '玩法')?.normalized,
      exactEachNumberPricing: attributeFacts?.exactEachNumberPricing ?? false,
      parallelSelectionSyntax: attributeFacts?.parallelSelectionSyntax ?? false,
      explicitParallelSetUnionSyntax: attributeFacts?.explicitParallelSetUnionSyntax ?? false,
      bankerDragSyntax: bankerDragFacts?.bankerDragSyntax ?? false,
    }),
  }
}

/** The layout that cut the clause may have read its pools already. */
function poolsOf(
  { gameplay, capability, projectedSelections }: PlayedSelections,
  { clause, localTokens, localCanonicalTerms }: ClauseFacts,
): SemanticPoolCombinationFacts | undefined {
  const known = clause.poolCombinationFacts
  return known?.gameplay === gameplay
    ? known.facts
    : resolveSemanticPoolCombinationFacts(localTokens, projectedSelections, localCanonicalTerms, capability)
}

/** 01拖02.03共2组: the count says nothing about the sides. */
const withoutCombinationCounts = oncePer(
  ({ localTokens }: ClauseFacts): Tokens =>
    localTokens.filter(
      (token) =>
        !hasKnowledge(
          token,
          'ontology.declaration.generated-combination-count',
          'ontology.declaration.generated-combination-count-suffix',
        ),
    ),
)

/** An operator between attributes that lies in the clause and belongs to none of its terms. */
function foreignAttributeOperator(
  { clause, localCanonicalTerms }: ClauseFacts,
  { canonicalTerms }: MessageContext,
): CanonicalEvidenceTerm | undefined {
  const { start, end } = clause.sourceRange
  return attributeOperatorTerms(canonicalTerms).find(
    ({ termId, sourceRange }) =>
      sourceRange.start >= start &&
      sourceRange.end <= end &&
      !localCanonicalTerms.some((term) => term.termId === termId),
  )
}

/** The values that the facts give the selection; the first that speaks holds. */
function expandedSelection({
  attributeFacts,
  poolFacts,
  relationFacts,
}: SelectionRelations): AuthoritativeSelection | undefined {
  const zodiacs = attributeFacts?.zodiacPackageResolution
  if (zodiacs?.ok) return { kind: 'zodiac', values: zodiacs.expandedValues }
  if (poolFacts) return { kind: poolFacts.kind, values: poolFacts.pools.flatMap(({ values }) => values) }

  const { notInResolution, mixedNumberZodiacResolution: mixed, genericParallelResolution } = relationFacts
  const numbers = notInResolution ?? (mixed?.ok ? mixed : genericParallelResolution)
  return numbers && { kind: 'number', values: numbers.expandedValues }
}

/** 三中三复式 鼠牛数: combinations are drawn from the numbers of the signs. */
function numbersOfZodiacPool(selections: Tokens, clause: ClauseFacts): AuthoritativeSelection | undefined {
  const isZodiacPool = says(clause, 'grouping.system-combination') && selections.every(({ kind }) => kind === '生肖')
  if (!isZodiacPool || !clause.localTokens.some(isSemanticNumberSourceClassifier)) return undefined

  const resolution = resolveZodiacSelectionFromRegistry(selections.map(({ normalized }) => normalized))
  return resolution.ok ? { kind: 'number', values: resolution.expandedValues } : undefined
}

/** What the play made of the token, or else the value that its selection role tells. */
function selectionValue(
  { id, kind, normalized }: SemanticEvidence,
  place: number,
  sourceSelections: Tokens,
  { candidateTokenById }: MessageContext,
): string {
  const source = sourceSelections[place]?.id === id ? sourceSelections[place] : tokenIndex(sourceSelections).withId(id)
  if (source?.kind !== kind || source.normalized !== normalized) return normalized
  return candidateTokenById.get(id)?.roles.find(({ role }) => role === 'selection')?.canonicalValue ?? normalized
}

export function groupingFacts(
  groupingKind: GroupingKind,
  play: GameplayFacts,
  clause: ClauseFacts,
  message: MessageContext,
): GroupingFacts {
  const fixedGroups = groupingKind === 'fixed-groups' ? writtenFixedGroups(play, clause, message) : undefined
  const { bankerDragFacts } = play
  return {
    groupingKind,
    selectionValueReasons: selectionValueReasons(groupingKind, play),
    fixedSourceGroups: fixedGroups?.groups,
    fixedGroupReasons:
      fixedGroups?.reasonCodes ?? (groupingKind === 'fixed-groups' ? fixedGroupCountReasons(play) : []),
    bankerDragReasons: bankerDragFacts?.bankerDragReasonCodes ?? [],
    missingBankerDragFacts: groupingKind === 'banker-drag' && !bankerDragFacts?.bankerDragSyntax,
  }
}

function selectionValueReasons(groupingKind: GroupingKind, play: GameplayFacts): readonly string[] {
  const { authoritativeSelection, projectedSelections, selectionValues, relationFacts } = play
  if (authoritativeSelection) {
    const { kind, values } = authoritativeSelection
    const mustDiffer = relationFacts.notInResolution || groupingKind === 'system-combination'
    return validateSemanticCoreSelectionGroup(kind, values, mustDiffer ? 'required' : 'not-applicable')
  }
  const uniqueness = isOneGroup(groupingKind, play) ? 'required' : 'not-applicable'
  const reasonsOf = (tokenKind: SemanticEvidenceKind, kind: SemanticCoreSelectionKind): readonly string[] => {
    const values = selectionValues.filter((_, place) => projectedSelections[place]?.kind === tokenKind)
    return values.length > 0 ? validateSemanticCoreSelectionGroup(kind, values, uniqueness) : []
  }
  return reasonsOf('号码', 'number').concat(reasonsOf('尾数', 'tail'), reasonsOf('生肖', 'zodiac'))
}

/** Whether the selections make one group, in which the play takes nothing twice. */
function isOneGroup(groupingKind: GroupingKind, { capability, selectionTokens }: GameplayFacts): boolean {
  if (capability?.selection.uniqueness !== 'required') return false

  const { fixedGroupSize, chooseCount = Number.POSITIVE_INFINITY } = capability.grouping
  switch (groupingKind) {
    case 'single-selection-list':
      return capability.family === 'direct-zodiac'
    case 'fixed-groups':
      return selectionTokens.length <= (fixedGroupSize ?? chooseCount)
    case 'system-combination':
      return true
    case 'banker-drag':
      return false
    default:
      return groupingKind satisfies never
  }
}

function fixedGroupCountReasons({
  capability,
  authoritativeSelection,
  selectionTokens,
}: GameplayFacts): readonly string[] {
  const size = capability?.grouping.fixedGroupSize
  const count = authoritativeSelection?.values.length ?? selectionTokens.length
  return size ? validateSemanticFixedGroupCount(count, size) : []
}

// Fixed groups of numbers

/** 三中三 (01.02.03)(04.05.06): the groups as the message writes them. */
function writtenFixedGroups(
  { capability, authoritativeSelection, selectionTokens }: GameplayFacts,
  clause: ClauseFacts,
  message: MessageContext,
): SemanticFixedGroupBuild | undefined {
  const size = capability?.grouping.fixedGroupSize
  if (!size || authoritativeSelection || capability.family !== 'number-combination') return undefined
  if (!selectionTokens.every(({ kind }) => kind === '号码')) return undefined

  const sourceText = containersOnly(message, selectionTokens, size) ?? fixedSourceText(clause)
  const lines = sourceText.replace(/[\r\u2028\u2029]/g, '\n')
  return fixedGroupsFromNumberTokens(lines, selectionTokens, size, clause.clause.parentScopeId, clause.tokens)
}

/** The message with nothing but the brackets that hold one group each. */
function containersOnly(message: MessageContext, selections: Tokens, size: number): string | undefined {
  if (!hasBrackets(message)) return undefined
  const { writtenSource } = message
  const ranges = semanticSelectionContainerRanges(writtenSource, selections, size)
  if (ranges.length === 0) return undefined
  return ranges.reduce((text, { start, end }) => text.padEnd(start) + writtenSource.slice(start, end), '')
}

const hasBrackets = oncePer(
  ({ writtenSource }: MessageContext): boolean => matchedSemanticGroupRanges(writtenSource).ranges.length > 0,
)

/** The text of the clause without what stands there for nothing; separators stay, for they may part groups. */
const fixedSourceText = oncePer(({ tokens, nonBlockingEvidenceIds }: ClauseFacts): string =>
  sourceFromSemanticEvidence(
    tokens.filter(
      (token) =>
        !hasKnowledge(
          token,
          'ontology.boundary.amount-wrapper.context-closed',
          'ontology.boundary.selection-surface-wrapper',
        ) &&
        (!nonBlockingEvidenceIds.has(token.id) || isSeparatorNote(token)),
    ),
  ),
)

const isSeparatorNote = ({ coverage, raw }: SemanticEvidence): boolean =>
  coverage?.classification === 'approved-annotation' && /^[\s.．。、，,-]*$/.test(raw)
