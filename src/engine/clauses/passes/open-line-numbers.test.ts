import { expect, test } from 'vitest'
import { clausesOf } from './clauses-for-tests'
import { askAboutOpenLineNumbers } from './open-line-numbers'

const ORDER = '号码〈14〉 介词〈各〉 金额〈50〉'

// Whether the order waits for the number at the head of a line.
test.each([
  [`噪声 fixed-group-list-unproved-price〈2〉 噪声〈.〉 ${ORDER}`, true],
  [`噪声 fixed-group-list-unproved-price〈2〉 噪声〈\n〉 ${ORDER}`, false],
  [`噪声 fixed-group-list-sequence-conflict〈30〉 噪声〈.〉 ${ORDER}`, true],
  [`噪声 fixed-group-list-ordinal〈2〉 噪声〈.〉 ${ORDER}`, false],
])('%j', (note, isAsked) => {
  const { message, model } = clausesOf(note)
  expect(askAboutOpenLineNumbers(message, model).issues.length > 0).toBe(isAsked)
})
