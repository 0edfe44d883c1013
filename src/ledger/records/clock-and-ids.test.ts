import { expect, test, vi } from 'vitest'
import { id, now } from './clock-and-ids'

test('an id names its kind and its moment, and always ends in seven characters', () => {
  vi.useFakeTimers({ now: Date.parse('2026-10-17T13:35:02.114Z') })
  // A half, written in base 36, has a single digit.
  const random = vi.spyOn(Math, 'random').mockReturnValue(0.5)

  expect(id('plan')).toBe('plan-1792244102114-iiiiiii')
  expect(now()).toBe('2026-10-17T13:35:02.114Z')

  random.mockRestore()
  vi.useRealTimers()
})
