/*
 * Checks how intentVerdict sums up several intents: their states become one completeness, their
 * reason codes become issues and the list of what blocks the whole.
 */
import { expect, test } from 'vitest'
import { type IntentState, intentVerdict, type SemanticRegionIntent, value } from './intent-bundle'

/**
 * The kind stays region whatever the id says; these tests vary just id, state, codes and
 * knowledge.
 */
const intent = (intentId: string, state: IntentState, reasonCodes: string[] = [], knowledgeIds: string[] = []) =>
  ({
    intentId,
    kind: 'region',
    state,
    region: value(state),
    appliesToScopeIds: [],
    evidence: { tokenIds: [], scopeIds: [], sourceRanges: [] },
    reasonCodes,
    knowledgeIds,
  }) satisfies SemanticRegionIntent

// One open intent is enough to spoil a resolved one, and a refusal outweighs what is missing.
test.each<[IntentState[], string]>([
  [['resolved', 'resolved'], 'complete'],
  [['resolved', 'unresolved'], 'incomplete'],
  [['unresolved', 'unsupported'], 'unsupported'],
  [['unsupported', 'ambiguous'], 'ambiguous'], // too much is worse than refused
])('%s is %s', (states, completeness) =>
  expect(intentVerdict(states.map((state) => intent('region-1', state))).completeness).toBe(completeness),
)

test('a code that two intents raise is one issue that names both', () => {
  const verdict = intentVerdict([
    intent('selection-1', 'unresolved', ['unknown-business-surface'], ['a', 'b']),
    intent('grouping-1', 'unresolved', ['group-boundary-unresolved', 'unknown-business-surface'], ['b', 'c']),
  ])
  // Codes stand in the order of their first appearance, without repeats. The knowledge ids are
  // merged likewise: b comes from both intents and is listed once.
  expect(verdict.projection.blockedBy).toEqual(['unknown-business-surface', 'group-boundary-unresolved'])
  expect(verdict.issues[0]).toEqual({
    code: 'unknown-business-surface',
    intentIds: ['selection-1', 'grouping-1'],
    knowledgeIds: ['a', 'b', 'c'],
    reviewRequired: true,
  })
})
