import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { bookedOrderForTests, engineForTests } from '../engine-access/engine-for-tests'
import { createDefaultProfile } from '../facts/pricing'
import { workspaceShapeIssue } from '../integrity/workspace-shape'
import type { LedgerOrder } from '../records/order-records'
import type { WorkspaceState } from '../records/workspace-records'
import { restoreState } from './stored-workspace'
import { createState } from './workspace-state'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

const odds = (id: string) => ({ ...createDefaultProfile(), id })
const person = (name: string, nicknames: readonly string[], pricingProfileId = 'a') => ({
  id: name,
  name,
  nicknames,
  pricingProfileId,
  allowedPricingProfileIds: [pricingProfileId],
})
const order = (id: string, nickname: string, declarantId: string, members: Partial<LedgerOrder> = {}) =>
  bookedOrderForTests({ id, nickname, declarantId, pricingProfileId: 'b', ...members })

function restored(declarants: readonly object[], orders: readonly LedgerOrder[], ledger: object = {}): WorkspaceState {
  const stored = {
    ...createState(),
    draft: '特码01各10',
    ledger: { contractVersion: 'android-ledger-facts.v1', orders, submissionSources: [], ...ledger },
    declarants,
    pricingProfiles: { version: 'android-pricing-registry.v1', profiles: [odds('a'), odds('b')] },
  }
  return restoreState(JSON.stringify(stored))
}

const oddsOf = ({ ledger }: WorkspaceState) =>
  ledger.orders.map(({ id, pricingProfileId }) => `${id}:${pricingProfileId}`).join(' ')

test('orders under accepted nicknames take the odds of who accepted them', () => {
  const orders = [order('1', '乙', '甲'), order('2', '甲', '甲'), order('3', '乙', '甲', { status: 'settled' })]
  const state = restored([person('甲', ['甲', '乙'])], orders)
  const [first, second, third] = state.ledger.orders

  expect(workspaceShapeIssue(state)).toBeNull()
  expect(oddsOf(state)).toBe('1:a 2:b 3:a')
  expect(second).toEqual(orders[1])
  expect(first?.updatedAt).not.toBe(orders[0]?.updatedAt)
  expect(third?.updatedAt).toBe(first?.updatedAt)
})

test.each<[string, readonly object[], readonly LedgerOrder[], string]>([
  ['a nickname of two', [person('甲', ['甲', '丙']), person('乙', ['乙', '丙'])], [], '昵称归属不唯一，请先核对申报人'],
  [
    'a damaged order',
    [person('甲', ['甲', '乙'])],
    [order('1', '乙', '甲'), order('2', '甲', '甲', { amount: 0 })],
    '订单缺少有效金额',
  ],
])('%s: everything stays as stored, and nothing can be written', (_what, declarants, orders, reason) => {
  const state = restored(declarants, orders)
  expect(workspaceShapeIssue(state)).toBe(`${reason}；旧数据未改动，请保留备份并核对`)
  expect(state).toMatchObject({ draft: '', declarants, ledger: { orders } })
})

test('who was accepted and kept orders does not lock the ledger', () => {
  // 甲 accepted 乙 and released him again, but kept his orders; then 丙 accepted 甲.
  const declarants = [person('甲', []), person('丙', ['丙', '甲']), person('乙', ['乙'])]
  const state = restored(declarants, [order('1', '乙', '甲'), order('2', '甲', '丙')])

  expect(workspaceShapeIssue(state)).toBeNull()
  expect(state.declarants.map(({ name }) => name)).toEqual(['甲', '丙', '乙'])
  expect(oddsOf(state)).toBe('1:b 2:a')
})

test('who was accepted with all his orders goes', () => {
  const state = restored([person('乙', []), person('甲', ['甲', '乙'])], [order('1', '乙', '甲')])
  expect(state.declarants.map(({ name }) => name)).toEqual(['甲'])
})

test('a ledger of another form keeps its odds', () => {
  const state = restored([person('甲', ['甲', '乙'])], [order('1', '乙', '甲')], { contractVersion: 'v0' })
  expect(oddsOf(state)).toBe('1:b')
})
