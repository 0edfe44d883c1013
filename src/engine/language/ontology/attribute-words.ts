import { type OntologyWord, word } from './ontology-entry'

/**
 * Attributes that stand for numbers.
 * None that counts by itself has a single character.
 */
// biome-ignore format: a table
export const ATTRIBUTE_WORDS: readonly OntologyWord[] = [
  word('ontology.attribute.wave', 'direct', '红波 绿波 蓝波'),
  word('ontology.attribute.atomic', 'direct', '单数 双数 大数 小数 合单 合双 合数单 合数双'),
  word('ontology.attribute.compound-red', 'direct', '红单 红双 红大 红小 绿单 绿双 绿大 绿小 蓝单 蓝双 蓝大 蓝小'),
  word('ontology.attribute.compound-size-parity', 'direct', '大单 大双 小单 小双'),
  word('ontology.attribute.number-head', 'contextual', '0头 1头 2头 3头 4头'),
  word('ontology.attribute.number-tail', 'contextual', '0尾 1尾 2尾 3尾 4尾 5尾 6尾 7尾 8尾 9尾'),
  word('ontology.attribute.short', 'contextual', '大 小 单 双'),
]
