import { execFileSync } from 'node:child_process'
import { appendFileSync, copyFileSync, mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test, vi } from 'vitest'
import { openKeyValueStore } from './key-value-store'
import { textChange } from './text-change'

const folder = mkdtempSync(join(tmpdir(), 'store-'))
afterAll(() => rmSync(folder, { recursive: true }))

const conflict = expect.objectContaining({ code: 'storage-conflict' })

test('a key changes only for whoever knows what it holds', () => {
  const path = join(folder, 'books.sqlite')
  const store = openKeyValueStore(path)
  const other = openKeyValueStore(path)
  store.set('a', '', null)
  expect(() => other.set('a', 'mine', null)).toThrow(conflict)
  other.set('a', "'; DROP TABLE entries; --\u0000\n👍", '')
  expect(() => store.set('a', 'mine', '')).toThrow(conflict)
  expect(() => store.set('b', 'mine', 'something')).toThrow(conflict)
  expect(() => store.remove('a', null)).toThrow(conflict)
  expect(() => store.remove('a', '')).toThrow(conflict)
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
  const next = store.change('a', version, textChange('鼠👍各10', '鼠👎各10'))
  expect(() => store.change('a', version, textChange('鼠', ''))).toThrow(conflict)
  store.change('a', next, textChange('鼠👎各10', '鼠👎各20'))
  expect(other.get('a')).toBe('鼠👎各20')

  const seen = store.read('a')?.version ?? ''
  other.set('a', '马', '鼠👎各20')
  expect(() => store.change('a', seen, textChange('鼠👎各20', ''))).toThrow(conflict)
  expect(store.get('a')).toBe('马')
  store.close()
  other.close()
})

test('a copy of the books holds all that was written, also while they are open', ({ onTestFinished }) => {
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  const [path, copy] = ['open', 'copy'].map((name) => join(folder, `${name}.sqlite`)) as [string, string]
  const store = openKeyValueStore(path)
  store.set('a', 'books', null)
  vi.runAllTimers()
  copyFileSync(path, copy)
  store.close()

  const copied = openKeyValueStore(copy)
  expect(copied.get('a')).toBe('books')
  copied.close()
})

/** A disk of its own, which only the user of a Linux machine who may do all can have. */
function smallDisk(): string | undefined {
  const disk = mkdtempSync(join(tmpdir(), 'disk-'))
  try {
    execFileSync('mount', ['-t', 'tmpfs', '-o', 'size=400k', 'tmpfs', disk], { stdio: 'ignore' })
    return disk
  } catch {
    rmSync(disk, { recursive: true })
    return undefined
  }
}

test('on a full disk the books open, can be read, and refuse what does not fit', ({ skip, onTestFinished }) => {
  const disk = smallDisk()
  if (!disk) return skip('no disk to fill')
  onTestFinished(() => {
    execFileSync('umount', [disk])
    rmSync(disk, { recursive: true })
  })
  const path = join(disk, 'books.sqlite')
  const before = openKeyValueStore(path)
  before.set('a', 'books', null)
  before.close()
  expect(() => {
    for (;;) appendFileSync(join(disk, 'other'), '.'.repeat(4096))
  }).toThrow('ENOSPC')

  const store = openKeyValueStore(path)
  expect(store.get('a')).toBe('books')
  expect(() => store.set('b', 'x'.repeat(50_000), null)).toThrow('full')
  const { version = '' } = store.read('a') ?? {}
  expect(() => store.change('a', version, textChange('books', 'x'.repeat(50_000)))).toThrow('full')
  expect(store.get('a')).toBe('books')
  store.close()
})
