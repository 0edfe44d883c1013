import { createEvidenceToken, type SemanticEvidence, withKnowledge } from '../evidence/evidence-token'
import { isTailAttribute } from '../evidence/token-questions'
import { tokensWithin } from '../evidence/token-ranges'
import type { GameplayCapability } from '../gameplay/capability-rules'
import { oncePer } from '../language/once-per'
import type { SourceRange } from '../language/source-text'
import {
  type AttributeRefusal,
  resolveAttributeFromRegistry,
  resolveAttributeIntersectionFromRegistry,
  resolveZodiacSelectionFromRegistry,
  type SingleAttributeResolution,
  type ZodiacSelectionResolution,
} from '../numbers/attribute-registry'
import type { CanonicalEvidenceTerm, CanonicalEvidenceTerms } from './canonical-term'

/** Selections of several kinds that count as one list of numbers. */
export interface SemanticSelectionSourceUnion {
  readonly sources: readonly SemanticSelectionSource[]
  readonly expandedValues: readonly string[]
}

export interface SemanticSelectionSource {
  readonly sourceValues: readonly string[]
  readonly sourceTokenIds: readonly string[]
  readonly expandedValues: readonly string[]
  /** An intersection whose words say more than its attributes and what joins them. */
  readonly isDoubtful?: boolean
}

/** The selections of one clause with all that decides how they are joined. */
export interface JoinedSelections {
  /** The tokens of the clause. */
  readonly ordered: readonly SemanticEvidence[]
  readonly selections: readonly SemanticEvidence[]
  readonly terms: CanonicalEvidenceTerms
  /** What 加 and its like say. */
  readonly operators: CanonicalEvidenceTerms
  readonly explicitGameplay: string | undefined
  readonly capability: GameplayCapability | undefined
  readonly onlyPerSelectionPricing: boolean
  /** The caller has proved a union of numbers, signs and attributes. */
  readonly explicitParallelSetUnionSyntax: boolean
}

/** Whether the selections are written as one union of several kinds, and the union where each of its parts is known. */
export function resolveGenericParallelUnion(joined: JoinedSelections): {
  readonly isRequested: boolean
  readonly union?: SemanticSelectionSourceUnion
} {
  const selections = withWrittenTails(joined)
  const isRequested =
    joined.explicitParallelSetUnionSyntax ||
    isDelimitedAttributeUnion(joined, selections) ||
    isCompactAttributeZodiacUnion(joined, selections)
  if (!isRequested) return { isRequested }

  const operands = parallelOperands(joined, selections)
  const union = operands && unionOfSources(operands.map((operand) => sourceOfOperand(operand, joined.terms)))
  if (!union) return { isRequested }

  // 01加鼠: a number that is told twice is paid twice, where each number is a bet of its own.
  const expandedValues = union.expandedValues
  return { isRequested, union: { ...union, expandedValues } }
}

/** All sources as one list; nothing where one of them is unknown. */
export function unionOfSources(
  sources: readonly (SemanticSelectionSource | undefined)[],
): SemanticSelectionSourceUnion | undefined {
  const known = sources.filter((source) => source !== undefined)
  if (known.length < sources.length) return undefined
  return { sources: known, expandedValues: known.flatMap(({ expandedValues }) => expandedValues) }
}

/** 01, 鼠, 红波: one selection as a source of numbers. */
export function selectionSource(token: SemanticEvidence): SemanticSelectionSource | undefined {
  const source = { sourceValues: [token.normalized], sourceTokenIds: [token.id] }
  if (token.kind === '号码') return { ...source, expandedValues: [token.normalized] }

  const numbers = resolveSelectionNumbers(token)
  return numbers.ok ? { ...source, expandedValues: numbers.expandedValues } : undefined
}

/** The numbers that a sign or an attribute stands for. */
export function resolveSelectionNumbers({
  kind,
  normalized,
}: SemanticEvidence): ZodiacSelectionResolution | SingleAttributeResolution | AttributeRefusal {
  return kind === '生肖' ? resolveZodiacSelectionFromRegistry([normalized]) : resolveAttributeFromRegistry(normalized)
}

/** 特码 and its like: a list in which every number is a bet. */
export function takesPricedNumbers(capability: GameplayCapability | undefined): boolean {
  return (
    capability?.support === 'executable' &&
    capability.family === 'number-single' &&
    capability.grouping.allowedKinds.includes('single-selection-list')
  )
}

const textWithin = (ordered: readonly SemanticEvidence[], range: SourceRange): string =>
  tokensWithin(ordered, range)
    .map(({ raw }) => raw)
    .join('')

/** Whether two neighbours always pass. */
export const everyPair = <Item>(items: readonly Item[], passes: (left: Item, right: Item) => boolean): boolean =>
  items.every((right, place) => {
    const left = items[place - 1]
    return left === undefined || passes(left, right)
  })

export const isSeparatorNoise = ({ raw }: SemanticEvidence): boolean => SEPARATOR_NOISE.test(raw)

const SEPARATOR_NOISE = /^[\s.。,，、/／\\:：;；!！?？…~～#=-]+$/

// Tails

/** 1.2.3尾加5尾: the digits before a tail are tails too. */
function withWrittenTails(joined: JoinedSelections): readonly SemanticEvidence[] {
  const tails = new Set(tailListCandidates(joined).filter(isTailList).flat())
  if (tails.size === 0) return joined.selections
  return joined.selections.map((token) => (tails.has(token) && token.kind === '号码' ? asTail(token) : token))
}

/** The selections on both sides of the only operator, or those as far as the tail that ends its line. */
function tailListCandidates({
  operators,
  selections,
  explicitParallelSetUnionSyntax,
}: JoinedSelections): readonly (readonly SemanticEvidence[])[] {
  const [operator, secondOperator] = operators
  if (operator && !secondOperator) {
    const { start, end } = operator.sourceRange
    return [selections.filter((token) => token.end <= start), selections.filter((token) => token.start >= end)]
  }
  const tail = explicitParallelSetUnionSyntax ? selections.find(isTailAttribute) : undefined
  return tail ? [selections.filter(({ end }) => end <= tail.end)] : []
}

function isTailList(tokens: readonly SemanticEvidence[]): boolean {
  const last = tokens.at(-1)
  return tokens.length >= 2 && last !== undefined && isTailAttribute(last) && tokens.every(mayBeTail)
}

const mayBeTail = (token: SemanticEvidence): boolean =>
  isTailAttribute(token) || (token.kind === '号码' && /^\d$/.test(token.raw))

function asTail(token: SemanticEvidence): SemanticEvidence {
  const tail = createEvidenceToken({ ...token, kind: '属性', normalized: `${Number(token.normalized)}尾` })
  return withKnowledge(tail, 'structure.compact-multiple-tails')
}

// Which lists are unions

/** 01、02、红波各10 */
function isDelimitedAttributeUnion(joined: JoinedSelections, selections: readonly SemanticEvidence[]): boolean {
  const kinds = new Set(selections.map(({ kind }) => kind))
  return (
    isPricedWithoutPlay(joined) &&
    kinds.size === 2 &&
    kinds.has('号码') &&
    kinds.has('属性') &&
    everyPair(selections, (left, right) =>
      /[,，、]/.test(textWithin(joined.ordered, { start: left.end, end: right.start })),
    )
  )
}

/** 红波鼠牛各10 */
function isCompactAttributeZodiacUnion(joined: JoinedSelections, selections: readonly SemanticEvidence[]): boolean {
  const [attribute, ...zodiacs] = selections
  return (
    isPricedWithoutPlay(joined) &&
    attribute?.kind === '属性' &&
    zodiacs.length > 0 &&
    zodiacs.every(({ kind }) => kind === '生肖') &&
    joined.ordered.every((token) => token.kind !== '噪声' || isSeparatorNoise(token))
  )
}

const isPricedWithoutPlay = ({ explicitGameplay, onlyPerSelectionPricing }: JoinedSelections): boolean =>
  !explicitGameplay && onlyPerSelectionPricing

// Operands

/** The parts of a union; attributes that intersect are one. Nothing where two stand together and no word says how. */
function parallelOperands(
  joined: JoinedSelections,
  selections: readonly SemanticEvidence[],
): readonly (readonly SemanticEvidence[])[] | undefined {
  const { terms, operators } = joined
  const isParted = (left: SemanticEvidence, right: SemanticEvidence): boolean => operators.some(isBetween(left, right))

  const operands: SemanticEvidence[][] = []
  for (const token of selections) {
    const operand = operands.at(-1)
    const previous = operand?.at(-1)
    const areTogether = previous?.kind === '属性' && token.kind === '属性' && !isParted(previous, token)
    if (!operand || !areTogether) {
      operands.push([token])
    } else if (intersectionTerms(terms).some(isBetween(previous, token))) {
      // 01、红波大数: an intersection needs a word between it and what stands before.
      const [first] = operand
      const before = operands.at(-2)?.at(-1)
      if (first && before && !isParted(before, first)) return undefined
      operand.push(token)
    } else {
      if (operand.length > 1 || !areSeparateAttributes(joined, previous, token)) return undefined
      operands.push([token])
    }
  }
  return operands
}

/** 红波、绿波: no number is both, so they are two parts of the union. */
function areSeparateAttributes(
  { ordered, terms }: JoinedSelections,
  left: SemanticEvidence,
  right: SemanticEvidence,
): boolean {
  const family = attributeFamily(left)
  if (!family || family !== attributeFamily(right)) return false
  if (attributeOperatorTerms(terms).some(isBetween(left, right))) return false

  const separator = textWithin(ordered, { start: left.end, end: right.start })
  return separator.length === right.start - left.end && /^[\s.。,，、/\\-]*$/.test(separator)
}

export function attributeFamily({ normalized }: SemanticEvidence): string | undefined {
  const resolved = resolveAttributeFromRegistry(normalized)
  return resolved.ok ? resolved.attributeFamily : undefined
}

const isBetween =
  (left: SemanticEvidence, right: SemanticEvidence) =>
  ({ sourceRange }: CanonicalEvidenceTerm): boolean =>
    sourceRange.start >= left.end && sourceRange.end <= right.start

export const attributeOperatorTerms = oncePer((terms: CanonicalEvidenceTerms) =>
  terms.filter(({ concept }) => concept === 'selection.attribute-operator'),
)

const intersectionTerms = oncePer((terms: CanonicalEvidenceTerms) =>
  attributeOperatorTerms(terms).filter(({ canonicalValue }) => canonicalValue === 'intersection'),
)

// Sources

function sourceOfOperand(
  operand: readonly SemanticEvidence[],
  terms: CanonicalEvidenceTerms,
): SemanticSelectionSource | undefined {
  const [first, ...others] = operand
  const last = others.at(-1)
  if (!first || !last) return first && selectionSource(first)

  const sourceValues = operand.map(({ normalized }) => normalized)
  const resolved = resolveAttributeIntersectionFromRegistry(sourceValues)
  if (!resolved.ok) return undefined

  const sourceTokenIds = operand.map(({ id }) => id)
  const joiningTerms = intersectionTerms(terms).filter(isBetween(first, last))
  const isAtomic = (id: string): boolean =>
    terms.some((term) => term.concept === 'selection.attribute-atom' && term.sourceTokenIds.includes(id))
  return {
    sourceValues,
    sourceTokenIds,
    expandedValues: resolved.resolvedValues,
    isDoubtful: joiningTerms.length !== operand.length - 1 || !sourceTokenIds.every(isAtomic),
  }
}
