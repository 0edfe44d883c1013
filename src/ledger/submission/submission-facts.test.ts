import { expect, test } from 'vitest'
import { bookedOrderForTests, orderForTests } from '../engine-access/engine-for-tests'
import type { RecognisedOrder } from '../records/order-records'
import { isEdited, shortKey, submissionFactKey } from './submission-facts'

// Stored ledgers hold these keys, the older ones written out; with others none of their orders would be known again.
test('the key of a fact has a fixed form, whatever an old order lacks', () => {
  const writtenOut =
    '["甲","新澳门六合彩","特码",null,["01"],[],[],10,10,null,"特码01各10",0,7,1,1,null,' +
    '{"version":"android-formal-facts.v1","capabilityId":"special-number","selectionKind":"number"},' +
    '"number-attributes:2026:for-tests"]'
  expect([submissionFactKey(orderForTests()), shortKey(writtenOut)]).toEqual(Array(2).fill('d73a1b7873f043e8'))
  expect(isEdited({ ...bookedOrderForTests(), submissionFactKey: writtenOut })).toBe(false)

  const old: RecognisedOrder = JSON.parse('{"nickname":"甲","attributeContextId":""}')
  expect(submissionFactKey(old)).toBe(shortKey(JSON.stringify(['甲', ...Array(3), [], [], [], ...Array(11)])))
})

test('an order counts as edited once it reads otherwise than when it was booked', () => {
  const order = bookedOrderForTests()
  const edited = (members: object) => isEdited({ ...order, submissionFactKey: submissionFactKey(order), ...members })
  expect([edited({ declarantId: 'somebody else' }), edited({ amount: 20 })]).toEqual([false, true])
})
