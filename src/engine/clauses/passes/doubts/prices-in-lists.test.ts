import { expect, test } from 'vitest'
import { doubts, EACH } from './doubts-for-tests'
import { holdsLeadingPrice, holdsNumberBehindAll, holdsNumeralBeforeNumber } from './prices-in-lists'

test.each([
  [`介词〈各〉 号码〈10〉 噪声〈 〉 号码〈01〉 ${EACH}`, true],
  [`介词〈各〉 号码〈10〉 噪声〈,〉 号码〈01〉 ${EACH}`, false],
  [`介词〈各〉 号码〈10〉 噪声〈\n〉 号码〈01〉 ${EACH}`, true],
  [`介词〈各〉 号码〈10〉 噪声〈,〉 号码〈01〉 噪声〈.〉 号码〈02〉 ${EACH}`, true],
  [`介词〈各〉 号码〈10〉 噪声〈,〉 号码〈01〉 噪声〈,〉 号码〈02〉 ${EACH}`, false],
  [`介词〈各〉 号码〈12〉 噪声〈 〉 号码〈01〉 ${EACH}`, false],
  [`号码〈10〉 噪声〈 〉 号码〈01〉 ${EACH}`, false],
])('a price may lead the list: %s', (note, isDoubtful) => expect(doubts(holdsLeadingPrice, note)).toEqual([isDoubtful]))

test.each([
  ['金额〈五〉 噪声〈、〉 噪声〈七每〉 号码〈10〉', true],
  ['金额〈三十〉 噪声〈 〉 号码〈10〉', false],
  ['金额〈三十〉 单位〈元〉 噪声〈，〉 号码〈10〉', false],
])('a numeral apart from the list is a number: %s', (note, isDoubtful) =>
  expect(doubts(holdsNumeralBeforeNumber, note)).toEqual([isDoubtful]),
)

test.each([
  [`号码〈34〉 噪声〈，都〉 号码〈20〉 号码〈22〉 ${EACH}`, true],
  [`号码〈34〉 噪声〈，都〉 号码〈07〉 号码〈22〉 ${EACH}`, false],
  [`噪声〈都〉 号码〈20〉 号码〈22〉 ${EACH}`, false],
])('a number may price those before it: %s', (note, isDoubtful) =>
  expect(doubts(holdsNumberBehindAll, note)).toEqual([isDoubtful]),
)
