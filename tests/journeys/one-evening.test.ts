import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { journey } from './journey'

const CHAT = `阿强 20:01
新澳 特码 01.02.03各10

小美 20:02
香港平特5尾100
老澳三中三 01.02.03.04复式各5

老王 20:03
新澳特码 11.12`

const SHEETS = `申报人:阿强
订单金额明细:
30=30（共1条）
水钱:1
特码:10=10×47=470
最终盈亏:30-1-470=-441

申报人:小美
订单金额明细:
120=120（共1条）
水钱:5
平特尾:100=100×1.75=175
三中三:5=5×600=3000
最终盈亏:120-5-175-3000=-3060

申报人:老王
订单金额明细:
40=40（共1条）
水钱:2
最终盈亏:40-2=38`

journey('a chat is booked, drawn and settled, and all of it is there after a restart', async ({ start }) => {
  const page = await start()
  await paste(page, CHAT)
  await see(page, '#entryTotal', '已识别合计：150元（含待确认）')

  // What is clear is booked; the question stays, and is answered by typing on.
  await submit(page)
  await see(page, '#source', '老王:\n新澳特码 11.12')
  await see(page, '#pendingCount', '待确认 1 笔')
  await page.locator('#source').press('Control+End')
  await page.keyboard.type('各20')
  await see(page, '#entryTotal', '已识别合计：40元')
  await submit(page)
  await see(page, '#source', '')

  await openScreen(page, '订单')
  await page.locator('.draw-collapsed-bar').click()
  await typeDraw(page, '新澳', '04050607080901')
  await typeDraw(page, '香港', '11121314151617')
  await typeDraw(page, '老澳', '01020320212223')
  await seeSheets(page, SHEETS)

  const nextPage = await start()
  await see(nextPage, '#recognized', '暂无订单')
  await openScreen(nextPage, '订单')
  await seeSheets(nextPage, SHEETS)
})

const openScreen = (page: Page, name: string): Promise<void> => page.locator('.nav button', { hasText: name }).click()

async function paste(page: Page, text: string): Promise<void> {
  await page.locator('#source').click()
  await page.evaluate((copied) => navigator.clipboard.writeText(copied), text)
  await page.keyboard.press('Control+V')
}

/** Until it is done, nothing can be typed. */
async function submit(page: Page): Promise<void> {
  await page.locator('#submitMain').dblclick()
  await see(page, '#submitMain', '双击提交')
}

/** Waits until an element reads so. */
const see = (page: Page, selector: string, text: string): Promise<void> =>
  expect.poll(() => page.locator(selector).innerText(), WAITING).toBe(text)

const WAITING = { timeout: 30_000 }

async function typeDraw(page: Page, region: string, digits: string): Promise<void> {
  await page.locator('.draw-row', { hasText: region }).click()
  await page.keyboard.type(digits)
  await page.locator('#saveDrawEdit').click()
  await page.locator('#drawEditModal').waitFor({ state: 'hidden' })
}

/** Copies the sheets of all people, and waits until the clipboard of the host reads so. */
async function seeSheets(page: Page, text: string): Promise<void> {
  for (const id of ['editDeclarants', 'selectAllDeclarants', 'settleDeclarants']) await page.locator(`#${id}`).click()
  await page.getByText('复制全部兑奖明细').click()
  const copied = () => page.evaluate(() => AndroidNativeHost?.invoke('{"action":"clipboard.read"}'))
  await expect.poll(copied, WAITING).toBe(JSON.stringify({ ok: true, value: text }))
}
