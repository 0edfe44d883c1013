import { expect, test } from 'vitest'
import { clauseEvidence } from './clause-evidence'
import { clauseFacts } from './clause-facts'
import { closeClause } from './close-clause'
import type { RawClauseSolution } from './constraint-plan'
import { contextOf } from './contexts-for-tests'
import { enumerateCandidates } from './rejection-checks'

const EACH = '介词〈各〉{pricing.per-selection} 金额〈10〉'

/** A play and what speaks against it. */
type ReadingNote = readonly [gameplay: string, ...reasons: string[]]

/** The clause of a note, with its own readings or with these in their place. */
function solutionOf(note: string, ...readings: readonly ReadingNote[]): RawClauseSolution {
  const message = contextOf([note])
  const [clause = expect.fail('no clause')] = message.scope.clauses
  const facts = clauseFacts(clauseEvidence(clause, message), message)
  const { candidates, decisionByCandidateId } = enumerateCandidates(facts, message)
  const [original] = candidates
  const replaced = readings.flatMap(([gameplay, ...rejectedBy]) =>
    original
      ? {
          ...original,
          gameplay,
          candidateId: gameplay,
          businessSignature: gameplay,
          rejectedBy,
          state: rejectedBy.length > 0 ? ('rejected' as const) : ('viable' as const),
        }
      : [],
  )
  const enumerated = { candidates: readings.length > 0 ? replaced : candidates, decisionByCandidateId }
  return closeClause(facts, enumerated, message)
}

test('one reading closes the clause', () => {
  const solution = solutionOf(`玩法〈特码〉 号码〈01〉 ${EACH}`)
  expect(solution).toMatchObject({
    state: 'closed',
    viableCandidateCount: 1,
    coreCandidateDecision: {
      gameplay: '特码',
      selection: { resolvedValues: ['01'] },
    },
  })
  expect(solution).not.toHaveProperty('failureReasonCode')
})

test('a play of fixed groups stands over the broad play beside it, if its own reading stands', () => {
  const both = solutionOf(`玩法〈特码〉 玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈03〉 ${EACH}`)
  expect(both.coreCandidateDecision?.gameplay).toBe('三中三')
  expect(both.candidates.flatMap(({ rejectedBy }) => rejectedBy)).toEqual(['dominated-by-structural-specialization'])

  const broad = solutionOf(`玩法〈特码〉 玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈02〉 ${EACH}`)
  expect(broad.coreCandidateDecision?.gameplay).toBe('特码')
})

const NAMED = `玩法〈特码〉 号码〈01〉 ${EACH}`
const IMPLIED = `号码〈01〉 噪声〈肖〉{gameplay.special-zodiac} ${EACH}`
const UNPRICED = '玩法〈特码〉 号码〈01〉'

// What is reported, what is shown, and what the reviewer is asked.
test.each<[string, readonly ReadingNote[], string]>([
  [NAMED, [['特码'], ['号码']], 'ambiguous unsupported-structure unsupported-structure -'],
  [
    NAMED,
    [['特码'], ['号码'], ['平码', 'selection-incomplete']],
    'ambiguous unsupported-structure unsupported-structure unsupported-structure',
  ],
  [
    NAMED,
    [
      ['特码', 'region-conflict', 'invalid-number-selection'],
      ['号码', 'invalid-number-selection'],
    ],
    'incomplete selection-incomplete selection-incomplete invalid-number-selection',
  ],
  [
    UNPRICED,
    [['特码', 'invalid-number-selection']],
    'incomplete selection-incomplete pricing-incomplete invalid-number-selection',
  ],
  [UNPRICED, [['特码', 'missing-amount']], 'incomplete pricing-incomplete pricing-incomplete missing-amount'],
  [
    NAMED,
    [
      ['特码', 'invalid-number-selection', 'region-conflict'],
      ['号码', 'region-conflict'],
    ],
    'incomplete unsupported-structure unsupported-structure region-conflict',
  ],
  [IMPLIED, [], 'incomplete gameplay-unresolved gameplay-unresolved pricing-basis-mismatch'],
  [`玩法〈过关〉 号码〈01〉 ${EACH}`, [], 'incomplete gameplay-unresolved gameplay-unresolved -'],
])('%s read as %j is %s', (note, readings, answer) => {
  const { state, failureReasonCode, projectionFailureReasonCode, minimalConfirmation } = solutionOf(note, ...readings)
  expect(
    [state, failureReasonCode, projectionFailureReasonCode, minimalConfirmation?.reasonCode ?? '-'].join(' '),
  ).toBe(answer)
})

test('a clause whose regions contradict one another has no reading, and the region is what is asked', () => {
  const solution = solutionOf(`彩种 香港六合彩〈香港〉 彩种 老澳门六合彩〈老澳〉 ${NAMED}`)
  expect(solution).toMatchObject({
    candidates: [],
    state: 'incomplete',
    minimalConfirmation: { reasonCode: 'region-conflict' },
  })
})
