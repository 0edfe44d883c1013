/*
 * Pins down when a written amount counts as zero, and which words in and around a clause lead to a
 * question. In the second table, each row turns a note of marked words and a set of failure
 * details into a review, runs the collector on it and compares the result as one string of
 * surfaces and reason codes.
 */
import { expect, test } from 'vitest'
import { asked, reviewOf } from './reviews-for-tests'
import { collectPeripheralReviewIssues, isZeroAmountSurface } from './unknown-evidence-issues'

// 0块 is not zero here because the pattern takes only 元, 米, 斤 or 文 behind the zeros.
test.each([
  ['0', true],
  ['00.0', true],
  ['０ 元', true],
  ['0块', false],
  ['0.5', false],
  ['', false],
])('"%s" writes a zero amount: %s', (surface, isZero) => expect(isZeroAmountSurface(surface)).toBe(isZero))

const UNKNOWN_CORE = ['unknown-business-surface']

// 哦 stays unasked because ！0元又 stands between it and the clause, which is more than blanks and
// marks.
test.each([
  ['in the clause', '号码〈01〉 噪声〈啊〉 介词〈各〉', { pending: '啊' }, '〈啊〉semantic-ambiguity'],
  ['noise', '号码〈01〉 噪声〈啊〉 介词〈各〉', { pending: '啊', noise: '啊' }, ''],
  [
    'noise that may be a part of an unknown core',
    '号码〈01〉 噪声〈啊〉 噪声〈ab元〉 噪声〈a5〉 介词〈各〉',
    { pending: '啊 ab元 a5', noise: '啊 ab元 a5', reasonCodes: UNKNOWN_CORE },
    '〈ab元〉semantic-ambiguity 〈a5〉semantic-ambiguity',
  ],
  [
    'noise where the price is in doubt',
    '号码〈01〉 介词〈各〉 噪声〈a5〉',
    { pending: 'a5', noise: 'a5', reasonCodes: [...UNKNOWN_CORE, 'pricing-basis-conflict'] },
    '',
  ],
  [
    'beside the clause',
    '噪声〈啊〉 噪声〈，〉 号码〈01〉 介词〈各〉 噪声〈！〉 噪声〈0元〉 噪声〈又〉 噪声〈哦〉',
    { clause: '01 各', pending: '啊 0元 哦' },
    '〈啊〉unknown-business-surface 〈0元〉non-positive-amount',
  ],
  [
    'noise beside the clause',
    '号码〈01〉 介词〈各〉 噪声〈a5〉',
    { clause: '01 各', pending: 'a5', noise: 'a5', reasonCodes: UNKNOWN_CORE },
    '',
  ],
  [
    'a unit that has lost its amount',
    '噪声〈块〉 号码〈01〉 介词〈各〉 噪声〈 〉 噪声〈元〉',
    { clause: '01 各', pending: '块 元', reasonCodes: ['missing-amount'] },
    '〈块〉missing-amount 〈01各 元〉missing-amount',
  ],
])('what stands open: %s', (_, note, failure, question) =>
  expect(asked(collectPeripheralReviewIssues, reviewOf(note, failure))).toBe(question),
)
