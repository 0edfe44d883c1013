import { expect, test } from 'vitest'
import { written } from '../evidence/tokens-for-tests'
import { buildSemanticMessageUnderstanding } from './message-understanding'

test('places are told in the pasted text', () => {
  const { roleFrame } = buildSemanticMessageUnderstanding({
    sourceMessageId: 'message-1',
    sourceOffset: 120,
    evidence: written('玩法〈平特一肖〉 生肖〈免〉 金额〈10〉'),
  })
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
