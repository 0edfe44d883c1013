import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { chromium, type Page } from 'playwright-core'
import { build } from 'vite'
import { test } from 'vitest'

/**
 * Tests of a file in a real Chromium: page.html with its styles, but instead of the app only this file is started, and
 * what it exports is the global `tested`. Without a Chromium they are skipped, but never where CI is set.
 */
export const chromiumTest = (file: string) =>
  test
    .extend('script', { scope: 'file' }, () => pageScript(file))
    .extend('tab', { scope: 'file' }, async ({ script }, { onCleanup }): Promise<Page> => {
      const browser = await chromium.launch({ executablePath: CHROMIUM ?? 'chromium' })
      onCleanup(() => browser.close())
      const tab = await browser.newPage({ viewport: { width: 390, height: 700 } })
      await tab.route('**/*', (route) => {
        const { pathname } = new URL(route.request().url())
        const isStart = pathname === '/src/ui/start-page.ts'
        return route.fulfill(isStart ? { contentType: 'text/javascript', body: script } : { path: pathname.slice(1) })
      })
      return tab
    })
    .extend('page', async ({ tab }): Promise<Page> => {
      await tab.goto('http://page.test/page.html')
      await tab.evaluate(() => sessionStorage.clear()) // a page keeps its text for the next one
      return tab
    })
    .skipIf(!CHROMIUM && !CI)

/** From now on only the test moves the clock of the page. */
export async function stopClock(page: Page, time: number | Date = 0): Promise<void> {
  await page.clock.install({ time })
  await page.clock.pauseAt(Number(time) + 10_000)
}

const { PATH = '', CI } = process.env
/** Where Chromium is, if it is there. */
export const CHROMIUM = PATH.split(delimiter)
  .map((folder) => join(folder, 'chromium'))
  .find(existsSync)

async function pageScript(file: string): Promise<string> {
  const built = await build({
    configFile: false,
    logLevel: 'error',
    build: { write: false, minify: false, lib: { entry: file, name: 'tested', formats: ['iife'] } },
  })
  const code = [built].flat().flatMap((result) => ('output' in result ? [result.output[0].code] : []))
  return `${code.join('')}
    globalThis.tested = tested
    document.querySelector('.preview-shell').hidden = false`
}
