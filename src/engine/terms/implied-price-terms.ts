/*
 * Finds amounts whose wording implies a price for the selection before them, and puts a pricing
 * term on the text between the two. Each pass takes the tokens and the terms found so far, picks a
 * candidate token, looks for a selection on its left and an amount on its right, and returns new
 * terms. Through holdsPrice a pass leaves alone a gap that one of the given terms already prices,
 * so the terms passed in affect the result. The basis is per selection, except that a verb after
 * exactly one complete group of a fixed-group play prices that group whole.
 */
import { hasKnowledge, isSelectionToken, type SemanticEvidence } from '../evidence/evidence-token'
import { capabilitySelectionKind } from '../evidence/roles/coverage-diagnostics'
import { tokenIndex } from '../evidence/token-index'
import { isDrawNumber, isNoise, isPairMarker, isPlaceCommand, isPositiveAmount } from '../evidence/token-questions'
import { everyWithin, placeBeyond, tokensWithin } from '../evidence/token-ranges'
import { executableCapability } from '../gameplay/gameplay-capabilities'
import type { KnowledgeId } from '../language/knowledge-ids'
import { ONLY_INLINE_SPACE, rangeKey, SENTENCE_MARK, type SourceRange } from '../language/source-text'
import { DECLARED_TOTAL_HEAD } from '../language/total-words'
import { textOf } from './attribute-terms'
import { type FoundTerm, isPricingTerm, knowledgeOf, priceTermOn, type TermPass, tokensOf } from './canonical-term'
import { nextPrice, unpricedSelection } from './pricing-aliases'

/** 12=50: whatever stands between number and amount prices the number. */
export const numberAmountPairMarkers: TermPass = (ordered, terms) => {
  const markers = tokensOf(ordered, '介词').filter(isPairMarker)
  if (markers.length === 0) return []

  const found: FoundTerm[] = []
  const priced = new Set(terms.filter(isPricingTerm).map(({ sourceRange }) => rangeKey(sourceRange)))
  for (const marker of markers) {
    // Both neighbours must be found, and the selection must be a number: 12=50 passes, while 12=13
    // 50 gives nothing because another number follows the marker.
    if (!unpricedSelection(ordered, marker.start, '号码') || !nextPrice(ordered, marker.end, '号码')) continue

    // One piece of text can carry two tokens, such as 买 as verb and as connector. Taking both as
    // sources keeps 12买50 at one term.
    const marks = tokensAt(ordered, marker).filter(({ kind }) => kind === '介词' || kind === '命令')
    const knowledgeIds: readonly KnowledgeId[] = ['structure.number-amount-pair', ...knowledgeOf(marks)]
    found.push(priceTermOn(marks, governedPlacePricingBasis(ordered, marker), { knowledgeIds }))
    priced.add(rangeKey(marker))
  }
  return found
}

/** 12买50: a verb between selection and amount. */
export const placeOrderPrices: TermPass = (ordered, terms) => {
  const found: FoundTerm[] = []
  for (const command of tokensOf(ordered, '命令')) {
    if (!isPlaceCommand(command)) continue
    // No kind is given here, so the selection need not be a number, unlike for a pair marker.
    const selection = unpricedSelection(ordered, command.start)
    const amount = nextPrice(ordered, command.end)
    if (!selection || !amount || isPlayedAsPackage(ordered, command)) continue
    // The gap leaves out the selection and the amount: in 12买50 it is 2 to 3, just the verb.
    const gap = { start: selection.end, end: amount.start }
    if (holdsPrice(gap, terms)) continue

    const basis = governedPlacePricingBasis(ordered, command)
    const opening = tokensWithin(ordered, { start: selection.end, end: command.start })
    // A total word directly before the verb makes the amount a sum, so no price per selection may
    // be read from it. A single fixed group is exempt, since its amount is for the whole group
    // anyway.
    if (basis === 'per-selection' && TOTAL_OPENING.test(textOf(opening).trim())) continue

    // A connector on the same text adds its knowledge, but the verb alone remains the source.
    const knowledge = knowledgeOf([command, ...tokensAt(ordered, command).filter(isPairMarker)])
    const knowledgeIds: readonly KnowledgeId[] = [
      ...knowledge,
      'ontology.command.place.selection-pricing.context-closed',
    ]
    found.push(priceTermOn([command], basis, { knowledgeIds }))
  }
  return found
}

/** 包红波买100: a package has one stake. */
const isPlayedAsPackage = (ordered: readonly SemanticEvidence[], { start }: SemanticEvidence): boolean =>
  executableCapability(tokenIndex(ordered).before(start, '玩法')?.normalized)?.family === 'package-attribute'

/** 12 24一共买90: the 90 is for both together. */
const TOTAL_OPENING = new RegExp(`(?:${DECLARED_TOTAL_HEAD}|一起)$`, 'u')

/**
 * The result includes the given token itself when it is in the list, so callers can ask about all
 * readings of one piece of text at once.
 */
const tokensAt = (ordered: readonly SemanticEvidence[], { start, end }: SourceRange): readonly SemanticEvidence[] =>
  tokenIndex(ordered)
    .startingAt(start)
    .filter((token) => token.end === end)

/**
 * A term must lie wholly inside the range. The bounds are inclusive, so a term with an empty range
 * counts too when the gap is empty.
 */
const holdsPrice = ({ start, end }: SourceRange, terms: readonly FoundTerm[]): boolean =>
  terms.some((term) => term.sourceRange.start >= start && term.sourceRange.end <= end && isPricingTerm(term))

/** Does a verb or pair connector price each selection or each written group? */
function governedPlacePricingBasis(
  ordered: readonly SemanticEvidence[],
  marker: SemanticEvidence,
): 'per-selection' | 'per-source-group' {
  // A connector that is not also a verb, such as =, needs no look at the play.
  if (!tokensAt(ordered, marker).some(isPlaceCommand)) return 'per-selection'
  const gameplay = tokenIndex(ordered).before(marker.start, '玩法')
  const capability = executableCapability(gameplay?.normalized)
  if (!gameplay || capability?.grouping.defaultKind !== 'fixed-groups') return 'per-selection'
  if (capability.pricing.defaultBasis !== 'per-source-group') return 'per-selection'

  // Counting starts behind the play or the last amount, whichever is later, so selections that an
  // earlier amount follows are not added to this group.
  const amountEnd = tokenIndex(ordered).before(marker.start, '金额')?.end ?? 0
  const local = tokensWithin(ordered, { start: Math.max(gameplay.end, amountEnd), end: marker.start })
  const selections = local.filter(isSelectionToken)
  // 三中三 with 01 02 03 fills one group of three, so 50 is for the group; with 04 added the count is
  // four and the price is per selection. An attribute, a kind the play does not accept, or a mark
  // of system combination or banker drag also rules out the single group, even if the count fits.
  const isOneGroup =
    selections.length === capability.grouping.fixedGroupSize &&
    selections.every((token) => {
      const kind = capabilitySelectionKind(token, capability)
      return token.kind !== '属性' && kind !== undefined && capability.selection.acceptedKinds.includes(kind)
    }) &&
    !local.some((token) => hasKnowledge(token, 'grouping.system-combination', 'grouping.banker-drag'))
  return isOneGroup ? 'per-source-group' : 'per-selection'
}

/** 12特码50: the play between number and amount. */
export const specialNumberPrices: TermPass = (ordered, terms) =>
  tokensOf(ordered, '玩法')
    .filter((gameplay) => {
      if (gameplay.normalized !== '特码') return false
      if (!hasKnowledge(gameplay, 'structure.special-number-amount')) return false
      const selection = unpricedSelection(ordered, gameplay.start, '号码')
      const amount = tokenIndex(ordered).after(gameplay.end, '金额')
      if (!selection || !amount) return false

      const gap = { start: selection.end, end: amount.start }
      // Only noise may stand beside the play. In 12特码各50 the connector 各 fails this test, so the
      // pass finds nothing.
      return everyWithin(ordered, gap, (token) => token === gameplay || isNoise(token)) && !holdsPrice(gap, terms)
    })
    .map((gameplay) => priceTermOn([gameplay], 'per-selection', { knowledgeIds: ['structure.special-number-amount'] }))

/** 12号50元, 12.50元: only the unit tells that 50 is the amount. */
export const amountsBeforeUnit: TermPass = (ordered, terms) =>
  tokensOf(ordered, '金额').flatMap((amount) => {
    // Only inline blanks may separate amount and unit here; a line break between them ends the
    // match.
    if (!isNextUnit(ordered, tokenIndex(ordered).placeOf(amount), isInlineBlank)) return []
    const number = unpricedSelection(ordered, amount.start, '号码')
    if (!number || !isDrawNumber(number)) return []

    const gap = { start: number.end, end: amount.start }
    const marker = tokensWithin(ordered, gap)
    const sign = textOf(marker).trim()
    // An amount with its own decimal point is refused, because in 05.1.5元 the first dot cannot be
    // told from a decimal one.
    const isDot = sign === '.' && !amount.raw.includes('.')
    const isTouching = sign === '' && number.end === amount.start
    if (sign !== '号' && !isDot && !isTouching) return []
    // 号 marks the number by itself. A dot or mere contact does not, so there the number must also
    // be the first of its order.
    if (holdsPrice(gap, terms) || (sign !== '号' && !beginsOrder(ordered, number))) return []

    // Touching tokens leave nothing in the gap, so number and amount become the sources. The range
    // is still given as the gap, which keeps it off their own text.
    const sources = marker.length > 0 ? marker : [number, amount]
    return [priceTermOn(sources, 'per-selection', { knowledgeIds: ['structure.number-amount-pair'], sourceRange: gap })]
  })

/** Whether the amount has a unit, with nothing before it but what is passed over. */
function isNextUnit(
  ordered: readonly SemanticEvidence[],
  amountPlace: number,
  isPassedOver: (token: SemanticEvidence) => boolean,
): boolean {
  const amountEnd = ordered[amountPlace]?.end ?? 0
  // Tokens that begin before the amount ends are other readings of the same text and must not hide
  // the unit behind it.
  const next = placeBeyond((token) => token.start < amountEnd || isPassedOver(token), ordered, amountPlace + 1)
  return ordered[next]?.kind === '单位'
}

const isInlineBlank = (token: SemanticEvidence): boolean => isNoise(token) && ONLY_INLINE_SPACE.test(token.raw)

/** In 01.12.50元 the 12 belongs to a list, whose price is not told by a dot. */
function beginsOrder(ordered: readonly SemanticEvidence[], number: SemanticEvidence): boolean {
  // 05，06.10元 is priced because a comma parts 06 from 05; in 05.06.10元 only a dot does, so 06 is
  // taken as part of a list.
  const previous = tokenIndex(ordered).before(number.start, '号码', '生肖', '属性')
  if (!previous) return true
  return tokensWithin(ordered, { start: previous.end, end: number.start }).some(
    (token) => token.kind === '彩种' || (isNoise(token) && ORDER_SEPARATOR.test(token.raw)),
  )
}

const ORDER_SEPARATOR = new RegExp(`[,，]|${SENTENCE_MARK}`)

/** 鼠、50元: the only selection, a neutral connector, an amount with its unit. */
export const loneSelectionAmount: TermPass = (ordered, terms) =>
  ordered.filter(isPositiveAmount).flatMap((amount) => {
    const place = tokenIndex(ordered).placeOf(amount)
    if (!isNextUnit(ordered, place, isNoise)) return []
    // Walks back from the amount to the nearest earlier amount, line break or sentence mark, and
    // keeps what follows it. In 05。06，10元 only 06 is left, so it counts as the only selection.
    const local = ordered.slice(placeBeyond(isOfSameOrder, ordered, place - 1, -1) + 1, place)
    const [selection, ...otherSelections] = local.filter(isSelectionToken)
    if (!selection || otherSelections.length > 0 || isPackage(selection)) return []
    // A connector or an executable play in the same order gives the amount another possible
    // meaning, so this weakest reading steps back.
    if (
      local.some(({ kind, normalized }) => kind === '介词' || (kind === '玩法' && executableCapability(normalized)))
    ) {
      return []
    }

    const gap = { start: selection.end, end: amount.start }
    const between = tokensWithin(ordered, gap)
    const connector = between.at(-1)
    // At least one token must stand between, all of them blanks or commas. The last one becomes
    // the source of the term.
    if (!connector || !between.every(isNeutralConnector) || holdsPrice(gap, terms)) return []
    return [priceTermOn([connector], 'per-selection')]
  })

const isOfSameOrder = (token: SemanticEvidence): boolean =>
  token.kind !== '金额' && !(isNoise(token) && ORDER_END.test(token.raw))

/**
 * Commas are absent on purpose of the rule: they may be the very connector between selection and
 * amount.
 */
const ORDER_END = new RegExp(`\\n|${SENTENCE_MARK}`)

const isNeutralConnector = (token: SemanticEvidence): boolean => isNoise(token) && /^[\s,，、]+$/.test(token.raw)

/** 红波 may be the package 包红波, which is one order. */
const isPackage = ({ kind, normalized }: SemanticEvidence): boolean =>
  kind === '属性' && executableCapability(`包${normalized}`)?.family === 'package-attribute'
