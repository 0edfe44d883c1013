import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { genericClauseSegmentation, implicitPricingBoundaries, regionBoundaries } from './generic-segmentation'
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

// What stands behind each boundary: behind the region that closes an order, or from the region that opens one.
test.each([
  ['香港01各10', ''],
  ['01各10香港', ''],
  ['01各10香港02各5', '02各5'],
  ['香港01各10老澳02各5', '老澳02各5'],
  ['香港01各10老澳', ''],
  ['香港01各10老澳。02各5', '老澳。02各5'],
  ['香港01各10老澳，。02各5', '，。02各5'],
  ['香港01各10老澳。02。各5', '。02。各5'],
  ['01各10香港02各10老澳03各10', '02各10老澳03各10 | 03各10'],
])('regions: %s', (text, expected) => {
  const boundaries = regionBoundaries(orderOf(text))
  expect(boundaries.map(({ start }) => text.slice(start)).join(' | ')).toBe(expected)
  for (const { start, kind, tokens } of boundaries) {
    expect(kind).toBe(start === tokens[0]?.start ? 'region-prefix-switch' : 'region-postfix-boundary')
  }
})

// Behind the last play, the last order that has a price of its own.
test.each([
  ['特码01各10，02各20', '02各20'],
  ['特码01各10元 香港，02各20', '02各20 | 02各20'],
  ['特码01各10，02各20，03各30', '03各30'],
  ['特码01，02各20', ''],
  ['01各10，02各20', ''],
  ['特码01各10，02各20，平码', ''],
  ['三中三01 02 03各10，04 05 06各20', ''],
  ['三中三01 02 03各10；04 05 06各20', '04 05 06各20'],
])('prices: %s', (text, expected) => {
  const boundaries = implicitPricingBoundaries(orderOf(text))
  expect(boundaries.map(({ start }) => text.slice(start)).join(' | ')).toBe(expected)
})
