/*
 * Runs the pass on notes of tagged tokens and checks whether any issue comes back.
 */
import { expect, test } from 'vitest'
import { clausesOf } from './clauses-for-tests'
import { askAboutPackagesPricedEach } from './doubtful-packages'

const COVER = '噪声〈包〉{ontology.command.direct-zodiac-cover-verb}'

// Each later row changes one thing in the first: the marker, the selection or the word order.
test.each([
  [`属性〈红波〉 ${COVER} 介词〈各〉 金额〈100〉`, true],
  [`属性〈红波〉 ${COVER} 介词〈各号〉{pricing.per-selection} 金额〈100〉`, false],
  [`号码〈05〉 ${COVER} 介词〈各〉 金额〈100〉`, false],
  [`${COVER} 属性〈红波〉 介词〈各〉 金额〈100〉`, false],
])('%s', (note, isAsked) => {
  const { message, model } = clausesOf(note)
  expect(askAboutPackagesPricedEach(message, model).issues.length > 0).toBe(isAsked)
})
