import { expect, test } from 'vitest'
import { inShort, messageOf, NO_NESTED_BUILDS } from '../../messages-for-tests'
import { clausesOf } from '../../passes/clauses-for-tests'
import { orderOf } from '../../segmentation/orders-for-tests'
import { confirmedSharedSystemPoolScope, systemPoolConflictScope } from './shared-system-pool'

const SYSTEM = ' = 10 per-generated-combination'
const ONE = `三中三: 01 02 03${SYSTEM} | [multi-tier-linked-zodiac]`
const TWO = `三中三: 01 02 03${SYSTEM} | 三中二: 01 02 03${SYSTEM} | [multi-tier-linked-zodiac]`

test.each([
  ['三中三复01.02.03各10', ONE],
  ['三中三复01.02.03各10共10', `${ONE} | declared-total-ignored〈共10〉`],
  ['老澳三中三复01.02.03各10', ONE],
  ['三中三复01.02.03老澳各10', undefined],
  ['三中三复01.02.03各0', undefined],
  ['三中三复01.02.03各10，04', undefined],
  ['04，三中三复01.02.03各10', undefined],
  ['三中三01.02.03各10', undefined],
  ['三中三复01.02各10', undefined],
  ['三中三复01.02.03.03各10', undefined],
  ['三中三复01.02.03鼠各10', undefined],
  ['特码复01.02.03各10', undefined],
  ['三中三 二连肖 复01.02.03各10', undefined],

  ['复01.02.03三中三 三中二各10', TWO],
  ['复01.02.03各10三中三 三中二', TWO],
  ['复01.02.03三中三各10三中二', undefined], // the price is for the first play alone
  ['复三中三01.02.03三中二各10', undefined],
  ['01.02.03复三中三04三中二各10', undefined], // 04 may be the price of 三中三

  ['复三中三01.02.03三中三04.05.06各10', undefined],
  ['复三中三01.02.03三中三各10', '! amount-scope-conflict〈三中三 三中三〉'],
])('%s', (text, expected) => {
  const message = orderOf(text)
  const model = confirmedSharedSystemPoolScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
})

test('an unreadable word behind 复 keeps the message open, whatever the price', () => {
  const message = messageOf(
    '玩法〈三中三〉 噪声〈复〉{grouping.system-combination} 噪声〈改〉{ontology.command.unresolved-business-modifier} ' +
      '号码〈01〉 噪声〈.〉 号码〈02〉 噪声〈.〉 号码〈03〉 介词〈各〉{ontology.pricing.per-selection} 金额〈10〉',
  )
  const model = confirmedSharedSystemPoolScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe('! unknown-business-surface〈改〉')
})

test('an unknown word in the pool belongs to the order and questions it', () => {
  const { message } = clausesOf(
    '玩法〈三中三〉 噪声〈复式〉{grouping.system-combination} 号码〈01〉 噪声〈.〉 号码〈02〉 噪声〈.〉 号码〈03〉 ' +
      '噪声〈.〉 噪声〈桥〉 噪声〈 〉 金额〈10〉 单位〈元〉',
  )
  const model = confirmedSharedSystemPoolScope(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(`${ONE} | ! unknown-business-surface〈桥〉`)
  expect(model?.issues[0]?.clauseIds).toEqual(['semantic-shared-system-clause-1'])
})

test('every play owns the pool and has a price of its own', () => {
  const message = orderOf('老澳复01.02.03三中三 三中二各10元')
  const model = confirmedSharedSystemPoolScope(message, NO_NESTED_BUILDS)
  const rawOf = (id: string) => message.tokens.find((token) => token.id === id)?.raw
  expect(model?.clauses[1]?.evidenceTokenIds.map(rawOf).join('')).toBe('三中二010203复各10元老澳')
  expect(model).toMatchObject({
    parentScopeId: 'semantic-shared-system-parent-1',
    childScopeIds: ['semantic-shared-system-clause-1', 'semantic-shared-system-clause-2'],
    clauses: [
      { sourceRange: { start: 3, end: 22 }, boundaryStrength: 'weak', boundaryEvidence: { kind: 'parent-start' } },
      { boundaryStrength: 'medium', boundaryEvidence: { kind: 'shared-child-boundary', tokenIds: [] } },
    ],
    pricingBindings: [
      { bindingId: 'semantic-shared-system-pricing-1', targetClauseId: 'semantic-shared-system-clause-1' },
      { bindingId: 'semantic-shared-system-pricing-2', targetClauseId: 'semantic-shared-system-clause-2' },
    ],
    parentGrouping: { childClauseIds: model?.childScopeIds },
  })
})

test('a conflict names what was read before it', () => {
  const { model } = clausesOf('号码〈01〉 金额〈10〉')
  expect(systemPoolConflictScope(['a', 'b', 'a'], model.clauses, model.pricingBindings)).toMatchObject({
    parentScopeId: 'semantic-family-system-parent-1',
    childScopeIds: ['clause-1'],
    issues: [{ evidenceTokenIds: ['a', 'b'], clauseIds: ['clause-1'] }],
  })
})
