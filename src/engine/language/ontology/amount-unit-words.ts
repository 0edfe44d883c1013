import { type OntologyWord, word } from './ontology-entry'

/** Money units. */
// biome-ignore format: a table
export const AMOUNT_UNIT_WORDS: readonly OntologyWord[] = [
  // No unit begins another, for they are tried in this order: with 块钱 only 块 would ever be read.
  word('ontology.amount.money-unit', 'direct', '元 块 米 圆 斤 文 蚊 支 井 闷 快 港币 港纸 港元', { pricingTarget: 'money-unit' }),
]
