/*
 * Checks the order, the retries and the answer limit of the storage queue under fake timers, so
 * time passes only when a test moves it. startQueue joins a queue to a fake host, watches
 * requestStorage and makes the queue host.page, through which answers return. The last two tests
 * leave the queue out and compare the stepwise encoding with plain JSON.stringify.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createHostCalls } from './host-calls'
import { hostForTests } from './host-for-tests'
import { createStorageQueue, type StorageRequest, storageRequestBytes } from './storage-queue'

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

function startQueue() {
  const host = hostForTests()
  // The spy still calls through to the fake host until a test gives it another implementation.
  const sent = vi.spyOn(host, 'requestStorage')
  const queue = createStorageQueue(createHostCalls(host))
  host.page = queue
  const read = (key: string) => queue.send({ action: 'storage.get', key })
  return { host, queue, sent, read }
}

const full = { code: 'storage-queue-full', message: '保存任务队列已满' }
const unknown = { code: 'storage-result-unknown', message: '保存结果待核实' }

test('the host has one request at a time', async () => {
  const { host, sent, read } = startQueue()
  host.delayMs = 100
  const answers = Promise.all([read('first'), read('second')])

  // One millisecond before the first answer, the second request must not have gone out.
  await vi.advanceTimersByTimeAsync(99)
  expect(sent.mock.calls).toEqual([['store-1', '{"action":"storage.get","key":"first"}']])
  await vi.advanceTimersByTimeAsync(1)
  expect(sent.mock.calls[1]).toEqual(['store-2', '{"action":"storage.get","key":"second"}'])
  await vi.advanceTimersByTimeAsync(100)
  expect(await answers).toEqual([null, null])
})

// The sixth request is refused at 0 ms and tries again at 50 and at 150 ms. If the first answer
// comes at 149 ms, a place is free by then; at 151 ms the queue is still full, and the third
// refusal is final.
test.each([
  { delayMs: 149, sixth: 'finds a place at the last attempt' },
  { delayMs: 151, sixth: 'is refused' },
])('five requests, each taking $delayMs ms: the sixth $sixth', async ({ delayMs, sixth }) => {
  const { host, sent, read } = startQueue()
  host.delayMs = delayMs
  const outcomes = Promise.allSettled([1, 2, 3, 4, 5, 6].map((key) => read(`${key}`)))

  await vi.runAllTimersAsync()
  const refused = (await outcomes).flatMap((outcome) => (outcome.status === 'rejected' ? [outcome.reason] : []))
  expect(refused).toEqual(sixth === 'is refused' ? [expect.objectContaining(full)] : [])
  // A request refused by the page's own queue never reaches the host.
  expect(sent).toHaveBeenCalledTimes(6 - refused.length)
})

test('a host that is full is asked the same twice more; any other refusal holds at once', async () => {
  const { host, queue, sent } = startQueue()
  const refuseWith = (code: string) => {
    // Answers while requestStorage is still running, so the request must already be waiting under
    // its id when it is sent.
    sent.mockImplementation((id) => host.page.receiveStorage?.({ id, ok: false, code }))
    // The expectation is attached before the timers run, so the rejection finds a handler.
    const outcome = expect(
      queue.send({ action: 'storage.set', key: 'book', value: 'new', expected: 'old' }),
    ).rejects.toMatchObject({ code })
    return Promise.all([outcome, vi.runAllTimersAsync()])
  }

  await refuseWith('storage-queue-full')
  expect(sent.mock.calls.map(([, request]) => request)).toEqual(
    Array(3).fill('{"action":"storage.set","key":"book","value":"new","expected":"old"}'),
  )
  await refuseWith('storage-conflict')
  // Three calls from the full queue and a single one from the conflict.
  expect(sent).toHaveBeenCalledTimes(4)
})

test('no answer in 15 seconds: the queue moves on, and a late answer is nobody else’s', async () => {
  const { host, queue, read } = startQueue()
  host.stored.set('second', 'its own text')
  host.silent = true
  const first = expect(read('first')).rejects.toMatchObject(unknown)
  const second = read('second')

  await vi.advanceTimersByTimeAsync(14_999)
  // Has to be set before the limit is reached, since the second request goes out as soon as the
  // first has failed.
  host.silent = false
  host.delayMs = 10
  await vi.advanceTimersByTimeAsync(1)
  await first
  // Comes while store-2 is waiting; its id matches no open request, so it must not settle the
  // second read.
  queue.receiveStorage({ id: 'store-1', ok: true, value: 'late' })
  await vi.advanceTimersByTimeAsync(10)
  expect(await second).toBe('its own text')
})

test('a host that cannot be reached fails the request, not those behind it', async () => {
  const { sent, read } = startQueue()
  sent.mockImplementationOnce(() => {
    throw new Error('unreachable')
  })
  const first = expect(read('first')).rejects.toThrow('unreachable')
  expect(await read('second')).toBeNull()
  await first
})

// Two whole workspaces are encoded with a breath between them; the host must not see the difference.
test.each([
  { value: 40_000, expected: 30_000, breaths: 1 },
  { value: 65_536, expected: null, breaths: 0 },
])('%j', async ({ value, expected, breaths }) => {
  // Quotes and line breaks have to be escaped, so a slip in joining the encoded parts would show.
  const request: StorageRequest = {
    action: 'storage.set',
    key: '"book"',
    value: '"'.repeat(value),
    expected: expected === null ? null : '\n'.repeat(expected),
  }
  const text = storageRequestBytes(request)
  // 40,000 and 30,000 letters make 70,000, above the 65,536 of one step, so a pause is waiting.
  // 65,536 with nothing expected just fits and sets no timer.
  expect(vi.getTimerCount()).toBe(breaths)
  vi.runAllTimers()
  expect(await text).toBe(JSON.stringify(request))
})

test('what one save has written the next one expects, letter for letter', async () => {
  const [first, second] = ['"', '\n'].map((letter) => letter.repeat(70_000))
  // The second save expects what the first wrote and can use its encoding again. The third expects
  // a text that was not the last one written, so it must be encoded afresh.
  for (const [value = '', expected = null] of [[first], [second, first], [first, first]]) {
    const request: StorageRequest = { action: 'storage.set', key: 'book', value, expected }
    const text = storageRequestBytes(request)
    // The pause hangs on a fake timer; without this the encoding would never finish.
    vi.runAllTimers()
    expect(await text).toBe(JSON.stringify(request))
  }
})
