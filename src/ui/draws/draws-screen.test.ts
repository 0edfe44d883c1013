/*
 * Follows the automatic refresh through hiding, showing and leaving the page, and counts the
 * requests that go out. The clock is driven by hand, so silence over a span of time can be checked
 * as well as activity.
 */
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./board-for-tests')

const test = chromiumTest('src/ui/draws/board-for-tests.ts')

test('the schedule rests while the phone shows something else', async ({ page }) => {
  await page.clock.install({ time: new Date('2026-10-17T13:32:00Z') })
  await page.clock.pauseAt(new Date('2026-10-17T13:32:30Z'))
  const board = await page.evaluateHandle(() => tested.openBoard())
  const asked = () => board.evaluate(({ requests }) => requests.asked.length)
  await board.evaluate(({ page, port, device }) => {
    page.switches.drawAutoRefreshEnabled = true
    // The app is marked as hidden before the refresh is turned on, so the schedule starts at rest.
    device.visible = false
    port.syncVisibility()
    port.setAutoRefresh(true)
  })
  await page.clock.runFor(45_000)
  expect(await asked()).toBe(0)

  await board.evaluate(({ device }) => {
    device.visible = true
    // Changing `visible` alone tells the board nothing; the event makes it look again.
    document.dispatchEvent(new Event('visibilitychange'))
  })
  await page.clock.runFor(30_000)
  expect(await asked()).toBe(3)
  await page.evaluate(() => dispatchEvent(new Event('pagehide')))
  // A further minute without a new request shows that leaving the page stops the schedule.
  await page.clock.runFor(60_000)
  expect(await asked()).toBe(3)
})
