import { existsSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import {
  DRAW_URLS,
  FALLBACK_DRAW_URL,
  PRIMARY_DRAW_URLS,
  TARVIK_REGION_IDS,
} from '../src/platform/bridge/draw-services'
import { type DrawRequest, type DrawResponse, HostRefusal } from '../src/platform/bridge/host-protocol'

/** A draw as the user writes it into draws.json. */
interface WrittenDraw {
  readonly region: string
  readonly drawDate: string
  readonly issue: string
  readonly numbers: readonly number[]
}

/** The four requests, no others; draws from a file where the build names no service. */
export async function relayDraw(request: DrawRequest, folder: string): Promise<DrawResponse> {
  if (!DRAW_URLS.has(request.url)) throw new HostRefusal('draw-url-refused', '只能请求开奖结果')

  const isNamed = !new URL(request.url).hostname.endsWith('.invalid')
  return isNamed ? askService(request) : { status: 200, headers: {}, body: JSON.stringify(fromFile(request, folder)) }
}

/** The page has given up by then. */
const LIMIT_MS = 10_500

async function askService({ url, method, headers, body }: DrawRequest): Promise<DrawResponse> {
  try {
    // A redirection could lead to any place, so it is answered and not followed.
    const signal = AbortSignal.timeout(LIMIT_MS)
    const response = await fetch(url, { method, headers, body, signal, redirect: 'manual' })
    return { status: response.status, headers: Object.fromEntries(response.headers), body: await response.text() }
  } catch {
    throw new HostRefusal('network-error', '开奖服务无法连接')
  }
}

/** In the words of the service that was asked. */
function fromFile({ url, body }: DrawRequest, folder: string): object {
  if (url !== FALLBACK_DRAW_URL) {
    const draws = writtenDraws(folder, regionWith(PRIMARY_DRAW_URLS, url))
    const data = draws.map(({ issue, drawDate, numbers }) => ({
      period: issue,
      lottery_date: drawDate,
      numbers: numbers.join(','),
    }))
    return { status: '10', data: { data } }
  }
  const draws = writtenDraws(folder, regionWith(TARVIK_REGION_IDS, new URLSearchParams(body ?? '').get('id')))
  const data = draws.map(({ issue, drawDate, numbers }) => ({
    issue,
    bet_time: Date.parse(`${drawDate}T21:30:00+08:00`) / 1000,
    number: numbers,
  }))
  return { code: 1, data: { history: { data } } }
}

const regionWith = (table: Readonly<Record<string, string>>, value: string | null): string | undefined =>
  Object.keys(table).find((region) => table[region] === value)

function writtenDraws(folder: string, region: string | undefined): readonly WrittenDraw[] {
  const path = join(folder, 'draws.json')
  if (!existsSync(path)) return []
  try {
    const draws: unknown = JSON.parse(readFileSync(path, 'utf8'))
    if (Array.isArray(draws) && draws.every(isWrittenDraw)) return draws.filter((draw) => draw.region === region)
  } catch {
    // No JSON: refused like any other text.
  }
  throw new HostRefusal('draw-file-invalid', 'draws.json 内容格式无效')
}

const isWrittenDraw = (draw: Partial<WrittenDraw> | null): draw is WrittenDraw =>
  [draw?.region, draw?.drawDate, draw?.issue].every((text) => typeof text === 'string') && Array.isArray(draw?.numbers)
