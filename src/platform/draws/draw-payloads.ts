import { shanghaiDateKey } from '../../ledger/draws/business-date'
import { issueText, normalizedDrawNumbers } from '../../ledger/draws/current-draws'
import type { ProviderDraw } from '../../ledger/draws/draw-refresh'
import { now } from '../../ledger/records/clock-and-ids'
import type { Region } from '../../ledger/records/draw-regions'
import { isRecord } from '../../ledger/records/frozen-records'

export type DrawRouteId = 'pelora-primary' | 'tarvik-fallback'

type Payload = Readonly<Record<string, unknown>>

/** A draw in the words of its service. */
interface ToldDraw {
  readonly issue: unknown
  readonly drawDate: string | undefined
  readonly numbers: unknown
}

/** Two services, one kind of draw. Nothing when the service has no whole draw for the date. */
export function drawOf(
  routeId: DrawRouteId,
  region: Region,
  payload: Payload,
  expectedDate: string,
): ProviderDraw | undefined {
  const told = TOLD_DRAWS[routeId](payload).find(({ drawDate }) => drawDate === expectedDate)
  const issue = issueText(told?.issue)
  const numbers = normalizedDrawNumbers(writtenNumbers(told?.numbers))
  if (!issue || !numbers) return undefined

  const source = `Android独立开奖路线:${routeId}`
  return { region, issue, drawDate: expectedDate, numbers, source, updatedAt: now() }
}

const TOLD_DRAWS: Readonly<Record<DrawRouteId, (payload: Payload) => readonly ToldDraw[]>> = {
  'pelora-primary': ({ status, data }) =>
    listIn(status === '10' && data).map(({ period, lottery_date, numbers }) => ({
      issue: period,
      drawDate: String(lottery_date).slice(0, 10),
      numbers,
    })),
  'tarvik-fallback': ({ code, data }) => {
    const { history } = isRecord(data) ? data : {}
    return listIn(code === 1 && history).map(({ issue, bet_time, number }) => ({
      issue,
      drawDate: dateOfSeconds(bet_time),
      numbers: number,
    }))
  },
}

/** Both services wrap their list in a record, as its member `data`. */
function listIn(wrapped: unknown): readonly Payload[] {
  const { data } = isRecord(wrapped) ? wrapped : {}
  return Array.isArray(data) ? data.filter(isRecord) : []
}

/** A text with commas or a list. Every number is written with one digit or two, so 7.0 and an empty place are none. */
function writtenNumbers(numbers: unknown): readonly string[] | undefined {
  const written: unknown = typeof numbers === 'string' ? numbers.split(',') : numbers
  if (!Array.isArray(written)) return undefined

  const texts = written.map((number) => String(number).trim())
  return texts.every((text) => /^[0-9]{1,2}$/.test(text)) ? texts : undefined
}

function dateOfSeconds(time: unknown): string | undefined {
  const isWritten = typeof time === 'string' && /^[0-9]+$/.test(time.trim())
  const seconds = typeof time === 'number' || isWritten ? Number(time) : 0
  return seconds > 0 && seconds <= LAST_SECOND ? shanghaiDateKey(seconds * 1000) : undefined
}

/** No date can be later than this; a few hours are left for Shanghai. */
const LAST_SECOND = 8.63e12
