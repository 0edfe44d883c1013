import type { Page } from 'playwright-core'
import { expect } from 'vitest'

const WAITING = { timeout: 30_000 }

/** Waits until an element reads so. */
export const see = (page: Page, selector: string, text: string): Promise<void> =>
  expect.poll(() => page.locator(selector).innerText(), WAITING).toBe(text)

/** Waits until the page says so. It is not shown for long, so the last words count. */
export const hear = (page: Page, text: string): Promise<void> =>
  expect.poll(() => page.locator('#toast').textContent(), WAITING).toBe(text)

export const openScreen = (page: Page, name: string): Promise<void> =>
  page.locator('.nav button', { hasText: name }).click()

export async function paste(page: Page, text: string): Promise<void> {
  await page.locator('#source').click()
  await page.evaluate((copied) => navigator.clipboard.writeText(copied), text)
  await page.keyboard.press('Control+V')
}

/** Until it is done, nothing can be typed. */
export async function submit(page: Page): Promise<void> {
  await page.locator('#submitMain').dblclick()
  await see(page, '#submitMain', '双击提交')
}

/** Into an empty row of the board, which is open. */
export async function typeDraw(page: Page, region: string, digits: string): Promise<void> {
  await page.locator('.draw-row', { hasText: region }).click()
  await page.keyboard.type(digits)
  await page.locator('#saveDrawEdit').click()
  await page.locator('#drawEditModal').waitFor({ state: 'hidden' })
}

/** Copies the sheets of all people, and waits until the clipboard of the host reads so. */
export async function seeSheets(page: Page, text: string): Promise<void> {
  for (const button of ['#editDeclarants', '#bulkActions > .pick-all', '#settleDeclarants']) await page.click(button)
  await page.getByText('复制全部兑奖明细').click()
  const copied = () => page.evaluate(() => AndroidNativeHost?.invoke('{"action":"clipboard.read"}'))
  await expect.poll(copied, WAITING).toBe(JSON.stringify({ ok: true, value: text }))
}
