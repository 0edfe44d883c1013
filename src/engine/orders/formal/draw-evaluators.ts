import { type CatalogSelectionKind, getGameplayCatalogEntry } from '../../gameplay/gameplay-catalog'
import { validateGameplaySelections } from '../../gameplay/selection-validation'
import { mapped } from '../../language/lists'
import { oncePerLifetime } from '../../language/once-per'
import { getNumberAttributes } from '../../numbers/attribute-contexts'
import type { NumberAttributeRow } from '../../numbers/number-rows'
import { isZodiac } from '../../numbers/zodiac-table'

/** An order against a draw. What an evaluator raises is a sentence for the user. */

/** Seven numbers as they were drawn; the last is the special number. */
export type Draw = readonly (string | number)[]

/** "regular" leaves the special number out. */
type DrawScope = 'regular' | 'all'

type Win<Details> = Readonly<{ win: boolean } & Details>

// Numbers

/** 特码: the special number itself. */
export function evaluateTeMa(selection: string, draw: Draw): Win<{ selection: string; specialNumber: string }> {
  const [number = ''] = normalizedSelections([selection])
  const special = specialNumber(draw)
  return { win: number === special, selection: number, specialNumber: special }
}

/** 平码: any of the numbers, the special one left out. Each mention is a bet, so a number may stand twice. */
export function evaluatePingMa(
  selections: readonly string[],
  draw: Draw,
  scope: DrawScope = 'regular',
): Win<{ matched: readonly string[]; pingMaNumbers: readonly string[]; specialNumber: string }> {
  const numbers = normalizedSelections(selections, { retainOccurrences: true })
  const pingMaNumbers = drawnNumbers(draw, scope)
  const matched = numbers.filter((number) => pingMaNumbers.includes(number))
  return { win: matched.length > 0, matched, pingMaNumbers, specialNumber: specialNumber(draw) }
}

/** 正码特: any of the numbers, wherever it was drawn. */
export function evaluateZhengMaTe(
  selections: readonly string[],
  draw: Draw,
  scope: DrawScope = 'all',
): Win<{ matched: readonly string[]; drawNumbers: readonly string[] }> {
  const numbers = normalizedSelections(selections)
  if (!numbers.length) throw new Error('正码特至少需要1个号码')

  const drawn = drawnNumbers(draw, scope)
  const matched = numbers.filter((number) => drawn.includes(number))
  return { win: matched.length > 0, matched, drawNumbers: normalizedDraw(draw) }
}

/** 特串: one number is the special one, the other is among the rest. */
export function evaluateTeChuan(
  selections: readonly string[],
  draw: Draw,
): Win<{
  selections: readonly string[]
  specialMatches: readonly string[]
  pingMaMatches: readonly string[]
  specialNumber: string
  pingMaNumbers: readonly string[]
}> {
  const numbers = normalizedSelections(selections)
  requireSelectionKind('特串', 'two-unique-numbers', '特串玩法目录无效')
  requireCatalogCount('特串', numbers)

  const special = specialNumber(draw)
  const pingMaNumbers = drawnNumbers(draw, 'regular')
  const specialMatches = numbers.filter((number) => number === special)
  const pingMaMatches = numbers.filter((number) => pingMaNumbers.includes(number))
  return {
    win: specialMatches.length === 1 && pingMaMatches.length === 1,
    selections: numbers,
    specialMatches,
    pingMaMatches,
    specialNumber: special,
    pingMaNumbers,
  }
}

/** 二中二, 三中三 and 三中二全中 want every number, 三中二 two of three. */
export function evaluatePingMaCombination(
  betType: string,
  selections: readonly string[],
  draw: Draw,
  scope: DrawScope = 'regular',
): Win<{ outcome: '全中' | '中二' | '中奖' | '未中奖'; matched: readonly string[] }> {
  const numbers = normalizedSelections(selections)
  requireSelectionKind(betType, 'exact-number-set', '该玩法不是已确认的平码组合玩法')
  requireCatalogCount(betType, numbers)

  const drawn = drawnNumbers(draw, scope)
  const matched = numbers.filter((number) => drawn.includes(number))
  const outcome = betType === '三中二' ? threeHitTwo(matched.length) : allOf(numbers.length, matched.length)
  return { win: outcome !== '未中奖', outcome, matched }
}

const threeHitTwo = (hits: number) => (hits === 3 ? '全中' : hits === 2 ? '中二' : '未中奖')
const allOf = (wanted: number, hits: number) => (hits === wanted ? '中奖' : '未中奖')

/** 五不中 to 十二不中: none of the numbers, not even as the special one. */
export function evaluateNotIn(
  betType: string,
  selections: readonly string[],
  draw: Draw,
  scope: DrawScope = 'all',
): Win<{ hits: readonly string[] }> {
  const numbers = normalizedSelections(selections)
  requireSelectionKind(betType, 'not-in-numbers', '该玩法不是已确认的不中玩法')
  requireCatalogCount(betType, numbers)

  const drawn = drawnNumbers(draw, scope)
  const hits = numbers.filter((number) => drawn.includes(number))
  return { win: hits.length === 0, hits }
}

// Zodiacs

/** 平特: any of the signs, wherever it was drawn. */
export function evaluatePingTeZodiacs(
  selections: readonly string[],
  draw: Draw,
  scope: DrawScope = 'all',
): Win<{ matched: readonly string[]; drawZodiacs: readonly string[] }> {
  const zodiacs = normalizedZodiacs(selections)
  const drawn = drawZodiacs(draw, scope)
  const matched = zodiacs.filter((zodiac) => drawn.includes(zodiac))
  return { win: matched.length > 0, matched, drawZodiacs: [...new Set(drawn)] }
}

/** 特肖: the sign of the special number. */
export function evaluateSpecialZodiacs(
  selections: readonly string[],
  draw: Draw,
): Win<{ matched: readonly string[]; specialZodiac: string; specialNumber: string }> {
  const zodiacs = normalizedZodiacs(selections)
  const { code, zodiac2026: specialZodiac } = specialRow(draw)
  const matched = zodiacs.filter((zodiac) => zodiac === specialZodiac)
  return { win: matched.length > 0, matched, specialZodiac, specialNumber: code }
}

/** 六肖中特: the sign of the special number is among the six. */
export function evaluateSixZodiacSpecial(
  selections: readonly string[],
  draw: Draw,
): Win<{ zodiacs: readonly string[]; specialZodiac: string; specialNumber: string }> {
  const zodiacs = normalizedZodiacs(selections)
  requireCatalogCount('六肖中特', zodiacs)

  const { code, zodiac2026: specialZodiac } = specialRow(draw)
  return { win: zodiacs.includes(specialZodiac), zodiacs, specialZodiac, specialNumber: code }
}

/** 二连肖 to 五连肖: every sign was drawn. 带主肖 is only a matter of odds. */
export function evaluateLinkedZodiacs(
  betType: string,
  selections: readonly string[],
  draw: Draw,
  scope: DrawScope = 'all',
): Win<{ zodiacs: readonly string[]; missing: readonly string[]; drawZodiacs: readonly string[] }> {
  const [, count = ''] = /^([二三四五])连肖(?:带主肖)?$/.exec(betType) ?? []
  if (!count) throw new Error('该玩法不是已确认的连肖玩法')
  const required = '二三四五'.indexOf(count) + 2
  const zodiacs = normalizedZodiacs(selections)
  if (zodiacs.length !== required) throw new Error(`${betType}必须选择${required}个生肖`)

  const drawn = [...new Set(drawZodiacs(draw, scope))]
  const missing = zodiacs.filter((zodiac) => !drawn.includes(zodiac))
  return { win: missing.length === 0, zodiacs, missing, drawZodiacs: drawn }
}

// Colours

// Tails

/** 平尾: some number ends so. */
export function evaluateTail(
  tail: string,
  draw: Draw,
  scope: DrawScope = 'all',
): Win<{ tail: string; matched: readonly string[] }> {
  const [digit = ''] = normalizedTails([tail])
  const matched = drawnNumbers(draw, scope).filter((number) => number.endsWith(digit))
  return { win: matched.length > 0, tail: digit, matched }
}

/** 连尾 to 五连尾: for every tail some number ends so. */
export function evaluateLinkedTails(
  betType: string,
  tails: readonly string[],
  draw: Draw,
  scope: DrawScope = 'all',
): Win<{ tails: readonly string[]; missing: readonly string[] }> {
  const digits = normalizedTails(tails)
  requireSelectionKind(betType, 'linked-tails', '该玩法不是已确认的连尾玩法')
  requireCatalogCount(betType, digits)

  const drawn = drawnNumbers(draw, scope)
  const missing = digits.filter((digit) => !drawn.some((number) => number.endsWith(digit)))
  return { win: missing.length === 0, tails: digits, missing }
}

// The draw

/** Every selection of every order is held against the same draw. */
const normalizedDraw = oncePerLifetime((draw: Draw): readonly string[] => {
  const numbers = draw.map(normalizeNumber).filter((number) => number !== undefined)
  if (draw.length !== 7 || numbers.length !== 7 || !areDistinct(numbers)) {
    throw new Error('开奖数据必须是7个不重复的01–49号码')
  }
  return numbers
})

const drawnNumbers = (draw: Draw, scope: DrawScope): readonly string[] =>
  normalizedDraw(draw).slice(0, scope === 'regular' ? 6 : 7)

const specialNumber = (draw: Draw): string => normalizedDraw(draw)[6] ?? ''

const specialRow = (draw: Draw): NumberAttributeRow => attributesOf(specialNumber(draw))

/** The sign of each number, so one may stand several times. */
const drawZodiacs = (draw: Draw, scope: DrawScope): readonly string[] =>
  mapped(drawnNumbers(draw, scope), (number) => attributesOf(number).zodiac2026)

function attributesOf(number: string): NumberAttributeRow {
  const row = getNumberAttributes(number)
  if (!row) throw new Error(`号码${number}缺少生肖属性`)
  return row
}

// The selections

/** 7 and 07 are 07; nothing when it is no number from 1 to 49. */
export function normalizeNumber(value: string | number): string | undefined {
  const digits = String(value).trim()
  const isNumber = /^\d{1,2}$/.test(digits) && Number(digits) >= 1 && Number(digits) <= 49
  return isNumber ? digits.padStart(2, '0') : undefined
}

function normalizedSelections(selections: readonly string[], { retainOccurrences = false } = {}): readonly string[] {
  const numbers = selections.map(normalizeNumber).filter((number) => number !== undefined)
  if (numbers.length === selections.length && (retainOccurrences || areDistinct(numbers))) return numbers
  throw new Error(retainOccurrences ? '选择号码必须是01–49范围内的号码' : '选择号码必须是01–49范围内的不重复号码')
}

function normalizedTails(tails: readonly string[]): readonly string[] {
  const digits = tails.map((tail) => tail.trim())
  if (digits.every((digit) => /^\d$/.test(digit)) && areDistinct(digits)) return digits
  throw new Error('尾数必须是0–9范围内的不重复数字')
}

function normalizedZodiacs(selections: readonly string[]): readonly string[] {
  if (selections.length && selections.every(isZodiac) && areDistinct(selections)) return selections
  throw new Error('生肖选择项必须是十二生肖中的不重复值')
}

const areDistinct = (values: readonly string[]): boolean => new Set(values).size === values.length

function requireSelectionKind(betType: string, selectionKind: CatalogSelectionKind, refusal: string): void {
  if (getGameplayCatalogEntry(betType)?.selectionKind !== selectionKind) throw new Error(refusal)
}

/** How many selections a play takes stands in the catalog. */
function requireCatalogCount(betType: string, selections: readonly string[]): void {
  const { valid, errors } = validateGameplaySelections(betType, selections)
  if (!valid) throw new Error(errors.join('；'))
}
