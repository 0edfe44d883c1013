/*
 * Loads the page anew with a text in the editor, then with an emptied one, and checks what the
 * editor holds afterwards.
 */
import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./entry-for-tests')

const test = chromiumTest('src/ui/entry/entry-for-tests.ts')

test('a text outlives a reload, but not another one that comes after it was cleared', async ({ page }) => {
  const text = () => page.evaluate(async () => (await tested.openEntry()).port.sourceText())
  await text()
  await page.locator('#source').fill('特码01各10\n特码02各20')
  await page.reload()
  expect(await text()).toBe('特码01各10\n特码02各20')
  // The empty text must replace the earlier one, or the next reload would bring that back.
  await page.locator('#source').fill('')
  await page.reload()
  expect(await text()).toBe('')
})
