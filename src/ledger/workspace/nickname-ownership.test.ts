import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { bookedOrderForTests, engineForTests } from '../engine-access/engine-for-tests'
import type { Declarant } from '../records/order-records'
import type { WorkspaceState } from '../records/workspace-records'
import {
  acceptedNicknamePricingScope,
  acceptedPricingByNickname,
  nicknameAcceptanceScope,
  reconcileDeclarantOwnership,
} from './nickname-ownership'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

/** `甲=甲,乙` is a person shown as 甲 whose own nickname is 甲 and who accepted 乙. The ids are 0, 1, 2. */
function people(notation: string): readonly Declarant[] {
  return notation.split(' ').map((person, index) => {
    const [name = '', nicknames = ''] = person.split('=')
    return {
      id: String(index),
      name,
      nicknames: nicknames.split(',').filter(Boolean),
      pricingProfileId: `odds-${index}`,
      multiPricingEnabled: false,
      allowedPricingProfileIds: [`odds-${index}`],
      bareZodiacOrderMode: 'expanded-numbers',
    }
  })
}

const told = (declarants: readonly Declarant[]) =>
  declarants.map(({ name, nicknames }) => `${name}=${nicknames}`).join(' ')

const order = (nickname: string, declarantId: string, pricingProfileId = 'odds-0') =>
  bookedOrderForTests({ nickname, declarantId, pricingProfileId })

const workspaceOf = (declarants: readonly unknown[], orders: readonly unknown[] = []) => {
  const profiles = ['odds-0', 'odds-1', 'odds-2'].map((id) => ({ id }))
  return { declarants, ledger: { orders }, pricingProfiles: { profiles } } as unknown as WorkspaceState
}

test.each([
  ['甲=甲 乙=乙 丙=丙', '乙 丙'],
  ['甲=甲,丁 乙=乙,戊 丙=丙', '丁 丙'], // 乙 accepts somebody, so nobody can accept 乙
  ['甲=甲 乙=', ''],
  ['老甲=甲 Ａ=Ａ A=A', 'Ａ A'],
  ['甲=甲 甲=乙', '申报人名称不唯一，请先核对申报人'],
  ['甲=甲,丙 乙=乙,丙', '昵称归属不唯一，请先核对申报人'],
  ['甲=甲,乙 乙=', '申报人名称与他人昵称冲突，请先核对申报人'],
  ['=甲', '昵称归属不唯一或格式无效，请先核对申报人'],
])('%s: the first may accept %s', (registry, expected) => {
  const scope = nicknameAcceptanceScope(workspaceOf(people(registry)), '0')
  expect(scope.ok ? scope.options.join(' ') : scope.reason).toBe(expected)
})

const [sole] = people('甲=甲')

test.each<[string, readonly unknown[], string]>([
  ['somebody who is not there', [sole], '申报人无效'],
  ['two with one id', [sole, { ...sole, name: '乙', nicknames: [] }], '昵称归属不唯一或格式无效，请先核对申报人'],
  ['nicknames that are no list', [{ ...sole, nicknames: '甲' }], '昵称归属不唯一或格式无效，请先核对申报人'],
  ['a damaged list', [null], '申报人第1条记录格式损坏'],
])('%s: nobody can be accepted', (_what, declarants, reason) => {
  const scope = nicknameAcceptanceScope(workspaceOf(declarants), 'nobody')
  expect(scope.ok ? '' : scope.reason).toContain(reason)
})

test.each<[string, WorkspaceState, string]>([
  ['sound', workspaceOf(people('甲=甲,乙'), [order('乙', '0'), order('丙', '9', 'gone')]), '乙 odds-0'],
  ['a nickname twice', workspaceOf(people('甲=甲,乙,乙')), '接纳昵称归属不唯一，请先核对申报人'],
  [
    'odds that are gone',
    workspaceOf(people('甲=甲,乙').map((person) => ({ ...person, pricingProfileId: 'gone' }))),
    '申报人的主赔率配置不存在或不唯一',
  ],
  [
    'an order of somebody else',
    workspaceOf(people('甲=甲,乙 丙=丙'), [order('乙', '2')]),
    '已接纳昵称的旧单归属不唯一，请先核对',
  ],
  [
    'an order whose odds are gone',
    workspaceOf(people('甲=甲,乙'), [{ ...order('乙', '0', 'gone'), status: 'settled' }]),
    '已接纳昵称的旧单赔率配置不存在或不唯一',
  ],
])('odds of accepted nicknames: %s', (_what, workspace, expected) => {
  const scope = acceptedNicknamePricingScope(workspace, '0')
  expect(scope.ok ? `${[...scope.accepted]} ${scope.primary}` : scope.reason).toBe(expected)
})

test('each accepted nickname is priced by who accepted it', () => {
  const ownersOf = (workspace: WorkspaceState) => {
    const pricing = acceptedPricingByNickname(workspace)
    return pricing.ok ? [...pricing.owners] : pricing.reason
  }

  expect(ownersOf(workspaceOf([]))).toEqual([])
  expect(ownersOf(workspaceOf(people('甲=甲,丁 乙=乙 丙=丙,戊')))).toEqual([
    ['丁', { declarantId: '0', pricingProfileId: 'odds-0' }],
    ['戊', { declarantId: '2', pricingProfileId: 'odds-2' }],
  ])
  // Nobody accepted anybody, and yet two hold one nickname.
  expect(ownersOf(workspaceOf(people('甲=丁 乙=丁')))).toBe('昵称归属不唯一，请先核对申报人')
})

test.each([
  ['甲=甲,乙 乙=乙', '甲=甲,乙', '乙→1', '0'], // the order goes along, and 乙 has nothing left
  ['甲=甲,乙 乙=乙', '甲=甲,乙 乙=', '丙→1', '1'], // 乙 still has an order under a nickname that was released
  ['甲=甲,乙 乙=丙,乙', '甲=甲,乙 丙=丙', '丙→0', '1'],
  ['甲=甲,丙 乙=乙,丙', '甲=甲,丙 乙=乙', '丙→1', '0'], // the first holder wins
  ['老甲=甲 乙=乙', '老甲=甲 乙=乙', '甲→1', '0'],
  ['甲=甲 乙=乙', '甲=甲 乙=乙', '甲→1', '1'], // a nickname that is its holder's name draws no orders
  ['\t甲=甲,\t甲,', '甲=甲', '甲\t→0', '0'],
  ['甲=甲,未注明 乙=乙', '甲=甲,未注明 乙=乙', '→1', '0'], // a message without a sender
])('%s becomes %s, and order %s goes to %s', (registry, expected, booked, owner) => {
  const [nickname = '', declarantId = ''] = booked.split('→')
  const settled = reconcileDeclarantOwnership(people(registry), [order(nickname, declarantId)])
  expect(told(settled.declarants)).toBe(expected)
  expect(settled.orders[0]?.declarantId).toBe(owner)

  // Once settled nothing moves any more, and what did not move is the same object.
  const again = reconcileDeclarantOwnership(settled.declarants, settled.orders)
  expect(again.declarants).toBe(settled.declarants)
  expect(again.orders).toBe(settled.orders)
})
