import { expect, test } from 'vitest'
import { recognize } from '../recognition-entry'
import { hasGlobalIntegrityFailure } from './session-merge'

test('a session in which orders were lost is not built upon', () => {
  const session = recognize('张三:\n01各5')
  const lost = { clauseId: 'clause', reasonCode: 'adapter-closed-order-deletion' }
  expect(hasGlobalIntegrityFailure(session)).toBe(false)
  expect(hasGlobalIntegrityFailure({ ...session, postClosureLedger: [lost] })).toBe(true)
})

test.each([
  ['张三:\n01各5\n李四:\n二中二 05', true],
  ['张三:\n三中三 05\n李四:\n二中二 05', false],
])('a fault of the engine ties the messages together only while one clause fails: %j', (text, areTied) => {
  const faulty = { ...recognize(text), contradictoryMessages: [{ sourceStart: 0, sourceEnd: 1 }] }
  expect(hasGlobalIntegrityFailure(faulty)).toBe(areTied)
})
