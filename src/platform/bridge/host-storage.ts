// Not built yet.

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
