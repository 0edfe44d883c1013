/*
 * Checks the failure diagnostic along two ways. Whole messages run through the message pipeline
 * and hand over their first open clause, while hand-written token notes go straight into the
 * builder or the group count finder, which pins single rules without a solver result. Ids and
 * ranges are compared literally, so they depend on how the tokens are cut and numbered from
 * evidence-1 on.
 */
import { expect, test } from 'vitest'
import { createEvidenceToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { written } from '../../evidence/tokens-for-tests'
import { runSemanticFormalMessagePipeline } from '../../readings/message-pipeline'
import type { SemanticFailureDiagnostic } from '../recognition-records'
import { buildSemanticFailureDiagnostic, declaredGroupCountTokenId } from './failure-diagnostic'

/** Why the first open clause of a message stays open. */
function diagnosed(text: string): SemanticFailureDiagnostic {
  const { evidence, constraintPlan } = runSemanticFormalMessagePipeline(text)
  const constraintSolution = constraintPlan.solutions.find(({ state }) => state !== 'closed')
  // The builder also accepts a missing solution, so without this throw a closed message would be
  // diagnosed from its tokens alone.
  if (!constraintSolution) throw new Error(`Closed: ${text}`)
  return buildSemanticFailureDiagnostic({ evidence, constraintSolution })
}

/**
 * Only the coverage is replaced, because that is all `unknownEvidenceOf` judges by; the id and
 * range it reports come from the note.
 */
const unknown = (note: string, reasonCode: 'unknown-business-surface' | 'invalid-number-token') =>
  written(note).map((token) =>
    createEvidenceToken({
      ...token,
      coverage: { classification: 'diagnostic-pending', reason: 'nobody knows', reasonCode },
    }),
  )

// The codes are joined in order, so a row also fails when they change places. The second amount
// covers the exponent form that `exceedsLimit` has to read.
test.each([
  ['01.02各1000001', 'amount-exceeds-limit missing-gameplay'],
  ['01.02各1000000000000000000000000', 'amount-exceeds-limit missing-gameplay'],
  ['特码01.02各abc10', 'unknown-business-surface'],
  ['二中二牛羊拖马各10', 'multiple-zodiac-bankers-unsupported'],
])('%s: %s', (text, codes) => expect(diagnosed(text).reasonCodes.join(' ')).toBe(codes))

test('a price of exactly one million is allowed', () => {
  // The limit itself passes because the comparison is strict. No solution is given, so
  // missing-gameplay cannot join the list either.
  expect(buildSemanticFailureDiagnostic({ evidence: written('金额〈1000000〉') }).reasonCodes).toEqual([])
  expect(buildSemanticFailureDiagnostic({ evidence: written('金额〈1000000.5〉') }).reasonCodes).toHaveLength(1)
})

test('several zodiacs before 拖 are named from the first to the last', () => {
  // 二中二 is evidence-1 and fills 0 to 3, 牛 is 3 to 4 and 羊 4 to 5; the end is exclusive.
  expect(diagnosed('二中二牛羊拖马各10').multipleZodiacBankers).toEqual({
    evidenceTokenIds: ['evidence-2', 'evidence-3'],
    sourceRange: { start: 3, end: 5 },
  })
})

test('what is known of a message without clauses are its tokens', () => {
  const evidence = written('彩种 香港六合彩〈香港〉 号码〈05〉 号码〈05〉 生肖〈马〉 单位〈元〉')
  const diagnostic = buildSemanticFailureDiagnostic({ evidence, projectionReasonCodes: ['missing-amount'] })
  // Both 05 tokens give one value, and 马 joins them because numbers and zodiacs share a role.
  // Roles without tokens are absent.
  expect(diagnostic.understoodRoles.map(({ role, normalizedValues }) => `${role} ${normalizedValues}`)).toEqual([
    'region 香港六合彩',
    'selection 05,马',
    'pricing 元',
  ])
  expect(diagnostic.candidateInterpretations).toEqual([])
})

test('a play that was tried twice stands once', () => {
  expect(diagnosed('二中二牛羊拖马各10').candidateInterpretations.map(({ value }) => value)).toEqual(['二中二'])
})

// The blank in the first row must not part = from 4, and 四 in the second is no ASCII digit.
test.each([
  ['玩法〈三中三〉 噪声〈复式〉{grouping.system-combination} 噪声〈=〉 噪声〈 〉 期数〈4〉 噪声〈组〉', '4'],
  ['玩法〈三中三〉 噪声〈复式〉{grouping.system-combination} 噪声〈=〉 期数〈四〉 噪声〈组〉', undefined],
  ['玩法〈三中三〉 噪声〈=〉 期数〈4〉 噪声〈组〉', undefined], // no system, no count of its groups
])('%s declares %s groups', (note, count) => {
  // 组 counts only with this knowledge, so every row gets it and the rows differ in the other
  // conditions.
  const tokens = written(note.replace(/〈组〉/, '〈组〉{ontology.selection.quantifiers}'))
  // The play owns exactly the tokens passed in. With the first two it still owns the 复式 marker but
  // not the 4, so no count may be found.
  const interpretation = (evidence: readonly SemanticEvidence[]) => ({
    ...{ role: 'gameplay' as const, value: '三中三', missingEvidence: [], blockedBy: [] },
    evidenceTokenIds: evidence.map(({ id }) => id),
  })
  const countId = declaredGroupCountTokenId(tokens, [interpretation(tokens)])
  expect(tokens.find(({ id }) => id === countId)?.raw).toBe(count)
  // A count that belongs to another clause says nothing of this one.
  expect(declaredGroupCountTokenId(tokens, [interpretation(tokens.slice(0, 2))])).toBeUndefined()
})

test('a number that does not exist is asked about as a number', () => {
  const { reasonCodes, unknownEvidence } = buildSemanticFailureDiagnostic({
    evidence: [...unknown('号码〈88〉', 'invalid-number-token')],
  })
  expect(reasonCodes).toEqual(['invalid-number-token'])
  expect(unknownEvidence).toEqual([
    { tokenId: 'evidence-1', sourceRange: { start: 0, end: 2 }, reasonCode: 'invalid-number-token' },
  ])
})
