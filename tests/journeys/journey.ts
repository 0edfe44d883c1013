import { type ChildProcess, spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'
import { type BrowserContext, chromium, type Page } from 'playwright-core'
import { build } from 'vite'
import { expect, test, vi } from 'vitest'
import { CHROMIUM } from '../../src/ui/controls/chromium-for-tests'

const { CI, ...ENVIRONMENT } = process.env

vi.setConfig({ testTimeout: 240_000 }) // a few seconds, but not on a busy machine

/**
 * The whole app as its user has it: the built page in a Chromium, the built host, and books of their own. `start` opens
 * the page; called again, it ends page and host and starts both anew on the same books. An error that the page did not
 * catch, or that the host has logged, fails the test unless it is taken out of `errors`.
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
  .extend('errors', (): string[] => [])
  .extend('host', ({ app, errors }, { onCleanup }): Host => {
    const books = mkdtempSync(join(app, 'books-'))
    let running: ChildProcess | undefined
    let port = '0' // any; then the same again, for a page that stays open
    const end = async (signal?: NodeJS.Signals): Promise<unknown> => {
      const [code] = running?.kill(signal) ? await once(running, 'exit') : []
      return code
    }
    onCleanup(async () => void (await end()))
    return {
      database: join(books, 'books.sqlite'),
      end,
      async start() {
        await end()
        const host = startHost(app, books, port)
        running = host
        host.stderr.on('data', (text) => errors.push(String(text)))
        const origin = await originOf(host)
        port = new URL(origin).port
        return origin
      },
    }
  })
  .extend('start', async ({ host, errors }, { onCleanup }): Promise<(time?: string) => Promise<Page>> => {
    const browser = await chromium.launch({ executablePath: CHROMIUM ?? 'chromium' })
    const leave = async (): Promise<void> => {
      for (const context of browser.contexts()) {
        await context.unrouteAll({ behavior: 'ignoreErrors' }) // a request may be under way
        await context.close()
      }
    }
    onCleanup(async () => {
      await leave()
      await browser.close()
      expect(errors).toEqual([])
    })

    return async (time = NOON) => {
      await leave()
      const baseURL = await host.start()
      const viewport = { width: 390, height: 800 }
      const context = await browser.newContext({ viewport, baseURL, timezoneId: 'Asia/Shanghai' })
      context.on('weberror', (error) => errors.push(String(error.error())))
      await context.grantPermissions(['clipboard-read', 'clipboard-write'])
      await setClock(context, time)
      const page = await context.newPage()
      await page.goto('/')
      return page
    }
  })
  .skipIf(!CHROMIUM && !CI)

export interface Host {
  /** Where SQLite keeps the books. */
  readonly database: string
  /** Ends the host that runs, and answers with the address of a new one. */
  start(): Promise<string>
  /** Answers with the exit code, which a host has that closed its books. */
  end(signal?: NodeJS.Signals): Promise<unknown>
}

const startHost = (app: string, books: string, port: string) =>
  spawn(process.execPath, [join(app, 'host/server.js')], {
    env: { ...ENVIRONMENT, PORT: port, BOOKS_FOLDER: books },
    stdio: ['ignore', 'pipe', 'pipe'],
  })

/** The host prints its address as soon as it listens. */
async function originOf(host: ReturnType<typeof startHost>): Promise<string> {
  const ended = once(host, 'exit').then(([code]) => Promise.reject(new Error(`The host ended with ${code}`)))
  const [line] = await Promise.race([once(host.stdout, 'data'), ended])
  return /http:\S+/.exec(String(line))?.[0] ?? ''
}

/** At 21:30 the books begin a new day, without draws; no journey may run into that unawares. */
const NOON = '2026-06-15T12:00'

/** Sets the clock in Shanghai of all pages and workers, also of those to come. It stands until it is set again. */
export async function setClock(context: BrowserContext, time: string): Promise<void> {
  const timeMs = Date.parse(`${time}+08:00`)
  await context.addInitScript(standStill, timeMs)
  await context.route(WORKER_SCRIPT, async (route) => {
    const script = await route.fetch()
    await route.fulfill({ response: script, body: `(${standStill})(${timeMs});${await script.text()}` })
  })
  for (const page of context.pages()) {
    await page.evaluate(standStill, timeMs)
    for (const worker of page.workers()) await worker.evaluate(standStill, timeMs)
  }
}

export const WORKER_SCRIPT = '**/recognition-worker-*.js'

function standStill(timeMs: number): void {
  const RealDate = Object.getPrototypeOf(Date.prototype) === Object.prototype ? Date : Object.getPrototypeOf(Date)
  globalThis.Date = class extends RealDate {
    constructor(...parts: []) {
      super(...(parts.length ? parts : [timeMs]))
    }
    static now = (): number => timeMs
  } as DateConstructor
}
