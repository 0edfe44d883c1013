import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./statistics-for-tests')

const test = chromiumTest('src/ui/statistics/statistics-for-tests.ts')

const order = (gameplay: string, selection: string, amount: number) => ({
  ...{ gameplay, selections: [selection], amount, totalAmount: amount },
})

test('a confirmed threshold stays in force though its field is empty, until its hedge is taken back', async ({
  page,
}) => {
  const orders = [order('平特', '虎', 800), order('平尾', '3', 90)]
  const hedging = await page.evaluateHandle((booked) => tested.openStatistics(booked), orders)
  const stored = () => hedging.evaluate((on) => Object.values(on.page.store.state.playThresholds))
  const lastTold = () => hedging.evaluate(({ told }) => told.at(-1))
  await page.getByRole('tab', { name: '平特/平尾' }).click()
  const [te, tail] = [page.locator('#pingTeThreshold'), page.locator('#pingTailThreshold')]
  const confirmTe = page.locator('#pingTeThreshold + button')

  await tail.fill('50')
  await te.fill('500')
  await expect.poll(() => page.locator('.risk-chip:visible').allTextContents()).toEqual(['平特 虎=300', '平特尾 3=40'])
  await confirmTe.click()
  await expect.poll(lastTold).toBe('已抛出 1 条')
  await expect.poll(() => te.inputValue()).toBe('')

  // Another order comes in, and the empty field is confirmed once more.
  await hedging.evaluate(({ page: { state, adoptDomain } }) => {
    const [first, ...others] = state.ledger.orders
    if (first) adoptDomain({ ...state, ledger: { ...state.ledger, orders: [first, ...others, { ...first, id: 'x' }] } })
  })
  await confirmTe.click()
  await expect.poll(() => hedging.evaluate(({ told }) => told)).toEqual(['已抛出 1 条', '已抛出 1 条'])
  await tail.fill('60')
  await tail.blur()
  await expect.poll(stored).toEqual([{ pingTe: 500, pingTail: 60 }])

  await page.locator('.risk-buttons:visible').getByRole('button', { name: '全部恢复' }).click()
  await expect.poll(lastTold).toBe('已恢复全部抛数')
  expect(await stored()).toEqual([{ pingTe: 0, pingTail: 60 }])
  expect(await tail.inputValue()).toBe('60')
})

test('a hedge by hand takes no more than there is', async ({ page }) => {
  const hedging = await page.evaluateHandle((booked) => tested.openStatistics(booked), [order('平特', '虎', 100)])
  const lastTold = () => hedging.evaluate(({ told }) => told.at(-1))
  await page.getByRole('tab', { name: '平特/平尾' }).click()
  const amount = page.locator('#pingManualAmount')
  for (const [typed, answer, left] of [
    ['0', '待抛金额须大于0', '0'],
    ['101', '调单金额超过当前范围可抛余量', '101'],
    ['100', '已抛出 1 条', ''],
  ] as const) {
    await amount.fill(typed)
    await page.locator('#confirmManualHedge').click()
    await expect.poll(lastTold).toBe(answer)
    await expect.poll(() => amount.inputValue()).toBe(left)
  }
  await page.locator('#pingManualPlay').selectOption('平尾', { force: true })
  await expect.poll(() => page.locator('#pingManualSelection option').allTextContents()).toEqual(['暂无'])
  await page.locator('#confirmManualHedge').click()
  await expect.poll(lastTold).toBe('暂无可调内容')
})
