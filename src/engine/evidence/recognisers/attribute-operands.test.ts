import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { scanWith } from '../scan-for-tests'
import { told, toldWithKnowledge, written } from '../tokens-for-tests'
import { attributeOperands } from './attribute-operands'

const operandsIn = (text: string, known: string) =>
  scanWith(text, (scan) => {
    for (const token of written(known, text)) scan.board.append(token)
    attributeOperands(scan)
  })

test.each([
  ['金的单数各5', '属性〈单数〉', ' 属性〈金〉'],
  ['金单数各5', '属性〈单数〉', ' 属性〈金〉'],
  ['金大数各5', '属性〈大数〉', ''],
  ['金 交叉 大数', '属性〈大数〉', ' 属性〈金〉 介词 intersection〈 交叉 〉'],
  ['白金的单数', '噪声〈白金〉 属性〈单数〉', ''],

  ['单号码红波', '属性〈红波〉', ' 属性 单数〈单〉 介词 attribute-classifier〈号码〉'],
  ['单号或红波', '属性 单数〈单〉 属性〈红波〉', ' 介词 union〈号或〉'],
  ['单号的红波', '属性 单数〈单〉 属性〈红波〉', ' 介词 intersection〈号的〉'],
  ['单号10红波', '属性〈红波〉', ''],
  ['大∩红波', '属性 大数〈大〉 属性〈红波〉', ' 介词 intersection〈∩〉'],
  ['红波和大', '属性〈红波〉 属性 大数〈大〉', ''],
  ['红波', '属性〈红波〉 属性〈红波〉', ''],
])('in %j behind %s', (text, known, found) => expect(told(operandsIn(text, known))).toBe(known + found))

test('an element that is known already learns its role', () => {
  expect(toldWithKnowledge(operandsIn('金的单数', '属性〈金〉 属性〈单数〉'))).toBe(
    '属性〈金〉{ontology.attribute.bare-five-element-intersection-operand} 属性〈单数〉',
  )
})

test('a relation takes the place of what was read there', () => {
  expect(told(operandsIn('大∩红波', '属性 大数〈大〉 噪声〈∩〉 属性〈红波〉'))).toBe(
    '属性 大数〈大〉 属性〈红波〉 介词 intersection〈∩〉',
  )
})

test.each(['大数', '大 ', ' ', '金', '大∩'])('thousands of %j take no time', (piece) => {
  const text = piece.repeat(10_000 / piece.length)
  const started = cpuMs()
  scanWith(text, (scan) => {
    for (let start = 0; start < text.length; start += 2) {
      scan.board.append({ kind: '属性', start, end: start + 1, normalized: '单数' })
    }
    attributeOperands(scan)
  })
  expect(cpuMs() - started).toBeLessThan(1000)
})
