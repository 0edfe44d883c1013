import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { engineForTests, orderForTests } from '../engine-access/engine-for-tests'
import type { RecognisedOrder } from '../records/order-records'
import { engineRefusal, ledgerIssue } from './order-facts'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

/** A damaged ledger holds anything. */
const damaged = (members: object): RecognisedOrder => ({ ...orderForTests(), ...members })

test.each([
  [{}, null],
  [{ region: '澳门' }, 'invalid-region 订单彩种不合法'],
  [{ sourceSelectionSemantics: { sourceSelections: ['01', ' '] } }, 'invalid-selection 来源选择事实格式不合法'],
  [{ selections: ['01', ''] }, 'invalid-selection 订单缺少有效选择内容'],
  [{ selections: [] }, 'invalid-selection 订单缺少有效选择内容'],
  [{ amount: '10' }, 'invalid-amount 订单缺少有效金额'],
  [{ totalAmount: Number.POSITIVE_INFINITY }, 'invalid-amount 订单缺少有效金额'],
  [{ gameplay: '特码单数' }, 'unsupported-play 特码单数尚未接入已确认兑奖规则'],
  [{ gameplay: '十三不中' }, 'unsupported-play 十三不中尚未接入已确认兑奖规则'],
  [{ gameplay: 'constructor' }, 'unsupported-play constructor尚未接入已确认兑奖规则'],
  [{ totalAmount: 5 }, 'invalid-selection 订单总额不足以覆盖可能中奖投注'],
  [{ gameplay: '二中二', selections: ['1', '2'], totalAmount: 5 }, 'invalid-amount 组合数量或金额事实不一致'],
  [{ gameplay: '二中二', selections: ['1', '1'] }, 'invalid-combination-facts 组合选择项为空、重复或不合法'],
  [
    { gameplay: '平特二连肖', selections: ['马', '羊'], generatedCombinationBetTypes: ['二连肖'] },
    'invalid-combination-category 逐组玩法类别与选择内容不一致',
  ],
])('%j: %s', (members, expected) => {
  const issue = ledgerIssue(damaged(members))
  expect(issue && `${issue.code} ${issue.reason}`).toBe(expected)
})

const engine = engineForTests()
test.each([
  ['sound', engine, undefined, null],
  ['of an unknown year', engine, 'number-attributes:2025:lost', '缺少可验证的原年度依据'],
  [
    'refused',
    { ...engine, auditFormalOrder: () => '{"ok":false,"reason":"正式玩法尚未规范化"}' },
    undefined,
    '正式玩法尚未规范化',
  ],
  ['answered with nonsense', { ...engine, auditFormalOrder: () => 'ok' }, undefined, '正式投注事实契约无法验证'],
  ['before the engine is there', undefined, undefined, '正式投注事实契约无法验证'],
])('what the engine has against an order: %s', (_what, connected, attributeContextId, issue) => {
  connectEngine(connected)
  expect(engineRefusal(orderForTests({ ...(attributeContextId && { attributeContextId }) }))).toBe(issue)
})
