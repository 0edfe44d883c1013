/*
 * Runs withPendingDiagnostics on short messages, with the exclusion search replaced by a stub that
 * counts its calls. The shared search object carries that count and decides whether the stub finds
 * a proof, so a test sets it before it calls diagnosed. The tests tell a fresh search from a
 * reused result by the count, and one that is put off from one that runs at once.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import type {
  MessageExclusionObservation,
  PrimaryRecognitionOptions,
  SemanticPendingDiagnosticTask,
} from '../recognition-records'
import { analysed, segmentsOf } from './analyses-for-tests'
import { clauseOutcomesOf } from './clause-outcomes'
import { withPendingDiagnostics } from './pending-diagnostics'

/**
 * vi.mock is lifted above the imports, so what its factory uses has to be hoisted as well.
 */
const search = vi.hoisted(() => ({ refined: 0, findsProof: true }))

// A search that says at once that the first character may go, or that nothing may.
vi.mock('../diagnostics/exclusion-verifier', () => ({
  createSemanticPendingExclusionVerifier: () => ({
    refine: (diagnostic: object, { start }: { start: number }) => {
      search.refined += 1
      const exclusionProof = [{ sourceRange: { start, end: start + 1 }, prompt: '' }]
      return search.findsProof ? { ...diagnostic, exclusionProof } : diagnostic
    },
    // These counts are fixed for each message, even when refine was not called for it.
    observation: () => ({
      ...{ trials: 1, candidateCount: 1, limitFallbacks: 0, reusedBlocks: 0 },
      ...{ provedBlocks: Number(search.findsProof), fallbackBlocks: Number(!search.findsProof) },
    }),
  }),
}))

// The stub holds on to this very object, so it is reset in place.
beforeEach(() => Object.assign(search, { refined: 0, findsProof: true }))

function diagnosed(notes: readonly string[], options: PrimaryRecognitionOptions = {}) {
  const analyses = analysed(segmentsOf(...notes))
  return withPendingDiagnostics(clauseOutcomesOf(analyses), analyses, options)
}

test('each failed clause is searched in its message, equal ones once', () => {
  const observations: MessageExclusionObservation[] = []
  const outcomes = diagnosed(['甲：01各10', '乙：05', '丙：05'], {
    onPendingExclusionObservation: (observation) => observations.push(observation),
  })

  const proofs = outcomes.map(({ failureDiagnostic }) => failureDiagnostic?.exclusionProof?.[0]?.sourceRange)
  expect(proofs).toEqual([undefined, { start: 0, end: 1 }, { start: 0, end: 1 }])
  expect(search.refined).toBe(1)
  // The third message gets provedBlocks 2: the fixed 1 of the stub and 1 for the proof it reused.
  expect(observations).toMatchObject([
    { sourceStart: 0, sourceEnd: 5, trials: 0, provedBlocks: 0 },
    { sourceStart: 6, sourceEnd: 8, provedBlocks: 1, reusedBlocks: 0 },
    { sourceStart: 9, sourceEnd: 11, provedBlocks: 2, reusedBlocks: 1 },
  ])
})

test('that nothing was found is known for the next equal message too', () => {
  search.findsProof = false
  const outcomes = diagnosed(['甲：05', '乙：05'])
  expect(outcomes.some(({ failureDiagnostic }) => failureDiagnostic?.exclusionProof)).toBe(false)
  // A remembered null keeps the second message from being searched again.
  expect(search.refined).toBe(1)
})

test('a search that is put off runs once, when the caller has time', () => {
  const tasks: SemanticPendingDiagnosticTask[] = []
  const [order, failed] = diagnosed(['甲：01各10', '乙：05'], { deferPendingDiagnostics: (task) => tasks.push(task) })

  expect(order).not.toHaveProperty('failureDiagnostic')
  // The owned range counts from the start of the message, while the task's 6 to 8 counts in the
  // whole source.
  expect(failed?.failureDiagnostic?.ownedSourceRange).toEqual({ start: 0, end: 2 })
  expect(failed?.failureDiagnostic).not.toHaveProperty('exclusionProof')
  expect(tasks).toMatchObject([{ sourceMessageId: 'message-2', sourceRange: { start: 6, end: 8 } }])

  const [refined] = tasks[0]?.refine() ?? []
  expect(refined).toMatchObject({ clauseId: failed?.clauseId, failureDiagnostic: { exclusionProof: [{}] } })
  // The first call used the task up.
  expect(tasks[0]?.refine()).toEqual([])
})
