import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { chromium, type Page } from 'playwright-core'
import { build } from 'vite'
import { expect, test, vi } from 'vitest'
import { CHROMIUM } from '../../src/ui/controls/chromium-for-tests'

const { CI, ...ENVIRONMENT } = process.env

vi.setConfig({ testTimeout: 120_000 }) // a few seconds, but not on a busy machine

/**
 * The whole app as its user has it: the built page in a Chromium, the built host, and books of their own. `start` opens
 * the page; called again, it ends page and host and starts both anew on the same books. An error that the page did not
 * catch fails the test.
 */
export const journey = test
  .extend('folder', { scope: 'file' }, () => mkdtempSync(join(tmpdir(), 'journey-')))
  .extend('app', { scope: 'file' }, async ({ folder }, { onCleanup }): Promise<string> => {
    onCleanup(() => rmSync(folder, { recursive: true }))
    symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction') // the host looks for SQLite there
    vi.stubEnv('NODE_ENV', 'production') // or the libraries would bring their checks for developers
    await build({ logLevel: 'error', build: { outDir: join(folder, 'page') } })
    await build({ logLevel: 'error', build: { ssr: 'host/server.ts', outDir: join(folder, 'host') } })
    vi.unstubAllEnvs()
    return folder
  })
  .extend('start', async ({ app }, { onCleanup }): Promise<() => Promise<Page>> => {
    const browser = await chromium.launch({ executablePath: CHROMIUM ?? 'chromium' })
    const books = mkdtempSync(join(app, 'books-'))
    const errors: Error[] = []
    let host: ReturnType<typeof startHost> | undefined

    const end = async (): Promise<void> => {
      for (const context of browser.contexts()) await context.close()
      if (host?.kill()) await once(host, 'exit')
    }
    onCleanup(async () => {
      await end()
      await browser.close()
      expect(errors).toEqual([])
    })

    return async () => {
      await end()
      host = startHost(app, books)
      const context = await browser.newContext({ viewport: { width: 390, height: 800 }, baseURL: await originOf(host) })
      await context.grantPermissions(['clipboard-read', 'clipboard-write'])
      const page = await context.newPage()
      page.on('pageerror', (error) => errors.push(error))
      await page.addInitScript(stayAtNoon)
      await page.goto('/')
      return page
    }
  })
  .skipIf(!CHROMIUM && !CI)

const startHost = (app: string, books: string) =>
  spawn(process.execPath, [join(app, 'host/server.js')], {
    env: { ...ENVIRONMENT, PORT: '0', BOOKS_FOLDER: books },
    stdio: ['ignore', 'pipe', 'inherit'],
  })

/** The host prints its address as soon as it listens. */
async function originOf(host: ReturnType<typeof startHost>): Promise<string> {
  const ended = once(host, 'exit').then(([code]) => Promise.reject(new Error(`The host ended with ${code}`)))
  const [line] = await Promise.race([once(host.stdout, 'data'), ended])
  return /http:\S+/.exec(String(line))?.[0] ?? ''
}

/** At 21:30 the books begin a new day, without draws; no journey may run into that. */
function stayAtNoon(): void {
  const [dayMs, noonMs] = [86_400_000, 4 * 3_600_000] // by the clock of Shanghai, 8 hours ahead
  const noon = Math.floor((Date.now() + 2 * noonMs) / dayMs) * dayMs + noonMs
  Date.now = () => noon
}
