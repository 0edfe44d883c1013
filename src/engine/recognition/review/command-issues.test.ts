import { expect, test } from 'vitest'
import { collectActionIssues, collectCancellationIssues, collectPriceAmendmentIssues } from './command-issues'
import { asked, reviewOf } from './reviews-for-tests'

const MODIFIER = '{ontology.command.unresolved-business-modifier}'

test.each([
  [`号码〈01〉 噪声〈再加〉${MODIFIER}`, '〈再加〉确认是否加钱'],
  [`号码〈01〉 噪声〈再加5〉${MODIFIER}`, ''], // it says how much
  ['命令〈先停〉{ontology.command.suspend} 号码〈01〉', '〈先停〉确认是否暂停'],
])('%s', (note, question) => expect(asked(collectActionIssues, reviewOf(note))).toBe(question))

test('a cancellation is asked about where its word is known', () => {
  const reasonCodes = ['cancellation-requires-manual-confirmation']
  const cancelled = reviewOf('撤销〈撤〉 噪声〈一下〉', { reasonCodes, understood: { command: '撤' } })
  expect(asked(collectCancellationIssues, cancelled)).toBe('〈撤〉cancellation-request')
  expect(asked(collectCancellationIssues, reviewOf('噪声〈那单〉', { reasonCodes }))).toBe('')
})

test.each([
  ['金额〈20〉 单位〈元〉', '〈改成20元〉这句要求改价'],
  ['噪声〈，〉 金额〈20〉 单位〈元〉', '〈改成〉这句要求改价'], // the amount is another matter
  ['号码〈02〉', ''], // no second price
])('10改成 %s', (behind, question) => {
  const note = `号码〈01〉 介词〈各〉 金额〈10〉 噪声〈改成〉${MODIFIER} ${behind}`
  expect(asked(collectPriceAmendmentIssues, reviewOf(note, { pending: '改成' }))).toBe(question)
})
