/*
 * Runs the source editor in a real browser, since caret, undo history and focus events come from
 * there. openEditor builds a bare editable element and a global screen with just the fields the
 * functions read, draws the first text with markSource and focuses it. The tests then type, paste
 * and redraw, and compare the plain text. The page title serves as a flag that a blur reached the
 * listeners.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'
import type { LocatedRange } from './entry-state'

declare const tested: typeof import('./source-editor')

/** The editor in the browser. */
declare const screen: { source: HTMLElement; composing: boolean; locatedRange: LocatedRange | undefined }

const test = chromiumTest('src/ui/entry/source-editor.ts')

async function openEditor(page: Page, text = ''): Promise<void> {
  await page.evaluate((text) => {
    const source = document.createElement('div')
    source.id = 'source'
    source.contentEditable = 'plaintext-only'
    document.getElementById('app')?.prepend(source)
    // The functions run in the page, so the screen has to live there as a global for later
    // evaluate calls to change it.
    Object.assign(globalThis, { screen: { source, composing: false, locatedRange: undefined } })
    tested.markSource(screen, text)
    // Cleared before the listener is added, so a title of 离开 can only come from a later blur.
    document.title = ''
    source.addEventListener('blur', () => {
      document.title = '离开'
    })
  }, text)
  await page.locator('#source').focus()
}

const insert = (page: Page, text: string) => page.evaluate((text) => tested.insertPlainSourceText(screen, text), text)

const text = (page: Page) => page.locator('#source').evaluate((source) => source.textContent)

test('lines go in as they are, in one piece that can be undone', async ({ page }) => {
  await openEditor(page)
  // Both \r\n and a lone \r become \n, and the markup is escaped, so <b> and &amp; stay letters
  // and no element appears in the editor.
  expect(await insert(page, '甲<b>\r\n 01  "各"10&amp;\r')).toBe(true)
  await page.keyboard.type('z')
  expect(await text(page)).toBe('甲<b>\n 01  "各"10&amp;\nz')
  expect(await page.locator('#source *').count()).toBe(0)

  // The first undo takes back the z, the second the whole insertion.
  await page.keyboard.press('Control+Z')
  await page.keyboard.press('Control+Z')
  expect(await text(page)).toBe('')
})

// A break is added only on a side where the line goes on. At the end the text above ends in 0, so
// one goes before 乙; at the start 甲 follows, so one goes behind. ArrowLeft puts the caret between
// the 1 and the 0 of the amount, where 特码: is no sender and the text goes in unbroken.
test.for([
  ['Control+End', '乙 20:12\n02各10', '甲 20:11\n01各10\n乙 20:12\n02各10'],
  ['Control+Home', '乙:\n02各10', '乙:\n02各10\n甲 20:11\n01各10'],
  ['Control+End', '，02各10\n03各10', '甲 20:11\n01各10，02各10\n03各10'],
  ['Control+End', '小美: 06各10', '甲 20:11\n01各10\n小美: 06各10'],
  ['Control+Home', '小美: 06各10', '小美: 06各10\n甲 20:11\n01各10'],
  ['ArrowLeft', '特码: 06各1', '甲 20:11\n01各1特码: 06各10'],
  // A sign, a play or a word such as 数 before the colon is no sender.
  ['Control+End', '各：10', '甲 20:11\n01各10各：10'],
  ['Control+End', '马：50，狗：60', '甲 20:11\n01各10马：50，狗：60'],
  ['Control+End', '数：10', '甲 20:11\n01各10数：10'],
] as const)('%s: a chat with a head stands on lines of its own: %j', async ([key, pasted, after], { page }) => {
  await openEditor(page, '甲 20:11\n01各10')
  await page.keyboard.press('Control+End')
  await page.keyboard.press(key)
  await insert(page, pasted)
  expect(await text(page)).toBe(after)
})

test('nothing goes into half a word, or in where the caret is not', async ({ page }) => {
  await openEditor(page, '一')
  await page.evaluate(() => {
    // Stands for an input method in the middle of a word, when an insertion must be refused.
    screen.composing = true
  })
  expect(await insert(page, '二')).toBe(false)
  await page.evaluate(() => {
    screen.composing = false
    // Without a selection in the source there is no place to insert at, so insertionOf gives
    // undefined.
    getSelection()?.removeAllRanges()
  })
  expect(await insert(page, '二')).toBe(false)
  expect(await text(page)).toBe('一')
})

test('a mark leaves text, caret and focus alone, and goes when the text is edited', async ({ page }) => {
  await openEditor(page, '特码01各10\n平特鼠各20\n')
  await page.keyboard.press('Control+End')
  await page.evaluate(() => {
    // The first line has 7 characters, so the mark begins at its line break. The end of 99 lies
    // beyond the text and is cut to its length; the extra closing break stays outside the mark.
    screen.locatedRange = { start: 7, end: 99, label: 'order' }
    tested.markSource(screen, '特码01各10\n平特鼠各20\n')
  })
  expect(await page.locator('.mark-located').textContent()).toBe('\n平特鼠各20\n')
  // Redrawing takes the editor out of the page for a moment, yet no blur may reach its listeners.
  expect(await page.title()).toBe('')

  // The span stays and loses just its class and title, so the caret is not disturbed and z lands
  // at the end.
  await page.evaluate(() => tested.forgetLocatedRange(screen))
  await page.keyboard.type('z')
  expect([await text(page), await page.locator('.mark-located').count()]).toEqual(['特码01各10\n平特鼠各20\nz', 0])
})

test('what was typed before the text was drawn anew does not come in a second time', async ({ page }) => {
  await openEditor(page)
  await insert(page, '特码01各10')
  await page.keyboard.type('0')
  await page.evaluate(() => {
    screen.locatedRange = { start: 0, end: 2, label: 'order' }
    tested.markSource(screen, '特码01各100')
  })
  // The history would hold the insertion and the typed 0. Redrawing puts in new nodes and takes
  // the element out and in again, so neither undo nor redo finds anything to do.
  for (const key of ['Control+Z', 'Control+Z', 'Control+Shift+Z', 'Control+Shift+Z']) await page.keyboard.press(key)
  expect(await text(page)).toBe('特码01各100')
})

test('an editor that was left stays left, and one that shows the text already keeps its history', async ({ page }) => {
  await openEditor(page)
  await page.keyboard.type('特码01')
  await page.keyboard.press('Enter')
  await page.keyboard.type('各10')
  await page.evaluate(() => {
    screen.source.blur()
    // Typing may leave several pieces of text, but joined they equal the text to draw. markSource
    // returns without writing, which keeps the history for the undo below and does not bring the
    // focus back.
    tested.markSource(screen, '特码01\n各10')
  })
  expect(await page.evaluate(() => document.activeElement === screen.source)).toBe(false)
  await page.locator('#source').focus()
  await page.keyboard.press('Control+Z')
  expect(await text(page)).not.toContain('各10')
})
