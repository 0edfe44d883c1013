/*
 * Drives acceptSharedText through the port of an entry opened in the browser, with the clock
 * stopped so that waiting and retrying happen in steps the tests choose. A share is sent, the
 * clock runs on, and then the source text, the toasts told and the share.ack requests to the host
 * are read. Together the cases follow a share from its arrival, through waiting and taking over,
 * to its receipt.
 */
import type { JSHandle, Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest, stopClock } from '../controls/chromium-for-tests'
import type { EntryForTests } from './entry-for-tests'

declare const tested: typeof import('./entry-for-tests')

const test = chromiumTest('src/ui/entry/entry-for-tests.ts')

async function open(page: Page): Promise<JSHandle<EntryForTests>> {
  await stopClock(page)
  return page.evaluateHandle(() => tested.openEntry())
}

async function share(page: Page, entry: JSHandle<EntryForTests>, text: string, id?: string): Promise<string> {
  await entry.evaluate(({ port }, [text = '', id]) => port.acceptSharedText(text, id), [text, id])
  return sourceText(page, entry)
}

/**
 * The clock has to run before the text is read: taking over goes through a queued write, and a
 * refused one is tried again after 100 ms.
 */
async function sourceText(page: Page, entry: JSHandle<EntryForTests>): Promise<string> {
  await page.clock.runFor(200)
  return entry.evaluate(({ port }) => port.sourceText())
}

const acknowledged = (entry: JSHandle<EntryForTests>) =>
  entry.evaluate(({ host }) => host.asked.filter((action) => action === 'share.ack').length)

const WAITS = '收到分享内容，提交或清空原文后自动录入'

test('a shared text comes into an empty editor, wherever the user is, and has its receipt once it is gone', async ({
  page,
}) => {
  const entry = await open(page)
  // The entry is hidden behind another view, so the text can be seen only if taking it over also
  // closes that view and shows the entry.
  await page.evaluate(() => {
    document.getElementById('entry')?.classList.remove('active')
    document.getElementById('declarantDetail')?.classList.add('show')
  })
  expect(await share(page, entry, '特码01各10', 'a')).toBe('特码01各10')
  expect(await page.locator('#source').isVisible()).toBe(true)
  expect(await page.locator('#declarantDetail').isVisible()).toBe(false)
  expect(await entry.evaluate(({ sent }) => sent())).toContain('特码01各10')

  await page.locator('#source').fill('特码01各100')
  // The id is still the received one, so the repeat returns at once: the edited text stays, and
  // there is neither a toast nor a receipt.
  expect(await share(page, entry, '特码01各10', 'a')).toBe('特码01各100')
  expect([await acknowledged(entry), await entry.evaluate(({ told }) => told)]).toEqual([0, []])
  await page.locator('#source').fill('')
  // The order inside the array matters: sourceText runs the clock, and the receipt sent on
  // emptying is counted after it.
  expect([await sourceText(page, entry), await acknowledged(entry)]).toEqual(['', 1])
  // By now the receipt is there, so the same id is acknowledged a second time and its text stays
  // out.
  expect([await share(page, entry, '特码01各10', 'a'), await acknowledged(entry)]).toEqual(['', 2])
})

test('a text that is not booked is not replaced: the last one shared waits until the editor is empty', async ({
  page,
}) => {
  const entry = await open(page)
  await page.locator('#source').fill('特码09各10')
  // One place is kept for a waiting share, and each new one overwrites it, so 一 and 二 never reach
  // the editor. Each text gets an id of its own, or it would count as a repeat.
  for (const text of ['一', '二', '三'])
    expect(await share(page, entry, text, `${text.codePointAt(0)}`)).toBe('特码09各10')
  expect(await entry.evaluate(({ told }) => told)).toEqual([WAITS, WAITS, WAITS])
  await page.locator('#source').fill('')
  expect(await sourceText(page, entry)).toBe('三')
  // The editor was blurred when the draft was replaced, so the key goes nowhere.
  await page.keyboard.type('8') // for the text before
  expect(await sourceText(page, entry)).toBe('三')
})

test('a share without orders is only acknowledged', async ({ page }) => {
  const entry = await open(page)
  await page.locator('#source').fill('特码09各10')
  expect(await share(page, entry, ' \n', 'a')).toBe('特码09各10')
  // The cleaner leaves nothing of a sticker placeholder, so it is treated like the blank text
  // above: a receipt even though the editor is occupied, and no toast.
  expect(await share(page, entry, '[动画表情]', 'b')).toBe('特码09各10')
  expect([await acknowledged(entry), await entry.evaluate(({ told }) => told)]).toEqual([2, []])
})

test('a full queue is tried again', async ({ page }) => {
  const entry = await open(page)
  // Five commands of 100 ms fill the queue, so the write is refused and drainSharedText sets its
  // retry.
  await entry.evaluate(({ page }) => {
    const wait = () => new Promise((done) => setTimeout(done, 100))
    for (let command = 0; command < 5; command += 1) page.store.transact(wait)
  })
  expect(await share(page, entry, '特码01各10')).toBe('')
  // After the first 200 ms the editor is still empty; 600 ms more outlast the five commands and a
  // retry.
  await page.clock.runFor(600)
  expect(await sourceText(page, entry)).toBe('特码01各10')
})

test('a receipt that cannot be stored is told', async ({ page }) => {
  const entry = await open(page)
  // Storing a receipt for this id fails. That shows only after the clearing below, since the
  // receipt is not sent while the text stands in the editor.
  expect(await share(page, entry, '特码01各10', '?')).toBe('特码01各10')
  await page.locator('#entryClear').click()
  expect(await sourceText(page, entry)).toBe('')
  expect(await entry.evaluate(({ told }) => told)).toEqual(['分享回执未完成，下次打开时会再次收到'])
})
