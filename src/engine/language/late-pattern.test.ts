import { expect, test } from 'vitest'
import { LatePattern } from './late-pattern'

test('goes through a text like a RegExp, place by place', () => {
  const late = new LatePattern('各(?<stake>\\d+)', 'gu')
  const pattern = /各(?<stake>\d+)/gu
  const steps = (held: LatePattern | RegExp) => {
    held.lastIndex = 2
    return [held.exec('各10各20各30'), held.lastIndex, held.test('各10各20各30'), held.exec('各1'), held.lastIndex]
  }
  expect(steps(late)).toEqual(steps(pattern))
})

test('is not even built for a text without the sign that every match has', () => {
  const noPattern = new LatePattern('(', 'u', /各/u)
  expect(noPattern.test('05 17')).toBe(false)
  expect(() => noPattern.test('05各10')).toThrow(SyntaxError)
})
