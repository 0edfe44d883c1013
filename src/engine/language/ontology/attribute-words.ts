import { type LanguageOntologyEntry, surfaces } from './ontology-entry'

/**
 * Attributes that stand for numbers.
 * None that counts by itself has a single character.
 */
export const ATTRIBUTE_WORDS: readonly LanguageOntologyEntry[] = [
  {
    knowledgeId: 'ontology.attribute.wave',
    category: 'attribute',
    ...surfaces('红波 绿波 蓝波'),
    normalizedValue: 'surface-attribute',
    matchPolicy: 'direct',
  },
  {
    knowledgeId: 'ontology.attribute.atomic',
    category: 'attribute',
    ...surfaces('单数 双数 大数 小数 合单 合双 合数单 合数双'),
    normalizedValue: 'surface-attribute',
    matchPolicy: 'direct',
  },
  {
    knowledgeId: 'ontology.attribute.compound-red',
    category: 'attribute',
    ...surfaces('红单 红双 红大 红小 绿单 绿双 绿大 绿小 蓝单 蓝双 蓝大 蓝小'),
    normalizedValue: 'surface-attribute',
    matchPolicy: 'direct',
  },
  {
    knowledgeId: 'ontology.attribute.compound-size-parity',
    category: 'attribute',
    ...surfaces('大单 大双 小单 小双'),
    normalizedValue: 'surface-attribute',
    matchPolicy: 'direct',
  },
  {
    knowledgeId: 'ontology.attribute.number-head',
    category: 'attribute',
    ...surfaces('0头 1头 2头 3头 4头'),
    normalizedValue: 'surface-attribute',
    matchPolicy: 'contextual',
  },
  {
    knowledgeId: 'ontology.attribute.number-tail',
    category: 'attribute',
    ...surfaces('0尾 1尾 2尾 3尾 4尾 5尾 6尾 7尾 8尾 9尾'),
    normalizedValue: 'surface-attribute',
    matchPolicy: 'contextual',
  },
  {
    knowledgeId: 'ontology.attribute.short',
    category: 'attribute',
    ...surfaces('大 小 单 双'),
    normalizedValue: 'surface-attribute',
    matchPolicy: 'contextual',
  },
]
