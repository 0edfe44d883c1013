import { expect, test } from 'vitest'
import type { SemanticRecognitionDiagnostics } from '../../recognition/session-records'
import { recognize } from '../recognition-entry'
import { cacheMessages } from './message-cache'
import { hasGlobalIntegrityFailure, mergeSession } from './session-merge'

test.each(['张三:\n01各5\n李四:\n二中二 05', '张三:\n二中二 05'])('merged messages are counted anew: %s', (text) => {
  const session = recognize(text)
  const ofAnotherText = recognize('张三:\n共计60')
  const scanCount = session.semanticDiagnostics?.sourceScanCount ?? 0
  const merged = mergeSession(text, ofAnotherText, cacheMessages(text, session), scanCount)
  expect(merged.semanticDiagnostics).toEqual(session.semanticDiagnostics)
})

test('a session in which orders were lost is not built upon', () => {
  const session = recognize('张三:\n01各5')
  const failsWith = (changed: Partial<SemanticRecognitionDiagnostics>) =>
    hasGlobalIntegrityFailure({
      ...session,
      ...(session.semanticDiagnostics && { semanticDiagnostics: { ...session.semanticDiagnostics, ...changed } }),
    })
  expect(failsWith({})).toBe(false)
  expect(failsWith({ closedClauseCount: 0 })).toBe(false)
  expect(failsWith({ facadeClosedOrderDeletionCount: 1 })).toBe(true)
})

test.each([
  ['张三:\n01各5\n李四:\n二中二 05', true],
  ['张三:\n三中三 05\n李四:\n二中二 05', false],
])('a fault of the engine ties the messages together only while one clause fails: %j', (text, areTied) => {
  const session = recognize(text)
  const { semanticDiagnostics } = session
  const faulty = {
    ...session,
    ...(semanticDiagnostics && { semanticDiagnostics: { ...semanticDiagnostics, falseGateCount: 1 } }),
  }
  expect(hasGlobalIntegrityFailure(faulty)).toBe(areTied)
})
