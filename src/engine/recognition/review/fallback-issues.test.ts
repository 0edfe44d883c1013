/*
 * Checks which question a clause gets when it falls to collectFallbackReviewIssues. Each note
 * spells a message as pieces of role〈words〉, reviewOf builds a review from it, and asked writes
 * each issue as 〈place〉prompt, or with its code where there is no prompt.
 */
import { expect, test } from 'vitest'
import { collectFallbackReviewIssues } from './fallback-issues'
import { asked, reviewOf } from './reviews-for-tests'

const unknown = { tokenId: 'evidence-1', sourceRange: { start: 0, end: 1 }, reasonCode: 'unknown-business-surface' }

// Both rows give the same unknown evidence. In the first, 能不能 is found in the message and takes
// the place, though 特碰 comes before it; in the second no such word is found, so the place of the
// unknown evidence is used.
test.each([
  ['噪声〈特碰〉 噪声〈能不能〉 号码〈05〉', '〈能不能〉“能不能”表示计划或询问，未作为订单'],
  ['噪声〈特碰〉 号码〈05〉', '〈特碰〉“特碰”表示计划或询问，未作为订单'],
])('a plan is told by its word: %s', (note, question) => {
  const review = reviewOf(note, { plannedMessage: true, unknownEvidence: [unknown] })
  expect(asked(collectFallbackReviewIssues, review)).toBe(question)
})

// The reason codes help to steer the rows: an early question takes some, and the rest fall to the
// last resort. The last row gives no reason at all and still expects a question on the whole
// clause.
test.each([
  [
    'a play that cannot be ordered',
    '玩法〈特碰〉 号码〈05〉',
    { understood: { gameplay: '特碰' } },
    '〈特碰〉“特碰”玩法暂不支持',
  ],
  [
    'a zero that no clause owns',
    '号码〈05〉 介词〈各〉 噪声〈 〉 噪声〈0元〉',
    { clause: '05 各', reasonCodes: ['missing-amount'], understood: { pricing: '各' } },
    '〈0元〉“0元”金额必须大于0',
  ],
  [
    'two regions',
    '彩种〈香港〉 号码〈05〉 彩种〈老澳〉',
    { reasonCodes: ['region-conflict'], understood: { region: '香港 老澳' } },
    '〈香港05老澳〉region-conflict',
  ],
  [
    'an amount that nothing was chosen for',
    '噪声〈那个〉 金额〈10〉',
    {
      reasonCodes: ['unknown-business-surface', 'amount-scope-conflict'],
      pending: '那个',
    },
    '〈那个10〉semantic-ambiguity',
  ],
  [
    'words that say nothing together',
    '噪声〈大〉{ontology.attribute.short} 金额〈500〉',
    { pending: '大' },
    '〈大500〉semantic-ambiguity',
  ],
  [
    'a list of numbers and nothing else',
    '号码〈05〉 噪声〈.〉 号码〈06〉',
    { reasonCodes: ['missing-amount'] },
    '〈05〉没写金额 〈06〉没写金额',
  ],
  [
    'an amount without a word that says so',
    '号码〈05〉 噪声〈.〉 号码〈06〉 噪声〈 〉 金额〈20〉',
    {
      reasonCodes: ['missing-amount'],
      candidateInterpretations: [
        {
          role: 'gameplay',
          value: '号码',
          missingEvidence: ['per-selection-pricing-marker'],
          blockedBy: [],
          evidenceTokenIds: [],
        },
      ],
    },
    '〈05.06 20〉“05.06 20”缺少金额介词',
  ],
  [
    'a price without an amount',
    '号码〈05〉 介词〈各〉 噪声〈吧〉',
    { reasonCodes: ['missing-amount'], understood: { pricing: '各' } },
    '〈各〉missing-amount',
  ],
  ['nothing at all', '号码〈05〉', {}, '〈05〉semantic-ambiguity'],
] as const)('%s', (_, note, failure, question) =>
  expect(asked(collectFallbackReviewIssues, reviewOf(note, failure))).toBe(question),
)
