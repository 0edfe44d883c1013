import { expect, test } from 'vitest'
import type { SourceRange } from '../../language/source-text'
import { runSemanticFormalMessagePipeline } from '../../readings/message-pipeline'
import {
  captureSemanticPendingExclusionBaseline,
  pendingExclusionFacts,
  semanticPendingDiagnosticOwnership,
} from './exclusion-baseline'

const baselineOf = (text: string) => captureSemanticPendingExclusionBaseline(runSemanticFormalMessagePipeline(text))

const same = ({ start, end }: SourceRange): SourceRange => ({ start, end })

function factsOf(text: string) {
  const pipeline = runSemanticFormalMessagePipeline(text)
  return pendingExclusionFacts(pipeline, same, pipeline.evidence)
}

test.each([
  ['01.02各abc10', '01.02各', '01.02各abc10'],
  ['二中二01.02各10 01各abc10', '01各', '01各abc10'],
  // The word belongs to the clause behind it, which the block does not hold.
  ['二中二01.02各10 01各abc10', '二中二01.02各10', '二中二01.02各10'],
])('in %s the clause %s reaches over %s', (text, clause, owned) => {
  const start = text.indexOf(clause)
  const { range } = semanticPendingDiagnosticOwnership(baselineOf(text), { start, end: start + clause.length })
  expect(text.slice(range.start, range.end)).toBe(owned)
})

test('a fact says what a clause selects and pays, and whether all stages agree', () => {
  const [closed, open] = baselineOf('二中二01.02各10 01各abc10').facts
  expect(closed).toMatchObject({
    key: '[["3:5","01"],["6:8","02"]]',
    prices: [{ start: 9, end: 11 }],
    complete: true,
  })
  expect(open).toMatchObject({ key: '[["12:14","01"]]', prices: [], complete: false })
})

test('copies for several regions count for their clause', () => {
  const pipeline = runSemanticFormalMessagePipeline('香港新澳01.02各10')
  const { evidence, projections } = pipeline
  expect(projections).toHaveLength(2)
  expect(pendingExclusionFacts(pipeline, same, evidence)).toMatchObject([{ complete: true }])

  const [first] = projections
  const halfProjected = { ...pipeline, projections: first ? [first, FAILED] : [] }
  expect(pendingExclusionFacts(halfProjected, same, evidence)).toMatchObject([{ complete: false }])
})

const FAILED = {
  ok: false,
  reasonCodes: ['region-unresolved'],
  containsSourceText: false,
  mayAffectRecognitionResult: false,
} as const

test.each(['特码01.02各10', '二中二牛拖马各10', '红波的大数各10'])(
  'the business of %s does not change with its place in the message',
  (order) => {
    const [alone] = factsOf(order)
    const [, behind] = factsOf(`平特马各20\n${order}`)
    expect(behind?.business).toBe(alone?.business)
    expect(behind?.key).not.toBe(alone?.key)
  },
)
