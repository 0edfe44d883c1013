import { expect, test } from 'vitest'
import {
  holdsBarePrice,
  holdsMarkerBeforeSign,
  holdsPackagePricedEach,
  holdsSignOfNumbers,
  takesPriceOfOther,
} from './bare-prices'
import { doubts } from './doubts-for-tests'

// Whether it is asked what the price is for.
test.each([
  ['玩法〈特码〉 属性〈红波〉 金额〈100〉', true],
  ['玩法〈特码〉 号码〈01〉 属性〈大单〉 介词 各〈=〉{pricing.per-selection} 金额〈100〉', true],
  ['玩法〈特码〉 属性〈红波〉 介词〈各〉 金额〈100〉', false],
  ['生肖〈牛〉 生肖〈虎〉 金额〈30〉', true],
  ['生肖〈牛〉 生肖〈虎〉 介词〈各〉 金额〈30〉', false],
  ['生肖〈牛〉 介词〈压〉 金额〈30〉', true],
  ['生肖〈牛〉 介词〈加〉 金额〈30〉', true],
  ['属性〈红波〉 命令〈买〉 金额〈100〉', true],
  ['属性〈红波〉 介词 各〈=〉{pricing.per-selection} 金额〈100〉', true],
  ['属性〈3尾〉 介词 各〈=〉{pricing.per-selection} 金额〈100〉', false],
  ['属性〈大数〉 金额〈10〉', true],
  ['属性〈大数〉 噪声〈包〉 金额〈10〉', false],
  ['属性〈红波〉{ontology.attribute.wave} 金额〈10〉', false],
  ['命令〈买〉 属性〈红波〉 金额〈100〉', false],
  ['属性〈红波〉 金额〈100〉', false], // a bet on the colour as a whole
  ['玩法〈特码〉 号码〈01〉 号码〈02〉 金额〈100〉', false],
  ['玩法〈包红波〉 属性〈红波〉 金额〈100〉', false],
])('%s', (note, isAsked) => expect(doubts(holdsBarePrice, note)).toEqual([isAsked]))

const COVER = '噪声〈包〉{ontology.command.direct-zodiac-cover-verb}'

test.each([
  [`属性〈红波〉 ${COVER} 介词〈各〉 金额〈100〉`, true],
  [`属性〈红波〉 ${COVER} 介词〈各号〉{pricing.per-selection} 金额〈100〉`, false],
  [`号码〈05〉 ${COVER} 介词〈各〉 金额〈100〉`, false],
  [`${COVER} 属性〈红波〉 介词〈各〉 金额〈100〉`, false],
])('each package, or each of its numbers: %s', (note, isAsked) =>
  expect(doubts(holdsPackagePricedEach, note)).toEqual([isAsked]),
)

test.each([
  ['介词〈各个〉 生肖〈鼠〉 金额〈100〉', true],
  ['介词〈各号〉 生肖〈鼠〉 金额〈100〉', false],
  ['生肖〈鼠〉 介词〈各个〉 金额〈100〉', false],
  ['介词〈各个〉 号码〈12〉 金额〈100〉', false],
  ['玩法〈平特一肖〉 介词〈各个〉 生肖〈鼠〉 金额〈100〉', false],
])('the sign, or each of its numbers: %s', (note, isAsked) =>
  expect(doubts(holdsMarkerBeforeSign, note)).toEqual([isAsked]),
)

test.each([
  [['玩法〈平特〉 生肖〈羊〉 金额〈50〉', '~噪声〈 〉 生肖〈猴〉', '金额〈60〉 噪声〈 〉 生肖〈鸡〉'], true],
  [['玩法〈平特〉 生肖〈羊〉 金额〈50〉', '~噪声〈 〉', '金额〈60〉 噪声〈 〉 生肖〈鸡〉'], false],
  [['金额〈50〉 生肖〈羊〉', '金额〈60〉 生肖〈鸡〉'], false],
  [['生肖〈狗〉 介词〈各〉 噪声〈，〉 金额〈41〉 噪声〈=〉'], true], // one more number
  [['生肖〈狗〉 介词〈各〉 噪声〈，〉 金额〈40〉'], false],
  [['~金额〈10〉', '~噪声〈\n〉', '号码〈03〉 噪声〈\n〉 号码〈08〉 介词〈各〉 金额〈20〉'], true],
])('a price may touch what it is for: %j', (notes, isAsked) =>
  expect(doubts(takesPriceOfOther, ...notes).at(-1)).toBe(isAsked),
)

test.each([
  ['号码〈05〉 号码〈17〉 生肖〈虎〉 介词〈各〉 金额〈10〉', true],
  ['玩法〈特码〉 生肖〈虎〉 号码〈05〉 介词〈各〉 金额〈10〉', true],
  ['生肖〈狗〉 号码〈05〉 号码〈17〉 介词〈各〉 金额〈10〉', false],
  ['号码〈05〉 生肖〈虎〉 生肖〈兔〉 介词〈各〉 金额〈10〉', false],
])('a sign may only say whose numbers they are: %s', (note, isAsked) =>
  expect(doubts(holdsSignOfNumbers, note)).toEqual([isAsked]),
)
