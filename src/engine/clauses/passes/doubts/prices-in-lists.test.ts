import { expect, test } from 'vitest'
import { doubts, EACH } from './doubts-for-tests'
import { holdsLeadingPrice } from './prices-in-lists'

test.each([
  [`介词〈各〉 号码〈10〉 噪声〈 〉 号码〈01〉 ${EACH}`, true],
  [`介词〈各〉 号码〈10〉 噪声〈,〉 号码〈01〉 ${EACH}`, false],
  [`介词〈各〉 号码〈10〉 噪声〈\n〉 号码〈01〉 ${EACH}`, true],
  [`介词〈各〉 号码〈10〉 噪声〈,〉 号码〈01〉 噪声〈.〉 号码〈02〉 ${EACH}`, true],
  [`介词〈各〉 号码〈10〉 噪声〈,〉 号码〈01〉 噪声〈,〉 号码〈02〉 ${EACH}`, false],
  [`介词〈各〉 号码〈12〉 噪声〈 〉 号码〈01〉 ${EACH}`, false],
  [`号码〈10〉 噪声〈 〉 号码〈01〉 ${EACH}`, false],
])('a price may lead the list: %s', (note, isDoubtful) => expect(doubts(holdsLeadingPrice, note)).toEqual([isDoubtful]))
