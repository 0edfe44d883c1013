/*
 * Drives the two rounding switches in a real browser and compares what they show with the rounding
 * in the store and with what the user is told. The steps share one page and build on each other:
 * two quick taps, switching off, a tap during a recognition, and a tap that fails.
 */
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

/**
 * A type only: the module itself runs in the browser, where the callbacks of `evaluate` find it.
 */
declare const tested: typeof import('./statistics-for-tests')

const test = chromiumTest('src/ui/statistics/statistics-for-tests.ts')

test('the switches show the latest tap at once, and then what is stored', async ({ page }) => {
  const hedging = await page.evaluateHandle(() =>
    tested.openStatistics([{ selections: ['07'], amount: 96, totalAmount: 96 }], { riskLimits: { 新澳门六合彩: 100 } }),
  )
  const shown = () =>
    page.locator('[data-rounding-unit]').evaluateAll((both) => both.map((one) => one.getAttribute('aria-checked')))
  const stored = () => hedging.evaluate((on) => on.page.store.state.pendingHedgeRounding)
  const isIdle = () => hedging.evaluate((on) => !on.page.store.busy)

  // Both clicks fall in one task, so the second comes before the first can have been saved.
  const atOnce = await page.evaluate(() => {
    const [ten, hundred] = document.querySelectorAll<HTMLElement>('[data-rounding-unit]')
    ten?.click()
    hundred?.click()
    return [ten?.ariaChecked, hundred?.ariaChecked]
  })
  expect(atOnce).toEqual(['false', 'true'])
  await expect.poll(isIdle).toBe(true)
  expect([await stored(), await shown()]).toEqual([100, ['false', 'true']])
  // Only 96 is staked on 07, so 100 can come only from rounding to hundreds.
  expect(await page.locator('.risk-chip:visible').allTextContents()).toEqual(['07=100'])

  // Tapping the switch that is on asks for no rounding, stored as null.
  await page.locator('[data-rounding-unit="100"]').click()
  await expect.poll(stored).toBe(null)
  await expect.poll(shown).toEqual(['false', 'false'])

  // A recognition that has to make way is asked for again; before, there was none.
  await hedging.evaluate(({ page: { recognition, intake, state } }) => {
    recognition.request({ state, context: intake.capture(), text: '07各5', revision: 1 })
    document.querySelector<HTMLElement>('[data-rounding-unit="10"]')?.click()
  })
  await expect.poll(stored).toBe(10)
  // The splice empties the list, so the last step sees new messages only.
  await expect.poll(() => hedging.evaluate(({ told }) => told.splice(0))).toEqual(['recognised again'])

  // With recognition destroyed the change fails, and the switches must return to the stored 10.
  await hedging.evaluate(({ page: { recognition } }) => recognition.destroy())
  await page.locator('[data-rounding-unit="10"]').click()
  await expect
    .poll(() => hedging.evaluate(({ told, failures }) => [...failures, ...told]))
    .toEqual(['risk-rounding operation-failed', '处理未完成，请重试'])
  await expect.poll(shown).toEqual(['true', 'false'])
})
