/*
 * Checks which messages of a recognition go back to the engine for their display texts and which
 * are served from the cache. The connected engine notes the size of each request, and its wording
 * differs from the canonical one, so a group that was merely copied from the recognition would be
 * noticed. Each run is also compared with a full presentation of the same orders, so a cached
 * answer must equal a fresh one.
 */
import { afterEach, beforeEach, expect, test } from 'vitest'
import type { CompletedWireResult, OrderPresentation } from '../../engine/orders/wire-records'
import { connectEngine } from './engine'
import { engineForTests, orderForTests } from './engine-for-tests'
import { withIntakeScope } from './intake-scope'
import { presentationForOrders, recognitionPresentation } from './order-presentations'
import type { PresentationCache } from './presentation-patterns'

/** How many orders the engine was asked to present, time after time. */
let presented: number[]
let cache: PresentationCache

beforeEach(() => {
  presented = []
  cache = { groups: new Map() }
  const engine = engineForTests()
  connectEngine({
    ...engine,
    presentOrders: (json, style) => {
      presented.push(JSON.parse(json).length)
      return JSON.stringify(inWordsOfScreen(engine.presentOrders(json, style)))
    },
  })
})
afterEach(() => connectEngine(undefined))

/**
 * A JSON reviver visits the inner members first, so `prefix` already carries the region when
 * `displayText` is built from it.
 */
const inWordsOfScreen = (presentation: string): OrderPresentation =>
  JSON.parse(presentation, (member, value) => {
    if (member === 'prefix') return `新澳/${value}`
    return value?.orderId ? { ...value, displayText: `${value.prefix} ${value.body}` } : value
  })

/** The user's text is longer than the engine's: a preset made 特 of 特码 in front of everything. */
const mapRange = (start: number, end: number) => ({ start: start + 1, end: end + 1 })

/** A recognition of messages with one order each, of which the last may be refused. */
function recognise(messages: readonly string[], accepted = messages.length) {
  const orders = messages.map((sourceText, index) =>
    orderForTests({ sourceText, start: index * 20, groupId: `message-${index}` }),
  )
  const raw: CompletedWireResult = JSON.parse(engineForTests({ text: { orders } }).recognize('text'))
  const own = orders.slice(0, accepted).map((order) => ({ ...order, ...mapRange(order.start, order.end) }))

  presented = []
  const shown = withIntakeScope({ activeRecognitionPresentationCache: cache }, () =>
    recognitionPresentation(raw, own, mapRange),
  )
  // Copied before the comparison below, which may ask the engine again and add to the list.
  const asked = [...presented]
  expect(shown).toEqual(presentationForOrders(own))
  return asked
}

const MESSAGES = Array.from({ length: 40 }, (_, index) => `特码${index + 1}各10`)

test('while the user types only new messages are presented, and all read as if they were', () => {
  expect(recognise(MESSAGES)).toEqual([40])
  expect(recognise(MESSAGES)).toEqual([])
  // All 40 known messages have moved and still match, because keys leave out ids and places. Two
  // new ones are within the limit of 11 for 42 messages, so each is presented alone.
  expect(recognise(['特码01各5', ...MESSAGES, '特码02各5'])).toEqual([1, 1])
})

test('when more than a quarter is new, all are presented at once', () => {
  recognise(MESSAGES)
  const changed = (count: number) => MESSAGES.map((text, index) => (index < count ? `${text}0` : text))

  // For 40 messages the limit is the larger of 8 and 10. Eleven new ones exceed it, so one request
  // carries all 40, and their patterns serve the next run.
  expect(recognise(changed(11))).toEqual([40])
  expect(recognise(changed(11))).toEqual([])
})

test('a refused order is not shown, and nothing is kept of that recognition', () => {
  // The recognition has 40 orders and only 39 were accepted, so the cache is passed over, both for
  // reading and for writing.
  expect(recognise(MESSAGES, 39)).toEqual([39])
  expect(cache).toEqual({ groups: new Map() })
})

test.each([
  ['no engine', undefined, 'Android共享订单展示接口未加载，请同步当前离线Semantic制品'],
  ['no groups', { ...engineForTests(), presentOrders: () => '{"version":"1"}' }, 'Android共享订单展示协议不兼容'],
  ['nothing', { ...engineForTests(), presentOrders: () => 'null' }, 'Android共享订单展示协议不兼容'],
])('orders cannot be presented: %s', (_why, engine, reason) => {
  connectEngine(engine)
  expect(() => presentationForOrders([orderForTests()])).toThrow(reason)
})
