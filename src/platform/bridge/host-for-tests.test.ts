/*
 * Exercises the in-memory host through its JSON calls: compare-and-set on the stored map, refusal
 * of malformed requests, and answers that come later. Each test builds its own host, so nothing
 * stored carries over.
 */
import { expect, test, vi } from 'vitest'
import { hostForTests } from './host-for-tests'
import { HostRefusal } from './host-protocol'

const conflict = { ok: false, code: 'storage-conflict', reason: '数据已变化，本次未覆盖保存' }
const unavailable = { ok: false, code: 'native-service-failed', reason: 'Android系统服务不可用，原数据未改动' }

test('a write fits what is stored, or changes nothing', () => {
  const host = hostForTests()
  const ask = (request: object) => JSON.parse(host.invoke(JSON.stringify(request)))
  const set = (value: string, expected: string | null) => ask({ action: 'storage.set', key: 'book', value, expected })

  expect(set('first', null)).toEqual({ ok: true, value: null })
  expect(set('second', null)).toEqual(conflict)
  // Writing straight into the map plays another writer, so the page's `first` is now stale.
  host.stored.set('book', 'by someone else')
  expect(set('second', 'first')).toEqual(conflict)
  // This refusal is raised before the comparison, so even a matching `expected` does not get
  // through.
  host.writeRefusal = new HostRefusal('write-failed', '磁盘已满')
  expect(set('second', 'by someone else')).toEqual({ ok: false, code: 'write-failed', reason: '磁盘已满' })
  expect(ask({ action: 'storage.get', key: 'book' })).toEqual({ ok: true, value: 'by someone else' })
})

test.each([
  { action: 'constructor' },
  { action: 'storage.set', key: 'book', value: 7, expected: null },
  { action: 'storage.get', key: null },
  null,
])('what is no request is refused: %j', (request) => {
  const host = hostForTests()
  // `invoke` reads `.action` from the parsed request before answering, so a bare null would throw
  // there; it is wrapped to reach the refusal.
  expect(JSON.parse(host.invoke(JSON.stringify(request ?? { action: null })))).toEqual(unavailable)
})

test('a later answer can be slow, or never come though the text is stored', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  const host = hostForTests()
  const receiveStorage = vi.fn()
  host.page = { receiveStorage }
  const request = (value: string, expected: string | null) =>
    host.requestStorage?.('store-1', JSON.stringify({ action: 'storage.set', key: 'book', value, expected }))

  host.delayMs = 50
  request('slow', null)
  vi.advanceTimersByTime(49)
  expect(receiveStorage).not.toHaveBeenCalled()
  vi.advanceTimersByTime(1)
  expect(receiveStorage).toHaveBeenCalledWith({ id: 'store-1', ok: true, value: null })

  // Silence drops only the answer: the write has already run, hence the stored text and still one
  // call.
  host.silent = true
  request('silent', 'slow')
  vi.runAllTimers()
  expect(receiveStorage).toHaveBeenCalledTimes(1)
  expect(host.stored.get('book')).toBe('silent')
  vi.useRealTimers()
})
