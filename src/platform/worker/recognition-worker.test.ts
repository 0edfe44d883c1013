/*
 * Runs the worker's module in the test's own thread, with a plain object standing in for `self`,
 * and holds the mocked engine load open until two packets have been handed over. The stub and the
 * mock must be ready before the import, since the module reads `self` and begins to load as soon
 * as it is evaluated.
 */
import { expect, test, vi } from 'vitest'
import { connectEngine } from '../../ledger/engine-access/engine'
import { engineForTests, orderForTests } from '../../ledger/engine-access/engine-for-tests'
import { createState } from '../../ledger/workspace/workspace-state'

const loadEngine = vi.hoisted(() => vi.fn())
vi.mock('../../ledger/engine-access/load-engine', () => ({ loadEngine }))

test('the engine gets the zodiac table of the page, and packets that arrive while it loads are answered', async () => {
  const worker = { name: '{"马":[1]}', postMessage: vi.fn(), onmessage: (_: object) => {} }
  vi.stubGlobal('self', worker)
  loadEngine.mockImplementation(async () => {
    await vi.waitUntil(() => arrived)
    connectEngine(engineForTests({ 特码01各10: { orders: [orderForTests()] } }))
  })
  let arrived = false
  // This resolves while the engine is still loading. If the module awaited the load at top level,
  // `arrived` would never be set and both would wait for each other.
  await import('./recognition-worker')
  worker.onmessage({ data: { id: 1, text: '特码01各10', state: createState() } })
  worker.onmessage({ data: { id: 2, text: '', state: createState() } })
  arrived = true
  await vi.waitFor(() => expect(worker.postMessage).toHaveBeenCalledTimes(2), 10_000)

  expect(loadEngine).toHaveBeenCalledWith('{"马":[1]}')
  const answers = worker.postMessage.mock.calls.map(([{ id, result }]) => [id, result.view.orders.length])
  expect(answers).toEqual([
    [1, 1],
    [2, 0],
  ])
})
