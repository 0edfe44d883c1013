/*
 * Checks what the detail shows when it is opened, reopened in place or handed a view made
 * beforehand. Each test books orders, opens the detail through its port and reads the document.
 * Orders are told apart by ids that follow their place in the booked list, so the first is `0`.
 * Several tests book other orders while the detail is open, to see what it keeps and what it
 * refuses to do with old rows.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./detail-for-tests')
declare const detail: import('./detail-for-tests').DetailForTests

const test = chromiumTest('src/ui/detail/detail-for-tests.ts')

const [JIA, YI] = ['declarant-甲', 'declarant-乙']

type Orders = Parameters<typeof tested.openDetailPage>[0]

const start = (page: Page, orders: Orders): Promise<void> =>
  page.evaluate(async (orders) => {
    // Configurable, so the property can be defined again if a test starts twice on one page.
    Object.defineProperty(globalThis, 'detail', { value: await tested.openDetailPage(orders), configurable: true })
  }, orders)

const open = (page: Page, ...selection: Parameters<typeof detail.port.openOrderDetailSelection>): Promise<void> =>
  page.evaluate((selection) => detail.port.openOrderDetailSelection(...selection), selection)

/**
 * Runs of white space become one space, so line breaks of the layout do not matter to the
 * comparison.
 */
const text = async (page: Page, selector: string): Promise<string> =>
  (await page.locator(selector).innerText()).replace(/\s+/g, ' ')

const rowIds = (page: Page): Promise<(string | null)[]> =>
  page.locator('.detail-order').evaluateAll((rows) => rows.map((row) => row.getAttribute('data-order-id')))

test('whose detail it is', async ({ page }) => {
  await start(page, [{}, {}, { declarantId: YI }])
  await open(page, [JIA])
  expect(await text(page, '#detailTitle')).toBe('甲')
  expect(await text(page, '.detail-identity')).toBe('甲 甲 已接纳：小甲 赔率配置：默认赔率')

  await open(page, [JIA, YI])
  expect(await text(page, '#detailTitle')).toBe('订单兑奖')
  expect(await text(page, '.detail-identity')).toBe('单 已选 2 位申报人 共 3 笔订单')
  expect(await page.locator('#openDeclarantSettings').isVisible()).toBe(false)
})

test('the search of the orders screen counts when the detail opens, not when it is worked out anew', async ({
  page,
}) => {
  await start(page, [{}, { region: '香港六合彩' }])
  // Set before opening, so the scope of the detail is limited to the second order, the one in this
  // region.
  await page.evaluate(() => Object.assign(detail.search, { region: '香港六合彩' }))
  await open(page, [JIA], 'orders')
  expect(await rowIds(page)).toEqual(['1'])
  await page.evaluate(() => Object.assign(detail.search, { region: '' }))
  // With the scope preserved, the emptied search is not looked at and order `1` stays alone. The
  // last opening names its orders, and these go before the search.
  await open(page, [JIA], 'orders', true)
  expect(await rowIds(page)).toEqual(['1'])
  await open(page, [JIA], 'orders', false, { orderIds: ['0'] })
  expect(await rowIds(page)).toEqual(['0'])
})

test('an unsound order leads to the orders and tells why', async ({ page }) => {
  const settlement = page.locator('[data-detail-tab="settlement"]')
  // No profile has the id `gone`, so the order of 甲 cannot be settled. With 乙 beside him the
  // settlement tab stays open to the one sound order, though the orders are shown first; for 甲
  // alone it is disabled.
  await start(page, [{ pricingProfileId: 'gone' }, { declarantId: YI }])
  await open(page, [JIA, YI])
  expect([await text(page, '#detailTitle'), await settlement.isEnabled()]).toEqual(['订单详情', true])
  expect(await page.locator('.detail-review').count()).toBe(1)

  await open(page, [JIA])
  expect([await settlement.isEnabled(), await settlement.getAttribute('title')]).toEqual([false, '请先核对订单内容'])
  expect(await page.locator('.detail-review').count()).toBe(1)
})

test('worked out anew, the detail keeps tab, place and search; opened again, it forgets them', async ({ page }) => {
  const orders = Array.from({ length: 60 }, () => ({}))
  const state = () =>
    page.evaluate(() => [
      document.getElementById('detailContent')?.scrollTop,
      document.querySelector<HTMLInputElement>('#detailSearch')?.value,
    ])
  await start(page, orders)
  await open(page, [JIA], 'orders')
  await page.fill('#detailSearch', '特码')
  await page.evaluate(() => document.getElementById('detailContent')?.scrollTo(0, 500))
  // One more order makes the projection out of date, so the next opening has to work it out anew
  // and still keep the place.
  await page.evaluate((orders) => detail.book(orders), [...orders, {}])
  await open(page, [JIA], 'orders', true)
  expect(await state()).toEqual([500, '特码'])

  // Closing matters here: the search text is emptied only when the detail opens from a closed
  // state.
  await page.click('#closeDeclarantDetail')
  await open(page, [JIA], 'orders')
  expect(await state()).toEqual([0, ''])
})

test('a view of the worker is taken only for the very detail that it was made for', async ({ page }) => {
  await start(page, [{}, {}])
  const shown = (wanted: string) =>
    page.evaluate(
      ([wanted, id]) => {
        const { page, port } = detail
        const scope = { orderIds: ['0'] }
        // The view is asked for order `0`. Its rows are emptied, so no row on screen means that
        // the view was taken, and one row means that the detail was worked out from the state.
        // Wanting order `1` gives another signature, hence one row.
        const view = tested.currentWorkspaceView(page, true, { detail: { scope } })
        // So that one sees where the rows come from.
        Object.assign(view, { detail: { ...view.detail, detailOrderRows: [] } })
        port.openOrderDetailSelection([id], 'orders', false, { orderIds: [wanted] }, view)
        return document.querySelectorAll('.detail-order').length
      },
      [wanted, JIA] as const,
    )
  expect([await shown('0'), await shown('1')]).toEqual([0, 1])
})

test('the orders at one of several odds can be deleted, unless they have changed', async ({ page }) => {
  await start(page, [{}, { pricingProfileId: 'high' }, { pricingProfileId: 'high', declarantId: YI }])
  await open(page, [JIA], 'orders')
  const remove = page.getByRole('button', { name: '删除高赔的全部订单' })
  await remove.click()
  // The order at 高赔 moves from id `1` to id `0` while the button still belongs to the old rows.
  // The next click only tells of the change and refreshes; the click after it deletes `0`. The
  // order of 乙 is never named, though it had the same odds.
  await page.evaluate(() => detail.book([{ pricingProfileId: 'high' }, {}]))
  await remove.click()
  await remove.click()
  expect(await page.evaluate(() => detail.told)).toEqual([
    ...['删除 declarant-甲 1 高赔', '订单内容已更新，请再点删除', '删除 declarant-甲 0 高赔'],
  ])
})
