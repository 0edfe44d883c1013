import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test } from 'vitest'
import { openKeyValueStore } from './key-value-store'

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
