import { expect, test } from 'vitest'
import { doubts } from './doubts-for-tests'
import {
  holdsDottedPrice,
  holdsNumberGluedToPrice,
  holdsNumberInPrice,
  holdsNumberLikeFraction,
  holdsPairBehindMarker,
  holdsWordInPrice,
} from './price-bounds'

test.each([
  ['50.24', [true, true]],
  ['50.5', [false, false]],
])('a price of %s before 号30', (amount, expected) => {
  expect(
    doubts(
      holdsNumberInPrice,
      `号码〈12〉 介词〈号〉 金额〈${amount}〉`,
      '~噪声〈号〉',
      '号码〈30〉 介词〈号〉 金额〈30〉',
    ),
  ).toEqual(expected)
})

test.each([
  ['〈o〉{ontology.annotation.trailing-slot-noise.context-closed}', true],
  ['〈AB〉{ontology.annotation.trailing-slot-noise.context-closed}', false],
  ['〈x〉', true],
  ['〈rmb〉', false],
])('10%s: a word may be part of the price', (word, isDoubtful) =>
  expect(doubts(holdsWordInPrice, `号码〈12〉 介词〈各〉 金额〈10〉`, `~噪声${word}`)[0]).toBe(isDoubtful),
)

test.each([
  ['295', true], // or 29 at 5
  ['150', false],
])('behind numbers parted by points, %s may hold one more', (amount, isAsked) =>
  expect(doubts(holdsDottedPrice, `号码〈05〉 噪声〈.〉 号码〈17〉 噪声〈.〉 金额〈${amount}〉`)).toEqual([isAsked]),
)

test('a number may stand behind the point of a price', () => {
  expect(doubts(holdsNumberInPrice, '号码〈12〉 介词〈各〉 金额〈10.17〉')).toEqual([true])
  expect(doubts(holdsNumberInPrice, '号码〈12〉 介词〈各〉 金额〈10.13〉 介词〈各〉')).toEqual([true])
  expect(doubts(holdsNumberInPrice, '号码〈12〉 介词〈各〉 金额〈10.5〉 噪声〈各位好〉')).toEqual([false])
})

test.each([
  ['1001', '', true],
  ['512', '', true],
  ['108.9', '', true],
  ['40.4610', '', true],
  ['1030', '噪声〈/〉 号码〈20〉', true],
  ['1030', '', false],
  ['15040', '噪声〈/〉 号码〈15〉', true],
  ['120', '噪声〈/〉 号码〈20〉', true],
  ['120', '噪声〈/〉 号码〈20〉 介词〈各〉 金额〈5〉', false],
  ['120', '噪声〈，〉 号码〈13〉', false],
  ['1020', '噪声〈、〉 号码〈13〉', true],
  ['520', '噪声〈，〉 号码〈13〉', false],
  ['1000', '', false],
  ['408', '噪声〈、〉 尾数〈4尾〉', true],
  ['400', '噪声〈、〉 尾数〈4尾〉', false],
  ['100', '噪声〈尾〉', true],
  ['1530', '噪声〈 〉 号码〈22〉 噪声〈 〉 号码〈08〉', true],
])('各%s and %j behind it: a number may touch its price', (amount, behind, isDoubtful) =>
  expect(doubts(holdsNumberGluedToPrice, `号码〈12〉 介词〈各〉 金额〈${amount}〉`, `~${behind}`)[0]).toBe(isDoubtful),
)

test.each([
  ['号码〈26〉 介词〈，〉 金额〈27.5〉', true],
  ['号码〈26〉 介词〈各〉 金额〈27.5〉', false],
  ['号码〈26〉 介词〈，〉 金额〈50.5〉', false],
  ['号码〈01〉 介词〈-〉 金额〈2.5〉', false],
  ['号码〈12〉 介词〈-〉 金额〈12.5〉', false],
])('a fraction may be a number with its price: %s', (note, isDoubtful) =>
  expect(doubts(holdsNumberLikeFraction, note)).toEqual([isDoubtful]),
)

test.each([
  ['', '18', '20', true],
  ['', '18', '288', false], // what it comes to
  ['', '10', '25', false], // nobody doubts a stake of 10
  ['噪声〈\n〉 ', '10', '160', true],
])('绿波各%s%s=%s: a number may have its own price', (gap, price, total, isDoubtful) =>
  expect(
    doubts(holdsPairBehindMarker, `属性〈绿波〉 介词〈各〉 ${gap}金额〈${price}〉`, `~噪声〈=〉 噪声〈${total}〉`)[0],
  ).toBe(isDoubtful),
)
