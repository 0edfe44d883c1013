import type { GameplayFamily } from '../gameplay/capability-rules'
import { decimalValue } from '../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../gameplay/gameplay-capabilities'
import { mapped } from '../language/lists'
import { oncePer } from '../language/once-per'
import { canBeDrawn } from '../numbers/draw-numbers'
import {
  hasKnowledge,
  hasKnowledgeOf,
  isSelectionToken,
  type SemanticEvidence,
  type SemanticEvidenceCoverage,
  type SemanticEvidenceKind,
  type Tokens,
} from './evidence-token'
import { tokenIndex } from './token-index'

// What every stage asks of a token or a list of them.

export const isNoise = ({ kind }: SemanticEvidence): boolean => kind === '噪声'

export const isNumber = ({ kind }: SemanticEvidence): boolean => kind === '号码'

/** 05, but neither 50 nor 0. */
export const isDrawNumber = ({ kind, normalized }: SemanticEvidence): boolean =>
  kind === '号码' && canBeDrawn(decimalValue(normalized))

export const isAmount = ({ kind }: SemanticEvidence): boolean => kind === '金额'

export const isRegion = ({ kind }: SemanticEvidence): boolean => kind === '彩种'

export const isNumberOrAmount = ({ kind }: SemanticEvidence): boolean => kind === '号码' || kind === '金额'

export const isTailAttribute = ({ kind, normalized }: SemanticEvidence): boolean =>
  kind === '属性' && /^\d尾$/.test(normalized)

/** A play, a selection or an amount. */
export const isOrderPart = (token: SemanticEvidence): boolean =>
  token.kind === '玩法' || token.kind === '金额' || isSelectionToken(token)

export const isPlayOrSelection = (token: SemanticEvidence): boolean => token.kind === '玩法' || isSelectionToken(token)

export const isSelectionOrAmount = (token: SemanticEvidence): boolean =>
  isSelectionToken(token) || token.kind === '金额'

/** 复式 */
export const isSystemMark = (token: SemanticEvidence): boolean => hasKnowledge(token, 'grouping.system-combination')

/** 复式 as a word of its own. */
export const isSystemNoise = (token: SemanticEvidence): boolean =>
  token.kind === '噪声' && hasKnowledge(token, 'grouping.system-combination')

/** Nobody could read it, so its clause stays open. */
export const isPending = (token: { coverage?: SemanticEvidenceCoverage | undefined } | undefined): boolean =>
  token?.coverage?.classification === 'diagnostic-pending'

/** Text that nobody could read. */
export const isUnresolvedNoise = (token: SemanticEvidence): boolean => token.kind === '噪声' && isPending(token)

/** 买, 下 */
export const isPlaceCommand = ({ kind, normalized }: SemanticEvidence): boolean =>
  kind === '命令' && normalized === 'place-order'

/** The - of 01-10. */
export const isPairMarker = (token: SemanticEvidence): boolean =>
  token.kind === '介词' && hasKnowledge(token, 'structure.number-amount-pair')

export const isPerSelectionMarker = (token: SemanticEvidence): boolean =>
  token.kind === '介词' && hasKnowledge(token, 'pricing.per-selection', 'ontology.pricing.per-selection')

/** What kind of play a token names. */
export const familyOf = ({ normalized }: Pick<SemanticEvidence, 'normalized'>): GameplayFamily | undefined =>
  resolveSemanticGameplayCapability(normalized)?.family

export const valuesOf = (tokens: Tokens): readonly string[] => mapped(tokens, ({ normalized }) => normalized)

/** No value stands twice. */
export const areDistinct = (selections: Tokens): boolean =>
  new Set(selections.map(({ normalized }) => normalized)).size === selections.length

/** All but noise and units. */
export const orderParts = oncePer((tokens: Tokens) => tokens.filter(({ kind }) => kind !== '噪声' && kind !== '单位'))

const tellsPrice = (token: SemanticEvidence): boolean =>
  hasKnowledgeOf(token, 'pricing.') || hasKnowledgeOf(token, 'ontology.pricing.')

export const isPriceMarker = (token: SemanticEvidence): boolean => token.kind === '介词' && tellsPrice(token)

export const isPriceWord = (token: SemanticEvidence): boolean => token.kind === '介词' || tellsPrice(token)

export const isPositiveAmount = ({ kind, normalized }: SemanticEvidence): boolean =>
  kind === '金额' && decimalValue(normalized) > 0

/** A bare number above nothing: it may turn out to be an amount. */
export function isTerminalBarePositive({ kind, normalized }: SemanticEvidence): boolean {
  return (kind === '号码' || kind === '噪声') && decimalValue(normalized) > 0
}

export const isBlank = ({ raw }: SemanticEvidence): boolean => raw.trim() === ''

export const isBlankNoise = (token: SemanticEvidence): boolean => token.kind === '噪声' && token.raw.trim() === ''

export const isNoiseOrUnit = ({ kind }: SemanticEvidence): boolean => kind === '噪声' || kind === '单位'

export const visibleTokens = oncePer((tokens: Tokens) => tokens.filter((token) => !isBlankNoise(token)))

/** 三中三01.02.03，10号: a number that is called one is no price. */
export const hasNumberLabel = (tokens: Tokens, { end }: SemanticEvidence): boolean =>
  tokenIndex(tokens)
    .startingAt(end)
    .some((token) => hasKnowledge(token, 'ontology.selection.number-label'))

/** Whether something is proved or guessed about what the token does. */
export const hasRole = ({ roleHypothesis, roleCandidates }: SemanticEvidence): boolean =>
  roleHypothesis !== undefined || roleCandidates !== undefined

/** Found between a selection and an amount, the token may say that each selection has the price. */
export const mayPriceEach = ({ roleCandidates }: SemanticEvidence): boolean =>
  roleCandidates?.some(({ role }) => role === 'pricing-basis') ?? false

/** Does this word of relation tell what a price is for? */
export const isPricingMarker = (token: SemanticEvidence): boolean =>
  token.kind === '介词' &&
  (token.roleHypothesis?.role === 'pricing-basis' ||
    mayPriceEach(token) ||
    (token.knowledgeIds ?? []).some((id) => id.includes('pricing')))

/** The names that plays use for what they take. */
export type RelationSelectionKind = 'number' | 'zodiac' | 'tail' | 'number-attribute'

export const relationSelectionKind = ({ kind }: Pick<SemanticEvidence, 'kind'>): RelationSelectionKind | undefined =>
  SELECTION_KINDS_OF_PLAYS.get(kind)

const SELECTION_KINDS_OF_PLAYS: ReadonlyMap<SemanticEvidenceKind, RelationSelectionKind> = new Map([
  ['号码', 'number'],
  ['生肖', 'zodiac'],
  ['尾数', 'tail'],
  ['属性', 'number-attribute'],
])

/** 四肖中特, 二中特: neither 四连肖 nor 特码, but a play that is not registered. */
export const isPlayOfItsOwn = (left: SemanticEvidence | undefined, right: SemanticEvidence | undefined): boolean =>
  right?.raw === '特' && left?.end === right.start && left.raw.endsWith('中')
