/*
 * Pins what single reason codes lead to and which question wins when several apply. The role and
 * question tables are read from the top and match parts of words, so moving a row or widening a
 * word can change results here.
 */
import { expect, test } from 'vitest'
import { isConflictReason, isMissingReason, questionFor, roleForReason } from './failure-reasons'

// What each code is about, which family it belongs to, and what is asked when it stands alone.
test.each([
  ['missing-amount', 'pricing', 'missing', '缺少金额'],
  ['region-unresolved', 'region', 'missing', '彩种冲突或缺失'],
  ['gameplay-conflict', 'gameplay', 'conflict', '玩法冲突或缺失'],
  ['cancellation-requires-manual-confirmation', 'command', 'conflict', '无法确定要撤销哪笔订单'],
  ['unsupported-structure', 'structure', 'missing conflict', '订单结构无法识别'],
  ['pricing-incomplete', 'pricing', '', '订单结构无法识别'],
  ['amount-scope-conflict', 'pricing', 'conflict', '无法确定号码对应的金额'],
  // It names selections first, but what is wrong is the group.
  ['duplicate-selection-in-group', 'selection', 'conflict', '无法确定号码分组或胆码拖码关系'],
  ['multiple-zodiac-bankers-unsupported', 'grouping', 'conflict', '“拖”前有多个生肖'],
  ['attribute-expansion-unavailable', 'selection', 'missing', '缺少投注号码或生肖'],
])('%s', (code, role, families, question) => {
  // Neither family gives an empty text, as for pricing-incomplete, and both give "missing
  // conflict", as for unsupported-structure.
  const found = [...(isMissingReason(code) ? ['missing'] : []), ...(isConflictReason(code) ? ['conflict'] : [])]
  expect([roleForReason(code), found.join(' '), questionFor([code], 0)]).toEqual([role, families, question])
})

test('unknown words are asked about before most reasons, but not before a wrong number or a price over the limit', () => {
  expect(questionFor(['missing-amount'], 1)).toBe('存在无法识别的文字')
  expect(questionFor(['missing-amount', 'amount-exceeds-limit'], 1)).toBe('单价超过100万元')
  // The order of the codes passed in does not matter: the amount comes first here, yet the row for
  // numbers stands higher in the table.
  expect(questionFor(['amount-exceeds-limit', 'invalid-number-token'], 1)).toBe('号码不合法')
})
