import { expect, test } from 'vitest'
import { createImmutableSemanticEvidenceSnapshot, mergeEquivalentSourceEvidence } from './token-list'
import { toldWithKnowledge, written } from './tokens-for-tests'

test.each([
  [
    '01',
    '号码〈01〉{ontology.selection.number} 号码〈01〉{structure.number-amount-pair} 金额 1〈01〉',
    '号码〈01〉{ontology.selection.number structure.number-amount-pair} 金额 1〈01〉',
  ],
  [
    '平特一肖鼠',
    '玩法 平特一肖〈平特〉 玩法〈平特一肖〉{gameplay.ping-te-zodiac}',
    '玩法〈平特一肖〉{gameplay.ping-te-zodiac}',
  ],
  ['红红波波', '属性 红波〈红红波〉 属性 红波〈红波波〉', '属性 红波〈红红波〉 属性 红波〈红波波〉'], // they only overlap
])('%s: %s', (message, tokens, merged) =>
  expect(toldWithKnowledge(mergeEquivalentSourceEvidence(written(tokens, message)))).toBe(merged),
)

test('the wider text wins, the first id stays', () => {
  const [narrow, wide] = written('玩法 平特一肖〈平特〉 玩法〈平特一肖〉', '平特一肖')
  const merged = mergeEquivalentSourceEvidence([narrow, wide].flatMap((token) => token ?? []))
  expect(merged).toEqual([{ ...wide, id: narrow?.id }])
})

test('a snapshot is a copy that nobody can change, and its own snapshot', () => {
  const tokens = written('介词〈各〉{pricing.per-selection}')
  const snapshot = createImmutableSemanticEvidenceSnapshot(tokens)
  expect(snapshot).toEqual(tokens)
  expect(Object.isFrozen(snapshot[0]?.knowledgeIds)).toBe(true)
  expect(Object.isFrozen(tokens[0]?.knowledgeIds)).toBe(false)
  expect(createImmutableSemanticEvidenceSnapshot(snapshot)).toBe(snapshot)
})
