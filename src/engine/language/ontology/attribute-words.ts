import { type OntologyWord, surfaces } from './ontology-entry'

/**
 * Attributes that stand for numbers.
 * None that counts by itself has a single character.
 */
export const ATTRIBUTE_WORDS: readonly OntologyWord[] = [
  {
    knowledgeId: 'ontology.attribute.wave',
    ...surfaces('红波 绿波 蓝波'),
    matchPolicy: 'direct',
  },
  {
    knowledgeId: 'ontology.attribute.atomic',
    ...surfaces('单数 双数 大数 小数 合单 合双 合数单 合数双'),
    matchPolicy: 'direct',
  },
  {
    knowledgeId: 'ontology.attribute.compound-red',
    ...surfaces('红单 红双 红大 红小 绿单 绿双 绿大 绿小 蓝单 蓝双 蓝大 蓝小'),
    matchPolicy: 'direct',
  },
  {
    knowledgeId: 'ontology.attribute.compound-size-parity',
    ...surfaces('大单 大双 小单 小双'),
    matchPolicy: 'direct',
  },
  {
    knowledgeId: 'ontology.attribute.number-head',
    ...surfaces('0头 1头 2头 3头 4头'),
    matchPolicy: 'contextual',
  },
  {
    knowledgeId: 'ontology.attribute.number-tail',
    ...surfaces('0尾 1尾 2尾 3尾 4尾 5尾 6尾 7尾 8尾 9尾'),
    matchPolicy: 'contextual',
  },
  {
    knowledgeId: 'ontology.attribute.short',
    ...surfaces('大 小 单 双'),
    matchPolicy: 'contextual',
  },
]
