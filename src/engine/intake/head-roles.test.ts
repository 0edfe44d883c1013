import { expect, test } from 'vitest'
import { bareNumericHeadRoles } from './head-roles'
import { provenQqTimestampedHeaders } from './timestamp-proof'

/** Every role with the lines that have it, counted from 0. */
function rolesOf(text: string): string {
  const lines = text.split('/')
  const { proven, unprovenTimestampHeads } = provenQqTimestampedHeaders(lines)
  const roles = bareNumericHeadRoles(lines, { qqHeaders: proven, unprovenTimestampHeads })
  return Object.entries(roles)
    .filter(([role, found]) => found.size > 0 && role !== 'numericMessageCandidates')
    .map(([role, found]) => `${role} ${[...found.keys()]}`)
    .join('; ')
}

const HELD = 'ambiguousBusinessHeads 1; contextualOwnershipReviews 1; provisionalOwnerHeads 1'
const HELD_AT_ONCE = HELD.replaceAll('1', '0')

test.each([
  ['88:/好', ''],
  ['张三:/23:/好', 'periods 1'],
  ['张三:/0:/好', 'ownershipReviews 1'],
  ['张三:/366:/好', 'ownershipReviews 1'],
  ['张三:/好/23:/好', 'ownershipReviews 2'],
  ['张三:/01.02.03各/23:/好', ''], // no price yet, so the number is none of his
  ['张三:/01.02.03各10/04各/23:/好', 'ownershipReviews 3'],
  ['张三:/01=10/23: 好', 'ownershipReviews 2'],
  ['张三:/李四:/好', HELD],
  ['张三:/李四: 好', HELD],
  ['张三:/李四 12:30/好', HELD],
  ['张三:/特码:/李四:/好', HELD.replaceAll('1', '2')], // a heading alone is no message
  ['张三:/通知:/今晚开奖以官网为准', 'ownedContextualBusinessHeads 1'],
  ['张三:/通知:/今晚不开奖', HELD],
  ['张三:/门:/好', 'ownedRegionHeads 1'],
  ['张三:/门（新）:/好', 'ownedRegionHeads 1'],
  ['张三:/门（新）: 好', 'ownedContextualBusinessHeads 1'],
  ['张三:/门（港）: 好', 'ambiguousBusinessHeads 1; contextualOwnershipReviews 1'],
  [
    '张三:/特: 1号5元/特: 2号5元',
    'ambiguousBusinessHeads 2; ownedContextualBusinessHeads 1; contextualOwnershipReviews 2',
  ],
  ['张三:/01:02:/04:05各10', 'ownedContextualBusinessHeads 1,2'],
  ['张三:/好/88:/好/88:12:13:14', 'ownershipReviews 2,4'],
  // A colon that ends no name
  ['12:30 24各20', HELD_AT_ONCE],
  ['[2026-05-06 20:15] 特码: 24各20', HELD_AT_ONCE],
  ['张三 20:15:24各20', HELD_AT_ONCE],
  ['12:30/24各20', HELD_AT_ONCE],
  ['晚上8:30 24各20', HELD_AT_ONCE],
  ['张三8:30 24各20', ''],
  ['比分 3:2，12各10', ''], // a score
  ['【张三】20:05/12.24各20', HELD_AT_ONCE],
  ['「张三：12.24各20」/收到', HELD_AT_ONCE],
  ['「张三：/12.24各20', HELD_AT_ONCE],
  ['张三三中三：01.02.03各20', HELD_AT_ONCE],
  ['张三（香港）：12.24各20', HELD_AT_ONCE],
  ['张三，香港：12.24各20', HELD_AT_ONCE],
  ['张三要的：12.24各20', HELD_AT_ONCE],
  ['张三取消：12.24各20', ''], // no head at all
  ['鼠10，老板：好', HELD_AT_ONCE],
  ['张三：转李四：12.24各20', HELD_AT_ONCE],
  ['张三：12.24各20，李四：05各10', HELD_AT_ONCE],
  ['张三 20:15 12.24各20 李四 20:16 05各10', HELD_AT_ONCE],
  ['回复 张三：12.24各20', HELD_AT_ONCE],
  ['我爱发财：12.24各20', HELD_AT_ONCE],
  ['我爱发财：12.24各20//李四：05各10//我爱发财：06各10', ''],
  ['12:30各20', 'ownershipReviews 0'],
  ['88:30各20', ''],
])('%s', (text, roles) => expect(rolesOf(text)).toBe(roles))

test('the colon of an address ends no name', () => {
  const { ambiguousBusinessHeads } = bareNumericHeadRoles(['看 https://a.com/12/24各20'], { qqHeaders: new Map() })
  expect([...ambiguousBusinessHeads.keys()]).toEqual([0])
})
