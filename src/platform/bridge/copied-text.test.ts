import { expect, test } from 'vitest'
import { knownTexts } from './copied-text'

test('the latest texts are known after a restart, and none is stored', () => {
  const stored = new Map<string, string>()
  const storage = {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => void stored.set(key, value),
    removeItem: () => {},
  }
  const texts = knownTexts(storage, 'texts', 2)
  for (const text of ['01各10', '02各10', '01各10', '03各10']) texts.add(text)
  expect(['01各10', '02各10', '03各10'].map(knownTexts(storage, 'texts', 2).has)).toEqual([true, false, true])
  expect(stored.get('texts')).not.toContain('各')
})
