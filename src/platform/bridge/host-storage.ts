import { type HostCalls, isRefusal } from './host-calls'
import type { StorageQueue } from './storage-queue'

/** Compare and set, key by key. A browser's own storage has only the first three members. */
export interface KeyValueStorage {
  getItem(key: string): string | null
  setItem(key: string, value: string): void
  removeItem(key: string): void
  getItemAsync?(key: string): Promise<string | null>
  setItemAsync?(key: string, value: string): Promise<void>
  compareAndSetItem?(key: string, expected: string | null, value: string): Promise<void>
}

export type HostStorage = Required<KeyValueStorage>

/** Nothing is overwritten that this page has not seen: the host compares before it writes. */
export function createHostStorage(calls: HostCalls, queue: StorageQueue): HostStorage {
  const isQueued = calls.host.requestStorage !== undefined
  /** What the page last read or wrote under a key; null where there was nothing. */
  const lastSeen = new Map<string, string | null>()

  function getItem(key: string): string | null {
    try {
      return see(key, calls.readText(key))
    } catch (error) {
      // Whoever goes on without what is stored would soon write over it.
      calls.stopBecauseOf(error)
      throw error
    }
  }

  function setItem(key: string, value: string): void {
    calls.ask('storage.set', { key, value, expected: expectedNow(key) })
    lastSeen.set(key, value)
  }

  function removeItem(key: string): void {
    calls.ask('storage.remove', { key, expected: expectedNow(key) })
    lastSeen.set(key, null)
  }

  async function getItemAsync(key: string): Promise<string | null> {
    if (!isQueued) return getItem(key)
    return see(key, await queue.send({ action: 'storage.get', key }))
  }

  async function setItemAsync(key: string, value: string): Promise<void> {
    if (!isQueued) return setItem(key, value)
    const seen = lastSeen.get(key)
    const expected = seen === undefined ? await getItemAsync(key) : seen
    try {
      await compareAndSetItem(key, expected, value)
    } catch (error) {
      const isStored = isRefusal(error, 'storage-result-unknown') && (await getItemAsync(key)) === value
      if (!isStored) throw error
    }
  }

  async function compareAndSetItem(key: string, expected: string | null, value: string): Promise<void> {
    if (!isStoredValue(expected) || typeof value !== 'string') throw new Error('Android存储快照无效')
    if (isQueued) await queue.send({ action: 'storage.set', key, value, expected })
    else calls.ask('storage.set', { key, value, expected })
    lastSeen.set(key, value)
  }

  function see(key: string, answer: unknown): string | null {
    if (!isStoredValue(answer)) throw new Error('Android存储返回无效数据')
    lastSeen.set(key, answer)
    return answer
  }

  function expectedNow(key: string): string | null {
    const seen = lastSeen.get(key)
    return seen === undefined ? getItem(key) : seen
  }

  // Like a browser's own storage, it makes texts of what it is given.
  return {
    getItem: (key) => getItem(String(key)),
    setItem: (key, value) => setItem(String(key), String(value)),
    removeItem: (key) => removeItem(String(key)),
    getItemAsync: (key) => getItemAsync(String(key)),
    setItemAsync: (key, value) => setItemAsync(String(key), String(value)),
    compareAndSetItem: (key, expected, value) => compareAndSetItem(String(key), expected, value),
  }
}

const isStoredValue = (value: unknown): value is string | null => value === null || typeof value === 'string'
