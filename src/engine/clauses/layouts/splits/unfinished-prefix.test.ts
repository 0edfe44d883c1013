/*
 * Checks which beginnings without a price the recogniser splits off, and when it declines. Each
 * text or note becomes a message, the nested build gets a canned answer instead of the real
 * passes, and the result is compared in short notation. The clause behind the prefix therefore
 * shows which tokens were handed on, not how they would really be read.
 */
import { expect, test } from 'vitest'
import { clauseBuilders } from '../../clause-builders'
import type { ClauseMessage } from '../../clause-message'
import { closedClause, inShort, messageOf, nestedBuilds } from '../../messages-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { incompleteRelationPrefixAndPricedSiblingScope } from './unfinished-prefix'

const isolated = (message: ClauseMessage, answer = closedClause): string | undefined => {
  const model = incompleteRelationPrefixAndPricedSiblingScope(message, nestedBuilds(answer))
  // A declined message stays undefined here, so an undefined row in the table means that nothing
  // was split off.
  return model && inShort(message, model)
}

test.each([
  ['01.02买\n03.04各10', '? 01 02 | 03 04 = 10 per-selection | ! missing-amount〈01 . 02 买〉'],
  ['01.02各，03.04各10', '? 01 02 | 03 04 = 10 per-selection | ! missing-amount〈01 . 02 各〉'],
  ['01.02买\n\n03.04各10', undefined],
  ['01.02买\n03.04', undefined],
  ['买01各10', undefined],
  ['01各5买\n02各10', undefined],
  ['01买\n02买\n03各10', undefined],
  ['01各，02各，03各10', '? 01 | 02 03 = 10 per-selection | ! missing-amount〈01 各〉'],

  // A play goes on as far as the selections behind the prefix suit it, and no other is named.
  ['平码01买\n02各10', '? 平码: 01 | 平码: 02 = 10 per-selection | ! missing-amount〈平码 01 买〉'],
  ['平码01买\n02特码各10', '? 平码: 01 | 特码: 02 = 10 per-selection | ! missing-amount〈平码 01 买〉'],
  ['特肖鼠买\n01各10', '? 特肖: 鼠 | 01 = 10 per-selection | ! missing-amount〈特肖 鼠 买〉'],
  ['特肖\n鼠买\n01各10', '? 特肖: 鼠 | 01 = 10 per-selection | ! missing-amount〈特肖 \n 鼠 买〉'],
  ['特肖\n鼠买\n牛各10', '特肖: 牛 = 10 per-selection | ? 鼠 | ! missing-amount〈鼠 买〉'],
])('a beginning without a price: %j', (text, expected) => {
  expect(isolated(orderOf(text))).toBe(expected)
})

const EACH = '介词〈各〉{ontology.pricing.per-selection}'
/**
 * The unreadable 10x5 acts as the command, not the 各 before it, so the issue is
 * unknown-business-surface instead of missing-amount.
 */
const UNREADABLE = `号码〈01〉 ${EACH} 噪声〈10x5〉{ontology.amount.malformed-mixed-operand}`

test.each([
  [
    `${UNREADABLE} 单位〈元〉 噪声〈\n〉 号码〈02〉 ${EACH} 金额〈10〉`,
    '? 01 | 02 = 10 per-selection | ! unknown-business-surface〈01 各 10x5 元〉',
  ],
  [
    `${UNREADABLE} 玩法〈特肖〉 生肖〈鼠〉 金额〈10〉`,
    '? 01 | 特肖: 鼠 = 10 per-selection | ! unknown-business-surface〈01 各 10x5〉',
  ],
])('an amount that nobody can read: %j', (note, expected) => {
  expect(isolated(messageOf(note))).toBe(expected)
})

test('a text of thousands is left to others, for its builds would exhaust the stack', () => {
  // Each build takes off one prefix and builds the rest through itself, until the recogniser
  // declines and the remainder becomes one closed clause.
  const build = clauseBuilders((message, nested) => {
    return incompleteRelationPrefixAndPricedSiblingScope(message, nested) ?? closedClause(message)
  })
  // Twenty open prefixes and the closed order for 02 make 21; 3000 prefixes exceed the limit of
  // 49, so the first call declines and one clause covers the whole text.
  expect(build.base(orderOf(`${'01各，'.repeat(20)}02各10`)).clauses).toHaveLength(21)
  expect(build.base(orderOf(`${'01各，'.repeat(3000)}02各10`)).clauses).toHaveLength(1)
})

test('behind a place word nothing else may stay open', () => {
  const withOpenClause = (message: ClauseMessage) => {
    const model = closedClause(message)
    const open = model.clauses.map((clause) => ({ ...clause, clauseId: 'open', relationsLinked: false }))
    return { ...model, clauses: [...model.clauses, ...open] }
  }
  // 买 is no price marker, so a single open clause in the rest makes the recogniser decline; 各
  // tolerates one while a settled clause has a price.
  expect(isolated(orderOf('01买\n02各10'), withOpenClause)).toBeUndefined()
  expect(isolated(orderOf('01各\n02各10'), withOpenClause)).toContain('missing-amount')
})
