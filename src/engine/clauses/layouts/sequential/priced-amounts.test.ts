import { expect, test } from 'vitest'
import type { ClauseMessage } from '../../clause-message'
import { messageOf } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { pricedAmounts } from './priced-amounts'

/** Each price as far as its relation goes, with the title behind it. */
const pricesOf = (message: ClauseMessage, requirePostfixSequence = false) =>
  pricedAmounts(message, requirePostfixSequence)?.map(({ amount, end, title }) => {
    const price = message.sourceText.slice(amount.start, end)
    return title ? `${price} under ${title.raw}` : price
  })

test.each([
  ['号码〈01〉 金额〈10〉 单位〈元〉 号码〈02〉 介词〈各〉 噪声〈 〉 金额〈20〉', ['10元', '20']],
  ['号码〈01〉 介词〈各〉 金额〈10〉 介词〈各〉 号码〈02〉 金额〈20〉', undefined], // the marker prices 02, not 20
  ['号码〈01〉 介词〈各〉 金额〈10〉 号码〈02〉 金额〈0〉 号码〈03〉 介词〈各〉 金额〈30〉', ['10', '30']], // 0 need not be priced
  ['命令 place-order〈买〉 号码〈01〉 金额〈10〉 命令 place-order〈买〉 号码〈02〉 金额〈20〉', ['10', '20']],
  ['命令 place-order〈买〉 号码〈01〉 金额〈10〉 号码〈02〉 金额〈20〉', undefined], // 买 is spent on the first
  [
    '生肖〈鼠〉 金额〈10〉 单位〈元〉 噪声〈 〉 玩法〈一肖〉{ontology.gameplay.postfix-zodiac-classifier} 生肖〈牛〉 金额〈20〉 单位〈元〉',
    ['10元 一肖', '20元'],
  ],
])('a price has something that ties it to its selections: %s', (note, prices) => {
  expect(pricesOf(messageOf(note))).toEqual(prices)
})

test.each([
  ['三中三01.02.03 100 04.05.06各20', ['100', '20']],
  ['三中三01.02.03 100老澳04.05.06各20', undefined],
  ['特肖鼠100 04各20', undefined], // the signs of 特肖 are orders of their own
])('the play tells the first price: %s', (text, prices) => {
  expect(pricesOf(orderOf(text))).toEqual(prices)
})

const TWO_TITLES = ['10三中三 under 三中三', '20五不中 under 五不中']

test.each([
  ['01.02.03各10三中三 04.05.06.07.08各20五不中', TWO_TITLES],
  ['01.02.03各10三中三 04.05.06.07各20五不中', ['10三中三 under 三中三', '20']], // a number is missing
  ['01.02.03各10 三中三04.05.06各20', ['10', '20']], // 三中三 belongs to 04
  ['01.02.03各10 三中三 04.05.06各20', ['10', '20']],
  ['01.02.03各10三中三04.05.06各20', ['10', '20']],
  ['01.02.03各10 三中三复式04.05.06.07各20', ['10', '20']],
  ['01.02.03各10 三中三 04.05.06各20 三中三07.08.09各30', ['10', '20', '30']],
  ['01.02.03各10 三中三 04各20', ['10 三中三 under 三中三', '20']], // 04 alone is nothing for 三中三
  ['01.02.03各10\n三中三 04各20', ['10', '20']], // but a heading rules what follows it
  ['01.02.03各10。三中三 04各20', ['10', '20']],
  ['01.02.03各10\n三中三各20\n04.05.06', ['10', '20']], // the price may stand first
  ['特码01.02.03各10三中三 04.05.06各20', ['10', '20']], // 01.02.03 have their play
  ['鼠牛各10三中三 04各20', ['10', '20']],
  ['01.02.03一个号10元三中三 04.05.06各20三中三', undefined], // a price for each number is none for a group
  ['01.02.03一个号10元三中三。04.05.06各20三中三', ['10元三中三 under 三中三', '20三中三 under 三中三']],
])('a play behind a price is its title: %j', (text, prices) => {
  expect(pricesOf(orderOf(text))).toEqual(prices)
})

test('who insists on titles gets no other row', () => {
  expect(pricesOf(orderOf('01.02.03各10三中三 04.05.06.07.08各20五不中'), true)).toEqual(TWO_TITLES)
  expect(pricesOf(orderOf('特码01各10 02各20'), true)).toBeUndefined()
  expect(pricesOf(orderOf('01各10 特码02各20'), true)).toBeUndefined()
})

const TWO_PRICES = '号码〈01〉 介词〈各〉 金额〈10〉 号码〈02〉 介词〈各〉 金额〈20〉'

test.each([
  [TWO_PRICES, ['10', '20']],
  [`${TWO_PRICES} 噪声〈\n〉 噪声〈(〉 号码〈03〉 噪声〈)〉`, undefined], // the price of the brackets stands elsewhere
  [`号码〈05〉 介词〈拖〉{selection-role.drag} 噪声〈(〉 ${TWO_PRICES}`, undefined],
  [`期数〈共3组〉{ontology.declaration.generated-combination-count} 玩法〈三中三〉 ${TWO_PRICES}`, undefined],
  [`期数〈共3组〉{ontology.declaration.generated-combination-count} ${TWO_PRICES} 玩法〈三中三〉`, ['10', '20']],
  [`${TWO_PRICES} 金额〈50〉{ontology.amount.ambiguous-next-selection-boundary} 单位〈元〉`, undefined],
])('what other layouts know is left to them: %j', (note, prices) => {
  expect(pricesOf(messageOf(note))).toEqual(prices)
})
