import { expect, test } from 'vitest'
import { setUpScan } from '../scan-setup'
import { textOf, told, written } from '../tokens-for-tests'
import { lateTotalsAndTails } from './late-totals-and-tails'

const EACH = '介词〈各〉{ontology.pricing.per-selection}'
const FOLLOW_UP = '{ontology.amount.competing-unpriced-followup}'

test.each([
  // The next selection, whose price is missing
  [`号码〈01〉 ${EACH} 金额〈10〉 号码〈02〉 ${EACH} 金额〈20〉 噪声〈 〉 金额〈8〉${FOLLOW_UP}`, '号码 08〈8〉'],
  [`号码〈01〉 ${EACH} 金额〈10〉 噪声〈 〉 金额〈8〉${FOLLOW_UP}`, ''],
  [`属性〈大〉 介词〈各号〉 金额〈10〉 噪声〈 〉 金额〈8〉${FOLLOW_UP}`, '号码 08〈8〉'],
  [`属性〈大〉 ${EACH} 金额〈10〉 噪声〈 〉 金额〈8〉${FOLLOW_UP}`, ''],
  [`属性〈大〉 介词〈各号〉 金额〈10〉 噪声〈 〉 金额〈8〉${FOLLOW_UP} 单位〈元〉`, ''],
  [`属性〈大〉 介词〈各号〉 金额〈10〉 噪声〈 〉 金额〈50〉${FOLLOW_UP}`, ''],

  // What the orders come to
  [
    `号码〈01〉 ${EACH} 金额〈50〉 号码〈02〉 ${EACH} 金额〈100〉 噪声〈。〉 号码〈150〉 单位〈元〉`,
    '合计 共150〈150〉',
  ],
  [`号码〈01〉 ${EACH} 金额〈50〉 号码〈02〉 ${EACH} 金额〈100〉 噪声〈。〉 号码〈60〉`, ''], // too little for a total
  [`号码〈01〉 ${EACH} 金额〈50〉 号码〈02〉 ${EACH} 金额〈100〉 噪声〈,〉 号码〈150〉`, ''],
  [`号码〈01〉 ${EACH} 金额〈50〉 号码〈02〉 ${EACH} 金额〈100〉 号码〈03〉 噪声〈。〉 号码〈150〉`, ''],
  [`号码〈01〉 ${EACH} 金额〈150〉 噪声〈。〉 号码〈150〉`, ''],
  [
    `号码〈12〉 号码〈24〉 ${EACH} 金额〈10〉 噪声〈，〉 号码〈2〉 介词〈个〉 金额〈20〉`,
    '噪声 validated-selection-count〈2〉 噪声 validated-selection-count〈个〉 合计 共20〈20〉',
  ],
  [`号码〈12〉 号码〈24〉 ${EACH} 金额〈10〉 噪声〈，〉 号码〈2〉 介词〈个〉 金额〈30〉`, ''],
  [`号码〈12〉 ${EACH} 金额〈10〉 噪声〈，〉 号码〈2〉 介词〈个〉 金额〈20〉`, ''], // 02 for 20

  // Tails
  [`玩法〈三连尾〉 号码〈1〉 号码〈2〉 属性〈3尾〉 ${EACH} 金额〈10〉`, '尾数〈1〉 尾数〈2〉 尾数 3〈3尾〉'],
  [`玩法〈三连尾〉 号码〈1〉 号码〈2〉 ${EACH} 金额〈10〉`, ''],
  [`玩法〈三连尾〉 号码〈1〉 号码〈2〉 号码〈2〉 ${EACH} 金额〈10〉`, ''],
  [`玩法〈三连尾〉 彩种〈香港〉 号码〈1〉 号码〈2〉 号码〈3〉 ${EACH} 金额〈10〉`, ''],
  [
    `玩法〈三连尾〉 尾数〈1〉 尾数〈2〉 尾数〈3〉 ${EACH} 金额〈10〉 号码〈4〉 号码〈5〉 号码〈6〉 ${EACH} 金额〈20〉`,
    '尾数〈4〉 尾数〈5〉 尾数〈6〉',
  ],

  // 组
  ['玩法〈三连肖〉 生肖〈鼠〉 生肖〈牛〉 生肖〈虎〉 噪声〈组〉 号码〈05〉', '介词 各组〈组〉 金额 5〈05〉'],
  ['玩法〈三连肖〉 生肖〈鼠〉 生肖〈牛〉 噪声〈组〉 号码〈05〉', ''],
  [
    '玩法〈二中二〉 号码〈01〉 号码〈02〉 噪声〈/〉 号码〈03〉 号码〈04〉 噪声〈组〉 号码〈05〉',
    '介词 各组〈组〉 金额 5〈05〉',
  ],
  [`玩法〈三连肖〉 生肖〈鼠〉 生肖〈牛〉 生肖〈虎〉 ${EACH} 噪声〈组〉 号码〈05〉`, ''],
  ['玩法〈三连肖〉 生肖〈鼠〉 生肖〈牛〉 生肖〈虎〉 噪声〈组〉 噪声〈=〉 号码〈05〉', ''],
])('%s', (note, expected) => {
  const tokens = written(note)
  const repaired = lateTotalsAndTails(tokens, setUpScan(textOf(tokens)))
  expect(told(repaired.filter((token) => !tokens.includes(token)))).toBe(expected)
})
