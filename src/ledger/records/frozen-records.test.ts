import { expect, test } from 'vitest'
import { clone, frozen, isFrozen, jsonOf } from './frozen-records'

const loop: { self?: object } = {}
loop.self = loop

test.each([
  ['a number', 5, true],
  ['a record frozen to the ground', frozen({ selections: ['马'], amount: 10 }), true],
  ['an open list in a frozen record', Object.freeze({ selections: ['马'] }), false],
  ['a value worked out when it is read', Object.freeze({ get amount() { return Math.random() } }), false], // biome-ignore format: a table
  ['a date, which can be set even when it is frozen', Object.freeze(new Date()), false],
  ['a record that holds itself', Object.freeze(loop), false],
])('can it never change? %s', (_what, value, expected) => expect(isFrozen(value)).toBe(expected))

test('the text of an order is only remembered once the order cannot change', () => {
  const order = { id: 'a', selections: ['马'] }
  jsonOf(order)
  order.selections.push('羊')

  expect(jsonOf(order)).toBe('{"id":"a","selections":["马","羊"]}')
  expect(jsonOf(frozen(order))).toBe('{"id":"a","selections":["马","羊"]}')
})

test('a copy of hostile text from a file is a record like any other', () => {
  const copy = clone(JSON.parse('{"__proto__":{"ok":true},"amount":1}'))

  expect(Object.getPrototypeOf(copy)).toBe(Object.prototype)
  expect(Object.hasOwn(copy, '__proto__')).toBe(true)
})
