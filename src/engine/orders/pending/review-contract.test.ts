import { expect, test } from 'vitest'
import type { ClassifiedMessage } from '../../recognition/session-records'
import { buildPendingReviewContract } from './review-contract'
import { messageAt, orderAt } from './sessions-for-tests'

const TEXT = '05.06.05.07.06 各10 x x'

const contractOf = (...reviewMessages: readonly ClassifiedMessage[]) =>
  buildPendingReviewContract({
    orders: [],
    observed: orderAt(TEXT, TEXT),
    processingKind: 'unknown',
    reviewMessages,
  })

const at = (start: number, end: number, reviewReason: string): ClassifiedMessage =>
  messageAt(TEXT, TEXT, { issueSourceStart: start, issueSourceEnd: end, reviewReason, reviewGroupId: 'clause' })

test('a repetition is one question about all its places, led by the last', () => {
  const contract = contractOf(at(12, 14, '号码重复'), at(6, 8, '号码重复'), at(12, 14, '号码重复'))
  expect(contract.issues).toHaveLength(1)
  expect(contract).toMatchObject({ code: 'duplicate-selection', sourceRange: { start: 12, end: 14 } })
  expect(contract.issues[0]?.id).toBe('clause:duplicate-selection:6-8,12-14')
})

test('other questions are asked for each place', () => {
  const contract = contractOf(at(19, 20, '“x”无法识别'), at(21, 22, '“x”无法识别'), at(19, 20, '“x”无法识别'))
  expect(contract.issues.map(({ id }) => id)).toEqual(['clause:unknown-content:19-20', 'clause:unknown-content:21-22'])
})

test('the business of an item reaches over that of all its questions', () => {
  const [first, second] = [at(0, 2, '重复'), at(6, 8, '重复')]
  const contract = contractOf(
    { ...first, businessSourceRange: { start: 3, end: 14, line: 2 } },
    { ...second, businessSourceRange: { start: 0, end: 8, line: 1 } },
    second,
  )
  expect(contract.businessSourceRange).toEqual({ start: 0, end: 14, line: 1 })
})

test('an open order blocks itself, and the sound orders beside it go on', () => {
  const text = '01各10 02各0 03 04各10 05各10'
  const observed = orderAt(text, '03', { errors: ['没写金额'] })
  const linked = orderAt(text, '05各10', { groupId: 'other' })
  const orders = [
    orderAt(text, '01各10'),
    orderAt(text, '02各0', { totalAmount: 0 }),
    observed,
    orderAt(text, '04各10', { groupId: 'other' }),
    linked,
  ]
  const input = { orders, observed, processingKind: 'order-review', linkedOrderIds: [linked.id, 'order-0'] } as const
  expect(buildPendingReviewContract(input)).toMatchObject({
    code: 'missing-amount',
    reason: '没写金额',
    blockedOrderIds: [observed.id],
    preservedSiblingOrderIds: ['order-0', linked.id],
  })
})
