import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./order-editing-for-tests')
declare const editing: import('./order-editing-for-tests').EditingForTests

const test = chromiumTest('src/ui/detail/order-editing-for-tests.ts')

/** Opens the card for 甲's message, of which the detail shows only what the search leaves. */
async function open(page: Page, query = ''): Promise<void> {
  await page.evaluate(async () => {
    const value = await tested.openEditing('甲:\n01各10\n02各5\n\n乙:\n03各5')
    Object.defineProperty(globalThis, 'editing', { value, configurable: true })
  })
  await page.fill('#detailSearch', query)
  await page.locator('.detail-order').first().press('Enter')
  await page.click('#deleteOrderGroup')
}

async function confirm(page: Page) {
  await page.click('#confirmOrderDelete')
  await page.locator('#confirmOrderDelete:not([data-mutation-busy])').waitFor({ state: 'attached' })
  return page.evaluate(() => ({
    stored: editing.storedInWords(),
    toasts: editing.told,
    isOpen: editing.page.section('orderDeleteModal').classList.contains('show'),
  }))
}

const title = (page: Page) => page.locator('#orderDeleteTitle').textContent()

test('a message goes with the orders that a search hides', async ({ page }) => {
  await open(page, '02各5')
  expect(await title(page)).toBe('确认删除本组2笔订单？')
  expect(await confirm(page)).toEqual({ stored: '乙1 03各5', toasts: ['原单已删除，共2笔订单'], isOpen: false })
  await page.fill('#detailSearch', '')
  expect(await page.locator('.detail-text').allInnerTexts()).toEqual(['03各5'])
})

test('someone else has written elsewhere: the deletion is tried again', async ({ page }) => {
  await open(page)
  await page.evaluate(() => editing.submitElsewhere('丙:\n09各9'))
  const stored = '乙1 03各5, 丙2 09各9'
  expect(await confirm(page)).toEqual({ stored, toasts: ['原单已删除，共2笔订单'], isOpen: false })
})

test('a text that is being typed is no time for a second try; the card stays for another one', async ({ page }) => {
  await open(page)
  await page.evaluate(() => {
    editing.submitElsewhere('丙:\n09各9')
    editing.entry.text = '正在输入'
  })
  const refused = {
    stored: '甲1 01各10, 甲1 02各5, 乙2 03各5, 丙3 09各9',
    toasts: ['数据已变化，本次未覆盖保存'],
    isOpen: true,
  }
  expect(await confirm(page)).toEqual(refused)
  await page.evaluate(() => {
    editing.entry.text = ''
  })
  expect(await confirm(page)).toMatchObject({ stored: '乙1 03各5, 丙2 09各9', isOpen: false })
})

test('a cancelled deletion deletes nothing', async ({ page }) => {
  await open(page)
  await page.click('#cancelOrderDelete')
  expect(await page.locator('#orderDeleteModal').isVisible()).toBe(false)
  expect(await page.evaluate(() => editing.storedInWords())).toBe('甲1 01各10, 甲1 02各5, 乙2 03各5')
})
