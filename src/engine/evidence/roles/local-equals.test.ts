/*
 * Checks when an equals sign becomes a price marker for each selection and when it stays noise.
 * Both tables run hand-written notes through the resolver and compare the whole printed token
 * list, so an unwanted change elsewhere in the note can fail a row too. The last test also looks
 * at ids, ranges and roles.
 */
import { expect, test } from 'vitest'
import { told, toldWithKnowledge, written } from '../tokens-for-tests'
import { resolveLocalEqualsPricing } from './local-equals'

const read = (note: string): string => told(resolveLocalEqualsPricing(written(note)))

const EQUALS = '介词 各〈=〉'

test.each([
  ['生肖〈鼠〉 噪声〈=〉 号码〈10〉', `生肖〈鼠〉 ${EQUALS} 金额〈10〉`],
  ['号码〈49〉 噪声〈 = 〉 金额〈05〉', '号码〈49〉 介词 各〈 = 〉 金额〈05〉'],
  ['生肖〈鼠〉 噪声〈、=〉 号码〈05〉', `生肖〈鼠〉 噪声〈、〉 ${EQUALS} 金额 5〈05〉`],
  ['生肖〈鼠〉 玩法〈平特一肖〉 噪声〈=〉 号码〈10〉', `生肖〈鼠〉 玩法〈平特一肖〉 ${EQUALS} 金额〈10〉`],
  // Each price closes its order, so what is calculated there does not matter behind it.
  [
    '生肖〈牛〉 噪声〈=〉 号码〈5〉 噪声〈 〉 生肖〈鼠〉 噪声〈=〉 号码〈10〉',
    `生肖〈牛〉 ${EQUALS} 金额〈5〉 噪声〈 〉 生肖〈鼠〉 ${EQUALS} 金额〈10〉`,
  ],
  [
    '噪声〈+〉 生肖〈牛〉 介词〈各〉 金额〈5〉 噪声〈,〉 生肖〈鼠〉 噪声〈=〉 号码〈20〉',
    `噪声〈+〉 生肖〈牛〉 介词〈各〉 金额〈5〉 噪声〈,〉 生肖〈鼠〉 ${EQUALS} 金额〈20〉`,
  ],
  [
    '号码〈08〉 噪声〈-〉 号码〈14〉 噪声〈=〉 金额〈10〉 噪声〈,〉 号码〈20〉 噪声〈-〉 号码〈30〉 噪声〈=〉 金额〈20〉',
    `号码〈08〉 噪声〈-〉 号码〈14〉 ${EQUALS} 金额〈10〉 噪声〈,〉 号码〈20〉 噪声〈-〉 号码〈30〉 ${EQUALS} 金额〈20〉`,
  ],
  ['生肖〈鼠〉 噪声〈/〉 生肖〈牛〉 噪声〈=〉 金额〈50〉', `生肖〈鼠〉 噪声〈/〉 生肖〈牛〉 ${EQUALS} 金额〈50〉`],
  ['噪声〈+。〉 生肖〈鼠〉 噪声〈=〉 号码〈10〉 噪声〈//〉', `噪声〈+。〉 生肖〈鼠〉 ${EQUALS} 金额〈10〉 噪声〈//〉`],
])('%s', (note, expected) => expect(read(note)).toBe(expected))

// Here the sign belongs to a sum, begins a list or has nothing to price: 20+10=30 and 40-10=30
// work out exactly, and 01=02 03 goes on with numbers.
test.each([
  '号码〈50〉 噪声〈=〉 号码〈10〉',
  '生肖〈鼠〉 噪声〈+〉 生肖〈牛〉 噪声〈=〉 金额〈50〉',
  '玩法〈特码〉 噪声〈=〉 号码〈10〉',
  '号码〈01〉 噪声〈=〉 号码〈02〉 噪声〈 〉 号码〈03〉',
  '生肖〈鼠〉 噪声〈=〉 生肖〈牛〉',
  '生肖〈鼠〉 噪声〈=〉 号码〈10〉 噪声〈+〉 金额〈5〉',
  '噪声〈-〉 生肖〈鼠〉 噪声〈=〉 号码〈10〉',
  '生肖〈鼠〉 噪声〈=〉 号码〈10〉 噪声〈=〉 金额〈20〉',
  '生肖〈鼠〉 噪声〈==〉 号码〈10〉',
  '号码〈20〉 噪声〈+〉 号码〈10〉 噪声〈=〉 金额〈30〉',
  '号码〈40〉 噪声〈-〉 号码〈10〉 噪声〈=〉 金额〈30〉',
])('stays as it is: %s', (note) => expect(read(note)).toBe(told(written(note))))

test('a mark before the sign ends the list', () => {
  const tokens = resolveLocalEqualsPricing(written('生肖〈鼠〉 噪声〈.=〉 号码〈10〉'))
  expect(toldWithKnowledge(tokens.slice(2))).toBe(`${EQUALS}{pricing.per-selection} 金额〈10〉`)
  // The token .= covers 1 to 3 and is split at 2: the mark gets a derived id, the sign keeps the
  // old one, and the two ranges meet without a gap.
  expect(tokens.slice(1)).toMatchObject([
    { id: 'evidence-2-list-terminator', start: 1, end: 2 },
    { id: 'evidence-2', start: 2, end: 3, roleHypothesis: { canonicalValue: 'per-selection' } },
    { id: 'evidence-3', roleHypothesis: { canonicalValue: '10' } },
  ])
})
