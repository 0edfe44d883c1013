import { expect, test } from 'vitest'
import { orderForTests } from '../engine-access/engine-for-tests'
import type { RecognisedOrder } from '../records/order-records'
import { ledgerRefusal } from './order-facts'

const SIGNS = '生肖选择项必须是十二生肖中的不重复值'
const MISSED = '不中选择号码的范围、数量或唯一性不合法'
const SHORT = '订单总额不足以覆盖可能中奖投注'

/** An order for 10 on each value, unless the total says something else. */
const issueOf = (gameplay: string, selections: string, totalAmount?: number, members: Partial<RecognisedOrder> = {}) =>
  ledgerRefusal(
    orderForTests({ gameplay, selections: selections.split(' '), ...(totalAmount && { totalAmount }), ...members }),
  )

test.each([
  ['特肖', '马 羊', null],
  ['平特带主肖', '马 马', SIGNS],
  ['平特一肖', '猫', SIGNS],
  ['六肖中特', '马 蛇 龙 兔 虎 牛', null],
  ['六肖中特', '马 蛇 龙 兔 虎', '六肖中特必须选择六个不重复生肖'],
  ['平尾', '0 5 5', null],
  ['平尾零尾', '10', '尾数选择项必须是0至9'],
  ['波色', '红 红', null],
  ['波色', '07 8', null],
  ['波色', '红 07', '选择号码必须在01至49范围内'],
  ['特码', '07 07 49', null],
  ['特码', '50', '选择号码必须在01至49范围内'],
  ['特码', '007', '选择号码必须在01至49范围内'],
  ['平码', '07 7', '选择号码必须是01至49范围内的不重复号码'],
  ['五不中', '1 2 3 4 5', null],
  ['五不中', '1 2 3 4', MISSED],
  ['十二不中', '1 2 3 4 5 6 7 8 9 10 11 11', MISSED],
  ['包红波', '随便 什么', null], // its selections only tell where it came from
])('%s %s: %s', (gameplay, selections, issue) => expect(issueOf(gameplay, selections)).toBe(issue))

test.each([
  ['特码', '07 07', 19.99, SHORT],
  ['特码', '07 07', 25, null],
  ['特码', '07 07', 20 - 1e-14, null], // binary fractions
  ['五不中', '1 2 3 4 5', 10, null], // one stake on all five
  ['六肖中特', '马 蛇 龙 兔 虎 牛', 9, SHORT],
])('%s %s, 10 each, paid %d: %s', (gameplay, selections, total, issue) =>
  expect(issueOf(gameplay, selections, total)).toBe(issue),
)

test.each<[Partial<RecognisedOrder>, boolean]>([
  [{ generatedCombinations: [['01', '02']] }, true], // the order itself
  [{ generatedCombinations: [['02', '01']] }, false],
  [{ generatedCombinations: [['01'], ['02']] }, false],
  [{ banker: ['01'] }, false],
  [{ generatedCombinationBetTypes: ['特码'] }, false],
])('combinations on a play without any: %j', (members, isSound) => {
  expect(issueOf('特码', '01 02', 20, members)).toBe(isSound ? null : '非组合玩法含有冲突组合事实')
})
