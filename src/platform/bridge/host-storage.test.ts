/*
 * Runs the page's storage against the in-memory host, with the call layer and the queue between
 * them. The storage remembers what it last saw under a key and sends that as the expected value,
 * so the tests change the host's map, its refusals and its silence to see when a write goes
 * through. Fake timers are undone after each test.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { createHostCalls } from './host-calls'
import { type HostForTests, hostForTests } from './host-for-tests'
import { HostRefusal } from './host-protocol'
import { createHostStorage } from './host-storage'
import { createStorageQueue } from './storage-queue'

afterEach(() => {
  vi.useRealTimers()
})

function startStorage(host: HostForTests = hostForTests()) {
  const calls = createHostCalls(host)
  const queue = createStorageQueue(calls)
  // The host sends its later answers to `page`, so without this line no queued request would get
  // one.
  host.page = queue
  return { host, calls, storage: createHostStorage(calls, queue) }
}

const conflict = expect.objectContaining({ code: 'storage-conflict' })

test('a write needs no reading where the page knows what is stored', async () => {
  const { host, storage } = startStorage()
  host.stored.set('book', 'old')

  await storage.setItemAsync('book', 'second')
  storage.setItem('book', 'third')
  await storage.setItemAsync('book', 'fourth')
  storage.removeItem('book')
  storage.setItem('book', 'fifth')

  expect(host.stored.get('book')).toBe('fifth')
  // Only the first write has to read. After that each success updates what was last seen, and a
  // removal is remembered as null, which counts as known, so `fifth` needs no second get.
  expect(host.asked.map((action) => action.replace('storage.', ''))).toEqual('get set set set remove set'.split(' '))
})

test('what someone else has written is never overwritten', async () => {
  const { host, storage } = startStorage()
  storage.setItem('book', 'mine')
  host.stored.set('book', 'theirs')

  await expect(storage.setItemAsync('book', 'next')).rejects.toEqual(conflict)
  expect(() => storage.setItem('book', 'next')).toThrow(conflict)
  expect(() => storage.removeItem('book')).toThrow(conflict)
  await expect(storage.compareAndSetItem('book', null, 'next')).rejects.toEqual(conflict)
  expect(host.stored.get('book')).toBe('theirs')

  // The refused writes left `mine` as the last seen value. Naming `theirs` succeeds and makes
  // `next` the known value, which lets the plain write after it pass.
  await storage.compareAndSetItem('book', 'theirs', 'next')
  storage.setItem('book', 'last')
  expect(host.stored.get('book')).toBe('last')
})

test.each([
  { stored: true, refusal: undefined },
  { stored: false, refusal: new HostRefusal() },
])('a write without an answer is looked up: stored $stored', async ({ stored, refusal }) => {
  vi.useFakeTimers()
  const { host, storage } = startStorage()
  // Reading first makes the key known as empty, so the write below goes out without a get that the
  // silent host would leave unanswered.
  storage.getItem('book')
  host.silent = true
  host.writeRefusal = refusal
  const outcome = storage.setItemAsync('book', 'new').then(
    () => true,
    ({ code }) => code,
  )

  await vi.advanceTimersByTimeAsync(14_999)
  // The write's own answer is already lost. Speaking again one millisecond before the wait ends at
  // 15,000 lets the follow-up read be answered: finding `new` resolves the write, finding null
  // keeps the error.
  host.silent = false
  await vi.advanceTimersByTimeAsync(1)
  expect(await outcome).toBe(stored || 'storage-result-unknown')
})

test('a page that cannot read its data stops before it writes', () => {
  const { calls, host, storage } = startStorage({ ...hostForTests(), invoke: () => '{"ok":true,"value":7}' })
  expect(() => storage.getItem('book')).toThrow('Android存储返回无效数据')
  expect(calls.failureReason).toBe('Android存储返回无效数据')

  const invoke = vi.spyOn(host, 'invoke')
  expect(() => storage.setItem('book', 'new')).toThrow('Android存储返回无效数据')
  expect(invoke).not.toHaveBeenCalled()
})

test('a snapshot that is no text is refused before the host hears of it', async () => {
  const { host, storage } = startStorage()
  // @ts-expect-error
  await expect(storage.compareAndSetItem('book', 7, 'new')).rejects.toThrow('Android存储快照无效')
  expect(host.asked).toEqual([])
})

test('a host without later answers is asked at once', async () => {
  // Whether to queue is decided once, when the storage is created, so the method has to be gone
  // before `startStorage` runs.
  const { requestStorage, ...host } = hostForTests()
  const { storage } = startStorage(host)
  host.page = {}

  await storage.setItemAsync('book', 'first')
  await storage.compareAndSetItem('book', 'first', 'second')
  expect(await storage.getItemAsync('book')).toBe('second')
  await expect(storage.compareAndSetItem('book', 'first', 'third')).rejects.toEqual(conflict)
})
