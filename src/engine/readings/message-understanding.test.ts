import { expect, test } from 'vitest'
import { scanOrderEvidence } from '../evidence/scan-order-evidence'
import { written } from '../evidence/tokens-for-tests'
import { runSemanticFormalMessagePipeline } from './message-pipeline'
import { buildSemanticMessageUnderstanding, type SemanticMessageUnderstanding } from './message-understanding'

const understood = (text: string, sourceOffset = 0): SemanticMessageUnderstanding =>
  runSemanticFormalMessagePipeline(text, { sourceOffset }).understanding

/** "selects 01 02": each relation with the words that it ties, in one place. */
function relations({ relationGraph, candidateIR }: SemanticMessageUnderstanding): readonly string[] {
  const rawById = new Map(candidateIR.tokens.map(({ evidenceTokenId, raw }) => [evidenceTokenId, raw]))
  const wordsByRelation = new Map<string, string[]>()
  for (const { relation, evidenceTokenIds } of relationGraph.edges) {
    const words = wordsByRelation.get(relation) ?? []
    wordsByRelation.set(relation, [...words, ...evidenceTokenIds.flatMap((id) => rawById.get(id) ?? [])])
  }
  return [...wordsByRelation].map(([relation, words]) => [relation, ...words].join(' '))
}

test('how the words of an order hang together', () => {
  expect(relations(understood('特码01.02各10'))).toEqual([
    'bounded-by',
    'belongs-to 01 02 特码 10 各',
    'selects 01 02',
    'groups 01 02',
    'prices 10',
    'targets 10',
    'defaults-to',
    'applies-to 特码',
  ])
})

test('a region that is written is no default', () => {
  const understanding = understood('新老 08.16各20')
  expect(relations(understanding)).not.toContain('defaults-to')
  expect(understanding.relationGraph.nodes.filter(({ kind }) => kind === 'scope')).toHaveLength(1)
})

test('places are told in the pasted text, those of the candidates in the message', () => {
  const { roleFrame, relationGraph, contextualTolerance, candidateIR } = understood('平特一肖免10', 120)
  expect(roleFrame[1]).toMatchObject({ evidenceKind: '生肖', sourceRange: { start: 124, end: 125 } })
  expect(contextualTolerance).toMatchObject([{ sourceRange: { start: 124, end: 125 } }])
  expect(relationGraph.nodes.at(-1)).toMatchObject({ kind: 'default-policy', sourceRange: { start: 124, end: 124 } })
  expect(candidateIR.tokens[1]?.span).toEqual({ start: 4, end: 5 })
})

test.each([
  ['特码01.O2各10', ['number accepted slot-context-graph-accepted selection pricing-basis']],
  ['平特一肖免10', ['zodiac accepted slot-context-graph-accepted gameplay amount']],
  [
    '特码1O各5',
    [
      'number rejected cross-slot-normalization-rejected gameplay pricing-basis',
      'amount rejected cross-slot-normalization-rejected gameplay pricing-basis',
    ],
  ],
])('whether a misread sign may stand in %s', (text, decisions) => {
  const { contextualTolerance } = understood(text)
  expect(
    contextualTolerance.map(({ slot, status, reasonCode, leftRole, rightRole }) =>
      [slot, status, reasonCode, leftRole, rightRole].join(' '),
    ),
  ).toEqual(decisions)
})

test('tokens alone have roles, but no relations that could bear out a misread sign', () => {
  const understanding = buildSemanticMessageUnderstanding({
    sourceMessageId: 'message-1',
    sourceOffset: 0,
    evidence: scanOrderEvidence('平特一肖免10'),
  })
  expect(understanding.relationGraph.edges).toEqual([])
  expect(understanding.contextualTolerance).toMatchObject([{ reasonCode: 'slot-context-insufficient' }])
  expect(understanding.solver.solutions).toEqual([])
})

test('a number that is also written for an amount is only refused as an amount, unless it is pending itself', () => {
  const slots = (pending: boolean): readonly string[] => {
    const evidence = written('号码 10〈1O〉').map((token) =>
      pending
        ? { ...token, coverage: { classification: 'diagnostic-pending' as const, reason: 'unknown-business-surface' } }
        : token,
    )
    const { contextualTolerance } = buildSemanticMessageUnderstanding({
      sourceMessageId: 'message-1',
      sourceOffset: 0,
      evidence,
    })
    return contextualTolerance.map(({ slot }) => slot)
  }
  expect(slots(false)).toEqual(['amount'])
  expect(slots(true)).toEqual(['number', 'amount'])
})

test.each([
  ['噪声〈组〉{ontology.grouping.source-group}', 'grouping'],
  ['噪声〈。〉{ontology.boundary.strong}', 'boundary'],
  ['噪声〈哈哈〉', 'modifier'],
  ['期数〈第5期〉', 'metadata'],
  ['撤销〈不要〉', 'command'],
])('%s is told as %s', (note, role) => {
  const { roleFrame } = buildSemanticMessageUnderstanding({
    sourceMessageId: 'message-1',
    sourceOffset: 0,
    evidence: written(note),
  })
  expect(roleFrame.map((entry) => entry.role)).toEqual([role])
})
