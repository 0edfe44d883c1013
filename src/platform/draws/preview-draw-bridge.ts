import { isRecord } from '../../ledger/records/frozen-records'
import { DRAW_URLS } from '../bridge/draw-services'
import { type DrawRequest, HostRefusal } from '../bridge/host-protocol'

declare global {
  /** What whoever serves a preview of the page may set before its first script. */
  var AndroidPreviewDrawBridgeBase: string | undefined
  var AndroidPreviewStaticRootId: string | undefined
  var AndroidPreviewDrawKeepAliveMs: number | undefined
}

export type DrawFetch = (url: string, options?: RequestInit) => Promise<Response>

/** Tells whether draws can be asked for at all. */
interface DrawBridge {
  readonly baseUrl: string
  readonly keepAliveMs: number
  checkHealth(): Promise<boolean>
  isConnected(): boolean
}

/** Draws in a browser without host: a small process on this machine passes the requests on. */
export function createPreviewDrawBridge(): { readonly fetch: DrawFetch; readonly bridge: DrawBridge } {
  const baseUrl = bridgeBase()
  const rootId = globalThis.AndroidPreviewStaticRootId
  const keepAliveMs = keepAlivePeriod(globalThis.AndroidPreviewDrawKeepAliveMs)

  let connected = false
  let lease: EventSource | undefined
  let checks: ReturnType<typeof setInterval> | undefined

  async function fetchThroughBridge(url: string, options: RequestInit = {}): Promise<Response> {
    if (!DRAW_URLS.has(url)) throw bridgeError()
    const { signal = null } = options
    try {
      return await fetch(`${baseUrl}/android-draw-proxy`, {
        method: 'POST',
        cache: 'no-store',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify(drawRequest(url, options)),
        signal,
      })
    } catch (error) {
      // Who gave up waiting has learnt nothing about the bridge.
      if (signal?.aborted || (error instanceof Error && error.name === 'AbortError')) throw error
      connected = false
      throw bridgeError()
    }
  }

  async function checkHealth(): Promise<boolean> {
    const healthy = await isHealthy(baseUrl, rootId)
    const isNews = healthy && !connected
    connected = healthy
    if (isNews) dispatchEvent(new Event('android-preview-bridge-ready'))
    return healthy
  }

  function startKeepAlive(): void {
    if (!lease && typeof EventSource === 'function') lease = openLease()
    if (checks === undefined && typeof fetch === 'function') {
      checks = setInterval(checkHealth, keepAliveMs)
      void checkHealth()
    }
  }

  /** Open, it shows that the page is alive even while a page in the background has its timers suspended. */
  function openLease(): EventSource {
    const stream = new EventSource(`${baseUrl}/preview-lease`)
    stream.onopen = checkHealth
    stream.onerror = () => {
      connected = false
    }
    return stream
  }

  function stopKeepAlive(): void {
    lease?.close()
    lease = undefined
    clearInterval(checks)
    checks = undefined
  }

  addEventListener('pagehide', stopKeepAlive)
  addEventListener('pageshow', startKeepAlive)
  startKeepAlive()

  return {
    fetch: fetchThroughBridge,
    bridge: { baseUrl, keepAliveMs, checkHealth, isConnected: () => connected },
  }
}

const bridgeError = (): Error => new HostRefusal('preview-bridge-unavailable', 'Android开奖预览桥未启动')

function bridgeBase(): string {
  const { protocol, hostname, origin } = location
  const isLoopback = /^https?:$/.test(protocol) && ['127.0.0.1', 'localhost', '[::1]'].includes(hostname)
  const base = globalThis.AndroidPreviewDrawBridgeBase || (isLoopback ? origin : 'http://127.0.0.1:48761')
  return base.replace(/\/$/, '')
}

const keepAlivePeriod = (wanted = 0): number => (Number.isFinite(wanted) && wanted > 0 ? wanted : 30_000)

const drawRequest = (url: string, { method = 'GET', headers = {}, body }: RequestInit): DrawRequest => ({
  url,
  method: method.toUpperCase(),
  headers: isPlain(headers)
    ? Object.fromEntries(Object.entries(headers).map(([name, value]) => [name, String(value)]))
    : {},
  body: typeof body === 'string' ? body : null,
})

const isPlain = (value: object): boolean => [Object.prototype, null].includes(Object.getPrototypeOf(value))

async function isHealthy(baseUrl: string, rootId: string | undefined): Promise<boolean> {
  try {
    const reply = await fetch(`${baseUrl}/health`, { cache: 'no-store' })
    const health: unknown = reply.ok && (await reply.json())
    if (!isRecord(health)) return false

    const { ok, service, protocolVersion, staticRootId } = health
    const isBridge = ok === true && service === 'orvelle-android-draw-bridge' && protocolVersion === 2
    return isBridge && (!rootId || staticRootId === rootId)
  } catch {
    return false
  }
}
