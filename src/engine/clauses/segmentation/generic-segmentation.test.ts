import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { genericClauseSegmentation } from './generic-segmentation'
import { clausesOf, orderOf } from './orders-for-tests'

test.each([
  ['', ''],
  ['特码01各10，02各20', '特码: 01 = 10 per-selection | 02 = 20 per-selection'],
  // plays that nothing parts
  ['特码 三中三', '? 特码 三中三:  | ! gameplay-conflict〈特码 三中三〉'],
  ['特码 三中三01 02 03各10', '特码 三中三: 01 02 03 = 10 per-selection'],
  ['特码 三中三01 02 03 20元', '特码 三中三: 01 02 03 = 20 per-clause'],
  ['特码 三中三01 02 03 20元04', '? 特码 三中三: 01 02 03 04 | ! gameplay-conflict〈特码 三中三〉'],
  ['特码 三中三01 02 03 -20元', '? 特码 三中三: 01 02 03 | ! gameplay-conflict〈特码 三中三〉'],
  // a play alone
  ['特码01各10。三中三', '特码 三中三: 01 = 10 per-selection'],
  ['特码\n特码01各10', '特码: 01 = 10 per-selection'],
  ['特码\n\n特码01各10', '? 特码:  | 特码: 01 = 10 per-selection | ! missing-amount〈特码〉'],
  ['特码。\n特码01各10', '? 特码:  | 特码: 01 = 10 per-selection | ! missing-amount〈特码〉'],
  // declared totals
  ['特码01各10共10', '特码: 01 = 10 per-selection | declared-total-ignored〈共10〉'],
  ['特码01 02共50', '? 特码: 01 02 | ! missing-amount〈特码 01 02〉 | ! declared-total-not-bindable〈共50〉'],
  // pairs of number and amount
  ['01//10 02//20 03', '01 = 10 per-selection | 02 = 20 per-selection | ? 03 | ! missing-amount〈03〉'],
  ['01//10', '01 = 10 per-selection'],
])('%j: %s', (text, expected) => expect(clausesOf(text)).toBe(expected))

test('merged clauses leave a gap in the numbers, and nothing else names them', () => {
  const { childScopeIds, pricingBindings, issues } = genericClauseSegmentation(orderOf('特码01各10。三中三。平码02各5'))
  expect(childScopeIds).toEqual(['semantic-clause-1', 'semantic-clause-3'])
  expect(pricingBindings.map(({ bindingId, targetClauseId }) => `${bindingId} ${targetClauseId}`)).toEqual([
    'scope-pricing-binding-1 semantic-clause-1',
    'scope-pricing-binding-2 semantic-clause-3',
  ])
  expect(issues).toEqual([])
})

test('a heading stays a leftover of the clause that repeats it', () => {
  const [clause] = genericClauseSegmentation(orderOf('特码\n特码01各10')).clauses
  expect(clause).toMatchObject({
    sourceRange: { start: 0, end: 10 },
    gameplayTokenIds: ['evidence-3'],
    residualRelationCandidateTokenIds: ['evidence-1', 'evidence-2'],
    boundaryEvidence: { kind: 'parent-start' },
  })
})

test('where a play and a region begin a segment together, the play tells why', () => {
  const { clauses } = genericClauseSegmentation(orderOf('香港特码01各10老澳三中三02 03 04各5'))
  expect(clauses.map(({ boundaryEvidence }) => boundaryEvidence.kind)).toEqual([
    'parent-start',
    'gameplay-switch-strong-boundary',
  ])
})

test('a long list is cut in time', () => {
  const lines = Array.from({ length: 300 }, (_, line) => `${(line % 49) + 1} 01各${line + 1}`)
  const message = orderOf(`特码\n${lines.join('\n')} 三中三`)
  const start = cpuMs()
  expect(genericClauseSegmentation(message).clauses).toHaveLength(300)
  expect(cpuMs() - start).toBeLessThan(3000)
})
