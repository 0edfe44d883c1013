import { expect, test } from 'vitest'
import { createDeclarantPolicyResolver } from './declarant-policy'

const DECLARANT_OF = {
  ...{ Ａbc: 'd1', 小莫: 'd1', '小莫 ': 'd1', ' ': 'd1', 马总: 'd2', 大海: 'd3' },
  ...{ 老王: 'twice', 龙哥: 'nobody' },
}
const resolve = createDeclarantPolicyResolver({
  nicknameBindings: Object.entries(DECLARANT_OF).map(([nickname, declarantId]) => ({
    id: `binding of ${nickname}`,
    nickname,
    declarantId,
  })),
  declarants: [
    { id: 'd1', name: '莫', bareZodiacOrderMode: 'zodiac', version: '' },
    { id: 'd2', name: '马', bareZodiacOrderMode: 'expanded-numbers', version: 'v9' },
    { id: 'd3', name: '海', bareZodiacOrderMode: 'pending' },
    { id: 'twice', name: '王', bareZodiacOrderMode: 'zodiac' },
    { id: 'twice', name: '王', bareZodiacOrderMode: 'zodiac' },
  ],
})

test('a nickname of one declarant has its policy', () => {
  expect(resolve(' Abc')).toEqual({
    status: 'resolved',
    snapshot: {
      declarantId: 'd1',
      nicknameBindingId: 'binding of Ａbc',
      bareZodiacOrderMode: 'zodiac',
      policyVersion: 'declarant-policy-v4',
    },
  })
  expect(resolve('马总')).toMatchObject({ snapshot: { bareZodiacOrderMode: 'expanded-numbers', policyVersion: 'v9' } })
})

test.each([
  ['小莫', '昵称存在重复申报人绑定'],
  ['老王', '申报人配置缺失或重复'],
  ['龙哥', '申报人配置缺失或重复'],
  ['莫', '昵称未绑定申报人'],
  ['\u3000', '昵称未绑定申报人'],
])('%j: %s', (nickname, reason) => expect(resolve(nickname)).toEqual({ status: 'review', reason }))

test('an open choice has a code of its own, and without a context nobody is known', () => {
  expect(resolve('大海')).toEqual({
    status: 'review',
    reason: '申报人的裸生肖策略尚未确认',
    reasonCode: 'bare-zodiac-mode-pending',
  })
  expect(createDeclarantPolicyResolver(undefined)('Abc')).toEqual({ status: 'review', reason: '昵称未绑定申报人' })
})
