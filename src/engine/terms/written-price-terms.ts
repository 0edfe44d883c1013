/*
 * Finds the words and signs that say how an amount is spread, per selection or per source group,
 * and makes a price term of each. Every pass goes over the ordered tokens, picks markers by
 * wording, knowledge or layout, checks their neighbours and returns new terms without changing the
 * tokens. Some passes also read the terms found so far, to leave alone a marker that already has a
 * meaning, so they must run after the passes whose results they should respect. The others ignore
 * earlier terms and can find the same marker again.
 */
import { hasKnowledge, isSelectionToken, type SemanticEvidence } from '../evidence/evidence-token'
import { tokenIndex } from '../evidence/token-index'
import { isBlankNoise, isNoiseOrUnit, isPositiveAmount } from '../evidence/token-questions'
import { everyWithin, placeBeyond, spanOf, tokensWithin } from '../evidence/token-ranges'
import type { KnowledgeId } from '../language/knowledge-ids'
import {
  type CanonicalEvidenceTerms,
  type FoundTerm,
  isPricingTerm,
  knowledgeOf,
  priceTermOn,
  sourceIdsOf,
  type TermPass,
  tokensOf,
} from './canonical-term'
import {
  allowsPricingBasis,
  isPricingBasis,
  mayBeginPriceWord,
  nextPrice,
  pricingAliasAt,
  pricingBasisFromKnowledge,
  unpricedSelection,
  type WrittenPricingAlias,
} from './pricing-aliases'

/** 01.02 10一个: the marker stands behind the amount. */
export const postfixQuantityMarkers: TermPass = (ordered) =>
  tokensOf(ordered, '介词')
    .filter((token) => isQuantityMarker(token) && pricesSelectionsBefore(ordered, tokenIndex(ordered).placeOf(token)))
    .map((marker) =>
      priceTermOn([marker], 'per-selection', {
        knowledgeIds: [...knowledgeOf([marker]), 'ontology.pricing.per-selection.postfix-quantity'],
      }),
    )

/**
 * The wording alone is not enough: 一个 counts here when the token also carries the knowledge of a
 * price per selection.
 */
const isQuantityMarker = (token: SemanticEvidence): boolean =>
  QUANTITY_MARKERS.has(token.raw) && hasKnowledge(token, 'pricing.per-selection', 'ontology.pricing.per-selection')

/**
 * Compared with the whole raw text, so a longer word is not caught by a shorter one inside it.
 */
const QUANTITY_MARKERS: ReadonlySet<string> = new Set(
  '一个 一个号码 一个号 一个数 一只 一只号码 一只号 一号 一数 一码'.split(' '),
)

/**
 * Works outwards from the marker: back to its amount, back again to the selections of that amount,
 * then forward to the end of the order. Any doubt on the way gives false, and the marker stays
 * unread by this pass.
 */
function pricesSelectionsBefore(ordered: readonly SemanticEvidence[], markerPlace: number): boolean {
  const index = tokenIndex(ordered)
  const amount = index.before(ordered[markerPlace]?.start ?? 0, '金额')
  // An amount of zero prices nothing, so 01 0一个 yields no term.
  if (!amount || !isPositiveAmount(amount)) return false
  // Blanks and at most one unit may stand between amount and marker. In 10元 一个 the first step
  // lands on 元 and the second on 一个; without a unit the first step must already reach the marker.
  const unitPlace = placeBeyond(isBlankNoise, ordered, index.placeOf(amount) + 1)
  const next = ordered[unitPlace]?.kind === '单位' ? placeBeyond(isBlankNoise, ordered, unitPlace + 1) : unitPlace
  if (next !== markerPlace) return false

  // The stretch starts behind the previous amount or total, so selections that an earlier amount
  // has priced are not claimed again.
  const local = tokensWithin(ordered, {
    start: index.before(amount.start, '金额', '合计')?.end ?? 0,
    end: amount.start,
  })
  const first = local.find(isSelectionToken)
  const last = local.findLast(isSelectionToken)
  // The last selection must touch the amount, blanks aside. In 01各10一个 the 各 stands between them,
  // so 一个 is refused.
  if (!first || !last || !everyWithin(ordered, { start: last.end, end: amount.start }, isBlankNoise)) return false

  // With two gameplays it is unclear which one the price belongs to. A single one must allow this
  // basis, which 三中三 does not.
  const [gameplay, ...otherGameplays] = local.filter(({ kind }) => kind === '玩法')
  if (otherGameplays.length > 0) return false
  if (gameplay && !allowsPricingBasis(gameplay.normalized, 'per-selection')) return false

  // The order runs on behind the marker until the next gameplay or selection. 01 10一个 20 therefore
  // holds two amounts and is refused, while in 01 10一个 02 20 the order ends before 02 and holds
  // one.
  const orderEnd = placeBeyond((token) => token.kind !== '玩法' && !isSelectionToken(token), ordered, markerPlace + 1)
  const order = ordered.slice(index.placeOf(first), orderEnd)
  return order.filter(isPositiveAmount).length === 1
}

/** Markers whose basis the scan has worked out from the layout. */
export const inferredPricingBases: TermPass = (ordered) =>
  ordered
    .filter(({ roleHypothesis }) => roleHypothesis)
    .flatMap((token) => {
      const { role, canonicalValue } = token.roleHypothesis ?? {}
      // A hypothesis about another role, or with a value that is no pricing basis, gives no term.
      if (role !== 'pricing-basis' || !isPricingBasis(canonicalValue)) return []
      const knowledgeIds = knowledgeOf([token], 'ontology.pricing.structurally-inferred')
      return [priceTermOn([token], canonicalValue, { knowledgeIds })]
    })

/** Near forms and OCR slips of 各 that the scan has put right. */
export const normalisedPerSelectionMarkers: TermPass = (ordered) =>
  tokensOf(ordered, '介词')
    .filter(({ knowledgeIds }) => knowledgeIds?.some((id) => STRUCTURALLY_NORMALIZED_PER_SELECTION_KNOWLEDGE.has(id)))
    .map((marker) => priceTermOn([marker], 'per-selection'))

/**
 * One of these ids on a marker is enough for the basis.
 */
const STRUCTURALLY_NORMALIZED_PER_SELECTION_KNOWLEDGE: ReadonlySet<KnowledgeId> = new Set([
  'ontology.pricing.per-selection.contextual-near-form',
  'ontology.pricing.per-selection.contextual-ge',
  'ontology.pricing.zodiac-number-expansion-inverted',
  'ontology.pricing.zodiac-number-expansion',
  'ontology.pricing.per-selection.slot-ocr-ming',
  'ontology.pricing.per-selection.repeated-classifier',
  'ontology.pricing.bare-zodiac-number-marker',
  'ontology.pricing.zodiac-number-marker.context-closed',
  'ontology.pricing.detached-number-classifier',
])

/** Markers that bring the knowledge of their basis along. */
export const markerKnowledgeBases: TermPass = (ordered) =>
  tokensOf(ordered, '介词').flatMap((token) => {
    const basis = pricingBasisFromKnowledge(token)
    return basis ? [priceTermOn([token], basis)] : []
  })

/** 01.02各号10, 三中三…每组10: every price word of the vocabulary. */
export const writtenPricingSurfaces: TermPass = (ordered, terms) => {
  const found: FoundTerm[] = []
  // Taken once before the loop, so it holds the bases of earlier passes and none that this pass
  // adds.
  const knownBases = basesByTokenId(terms)
  // A group word behind an amount is used up by the price word before it. Without this set the
  // loop would reach it later and read it as a second price.
  const joinedQualifiers = new Set<SemanticEvidence>()
  // The place behind the last accepted word, so the inner tokens of a longer word do not begin
  // another. A rejected word does not move it, which leaves its later tokens free to begin a word
  // themselves.
  let readUpTo = 0

  for (const token of ordered.filter(mayBeginPriceWord)) {
    // The place counts in the full list, not in the filtered one, because the look at neighbours
    // needs the tokens in between.
    const place = tokenIndex(ordered).placeOf(token)
    if (place < readUpTo || joinedQualifiers.has(token)) continue
    if (token.kind === '命令' && token.raw === '各') continue // 各05 12各50: the first one stands for 买
    const word = pricingAliasAt(ordered, place)
    if (!word || hasOtherMeaning(word, place, ordered, knownBases)) continue

    const { alias, tokens } = word
    const qualifier = groupQualifierBehindAmount(word, place, ordered)
    if (qualifier) {
      joinedQualifiers.add(qualifier)
      // The term rests on both words, but its range stays on the first: a span over both would
      // also cover the amount between them.
      found.push(priceTermOn([...tokens, qualifier], 'per-source-group', { sourceRange: spanOf(tokens) }))
      readUpTo = place + tokens.length
      continue
    }
    // The terms of this very loop count too. In 01各10 各 the first 各 has just been found here and
    // makes the second one superfluous.
    if (isLeftBehindPrice(word, ordered, [terms, found])) continue

    const knowledgeIds = [alias.knowledgeId, ...knowledgeOf(tokens)]
    found.push(priceTermOn(tokens, alias.canonicalValue, { knowledgeIds }))
    readUpTo = place + tokens.length
  }
  return found
}

/**
 * Several terms may rest on one token, so each id keeps a list of bases instead of the last one.
 */
function basesByTokenId(terms: CanonicalEvidenceTerms): ReadonlyMap<string, readonly string[]> {
  const bases = new Map<string, readonly string[]>()
  for (const { sourceTokenIds, canonicalValue } of terms.filter(isPricingTerm)) {
    for (const id of sourceTokenIds) bases.set(id, [...(bases.get(id) ?? []), canonicalValue])
  }
  return bases
}

function hasOtherMeaning(
  { alias, tokens }: WrittenPricingAlias,
  place: number,
  ordered: readonly SemanticEvidence[],
  knownBases: ReadonlyMap<string, readonly string[]>,
): boolean {
  // A different basis on one token is enough to reject the whole word. The same basis does not
  // reject it, so a marker may be found twice with equal meaning.
  if (tokens.some(({ id }) => knownBases.get(id)?.some((basis) => basis !== alias.canonicalValue))) return true
  if (tokens.some((token) => hasKnowledge(token, 'ontology.pricing.per-selection.haoshu-unresolved'))) return true
  if (alias.surface === '一组') {
    // In 一组 各10 the price is told by 各, so 一组 steps back. Blanks between the two do not matter.
    const next = ordered[placeBeyond(isBlankNoise, ordered, place + tokens.length)]
    return next?.kind === '介词' && next.raw === '各'
  }
  if (alias.surface === '各') {
    // The step of -1 looks backwards over blanks. In 每组 各10 the group has set the basis, and 各
    // must not add one per selection.
    const previous = ordered[placeBeyond(isBlankNoise, ordered, place - 1, -1)]
    return previous?.kind === '介词' && previous.raw === '每组'
  }
  return false
}

/** 01.02.03各10元一组: the price is that of a group. */
function groupQualifierBehindAmount(
  { alias, tokens }: WrittenPricingAlias,
  place: number,
  ordered: readonly SemanticEvidence[],
): SemanticEvidence | undefined {
  // A word that already names a group has nothing to be turned into.
  if (alias.canonicalValue !== 'per-selection') return undefined
  const amount = placeBeyond(isNeutralGap, ordered, place + tokens.length)
  if (ordered[amount]?.kind !== '金额') return undefined

  // Separators and money units may be mixed here in any number, so 10元，一组 is joined like 10一组.
  const next = ordered[placeBeyond((token) => isNeutralGap(token) || isMoneyUnit(token), ordered, amount + 1)]
  const isQualifier =
    next?.kind === '介词' &&
    next.raw === '一组' &&
    hasKnowledge(next, 'pricing.per-source-group', 'ontology.pricing.per-source-group')
  return isQualifier ? next : undefined
}

/**
 * After trimming, one separator or nothing may be left: a blank or a comma passes, two commas do
 * not. The approved coverage is needed as well.
 */
const isNeutralGap = ({ kind, raw, coverage }: SemanticEvidence): boolean =>
  kind === '噪声' && coverage?.classification === 'approved-annotation' && /^[,，、/。.]?$/.test(raw.trim())

/**
 * The sign # counts as money even without the knowledge.
 */
const isMoneyUnit = (token: SemanticEvidence): boolean =>
  token.kind === '单位' && (token.raw === '#' || hasKnowledge(token, 'ontology.amount.money-unit'))

/** 01各10 各号: a marker behind a price that is told already, with nothing of its own to price. */
function isLeftBehindPrice(
  { alias, tokens }: WrittenPricingAlias,
  ordered: readonly SemanticEvidence[],
  terms: readonly (readonly FoundTerm[])[],
): boolean {
  const { start, end } = spanOf(tokens)
  const previousAmount = tokenIndex(ordered).before(start, '金额')
  if (alias.canonicalValue !== 'per-selection' || !previousAmount) return false
  // An amount still to come or a selection still without a price gives the marker work of its own,
  // as the second 各 has in 01各10 02各20.
  if (nextPrice(ordered, end) || unpricedSelection(ordered, start)) return false

  // The earlier marker must end no later than the amount starts. In 01各10 the 各 covers offsets 2
  // to 3 and the amount starts at 3, so it passes.
  const isMarkerBefore = ({ canonicalValue, sourceRange }: FoundTerm): boolean =>
    canonicalValue === 'per-selection' && sourceRange.end <= previousAmount.start
  return terms.some((list) => list.some(isMarkerBefore))
}

/** 鼠牛数10, 鼠牛各一个10: a price for each number of the zodiacs. */
export const zodiacNumberMarkers: TermPass = (ordered, terms) => {
  // 各一个 may have been read by another pass already, hence the check against earlier terms below.
  // The amount need not follow directly.
  const markers = tokensOf(ordered, '介词').filter(({ raw }) => raw === '数' || raw === '各一个')
  return unread(markers, terms)
    .filter(({ start, end }) => unpricedSelection(ordered, start, '生肖') && tokenIndex(ordered).after(end, '金额'))
    .map(perSelectionMarker)
}

/** 01.02一个10: 一个 read as 各. */
export const singleItemMarkers: TermPass = (ordered) =>
  tokensOf(ordered, '介词')
    .filter(({ raw, normalized, start, end }) => {
      // Both forms must fit: the text says 一个 and its normalised form is 各. A 一个 with another
      // normalised form is left alone.
      if (raw !== '一个' || normalized !== '各') return false
      // In 01一个02 10 the second number stands between the marker and 10, so the marker gets no
      // price.
      return unpricedSelection(ordered, start, '号码') && nextPrice(ordered, end, '号码', '生肖', '属性')
    })
    .map(perSelectionMarker)

const perSelectionMarker = (marker: SemanticEvidence): FoundTerm =>
  priceTermOn([marker], 'per-selection', { knowledgeIds: knowledgeOf([marker], 'ontology.pricing.per-selection') })

/** 01→10, 01=10: a sign in the place of 各. */
export const symbolMarkers: TermPass = (ordered, terms) =>
  unread(tokensOf(ordered, '介词').filter(isSymbol), terms)
    .filter((marker) => joinsNumberAndAmount(ordered, marker))
    .map((marker) => priceTermOn([marker], 'per-selection'))

/**
 * These signs mean many things, so the normalised form must be 各 too. The pattern covers the whole
 * text: a row of hyphens passes, a double arrow does not.
 */
const isSymbol = ({ raw, normalized }: SemanticEvidence): boolean =>
  normalized === '各' && /^(?:\.\s*号|\.=|=|\/\/?|→|[号一井xX×.。]|[-－]+)$/.test(raw)

function joinsNumberAndAmount(ordered: readonly SemanticEvidence[], marker: SemanticEvidence): boolean {
  // From the number to the amount there may be nothing but this marker, noise and units. A second
  // sign or a zodiac in between breaks the link.
  const number = unpricedSelection(ordered, marker.start, '号码')
  const amount = tokenIndex(ordered).after(marker.end, '金额')
  if (!number || !amount) return false
  const between = { start: number.end, end: amount.start }
  return everyWithin(ordered, between, (token) => token === marker || isNoiseOrUnit(token))
}

/** Those on which no term rests yet. */
function unread(markers: readonly SemanticEvidence[], terms: CanonicalEvidenceTerms): readonly SemanticEvidence[] {
  if (markers.length === 0) return markers
  // A term of any kind claims its tokens here, not just a price.
  const read = sourceIdsOf(terms)
  return markers.filter(({ id }) => !read.has(id))
}
