import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./layer-focus')

const test = chromiumTest('src/ui/shell/layer-focus.ts')

/** The buttons of a list, of the detail above it, of a menu and of a dialog. */
const BUTTONS = {
  entry: ['甲', '乙', '丙'],
  declarantDetail: ['返回', '订单'],
  orderGroupActions: ['修改'],
  orderDeleteModal: ['取消', '确认删除'],
}

const open = (page: Page): Promise<void> =>
  page.evaluate((layers) => {
    for (const [id, names] of Object.entries(layers)) {
      for (const name of names) document.getElementById(id)?.appendChild(document.createElement('button')).append(name)
    }
    tested.startLayerFocus()
  }, BUTTONS)

/** Shows and hides layers in one go, and tells who has the focus then. */
const change = (page: Page, layers: Readonly<Record<string, boolean>>, removed = ''): Promise<unknown> =>
  page.evaluate(
    async ([layers, removed]) => {
      for (const [id, isShown] of Object.entries(layers)) document.getElementById(id)?.classList.toggle('show', isShown)
      // What is deleted goes before the next frame is drawn.
      await Promise.resolve()
      for (const button of document.querySelectorAll('button')) if (button.textContent === removed) button.remove()
      await new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn)))
      return document.activeElement?.textContent
    },
    [layers, removed] as const,
  )

test('by keyboard the focus goes into what opens, and back to where it was opened', async ({ page }) => {
  await open(page)
  await page.getByText('乙').focus()
  await page.keyboard.press('Shift')
  expect(await change(page, { declarantDetail: true })).toBe('返回')
  expect(await page.locator('#entry').getAttribute('inert')).toBe('')

  await page.getByText('订单').focus()
  expect(await change(page, { orderGroupActions: true })).toBe('修改')
  expect(await change(page, { orderGroupActions: false, orderDeleteModal: true })).toBe('取消')
  expect(await change(page, { orderDeleteModal: false })).toBe('订单')

  // The person is deleted with the orders, and the next one takes the place.
  expect(await change(page, { declarantDetail: false }, '乙')).toBe('丙')
  expect(await page.locator('#entry').getAttribute('inert')).toBe(null)
})

test('a finger moves no focus: the keyboard of a phone would rise', async ({ page }) => {
  await open(page)
  await page.getByText('乙').click()
  expect(await change(page, { declarantDetail: true })).not.toBe('返回')
})
