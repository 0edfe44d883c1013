import { LatePattern, type Pattern, rangeOf } from '../../language/late-pattern'
import type { SourceRange } from '../../language/source-text'
import { HAN_DIGITS } from '../../numbers/han-numerals'
import { SEMANTIC_HAN_DIGIT_ALIASES } from '../../numbers/slot-values'
import { PING_TE_ZODIAC_PATTERN } from '../lexicon/gameplay-words'
import { execWithLexicalPreflight, matchAllWithLexicalPreflight, matchAt } from '../lexicon/lexical-preflight'
import { EACH_MARKER } from '../lexicon/pricing-markers'
import { AMOUNT, LOCAL_PRICE_END, semanticAmountValue, TOTAL_TEXT, UNIT, UNIT_TEXT } from '../lexicon/written-amounts'
import { isNumberOfNextOrder } from '../roles/postfix-lines'
import { captured, capturedIfAny, overlaps, piecesOf, piecesWithin } from '../scan-text'
import type { PackageAmount } from './local-price-ranges'

/** A complete order on tails: its digits, its play and its one amount. */
export interface TailShape extends SourceRange, PackageAmount {
  readonly kind: 'ping' | 'linked'
  /** The word for 平尾, where it stands close to its tails. */
  readonly play?: SourceRange
  /** One digit each. */
  readonly tails: readonly SourceRange[]
  /** The one 尾 behind the digits, or that behind each of them. */
  readonly suffixes: readonly SourceRange[]
}

/** Every such order of a text, in text order. */
export function exactTailEvidence(text: string): readonly TailShape[] {
  const shapes: TailShape[] = []
  let rest = text
  for (let found = localExactTailEvidence(rest); found.length > 0; found = localExactTailEvidence(rest)) {
    const characters = rest.split('')
    for (const shape of withFollowers(found, rest)) {
      shapes.push(shape)
      // No order holds this character or ends before it, so none reaches into one that has been found.
      characters.fill('\0', shape.start, shape.end)
    }
    rest = characters.join('')
  }
  return shapes.toSorted((a, b) => a.start - b.start)
}

/** 平尾0尾100平尾1尾100 …: a search finds one order of a row without gaps, and each tells where the next one begins. */
function withFollowers(found: readonly TailShape[], text: string): readonly TailShape[] {
  return found.flatMap((shape, place) => {
    const limit = found[place + 1]?.start ?? text.length
    const row = [shape]
    for (let next = follower(shape, text, limit); next; next = follower(next, text, limit)) row.push(next)
    return row
  })
}

/** The order that begins right behind another one, if it clearly ends before the limit. */
function follower({ end }: TailShape, text: string, limit: number): TailShape | undefined {
  const nearEnd = Math.min(limit, end + 2 * LONGEST_FOLLOWER)
  const [next] = localExactTailEvidence(text.slice(end, nearEnd) + (nearEnd < text.length ? '\0' : ''))
  const isRead = next?.start === 0 && next.end <= LONGEST_FOLLOWER
  return isRead ? moved(next, end) : undefined
}

/** A longer one is left to the next search. */
const LONGEST_FOLLOWER = 40

function moved(shape: TailShape, distance: number): TailShape {
  const { amount, unit, play, tails, suffixes } = shape
  const behind = <Range extends SourceRange>(range: Range): Range => ({
    ...range,
    start: range.start + distance,
    end: range.end + distance,
  })
  return {
    ...behind(shape),
    amount: behind(amount),
    ...(unit && { unit: behind(unit) }),
    ...(play && { play: behind(play) }),
    tails: tails.map(behind),
    suffixes: suffixes.map(behind),
  }
}

/** The orders of the first way to write them that a text holds; none of them touches another. */
function localExactTailEvidence(text: string): readonly TailShape[] {
  if (!text.includes('尾')) return []

  const sharedTails = matchAllWithLexicalPreflight(text, SHARED_LINKED_TAILS)
  const [first] = sharedTails
  if (first && DECLARED_TOTAL.test(text.slice(rangeOf(first).end))) return []
  return firstFound(
    () => shapesOf(sharedTails, linkedShape),
    () => compactPingTailEvidence(text),
    () => shapesOf(matchAllWithLexicalPreflight(text, SINGLE_PING_TAIL), singlePingShape),
    () => shapesOf(matchAllWithLexicalPreflight(text, LINKED_TAILS), linkedShape),
  )
}

function firstFound(...finders: readonly (() => readonly TailShape[])[]): readonly TailShape[] {
  for (const find of finders) {
    const shapes = find()
    if (shapes.length > 0) return shapes
  }
  return []
}

const shapesOf = (
  matches: readonly RegExpExecArray[],
  shapeOf: (match: RegExpExecArray) => TailShape | undefined,
): readonly TailShape[] =>
  untilTheyTouch(
    matches.map(shapeOf).filter((shape) => shape !== undefined),
    matches[0]?.input ?? '',
  )

/**
 * What touches an order may read differently once the order is known, so the search begins anew there. A blank at its
 * end keeps them apart.
 */
function untilTheyTouch(inOrder: readonly TailShape[], text: string): readonly TailShape[] {
  const touching = inOrder.findIndex(({ start }, index) => {
    const previousEnd = inOrder[index - 1]?.end ?? -1
    return start === previousEnd && /\S/u.test(text.charAt(start - 1))
  })
  return touching < 0 ? inOrder : inOrder.slice(0, touching)
}

const priceOf = (match: RegExpExecArray): PackageAmount => ({
  amount: captured(match, 'amount'),
  unit: capturedIfAny(match, 'unit'),
})

// 平尾: the play, its tails and their price in any order, with nothing but light signs between them.

/** 平3尾各10, 平3.5.7尾各10, 各10平尾3.5. */
function compactPingTailEvidence(text: string): readonly TailShape[] {
  if (!text.includes('平')) return []

  const plainText = text.replace(OTHER_LIGHT_SIGNS, (sign) => '•'.repeat(sign.length))
  const brokenLists = piecesOf({ text, start: 0 }, DASHED_TAILS).filter(
    (list) => list.text.endsWith('尾') && /\d\d/.test(list.text),
  )
  const severalTails = SEVERAL_TAILS.flatMap((order) => pingShapes(plainText, order, brokenLists))
  return severalTails.length > 0
    ? untilTheyTouch(
        severalTails.toSorted((a, b) => a.start - b.start),
        text,
      )
    : untilTheyTouch(pingShapes(plainText, ONE_TAIL, brokenLists), text)
}

function pingShapes(text: string, order: Pattern, excluded: readonly SourceRange[]): readonly TailShape[] {
  const shapes: TailShape[] = []
  order.lastIndex = 0
  for (let match = execWithLexicalPreflight(text, order); match; match = execWithLexicalPreflight(text, order)) {
    const shape = compactPingShape(match)
    if (shape && !overlaps(shape, excluded)) shapes.push(shape)
    else order.lastIndex = match.index + 1
  }
  return shapes
}

/** Apart from its price, such an order holds its play, its digits and their 尾, which the play may say for all. */
function compactPingShape(match: RegExpExecArray): TailShape | undefined {
  const { start, end } = rangeOf(match)
  const price = captured(match, 'price')
  const words = [
    ...piecesWithin(match.input, { start, end: price.start }, /平特?尾?|\d|尾数?/gu),
    ...piecesWithin(match.input, { start: price.end, end }, /平特?尾?|\d|尾数?/gu),
  ]
  const [play, ...otherPlays] = words.filter(({ text }) => text.startsWith('平'))
  const suffixes = words.filter(({ text }) => text.startsWith('尾'))
  const tails = words.filter(({ text }) => /\d/.test(text))
  const namesTails = suffixes.length === 1 || suffixes.length === tails.length || play?.text.endsWith('尾')
  if (!play || otherPlays.length > 0 || !namesTails) return undefined

  const value = semanticAmountValue(captured(match, 'amount').text)
  const isDashed = DASHED.test(price.text)
  if (!(value > 0 && Number.isFinite(value)) || (isDashed && suffixes.length < 2)) return undefined
  return { kind: 'ping', start, end, play, tails, suffixes, ...priceOf(match) }
}

/** Signs with which people calculate, choose or end an order. All others are light. */
const HEAVY_SIGNS = '+=×*÷/|;；.!！?？~_−—–()（）\\[\\]【】{}<>《》「」『』\\\\\\-'

/** Light signs that also part tails, or stand for money. */
const LIGHT_SIGNS = ',，、。…·・‧⋯#¥'

/** There are thousands more. For one of their own kind in their place, the patterns below stay small. */
const OTHER_LIGHT_SIGNS = new RegExp(`(?![${HEAVY_SIGNS}${LIGHT_SIGNS}])[\\p{P}\\p{S}\\p{M}]`, 'gu')

const BRIDGE = `[\\s${LIGHT_SIGNS}•]*`
const DASH = '[—–-]'
const DASHED = new RegExp(DASH, 'u')

/** 12-3尾: between dashes a tail is one digit, so this is something else. */
const DASHED_TAILS = new RegExp(`(?<!\\d)\\d+(?:\\s*${DASH}\\s*\\d+)+(?:\\s*尾)?`, 'gu')

/** 香港平3尾各10: the name of a draw is no part of the word. */
const BEHIND_REGION = '(?<=香港|澳门|[新老]澳)(?=平)'

const SEVERAL_TAILS = severalTails()

function severalTails(): readonly Pattern[] {
  const parts = (...inOrder: readonly string[]): string => inOrder.join(BRIDGE)
  const play = '平特?尾?'
  // 各20 60 above 8尾平特200: the total is no tail.
  const tails = `(?!\\d{2,}\\s*[\\r\\n])\\d(?:(?:[\\s.,，、。…·・‧⋯]*\\d){1,9}|(?:\\s*${DASH}\\s*\\d){1,9})`
  const suffixedTails = `${parts('\\d', '尾数?')}(?:${BRIDGE}${parts('\\d', '尾数?')}){1,9}`
  const suffix = `(?:${BRIDGE}尾数?)?`

  const tailList = `(?:${tails}${suffix}|${suffixedTails})`
  const selections = `(?:${parts(play, tailList)}|${parts(tailList, play)})`
  const dashedPrice = `(?<price>(?:${EACH_MARKER}|=)(?:${BRIDGE}|[ \\t]*${DASH}[ \\t]*)${AMOUNT})`
  const price = `(?<price>${parts(EACH_MARKER, AMOUNT)})(?:\\s*${UNIT})?`
  return [
    `${parts(selections, dashedPrice)}\\s*${UNIT}?`, // 平3.5尾各10, 3.5平尾各10, 平3尾5尾各10
    `(?:${play}${BRIDGE})?${parts(price, `(?:${play}${BRIDGE})?${tails}${suffix}`)}`, // 各10平尾3.5, 平各10 3.5尾
  ].map((order) => new LatePattern(`(?:(?<![\\p{L}\\p{N}])|${BEHIND_REGION})${order}${LOCAL_PRICE_END}`, 'dgu'))
}

/** 平3尾各10, 3尾平10, and 01各10平3尾20. In 鼠10平 3尾各20 the play belongs to the price that it touches. */
const ONE_TAIL = new LatePattern(
  `(?:(?:(?:(?<![\\p{L}\\p{N}])|${BEHIND_REGION})平${BRIDGE}|(?<=\\p{N})平)\\d${BRIDGE}尾|` +
    `(?<![\\p{L}\\p{N}])\\d${BRIDGE}尾${BRIDGE}平特?尾?)${BRIDGE}` +
    `(?<price>(?:(?:${EACH_MARKER}|=)${BRIDGE})?${AMOUNT})\\s*${UNIT}?${LOCAL_PRICE_END}`,
  'dgu',
)

// 平特3尾100: the play is written as for a zodiac. In 鼠10平特，3尾各20 it belongs to the price that it touches.

function singlePingShape(match: RegExpExecArray): TailShape | undefined {
  const { start, end } = rangeOf(match)
  // 平尾7尾 above 26=30
  const isNextOrder = isNumberOfNextOrder(match.input, captured(match, 'amount'))
  if (isNextOrder || /^\s*尾/u.test(match.input.slice(end))) return undefined
  const tails = [captured(match, 'tail')]
  return { kind: 'ping', start, end, tails, suffixes: [captured(match, 'suffix')], ...priceOf(match) }
}

const PING_BEFORE_TAIL = `(?:${PING_TE_ZODIAC_PATTERN}(?:平?尾)?|平尾(?:零尾)?)`
const BEHIND_PRICE = `\\d(?:${UNIT_TEXT})?`

const SINGLE_PING_TAIL = new LatePattern(
  `(?:(?<!${BEHIND_PRICE})${PING_BEFORE_TAIL}[\\s.,，、。:：]*|(?<=${BEHIND_PRICE})${PING_BEFORE_TAIL})` +
    `(?<tail>[\\d${HAN_DIGITS}])\\s*(?<suffix>尾)[\\s.,，、。]*(?:[=/:：]\\s*)?` +
    `(?:(?:各[数号码]|[数号码]各|[各每下买投共])[\\s.,，、。]*)*${AMOUNT}\\s*${UNIT}?`,
  'dgu',
)

// 三连尾1.2.3各10, 二连尾1.2尾3.4尾10, 1.2/3.4/二连尾各10: as many tails in each group as the play says, and none of them twice.

function linkedShape(match: RegExpExecArray): TailShape | undefined {
  const { count = '' } = match.groups ?? {}
  if (matchAt(match.input, captured(match, 'amount').start, TAIL_GROUP)) return undefined

  const size = Number(SEMANTIC_HAN_DIGIT_ALIASES.get(count) ?? count)
  const tails = captured(match, 'tails')
  const groups = tails.text.split(/[/尾]/u).map((group) => group.match(/\d/g) ?? [])
  const isWhole = groups.every((group) => group.length === 0 || (group.length === size && new Set(group).size === size))
  if (!isWhole) return undefined
  return { kind: 'linked', ...rangeOf(match), tails: piecesOf(tails, /\d/g), suffixes: [], ...priceOf(match) }
}

const TAIL_SEPARATORS = '[\\s.,，、-]+'
const TAIL_LIST = `\\d(?:${TAIL_SEPARATORS}\\d)*`

/** 二连尾1、4尾7、9尾50: the 7 is a tail, too. */
const TAIL_GROUP = new RegExp(`${TAIL_LIST}\\s*尾`, 'uy')

/** It begins where the groups begin, else a long list would be read again from each of its digits. */
const SHARED_LINKED_TAILS = new LatePattern(
  `(?<!\\d(?:${TAIL_SEPARATORS}|\\s*/\\s*))(?<tails>(?:${TAIL_LIST}\\s*/\\s*){2,})` +
    `(?<count>[二三四五])连尾(?:带零尾)?\\s*(?:[各每]组|各)\\s*${AMOUNT}\\s*${UNIT}?`,
  'dgu',
)

/** With a total the groups are left to those who can check it. */
const DECLARED_TOTAL = new RegExp(TOTAL_TEXT, 'u')

const LINKED_TAILS = new LatePattern(
  `(?<count>[二三四五2-5])连尾(?:带零尾)?\\s*(?<tails>${TAIL_LIST}(?:\\s*尾[\\s.,，、/]*${TAIL_LIST})*)` +
    `\\s*(?:(?:尾(?:\\s*一组)?|一组)(?:\\s*(?:[各每]组|各))?|[各每]组|各)\\s*${AMOUNT}\\s*${UNIT}?`,
  'dgu',
)
