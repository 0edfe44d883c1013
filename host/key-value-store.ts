// Not built yet.

/** One SQLite table, compare and set. */
export interface KeyValueStore {
  get(key: string): string | null
  /** Raises a `HostRefusal` when the key holds something else than expected; null stands for nothing. */
  set(key: string, value: string, expected: string | null): void
  remove(key: string, expected: string | null): void
  close(): void
}

export function openKeyValueStore(path: string): KeyValueStore {
  return { get: () => null, set: () => {}, remove: () => {}, close: () => {} }
}
