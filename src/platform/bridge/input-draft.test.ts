/*
 * Covers the draft record that holds the entry text together with the receipts of shared texts.
 * Each test seeds the host's map, builds a draft over the real storage and queue, and compares the
 * stored JSON afterwards. The order under test is that a receipt is stored first and acknowledged
 * second, so a repeated delivery can be recognised.
 */
import { expect, test, vi } from 'vitest'
import { createHostCalls } from './host-calls'
import { hostForTests } from './host-for-tests'
import { HostRefusal } from './host-protocol'
import { createHostStorage } from './host-storage'
import { createInputDraft } from './input-draft'
import { createStorageQueue } from './storage-queue'

const RECORD = 'orvelle-android-native-input-v1'
/**
 * The draft's storage redirects this key to the text inside the record; the host's map can still
 * hold a plain text under it.
 */
const LEGACY_TEXT = 'orvelle-android-independent-source-v2'

function startDraft(stored: Record<string, unknown> = {}) {
  const host = hostForTests()
  for (const [key, value] of Object.entries(stored)) {
    // Strings go in unchanged, which allows a plain earlier text, or the JSON text `null` as a
    // broken record.
    host.stored.set(key, typeof value === 'string' ? value : JSON.stringify(value))
  }
  const calls = createHostCalls(host)
  const queue = createStorageQueue(calls)
  host.page = queue
  return {
    host,
    draft: createInputDraft(calls, createHostStorage(calls, queue)),
    record: () => host.stored.get(RECORD),
  }
}

test('a shared text that is delivered twice is new once, and acknowledged each time', async () => {
  const { host, draft, record } = startDraft({
    [RECORD]: { version: 1, text: '旧稿', receipts: ['a'], checkpoint: 'c' },
  })

  // Both calls start before either is stored. Updates run one after another, so the second already
  // finds receipt `b` and reports false.
  const both = [draft.commitSharedTextAsync('b', '特码 01各10'), draft.commitSharedTextAsync('b', '特码 01各10')]
  expect(await Promise.all(both)).toEqual([true, false])
  // A new receipt empties the text and drops the checkpoint.
  expect(record()).toBe('{"version":1,"text":"","receipts":["a","b"]}')
  expect(draft.commitSharedText('b', '')).toBe(false)
  expect(draft.commitSharedText('c', '')).toBe(true)
  expect(draft.hasSharedTextReceipt('c')).toBe(true)
  // Three commits of `b` and one of `c` make four, since known receipts are acknowledged too.
  expect(host.asked.filter((action) => action === 'share.ack')).toHaveLength(4)
})

test('a receipt that is not stored is not acknowledged, and the next one is not held up', async () => {
  const { host, draft } = startDraft()
  host.writeRefusal = new HostRefusal('write-failed', '磁盘已满')
  await expect(draft.commitSharedTextAsync('a', '')).rejects.toThrow('磁盘已满')
  // The draft in memory is replaced only after the write succeeds, so a refused receipt is not
  // remembered either.
  expect(draft.hasSharedTextReceipt('a')).toBe(false)
  expect(host.asked).not.toContain('share.ack')

  host.writeRefusal = undefined
  // The chain of updates swallows the earlier failure; otherwise this commit would be rejected
  // along with it.
  expect(await draft.commitSharedTextAsync('a', '')).toBe(true)
})

test('a refused acknowledgement changes nothing: the text comes again and is known', async () => {
  const { host, draft } = startDraft()
  const { invoke } = host
  vi.spyOn(host, 'invoke').mockImplementation((request) =>
    request.includes('share.ack') ? '{"ok":false}' : invoke(request),
  )
  expect(await draft.commitSharedTextAsync('a', '')).toBe(true)
  expect(await draft.commitSharedTextAsync('a', '')).toBe(false)
})

test('the last 64 receipts are kept', async () => {
  const receipts = Array.from({ length: 64 }, (_, index) => `share-${index}`)
  const { draft, record } = startDraft({ [RECORD]: { version: 1, text: '', receipts } })
  await draft.commitSharedTextAsync('share-64', '')
  // With 64 stored, one more makes 65, and the oldest, `share-0`, falls out.
  expect(JSON.parse(record() ?? '').receipts).toEqual([...receipts.slice(1), 'share-64'])
})

test.each(['', 'a b', 'a/b', 'a\n', 'x'.repeat(129)])('no receipt id: %j', async (id) => {
  const { host, draft } = startDraft()
  // The pattern is anchored because the synchronous message begins with the same words, and a
  // plain string would match both.
  await expect(draft.commitSharedTextAsync(id, '')).rejects.toThrow(/^分享回执无效$/)
  expect(() => draft.commitSharedText(id, '')).toThrow('分享回执无效，原稿未修改')
  // The id is checked before the record is read, so the host hears nothing.
  expect(host.asked).toEqual([])
})

test('the text of earlier versions moves into the record with the first save', async () => {
  const { host, draft, record } = startDraft({ [LEGACY_TEXT]: 'abc' })
  const { storage } = draft
  expect(storage.getItem(LEGACY_TEXT)).toBe('abc')
  expect(record()).toBeUndefined()

  await storage.setItemAsync(LEGACY_TEXT, 'abcd')
  expect(record()).toBe('{"version":1,"text":"abcd","receipts":[]}')
  storage.setItem(LEGACY_TEXT, 'abcde')
  expect(storage.getItem(LEGACY_TEXT)).toBe('abcde')
  storage.removeItem(LEGACY_TEXT)
  // Removing saves an empty text instead of deleting the record. If the record were gone, reading
  // would fall back to the old `abc`.
  expect(storage.getItem(LEGACY_TEXT)).toBe('')
  await expect(storage.compareAndSetItem(LEGACY_TEXT, '', 'x')).rejects.toThrow('录单草稿须使用原子回执接口')
  expect(host.stored.get(LEGACY_TEXT)).toBe('abc')
})

test('a save marker outlives a change of the text', () => {
  const { draft, record } = startDraft({ [RECORD]: { version: 1, text: '', receipts: [], checkpoint: 'c' } })
  draft.storage.setItem(LEGACY_TEXT, 'abc')
  // Changing the text copies the rest of the draft, so the checkpoint stays, unlike when a receipt
  // is added.
  expect(record()).toBe('{"version":1,"text":"abc","receipts":[],"checkpoint":"c"}')
})

const unreadable = '手机录单草稿结构无法读取，原数据已保留'

// The rows break one rule each: the version, 65 receipts where 64 are allowed, a space in a
// receipt, JSON that is no object, and a checkpoint that is null instead of absent.
test.each([
  [{ version: 2, text: '', receipts: [] }, unreadable],
  [{ version: 1, text: '', receipts: Array(65).fill('a') }, unreadable],
  [{ version: 1, text: '', receipts: ['a b'] }, unreadable],
  ['null', unreadable],
  [{ version: 1, text: '', receipts: [], checkpoint: null }, '手机草稿保存标记无效，原数据已保留'],
])('a record that cannot be read stays as it is: %j', async (stored, reason) => {
  const { draft, record } = startDraft({ [RECORD]: stored })
  const before = record()
  expect(() => draft.readInput()).toThrow(reason)
  // A failed read leaves no draft in memory, so the commit reads again and fails before it writes.
  await expect(draft.commitSharedTextAsync('a', '')).rejects.toThrow(reason)
  expect(record()).toBe(before)
})
