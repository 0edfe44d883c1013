import { expect, test } from 'vitest'
import { textOf, written } from '../evidence/tokens-for-tests'
import {
  attributeAtoms,
  operatorsBetweenAttributes,
  touchingAttributes,
  zodiacAttributeIntersections,
} from './attribute-terms'
import type { TermPass } from './canonical-term'

/** The values that a pass finds, each with the text that says so. */
function valuesOf(pass: TermPass, note: string): string {
  const tokens = written(note)
  const text = textOf(tokens)
  return pass(tokens, [])
    .map(({ canonicalValue, sourceRange }) => `${canonicalValue}〈${text.slice(sourceRange.start, sourceRange.end)}〉`)
    .join(' ')
}

// biome-ignore format: a table
test.each([
  [attributeAtoms, '属性〈红单〉', '红波〈红单〉 单数〈红单〉 intersection〈红单〉'],
  [attributeAtoms, '属性〈小双〉', '小数〈小双〉 双数〈小双〉 intersection〈小双〉'],
  [attributeAtoms, '属性〈合数双〉 属性〈红波〉 属性〈4头〉 属性〈9尾〉', '合双〈合数双〉 红波〈红波〉 4头〈4头〉 9尾〈9尾〉'],
  [attributeAtoms, '属性〈金〉 属性〈家禽〉 噪声〈红波〉', ''],
  [attributeAtoms, '属性〈金〉{ontology.attribute.bare-five-element-intersection-operand}', '金〈金〉'],

  [operatorsBetweenAttributes, '属性〈红波〉 噪声〈 〉 属性〈大数〉', 'intersection〈 〉'],
  [operatorsBetweenAttributes, '属性〈红波〉 属性〈大数〉 属性〈单数〉', 'intersection〈〉 intersection〈〉'],
  [operatorsBetweenAttributes, '属性〈红波〉 噪声〈 〉 属性〈蓝波〉', ''],
  [operatorsBetweenAttributes, '属性〈红波〉 噪声〈，〉 属性〈大数〉', 'intersection〈，〉'],
  [operatorsBetweenAttributes, '属性〈红波〉 噪声〈+〉 属性〈大数〉', ''],
  [operatorsBetweenAttributes, '属性〈红波〉 噪声〈改〉 属性〈大数〉', ''],
  [operatorsBetweenAttributes, '属性〈红波〉 噪声〈的〉 属性〈蓝波〉', 'intersection〈的〉'],
  [operatorsBetweenAttributes, '属性〈红波〉 噪声〈 或 〉 属性〈蓝波〉', 'union〈 或 〉'],
  [operatorsBetweenAttributes, '属性〈红波〉 介词 union〈号或〉 属性〈蓝波〉', 'union〈号或〉'],
  // A word for numbers joins only where a head or tail takes part: 单号 is also a price word.
  [operatorsBetweenAttributes, '属性〈单数〉 介词 attribute-classifier〈号〉 属性〈3尾〉', 'intersection〈号〉'],
  [operatorsBetweenAttributes, '属性〈单数〉 介词 attribute-classifier〈号〉 属性〈红波〉', ''],

  [zodiacAttributeIntersections, '生肖〈鼠〉 噪声〈的〉 属性〈红波〉', 'intersection〈的〉'],
  [zodiacAttributeIntersections, '属性〈红波〉 介词 intersection〈 且 〉 生肖〈鼠〉', 'intersection〈 且 〉'],
  [zodiacAttributeIntersections, '生肖〈鼠〉 噪声〈或〉 属性〈红波〉', ''],
  [zodiacAttributeIntersections, '生肖〈鼠〉 属性〈红波〉', ''],
  [zodiacAttributeIntersections, '生肖〈鼠〉 噪声〈和〉 生肖〈牛〉', ''],

  [touchingAttributes, '属性〈红波〉 属性〈大数〉', 'intersection〈〉'],
  [touchingAttributes, '属性〈红波〉 属性〈蓝波〉', ''],
  [touchingAttributes, '属性〈红波〉 噪声〈 〉 属性〈大数〉', ''],
])('%o: %s', (pass, note, values) => expect(valuesOf(pass, note)).toBe(values))

test('a compound attribute cites the word that it is', () => {
  const ids = attributeAtoms(written('属性〈红单〉 属性〈红波〉'), []).map(({ knowledgeIds }) => knowledgeIds.join())
  const compound = 'attribute.intersection.compact-color-parity'
  expect(ids).toEqual([compound, compound, compound, ''])
})

test('touching attributes are left alone where an operator is told already', () => {
  const tokens = written('属性〈红波〉 属性〈大数〉')
  const terms = operatorsBetweenAttributes(tokens, []).map((term) => ({ termId: 'canonical-1', ...term }))
  expect(terms).toMatchObject([{ sourceTokenIds: ['evidence-1', 'evidence-2'] }])
  expect(touchingAttributes(tokens, terms)).toEqual([])
})
