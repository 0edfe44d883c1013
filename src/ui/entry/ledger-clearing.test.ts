/*
 * Plays the clearing of the ledger through in a browser page, from the first button to what is
 * shown and stored afterwards. `open` books the given orders, types a text and already opens the
 * dialog; a test then changes something, confirms or cancels, and compares the `outcome`. Shown
 * and stored orders are compared apart, since a refused or failed clearing can leave them
 * different.
 */
import type { JSHandle, Page } from 'playwright-core'
import { expect } from 'vitest'
import { bookedOrderForTests } from '../../ledger/engine-access/engine-for-tests'
import type { Ledger } from '../../ledger/records/workspace-records'
import { declarantForTests } from '../../ledger/workspace/books-for-tests'
import { chromiumTest, stopClock } from '../controls/chromium-for-tests'
import type { EntryForTests } from './entry-for-tests'

declare const tested: typeof import('./entry-for-tests')

const test = chromiumTest('src/ui/entry/entry-for-tests.ts')

const ledgerOf = (...ids: readonly string[]): Ledger => ({
  contractVersion: 'android-ledger-facts.v1',
  orders: ids.map((id) => bookedOrderForTests({ id })),
  submissionSources: [],
})

const PERSON = declarantForTests('甲')

/**
 * Returns with the question already asked, so whatever a test changes afterwards happens between
 * the preview and the confirmation.
 */
async function open(page: Page, ledger: Ledger): Promise<JSHandle<EntryForTests>> {
  await stopClock(page)
  const entry = await page.evaluateHandle((members) => tested.openEntry({}, members), { ledger, declarants: [PERSON] })
  await page.locator('#source').fill('特码01各10')
  await page.locator('#clearLedger').click()
  return entry
}

async function confirm(page: Page): Promise<void> {
  await page.locator('#confirmClearLedger').click()
  // Moves the page's clock on by 100 ms, so that timers due by then have fired before the outcome
  // is read.
  await page.clock.runFor(100)
}

const outcome = (entry: JSHandle<EntryForTests>) =>
  entry.evaluate(({ page, stored, told }) => ({
    shown: page.state.ledger.orders.map(({ id }) => id),
    stored: stored().ledger.orders.map(({ id }) => id),
    toast: told.at(-1),
    isOpen: page.section('clearLedgerModal').classList.contains('show'),
  }))

test('all orders go, people and the text in the editor stay, and the text is read anew', async ({ page }) => {
  const entry = await open(page, ledgerOf('a', 'b'))
  expect(await page.locator('#clearLedgerCopy').textContent()).toBe(
    '将删除全部 2 笔账单及相关兑奖记录，删除后无法恢复。',
  )
  // The text typed in `open` may have been sent already, so only what follows this count proves
  // that it was read again.
  const before = await entry.evaluate(({ sent }) => sent().length)
  await confirm(page)
  expect(await outcome(entry)).toEqual({ shown: [], stored: [], toast: '已清空全部账单，共 2 笔', isOpen: false })
  expect(await entry.evaluate(({ page, port }) => [port.sourceText(), page.state.declarants.length])).toEqual([
    '特码01各10',
    1,
  ])
  expect(await entry.evaluate(({ sent }, before) => sent().slice(before), before)).toContain('特码01各10')
  expect(await entry.evaluate(({ told }) => told)).toEqual([
    'detail closes',
    'statistics forgets',
    '已清空全部账单，共 2 笔',
  ])
})

test('who cancels, or has nothing to clear, changes nothing', async ({ page }) => {
  const entry = await open(page, ledgerOf('a'))
  await page.locator('#cancelClearLedger').click()
  expect(await outcome(entry)).toEqual({ shown: ['a'], stored: ['a'], toast: undefined, isOpen: false })

  // Swaps in an empty ledger and keeps the rest of the state; the preview then finds no records,
  // and the dialog stays closed.
  await entry.evaluate(({ page }, ledger) => page.adoptDomain({ ...page.state, ledger }), ledgerOf())
  await page.locator('#clearLedger').click()
  expect(await outcome(entry)).toMatchObject({ toast: '暂无可清空的账单', isOpen: false })
})

test('an order booked since the question was asked is not cleared with the others', async ({ page }) => {
  const entry = await open(page, ledgerOf('a'))
  // Changes only the state of the page, not the storage, which is why `b` is expected among the
  // shown orders but not among the stored ones.
  await entry.evaluate(({ page }, ledger) => page.adoptDomain({ ...page.state, ledger }), ledgerOf('a', 'b'))
  await confirm(page)
  expect(await outcome(entry)).toEqual({
    ...{ shown: ['a', 'b'], stored: ['a'] },
    ...{ toast: '账单已变化，请重新确认清空范围', isOpen: false },
  })
})

test('when someone else has written, the page shows what is stored', async ({ page }) => {
  const entry = await open(page, ledgerOf('a'))
  // Changes only the storage. The page still holds `a`, so its plan is accepted and it is the save
  // that fails, after which `c` has to appear.
  await entry.evaluate(({ overwrite }, ledger) => overwrite({ ledger }), ledgerOf('a', 'c'))
  await confirm(page)
  expect(await outcome(entry)).toEqual({
    ...{ shown: ['a', 'c'], stored: ['a', 'c'] },
    ...{ toast: '数据已变化，本次未覆盖保存', isOpen: false },
  })
})
