import { type ChildProcess, spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { chromium, type Page } from 'playwright-core'
import { build } from 'vite'
import { expect, test, vi } from 'vitest'
import { CHROMIUM } from '../../src/ui/controls/chromium-for-tests'

/**
 * The whole app as its user has it: the built page in a Chromium, the built host, and books of their own. `start` opens
 * the page; called again, it ends page and host before and starts both anew on the same books. Whatever error the page
 * did not expect fails the test.
 */
export const journey = test
  .extend('folder', { scope: 'file' }, () => mkdtempSync(join(tmpdir(), 'journey-')))
  .extend('app', { scope: 'file' }, async ({ folder }, { onCleanup }): Promise<string> => {
    onCleanup(() => rmSync(folder, { recursive: true }))
    symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction') // the host looks for SQLite there
    vi.stubEnv('NODE_ENV', 'production') // as the user gets it, without the libraries' checks for developers
    await build({ logLevel: 'error', build: { outDir: join(folder, 'page') } })
    await build({ logLevel: 'error', build: { ssr: 'host/server.ts', outDir: join(folder, 'host') } })
    vi.unstubAllEnvs()
    return folder
  })
  .extend('start', async ({ app }, { onCleanup }): Promise<() => Promise<Page>> => {
    const browser = await chromium.launch({ executablePath: CHROMIUM ?? 'chromium' })
    const books = mkdtempSync(join(app, 'books-'))
    const errors: Error[] = []
    let host: ChildProcess | undefined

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
      vi.useRealTimers() // or the page's timers, which follow this clock, would stand still
      await end()
      host = spawn(process.execPath, [join(app, 'host/server.js')], {
        env: { ...process.env, PORT: '0', BOOKS_FOLDER: books },
        stdio: ['ignore', 'pipe', 'inherit'],
      })
      const origin = await originOf(host)
      const context = await browser.newContext({ viewport: { width: 390, height: 800 }, baseURL: origin })
      await context.grantPermissions(['clipboard-read', 'clipboard-write'])
      const page = await context.newPage()
      page.on('pageerror', (error) => errors.push(error))
      await page.clock.setFixedTime(noonToday())
      await page.goto('/')
      return page
    }
  })
  .skipIf(!CHROMIUM && !process.env.CI)

/** The host prints its address as soon as it listens. */
async function originOf(host: ChildProcess): Promise<string> {
  const ended = once(host, 'exit').then(([code]) => Promise.reject(new Error(`The host ended with ${code}`)))
  const [line] = await Promise.race([host.stdout ? once(host.stdout, 'data') : ended, ended])
  return /http:\S+/.exec(String(line))?.[0] ?? ''
}

/** The books change their day at 21:30, and a journey may not be under way by then. */
const noonToday = (): Date => {
  const day = new Date(Date.now() + 8 * 3_600_000).toISOString().slice(0, 10)
  return new Date(`${day}T12:00:00+08:00`)
}
