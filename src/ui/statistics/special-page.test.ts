/*
 * Checks in a real browser that a suggestion depends on its field and not only on the stored
 * limit, and that the chosen row outlives a redraw. Calling renderStats forces the redraw that
 * each check is about.
 */
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./statistics-for-tests')

const test = chromiumTest('src/ui/statistics/statistics-for-tests.ts')

test('a suggestion shows only while its field holds something', async ({ page }) => {
  const statistics = await page.evaluateHandle(() =>
    tested.openStatistics([{ selections: ['08'], amount: 1000, totalAmount: 1000 }], {
      riskLimits: { 新澳门六合彩: 8000 },
    }),
  )
  const limit = page.locator('#specialRiskLimit')
  const heading = page.locator('#riskPages > section:not([hidden]) .risk-heading > span').first()
  // A blank counts as empty, so nothing is suggested although a limit of 8000 is stored from the
  // start.
  await limit.fill(' ')
  await statistics.evaluate(({ port }) => port.renderStats())
  await expect.poll(() => heading.textContent()).toBe('总额 1000')
  expect(await page.locator('.risk-chips').first().textContent()).toContain('暂无自动待抛号码')

  await limit.fill('8000')
  await statistics.evaluate(({ port }) => port.renderStats())
  // The same limit, now also in the field, turns the heading to the projected total.
  await expect.poll(() => heading.textContent()).toMatch(/^预计总额 \d+$/)
  expect(await page.locator('.risk-chip').allTextContents()).toEqual([expect.stringMatching(/^08=\d+$/)])
  // No ratio was entered, so there is nothing for this button to confirm.
  expect(await page.locator('#confirmSpecialRatio').isDisabled()).toBe(true)
})

test('the chosen number stays chosen until the ledger is cleared', async ({ page }) => {
  const statistics = await page.evaluateHandle(() => tested.openStatistics([{ selections: ['08'] }]))
  const chosen = () =>
    page
      .locator('#specialRiskTable [aria-selected=true]')
      .evaluateAll((rows) => rows.map((row) => row.getAttribute('data-risk-number')))
  await page.locator('[data-risk-number="01"]').click()
  // The space key chooses a row as a click does, and the earlier choice of 01 is dropped.
  await page.locator('[data-risk-number="08"]').press(' ')
  expect(await chosen()).toEqual(['08'])
  await statistics.evaluate(({ port }) => port.renderStats())
  expect(await chosen()).toEqual(['08'])
  // Only this call forgets the choice; the redraw above kept it.
  await statistics.evaluate(({ port }) => port.forgetAfterClear())
  expect(await chosen()).toEqual([])
})
