/*
 * Fetches the draws, merges them into the stored workspace and tells the user how it went.
 * screen.refreshing names the one refresh that counts; whatever follows a wait asks mayGoOn first,
 * so an aborted or replaced refresh can neither save nor speak. Regions are merged as they arrive
 * and once more at the end. A manual refresh takes precedence over an automatic one, which stays
 * silent.
 */
import {
  applyDrawRefresh,
  type DrawRegionResult,
  type PartialDrawRefresh,
  refreshDraws,
} from '../../ledger/draws/draw-refresh'
import type { Page } from '../shell/page-state'
import { commit } from '../shell/saving'
import {
  armMissingDrawRetention,
  type DrawRefreshOperation,
  type DrawsScreen,
  expandDrawBoard,
  setDrawRefreshHint,
} from './draws-board'

/** Fetch, merge, tell. An automatic refresh only merges. */
export async function refreshBoard(
  screen: DrawsScreen,
  { automatic = false, signal }: { readonly automatic?: boolean; readonly signal?: AbortSignal } = {},
): Promise<void> {
  if (automatic && !(mayRefreshAlone(screen.page) && !signal?.aborted)) return
  if (!automatic) screen.interruptSchedule()
  const running = screen.refreshing
  // A second press while a manual refresh runs changes nothing, and an automatic one never
  // displaces another.
  if (running && (automatic || running.origin === 'manual')) return
  running?.controller.abort()

  const controller = new AbortController()
  // The caller's signal and abortRefresh both end at this one controller, which is all the later
  // steps look at.
  signal?.addEventListener('abort', () => controller.abort(), { once: true })
  const refresh: DrawRefreshOperation = { controller, origin: automatic ? 'automatic' : 'manual' }
  screen.refreshing = refresh
  if (automatic) screen.show()
  else setDrawRefreshHint(screen, false)
  try {
    await fetchAndMerge(screen, refresh)
  } catch (error) {
    const reason = error instanceof Error ? error.message : ''
    if (!automatic && mayGoOn(screen, refresh)) {
      screen.page.showToast(`开奖刷新失败：${reason || '请稍后重试'}`)
    }
  } finally {
    // A refresh that was replaced must not clear the entry of its successor, or the board would
    // look idle while that one still runs.
    if (screen.refreshing === refresh) {
      screen.refreshing = undefined
      screen.show()
    }
  }
}

export function abortRefresh({ refreshing }: DrawsScreen): void {
  refreshing?.controller.abort()
}

const mayRefreshAlone = ({ switches, device }: Page): boolean =>
  switches.drawAutoRefreshEnabled && !document.hidden && device.visible

const mayGoOn = ({ refreshing }: DrawsScreen, refresh: DrawRefreshOperation): boolean =>
  refreshing === refresh && !refresh.controller.signal.aborted

async function fetchAndMerge(screen: DrawsScreen, refresh: DrawRefreshOperation): Promise<void> {
  const { page } = screen
  const { origin, controller } = refresh
  const result = await refreshDraws(page.state, {
    provider: page.device.drawProvider,
    origin,
    signal: controller.signal,
    // Each region is saved as soon as it is there, so a slow service does not hold back the
    // numbers of the others.
    onRegionResult: async (partial) => {
      const merged = await mergeDraws(screen, refresh, partial)
      if (merged === 'saved' && origin === 'manual') showFetched(screen)
    },
  })
  // Usually finds the regions already merged and answers unchanged, which is no failure: the
  // message still follows.
  const merged = await mergeDraws(screen, refresh, result)
  if (merged === 'refused' || !mayGoOn(screen, refresh) || origin === 'automatic') return

  // From here on the rows still without a draw stay visible for a limited time.
  armMissingDrawRetention(screen)
  screen.show()
  if (result.results.some(({ ok }) => ok)) showFetched(screen)
  page.showToast(refreshMessage(result.results))
}

function showFetched(screen: DrawsScreen): void {
  expandDrawBoard(screen)
  setDrawRefreshHint(screen, true)
}

/** Into the workspace as it stands when its turn has come, for other writes may lie in between. */
async function mergeDraws(
  screen: DrawsScreen,
  refresh: DrawRefreshOperation,
  result: PartialDrawRefresh,
): Promise<'saved' | 'unchanged' | 'refused'> {
  const { page } = screen
  if (!mayGoOn(screen, refresh)) return 'refused'
  const merged = await page.store.transact(async () => {
    // Asked again, for the refresh may have been aborted or replaced while this write waited for
    // its turn.
    if (!mayGoOn(screen, refresh)) return 'refused'
    const applied = applyDrawRefresh(page.state, result)
    // Without a difference in the draws nothing is written, which spares a save for a result
    // already stored.
    if (JSON.stringify(applied.state.draws) === JSON.stringify(page.state.draws)) return 'unchanged'
    return (await commit(page, applied)) ? 'saved' : 'refused'
  })
  // When transact answers with anything but one of the three words, nothing counts as saved.
  return typeof merged === 'string' ? merged : 'refused'
}

/**
 * One success outweighs the failures: ok, no-current-draw and timeout give 已刷新 1 个彩种. The special
 * texts need the same code in every region; a mixture quotes the reason of the first failure.
 */
export function refreshMessage(results: readonly DrawRegionResult[]): string {
  const failures = results.flatMap((result) => (result.ok ? [] : [result]))
  const fetched = results.length - failures.length
  if (failures.length === 0) return '开奖结果已刷新'
  if (fetched > 0) return `已刷新 ${fetched} 个彩种`
  if (failures.every(({ code }) => code === 'no-current-draw')) return '当期开奖结果尚未发布'
  if (failures.every(({ code }) => code === 'preview-bridge-unavailable')) return '预览已断开，请重新打开'
  return `开奖刷新失败：${failures[0]?.reason || '网络不可用'}`
}
