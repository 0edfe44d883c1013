/*
 * Decides which way of writing banker and drag an order uses, who fills the two roles and what
 * speaks against it. An order without 胆 and 拖 gets one constant answer; any other is put into a
 * single BankerDragOrder, held against the four shapes, and given roles by the approved shape or
 * else by the marks. Group and reason codes are then drawn from that same order, shapes and roles.
 * Approval and codes are separate answers: an approved shape can still carry codes.
 */
import { idsOf, type SemanticEvidence, type SemanticEvidenceKind } from '../evidence/evidence-token'
import {
  resolveSemanticBankerDragSourceGroups,
  validateSemanticBankerDragSelections,
} from '../evidence/roles/banker-drag-groups'
import { tokenIndex } from '../evidence/token-index'
import { isNumber } from '../evidence/token-questions'
import type { GameplayCapability } from '../gameplay/capability-rules'
import {
  type AuthorityBankerDrag,
  authorityBankerDrag,
  type BankerDragOrder,
  type BankerDragShape,
  bankerDragOrder,
  implicitNumberBankerDrag,
  isInOrder,
  type MixedBankerDrag,
  mixedBankerDrag,
  type SemanticBankerDragSide,
  type ZodiacBankerDrag,
  zodiacBankerDrag,
} from './banker-drag-shapes'
import type { CanonicalEvidenceTerm, CanonicalEvidenceTerms } from './canonical-term'
import { STRUCTURE_CONFLICT, when } from './pool-combinations'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_BANKER_DRAG_FACTS_LOGIC_VERSION = 'semantic-banker-drag-facts-logic-v5'

/** Which way of writing banker and drag this is, and which tokens play the two roles. */
export interface SemanticBankerDragFacts {
  /**
   * True as soon as 拖 or a 胆 that is no number label stands, even twice or in the wrong order; it
   * does not say that the order holds.
   */
  readonly bankerDragSyntax: boolean
  /**
   * Candidates of the zodiac shape, listed even where it is not approved: 牛拖红波 fills this list and
   * the next.
   */
  readonly zodiacBankerSourceTokens: readonly SemanticEvidence[]
  readonly zodiacBankerDragSourceTokens: readonly SemanticEvidence[]
  readonly zodiacBankerDragShapeApproved: boolean
  readonly zodiacBankerDragResolution?: NonNullable<ZodiacBankerDrag['resolution']>
  readonly mixedBankerNumberTokens: readonly SemanticEvidence[]
  /**
   * Only the 属性 drags of that shape; a sign such as 马 behind 拖 is left out here.
   */
  readonly mixedDragAttributeTokens: readonly SemanticEvidence[]
  readonly mixedBankerDragShapeApproved: boolean
  /**
   * May be a refusal and may stand beside a shape that is not approved, so ok has to be read
   * first.
   */
  readonly mixedDragResolution?: NonNullable<MixedBankerDrag['resolution']>
  readonly authorityBankerDragShapeApproved: boolean
  /**
   * Set whenever the tokens before 拖 make one side, also for 01拖02, where the authority shape is
   * not even requested.
   */
  readonly authorityBankerResolution?: SemanticBankerDragSide
  readonly authorityDragResolution?: SemanticBankerDragSide
  /** In the order raised; a code may stand twice. */
  readonly bankerDragReasonCodes: readonly string[]
  readonly bankerDragGroup?: SemanticBankerDragGroup
  readonly bankerTokens: readonly SemanticEvidence[]
  readonly dragTokens: readonly SemanticEvidence[]
}

export interface SemanticBankerDragGroup {
  readonly groupId: 'intent-banker-drag-group-1'
  readonly bankerSelectionTokenIds: readonly string[]
  readonly dragSelectionTokenIds: readonly string[]
}

/** 二中二 01拖02.03各10: bankers that enter every bet, and drags that complete it. */
export function resolveSemanticBankerDragFacts(
  ordered: readonly SemanticEvidence[],
  selectionTokens: readonly SemanticEvidence[],
  canonicalTerms: CanonicalEvidenceTerms,
  explicitGameplayCapability?: GameplayCapability,
): SemanticBankerDragFacts {
  // A 胆 inside a number label still passes this test; bankerDragOrder drops it, and hasSyntax then
  // answers false.
  if (!canonicalTerms.some(isSideMark)) return WITHOUT_SIDES

  const order = bankerDragOrder(ordered, selectionTokens, canonicalTerms, explicitGameplayCapability)
  const shapes = writtenShapes(order)
  const { zodiac, mixed, authority } = shapes
  const roles = rolesOf(order, shapes)
  const bankerDragGroup = groupOf(order, shapes, roles)
  return {
    bankerDragSyntax: hasSyntax(order),
    zodiacBankerSourceTokens: zodiac.bankers,
    zodiacBankerDragSourceTokens: zodiac.drags,
    zodiacBankerDragShapeApproved: zodiac.isApproved,
    ...(zodiac.resolution && { zodiacBankerDragResolution: zodiac.resolution }),
    mixedBankerNumberTokens: mixed.bankers,
    mixedDragAttributeTokens: mixed.drags.filter(({ kind }) => kind === '属性'),
    mixedBankerDragShapeApproved: mixed.isApproved,
    ...(mixed.resolution && { mixedDragResolution: mixed.resolution }),
    authorityBankerDragShapeApproved: authority.isApproved,
    ...(authority.bankerSide && { authorityBankerResolution: authority.bankerSide }),
    ...(authority.dragSide && { authorityDragResolution: authority.dragSide }),
    bankerDragReasonCodes: reasonCodesOf(order, shapes, roles),
    ...(bankerDragGroup && { bankerDragGroup }),
    bankerTokens: roles.bankers,
    dragTokens: roles.drags,
  }
}

/** 牛拖5尾7尾: what stands on either side of 拖 has been resolved as a side. */
export const hasResolvedSides = (facts: SemanticBankerDragFacts): boolean =>
  facts.authorityBankerDragShapeApproved || facts.zodiacBankerDragShapeApproved

const isSideMark = ({ concept }: CanonicalEvidenceTerm): boolean =>
  concept === 'grouping.banker-boundary' || concept === 'grouping.drag-boundary'

/** Nearly every order says neither 胆 nor 拖. */
const WITHOUT_SIDES: SemanticBankerDragFacts = {
  bankerDragSyntax: false,
  zodiacBankerSourceTokens: [],
  zodiacBankerDragSourceTokens: [],
  zodiacBankerDragShapeApproved: false,
  mixedBankerNumberTokens: [],
  mixedDragAttributeTokens: [],
  mixedBankerDragShapeApproved: false,
  authorityBankerDragShapeApproved: false,
  bankerDragReasonCodes: [],
  bankerTokens: [],
  dragTokens: [],
}

interface WrittenShapes {
  readonly zodiac: ZodiacBankerDrag
  readonly mixed: MixedBankerDrag
  readonly authority: AuthorityBankerDrag
  /** The one that holds. */
  readonly approved: BankerDragShape | undefined
}

/**
 * Authority has to be worked out last: it is requested only when none of the three shapes given to
 * it is approved. Implicit numbers have no facts of their own and reach the result only as the
 * approved shape, through the roles.
 */
function writtenShapes(order: BankerDragOrder): WrittenShapes {
  const zodiac = zodiacBankerDrag(order)
  const mixed = mixedBankerDrag(order)
  const implicitNumbers = implicitNumberBankerDrag(order)
  const authority = authorityBankerDrag(order, [zodiac, mixed, implicitNumbers])
  const approved = [authority, mixed, zodiac, implicitNumbers].find(({ isApproved }) => isApproved)
  return { zodiac, mixed, authority, approved }
}

const hasSyntax = ({ bankerMarks, dragMarks }: BankerDragOrder): boolean =>
  bankerMarks.length > 0 || dragMarks.length > 0

type Roles = Pick<BankerDragShape, 'bankers' | 'drags'>

/** The sides of the shape that holds, or else those that 胆 and 拖 close. */
function rolesOf({ ordered, selections, bankerMark, dragMark }: BankerDragOrder, { approved }: WrittenShapes): Roles {
  if (approved) return approved
  // A mark that is missing or doubled closes no side, so nobody gets a role.
  if (!bankerMark || !dragMark) return { bankers: [], drags: [] }

  // Only numbers are handed on below, so 牛胆马拖各数10 gets no roles, and roleReasons tells both sides
  // as missing.
  const gameplay = tokenIndex(ordered).before(bankerMark.sourceRange.start, '玩法')
  const groups = resolveSemanticBankerDragSourceGroups(
    selections.filter(isNumber),
    bankerMark.sourceRange,
    dragMark.sourceRange,
    gameplay?.end,
  )
  return { bankers: groups.bankerTokens, drags: groups.dragTokens }
}

function groupOf(
  { bankerMark, dragMark }: BankerDragOrder,
  { approved }: WrittenShapes,
  { bankers, drags }: Roles,
): SemanticBankerDragGroup | undefined {
  // An approved shape needs no 胆; otherwise both marks must stand in order. Empty roles do not
  // stop the group: its id lists are then empty, and the codes tell why.
  if (!dragMark || !(approved || isInOrder(bankerMark, dragMark))) return undefined

  return {
    groupId: 'intent-banker-drag-group-1',
    bankerSelectionTokenIds: idsOf(bankers),
    dragSelectionTokenIds: idsOf(drags),
  }
}

// What is wrong

function reasonCodesOf(order: BankerDragOrder, shapes: WrittenShapes, roles: Roles): readonly string[] {
  const { approved, zodiac, authority } = shapes
  const found = [
    ...markReasons(order, shapes),
    ...roleReasons(order, roles),
    ...validateSemanticBankerDragSelections(
      roles.bankers,
      roles.drags,
      order.selections.filter(isNumber),
      fixedSizeOf(order),
    ),
  ]

  // Codes other than these two stay whatever shape holds: 01拖01 is approved as plain numbers and
  // still keeps banker-drag-overlap.
  const stands = (reason: string): boolean => {
    // All other shapes prove more than these general doubts.
    if (reason === STRUCTURE_CONFLICT) return !approved || approved === zodiac
    // 01拖马: one sign has drags enough.
    return reason !== 'drag-selection-insufficient' || !authority.isApproved
  }
  // 三中三 reads 拖 only between pools.
  const needsPools = order.capability?.grouping.dragRequiresOrderedPools === true
  // Added behind the filter, which would drop a conflict once a shape is approved, as it is for
  // 三中三 01拖02 03.
  return [...found.filter(stands), ...when(needsPools, STRUCTURE_CONFLICT)]
}

/** What 胆 and 拖 say by themselves, and whether a shape was meant that does not hold. */
function markReasons(order: BankerDragOrder, shapes: WrittenShapes): readonly string[] {
  const { bankerMark, dragMark, hasSystemSyntax, hasBrackets } = order
  // isInOrder is also false when a mark is missing, so both have to be there before the order can
  // be called reversed.
  const isReversed = bankerMark !== undefined && dragMark !== undefined && !isInOrder(bankerMark, dragMark)
  return [
    ...when(!bankerMark && !shapes.approved, 'banker-boundary-missing'),
    ...when(!dragMark, 'drag-boundary-missing'),
    ...when(isReversed, 'banker-drag-boundary-order-invalid'),
    ...shapeReasons(order, shapes),
    ...when(hasSystemSyntax || hasBrackets, STRUCTURE_CONFLICT),
  ]
}

/**
 * The first shape that was requested but fails speaks alone, authority before the narrower ones.
 * An approved authority shape does not silence those: 牛拖红波 holds as authority and still gets the
 * zodiac code, because 红波 is no tail.
 */
function shapeReasons(order: BankerDragOrder, { authority, mixed, zodiac }: WrittenShapes): readonly string[] {
  const nonNumber = 'banker-drag-non-number-unsupported'
  if (authority.isRequested && !authority.isApproved) return [STRUCTURE_CONFLICT]
  if (mixed.isRequested && !mixed.isApproved) {
    // 01拖马羊 comes here too, since the mixed shape takes one drag; reasonCodesOf drops the conflict
    // because authority holds. The second code is added where 胆 is written, which this shape does
    // not allow.
    return [STRUCTURE_CONFLICT, ...when(order.bankerMarks.length > 0, nonNumber)]
  }
  if (zodiac.isRequested && !zodiac.isApproved) return ['zodiac-banker-drag-shape-unsupported']

  // The implicit shape is left out because its roles take numbers only.
  const mayHoldOthers = [zodiac, mixed, authority].some(({ isApproved }) => isApproved)
  return when(fixedSizeOf(order) === undefined || !(isNumbersOnly(order) || mayHoldOthers), nonNumber)
}

/** Whether both roles are filled, every number has one, and all behind 拖 belongs to the order. */
function roleReasons(order: BankerDragOrder, { bankers, drags }: Roles): readonly string[] {
  const { ordered, selections, prices, bankerMark, dragMark } = order
  const withRole = new Set([...bankers, ...drags].map(({ id }) => id))
  const priceSources = new Set(prices.flatMap(({ sourceTokenIds }) => sourceTokenIds))
  const isForeign = (token: SemanticEvidence): boolean =>
    !withRole.has(token.id) && !priceSources.has(token.id) && !isOrderPart(token)

  // markReasons tells a boundary code when its mark is missing, this list when the mark stands but
  // its role is empty. Strangers are looked for behind 拖 only, so 改 is a conflict there.
  return [
    ...when(bankerMark !== undefined && bankers.length === 0, 'banker-boundary-missing'),
    ...when(dragMark !== undefined && drags.length === 0, 'drag-boundary-missing'),
    ...when(isNumbersOnly(order) && !selections.every(({ id }) => withRole.has(id)), STRUCTURE_CONFLICT),
    ...when(
      dragMark !== undefined && ordered.some((token) => token.start >= dragMark.sourceRange.end && isForeign(token)),
      STRUCTURE_CONFLICT,
    ),
  ]
}

/** Play, price and plain punctuation. */
const isOrderPart = ({ kind, raw }: SemanticEvidence): boolean =>
  ORDER_PARTS.has(kind) || (kind === '噪声' && /^[\s,，、;；。.!！?？:：=]+$/.test(raw))

/**
 * No selection kind is listed, so a number behind 拖 without a role counts as foreign, while 香港 as
 * 彩种 may follow the price.
 */
const ORDER_PARTS: ReadonlySet<SemanticEvidenceKind> = new Set(['玩法', '金额', '单位', '介词', '彩种'])

/**
 * every is true of an empty list, so the length test keeps an order without selections from
 * counting as numbers.
 */
const isNumbersOnly = ({ selections }: BankerDragOrder): boolean => selections.length > 0 && selections.every(isNumber)

/** How many numbers a bet has; nothing where the play draws no combinations of numbers. */
const fixedSizeOf = ({ capability }: BankerDragOrder): number | undefined =>
  capability?.support === 'executable' && capability.family === 'number-combination'
    ? capability.grouping.fixedGroupSize
    : undefined
