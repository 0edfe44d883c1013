/*
 * Covers numbers typed in for a picture within an order text: how they join the text, what holds
 * back a submission, and what happens while orders are booked. `open` brings the page to the point
 * where the picture's field is open and filled but not confirmed. From there each test looks at
 * the source text, the stored orders or the last message to the user.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import type { PendingItem } from '../../engine/orders/wire-records'
import { orderForTests } from '../../ledger/engine-access/engine-for-tests'
import { chromiumTest, stopClock } from '../controls/chromium-for-tests'

declare const tested: typeof import('./entry-for-tests')

const test = chromiumTest('src/ui/entry/entry-for-tests.ts')

/**
 * 甲, the colon and the line break take 0 to 3, the order 3 to 10 and the picture 10 to 14. These
 * are the `start` and `end` of the records.
 */
const TEXT = '甲:\n特码01各10[图片]12各10'
const PICTURE = {
  ...{ id: 'picture', groupId: 'message-0', nickname: '甲', start: 10, end: 14 },
  ...{ sourceText: '[图片]', reason: '含图片', reasonCode: 'non-text', processingKind: 'non-text' },
} as unknown as PendingItem

/** The picture says 特码05各5, and that is typed in. */
async function open(page: Page) {
  await stopClock(page)
  // One answer for each text that the tests enter. The line 乙: with its break puts three signs in
  // front, so the order moves from 3 to 6 and the picture from 10 to 13.
  const answers = {
    [TEXT]: { orders: [orderForTests({ start: 3 })], pending: [PICTURE] },
    [`乙:\n${TEXT}`]: { orders: [orderForTests({ start: 6 })], pending: [{ ...PICTURE, start: 13, end: 17 }] },
  }
  const entry = await page.evaluateHandle((answers) => tested.openEntry(answers), answers)
  await page.locator('#source').fill(TEXT)
  // Recognition waits for the clock, and the button for the picture appears with its result.
  await page.clock.runFor(200)
  await page.click('text=补录内容')
  // Opening the field gives it the focus, so the keys go there without a click.
  await page.keyboard.type('05各5')
  return entry
}

test('what is typed for a picture does not run into the numbers beside it', async ({ page }) => {
  const entry = await open(page)
  await page.click('text=确定')
  // Numerals meet on both sides, 0 with 0 and 5 with 1, so a line break goes in at each place.
  // Without the second one, 5 and 12 would read as 512.
  expect(await entry.evaluate(({ port }) => port.sourceText())).toBe('甲:\n特码01各10\n05各5\n12各10')
})

test('what is typed for a picture is never left behind, but it is not taken once the text has changed', async ({
  page,
}) => {
  const entry = await open(page)
  // A line above moves the picture but leaves the rest as it was, so the field stays open with its
  // text and counts as outdated.
  await page.locator('#source').fill(`乙:\n${TEXT}`)
  await page.clock.runFor(200)
  const submit = () =>
    page.evaluate(() => {
      document.getElementById('submitMain')?.click()
      document.getElementById('submitMain')?.click()
    })
  await submit()
  await page.clock.runFor(500)
  const outcome = () => entry.evaluate(({ port, stored }) => [port.sourceText(), stored().ledger.orders.length])
  // Neither the text nor the ledger has changed: the unconfirmed entry stopped the submission.
  expect(await outcome()).toEqual([`乙:\n${TEXT}`, 0])
  expect(await entry.evaluate(({ told }) => told.at(-1))).toBe('补录内容尚未确定，请先点确定或取消')

  await page.click('text=确定')
  // The picture may belong to 乙 now, so confirming drops what was typed and leaves the text alone.
  expect((await outcome())[0]).toBe(`乙:\n${TEXT}`)
  expect(await entry.evaluate(({ told }) => told.at(-1))).toBe('原文已更改，请重新补录')
})

test('while orders are being booked nothing can be typed for a picture', async ({ page }) => {
  const entry = await open(page)
  // With text in the field the submission would be held back, and nothing would be booked.
  await page.locator('#attachmentText').fill('')
  await entry.evaluate(({ host }) => {
    // Makes the host slow enough that the booking is still going on when the field is checked
    // after 500 ms.
    host.delayMs = 1000
    document.getElementById('submitMain')?.click()
    document.getElementById('submitMain')?.click()
  })
  await page.clock.runFor(500)
  expect(await page.locator('#attachmentText').isEditable()).toBe(false)
  await page.clock.runFor(2000)
  const [text, booked] = await entry.evaluate(({ port, stored }) => [port.sourceText(), stored().ledger.orders.length])
  // The booked order has left the text, while the picture stays under its name with the numbers
  // after it.
  expect([text, booked]).toEqual(['甲:\n[图片]12各10', 1])
})
