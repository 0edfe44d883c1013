import { ZODIAC_VALUES } from '../../numbers/zodiac-table'
import { type LanguageOntologyEntry, ontologyTerm, surfaces } from './ontology-entry'

/** What is chosen: numbers, signs, tails, and how they are counted. */
export const SELECTION_WORDS: readonly LanguageOntologyEntry[] = [
  ontologyTerm({
    knowledgeId: 'ontology.selection.number',
    category: 'selection-entity',
    ...surfaces('数字'),
    canonicalMeaning: '号码选择',
    normalizedValue: 'number',
    contextConstraints: ['号码只来自通过范围检查的 01 至 49，不来自文字'],
    ambiguityRules: [{ reasonCode: 'invalid-number-selection', when: '没有合法号码', outcome: 'unsupported' }],
    intentRelations: [{ intent: 'SelectionIntent', relation: 'entity-kind', canonicalValue: 'number' }],
    examples: ['数字 01.02各10'],
    negativeExamples: ['数字电视'],
    matchPolicy: 'metadata-only',
  }),
  ontologyTerm({
    knowledgeId: 'ontology.selection.zodiac',
    category: 'selection-entity',
    ...surfaces(ZODIAC_VALUES.join(' ')),
    canonicalMeaning: '十二生肖选择',
    normalizedValue: 'zodiac',
    contextConstraints: ['每个字保留自己的生肖；不由生肖个数推断玩法'],
    ambiguityRules: [
      { reasonCode: 'gameplay-not-uniquely-determined', when: '玩法不能唯一确定', outcome: 'ambiguous' },
    ],
    intentRelations: [{ intent: 'SelectionIntent', relation: 'entity-kind', canonicalValue: 'zodiac' }],
    examples: ['鼠牛各10'],
    negativeExamples: ['马上到'],
    matchPolicy: 'direct',
    scannerKind: '生肖',
  }),
  ontologyTerm({
    knowledgeId: 'ontology.selection.quantifiers',
    category: 'selection-entity',
    ...surfaces('个 注 组 门 数'),
    canonicalMeaning: '数量单位',
    normalizedValue: 'quantity-unit',
    matchPolicy: 'metadata-only',
  }),
  ontologyTerm({
    knowledgeId: 'ontology.selection.unresolved-tail-label',
    category: 'selection-entity',
    ...surfaces('尾 尾数'),
    canonicalMeaning: '尾数标签',
    normalizedValue: 'tail-label',
    matchPolicy: 'metadata-only',
  }),
]
