/*
 * Runs the key-value store on real SQLite files, often with two stores open on one file, as two
 * hosts would have. It covers compare and set, the versions of long texts, books that are moved or
 * replaced while open, and a full disk. Refusals are checked by their code, and the text is read
 * again afterwards where it must have stayed.
 */
import { execFileSync } from 'node:child_process'
import { appendFileSync, copyFileSync, mkdtempSync, renameSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import Database from 'better-sqlite3'
import { afterAll, expect, test } from 'vitest'
import { openKeyValueStore } from './key-value-store'
import { textChange } from './text-change'

const folder = mkdtempSync(join(tmpdir(), 'store-'))
afterAll(() => rmSync(folder, { recursive: true }))

const conflict = expect.objectContaining({ code: 'storage-conflict' })

test('a key changes only for whoever knows what it holds', () => {
  const path = join(folder, 'books.sqlite')
  const store = openKeyValueStore(path)
  const other = openKeyValueStore(path)
  // An empty text is a value like others: null as expectation now fails, while '' matches.
  store.set('a', '', null)
  expect(() => other.set('a', 'mine', null)).toThrow(conflict)
  // Quotes, a NUL, a line break and an emoji must come back unchanged, since values are bound and
  // not written into the SQL.
  other.set('a', "'; DROP TABLE entries; --\u0000\n👍", '')
  expect(() => store.set('a', 'mine', '')).toThrow(conflict)
  expect(() => store.set('b', 'mine', 'something')).toThrow(conflict)
  expect(() => store.remove('a', null)).toThrow(conflict)
  expect(() => store.remove('a', '')).toThrow(conflict)
  // Expecting nothing where nothing is counts as done, although no row is deleted.
  store.remove('b', null)
  store.close()
  other.close()

  const later = openKeyValueStore(path)
  expect([later.get('a'), later.get('b')]).toEqual(["'; DROP TABLE entries; --\u0000\n👍", null])
  later.remove('a', later.get('a'))
  expect(later.get('a')).toBeNull()
  later.close()
})

test('a long text changes only for whoever knows its version', () => {
  const path = join(folder, 'long.sqlite')
  const store = openKeyValueStore(path)
  const other = openKeyValueStore(path)
  expect(store.read('a')).toBeUndefined()
  store.set('a', '鼠👍各10', null)
  const { version = '' } = store.read('a') ?? {}
  // The two emoji differ just in the second half of their surrogate pair. The store joins UTF-8
  // bytes, so the change must replace the whole character: of 12 bytes the first 3 and the last 5
  // stay, and 4 are new.
  const next = store.change('a', version, textChange('鼠👍各10', '鼠👎各10'))
  // The first change has used up this version, and the refusal comes before the change itself is
  // looked at.
  expect(() => store.change('a', version, textChange('鼠', ''))).toThrow(conflict)
  store.change('a', next, textChange('鼠👎各10', '鼠👎各20'))
  expect(other.get('a')).toBe('鼠👎各20')

  const seen = store.read('a')?.version ?? ''
  // This write goes through the other connection, so the store's own count does not move; SQLite's
  // `data_version` is what ends `seen`.
  other.set('a', '马', '鼠👎各20')
  expect(() => store.change('a', seen, textChange('鼠👎各20', ''))).toThrow(conflict)
  expect(store.get('a')).toBe('马')
  store.close()
  other.close()
})

// A backup is a copy of the one file, also while the books are open; it may be put back too early.
test.each([
  ['moved away', renameSync, 'page-outdated'],
  ['replaced', (path: string, _: string, backup: string) => renameSync(backup, path), 'page-outdated'],
  ['written over', (path: string, _: string, backup: string) => copyFileSync(backup, path), 'storage-conflict'],
])('nothing is saved into books that were %s', (name, touch, code) => {
  const path = join(folder, `${name}.sqlite`)
  const [away, backup] = [`${path}.away`, `${path}.backup`]
  const store = openKeyValueStore(path)
  store.set('a', 'old', null)
  // Taken while the store is open. The books keep no log beside them, so this one file already
  // holds "old".
  copyFileSync(path, backup)
  store.set('a', 'new', 'old')
  const { version = '' } = store.read('a') ?? {}

  // A rename puts another file, or none, at the path, which SQLite notices. Writing over keeps the
  // file and changes what it holds, so there the comparison fails instead.
  touch(path, away, backup)
  expect(() => store.change('a', version, textChange('new', 'next'))).toThrow(expect.objectContaining({ code }))
  expect(() => store.set('a', 'next', 'new')).toThrow(expect.objectContaining({ code }))
  store.close()

  // After "moved away" the path is empty, and opening it would create new books.
  const books = openKeyValueStore(touch === renameSync ? away : path)
  expect(books.get('a')).toBe(touch === renameSync ? 'new' : 'old')
  books.close()
})

/** A disk of its own, which only the user of a Linux machine who may do all can have. */
function smallDisk(): string | undefined {
  const disk = mkdtempSync(join(tmpdir(), 'disk-'))
  try {
    // Mounting needs root; where it fails, the caller gets undefined and skips the test.
    execFileSync('mount', ['-t', 'tmpfs', '-o', 'size=400k', 'tmpfs', disk], { stdio: 'ignore' })
    return disk
  } catch {
    rmSync(disk, { recursive: true })
    return undefined
  }
}

// Older books kept a log beside them, which takes room also where nothing is written.
test.for(['DELETE', 'WAL'])(
  'on a full disk books in %s open, can be read, and refuse what does not fit',
  (mode, test) => {
    const { skip, onTestFinished } = test
    const disk = smallDisk()
    if (!disk) return skip('no disk to fill')
    onTestFinished(() => {
      // The disk has to be unmounted first, as a mount point cannot be removed.
      execFileSync('umount', [disk])
      rmSync(disk, { recursive: true })
    })
    const path = join(disk, 'books.sqlite')
    const before = openKeyValueStore(path)
    before.set('a', 'books', null)
    before.close()
    const older = new Database(path)
    // WAL mode is recorded in the file itself, so the store meets it again when it opens the
    // books.
    older.pragma(`journal_mode = ${mode}`)
    older.close()
    expect(() => {
      // Ends by the error alone: 400k has room for at most 100 blocks of 4096 bytes, and the books
      // already take some.
      for (;;) appendFileSync(join(disk, 'other'), '.'.repeat(4096))
    }).toThrow('ENOSPC')

    const store = openKeyValueStore(path)
    expect(store.get('a')).toBe('books')
    expect(() => store.set('b', 'x'.repeat(50_000), null)).toThrow('full')
    const { version = '' } = store.read('a') ?? {}
    expect(() => store.change('a', version, textChange('books', 'x'.repeat(50_000)))).toThrow('full')
    // Neither failed write may leave a part behind; the earlier text still stands.
    expect(store.get('a')).toBe('books')
    store.close()
  },
)
