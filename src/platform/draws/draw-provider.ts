/*
 * Fetches the draw of one region and date by asking two services in turn until one has it.
 * fetchDraw walks ROUTES under a shared deadline, fetchPayload does one request with its own time
 * guard, and drawOf turns the answer into a draw or nothing. A missing draw or a failed request is
 * kept as lastError while the next route is tried, and the last one kept is thrown when no route
 * is left.
 */
import { AndroidDrawCatalog, shanghaiDateKey } from '../../ledger/draws/business-date'
import { type DrawProvider, type DrawQuery, errorCode, type ProviderDraw } from '../../ledger/draws/draw-refresh'
import { intakeClock } from '../../ledger/records/clock-and-ids'
import { isRegion, type Region } from '../../ledger/records/draw-regions'
import { isRecord } from '../../ledger/records/frozen-records'
import { FALLBACK_DRAW_URL, PRIMARY_DRAW_URLS, TARVIK_REGION_IDS } from '../bridge/draw-services'
import { type DrawRouteId, drawOf } from './draw-payloads'
import type { DrawFetch } from './preview-draw-bridge'

interface DrawRoute {
  readonly id: DrawRouteId
  readonly limitMs: number
  /** The host has a guard of its own, a little later. */
  readonly nativeLimitMs: number
  request(region: Region, expectedDate: string): readonly [url: string, options: RequestInit]
}

/** Who is asked, in this order. */
const ROUTES: readonly DrawRoute[] = [
  {
    id: 'pelora-primary',
    limitMs: 2_500,
    nativeLimitMs: 3_200,
    request: (region) => [PRIMARY_DRAW_URLS[region], { method: 'GET', cache: 'no-store' }],
  },
  {
    id: 'tarvik-fallback',
    limitMs: 10_000,
    nativeLimitMs: 10_200,
    request: (region, expectedDate) => [
      FALLBACK_DRAW_URL,
      {
        method: 'POST',
        cache: 'no-store',
        headers: { 'content-type': 'application/x-www-form-urlencoded' },
        body: `site=9&search=${expectedDate.slice(0, 4)}&id=${TARVIK_REGION_IDS[region]}`,
      },
    ],
  },
]

/** For a region, all services together. */
const REGION_LIMIT_MS = 10_000

interface RoutedDrawProvider extends DrawProvider {
  readonly source: string
  readonly routeIds: readonly DrawRouteId[]
}

/** One service, then the other, in ten seconds. The phone's own guards leave each service a little more time. */
export function createDrawProvider(fetch: DrawFetch, { isNative }: { readonly isNative: boolean }): RoutedDrawProvider {
  async function fetchDraw(
    region: Region,
    { expectedDate = shanghaiDateKey(), signal }: DrawQuery = {},
  ): Promise<ProviderDraw> {
    if (signal?.aborted) throw aborted()
    if (!isRegion(region)) throw new DrawError('invalid-region', '彩种不存在')

    // Fixed once, before the loop, so time spent on the first service is taken from the second.
    const deadline = intakeClock() + REGION_LIMIT_MS
    // Would surface only with an empty ROUTES, since each turn returns, throws or replaces it.
    let lastError: unknown = new DrawError('network-error', `${region}没有可用开奖路线`)
    for (const route of ROUTES) {
      try {
        const payload = await fetchPayload(route, route.request(region, expectedDate), deadline, signal)
        if (!isRecord(payload)) throw new DrawError('invalid-payload', `${region}开奖内容格式无效`)
        const draw = drawOf(route.id, region, payload, expectedDate)
        if (draw) return draw
        lastError = new DrawError('no-current-draw', `${route.id}没有${expectedDate}的开奖结果`)
      } catch (error) {
        // fetchPayload reports an abort as a timeout, whoever caused it. The caller's signal is
        // asked here so that a cancellation is not taken for one and no further service is asked.
        if (signal?.aborted) throw aborted()
        // Nor would the other service be reached.
        if (errorCode(error) === 'preview-bridge-unavailable') throw error
        lastError = error
      }
    }
    throw lastError
  }

  async function fetchPayload(
    { id, limitMs, nativeLimitMs }: DrawRoute,
    [url, options]: ReturnType<DrawRoute['request']>,
    deadline: number,
    signal: AbortSignal | undefined,
  ): Promise<unknown> {
    const leftMs = deadline - intakeClock()
    if (leftMs <= 0) throw new DrawError('network-error', '开奖请求超时')

    const request = new AbortController()
    const abort = (): void => request.abort()
    // When isNative is false, a silent first service is cut after 2_500 ms; the second then has
    // 7_500 left, which wins over its limit of 10_000. A remainder below one millisecond is raised
    // to 1.
    const guard = setTimeout(abort, Math.max(1, Math.min(isNative ? nativeLimitMs : limitMs, leftMs)))
    signal?.addEventListener('abort', abort)
    try {
      const response = await fetch(url, { ...options, signal: request.signal })
      if (!response.ok) throw new DrawError('http-error', `${id}返回HTTP ${response.status}`)
      const payload: unknown = await response.json()
      // The caller may have given up while the body was being read; the payload must not be used
      // then.
      if (signal?.aborted) throw aborted()
      return payload
    } catch (error) {
      throw routeError(id, error)
    } finally {
      // Cleared only here, so the guard covers reading the body as well. Removing the listener
      // keeps a caller's signal that outlives this request from collecting them.
      clearTimeout(guard)
      signal?.removeEventListener('abort', abort)
    }
  }

  return {
    source: AndroidDrawCatalog.source,
    routeIds: ROUTES.map(({ id }) => id),
    fetch: fetchDraw,
  }
}

class DrawError extends Error {
  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message)
  }
}

const aborted = (): Error => Object.assign(new DrawError('aborted', '开奖请求已取消'), { name: 'AbortError' })

/** An error that already tells what happened, or one that does. */
function routeError(id: DrawRouteId, error: unknown): unknown {
  const code = errorCode(error)
  const isTimeout = code === 'draw-timeout' || code === 'draw-upstream-timeout'
  if (isTimeout || (error instanceof Error && error.name === 'AbortError')) {
    return new DrawError('network-error', `${id}请求超时`)
  }
  // A known code passes through with its own text, so http-error or draw-offline stays visible;
  // without one the cause is replaced by a plain network error.
  return code === undefined ? new DrawError('network-error', `${id}请求失败`) : error
}
