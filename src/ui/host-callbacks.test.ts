/*
 * Checks which ports the visibility callback calls, and in what order, when the page is shown and
 * when it is hidden.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { connectEngine } from '../ledger/engine-access/engine'
import { engineForTests } from '../ledger/engine-access/engine-for-tests'
import { hostCallbacks } from './host-callbacks'
import { pageForTests } from './shell/page-for-tests'

beforeAll(() => connectEngine(engineForTests()))
afterAll(() => {
  connectEngine(undefined)
  vi.unstubAllGlobals()
})

test('a page that is hidden waits for no draws', async () => {
  const page = await pageForTests()
  const { onVisibility } = hostCallbacks(page)
  onVisibility?.(true)
  // splice(0) also empties the record, so the next check sees only what hiding the page adds.
  expect(page.told.splice(0)).toEqual(['entry.scheduleClipboardPaste', 'draws.syncVisibility'])
  onVisibility?.(false)
  expect(page.told).toContain('draws.abortRefresh')
})
