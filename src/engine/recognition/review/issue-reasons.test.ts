/*
 * Checks the two pure functions behind a question's text: the wording for a code, and the one code
 * chosen from a clause's many.
 */
import { expect, test } from 'vitest'
import { issueReason, reviewReasonCode } from './issue-reasons'

// Full-width digits and inner spaces are normalised, so ５ ０ reads as 50. Blank text is quoted
// untrimmed, as trimming would leave nothing between the quotes.
test.each([
  ['５ ０', 'invalid-number-token', '50不在01至49内'],
  [' 5a ', 'invalid-number-token', '“5a”不是合法号码'],
  ['  ', 'planned-bet-intent', '“  ”是计划或询问，不是订单'],
  ['01各10', 'software-contract-error', '“01各10”处理失败'],
] as const)('%s, %s', (text, code, reason) => expect(issueReason(text, code)).toBe(reason))

// The first rule that fits decides, whatever else the codes say.
test.each([
  [['missing-amount', 'invalid-number-token'], 'invalid-number-token'],
  [['region-conflict', 'cancellation-requires-manual-confirmation'], 'cancellation-request'],
  [['region-conflict', 'declared-total-ignored'], 'semantic-ambiguity'],
  [['pricing-incomplete', 'missing-gameplay'], 'missing-amount'],
  [['pricing-incomplete', 'region-conflict'], 'semantic-ambiguity'],
  [['gameplay-conflict', 'region-conflict'], 'region-conflict'],
  [['selection-extra', 'gameplay-conflict'], 'gameplay-conflict'],
  [['selection-extra'], 'missing-selection'],
  [[], 'semantic-ambiguity'],
] as const)('%j comes down to %s', (codes, code) => expect(reviewReasonCode(codes)).toBe(code))
