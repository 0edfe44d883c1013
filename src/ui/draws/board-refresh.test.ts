/*
 * Covers a refresh from the press of the button to the stored draws and the message. One plain
 * test checks the wording for each mix of results; the others run the real board in Chromium, with
 * services that know only what a case gives them. Most of these turn on time: answers are held
 * back while the user types, takes over from the schedule or leaves the page.
 */
import type { Page } from 'playwright-core'
import { expect, test as nodeTest } from 'vitest'
import type { DrawRegionResult } from '../../ledger/draws/draw-refresh'
import { REGIONS } from '../../ledger/records/draw-regions'
import { chromiumTest, stopClock } from '../controls/chromium-for-tests'
import { drawForTests } from './board-for-tests'
import { refreshMessage } from './board-refresh'

declare const tested: typeof import('./board-for-tests')

const test = chromiumTest('src/ui/draws/board-for-tests.ts')
/**
 * 21:32 in China, within the evening schedule.
 */
const EVENING = new Date('2026-10-17T13:32:00Z')
const NUMBERS = [1, 2, 3, 4, 5, 6, 7]

// What came of the three regions: ok, or the code of the failure.
nodeTest.each([
  ['ok ok ok', '开奖结果已刷新'],
  ['ok no-current-draw timeout', '已刷新 1 个彩种'],
  ['no-current-draw no-current-draw no-current-draw', '当期开奖结果尚未发布'],
  ['preview-bridge-unavailable preview-bridge-unavailable preview-bridge-unavailable', '预览已断开，请重新打开'],
  ['timeout no-current-draw no-current-draw', '开奖刷新失败：因为timeout'],
])('%s', (codes, message) => {
  const results = codes.split(' ').map((code, place): DrawRegionResult => {
    const region = REGIONS[place] ?? '新澳门六合彩'
    // The reason is made from the code, so the last row can show that the message quotes the first
    // failure.
    return code === 'ok' ? { ok: true, region, source: '' } : { ok: false, region, code, reason: `因为${code}` }
  })
  expect(refreshMessage(results)).toBe(message)
})

async function open(page: Page, draws = [drawForTests('新澳门六合彩')]) {
  await stopClock(page, EVENING)
  return page.evaluateHandle((draws) => tested.openBoard(draws), draws)
}

test('what was fetched is saved and shown, the missing rows wait for numbers', async ({ page }) => {
  const board = await open(page, [])
  // Only 新澳 has numbers; the two other regions answer null and count as failed.
  await board.evaluate(({ services }, numbers) => Object.assign(services, { 新澳门六合彩: numbers }), NUMBERS)
  await page.locator('#refreshDraws').click()
  await page.clock.runFor(100)
  expect(await board.evaluate(({ told, stored }) => [told, stored().map(({ region }) => region)])).toEqual([
    ['已刷新 1 个彩种'],
    ['新澳门六合彩'],
  ])
  // The two regions without a draw keep their rows for a while, to be typed in by hand. After 31
  // seconds only the fetched one is left, and the hint is gone.
  expect(await page.locator('.draw-row:visible').count()).toBe(3)
  expect(await page.locator('.draw-hint').isVisible()).toBe(true)
  await page.clock.runFor(31_000)
  expect(await page.locator('.draw-row:visible').count()).toBe(1)
  expect(await page.locator('.draw-hint').isVisible()).toBe(false)
})

test('a refused save leaves the board as it was and claims no success', async ({ page }) => {
  const board = await open(page)
  await board.evaluate(({ services, host }, numbers) => {
    Object.assign(services, { 新澳门六合彩: numbers })
    // The fetch succeeds and only the write fails, which must not pass for a refresh.
    host.writeRefusal = Object.assign(new Error('full'), { code: 'storage-full' }) as never
  }, NUMBERS)
  await page.locator('#refreshDraws').click()
  await page.clock.runFor(100)
  // 35 is in the stored draw but not among the fetched 1 to 7, so seeing it proves that the old
  // row is still there.
  expect(await page.locator('.draw-row:visible b').allTextContents()).toContain('35')
  const told = await board.evaluate(({ told }) => told)
  expect(told).not.toHaveLength(0)
  expect(told.join()).not.toMatch(/已刷新/)
})

test('numbers typed during a refresh survive it', async ({ page }) => {
  const board = await open(page)
  await board.evaluate(({ services, requests }, numbers) => {
    Object.assign(services, { 新澳门六合彩: numbers, 香港六合彩: numbers })
    // The refresh stays open until answer() is called, which leaves time to edit in between.
    requests.waits = true
  }, NUMBERS)
  const button = page.locator('#refreshDraws')
  await button.click()
  expect(await button.isDisabled()).toBe(true)
  expect(await button.getAttribute('aria-label')).toBe('正在刷新开奖')

  // The context menu event opens the editor without a pointer gesture or a timed hold.
  await page.locator('.draw-row:visible').dispatchEvent('contextmenu')
  await page.getByLabel('特码').fill('49')
  await page.locator('#saveDrawEdit').click()
  await page.clock.runFor(100)
  // The answers come only after the edit was saved, so the merge has to reckon with a draw it did
  // not see at its start.
  await board.evaluate(({ requests }) => requests.answer())
  await page.clock.runFor(100)
  const stored = await board.evaluate(({ stored }) => stored().map(({ region, numbers }) => [region, numbers[6]]))
  // The seventh number tells the origins apart: 49 was typed, 7 was fetched. The region nobody
  // edited still gets its fetched draw.
  expect(stored).toEqual([
    ['新澳门六合彩', 49],
    ['香港六合彩', 7],
  ])
  expect(await button.isDisabled()).toBe(false)
})

test('the evening schedule merges in silence, and gives way to the user', async ({ page }) => {
  const board = await open(page)
  await board.evaluate(({ page, port, services, requests }, numbers) => {
    Object.assign(services, { 香港六合彩: numbers })
    page.switches.drawAutoRefreshEnabled = true
    page.switches.drawCollapsed = true
    port.setAutoRefresh(true)
    requests.waits = false
  }, NUMBERS)
  await page.clock.runFor(60_000) // 21:33
  // No message, but a second draw beside the one from the start; the board also stays folded, as
  // only a manual refresh unfolds it.
  expect(await board.evaluate(({ told, stored }) => [told.length, stored().length])).toEqual([0, 2])
  expect(await page.locator('.draw-collapsed-bar').isVisible()).toBe(true)

  await board.evaluate(({ requests }) => {
    requests.waits = true
  })
  // The next automatic round now hangs on its answers. The board says it is busy, but the button
  // stays free for the user.
  await page.clock.runFor(30_000)
  const button = page.locator('#refreshDraws')
  expect([await button.getAttribute('aria-busy'), await button.isDisabled()]).toEqual(['true', false])
  await board.evaluate(({ requests }) => {
    requests.waits = false
  })
  // The click aborts the hanging round and starts its own, which is answered at once. Only the
  // manual one speaks, hence a single message.
  await button.click()
  await page.clock.runFor(100)
  expect(await board.evaluate(({ told }) => told)).toEqual(['已刷新 1 个彩种'])
  expect(await button.getAttribute('aria-busy')).toBe('false')
})

test('a hidden page gives its refresh up', async ({ page }) => {
  const board = await open(page)
  await board.evaluate(({ services, requests }, numbers) => {
    Object.assign(services, { 香港六合彩: numbers })
    requests.waits = true
  }, NUMBERS)
  await page.locator('#refreshDraws').click()
  await page.evaluate(() => dispatchEvent(new Event('pagehide')))
  await page.clock.runFor(100)
  // The abort lets the waiting answers through, numbers included, yet nothing is told or saved
  // because the refresh no longer may go on.
  expect(await board.evaluate(({ told, stored }) => [told.length, stored().length])).toEqual([0, 1])
  expect(await page.locator('#refreshDraws').isDisabled()).toBe(false)
})
