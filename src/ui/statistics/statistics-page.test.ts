/*
 * The summary is checked as a plain function, without a browser, and the drawn page in Chromium.
 * The browser tests open the screen through `tested` inside `page.evaluate`, work it as a user
 * would by clicks and keys, and read the result back from the DOM.
 */
import { expect, test as pure } from 'vitest'
import type { RiskWorkspace } from '../../ledger/records/risk-records'
import { chromiumTest } from '../controls/chromium-for-tests'
import { riskPageSummary } from './statistics-page'

/**
 * Only a type on this side: the callbacks that use it run in the browser and must find the name
 * there.
 */
declare const tested: typeof import('./statistics-for-tests')

const test = chromiumTest('src/ui/statistics/statistics-for-tests.ts')

pure.each([
  [[5, -2], 3],
  [[5, null], null],
  [[null, 5], null],
  [[], 0],
])('results %j come to %s', (results, profit) => {
  // Each row stakes 10, so [5, -2] comes to a total of 20 and a profit of 3. The cast is enough
  // because the 'number' summary reads nothing but `contentPlays`.
  const contentPlays = results.map((actualHousePL) => ({ playTotal: 10, actualHousePL }))
  const workspace = { contentPlays } as unknown as RiskWorkspace
  expect(riskPageSummary('number', workspace)).toEqual({ total: 10 * results.length, profit })
})

test('orders that need a look hide the figures of their region only', async ({ page }) => {
  // The handle keeps the opened statistics in the browser, so that `told` can be read after all
  // the clicks.
  const statistics = await page.evaluateHandle(() => tested.openStatistics([{ sourceText: 'refused' }]))
  const notice = page.locator('#riskScopeWarning')
  expect(await notice.textContent()).toBe('订单待核对，暂不可统计或调单。点击查看')
  expect(await page.locator('#riskPages').isVisible()).toBe(false)
  await notice.press('Enter')
  expect(await page.locator('#orderIntegrityModal.show').textContent()).toContain('号码不合法')
  await page.locator('#closeOrderIntegrity').click()

  await page.locator('#riskRegionTrigger').click()
  await page.getByRole('option', { name: '香港' }).click()
  expect(await page.locator('#riskRegionTrigger').textContent()).toBe('香港')
  expect(await page.locator('#riskRegionMenu').isVisible()).toBe(false)
  expect(await page.locator('#riskPages').isVisible()).toBe(true)
  expect(await notice.isVisible()).toBe(false)
  // The whole list is compared, so a second message would fail the test too.
  expect(await statistics.evaluate(({ told }) => told)).toEqual(['已切换到香港'])
})

test('a reason is told once, and typed text outlives a look at another tab', async ({ page }) => {
  await page.evaluate(() => {
    const old = {
      region: '新澳门六合彩',
      family: 'special',
      changes: [{ number: '01', amount: 5 }],
      confirmedAt: '',
    } as const
    tested.openStatistics([{}], {
      riskAdjustments: [
        { id: 'a', ...old },
        { id: 'b', ...old },
      ],
    })
  })
  // Both adjustments differ in nothing but their id. The pattern refuses the `；` that joins
  // different reasons, and an empty notice as well.
  expect(await page.locator('#riskScopeWarning').textContent()).toMatch(/^[^；]+$/)
  await page.locator('#riskFreeHedge').fill('1头各200')
  await page.getByRole('tab', { name: '连肖' }).click()
  await page.getByRole('tab', { name: '特码' }).click()
  expect(await page.locator('#riskFreeHedge').inputValue()).toBe('1头各200')
})
