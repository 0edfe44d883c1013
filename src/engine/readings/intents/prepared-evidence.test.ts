import { expect, test } from 'vitest'
import { told, written } from '../../evidence/tokens-for-tests'
import { canonicalizeEvidenceTerms } from '../../terms/canonicalize-terms'
import { prepareEvidence } from './prepared-evidence'
import { prepared } from './prepared-for-tests'

const EACH = '介词〈各〉{pricing.per-selection ontology.pricing.per-selection}'

// What is selected, and what is paid for it.
test.each([
  ['玩法〈特码〉 号码〈01〉 号码〈02〉 金额〈10〉', '号码〈01〉 号码〈02〉'],

  ['号码 05〈5〉 噪声〈 〉 噪声〈复〉 号码 04〈4〉 生肖〈鼠〉', '号码 05〈5〉 号码 04〈4〉 生肖〈鼠〉'],

  // A number behind an attribute may be its price.
  ['玩法〈包红波〉 属性〈红波〉 噪声〈 〉 金额〈5〉', '属性〈红波〉'],
  ['属性〈红波〉 噪声〈 〉 号码 05〈5〉', '属性〈红波〉 号码 05〈5〉'],
  ['属性〈红波〉 号码 05〈5〉 金额〈10〉', '属性〈红波〉 号码 05〈5〉'],

  ['玩法〈三连尾〉 噪声〈123〉 金额〈10〉', '尾数〈1〉 尾数〈2〉 尾数〈3〉'],
  ['号码 01〈1〉 号码 02〈2〉 属性〈3尾〉', '属性 1尾〈1〉 属性 2尾〈2〉 属性〈3尾〉'],
  ['号码 01〈1〉 介词〈拖〉{selection-role.drag} 号码 02〈2〉 属性〈3尾〉', '号码 01〈1〉 号码 02〈2〉 属性〈3尾〉'],
])('%s', (note, selections) => {
  expect(told(prepared(written(note)).selectionTokens)).toBe(selections)
})

test('terms hold as far as their tokens are here', () => {
  const tokens = written(`号码〈01〉 ${EACH} 金额〈10〉`)
  const terms = canonicalizeEvidenceTerms(tokens)
  expect(prepareEvidence(tokens, terms).terms.onlyPerSelectionPricing).toBe(true)
  expect(prepareEvidence(tokens.slice(0, 1), terms).terms.canonicalTerms).toEqual([])
})
