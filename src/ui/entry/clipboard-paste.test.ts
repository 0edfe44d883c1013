/*
 * Checks when a copied text enters the editor by itself, when only the button brings it in, and
 * when it is kept out. Most tests set the clipboard, let the window gain focus and run the stopped
 * clock until both automatic attempts are over. What is kept out depends on three things: whether
 * pasting is allowed at that moment, whether the editor is empty, and which texts the device
 * remembers as already seen.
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

/** The user copies a text and comes back to the app. */
async function comeBackWith(page: Page, entry: JSHandle<EntryForTests>, text: string): Promise<string> {
  await entry.evaluate(({ clipboard }, text) => {
    clipboard.text = text
    dispatchEvent(new Event('focus'))
  }, text)
  // Covers both attempts, at 250 and at 900 ms; with less time a wrong second paste would go
  // unnoticed.
  await page.clock.runFor(900)
  return entry.evaluate(({ port }) => port.sourceText())
}

const press = async (page: Page, id: string) => {
  await page.locator(id).click()
  await page.clock.runFor(1)
}

test('a copied text comes in by itself, once, and never over another', async ({ page }) => {
  const entry = await open(page)
  expect(await comeBackWith(page, entry, '特码01各10')).toBe('特码01各10')
  expect(await comeBackWith(page, entry, '特码02各10')).toBe('特码01各10')
  // One text sent and one toast after four attempts: those that followed the first paste found the
  // editor filled.
  expect(await entry.evaluate(({ sent, told }) => [sent(), told])).toEqual([['特码01各10'], ['已粘贴剪贴板内容']])

  await press(page, '#entryClear')
  // The first text is refused straight after it was cleared, but it is welcome again further down,
  // once another one has come in between.
  expect(await comeBackWith(page, entry, '特码01各10')).toBe('')
  expect(await comeBackWith(page, entry, '特码02各10')).toBe('特码02各10')
  await press(page, '#entryClear')
  expect(await comeBackWith(page, entry, '特码01各10')).toBe('特码01各10') // copied anew, so it is another order
})

test('a text that was typed and cleared does not come back by itself', async ({ page }) => {
  const entry = await open(page)
  await page.locator('#source').focus()
  await page.keyboard.type('特码01各10')
  // Clearing notes what the editor held, which is how a text that was only typed becomes known.
  await press(page, '#entryClear')
  expect(await comeBackWith(page, entry, '特码01各10')).toBe('')
})

const pasteByHand = (page: Page, text: string) =>
  page.evaluate((copied) => {
    const clipboardData = new DataTransfer()
    clipboardData.setData('text/plain', copied)
    const event = new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true })
    document.getElementById('source')?.dispatchEvent(event)
  }, text)

test('a text that comes in while the user pastes it stands there once', async ({ page }) => {
  const entry = await open(page)
  await comeBackWith(page, entry, '特码01各10')
  await page.locator('#source').focus()
  // The user's own paste arrives after the automatic one has already put in the same text, and
  // must not add it again.
  await pasteByHand(page, '特码01各10')
  expect(await entry.evaluate(({ port }) => port.sourceText())).toBe('特码01各10')
})

test('a text that was pasted by hand does not come back by itself, whatever was typed behind it', async ({ page }) => {
  const entry = await open(page)
  await page.locator('#source').focus()
  // The pasted text ends in a line break that the clipboard text below lacks, and more is typed
  // behind it. What is cleared therefore differs from what was copied, so the paste itself has to
  // be remembered, whatever its line ending.
  await pasteByHand(page, '特码01各10\r\n')
  await page.keyboard.type('，02各5')
  await press(page, '#entryClear')
  expect(await comeBackWith(page, entry, '特码01各10')).toBe('')
})

test('a sheet that the app has copied does not come back as orders', async ({ page }) => {
  const entry = await open(page)
  // Written through the page's own clipboard, which is how the device learns of it. Setting the
  // text directly, as the other tests do, would look like a copy made elsewhere.
  await entry.evaluate(({ page }) => page.device.clipboard.writeText('30=30（共1条）'))
  expect(await comeBackWith(page, entry, '30=30（共1条）')).toBe('')
})

test('nothing is read while the app is hidden or the user does not want it', async ({ page }) => {
  const entry = await open(page)
  await entry.evaluate(({ device }) => {
    device.visible = false
  })
  expect(await comeBackWith(page, entry, '特码01各10')).toBe('')
  await entry.evaluate(({ device, page }) => {
    device.visible = true
    page.switches.autoPasteEnabled = false
  })
  expect(await comeBackWith(page, entry, '特码01各10')).toBe('')
  // An empty editor would not be enough: the permission has to be checked before the clipboard is
  // read at all.
  expect(await entry.evaluate(({ clipboard }) => clipboard.reads)).toBe(0)
})

test('what was done while the clipboard was read counts', async ({ page }) => {
  const entry = await open(page)
  const text = await entry.evaluate(async ({ port, clipboard }) => {
    clipboard.text = '特码01各10'
    // Not awaited yet, so the clear below happens while the read is under way. The editor is empty
    // afterwards and would accept the text; it is the raised epoch that makes the attempt give up.
    const pasting = port.pasteFromClipboard()
    document.getElementById('entryClear')?.click()
    await pasting
    return port.sourceText()
  })
  expect(text).toBe('')
})

test('粘贴 takes the text as it is, but not over another, and says when it can not', async ({ page }) => {
  const entry = await open(page)
  await press(page, '#entryPaste')
  await entry.evaluate(({ clipboard }) => {
    clipboard.text = '[动画表情]\n特码01各10\n'
  })
  await press(page, '#entryPaste')
  await press(page, '#entryPaste')
  // The first press finds nothing readable, the second puts the text in without a toast, and the
  // third meets a filled editor. The placeholder and the final line break stay, as nothing is
  // trimmed from what is put in.
  expect(await entry.evaluate(({ port, told }) => [port.sourceText(), ...told])).toEqual([
    '[动画表情]\n特码01各10\n',
    '读取失败，请长按输入区粘贴',
    '请先清空原文，避免覆盖未提交内容',
  ])
})
