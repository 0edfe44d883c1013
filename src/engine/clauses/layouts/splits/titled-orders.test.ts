/*
 * Real order texts are scanned and canonicalised here, then split with the real builders, so the
 * rows cover the whole path from text to clauses. An empty expectation means that the split was
 * refused as a whole and the model passed in came back.
 */
import { expect, test } from 'vitest'
import { scanOrderEvidence } from '../../../evidence/scan-order-evidence'
import { canonicalizeEvidenceTerms } from '../../../terms/canonicalize-terms'
import { clauseBuilders } from '../../clause-builders'
import { clauseMessage } from '../../clause-message'
import { createClauseScope } from '../../clause-scope'
import { inShort } from '../../messages-for-tests'
import { titledOrders } from './titled-orders'

/**
 * It has no clauses, so it prints as an empty string and cannot be confused with a successful
 * split.
 */
const OPEN = createClauseScope({ parentScopeId: 'open', clauses: [], pricingBindings: [], issues: [] })

// What no layout has closed: the orders, or nothing where one of them may take the play of another.
test.each([
  ['特码05 100\n鼠100平', '特码: 05 = 100 per-selection | 平: 鼠 = 100 per-selection'],
  ['05各10，包红波50，鼠20', '05 = 10 per-selection | 包红波: 红波 = 50 per-clause | 鼠 = 20 per-selection'],
  ['包单100包大100', '单 = 100 per-clause | 大 = 100 per-clause'],
  ['平尾3尾100，5尾200', '平尾: 3 = 100 per-clause | 平尾: 5尾 = 200 per-clause'],
  ['鼠100平，牛50', ''],
  ['三中三01.02各10\n鼠100平', ''],
  ['鼠100平 谢谢老板 牛50平', ''],
])('%j', (text, expected) => {
  const tokens = scanOrderEvidence(text)
  const message = clauseMessage(text, tokens, canonicalizeEvidenceTerms(tokens))
  expect(inShort(message, titledOrders(message, clauseBuilders(), OPEN))).toBe(expected)
})
