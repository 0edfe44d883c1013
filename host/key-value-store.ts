import Database from 'better-sqlite3'
import { HostRefusal } from '../src/platform/bridge/host-protocol'
import type { TextChange } from './text-change'

/** One SQLite table, compare and set. */
export interface KeyValueStore {
  get(key: string): string | null
  /** The bytes of a text, with a version that ends with the next write, whoever writes. */
  read(key: string): { readonly version: string; readonly bytes: Buffer } | undefined
  /** Raises a `HostRefusal` when the key holds something else than expected; null stands for nothing. */
  set(key: string, value: string, expected: string | null): void
  /** Writes a text of which only the middle is new, if that version still holds. Answers with the next one. */
  change(key: string, version: string, change: TextChange): string
  remove(key: string, expected: string | null): void
  close(): void
}

export function openKeyValueStore(path: string): KeyValueStore {
  const database = openBooks(path)
  const read = database.prepare<[string], string>('SELECT value FROM entries WHERE key = ?').pluck()
  const insert = database.prepare('INSERT INTO entries (key, value) VALUES (?, ?) ON CONFLICT DO NOTHING')
  const update = database.prepare('UPDATE entries SET value = ? WHERE key = ? AND value = ?')
  const remove = database.prepare('DELETE FROM entries WHERE key = ? AND value = ?')
  const readBytes = database.prepare<[string], Buffer>('SELECT CAST(value AS BLOB) FROM entries WHERE key = ?').pluck()
  const writeBytes = database.prepare('UPDATE entries SET value = CAST(? AS TEXT) WHERE key = ?')
  const get = (key: string): string | null => read.get(key) ?? null

  // SQLite tells when somebody else has written; what this host writes it counts itself.
  const writes = new Map<string, number>()
  const count = (key: string) => writes.set(key, (writes.get(key) ?? 0) + 1)
  const version = (key: string) => `${database.pragma('data_version', { simple: true })}.${writes.get(key) ?? 0}`

  return {
    get,
    read(key) {
      const before = version(key) // whoever writes between the two ends it
      const bytes = readBytes.get(key)
      return bytes && { version: before, bytes }
    },
    set: writing((key, value, expected) => {
      count(key)
      const { changes } = expected === null ? insert.run(key, value) : update.run(value, key, expected)
      if (!changes) throw conflict()
    }),
    change: writing(
      database.transaction((key: string, before: string, { head, tail, middle }: TextChange) => {
        const stored = readBytes.get(key)
        if (!stored || version(key) !== before) throw conflict()
        count(key)
        const parts = [stored.subarray(0, head), Buffer.from(middle), stored.subarray(stored.length - tail)]
        writeBytes.run(Buffer.concat(parts), key)
        return version(key)
      }).immediate,
    ),
    remove: writing((key, expected) => {
      count(key)
      const isDone = expected === null ? get(key) === null : remove.run(key, expected).changes > 0
      if (!isDone) throw conflict()
    }),
    close: () => void database.close(),
  }
}

const conflict = (): HostRefusal => new HostRefusal('storage-conflict', '数据已变化，本次未覆盖保存')

/** Whoever moves the books away while they are open has to hear what helps. */
function writing<Given extends unknown[], Answer>(write: (...given: Given) => Answer): (...given: Given) => Answer {
  return (...given) => {
    try {
      return write(...given)
    } catch (error) {
      if (!isSqlite(error, 'SQLITE_READONLY_DBMOVED')) throw error
      throw new HostRefusal('page-outdated', '数据文件已被移动或替换，本次未保存；请重新启动本机服务后刷新页面')
    }
  }
}

function openBooks(path: string): Database.Database {
  const database = new Database(path)
  withoutLog(database)
  database.pragma('synchronous = EXTRA')
  database.exec('CREATE TABLE IF NOT EXISTS entries (key TEXT PRIMARY KEY, value TEXT NOT NULL)')
  if (database.pragma('quick_check(1)', { simple: true }) !== 'ok') {
    throw new Database.SqliteError('The books are damaged', 'SQLITE_CORRUPT')
  }
  return database
}

/**
 * With a log beside the books SQLite would not see that they were moved away or replaced, and a copy would lack what
 * stands in the log. Older books have one.
 */
function withoutLog(database: Database.Database): void {
  database.pragma('locking_mode = EXCLUSIVE') // or a full disk would have no room for what the readers of a log share
  try {
    database.pragma('journal_mode = DELETE')
    database.pragma('locking_mode = NORMAL')
  } catch (error) {
    // The books can still be read, and lose their log when there is room again.
    if (!isSqlite(error, 'SQLITE_FULL')) throw error
  }
}

const isSqlite = (error: unknown, code: string): boolean => error instanceof Database.SqliteError && error.code === code
