import { expect, test } from 'vitest'
import { setUpScan } from '../scan-setup'
import { textOf, told, written } from '../tokens-for-tests'
import { dottedPairs } from './dotted-pairs'

const repaired = (note: string) => {
  const tokens = written(note)
  return dottedPairs(tokens, setUpScan(textOf(tokens)))
}

test.each([
  // With its own price behind it, it is two numbers.
  ['金额〈12.34〉 介词〈各〉 金额〈10〉', '号码〈12〉 噪声〈.〉 号码〈34〉 介词〈各〉 金额〈10〉'],
  ['金额〈50.5〉 介词〈各〉 金额〈10〉'],
  ['金额〈12.34〉 噪声〈。〉 号码〈01〉 介词〈各〉 金额〈10〉'],

  // With a unit, it is a number and its price, unless it is the price of what stands before it.
  ['金额〈12.5〉 单位〈元〉', '号码〈12〉 噪声〈.〉 金额〈5〉 单位〈元〉'],
  ['金额〈12.0〉 单位〈元〉'],
  ['生肖〈鼠〉 噪声〈 〉 金额〈12.5〉 单位〈元〉'],
  [
    '号码〈01〉 金额〈10〉 单位〈元〉 噪声〈 〉 金额〈12.05〉 单位〈元〉',
    '号码〈01〉 金额〈10〉 单位〈元〉 噪声〈 〉 号码〈12〉 噪声〈.〉 金额 5〈05〉 单位〈元〉',
  ],
  ['生肖〈鼠〉 金额〈10〉 单位〈元〉 噪声〈，〉 生肖〈牛〉 金额〈12.5〉 单位〈元〉'],
  ['号码〈01〉 介词〈各〉 噪声〈 〉 金额〈12.5〉 单位〈元〉 噪声〈 〉 号码〈02〉 介词〈各〉 金额〈10〉'],
  ['金额〈12.5〉{ontology.amount.equals-operand} 单位〈元〉', '金额〈12.5〉 单位〈元〉'],

  // The end of a dotted list
  ['号码〈01〉 噪声〈.〉 金额〈05.10〉', '号码〈01〉 噪声〈.〉 号码〈05〉 噪声〈.〉 金额〈10〉'],
  ['号码〈01〉 噪声〈 〉 金额〈05.10〉'],
])('%j', (note, tokens = note) => expect(told(repaired(note))).toBe(tokens))
