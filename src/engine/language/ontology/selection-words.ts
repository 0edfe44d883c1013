import { ZODIAC_VALUES } from '../../numbers/zodiac-table'
import { type LanguageOntologyEntry, ontologyTerm, surfaces } from './ontology-entry'

/** What is chosen: numbers, signs, tails, and how they are counted. */
export const SELECTION_WORDS: readonly LanguageOntologyEntry[] = [
  // 数字 01.02各10, but not 数字电视
  ontologyTerm({
    knowledgeId: 'ontology.selection.number',
    category: 'selection-entity',
    ...surfaces('数字'),
    normalizedValue: 'number',
    intentRelations: [{ intent: 'SelectionIntent', relation: 'entity-kind', canonicalValue: 'number' }],
    matchPolicy: 'metadata-only',
  }),
  // 鼠牛各10, but not 马上到
  ontologyTerm({
    knowledgeId: 'ontology.selection.zodiac',
    category: 'selection-entity',
    ...surfaces(ZODIAC_VALUES.join(' ')),
    normalizedValue: 'zodiac',
    intentRelations: [{ intent: 'SelectionIntent', relation: 'entity-kind', canonicalValue: 'zodiac' }],
    matchPolicy: 'direct',
    scannerKind: '生肖',
  }),
  ontologyTerm({
    knowledgeId: 'ontology.selection.quantifiers',
    category: 'selection-entity',
    ...surfaces('个 注 组 门 数'),
    normalizedValue: 'quantity-unit',
    matchPolicy: 'metadata-only',
  }),
  ontologyTerm({
    knowledgeId: 'ontology.selection.unresolved-tail-label',
    category: 'selection-entity',
    ...surfaces('尾 尾数'),
    normalizedValue: 'tail-label',
    matchPolicy: 'metadata-only',
  }),
]
