import { ZODIAC_VALUES } from '../../numbers/zodiac-table'
import { type LanguageOntologyEntry, surfaces } from './ontology-entry'

/** What is chosen: numbers, signs, tails, and how they are counted. */
export const SELECTION_WORDS: readonly LanguageOntologyEntry[] = [
  // 数字 01.02各10, but not 数字电视
  {
    knowledgeId: 'ontology.selection.number',
    category: 'selection-entity',
    ...surfaces('数字'),
    normalizedValue: 'number',
    matchPolicy: 'metadata-only',
  },
  // 鼠牛各10, but not 马上到
  {
    knowledgeId: 'ontology.selection.zodiac',
    category: 'selection-entity',
    ...surfaces(ZODIAC_VALUES.join(' ')),
    normalizedValue: 'zodiac',
    matchPolicy: 'direct',
  },
  {
    knowledgeId: 'ontology.selection.quantifiers',
    category: 'selection-entity',
    ...surfaces('个 注 组 门 数'),
    normalizedValue: 'quantity-unit',
    matchPolicy: 'metadata-only',
  },
  {
    knowledgeId: 'ontology.selection.unresolved-tail-label',
    category: 'selection-entity',
    ...surfaces('尾 尾数'),
    normalizedValue: 'tail-label',
    matchPolicy: 'metadata-only',
  },
]
