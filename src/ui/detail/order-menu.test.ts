/*
 * Opens the menu of an order row by a timed press, by keyboard and by right click, and checks when
 * it shows, where it lies and what closes it. `start` has to run first in each test: it opens a
 * chat in the page and puts the result on the page's global object, where later evaluated code
 * finds it as `editing`.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./order-editing-for-tests')
declare const editing: import('./order-editing-for-tests').EditingForTests

const test = chromiumTest('src/ui/detail/order-editing-for-tests.ts')

/**
 * Two orders for 甲 and four for 乙, 01各5 to 04各5, so the row at index 5 that `press` takes is the
 * sixth.
 */
const CHAT = `甲:\n01各10\n02各5\n\n乙:\n${Array.from({ length: 4 }, (_, index) => `0${index + 1}各5`).join('\n')}`

async function start(page: Page): Promise<void> {
  await page.evaluate(async (chat) => {
    // The function runs in the page, so the chat has to come in as an argument.
    Object.defineProperty(globalThis, 'editing', { value: await tested.openEditing(chat), configurable: true })
  }, CHAT)
}

const isOpen = (page: Page): Promise<boolean> => page.locator('#orderGroupActions').isVisible()

/**
 * Leaves the button down; the caller lifts it.
 */
async function press(page: Page, options: { readonly movedPx: number; readonly heldMs: number }): Promise<void> {
  const { x, y } = (await page.locator('.detail-order').nth(5).boundingBox()) ?? { x: 0, y: 0 }
  await page.mouse.move(x + 100, y + 10)
  await page.mouse.down()
  await page.mouse.move(x + 100 + options.movedPx, y + 10)
  await page.clock.runFor(options.heldMs)
}

// The limits from both sides: 499 ms is too short, 9 px is too far, and 501 ms with 8 px still
// counts.
test.for([
  [{ heldMs: 499, movedPx: 0 }, false],
  [{ heldMs: 501, movedPx: 9 }, false],
  [{ heldMs: 501, movedPx: 8 }, true],
] as const)('a press %o opens the menu: %s', async ([options, opens], { page }) => {
  await page.clock.install({ time: 0 })
  await start(page)
  // With the clock standing still, only `runFor` adds to the time held.
  await page.clock.pauseAt(100_000)
  await press(page, options)
  expect(await isOpen(page)).toBe(opens)
  await page.mouse.up()
  // Lifting the button neither closes a menu that opened nor opens one late.
  expect(await isOpen(page)).toBe(opens)
})

test('the menu lies beside its row and goes when the user turns away', async ({ page }) => {
  await start(page)
  const menu = page.locator('#orderGroupActions')
  const order = () => page.evaluate(() => document.querySelector('.menu-open')?.getAttribute('data-order-id') ?? '')
  await page.locator('.detail-order').first().press('Enter')
  const id = await page.locator('.detail-order').first().getAttribute('data-order-id')
  expect([await menu.innerText(), await order()]).toEqual(['修改\n插入订单\n删除', id])

  await page.locator('.detail-order').last().click({ button: 'right' })
  expect([await menu.getAttribute('data-side'), await isOpen(page)]).toEqual(['above', true])
  await page.mouse.click(200, 20)
  expect([await isOpen(page), await order()]).toEqual([false, ''])

  await page.locator('.detail-order').first().press(' ')
  expect(await page.evaluate(() => [1, 2].map(() => editing.port.closeOrderGroupActions()))).toEqual([true, false])
})

test('a row that the detail no longer means has no menu', async ({ page }) => {
  await start(page)
  const row = page.locator('.detail-order').first()
  // No order has this id, so the lookup fails before the menu is shown.
  await row.evaluate((element) => element.setAttribute('data-order-id', 'gone'))
  await row.press('Enter')
  expect(await isOpen(page)).toBe(false)
})
