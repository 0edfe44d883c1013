/*
 * Tests the browser's way to the draw services: a local bridge that is found by a health check,
 * held by an event stream and asked by fetch. Before each test location, fetch, EventSource and
 * the global event functions are replaced, so that a test can create a bridge and play the page
 * and the server by hand. The connection state ties the cases together, as health checks, failed
 * requests and the lease can change it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { FALLBACK_DRAW_URL, PRIMARY_DRAW_URLS } from '../bridge/draw-services'
import { createPreviewDrawBridge } from './preview-draw-bridge'

const DRAW_URL = PRIMARY_DRAW_URLS.香港六合彩
const HEALTHY = { ok: true, service: 'orvelle-android-draw-bridge', protocolVersion: 2 }
const UNAVAILABLE = { code: 'preview-bridge-unavailable', message: 'Android开奖预览桥未启动' }

/** The browser around the bridge: its events, its lease streams, and what answers its requests. */
let page: EventTarget
let leases: { readonly url: string; onopen(): void; onerror(): void; closed: boolean }[]
const answer = vi.fn<typeof fetch>()
const ready = vi.fn()

beforeEach(() => {
  vi.useFakeTimers()
  page = new EventTarget()
  page.addEventListener('android-preview-bridge-ready', ready)
  leases = []
  class Lease {
    closed = false
    onopen = () => {}
    onerror = () => {}
    constructor(readonly url: string) {
      leases.push(this)
    }
    close() {
      this.closed = true
    }
  }
  vi.stubGlobal('EventSource', Lease)
  vi.stubGlobal('fetch', answer)
  vi.stubGlobal('addEventListener', page.addEventListener.bind(page))
  vi.stubGlobal('dispatchEvent', page.dispatchEvent.bind(page))
  openedFrom('http://localhost:5173/page.html')
  answer.mockImplementation(async () => Response.json(HEALTHY))
})
afterEach(() => {
  // answer and ready are shared by all tests. Clearing drops their recorded calls but not what
  // answer returns, which beforeEach sets anew.
  vi.clearAllMocks()
  vi.unstubAllGlobals()
  vi.useRealTimers()
})

const openedFrom = (url: string): void => {
  vi.stubGlobal('location', new URL(url))
}
/**
 * Moves no time, but lets pending promises such as a health check finish.
 */
const settled = () => vi.advanceTimersByTimeAsync(0)

test('a request goes to the bridge in one piece, and its answer comes back as it is', async () => {
  const { fetch } = createPreviewDrawBridge()
  const upstream = new Response('busy', { status: 503 })
  answer.mockResolvedValue(upstream)

  // The cast puts in a number, to show that it is sent as the text '9'. Headers given as a list of
  // pairs, as in the second request, are expected not to be passed on.
  const headers = { 'X-Site': 9 as unknown as string }
  expect(await fetch(FALLBACK_DRAW_URL, { method: 'post', headers, body: 'id=11' })).toBe(upstream)
  await fetch(DRAW_URL, { headers: [['X-Site', '9']] })

  const [first, second] = answer.mock.calls.slice(-2)
  expect(first).toMatchObject(['http://localhost:5173/android-draw-proxy', { method: 'POST', cache: 'no-store' }])
  expect([first, second].map((call) => JSON.parse(String(call?.[1]?.body)))).toEqual([
    { url: FALLBACK_DRAW_URL, method: 'POST', headers: { 'X-Site': '9' }, body: 'id=11' },
    { url: DRAW_URL, method: 'GET', headers: {}, body: null },
  ])
})

test('no other address is ever asked for', async () => {
  const { fetch } = createPreviewDrawBridge()
  answer.mockClear()
  // One changed query value is enough to be refused, and before anything is sent.
  await expect(fetch(DRAW_URL.replace('page=1', 'page=2'))).rejects.toMatchObject(UNAVAILABLE)
  expect(answer).not.toHaveBeenCalled()
})

test('a failed request tells that the bridge is gone; one that was given up tells nothing', async () => {
  const { fetch, bridge } = createPreviewDrawBridge()
  await settled()

  const caller = new AbortController()
  answer.mockImplementation(async () => {
    caller.abort('closed')
    throw caller.signal.reason
  })
  await expect(fetch(DRAW_URL, { signal: caller.signal })).rejects.toBe('closed')
  // Also an abort, though no caller's signal is involved: it is passed on and the bridge still
  // counts as connected.
  const aborted = new DOMException('', 'AbortError')
  answer.mockRejectedValue(aborted)
  await expect(fetch(DRAW_URL)).rejects.toBe(aborted)
  expect(bridge.isConnected()).toBe(true)

  answer.mockRejectedValue(new TypeError('Failed to fetch'))
  await expect(fetch(DRAW_URL)).rejects.toMatchObject(UNAVAILABLE)
  expect(bridge.isConnected()).toBe(false)
})

// Types count as well: the text '2' for 2 or the number 1 for true is refused. A root set on the
// page must be matched by the health answer.
test.each([
  [HEALTHY, undefined, true],
  [{ ...HEALTHY, protocolVersion: '2' }, undefined, false],
  [{ ...HEALTHY, service: 'another' }, undefined, false],
  [{ ...HEALTHY, ok: 1 }, undefined, false],
  [null, undefined, false],
  [HEALTHY, 'root', false],
  [{ ...HEALTHY, staticRootId: 'root' }, 'root', true],
])('%j for the root %s is our bridge: %s', async (health, rootId, expected) => {
  vi.stubGlobal('AndroidPreviewStaticRootId', rootId)
  answer.mockImplementation(async () => Response.json(health))
  const { bridge } = createPreviewDrawBridge()
  expect([await bridge.checkHealth(), bridge.isConnected()]).toEqual([expected, expected])
  answer.mockImplementation(async () => Response.json(health, { status: 500 }))
  expect(await bridge.checkHealth()).toBe(false)
})

test('the page hears of the bridge each time that it comes, and only then', async () => {
  const { bridge } = createPreviewDrawBridge()
  leases[0]?.onopen()
  await settled()
  expect(ready).toHaveBeenCalledTimes(1)

  leases[0]?.onerror()
  expect(bridge.isConnected()).toBe(false)
  // 30_000 ms is the default period, so the next regular check finds the bridge again.
  await vi.advanceTimersByTimeAsync(30_000)
  expect(ready).toHaveBeenCalledTimes(2)
})

test('a page that is left lets go of the bridge, and takes it up again', () => {
  createPreviewDrawBridge()
  // Browsers send pageshow on the first load too; it must not open a second lease.
  page.dispatchEvent(new Event('pageshow'))
  expect(leases.map(({ url }) => url)).toEqual(['http://localhost:5173/preview-lease'])

  page.dispatchEvent(new Event('pagehide'))
  expect([leases[0]?.closed, vi.getTimerCount()]).toEqual([true, 0])
  page.dispatchEvent(new Event('pageshow'))
  expect([leases.length, vi.getTimerCount()]).toEqual([2, 1])
})

// A page on a loopback host asks its own origin, the others the fixed local address. The host name
// must match as a whole, and a setting goes before both, without its final slash.
test.each([
  ['http://localhost:5173/page.html', undefined, 'http://localhost:5173'],
  ['https://[::1]:8443/', undefined, 'https://[::1]:8443'],
  ['http://192.168.0.2:5173/', undefined, 'http://127.0.0.1:48761'],
  ['http://127.0.0.1.evil.example/', undefined, 'http://127.0.0.1:48761'],
  ['file:///page.html', undefined, 'http://127.0.0.1:48761'],
  ['http://localhost:5173/', 'http://127.0.0.1:9000/', 'http://127.0.0.1:9000'],
])('a page at %s with the setting %s asks %s', (url, setting, baseUrl) => {
  openedFrom(url)
  vi.stubGlobal('AndroidPreviewDrawBridgeBase', setting)
  expect(createPreviewDrawBridge().bridge.baseUrl).toBe(baseUrl)
})

// Zero and infinity fall back to the default; a browser timer would treat either as no wait at
// all.
test.each([
  [undefined, 30_000],
  [5_000, 5_000],
  [0, 30_000],
  [Number.POSITIVE_INFINITY, 30_000],
])('a period of %s ms makes it %i', (setting, keepAliveMs) => {
  vi.stubGlobal('AndroidPreviewDrawKeepAliveMs', setting)
  expect(createPreviewDrawBridge().bridge.keepAliveMs).toBe(keepAliveMs)
})
