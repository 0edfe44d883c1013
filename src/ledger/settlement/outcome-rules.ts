import { attributes } from '../engine-access/engine'
import { displayedSelections, selectedNumbers } from '../facts/order-plays'
import type { PlayKind } from '../facts/plays'
import type { LedgerOrder } from '../records/order-records'
import type { DecidedOutcome } from '../records/settlement-records'
import type { DrawRecord, ImpactScope } from '../records/workspace-records'

/** An order without combinations against the numbers of an evening. */
interface Bet {
  readonly order: LedgerOrder
  /** The play by which it is calculated. */
  readonly play: string
  readonly evening: DrawnBalls
  /** The numbers that count for the play. */
  readonly drawn: readonly number[]
}

type Verdict = Omit<DecidedOutcome, 'ok' | 'slices'>

type Judge = (bet: Bet) => Verdict

export const OUTCOME_RULES: Readonly<Record<PlayKind, Judge>> = {
  numbers: eachHit(numbers),
  'distinct-numbers': eachHit(numbers),
  'missed-numbers': noneHit(numbers),
  zodiacs: eachHit(zodiacs),
  'six-zodiacs': wholeStake(zodiacs),
  tails: eachHit(tails),
  colours: eachHit(colours),
  package: wholeStake(packages),
  'linked-zodiacs': allHit(zodiacs, '连肖'),
  'linked-tails': allHit(tails, '连尾'),
  'linked-numbers': allHit(numbers),
  'two-of-three': someHit(numbers, (hits) => hits >= 2),
  'three-of-three': someHit(numbers, (hits) => hits === 3),
  'special-pair': specialPair,
}

/** The numbers of an evening, as far as they count for an order. */
interface DrawnBalls {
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
interface Comparison {
  readonly chosen: readonly string[]
  readonly hits: readonly string[]
}

type Compare = (bet: Bet) => Comparison

function numbers({ order, drawn }: Bet): Comparison {
  return compared(selectedNumbers(order).map(twoDigits), drawn.map(twoDigits))
}

function zodiacs({ order, drawn }: Bet): Comparison {
  return compared(chosenValues(order), zodiacsOf(drawn, order))
}

function colours({ order, drawn }: Bet): Comparison {
  const colourOf = (number: number) => attributes(number).waveColor
  return compared(chosenValues(order), drawn.map(colourOf))
}

function tails({ order, drawn }: Bet): Comparison {
  const tailOf = (number: number) => String(number % 10)
  return compared(chosenValues(order), drawn.map(tailOf))
}

/** 包红单 is a bet on the special number, whatever its selections are called. */
function packages({ play, drawn }: Bet): Comparison {
  const hits = drawn.filter((number) => packagesWith(number).includes(play))
  return { chosen: [play], hits: hits.map(twoDigits) }
}

/** 49 is 单, 大 and 合单 like any other number; nothing is a tie. */
function packagesWith(number: number): readonly string[] {
  const { waveColor, parity, numberSize, digitSumParity } = attributes(number)
  const halfWaves = [`包${waveColor}${parity}`, `包${waveColor}${numberSize}`]
  return [`包${waveColor}波`, ...halfWaves, `包${parity}数`, `包${numberSize}数`, `包合${digitSumParity}`]
}

/** A value that was chosen twice counts twice. */
function compared(chosen: readonly string[], drawn: readonly string[]): Comparison {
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
function eachHit(compare: Compare): Judge {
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
function wholeStake(compare: Compare): Judge {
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
function allHit(compare: Compare, name?: string): Judge {
  return (bet) => {
    const { chosen, hits } = compare(bet)
    const won = hits.length === chosen.length
    return { ...oneBet(bet, hits, won, name), matchedCount: won ? hits.length : 0 }
  }
}

function someHit(compare: Compare, areEnough: (hits: number) => boolean): Judge {
  return (bet) => {
    const { hits } = compare(bet)
    return oneBet(bet, hits, areEnough(hits.length))
  }
}

/** The special number and one of the others. */
function specialPair(bet: Bet): Verdict {
  const { special, regular } = bet.evening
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

function noneHit(compare: Compare): Judge {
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
