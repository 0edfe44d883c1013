/*
 * Checks in a browser how the result of a reading is drawn: blocks and sums, what survives a
 * redraw, and the typing in of what a picture said. The entry screen gets fixed answers, looked up
 * by the text in the editor, so a test chooses its result by writing one of the texts below.
 * `write` waits until the draft of the page is that text, so what follows sees the new result.
 */
import type { JSHandle, Page } from 'playwright-core'
import { expect } from 'vitest'
import type { PendingItem } from '../../engine/orders/wire-records'
import { orderForTests } from '../../ledger/engine-access/engine-for-tests'
import { chromiumTest } from '../controls/chromium-for-tests'
import type { EntryForTests } from './entry-for-tests'

declare const tested: typeof import('./entry-for-tests')

const test = chromiumTest('src/ui/entry/entry-for-tests.ts')

const question = (members: Partial<PendingItem>): PendingItem =>
  ({ id: 'question', groupId: 'message-0', nickname: '甲', reason: '52不在01至49内', ...members }) as PendingItem

const ORDER = '特码01各10'
/**
 * The first line is 7 characters long and the line break takes one more, so the second line starts
 * at 8.
 */
const DOUBTFUL = `${ORDER}\n特码52各10`
const PICTURE = `${ORDER}\n[图片]`
const STICKER = `${ORDER}\n[表情]`
const TWO = `${ORDER}\n乙：特码02各10`
/**
 * The amount is fixed and not read from the text; with the 10 of the first order it gives a sum of
 * 22.3, which also covers decimals.
 */
const second = orderForTests({ id: 'second', groupId: 'message-1', nickname: '乙', start: 11, amount: 12.3 })
const lastLine = { start: 8, end: 12, sourceText: '[图片]' }
/**
 * The keys have to match exactly. A picture filled in correctly turns `PICTURE` into `DOUBTFUL`,
 * and only then does the question about 52 appear.
 */
const ANSWERS = {
  [ORDER]: { orders: [orderForTests()] },
  [DOUBTFUL]: { orders: [orderForTests()], pending: [question({ start: 8, end: 15, sourceText: '特码52各10' })] },
  [PICTURE]: { orders: [orderForTests()], pending: [question({ ...lastLine, processingKind: 'non-text' })] },
  [STICKER]: { orders: [orderForTests()], pending: [question({ ...lastLine, sourceText: '[表情]' })] },
  [TWO]: { orders: [orderForTests(), second] },
}

async function open(page: Page, text: string): Promise<JSHandle<EntryForTests>> {
  const entry = await page.evaluateHandle((answers) => tested.openEntry(answers), ANSWERS)
  await write(page, entry, text)
  return entry
}

async function write(page: Page, entry: JSHandle<EntryForTests>, text: string): Promise<void> {
  await page.locator('#source').evaluate((source, text) => {
    // Setting the text by script raises no event, so the input event is sent by hand to have the
    // change noticed.
    source.textContent = text
    source.dispatchEvent(new Event('input', { bubbles: true }))
  }, text)
  await expect.poll(() => entry.evaluate(({ page }) => page.state.draft)).toBe(text)
}

const texts = (page: Page, selector: string) => page.locator(selector).allInnerTexts()

const total = (page: Page) => page.locator('#entryTotal').innerText()

test('orders and question of one message stand in one block, under one sum', async ({ page }) => {
  const entry = await open(page, DOUBTFUL)
  expect(await total(page)).toBe('已识别合计：10元（含待确认）')
  expect(await texts(page, '.subtotal')).toEqual(['已识别小计：10元 · 含待确认'])
  expect(await page.locator('#entry.has-pending').count()).toBe(1)

  await write(page, entry, TWO)
  expect(await total(page)).toBe('已识别合计：22.3元')
  expect(await texts(page, '.subtotal')).toEqual(['本组合计：10元', '本组合计：12.3元'])
  expect(await page.locator('#entry.has-pending').count()).toBe(0)

  // Here no event is sent; the reading is started directly and has to empty sums and blocks at
  // once.
  await entry.evaluate(({ port }) => {
    document.getElementById('source')?.replaceChildren()
    port.recognizeNow()
  })
  expect([await total(page), await texts(page, '#recognized')]).toEqual(['已识别合计：0元', ['暂无订单']])
})

test('a block that did not change keeps its elements', async ({ page }) => {
  const entry = await open(page, ORDER)
  // Holds on to the element itself. Had the redraw replaced it, it would no longer be connected to
  // the page, even if a new one looked the same.
  const block = await page.locator('.message-block .segment button').elementHandle()
  await write(page, entry, TWO)
  expect(await block?.evaluate((button) => button.isConnected)).toBe(true)
})

// The answer does contain a pending item, but one not marked as non-text; it must not add the note
// about open questions to the sum.
test('a sticker is no question', async ({ page }) => {
  await open(page, STICKER)
  expect(await total(page)).toBe('已识别合计：10元')
})

test('what a picture said takes its place in the text', async ({ page }) => {
  const entry = await open(page, PICTURE)
  await page.click('text=补录内容')
  // Nothing can be confirmed while the field is empty.
  expect(await page.locator('#attachmentConfirm').isDisabled()).toBe(true)
  // Typed without a click into the field, so opening it must also have put the focus there.
  await page.keyboard.type(' 特码52各10')
  // Drawn anew amid the typing, as when a result comes.
  await entry.evaluate(({ port }) => port.recognizeNow())
  await page.waitForSelector('#recognized[aria-busy=false]')
  await page.keyboard.type(' ')
  // Both spaces are there: the redraw neither emptied the field nor took the focus from it.
  expect(await page.locator('#attachmentText').inputValue()).toBe(' 特码52各10 ')

  await page.click('text=确定')
  // The spaces around the typed text are gone, and it stands exactly where `[图片]` stood, from 8 to
  // 12.
  expect(await entry.evaluate(({ port, told }) => [port.sourceText(), told])).toEqual([
    DOUBTFUL,
    ['补录完成，正在识别'],
  ])
  await expect.poll(() => texts(page, '.pending-row .place')).toEqual(['特码52各10', '52不在01至49内'])
})

test('what was typed for a picture is not put into another text', async ({ page }) => {
  const entry = await open(page, PICTURE)
  await page.click('text=补录内容')
  await page.keyboard.type('特码52各10')
  // The text changes while the field is open, so the remembered place of the picture no longer
  // fits.
  await page.locator('#source').evaluate((source) => source.replaceChildren('谢谢'))
  await page.click('text=确定')
  expect(await entry.evaluate(({ port, told }) => [port.sourceText(), told])).toEqual([
    '谢谢',
    ['原文已更改，请重新补录'],
  ])
  // The field closes although its text was refused, since its picture is no longer in the text.
  expect(await page.locator('#attachmentText').count()).toBe(0)
})
