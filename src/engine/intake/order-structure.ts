import { anyOf, DECORATION, matching, SPACE_OR_PUNCTUATION } from '../language/source-text'
import { HAN_NUMERALS } from '../numbers/han-numerals'
import { type EnvelopeBusinessAtom, HEADING_VOCABULARY, surfaceFinder } from './heading-surfaces'

const AMOUNT = `(?:\\d+(?:\\.\\d+)?|[${HAN_NUMERALS}]+)`

/** 10, 1.5, 二十, 3百: an amount as part of a pattern. */
export const COMPACT_ORDER_AMOUNT = `(?:\\d+(?:\\.\\d+)?|[\\d${HAN_NUMERALS}]+)`

/** A whole text that is one amount, with or without its unit. */
export const COMPLETE_ENVELOPE_AMOUNT_PATTERN = matching('u')`
  ^${COMPACT_ORDER_AMOUNT}\s*${anyOf(HEADING_VOCABULARY.envelopeMoneyUnitSurfaces)}?$
`

const regionsAt = surfaceFinder(HEADING_VOCABULARY.composableRegionSurfaces)
const MONEY_UNIT = anyOf(HEADING_VOCABULARY.envelopeMoneyUnitSurfaces)
const NUMBER_LABEL = anyOf(HEADING_VOCABULARY.envelopeNumberLabelSurfaces)

const NUMBER_WITH_PRICE = matching('u')`
  (?<!\d)\d+${NUMBER_LABEL}?${SPACE_OR_PUNCTUATION}+${AMOUNT}\s*${MONEY_UNIT}
`
// No two runs that touch share a character, or a long run of blanks would hang the pattern.
const LABELLED_NUMBER_WITH_PRICE = matching('u')`
  ^\d+${SPACE_OR_PUNCTUATION}*${NUMBER_LABEL}\s*${AMOUNT}(?:\s*${MONEY_UNIT})?
  (?:[\s,，;；、]+\d+(?:[\s,，;；、.:：/\-]+\d+)*)?${SPACE_OR_PUNCTUATION}*$
`
const LEADING_NUMBER_LABEL = new RegExp(`^\\d+\\s*${NUMBER_LABEL}`, 'u')
const MONEY_UNIT_BEHIND = new RegExp(`\\s*${MONEY_UNIT}`, 'uy')

/** Whether selections, relations and amounts make up the text. */
export function holdsOrderStructure(value: string): boolean {
  const text = value.normalize('NFKC').trim()
  // The walk ends at the first order; the pattern may search a long text for nothing.
  return holdsPartsOfOrder(text) || hasTightNumberLabelPriceRelation(text) || NUMBER_WITH_PRICE.test(text)
}

/** 香港 12:50: nothing but words of the trade, numbers and what stands between them. */
export function holdsOnlyKnownParts(value: string): boolean {
  for (const { role } of partsOf(value.normalize('NFKC'))) if (role === 'unknown') return false
  return true
}

function holdsPartsOfOrder(text: string): boolean {
  const mayBePriceByUnit = LEADING_NUMBER_LABEL.test(text)
  const seen = new Set<EnvelopePart['role'] | 'number-to-bet-on' | 'price'>()
  for (const { role, start, end } of partsOf(text)) {
    // 马总 begins with a selection too: behind unknown words only what a name does not hold proves an order.
    if (role === 'unknown' && !seen.has('number-to-bet-on') && !(seen.has('gameplay') && seen.has('selection'))) {
      return false
    }
    seen.add(role)
    if (role !== 'number') continue

    seen.add('selection')
    if (mayBePriceByUnit && seen.has('unknown') && endOf(MONEY_UNIT_BEHIND, text, end) > end) seen.add('pricing')
    if (seen.has('pricing')) seen.add('price')
    else if (/^\d/u.test(text.charAt(start))) seen.add('number-to-bet-on')
    // An order with its price: nothing behind it speaks against it, and the text may be long.
    if (seen.has('price') && (seen.has('number-to-bet-on') || seen.has('gameplay'))) return true
  }
  if (seen.has('unknown')) return seen.has('price')
  return seen.has('selection') && (seen.has('pricing') || seen.has('gameplay') || seen.has('command'))
}

/** 澳门48号85: region words, then number, label and price. */
export function hasTightNumberLabelPriceRelation(surface: string): boolean {
  let place = 0
  for (let [region] = regionsAt(surface, place); region; [region] = regionsAt(surface, place)) {
    place = endOf(SPACES_AND_PUNCTUATION, surface, place + region.length)
  }
  return LABELLED_NUMBER_WITH_PRICE.test(surface.slice(place))
}

/** Something to bet on and a price for each, anywhere in the text. */
export const punctuatedInlineContainsPricedBusiness = (value: string): boolean =>
  SELECTION_MARK.test(value) && PRICE_PER_ITEM.test(value)

const SELECTION_MARK = /[\d鼠牛虎兔龙蛇马羊猴鸡狗猪大小单双红绿蓝]/u
const PRICE_PER_ITEM = /(?:各[数号字]?|[数号字]各|每个?[数号字]?|一个[数号字]?)\s*[\d零一二两三四五六七八九十百千万]/u

interface EnvelopePart {
  readonly role: EnvelopeBusinessAtom['role'] | 'number' | 'decoration' | 'unknown'
  readonly start: number
  readonly end: number
}

const ROLES = new Map<string, EnvelopeBusinessAtom['role']>()
for (const { surface, role } of HEADING_VOCABULARY.envelopeBusinessAtoms) {
  if (!ROLES.has(surface)) ROLES.set(surface, role)
}
const wordsAt = surfaceFinder(ROLES.keys())

/** Cuts a text into the longest words that are known, numbers, decoration and single unknown characters. */
function* partsOf(text: string): Iterable<EnvelopePart> {
  for (let place = 0; place < text.length; ) {
    const part = partAt(text, place)
    yield part
    place = part.end
  }
}

function partAt(text: string, start: number): EnvelopePart {
  const [word] = wordsAt(text, start)
  const role = word && ROLES.get(word)
  if (role) return { role, start, end: start + word.length }

  const numberEnd = endOf(NUMBER_OR_RANGE, text, start)
  if (numberEnd > start) return { role: 'number', start, end: numberEnd }
  const decorationEnd = endOf(DECORATIONS, text, start)
  if (decorationEnd > start) return { role: 'decoration', start, end: decorationEnd }
  return { role: 'unknown', start, end: start + ((text.codePointAt(start) ?? 0) > 0xffff ? 2 : 1) }
}

/** 12, 1到10, 二十. Tried at one place. */
const NUMBER_OR_RANGE = new RegExp(`\\d+(?:\\s*[到至]\\s*\\d+)?|[${HAN_NUMERALS}]+`, 'uy')
const DECORATIONS = new RegExp(`${DECORATION}+`, 'uy')
const SPACES_AND_PUNCTUATION = new RegExp(`${SPACE_OR_PUNCTUATION}+`, 'uy')

/** Where a sticky pattern ends that begins at this place; the place itself where it does not match. */
function endOf(pattern: RegExp, text: string, place: number): number {
  pattern.lastIndex = place
  return pattern.test(text) ? pattern.lastIndex : place
}
