import { currentTimeMs } from '../records/clock-and-ids'

const HOUR_MS = 3_600_000

/** The calendar date in Shanghai, eight hours ahead of universal time all year. */
export function shanghaiDateKey(timeMs: number = currentTimeMs()): string {
  return new Date(timeMs + 8 * HOUR_MS).toISOString().slice(0, 10)
}

/** The evening that a moment belongs to: until 21:30 the last one counts. */
export function drawBusinessDateKey(timeMs: number = currentTimeMs()): string {
  return shanghaiDateKey(timeMs - 21.5 * HOUR_MS)
}

export const AndroidDrawCatalog = Object.freeze({
  source: 'Android独立精简开奖提供器',
  /** The evening that counts at the moment of asking. */
  get expectedDate(): string {
    return drawBusinessDateKey()
  },
  businessDateKey: drawBusinessDateKey,
})
