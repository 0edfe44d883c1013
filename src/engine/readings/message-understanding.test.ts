import { expect, test } from 'vitest'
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
  expect(relations(understood('新老 08.16各20'))).not.toContain('defaults-to')
})

test('places are told in the pasted text', () => {
  const { roleFrame } = understood('平特一肖免10', 120)
  expect(roleFrame[1]).toMatchObject({ evidenceKind: '生肖', sourceRange: { start: 124, end: 125 } })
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
