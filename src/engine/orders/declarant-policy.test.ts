import { expect, test } from 'vitest'
import { createDeclarantPolicyResolver } from './declarant-policy'

const resolve = createDeclarantPolicyResolver({
  nicknameBindings: [
    { id: 'b1', nickname: 'Ａbc', declarantId: 'd1' },
    { id: 'b2', nickname: '小莫', declarantId: 'd1' },
    { id: 'b3', nickname: '小莫 ', declarantId: 'd1' },
    { id: 'b4', nickname: '老王', declarantId: 'twice' },
    { id: 'b5', nickname: '龙哥', declarantId: 'nobody' },
    { id: 'b6', nickname: '马总', declarantId: 'd2' },
    { id: 'b7', nickname: '大海', declarantId: 'd3' },
    { id: 'b8', nickname: ' ', declarantId: 'd1' },
  ],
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
      nicknameBindingId: 'b1',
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
