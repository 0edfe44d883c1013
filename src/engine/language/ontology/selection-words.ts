import { ZODIAC_VALUES } from '../../numbers/zodiac-table'
import { type OntologyWord, word } from './ontology-entry'

/** What is chosen: numbers, signs, tails, and how they are counted. */
// biome-ignore format: a table
export const SELECTION_WORDS: readonly OntologyWord[] = [
  // 数字 01.02各10, but not 数字电视
  word('ontology.selection.number', 'metadata-only', '数字', { normalizedValue: 'number' }),
  // 鼠牛各10, but not 马上到
  word('ontology.selection.zodiac', 'direct', ZODIAC_VALUES.join(' '), { normalizedValue: 'zodiac' }),
  word('ontology.selection.quantifiers', 'metadata-only', '个 注 组 门 数', { normalizedValue: 'quantity-unit' }),
  word('ontology.selection.unresolved-tail-label', 'metadata-only', '尾 尾数'),
]
