/*
 * Checks character-for-character conversion, with digits, marks and an emoji passing through
 * unchanged.
 */
import { expect, test } from 'vitest'
import { inSimplifiedCharacters } from './simplified-characters'

test('an order in traditional characters is read in simplified ones, each in its place', () => {
  expect(inSimplifiedCharacters('老闆，平特龍100，05號🐷每個10，謝謝')).toBe('老板，平特龙100，05号🐷每个10，谢谢')
})
