/*
 * Checks how a host's refusal becomes an error, and what may still be asked once the app has
 * stopped.
 */
import { expect, test } from 'vitest'
import { createHostCalls } from './host-calls'
import { hostForTests } from './host-for-tests'

/**
 * Empty or absent code and reason become undefined in errorOf, so HostRefusal falls back to these.
 * A reply of {} has no ok and counts as refused.
 */
const unavailable = { code: 'native-service-failed', message: 'Android系统服务不可用，原数据未改动' }

test.each([
  [
    { ok: false, code: 'write-failed', reason: '磁盘已满' },
    { code: 'write-failed', message: '磁盘已满' },
  ],
  [{ ok: false, code: '', reason: '' }, unavailable],
  [{}, unavailable],
])('the host answers %j', (reply, refusal) => {
  const calls = createHostCalls({ ...hostForTests(), invoke: () => JSON.stringify(reply) })
  expect(() => calls.ask('clipboard.read', {})).toThrow(expect.objectContaining(refusal))
})

test('after the first reason to stop, the host only hears that the page is ready', () => {
  const host = hostForTests()
  const calls = createHostCalls(host)
  calls.stopBecauseOf(new Error('first'))
  // The first reason stays, since a later one is mostly a consequence.
  calls.stopBecauseOf(new Error('second'))

  expect(() => calls.ask('storage.get', { key: 'book' })).toThrow('first')
  calls.ask('ready', {})
  expect(host.asked).toEqual(['ready'])
})
