import { expect, test } from 'vitest'
import { told } from '../../evidence/tokens-for-tests'
import { messageOf } from '../messages-for-tests'
import { uniqueLocalContentPricing } from './content-pricing'

// What the content alone tells as the price of each selection.
test.each([
  // one selection
  ['生肖〈鼠〉 金额〈10〉', '金额〈10〉'],
  ['生肖〈鼠〉 金额〈0〉', ''],
  ['生肖〈鼠〉 号码〈10〉', '号码〈10〉'],
  ['生肖〈鼠〉 号码〈10〉 噪声〈号〉{ontology.selection.number-label}', ''],
  ['生肖〈鼠〉 噪声〈 -〉 金额〈10〉', ''],
  ['属性〈红波〉 金额〈10〉', ''],
  ['属性〈红波〉 金额〈2.5〉 单位〈元〉', '金额〈2.5〉'],
  ['属性〈红波〉 金额〈10〉 单位〈元〉', ''],
  ['属性〈3尾〉 金额〈10〉 单位〈元〉', '金额〈10〉'],
  ['属性〈红波〉 介词〈各〉{pricing.per-selection} 金额〈10〉', '金额〈10〉'],
  ['属性〈红波〉 介词〈各〉{pricing.per-selection} 金额〈100〉', ''], // buys the whole colour
  ['属性〈家禽〉{ontology.attribute.zodiac-family} 金额〈10〉', '金额〈10〉'],
  // the play decides
  ['玩法〈特码〉 号码〈01〉 金额〈10〉', '金额〈10〉'],
  ['玩法〈特码〉 尾数〈3〉 金额〈10〉', ''],
  ['玩法〈包红波〉 号码〈01〉 金额〈10〉', ''],
  ['玩法〈二连肖〉 生肖〈鼠〉 金额〈10〉', ''],
  ['玩法〈特码〉 玩法〈平码〉 号码〈01〉 金额〈10〉', ''],
  ['否定〈不要〉 号码〈01〉 金额〈10〉', ''],
  // a list of numbers
  ['号码〈01〉 号码〈02〉 噪声〈: 〉 金额〈10〉 单位〈元〉', '金额〈10〉'],
  ['号码〈01〉 号码〈02〉 噪声〈  〉 金额〈10〉 单位〈元〉', '金额〈10〉'],
  ['号码〈01〉 号码〈02〉 噪声〈:\n〉 金额〈10〉 单位〈元〉', ''],
  ['号码〈01〉 号码〈02〉 噪声〈: 〉 金额〈10〉', ''],
  ['号码〈01〉 号码〈02〉 金额〈10〉 单位〈元〉', ''],
  ['号码〈01〉 号码〈50〉 噪声〈 〉 金额〈10〉 单位〈元〉', ''],
  ['号码〈01〉 号码〈02〉 金额〈十〉{ontology.amount.local-chinese-terminal}', '金额〈十〉'],
  // selections that are one list
  ['生肖〈鼠〉 生肖〈牛〉 金额〈10〉', ''],
  ['生肖〈鼠〉 生肖〈牛〉 介词〈打〉{ontology.pricing.per-selection.contextual-play} 金额〈10〉', '金额〈10〉'],
  ['属性〈红波〉 噪声〈，〉 号码〈01〉 金额〈10〉', '金额〈10〉'],
  ['属性〈红波〉 噪声〈 〉 号码〈01〉 金额〈10〉', ''],
  ['属性〈无名〉 噪声〈，〉 号码〈01〉 金额〈10〉', ''],
  ['属性〈红波〉 生肖〈鼠〉 金额〈10〉', '金额〈10〉'],
  ['玩法〈特码〉 属性〈红波〉 生肖〈鼠〉 金额〈10〉', ''],
  // a bare number
  ['生肖〈鼠〉 号码〈20〉', '号码〈20〉'],
  ['号码〈20〉 生肖〈鼠〉', '号码〈20〉'],
  ['玩法〈特码〉 号码〈20〉 生肖〈鼠〉', ''], // may be played both
  ['玩法〈特码〉 号码〈100〉 生肖〈鼠〉', '号码〈100〉'],
  ['生肖〈鼠〉 噪声〈 // 〉 号码〈20〉', ''],
  ['玩法〈特肖〉 生肖〈鼠〉 噪声〈 // 〉 号码〈20〉', '号码〈20〉'],
  ['属性〈红波〉 号码〈20〉', ''],
  ['属性〈家禽〉{ontology.attribute.zodiac-family} 号码〈20〉', '号码〈20〉'],
  ['属性〈家禽〉{ontology.attribute.zodiac-family} 号码〈50〉', ''],
  ['生肖〈鼠〉 生肖〈牛〉 号码〈20〉', ''],
  ['', ''],
])('%j', (note, expected) => {
  const pricing = uniqueLocalContentPricing(messageOf(note).tokens)
  expect(pricing?.basis).toBe(expected ? 'per-selection' : undefined)
  expect(told(pricing ? [pricing.amount] : [])).toBe(expected)
})

test('operators of the message join a list too', () => {
  const { tokens } = messageOf('号码〈01〉 噪声〈到〉 号码〈05〉 金额〈10〉')
  const range = {
    termId: 'range',
    concept: 'selection.range-operator',
    canonicalValue: 'inclusive-ascending-range',
    sourceTokenIds: [],
    knowledgeIds: [],
  } as const
  const priceWith = (start: number) =>
    uniqueLocalContentPricing(tokens, [{ ...range, sourceRange: { start, end: start + 1 } }])?.amount.raw
  expect(uniqueLocalContentPricing(tokens)).toBeUndefined()
  expect(priceWith(2)).toBe('10')
  expect(priceWith(7)).toBeUndefined()
})
