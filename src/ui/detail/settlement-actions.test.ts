/*
 * Drives the settlement pane in a real Chromium page while the ledger changes behind it. Each test
 * opens the page with some orders, books others without reopening the pane, then taps a button and
 * checks the toast and what reached the clipboard. Copying must carry on with the new figures,
 * whereas water and sharing must ask for a second tap.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

/**
 * Callbacks given to evaluate run in the browser, so both names have to be globals there; the
 * declarations only give them types.
 */
declare const tested: typeof import('./detail-for-tests')
declare const detail: import('./detail-for-tests').DetailForTests

const test = chromiumTest('src/ui/detail/detail-for-tests.ts')

type Orders = Parameters<typeof tested.openDetailPage>[0]

const open = (page: Page, orders: Orders): Promise<void> =>
  page.evaluate(async (orders) => {
    Object.defineProperty(globalThis, 'detail', { value: await tested.openDetailPage(orders), configurable: true })
    detail.port.openOrderDetailSelection(['declarant-甲', 'declarant-乙'])
  }, orders)

const book = (page: Page, orders: Orders): Promise<void> => page.evaluate((orders) => detail.book(orders), orders)

/** Taps the button of this name, and tells what the user hears of it. */
async function tap(page: Page, name: string, place = 0): Promise<string> {
  // Several sheets carry the same button, so place picks one in page order, counted from 0.
  await page.getByRole('button', { name, exact: true }).nth(place).click()
  return page.evaluate(async () => {
    // A timer turn lets promises that are already settling, such as the clipboard write and its
    // toast, finish before the messages are read.
    await new Promise((done) => setTimeout(done))
    // Splicing empties the list, so each tap reports only messages since the last one, and a
    // silent tap gives an empty string.
    return detail.told.splice(0).join()
  })
}

const copied = (page: Page): Promise<string[]> => page.evaluate(() => detail.copied.splice(0))

const forYi = { declarantId: 'declarant-乙' }
const bigger = { amount: 30, totalAmount: 30 }

test('one sheet is copied or all that are ready, as the ledger is now', async ({ page }) => {
  await open(page, [{}, forYi])
  expect(await tap(page, '复制兑奖明细', 1)).toBe('兑奖明细已复制')
  // The closing [^申]+$ leaves no room for a second heading, which proves that one sheet alone was
  // copied.
  expect(await copied(page)).toEqual([expect.stringMatching(/^申报人:乙\n.*\n10=10[^申]+$/)])
  await book(page, [bigger, forYi])
  await tap(page, '复制兑奖明细')
  expect(await copied(page)).toEqual([expect.stringMatching(/^申报人:甲\n.*\n30=30[^申]+$/)])
  await tap(page, '复制全部兑奖明细')
  expect(await copied(page)).toEqual([expect.stringMatching(/^申报人:甲\n.*\n30=30[^申]+\n\n申报人:乙\n/)])
})

test('each of several odds has a sheet of its own', async ({ page }) => {
  await open(page, [{}, { pricingProfileId: 'high', ...bigger }])
  await tap(page, '复制兑奖明细', 1)
  // Both sheets belong to one person, so only the stake of 30 shows that the second was taken.
  expect(await copied(page)).toEqual([expect.stringMatching(/^[^申]*申报人:[^申]*\n30=30[^申]+$/)])
})

test('what is no longer drawn cannot be copied', async ({ page }) => {
  await open(page, [{}])
  await book(page, [{ region: '香港六合彩' }])
  expect(await tap(page, '复制兑奖明细')).toBe('当前兑奖条件尚未满足')
})

test('water and pictures never come from an old ledger', async ({ page }) => {
  await open(page, [{ amount: 100, totalAmount: 100 }])
  const water = page.getByRole('button', { name: '水钱' })
  expect([await tap(page, '水钱'), await water.getAttribute('aria-expanded')]).toEqual(['', 'true'])
  await book(page, [{ amount: 200, totalAmount: 200 }])
  // This tap only brings the pane up to date. The water stays open through it, which is why the
  // next tap closes it and reads false.
  expect(await tap(page, '水钱')).toBe('兑奖内容已更新，请再点水钱')
  expect([await tap(page, '水钱'), await water.getAttribute('aria-expanded')]).toEqual(['', 'false'])
  expect(await page.evaluate(() => document.activeElement?.textContent)).toBe('水钱')

  await page.click('text=表单兑奖')
  await book(page, [{}])
  expect(await tap(page, '分享表单图片')).toBe('兑奖内容已更新，请再点分享')
})

test('an order that became unsound is shown instead of copied', async ({ page }) => {
  await open(page, [{}])
  // A pricing profile that does not exist makes the audit fail, so the dialog opens and the
  // clipboard stays empty.
  await book(page, [{ pricingProfileId: 'gone' }])
  expect(await tap(page, '复制兑奖明细')).toBe('')
  expect(await copied(page)).toEqual([])
  expect(await page.locator('#orderIntegrityModal').isVisible()).toBe(true)
})
