/*
 * Runs orders through the message pipeline and checks the summary that `solverSummaries` gives for
 * each clause. The first tests use the solver's plan, for a clause in two regions and for one
 * without a price. The others go through `alone`, which withholds the plan and changes the bundle,
 * so state, blockers and scores must come from the order and the tolerance verdicts.
 */
import { expect, test } from 'vitest'
import type { SemanticIntentBundle } from './intents/intent-bundle'
import { runSemanticFormalMessagePipeline } from './message-pipeline'
import type { ScopedClauseBundle, ScopedSemanticIntent } from './scoped/scoped-intent'
import { type SemanticSolverSummary, solverSummaries, type ToleranceVerdict } from './solver-summaries'

test('each region has the one answer of its clause under a name of its own', () => {
  const { scoped, constraintPlan } = runSemanticFormalMessagePipeline('新老 08.16各20')
  const summaries = solverSummaries(scoped, constraintPlan, [])
  const [solution] = constraintPlan.solutions

  // 新老 names two regions, so one clause appears twice, with the places counted from 1.
  expect(summaries.map(({ clauseId }) => clauseId)).toEqual([
    'semantic-clause-1-region-1',
    'semantic-clause-1-region-2',
  ])
  for (const summary of summaries) {
    // Both copies are compared with the same single solution, while the ranked candidate must
    // point to the bundle of its own copy.
    expect(summary).toMatchObject({ state: 'closed', selectedCandidateId: solution?.selectedCandidateId })
    expect(summary.rankedCandidates).toMatchObject([{ score: 100, bundleId: summary.bundleId }])
  }
})

test('a clause without a price says what is missing, though it has no bundle', () => {
  const { scoped, constraintPlan } = runSemanticFormalMessagePipeline('特码01.02')
  const [summary] = solverSummaries(scoped, constraintPlan, [])
  expect(summary).toMatchObject({
    bundleId: 'pre-scoped:semantic-clause-1',
    state: 'incomplete',
    projectionBlockers: ['missing-amount'],
    uniqueHighConfidence: false,
  })
  // Nothing was selected, so every ranked candidate is also a rejected one.
  expect(summary?.rejectedCandidates).toEqual(summary?.rankedCandidates)
})

/** An order by itself, without the solver's word, with some of its members changed. */
function alone(
  changes: Partial<SemanticIntentBundle>,
  tolerance: readonly ToleranceVerdict['status'][] = [],
  state: ScopedClauseBundle['state'] = 'incomplete',
): SemanticSolverSummary | undefined {
  const { scoped } = runSemanticFormalMessagePipeline('特码01.02各10')
  // Changes replace whole members of the bundle and are not merged into them, so a case must give
  // a changed member in full.
  const changed: ScopedSemanticIntent = {
    ...scoped,
    scopedBundles: scoped.scopedBundles.map((bundle) => ({
      ...bundle,
      state,
      bundle: { ...bundle.bundle, ...changes },
    })),
  }
  // Verdicts are tied to tokens by place: two statuses belong to evidence-1 and evidence-2.
  const verdicts = tolerance.map((status, place) => ({ tokenId: `evidence-${place + 1}`, status }))
  return solverSummaries(changed, undefined, verdicts)[0]
}

test('without the solver only an order with no open question closes', () => {
  expect(alone({}, ['accepted'], 'closed')).toMatchObject({
    state: 'closed',
    rankedCandidates: [{ score: 100 }],
    projectionBlockers: [],
  })
  // The bundle still says closed, but one rejected token is enough to keep the order open.
  expect(alone({}, ['rejected'], 'closed')).toMatchObject({
    state: 'incomplete',
    projectionBlockers: ['unsupported-structure'],
  })
  expect(alone({}, [], 'ambiguous')).toMatchObject({
    state: 'ambiguous',
    projectionBlockers: ['gameplay-not-uniquely-determined'],
  })
})

test.each([
  ['all is told', {}, ['accepted', 'accepted', 'accepted'], 99, []],
  ['neither selection nor price', { selections: [], pricings: [] }, ['rejected'], 60, ['selection', 'pricing']],
] as const)('how likely an open order is: %s', (_, changes, tolerance, score, missingEvidence) => {
  // Picked by its source, because the rejected list may also hold candidates for other plays.
  const named = alone(changes, tolerance)?.rejectedCandidates.find(({ source }) => source === 'resolved-intent')
  // An open order with everything told reaches 99, one below the 100 of a closed order. Lacking
  // selection and price, with a rejected token, it falls to 60.
  expect(named).toMatchObject({ score, missingEvidence })
})

test('other plays stand behind the one that the order names, each once', () => {
  const { scoped } = runSemanticFormalMessagePipeline('特码01.02各10')
  const [gameplay] = scoped.scopedBundles[0]?.bundle.gameplays ?? []
  if (!gameplay) throw new Error('The order has a play')

  const considered = (name: string, ...candidateBlockedBy: readonly string[]) => ({
    gameplay: name,
    requiredEvidence: [],
    missingEvidence: ['explicit-gameplay-term' as const],
    evidenceTokenIds: [],
    contextInheritanceAllowed: false,
    candidateBlockedBy,
  })
  // 特肖 is considered twice, once freely and once blocked. It must appear once with 55, the score
  // of the free entry, since 平码 with the same blocker gets 35.
  const candidateDiagnostics = [considered('平码', 'too-few'), considered('特肖'), considered('特肖', 'too-few')]
  const summary = alone({ gameplays: [{ ...gameplay, candidateDiagnostics }] }, [], 'closed')
  // The order follows the scores and not the input, where 平码 came first.
  expect(summary?.rankedCandidates.map((candidate) => [candidate.gameplay, candidate.score])).toEqual([
    ['特码', 100],
    ['特肖', 55],
    ['平码', 35],
  ])
})
