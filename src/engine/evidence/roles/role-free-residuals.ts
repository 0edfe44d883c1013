import { findSemanticBusinessLanguageTerms } from '../../language/language-ontology'
import { LatePattern } from '../../language/late-pattern'
import { oncePer } from '../../language/once-per'
import {
  hasSemanticPotentialOpaqueBusinessRole,
  hasUnresolvedSemanticResidualBusinessRole,
} from '../../language/residual-business-roles'
import {
  DECORATION,
  INLINE_SPACE,
  LINE_BREAK_CHARACTER,
  RESERVED_BUSINESS_SYMBOL,
  SENTENCE_MARK,
  type SourceRange,
} from '../../language/source-text'
import {
  createEvidenceToken,
  hasKnowledge,
  hasKnowledgeOf,
  isSelectionToken,
  type SemanticEvidence,
  type Tokens,
} from '../evidence-token'
import { tokenIndex } from '../token-index'
import { hasRole } from '../token-questions'
import { lastBeforeEach } from '../token-ranges'

/** What the roles read of a canonical term. */
export interface CanonicalTermSource {
  readonly concept: string
  readonly sourceTokenIds: readonly string[]
  readonly sourceRange: SourceRange
}

/** Neighbours worked out beforehand; what is missing here does not exist. */
interface SemanticResidualAdjacency {
  readonly before?: SemanticEvidence | undefined
  readonly after?: SemanticEvidence | undefined
  readonly previousBusiness?: SemanticEvidence | undefined
  readonly nextBusiness?: SemanticEvidence | undefined
}

/** A leftover and what stands around it. */
interface Residual extends SemanticResidualAdjacency {
  readonly token: SemanticEvidence
  readonly evidence: Tokens
  readonly isNumeric: boolean
}

/** Every further ground on which a leftover may mean business. One is enough to refuse it. */
const BUSINESS_GROUNDS: readonly ((residual: Residual) => boolean)[] = [
  isNumberWithoutLatinCode,
  isNumberBehindSelection,
  isWordBetweenAttributeAndPrice,
  isRadicalBetweenZodiacs,
  isMentionedName,
  touchesNumberOrPrice,
  mayMeanBusinessHere,
  isUnresolvedBusinessWord,
  splitsNumber,
]

/** Can this leftover carry no business meaning at all? */
export function isSemanticRoleFreeOpaqueResidual(
  token: SemanticEvidence | undefined,
  evidence: Tokens,
  adjacency?: SemanticResidualAdjacency,
): boolean {
  return (
    token !== undefined &&
    isPlainText(token) &&
    hasNoGround(token, evidence, adjacency ?? neighboursInList(token, evidence))
  )
}

function hasNoGround(
  token: SemanticEvidence,
  evidence: Tokens,
  { before, after, previousBusiness, nextBusiness }: SemanticResidualAdjacency,
): boolean {
  const isNumeric = holdsNumeral(token)
  const residual: Residual = { token, evidence, isNumeric, before, after, previousBusiness, nextBusiness }
  return !BUSINESS_GROUNDS.some((refuses) => refuses(residual))
}

/** The ids of all leftovers without a role; tokens that a term rests on are never among them. */
export function semanticRoleFreeOpaqueResidualIds(
  evidence: Tokens,
  terms: readonly CanonicalTermSource[] = [],
): ReadonlySet<string> {
  const ids = new Set(roleFreeIds(evidence))
  if (ids.size > 0) for (const { sourceTokenIds } of terms) for (const id of sourceTokenIds) ids.delete(id)
  return ids
}

/** Every stage asks it of the same list. */
const roleFreeIds = oncePer((evidence: Tokens): readonly string[] => {
  if (!evidence.some(isPlainText)) return []

  const neighboursAt = neighboursByPlace(evidence)
  return evidence
    .filter((token, place) => isPlainText(token) && hasNoGround(token, evidence, neighboursAt(token, place)))
    .map(({ id }) => id)
})

type AskedBetween = (token: SemanticEvidence, before?: SemanticEvidence, after?: SemanticEvidence) => boolean

/** Might the leftover mean business between these neighbours? */
export const semanticOpaqueResidualHasContextualBusinessRole: AskedBetween = (token, before, after) => {
  return (
    hasSemanticPotentialOpaqueBusinessRole(token.raw, before?.raw, after?.raw, token.knowledgeIds ?? []) ||
    isTailLabelBehind(before, token) ||
    (before?.kind === '属性' && isAttributeDescription(token.raw, after?.raw)) ||
    (before !== undefined &&
      isSelectionToken(before) &&
      (isNarrowing(token.raw) || (after?.kind === '金额' && COUNT_OF_SELECTIONS.test(token.raw))))
  )
}

/** 平特鸡狗猪三个150: for each of the three, or for all? */
const COUNT_OF_SELECTIONS = /^[两二三四五六七八九十]+[个只]$/u

/** 鼠的双: not all numbers of the selection before it. */
const isNarrowing = (surface: string): boolean =>
  surface.startsWith('的') && hasSemanticPotentialOpaqueBusinessRole(surface.slice(1))

/** 5尾: the label makes tails of the selections before it. */
function isTailLabelBehind(before: SemanticEvidence | undefined, { raw }: SemanticEvidence): boolean {
  const [firstCharacter = ''] = raw
  return (
    before !== undefined &&
    ['号码', '尾数', '属性'].includes(before.kind) &&
    findSemanticBusinessLanguageTerms(firstCharacter).some(
      ({ knowledgeId }) => knowledgeId === 'ontology.selection.unresolved-tail-label',
    )
  )
}

/** 红波的号 */
const isAttributeDescription = (surface: string, afterRaw = ''): boolean =>
  /^的\p{L}+$/u.test(surface) && (/^[数号波尾肖]/u.test(afterRaw) || /(?:[数号波尾肖]|属性)$/u.test(surface))

/** Radicals such as ⼦ look like zodiac words. Where a sign could stand, one may be a sign. */
export const isUnresolvedZodiacRadicalBetweenSelections: AskedBetween = (token, before, after) => {
  if (!RADICAL.test(token.raw)) return false
  if (after?.kind === '生肖') return before === undefined || ['生肖', '彩种', '玩法'].includes(before.kind)
  return after?.kind === '介词' && before?.kind === '生肖'
}

const RADICAL = /[\u2E80-\u2FDF]/u

/** Do numerals touch the leftover on both sides? */
export function semanticResidualHasFracturedNumericNeighbors(
  before?: SemanticEvidence,
  after?: SemanticEvidence,
): boolean {
  return /\d$/u.test(before?.raw ?? '') && (after?.kind === '金额' || /^\d/u.test(after?.raw ?? ''))
}

/** A glyph or word at the edge of an order that takes no operand. */
export const isSemanticPeripheralRoleFreeResidual: AskedBetween = (token, before, after) => {
  return (
    token.kind === '噪声' &&
    (token.knowledgeIds ?? []).every((id) => id === 'ontology.boundary.group') &&
    !hasRole(token) &&
    !OPERAND.test(token.raw) &&
    TEXT.test(token.raw) &&
    !semanticOpaqueResidualHasContextualBusinessRole(token, before, after) &&
    !hasUnresolvedSemanticResidualBusinessRole(token.raw, true)
  )
}

/** Is this a bracket that could stand between a selection and its price? */
export function isSemanticSelectionPriceBoundaryCandidate(token: SemanticEvidence): boolean {
  return (
    hasKnowledge(token, 'ontology.boundary.group') &&
    /^[()（）[\]【】]$/u.test(token.raw) &&
    isSemanticPeripheralRoleFreeResidual(token)
  )
}

/** The marks that may tie a price to a selection; 号 may stand before them. */
export function semanticSelectionPriceAttachmentCandidate(token: SemanticEvidence): string | undefined {
  if (token.kind !== '噪声') return undefined
  if (isSemanticPeripheralRoleFreeResidual(token)) return token.raw

  const { classifier = '', wrapper = '' } = CLASSIFIER_AND_WRAPPER.exec(token.raw)?.groups ?? {}
  const isClassifier = findSemanticBusinessLanguageTerms(classifier.trim()).some(
    ({ knowledgeId: id }) => id === 'ontology.selection.number' || id === 'ontology.selection.number-label',
  )
  const areMarks = isSemanticPeripheralRoleFreeResidual(pieceOf(token, classifier.length, token.raw.length))
  return isClassifier && areMarks ? wrapper : undefined
}

/** The classifier ends where nothing but decoration follows; it stays on one line. */
const CLASSIFIER_AND_WRAPPER = new LatePattern(`^(?<classifier>.*(?!${DECORATION}).)(?<wrapper>${DECORATION}+)$`, 'u')

/** One bracket pair around a word that means no business. */
export function semanticDecoratedOpaqueAttachmentCandidate(token: SemanticEvidence): boolean {
  return (
    token.kind === '噪声' &&
    token.knowledgeIds === undefined &&
    !hasRole(token) &&
    WORD_IN_BRACKETS.test(token.raw) &&
    isSemanticRoleFreeOpaqueResidual(pieceOf(token, 1, token.raw.length - 1), [])
  )
}

const WORD_IN_BRACKETS = /^(?=.[^[\]【】()（）]+.$)(?:\[.*\]|【.*】|\(.*\)|（.*）)$/su

/** Part of a leftover as a leftover of its own, of which nothing is known. */
function pieceOf({ id, kind, raw, line, start }: SemanticEvidence, from: number, to: number): SemanticEvidence {
  const piece = raw.slice(from, to)
  return createEvidenceToken({ id, kind, raw: piece, normalized: piece, line, start: start + from, end: start + to })
}

/** The tokens that stand right beside this one, without a gap. */
function touchingTokens(
  token: SemanticEvidence,
  evidence: Tokens,
): Pick<SemanticResidualAdjacency, 'before' | 'after'> {
  const index = tokenIndex(evidence)
  return {
    before: index.endingAt(token.start).findLast((other) => other !== token),
    after: index.startingAt(token.end).find((other) => other !== token),
  }
}

function neighboursInList(token: SemanticEvidence, evidence: Tokens): SemanticResidualAdjacency {
  const business = tokenIndex(businessTokens(evidence))
  return {
    ...touchingTokens(token, evidence),
    previousBusiness: business.before(token.start),
    nextBusiness: business.after(token.end),
  }
}

const isBusiness = ({ kind }: SemanticEvidence): boolean => kind !== '噪声'
const businessTokens = oncePer((evidence: Tokens) => evidence.filter(isBusiness))

/** The neighbours of a token at its place. Business neighbours follow the order of the list. */
function neighboursByPlace(evidence: Tokens): (token: SemanticEvidence, place: number) => SemanticResidualAdjacency {
  const index = tokenIndex(evidence)
  const previousBusiness = lastBeforeEach(evidence, isBusiness)
  const nextBusiness = lastBeforeEach(evidence.toReversed(), isBusiness).toReversed()

  return ({ start, end }, place) => ({
    before: index.endingAt(start).at(-1),
    after: index.startingAt(end)[0],
    previousBusiness: previousBusiness[place],
    nextBusiness: nextBusiness[place],
  })
}

/** A word with a 5 or a sum, told or not: the 一百 of 另外那个一百, the 百五 of 平特猪一 百五, the 五点 of 五点17各10, the 好多 of 平特鸡好多买羊20. */
export const holdsNumeral = ({ kind, raw }: SemanticEvidence): boolean => kind === '噪声' && NUMERAL.test(raw)

const NUMERAL =
  /\p{N}|[一二两三四五六七八九][十百千万]|^(?!万一)[百千万](?:[一二三四五六七八九元块米多来个]|$)|[二三四五六七八九十]号$|^(?:点?[一二三四][一二三四五六七八九]|[一二三四五六七八九]点|好多|几[多十百])$/u

const LETTER = /\p{L}/u
const TEXT = /[\p{L}\p{S}\p{P}]/u
/** Numerals and signs that something is done with. */
const OPERAND = /[\p{N}+=×*÷/\\|\-—–~@&]/u

/** A leftover with text, of which nothing is known and which holds no operator. Only such a one can be free of roles. */
const isPlainText = (token: SemanticEvidence): boolean =>
  token.kind === '噪声' &&
  token.knowledgeIds === undefined &&
  !hasRole(token) &&
  TEXT.test(token.raw) &&
  !RESERVED_BUSINESS_SYMBOL.test(token.raw) &&
  !/%/u.test(token.raw)

/** A code such as A12 is no number of an order. */
function isNumberWithoutLatinCode({ token, isNumeric }: Residual): boolean {
  return isNumeric && !LATIN_CODE.test(token.raw)
}

/** The numeral Ⅻ is of the Latin script too, but no letter. */
const LATIN_CODE = /^(?:(?=\p{L})\p{Script=Latin})+\p{N}+$/u

function isNumberBehindSelection({ isNumeric, previousBusiness }: Residual): boolean {
  return isNumeric && previousBusiness !== undefined && isSelectionToken(previousBusiness)
}

function isWordBetweenAttributeAndPrice({ token, previousBusiness, nextBusiness }: Residual): boolean {
  const isBeforePrice = nextBusiness?.kind === '介词' || FOR_EACH.test(token.raw)
  return previousBusiness?.kind === '属性' && isBeforePrice && LETTER.test(token.raw)
}

/** 红波都100: for each number, or for the colour? */
const FOR_EACH = /^\s*(?:都是?|均|各自|分别|一律)$/u

function isRadicalBetweenZodiacs({ token, before, after }: Residual): boolean {
  return isUnresolvedZodiacRadicalBetweenSelections(token, before, after)
}

/** A word behind @ names somebody, unless another @ follows it. */
function isMentionedName({ token, evidence, before, after }: Residual): boolean {
  if (!LETTER.test(token.raw) || MENTION_FIRST.test(after?.raw ?? '')) return false

  let left = before
  while (left?.kind === '噪声' && MARKS_IN_SENTENCE.test(left.raw)) {
    if (/@/u.test(left.raw)) return true
    left = tokenIndex(evidence).endingAt(left.start).at(-1)
  }
  return false
}

const MENTION_FIRST = new RegExp(`^${INLINE_SPACE}*@`, 'u')
const MARKS_IN_SENTENCE = new RegExp(`^(?:(?!${LINE_BREAK_CHARACTER}|${SENTENCE_MARK})[^\\p{L}\\p{N}])+$`, 'u')

function touchesNumberOrPrice({ isNumeric, before, after, nextBusiness }: Residual): boolean {
  if (!isNumeric) return false
  if (/\p{N}$/u.test(before?.raw ?? '') || /^\p{N}/u.test(after?.raw ?? '')) return true
  return (
    nextBusiness?.kind === '介词' &&
    (hasKnowledgeOf(nextBusiness, 'pricing.') || hasKnowledgeOf(nextBusiness, 'ontology.pricing.'))
  )
}

function mayMeanBusinessHere({ token, before, after }: Residual): boolean {
  return semanticOpaqueResidualHasContextualBusinessRole(token, before, after)
}

function isUnresolvedBusinessWord({ token: { raw }, isNumeric, nextBusiness }: Residual): boolean {
  const takesTarget = isNumeric || raw.includes('只要') || raw === '去'
  const isTarget = nextBusiness !== undefined && (isSelectionToken(nextBusiness) || nextBusiness.kind === '玩法')
  return hasUnresolvedSemanticResidualBusinessRole(raw, takesTarget && isTarget)
}

function splitsNumber({ before, after }: Residual): boolean {
  return semanticResidualHasFracturedNumericNeighbors(before, after)
}
