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
  const count = (key: string): void => {
    writes.set(key, (writes.get(key) ?? 0) + 1)
    clearTimeout(pause)
    pause = setTimeout(settle, PAUSE_MS).unref()
  }
  let pause: NodeJS.Timeout | undefined
  const settle = (): void => {
    try {
      emptyLog(database)
    } catch (error) {
      console.error(error) // the log keeps what it holds, and nothing is lost
    }
  }
  const version = (key: string) => `${database.pragma('data_version', { simple: true })}.${writes.get(key) ?? 0}`

  return {
    get,
    read(key) {
      const before = version(key) // whoever writes between the two ends it
      const bytes = readBytes.get(key)
      return bytes && { version: before, bytes }
    },
    set(key, value, expected) {
      count(key)
      const { changes } = expected === null ? insert.run(key, value) : update.run(value, key, expected)
      if (!changes) throw conflict()
    },
    change: database.transaction((key: string, before: string, { head, tail, middle }: TextChange) => {
      const stored = readBytes.get(key)
      if (!stored || version(key) !== before) throw conflict()
      count(key)
      const parts = [stored.subarray(0, head), Buffer.from(middle), stored.subarray(stored.length - tail)]
      writeBytes.run(Buffer.concat(parts), key)
      return version(key)
    }).immediate,
    remove(key, expected) {
      count(key)
      const isDone = expected === null ? get(key) === null : remove.run(key, expected).changes > 0
      if (!isDone) throw conflict()
    },
    close() {
      clearTimeout(pause)
      database.close()
    },
  }
}

/** As soon as nobody writes for a moment: who copies the books while the app is open must not miss what is in the log. */
const PAUSE_MS = 1000

function emptyLog(database: Database.Database): void {
  try {
    database.pragma('wal_checkpoint(TRUNCATE)')
  } catch (error) {
    if (!isDiskFull(error)) throw error
  }
}

const conflict = (): HostRefusal => new HostRefusal('storage-conflict', '数据已变化，本次未覆盖保存')

function openBooks(path: string): Database.Database {
  const database = inWal(path)
  database.pragma('synchronous = FULL')
  database.exec('CREATE TABLE IF NOT EXISTS entries (key TEXT PRIMARY KEY, value TEXT NOT NULL)')
  if (database.pragma('quick_check(1)', { simple: true }) !== 'ok') {
    throw new Database.SqliteError('The books are damaged', 'SQLITE_CORRUPT')
  }
  emptyLog(database) // after a crash SQLite writes on behind its old log, which would grow from crash to crash
  return database
}

function inWal(path: string): Database.Database {
  const database = new Database(path)
  try {
    database.pragma('journal_mode = WAL')
    return database
  } catch (error) {
    database.close()
    if (!isDiskFull(error)) throw error
  }
  // There is no room for what several readers would share. Alone the books can still be read.
  const alone = new Database(path)
  alone.pragma('locking_mode = EXCLUSIVE')
  alone.pragma('journal_mode = WAL')
  return alone
}

const isDiskFull = (error: unknown): boolean =>
  error instanceof Database.SqliteError && /^SQLITE_(?:FULL|IOERR_SHM|IOERR_WRITE)/.test(error.code)
