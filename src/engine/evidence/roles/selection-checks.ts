/*
 * Turns digits into tails where a written 尾 or the play calls for it, and tells why the values of
 * a group cannot stand together. The two projections take a token list and return either that same
 * list or a new one, in the order of the text, with each new token keeping the place of the digits
 * it came from. The check works on plain strings instead and reports reasons rather than throwing,
 * so an empty list of reasons means that the group may stand.
 */
import type { GameplayCapability } from '../../gameplay/capability-rules'
import { decimalValue } from '../../gameplay/exact-amounts'
import { mapped } from '../../language/lists'
import { canBeDrawn } from '../../numbers/draw-numbers'
import { isZodiac } from '../../numbers/zodiac-table'
import { createEvidenceToken, type SemanticEvidence, type Tokens, withKnowledge } from '../evidence-token'
import { isTailAttribute } from '../token-questions'
import { standsAmong } from '../token-ranges'
import type { CanonicalTermSource } from './role-free-residuals'

interface SemanticTailSuffixProjection {
  readonly inferredTailUnion: boolean
  readonly tokens: Tokens
}

export type SemanticCoreSelectionKind = 'number' | 'tail' | 'zodiac'

export type SemanticSelectionGroupReason =
  | 'invalid-number-selection'
  | 'tail-shape-unsupported'
  | 'explicit-zodiac-gameplay-selection-mismatch'
  | 'duplicate-selection-in-group'

/** 1.2.3.5尾 names four tails: the one 尾 counts for every digit before it. */
export function projectSemanticCoreTailSuffixSelections(
  tokens: Tokens,
  terms: readonly CanonicalTermSource[] = [],
): SemanticTailSuffixProjection {
  // The first tail attribute is the suffix. All other tokens must be single digits that end before
  // it or right at its start, so a price or a 12 among them stops the union, and so does a lone
  // 5尾.
  const suffix = tokens.find(isTailAttribute)
  const isUnion =
    suffix !== undefined &&
    tokens.length >= 2 &&
    tokens.every((token) => token === suffix || (isDigitNumber(token) && token.end <= suffix.start)) &&
    !terms.some((term) => partsOperands(term, tokens))
  if (!isUnion) return { inferredTailUnion: false, tokens }

  // Number drops a leading zero, so 07 becomes 7尾, while the raw text stays as written.
  return {
    inferredTailUnion: true,
    tokens: tokens.map((token) =>
      token === suffix
        ? token
        : createEvidenceToken({ ...token, kind: '属性', normalized: `${Number(token.normalized)}尾` }),
    ),
  }
}

/** Under a tail play, numbers and runs of digits are tails. */
export function projectSemanticCapabilityTailSelections(tokens: Tokens, capability?: GameplayCapability): Tokens {
  if (capability?.support !== 'executable') return tokens
  switch (capability.family) {
    case 'linked-tail':
      // Repeats must go before the split, while a doubled token still has one range to compare.
      // Equal digits within a run, as in 55, stay two tails.
      return withoutRepeats(tokens).flatMap((token) => (isDigitRun(token) ? tailOfEachDigit(token) : singleTail(token)))
    case 'ping-tail':
      // A run such as 057 stays whole here; only tokens that are one digit or a tail attribute
      // change.
      return tokens.map(singleTail)
    default:
      return tokens
  }
}

/** Why the values of one group cannot stand; nothing when they may. */
export function validateSemanticCoreSelectionGroup(
  kind: SemanticCoreSelectionKind,
  values: readonly string[],
  uniqueness: 'required' | 'not-applicable',
): readonly SemanticSelectionGroupReason[] {
  const { isValid, refusal } = VALUE_RULES[kind]
  // 05 and 5 are one number.
  const identities = new Set<string | number>(kind === 'zodiac' ? values : mapped(values, numberOf))
  // The refusal comes first and only once, however many values fail. An empty group gives no
  // reasons at all.
  return [
    ...(values.every(isValid) ? [] : [refusal]),
    ...(uniqueness === 'required' && identities.size < values.length ? ['duplicate-selection-in-group' as const] : []),
  ]
}

/** Whether the values may stand in one group. */
export const isGroupOf = (...group: Parameters<typeof validateSemanticCoreSelectionGroup>): boolean =>
  validateSemanticCoreSelectionGroup(...group).length === 0

interface ValueRule {
  readonly isValid: (value: string) => boolean
  readonly refusal: SemanticSelectionGroupReason
}

const VALUE_RULES: Readonly<Record<SemanticCoreSelectionKind, ValueRule>> = {
  number: { isValid: (value) => canBeDrawn(numberOf(value)), refusal: 'invalid-number-selection' },
  tail: { isValid: (value) => /^\d$/.test(String(numberOf(value))), refusal: 'tail-shape-unsupported' },
  zodiac: { isValid: isZodiac, refusal: 'explicit-zodiac-gameplay-selection-mismatch' },
}

const numberOf = (value: string): number => decimalValue(value.trim())

const isDigitNumber = ({ kind, raw }: SemanticEvidence): boolean => kind === '号码' && /^0?\d$/.test(raw)

/** 1.2并3.5尾: what an operator parts are two lists. */
const partsOperands = ({ concept, sourceRange }: CanonicalTermSource, tokens: Tokens): boolean =>
  concept === 'selection.parallel-operator' && standsAmong(sourceRange, tokens)

function withoutRepeats(tokens: Tokens): Tokens {
  const seen = new Set<string>()
  return tokens.filter(({ kind, normalized, start, end }) => {
    // The range is part of the identity: a 5 written in two places is two tokens, and only the
    // same token listed again is dropped.
    const identity = `${kind} ${start} ${end} ${normalized}`
    const isNew = !seen.has(identity)
    seen.add(identity)
    return isNew
  })
}

function singleTail(token: SemanticEvidence): SemanticEvidence {
  if (isTailAttribute(token)) return tailToken(token, token.normalized.charAt(0))
  // The raw text decides, not the normalized value: a 5 normalized to 05 becomes tail 5, but a
  // written 05 stays a number.
  return token.kind === '号码' && /^\d$/.test(token.raw) ? tailToken(token, token.raw) : token
}

const tailToken = (token: SemanticEvidence, digit: string): SemanticEvidence =>
  createEvidenceToken({ ...token, kind: '尾数', normalized: digit })

/**
 * Prices have another kind, so the 10 of 各10 is not split into 1 and 0.
 */
const isDigitRun = ({ kind, raw }: SemanticEvidence): boolean =>
  (kind === '号码' || kind === '噪声') && /^\d{2,10}$/.test(raw)

const tailOfEachDigit = (run: SemanticEvidence): Tokens =>
  Array.from(run.raw, (digit, index) => {
    // Each digit takes up one position, so a run 57 at 1-3 gives 5 at 1-2 and 7 at 2-3. The
    // numbered ids keep the pieces apart.
    const start = run.start + index
    const place = { id: `${run.id}-tail-${index + 1}`, raw: digit, start, end: start + 1 }
    return withKnowledge(tailToken({ ...run, ...place }, digit), 'ontology.selection.tail.capability-slot')
  })
