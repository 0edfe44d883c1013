import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { bookedOrderForTests, engineForTests } from '../engine-access/engine-for-tests'
import { createDefaultProfile } from '../facts/pricing'
import type { Declarant, LedgerOrder } from '../records/order-records'
import type { WorkspaceState } from '../records/workspace-records'
import { declarantForTests } from '../workspace/books-for-tests'
import { createState } from '../workspace/workspace-state'
import { type DeclarantPatch, updateDeclarant } from './declarant-settings'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

const jia = declarantForTests('甲', {
  ...{ nicknames: ['甲', '乙'], pricingProfileId: 'A' },
  ...{ multiPricingEnabled: true, allowedPricingProfileIds: ['A', 'B'] },
})

/** `甲A 乙A 丙B`: an order under each sender with its odds, all booked for 甲. */
function workspaceOf(orders: string, declarant: Partial<Declarant> = {}): WorkspaceState {
  const state = createState()
  const profiles = ['A', 'B', 'C'].map((id) => ({ ...createDefaultProfile(), id, name: id }))
  return {
    ...state,
    declarants: [{ ...jia, ...declarant }],
    pricingProfiles: { ...state.pricingProfiles, profiles },
    ledger: { ...state.ledger, orders: orders.split(' ').map(orderOf) },
  }
}

const orderOf = ([nickname = '', pricingProfileId = '']: string, index: number): LedgerOrder =>
  bookedOrderForTests({ id: `order-${index}`, groupId: `message-${index}`, nickname, pricingProfileId })

const told = ({ ledger }: WorkspaceState) =>
  ledger.orders.map(({ nickname, pricingProfileId }) => nickname + pricingProfileId).join(' ')

test.each<[string, string, DeclarantPatch, string]>([
  ['one profile for all', '甲A 丙B 乙A', { multiPricingEnabled: false }, '甲A 丙A 乙A'],
  ['another one for all', '甲A 丙A 乙A', { pricingProfileId: 'B', multiPricingEnabled: false }, '甲B 丙B 乙B'],
  [
    'several allowed',
    '甲A 丙B 乙A',
    { multiPricingEnabled: true, allowedPricingProfileIds: ['A', 'B'] },
    '甲A 丙B 乙A',
  ],
  ['only one allowed, priced alike', '甲A 丙A 乙A', { allowedPricingProfileIds: ['B'] }, '甲B 丙B 乙A'],
  ['only one allowed, priced apart', '甲A 丙B 乙A', { allowedPricingProfileIds: ['C'] }, '甲A 丙B 乙A'],
  ['accepted nicknames follow the first', '甲A 乙A', { pricingProfileId: 'B' }, '甲A 乙B'],
  ['no question of odds', '甲C 乙C', { bareZodiacOrderMode: 'zodiac' }, '甲C 乙C'],
])('%s: %s', (_what, orders, patch, expected) => {
  const before = workspaceOf(orders)
  const answer = updateDeclarant(before, jia.id, patch)
  expect(answer.ok && told(answer.state)).toBe(expected)

  const { ledger, declarants } = answer.state
  expect(declarants[0]).toMatchObject(patch)
  for (const [index, order] of ledger.orders.entries()) {
    const known = before.ledger.orders[index]
    if (order.pricingProfileId === known?.pricingProfileId) expect(order).toBe(known)
    else expect(order.updatedAt).not.toBe(known?.updatedAt)
  }
})

test('settled orders under accepted nicknames follow too, other settled orders do not', () => {
  const before = workspaceOf('甲A 乙A')
  const orders = before.ledger.orders.map((order) => ({ ...order, status: 'settled' }))
  const answer = updateDeclarant({ ...before, ledger: { ...before.ledger, orders } }, jia.id, {
    pricingProfileId: 'B',
    multiPricingEnabled: false,
  })
  expect(told(answer.state)).toBe('甲A 乙B')
  expect(answer.state.declarants[0]?.allowedPricingProfileIds).toEqual(['B'])
})

test.each<[string, object, string, Partial<Declarant>?]>([
  [jia.id, { drawImpactEnabled: 'no' }, '申报人开奖号码影响开关无效'],
  ['nobody', { bareZodiacOrderMode: 'zodiac' }, '申报人不存在'],
  ['nobody', { pricingProfileId: 'A' }, '申报人无效'],
  [jia.id, { pricingProfileId: 'gone' }, '赔率配置不存在或不唯一'],
  [jia.id, { allowedPricingProfileIds: ['A', 'gone'] }, '赔率配置不存在或不唯一'],
  [jia.id, { bareZodiacOrderMode: 'zodiac' }, '赔率配置不存在或不唯一', { pricingProfileId: 'gone' }],
  [jia.id, { pricingProfileId: 'A' }, '申报人的主赔率配置不存在或不唯一', { pricingProfileId: 'gone' }],
])('%s with %j is refused: %s', (id, patch, reason, declarant) => {
  const workspace = workspaceOf('甲A', declarant)
  const answer = updateDeclarant(workspace, id, patch)
  expect(answer).toEqual({ ok: false, reason, state: workspace })
})
