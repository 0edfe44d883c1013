/*
 * Checks that a failure lists each reason code once, in first-seen order.
 */
import { expect, test } from 'vitest'
import { projectionFailure } from './business-structure'

test('a reason is told once', () => {
  expect(projectionFailure('a', 'b', 'a').reasonCodes).toEqual(['a', 'b'])
})
