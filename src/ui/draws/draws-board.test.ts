/*
 * Checks the draw board at two levels: the choice of rows and their markup without a browser, then
 * timers and layout in Chromium. The browser tests open the board through `open`, which stops the
 * page's clock first, so that half a minute or a minute passes when a test says so. `seen` boils
 * the board down to its visible rows and its visible bar, of which one or the other is there.
 */
import type { Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test as nodeTest, vi } from 'vitest'
import { currentDrawRows } from '../../ledger/draws/current-draws'
import { connectEngine } from '../../ledger/engine-access/engine'
import { engineForTests } from '../../ledger/engine-access/engine-for-tests'
import { createState } from '../../ledger/workspace/workspace-state'
import { chromiumTest, stopClock } from '../controls/chromium-for-tests'
import { viewText } from '../controls/view-for-tests'
import { drawForTests } from './board-for-tests'
import { drawRow } from './draws-board'

declare const tested: typeof import('./board-for-tests')

const test = chromiumTest('src/ui/draws/board-for-tests.ts')
/**
 * 13:40 UTC is 21:40 in Hong Kong and Macau, still the same day there.
 */
const EVENING = new Date('2026-10-17T13:40:00Z')

beforeAll(() => connectEngine(engineForTests()))
afterAll(() => connectEngine(undefined))

nodeTest('only the draw of the evening is shown, in the order of the regions', () => {
  vi.setSystemTime(EVENING)
  const draws = [
    drawForTests('香港六合彩'),
    drawForTests('新澳门六合彩', { drawDate: '2026-10-16' }),
    drawForTests('新澳门六合彩', { issue: 2026290 as unknown as string }), // stored by someone else
    drawForTests('老澳门六合彩', { drawDate: '2026-10-16' }),
  ]
  const rows = currentDrawRows({ ...createState(), draws })
  // The rows come out in the order of the regions although 香港 was put in first, and the two draws
  // of the day before are gone.
  expect(rows.map(({ region, issue }) => `${region} ${issue}`)).toEqual(['新澳门六合彩 2026290', '香港六合彩 2026289'])

  const row = viewText(drawRow('新澳门六合彩', rows[0], true))
  expect(row).toContain('aria-label="新澳开奖号码，长按编辑"')
  // This issue was stored as a number, which has no `slice`. The row can show its last three
  // digits because it makes text of it first.
  expect(row).toContain('<span>290期</span>')
  // The pattern wants two digits, so the region's name, which is in a `<b>` as well, is not
  // counted among the balls.
  expect(row.match(/<b>\d\d<\/b>/g)?.join('')).toBe('<b>05</b><b>35</b><b>18</b><b>41</b><b>09</b><b>27</b><b>22</b>')
  expect(row.match(/ball-(red|green|blue)/g)).toHaveLength(7)
})

nodeTest('an empty row asks for its numbers', () => {
  const row = viewText(drawRow('老澳门六合彩', undefined, true))
  expect(row).toContain('tabindex="0" aria-label="老澳开奖号码，点击手动输入"')
  expect(row).toContain('—期')
  expect(row.match(/--\/--/g)).toHaveLength(7)
  expect(row).not.toMatch(/ball-/)
})

async function open(page: Page, draws = [drawForTests('新澳门六合彩')]) {
  await stopClock(page, EVENING)
  return page.evaluateHandle((draws) => tested.openBoard(draws), draws)
}

const seen = async (page: Page) => ({
  rows: await page.locator('.draw-row:visible').count(),
  bar: await page.locator('.draw-collapsed-bar:visible').allTextContents(),
})

test('an empty board opens for half a minute, and stays open without a draw', async ({ page }) => {
  await open(page, [])
  expect(await seen(page)).toEqual({ rows: 0, bar: ['开奖号码'] })
  await page.locator('.draw-collapsed-bar').click()
  // Opening gives the three regions without a draw half a minute each.
  expect(await seen(page)).toEqual({ rows: 3, bar: [] })
  await page.clock.runFor(29_000)
  expect(await seen(page)).toEqual({ rows: 3, bar: [] })
  // Now 89 seconds after the tap. The rows went when their 30 seconds were over; no collapse was
  // scheduled, since that needs a draw.
  await page.clock.runFor(60_000)
  expect(await seen(page)).toEqual({ rows: 0, bar: ['开奖号码'] })
})

test('an open board with a draw collapses after a minute, unless the user wants it open', async ({ page }) => {
  const board = await open(page)
  await board.evaluate(({ port }) => port.scheduleDrawBoardAutoCollapse())
  // 59 seconds and then 2 more straddle the limit of 60, so a timer that is too short or too long
  // fails on one side.
  await page.clock.runFor(59_000)
  expect(await seen(page)).toEqual({ rows: 1, bar: [] })
  await page.clock.runFor(2_000)
  expect(await seen(page)).toEqual({ rows: 0, bar: ['开奖号码已折叠'] })
  const key = 'orvelle-android-preview-draw-collapsed-v1'
  // A collapse by the timer is stored in the same way as one by hand.
  expect(await board.evaluate(({ host }, key) => host.stored.get(key), key)).toBe('true')

  await page.locator('.draw-collapsed-bar').click()
  // The tap has just started a new minute. Scheduling again with the switch off has to cancel it,
  // not merely refrain from starting another.
  await board.evaluate(({ page, port }) => {
    page.switches.drawAutoCollapseEnabled = false
    port.scheduleDrawBoardAutoCollapse()
  })
  await page.clock.runFor(61_000)
  // The tap also showed the two empty regions, but their 30 seconds are over, which leaves the one
  // row with a draw.
  expect(await seen(page)).toEqual({ rows: 1, bar: [] })
})

test('lines part the rows that are seen, as wide as the labels', async ({ page }) => {
  await open(page, [drawForTests('新澳门六合彩'), drawForTests('老澳门六合彩')])
  // The lines are placed in an animation frame, and that needs the clock to move.
  await page.clock.runFor(100)
  const widths = await page.locator('.draw-row:visible').evaluateAll((rows) =>
    rows.map((row) => {
      const labels = [...row.querySelectorAll('.draw-label')].map((label) => label.getBoundingClientRect())
      const line = Number.parseFloat(getComputedStyle(row, '::after').width)
      // Gives 0 for no line, 'labels' when the line matches to the rounded pixel, and otherwise
      // the difference, so that a failure tells how far it is off.
      return line === 0 ? 0 : Math.round(line - ((labels.at(-1)?.right ?? 0) - (labels[0]?.left ?? 0))) || 'labels'
    }),
  )
  // The second row is the last one seen, with nothing below to be parted from.
  expect(widths).toEqual(['labels', 0])
})
