import { expect, test } from 'vitest'
import type { ScopePricingBasis } from '../clause-scope'
import { inShort } from '../messages-for-tests'
import { clausesOf } from './clauses-for-tests'
import { continueEarlierPlays, playAllAsSaid } from './continued-plays'

/** What the clauses become below a first one that has its price on this basis. */
function below(basis: ScopePricingBasis, ...notes: readonly string[]): string {
  const { message, model } = clausesOf(...notes)
  const pricingBindings = model.pricingBindings.map((price, place) => (place === 0 ? { ...price, basis } : price))
  const continued = inShort(message, continueEarlierPlays(message, { ...model, pricingBindings }))
  return continued.split(' | ').slice(1).join(' | ')
}

const EACH = '介词〈各〉 金额〈5〉'
const FOUR = '号码〈05〉 号码〈06〉 号码〈07〉 号码〈08〉'
const POOL = `玩法〈三中三〉 噪声〈复式〉{grouping.system-combination} 号码〈01〉 号码〈02〉 号码〈03〉 号码〈04〉 ${EACH}`

// Below 三中三复式01.02.03.04各5.
test.each([
  [[`${FOUR} 号码〈09〉 号码〈10〉 ${EACH}`], '05 06 07 08 09 10 = 5 per-selection'],
  [[`${FOUR} 介词〈各号〉{pricing.per-selection} 金额〈5〉`], '05 06 07 08 = 5 per-selection'],
  [[`号码〈05〉 号码〈06〉 ${EACH}`], '05 06 = 5 per-selection'],
  [[`生肖〈虎〉 生肖〈兔〉 生肖〈龙〉 生肖〈蛇〉 ${EACH}`], '虎 兔 龙 蛇 = 5 per-selection'],
  [[`噪声〈\n〉 彩种〈香港〉 ${FOUR} ${EACH}`], '05 06 07 08 = 5 per-selection'],
  [[`玩法〈特码〉 ${FOUR} ${EACH}`], '特码: 05 06 07 08 = 5 per-selection'],
])('%j', (notes, clauses) => expect(below('per-generated-combination', POOL, ...notes)).toBe(clauses))

const GROUP = `号码〈01〉 号码〈02〉 号码〈03〉 ${EACH}`
const NEXT = `号码〈04〉 号码〈05〉 号码〈06〉 ${EACH}`

// A region behind a price ends no play; one that opens a line does, unless a heading stands above such lines.
test.each([
  [[`玩法〈三中三〉 ${GROUP} 彩种〈香港〉`, `噪声〈\n〉 ${NEXT}`], '三中三: 04 05 06 = 5 per-source-group'],
  [[`玩法〈三中三〉 ${GROUP}`, `噪声〈\n〉 彩种〈香港〉 ${NEXT}`], '04 05 06 = 5 per-selection'],
  [
    [`玩法〈三中三〉 噪声〈\n〉 彩种〈老澳〉 ${GROUP}`, `噪声〈\n〉 彩种〈香港〉 ${NEXT}`],
    '三中三: 04 05 06 = 5 per-source-group',
  ],
  [[`玩法〈三中三〉 ${GROUP} 彩种〈香港〉`, `噪声〈\n〉 ${FOUR} ${EACH}`], '05 06 07 08 = 5 per-selection'],
  [[`玩法〈三中三〉 噪声〈\n〉 ${GROUP}`, `噪声〈\n〉 ${NEXT}`], '三中三: 04 05 06 = 5 per-source-group'],
  [[`玩法〈三中三〉 ${GROUP}`, `噪声〈\n〉 ${NEXT}`], '04 05 06 = 5 per-selection'], // the layouts have parted them
  [[`玩法〈三中三〉 ${GROUP} 彩种〈香港〉`, NEXT], '04 05 06 = 5 per-selection'], // it may as well open what follows
  [[`玩法〈特肖〉 生肖〈鼠〉 ${EACH} 彩种〈香港〉`, `噪声〈\n〉 生肖〈牛〉 ${EACH}`], '特肖: 牛 = 5 per-selection'],
])('%j', (notes, clauses) => expect(below('per-source-group', ...notes)).toBe(clauses))

test('a tail alone goes on with the tails above it', () => {
  const tail = (digit: string): string => `尾数〈${digit}〉 金额〈5〉`
  expect(below('per-clause', `玩法〈平尾〉 ${tail('1')}`, tail('2'))).toBe('平尾: 2 = 5 per-clause')
  expect(below('per-clause', `玩法〈平尾〉 ${tail('1')}`, `号码〈02〉 ${EACH}`)).toBe('02 = 5 per-selection')
})

// What is said of all rules the signs without a play of their own.
test.each([
  ['噪声〈都是〉 玩法 平特一肖〈平特〉', '平特: 虎 = 50 per-selection'],
  ['玩法 平特一肖〈平特〉', '虎 = 50 per-selection'],
])('虎50 兔50 %s', (title, first) => {
  const { message, model } = clausesOf('生肖〈虎〉 金额〈50〉', `生肖〈兔〉 金额〈50〉 ${title}`)
  expect(inShort(message, playAllAsSaid(message, model)).split(' | ')[0]).toBe(first)
})
