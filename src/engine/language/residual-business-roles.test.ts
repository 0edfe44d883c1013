/*
 * Runs the two leftover checks over tables of Chinese surfaces. The first pair of tables covers
 * the check that calls for a person, the second pair the broader one that also weighs neighbouring
 * texts and ids. Each pair sets hits against misses, so a pattern made too wide or too narrow
 * fails on one side.
 */
import { expect, test } from 'vitest'
import type { KnowledgeId } from './knowledge-ids'
import {
  hasSemanticPotentialOpaqueBusinessRole,
  hasUnresolvedSemanticResidualBusinessRole,
} from './residual-business-roles'

test.each([
  '彩票',
  '新彩',
  '台湾六合彩',
  '三中六玩法',
  '不想买',
  '未买',
  '改赔率',
  '调整金额',
  '三份',
  '两份',
  ' 3 份',
  '两遍',
  'x2',
  '再来一次',
  '双倍',
  '连买三期',
  '老场',
  '包单',
  '香港也一样',
  '港澳都要',
  '三地',
  '三个盘',
  '正码',
  '正一',
  '二三',
  '三个彩都要',
  '叁中叁',
  '我也同上',
  '合数',
  '不中',
  '中',
  '三全中',
  '对碰',
  '二串一',
  '三碰',
  '任选二',
  '三种三',
  '五不重',
  '平待',
  'PT',
  '日期',
  'k',
  '单和',
  '单双',
  '今晚不开',
  '我只要',
  '去',
])('%s needs a person', (surface) => expect(hasUnresolvedSemanticResidualBusinessRole(surface, true)).toBe(true))

// 去 and 只要 count only beside a selection target, hence their false; 还没开 escapes even with true,
// because 还 precedes 没开.
test.each([
  ['玩法', true],
  ['老人', true],
  ['六合彩', true],
  ['今晚六合彩', true],
  ['还没开', true],
  ['第五期', true],
  ['一个人', true],
  ['改1价', true],
  ['去了', true],
  ['已经付款', true],
  ['去', false],
  ['只要', false],
  ['', true],
])('%s is only talk', (surface, hasSelectionTarget) => {
  expect(hasUnresolvedSemanticResidualBusinessRole(surface, hasSelectionTarget)).toBe(false)
})

/**
 * An undefined neighbour becomes an empty string. Undefined ids let 明天 count, while [] rules it
 * out.
 */
type Leftover = [
  surface: string,
  before?: string | undefined,
  after?: string | undefined,
  ids?: KnowledgeId[] | undefined,
]

test.each<Leftover>([
  ['A12', undefined, '.'],
  ['未知玩法'],
  ['取消', '01', '02', []],
  ['明天'],
  ['明天', undefined, undefined, ['ontology.command.future-order-scheduling']],
  ['复试'],
  ['澳门新的'],
  ['尾巴', '12'],
  ['合尾', '1'],
  ['段', '8'],
  ['字头', '3'],
  ['多的', '30'],
  ['平买', undefined, '鼠'],
  ['红波'],
  ['野兽'],
  ['龍'],
  ['的号', '红波'],
  ['的那种', '大单', '数'],
  ['O', '2'],
  ['o', undefined, '５'],
  ['包号吧'],
])('%s between %s and %s may be business', (surface, before, after, ids) => {
  expect(hasSemanticPotentialOpaqueBusinessRole(surface, before, after, ids)).toBe(true)
})

// Near misses: O after 12 joins to 12O, one digit too many, and 尾巴 has no number before it.
test.each<Leftover>([
  ['书包'],
  ['未知'],
  ['明天', '01', '02', []],
  ['今晚'],
  ['，'],
  ['尾巴'],
  ['平时', undefined, '鼠牛'],
  ['的号', '老王'],
  ['O', '12'],
  ['哈哈', '12', '13'],
  ['A12', undefined, ' '],
  [''],
])('%s between %s and %s is none', (surface, before, after, ids) => {
  expect(hasSemanticPotentialOpaqueBusinessRole(surface, before, after, ids)).toBe(false)
})
