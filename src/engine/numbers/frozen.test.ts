import { expect, test } from 'vitest'
import { frozen } from './frozen'

test('nothing in a kept record can be changed, also where it names itself', () => {
  const row: { codes: string[]; next?: unknown } = { codes: ['01'] }
  row.next = row
  const { rows } = frozen({ rows: [row] as { codes: string[] }[] })
  expect(() => rows[0]?.codes.push('02')).toThrow(TypeError)
  expect(() => rows.pop()).toThrow(TypeError)
})

test('what works by changing itself goes on working', () => {
  const { seen, digits } = frozen({ seen: new Map([['a', 1]]), digits: /\d/gu })
  expect('1a2'.replace(digits, '')).toBe('a')
  expect(seen.get('a')).toBe(1)
})
