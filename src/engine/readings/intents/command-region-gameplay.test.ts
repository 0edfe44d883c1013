import { expect, test } from 'vitest'
import { createEvidenceToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { written } from '../../evidence/tokens-for-tests'
import { commandIntent, gameplayIntent, linkedKnowledgeIds, regionIntents } from './command-region-gameplay'
import type { SemanticIntentScope } from './intent-bundle'
import { prepareEvidence } from './prepared-evidence'
import { shapeFacts } from './shape-facts'

const EACH = '介词〈各〉{pricing.per-selection ontology.pricing.per-selection} 金额〈10〉'

// The command, its state and what it rests on.
test.each([
  ['玩法〈特码〉 号码〈01〉', 'resolved place-order evidence-1 evidence-2'],
  ['命令 place-order〈下单〉 号码〈01〉', 'resolved place-order evidence-1'],
])('%s', (note, command) => {
  const prepared = prepareEvidence(written(note), [])
  const { state, action, evidence } = commandIntent(prepared)
  expect([state, action.value, ...evidence.tokenIds].join(' ')).toBe(command)
})

const asPending = (token: SemanticEvidence): SemanticEvidence =>
  token.kind === '噪声'
    ? createEvidenceToken({
        ...token,
        coverage: { classification: 'diagnostic-pending', reason: 'unknown', reasonCode: 'unknown-business-surface' },
      })
    : token

const scopeOf = (id: string, tokens: readonly SemanticEvidence[], sourceEnd: number): SemanticIntentScope => ({
  id,
  sourceText: '',
  sourceStart: tokens[0]?.start ?? 0,
  sourceEnd,
  evidenceTokenIds: tokens.map((token) => token.id),
  complete: true,
})

test.each([
  ['号码〈01〉', '新澳门六合彩 by default'],
  ['彩种 香港六合彩〈香港〉 号码〈01〉 彩种 香港六合彩〈港〉', '香港六合彩'],
  ['彩种 香港六合彩〈香港〉 彩种 老澳门六合彩〈老澳〉', 'region-conflict'],
  ['彩种 香港六合彩〈香港〉 噪声〈彩〉', '香港六合彩'], // a lone character names no region
])('the region of %s: %s', (note, told) => {
  const tokens = written(note).map(asPending)
  const [intent] = regionIntents(prepareEvidence(tokens, [scopeOf('s', tokens, 99)]))
  const { region, reasonCodes, roleHypothesis } = intent ?? expect.fail('no region')
  const alternatives = region.alternatives?.map(({ value }) => value)
  expect(
    [region.value, ...reasonCodes, roleHypothesis && 'by default', alternatives && `of ${alternatives.join(' ')}`]
      .filter((part) => part)
      .join(' '),
  ).toBe(told)
})

// State, way of knowing and play; then what blocks it and the plays to choose from.
test.each([
  [`玩法〈特肖〉 生肖〈鼠〉 ${EACH}`, 'resolved explicit 特肖'],
  [`生肖〈鼠〉 介词〈各肖〉{pricing.per-selection} 金额〈10〉`, 'resolved inherited 特肖'],
  ['噪声〈包〉 属性〈红波〉 金额〈10〉', 'resolved canonicalized 包红波'],
  [`属性〈红波〉 ${EACH}`, 'resolved canonicalized 号码'],
  ['号码〈01〉 生肖〈鼠〉', 'unresolved unresolved-from-content missing-gameplay'],
])('the play of %s', (note, told) => {
  const prepared = prepareEvidence(written(note), [])
  const { state, evidenceMode, gameplay, candidateBlockedBy, candidateDiagnostics } = gameplayIntent(
    prepared,
    shapeFacts(prepared),
  )
  const choice = gameplay.alternatives ? `: ${gameplay.alternatives.map(({ value }) => value).join(' ')}` : ''
  const words = [state, evidenceMode, gameplay.value, ...candidateBlockedBy].filter((word) => word)
  expect(words.join(' ') + choice).toBe(told)
  for (const candidate of candidateDiagnostics) expect(candidate.candidateBlockedBy).toEqual(candidateBlockedBy)
})

test.each([
  ['二连', 'gameplay.linked-2'],
  ['三连肖', 'gameplay.linked-3'],
  ['五连肖带主肖', 'gameplay.linked-5'],
  ['二连尾', undefined],
  ['六连肖', undefined],
])('what is known of %s', (gameplay, knowledgeId) => expect(linkedKnowledgeIds(gameplay)[0]).toBe(knowledgeId))
