/*
 * Drives the entry editor in Chromium and checks which texts are sent to be recognised, and when.
 * A test opens the entry with the clock stopped, edits by keyboard or dispatched events, and moves
 * the clock by hand before it reads the list of sent texts.
 */
import type { JSHandle, Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest, stopClock } from '../controls/chromium-for-tests'
import type { EntryForTests } from './entry-for-tests'

/**
 * Only a type: the value exists in the browser, so it can be used only inside functions that the
 * page evaluates.
 */
declare const tested: typeof import('./entry-for-tests')

const test = chromiumTest('src/ui/entry/entry-for-tests.ts')

async function open(page: Page): Promise<JSHandle<EntryForTests>> {
  await stopClock(page)
  const entry = await page.evaluateHandle(() => tested.openEntry())
  // Keyboard input goes to the focused element, and blur() fires its event only when the editor
  // had the focus.
  await page.locator('#source').focus()
  return entry
}

const sent = (entry: JSHandle<EntryForTests>) => entry.evaluate(({ sent }) => sent())

/**
 * Resolves to what dispatchEvent returns: false once a handler has called preventDefault, which
 * needs a cancelable event.
 */
const paste = (page: Page, text: string) =>
  page.locator('#source').evaluate((source, text) => {
    const clipboardData = new DataTransfer()
    clipboardData.setData('text/plain', text)
    return source.dispatchEvent(new ClipboardEvent('paste', { clipboardData, bubbles: true, cancelable: true }))
  }, text)

const compose = (page: Page, type: 'compositionstart' | 'compositionend') => page.locator('#source').dispatchEvent(type)

// Lengths on both sides of each limit in pauseMs: 11,999 still waits 160 ms, 12,000 already waits
// 300.
test.for([
  [11_999, 160],
  [12_000, 300],
  [29_999, 300],
  [30_000, 480],
] as const)('%i characters are read after a pause of %i ms', async ([length, pauseMs], { page }) => {
  const entry = await open(page)
  await paste(page, '1'.repeat(length))
  await page.clock.runFor(pauseMs - 1)
  expect(await sent(entry)).toEqual([])
  await page.clock.runFor(1)
  expect(await sent(entry)).toHaveLength(1)
})

test('each letter starts the pause anew, and who leaves the editor waits for none', async ({ page }) => {
  const entry = await open(page)
  await page.keyboard.type('特')
  await page.clock.runFor(159)
  // Together 318 ms pass, more than one pause of 160, but this letter clears the first timer 1 ms
  // before it is due.
  await page.keyboard.type('码')
  await page.clock.runFor(159)
  expect(await sent(entry)).toEqual([])

  await page.locator('#source').blur()
  await page.locator('#source').focus()
  // The text has not changed since the first blur, so it must not be sent a second time.
  await page.locator('#source').blur()
  await page.clock.runFor(1000)
  expect(await sent(entry)).toEqual(['特码'])
})

test('half a word is not read, and the text before it no longer counts', async ({ page }) => {
  const entry = await open(page)
  await page.keyboard.type('特')
  // A waiting or running recognition is told to be out of date by this number, so starting a
  // composition has to raise it.
  const before = await entry.evaluate(({ port }) => port.sourceRevision())
  await compose(page, 'compositionstart')
  expect(await entry.evaluate(({ port }) => port.sourceRevision())).toBeGreaterThan(before)
  await page.keyboard.type('ma')
  await page.clock.runFor(1000)
  expect(await sent(entry)).toEqual([])

  await compose(page, 'compositionend')
  await page.clock.runFor(160)
  expect(await sent(entry)).toEqual(['特ma'])
})

test('pasted and typed lines end in one sign, and stickers stay out', async ({ page }) => {
  const entry = await open(page)
  expect(await paste(page, '特码01各10\r\n[动画表情]\r\n特码02各10\r\n')).toBe(false)
  // The line break arrives inside one insertion, which beforeinput takes over instead of the
  // browser.
  await page.keyboard.insertText('平特鼠各20\r\n平特牛各20')
  await page.clock.runFor(160)
  expect(await sent(entry)).toEqual(['特码01各10\n\n特码02各10平特鼠各20\n平特牛各20'])
  expect(await page.locator('#source *').count()).toBe(0)
})

test('leftovers that are deleted are tied to their message no more', async ({ page }) => {
  const entry = await open(page)
  const draft = () => entry.evaluate(({ page }) => page.state.draftContinuation ?? null)
  await entry.evaluate(({ page }) => {
    const draftContinuation = { retained: '甲：\n52各10' } as unknown as typeof page.state.draftContinuation
    page.adoptDraft({ draftContinuation: draftContinuation ?? null })
  })
  await page.keyboard.type('0')
  expect(await draft()).toEqual({ retained: '甲：\n52各10' })
  // Emptying the editor cuts the tie at once, without any pause, so the clock is not moved here.
  await page.keyboard.press('Backspace')
  expect(await draft()).toBeNull()
})
