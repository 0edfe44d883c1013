import { currentTimeMs } from '../../ledger/records/clock-and-ids'

interface AutoDrawOptions {
  refresh(options: { readonly signal: AbortSignal }): Promise<unknown>
  now?(): number
  setTimeout?(run: () => void, delayMs: number): Timer
  clearTimeout?(timer: Timer | undefined): void
}

type Timer = ReturnType<typeof globalThis.setTimeout>

export interface AutoDrawScheduler {
  setEnabled(on: boolean): void
  setVisible(visible: boolean): void
  /** Ends the refresh that is running. The next one waits until it has really ended. */
  interrupt(): void
  dispose(): void
}

/** Evenings from 21:33 to 21:37, Beijing time, every 30 seconds. */
export const AndroidAutoDrawController = Object.freeze({ create })

const DAY = 86_400_000
/** Beijing has no summer time. */
const SHANGHAI_OFFSET = 28_800_000
const SLOT = 30_000
/** 21:33 and 21:37, counted from midnight. */
const START = 77_580_000
const END = 77_820_000

function create(options: AutoDrawOptions): AutoDrawScheduler {
  const {
    refresh,
    now = currentTimeMs,
    setTimeout = globalThis.setTimeout,
    clearTimeout = globalThis.clearTimeout,
  } = options
  if (typeof refresh !== 'function') throw new TypeError('refresh is required')

  let enabled = false
  let visible = true
  let disposed = false
  let timer: Timer | undefined
  let request: AbortController | undefined
  /** When the last slot began that was used. No slot is used twice. */
  let lastSlot = Number.NEGATIVE_INFINITY

  const isActive = (): boolean => enabled && visible && !disposed
  const interrupt = (): void => request?.abort()

  function schedule({ withCurrentSlot = false } = {}): void {
    clearTimeout(timer)
    timer = undefined
    if (!isActive()) return

    const time = now()
    timer = setTimeout(tick, Math.max(0, nextTick(time, withCurrentSlot) - time))
  }

  function nextTick(time: number, withCurrentSlot: boolean): number {
    const { start, end } = windowOf(time)
    if (time < start) return start
    if (time >= end) return start + DAY

    const slots = (time - start) / SLOT
    const next = start + (withCurrentSlot ? Math.ceil(slots) : Math.floor(slots) + 1) * SLOT
    return Math.min(end, Math.max(next, lastSlot + SLOT))
  }

  function tick(): void {
    timer = undefined
    if (!isActive()) return

    const time = now()
    const { start, end } = windowOf(time)
    if (time >= end) interrupt()
    else if (time >= start) useSlot(start + Math.floor((time - start) / SLOT) * SLOT)
    // A timer may fire a moment early, and the first slot must not be lost by that.
    schedule({ withCurrentSlot: time < start })
  }

  function useSlot(slot: number): void {
    if (slot <= lastSlot) return
    lastSlot = slot
    if (!request) void runRefresh()
  }

  async function runRefresh(): Promise<void> {
    request = new AbortController()
    const { signal } = request
    try {
      // Whoever interrupts right after the tick still prevents it.
      await null
      if (!signal.aborted && isActive()) await refresh({ signal })
    } catch {
      // The next slot tries again.
    } finally {
      request = undefined
    }
  }

  return {
    setEnabled(on) {
      if (disposed || enabled === Boolean(on)) return
      enabled = Boolean(on)
      if (!enabled) interrupt()
      schedule({ withCurrentSlot: true })
    },
    setVisible(value) {
      if (disposed || visible === Boolean(value)) return
      visible = Boolean(value)
      if (!visible) interrupt()
      schedule({ withCurrentSlot: true })
    },
    interrupt,
    dispose() {
      disposed = true
      interrupt()
      schedule()
    },
  }
}

/** The minutes in which draws are asked for, on the day of a moment. */
function windowOf(time: number): { readonly start: number; readonly end: number } {
  const midnight = Math.floor((time + SHANGHAI_OFFSET) / DAY) * DAY - SHANGHAI_OFFSET
  return { start: midnight + START, end: midnight + END }
}
