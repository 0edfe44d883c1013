/*
 * Checks in Chromium that the manual choice on the 平特/平尾 page survives a redraw and that a 连码 row
 * opens its orders. Each test books orders through tested.openStatistics, works the page by its
 * tabs and fields, and reads the outcome from the DOM or from the recorded calls.
 */
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

/**
 * Exists only in the browser page, so it is used inside evaluateHandle callbacks, which run there.
 */
declare const tested: typeof import('./statistics-for-tests')

const test = chromiumTest('src/ui/statistics/statistics-for-tests.ts')

const pingOrder = (selection: string, amount: number) => ({
  ...{ gameplay: '平特', selections: [selection], amount, totalAmount: amount },
})

test('平特: what is hedged away can still be chosen, and the choice outlives a new order', async ({ page }) => {
  const orders = [pingOrder('虎', 100), pingOrder('猴', 50)]
  const statistics = await page.evaluateHandle((booked) => tested.openStatistics(booked), orders)
  await page.getByRole('tab', { name: '平特/平尾' }).click()
  const section = page.locator('#riskPages > section:not([hidden])')
  expect(await section.locator('.bar-list').first().locator('b').allTextContents()).toEqual(['虎', '猴'])
  expect(await section.locator('h2').allTextContents()).toEqual(['平特', '平特尾', '调单预览', '调单日志'])
  // The sum of both orders, 100 + 50.
  expect(await page.locator('#riskTotal').textContent()).toBe('150')

  const selection = page.locator('#pingManualSelection')
  await selection.selectOption('猴', { force: true })
  // 猴 is the second option, so a choice lost in this redraw would show up as 虎.
  await statistics.evaluate(({ port }) => port.renderStats())
  expect(await selection.inputValue()).toBe('猴')
  await page.locator('#pingManualPlay').selectOption('平尾', { force: true })
  await statistics.evaluate(({ port }) => port.renderStats())
  // No 平尾 order was booked, which leaves the single placeholder option.
  expect(await selection.locator('option').allTextContents()).toEqual(['暂无'])
})

test('连码: a combination leads to its orders', async ({ page }) => {
  const pair = { gameplay: '二中二', selections: ['01', '02'], totalAmount: 10 }
  const statistics = await page.evaluateHandle((order) => tested.openStatistics([{}, order]), pair)
  await page.getByRole('tab', { name: '连码' }).click()
  const row = page.locator('.risk-cells .row:visible')
  // Line breaks of the template count as text, so runs of white space are folded before comparing.
  expect((await row.textContent())?.replace(/\s+/g, ' ').trim()).toBe('01-02 10')
  await row.click()
  // Just the pair's own order may be listed, not the one booked before it.
  expect(await statistics.evaluate(({ told }) => told)).toEqual([
    JSON.stringify([['declarant-甲'], 'orders', false, { orderIds: ['1'] }]),
  ])
})
