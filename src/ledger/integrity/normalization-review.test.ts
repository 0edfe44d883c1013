import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { bookedOrderForTests, engineForTests } from '../engine-access/engine-for-tests'
import type { WorkspaceState } from '../records/workspace-records'
import { auditLedgerNormalization, ledgerWriteIssue } from './normalization-review'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

const UPGRADE = '旧订单字段或年度依据尚未核实；已停止新入账及升级写入，未迁移或删除订单'
const REVIEW = '当前订单事实有错误，请核对原单；校验通过前不保存变更'
const CURRENT = 'android-ledger-facts.v1'

const workspaceOf = (orders: readonly object[], contractVersion?: string) =>
  ({ ledger: { orders, ...(contractVersion && { contractVersion }) } }) as unknown as WorkspaceState

const order = (members: object = {}) => ({ ...bookedOrderForTests(), ...members })

test.each<[string, WorkspaceState, string | null, readonly string[]]>([
  ['nothing booked yet', workspaceOf([]), null, []],
  ['an empty ledger of another time', workspaceOf([], 'android-ledger-facts.v0'), UPGRADE, []],
  ['sound', workspaceOf([order()], CURRENT), null, []],
  ['an old ledger', workspaceOf([order()]), UPGRADE, ['旧台账尚未确认字段升级']],
  ['an order of old form', workspaceOf([order({ formalFacts: null })], CURRENT), UPGRADE, []],
  [
    'an unknown year',
    workspaceOf([order({ attributeContextId: 'lost' })], CURRENT),
    UPGRADE,
    ['缺少可验证的原年度依据'],
  ],
  ['a damaged order', workspaceOf([order({ amount: 0 })], CURRENT), REVIEW, ['订单缺少有效金额']],
])('%s', (_what, workspace, reason, problems) => {
  const review = auditLedgerNormalization(workspace)

  expect(review.reason).toBe(reason)
  expect(review.entries.flatMap((entry) => entry.problems)).toEqual(problems)
  expect(review.ok).toBe(reason === null)
  // An order that is merely wrong does not keep others from being booked; its own audit tells.
  expect(ledgerWriteIssue(workspace)).toBe(reason === REVIEW ? null : reason)
})

test('a damaged workspace is told, not looked into', () => {
  const damaged = { ledger: { orders: [null] } } as unknown as WorkspaceState
  expect(auditLedgerNormalization(damaged)).toMatchObject({ ok: false, requiresUpgrade: true, entries: [] })
  expect(ledgerWriteIssue(damaged)).toContain('订单台账第1条记录格式损坏')
})
