import { attributes } from '../engine-access/engine'
import { displayedSelections, selectedNumbers, specialNumberOrder } from '../facts/order-plays'
import type { LedgerOrder } from '../records/order-records'
import type { DecidedOutcome } from '../records/settlement-records'
import type { DrawRecord, ImpactScope } from '../records/workspace-records'

interface OutcomeRule {
  readonly covers: (play: string, order: LedgerOrder) => boolean
  readonly judge: (bet: Bet) => Verdict
}

/** An order without combinations against the numbers of an evening. */
interface Bet {
  readonly order: LedgerOrder
  /** The play by which it is calculated. */
  readonly play: string
  readonly drawn: DrawnBalls
}

type Verdict = Omit<DecidedOutcome, 'ok' | 'slices'>

/** The first rule that covers a play decides. Where only the special number counts, no setting of the user changes that. */
// biome-ignore format: a table
export const OUTCOME_RULES: readonly OutcomeRule[] = [
  { covers: named('特肖', '特肖带主肖'), judge: eachHit(zodiacs('special')) },
  { covers: named('波色'), judge: eachHit(colours('special')) },
  { covers: named('六肖中特'), judge: wholeStake(zodiacs('special')) },
  { covers: (play) => play.startsWith('包'), judge: wholeStake(packages) },
  { covers: (_play, order) => specialNumberOrder(order), judge: eachHit(numbers('special')) },
  { covers: named('平码'), judge: eachHit(numbers('regular')) },
  { covers: named('正码特'), judge: eachHit(numbers('all')) },
  { covers: named('特串'), judge: specialPair },
  { covers: named('平特', '平特带主肖', '平特一肖', '平特一肖带主肖'), judge: eachHit(zodiacs('all')) },
  { covers: (play) => /^[二三四五]连肖(?:带主肖)?$/.test(play), judge: allHit(zodiacs('all'), '连肖') },
  { covers: named('平尾', '平尾零尾'), judge: eachHit(tails('all')) },
  { covers: (play) => play.includes('连尾'), judge: allHit(tails('all'), '连尾') },
  { covers: named('二中二', '三中三'), judge: allHit(numbers('regular')) },
  { covers: named('三中二'), judge: someHit(numbers('regular'), (hits) => hits >= 2) },
  { covers: named('三中二全中'), judge: someHit(numbers('regular'), (hits) => hits === 3) },
  { covers: (play) => play.endsWith('不中'), judge: noneHit(numbers('all')) },
]

function named(...plays: readonly string[]): OutcomeRule['covers'] {
  const names = new Set(plays)
  return (play) => names.has(play)
}

/** The numbers of an evening, as far as they count for an order. */
export interface DrawnBalls {
  /** Always the seventh alone. */
  readonly special: readonly number[]
  /** For plays that by themselves ask for the first six. */
  readonly regular: readonly number[]
  /** For plays that by themselves ask for all seven. */
  readonly all: readonly number[]
}

export function drawnBalls({ numbers }: DrawRecord, scope: ImpactScope): DrawnBalls {
  const firstSix = numbers.slice(0, 6)
  return {
    special: numbers.slice(6),
    regular: scope === 'all' ? numbers : firstSix,
    all: scope === 'regular' ? firstSix : numbers,
  }
}

/** What an order chose, and what of it was drawn. */
type Comparison = (bet: Bet) => { readonly chosen: readonly string[]; readonly hits: readonly string[] }

function numbers(balls: keyof DrawnBalls): Comparison {
  return ({ order, drawn }) => compared(selectedNumbers(order).map(twoDigits), drawn[balls].map(twoDigits))
}

function zodiacs(balls: keyof DrawnBalls): Comparison {
  return ({ order, drawn }) => compared(chosenValues(order), zodiacsOf(drawn[balls], order))
}

function colours(balls: keyof DrawnBalls): Comparison {
  const colourOf = (number: number) => attributes(number).waveColor
  return ({ order, drawn }) => compared(chosenValues(order), drawn[balls].map(colourOf))
}

function tails(balls: keyof DrawnBalls): Comparison {
  const tailOf = (number: number) => String(number % 10)
  return ({ order, drawn }) => compared(chosenValues(order), drawn[balls].map(tailOf))
}

/** 包红单 is a bet on the special number, whatever its selections are called. */
function packages({ play, drawn }: Bet): ReturnType<Comparison> {
  const hits = drawn.special.filter((number) => packagesWith(number).includes(play))
  return { chosen: [play], hits: hits.map(twoDigits) }
}

/** 49 is 单, 大 and 合单 like any other number; nothing is a tie. */
function packagesWith(number: number): readonly string[] {
  const { waveColor, parity, numberSize, digitSumParity } = attributes(number)
  const halfWaves = [`包${waveColor}${parity}`, `包${waveColor}${numberSize}`]
  return [`包${waveColor}波`, ...halfWaves, `包${parity}数`, `包${numberSize}数`, `包合${digitSumParity}`]
}

/** A value that was chosen twice counts twice. */
function compared(chosen: readonly string[], drawn: readonly string[]): ReturnType<Comparison> {
  return { chosen, hits: chosen.filter((value) => drawn.includes(value)) }
}

const twoDigits = (number: number): string => String(number).padStart(2, '0')

/** 马, 红, or 5 for 5尾. */
export function chosenValues(order: LedgerOrder): readonly string[] {
  return displayedSelections(order)
    .map((value) => value.replace(/尾$/, '').trim())
    .filter(Boolean)
}

/** By the zodiac table of the order, whatever the year is now. */
export function zodiacsOf(balls: readonly number[], { attributeContextId }: LedgerOrder): readonly string[] {
  return balls.map((number) => attributes(number, attributeContextId).zodiac2026)
}

/** Every selection is a bet of its own. */
function eachHit(compare: Comparison): OutcomeRule['judge'] {
  return (bet) => {
    const { hits } = compare(bet)
    return {
      won: hits.length > 0,
      winningStake: hits.length * bet.order.amount,
      detail: hits.length ? `命中${hits.length}项` : '未中',
      matchedCount: hits.length,
      matchedSelections: hits,
    }
  }
}

/** All selections are one bet, and one hit wins all that was paid. */
function wholeStake(compare: Comparison): OutcomeRule['judge'] {
  return (bet) => {
    const { hits } = compare(bet)
    const won = hits.length > 0
    return {
      won,
      winningStake: won ? bet.order.totalAmount : 0,
      detail: won ? `${bet.play}命中` : '未中',
      matchedCount: hits.length,
      matchedSelections: hits,
    }
  }
}

/** One missing value loses the bet; what was drawn is told all the same. */
function allHit(compare: Comparison, name?: string): OutcomeRule['judge'] {
  return (bet) => {
    const { chosen, hits } = compare(bet)
    const won = hits.length === chosen.length
    return { ...oneBet(bet, hits, won, name), matchedCount: won ? hits.length : 0 }
  }
}

function someHit(compare: Comparison, areEnough: (hits: number) => boolean): OutcomeRule['judge'] {
  return (bet) => {
    const { hits } = compare(bet)
    return oneBet(bet, hits, areEnough(hits.length))
  }
}

/** The special number and one of the others. */
function specialPair(bet: Bet): Verdict {
  const { special, regular } = bet.drawn
  const chosen = selectedNumbers(bet.order)
  const others = chosen.filter((number) => !special.includes(number))
  const won = chosen.length === 2 && others.length === 1 && others.every((number) => regular.includes(number))
  return oneBet(bet, won ? chosen.map(twoDigits) : [], won)
}

function oneBet({ order, play }: Bet, hits: readonly string[], won: boolean, name = play): Verdict {
  return {
    won,
    winningStake: won ? order.amount : 0,
    detail: `${name}${won ? '命中' : '未中'}`,
    matchedCount: hits.length,
    matchedSelections: hits,
  }
}

function noneHit(compare: Comparison): OutcomeRule['judge'] {
  return (bet) => {
    const { order, play } = bet
    const { chosen, hits } = compare(bet)
    const won = !hits.length
    return {
      won,
      winningStake: won ? order.totalAmount : 0,
      detail: `${play}${won ? '命中' : '未中'}`,
      matchedCount: won ? (order.combinationCount ?? 1) : 0,
      matchedSelections: won ? chosen : [],
    }
  }
}
