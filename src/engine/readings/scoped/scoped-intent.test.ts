/*
 * Checks how the states of selection and price become the state of a clause, and how clause states
 * become that of a message. One solved order serves as the pattern, and each case copies it with
 * only the members under test replaced. With no bundles at all, the clause scope decides the
 * message state.
 */
import { expect, test } from 'vitest'
import type { PublishedClauseScope } from '../../clauses/clause-scope'
import type { IntentState, SemanticIntentBundle } from '../intents/intent-bundle'
import { buildScopedSemanticIntentBundles } from './build-scoped-intents'
import { solved } from './scoped-for-tests'
import { messageState, type ScopedBundleState, type ScopedClauseBundle, scopedState } from './scoped-intent'

const message = solved('01各10')
const { clauseScope } = message
const intent = buildScopedSemanticIntentBundles(message, message.decisions)
const [original] = intent.scopedBundles
// Fails while loading if the order gives no bundle, and lets the tests below use it without a
// check.
if (!original) throw new Error('The message has a clause')

// One ambiguous part outweighs an unresolved one, as the last row shows. Any other part that is
// not resolved leaves the order incomplete.
test.each<[IntentState, IntentState, ScopedBundleState]>([
  ['resolved', 'resolved', 'closed'],
  ['unsupported', 'resolved', 'incomplete'],
  ['unresolved', 'ambiguous', 'ambiguous'],
])('an order with a selection %s and a price %s is %s', (selection, pricing, state) => {
  const { bundle } = original
  const changed: SemanticIntentBundle = {
    ...bundle,
    selection: { ...bundle.selection, state: selection },
    pricing: { ...bundle.pricing, state: pricing },
  }
  expect(scopedState(changed)).toBe(state)
})

test.each<[ScopedBundleState[], number, ReturnType<typeof messageState>]>([
  [['closed'], 1, { state: 'complete', allClausesClosed: true }],
  // A clause that was not decided is missing, though all others are closed.
  [['closed'], 0, { state: 'partial', allClausesClosed: false }],
  [['closed', 'ambiguous'], 1, { state: 'partial', allClausesClosed: false }],
  [['incomplete', 'ambiguous'], 1, { state: 'ambiguous', allClausesClosed: false }],
  [['incomplete'], 1, { state: 'incomplete', allClausesClosed: false }],
])('%s with %i decided clauses of 1', (states, decidedCount, expected) => {
  // The copies share one clause id, which does no harm because `messageState` reads only their
  // states.
  const bundles = states.map((state): ScopedClauseBundle => ({ ...original, state }))
  // The scope has one clause, so a decided count of 0 means one is missing. A closed and an
  // ambiguous bundle stay partial even when the count fits.
  expect(messageState(bundles, clauseScope, decidedCount)).toEqual(expected)
})

test('without a bundle the scope tells what is in the way', () => {
  const cancelled = {
    code: 'cancellation-requires-manual-confirmation',
    evidenceTokenIds: [],
    clauseIds: [],
    coreRelationFact: true,
  } as const
  const sharedParent = {
    scopeId: 'parent',
    state: 'ambiguous',
    groupingId: 'group',
    reasonCodes: [],
    knowledgeIds: [],
    readOnly: true,
  } as const
  // The empty list and the zero count lead to the branch that looks at issues and the shared
  // parent.
  const stateOf = (changes: Partial<PublishedClauseScope>) => messageState([], { ...clauseScope, ...changes }, 0).state
  expect(stateOf({})).toBe('incomplete')
  expect(stateOf({ sharedParent })).toBe('ambiguous')
  // Both obstacles are present here, and the cancellation outranks the ambiguous parent.
  expect(stateOf({ sharedParent, issues: [cancelled] })).toBe('blocked')
})
