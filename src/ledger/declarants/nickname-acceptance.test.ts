import { afterEach, beforeEach, expect, test } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { engineForTests } from '../engine-access/engine-for-tests'
import { createDefaultProfile } from '../facts/pricing'
import type { WorkspaceState } from '../records/workspace-records'
import { booksForTests, declarantForTests } from '../workspace/books-for-tests'
import { createState, normalizeState } from '../workspace/workspace-state'
import { assignNickname, nicknameAcceptanceOptions, replaceAcceptedNicknames } from './nickname-acceptance'

beforeEach(() => connectEngine(engineForTests()))
afterEach(() => connectEngine(undefined))

/**
 * `甲=甲,乙 丙=丙` with the orders `乙→甲 丙→丙`: 甲 accepted 乙 and has an order of his. Ids are the names to begin
 * with. 甲 has odds of his own, all others and all orders the usual ones.
 */
function workspaceOf(people: string, orders = ''): WorkspaceState {
  const { pricingProfiles } = createState()
  const declarants = people.split(' ').map((notation) => {
    const [id = '', nicknames = ''] = notation.split('=')
    const pricingProfileId = id === '甲' ? 'odds of 甲' : 'default-pricing-profile'
    const odds = { pricingProfileId, allowedPricingProfileIds: [pricingProfileId] }
    return declarantForTests(id, { id, nicknames: nicknames.split(',').filter(Boolean), ...odds })
  })
  const booked = orders.split(' ').filter(Boolean)
  return booksForTests(
    booked.map((notation, index) => {
      const [nickname = '', declarantId = ''] = notation.split('→')
      return { id: `order-${index}`, groupId: `message-${index}`, nickname, declarantId }
    }),
    {
      declarants,
      pricingProfiles: {
        ...pricingProfiles,
        profiles: [...pricingProfiles.profiles, { ...createDefaultProfile(), id: 'odds of 甲', name: '甲' }],
      },
    },
  )
}

const peopleOf = ({ declarants }: WorkspaceState) =>
  declarants.map(({ name, nicknames }) => `${name}=${nicknames}`).join(' ')

const ordersOf = ({ ledger }: WorkspaceState) =>
  ledger.orders
    .map(({ nickname, declarantId, pricingProfileId }) => {
      return `${nickname}→${declarantId}${pricingProfileId === 'odds of 甲' ? '*' : ''}`
    })
    .join(' ')

test('the picker offers what was accepted and whoever accepted nobody', () => {
  const workspace = workspaceOf('甲=甲,乙 丙=丙 丁=丁,戊')
  expect(nicknameAcceptanceOptions(workspace, '甲')).toEqual(['乙', '丙'])
  expect(nicknameAcceptanceOptions(workspace, '乙')).toEqual([])
  expect(nicknameAcceptanceOptions(createState(), '甲')).toEqual([])
})

test.each([
  ['甲=甲 乙=乙', '乙→乙 甲→甲', ' 乙 ', '甲=甲,乙', '乙→甲* 甲→甲', ['乙']],
  ['甲=甲 乙=乙', '', '乙', '甲=甲,乙', '', ['乙']],
  ['甲=甲,乙', '乙→甲', '乙', '甲=甲,乙', '乙→甲*', []], // accepted before, at other odds
  ['甲=甲 乙=乙', '丙→乙', '乙', '甲=甲,乙 乙=', '丙→乙', []], // 乙 has an order that stays his
])('%s with %s: 甲 accepts %j', (people, orders, nickname, peopleAfter, ordersAfter, absorbedDeclarantIds) => {
  const answer = assignNickname(workspaceOf(people, orders), nickname, '甲')
  expect(answer).toMatchObject({ ok: true, absorbedDeclarantIds })
  expect(peopleOf(answer.state)).toBe(peopleAfter)
  expect(ordersOf(answer.state)).toBe(ordersAfter)
  expect(normalizeState(answer.state)).toBe(answer.state)
})

test.each([
  ['甲=甲 乙=乙,丙', '乙', '该申报人已被接纳、正在接纳他人或不在可选范围；不能套接，请重新选择'],
  ['甲=甲', '甲', '该申报人已被接纳、正在接纳他人或不在可选范围；不能套接，请重新选择'],
  ['乙=乙', '乙', '申报人无效'],
])('%s: 甲 cannot accept %s', (people, nickname, reason) => {
  const workspace = workspaceOf(people)
  expect(assignNickname(workspace, nickname, '甲')).toEqual({ ok: false, reason, state: workspace })
})

test('a nickname whose orders have lost their odds cannot be accepted', () => {
  const workspace = workspaceOf('甲=甲 乙=乙', '乙→乙')
  const orders = workspace.ledger.orders.map((order) => ({ ...order, pricingProfileId: 'gone' }))
  const damaged = { ...workspace, ledger: { ...workspace.ledger, orders } }
  expect(assignNickname(damaged, '乙', '甲')).toMatchObject({
    ok: false,
    reason: '昵称旧单的赔率配置不存在或不唯一，请先核对',
  })
})

test.each([
  // 乙 is released and becomes a person again; what was booked stays with 甲 at the odds of that day.
  ['甲=甲,乙 丙=丙', '乙→甲 丙→丙', ['丙', ' ', '甲', '丙 '], '甲=甲,丙 乙=乙', '乙→甲 丙→甲*', ['丙'], ['乙']],
  ['甲=甲,乙,丙 丁=丁', '丙→甲', ['丁', '丙', '乙'], '甲=甲,丁,丙,乙', '丙→甲*', ['丁'], []],
  ['甲= 乙=乙 丙=丙', '甲→甲', ['丙', '乙'], '甲=丙,乙', '甲→甲', ['丙', '乙'], []],
])('%s with %s: 甲 accepts %j', (people, orders, nicknames, peopleAfter, ordersAfter, absorbed, removed) => {
  const answer = replaceAcceptedNicknames(workspaceOf(people, orders), '甲', nicknames)
  expect(answer).toMatchObject({ ok: true, absorbedDeclarantIds: absorbed, removedNicknames: removed })
  expect(peopleOf(answer.state)).toBe(peopleAfter)
  expect(ordersOf(answer.state)).toBe(ordersAfter)
})

test('a released person is a new one at the usual odds', () => {
  const { declarants } = replaceAcceptedNicknames(workspaceOf('甲=甲,乙'), '甲', []).state
  expect(declarants[1]).toMatchObject({
    id: expect.stringMatching(/^declarant-\d+-/),
    pricingProfileId: 'default-pricing-profile',
  })
})

test.each<[string, string, unknown, string]>([
  ['甲=甲 乙=乙', '', '乙', '接纳昵称列表无效'],
  ['乙=乙', '', '乙', '申报人无效'],
  ['甲=甲 乙=乙 丙=丙,丁', '', ['乙', '丙'], '接纳范围已改变或所选申报人正在接纳他人，不能套接；没有保存部分修改'],
  // 乙 keeps an order and his name, which from then on is another's nickname.
  ['甲=甲 乙=乙 丙=丙', '丁→乙', ['乙', '丙'], '申报人名称与他人昵称冲突，请先核对申报人'],
])('%s with %s: %j is refused and nothing changes', (people, orders, nicknames, reason) => {
  const workspace = workspaceOf(people, orders)
  const answer = replaceAcceptedNicknames(workspace, '甲', nicknames as string[])
  expect(answer).toEqual({ ok: false, reason, state: workspace })
})

test('nobody can release the nickname by which he is shown', () => {
  const workspace = workspaceOf('甲=甲,乙')
  const declarants = workspace.declarants.map((declarant) => ({ ...declarant, name: '乙' }))
  expect(replaceAcceptedNicknames({ ...workspace, declarants }, '甲', [])).toMatchObject({
    ok: false,
    reason: '该昵称与现有申报人显示名称冲突，请先核对',
    state: { declarants },
  })
})
