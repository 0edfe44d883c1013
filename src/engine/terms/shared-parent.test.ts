/*
 * Checks how groups of selections are put under one play and one price, with clauses written as
 * short token notations. A helper folds each result into one line of text: nothing for no reading,
 * a reason code with its evidence for a refusal, or play, amount, basis and groups. The table
 * compares those lines, and a last test covers the boundary ids, which the line leaves out.
 */
import { expect, test } from 'vitest'
import { textOf, written } from '../evidence/tokens-for-tests'
import { detectSharedParentScope } from './shared-parent'

/** 二连肖 10 per-source-group: 鼠牛 | 虎兔, or the reason why not. */
function sharedParentOf(note: string): string {
  const tokens = written(note)
  // Joins in the order of the ids, so the expected texts also fix the order in which evidence is
  // reported.
  const rawsOf = (ids: readonly string[]): string =>
    ids.map((id) => tokens.find((token) => token.id === id)?.raw).join('')

  const parent = detectSharedParentScope(textOf(tokens), tokens)
  if (!parent) return ''
  if (parent.state === 'ambiguous') return `${parent.reasonCode} ${rawsOf(parent.evidenceTokenIds)}`
  const groups = parent.groups.map(({ selectionTokenIds }) => rawsOf(selectionTokenIds)).join(' | ')
  return `${parent.canonicalGameplay} ${rawsOf([parent.amountTokenId])} ${parent.pricingBasis}: ${groups}`
}

/**
 * Two groups of two signs, which fits 二连 and makes 三连肖 fail on group size.
 */
const PAIRS = '生肖〈鼠〉 生肖〈牛〉 噪声〈/〉 生肖〈虎〉 生肖〈兔〉'
/**
 * The knowledge by which an ordinal is recognised. The digits alone would not count as one.
 */
const ORDINAL = '{ontology.annotation.fixed-group-list-ordinal.context-closed}'
/**
 * The line break is what parts the two groups here; neither the ordinal nor its point is a group
 * separator.
 */
const NUMBERED = `噪声〈1.〉${ORDINAL} 生肖〈鼠〉 生肖〈牛〉 噪声〈\n〉 噪声〈2.〉${ORDINAL} 生肖〈虎〉 生肖〈兔〉`

// An empty expectation means that no shared parent was seen at all, which differs from a refusal
// with a code.
test.each([
  // One linked play over several groups.
  [`玩法〈二连肖〉 ${PAIRS} 介词〈各〉 金额〈10〉`, '二连肖 10 per-source-group: 鼠牛 | 虎兔'],
  [`玩法〈二连〉 ${PAIRS} 号码〈20〉`, '二连肖 20 per-source-group: 鼠牛 | 虎兔'],
  [`玩法〈二连〉 ${PAIRS} 号码〈05〉 号码〈18〉`, 'shared-parent-amount-missing 二连鼠牛虎兔'],
  ['玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 噪声〈、〉 生肖〈虎〉 生肖〈兔〉 金额〈10〉', ''],
  ['玩法〈二连肖〉 生肖〈鼠〉 噪声〈/〉 生肖〈牛〉 金额〈10〉', ''],
  [`玩法〈三连肖〉 ${PAIRS} 金额〈10〉`, 'shared-parent-heterogeneous-groups 三连肖鼠牛虎兔'],
  [
    '玩法〈二连肖〉 生肖〈鼠〉 生肖〈鼠〉 噪声〈/〉 生肖〈虎〉 生肖〈兔〉 金额〈10〉',
    'shared-parent-heterogeneous-groups 二连肖鼠鼠虎兔',
  ],
  [`玩法〈二连肖〉 ${PAIRS} 金额〈10〉 金额〈5〉`, 'shared-parent-amount-conflict 二连肖鼠牛虎兔105'],
  [`玩法〈二连肖〉 金额〈10〉 ${PAIRS} 号码〈20〉`, 'shared-parent-amount-missing 二连肖鼠牛虎兔'],
  [`玩法〈二连肖〉 ${PAIRS} 金额〈0〉`, 'shared-parent-amount-missing 二连肖鼠牛虎兔'],
  [`玩法〈二连肖〉 玩法〈三连肖〉 ${PAIRS} 金额〈10〉`, 'shared-parent-gameplay-conflict 二连肖三连肖鼠牛虎兔'],
  [`玩法〈二连肖〉 玩法〈特码〉 ${PAIRS} 金额〈10〉`, ''],
  // The same with tails.
  [
    '玩法〈二连尾〉 尾数〈1〉 尾数〈2〉 噪声〈,〉 尾数〈3〉 尾数〈4〉 金额〈10〉',
    '二连尾 10 per-source-group: 12 | 34',
  ],
  ['玩法〈二连尾〉 尾数〈1〉 噪声〈／〉 尾数〈2〉 金额〈10〉', 'shared-parent-target-missing 12二连尾'],
  // Numbered groups, whose size tells the play.
  [`${NUMBERED} 介词〈每组〉{pricing.per-source-group} 金额〈10〉`, '二连肖 10 per-source-group: 鼠牛 | 虎兔'],
  [`${NUMBERED} 介词〈各〉{pricing.per-selection} 金额〈10〉`, 'shared-parent-target-missing 鼠牛虎兔10'],
  [`${NUMBERED} 介词〈各号〉{ontology.pricing.per-selection} 金额〈10〉`, ''],
  // Numbers in brackets.
  [
    '噪声〈[〉 号码〈05〉 号码〈06〉 噪声〈] [〉 号码〈07〉 号码〈08〉 噪声〈]〉 介词〈各号〉 金额〈10〉',
    '号码 10 per-selection: 0506 | 0708',
  ],
  [
    '噪声〈[〉 号码〈05〉 号码〈06〉 噪声〈]【〉 号码〈07〉 号码〈08〉 介词〈各数〉 金额〈10〉',
    '号码 10 per-selection: 0506 | 0708',
  ],
  [
    '噪声〈[〉 号码〈05〉 号码〈06〉 噪声〈][〉 号码〈07〉 噪声〈]〉 介词〈各号〉 金额〈10〉',
    'shared-parent-heterogeneous-groups 05060710',
  ],
  ['噪声〈[〉 号码〈05〉 号码〈06〉 噪声〈 [〉 号码〈07〉 号码〈08〉 噪声〈]〉 介词〈各号〉 金额〈10〉', ''],
])('%s', (note, parent) => expect(sharedParentOf(note)).toBe(parent))

test('a group is bounded by the noise before it or by its ordinal', () => {
  const boundariesOf = (note: string): unknown => {
    const tokens = written(note)
    const parent = detectSharedParentScope(textOf(tokens), tokens)
    // Gives false or undefined instead of a list when the clause is not resolved, so the
    // comparison fails.
    return parent?.state === 'resolved' && parent.groups.map(({ boundaryTokenIds }) => boundaryTokenIds)
  }
  // Ids count from 1: play, 鼠, 牛, then the slash as the fourth token. No noise stands before the
  // first group.
  expect(boundariesOf(`玩法〈二连肖〉 ${PAIRS} 金额〈10〉`)).toEqual([[], ['evidence-4']])
  // The line break is token 4 and is not reported, since numbered groups are bounded by their
  // ordinals, tokens 1 and 5.
  expect(boundariesOf(`${NUMBERED} 介词〈每组〉{pricing.per-source-group} 金额〈10〉`)).toEqual([
    ['evidence-1'],
    ['evidence-5'],
  ])
})
