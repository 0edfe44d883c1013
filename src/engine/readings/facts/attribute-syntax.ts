/*
 * Works out from the tokens and terms of one order which readings of its attributes the written
 * form allows. attributeSyntax gathers the parts of the order into one record, decides from it
 * whether each number is priced, then looks at attributes mixed with other selections, and last at
 * attributes by themselves. That order matters, because each step reads the results of the one
 * before. The outcome is flags and lists of terms; the registry is asked here only for the family
 * of an attribute, and resolveSemanticAttributeSelectionFacts turns the flags into numbers.
 */
import { namedTokens } from '../../clauses/clause-scope'
import { hasKnowledge, type Tokens } from '../../evidence/evidence-token'
import {
  hasSemanticExplicitPerNumberPricingRelation,
  semanticPricingTokenIdentity,
} from '../../evidence/roles/per-number-pricing'
import { tokenIndex } from '../../evidence/token-index'
import { isTailAttribute } from '../../evidence/token-questions'
import { everyWithin, standsAmong } from '../../evidence/token-ranges'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { byPlace } from '../../language/source-text'
import { resolveAttributeFromRegistry } from '../../numbers/attribute-registry'
import {
  type CanonicalEvidenceTerm,
  type CanonicalEvidenceTerms,
  isPricingTerm,
  termsOf,
} from '../../terms/canonical-term'
import { everyPair, takesPricedNumbers } from '../../terms/selection-operands'

/**
 * What the caller has settled before the attributes are read. writtenSelections copies these three
 * flags unchanged, so that the checks below can take a single record.
 */
export interface AttributeSelectionContext {
  /** A package play (包) is asked for. */
  readonly packageRequested: boolean
  /** 1 2 3尾: single digits were read as tails. */
  readonly inferredTailUnion: boolean
  /** Both sides of 胆拖 come from the attribute registry. */
  readonly hasResolvedSides: boolean
}

/** Which readings of its attributes the written form of an order allows. */
export interface AttributeSyntax {
  /** Every number of the selection is priced. */
  readonly exactEachNumberPricing: boolean
  /** It is, by a marker that says so: 每个号. */
  readonly controlledEachNumberPricing: boolean
  /** 鼠加3尾. */
  readonly parallelSelectionSyntax: boolean
  /** 01+鼠+红波. */
  readonly explicitParallelSetUnionSyntax: boolean
  /** 鼠牛的单数. */
  readonly zodiacAttributeIntersectionSyntax: boolean
  /** Attributes among other selections, and nothing says how they belong together. */
  readonly ambiguousAttributeScope: boolean
  /**
   * One token can carry several atoms, as 红大 does, so this list may be longer than the list of
   * attributes. resolveEach finds the atoms of a token by its id.
   */
  readonly attributeAtomTerms: CanonicalEvidenceTerms
  /**
   * All attribute operators of the order, also one that does not stand between selected
   * attributes. resolveExpression compares their number with that of the atoms, so an extra one
   * leaves the expression unresolved.
   */
  readonly attributeOperatorTerms: CanonicalEvidenceTerms
  /** 红波绿波的1头2头: two groups of one family each, intersected. */
  readonly groupedAttributeIntersectionSyntax: boolean
  /**
   * Tails that are played side by side: the numbers of each are taken, not those that they share.
   */
  readonly explicitTailAttributeUnion: boolean
  /** Heads, 红单绿双, 单双, or 1头单 2头单. */
  readonly explicitHeadAttributeUnion: boolean
  /**
   * Several atoms or attributes that no union, parallel list, package or pair of resolved sides
   * has claimed; resolveExpression then looks for the numbers that they share.
   */
  readonly attributeExpressionRequested: boolean
  /** A package with more than one attribute. */
  readonly attributeExpressionScopeConflict: boolean
  /** One attribute alone, to be read as its numbers. */
  readonly attributeExpansionRequested: boolean
  /** A zodiac attribute as 六肖中特. */
  readonly zodiacPackageRequested: boolean
  /**
   * Signs next to a word that may or may not mean a package, with no price for each number to
   * settle it. It blocks the selection as unknown-business-surface, unless an earlier reason is
   * found.
   */
  readonly ambiguousPackageZodiacSurface: boolean
}

export function attributeSyntax(
  ordered: Tokens,
  selectionTokens: Tokens,
  canonicalTerms: CanonicalEvidenceTerms,
  context: AttributeSelectionContext,
): AttributeSyntax {
  // The selections come from selectionTokens but the gameplays from the whole order, so both lists
  // are handed on.
  const written = writtenSelections(ordered, selectionTokens, canonicalTerms, context)
  const { attributes, zodiacs, gameplays } = written
  const { exactEachNumberPricing, controlledEachNumberPricing } = eachNumberPricing(written)
  const zodiacPackageRequested = gameplays.some((gameplay) =>
    hasKnowledge(gameplay, 'ontology.gameplay.six-zodiac-attribute-package'),
  )
  const ambiguousPackageZodiacSurface =
    zodiacs.length > 0 &&
    !exactEachNumberPricing &&
    ordered.some((token) => token.kind === '噪声' && hasKnowledge(token, 'ontology.pricing.package-ambiguous'))
  // Terms are tested as well as attributes: in 鼠加01 there is no attribute, yet the parallel
  // operator still has to reach isParallelSetUnion.
  if (attributes.length === 0 && written.terms.length === 0) {
    // A new record for each call, because resolveSemanticAttributeSelectionFacts writes its own
    // members into what it gets. Returning WITHOUT_ATTRIBUTES itself would carry the facts of one
    // order into the next. Its two empty lists are still shared and must not be changed in place.
    return {
      exactEachNumberPricing,
      controlledEachNumberPricing,
      zodiacPackageRequested,
      ambiguousPackageZodiacSurface,
      ...WITHOUT_ATTRIBUTES,
    }
  }

  // This adds the two flags to the record itself, so written and priced are the same object from
  // here on.
  const priced = Object.assign(written, { exactEachNumberPricing, controlledEachNumberPricing })
  const mixed = mixedSyntax(priced)
  const expression = expressionSyntax(priced, mixed)
  return {
    exactEachNumberPricing,
    controlledEachNumberPricing,
    ...mixed,
    ...expression,
    attributeExpansionRequested:
      isOpenSelection(written) &&
      !expression.attributeExpressionRequested &&
      attributes.length === 1 &&
      selectionTokens.length === 1,
    zodiacPackageRequested,
    ambiguousPackageZodiacSurface,
  }
}

/** Most orders list numbers or signs, and no word joins them. */
const WITHOUT_ATTRIBUTES = {
  parallelSelectionSyntax: false,
  explicitParallelSetUnionSyntax: false,
  zodiacAttributeIntersectionSyntax: false,
  ambiguousAttributeScope: false,
  attributeAtomTerms: [],
  attributeOperatorTerms: [],
  groupedAttributeIntersectionSyntax: false,
  explicitTailAttributeUnion: false,
  explicitHeadAttributeUnion: false,
  attributeExpressionRequested: false,
  attributeExpressionScopeConflict: false,
  attributeExpansionRequested: false,
} satisfies Partial<AttributeSyntax>

interface WrittenSelections extends AttributeSelectionContext {
  /** All tokens of the order. */
  readonly ordered: Tokens
  readonly selections: Tokens
  /**
   * Only attributes among the selections. One that stands elsewhere in the order is missing here,
   * which is why the scope conflict in expressionSyntax counts over all tokens instead.
   */
  readonly attributes: Tokens
  readonly zodiacs: Tokens
  readonly gameplays: Tokens
  /** What is said of the selections; most orders say nothing. */
  readonly terms: CanonicalEvidenceTerms
  /** What 加 and its like say. */
  readonly parallelOperators: CanonicalEvidenceTerms
  /** Prices for each selection. */
  readonly eachPrices: CanonicalEvidenceTerms
  /**
   * False also when the order has no such price at all, and a single price by group or combination
   * is enough to make it false. isOpenSelection, and with it nearly every reading below, depends
   * on this.
   */
  readonly onlyPerSelectionPricing: boolean
}

type EachNumberPricing = Pick<AttributeSyntax, 'exactEachNumberPricing' | 'controlledEachNumberPricing'>
/**
 * The type keeps checks that read the price flags from being called before eachNumberPricing has
 * run.
 */
type PricedSelections = WrittenSelections & EachNumberPricing

function writtenSelections(
  ordered: Tokens,
  selections: Tokens,
  terms: CanonicalEvidenceTerms,
  context: AttributeSelectionContext,
): WrittenSelections {
  const attributes = selections.filter(({ kind }) => kind === '属性')
  const prices = selectionPrices(terms)
  const eachPrices = prices.filter(({ canonicalValue }) => canonicalValue === 'per-selection')
  // The prefix keeps pricing terms out, so that an order with nothing but prices and numbers still
  // counts as having no terms and takes the short way in attributeSyntax.
  const selectionTerms = terms.filter(({ concept }) => concept.startsWith('selection.'))
  return {
    ordered,
    selections,
    attributes,
    zodiacs: selections.filter(({ kind }) => kind === '生肖'),
    gameplays: ordered.filter(({ kind }) => kind === '玩法'),
    terms: selectionTerms,
    parallelOperators: termsOf(selectionTerms, 'selection.parallel-operator'),
    eachPrices,
    onlyPerSelectionPricing: prices.length > 0 && eachPrices.length === prices.length,
    packageRequested: context.packageRequested,
    inferredTailUnion: context.inferredTailUnion,
    hasResolvedSides: context.hasResolvedSides,
  }
}

/** Prices by selection, group or combination; one for the whole order says nothing of them. */
export const selectionPrices = (terms: CanonicalEvidenceTerms): CanonicalEvidenceTerms =>
  terms.filter((term) => isPricingTerm(term) && term.concept !== 'pricing.per-order')

/** No package, and every price is one for each selection. */
const isOpenSelection = ({ packageRequested, onlyPerSelectionPricing }: WrittenSelections): boolean =>
  !packageRequested && onlyPerSelectionPricing

// A price for each number

function eachNumberPricing(written: WrittenSelections): EachNumberPricing {
  const controlledEachNumberPricing = written.eachPrices.some((price) => isForEachNumber(price, written))
  // A marker such as 每个号 is enough by itself, while a bare 各 needs support from the rest of the
  // order. In 01到10各5 the range operator gives it; in 鼠牛各10 there is no operator, gameplay or
  // attribute to do so, and 各 may as well mean each sign.
  return {
    exactEachNumberPricing:
      controlledEachNumberPricing ||
      (written.eachPrices.some((price) => isBareEach(price, written)) && meansEachNumber(written)),
    controlledEachNumberPricing,
  }
}

/** 每个号, 各数 */
function isForEachNumber(
  { sourceTokenIds }: CanonicalEvidenceTerm,
  { ordered, selections, zodiacs }: WrittenSelections,
): boolean {
  // The check for more than zero keeps an empty selection from passing as one of signs only.
  const zodiacOnly = zodiacs.length > 0 && zodiacs.length === selections.length
  return hasSemanticExplicitPerNumberPricingRelation(namedTokens(ordered, sourceTokenIds), zodiacOnly)
}

/** 各, which says nothing by itself of what it prices. */
function isBareEach({ sourceTokenIds }: CanonicalEvidenceTerm, { ordered }: WrittenSelections): boolean {
  const markers = namedTokens(ordered, sourceTokenIds)
  // A single marker with another identity spoils the match; an empty list of markers passes.
  return markers.every((marker) => semanticPricingTokenIdentity(marker) === '各')
}

/** 01到10, 鼠加01, 特码, 单数: here 各 can mean only the numbers. */
function meansEachNumber({ terms, parallelOperators, gameplays, attributes }: WrittenSelections): boolean {
  // The second member is taken out only to tell exactly one from several: with two gameplays or
  // two attributes, the first no longer decides what 各 prices.
  const [gameplay, secondGameplay] = gameplays
  const [attribute, secondAttribute] = attributes
  // One of these grounds is enough. 单数各10 passes by the last, since its only attribute ends in 数;
  // 红波各10 does not pass by that one.
  return (
    parallelOperators.length > 0 ||
    termsOf(terms, 'selection.range-operator').length > 0 ||
    (!secondGameplay && resolveSemanticGameplayCapability(gameplay?.normalized)?.family === 'number-single') ||
    (!secondAttribute && attribute !== undefined && attribute.normalized.endsWith('数'))
  )
}

// Attributes among other selections

type MixedSyntax = Pick<
  AttributeSyntax,
  | 'parallelSelectionSyntax'
  | 'explicitParallelSetUnionSyntax'
  | 'zodiacAttributeIntersectionSyntax'
  | 'ambiguousAttributeScope'
>

function mixedSyntax(written: PricedSelections): MixedSyntax {
  const { selections, attributes, zodiacs, gameplays } = written
  const parallelSelectionSyntax = joinsZodiacsWithTails(written)
  const explicitParallelSetUnionSyntax = isParallelSetUnion(written)
  const zodiacAttributeIntersectionTerms = intersectionsWithZodiacs(written)
  // With one attribute, signs plus one equal to all selections means that nothing else is
  // selected: 鼠牛的单数 has 2 + 1 = 3. A number added to it would make 4 and rule this reading out, as
  // would a second operator.
  const zodiacAttributeIntersectionSyntax =
    isOpenSelection(written) &&
    gameplays.length === 0 &&
    attributes.length === 1 &&
    zodiacs.length > 0 &&
    zodiacs.length + 1 === selections.length &&
    zodiacAttributeIntersectionTerms.length === 1
  // Attributes alone are not mixed, hence the comparison with the number of selections.
  // parallelSelectionSyntax does not lift the ambiguity by itself; only the set union and the
  // intersection do.
  return {
    parallelSelectionSyntax,
    explicitParallelSetUnionSyntax,
    zodiacAttributeIntersectionSyntax,
    ambiguousAttributeScope:
      attributes.length > 0 &&
      attributes.length < selections.length &&
      !explicitParallelSetUnionSyntax &&
      !zodiacAttributeIntersectionSyntax,
  }
}

/** 鼠加3尾各数10 */
const joinsZodiacsWithTails = (written: PricedSelections): boolean =>
  written.attributes.length > 0 &&
  written.zodiacs.length > 0 &&
  written.attributes.every(isTailAttribute) &&
  written.parallelOperators.length === 1 &&
  written.onlyPerSelectionPricing &&
  written.exactEachNumberPricing &&
  written.ordered.every(({ kind, raw }) => kind !== '噪声' || PARALLEL_NOISE.test(raw))

/**
 * The whole text of the token has to match, so any other noise word stops 鼠加3尾 from being read as
 * a join. The hyphen stands last in the class to be taken literally.
 */
const PARALLEL_NOISE = /^(?:数字|尾|[\s.。,，、/\\:：;；!！?？…~～#=-]+)$/

/** 01+鼠+红波各10 */
function isParallelSetUnion(written: PricedSelections): boolean {
  const { selections, gameplays, parallelOperators, exactEachNumberPricing } = written
  const [gameplay, secondGameplay] = gameplays
  // Either no gameplay is named, or exactly one that takes priced numbers.
  const isOpenPlay =
    !gameplay || (!secondGameplay && takesPricedNumbers(resolveSemanticGameplayCapability(gameplay.normalized)))
  // In 01+鼠+红波各10 the operators themselves make the bare 各 a price for each number, and each must
  // stand among the selections. A tail list over lines needs no operator, and then the last check
  // passes on an empty list.
  return (
    isOpenSelection(written) &&
    isOpenPlay &&
    selections.length >= 2 &&
    ((exactEachNumberPricing && parallelOperators.length > 0) || isTailListOverLines(written)) &&
    parallelOperators.every(({ sourceRange }) => standsAmong(sourceRange, selections))
  )
}

/** 1 2 3尾 and on the next line 12 34各10: the tail ends a list of tails, and numbers follow. */
function isTailListOverLines(written: WrittenSelections): boolean {
  const { selections, attributes, gameplays } = written
  const [tail, secondAttribute] = attributes
  if (!tail || secondAttribute || !isTailAttribute(tail) || gameplays.length > 0) return false

  const digits = selections.filter(({ end }) => end <= tail.start)
  const numbers = selections.filter(({ start }) => start >= tail.end)
  // The sum shows that no selection overlaps the tail: 1 2 3尾 followed by 12 34 gives 2 + 2 + 1 =
  // 5. The digits must share the line of the tail and have one figure each, so 01 is not taken for
  // a tail, and the numbers must come on a later line.
  return (
    digits.length > 0 &&
    numbers.length > 0 &&
    digits.length + numbers.length + 1 === selections.length &&
    digits.every(({ kind, raw, line }) => kind === '号码' && /^\d$/.test(raw) && line === tail.line) &&
    numbers.every(({ kind, line }) => kind === '号码' && line > tail.line)
  )
}

/** 鼠牛的单数: the words that stand between signs and an attribute and narrow one by the other. */
const intersectionsWithZodiacs = ({ ordered, terms, zodiacs, attributes }: WrittenSelections): CanonicalEvidenceTerms =>
  termsOf(terms, 'selection.attribute-operator').filter(
    (operator) =>
      operator.canonicalValue === 'intersection' &&
      namedTokens(ordered, operator.sourceTokenIds).some(({ kind }) => kind === '介词' || kind === '噪声') &&
      (standsBetween(operator, zodiacs, attributes) || standsBetween(operator, attributes, zodiacs)),
  )

/**
 * Some token on each side is enough; they need not touch the operator. Ends are exclusive, so a
 * token that ends where the operator starts lies before it.
 */
const standsBetween = ({ sourceRange }: CanonicalEvidenceTerm, left: Tokens, right: Tokens): boolean =>
  left.some(({ end }) => end <= sourceRange.start) && right.some(({ start }) => start >= sourceRange.end)

// Attributes alone

type ExpressionSyntax = Pick<
  AttributeSyntax,
  | 'attributeAtomTerms'
  | 'attributeOperatorTerms'
  | 'groupedAttributeIntersectionSyntax'
  | 'explicitTailAttributeUnion'
  | 'explicitHeadAttributeUnion'
  | 'attributeExpressionRequested'
  | 'attributeExpressionScopeConflict'
>

function expressionSyntax(written: PricedSelections, mixed: MixedSyntax): ExpressionSyntax {
  const { ordered, attributes, terms, packageRequested } = written
  const attributeIds = new Set(attributes.map(({ id }) => id))
  // An atom counts only if it comes from a selected attribute, so words elsewhere in the order
  // cannot lengthen the expression.
  const atoms = termsOf(terms, 'selection.attribute-atom').filter(({ sourceTokenIds }) =>
    sourceTokenIds.some((id) => attributeIds.has(id)),
  )
  const operators = termsOf(terms, 'selection.attribute-operator')
  const explicitTailAttributeUnion = isTailUnion(written)
  const explicitHeadAttributeUnion = isHeadUnion(written)
  // A request needs more than one atom or more than one attribute, so 红大 as a single token with
  // two atoms qualifies too. The unions and parallel readings are excluded because they add
  // numbers up, where an expression narrows them.
  return {
    attributeAtomTerms: atoms,
    attributeOperatorTerms: operators,
    groupedAttributeIntersectionSyntax: isOpenSelection(written) && intersectsTwoFamilies(ordered, atoms, operators),
    explicitTailAttributeUnion,
    explicitHeadAttributeUnion,
    attributeExpressionRequested:
      (atoms.length > 1 || attributes.length > 1) &&
      !packageRequested &&
      !written.hasResolvedSides &&
      !explicitTailAttributeUnion &&
      !explicitHeadAttributeUnion &&
      !mixed.parallelSelectionSyntax &&
      !mixed.explicitParallelSetUnionSyntax,
    attributeExpressionScopeConflict: packageRequested && tokenIndex(ordered).ofKind('属性').length > 1,
  }
}

/** The atoms on both sides of the only operator, where it intersects and none is left out. */
export function sidesOfIntersection(
  atoms: CanonicalEvidenceTerms,
  operators: CanonicalEvidenceTerms,
): { readonly left: CanonicalEvidenceTerms; readonly right: CanonicalEvidenceTerms } | undefined {
  // Without an operator the second test fails as well, since undefined is not intersection.
  const [operator, secondOperator] = operators
  if (secondOperator || operator?.canonicalValue !== 'intersection') return undefined

  // toSorted makes a copy, so the caller's list keeps its order while both sides come out as they
  // were written.
  const written = atoms.toSorted(byPlace)
  const left = written.filter(({ sourceRange }) => sourceRange.end <= operator.sourceRange.start)
  const right = written.filter(({ sourceRange }) => sourceRange.start >= operator.sourceRange.end)
  // An atom that overlaps the operator lands on neither side and leaves the sum short. 红波绿波的1头2头
  // has 2 + 2 = 4 atoms and is whole.
  const isWhole = left.length > 0 && right.length > 0 && left.length + right.length === atoms.length
  return isWhole ? { left, right } : undefined
}

/** 红波绿波的1头2头 */
function intersectsTwoFamilies(
  ordered: Tokens,
  atoms: CanonicalEvidenceTerms,
  operators: CanonicalEvidenceTerms,
): boolean {
  // Two atoms need no grouping; resolveExpression intersects 红波的大数 directly.
  const sides = atoms.length >= 3 ? sidesOfIntersection(atoms, operators) : undefined
  if (!sides) return false

  const [leftFamily, ...otherLeft] = attributeFamilies(sides.left)
  const [rightFamily, ...otherRight] = attributeFamilies(sides.right)
  // Each side must have exactly one family and the two must differ. Mixed families within a side
  // would leave it open whether its members add up or narrow each other.
  if (!leftFamily || !rightFamily || leftFamily === rightFamily || otherLeft.length + otherRight.length > 0)
    return false
  // Heads or tails on one side are enough. For other families the operator must be written as one
  // of these words, and the pattern covers the whole trimmed token, so a longer word that merely
  // contains 的 does not count.
  return (
    [leftFamily, rightFamily].some((family) => family === 'number-head' || family === 'number-tail') ||
    operators.some(({ sourceTokenIds }) =>
      namedTokens(ordered, sourceTokenIds).some(({ raw }) => /^(?:[的和与且∩]|交叉)$/.test(raw.trim())),
    )
  )
}

/**
 * Atoms that the registry cannot resolve are dropped, so they add no family, and a side with none
 * resolved yields an empty set, which intersectsTwoFamilies refuses.
 */
function attributeFamilies(atoms: CanonicalEvidenceTerms) {
  const resolved = atoms.map(({ canonicalValue }) => resolveAttributeFromRegistry(canonicalValue))
  return new Set(resolved.flatMap((attribute) => (attribute.ok ? [attribute.attributeFamily] : [])))
}

/**
 * The attributes are filtered from the selections, so equal lengths mean that there is nothing
 * else among them.
 */
const isAttributeList = ({ attributes, selections }: WrittenSelections): boolean =>
  attributes.length >= 2 && attributes.length === selections.length

/** 1.3.5尾, 1尾3尾5尾: no number has two tails, so that those of each are played. */
const isTailUnion = (written: PricedSelections): boolean =>
  isOpenSelection(written) &&
  isAttributeList(written) &&
  written.attributes.every(isTailAttribute) &&
  (written.inferredTailUnion ||
    written.attributes.every((tail) => hasKnowledge(tail, 'structure.compact-multiple-tails')) ||
    isSeparatedList(written) ||
    written.parallelOperators.some(({ sourceTokenIds }) =>
      namedTokens(written.ordered, sourceTokenIds).some(({ raw }) => raw === '尾数' || raw === '尾'),
    ))

/** 1头2头, 红单 绿双, 单双, 1头单 2头单 */
function isHeadUnion(written: WrittenSelections): boolean {
  if (!isOpenSelection(written) || !isAttributeList(written)) return false

  const values = written.attributes.map(({ normalized }) => normalized)
  const areAll = (form: RegExp): boolean => values.every((value) => form.test(value))
  // The last character is the property: 1头单 2头单 leaves one in the set, while 1头单 2头大 leaves two
  // and is not read this way.
  const isOfOneProperty = areAll(/^[0-4]头[大小单双]$/) && new Set(values.map((value) => value.at(-1))).size === 1
  // Plain heads and a pair of opposites pass whatever the separator check would say. The compound
  // forms also need a plain list, so that a joining word between 红单 and 绿双 is not passed over.
  return (
    areAll(/^[0-4]头$/) ||
    isPairOfOpposites(written.attributes) ||
    ((isOfOneProperty || areAll(/^(?:[红绿蓝][大小单双]|[大小单双][单双])$/)) && isSeparatedList(written))
  )
}

/** 单双 and 大小 as one word. */
function isPairOfOpposites([first, second, ...others]: Tokens): boolean {
  // The two must touch, so 单 双 with a blank between them is not such a pair.
  if (!first || !second || others.length > 0 || first.end !== second.start) return false
  // The key is what was written, but the test is on the normalized values: 单 and 双 give the key 单双
  // and must normalize to 单数 and 双数. Without an entry the test yields undefined and the pair is
  // refused.
  const form = OPPOSITES.get(first.raw + second.raw)
  return [first, second].every(({ normalized }) => form?.test(normalized))
}

/**
 * The order within a key counts, so 双单 finds no entry. The patterns have no global flag and thus
 * keep no position from one test to the next.
 */
const OPPOSITES: ReadonlyMap<string, RegExp> = new Map([
  ['单双', /^[单双]数$/],
  ['大小', /^[大小]数$/],
])

/** Only blanks and list marks stand between the attributes. */
const isSeparatedList = ({ ordered, attributes }: WrittenSelections): boolean =>
  everyPair(attributes, (left, right) =>
    everyWithin(ordered, { start: left.end, end: right.start }, ({ raw }) => /^[\s.。,，、/\\-]*$/.test(raw)),
  )
