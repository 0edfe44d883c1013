import { now } from '../records/clock-and-ids'
import { isRegion, REGIONS, type Region } from '../records/draw-regions'
import { frozen, isRecord } from '../records/frozen-records'
import type { Outcome, Plan } from '../records/outcome'
import type { Books, DrawRecord, WorkspaceState } from '../records/workspace-records'
import { openBooks, operation } from '../workspace/workspace-state'
import { AndroidDrawCatalog, drawBusinessDateKey } from './business-date'
import {
  currentDraw,
  drawOperationVersion,
  INVALID_DRAW_NUMBERS,
  issueText,
  normalizedDrawNumbers,
  registerDrawOperation,
  storeDraw,
} from './current-draws'

/** A draw as a service gives it. It comes from outside and is proven before it is stored. */
export interface ProviderDraw {
  readonly region: Region
  readonly issue: string
  readonly drawDate?: string
  readonly numbers: readonly number[]
  readonly source?: string
  readonly updatedAt?: string
}

export interface DrawProvider {
  /** Nothing while the evening has no draw. A failure is an error with a `code`. */
  fetch(region: Region, options: DrawQuery): Promise<ProviderDraw | null>
}

export interface DrawQuery {
  readonly expectedDate?: string
  readonly signal?: AbortSignal | undefined
}

export type DrawRegionResult =
  | { readonly ok: true; readonly region: Region; readonly source: string }
  | ({ readonly ok: false; readonly region: Region } & DrawFailure)

interface DrawFailure {
  readonly reason: string
  readonly code: string
}

/** What came of one region. It is merged by its identity: a copy of it is worth nothing. */
export interface PartialDrawRefresh {
  readonly origin: 'manual' | 'automatic'
  readonly signal: AbortSignal | undefined
  readonly draws: readonly DrawRecord[]
  readonly results: readonly DrawRegionResult[]
}

interface DrawRefreshResult extends PartialDrawRefresh {
  /** The workspace as it stood when the refresh began, with the draws in it. */
  readonly state: WorkspaceState
  readonly cancelled?: true
}

interface DrawRefreshOptions {
  readonly provider?: DrawProvider | undefined
  readonly origin?: 'manual' | 'automatic'
  readonly signal?: AbortSignal | undefined
  /** The region's part of the refresh ends when this does. */
  readonly onRegionResult?: (partial: PartialDrawRefresh) => unknown
}

/** What a refresh may do to a workspace: these draws, as long as nothing newer happened in their regions. */
interface Ticket {
  readonly signal: AbortSignal | undefined
  readonly version: number
  readonly draws: readonly DrawRecord[]
}

const drawRefreshTickets = new WeakMap<PartialDrawRefresh, Ticket>()

const ABORTED: DrawFailure = { reason: '开奖请求已取消', code: 'aborted' }
const NO_PROVIDER: DrawFailure = { reason: 'Android开奖提供器未连接', code: 'provider-unavailable' }
const NO_DRAW: DrawFailure = { reason: '当期暂无开奖', code: 'no-current-draw' }

/** Asks for the evening's draws of all regions at once. Nothing changes until the result is applied. */
export async function refreshDraws(
  workspace: WorkspaceState,
  options: DrawRefreshOptions = {},
): Promise<DrawRefreshResult> {
  const { provider, origin = 'manual', signal } = options
  const expectedDate = drawBusinessDateKey()
  const requestedAt = now()
  const failed = (failure: DrawFailure): DrawRefreshResult => {
    const results = REGIONS.map((region) => ({ ok: false, region, ...failure }) as const)
    return { origin, signal, draws: [], results, state: workspace }
  }
  const opened = openBooks(workspace)
  if (!opened.ok) return failed({ reason: opened.reason, code: 'invalid-workspace-shape' })
  if (signal?.aborted) return { ...failed(ABORTED), cancelled: true }

  const version = registerDrawOperation(REGIONS)
  if (!provider) return failed(NO_PROVIDER)

  const refresh: Refresh = { ...options, provider, origin, signal, version, expectedDate, requestedAt }
  const parts = await Promise.all(REGIONS.map((region) => refreshRegion(refresh, region)))
  if (signal?.aborted) return { ...failed(ABORTED), cancelled: true }

  const draws = frozen(parts.flatMap((part) => part.draws))
  const results = parts.flatMap((part) => part.results)
  const ticket: Ticket = { signal, version, draws }
  return ticketed({ origin, signal, draws, results, state: withFetchedDraws(opened.state, ticket) }, ticket)
}

interface Refresh extends DrawRefreshOptions {
  readonly provider: DrawProvider
  readonly origin: 'manual' | 'automatic'
  readonly version: number
  readonly expectedDate: string
  readonly requestedAt: string
}

async function refreshRegion(refresh: Refresh, region: Region): Promise<PartialDrawRefresh> {
  const { origin, signal, version, onRegionResult } = refresh
  const fetched = await fetchRegion(refresh, region)
  if (!fetched.ok) return { origin, signal, draws: [], results: [{ ...fetched, region }] }

  const draws = frozen([fetched.draw])
  const results = [{ ok: true, region, source: fetched.draw.source }] as const
  const partial = ticketed({ origin, signal, draws, results }, { signal, version, draws })
  try {
    await onRegionResult?.(partial)
  } catch {
    // The whole result brings the same draw once more.
  }
  return partial
}

async function fetchRegion(
  { provider, origin, signal, expectedDate, requestedAt }: Refresh,
  region: Region,
): Promise<{ readonly ok: true; readonly draw: DrawRecord } | ({ readonly ok: false } & DrawFailure)> {
  try {
    const told = await provider.fetch(region, { expectedDate, signal })
    if (signal?.aborted) return { ok: false, ...ABORTED }
    if (!told) return { ok: false, ...NO_DRAW }

    const proven = providerDraw(region, told, origin, requestedAt, expectedDate)
    return proven.ok ? proven : { ok: false, reason: proven.reason, code: 'invalid-payload' }
  } catch (error) {
    const reason = error instanceof Error ? error.message : String(error)
    return { ok: false, reason, code: errorCode(error) ?? 'provider-error' }
  }
}

/** Errors of the browser have numbers for codes, which tell nothing here. */
export function errorCode(error: unknown): string | undefined {
  const { code } = isRecord(error) ? error : {}
  return typeof code === 'string' && code ? code : undefined
}

/** The record of a fetched draw, or why it cannot be one. */
function providerDraw(
  region: Region,
  told: ProviderDraw,
  refreshOrigin: 'manual' | 'automatic',
  requestedAt: string,
  expectedDate: string,
): Plan<{ draw: DrawRecord }> {
  if (!isRegion(region) || told.region !== region) return { ok: false, reason: '开奖彩种与请求不一致' }
  const numbers = normalizedDrawNumbers(told.numbers)
  if (!numbers) return { ok: false, reason: INVALID_DRAW_NUMBERS }
  const issue = issueText(told.issue)
  if (!issue) return { ok: false, reason: '开奖期号为空' }
  const evening = drawBusinessDateKey()
  const drawDate = told.drawDate?.trim() || expectedDate
  if (drawDate !== evening) return { ok: false, reason: `接口没有${evening}的开奖结果` }

  const source = told.source || AndroidDrawCatalog.source
  const id = `${region}-${issue}`
  return {
    ok: true,
    draw: { id, region, issue, drawDate, numbers, source, refreshOrigin, updatedAt: requestedAt },
  }
}

function ticketed<Result extends PartialDrawRefresh>(result: Result, ticket: Ticket): Result {
  drawRefreshTickets.set(result, ticket)
  return result
}

/** Takes over the draws of a refresh, region by region, unless something newer happened there meanwhile. */
export const applyDrawRefresh = operation((state, result: PartialDrawRefresh): Outcome => {
  const ticket = drawRefreshTickets.get(result)
  return { ok: true, state: ticket ? withFetchedDraws(state, ticket) : state }
})

function withFetchedDraws(state: Books, { signal, version, draws }: Ticket): Books {
  if (signal?.aborted) return state
  return draws.filter(({ region }) => drawOperationVersion(region) === version).reduce(setProviderDraw, state)
}

/** The same draw fetched again changes nothing, so the record keeps its time. */
function setProviderDraw(state: Books, draw: DrawRecord): Books {
  // The evening may have ended since the draw was fetched.
  if (draw.drawDate !== drawBusinessDateKey()) return state

  const current = currentDraw(state, draw.region)
  return current && contentOf(current) === contentOf(draw) ? state : storeDraw(state, draw)
}

const contentOf = ({ refreshOrigin, source, issue, numbers }: DrawRecord): string =>
  JSON.stringify([refreshOrigin, source, issue, numbers])
