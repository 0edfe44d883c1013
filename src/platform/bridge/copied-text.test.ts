/*
 * Follows the marks of copied and edited texts through storage, as a page would find them after a
 * restart.
 */
import { expect, test } from 'vitest'
import { rememberCopies } from './copied-text'

test('only what the clipboard held last is known, also after a restart, and no text is stored', async () => {
  const stored = new Map<string, string>()
  const storage = {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => void stored.set(key, value),
    removeItem: () => {},
  }
  const start = () => rememberCopies({ readText: async () => '', writeText: async () => {} }, storage)
  // A new instance answers here, so the result comes from storage and not from the memory of the
  // one that noted the texts.
  const known = (...texts: readonly string[]) => texts.map(start().hasCopied)
  const { noteCopied, noteEdited, clipboard } = start()

  noteCopied('平特马100')
  noteEdited('平特马100，02各10')
  expect(known('平特马100\r\n', '平特马100，02各10')).toEqual([true, true])
  // A copy replaces both marks, while an edit had kept the first and set the second.
  noteCopied('03各10')
  expect(known('平特马100', '平特马100，02各10', '03各10')).toEqual([false, false, true])
  await clipboard.writeText('水钱:1')
  expect(known('03各10', '水钱:1')).toEqual([false, true])
  expect([...stored.values()].join()).not.toContain('水钱')
})
