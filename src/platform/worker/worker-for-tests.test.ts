/*
 * Checks that the threadless worker behaves like a real one in its timing and its end, by noting
 * in one list what its listeners hear.
 */
import { expect, test, vi } from 'vitest'
import type { IntakeWorkerReply } from './intake-protocol'
import { workerForTests } from './worker-for-tests'

const reply = (id: number) => ({ id, computeMs: 0 }) as IntakeWorkerReply

test('answers later, one reply a packet, until it is ended', async () => {
  const worker = workerForTests(({ id }) => reply(id))
  const heard = vi.fn()
  worker.addEventListener('message', ({ data }: MessageEvent) => heard(data.id))
  worker.addEventListener('error', ({ message }) => heard(message))

  worker.postMessage({ id: 1, text: '' })
  expect(heard).not.toHaveBeenCalled()
  // The answer was queued as a microtask before this await, so it has been delivered when the test
  // goes on.
  await Promise.resolve()
  worker.silent = true
  worker.postMessage({ id: 2, text: '' })
  await Promise.resolve()
  worker.reply(reply(2))
  worker.crash('gone')
  worker.terminate()
  // `send` drops events once the worker is terminated, so 3 is missing below.
  worker.reply(reply(3))

  expect(heard.mock.calls.flat()).toEqual([1, 2, 'gone'])
})
