/*
 * Decides how the selections of a clause are grouped: the kind, the groups and how many selections
 * one bet takes. Fixed groups are built first and serve twice, as their reason codes can refuse
 * the kind and their groups go into the result. The kind comes from a series of checks in which
 * the first match decides, and a reason against it leaves the kind undefined, from which the state
 * follows. Groups and choose count do not depend on the kind, so a refused grouping can still show
 * them.
 */
import { idsOf } from '../../evidence/evidence-token'
import {
  fixedGroupsFromNumberTokens,
  type SemanticFixedGroupBuild,
  type SemanticSelectionGroup,
  validateSemanticFixedGroupCount,
} from '../../evidence/roles/bracket-groups'
import { validateSemanticCoreSelectionGroup } from '../../evidence/roles/selection-checks'
import { sourceFromSemanticEvidence } from '../../evidence/roles/selection-sources'
import { valuesOf } from '../../evidence/token-questions'
import type { GroupingKind } from '../../gameplay/pricing-contracts'
import { eachOnce } from '../../language/lists'
import { type IntentState, type SemanticGroupingIntent, type SemanticSelectionIntent, value } from './intent-bundle'
import type { PreparedEvidence } from './prepared-evidence'
import type { ShapeFacts } from './shape-facts'

export function groupingIntent(
  prepared: PreparedEvidence,
  shape: ShapeFacts,
  selection: SemanticSelectionIntent,
): SemanticGroupingIntent {
  const { bankerDragGroup } = prepared.bankerDragFacts
  const fixedBuild = fixedGroups(prepared, shape)
  const { kind, reasonCodes } = writtenGrouping(prepared, shape, selection, fixedBuild)
  const state = stateOf(kind, shape)
  const chooseCount = chooseCountOf(prepared, shape)
  // With neither a kind nor a reason, as for a clause of just an amount, group-boundary-unresolved
  // is filled in, so an open grouping does not go without a code.
  return {
    state,
    groupingKind: value(state, kind),
    groups: sourceGroups(prepared, fixedBuild),
    reasonCodes: kind || reasonCodes.length > 0 ? reasonCodes : ['group-boundary-unresolved'],
    ...(bankerDragGroup && { bankerDragGroup }),
    ...(chooseCount !== undefined && { chooseCount }),
  }
}

/**
 * Tells a play that cannot be grouped as written, such as 特码 with 复式, from one where something is
 * still missing.
 */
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
  // Banker and drag come before all other checks: once that syntax is found, its own reasons alone
  // decide.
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
  // A build that failed ends here with its reasons and does not fall through to a plain list.
  if (fixedBuild) return unlessRefused('fixed-groups', fixedBuild.reasonCodes)

  if (shape.notInRequested) return { kind: 'fixed-groups', reasonCodes: [] }
  if (shape.tail.linkedTailRequested) return { kind: 'fixed-groups', reasonCodes: [] }
  // 三中三鼠牛: what is no number cannot be cut into its groups.
  const isList = selection.selectionKind.value !== undefined
  // An undefined kind leaves here without a reason; groupingIntent then adds the code.
  return { kind: isList ? 'single-selection-list' : undefined, reasonCodes: [] }
}

/**
 * A single reason is enough to drop the kind. Several checks may raise the same code, so repeats
 * are removed.
 */
function unlessRefused(kind: GroupingKind, reasons: readonly string[]): WrittenGrouping {
  return { kind: reasons.length === 0 ? kind : undefined, reasonCodes: eachOnce(reasons) }
}

const zodiacReasons = (zodiacs: readonly string[]): readonly string[] =>
  validateSemanticCoreSelectionGroup('zodiac', zodiacs, 'required')

/** 三中三复式01.02: fewer than one bet needs. */
function systemReasons(prepared: PreparedEvidence, shape: ShapeFacts): readonly string[] {
  const { zodiacTokens, tailTokens, selectionTokens } = prepared
  // A pool of exactly the choose count passes: for 三中三, 01.02 is too few and 01.02.03 is not.
  // Without a choose count nothing is too few.
  const tooFew = (count: number): readonly string[] =>
    count < (shape.system.systemChooseCount ?? 0) ? ['system-selection-pool-insufficient'] : []

  // Both checks run and their reasons add up. 五连肖复式 with 鼠牛虎兔龙鼠 has enough signs, six for five,
  // but is refused for the repeated 鼠.
  if (shape.system.linkedZodiacSystem) return [...tooFew(zodiacTokens.length), ...zodiacReasons(valuesOf(zodiacTokens))]
  // Here the numbers behind the signs count, not the signs: 鼠 alone stands for four numbers,
  // enough for 三中三, though its group still holds one token.
  if (shape.system.numberCombinationZodiacSystem) {
    const numbers = shape.system.zodiacSystemResolution
    return numbers?.ok ? tooFew(numbers.expandedValues.length) : ['zodiac-banker-drag-authority-missing']
  }
  if (shape.system.linkedTailSystem) return [...tooFew(tailTokens.length), ...shape.tail.tailValueReasonCodes]

  // Selection tokens of other kinds must not help to fill the pool, so they are left out of the
  // count.
  const numbers = selectionTokens.filter(({ kind }) => kind === '号码')
  return [...tooFew(numbers.length), ...validateSemanticCoreSelectionGroup('number', valuesOf(numbers), 'required')]
}

/** 三连肖鼠牛 */
const linkedZodiacReasons = ({ zodiacTokens }: PreparedEvidence, { fixed }: ShapeFacts): readonly string[] =>
  zodiacGroupReasons(valuesOf(zodiacTokens), fixed.linkedZodiacChooseCount ?? 0)

/** 六肖中特鼠牛虎兔龙 */
const sixZodiacReasons = ({ zodiac, fixed }: ShapeFacts): readonly string[] =>
  zodiacGroupReasons(zodiac.fixedZodiacValues, fixed.capabilityFixedZodiacSize ?? 0)

/**
 * The count goes first, and the signs themselves are looked at only when it is right. 六肖中特 with
 * 鼠牛虎兔龙龙 passes with six and then fails on the second 龙.
 */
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
  // Undefined means that no cutting was tried, which lets writtenGrouping go on to its later
  // checks; a failed cut returns a build with reason codes instead.
  if (fixedSize === undefined || system.fixedSyntaxProtected) return undefined
  const numbers = selectionTokens.filter(({ kind }) => kind === '号码')
  return fixedGroupsFromNumberTokens(
    sourceFromSemanticEvidence(ordered),
    numbers,
    fixedSize,
    'intent-parent-group-1',
    evidence,
  )
}

/**
 * Banker and drag win over built groups, and these over the plain list, in line with the order in
 * which the kind is decided.
 */
function sourceGroups(
  { selectionTokens, bankerDragFacts: { bankerDragGroup } }: PreparedEvidence,
  fixedBuild: SemanticFixedGroupBuild | undefined,
): readonly SemanticSelectionGroup[] {
  if (bankerDragGroup) {
    const { groupId, bankerSelectionTokenIds, dragSelectionTokenIds } = bankerDragGroup
    // Both sides go into one group with the banker in front: 01拖02.03 becomes 01, 02, 03.
    return [{ groupId, selectionTokenIds: [...bankerSelectionTokenIds, ...dragSelectionTokenIds] }]
  }
  if (fixedBuild) return fixedBuild.groups

  // No selections give no groups, rather than one empty group.
  return selectionTokens.length > 0 ? [{ groupId: 'intent-group-1', selectionTokenIds: idsOf(selectionTokens) }] : []
}

/** How many selections one bet holds. */
function chooseCountOf(
  { bankerDragFacts }: PreparedEvidence,
  { fixed: { fixedSize }, system }: ShapeFacts,
): number | undefined {
  // The size of the play tells how many a banker-drag bet holds: two for 二中二, though its group has
  // three.
  if (bankerDragFacts.bankerDragSyntax && fixedSize !== undefined) return fixedSize

  // Plain fixed groups get no count, and groupingIntent then leaves the member out.
  return system.fixedSystemSyntax ? system.systemChooseCount : undefined
}
