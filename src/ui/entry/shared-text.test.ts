import type { JSHandle, Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest, stopClock } from '../controls/chromium-for-tests'
import type { EntryForTests } from './entry-for-tests'

declare const tested: typeof import('./entry-for-tests')

const test = chromiumTest('src/ui/entry/entry-for-tests.ts')

async function open(page: Page): Promise<JSHandle<EntryForTests>> {
  await stopClock(page)
  const entry = await page.evaluateHandle(() => tested.openEntry())
  await page.locator('#source').fill('旧')
  return entry
}

async function share(page: Page, entry: JSHandle<EntryForTests>, text: string, id?: string): Promise<string> {
  await entry.evaluate(({ port }, [text = '', id]) => port.acceptSharedText(text, id), [text, id])
  await page.clock.runFor(1)
  return entry.evaluate(({ port }) => port.sourceText())
}

const acknowledged = (entry: JSHandle<EntryForTests>) =>
  entry.evaluate(({ host }) => host.asked.filter((action) => action === 'share.ack').length)

test('a text that is delivered again is only acknowledged', async ({ page }) => {
  const entry = await open(page)
  await page.evaluate(() => {
    document.getElementById('entry')?.classList.remove('active')
    document.getElementById('declarantDetail')?.classList.add('show')
  })
  expect(await share(page, entry, '特码01各10', 'a')).toBe('特码01各10')
  expect(await page.locator('#source').isVisible()).toBe(true)
  expect(await page.locator('#declarantDetail').isVisible()).toBe(false)
  expect(await entry.evaluate(({ sent }) => sent())).toContain('特码01各10')

  await page.locator('#source').fill('特码01各100')
  expect(await share(page, entry, '特码01各10', 'a')).toBe('特码01各100')
  expect(await acknowledged(entry)).toBe(2)
})

test('a share of nothing changes nothing, one of stickers empties the editor', async ({ page }) => {
  const entry = await open(page)
  expect(await share(page, entry, ' \n', 'a')).toBe('旧')
  expect(await share(page, entry, '[动画表情]', 'b')).toBe('')
  expect(await acknowledged(entry)).toBe(2)
})

test('during a submission shares wait, and only the last one arrives', async ({ page }) => {
  const entry = await open(page)
  await page.evaluate(() => {
    const submit = document.getElementById('submitMain')
    submit?.click()
    submit?.click()
  })
  for (const text of ['一', '二', '三'])
    expect(await share(page, entry, text, text.codePointAt(0)?.toString())).toBe('旧')
  await page.clock.runFor(100)
  expect(await entry.evaluate(({ port }) => port.sourceText())).toBe('三')
  expect(await acknowledged(entry)).toBe(1)
})

test('a full queue is tried again', async ({ page }) => {
  const entry = await open(page)
  await entry.evaluate(({ page }) => {
    const wait = () => new Promise((done) => setTimeout(done, 50))
    for (let command = 0; command < 5; command += 1) page.store.transact(wait)
  })
  expect(await share(page, entry, '特码01各10')).toBe('旧')
  await page.clock.runFor(400)
  expect(await entry.evaluate(({ port }) => port.sourceText())).toBe('特码01各10')
})

test('a receipt that cannot be stored is told, and the text stays', async ({ page }) => {
  const entry = await open(page)
  expect(await share(page, entry, '特码01各10', '?')).toBe('特码01各10')
  expect(await entry.evaluate(({ told }) => told)).toEqual(['分享内容已留在当前页面，回执未完成，请核对后再操作'])
})
