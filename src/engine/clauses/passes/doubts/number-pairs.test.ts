import { expect, test } from 'vitest'
import { doubts, EACH } from './doubts-for-tests'
import { holdsNumberInWord, holdsPairBesideTitle } from './number-pairs'

const PAIRED = '号码〈17〉 介词〈-〉 金额〈48〉'

test.each([
  [[PAIRED, '~噪声〈\n〉 玩法〈二中二〉 金额〈50〉'], true],
  [[PAIRED, '~噪声〈\n〉 玩法〈二中二〉 号码〈05〉 号码〈06〉 金额〈50〉'], false],
  [[PAIRED, '~噪声〈\n〉 玩法〈三中三〉 金额〈50〉'], false],
  [['~玩法〈特串〉 介词〈各〉 金额〈5〉 噪声〈\n〉', PAIRED], true],
])('a pair beside a play of two numbers: %j', (notes, isDoubtful) =>
  expect(doubts(holdsPairBesideTitle, ...notes)).toEqual([isDoubtful]),
)

test.each([
  ['tm05', true],
  ['vx8805', false], // an account
])('%s 17各20', (word, isDoubtful) =>
  expect(doubts(holdsNumberInWord, `噪声〈${word}〉 噪声〈 〉 号码〈17〉 ${EACH}`)).toEqual([isDoubtful]),
)
