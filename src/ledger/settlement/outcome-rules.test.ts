/*
 * Checks the rule of each kind of play through `orderOutcome`, with bets and results written as
 * short lines of text. `orderOf` turns a line into a booked order, and `told` turns its outcome
 * back into text. The tables cover the plain draw, the two scopes that change which numbers count,
 * and bets on the special number alone. The last test swaps the engine to show which sign table is
 * used.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { bookedOrderForTests, CONTEXT_FOR_TESTS, engineForTests } from '../engine-access/engine-for-tests'
import type { LedgerOrder } from '../records/order-records'
import type { DrawRecord, ImpactScope } from '../records/workspace-records'
import { orderOutcome } from './order-outcome'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

const drawOf = (special: number) => ({ numbers: [1, 2, 3, 4, 5, 6, special] }) as unknown as DrawRecord

/** `三中二 01 02 30`: each selection for 10, or 100 for all where they are one bet. */
function orderOf(bet: string, members: Partial<LedgerOrder> = {}): LedgerOrder {
  const [gameplay = '', ...selections] = bet.split(' ')
  // One bet covers all selections for plays that begin with 包 or 六肖 or end in 不中.
  const isOneBet = /^(?:包|六肖)|不中$/.test(gameplay)
  const isLinked = /连|[二三]中|特串/.test(gameplay)
  // 特肖 鼠 马 costs 2 × 10 = 20, 二连肖 马 鼠 costs 10 once, and 五不中 costs 100 however many numbers it
  // has.
  const totalAmount = isOneBet ? 100 : 10 * (isLinked ? 1 : selections.length)
  return bookedOrderForTests({ gameplay, selections, totalAmount, ...members })
}

/** `20 命中2项 2〈01 07〉`: what was won on, what is told of it, and the hits. */
function told(order: LedgerOrder, special = 7, scope?: ImpactScope): string {
  const outcome = orderOutcome(order, drawOf(special), scope)
  // A refusal is returned as text too, so a table row can expect it, as the 五不中 with a single
  // number does.
  if (!outcome.ok) return outcome.reason
  // Holds for each bet in the tables: won and a winning stake of 0 never go together.
  expect(outcome.won).toBe(outcome.winningStake > 0)
  return `${outcome.winningStake} ${outcome.detail} ${outcome.matchedCount}〈${outcome.matchedSelections.join(' ')}〉`
}

// Drawn are 马 蛇 龙 兔 虎 牛, and 鼠 as the special one.
test.each([
  ['特肖 鼠 马', '10 命中1项 1〈鼠〉'],
  ['特肖带主肖 马', '0 未中 0〈〉'],
  ['波色 红', '10 命中1项 1〈红〉'],
  ['六肖中特 鼠 牛 虎 兔 龙 蛇', '100 六肖中特命中 1〈鼠〉'],
  ['六肖中特 马 牛 虎 兔 龙 蛇', '0 未中 0〈〉'],
  ['特码 7 07 01', '20 命中2项 2〈07 07〉'], // paid twice, won twice
  ['平码 01 07', '10 命中1项 1〈01〉'],
  ['正码特 01 07', '20 命中2项 2〈01 07〉'],
  ['特串 07 01', '10 特串命中 2〈07 01〉'],
  ['特串 07 30', '0 特串未中 0〈〉'],
  ['特串 02 01', '0 特串未中 0〈〉'],
  ['平特 鼠 猪 马', '20 命中2项 2〈鼠 马〉'],
  ['平特一肖带主肖 猪', '0 未中 0〈〉'],
  ['二连肖 马 鼠', '10 连肖命中 2〈马 鼠〉'],
  ['平特三连肖带主肖 马 鼠 猪', '0 连肖未中 0〈马 鼠〉'],
  ['平尾 7 0', '10 命中1项 1〈7〉'],
  ['二连尾 1尾 7尾', '10 连尾命中 2〈1 7〉'],
  ['三连尾带零尾 1 7 0', '0 连尾未中 0〈1 7〉'],
  ['二中二 01 02', '10 二中二命中 2〈01 02〉'],
  ['三中三 01 02 07', '0 三中三未中 0〈01 02〉'],
  ['三中二 01 02 30', '10 三中二命中 2〈01 02〉'],
  ['三中二 01 07 30', '0 三中二未中 1〈01〉'],
  ['三中二全中 01 02 30', '0 三中二全中未中 2〈01 02〉'],
  ['三中二全中 01 02 03', '10 三中二全中命中 3〈01 02 03〉'],
  ['五不中 08 09 10 11 12', '100 五不中命中 1〈08 09 10 11 12〉'],
  ['五不中 07 09 10 11 12', '0 五不中未中 0〈〉'],
  ['五不中 07', '不中选择号码的范围、数量或唯一性不合法'],
])('%s', (bet, outcome) => expect(told(orderOf(bet))).toBe(outcome))

// `regular` takes 7 away from plays that ask for all seven, so 五不中 with 07 wins; 特码 and 特串 still
// see it as the special number. `all` adds 7 to plays that ask for six, yet 特串 still needs exactly
// one number besides the special one, so 02 01 loses.
test.each<[ImpactScope, string, string]>([
  ['regular', '五不中 07 09 10 11 12', '100 五不中命中 1〈07 09 10 11 12〉'],
  ['regular', '平特 鼠', '0 未中 0〈〉'],
  ['regular', '特串 07 01', '10 特串命中 2〈07 01〉'],
  ['regular', '特码 07', '10 命中1项 1〈07〉'],
  ['all', '二中二 07 01', '10 二中二命中 2〈07 01〉'],
  ['all', '平码 07', '10 命中1项 1〈07〉'],
  ['all', '特串 07 30', '0 特串未中 0〈〉'],
  ['all', '特串 02 01', '0 特串未中 0〈〉'],
])('with %s numbers: %s', (scope, bet, outcome) => expect(told(orderOf(bet), 7, scope)).toBe(outcome))

test.each([
  [49, '包单数 包大数 包合单 包绿波 包绿单 包绿大', '包双数 包小数 包合双 包红波 包绿双 包红大'],
  [10, '包双数 包小数 包合单 包蓝波 包蓝双 包蓝小', '包单数 包大数 包合双 包绿波 包蓝大 包红双'],
])('the special number %d wins %s', (special, winners, losers) => {
  // The play stands in as its own selection, because these bets are judged by their name and not
  // by what was selected.
  for (const play of winners.split(' '))
    expect(told(orderOf(`${play} ${play}`), special)).toBe(`100 ${play}命中 1〈${special}〉`)
  for (const play of losers.split(' ')) expect(told(orderOf(`${play} ${play}`), special)).toBe('0 未中 0〈〉')
})

test('signs are those of the order, whatever the year is now', () => {
  const engine = engineForTests()
  const numberAttributes: typeof engine.numberAttributes = (number, contextId) => {
    if (contextId === CONTEXT_FOR_TESTS) return engine.numberAttributes(number)
    // In any other context each number takes the sign of the one before it, and 1 that of 49. So 7
    // is no longer 鼠 but has the sign of 6, 牛.
    return engine.numberAttributes(Number(number) === 1 ? 49 : Number(number) - 1)
  }
  connectEngine({ ...engine, numberAttributes })

  // True means lost, as the text then starts with a winning stake of 0.
  const outcomesOf = (attributeContextId: string) =>
    ['特肖 鼠', '六肖中特 鼠 马 龙 兔 虎 蛇', '平特 鼠', '二连肖 鼠 虎'].map((bet) =>
      told(orderOf(bet, { attributeContextId })).startsWith('0'),
    )
  expect(outcomesOf(CONTEXT_FOR_TESTS)).toEqual([false, false, false, false])
  expect(outcomesOf('next-year')).toEqual([true, true, true, true])
})
