import { expect, test, vi } from 'vitest'
import { createEvidenceToken } from '../../evidence/evidence-token'
import { scanOrderEvidence } from '../../evidence/scan-order-evidence'
import { runSemanticFormalMessagePipeline } from '../../readings/message-pipeline'
import { createSemanticPendingExclusionVerifier } from './exclusion-verifier'
import { buildSemanticFailureDiagnostic } from './failure-diagnostic'

const readAgain = (text: string) => runSemanticFormalMessagePipeline(text)

/** What may be left out of the open clauses of a message, and what it cost to find out. */
function excluded(text: string, { run = readAgain, pipeline = readAgain(text) } = {}) {
  const verifier = createSemanticPendingExclusionVerifier({ sourceText: text, baseline: pipeline, run })
  const open = pipeline.constraintPlan.solutions.filter(({ state }) => state !== 'closed')
  const proofs = pipeline.scope.clauses
    .filter(({ clauseId }) => open.some((solution) => solution.clauseId === clauseId))
    .flatMap(({ sourceRange }) => {
      const diagnostic = buildSemanticFailureDiagnostic({ evidence: [] })
      const refined = verifier.refine(diagnostic, sourceRange)
      if (!refined.exclusionProof) expect(refined).toBe(diagnostic)
      return refined.exclusionProof ?? []
    })
  const told = proofs.map(({ sourceRange, prompt }) => `${prompt}〈${text.slice(sourceRange.start, sourceRange.end)}〉`)
  return { told: told.join(' '), ...verifier.observation() }
}

test.each([
  ['01.02各abc10', '中间文字需确认〈abc〉', 1], // the price marker stays: no second look
  ['01.02各x10y', '中间文字需确认〈x〉', 2],
  // 3尾 is one word there and two without the letters, but the same tail.
  ['平3尾各abc10', '中间文字需确认〈abc〉', 1],
  ['05各x y10', '这些字符需确认〈x〉 这些字符需确认〈y〉', 4], // only together
  ['01.02各1x0', '', 0], // 1 and 0 would become 10
  ['01.02各哈哈10', '', 0],
  ['05各abcdefghijklmnopq10', '', 0],
  ['三中三01.02各abc10', '', 1], // too few numbers, with the letters and without
])('%s: %s', (text, proofs, trials) => {
  expect(excluded(text)).toMatchObject({ told: proofs, trials })
})

test('letters that stick to the end of an amount', () => {
  const text = '01.02各10ab'
  const evidence = scanOrderEvidence(text).filter(({ end }) => end <= 6)
  const stuck = createEvidenceToken({
    ...{ id: 'stuck', kind: '噪声', raw: '10ab', normalized: '10ab', line: 1, start: 6, end: 10 },
    coverage: { classification: 'diagnostic-pending', reason: '', reasonCode: 'unknown-business-surface' },
  })
  const pipeline = runSemanticFormalMessagePipeline(text, { evidence: [...evidence, stuck] })
  expect(excluded(text, { pipeline })).toMatchObject({ told: '金额后有不明字符〈ab〉', trials: 1 })
})

test('two ways to close a clause prove neither', () => {
  // Reads over the letter that is left.
  const run = (text: string) => readAgain(text.replace(/[xy]/, ' '))
  expect(excluded('05各x y10', { run })).toMatchObject({ told: '', candidateCount: 2, fallbackBlocks: 1 })
})

test('a clause that closes as another order is no proof, nor is one that changes its neighbour', () => {
  const otherAmount = (text: string) => readAgain(text.replace('05', '06'))
  expect(excluded('05各abc10', { run: otherAmount }).told).toBe('')
  const otherNeighbour = (text: string) => readAgain(text.replace('各20', '各30'))
  expect(excluded('二中二01.02各20 01各abc10', { run: otherNeighbour }).told).toBe('')
})

test('a run that fails counts, and the search goes on', () => {
  const run = vi.fn((text: string) => {
    if (/[xy]/.test(text)) throw new Error('not readable')
    return readAgain(text)
  })
  expect(excluded('05各x y10', { run })).toMatchObject({ told: '这些字符需确认〈x〉 这些字符需确认〈y〉', trials: 4 })
  expect(run).toHaveBeenCalledTimes(4)
})

test('the clauses of a message share twelve trials, and a long message has none', () => {
  const eightTrials = '05各a b10\n06各c d10'
  expect(excluded(`${eightTrials}\n08各g10`)).toMatchObject({ trials: 9, limitFallbacks: 0 })
  expect(excluded(`${eightTrials}\n07各e f10\n08各g10`)).toMatchObject({ trials: 11, limitFallbacks: 1 })
  expect(excluded('05各a b c d e f g10')).toMatchObject({ trials: 0, candidateCount: 7, limitFallbacks: 1 })
  expect(excluded(`05各abc10${' '.repeat(2041)}`)).toMatchObject({ trials: 0, limitFallbacks: 1 })
})
