import { existsSync } from 'node:fs'
import { setImmediate } from 'node:timers/promises'
import Database from 'better-sqlite3'
import type { Page, Request } from 'playwright-core'
import { expect } from 'vitest'
import { PERSISTENCE } from '../../src/ledger/workspace/stored-workspace'
import { type Host, journey } from './journey'
import { hear, openScreen, paste, see, submit } from './user-steps'

const PEOPLE = Array.from({ length: 60 }, (_, index) => `客人${index + 1} 20:00\n新澳 特码 01.02.03各10`)

journey('a host that is killed in the middle of a save has the old books or the new ones', async ({ start, host }) => {
  let page = await start()
  await book(page, PEOPLE.join('\n\n'), 1800)

  // From the moment when the page sends its books to the one when only the answer is missing.
  const moments = [() => () => true, saveBegins, booksChange]
  for (const [index, watch] of moments.entries()) {
    const order = `新客${index + 1} 21:00\n老澳 特码 07各8`
    await paste(page, order)
    await see(page, '#entryTotal', '已识别合计：8元')
    const { before, after } = await killInSave(page, host, watch)
    const isAnswered = (await page.locator('#toast').textContent()) === '已提交1条原单'
    if (!isAnswered) {
      await hear(page, '保存结果待核实，请重新打开恢复已保存数据')
      await see(page, '#source', order)
    }

    page = await start()
    const stored = await storedText(page)
    expect(isAnswered ? [after] : [before, after]).toContain(stored)
    if (stored === before) await book(page, order, 8)
  }
  await openScreen(page, '订单')
  await see(page, '#selectionStatus', `共 ${PEOPLE.length + moments.length} 人`)
  expect(await page.locator('#declarantList').innerText()).not.toContain('共2笔')

  await page.close() // it may still be loading
  expect(await host.end('SIGHUP')).toBe(0) // a closed terminal ends the host as one that is told to
})

async function book(page: Page, text: string, total: number): Promise<void> {
  await paste(page, text)
  await see(page, '#entryTotal', `已识别合计：${total}元`)
  await submit(page)
  await see(page, '#source', '')
}

/** Tells of a host whether the moment has come since the watch began. */
type Watch = (host: Host) => () => boolean

/** The stored text, and what is to take its place. */
interface Save {
  readonly before: string
  readonly after: string
}

/** Submits, and kills the host as soon as the moment has come. */
async function killInSave(page: Page, host: Host, watch: Watch): Promise<Save> {
  const before = await storedText(page)
  const save = page.waitForRequest(isSave)
  await page.context().route('**/change', async (route) => {
    if (!isSave(route.request())) return route.continue()
    const hasCome = watch(host)
    void route.continue()
    while (!hasCome()) await setImmediate()
    await host.end('SIGKILL')
  })
  await submit(page)
  const { head, tail, middle } = (await save).postDataJSON()
  const bytes = Buffer.from(before)
  return { before, after: `${bytes.subarray(0, head)}${middle}${bytes.subarray(bytes.length - tail)}` }
}

/** Of the books, not of some setting. */
const isSave = (request: Request): boolean =>
  request.url().endsWith('/change') && request.postDataJSON().key === PERSISTENCE.storageKey

/** SQLite keeps the old books in a file beside them until the new ones are written. */
const saveBegins =
  ({ database }: Host) =>
  () =>
    existsSync(`${database}-journal`)

function booksChange({ database }: Host): () => boolean {
  const books = new Database(database, { readonly: true })
  const version = () => books.pragma('data_version', { simple: true })
  const before = version()
  return () => version() !== before && Boolean(books.close())
}

const storedText = (page: Page): Promise<string> =>
  page.evaluate((key) => {
    const reply = AndroidNativeHost?.invoke(JSON.stringify({ action: 'storage.get', key }))
    return JSON.parse(reply ?? '').value
  }, PERSISTENCE.storageKey)
