/*
 * Checks that typed limits wait for a busy store and that each region keeps its own text. The
 * first test holds the store with a transaction that it releases itself; the second moves between
 * two regions and reads the field back.
 */
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./statistics-for-tests')

const test = chromiumTest('src/ui/statistics/statistics-for-tests.ts')

test('what is typed during a save waits for it, and only the last value counts', async ({ page }) => {
  const hedging = await page.evaluateHandle(() => tested.openStatistics([{}]))
  await hedging.evaluate(({ page: { store } }) => {
    // The transaction ends only when goOn is called. Because of void, evaluate does not wait for
    // it.
    void store.transact(() => new Promise((goOn) => Object.assign(window, { goOn })))
  })
  const limits = () => hedging.evaluate((on) => Object.values(on.page.state.riskLimits).filter(Boolean))
  // Typing is applied once per frame, so this waits until a frame has run and each text is applied
  // on its own.
  const frame = () => page.evaluate(() => new Promise((drawn) => requestAnimationFrame(() => setTimeout(drawn))))
  for (const text of ['1', '12', '123']) {
    await page.locator('#specialRiskLimit').fill(text)
    await frame()
  }
  // Nothing may reach the state while the store is held.
  expect(await limits()).toEqual([])
  await page.evaluate('goOn()')
  await expect.poll(limits).toEqual([123])
})

test('each region keeps what was typed for it', async ({ page }) => {
  await page.evaluate(async () => void (await tested.openStatistics([{}], { riskLimits: { 香港六合彩: 700 } })))
  const limit = page.locator('#specialRiskLimit')
  const choose = async (region: string) => {
    await page.locator('#riskRegionTrigger').click()
    await page.getByRole('option', { name: region }).click()
  }
  await limit.fill('55')
  await choose('香港')
  // Nothing was typed for 香港, so its stored limit is shown.
  await expect.poll(() => limit.inputValue()).toBe('700')
  await choose('新澳')
  await expect.poll(() => limit.inputValue()).toBe('55')
})
