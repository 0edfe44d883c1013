import { expect, test } from 'vitest'
import { written } from '../evidence/tokens-for-tests'
import { attributeAtoms } from './attribute-terms'

test('a compound attribute cites the word that it is', () => {
  const ids = attributeAtoms(written('属性〈红单〉 属性〈红波〉'), []).map(({ knowledgeIds }) => knowledgeIds.join())
  const compound = 'attribute.intersection.compact-color-parity'
  expect(ids).toEqual([compound, compound, compound, ''])
})
