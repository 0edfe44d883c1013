import { expect, test } from 'vitest'
import { isFollowedByOwnNumbers } from './own-numbers'

// In June 2026 the numbers of 鸡 are 10, 22, 34 and 46.
test.each([
  ['鸡10 22 34 46各5', true],
  ['鸡：10.22.34各5', true],
  ['鸡（10，22，34）', true],
  ['鸡10 22各5', false], // 鸡 for 10 and 22 for 5
  ['鸡 22 34各5', true], // 22 is no price
  ['鸡 22 34', false],
  ['鸡10 05 06各5', false],
  ['鸡10 22 341', false],
])('%s: %s', (text, isFollowed) => expect(isFollowedByOwnNumbers(text, { name: '鸡', end: 1 })).toBe(isFollowed))
