/*
 * Pins when the text behind a distributive classifier is read as a number with a price of its own,
 * and when it stays as it was. Each case gives a message and its tokens in shorthand, runs the
 * repair and compares what came out new. The last test bounds the processor time for one very long
 * line.
 */
import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { setUpScan } from '../scan-setup'
import { told, written } from '../tokens-for-tests'
import { pairsBehindClassifiers } from './pairs-behind-classifiers'

/**
 * Tokens are compared by identity, so an untouched list gives an empty string, and a token that
 * was merely dropped does not show.
 */
const repaired = (message: string, note: string): string => {
  const tokens = written(note, message)
  return told(pairsBehindClassifiers(tokens, setUpScan(message)).filter((token) => !tokens.includes(token)))
}

const EACH = '介词〈一个号〉{ontology.pricing.distributive-quantity}'
const PRICED = `号码〈01〉 介词〈各〉 金额〈10〉 ${EACH}`
const PAIR = '号码〈12〉 噪声〈-〉 号码〈30〉'
const READ = '号码〈12〉 介词 各〈-〉 金额〈30〉'

test.each([
  ['01各10一个号12-30', `${PRICED} ${PAIR}`, READ],
  ['01各10一个号 5/60', `${PRICED} 噪声〈 〉 号码〈5〉 噪声〈/〉 噪声〈60〉`, '号码 05〈5〉 介词 各〈/〉 金额〈60〉'],
  [
    '01各10一个号12-30，05.06各5',
    `${PRICED} ${PAIR} 噪声〈，〉 号码〈05〉 噪声〈.〉 号码〈06〉 介词〈各〉 金额〈5〉`,
    READ,
  ],
  ['01各10一个号12-30，谢谢', `${PRICED} ${PAIR} 噪声〈，〉 噪声〈谢谢〉`, READ],

  // Without a price before it the classifier prices what follows.
  ['01各一个号12-30', `号码〈01〉 介词〈各〉 ${EACH} ${PAIR}`, ''],
  ['二连肖各10一个号12-30', `玩法〈二连肖〉 介词〈各〉 金额〈10〉 ${EACH} ${PAIR}`, ''],
  ['特码各10一个号12-30', `玩法〈特码〉 介词〈各〉 金额〈10〉 ${EACH} ${PAIR}`, READ],
  ['01各10一个号鼠12-30', `${PRICED} 生肖〈鼠〉 ${PAIR}`, ''],

  // One token holds the sign and the amount, so neither of them can be told apart.
  ['01各10一个号12-30', `${PRICED} 号码〈12〉 噪声〈-30〉`, '号码〈12〉'],
])('%s: %s', (message, note, expected) => expect(repaired(message, note)).toBe(expected))

test('a line with thousands of classifiers ends in time', () => {
  const order = written(`${PRICED} ${PAIR} 噪声〈 〉`)
  const message = '01各10一个号12-30 '.repeat(1500)
  const length = message.length / 1500
  // The repair keys its replacements by token object, so each copy must be its own object. One
  // order has 14 characters, so the copy at place 2 starts at 28.
  const tokens = Array.from({ length: 1500 }, (_, place) =>
    order.map((token) => ({ ...token, start: token.start + place * length, end: token.end + place * length })),
  ).flat()

  const start = cpuMs()
  pairsBehindClassifiers(tokens, setUpScan(message))
  expect(cpuMs() - start).toBeLessThan(5000)
})
