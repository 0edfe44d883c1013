import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { bookedOrderForTests, engineForTests } from '../engine-access/engine-for-tests'
import type { LedgerOrder } from '../records/order-records'
import { numberRiskCombinations } from './number-combinations'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

const system = {
  gameplay: '二中二',
  mode: '复式',
  selections: ['01', '02', '03', '04'],
  combinationCount: 6,
  totalAmount: 60,
} as const
const bankers = {
  gameplay: '三中三',
  mode: '胆拖',
  selections: ['05', '01', '02', '03'],
  banker: ['05'],
  drag: ['01', '02', '03'],
  combinationCount: 3,
  totalAmount: 30,
} as const
const MISSING = '缺少可验证的复式或胆拖组合明细'
const INVALID = '组合号码或胆拖内容不合法'
const INCOMPLETE = '胆拖选择事实不完整'
const COUNT = '组合数量或每注金额无法核对'

test.each<[string, Partial<LedgerOrder>, string]>([
  ['one combination', { gameplay: '三中三', selections: ['03', '01', '02'], totalAmount: 10 }, '03-01-02'],
  ['a pool', system, '01-02 01-03 01-04 02-03 02-04 03-04'],
  ['bankers and drag', bankers, '05-01-02 05-01-03 05-02-03'],
  [
    'combinations that the order brings',
    {
      ...system,
      selections: ['01', '02'],
      combinationCount: 1,
      totalAmount: 10,
      generatedCombinations: [['02', '01']],
    },
    '02-01',
  ],
  [
    'the same with a wrong count',
    { ...system, generatedCombinations: [['01', '02']] },
    '组合数量或选择长度与玩法不一致',
  ],
  ['a count that does not fit', { ...system, combinationCount: 5 }, COUNT],
  ['a total that does not fit', { ...system, totalAmount: 50 }, COUNT],
  ['more numbers than one combination has', { ...system, mode: null }, MISSING],
  ['a number twice', { ...system, selections: ['01', '02', '03', '3'] }, INVALID],
  ['no such number', { ...system, selections: ['01', '02', '03', '50'] }, INVALID],
  ['a banker from elsewhere', { ...bankers, banker: ['06'] }, INVALID],
  ['a banker that is also dragged', { ...bankers, banker: ['01'] }, INVALID],
  ['nothing but bankers', { ...bankers, banker: ['05', '01', '02'], drag: ['03'] }, INVALID],
  ['a drag in a pool', { ...system, drag: ['01'] }, INCOMPLETE],
  ['a drag without banker', { ...bankers, banker: [] }, INCOMPLETE],
  ['a banker without drag', { ...bankers, drag: [] }, COUNT],
  ['damaged selections', { ...system, selections: undefined as never }, MISSING],
])('%s', (_, order, combinations) => {
  const found = numberRiskCombinations(bookedOrderForTests({ ...order }))
  expect(found.ok ? found.combinations.map((combination) => combination.join('-')).join(' ') : found.reason).toBe(
    combinations,
  )
})
