/*
 * Checks the three steps behind cached display texts: the key that recognises a message, the
 * pattern laid over its group, and the limit on how many patterns are kept. Keys must ignore where
 * a message stands but not what it says or plays.
 */
import { expect, test } from 'vitest'
import type { OrderPresentation, OrderPresentationGroup } from '../../engine/orders/wire-records'
import { engineForTests, orderForTests } from './engine-for-tests'
import { displayKey, displayPattern, laidOver, type PresentationCache, retainPattern } from './presentation-patterns'

/** One message with these orders, as the engine words it. */
function groupOf(...orders: ReturnType<typeof orderForTests>[]): OrderPresentationGroup {
  const { groups }: OrderPresentation = JSON.parse(engineForTests().presentOrders(JSON.stringify(orders)))
  const [group] = groups
  if (!group) throw new Error('no orders')
  return group
}

const here = orderForTests({ start: 0 })
const further = orderForTests({ start: 40, groupId: 'message-40' })

test('a message that moved reads the same; one of another play does not', () => {
  const key = displayKey(groupOf(here), [here])

  expect(displayKey(groupOf(further), [further])).toBe(key)
  expect(displayKey(groupOf(here), [{ ...here, gameplay: '平码' }])).not.toBe(key)
  // The nickname reaches the key through the group, the play in the line above through the orders.
  expect(displayKey(groupOf({ ...here, nickname: '乙' }), [here])).not.toBe(key)
})

test('texts are laid over a message that has a place for each of them', () => {
  const same = (start: number, end: number) => ({ start, end })
  const one = groupOf(here)
  const two = groupOf(here, further)

  expect(laidOver(one, displayPattern(one), same)).toEqual(one)
  // The pattern has twice as many rows as the group, and below it is the other way round. Unequal
  // lengths give nothing instead of a group with some texts missing.
  expect(laidOver(one, displayPattern({ ...two, rows: [...one.rows, ...one.rows] }), same)).toBeUndefined()
  expect(laidOver({ ...one, rows: [...one.rows, ...one.rows] }, displayPattern(one), same)).toBeUndefined()
})

test('the first of 4097 patterns goes, also when it was renewed since', () => {
  const cache: PresentationCache = { groups: new Map() }
  const pattern = displayPattern(groupOf(here))
  for (let key = 0; key < 4096; key++) retainPattern(cache, `${key}`, pattern)
  // Setting a key that a Map already holds keeps its old position, so '0' is still the oldest when
  // the 4097th entry pushes one out.
  retainPattern(cache, '0', pattern)
  retainPattern(cache, 'new', pattern)

  expect([cache.groups.size, cache.groups.has('0'), cache.groups.has('1')]).toEqual([4096, false, true])
})
