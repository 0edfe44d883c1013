/*
 * Tells how the selections of one clause are joined: as a plain list, by 加 or a plus, as numbers
 * mixed with zodiacs, or under a play of the not-in family. A plain list leaves at once with one
 * shared constant. Any other clause is gathered into a read-only record, which small predicates
 * then question without changing it. The mixed list, the not-in sources and the generic union are
 * worked out separately, and the last step weighs them against each other to decide what stays
 * unresolved and which reason code goes with it.
 */
import { hasKnowledge, type SemanticEvidence } from '../evidence/evidence-token'
import { isSemanticNumberLabelEvidence } from '../evidence/roles/banker-drag-groups'
import { tokenIndex } from '../evidence/token-index'
import { tokensWithin } from '../evidence/token-ranges'
import type { GameplayCapability, SelectionKind } from '../gameplay/capability-rules'
import { resolveSemanticGameplayCapability } from '../gameplay/gameplay-capabilities'
import type { GroupingKind } from '../gameplay/pricing-contracts'
import {
  type AttributeRefusal,
  resolveZodiacSelectionFromRegistry,
  type ZodiacSelectionResolution,
} from '../numbers/attribute-registry'
import { type CanonicalEvidenceTerm, type CanonicalEvidenceTerms, isPricingTerm } from './canonical-term'
import {
  everyPair,
  isSeparatorNoise,
  type JoinedSelections,
  resolveGenericParallelUnion,
  type SemanticSelectionSourceUnion,
  selectionSource,
  takesPricedNumbers,
  unionOfSources,
} from './selection-operands'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_SELECTION_RELATION_FACTS_VERSION = 'semantic-selection-relation-facts-v18'

/** Which joined selections are written in an approved shape, and the numbers that each stands for. */
export interface SemanticSelectionRelationFacts {
  /**
   * True when a plus or dash has no accepted reading, or when a generic union was asked for and
   * could not be built.
   */
  readonly unresolvedParallelOperatorSurface: boolean
  readonly numberParallelUnion: boolean
  /**
   * Absent when the clause is not such a list, a refusal when the registry rejects a sign, and
   * otherwise the numbers. Test `ok` before using the numbers, since a refusal sits in the same
   * field.
   */
  readonly mixedNumberZodiacResolution?: ZodiacSelectionResolution | AttributeRefusal
  readonly notInResolution?: SemanticSelectionSourceUnion
  readonly genericParallelResolution?: SemanticSelectionSourceUnion
  /**
   * A refusal by the registry leaves this true: only a resolution that is ok, a generic union or a
   * not-in union clears it.
   */
  readonly mixedNumberZodiacUnresolved: boolean
  /**
   * Holds one code at most. An unresolved operator hides a conflict over 平.
   */
  readonly reasonCodes: readonly ('unknown-business-surface' | 'gameplay-not-uniquely-determined')[]
}

/** What the caller already knows of the clause. */
export interface SelectionRelationContext {
  /**
   * Left out when no play is told, which opens shapes that a told play must first be shown to
   * accept.
   */
  readonly explicitGameplay?: string | undefined
  /** An explicit price for each number. */
  readonly exactEachNumberPricing: boolean
  /** Zodiacs and tails side by side. */
  readonly parallelSelectionSyntax: boolean
  /** An explicit union of numbers, zodiacs and attributes. */
  readonly explicitParallelSetUnionSyntax: boolean
  /**
   * Excuses an unexplained plus or dash from being reported. It does not bring the mixed list
   * back, nor does it excuse a generic union that failed.
   */
  readonly bankerDragSyntax?: boolean
}

/** 01加鼠加红波: how the selections of one clause are joined. */
export function resolveSemanticSelectionRelationFacts(
  ordered: readonly SemanticEvidence[],
  selectionTokens: readonly SemanticEvidence[],
  canonicalTerms: CanonicalEvidenceTerms,
  context: SelectionRelationContext,
): SemanticSelectionRelationFacts {
  // A clause without selections can leave here too, because `every` holds for an empty list.
  // Numbers alone still go on when a plus, a short 平, a parallel operator or a not-in play is
  // present.
  if (isPlainList(ordered, selectionTokens, canonicalTerms, context)) return NOTHING_JOINED

  const clause = relatedSelections(ordered, selectionTokens, canonicalTerms, context)
  // Asked before the mixed list, which must not be resolved while a joint may mean something else:
  // the plus in 01+02每组10, or the dash in 龙-03各10.
  const hasUnexplainedOperator = hasUnexplainedOperatorSurface(clause) || mayTakeNumberAway(clause)

  const mixedNumberZodiacResolution = hasUnexplainedOperator ? undefined : mixedNumberZodiacList(clause)
  // Runs even when an operator is unexplained, because a not-in union is one of the two things
  // that excuse that operator below.
  const notInResolution = notInSources(clause)
  const generic = resolveGenericParallelUnion(clause)

  // The two causes are independent. A not-in union or the banker-drag syntax excuses the first,
  // and neither of them excuses the second.
  const unresolvedParallelOperatorSurface =
    (hasUnexplainedOperator && !notInResolution && !context.bankerDragSyntax) || (generic.isRequested && !generic.union)
  // The conditional spreads leave an optional key out altogether when it has no value, so a caller
  // may test for its presence.
  return {
    unresolvedParallelOperatorSurface,
    numberParallelUnion: isNumberUnion(clause),
    ...(mixedNumberZodiacResolution && { mixedNumberZodiacResolution }),
    ...(notInResolution && { notInResolution }),
    ...(generic.union && { genericParallelResolution: generic.union }),
    mixedNumberZodiacUnresolved:
      isMixOfNumbersAndZodiacs(clause) && !mixedNumberZodiacResolution?.ok && !generic.union && !notInResolution,
    reasonCodes: unresolvedParallelOperatorSurface
      ? ['unknown-business-surface']
      : hasCompactPingConflict(clause)
        ? ['gameplay-not-uniquely-determined']
        : [],
  }
}

/** Nearly every order lists numbers alone or signs alone. */
const isPlainList = (
  ordered: readonly SemanticEvidence[],
  selections: readonly SemanticEvidence[],
  terms: CanonicalEvidenceTerms,
  { explicitGameplay, parallelSelectionSyntax, explicitParallelSetUnionSyntax }: SelectionRelationContext,
): boolean =>
  !parallelSelectionSyntax &&
  !explicitParallelSetUnionSyntax &&
  selections.every(({ kind }) => kind === selections[0]?.kind) &&
  !ordered.some((token) => isPlus(token) || hasKnowledge(token, 'structure.compact-ping-zodiac')) &&
  !terms.some(isParallelOperator) &&
  resolveSemanticGameplayCapability(explicitGameplay)?.family !== 'not-in'

/**
 * The same object is handed out for each plain list. It is read-only to the type checker alone, so
 * changing it or its array would change the answer for later clauses.
 */
const NOTHING_JOINED: SemanticSelectionRelationFacts = {
  unresolvedParallelOperatorSurface: false,
  numberParallelUnion: false,
  mixedNumberZodiacUnresolved: false,
  reasonCodes: [],
}

/**
 * Compares the whole token: a plus that shares its token with other characters is not found here.
 */
const isPlus = ({ raw }: SemanticEvidence): boolean => raw === '加' || raw === '+' || raw === '＋'

/**
 * Goes by the concept of a term and not by its characters, so a written 加 can be an operator
 * surface without being an operator.
 */
const isParallelOperator = ({ concept }: CanonicalEvidenceTerm): boolean => concept === 'selection.parallel-operator'

interface RelatedSelections extends JoinedSelections, SelectionRelationContext {
  readonly explicitGameplay: string | undefined
  /**
   * Both this list and `zodiacs` are filtered from `selections` and keep its order. Comparing
   * lengths is therefore enough to tell whether other kinds are present.
   */
  readonly numbers: readonly SemanticEvidence[]
  readonly zodiacs: readonly SemanticEvidence[]
  /** 加 and + as written, whether or not a term explains them. */
  readonly operatorSurfaces: readonly SemanticEvidence[]
}

/**
 * Gathers all that the predicates need, so that the play is looked up once and the lists are
 * filtered once for a clause.
 */
function relatedSelections(
  ordered: readonly SemanticEvidence[],
  selections: readonly SemanticEvidence[],
  terms: CanonicalEvidenceTerms,
  context: SelectionRelationContext,
): RelatedSelections {
  // A per-order price is set aside, so it neither counts as a price per selection nor spoils one.
  // With per-selection and per-order together, `onlyPerSelectionPricing` is true; with per-order
  // alone, no price is left and it is false.
  const prices = terms.filter((term) => isPricingTerm(term) && term.concept !== 'pricing.per-order')
  return {
    ordered,
    selections,
    terms,
    operators: terms.filter(isParallelOperator),
    capability: resolveSemanticGameplayCapability(context.explicitGameplay),
    onlyPerSelectionPricing:
      prices.length > 0 && prices.every(({ canonicalValue }) => canonicalValue === 'per-selection'),
    numbers: selections.filter(({ kind }) => kind === '号码'),
    zodiacs: selections.filter(({ kind }) => kind === '生肖'),
    operatorSurfaces: ordered.filter(isPlus),
    explicitGameplay: context.explicitGameplay,
    exactEachNumberPricing: context.exactEachNumberPricing,
    parallelSelectionSyntax: context.parallelSelectionSyntax,
    explicitParallelSetUnionSyntax: context.explicitParallelSetUnionSyntax,
  }
}

// 加 and +

/** 01+02每组10: a plus between selections that nothing explains. */
function hasUnexplainedOperatorSurface(clause: RelatedSelections): boolean {
  if (clause.operatorSurfaces.length === 0) return false
  // In these two shapes the plus merely lists numbers, so it needs no term to explain it.
  if (isPricedNumberList(clause) || isOneFixedGroup(clause)) return false

  // Holds the ids of the tokens from which the parallel operators were read. A plus among them has
  // its explanation.
  const explained = new Set(clause.operators.flatMap(({ sourceTokenIds }) => sourceTokenIds))
  const selections = tokenIndex(clause.selections)
  // A selection must stand on both sides. A plus before the first selection or behind the last one
  // joins nothing and is ignored.
  return clause.operatorSurfaces.some(
    ({ id, start, end }) => !explained.has(id) && selections.before(start) && selections.after(end),
  )
}

/** 龙-03各10: the dash may part two selections, or take 03 from the numbers of the sign. In 龙01-03 it joins numbers. */
function mayTakeNumberAway({ ordered, selections, numbers }: RelatedSelections): boolean {
  // Without a number nothing can be taken away, and with numbers alone no sign is there to take it
  // from.
  if (numbers.length === 0 || numbers.length === selections.length) return false
  return selections.some((number, place) => {
    const before = selections[place - 1]
    // Only a number right behind a selection of another kind is of interest. In 龙01-03 the dash
    // stands between two numbers, so that pair is passed over.
    if (!before || before.kind === '号码' || number.kind !== '号码') return false
    const isBehindDash = tokensWithin(ordered, { start: before.end, end: number.start }).some(({ raw }) =>
      /[-－—–−]/.test(raw),
    )
    // Looks at all the selections before the dash and not just the nearest, because in 龙鼠-03 the
    // number may belong to 龙. If none of them holds it, the dash can only part selections.
    return isBehindDash && selections.slice(0, place).some((selection) => holdsNumber(selection, number.normalized))
  })
}

/**
 * Compares strings, so the number must be written as in the expanded values. A selection without a
 * source holds nothing.
 */
function holdsNumber(selection: SemanticEvidence, number: string): boolean {
  return selection.kind !== '号码' && (selectionSource(selection)?.expandedValues.includes(number) ?? false)
}

/** 01+02+03各10 */
const isPricedNumberList = (clause: RelatedSelections): boolean =>
  isNumberList(clause) &&
  clause.onlyPerSelectionPricing &&
  (!clause.explicitGameplay || accepts(clause.capability, 'single-selection-list', 'number'))

/** 三中三01+02+03一组10 */
function isOneFixedGroup(clause: RelatedSelections): boolean {
  // A fixed group size goes before the choose count. With a size of 3, 01+02+03 is one group,
  // while four numbers are not and their plus stays unexplained. Without a capability both are
  // undefined and match no length.
  const { fixedGroupSize, chooseCount } = clause.capability?.grouping ?? {}
  return (
    isNumberList(clause) &&
    accepts(clause.capability, 'fixed-groups', 'number') &&
    (fixedGroupSize ?? chooseCount) === clause.selections.length
  )
}

/** 01加02各10, with no play told. */
const isNumberUnion = (clause: RelatedSelections): boolean =>
  isNumberList(clause) &&
  clause.operators.length > 0 &&
  clause.onlyPerSelectionPricing &&
  tokenIndex(clause.ordered).ofKind('玩法').length === 0

/**
 * Equal lengths mean that each selection is a number. A single number is not a list.
 */
const isNumberList = ({ selections, numbers }: RelatedSelections): boolean =>
  numbers.length >= 2 && numbers.length === selections.length

/** Whether the play can be ordered so, with selections of all these kinds. */
const accepts = (
  capability: GameplayCapability | undefined,
  grouping: GroupingKind,
  ...kinds: readonly SelectionKind[]
): boolean =>
  capability?.support === 'executable' &&
  capability.grouping.allowedKinds.includes(grouping) &&
  kinds.every((kind) => capability.selection.acceptedKinds.includes(kind))

// 平

/** 特码平鼠10: the short 平 names a play that is not the one told. */
function hasCompactPingConflict({ ordered, explicitGameplay, capability }: RelatedSelections): boolean {
  // Without a play told there is nothing to contradict, and beside these two plays a short 平 is no
  // conflict.
  if (!explicitGameplay || explicitGameplay === '平特一肖' || explicitGameplay === '平特一肖带主肖') return false

  // A token already read as a play is left out, since it is the play itself and not a short form
  // beside it.
  const shortForms = ordered.filter(
    (token) => token.kind !== '玩法' && hasKnowledge(token, 'structure.compact-ping-zodiac'),
  )
  if (shortForms.length === 0) return false

  const [gameplay, otherGameplay] = tokenIndex(ordered).ofKind('玩法')
  // The excuse needs exactly one play token. After that, one short 平 that ends exactly where the
  // linked play starts is enough to excuse them all.
  const isLinkedPlay = capability?.family === 'linked-zodiac' && gameplay !== undefined && !otherGameplay
  // 平二连: the 平 belongs to the linked play.
  const isPartOfPlay =
    isLinkedPlay && (isPingLinkedAlias(gameplay) || shortForms.some(({ end }) => end === gameplay.start))
  return !isPartOfPlay
}

const isPingLinkedAlias = (gameplay: SemanticEvidence): boolean =>
  hasKnowledge(
    gameplay,
    'gameplay.ping-two-linked-alias',
    'gameplay.ping-four-linked-alias',
    'ontology.gameplay.ping-三-linked.confirmed',
    'ontology.gameplay.ping-五-linked.confirmed',
  )

// Numbers with zodiacs

/** 鼠牛 01 02各10: the numbers of the signs and the numbers themselves; nothing where they are not written as one list. */
function mixedNumberZodiacList(clause: RelatedSelections): ZodiacSelectionResolution | AttributeRefusal | undefined {
  // A price per group, or no price at all, gives no ground for expanding the signs into single
  // numbers.
  if (!isMixOfNumbersAndZodiacs(clause) || !clause.onlyPerSelectionPricing) return undefined

  const isSwitch = isImplicitMixedSourceSwitch(clause)
  // With a play told, only two layouts pass: signs and numbers in blocks of at least two, as in
  // 特码鼠牛0102各10, or numbers followed by signs, as in 特码05 鼠各10.
  if (clause.explicitGameplay && !isSwitch && !goesOnWithSigns(clause)) return undefined
  // 鼠01各10: is 01 the price of 鼠?
  if (!clause.exactEachNumberPricing && !isSwitch && hasZodiacAgainstNumber(clause)) return undefined

  // Decides whether the clause is accepted by its layout, and later in which order the numbers
  // come out. A single change of kind, as in 鼠牛 01 02各10, does not count as written order when
  // each number has an explicit price.
  const isInWrittenOrder =
    isSwitch ||
    isExplicitlyDelimited(clause) ||
    hasAdditiveLabel(clause) ||
    (!clause.exactEachNumberPricing && kindTransitions(clause) === 1)
  if (!isInWrittenOrder && !clause.exactEachNumberPricing) return undefined
  // One piece of noise that is no list noise drops the whole reading, wherever in the clause it
  // stands.
  if (!clause.ordered.every((token) => token.kind !== '噪声' || isListNoise(token, clause))) return undefined

  const zodiacs = resolveZodiacSelectionFromRegistry(clause.zodiacs.map(({ normalized }) => normalized))
  // The refusal is passed on instead of undefined, so the caller can tell a rejected sign from a
  // clause that is no such list.
  if (!zodiacs.ok) return zodiacs
  // 05，鼠，06 gives 05, the numbers of 鼠, then 06. Without the commas, and with an explicit price
  // for each number, 05 鼠 06 gives 05 and 06 first and the numbers of 鼠 last.
  const expandedValues = isInWrittenOrder
    ? clause.selections.flatMap(numbersOf)
    : [...clause.numbers.flatMap(numbersOf), ...zodiacs.expandedValues]
  // Replaces the registry's numbers, which cover the signs alone, and keeps its other fields. A
  // number written by itself that a sign also stands for appears twice.
  return { ...zodiacs, expandedValues }
}

/**
 * The sum of the lengths rules out other kinds: 鼠01 with 红波 is not such a mix.
 */
const isMixOfNumbersAndZodiacs = ({ selections, numbers, zodiacs }: RelatedSelections): boolean =>
  numbers.length > 0 && zodiacs.length > 0 && numbers.length + zodiacs.length === selections.length

/**
 * A selection without a source adds no numbers instead of failing.
 */
export const numbersOf = (selection: SemanticEvidence): readonly string[] =>
  selectionSource(selection)?.expandedValues ?? []

/** 鼠牛0102各10: after signs come numbers, each at least two, so none can be a price. */
function isImplicitMixedSourceSwitch(clause: RelatedSelections): boolean {
  const { numbers, zodiacs } = clause
  // One change of kind is asked for, in either direction, so 0102鼠牛 fits as well as 鼠牛0102. 鼠01牛02
  // changes three times and does not.
  return (
    zodiacs.length >= 2 &&
    numbers.length >= 2 &&
    kindTransitions(clause) === 1 &&
    clause.operatorSurfaces.length === 0 &&
    !clause.parallelSelectionSyntax &&
    mayListBoth(clause)
  )
}

/** 特码05 鼠各10. 特马05各10 is 特码, misspelt. */
const goesOnWithSigns = (clause: RelatedSelections): boolean =>
  mayListBoth(clause) &&
  clause.selections[0]?.kind === '号码' &&
  kindTransitions(clause) === 1 &&
  clause.ordered.some(({ kind, raw }) => kind === '介词' && /[各每]/.test(raw))

/** 特码 takes numbers and the numbers of signs, as a list without a play does. */
const mayListBoth = ({ explicitGameplay, capability }: RelatedSelections): boolean =>
  !explicitGameplay ||
  (takesPricedNumbers(capability) && accepts(capability, 'single-selection-list', 'number', 'zodiac'))

/** How often a selection is of another kind than the one before it. */
const kindTransitions = ({ selections }: RelatedSelections): number =>
  selections.filter(({ kind }, place) => place > 0 && kind !== selections[place - 1]?.kind).length

/**
 * Only direct contact counts: in 鼠01 the sign ends where the number starts, while a space between
 * them removes the doubt about a price.
 */
const hasZodiacAgainstNumber = ({ selections }: RelatedSelections): boolean =>
  !everyPair(selections, (left, right) => left.kind !== '生肖' || right.kind !== '号码' || left.end !== right.start)

/** 鼠，01，牛各10 */
const isExplicitlyDelimited = ({ ordered, selections }: RelatedSelections): boolean =>
  selections.length >= 3 &&
  everyPair(selections, (left, right) =>
    tokensWithin(ordered, { start: left.end, end: right.start }).some(
      ({ kind, raw }) => kind === '噪声' && /[,，、/／]/.test(raw),
    ),
  )

/** 龙数字+05.06各10 */
const hasAdditiveLabel = ({ ordered }: RelatedSelections): boolean =>
  ordered.some(isSemanticNumberLabelEvidence) && ordered.some(isSelectionSeparator)

const isSelectionSeparator = (token: SemanticEvidence): boolean =>
  hasKnowledge(token, 'ontology.boundary.selection-separator')

/**
 * An explicit price for each number makes points, commas and plus signs harmless, provided the
 * token holds nothing else. Otherwise they must pass as separator noise, a number label or a known
 * separator.
 */
const isListNoise = (noise: SemanticEvidence, { exactEachNumberPricing }: RelatedSelections): boolean =>
  isSeparatorNoise(noise) ||
  (exactEachNumberPricing && /^[\s.。,，、+＋]+$/.test(noise.raw)) ||
  isSemanticNumberLabelEvidence(noise) ||
  isSelectionSeparator(noise)

// Other joined selections

/** 五不中鼠01: the numbers that must not be drawn. */
function notInSources({ capability, selections }: RelatedSelections): SemanticSelectionSourceUnion | undefined {
  // The check for no selections is needed because the `every` below would hold for an empty list.
  if (capability?.support !== 'executable' || capability.family !== 'not-in' || selections.length === 0)
    return undefined
  // One tail or attribute among the selections is enough to give no union.
  if (!selections.every(({ kind }) => kind === '号码' || kind === '生肖')) return undefined
  return unionOfSources(selections.map(selectionSource))
}
