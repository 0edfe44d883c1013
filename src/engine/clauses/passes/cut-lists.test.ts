import { expect, test } from 'vitest'
import { clausesOf } from './clauses-for-tests'
import { askAboutCutLists } from './cut-lists'

// Whether it is asked what the price in front is for.
test.each([
  [['介词〈各〉 金额〈10〉 号码〈01〉', '~噪声〈 〉', '号码〈02〉 噪声〈 〉 号码〈03〉'], true],
  [['介词〈各〉 金额〈10〉 号码〈01〉', '~噪声〈\n〉', '号码〈02〉 噪声〈 〉 号码〈03〉'], false],
  [['介词〈各〉 金额〈10〉 号码〈01〉', '~噪声〈 〉', '号码〈02〉 介词〈各〉 金额〈20〉'], false],
  [['号码〈01〉 介词〈各〉 金额〈10〉', '~噪声〈 〉', '号码〈02〉 噪声〈 〉 号码〈03〉'], false],
  // Prices above their lists, of which the last has none behind it.
  [
    ['介词〈各〉 金额〈10〉 噪声〈\n〉 号码〈01〉', '号码〈02〉 介词〈各〉 金额〈20〉', '~噪声〈\n〉', '号码〈03〉'],
    true,
  ],
  [['介词〈各〉 号码〈05〉 噪声〈 〉 号码〈12〉 介词〈各〉 金额〈50〉', '~噪声〈\n〉', '号码〈03〉'], false],
  [['玩法〈三中三〉 介词〈每组〉 金额〈10〉 号码〈01〉 号码〈02〉 号码〈03〉', '~噪声〈\n〉', '号码〈04〉'], false],
  // A price that touches the sign before it.
  [['玩法〈平特〉 生肖〈羊〉 金额〈50〉', '~生肖〈猴〉', '金额〈60〉 噪声〈 〉 生肖〈鸡〉'], true],
  [['玩法〈平特〉 生肖〈羊〉 金额〈50〉', '~噪声〈 〉', '金额〈60〉 噪声〈 〉 生肖〈鸡〉'], false],
])('%j', (notes, isAsked) => {
  const { message, model } = clausesOf(...notes)
  expect(askAboutCutLists(message, model).issues.length > 0).toBe(isAsked)
})
