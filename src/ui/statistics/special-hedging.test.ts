/*
 * Plays through hedging 特码 by loss limit, by ratio and by typed text in a real browser. Each test
 * opens the statistics over its own orders, works the fields and buttons, and compares chips and
 * toasts with the state in the store. Checks that depend on a save or a redraw poll, since both
 * come later than the click.
 */
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./statistics-for-tests')

const test = chromiumTest('src/ui/statistics/statistics-for-tests.ts')

test('a loss limit: suggested while typed, saved when left, gone once confirmed', async ({ page }) => {
  const hedging = await page.evaluateHandle(() =>
    tested.openStatistics([
      { selections: ['07'], amount: 300, totalAmount: 300 },
      { selections: ['12'], amount: 100, totalAmount: 100 },
    ]),
  )
  // Regions without a limit are filtered out, so an empty list means that none is stored.
  const storedLimits = () => hedging.evaluate((on) => Object.values(on.page.store.state.riskLimits).filter(Boolean))
  const limit = page.locator('#specialRiskLimit')
  const chips = page.locator('.risk-chip:visible')
  // `fill` fires input but not change, so this only asks for a suggestion; the blur below fires
  // change and saves the limit.
  await limit.fill('1000')
  // At odds of 47, leaving 22 on each number keeps 44 in stakes against a payout of 1034, a loss
  // of 990. Leaving 23 would lose 1081 - 46 = 1035, above the limit.
  await expect.poll(() => chips.allTextContents()).toEqual(['07=278', '12=78'])
  expect(await storedLimits()).toEqual([])
  await limit.blur()
  await expect.poll(storedLimits).toEqual([1000])

  await page.locator('#confirmSpecialLimit').click()
  await expect.poll(() => hedging.evaluate(({ told }) => told)).toEqual(['已抛出 2 个号码'])
  await expect.poll(() => limit.inputValue()).toBe('')
  expect(await storedLimits()).toEqual([])

  // Zero is refused, unlike an empty field, which merely takes the limit away.
  await limit.fill('0')
  await limit.blur()
  await expect.poll(() => hedging.evaluate(({ told }) => told.at(-1))).toBe('请输入有效的风控金额')
  expect(await limit.getAttribute('aria-invalid')).toBe('true')

  // Taking the hedge back also empties the field that still holds the refused 0.
  await page.getByRole('button', { name: '恢复上一次数据' }).click()
  await expect.poll(() => hedging.evaluate(({ told }) => told.at(-1))).toBe('已恢复上次抛数')
  expect(await limit.inputValue()).toBe('')
  expect(await hedging.evaluate((on) => on.page.store.state.riskAdjustments)).toEqual([])
})

test('a ratio hedges a part of every stake and leaves the stored limit alone', async ({ page }) => {
  const hedging = await page.evaluateHandle(() =>
    tested.openStatistics([{ selections: ['07'], amount: 300, totalAmount: 300 }], {
      riskLimits: { 新澳门六合彩: 9000 },
    }),
  )
  const ratio = page.locator('#specialRiskRatio')
  const confirm = page.locator('#confirmSpecialRatio')
  await ratio.fill('1.5')
  // While typing, the refusal stands in place of the chips and no toast is shown.
  await expect.poll(() => page.locator('.risk-refused').textContent()).toBe('请输入大于0且不超过1的调整点数')
  expect([await ratio.getAttribute('aria-invalid'), await confirm.isDisabled()]).toEqual(['true', true])

  await ratio.fill('0.5')
  await confirm.click()
  await expect.poll(() => hedging.evaluate(({ told }) => told)).toEqual(['已抛出 1 个号码'])
  // A confirmed ratio is forgotten, which disables its button again.
  await expect.poll(() => confirm.isDisabled()).toBe(true)
  expect(await ratio.inputValue()).toBe('')
  const stored = await hedging.evaluate((on) => on.page.store.state)
  expect(stored.riskLimits).toEqual({ 新澳门六合彩: 9000 })
  // Half of the 300 staked: 0.5 × 300 = 150.
  expect(stored.riskAdjustments[0]?.changes).toEqual([{ number: '07', amount: 150 }])
})

test('a typed hedge keeps its text until it is saved', async ({ page }) => {
  const hedging = await page.evaluateHandle(() => tested.openStatistics([{ selections: ['07'], amount: 300 }]))
  const free = page.locator('#riskFreeHedge')
  const confirm = page.locator('#confirmFreeHedge')
  // Text that cannot be read as a hedge brings one message and stays in the field to be corrected.
  await free.fill('你好')
  await confirm.click()
  await expect.poll(() => hedging.evaluate(({ told }) => told.length)).toBe(1)
  expect(await free.inputValue()).toBe('你好')
  await free.fill('07各5')
  await confirm.click()
  await expect.poll(() => hedging.evaluate(({ told }) => told.at(-1))).toBe('已抛出 1 个号码')
  expect(await free.inputValue()).toBe('')
})
