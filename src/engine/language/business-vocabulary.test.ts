/*
 * Looks surfaces up by kind and pins the entry and value found, then the order of the term lists,
 * then the ids and the selection roles. The expected values follow the knowledge table itself, so
 * adding, moving or renaming an entry there can change them.
 */
import { expect, test } from 'vitest'
import { SEMANTIC_BUSINESS_KNOWLEDGE, type SemanticKnowledgeKind } from './business-knowledge'
import {
  gameplayVocabularyTerms,
  pricingVocabularyTerms,
  resolveSemanticBusinessTerm,
  selectionRoleVocabularyEntries,
} from './business-vocabulary'

// One surface means different things as a play and as a structure; of two entries of a kind, the later one counts.
test.each<[SemanticKnowledgeKind, string, string | undefined, string?]>([
  ['structure', '平', 'structure.compact-ping-zodiac', '平特一肖'],
  ['gameplay', '平', undefined],
  ['structure', '平特', 'structure.compact-ping-tail', '平尾'],
  ['gameplay', '平特', 'gameplay.ping-te-zodiac', '平特一肖'],
  ['structure', '平尾', 'gameplay.ping-tail', '平尾'],
  ['gameplay', '平特二连', 'gameplay.linked-2', '二连肖'],
  ['gameplay', '平特一肖二连', 'gameplay.ping-two-linked-alias', '二连肖'],
  ['gameplay', '平特肖两莲肖', 'gameplay.linked-2', '二连肖'],
  ['gameplay', '五莲肖', 'gameplay.linked-5', '五连肖'],
  ['gameplay', 'constructor', undefined],
  ['pricing', '每组', 'pricing.per-source-group', 'per-source-group'],
  ['pricing', '单注', 'pricing.per-generated-combination', 'per-generated-combination'],
  ['pricing', '一单', 'pricing.per-order', 'per-order'],
  ['pricing', '号数', 'pricing.per-selection', 'per-selection'],
  ['grouping', '復試', 'grouping.system-combination', 'system-combination'],
  ['grouping', '复 式', undefined],
  ['selection-role', '串', 'selection-role.drag', 'drag'],
  ['attribute-expression', '绿双', 'attribute.intersection.compact-color-parity', 'attribute-expression:intersection'],
  ['scope', '同消息共享后置玩法金额', 'scope.shared-parent', 'parent-with-children'],
])('%s %s', (kind, surface, id, value) => {
  // A row without a fourth item expects no value. 复 式 finds nothing because a surface is looked up
  // exactly, its inner space included.
  const entry = resolveSemanticBusinessTerm(surface, kind)
  expect([entry?.vocabularyId, entry?.canonicalValue]).toEqual([id, value])
})

test('patterns try the longest surface first', () => {
  const plays = gameplayVocabularyTerms()
  // Surfaces of one length keep the order of the table, so 平特一肖二连肖 stands before 平特一肖三中三, both of
  // seven characters.
  expect(plays.slice(0, 4)).toEqual(['平特一肖二连肖', '平特一肖三中三', '平特一肖二连', '平特肖二连肖'])
  expect(plays.slice(-5)).toEqual(['五有', '5有', '五友', '5友', '肖'])

  const prices = pricingVocabularyTerms()
  expect(prices.slice(0, 4)).toEqual(['各一个号码', '每个号码', '每个数字', '每一个号'])
  // 各 is the first surface of its entry but comes last here: tried before 各一个号码, it would match
  // there and leave 一个号码 over.
  expect(prices.slice(-6)).toEqual(['按注', '每单', '逐单', '按单', '一单', '各'])
})

test('an id leads back to one entry', () => {
  const ids = SEMANTIC_BUSINESS_KNOWLEDGE.map(({ knowledgeId }) => knowledgeId)
  // A repeated id would make the set smaller than the list.
  expect(new Set(ids).size).toBe(ids.length)
  expect(selectionRoleVocabularyEntries().map((entry) => entry.terms[0])).toEqual(['胆', '拖'])
})
