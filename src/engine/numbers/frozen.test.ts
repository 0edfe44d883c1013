import { expect, test } from 'vitest'
import { frozen } from './frozen'

test('nothing in a kept record can be changed, also where an outer part was frozen before', () => {
  const outer: { rows: { codes: string[] }[] } = Object.freeze({ rows: [{ codes: ['01'] }] })
  frozen({ outer })
  expect(() => outer.rows[0]?.codes.push('02')).toThrow(TypeError)
  expect(() => outer.rows.pop()).toThrow(TypeError)
})

test('what works by changing itself goes on working', () => {
  const { seen, digits } = frozen({ seen: new Map([['a', 1]]), digits: /\d/gu })
  expect('1a2'.replace(digits, '')).toBe('a')
  expect(seen.get('a')).toBe(1)
})
