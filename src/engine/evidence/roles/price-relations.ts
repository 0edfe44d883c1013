import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { resolveSemanticBusinessLanguageTerm } from '../../language/language-ontology'
import type { LanguageOntologyEntry } from '../../language/ontology/ontology-entry'
import { isBlank, LAYOUT_SPACE, PUNCTUATION_OR_SPACE } from '../../language/source-text'
import { HAN_NUMERALS } from '../../numbers/han-numerals'
import {
  CONSUMED,
  createEvidenceToken,
  cutEvidenceToken,
  hasKnowledge,
  isSelectionToken,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
  UNKNOWN_SURFACE,
  withMeaning,
} from '../evidence-token'
import { hasToken, inTextOrder, tokenIndex } from '../token-index'
import { isBlankNoise, isPositiveAmount } from '../token-questions'
import { placeBeyond } from '../token-ranges'
import { MAX_PRICING_BASIS_SURFACE_LENGTH } from './coverage'
import { withRewritten } from './subtotals'

/** 鼠=10=20: an unknown relation between selection and price stays whole, so that the user is asked about it. */
export function preserveUnknownNumericPricingRelations(tokens: Tokens, sourceText: string): Tokens {
  if (!OPENS_RELATION.test(sourceText)) return tokens

  const read: SemanticEvidence[] = []
  const gameplays = new Map<SemanticEvidence, SemanticEvidence>()
  let relation: NumericRelation | undefined

  for (const [place, original] of tokens.entries()) {
    const token = gameplays.get(original) ?? original
    const isInside = relation !== undefined && token.start < relation.end
    const found = !isInside && isUnknownWord(token) ? numericRelation(place, read, tokens, sourceText) : undefined
    relation = found ?? relation

    if (found && !found.isClaimed) {
      if (found.basis) read.push(asPricingPrefix(token, found.start, found.basis, sourceText))
      read.push(asUnresolvedRelation(token, found, sourceText))
      if (found.ping) gameplays.set(found.ping, asUnpricedPing(found.ping))
    } else if (!isInside || relation?.isClaimed) {
      read.push(token)
    }
  }
  return relation ? read : tokens
}

/** 鼠/10: an "=" or "/" that may glue a price is marked; the solver decides. */
export function resolveGovernedExplicitPricingConnectors(tokens: Tokens): Tokens {
  if (!hasToken(tokens, '噪声', isConnector)) return tokens

  const rewritten = new Map<SemanticEvidence, SemanticEvidence>()
  const ordered = inTextOrder(tokens)
  const business = ordered.filter(isBusiness)
  let passed = 0

  for (const [place, token] of ordered.entries()) {
    if (isBusiness(token)) passed += 1
    if (!isConnector(token)) continue

    const [next, afterNext] = business.slice(passed, passed + 2)
    const sides: ConnectorSides = { previous: business[passed - 1], next, afterNext }
    if (!token.raw.includes('=') && !mayPriceBySlash(place, sides, ordered)) continue
    if (mayGluePrice(sides)) rewritten.set(token, asConnectorCandidate(token))
  }
  return withRewritten(tokens, rewritten)
}

// Unknown relations

interface NumericRelation {
  /** Where the relation begins, behind the pricing word at its head. */
  readonly start: number
  readonly end: number
  readonly basis: LanguageOntologyEntry | undefined
  /** 鼠=10=20 平: a play told behind the price. */
  readonly ping: SemanticEvidence | undefined
  /** What follows makes another relation of it, so its tokens stay as they are. */
  readonly isClaimed: boolean
}

const NUMERAL = `(?:\\d+(?:\\.\\d+)?|[${HAN_NUMERALS}亿]+)`
const NUMERIC_RELATION = new RegExp(
  `^(?:${[
    `=\\s*${NUMERAL}(?:\\s*=\\s*${NUMERAL})+`, // =10=20
    `\\p{Script=Latin}+(?:${LAYOUT_SPACE}+\\p{Script=Latin}+)*${LAYOUT_SPACE}*${NUMERAL}`, // each 10, but not the o of 各10o above 05
    `=[-—–]\\s*${NUMERAL}`, // =-10
  ].join('|')})`,
  'u',
)

const OPENS_RELATION = /[=\p{Script=Latin}]/u

const isEqualsSign = ({ raw }: SemanticEvidence): boolean => raw === '='

const isUnknownWord = ({ kind, raw, knowledgeIds }: SemanticEvidence): boolean =>
  kind === '噪声' && !knowledgeIds && !isBlank(raw)

const isSeparator = (token: SemanticEvidence): boolean =>
  token.kind === '噪声' && PUNCTUATION_OR_SPACE.test(token.raw) && !isEqualsSign(token)

/** The relation that begins with the token at the place, right behind a selection. */
function numericRelation(place: number, read: Tokens, tokens: Tokens, sourceText: string): NumericRelation | undefined {
  const marker = tokens[place]
  const selection = marker && selectionBefore(marker, read, sourceText)
  if (!selection) return undefined

  const head = pricingHead(marker.raw)
  const start = marker.start + head.length
  const surface = NUMERIC_RELATION.exec(sourceText.slice(start))?.[0]
  if (!surface) return undefined

  const end = start + surface.length
  const behind = placeBeyond((token) => token.start < end && token.end <= end, tokens, place)
  const isCut = (tokens[behind]?.start ?? end) < end
  const next = tokens[placeBeyond(isSeparator, tokens, behind)]

  const follows = (token: SemanticEvidence, offset: number) => isBlank(sourceText.slice(offset, token.start))
  const unit = next?.kind === '单位' && follows(next, end) ? next : undefined
  const word = unit ? tokens[placeBeyond(isSeparator, tokens, tokenIndex(tokens).placeOf(unit) + 1)] : next
  const isPing = selection.kind === '生肖' && word?.kind === '噪声' && word.raw === '平'
  return {
    start,
    end: unit?.end ?? end,
    basis: head.basis,
    ping: isPing && follows(word, unit?.end ?? end) ? word : undefined,
    isClaimed: isCut || next?.kind === '介词' || (next !== undefined && isEqualsSign(next)),
  }
}

/** What is selected right before the token; price words and a linked play may stand between. */
function selectionBefore(token: SemanticEvidence, read: Tokens, sourceText: string): SemanticEvidence | undefined {
  const isPriceWord = (word: SemanticEvidence) => word.kind === '介词' || isBlankNoise(word)
  const playPlace = placeBeyond(isPriceWord, read, read.length - 1, -1)
  const play = read[playPlace]
  const isLinkedPlay =
    play?.kind === '玩法' && resolveSemanticGameplayCapability(play.normalized)?.family === 'linked-zodiac'
  const place = isLinkedPlay ? placeBeyond(isBlankNoise, read, playPlace - 1, -1) : playPlace

  const selection = read[place]
  if (!selection || !isSelectionToken(selection)) return undefined
  const between = read.slice(place + 1)
  const isUnbroken = [...between, token].every(({ start }, at) =>
    isBlank(sourceText.slice((between[at - 1] ?? selection).end, start)),
  )
  return isUnbroken ? selection : undefined
}

/** The longest pricing word with which a text begins. */
function pricingHead(surface: string): { readonly length: number; readonly basis: LanguageOntologyEntry | undefined } {
  for (let length = Math.min(surface.length, MAX_PRICING_BASIS_SURFACE_LENGTH); length > 0; length -= 1) {
    const basis = resolveSemanticBusinessLanguageTerm(surface.slice(0, length), 'pricing-basis')
    if (basis) return { length, basis }
  }
  return { length: 0, basis: undefined }
}

const asPricingPrefix = (
  token: SemanticEvidence,
  end: number,
  { normalizedValue, knowledgeId }: LanguageOntologyEntry,
  sourceText: string,
): SemanticEvidence =>
  cutEvidenceToken(sourceText, `${token.id}-pricing-prefix`, {
    ...token,
    kind: '介词',
    end,
    normalized: normalizedValue,
    knowledgeIds: [knowledgeId],
    coverage: CONSUMED,
  })

const asUnresolvedRelation = (
  token: SemanticEvidence,
  { start, end }: NumericRelation,
  sourceText: string,
): SemanticEvidence =>
  cutEvidenceToken(sourceText, token.id, {
    ...token,
    start,
    end,
    normalized: 'unresolved-numeric-pricing-relation',
    knowledgeIds: ['ontology.pricing.unknown-numeric-relation'],
    coverage: UNKNOWN_SURFACE,
  })

const asUnpricedPing = (token: SemanticEvidence): SemanticEvidence =>
  createEvidenceToken({
    ...token,
    kind: '玩法',
    normalized: '平特一肖',
    knowledgeIds: ['structure.compact-ping-zodiac', 'ontology.gameplay.compact-ping-unresolved-price'],
  })

// Connectors

/** The business tokens around a connector. */
interface ConnectorSides {
  readonly previous: SemanticEvidence | undefined
  readonly next: SemanticEvidence | undefined
  readonly afterNext: SemanticEvidence | undefined
}

const isBusiness = ({ kind }: SemanticEvidence): boolean => kind !== '噪声' && kind !== '单位'

const isConnector = ({ kind, raw, roleHypothesis, knowledgeIds }: SemanticEvidence): boolean =>
  kind === '噪声' &&
  /^\s*(?:[=/]\s*)+$/.test(raw) &&
  !roleHypothesis &&
  (knowledgeIds ?? []).every((id) => id === 'ontology.boundary.weak')

/** One slash in a message that tells a price. In 01/各10 the marker prices, and the slash only parts. */
function mayPriceBySlash(place: number, { previous, next, afterNext }: ConnectorSides, ordered: Tokens): boolean {
  const slash = ordered[place]
  if (!slash || /\/\s*\//.test(slash.raw) || tokenIndex(ordered).ofKind('金额').length === 0) return false

  const partsMarkedPrice =
    previous?.kind === '号码' &&
    next?.kind === '介词' &&
    hasKnowledge(next, 'ontology.pricing.per-selection') &&
    afterNext !== undefined &&
    isPositiveAmount(afterNext) &&
    next.line === slash.line &&
    afterNext.line === slash.line &&
    ordered[placeBeyond(isBlankNoise, ordered, place + 1)] === next
  return !partsMarkedPrice
}

const BEFORE_NO_PRICE: ReadonlySet<SemanticEvidenceKind> = new Set(['金额', '合计', '彩种'])

function mayGluePrice({ previous, next }: ConnectorSides): boolean {
  if (previous && BEFORE_NO_PRICE.has(previous.kind)) return false
  if (next && (next.kind === '彩种' || isSelectionToken(next))) return false
  return !(previous?.kind === '玩法' && next?.kind === '玩法' && previous.normalized !== next.normalized)
}

const asConnectorCandidate = (token: SemanticEvidence): SemanticEvidence =>
  withMeaning(
    token,
    {
      normalized: 'explicit-pricing-connector-candidate',
      coverage: { classification: 'diagnostic-pending', reason: 'unresolved-business-operator' },
    },
    'ontology.pricing.explicit-connector-candidate',
  )
