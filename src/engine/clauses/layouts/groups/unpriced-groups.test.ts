/*
 * Checks that groups on one side of the play and without an amount become unpriced clauses, and
 * that a flat list, a single group, a price or a second play gives undefined.
 */
import { expect, test } from 'vitest'
import { inShort, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { unpricedFixedSourceTopologyScope } from './unpriced-groups'

/**
 * Each group appears twice: as a clause with no price, and as the missing amount that blocks it.
 */
const GROUPS = '? 三中三: 01 02 03 | ? 三中三: 04 05 06 | ! missing-amount〈01 02 03〉 | ! missing-amount〈04 05 06〉'

test.each([
  ['三中三01.02.03/04.05.06', GROUPS],
  ['01.02.03/04.05.06三中三', GROUPS],
  ['三中三01.02.03.04.05.06', undefined], // one list: a pool, or groups that nobody wrote
  ['三中三01.02.03', undefined],
  ['01.02.03三中三04.05.06', undefined],
  ['三中三01.02.03/04.05.06各10', undefined],
  ['三中三复01.02.03/04.05.06', undefined],
  ['三中三01.02.03/04.05.06三中二', undefined],
  ['三中三1尾2尾3尾/4尾5尾6尾', undefined],
  ['特码01/02', undefined],
])('%s', (text, expected) => {
  const message = orderOf(text)
  const model = unpricedFixedSourceTopologyScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})
