import { expect, test } from 'vitest'
import { told, written } from '../tokens-for-tests'
import { amountsBehindWords } from './amounts-behind-words'

const EACH = '介词〈各〉{pricing.per-selection}'
const QUANTITY = '介词〈一个〉{ontology.pricing.distributive-quantity}'

test.each([
  [`号码〈05〉 ${EACH} 噪声〈嗯〉 噪声〈 〉 号码〈10〉`, '金额〈10〉'],
  [`号码〈05〉 ${EACH} 噪声〈 〉 号码〈10〉`, ''],
  [`号码〈05〉 ${EACH} 噪声〈=〉 号码〈10〉`, ''],
  [`${EACH} 噪声〈嗯〉 号码〈10〉`, ''], // a price for nothing
  [`号码〈05〉 噪声〈\n〉 ${EACH} 噪声〈嗯〉 号码〈10〉`, ''],
  [`号码〈05〉 介词〈加〉{ontology.relation.parallel} 噪声〈嗯〉 号码〈10〉`, ''],
  [`号码〈05〉 ${QUANTITY} 噪声〈嗯〉 号码〈10〉`, '金额〈10〉'],
  [`号码〈05〉 金额〈20〉 单位〈元〉 ${QUANTITY} 噪声〈嗯〉 号码〈10〉`, ''],
  // The amount that has just been found has its quantity behind it.
  [`号码〈05〉 ${EACH} 噪声〈嗯〉 号码〈20〉 ${QUANTITY} 噪声〈嗯〉 号码〈10〉`, '金额〈20〉'],
])('%j', (note, expected) => {
  const tokens = written(note)
  expect(told(amountsBehindWords(tokens).filter((token) => !tokens.includes(token)))).toBe(expected)
})
