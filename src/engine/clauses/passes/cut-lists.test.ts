import { expect, test } from 'vitest'
import { clausesOf } from './clauses-for-tests'
import { askAboutCutLists } from './cut-lists'

// Whether it is asked what the price in front is for.
test.each([
  [['介词〈各〉 金额〈10〉 号码〈01〉', '~噪声〈 〉', '号码〈02〉 噪声〈 〉 号码〈03〉'], true],
  [['介词〈各〉 金额〈10〉 号码〈01〉', '~噪声〈\n〉', '号码〈02〉 噪声〈 〉 号码〈03〉'], false],
  [['介词〈各〉 金额〈10〉 号码〈01〉', '~噪声〈 〉', '号码〈02〉 介词〈各〉 金额〈20〉'], false],
  [['号码〈01〉 介词〈各〉 金额〈10〉', '~噪声〈 〉', '号码〈02〉 噪声〈 〉 号码〈03〉'], false],
])('%j', (notes, isAsked) => {
  const { message, model } = clausesOf(...notes)
  expect(askAboutCutLists(message, model).issues.length > 0).toBe(isAsked)
})
