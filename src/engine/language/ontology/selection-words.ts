import { ZODIAC_VALUES } from '../../numbers/zodiac-table'
import { type OntologyWord, surfaces } from './ontology-entry'

/** What is chosen: numbers, signs, tails, and how they are counted. */
export const SELECTION_WORDS: readonly OntologyWord[] = [
  // 数字 01.02各10, but not 数字电视
  {
    knowledgeId: 'ontology.selection.number',
    ...surfaces('数字'),
    normalizedValue: 'number',
    matchPolicy: 'metadata-only',
  },
  // 鼠牛各10, but not 马上到
  {
    knowledgeId: 'ontology.selection.zodiac',
    ...surfaces(ZODIAC_VALUES.join(' ')),
    normalizedValue: 'zodiac',
    matchPolicy: 'direct',
  },
  {
    knowledgeId: 'ontology.selection.quantifiers',
    ...surfaces('个 注 组 门 数'),
    normalizedValue: 'quantity-unit',
    matchPolicy: 'metadata-only',
  },
  {
    knowledgeId: 'ontology.selection.unresolved-tail-label',
    ...surfaces('尾 尾数'),
    matchPolicy: 'metadata-only',
  },
]
