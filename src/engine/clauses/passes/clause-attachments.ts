import { hasKnowledge, isSelectionToken, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import { semanticSelectionPriceAttachmentCandidate } from '../../evidence/roles/role-free-residuals'
import { tokenIndex } from '../../evidence/token-index'
import { isNoise, relationSelectionKind } from '../../evidence/token-questions'
import { everyWithin } from '../../evidence/token-ranges'
import { semanticBusinessKnowledgeTerms } from '../../language/business-vocabulary'
import { sole } from '../../language/lists'
import { isSemanticNeutralConnectorSurface } from '../../language/neutral-connectors'
import { oncePer } from '../../language/once-per'
import { isBlank, ONLY_DECORATION, rangeAround, type SourceRange } from '../../language/source-text'
import { resolveAttributeFromRegistry } from '../../numbers/attribute-registry'
import { lyingWithin } from '../clause-message'
import {
  amountIdsOf,
  idsOfPrice,
  namedTokens,
  pricesOf,
  type SemanticClause,
  type SemanticClauseScope,
} from '../clause-scope'
import { strongBoundaries } from '../facts/clause-tokens'
import { tokensWithoutNoise } from '../facts/message-facts'
import { fixedGroupSeparatorProfile } from '../facts/separator-profiles'
import type { PrefilteredMessage } from '../prefilter/evidence-prefilter'
import { priceGapOf } from './residual-cores'

/** A message, and the model in which its leftovers look for a place. */
export interface PlacingScene extends PrefilteredMessage {
  readonly model: SemanticClauseScope
}

type AttachmentTest = (token: SemanticEvidence, clause: SemanticClause, scene: PlacingScene) => boolean

/** 老王特码01各10: an unknown word in front of a closed order that it only labels. */
export const isNonCoreLeadingAnnotation: AttachmentTest = (token, clause, scene) => {
  const isUnknownWord =
    token.kind === '噪声' && !token.knowledgeIds?.length && token.coverage?.reason === 'unknown-business-surface'
  if (!isUnknownWord || !isPricedOrder(clause) || /(?:玩法|彩种?)$/.test(token.raw)) return false

  const order = labelledOrders(scene)(clause)
  return mayLabel(token, order, scene) && standsAlone(token, order, scene)
}

interface LabelledOrder {
  readonly clause: SemanticClause
  /** The first that the clause names. */
  readonly gameplay: SemanticEvidence | undefined
  readonly selections: Tokens
  /** Where the first selection, amount, play or price word begins. */
  readonly start: number
  readonly ownIds: ReadonlySet<string>
}

/** One order may have a thousand leftovers around it, so it is looked at once. */
const labelledOrders = oncePer((scene: PlacingScene) =>
  oncePer((clause: SemanticClause): LabelledOrder => {
    const { tokens } = scene.message
    const [gameplay] = namedTokens(tokens, clause.gameplayTokenIds)
      .filter(({ kind }) => kind === '玩法')
      .toSorted((a, b) => a.start - b.start)
    const selections = namedTokens(tokens, clause.selectionTokenIds)
    const frame = namedTokens(tokens, clause.evidenceTokenIds).filter(({ kind }) => kind === '玩法' || kind === '介词')
    const { start } = rangeAround([...selections, ...boundAmounts(clause, scene), ...frame])
    const ownIds = new Set([...clause.boundaryEvidence.tokenIds, ...clause.evidenceTokenIds])
    return { clause, gameplay, selections, start, ownIds }
  }),
)

/** Without a play, a word in front of an order may be one. */
function mayLabel(
  { raw, end }: SemanticEvidence,
  { gameplay, selections, start }: LabelledOrder,
  { message }: PlacingScene,
): boolean {
  if (end > start) return false
  if (gameplay) return true
  if (sole(selections)?.kind === '生肖') return end < start || !(/^[A-Za-z]$/.test(raw) || opensWithPlay(raw))
  return isRoleFreeDecoration(raw) || isRoleFreeDecoration(message.sourceText.slice(end, start))
}

const opensWithPlay = (text: string): boolean => PLAY_WORDS.some((word) => text.startsWith(word))

const PLAY_WORDS = [...semanticBusinessKnowledgeTerms('structure'), ...semanticBusinessKnowledgeTerms('gameplay')]

/** Whether nothing that counts stands around the word, from the order before it to its own. */
function standsAlone(
  token: SemanticEvidence,
  { clause, gameplay, start, ownIds }: LabelledOrder,
  { message, model }: PlacingScene,
): boolean {
  const boundary = tokenIndex(strongBoundaries(message.tokens)).before(token.start)
  const windowStart = model.clauses.reduce((latest, other) => {
    const { end } = other.sourceRange
    return end > latest && end <= token.start && other !== clause && isClosed(other) ? end : latest
  }, boundary?.end ?? 0)

  const isFrameOfPlay = (other: SemanticEvidence): boolean =>
    ownIds.has(other.id) &&
    other.coverage?.reason === 'registered-structural-evidence' &&
    hasKnowledge(other, ...(gameplay?.knowledgeIds ?? []))
  const countsForNothing = (other: SemanticEvidence): boolean =>
    other.coverage?.reason === 'unknown-business-surface' || isAnnotation(other) || isFrameOfPlay(other)
  return everyWithin(
    message.tokens,
    { start: windowStart, end: start },
    (other) => other.kind === '彩种' || (isNoise(other) && countsForNothing(other)),
  )
}

/** 特码01各10谢谢: an unknown word behind a closed order. */
export const isNonCoreTrailingAnnotation: AttachmentTest = (token, clause, scene) => {
  const { raw, start } = token
  if (!isNoise(token) || !isPricedOrder(clause)) return false
  if (token.knowledgeIds?.length || BUSINESS_WORD.test(raw) || resolveAttributeFromRegistry(`0${raw}`).ok) return false
  if (/[%％]/.test(raw) && !isSemanticNeutralConnectorSurface(raw)) return false

  const { own, coreEnd } = pricedCores(scene)(clause)
  if (start < coreEnd) return false

  const declared = readOnlyDeclarationIds(scene.model)
  return everyWithin(
    scene.message.tokens,
    { start: coreEnd, end: start },
    (other) =>
      declared.has(other.id) ||
      isAnnotation(other) ||
      (other.coverage?.classification === 'consumed' && own.has(other)) ||
      ['单位', '彩种', '合计'].includes(other.kind) ||
      isSeparatorNoise(other),
  )
}

/** What a clause owns, and where its last selection, name or price ends. */
const pricedCores = oncePer((scene: PlacingScene) =>
  oncePer((clause: SemanticClause) => {
    const own = new Set(namedTokens(scene.message.tokens, clause.evidenceTokenIds))
    const business = [...own].filter(
      (token) => token.kind === '玩法' || token.kind === '彩种' || isSelectionToken(token),
    )
    return { own, coreEnd: Math.max(rangeAround(business).end, endOfPrices(clause, scene)) }
  }),
)

const BUSINESS_WORD = /[每各一]门|门钱|[每各]组|玩法|彩种|澳门|香港|新澳|老澳/

/** The amount of one of the clause's prices. */
export const isScopeBoundAmount: AttachmentTest = (token, clause, { model }) =>
  amountIdsOf(model, clause).includes(token.id)

/** 01.02号）各10: what wraps or classifies the selections in front of their price. */
export const hasSelectionPriceGapRelation: AttachmentTest = (token, clause, scene) => {
  if (!semanticSelectionPriceAttachmentCandidate(token)) return false
  const gap = selectionPriceGaps(scene)(clause)
  if (!gap || token.start < gap.start || token.end > gap.end) return false

  const { sourceText } = scene.message
  return isBlank(sourceText.slice(gap.start, token.start)) && isBlank(sourceText.slice(token.end, gap.end))
}

const selectionPriceGaps = oncePer(({ message: { tokens }, core: { terms }, model }: PlacingScene) =>
  oncePer((clause: SemanticClause) => priceGapOf({ tokens, terms }, model, clause)),
)

/** 153头各10: there is no 5头, but the heads around it are one closed pool. */
export const isInvalidHeadSiblingOfClosedValidPool: AttachmentTest = (token, clause, scene) => {
  const isInvalidHead =
    hasKnowledge(token, 'ontology.attribute.number-head.invalid') &&
    token.coverage?.reasonCode === 'invalid-number-token'
  if (!isInvalidHead || !isClosed(clause)) return false

  const heads = namedTokens(scene.message.tokens, clause.selectionTokenIds)
  return (
    heads.length > 0 &&
    heads.every(({ kind, normalized }) => kind === '属性' && /^[0-4]头$/.test(normalized)) &&
    token.start >= rangeAround(heads).start &&
    token.end <= rangeAround(boundAmounts(clause, scene)).start
  )
}

/** 01各10撤: a short word behind a priced order that may cancel it. */
export const isTrailingShortControl: AttachmentTest = (token, clause, scene) => {
  if (!hasKnowledge(token, 'ontology.command.trailing-cancel-short') || !isPricedOrder(clause)) return false
  const coreEnd = endOfPrices(clause, scene)
  return (
    coreEnd >= 0 &&
    token.start >= coreEnd &&
    everyWithin(
      scene.message.tokens,
      { start: coreEnd, end: token.start },
      (other) => other.kind === '单位' || isSeparatorNoise(other),
    )
  )
}

/** 01、02各10: a separator between two selections with a price. */
export function isResolvedSelectionTopology(token: SemanticEvidence, { message, model }: PlacingScene): boolean {
  if (!isNoise(token) || !ONLY_DECORATION.test(token.raw) || OPERATOR_OR_BRACKET.test(token.raw)) return false

  const visible = tokenIndex(tokensWithoutNoise(message))
  const left = visible.before(token.start)
  const right = visible.after(token.end)
  const priced = closedSelectionIds(model)
  if (!left || !right || !priced.has(left.id) || !priced.has(right.id)) return false
  return (
    isSemanticNeutralConnectorSurface(token.raw) ||
    fixedGroupSeparatorProfile(token.raw, [token], relationSelectionKind(left)) !== undefined
  )
}

const closedSelectionIds = oncePer(
  ({ clauses }: SemanticClauseScope): ReadonlySet<string> =>
    new Set(clauses.filter(isClosed).flatMap(({ selectionTokenIds }) => selectionTokenIds)),
)

/** Totals that are noted and otherwise ignored. */
export const readOnlyDeclarationIds = oncePer(
  ({ issues }: SemanticClauseScope): ReadonlySet<string> =>
    new Set(
      issues
        .filter(({ code, coreRelationFact }) => code === 'declared-total-ignored' && !coreRelationFact)
        .flatMap(({ evidenceTokenIds }) => evidenceTokenIds),
    ),
)

// What the passes ask of a clause and of what stands around it.

export const isClosed = ({ relationsLinked, pricingBindingIds }: SemanticClause): boolean =>
  relationsLinked && pricingBindingIds.length > 0

const isPricedOrder = (clause: SemanticClause): boolean => isClosed(clause) && clause.selectionTokenIds.length > 0

export const boundAmounts = (clause: SemanticClause, { message, model }: PlacingScene): Tokens =>
  namedTokens(message.tokens, amountIdsOf(model, clause))

/** Behind all amounts and units; before every place when none is known. */
const endOfPrices = (clause: SemanticClause, { message, model }: PlacingScene): number =>
  rangeAround(namedTokens(message.tokens, pricesOf(model, clause).flatMap(idsOfPrice))).end

/** The clauses that are nearest to what stands outside all of them, in the order of the model. */
export function nearestClauses(model: SemanticClauseScope, { start, end }: SourceRange): readonly SemanticClause[] {
  let shortest = Number.POSITIVE_INFINITY
  let nearest: SemanticClause[] = []
  for (const clause of model.clauses) {
    const { sourceRange } = clause
    const distance = Math.min(Math.abs(start - sourceRange.end), Math.abs(end - sourceRange.start))
    if (distance < shortest) nearest = []
    if (distance <= shortest) nearest.push(clause)
    shortest = Math.min(shortest, distance)
  }
  return nearest
}

/** Whether a strong boundary stands between the clause and what lies outside it. */
export function isPartedFrom({ sourceRange }: SemanticClause, { start, end }: SourceRange, tokens: Tokens): boolean {
  const isBefore = end <= sourceRange.start
  const [gapStart, gapEnd] = isBefore ? [end, sourceRange.start] : [sourceRange.end, start]
  return lyingWithin(strongBoundaries(tokens), gapStart, gapEnd).length > 0
}

const isAnnotation = ({ coverage }: SemanticEvidence): boolean =>
  coverage?.classification === 'approved-annotation' || coverage?.classification === 'explicit-non-business'

const isSeparatorNoise = (token: SemanticEvidence): boolean =>
  isNoise(token) && /^[\s,，、。;；.!！?？/／\\]*$/.test(token.raw)

const isRoleFreeDecoration = (text: string): boolean =>
  text !== '' && ONLY_DECORATION.test(text) && !OPERATOR.test(text)

const OPERATOR = /[=＝+＋×✕✖*＊÷<>＜＞]/
const OPERATOR_OR_BRACKET = /[=＝+＋×✕✖*＊÷<>＜＞()（）[\]【】]/
