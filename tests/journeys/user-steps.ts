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

/** Copies the sheets of all people, and waits until those on the clipboard come to this: 阿强 50-2-470=-422. */
export async function seeSheets(page: Page, results: readonly string[]): Promise<void> {
  for (const button of ['#editDeclarants', '#bulkActions > .pick-all', '#settleDeclarants']) await page.click(button)
  await page.getByText('复制全部兑奖明细').click()
  const copied = async () => {
    const reply = await page.evaluate(() => AndroidNativeHost?.invoke('{"action":"clipboard.read"}'))
    const sheets: readonly string[] = JSON.parse(reply ?? '').value.split('\n\n')
    return sheets.map((sheet) => sheet.replace(/^申报人:([^\n]*)\n.*\n最终盈亏:/s, '$1 '))
  }
  await expect.poll(copied, WAITING).toEqual(results)
}
