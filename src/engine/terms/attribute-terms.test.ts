/*
 * Tests the terms found for attribute tokens, alone and side by side.
 */
import { expect, test } from 'vitest'
import { written } from '../evidence/tokens-for-tests'
import { attributeAtoms, operatorsBetweenAttributes } from './attribute-terms'

test('a compound attribute cites the word that it is', () => {
  // 红单 gives three terms, 红波, 单数 and their intersection, all citing the compound word; 红波 gives
  // one term that cites nothing.
  const ids = attributeAtoms(written('属性〈红单〉 属性〈红波〉'), []).map(({ knowledgeIds }) => knowledgeIds.join())
  const compound = 'attribute.intersection.compact-color-parity'
  expect(ids).toEqual([compound, compound, compound, ''])
})

test.each([
  ['属性〈野兽〉 属性〈红波〉', 'intersection'],
  ['属性〈家禽〉 属性〈野兽〉', ''], // no sign is both
])('%s', (note, operator) =>
  expect(operatorsBetweenAttributes(written(note), []).map(({ canonicalValue }) => canonicalValue)).toEqual(
    operator ? [operator] : [],
  ),
)
