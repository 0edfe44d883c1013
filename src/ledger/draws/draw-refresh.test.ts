import { beforeEach, expect, test, vi } from 'vitest'
import { REGIONS, type Region } from '../records/draw-regions'
import type { WorkspaceState } from '../records/workspace-records'
import { createState } from '../workspace/workspace-state'
import { clearDraw, setDraw } from './current-draws'
import { applyDrawRefresh, type DrawProvider, type ProviderDraw, refreshDraws } from './draw-refresh'

const [MACAU, HONG_KONG, OLD_MACAU] = REGIONS
const EMPTY = createState()

beforeEach(() => {
  vi.setSystemTime('2026-10-17T21:35:00+08:00')
})

const drawOf = (region: Region, members: object = {}): ProviderDraw => ({
  region,
  issue: '290',
  drawDate: '2026-10-17',
  numbers: [1, 2, 3, 4, 5, 6, 7],
  source: 'service',
  ...members,
})

/** Answers at once, unless a test wants something else for a region. */
const providerOf = (answers: Partial<Record<Region, () => unknown>> = {}): DrawProvider => ({
  fetch: async (region) => (answers[region] ? (answers[region]() as Promise<ProviderDraw>) : drawOf(region)),
})

const told = ({ draws }: WorkspaceState): string[] =>
  draws.map(({ region, refreshOrigin, issue }) => `${region.slice(0, 2)} ${refreshOrigin} ${issue}`)

test('the draws of all regions arrive as records, each as soon as it is there', async () => {
  const arrived: string[] = []
  const result = await refreshDraws(EMPTY, {
    provider: providerOf(),
    origin: 'automatic',
    onRegionResult: (partial) => {
      const applied = applyDrawRefresh(EMPTY, partial)
      arrived.push(...told(applied.state))
      throw new Error('not saved')
    },
  })
  expect(arrived).toEqual(['新澳 automatic 290', '香港 automatic 290', '老澳 automatic 290'])
  expect(result.results).toEqual(REGIONS.map((region) => ({ ok: true, region, source: 'service' })))
  expect(result.state.draws).toEqual(result.draws)
  expect(result.draws[0]).toEqual({
    ...drawOf(MACAU),
    id: '新澳门六合彩-290',
    refreshOrigin: 'automatic',
    updatedAt: '2026-10-17T13:35:00.000Z',
  })
})

const thrown = (error: unknown) => () => {
  throw error
}

test.each([
  [() => null, 'no-current-draw 当期暂无开奖'],
  [thrown(Object.assign(new Error('busy'), { code: 'http-error' })), 'http-error busy'],
  [thrown(new DOMException('gone', 'NetworkError')), 'provider-error gone'],
  [thrown('offline'), 'provider-error offline'],
  [() => drawOf(OLD_MACAU), 'invalid-payload 开奖彩种与请求不一致'],
  [() => drawOf(HONG_KONG, { numbers: [1, 2, 3] }), 'invalid-payload 请填写7个不重复的01至49号码'],
  [() => drawOf(HONG_KONG, { issue: {} }), 'invalid-payload 开奖期号为空'],
  [() => drawOf(HONG_KONG, { drawDate: '2026-10-16' }), 'invalid-payload 接口没有2026-10-17的开奖结果'],
])('a region that fails leaves the others alone (%#)', async (answer, failure) => {
  const { results, state } = await refreshDraws(EMPTY, { provider: providerOf({ [HONG_KONG]: answer }) })
  expect(results.map((result) => result.ok || `${result.code} ${result.reason}`)).toEqual([true, failure, true])
  expect(told(state)).toEqual(['新澳 manual 290', '老澳 manual 290'])
})

test('what the user typed or cleared meanwhile stays', async () => {
  let state = setDraw(EMPTY, OLD_MACAU, '1', [1, 2, 3, 4, 5, 6, 7]).state
  const result = await refreshDraws(state, {
    provider: providerOf({
      [HONG_KONG]: () => {
        state = setDraw(state, HONG_KONG, '2', [1, 2, 3, 4, 5, 6, 7]).state
        state = clearDraw(state, OLD_MACAU, '1').state
        return drawOf(HONG_KONG)
      },
    }),
  })
  expect(told(applyDrawRefresh(state, result).state)).toEqual(['香港 input 2', '新澳 manual 290'])
})

test('a newer refresh, even one that fails, makes the older one worthless', async () => {
  const partials: string[] = []
  const older = await refreshDraws(EMPTY, {
    provider: providerOf({
      [MACAU]: async () => {
        await refreshDraws(EMPTY)
        return drawOf(MACAU)
      },
    }),
    onRegionResult: (partial) => partials.push(...told(applyDrawRefresh(EMPTY, partial).state)),
  })
  expect([...partials, ...told(older.state), ...told(applyDrawRefresh(EMPTY, older).state)]).toEqual([])
})

test('a cancelled refresh keeps what was merged before, and brings no more', async () => {
  const caller = new AbortController()
  let state: WorkspaceState = EMPTY
  const result = await refreshDraws(EMPTY, {
    provider: providerOf({
      [OLD_MACAU]: async () => {
        await vi.waitFor(() => expect(state.draws.length).toBe(2))
        caller.abort()
        return drawOf(OLD_MACAU)
      },
    }),
    signal: caller.signal,
    onRegionResult: (partial) => {
      state = applyDrawRefresh(state, partial).state
    },
  })
  expect(told(state)).toEqual(['新澳 manual 290', '香港 manual 290'])
  expect(result).toMatchObject({ cancelled: true, draws: [], state: EMPTY })
  expect(result.results).toContainEqual({ ok: false, region: MACAU, reason: '开奖请求已取消', code: 'aborted' })

  const tooLate = await refreshDraws(EMPTY, { provider: { fetch: thrown(new Error('asked')) }, signal: caller.signal })
  expect(tooLate).toEqual(result)
})

test('only the result itself can be applied, unchanged and on its evening', async () => {
  const result = await refreshDraws(EMPTY, { provider: providerOf() })
  expect(applyDrawRefresh(EMPTY, { ...result }).state.draws).toEqual([])
  expect(() => Object.assign(result.draws[0] ?? {}, { numbers: [] })).toThrow(TypeError)
  expect(applyDrawRefresh(EMPTY, result).state.draws.length).toBe(3)

  vi.setSystemTime('2026-10-18T21:30:00+08:00')
  expect(applyDrawRefresh(EMPTY, result).state.draws).toEqual([])
})

test('the same draw again changes nothing, unless someone else asked for it', async () => {
  const provider = providerOf()
  const { state } = await refreshDraws(EMPTY, { provider, origin: 'automatic' })
  vi.setSystemTime('2026-10-17T21:36:00+08:00')
  expect((await refreshDraws(state, { provider, origin: 'automatic' })).state).toBe(state)
  const { state: asked } = await refreshDraws(state, { provider })
  expect(told(asked)).toEqual(['新澳 manual 290', '香港 manual 290', '老澳 manual 290'])
})

test('without a provider every region says so', async () => {
  const { results, state } = await refreshDraws(EMPTY)
  const failure = { ok: false, reason: 'Android开奖提供器未连接', code: 'provider-unavailable' }
  expect(results).toEqual(REGIONS.map((region) => ({ ...failure, region })))
  expect(state).toBe(EMPTY)
})
