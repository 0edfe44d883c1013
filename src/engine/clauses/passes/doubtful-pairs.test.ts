import { expect, test } from 'vitest'
import { clausesOf } from './clauses-for-tests'
import { askAboutLinesLikePairs } from './doubtful-pairs'

const PAIR = '号码〈48〉 介词 各〈-〉{pricing.per-selection structure.number-amount-pair} 金额〈30〉'

// Whether it is asked what the line above the price means.
test.each([
  [`号码〈16〉 噪声〈-〉 号码〈5〉 噪声〈\n〉 ${PAIR}`, true],
  [`号码〈16〉 噪声〈.〉 号码〈5〉 噪声〈\n〉 ${PAIR}`, false],
  [`号码〈16〉 噪声〈-〉 号码〈5〉 噪声〈-〉 ${PAIR}`, false],
])('%j', (note, isAsked) => {
  const { message, model } = clausesOf(note)
  expect(askAboutLinesLikePairs(message, model).issues.length > 0).toBe(isAsked)
})
