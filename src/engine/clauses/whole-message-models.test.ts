import { expect, test, vi } from 'vitest'
import { detectSharedParentScope } from '../terms/shared-parent'
import { inShort, messageOf, NO_NESTED_BUILDS } from './messages-for-tests'
import { messageWideControl, sharedParent } from './whole-message-models'

// What the models rest on is proved elsewhere; here it is given.
vi.mock('../terms/pool-combinations', { spy: true })
vi.mock('../terms/shared-parent', { spy: true })
vi.mock('./layouts/groups/suffix-priced-groups', { spy: true })

test.each([
  ['号码〈01〉 撤销〈不要〉 否定〈没〉', '! cancellation-requires-manual-confirmation〈不要 没〉'],
  ['命令 query〈查〉 号码〈01〉', '! unknown-business-surface〈查〉'],
])('a control holds the whole message: %s', (note, expected) => {
  const message = messageOf(note)
  const model = messageWideControl(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe(expected)
  expect(model?.controlScopes).toMatchObject([{ ownership: 'message-wide-or-unresolved' }])
})

test('groups under one price are children of one parent, which has the play and the price', () => {
  const message = messageOf(
    '玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 噪声〈/〉 生肖〈虎〉 生肖〈兔〉 金额〈10〉 单位〈元〉',
  )
  vi.mocked(detectSharedParentScope).mockReturnValueOnce({
    state: 'resolved',
    gameplayTokenId: 'evidence-1',
    canonicalGameplay: '二连肖',
    pricingBasis: 'per-source-group',
    amountTokenId: 'evidence-7',
    unitTokenId: 'evidence-8',
    groups: [
      { selectionTokenIds: ['evidence-2', 'evidence-3'], boundaryTokenIds: [], sourceRange: { start: 3, end: 5 } },
      {
        selectionTokenIds: ['evidence-5', 'evidence-6'],
        boundaryTokenIds: ['evidence-4', 'stranger'],
        sourceRange: { start: 6, end: 8 },
      },
    ],
  })
  const model = sharedParent(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe('鼠 牛 = 10 per-source-group | 虎 兔 = 10 per-source-group')
  expect(model?.clauses.map(({ boundaryStrength, boundaryEvidence }) => [boundaryStrength, boundaryEvidence])).toEqual([
    ['weak', { kind: 'parent-start', tokenIds: [] }],
    ['strong', { kind: 'shared-child-boundary', tokenIds: ['evidence-4'] }],
  ])
  expect(model?.pricingBindings).toMatchObject([
    {
      targetClauseId: model?.parentScopeId,
      targetChildClauseIds: model?.childScopeIds,
      unitSourceTokenId: 'evidence-8',
    },
  ])
})

test('groups that nobody can tell apart leave an issue and no clause', () => {
  const message = messageOf('玩法〈二连肖〉 玩法〈三连肖〉 生肖〈鼠〉')
  vi.mocked(detectSharedParentScope).mockReturnValueOnce({
    state: 'ambiguous',
    evidenceTokenIds: ['evidence-1', 'evidence-2'],
    reasonCode: 'shared-parent-gameplay-conflict',
  })
  const model = sharedParent(message, NO_NESTED_BUILDS)
  expect(model && inShort(message, model)).toBe('! shared-parent-gameplay-conflict〈二连肖 三连肖〉')
  expect(model?.sharedParent?.state).toBe('ambiguous')
})
