// Not built yet.

import type { SemanticEvidence } from '../../evidence/evidence-token'
import type {
  AttributeIntersectionResolution,
  AttributeRefusal,
  SingleAttributeResolution,
  ZodiacSelectionResolution,
} from '../../numbers/attribute-registry'
import type { CanonicalEvidenceTerms } from '../../terms/canonical-term'
import { type AttributeSelectionContext, type AttributeSyntax, attributeSyntax } from './attribute-syntax'

/** An attribute of a union with the numbers that it stands for. */
export interface ResolvedAttributeToken {
  readonly token: SemanticEvidence
  readonly resolution: SingleAttributeResolution
}

/** Which attribute readings the written form allows, what each resolves to, and what stands against them. */
export interface SemanticAttributeSelectionFacts extends AttributeSyntax {
  readonly attributeExpressionReasonCodes: readonly string[]
  readonly resolvedAttributeExpression?: AttributeIntersectionResolution
  /** The attribute's numbers, when it is to be expanded and could be. */
  readonly attributeResolution?: SingleAttributeResolution
  /** What the registry says about a lone attribute, also a refusal. */
  readonly attributeDiagnosticResolution?: SingleAttributeResolution | AttributeRefusal
  /** The members of a zodiac attribute, also a refusal. */
  readonly zodiacPackageResolution?: SingleAttributeResolution | AttributeRefusal
  readonly tailUnionResolution?: readonly ResolvedAttributeToken[]
  readonly resolvedHeadUnion?: readonly ResolvedAttributeToken[]
  readonly zodiacAttributeIntersectionResolution?: {
    readonly zodiac: ZodiacSelectionResolution
    readonly attribute: SingleAttributeResolution
    /** The numbers that lie in both. */
    readonly expandedValues: readonly string[]
  }
  /** The one code that blocks the selection, or none. */
  readonly reasonCodes: readonly string[]
}

export function resolveSemanticAttributeSelectionFacts(
  ordered: readonly SemanticEvidence[],
  selectionTokens: readonly SemanticEvidence[],
  canonicalTerms: CanonicalEvidenceTerms,
  context: AttributeSelectionContext,
): SemanticAttributeSelectionFacts {
  return {
    ...attributeSyntax(ordered, selectionTokens, canonicalTerms, context),
    attributeExpressionReasonCodes: [],
    reasonCodes: [],
  }
}

/** A short attribute word that the registry does not place. */
export function hasUnresolvedSemanticAttributeSelection(tokens: readonly SemanticEvidence[]): boolean {
  return tokens.some((token) => token.kind === '噪声' && token.knowledgeIds?.includes('ontology.attribute.short'))
}
