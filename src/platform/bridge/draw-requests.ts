/*
 * Offers fetch over a host that answers later by id. A request waits in pending until receive, the
 * time limit, the caller's signal or cancelAll takes it out, and whoever takes it settles it, so
 * later ones find nothing. Ids come from the shared host calls, and the host has to pass its
 * results to receive.
 */
import { FALLBACK_DRAW_URL } from './draw-services'
import { errorOf, type HostCalls, type PendingRequests, pendingAnswer, takePending } from './host-calls'
import type { DrawRequest, DrawResponse, DrawResult } from './host-protocol'

/** HTTP through the host. */
interface DrawRequests {
  fetch(url: string, options?: RequestInit): Promise<Response>
  receive(result: DrawResult): void
  cancelAll(): void
}

const ANSWER_LIMIT_MS = 3_500
/** The second service is the last hope, and a slow one. */
const FALLBACK_ANSWER_LIMIT_MS = 10_500

/**
 * Response throws when one of these statuses comes with a body, even an empty string.
 */
const WITHOUT_BODY: ReadonlySet<number> = new Set([204, 205, 304])

export function createDrawRequests(calls: HostCalls, isVisible: () => boolean): DrawRequests {
  const { host, nextId } = calls
  const pending: PendingRequests<Response> = new Map()

  async function fetch(url: string, options: RequestInit = {}): Promise<Response> {
    const { signal } = options
    if (calls.failureReason) throw new Error(calls.failureReason)
    if (!isVisible() || signal?.aborted) throw signal?.reason ?? cancelled()

    // Built before the timer and the listener exist, so headers that cannot be read throw with
    // nothing left to clean up.
    const request = JSON.stringify(drawRequest(url, options))
    const id = nextId('draw')
    const abort = () => cancel(id, signal?.reason ?? cancelled())
    const limitMs = url === FALLBACK_DRAW_URL ? FALLBACK_ANSWER_LIMIT_MS : ANSWER_LIMIT_MS
    const limit = setTimeout(() => cancel(id, timedOut()), limitMs)
    signal?.addEventListener('abort', abort, { once: true })
    try {
      // Without await the finally block would run at once and remove the time limit while the
      // request is still open.
      return await pendingAnswer(pending, id, () => host.requestDraw(id, request))
    } finally {
      clearTimeout(limit)
      signal?.removeEventListener('abort', abort)
    }
  }

  function cancel(id: string, reason: unknown): void {
    const request = takePending(pending, id)
    if (!request) return
    // The caller is released first, so a host that throws cannot keep it waiting.
    request.fail(reason)
    try {
      host.cancelDraw(id)
    } catch {
      // The host may go on with it; nobody waits for the answer.
    }
  }

  return {
    fetch,
    receive(result) {
      const request = takePending(pending, result.id)
      // The request is already out of pending, so an error while building the response must be
      // passed on here, or its caller would wait for ever.
      try {
        if (!result.ok) throw errorOf(result)
        request?.complete(httpResponse(result))
      } catch (error) {
        request?.fail(error)
      }
    },
    cancelAll() {
      // The ids are copied first, since cancel removes entries from the map during the loop.
      for (const id of [...pending.keys()]) cancel(id, cancelled())
    },
  }
}

const drawRequest = (url: string, { method = 'GET', headers, body }: RequestInit): DrawRequest => ({
  url,
  method: method.toUpperCase(),
  headers: Object.fromEntries(new Headers(headers)),
  body: typeof body === 'string' ? body : null,
})

const httpResponse = ({ status, headers, body }: DrawResponse): Response =>
  new Response(WITHOUT_BODY.has(status) ? null : body, { status, headers })

const cancelled = (): Error => Object.assign(new Error('Android请求已取消'), { name: 'AbortError' })

/**
 * Shares its name with a cancellation; the code tells the two apart.
 */
const timedOut = (): Error =>
  Object.assign(new Error('开奖请求超时'), { name: 'AbortError', code: 'draw-upstream-timeout' })
