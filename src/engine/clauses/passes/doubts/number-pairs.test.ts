import { expect, test } from 'vitest'
import { doubts, EACH } from './doubts-for-tests'
import {
  holdsBrokenNumber,
  holdsNumberBehindLabel,
  holdsNumberInWord,
  holdsOneBehindList,
  holdsPairBesideTitle,
  holdsPairLikeList,
} from './number-pairs'

const PAIRED = '号码〈17〉 介词〈-〉 金额〈48〉'

test.each([
  [[PAIRED, '~噪声〈\n〉 玩法〈二中二〉 金额〈50〉'], true],
  [[PAIRED, '~噪声〈\n〉 玩法〈二中二〉 号码〈05〉 号码〈06〉 金额〈50〉'], false],
  [[PAIRED, '~噪声〈\n〉 玩法〈三中三〉 金额〈50〉'], false],
  [['~玩法〈特串〉 介词〈各〉 金额〈5〉 噪声〈\n〉', PAIRED], true],
])('a pair beside a play of two numbers: %j', (notes, isDoubtful) =>
  expect(doubts(holdsPairBesideTitle, ...notes)).toEqual([isDoubtful]),
)

const PAIR = '介词〈-〉{structure.number-amount-pair}'
test.each([
  ['-', '26', true],
  ['.', '26', false],
  ['-', '50', false], // no number
])('47%s11 above 09-%s: two more numbers?', (sign, price, isDoubtful) => {
  const list = `~号码〈47〉 噪声〈${sign}〉 号码〈11〉 噪声〈\n〉`
  expect(doubts(holdsPairLikeList, list, `号码〈09〉 ${PAIR} 金额〈${price}〉`)).toEqual([isDoubtful])
})

test.each([
  ['tm05', true],
  ['3ab 05', true],
  ['20x20', false], // 17*20 before it
  ['vx8805', false], // an account
])('%s 17各20', (word, isDoubtful) =>
  expect(doubts(holdsNumberInWord, `噪声〈${word}〉 噪声〈 〉 号码〈17〉 ${EACH}`)).toEqual([isDoubtful]),
)

test.each([
  ['号码〈05〉 噪声〈 〉 号码〈2〉 噪声〈q〉', true],
  ['号码〈05〉 噪声〈 一〉 号码〈7〉', true],
  ['号码〈05〉 噪声〈 〉 号码〈17〉 噪声〈 〉 号码〈3〉 噪声〈 〉 号码〈3〉 噪声〈 〉 号码〈41〉', true],
  ['号码〈05〉 噪声〈 〉 号码〈6〉 噪声〈 〉 号码〈7〉 噪声〈 〉 号码〈8〉', false], // he writes no more zeros
  ['号码〈05〉 噪声〈 〉 号码〈17〉 噪声〈h〉', false], // 17号
  ['号码〈1〉 噪声〈o〉 号码〈17〉', false], // 10, as a picture was read
])('%s各20: a number may be broken', (list, isDoubtful) =>
  expect(doubts(holdsBrokenNumber, `${list} ${EACH}`)).toEqual([isDoubtful]),
)

test.each([
  [`噪声〈 〉 号码〈35〉 噪声〈号〉 噪声〈 〉 号码〈21〉 ${EACH}`, true],
  ['噪声〈 〉 号码〈35〉 介词〈号〉 噪声〈 〉 金额〈10〉', false], // each has its own price
])('13号 18%s: the 18 may be a number', (behind, isDoubtful) =>
  expect(doubts(holdsNumberBehindLabel, '号码〈13〉 介词〈号〉 噪声〈 〉 金额〈18〉', behind)[0]).toBe(isDoubtful),
)

test.each([
  ['05〉 噪声〈、', true],
  ['05〉 噪声〈 ', true],
  ['05〉 噪声〈，', false],
  ['05〉 噪声〈，〉 号码〈17〉 噪声〈，', true],
])('%s一各20: 一 may be a number', (list, isDoubtful) =>
  expect(doubts(holdsOneBehindList, `号码〈${list}〉 噪声〈一〉 ${EACH}`)).toEqual([isDoubtful]),
)
