import { hasKnowledge, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import { hasSemanticExplicitPerNumberPricingRelation } from '../../evidence/roles/per-number-pricing'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import {
  type AttributeIntersectionResolution,
  type AttributeRefusal,
  resolveAttributeFromRegistry,
  resolveAttributeIntersectionFromRegistry,
  resolveGroupedAttributeIntersectionFromRegistry,
  resolveZodiacAttributeSelectionFromRegistry,
  resolveZodiacSelectionFromRegistry,
  type SingleAttributeResolution,
  type ZodiacSelectionResolution,
} from '../../numbers/attribute-registry'
import { type CanonicalEvidenceTerms, sourceIdsOf } from '../../terms/canonical-term'
import {
  type AttributeSelectionContext,
  type AttributeSyntax,
  attributeSyntax,
  selectionPrices,
  sidesOfIntersection,
} from './attribute-syntax'

/** An attribute of a union with the numbers that it stands for. */
export interface ResolvedAttributeToken {
  readonly token: SemanticEvidence
  readonly resolution: Pick<SingleAttributeResolution, 'expandedValues'>
}

/** Which attribute readings the written form allows, what each resolves to, and what stands against them. */
export interface SemanticAttributeSelectionFacts extends AttributeSyntax {
  readonly attributeExpressionReasonCodes: readonly string[]
  readonly resolvedAttributeExpression?: AttributeIntersectionResolution
  /** The attribute's numbers, when it is to be expanded and could be. */
  readonly attributeResolution?: SingleAttributeResolution
  /** The members of a zodiac attribute, also a refusal. */
  readonly zodiacPackageResolution?: SingleAttributeResolution | AttributeRefusal
  readonly tailUnionResolution?: readonly ResolvedAttributeToken[]
  readonly resolvedHeadUnion?: readonly ResolvedAttributeToken[]
  readonly zodiacAttributeIntersectionResolution?: ZodiacAttributeIntersection
  /** The one code that blocks the selection, or none. */
  readonly reasonCodes: readonly string[]
}

interface ZodiacAttributeIntersection {
  readonly zodiac: ZodiacSelectionResolution
  readonly attribute: SingleAttributeResolution
  /** The numbers that lie in both. */
  readonly expandedValues: readonly string[]
}

export function resolveSemanticAttributeSelectionFacts(
  ordered: Tokens,
  selectionTokens: Tokens,
  canonicalTerms: CanonicalEvidenceTerms,
  context: AttributeSelectionContext,
): SemanticAttributeSelectionFacts {
  const syntax = attributeSyntax(ordered, selectionTokens, canonicalTerms, context)

  const attributes = selectionTokens.filter(({ kind }) => kind === '属性')
  const lone = attributes.length === 1 ? attributes[0] : undefined
  const numbers = lone && resolveAttributeFromRegistry(lone.normalized)
  const zodiacs = lone && selectionTokens.length === 1 && isZodiacPackage(ordered) ? lone : undefined

  const expression = syntax.attributeExpressionRequested ? resolveExpression(syntax) : { reasonCodes: [] }
  const tailUnion = syntax.explicitTailAttributeUnion ? resolveEach(attributes, syntax.attributeAtomTerms) : undefined
  const headUnion = syntax.explicitHeadAttributeUnion ? resolveEach(attributes, syntax.attributeAtomTerms) : undefined
  const intersection = syntax.zodiacAttributeIntersectionSyntax ? numbersInBoth(selectionTokens) : undefined
  // To spread so many members into a new record takes longer than to work them out.
  const facts = Object.assign(syntax, {
    attributeExpressionReasonCodes: expression.reasonCodes,
    ...(expression.resolution && { resolvedAttributeExpression: expression.resolution }),
    ...(syntax.attributeExpansionRequested && numbers?.ok && { attributeResolution: numbers }),
    ...(zodiacs && { zodiacPackageResolution: resolveZodiacAttributeSelectionFromRegistry(zodiacs.normalized) }),
    ...(tailUnion && { tailUnionResolution: tailUnion }),
    ...(headUnion && { resolvedHeadUnion: headUnion }),
    ...(intersection && { zodiacAttributeIntersectionResolution: intersection }),
  })
  return Object.assign(facts, { reasonCodes: blockingReasons(facts, attributes, ordered, canonicalTerms) })
}

/** A short attribute word that the registry does not place. */
export function hasUnresolvedSemanticAttributeSelection(tokens: Tokens): boolean {
  return tokens.some((token) => token.kind === '噪声' && hasKnowledge(token, 'ontology.attribute.short'))
}

/** What stands against the selection; the first reason found is the one that is reported. */
function blockingReasons(
  facts: Omit<SemanticAttributeSelectionFacts, 'reasonCodes'>,
  attributes: Tokens,
  ordered: Tokens,
  terms: CanonicalEvidenceTerms,
): readonly string[] {
  if (facts.zodiacPackageRequested && hasPriceInsidePackage(ordered, terms)) return ['pricing-basis-conflict']
  // 家禽野兽各肖10: what is priced by the sign is not booked by the number.
  const standsForNumbers = attributes.length > 0 && !facts.zodiacPackageResolution?.ok
  if (standsForNumbers && ordered.some(pricesSigns)) return ['pricing-basis-conflict']
  if (facts.attributeExpressionScopeConflict) return ['attribute-expression-scope-conflict']
  if (facts.ambiguousPackageZodiacSurface) return ['unknown-business-surface']

  const isUnion = facts.explicitHeadAttributeUnion || facts.explicitTailAttributeUnion
  const hasDuplicate = isUnion && new Set(attributes.map(({ normalized }) => normalized)).size < attributes.length
  if (hasDuplicate) return ['duplicate-selection-in-group']

  const isUnavailable = facts.attributeExpansionRequested && !facts.attributeResolution
  return isUnavailable ? ['attribute-expansion-unavailable'] : facts.attributeExpressionReasonCodes
}

const pricesSigns = ({ kind, raw }: SemanticEvidence): boolean => kind === '介词' && /^(?:[各每]肖|肖各)$/u.test(raw)

/** 包家禽每肖10: a package has one price, not one for each sign or number. */
function hasPriceInsidePackage(ordered: Tokens, terms: CanonicalEvidenceTerms): boolean {
  const pricingIds = sourceIdsOf(selectionPrices(terms))
  return ordered.some(
    (token) =>
      token.kind === '介词' &&
      ((token.raw.includes('肖') && pricingIds.has(token.id)) ||
        hasSemanticExplicitPerNumberPricingRelation([token], true)),
  )
}

/** 包家禽, 平特家禽各10, 家禽每肖10: the attribute stands for its signs. */
const isZodiacPackage = (ordered: Tokens): boolean =>
  ordered.some(
    (token) =>
      token.kind === '玩法' &&
      (hasKnowledge(token, 'ontology.gameplay.six-zodiac-attribute-package') ||
        resolveSemanticGameplayCapability(token.normalized)?.family === 'direct-zodiac'),
  )

/** 红波的大数: the numbers that all of the attributes share, or why there are none. */
function resolveExpression({
  attributeAtomTerms: atoms,
  attributeOperatorTerms: operators,
  groupedAttributeIntersectionSyntax,
}: AttributeSyntax): {
  readonly resolution?: AttributeIntersectionResolution
  readonly reasonCodes: readonly string[]
} {
  if (operators.some(({ canonicalValue }) => canonicalValue !== 'intersection')) {
    return { reasonCodes: ['attribute-expression-operator-unsupported'] }
  }
  const sides = groupedAttributeIntersectionSyntax ? sidesOfIntersection(atoms, operators) : undefined
  if (!sides && (atoms.length < 2 || operators.length !== atoms.length - 1)) {
    return { reasonCodes: ['attribute-expression-operator-unresolved'] }
  }
  const resolution = sides
    ? resolveGroupedAttributeIntersectionFromRegistry(valuesOf(sides.left), valuesOf(sides.right))
    : resolveAttributeIntersectionFromRegistry(valuesOf(atoms))
  if (resolution.ok) return { resolution, reasonCodes: [] }
  return {
    reasonCodes: [
      resolution.reason === 'empty-intersection'
        ? 'attribute-expression-empty-intersection'
        : 'attribute-expression-authority-missing',
    ],
  }
}

const valuesOf = (terms: CanonicalEvidenceTerms): readonly string[] => terms.map(({ canonicalValue }) => canonicalValue)

/** Every attribute with its numbers; nothing where one of them has none. 红大 has those that its two parts share. */
function resolveEach(attributes: Tokens, atoms: CanonicalEvidenceTerms): readonly ResolvedAttributeToken[] | undefined {
  const resolved = attributes.flatMap((token) => {
    const whole = resolveAttributeFromRegistry(token.normalized)
    if (whole.ok) return [{ token, resolution: whole }]
    const parts = atoms.filter(({ sourceTokenIds }) => sourceTokenIds.includes(token.id))
    const shared = resolveAttributeIntersectionFromRegistry(valuesOf(parts))
    return shared.ok ? [{ token, resolution: { expandedValues: shared.resolvedValues } }] : []
  })
  return resolved.length === attributes.length ? resolved : undefined
}

/** 鼠牛的单数: the numbers of the signs that are odd. */
function numbersInBoth(selections: Tokens): ZodiacAttributeIntersection | undefined {
  const valuesOfKind = (kind: SemanticEvidence['kind']): readonly string[] =>
    selections.filter((selection) => selection.kind === kind).map(({ normalized }) => normalized)
  const zodiac = resolveZodiacSelectionFromRegistry(valuesOfKind('生肖'))
  const attribute = resolveAttributeFromRegistry(valuesOfKind('属性')[0] ?? '')
  if (!zodiac.ok || !attribute.ok) return undefined

  const expandedValues = zodiac.expandedValues.filter((number) => attribute.expandedValues.includes(number))
  return expandedValues.length > 0 ? { zodiac, attribute, expandedValues } : undefined
}
