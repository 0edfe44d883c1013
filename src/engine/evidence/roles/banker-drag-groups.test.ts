import { expect, test } from 'vitest'
import { told, written } from '../tokens-for-tests'
import {
  combinations,
  countCombinations,
  generateBankerDragCombinations,
  resolveSemanticBankerDragSourceGroups,
  validateSemanticBankerDragSelections,
} from './banker-drag-groups'

test('each mark stands behind its side', () => {
  const message = '09三中三01 02胆03 04拖05'
  const numbers = written('号码〈09〉 号码〈01〉 号码〈02〉 号码〈03〉 号码〈04〉 号码〈05〉', message)
  const at = (mark: string) => ({ start: message.indexOf(mark), end: message.indexOf(mark) + 1 })

  const sides = resolveSemanticBankerDragSourceGroups(numbers, at('胆'), at('拖'), 5)
  expect(told(sides.bankerTokens)).toBe('号码〈01〉 号码〈02〉')
  expect(told(sides.dragTokens)).toBe('号码〈03〉 号码〈04〉')

  const none = { bankerTokens: [], dragTokens: [] }
  expect(resolveSemanticBankerDragSourceGroups(numbers, at('拖'), at('胆'))).toEqual(none)
})

test.each([
  ['01', '02 03', 3, ''],
  ['01', '01 02', 3, 'banker-drag-overlap'],
  ['01 02', '03', 2, 'banker-count-not-less-than-choose-count'],
  ['01', '02', 3, 'drag-selection-insufficient'],
  ['01', '02', undefined, ''],
  ['01', '02 02 50', 3, 'invalid-number-selection duplicate-selection-in-group'],
])('bankers %s, drags %s, %s to choose', (bankers, drags, chooseCount, reasons) => {
  const numbers = (values: string) => written(values.replace(/\d+/g, '号码〈$&〉'))
  const [bankerTokens, dragTokens] = [numbers(bankers), numbers(drags)]
  const codes = validateSemanticBankerDragSelections(
    bankerTokens,
    dragTokens,
    [...bankerTokens, ...dragTokens],
    chooseCount,
  )
  expect(codes.join(' ')).toBe(reasons)
})

test.each([
  [5, 2, 10],
  [12, 5, 792],
  [49, 24, 63_205_303_218_876],
  [3, 3, 1],
  [2, 3, 0],
  [3, 0, 0],
  [2.5, 1, 0],
])('of %s choose %s', (total, choose, count) => expect(countCombinations(total, choose)).toBe(count))

// Orders are signed with their bets, so the order of the bets must never change.
test('combinations follow the order of the items', () => {
  const pairs = combinations([1, 2, 3, 4], 2)
  expect(pairs.map((pair) => pair.join('')).join(' ')).toBe('12 13 14 23 24 34')
})

test.each([
  ['01', '02 03 04', 3, '01-02-03 01-02-04 01-03-04'],
  ['01 02', '03 04', 3, '01-02-03 01-02-04'],
  ['01 02', '03 04', 2, ''],
  ['01', '02', 3, ''],
])('bets of bankers %s and drags %s, %s to choose', (bankers, drags, chooseCount, expected) => {
  const [bankerValues, dragValues] = [bankers, drags].map((values) => values.match(/\d+/g) ?? [])
  const bets = generateBankerDragCombinations(bankerValues ?? [], dragValues ?? [], chooseCount)
  expect(bets.map((bet) => bet.join('-')).join(' ')).toBe(expected)
})
