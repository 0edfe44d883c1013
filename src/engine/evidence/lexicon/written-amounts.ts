import { languageOntologyEntries } from '../../language/language-ontology'
import { surfacesOf } from '../../language/ontology/ontology-entry'
import { anyOf, DECORATION, pattern } from '../../language/source-text'
import { DECLARED_TOTAL_HEAD, SUMMED_UP } from '../../language/total-words'
import { PLAY_BEGINS } from '../../language/written-plays'
import { canBeDrawn } from '../../numbers/draw-numbers'
import { decimalDigits, HAN_DIGITS, HAN_MAGNITUDES, HAN_NUMERALS, hanNumeralValue } from '../../numbers/han-numerals'
import { normalizeSemanticSlotValue, semanticControlledAliasSurfaces } from '../../numbers/slot-values'

// Sets of characters, for use inside [ ].

/** All of which an amount is made. */
export const AMOUNT_CHARACTER = `0-9${HAN_NUMERALS}`

/** Numerals that no amount may hold: their value is not sure. */
export const UNSUPPORTED_AMOUNT_NUMERALS = '廿卅卌皕貮弍弐叄参'

/** All that looks like a part of an amount. */
export const AMOUNT_ATOM_CHARACTER = `${AMOUNT_CHARACTER}${UNSUPPORTED_AMOUNT_NUMERALS}`

// Pieces of patterns. Each is one unit, whatever stands beside it, and captures nothing.

const LETTER_O = 'oO'
const LATIN_LETTER = '\\p{Script=Latin}'

/** 10, 10.5, 1,000, 五十, 1.5万: an amount as people write it. It may begin inside a longer number. */
export const AMOUNT_TEXT = amountText()

/** 共40, 合计 200: what an order comes to. */
export const TOTAL_TEXT = `(?:${SUMMED_UP}|总额|共)\\s*${AMOUNT_TEXT}`

/** A look-ahead: here a price has ended. */
export const LOCAL_PRICE_END = `(?=$|${DECLARED_TOTAL_HEAD}|${DECORATION})`

/** l0 for 10, 千五 for 1500. */
export const CONTROLLED_AMOUNT_ALIAS_PATTERN = anyOf(semanticControlledAliasSurfaces('amount'))

/** An amount, or else one of its look-alikes. */
export const CONTROLLED_AMOUNT_VALUE_PATTERN = `(?:${AMOUNT_TEXT}|${CONTROLLED_AMOUNT_ALIAS_PATTERN})`

/** The money units that the language knows. */
export const ONTOLOGY_MONEY_UNITS: readonly string[] = languageOntologyEntries('amount-unit', 'direct')
  .filter(({ pricingTarget }) => pricingTarget === 'money-unit')
  .flatMap(surfacesOf)

/** 元, 文, 斤: a money unit. */
export const UNIT_TEXT = anyOf([...ONTOLOGY_MONEY_UNITS, ...'文蚊斤支井闷快#¥'])

/** 10, 10元: an amount, with its unit where it has one. */
export const PRICE_TEXT = `${AMOUNT_TEXT}(?:\\s*${UNIT_TEXT})?`

/** A unit behind a price only where the context says so. */
export const CONTEXTUAL_POSTFIX_PRICE_UNIT_SURFACES: ReadonlySet<string> = new Set(['门'])

/** 个, 注, 组: they count things and never money. */
export const NON_AMOUNT_QUANTITY_UNIT_TEXT = anyOf(
  languageOntologyEntries('selection-entity', 'metadata-only')
    .filter(({ normalizedValue }) => normalizedValue === 'quantity-unit')
    .flatMap(surfacesOf)
    .filter((unit) => /^[个注组门]$/u.test(unit) && !CONTEXTUAL_POSTFIX_PRICE_UNIT_SURFACES.has(unit)),
)

/** At the start of a text: the amount before it has ended. */
export const GROUPED_AMOUNT_BOUNDARY = new RegExp(`^(?:${UNIT_TEXT}|[\\s,，、;；。!！?？]|$)`, 'du')

function amountText(): string {
  // The 一 of 一共 opens a total, that of 一样 a word and the 二 of 二连肖 a play: no amount takes them, and any amount may stand before them.
  const one = (characters: string): string => `(?:(?!一[共样]|${PLAY_BEGINS})[${characters}])`
  const endBefore = (characters: string): string => `(?!${one(characters)})`
  const hanDigits = one(HAN_DIGITS)
  const magnitudes = `[${HAN_MAGNITUDES}]`
  const any = one(AMOUNT_CHARACTER)
  const han = one(HAN_NUMERALS)

  const forms = [
    `${any}+[.点](?:\\d+|${hanDigits}+)(?:\\s*${magnitudes}+)?${endBefore(AMOUNT_ATOM_CHARACTER)}`, // 1.5万, 两点五
    `(?<!\\d[,，、]\\d{0,2})\\d{1,3}(?:,\\d{3}){1,12}(?:\\.\\d+)?${endBefore(AMOUNT_CHARACTER)}`, // 1,000; not in 12,13,100
    // 3千, 1万2, 一千5百; in 22号一百44号二十 the 44 begins another bet, and 05十100 is a bet on 05.
    pattern`
      (?<!\d)(?!\d\d+十)(?=${any}*\d)(?=${any}*${magnitudes})
      (?!${han}+\d+(?!${magnitudes}))
      ${any}+${endBefore(AMOUNT_CHARACTER)}
    `,
    '\\d+(?:\\.\\d+)?(?![0-9百千万京垓佰仟])', // 10, 10.5
    `${han}+${endBefore(HAN_NUMERALS)}`, // 五十
  ]
  // Nobody writes 40 digits. Without a limit, each place of an endless number would be tried up to its end.
  const notFarInside = `(?<![${AMOUNT_CHARACTER}]{40})`
  const notCutShort = `(?!亿${any})(?![${UNSUPPORTED_AMOUNT_NUMERALS}])(?![.点]${one(AMOUNT_ATOM_CHARACTER)})`
  // 1O is a misread 10: whoever took the 1 alone would book a tenth of the stake. OK is a word.
  const notMisread = `(?![${LETTER_O}](?!${LATIN_LETTER}))`
  return `(?:${notFarInside}(?:${forms.join('|')})${notCutShort}${notMisread})`
}

/** The value of a written amount; NaN where it has none. */
export function chineseAmountValue(text: string): number {
  const scale = DECIMAL_PLACES.get(text.slice(-1))
  if (scale !== undefined && /[.点]/u.test(text)) return scaledDecimalValue(text.slice(0, -1).trimEnd(), scale)
  if (/^\d+(?:\.\d+)?$/.test(text)) return Number(text)
  // 200,200 is the same price twice.
  if (/^(?!\d{3},(?!000))\d{1,3}(?:,\d{3})+(?:\.\d+)?$/.test(text)) return Number(text.replaceAll(',', ''))
  return text.includes('点') ? spokenDecimalValue(text) : hanNumeralValue(text)
}

/** 共3组计1,200 declares 1200, and 总共一百二 120. */
export const declaredTotal = ({ normalized }: { readonly normalized: string }): number =>
  chineseAmountValue(normalized.match(WRITTEN_AMOUNT)?.at(-1) ?? '')

const WRITTEN_AMOUNT = new RegExp(AMOUNT_TEXT, 'gu')

/** The same, and 负20, l0 and 千五 too. */
export function semanticAmountValue(text: string): number {
  if (text.startsWith('负')) return -operandValue(text.slice(1).trimStart())
  return operandValue(text)
}

function operandValue(operand: string): number {
  const known = normalizeSemanticSlotValue('amount', operand)
  return known ? Number(known.normalizedValue) : chineseAmountValue(operand)
}

/** 12 and 01.02.03 read like an amount and may be numbers. */
export function isPossibleNumberPoolAmount(raw: string): boolean {
  const numbers = /^\d+(?:\.\d+)+$/.test(raw) ? raw.split('.') : [raw]
  return numbers.every((number) => !/[.点]/u.test(number) && canBeDrawn(semanticAmountValue(number)))
}

const DECIMAL_PLACES: ReadonlyMap<string, number> = new Map([
  ['十', 1],
  ['拾', 1],
  ['百', 2],
  ['佰', 2],
  ['千', 3],
  ['仟', 3],
  ['万', 4],
])

/** 1.5 before 万 is 15000, and 17.29 before 拾 nothing. The digits are moved as text, so that none is lost in a sum. */
function scaledDecimalValue(coefficient: string, scale: number): number {
  const [whole = '', fraction = '', ...more] = coefficient.split(/[.点]/u)
  const value = chineseAmountValue(whole)
  const digits = decimalDigits(fraction)
  if (more.length > 0 || !digits || digits.length > scale || !Number.isSafeInteger(value)) return Number.NaN
  return Number(`${value}${digits}e${scale - digits.length}`)
}

/** 两点五 is 2.5. Nobody pays less than a cent. */
function spokenDecimalValue(text: string): number {
  const [whole = '', fraction = '', ...more] = text.split('点')
  const digits = decimalDigits(fraction)
  if (more.length > 0 || !digits || digits.length > 2) return Number.NaN
  return Number(`${chineseAmountValue(whole)}.${digits}`)
}

// The same by name.

export const AMOUNT = `(?<amount>${AMOUNT_TEXT})`
export const UNIT = `(?<unit>${UNIT_TEXT})`
export const AMOUNT_AND_UNIT = `${AMOUNT}(?:\\s*${UNIT})?`
