import { expect } from 'vitest'
import { chromiumTest } from '../controls/chromium-for-tests'

declare const tested: typeof import('./entry-for-tests')

const test = chromiumTest('src/ui/entry/entry-for-tests.ts')

test('a text outlives a reload that the app asks for, or a page that can save nothing any more', async ({ page }) => {
  const open = () => page.evaluateHandle(() => tested.openEntry())
  const text = async () => (await open()).evaluate(({ port }) => port.sourceText())
  const entry = await open()
  await page.locator('#source').fill('特码01各10\n特码02各20')
  const reloaded = page.waitForEvent('load')
  await entry.evaluate(({ port }) => port.reloadPage())
  await reloaded
  expect(await text()).toBe('特码01各10\n特码02各20')
  await page.reload()
  expect(await text()).toBe('')

  const blocked = await open()
  await page.locator('#source').fill('特码03各10')
  await blocked.evaluate(({ page }) => page.store.close())
  await page.reload()
  expect(await text()).toBe('特码03各10')
})
