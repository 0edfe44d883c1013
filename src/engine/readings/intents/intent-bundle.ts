import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { CapabilityId, GameplayCapability, SelectionKind } from '../../gameplay/capability-rules'
import type { GroupingKind, PricingBasis, PricingTarget } from '../../gameplay/pricing-contracts'
import { mapped } from '../../language/lists'
import type { SourceRange } from '../../language/source-text'
import type { AttributeAuthorityRef } from '../../numbers/attribute-registry'
import type { SemanticBankerDragGroup } from '../../terms/banker-drag-facts'
import type { SemanticBankerDragSide } from '../../terms/banker-drag-shapes'
import type { SemanticSelectionPool } from '../../terms/pool-combinations'
import type { SemanticIntersectionOperand, SemanticSelectionSource } from '../../terms/selection-operands'
import { eachOnce, joined } from './lists-and-records'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_INTENT_SCHEMA_VERSION = 'semantic-intent-v5'

/** "unresolved": something is missing; "ambiguous": too much is there; "unsupported": recognised but refused. */
export type IntentState = 'resolved' | 'unresolved' | 'ambiguous' | 'unsupported'

/** One decided slot. The value may stand even where the slot is not resolved. */
interface SemanticIntentValue<Value extends string | number = string> {
  readonly state: IntentState
  readonly value?: Value
  readonly alternatives?: readonly SemanticIntentAlternative[]
  readonly reasonCodes: readonly string[]
}

interface SemanticIntentAlternative {
  readonly value: string
  readonly reasonCode: string
  readonly evidenceTokenIds: readonly string[]
}

/** What an intent rests on. */
export interface SemanticEvidenceRef {
  readonly tokenIds: readonly string[]
  readonly scopeIds: readonly string[]
  /** One for each token, in the same order. */
  readonly sourceRanges: readonly SourceRange[]
}

/** A value that no word states but the structure proves. */
interface SemanticRoleHypothesis {
  readonly role: 'gameplay' | 'region' | 'grouping'
  readonly canonicalValue: string
  readonly confidence: 'structurally-unique'
  readonly evidenceTokenIds: readonly string[]
  readonly requiresReview: false
}

/** The stretch that a bundle speaks of: one clause. */
export interface SemanticIntentScope {
  readonly id: string
  readonly sourceText: string
  readonly sourceStart: number
  readonly sourceEnd: number
  readonly evidenceTokenIds: readonly string[]
  readonly complete: boolean
}

interface IntentMembers {
  readonly intentId: string
  readonly state: IntentState
  readonly evidence: SemanticEvidenceRef
  readonly reasonCodes: readonly string[]
  /** Also names of registry look-ups that gave a selection its numbers. */
  readonly knowledgeIds?: readonly string[]
}

export type CommandAction = 'cancel-order' | 'query' | 'plan' | 'place-order'

export interface SemanticCommandIntent extends IntentMembers {
  readonly kind: 'command'
  readonly action: SemanticIntentValue<CommandAction>
  readonly target: SemanticIntentValue<'current-scope'>
  readonly mayMutateFormalLedger: false
}

export interface SemanticRegionIntent extends IntentMembers {
  readonly kind: 'region'
  readonly region: SemanticIntentValue
  readonly appliesToScopeIds: readonly string[]
  readonly roleHypothesis?: SemanticRoleHypothesis
}

/** What a play needs before it may be read from a message. */
export type GameplayEvidenceNeed =
  | 'explicit-gameplay-term'
  | 'inherited-gameplay-scope'
  | 'structural-five-choose-four'
  | 'package-prefix'
  | 'package-attribute'
  | 'per-selection-pricing-marker'
  | 'attribute-authority'
  | 'linked-choose-count'
  | 'capability-selection-compatible'
  | 'capability-grouping-compatible'
  | 'capability-pricing-compatible'

/** One play that was considered. */
export interface SemanticGameplayCandidateDiagnostic {
  readonly gameplay: string
  readonly capabilityId?: CapabilityId
  readonly capabilitySupport?: GameplayCapability['support']
  readonly requiredEvidence: readonly GameplayEvidenceNeed[]
  readonly missingEvidence: readonly GameplayEvidenceNeed[]
  readonly evidenceTokenIds: readonly string[]
  /** It may come from a heading. */
  readonly contextInheritanceAllowed: boolean
  readonly candidateBlockedBy: readonly string[]
}

export interface SemanticGameplayIntent extends IntentMembers {
  readonly kind: 'gameplay'
  readonly gameplay: SemanticIntentValue
  readonly evidenceMode:
    | 'explicit'
    | 'inherited'
    | 'canonicalized'
    | 'structurally-inferred'
    | 'unresolved-from-content'
  readonly capability?: GameplayCapability
  readonly candidateDiagnostics: readonly SemanticGameplayCandidateDiagnostic[]
  readonly candidateBlockedBy: readonly string[]
  readonly roleHypothesis?: SemanticRoleHypothesis
}

export interface SemanticSelectionItem {
  /** A number 01 to 49, a zodiac sign, a tail 0 to 9 or an attribute. */
  readonly normalizedValue: string
  readonly sourceTokenIds: readonly string[]
}

export interface SemanticSelectionIntent extends IntentMembers {
  readonly kind: 'selection'
  readonly selectionKind: SemanticIntentValue<SelectionKind>
  readonly items: readonly SemanticSelectionItem[]
  readonly derivation?: SemanticSelectionDerivation
  readonly diagnosticCapabilityRefs?: readonly string[]
  readonly duplicatePolicy: 'deduplicate' | 'reject' | 'preserve'
}

/** How a selection was expanded or structured. */
export type SemanticSelectionDerivation =
  | {
      readonly kind: 'attribute-expansion'
      readonly canonicalAttribute: string
      readonly sourceTokenIds: readonly string[]
      readonly authorityRef: AttributeAuthorityRef
      readonly expandedValues: readonly string[]
      readonly pricingTarget: 'expanded-selection'
      readonly explicitPerNumberPricing: boolean
    }
  | {
      readonly kind: 'attribute-expression'
      readonly operator: 'intersection'
      readonly operands: readonly SemanticIntersectionOperand[]
      readonly sourceTokenIds: readonly string[]
      readonly canonicalTermIds: readonly string[]
      readonly operatorCanonicalTermIds: readonly string[]
      readonly authorityRefs: readonly AttributeAuthorityRef[]
      readonly resolvedValues: readonly string[]
      readonly pricingTarget: 'expanded-selection'
    }
  | {
      readonly kind: 'package-attribute-reference'
      readonly sourceAttribute: string
      /** 红 for a package of 红波, else the attribute itself. */
      readonly packageSelection: string
      readonly sourceTokenIds: readonly string[]
      readonly authorityRefs: readonly AttributeAuthorityRef[]
      readonly pricingTarget: 'order'
    }
  | {
      readonly kind: 'tail-selection'
      readonly tailMode: TailMode
      readonly chooseCount: number
      readonly sourceTokenIds: readonly string[]
      readonly pricingTarget: 'order' | 'generated-combinations' | 'source-groups'
    }
  | {
      readonly kind: 'authority-banker-drag-expansion'
      readonly banker: SemanticBankerDragSide
      readonly drag: SemanticBankerDragSide
      readonly sourceTokenIds: readonly string[]
      readonly pricingTarget: 'generated-combinations'
    }
  | {
      readonly kind: 'mixed-banker-drag-expansion'
      readonly banker: { readonly sourceNumbers: readonly string[]; readonly sourceTokenIds: readonly string[] }
      /** Its numbers without those of the banker. */
      readonly drag: SemanticZodiacSide<'drag'>
      readonly sourceTokenIds: readonly string[]
      readonly pricingTarget: 'generated-combinations'
    }
  | {
      readonly kind: 'zodiac-banker-drag-expansion'
      readonly banker: SemanticZodiacSide<'banker'>
      readonly drag: SemanticZodiacSide<'drag'>
      readonly sourceTokenIds: readonly string[]
      readonly pricingTarget: 'generated-combinations'
    }
  | {
      readonly kind: 'parallel-selection-expansion'
      readonly operator: 'parallel-union' | 'inclusive-range' | 'intersection'
      readonly operatorCanonicalTermIds: readonly string[]
      readonly sourceTokenIds: readonly string[]
      readonly sources: readonly SemanticSelectionSource[]
      readonly expandedValues: readonly string[]
      readonly pricingTarget: 'expanded-selection'
    }
  | {
      readonly kind: 'zodiac-expansion'
      readonly sourceZodiacs: readonly string[]
      readonly sourceTokenIds: readonly string[]
      readonly authorityRef: AttributeAuthorityRef
      readonly expandedValues: readonly string[]
      readonly pricingTarget: 'expanded-selection'
    }

export type TailMode = 'ping-tail' | 'linked-tail-system' | 'linked-tail-fixed'

interface SemanticZodiacSide<Role extends 'banker' | 'drag'> {
  readonly role: Role
  readonly sourceZodiacs: readonly string[]
  readonly sourceTokenIds: readonly string[]
  readonly authorityRef: AttributeAuthorityRef
  readonly expandedValues: readonly string[]
}

export interface SemanticGroupingIntent extends IntentMembers {
  readonly kind: 'grouping'
  readonly groupingKind: SemanticIntentValue<GroupingKind>
  readonly parentGroupId?: string
  readonly groups: readonly SemanticIntentGroup[]
  readonly bankerDragGroup?: SemanticBankerDragGroup
  /** Ordered pools, as the solver decided them. */
  readonly selectionPools?: readonly SemanticSelectionPool[]
  readonly chooseCount?: number
  /** 共10组. */
  readonly declaredGroupCount?: number
  readonly roleHypothesis?: SemanticRoleHypothesis
  readonly diagnosticCapabilityRefs?: readonly string[]
}

export interface SemanticIntentGroup {
  readonly groupId: string
  readonly selectionTokenIds: readonly string[]
  readonly boundaryKind: 'scope' | 'separator' | 'line-break' | 'parentheses' | 'brackets'
  readonly sourceRange: SourceRange
  /** Only on groups of a fixed size. */
  readonly parentGroupId?: string
}

export interface SemanticPricingIntent extends IntentMembers {
  readonly kind: 'pricing'
  readonly amount: SemanticIntentValue<number>
  readonly unit?: string
  readonly basis: SemanticIntentValue<PricingBasis>
  readonly target?: PricingTarget
  readonly relationKind?: 'controlled-per-number' | 'explicit-per-number'
  readonly scope: SemanticPricingScope
  readonly diagnosticCapabilityRefs?: readonly string[]
  readonly appliesToGroupingIntentIds: readonly string[]
  readonly appliesToGroupIds?: readonly string[]
}

export interface SemanticPricingScope {
  readonly kind: 'intent-bundle' | 'local-clause' | 'shared-parent'
  readonly scopeIds: readonly string[]
  readonly clauseIds: readonly string[]
  readonly parentScopeId?: string
  readonly pricingBindingIds: readonly string[]
  readonly sourceRole?: 'canonical-pricing-marker' | 'contextual-terminal-amount' | 'shared-parent-suffix'
}

export type SemanticIntent =
  | SemanticCommandIntent
  | SemanticRegionIntent
  | SemanticGameplayIntent
  | SemanticSelectionIntent
  | SemanticGroupingIntent
  | SemanticPricingIntent

interface SemanticIntentIssue {
  readonly code: string
  readonly intentIds: readonly string[]
  readonly knowledgeIds: readonly string[]
  readonly reviewRequired: true
}

type IntentCompleteness = 'complete' | 'incomplete' | 'ambiguous' | 'unsupported'

/** What a bundle says about its intents as a whole. */
interface IntentVerdict {
  readonly completeness: IntentCompleteness
  /** One for each reason code. */
  readonly issues: readonly SemanticIntentIssue[]
  readonly projection: { readonly candidateEligible: false; readonly blockedBy: readonly string[] }
}

/** What the evidence of one scope asks for. */
export interface SemanticIntentBundle extends IntentVerdict {
  readonly schemaVersion: typeof SEMANTIC_INTENT_SCHEMA_VERSION
  readonly bundleId: string
  readonly scopeIds: readonly string[]
  readonly command: SemanticCommandIntent
  /** One for each scope. */
  readonly regions: readonly SemanticRegionIntent[]
  // Of the following exactly one each.
  readonly gameplays: readonly SemanticGameplayIntent[]
  readonly selections: readonly SemanticSelectionIntent[]
  readonly groupings: readonly SemanticGroupingIntent[]
  readonly pricings: readonly SemanticPricingIntent[]
}

/** An empty list of alternatives is written, a missing one is not. */
export function value<Value extends string | number>(
  state: IntentState,
  decided?: NoInfer<Value>,
  reasonCodes: readonly string[] = [],
): SemanticIntentValue<Value> {
  return decided === undefined ? { state, reasonCodes } : { state, value: decided, reasonCodes }
}

export const evidenceRef = (
  tokens: readonly SemanticEvidence[],
  scopes: readonly SemanticIntentScope[],
): SemanticEvidenceRef =>
  new EvidenceRef(
    tokens.map((token) => token.id),
    scopes.map((scope) => scope.id),
    () => tokens,
  )

/** Each clause has a dozen of them, and hardly anybody asks where their tokens stand. */
export class EvidenceRef implements SemanticEvidenceRef {
  readonly tokenIds: readonly string[]
  readonly scopeIds: readonly string[]
  readonly #tokens: () => readonly SemanticEvidence[]

  constructor(tokenIds: readonly string[], scopeIds: readonly string[], tokens: () => readonly SemanticEvidence[]) {
    this.tokenIds = tokenIds
    this.scopeIds = scopeIds
    this.#tokens = tokens
  }

  get sourceRanges(): readonly SourceRange[] {
    return this.#tokens().map(({ start, end }) => ({ start, end }))
  }
}

export const roleHypothesis = (
  role: SemanticRoleHypothesis['role'],
  canonicalValue: string,
  evidenceTokenIds: readonly string[],
): SemanticRoleHypothesis => ({
  role,
  canonicalValue,
  confidence: 'structurally-unique',
  evidenceTokenIds: eachOnce(evidenceTokenIds),
  requiresReview: false,
})

/** All ids in the order in which they are first named; places without an id are passed over. */
export function uniqueKnowledgeIds(...lists: readonly (readonly (string | undefined)[])[]): readonly string[] {
  const ids: string[] = []
  // The ontology is small, so the list stays short however many name it.
  for (const list of lists) for (const id of list) if (id !== undefined && !ids.includes(id)) ids.push(id)
  return ids
}

export function tokensInScope(evidence: readonly SemanticEvidence[]): readonly SemanticEvidence[] {
  return evidence
}

/** The verdict on the intents of a bundle, given in its order: command, regions, gameplay, selection, grouping, price. */
export function intentVerdict(intents: readonly SemanticIntent[]): IntentVerdict {
  if (intents.every(({ state, reasonCodes }) => state === 'resolved' && reasonCodes.length === 0)) return NOTHING_OPEN
  const codes = eachOnce(joined(intents, (intent) => intent.reasonCodes))
  return {
    completeness: completeness(mapped(intents, (intent) => intent.state)),
    issues: mapped(codes, (code) => issue(code, intents)),
    projection: { candidateEligible: false, blockedBy: codes },
  }
}

const NOTHING_OPEN: IntentVerdict = {
  completeness: 'complete',
  issues: [],
  projection: { candidateEligible: false, blockedBy: [] },
}

function completeness(states: readonly IntentState[]): IntentCompleteness {
  if (states.includes('ambiguous')) return 'ambiguous'
  if (states.includes('unsupported')) return 'unsupported'
  return 'incomplete'
}

function issue(code: string, intents: readonly SemanticIntent[]): SemanticIntentIssue {
  const concerned = intents.filter((intent) => intent.reasonCodes.includes(code))
  return {
    code,
    intentIds: mapped(concerned, (intent) => intent.intentId),
    knowledgeIds: uniqueKnowledgeIds(...mapped(concerned, (intent) => intent.knowledgeIds ?? [])),
    reviewRequired: true,
  }
}
