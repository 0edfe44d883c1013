import { expect, test } from 'vitest'
import { declarantForTests } from '../workspace/books-for-tests'
import { registeredSenderKeys } from './sender-keys'

const declarant = (id: string, ...nicknames: string[]) => declarantForTests(nicknames[0] ?? '', { id, nicknames })

test('a name tells who sends when it is written like one and belongs to one person', () => {
  const declarants = [
    declarant('1', '小明', 'Ａ１　哥', 'A1 哥', '__proto__'),
    declarant('2', '小红', '老王', '\u200B ', '小\n红', '坏\uD800', '长'.repeat(129)),
    declarant('3', '老王', '🐎'.repeat(128)),
  ]
  expect(registeredSenderKeys({ declarants })).toEqual(['A1 哥', '__proto__', '小明', '小红', '🐎'.repeat(128)])
})
