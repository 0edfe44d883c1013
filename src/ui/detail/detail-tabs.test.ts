import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./detail-for-tests')
declare const detail: import('./detail-for-tests').DetailForTests

const test = chromiumTest('src/ui/detail/detail-for-tests.ts')

/** 甲 with so many orders, the last of them on 49. */
const openOrders = (page: Page, count: number): Promise<void> =>
  page.evaluate(async (count) => {
    const orders = Array.from({ length: count - 1 }, () => ({}))
    const last = { selections: ['49'], sourceText: '特码49各10', sourceGroupText: '特码49各10' }
    Object.defineProperty(globalThis, 'detail', { value: await tested.openDetailPage([...orders, last]) })
    detail.port.openOrderDetailSelection(['declarant-甲'], 'orders')
  }, count)

const scrollTop = (page: Page): Promise<number> =>
  page.locator('#detailContent').evaluate((content) => content.scrollTop)

const scrollTo = (page: Page, top: number): Promise<void> =>
  page.locator('#detailContent').evaluate((content, top) => content.scrollTo(0, top), top)

test('tabs and modes keep their places', async ({ page }) => {
  await openOrders(page, 60)
  await scrollTo(page, 400)
  await page.click('text=默认详情')
  expect(await scrollTop(page)).toBe(400)
  await page.click('text=原单详情')
  expect(await scrollTop(page)).toBe(0)
  await scrollTo(page, 300)
  await page.click('text=默认详情')
  expect(await scrollTop(page)).toBe(400)

  await page.click('[data-detail-tab="settlement"]')
  expect(await page.locator('#detailOrders, .detail-tools, #detailEditHint').filter({ visible: true }).count()).toBe(0)
  await page.click('[data-detail-tab="orders"]')
  expect(await scrollTop(page)).toBe(400)
})

test('a tab that was not drawn yet shows the orders of now', async ({ page }) => {
  await openOrders(page, 2)
  await page.evaluate(() => {
    detail.port.openOrderDetailSelection(['declarant-甲'])
    detail.book([{ sourceText: '特码02各10' }])
  })
  await page.click('[data-detail-tab="orders"]')
  expect(await page.locator('.detail-text').allInnerTexts()).toEqual(['特码02各10'])
})

test('the search lists what fits, from the top', async ({ page }) => {
  await openOrders(page, 60)
  const rows = page.locator('.detail-order')
  await scrollTo(page, 400)
  await page.fill('#detailSearch', ' 49 ')
  expect([await rows.count(), await scrollTop(page)]).toEqual([1, 0])
  await page.fill('#detailSearch', '没有')
  expect(await page.locator('#detailOrders').innerText()).toBe('没有匹配的订单')

  await page.click('#clearDetailSearch')
  expect(await rows.count()).toBe(60)
  expect(await page.evaluate(() => document.activeElement?.id)).toBe('detailSearch')
  await page.keyboard.press('Enter')
  expect(await page.evaluate(() => document.activeElement?.id)).toBe('')
})

test('closed, the detail holds nothing', async ({ page }) => {
  await openOrders(page, 2)
  await page.fill('#detailSearch', '49')
  await page.click('#closeDeclarantDetail')
  expect(await page.evaluate(() => detail.port.openDetail())).toBeNull()
  expect(await page.locator('#declarantDetail').isVisible()).toBe(false)
  expect(await page.locator('.detail-order').count()).toBe(0)
})
