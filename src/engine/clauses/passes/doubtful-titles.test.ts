import { expect, test } from 'vitest'
import { clausesOf } from './clauses-for-tests'
import { askAboutOpenLineNumbers, askAboutPartsOfTitles } from './doubtful-titles'

const EACH = '介词〈各〉 金额〈20〉'
test.each([
  ['噪声〈平〉', '属性〈3尾〉', true],
  ['噪声〈连〉 噪声〈 〉', '生肖〈鼠〉 生肖〈牛〉', true],
  ['噪声〈平〉 噪声〈，〉', '属性〈3尾〉', false],
  ['噪声〈平〉 噪声〈：〉', '生肖〈鸡〉', true],
  ['噪声〈平〉', '玩法〈特码〉 号码〈03〉', false],
  ['噪声〈正码〉', '号码〈03〉', true],
  ['噪声〈连〉', '生肖〈鼠〉 玩法〈平特〉', true],
])('%s before %s', (part, order, isAsked) => {
  const { message, model } = clausesOf(`~${part}`, `${order} ${EACH}`)
  const { clauses, issues } = askAboutPartsOfTitles(message, model)
  expect(issues.length > 0).toBe(isAsked)
  expect(clauses[0]?.sourceRange.start === 0).toBe(isAsked)
})

// A play that nobody knows rules the orders below it, up to the next play.
test.each([
  ['正码', '号码〈04〉', [true, true]],
  ['正码', '玩法〈特码〉 号码〈04〉', [true, false]],
  ['老彩', '彩种〈香港〉 号码〈04〉', [true, false]],
  ['今晚不开', '彩种〈香港〉 号码〈04〉', [true, false]],
  ['好的', '号码〈04〉', [false, false]],
])('%s above 03, and %s', (title, next, areAsked) => {
  const { message, model } = clausesOf(
    `~噪声〈${title}〉 噪声〈\n〉`,
    `号码〈03〉 ${EACH}`,
    `噪声〈\n〉 ${next} ${EACH}`,
  )
  const asked = askAboutPartsOfTitles(message, model).issues.flatMap(({ clauseIds }) => clauseIds)
  expect(model.clauses.map(({ clauseId }) => asked.includes(clauseId))).toEqual(areAsked)
})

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
