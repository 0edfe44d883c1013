import { expect, test } from 'vitest'
import { buildScopedSemanticIntentBundles } from './build-scoped-intents'
import { solved } from './scoped-for-tests'
import type { ScopedSemanticIntent } from './scoped-intent'

function scoped(text: string, change?: Parameters<typeof solved>[1]): ScopedSemanticIntent {
  const message = solved(text, change)
  return buildScopedSemanticIntentBundles(message, message.decisions)
}

const inWords = ({ scopedBundles }: ScopedSemanticIntent): string =>
  scopedBundles
    .map(({ bundle: { region, selection } }) => {
      const values = selection.items.map(({ normalizedValue }) => normalizedValue)
      return `${region.slice(0, 1)}${values.join('.')}`
    })
    .join(' ')

// Every clause in every region in which it is played; clauses under one heading stand together.
test.each([
  ['香港01各10\n02各5', '香01 香02'],
  ['老新\n01各10\n02各5', '老01 老02 新01 新02'],
  ['01各10 02各5 老新', '老01 老02 新01 新02'],
  ['老新\n01各10\n02各5\n香港\n03各5', '老01 老02 新01 新02 香03'],
])('%s: %s', (text, bundles) => {
  const intent = scoped(text)
  expect(inWords(intent)).toBe(bundles)
  expect(intent).toMatchObject({ state: 'complete', allClausesClosed: true })
})

test('copies of one clause share the ids of the region words', () => {
  const { regionReplicationOrder, scopedBundles } = scoped('老新\n01各10\n香港\n03各5')
  const [first, second, last] = scopedBundles
  expect(regionReplicationOrder).toBe(true)
  expect(first?.parentGroupingId).toBe('semantic-inherited-region-replication-evidence-1-evidence-2')
  expect(second?.parentGroupingId).toBe(first?.parentGroupingId)
  expect(second?.closedDecision).toBe(first?.closedDecision)
  expect(last?.parentGroupingId).toBeUndefined()
})

test('regions that no word of the message tells are named after the clause', () => {
  const regions = ['老澳门六合彩', '香港六合彩']
  const { scopedBundles } = scoped('01各10', (decision) => ({ ...decision, regions }))
  const [groupingId, other] = scopedBundles.map(({ parentGroupingId }) => parentGroupingId)
  expect(groupingId).toBe(`semantic-inherited-region-replication-${scopedBundles[0]?.closedDecision.clauseId}`)
  expect(other).toBe(groupingId)
})

test('what the solver left open has no bundle', () => {
  expect(scoped('老新\n三中三01 02各10')).toMatchObject({ scopedBundles: [], state: 'incomplete' })
})
