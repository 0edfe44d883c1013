/*
 * Holds one order against four ways of writing banker and drag: a sign as banker, one number
 * against a sign or attribute, numbers alone, and any other sides whose numbers are known.
 * bankerDragOrder comes first: it splits the selections at the single 拖 and gathers marks, prices,
 * 复式 and brackets. Each shape function reads that object and returns its candidates with
 * isApproved. authorityBankerDrag also takes the results of the other three and stands back when
 * one of them is approved.
 */
import type { SemanticEvidence, SemanticEvidenceKind } from '../evidence/evidence-token'
import { isSemanticNumberLabelEvidence } from '../evidence/roles/banker-drag-groups'
import { semanticPricingTokenIdentity } from '../evidence/roles/per-number-pricing'
import { tokenIndex } from '../evidence/token-index'
import { isTailAttribute } from '../evidence/token-questions'
import type { GameplayCapability } from '../gameplay/capability-rules'
import { sole } from '../language/lists'
import {
  type AttributeRefusal,
  resolveAttributeFromRegistry,
  resolveZodiacSelectionFromRegistry,
  type SingleAttributeResolution,
  type ZodiacSelectionResolution,
} from '../numbers/attribute-registry'
import { type CanonicalEvidenceTerm, type CanonicalEvidenceTerms, isPricingTerm } from './canonical-term'
import { resolveSelectionNumbers, selectionSource, unionOfSources } from './selection-operands'

/** What stands before or behind 拖, with the numbers that it means. */
export interface SemanticBankerDragSide {
  readonly sourceKind: 'number' | 'zodiac' | 'attribute'
  readonly sourceValues: readonly string[]
  readonly expandedValues: readonly string[]
}

/** 鼠, 3尾, 01 02: one side; nothing when its kinds are mixed or a value is unknown. */
export function resolveAuthorityBankerDragSide(
  tokens: readonly SemanticEvidence[],
): SemanticBankerDragSide | undefined {
  const values = tokens.map(({ normalized }) => normalized)
  // 尾数 and 属性 count as one kind, so the two may share a side. An empty list leaves kind undefined
  // and falls through to the last refusal.
  const [kind, otherKind] = new Set(tokens.map((token) => (token.kind === '尾数' ? '属性' : token.kind)))
  if (otherKind) return undefined

  if (kind === '号码') {
    // Two digits from 01 to 49; a 1 or 50 refuses the whole side. Repeated numbers are kept here,
    // unlike in the attribute branch.
    if (!values.every(isNumberCode)) return undefined
    return { sourceKind: 'number', sourceValues: values, expandedValues: values }
  }
  if (kind === '生肖') {
    const zodiacs = resolveZodiacSelectionFromRegistry(values)
    if (!zodiacs.ok) return undefined
    const { sourceZodiacs: sourceValues, expandedValues } = zodiacs
    return { sourceKind: 'zodiac', sourceValues, expandedValues }
  }
  if (kind !== '属性') return undefined

  // A number that two attributes share stays once, at its first place: 1尾 with 单数 gives 01 11 21
  // 31 41 and then 03 05.
  const union = unionOfSources(tokens.map(selectionSource))
  return union && { sourceKind: 'attribute', sourceValues: values, expandedValues: [...new Set(union.expandedValues)] }
}

/** One order as every shape sees it. */
export interface BankerDragOrder {
  readonly ordered: readonly SemanticEvidence[]
  readonly selections: readonly SemanticEvidence[]
  readonly terms: CanonicalEvidenceTerms
  readonly capability: GameplayCapability | undefined
  readonly prices: CanonicalEvidenceTerms
  /**
   * Kept as a list beside the single mark, since only its length tells no 胆 from two.
   */
  readonly bankerMarks: CanonicalEvidenceTerms
  readonly dragMarks: CanonicalEvidenceTerms
  /** 胆, where it stands once. */
  readonly bankerMark: CanonicalEvidenceTerm | undefined
  /** 拖, where it stands once. */
  readonly dragMark: CanonicalEvidenceTerm | undefined
  /** The selections before and behind that 拖. */
  readonly before: readonly SemanticEvidence[]
  /**
   * In 牛胆马拖 the drags are not here but in before, between the two marks.
   */
  readonly behind: readonly SemanticEvidence[]
  /** 复式 */
  readonly hasSystemSyntax: boolean
  readonly hasBrackets: boolean
}

export function bankerDragOrder(
  ordered: readonly SemanticEvidence[],
  selections: readonly SemanticEvidence[],
  terms: CanonicalEvidenceTerms,
  capability: GameplayCapability | undefined,
): BankerDragOrder {
  const isLabel = (id: string): boolean => isSemanticNumberLabelEvidence(tokenIndex(ordered).withId(id))
  const bankerMarks = terms.filter(
    ({ concept, sourceTokenIds }) => concept === 'grouping.banker-boundary' && !sourceTokenIds.some(isLabel),
  )
  const dragMarks = terms.filter(({ concept }) => concept === 'grouping.drag-boundary')
  // No 拖 or two of them leave before and behind empty, and then no shape can be approved.
  const dragMark = sole(dragMarks)
  // hasSystemSyntax needs more than the word 复式: the play must have a choose count and allow
  // system combinations. Brackets are looked for in all tokens, also outside the two sides.
  return {
    ordered,
    selections,
    terms,
    capability,
    prices: terms.filter((term) => isPricingTerm(term) && term.concept !== 'pricing.per-order'),
    bankerMarks,
    dragMarks,
    bankerMark: sole(bankerMarks),
    dragMark,
    before: dragMark ? selections.filter((token) => isBefore(token, dragMark)) : [],
    behind: dragMark ? selections.filter((token) => isBehind(token, dragMark)) : [],
    hasSystemSyntax:
      Boolean(capability?.grouping.chooseCount) &&
      capability?.grouping.allowedKinds.includes('system-combination') === true &&
      terms.some(({ concept }) => concept === 'grouping.system-combination'),
    hasBrackets: ordered.some(({ raw }) => /[()（）[\]【】]/.test(raw)),
  }
}

/** A way to write banker and drag, and whether the order keeps to it. */
export interface BankerDragShape {
  readonly isApproved: boolean
  /**
   * Candidates even where isApproved is false, so read them as roles only after that test.
   */
  readonly bankers: readonly SemanticEvidence[]
  readonly drags: readonly SemanticEvidence[]
}

export interface ZodiacBankerDrag extends BankerDragShape {
  readonly isRequested: boolean
  readonly resolution?: {
    readonly banker: ZodiacSelectionResolution
    readonly drag: ZodiacSelectionResolution | SingleAttributeResolution
  }
}

/** 二中二牛拖马各10, 牛拖3尾各10, 牛胆马拖各10 */
export function zodiacBankerDrag(order: BankerDragOrder): ZodiacBankerDrag {
  const { bankerMarks, bankerMark, dragMark, selections, before, behind } = order
  // With 胆 and 拖 the bankers stand before 胆 and the drags between the marks; without 胆 the order
  // is split at 拖 alone.
  const possibleBankers = bankerMark && dragMark ? selections.filter((token) => isBefore(token, bankerMark)) : before
  const possibleDrags = bankerMark ? before.filter((token) => isBehind(token, bankerMark)) : behind
  const bankers = ofKind(possibleBankers, '生肖')
  const attributeDrags = ofKind(possibleDrags, '属性')
  // Attributes win over signs. 牛拖马1尾 then has one drag but three selections and fails the count
  // below.
  const drags = attributeDrags.length > 0 ? attributeDrags : ofKind(possibleDrags, '生肖')

  const isRequested = isTwoInTwo(order) && bankers.length > 0 && drags.length > 0
  // The count proves that nothing else is selected: 牛拖1尾2尾 has 3 selections, 1 banker and 2 drags.
  // Two 胆 leave bankerMark undefined, just as none does, so their number is tested on the list.
  const isApproved =
    isRequested &&
    bankerMarks.length <= 1 &&
    bankers.length === 1 &&
    selections.length === 1 + drags.length &&
    attributeDrags.every(isTailAttribute) &&
    hasPriceOfCombinations(order) &&
    isPlain(order)

  const resolution = isApproved ? zodiacResolution(bankers, drags) : undefined
  return { isRequested, isApproved, bankers, drags, ...(resolution && { resolution }) }
}

export interface MixedBankerDrag extends BankerDragShape {
  readonly isRequested: boolean
  /** What the only drag stands for. */
  readonly resolution?: ZodiacSelectionResolution | SingleAttributeResolution | AttributeRefusal
}

/** 二中二01拖马各10, 01拖红波各10 */
export function mixedBankerDrag(order: BankerDragOrder): MixedBankerDrag {
  const { selections, before, behind, bankerMarks } = order
  const bankers = ofKind(before, '号码')
  const drags = [...ofKind(behind, '生肖'), ...ofKind(behind, '属性')]
  const isRequested = isTwoInTwo(order) && ofKind(selections, '号码').length > 0 && drags.length > 0

  const drag = sole(drags)
  const resolution = isRequested && drag ? resolveSelectionNumbers(drag) : undefined
  // The banker cannot be its own partner: in 01拖1尾 the drag means 01 11 21 31 41, loses 01 and
  // keeps four, where 二中二 needs one.
  const usableDrags = resolution?.ok ? withoutValuesOf(resolution.expandedValues, bankers) : []
  // Exactly two selections, one on each side. 01拖马羊 fails here and is left to the authority shape.
  const isApproved =
    isRequested &&
    bankerMarks.length === 0 &&
    selections.length === 2 &&
    bankers.length === 1 &&
    drag !== undefined &&
    hasPriceBeside(order, drag) &&
    usableDrags.length >= chooseCountOf(order) - 1 &&
    isPlain(order)
  return { isRequested, isApproved, bankers, drags, ...(resolution && { resolution }) }
}

/** 二中二01拖02 03各10 */
export function implicitNumberBankerDrag(order: BankerDragOrder): BankerDragShape {
  const { capability, before, behind, bankerMarks, hasSystemSyntax } = order
  const bankers = ofKind(before, '号码')
  const drags = ofKind(behind, '号码')
  const lastDrag = drags.at(-1)

  // Fewer bankers than a bet has numbers, so that a drag is still needed; without a choose count
  // this sets no limit. Brackets do not matter here, and a number on both sides passes: the
  // overlap is told by a reason code, not by this shape.
  const isApproved =
    allowsBankerDrag(capability) &&
    bankers.length > 0 &&
    lastDrag !== undefined &&
    bankerMarks.length === 0 &&
    drags.every(({ normalized }) => isNumberCode(normalized)) &&
    bankers.length < (capability?.grouping.chooseCount ?? Number.POSITIVE_INFINITY) &&
    hasPriceBeside(order, lastDrag) &&
    !hasSystemSyntax
  return { isApproved, bankers, drags }
}

export interface AuthorityBankerDrag extends BankerDragShape {
  readonly isRequested: boolean
  /**
   * Worked out before anything is requested, so a side that is present proves no approval.
   */
  readonly bankerSide?: SemanticBankerDragSide
  readonly dragSide?: SemanticBankerDragSide
}

/** 二中二红波拖05 06各10, 01拖马羊各10: any sides whose numbers are known, where no narrower shape fits. */
export function authorityBankerDrag(
  order: BankerDragOrder,
  narrowerShapes: readonly BankerDragShape[],
): AuthorityBankerDrag {
  const { selections, terms, capability, before: bankers, behind: drags, bankerMarks } = order
  const bankerSide = resolveAuthorityBankerDragSide(bankers)
  const dragSide = resolveAuthorityBankerDragSide(drags)
  // Orders of numbers alone are never requested here; implicitNumberBankerDrag or the two marks
  // deal with them.
  const isRequested =
    allowsBankerDrag(capability) &&
    selections.some(({ kind }) => kind !== '号码') &&
    !narrowerShapes.some(({ isApproved }) => isApproved) &&
    bankerMarks.length === 0 &&
    bankers.length > 0 &&
    drags.length > 0

  const isApproved =
    isRequested &&
    bankerSide !== undefined &&
    dragSide !== undefined &&
    areCompatible(bankerSide, dragSide, chooseCountOf(order)) &&
    !terms.some(({ concept }) => concept === 'selection.attribute-operator') &&
    hasPriceBeside(order, drags.at(-1)) &&
    isPlain(order)
  return { isRequested, isApproved, bankers, drags, ...(bankerSide && { bankerSide }), ...(dragSide && { dragSide }) }
}

/** Whether there are bankers for fewer numbers than a bet has, and drags for the rest. */
function areCompatible(banker: SemanticBankerDragSide, drag: SemanticBankerDragSide, chooseCount: number): boolean {
  const isNumberSide = banker.sourceKind === 'number'
  if (!isNumberSide && banker.sourceValues.length !== 1) return false

  // The numbers of a sign or an attribute are banker in turn, not together.
  const bankerCount = isNumberSide ? banker.sourceValues.length : 1
  // Only drag numbers that the banker does not mean can complete a bet. 红波拖05 06 in 二中二 has one
  // banker and two usable drags, where one is needed.
  const bankerNumbers = new Set(banker.expandedValues)
  const usableDrags = drag.expandedValues.filter((value) => !bankerNumbers.has(value))
  // A drag of signs or attributes may share numbers with the banker, which are just left out. A
  // drag of written numbers may not: 红波拖01 06 keeps only 06 and is refused.
  const overlaps = usableDrags.length < drag.expandedValues.length
  return (
    bankerCount < chooseCount &&
    usableDrags.length >= chooseCount - bankerCount &&
    !(overlaps && drag.sourceKind === 'number')
  )
}

/** What an approved zodiac order stands for. Several tails count as one list. */
function zodiacResolution(
  bankers: readonly SemanticEvidence[],
  drags: readonly SemanticEvidence[],
): ZodiacBankerDrag['resolution'] {
  const banker = resolveZodiacSelectionFromRegistry(bankers.map(({ normalized }) => normalized))
  // The first drag speaks for all, since zodiacBankerDrag has already brought them to one kind.
  const [first] = drags
  if (!banker.ok || !first) return undefined
  if (first.kind === '生肖') {
    const drag = resolveZodiacSelectionFromRegistry(drags.map(({ normalized }) => normalized))
    return drag.ok ? { banker, drag } : undefined
  }
  // Fields other than expandedValues describe the first tail only. The numbers come from all:
  // 牛拖1尾2尾 gives 01 11 21 31 41 and then 02 12 22 32 42.
  const drag = resolveAttributeFromRegistry(first.normalized)
  const union = unionOfSources(drags.map(selectionSource))
  return drag.ok && union
    ? { banker, drag: { ...drag, expandedValues: [...new Set(union.expandedValues)] } }
    : undefined
}

/** Each bet has its price: 各 does, 各数 would pay each number. */
function hasPriceOfCombinations(order: BankerDragOrder): boolean {
  const { ordered, prices } = order
  // Two prices or none refuse the shape, since it would be open which one a bet has.
  const price = sole(prices)
  if (!price) return false
  if (price.canonicalValue !== 'per-selection') return true

  const surface = price.sourceTokenIds
    .map((id) => semanticPricingTokenIdentity(tokenIndex(ordered).withId(id)))
    .join('')
  // 各 has to end the surface: 各 and 数各 pass, 各数 does not.
  return /^(?:[数數号號]|数字|号码|號碼)?\s*各$/.test(surface)
}

/** 各10 behind the last drag, or before the line of the order. Below it, each line is an order of its own. */
const hasPriceBeside = (
  { prices, selections: [first] }: BankerDragOrder,
  last: SemanticEvidence | undefined,
): boolean =>
  last !== undefined &&
  prices.some(
    ({ sourceRange: { start, end } }) =>
      start >= last.end || (first !== undefined && end <= first.start && first.line === last.line),
  )

/**
 * Touching counts: a token that ends where the mark starts is before it, and one that starts where
 * the mark ends is behind. A token that overlaps the mark is neither.
 */
const isBefore = (token: SemanticEvidence, { sourceRange }: CanonicalEvidenceTerm): boolean =>
  token.end <= sourceRange.start

const isBehind = (token: SemanticEvidence, { sourceRange }: CanonicalEvidenceTerm): boolean =>
  token.start >= sourceRange.end

/** Whether 胆 stands before 拖. */
export const isInOrder = (
  bankerMark: CanonicalEvidenceTerm | undefined,
  dragMark: CanonicalEvidenceTerm | undefined,
): boolean =>
  bankerMark !== undefined && dragMark !== undefined && bankerMark.sourceRange.start < dragMark.sourceRange.start

const isPlain = ({ hasSystemSyntax, hasBrackets }: BankerDragOrder): boolean => !hasSystemSyntax && !hasBrackets

/**
 * The zodiac and mixed shapes hold for this play alone; the other two ask allowsBankerDrag
 * instead.
 */
const isTwoInTwo = ({ capability }: BankerDragOrder): boolean => capability?.canonicalGameplay === '二中二'

const allowsBankerDrag = (capability: GameplayCapability | undefined): boolean =>
  capability?.support === 'executable' && capability.grouping.allowedKinds.includes('banker-drag')

/**
 * Zero where the play gives no count. areCompatible then refuses, as one banker is not fewer than
 * zero.
 */
const chooseCountOf = ({ capability }: BankerDragOrder): number => capability?.grouping.chooseCount ?? 0

const ofKind = (tokens: readonly SemanticEvidence[], kind: SemanticEvidenceKind): readonly SemanticEvidence[] =>
  tokens.filter((token) => token.kind === kind)

function withoutValuesOf(values: readonly string[], tokens: readonly SemanticEvidence[]): readonly string[] {
  const taken = new Set(tokens.map(({ normalized }) => normalized))
  return values.filter((value) => !taken.has(value))
}

const isNumberCode = (value: string): boolean => /^(?:0[1-9]|[1-4]\d)$/.test(value)
