/*
 * Drives the draw provider with a fake fetch whose two services answer, fail or stay silent, and
 * checks which are asked, what error is reported and when time runs out. serve builds the pair and
 * tells the services apart by address, and fake timers let the ten-second limit pass at once.
 * After each test no timer may be left.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { FALLBACK_DRAW_URL, PRIMARY_DRAW_URLS } from '../bridge/draw-services'
import { createDrawProvider } from './draw-provider'
import type { DrawFetch } from './preview-draw-bridge'

const REGION = '香港六合彩'
const NUMBERS = '1,2,3,4,5,6,7'
const DATE = '2026-10-17'
const PRIMARY = { status: '10', data: { data: [{ period: '290', lottery_date: DATE, numbers: NUMBERS }] } }
const FALLBACK = { code: 1, data: { history: { data: [{ issue: '290', bet_time: 1_792_243_952, number: NUMBERS }] } } }

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  // Has to run before the real timers return. A count above 0 means that a request ended without
  // clearing its guard.
  expect(vi.getTimerCount()).toBe(0)
  vi.useRealTimers()
})

const failure = (members: object) => Object.assign(new Error('told by the host'), members)

/** A service: answers, refuses, or says nothing until it is given up. */
type Service = object | Response | Error | 'silent'

function serve(primary: Service, fallback: Service, isNative = false) {
  const fetch = vi.fn<DrawFetch>(async (url, { signal } = {}) => {
    const service = url === FALLBACK_DRAW_URL ? fallback : primary
    if (service instanceof Error) throw service
    if (service !== 'silent') return service instanceof Response ? service : Response.json(service)
    // Settles only by abort, with the signal's reason. The provider's guard aborts without a
    // reason of its own, which gives an AbortError and so a timeout.
    return new Promise((_, fail) => {
      signal?.addEventListener('abort', () => fail(signal.reason))
    })
  })
  return { fetch, provider: createDrawProvider(fetch, { isNative }) }
}

test('the second service is asked in a form when the first has no draw yet', async () => {
  const { fetch, provider } = serve({ status: '10', data: { data: [] } }, FALLBACK)
  expect(await provider.fetch(REGION, { expectedDate: DATE })).toMatchObject({
    issue: '290',
    source: 'Android独立开奖路线:tarvik-fallback',
  })
  expect(fetch.mock.calls).toMatchObject([
    [PRIMARY_DRAW_URLS[REGION], { method: 'GET', cache: 'no-store' }],
    [
      FALLBACK_DRAW_URL,
      {
        method: 'POST',
        cache: 'no-store',
        headers: { 'content-type': 'application/x-www-form-urlencoded' },
        body: 'site=9&search=2026&id=11',
      },
    ],
  ])
})

test('one answer is enough; without a date it is that of today', async () => {
  // It is still 16:10 on the 16th in UTC, so the draw is only found if today is taken from
  // Shanghai.
  vi.setSystemTime(`${DATE}T00:10:00+08:00`)
  const { fetch, provider } = serve(PRIMARY, FALLBACK)
  expect(await provider.fetch(REGION, {})).toMatchObject({ source: 'Android独立开奖路线:pelora-primary' })
  expect(fetch).toHaveBeenCalledOnce()
})

// The last service tells why there is no draw.
test.each<[Service, string]>([
  [{ code: 1 }, 'no-current-draw tarvik-fallback没有2026-10-17的开奖结果'],
  [[], 'invalid-payload 香港六合彩开奖内容格式无效'],
  [new Response('', { status: 503 }), 'http-error tarvik-fallback返回HTTP 503'],
  [new Response('<html>'), 'network-error tarvik-fallback请求失败'],
  [new TypeError('Failed to fetch'), 'network-error tarvik-fallback请求失败'],
  [failure({ code: 'draw-timeout' }), 'network-error tarvik-fallback请求超时'],
  [failure({ name: 'AbortError', code: 'draw-upstream-timeout' }), 'network-error tarvik-fallback请求超时'],
  [failure({ code: 'draw-offline' }), 'draw-offline told by the host'],
])('no draw (%#): %s', async (fallback, expected) => {
  // The first service fails in each row, so the text checked is that of the second, whose error
  // replaces the earlier one.
  const { provider } = serve(new TypeError('Failed to fetch'), fallback)
  const told = provider.fetch(REGION, { expectedDate: DATE }).catch(({ code, message }) => `${code} ${message}`)
  expect(await told).toBe(expected)
})

test.each([
  [false, 2_500],
  [true, 3_200],
])('ten seconds for both services; on the phone (%s) %i ms for the first', async (isNative, firstMs) => {
  const { fetch, provider } = serve('silent', 'silent', isNative)
  // The expectation is attached before the clock moves, so the rejection has a handler when it
  // comes.
  const outcome = expect(provider.fetch(REGION, { expectedDate: DATE })).rejects.toMatchObject({
    code: 'network-error',
    message: 'tarvik-fallback请求超时',
  })
  await vi.advanceTimersByTimeAsync(firstMs - 1)
  expect(fetch).toHaveBeenCalledTimes(1)
  await vi.advanceTimersByTimeAsync(1)
  expect(fetch).toHaveBeenCalledTimes(2)
  // The second service gets what is left of the ten seconds, 7_500 or 6_800 ms, rather than its
  // own longer limit.
  await vi.advanceTimersByTimeAsync(10_000 - firstMs - 1)
  expect(vi.getTimerCount()).toBe(1)
  await vi.advanceTimersByTimeAsync(1)
  await outcome
})

test('whoever gives up is told so, and nobody else is asked', async () => {
  const { fetch, provider } = serve('silent', FALLBACK)
  const caller = new AbortController()
  const cancelled = { name: 'AbortError', code: 'aborted', message: '开奖请求已取消' }
  const outcome = expect(provider.fetch(REGION, { signal: caller.signal })).rejects.toMatchObject(cancelled)
  caller.abort()
  await outcome
  // An already aborted signal is refused before any request, so the count below stays at one.
  await expect(provider.fetch(REGION, { signal: caller.signal })).rejects.toMatchObject(cancelled)
  expect(fetch).toHaveBeenCalledOnce()
})

test('without the preview bridge the second service is not tried', async () => {
  // This code ends the loop at once, though FALLBACK would have had a draw.
  const { fetch, provider } = serve(failure({ code: 'preview-bridge-unavailable' }), FALLBACK)
  await expect(provider.fetch(REGION, {})).rejects.toMatchObject({ code: 'preview-bridge-unavailable' })
  expect(fetch).toHaveBeenCalledOnce()
})

// Ordinary objects inherit a member named constructor, so a plain lookup in a table of regions
// would find something for it.
test('an unknown region asks nobody', async () => {
  const { fetch, provider } = serve(PRIMARY, FALLBACK)
  // @ts-expect-error
  await expect(provider.fetch('constructor', {})).rejects.toMatchObject({ code: 'invalid-region' })
  expect(fetch).not.toHaveBeenCalled()
})
