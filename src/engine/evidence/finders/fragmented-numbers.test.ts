import { expect, test } from 'vitest'
import { normalizedText } from '../scan-text'
import { cutFrom, told, written } from '../tokens-for-tests'
import { fragmentedNumberSpacingEvidence } from './fragmented-numbers'

const splitNumbers = (message: string, note: string) => {
  const evidence = written(note, message)
  const markers = evidence.filter(({ kind }) => kind === '介词')
  return cutFrom(message, fragmentedNumberSpacingEvidence(normalizedText(message), evidence, markers))
}

const PRICE = '介词〈各数〉 金额〈6〉'

test.each([
  ['0 7.1 9.31各数6', PRICE, '号码 07〈0 7〉 号码 19〈1 9〉'],
  ['香港平码0 7/1 9/31各数6', `彩种〈香港〉 玩法〈平码〉 ${PRICE}`, '号码 07〈0 7〉 号码 19〈1 9〉'],
  ['0 7。19各数6', PRICE, '号码 07〈0 7〉'],
  ['各数6元 0 7.19', `${PRICE} 单位〈元〉`, '号码 07〈0 7〉'],
  ['0 7.19各数-6', PRICE, '号码 07〈0 7〉'],
  ['共20，3 4各数6', `合计〈共20〉 ${PRICE}`, ''], // the 20 is no number beside 3 and 4
  ['01各数5元0 7.19各数6', `介词〈各数〉 金额〈5〉 单位〈元〉 ${PRICE}`, '号码 07〈0 7〉'],
  ['07 19 31各数6', PRICE, ''], // without a visible separator each blank parts two numbers
  ['0 7 1.31各数6', PRICE, ''],
  ['0 7.19\n各数6', PRICE, ''],
  ['07.1 2个各数6', PRICE, ''], // 2 counts them
  ['三中三0 7.1 9.31各数6', `玩法〈三中三〉 ${PRICE}`, ''],
  ['0 7.19各数6 2 3.05', PRICE, ''], // the price may belong to either list
  ['0 7.19各数6', `号码 07〈0 7〉 ${PRICE}`, ''],
])('%s', (message, note, expected) => expect(told(splitNumbers(message, note))).toBe(expected))
