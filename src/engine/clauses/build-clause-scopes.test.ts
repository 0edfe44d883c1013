import { expect, test } from 'vitest'
import { scanOrderEvidence } from '../evidence/scan-order-evidence'
import { canonicalizeEvidenceTerms } from '../terms/canonicalize-terms'
import { namedTokens, pricesOf } from './clause-scope'
import { buildSemanticClauseScopes } from './scopes-for-tests'

/** Each clause as its text with its price, "?" before an open one; then the issues, "!" before one that blocks. */
function publishedScope(sourceText: string): string {
  const evidence = scanOrderEvidence(sourceText)
  const scope = buildSemanticClauseScopes(sourceText, evidence, canonicalizeEvidenceTerms(evidence))
  const clauses = scope.clauses.map((clause) => {
    const text = sourceText.slice(clause.sourceRange.start, clause.sourceRange.end)
    const prices = pricesOf(scope, clause).map(({ amount, basis }) => ` = ${amount} ${basis}`)
    return [clause.relationsLinked ? '' : '? ', text, ...prices].join('')
  })
  const issues = scope.issues.map((issue) => {
    const about = namedTokens(evidence, issue.evidenceTokenIds).map(({ raw }) => raw)
    return `${issue.coreRelationFact ? '! ' : ''}${issue.code}〈${about.join(' ')}〉`
  })
  return [...clauses, ...issues].join(' | ')
}

test.each([
  ['特码 01.02各10', '特码 01.02各10 = 10 per-selection'],
  ['三中三 01.02.03每组5', '01.02.03 = 5 per-source-group'],
  ['特肖鼠牛各10', '鼠 = 10 per-clause | 牛 = 10 per-clause'],
  ['特码 01.02各10 谢谢', '特码 01.02各10 = 10 per-selection | unknown-business-surface〈谢谢〉'],
  // Nobody can tell whether the price is for each number or for each group.
  ['三中三复式01.02.03.04每个，每组10', '? 01.02.03.04每个，每组10 | ! amount-scope-conflict〈每个 10 每组〉'],
])('%s', (text, scope) => expect(publishedScope(text)).toBe(scope))
