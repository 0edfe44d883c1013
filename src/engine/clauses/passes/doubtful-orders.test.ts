import { expect, test } from 'vitest'
import { clausesOf } from './clauses-for-tests'
import { askAboutDoubtfulOrders } from './doubtful-orders'

const PAIR = '号码〈48〉 介词 各〈-〉{pricing.per-selection structure.number-amount-pair} 金额〈30〉'
const DOTS = '号码〈01〉 噪声〈.〉 号码〈02〉 噪声〈.〉 号码〈03〉'

// Whether it is asked what the line above the price means.
test.each([
  [`号码〈16〉 噪声〈-〉 号码〈5〉 噪声〈\n〉 ${PAIR}`, true],
  [`号码〈16〉 噪声〈.〉 号码〈5〉 噪声〈\n〉 ${PAIR}`, false],
  [`号码〈16〉 噪声〈-〉 号码〈5〉 噪声〈-〉 ${PAIR}`, false],
  [`号码〈01〉 噪声〈-〉 号码〈13〉 噪声〈-〉 号码〈20〉 噪声〈\n〉 号码〈14〉 噪声〈-〉 ${PAIR}`, true],
  [`号码〈01〉 噪声〈-〉 号码〈13〉 噪声〈-〉 号码〈25〉 噪声〈\n〉 号码〈14〉 噪声〈-〉 ${PAIR}`, true],
  [`号码〈01〉 噪声〈-〉 号码〈13〉 噪声〈-〉 号码〈26〉 噪声〈\n〉 号码〈14〉 噪声〈-〉 ${PAIR}`, false],
  // Pairs within one line.
  ['号码〈05〉 噪声〈/〉 号码〈20〉 噪声〈.〉 号码〈18〉 介词 各〈/〉{structure.number-amount-pair} 金额〈30〉', true],
  ['号码〈05〉 噪声〈/〉 号码〈20〉 噪声〈/〉 号码〈18〉 介词 各〈/〉{structure.number-amount-pair} 金额〈30〉', false],
  [`${DOTS} 噪声〈/〉 号码〈10〉 噪声〈 〉 ${DOTS} 介词 各〈/〉{structure.number-amount-pair} 金额〈20〉`, true],
  [`${DOTS} 噪声〈/〉 号码〈04〉 噪声〈 〉 ${DOTS} 介词 各〈/〉{structure.number-amount-pair} 金额〈20〉`, false],
  ['号码〈01〉 噪声〈//〉 号码〈20〉 噪声〈 〉 号码〈02〉 噪声〈//〉 号码〈30〉 介词〈各〉 金额〈10〉', true],
  // A time of day.
  ['号码〈12〉 介词 各〈:〉{structure.number-amount-pair} 金额〈30〉', true],
  ['号码〈12〉 介词 各〈:〉{structure.number-amount-pair} 金额〈100〉', false],
  // A date above the orders.
  ['号码〈6〉 介词 各〈/〉{structure.number-amount-pair} 金额〈5〉 噪声〈\n〉 号码〈01〉 介词〈各〉 金额〈10〉', true],
  [
    '号码〈06〉 介词 各〈/〉{structure.number-amount-pair} 金额〈5〉 噪声〈\n〉 号码〈01〉 介词〈各〉 金额〈10〉',
    false,
  ],
  // A pair in front of a list.
  ['号码〈11〉 噪声〈-〉 号码〈20〉 噪声〈\n〉 号码〈06〉 介词〈各〉 金额〈5〉', true],
  ['号码〈11〉 噪声〈-〉 号码〈20〉 噪声〈-〉 号码〈06〉 介词〈各〉 金额〈5〉', false],
  [`号码〈05〉 噪声〈-〉 号码〈10〉 噪声〈 〉 号码〈12〉 噪声〈-〉 号码〈24〉 介词〈各〉 金额〈5〉`, false], // nobody stakes 24
  ['号码〈10〉 噪声〈 〉 号码〈5〉 噪声〈\n〉 号码〈19〉 介词 各〈=〉 金额〈15〉', true],
  ['号码〈10〉 噪声〈 〉 号码〈12〉 噪声〈\n〉 号码〈19〉 介词 各〈=〉 金额〈15〉', false],
  // Tails that may be a price.
  ['玩法〈平尾〉 尾数〈6〉 噪声〈 〉 尾数〈4〉 尾数〈0〉 噪声〈，〉 尾数〈2〉 介词〈各〉 金额〈15〉', true],
  ['玩法〈平尾〉 尾数〈6〉 尾数〈4〉 尾数〈0〉 噪声〈，〉 尾数〈2〉 介词〈各〉 金额〈15〉', false],
  // A list with a sign of its own before the last number.
  [`${DOTS} 噪声〈-〉 号码〈20〉 噪声〈\n〉 号码〈08〉 介词〈各〉 金额〈5〉`, true],
  [`${DOTS} 噪声〈/〉 号码〈5〉 噪声〈，〉 号码〈08〉 介词〈各〉 金额〈5〉`, true],
  [`${DOTS} 噪声〈-〉 号码〈21〉 噪声〈\n〉 号码〈08〉 介词〈各〉 金额〈5〉`, false],
  [`${DOTS} 噪声〈.〉 号码〈20〉 噪声〈\n〉 号码〈08〉 介词〈各〉 金额〈5〉`, false],
  // Lists parted by that sign.
  [`${DOTS} 噪声〈/〉 号码〈10〉 噪声〈.〉 号码〈22〉 介词〈各〉 金额〈5〉`, false],
  [`${DOTS} 噪声〈/〉 号码〈10〉 噪声〈 〉 号码〈12〉 噪声〈/〉 号码〈24〉 介词〈各〉 金额〈5〉`, false],
  [`玩法〈二中二〉 号码〈01〉 噪声〈-〉 号码〈20〉 噪声〈\n〉 介词〈各〉 金额〈5〉`, false],
  // Whoever writes 01 writes 05 too.
  [`${DOTS} 噪声〈.〉 号码〈5〉 噪声〈\n〉 号码〈08〉 介词〈各〉 金额〈5〉`, true],
  [`${DOTS} 噪声〈.〉 号码〈5〉 噪声〈\n〉 号码〈8〉 介词〈各〉 金额〈5〉`, false],
  // A number behind a list with dots.
  [`${DOTS} 噪声〈 〉 号码〈10〉 噪声〈，〉 号码〈04〉 介词〈各〉 金额〈5〉`, true],
  [`${DOTS} 噪声〈 〉 号码〈10〉 噪声〈.〉 号码〈04〉 介词〈各〉 金额〈5〉`, false],
  [`${DOTS} 噪声〈 〉 号码〈10〉 介词〈各〉 金额〈5〉`, false],
  ['号码〈01〉 噪声〈-〉 号码〈02〉 噪声〈 〉 号码〈10〉 噪声〈，〉 号码〈04〉 介词〈各〉 金额〈5〉', true],
  // A number behind a title that follows its list.
  [`${DOTS} 玩法〈三中三〉 号码〈10〉 噪声〈。〉 ${DOTS} 介词〈各〉 金额〈5〉`, true],
  [`${DOTS} 玩法〈三中三〉 号码〈10〉 噪声〈.〉 ${DOTS} 介词〈各〉 金额〈5〉`, false],
  [`玩法〈三中三〉 号码〈10〉 噪声〈。〉 ${DOTS} 介词〈各〉 金额〈5〉`, false],
  // A dot that may be a decimal point.
  ['号码〈12〉 介词〈各〉 噪声〈.〉 金额〈5〉', true],
  ['号码〈12〉 介词 各〈=.〉{structure.number-amount-pair} 金额〈5〉', true],
  ['号码〈12〉 介词〈各〉 噪声〈。〉 金额〈5〉', false],
  // A draw in the middle of a list.
  ['号码〈05〉 彩种〈香港〉 号码〈02〉 介词〈各〉 金额〈10〉', true],
  ['彩种〈香港〉 号码〈05〉 号码〈02〉 介词〈各〉 金额〈10〉', false],
  // A numeral that may count the lines.
  ['玩法〈特码〉 号码 01〈一〉 噪声〈、〉 号码〈12〉 介词〈各〉 金额〈50〉', true],
  ['玩法〈特码〉 号码 01〈一〉 噪声〈、〉 号码 02〈二〉 介词〈各〉 金额〈50〉', false],
])('%j', (note, isAsked) => {
  const { message, model } = clausesOf(note)
  expect(askAboutDoubtfulOrders(message, model).issues.length > 0).toBe(isAsked)
})

// The second line has a price of its own.
test.each([
  ['13', 2],
  ['100', 0],
])('01/%s above 02/14各5', (amount, count) => {
  const pair = `号码〈01〉 介词 各〈/〉{structure.number-amount-pair} 金额〈${amount}〉`
  const { message, model } = clausesOf(pair, '~噪声〈\n〉', '号码〈02〉 噪声〈/〉 号码〈14〉 介词〈各〉 金额〈5〉')
  expect(askAboutDoubtfulOrders(message, model).issues).toHaveLength(count)
})

test.each([
  ['-', '，', true],
  ['，', '-', false],
])('二连尾6.1尾%s2%s5尾各2', (before, behind, isAsked) => {
  const second = `尾数〈2〉 噪声〈${behind}〉 尾数〈5〉 介词〈各〉 金额〈2〉`
  const { message, model } = clausesOf('玩法〈二连尾〉 尾数〈6〉 噪声〈.〉 尾数〈1〉', `~噪声〈${before}〉`, second)
  const gameplayTokenIds = model.clauses[0]?.gameplayTokenIds ?? []
  const clauses = model.clauses.map((clause) => ({ ...clause, gameplayTokenIds }))
  expect(askAboutDoubtfulOrders(message, { ...model, clauses }).issues.length > 0).toBe(isAsked)
})

test.each([
  '噪声〈\n〉 号码〈02〉 噪声〈-〉 号码〈30〉 噪声〈\n〉 介词〈各〉 金额〈10〉',
  '噪声〈\n〉 号码〈02〉 噪声〈-〉 号码〈30〉 介词〈各〉 金额〈10〉',
])('lines that look like the pair above them: %j', (list) => {
  const { message, model } = clausesOf(PAIR, list)
  expect(askAboutDoubtfulOrders(message, model).issues.flatMap(({ clauseIds }) => clauseIds)).toEqual([
    'clause-1',
    'clause-2',
  ])
})

// The stop may join the numbers of a second group.
test.each([
  ['。', true],
  ['.', false],
])('46%s48/29。18', (joint, isAsked) => {
  const priced = `号码〈46〉 噪声〈${joint}〉 号码〈48〉 介词 各〈/〉{structure.number-amount-pair} 金额〈29〉`
  const { message, model } = clausesOf(priced, '~噪声〈。〉', '号码〈18〉')
  expect(askAboutDoubtfulOrders(message, model).issues.length > 0).toBe(isAsked)
})
