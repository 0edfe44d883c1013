/*
 * Sends draw requests to a fake host and checks what the host is told and how the caller's promise
 * settles. Timers are fake, so the time limits pass without waiting. A silent host leaves a
 * request open, which lets a test end it by time limit, by the caller's signal or by cancelAll.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createDrawRequests } from './draw-requests'
import { FALLBACK_DRAW_URL, PRIMARY_DRAW_URLS } from './draw-services'
import { createHostCalls } from './host-calls'
import { hostForTests } from './host-for-tests'
import { HostRefusal } from './host-protocol'

const PRIMARY_DRAW_URL = PRIMARY_DRAW_URLS.香港六合彩

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

function startDraws() {
  const host = hostForTests()
  const calls = createHostCalls(host)
  // An object rather than a plain value, because visibility is asked at each fetch and a test
  // changes it after the requests are set up.
  const page = { visible: true }
  const draws = createDrawRequests(calls, () => page.visible)
  host.page = draws
  return { host, calls, page, draws }
}

test('a request goes out and comes back as HTTP', async () => {
  const { host, draws } = startDraws()
  const sent = vi.spyOn(host, 'requestDraw')
  host.answerDraw = () => ({ status: 200, headers: { 'content-type': 'application/json' }, body: '{"code":1}' })

  const response = await draws.fetch(FALLBACK_DRAW_URL, { method: 'post', headers: { 'X-Site': '9' }, body: 'id=11' })
  // The request is compared as a string, so the order of its members counts too. The method
  // arrives in upper case and the header name in lower case.
  expect(sent).toHaveBeenCalledWith(
    'draw-1',
    JSON.stringify({ url: FALLBACK_DRAW_URL, method: 'POST', headers: { 'x-site': '9' }, body: 'id=11' }),
  )
  expect([response.ok, await response.json()]).toEqual([true, { code: 1 }])
  // An answered request must clear its time limit, or one timer would still be counted here.
  expect(vi.getTimerCount()).toBe(0)
})

test('an answer without content has no body, and one that is no HTTP fails', async () => {
  const { host, draws } = startDraws()
  host.answerDraw = () => ({ status: 204, headers: {}, body: 'ignored' })
  expect((await draws.fetch(PRIMARY_DRAW_URL)).body).toBeNull()
  // Response accepts statuses from 200 to 599. The RangeError for 99 arises inside receive and has
  // to reach the caller as a rejection.
  host.answerDraw = () => ({ status: 99, headers: {}, body: '' })
  await expect(draws.fetch(PRIMARY_DRAW_URL)).rejects.toThrow(RangeError)
  host.answerDraw = () => {
    throw new HostRefusal('draw-offline', '网络不可用')
  }
  await expect(draws.fetch(PRIMARY_DRAW_URL)).rejects.toMatchObject({ code: 'draw-offline', message: '网络不可用' })
})

test.each([
  [PRIMARY_DRAW_URL, 3_500],
  [FALLBACK_DRAW_URL, 10_500],
])('%s has %i ms', async (url, limitMs) => {
  const { host, draws } = startDraws()
  host.silent = true
  // The expectation is attached before the clock moves, so the rejection finds a handler when it
  // comes.
  const outcome = expect(draws.fetch(url)).rejects.toMatchObject({
    name: 'AbortError',
    code: 'draw-upstream-timeout',
    message: '开奖请求超时',
  })
  // For the first service this stops at 3,499 ms with nothing cancelled; the next millisecond ends
  // the request.
  vi.advanceTimersByTime(limitMs - 1)
  expect(host.cancelledDraws).toEqual([])
  vi.advanceTimersByTime(1)
  expect(host.cancelledDraws).toEqual(['draw-1'])
  // The time limit has already taken draw-1 out of the pending ones, so this answer finds nobody
  // and changes nothing.
  draws.receive({ id: 'draw-1', ok: true, status: 200, headers: {}, body: 'late' })
  await outcome
})

test('who gives up tells the host, even one that does not listen', async () => {
  const { host, draws } = startDraws()
  host.silent = true
  const caller = new AbortController()
  const outcomes = Promise.allSettled([
    draws.fetch(PRIMARY_DRAW_URL, { signal: caller.signal }),
    draws.fetch(PRIMARY_DRAW_URL),
    draws.fetch(PRIMARY_DRAW_URL),
  ])
  // This reaches draw-1 while cancelDraw still works, which is why the host's own list below holds
  // that id alone.
  caller.abort('closed')
  const cancelDraw = vi.spyOn(host, 'cancelDraw').mockImplementation(() => {
    throw new Error('unreachable')
  })
  draws.cancelAll()

  const cancelled = { status: 'rejected', reason: expect.objectContaining({ message: 'Android请求已取消' }) }
  expect(await outcomes).toEqual([{ status: 'rejected', reason: 'closed' }, cancelled, cancelled])
  expect(host.cancelledDraws).toEqual(['draw-1'])
  // draw-3 is still cancelled although the host threw for draw-2.
  expect(cancelDraw.mock.calls).toEqual([['draw-2'], ['draw-3']])
})

test('nothing is sent from a hidden page, for a caller who has left, or by an app that has stopped', async () => {
  const { host, calls, page, draws } = startDraws()
  await expect(draws.fetch(PRIMARY_DRAW_URL, { signal: AbortSignal.abort('gone') })).rejects.toBe('gone')
  page.visible = false
  await expect(draws.fetch(PRIMARY_DRAW_URL)).rejects.toMatchObject({
    name: 'AbortError',
    message: 'Android请求已取消',
  })
  // The page is still hidden, yet the error is the reason for stopping, because fetch checks that
  // first.
  calls.stopBecauseOf(new Error('stopped'))
  await expect(draws.fetch(PRIMARY_DRAW_URL)).rejects.toThrow('stopped')
  expect(host.asked).toEqual([])
})
