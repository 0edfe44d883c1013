/*
 * Checks the list of orders by itself, without the rest of the detail. Each test makes people with
 * orders, opens the pane in a browser and reads rows, widths or scroll positions. Long lists mount
 * only part of their rows, so many tests use more than 120 orders to see that finding, measuring
 * and redrawing still work for rows that are not in the document.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'
import type { ListedDeclarant } from '../shell/page-state'
import type { OrderDetailMode } from './detail-state'
import { personForTests, wonForTests } from './order-rows-for-tests'

declare const tested: typeof import('./orders-pane-for-tests')
declare const screen: import('./detail-state').DetailScreen

const test = chromiumTest('src/ui/detail/orders-pane-for-tests.ts')

const open = (page: Page, people: ListedDeclarant[], mode: OrderDetailMode = 'default'): Promise<void> =>
  page.evaluate(
    async ([people, mode, outcome]) => {
      Object.defineProperty(globalThis, 'screen', {
        value: await tested.openOrders(people, mode, [['0', outcome]]),
        configurable: true,
      })
    },
    [people, mode, wonForTests('01')] as const,
  )

const paneText = async (page: Page): Promise<string> =>
  (await page.locator('#detailOrders').innerText()).replace(/\s+/g, ' ')

const odds = (groupId: string, pricingProfileId = 'high') => ({ groupId, pricingProfileId })

test('who uses several odds has a section for each, with messages numbered from 1', async ({ page }) => {
  // At 高赔 there are messages `a` and `b`. The two orders of `b` share number 2 and add up to ¥20,
  // although `c` stands between them. Message `c` has an unknown profile, so it gets its own
  // section and starts at 1 again.
  const orders = [odds('a'), odds('b'), odds('c', 'gone'), odds('b')]
  await open(page, [personForTests(orders)])
  expect(await paneText(page)).toBe(
    '高赔 删除 1 特码 中10特码 特码01各10 ¥10 2 特码 特码01各10 特码01各10 ¥20 赔率配置缺失 删除 1 特码 特码01各10 ¥10',
  )

  // One profile for each person needs no section for the odds, so the names are the headings
  // instead. The id `x` keeps the second order from taking the win of order `0`.
  await open(page, [personForTests([odds('a')]), personForTests([{ id: 'x', ...odds('x') }], {}, '乙')])
  expect(await paneText(page)).toBe('甲 1 特码 中10特码 特码01各10 ¥10 乙 1 特码 特码01各10 ¥10')
})

test.for<[count: number, most: number]>([
  [120, 120],
  [121, 20],
])('of %i rows at most %i are mounted', async ([count, most], { page }) => {
  await open(page, [personForTests(Array.from({ length: count }, (_, index) => odds(`${index}`)))])
  const mounted = await page.locator('.detail-order').count()
  expect(mounted).toBeLessThanOrEqual(most)
  // The lower bound rules out a nearly empty list: more than 60 rows for 120 orders, more than 10
  // for 121.
  expect(mounted).toBeGreaterThan(most / 2)
})

test('an order is found in the row that shows it', async ({ page }) => {
  // Shifting by one puts two orders into each message: 250 and 251 both give 125.
  const orders = Array.from({ length: 300 }, (_, index) => odds(`${index >> 1}`))
  const locate = (id: string) =>
    page.evaluate((id) => tested.orders.locateDetailOrder(screen, id)?.getAttribute('data-order-id'), id)
  await open(page, [personForTests(orders)])
  expect([await locate('251'), await locate('300')]).toEqual(['251', undefined])
  await open(page, [personForTests(orders)], 'original')
  // In this mode a message has one row, which carries the id of its first order, so looking for
  // 251 leads to 250.
  expect(await locate('251')).toBe('250')
})

test('the widest play sets the column, also while its row is not mounted', async ({ page }) => {
  const orders = Array.from({ length: 200 }, (_, index) => odds(`${index}`))
  const width = () =>
    page.evaluate(() => document.getElementById('detailOrders')?.style.getPropertyValue('--detail-prefix-width'))
  await open(page, [personForTests(orders)])
  expect(await width()).toBe('60px')
  // The wide play is in the last of 201 rows, far below those mounted at the top, and must widen
  // the column all the same.
  await open(page, [personForTests([...orders, { ...odds('z'), gameplay: '新澳/平特一肖带主肖' }])])
  const wide = Number.parseInt((await width()) ?? '', 10)
  expect(wide).toBeGreaterThan(110)
  expect(wide % 4).toBe(0)
})

test('drawn anew, the pane keeps its place and the row in hand', async ({ page }) => {
  await open(page, [personForTests(Array.from({ length: 50 }, (_, index) => odds(`${index}`)))])
  await page.locator('[data-order-id="30"]').focus()
  const state = () =>
    page.evaluate(() => [
      document.getElementById('detailContent')?.scrollTop,
      document.activeElement?.getAttribute('data-order-id'),
    ])
  const before = await state()
  // Any number will do for the position, but a missing element would give undefined and fail here
  // rather than compare equal later.
  expect(before).toEqual([expect.any(Number), '30'])
  await page.evaluate(() => tested.orders.mountDetailWindows(screen, screen.activeDetailPeople, new Map(), true))
  expect(await state()).toEqual(before)
})

test('drawn anew, a long list shows the same rows, whatever their heights', async ({ page }) => {
  await open(page, [personForTests(Array.from({ length: 300 }, (_, index) => odds(`${index}`)))])
  const seen = () =>
    page.evaluate(async () => {
      // Gives the list six frames to mount and measure rows before looking.
      for (let frame = 0; frame < 6; frame += 1) await new Promise(requestAnimationFrame)
      const { left = 0, top = 0 } = document.getElementById('detailContent')?.getBoundingClientRect() ?? {}
      // Takes the row at a point just inside the top left corner of the content, which is the
      // first one the user sees.
      const row = document.elementFromPoint(left + 9, top + 9)?.closest('.detail-order')
      return row?.getAttribute('data-order-id')
    })
  // Scrolls up to 6000 pixels in steps, with a wait after each, so that rows are mounted on the
  // way as they are for a user.
  for (let step = 0; step < 15; step += 1) {
    await page.evaluate(() => document.getElementById('detailContent')?.scrollBy(0, 400))
    await seen()
  }
  const before = await seen()
  // Makes sure that the list has really moved on. Without a row this is NaN, which fails as well.
  expect(Number(before)).toBeGreaterThan(60)
  await page.evaluate(() => tested.orders.mountDetailWindows(screen, screen.activeDetailPeople, new Map(), true))
  expect(await seen()).toBe(before)
})
