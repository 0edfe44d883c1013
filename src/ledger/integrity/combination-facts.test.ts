/*
 * Checks which combination bets ledgerRefusal accepts and with which message it turns others down.
 * The function bet writes an order from short text, with counts and amounts that fit, and the
 * members passed last complete or damage it. The first table expects null, the second one message
 * for each row. An engine is connected before each test and reset afterwards; the last test puts
 * its own in place to change the main zodiac.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import type { Zodiac } from '../../engine/numbers/zodiac-table'
import { connectEngine } from '../engine-access/engine'
import { engineForTests, orderForTests } from '../engine-access/engine-for-tests'
import type { RecognisedOrder } from '../records/order-records'
import { ledgerRefusal } from './order-facts'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

/**
 * Keeps the names of the members but not their types, so a damaged value needs no cast.
 */
type Members = Partial<Record<keyof RecognisedOrder, unknown>>

/** An order for 10 a group: '马羊 马虎' are two groups. Damaged ledgers hold anything, so any member may be anything. */
function bet(gameplay: string, groups: string, members: Members = {}): RecognisedOrder {
  // Splits into single characters, so '12 13' means the pairs 1 and 2, 1 and 3, not the numbers 12
  // and 13.
  const generatedCombinations = groups.split(' ').map((group) => [...group])
  // Count and amount follow from the groups: '12 13' gives 2 and 20, which is why a row that sets
  // totalAmount to 10 contradicts itself.
  const count = generatedCombinations.length
  return {
    ...orderForTests({
      gameplay,
      selections: [...new Set(generatedCombinations.flat())],
      generatedCombinations,
      combinationCount: count,
      combinationSize: generatedCombinations[0]?.length ?? 0,
      totalAmount: count * 10,
    }),
    ...(members as Partial<RecognisedOrder>),
  }
}

/**
 * One bet type for each group, in the order of the groups.
 */
const types = (...generatedCombinationBetTypes: string[]) => ({ generatedCombinationBetTypes })
/**
 * Two bankers against three drags, one from each side, make 2 × 3 = 6 groups: 13 14 15 23 24 25.
 * The selections are written 01 and the groups 1, so the sound row also shows that both mean the
 * same number.
 */
const POOLS = {
  selections: ['01', '02', '03', '04', '05'],
  banker: ['1', '2'],
  drag: ['3', '4', '5'],
  mode: '胆拖',
  formalFacts: { bankerMode: 'parallel-pools' },
  sourceSelectionSemantics: { groupingKind: 'banker-drag', pricingBasis: 'per-generated-combination' },
}

/** 马拖羊虎鼠 is ['马', '羊虎鼠']. */
const drawnFrom = (...pools: string[]) => ({
  mode: '复式',
  sourceSelectionSemantics: {
    groupingKind: 'system-combination',
    pricingBasis: 'per-generated-combination',
    selectionPools: pools.map((pool) => ({ sourceSelections: [...pool], take: 1 })),
  },
})
/**
 * All three groups hold 马, the main zodiac with the usual test engine.
 */
const MAIN_ZODIAC_THRICE = types('二连肖带主肖', '二连肖带主肖', '二连肖带主肖')

// The group counts are what makes these complete: four numbers taken three at a time give 4
// groups, one banker leaves two places that three drags fill in 3 ways, and pools of 1, 2 and 2
// numbers give 1 × 2 × 2 = 4.
test.each<[string, RecognisedOrder]>([
  ['all groups of three out of four', bet('三中二', '123 124 134 234', { mode: '复式' })],
  ['one group, written down only as selections', bet('三中三', '123', { generatedCombinations: [] })],
  ['without a count or a size', bet('特串', '12', { combinationCount: null, combinationSize: 0 })],
  ['the main zodiac pays by other odds', bet('二连肖', '马羊 虎兔', types('二连肖带主肖', '二连肖'))],
  ['so does the tail 0', bet('连尾', '05 12', types('二连尾带零尾', '连尾'))],
  ['and with three tails', bet('三连尾带零尾', '051 123', types('三连尾带零尾', '三连尾'))],
  ['a banker with three drags', bet('三中三', '123 124 134', { banker: ['1'], drag: ['2', '3', '4'], mode: '胆拖' })],
  ['each of one pool with each of another', bet('二中二', '13 14 15 23 24 25', POOLS)],
  [
    'one zodiac with each of three',
    bet('二连肖', '马羊 马虎 马鼠', { ...drawnFrom('马', '羊虎鼠'), ...MAIN_ZODIAC_THRICE }),
  ],
  ['one number of each of three pools', bet('三中三', '124 125 134 135', drawnFrom('1', '23', '45'))],
])('sound: %s', (_what, order) => expect(ledgerRefusal(order)).toBeNull())

/**
 * Both sides are there, but the groups do not follow from them: 234 lacks the banker 1, or 1
 * stands on both sides.
 */
const SIDES = '胆拖组合与选择事实不一致'
/**
 * Here a side is missing, or a selection is on neither, like the 4 when the banker is 1 and the
 * drags are 2 and 3.
 */
const INCOMPLETE_SIDES = '胆拖选择事实不完整'
/**
 * Expected where one of two groups holds the main zodiac and there is no type at all, or just one
 * for both.
 */
const INCOMPLETE = '组合及逐组玩法事实不完整'
const WRONG_TYPE = '逐组玩法类别与选择内容不一致'

// Each row spoils one fact and leaves the rest plausible. Half a group at 10 does cost 5, so there
// the amount fits and the count is what is wrong. 12 and 21 are the same group, 1 and 01 the same
// number, and 12 13 is no full 复式 of 1, 2 and 3 because 23 is absent.
test.each<[string, RecognisedOrder]>([
  ['组合选择项为空、重复或不合法', bet('二中二', '12', { selections: ['1', '01'] })],
  ['组合选择项为空、重复或不合法', bet('二连肖', '马猫')],
  ['组合数量或金额事实不一致', bet('二中二', '12 13', { totalAmount: 10 })],
  ['组合数量或金额事实不一致', bet('二中二', '12', { combinationCount: 0.5, totalAmount: 5 })],
  ['组合长度与玩法不一致', bet('三中三', '123', { combinationSize: 2 })],
  ['组合事实格式不合法', bet('二中二', '12', { generatedCombinations: '12' })],
  ['组合数量或选择长度与玩法不一致', bet('三中二', '123 124 134 234', { combinationCount: 3, totalAmount: 30 })],
  ['组合数量或选择长度与玩法不一致', bet('二中二', '12', { selections: ['1', '2', '3'] })],
  ['组合选择长度与玩法不一致', bet('二中二', '12 134')],
  ['组合重复、非法或超出原选择范围', bet('二中二', '12 21')],
  ['组合重复、非法或超出原选择范围', bet('二中二', '12 13', { selections: ['1', '2', '4'] })],
  ['胆拖组合事实格式不合法', bet('二中二', '12', { banker: '1' })],
  [SIDES, bet('二中二', '13 14 15 23 24 25', { ...POOLS, formalFacts: {} })], // two bankers fill a group of two
  [SIDES, bet('二中二', '13 14 15 23 24 12', POOLS)], // both bankers in one group
  [SIDES, bet('三中三', '123 234', { banker: ['1'], drag: ['2', '3', '4'] })],
  [SIDES, bet('三中三', '123 124 134', { banker: ['1'], drag: ['1', '2', '3', '4'] })],
  [INCOMPLETE_SIDES, bet('二中二', '12 13', { mode: '胆拖' })],
  [INCOMPLETE_SIDES, bet('二中二', '12 13', { drag: ['2', '3'] })],
  [INCOMPLETE_SIDES, bet('三中三', '123 124 134', { banker: ['1'], drag: ['2', '3'] })],
  ['复式组合事实不完整', bet('二中二', '12 13', { mode: '复式' })],
  ['复式组合事实不完整', bet('二中二', '13 14 15 23 24', POOLS)],
  ['复式组合事实不完整', bet('三中三', '124 125 134', drawnFrom('1', '23', '45'))],
  ['复式组合事实不完整', bet('三中三', '124 125 134 123', drawnFrom('1', '23', '45'))], // two of one pool
  ['复式组合事实不完整', bet('三中三', '124 134', { ...drawnFrom('1', '23', '4'), selections: [...'12345'] })], // 5 is in no pool
  ['逐组玩法事实格式不合法', bet('二中二', '12', { generatedCombinationBetTypes: {} })],
  [INCOMPLETE, bet('二连肖', '马羊 虎兔')],
  [INCOMPLETE, bet('二连肖', '马羊 虎兔', types('二连肖带主肖'))],
  [WRONG_TYPE, bet('二连肖', '马羊 虎兔', types('二连肖', '二连肖'))],
  [WRONG_TYPE, bet('连尾', '05 12', types('连尾', '连尾'))],
  [WRONG_TYPE, bet('二连肖', '虎兔', { ...types('二连肖'), attributeContextId: 'lost' })], // no main zodiac to be had
])('%s', (issue, order) => expect(ledgerRefusal(order)).toBe(issue))

test('the main zodiac is that of the year in which the order was taken', () => {
  const engine = engineForTests()
  // In the order of the numbers: 01 is 羊, 02 is 马, and 13 is 羊 again, since (13 - 1) % 12 is 0.
  const signs = [...'羊马蛇龙兔虎牛鼠猪狗鸡猴'] as Zodiac[]
  connectEngine({
    ...engine,
    // Replaces only the zodiac and keeps the other attributes of the engine's row; where there is
    // no row, none is made up.
    numberAttributes(number) {
      const [row, zodiac2026] = [engine.numberAttributes(number), signs[(Number(number) - 1) % 12]]
      return row && zodiac2026 && { ...row, zodiac2026 }
    },
  })

  // With 羊 as the main zodiac, 马羊 pays by 二连肖带主肖 and 马虎 by plain 二连肖. With the usual test engine
  // 马虎 would count as 带主肖, so these types are sound only if the replaced attributes are used.
  const order = bet('二连肖', '马羊 马虎', { ...types('二连肖带主肖', '二连肖'), attributeContextId: 'year of 羊' })
  expect(ledgerRefusal(order)).toBeNull()
})
