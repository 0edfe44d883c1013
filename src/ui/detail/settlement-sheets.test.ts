/*
 * Checks in Chromium what the settlement pane draws: the sheets, the notices for people held back,
 * the overall sum and the opened water. The tests compare the drawn text with the copied text, and
 * mark an element to see whether switching modes draws it anew.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./detail-for-tests')
declare const detail: import('./detail-for-tests').DetailForTests

const test = chromiumTest('src/ui/detail/detail-for-tests.ts')

const forYi = { declarantId: 'declarant-乙' }
const won = { selections: ['07'], sourceText: '特码07各10', sourceGroupText: '特码07各10' }

const open = (page: Page, orders: Parameters<typeof tested.openDetailPage>[0]): Promise<void> =>
  page.evaluate(async (orders) => {
    // Must be configurable, since a test may open the page twice and define the name again.
    Object.defineProperty(globalThis, 'detail', { value: await tested.openDetailPage(orders), configurable: true })
    detail.port.openOrderDetailSelection(['declarant-甲', 'declarant-乙'])
  }, orders)

const sheets = (page: Page): Promise<string[]> => page.locator('.settlement-sheet').allInnerTexts()

test('sheets, who is held back, and the sum of the others', async ({ page }) => {
  await open(page, [won, { amount: 100, totalAmount: 100 }, { ...forYi, region: '香港六合彩' }])
  const [sheet, ...others] = await sheets(page)
  await page.click('text=复制兑奖明细')
  const [copied] = await page.evaluate(() => detail.copied)
  // With whitespace removed, the sheet must read exactly as the copied text followed by its
  // button's label, so screen and clipboard cannot drift apart.
  expect(sheet?.split(/\s+/).join('')).toBe(`${copied?.replaceAll('\n', '')}复制兑奖明细`)
  expect(copied).toMatch(/^申报人:甲\n/)
  expect(others).toEqual([])
  expect(await page.locator('#detailSettlement .notice').innerText()).toMatch(/^乙\s+香港未开奖$/)
  // A single sheet has no overall sum, even though a second person is held back.
  expect(await page.locator('.settlement-all').count()).toBe(0)

  // 甲 stakes 10 and wins 470, 乙 stakes 10 and wins nothing: (10−470)+10 = −450.
  await open(page, [won, forYi])
  expect((await page.locator('.settlement-all').innerText()).split(/\n+/)).toEqual([
    '总盈亏',
    '-¥450',
    '复制全部兑奖明细',
  ])
})

test('water opens for one sheet and one mode, and is copied as the regular sheet shows it', async ({ page }) => {
  await open(page, [{ amount: 100, totalAmount: 100 }])
  const parts = page.locator('.water-part')
  await page.click('text=表单兑奖')
  await page.click('.water-toggle')
  expect(await parts.allInnerTexts()).toEqual(['特码水:100×0.04=4'])
  await page.click('text=常规兑奖')
  // The water was opened in the form mode only, so the regular sheet still has it closed.
  expect(await parts.count()).toBe(0)
  await page.click('text=复制兑奖明细')
  await page.click('.water-toggle')
  await page.click('text=复制兑奖明细')
  // The list is not emptied between the two copies, so it holds the text before and after opening,
  // in that order.
  const [closed, opened] = await page.evaluate(() => detail.copied)
  expect(opened).toBe(closed?.replace('水钱:4\n', '水钱:4\n特码水:100×0.04=4\n'))
})

test('a mode comes back as it was drawn', async ({ page }) => {
  await open(page, [{}])
  // The mark sits on the element itself, so it returns only if the same element is put back.
  // Opening water in the other mode in between must not cost it.
  await page.evaluate(() => document.querySelector('.settlement-sheet')?.setAttribute('data-seen', ''))
  await page.click('text=表单兑奖')
  await page.click('.water-toggle')
  expect(await page.locator('[data-seen]').count()).toBe(0)
  await page.click('text=常规兑奖')
  expect(await page.locator('[data-seen]').count()).toBe(1)
})

test('an order to review can be opened from the pane', async ({ page }) => {
  // The unknown pricing profile makes the second order the one to review.
  await open(page, [{}, { ...forYi, pricingProfileId: 'gone' }])
  await page.click('[data-detail-tab="settlement"]')
  await page.click('text=查看待核对订单（1笔）')
  expect(await page.locator('#orderIntegrityModal').isVisible()).toBe(true)
})
