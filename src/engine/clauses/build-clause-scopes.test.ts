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

// What the passes and corrections are for: without one of them, its line would read otherwise.
test.each([
  [
    '二中二01拖02 03 04各10共3组',
    '01拖02 03 04各10共3 = 10 per-generated-combination | declared-total-ignored〈二中二 01 02 03 04 拖 各 10 共3〉',
  ],
  [
    '10到05各10',
    '? 10到05各10 | ! unknown-business-surface〈到〉 | ! amount-scope-conflict〈10〉 | unknown-business-surface〈到〉',
  ],
  ['01 02各10\n\n元', '01 02各10 = 10 per-selection | ? 元 | ! unknown-business-surface〈元〉'],
  ['01各10 新老\n02各20 新老', '01各10  = 10 per-selection | 02各20 = 20 per-selection'],
  ['香港：\n05各10', '05各10 = 10 per-selection'],
  [
    '05各10，加上香港',
    '05各10，加上香港 = 10 per-selection | ! unknown-business-surface〈香港〉 | unknown-business-surface〈上〉',
  ],
  [
    '特肖鼠每注牛虎各5',
    '? 特肖鼠每注 | 牛 = 5 per-selection | 虎 = 5 per-selection | ! missing-amount〈特肖 鼠 每注〉',
  ],
  ['虎兔各10共20', '虎兔各10 = 10 per-selection | declared-total-ignored〈共20〉 | ! pricing-basis-conflict〈虎 兔〉'],
  [
    '1. 鼠牛虎\n2. 兔龙\n每组10',
    '鼠牛虎\n2. 兔龙\n每组10 = 10 per-source-group | unknown-business-surface〈1〉 | unknown-business-surface〈2〉 | ! unknown-business-surface〈1 2〉',
  ],
  [
    '四不中 01 02各10',
    '四不中 01 02各10 = 10 per-selection | unknown-business-surface〈四不中〉 | ! unknown-business-surface〈四不中〉',
  ],
  ['特肖鼠各10，01三中三', '特肖鼠各10， = 10 per-selection | ? 01 | ! missing-amount〈01〉'],
  ['34 30，特码19.29各2', '? 34 30 | 特码19.29各2 = 2 per-selection | ! missing-amount〈34 30〉'],
  [
    '[05 06] [07]各号10',
    '? 05 06] [07]各号10 | ! shared-parent-heterogeneous-groups〈05 06 07 10〉 | ! amount-scope-conflict〈05 06 07 各号 10〉',
  ],
  [
    '特串每组5\n05 01各',
    '05 01 = 5 per-source-group | ? 各 | ! missing-amount〈各〉 | ! pricing-basis-conflict〈05 01〉',
  ],
])('%j', (text, scope) => expect(publishedScope(text)).toBe(scope))
