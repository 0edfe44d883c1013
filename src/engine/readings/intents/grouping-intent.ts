import { hasKnowledge, type SemanticEvidence } from '../../evidence/evidence-token'
import {
  fixedGroupsFromNumberTokens,
  type SemanticFixedGroupBuild,
  validateSemanticFixedGroupCount,
} from '../../evidence/roles/bracket-groups'
import { validateSemanticCoreSelectionGroup } from '../../evidence/roles/selection-checks'
import { sourceFromSemanticEvidence } from '../../evidence/roles/selection-sources'
import { tokenIndex } from '../../evidence/token-index'
import { valuesOf } from '../../evidence/token-questions'
import { decimalValue } from '../../gameplay/exact-amounts'
import type { GroupingKind } from '../../gameplay/pricing-contracts'
import { mapped } from '../../language/lists'
import { linkedKnowledgeIds } from './command-region-gameplay'
import {
  type IntentState,
  roleHypothesis,
  type SemanticGroupingIntent,
  type SemanticIntentGroup,
  type SemanticSelectionIntent,
  uniqueKnowledgeIds,
  value,
} from './intent-bundle'
import { eachOnce, joined } from './lists-and-records'
import type { PreparedEvidence } from './prepared-evidence'
import type { ShapeFacts } from './shape-facts'

/** The grouping, and what the price must know of how it was found. */
export interface GroupingResult {
  readonly intent: SemanticGroupingIntent
  /** Numbers were cut into groups of a fixed size, or it was tried. */
  readonly fixedBuildRan: boolean
  readonly sixZodiacReasonCodes: readonly string[]
}

export function groupingIntent(
  prepared: PreparedEvidence,
  shape: ShapeFacts,
  selection: SemanticSelectionIntent,
): GroupingResult {
  const { ordered, wholeEvidence, bankerDragFacts } = prepared
  const { bankerDragSyntax, bankerDragGroup } = bankerDragFacts
  const fixedBuild = fixedGroups(prepared, shape)
  const { kind, reasonCodes: writtenReasons } = writtenGrouping(prepared, shape, selection, fixedBuild)
  const reasonCodes = kind || writtenReasons.length > 0 ? writtenReasons : ['group-boundary-unresolved']
  const state = stateOf(kind, shape)
  const groups = sourceGroups(prepared, fixedBuild)
  const chooseCount = chooseCountOf(prepared, shape)
  const declaredGroupCount = declaredGroupCountValue(ordered)
  const intent: SemanticGroupingIntent = {
    intentId: 'grouping-1',
    kind: 'grouping',
    state,
    groupingKind: value(state, kind, reasonCodes),
    groups,
    evidence: wholeEvidence,
    reasonCodes,
    knowledgeIds: groupingKnowledge(prepared, shape, fixedBuild !== undefined),
    ...(fixedBuild && { parentGroupId: PARENT_GROUP_ID }),
    ...(bankerDragGroup && { bankerDragGroup }),
    ...(chooseCount !== undefined && { chooseCount }),
    ...(declaredGroupCount !== undefined && { declaredGroupCount }),
    ...(kind && { roleHypothesis: roleHypothesis('grouping', kind, groupingTokenIds(groups, prepared.terms)) }),
    ...(bankerDragSyntax && {
      diagnosticCapabilityRefs: ['grouping.banker-drag', 'grouping.banker-boundary', 'grouping.drag-boundary'],
    }),
  }
  return {
    intent,
    fixedBuildRan: fixedBuild !== undefined,
    sixZodiacReasonCodes: shape.fixed.capabilityFixedZodiacSyntax ? sixZodiacReasons(shape) : [],
  }
}

const PARENT_GROUP_ID = 'intent-parent-group-1'

function stateOf(kind: GroupingKind | undefined, { system }: ShapeFacts): IntentState {
  if (kind) return 'resolved'
  return system.capabilityGroupingConflict ? 'unsupported' : 'unresolved'
}

// The kind

interface WrittenGrouping {
  readonly kind?: GroupingKind | undefined
  readonly reasonCodes: readonly string[]
}

/** What the play and the words around the selections ask for, and what speaks against it. */
function writtenGrouping(
  prepared: PreparedEvidence,
  shape: ShapeFacts,
  selection: SemanticSelectionIntent,
  fixedBuild: SemanticFixedGroupBuild | undefined,
): WrittenGrouping {
  const { bankerDragSyntax, bankerDragReasonCodes } = prepared.bankerDragFacts
  if (bankerDragSyntax) {
    const { reasonCodes, kind } = unlessRefused('banker-drag', bankerDragReasonCodes)
    return { kind: kind, reasonCodes }
  }
  if (shape.system.capabilityGroupingConflict) return { reasonCodes: ['gameplay-grouping-unsupported'] }
  if (shape.system.fixedSystemSyntax) {
    return unlessRefused('system-combination', systemReasons(prepared, shape))
  }

  if (shape.fixed.linkedFixedZodiacSyntax) return unlessRefused('fixed-groups', linkedZodiacReasons(prepared, shape))
  if (shape.fixed.capabilityFixedZodiacSyntax) return unlessRefused('fixed-groups', sixZodiacReasons(shape))
  if (fixedBuild) return unlessRefused('fixed-groups', fixedBuild.reasonCodes)

  if (shape.notInRequested) return { kind: 'fixed-groups', reasonCodes: [] }
  if (shape.tail.linkedTailRequested) return { kind: 'fixed-groups', reasonCodes: [] }
  // 三中三鼠牛: what is no number cannot be cut into its groups.
  const isList = selection.selectionKind.value !== undefined
  return { kind: isList ? 'single-selection-list' : undefined, reasonCodes: [] }
}

function unlessRefused(kind: GroupingKind, reasons: readonly string[]): WrittenGrouping {
  return { kind: reasons.length === 0 ? kind : undefined, reasonCodes: eachOnce(reasons) }
}

const zodiacReasons = (zodiacs: readonly string[]): readonly string[] =>
  validateSemanticCoreSelectionGroup('zodiac', zodiacs, 'required')

/** 三中三复式01.02: fewer than one bet needs. */
function systemReasons(prepared: PreparedEvidence, shape: ShapeFacts): readonly string[] {
  const { zodiacTokens, tailTokens, selectionTokens } = prepared
  const tooFew = (count: number): readonly string[] =>
    count < (shape.system.systemChooseCount ?? 0) ? ['system-selection-pool-insufficient'] : []

  if (shape.system.linkedZodiacSystem) return [...tooFew(zodiacTokens.length), ...zodiacReasons(valuesOf(zodiacTokens))]
  if (shape.system.numberCombinationZodiacSystem) {
    const numbers = shape.system.zodiacSystemResolution
    return numbers?.ok ? tooFew(numbers.expandedValues.length) : ['zodiac-banker-drag-authority-missing']
  }
  if (shape.system.linkedTailSystem) return [...tooFew(tailTokens.length), ...shape.tail.tailValueReasonCodes]

  const numbers = selectionTokens.filter(({ kind }) => kind === '号码')
  return [...tooFew(numbers.length), ...validateSemanticCoreSelectionGroup('number', valuesOf(numbers), 'required')]
}

/** 三连肖鼠牛 */
const linkedZodiacReasons = ({ zodiacTokens }: PreparedEvidence, { fixed }: ShapeFacts): readonly string[] =>
  zodiacGroupReasons(valuesOf(zodiacTokens), fixed.linkedZodiacChooseCount ?? 0)

/** 六肖中特鼠牛虎兔龙 */
const sixZodiacReasons = ({ zodiac, fixed }: ShapeFacts): readonly string[] =>
  zodiacGroupReasons(zodiac.fixedZodiacValues, fixed.capabilityFixedZodiacSize ?? 0)

function zodiacGroupReasons(zodiacs: readonly string[], size: number): readonly string[] {
  const countReasons = validateSemanticFixedGroupCount(zodiacs.length, size)
  return countReasons.length > 0 ? countReasons : zodiacReasons(zodiacs)
}

// The groups

/** 三中三01.02.03，04.05.06: the numbers in threes, where nothing else tells how they are grouped. */
function fixedGroups(
  { ordered, selectionTokens, evidence }: PreparedEvidence,
  { fixed: { fixedSize }, system }: ShapeFacts,
): SemanticFixedGroupBuild | undefined {
  if (fixedSize === undefined || system.fixedSyntaxProtected) return undefined
  const numbers = selectionTokens.filter(({ kind }) => kind === '号码')
  return fixedGroupsFromNumberTokens(sourceFromSemanticEvidence(ordered), numbers, fixedSize, PARENT_GROUP_ID, evidence)
}

function sourceGroups(
  { selectionTokens, bankerDragFacts: { bankerDragGroup } }: PreparedEvidence,
  fixedBuild: SemanticFixedGroupBuild | undefined,
): readonly SemanticIntentGroup[] {
  if (bankerDragGroup) {
    const { groupId, bankerSelectionTokenIds, dragSelectionTokenIds, sourceRange } = bankerDragGroup
    const selectionTokenIds = [...bankerSelectionTokenIds, ...dragSelectionTokenIds]
    return [{ groupId, selectionTokenIds, boundaryKind: 'separator', sourceRange }]
  }
  if (fixedBuild) return fixedBuild.groups

  const first = selectionTokens[0]
  const last = selectionTokens.at(-1)
  if (!first || !last) return []
  return [
    {
      groupId: 'intent-group-1',
      selectionTokenIds: mapped(selectionTokens, ({ id }) => id),
      boundaryKind: 'scope',
      sourceRange: { start: first.start, end: last.end },
    },
  ]
}

/** How many selections one bet holds. */
function chooseCountOf(
  { bankerDragFacts }: PreparedEvidence,
  { fixed: { fixedSize }, system }: ShapeFacts,
): number | undefined {
  if (bankerDragFacts.bankerDragSyntax && fixedSize !== undefined) return fixedSize

  return system.fixedSystemSyntax ? system.systemChooseCount : undefined
}

/** 共12组 */
function declaredGroupCountValue(ordered: readonly SemanticEvidence[]): number | undefined {
  const declaration = tokenIndex(ordered)
    .ofKind('期数')
    .find((token) => hasKnowledge(token, 'ontology.declaration.generated-combination-count'))
  const declared = declaration ? decimalValue(declaration.normalized) : 0
  if (Number.isInteger(declared) && declared > 0) return declared
  if (!ordered.some(({ raw }) => raw.includes('共') || raw.includes('计'))) return undefined

  const [, count] = /(?:共|合计)\s*([0-9]+)\s*组/.exec(sourceFromSemanticEvidence(ordered)) ?? []
  return count === undefined ? undefined : Number(count)
}

// What it rests on

const groupingTokenIds = (
  groups: readonly SemanticIntentGroup[],
  { systemCombinationTerms, bankerBoundaryTerms, dragBoundaryTerms }: PreparedEvidence['terms'],
): readonly string[] =>
  joined(groups, ({ selectionTokenIds }) => selectionTokenIds).concat(
    joined(
      systemCombinationTerms.concat(bankerBoundaryTerms, dragBoundaryTerms),
      ({ sourceTokenIds }) => sourceTokenIds,
    ),
  )

const groupingKnowledge = (prepared: PreparedEvidence, shape: ShapeFacts, fixedBuildRan: boolean): readonly string[] =>
  uniqueKnowledgeIds(
    structureKnowledge(prepared, shape, fixedBuildRan),
    shape.notInRequested ? ['structure.not-in-fixed-group'] : [],
    prepared.terms.knowledgeIds,
  )

function structureKnowledge(
  { bankerDragFacts, explicitGameplay }: PreparedEvidence,
  { system }: ShapeFacts,
  fixedBuildRan: boolean,
): readonly (string | undefined)[] {
  if (bankerDragFacts.bankerDragSyntax) {
    const zodiacBankerDrag = bankerDragFacts.zodiacBankerDragRequested ? 'grouping.zodiac-banker-drag' : undefined
    return ['grouping.banker-drag', zodiacBankerDrag, 'selection-role.banker', 'selection-role.drag']
  }

  if (system.fixedSystemSyntax) return ['grouping.system-combination']
  return fixedBuildRan ? ['grouping.fixed-groups'] : linkedKnowledgeIds(explicitGameplay)
}
