// Not built yet.

import type { SourceRange } from '../../language/source-text'
import { createEvidenceToken, type SemanticEvidence, type SemanticEvidenceCoverage } from '../evidence-token'
import { classifySemanticEvidenceCoverage, UNRESOLVED_BUSINESS_OPERATOR } from './coverage'
import {
  isContextClosedDecorativeNumberPoolBrace,
  isGovernedBankerDragNumberSeparator,
  isGovernedNeutralConnector,
  isRoleFreePunctuationDiagnostic,
} from './coverage-diagnostics'

/** What the role passes found out beside the tokens. */
export interface RoleMarks {
  readonly terminalAmountIds: ReadonlySet<string>
  readonly compactTailSlotIds: ReadonlySet<string>
  readonly unmatchedParentheses: ReadonlySet<number>
  readonly nicknameRanges: readonly SourceRange[]
  readonly surfaceWrapperIds: ReadonlySet<string>
  readonly conflictingWrapperIds: ReadonlySet<string>
}

/** A token in its place; every case is judged on the list as the last pass left it. */
interface PlacedToken {
  readonly token: SemanticEvidence
  readonly index: number
  readonly tokens: readonly SemanticEvidence[]
  readonly sourceText: string
  readonly marks: RoleMarks
}

/** The coverage of a token, or nothing when the case does not hold for it. */
type CoverageCase = (placed: PlacedToken) => SemanticEvidenceCoverage | undefined

// biome-ignore format: one case, one line
const COVERAGE_CASES: readonly CoverageCase[] = [
  pending('conflicting-selection-wrapper', 'unknown-business-surface', ({ token, marks }) => marks.conflictingWrapperIds.has(token.id)),
  approved('local-selection-surface-wrapper', ({ token, marks }) => marks.surfaceWrapperIds.has(token.id)),
  approved('context-closed-decorative-number-pool-brace', ({ token, tokens, sourceText }) => isContextClosedDecorativeNumberPoolBrace(sourceText, token, tokens)),
  approved('governed-banker-drag-separator', ({ token, tokens }) => isGovernedBankerDragNumberSeparator(token, tokens)),
  ({ token }) => (token.coverage?.classification === 'diagnostic-pending' ? token.coverage : undefined),
  nonBusiness('approved-system-prefix', ({ token }) => token.normalized === 'ignored-non-business-prefix'),
  pending('unmatched-group-boundary', 'unknown-business-surface', isUnmatchedGroupBoundary),
  consumed('capability-terminal-amount', ({ token, marks }) => marks.terminalAmountIds.has(token.id)),
  consumed('linked-tail-compact-capability-slot', ({ token, marks }) => marks.compactTailSlotIds.has(token.id)),
  pending('number-out-of-range', 'invalid-number-token', isNumberOutOfRange),
  nonBusiness('nickname-owner-prefix', isInsideNickname),
  pending('unresolved-business-operator', 'unknown-business-surface', isUnresolvedBusinessOperator),
  approved('declared-total-prefix-fragment', isDeclaredTotalPrefixFragment),
  consumed('structural-tail-operand-separator', isStructuralTailOperandSeparator),
  consumed('structural-tail-suffix', isStructuralTailSuffix),
  consumed('structural-head-suffix', isStructuralHeadSuffix),
  consumed('structural-relation-operator', isStructuralRelationOperator),
  consumed('fixed-group-pricing-connector', isFixedGroupPricingConnector),
  consumed('contextual-attribute-fragment', isContextualAttributeFragment),
  consumed('completed-pricing-surface', isCompletedPricingSurface),
  consumed('separated-known-money-unit', isSeparatedKnownMoneyUnit),
  approved('role-free-punctuation-diagnostic', ({ token, tokens, sourceText }) => isRoleFreePunctuationDiagnostic(sourceText, token, tokens)),
  approved('governed-neutral-connector', ({ token, tokens, sourceText }) => isGovernedNeutralConnector(sourceText, token, tokens)),
  ({ token }) => classifySemanticEvidenceCoverage(token),
]

/** Gives every token the coverage of the first case that holds for it. */
export function finalCoverage(
  tokens: readonly SemanticEvidence[],
  sourceText: string,
  marks: RoleMarks,
): readonly SemanticEvidence[] {
  return tokens.map((token, index) => {
    const placed = { token, index, tokens, sourceText, marks }
    for (const coverageCase of COVERAGE_CASES) {
      const coverage = coverageCase(placed)
      if (coverage) return createEvidenceToken({ ...token, coverage })
    }
    return token
  })
}

type Condition = (placed: PlacedToken) => boolean

function consumed(reason: string, holds: Condition): CoverageCase {
  return (placed) => (holds(placed) ? { classification: 'consumed', reason } : undefined)
}

function approved(reason: string, holds: Condition): CoverageCase {
  return (placed) => (holds(placed) ? { classification: 'approved-annotation', reason } : undefined)
}

function nonBusiness(reason: string, holds: Condition): CoverageCase {
  return (placed) => (holds(placed) ? { classification: 'explicit-non-business', reason } : undefined)
}

function pending(
  reason: string,
  reasonCode: NonNullable<SemanticEvidenceCoverage['reasonCode']>,
  holds: Condition,
): CoverageCase {
  return (placed) => (holds(placed) ? { classification: 'diagnostic-pending', reason, reasonCode } : undefined)
}

function isUnresolvedBusinessOperator({ token }: PlacedToken): boolean {
  return token.kind === '噪声' && token.knowledgeIds === undefined && token.raw === UNRESOLVED_BUSINESS_OPERATOR
}

function isUnmatchedGroupBoundary(placed: PlacedToken): boolean {
  return false
}

/** A number above 49 that is neither a price at the end nor the digit of a head or tail. */
function isNumberOutOfRange(placed: PlacedToken): boolean {
  return false
}

function isInsideNickname(placed: PlacedToken): boolean {
  return false
}

/** 共, 总 or 合 right before a total. */
function isDeclaredTotalPrefixFragment(placed: PlacedToken): boolean {
  return false
}

function isStructuralTailOperandSeparator(placed: PlacedToken): boolean {
  return false
}

function isStructuralTailSuffix(placed: PlacedToken): boolean {
  return false
}

function isStructuralHeadSuffix(placed: PlacedToken): boolean {
  return false
}

/** 鼠或牛, 01一02. */
function isStructuralRelationOperator(placed: PlacedToken): boolean {
  return false
}

function isFixedGroupPricingConnector(placed: PlacedToken): boolean {
  return false
}

function isContextualAttributeFragment(placed: PlacedToken): boolean {
  return false
}

/** 各数字10: 字 completes the price word 各数. */
function isCompletedPricingSurface(placed: PlacedToken): boolean {
  return false
}

function isSeparatedKnownMoneyUnit(placed: PlacedToken): boolean {
  return false
}
