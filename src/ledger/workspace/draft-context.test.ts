import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { connectEngine } from '../engine-access/engine'
import { CONTEXT_FOR_TESTS, engineForTests } from '../engine-access/engine-for-tests'
import type { DraftContext } from '../records/order-records'
import { draftContext } from './draft-context'
import { createState } from './workspace-state'

beforeEach(() => {
  vi.useFakeTimers({ now: Date.parse('2027-02-05T13:00:00Z') })
  connectEngine(engineForTests())
})
afterEach(() => {
  vi.useRealTimers()
  connectEngine(undefined)
})

const known = (createdAt: string): DraftContext => ({ createdAt, attributeContextId: CONTEXT_FOR_TESTS })
const lost: DraftContext = { createdAt: 'then', attributeContextId: 'number-attributes:2027:gone' }

test.each<[string, string, DraftContext | null, DraftContext | undefined, DraftContext | null]>([
  ['an empty editor', ' \n', null, undefined, null],
  ['a new text', '特码01各10', null, undefined, known('2027-02-05T13:00:00.000Z')],
  ['a text that goes on', '特码01各10', known('then'), undefined, known('then')],
  ['leftovers of a message', '特码01各10', lost, known('when booked'), known('when booked')],
])('%s', (_what, text, draft, override, expected) =>
  expect(draftContext({ ...createState(), draftContext: draft }, text, override)).toEqual(expected),
)

test('a text is never moved to the table of another year', () => {
  expect(() => draftContext({ ...createState(), draftContext: lost }, '')).toThrow(
    '原单年度依据不可验证，未改用当前年度',
  )
})
