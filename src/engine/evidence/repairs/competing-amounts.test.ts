import { expect, test } from 'vitest'
import { setUpScan } from '../scan-setup'
import { textOf, told, written } from '../tokens-for-tests'
import { competingAmounts } from './competing-amounts'

const EACH = '介词〈各〉{ontology.pricing.per-selection}'
const FIRST = `号码〈01〉 ${EACH} 金额〈10〉`
const NEXT = `号码〈13〉 ${EACH} 金额〈5〉`

test.each([
  [`${FIRST} 噪声〈 〉 号码〈100〉 噪声〈 〉 ${NEXT}`, '金额〈100〉'],
  [`${FIRST} 单位〈元〉 噪声〈，〉 号码〈100〉 噪声〈 〉 ${NEXT}`, '金额〈100〉'],
  [`${FIRST} 噪声〈 〉 尾数〈0〉 噪声〈.〉 号码〈5〉 噪声〈 〉 ${NEXT}`, '金额〈0.5〉'],
  [`${FIRST} 噪声〈 〉 号码〈20〉 噪声〈 〉 ${NEXT}`, ''], // a number of the next list
  [`${FIRST} 噪声〈 〉 号码〈100〉 噪声〈,〉 ${NEXT}`, ''],
  [`${FIRST} 噪声〈\n〉 号码〈100〉 噪声〈 〉 ${NEXT}`, ''],
  [`${FIRST} 噪声〈 〉 号码〈100〉 噪声〈 〉 ${EACH} 金额〈5〉`, ''],
  [`${FIRST} 噪声〈 〉 生肖〈鼠〉 号码〈100〉 噪声〈 〉 ${NEXT}`, ''],
])('%j', (note, expected) => {
  const tokens = written(note)
  const merged = competingAmounts(tokens, setUpScan(textOf(tokens)))
  expect(told(merged.filter((token) => !tokens.includes(token)))).toBe(expected)
  expect(textOf(merged)).toBe(textOf(tokens))
})
