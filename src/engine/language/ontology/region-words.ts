import { HONG_KONG, NEW_MACAU, OLD_MACAU } from '../draws'
import { type OntologyWord, word } from './ontology-entry'

/** Which draw an order is for. */
// biome-ignore format: a table
export const REGION_WORDS: readonly OntologyWord[] = [
  // 新澳 01各10
  word('ontology.region.new-macau', 'direct', '新澳门 新澳 新澳门六合彩 新澳六合 新奥 新噢 新门 澳门彩 澳彩 奥彩', { normalizedValue: NEW_MACAU }),
  // 奥01各10, but not 奥运会
  word('ontology.region.new-macau-short-ocr', 'contextual', '奥', { normalizedValue: NEW_MACAU, executableCompositionSurfaces: ['奥'] }),
  // 噢门 01各10, but not 噢门下雨了
  word('ontology.region.new-macau-door-ocr', 'contextual', '噢门 奥门', { normalizedValue: NEW_MACAU, executableCompositionSurfaces: ['噢门', '奥门'] }),
  // AT 01各10, but not at home
  {
    knowledgeId: 'ontology.region.new-macau-latin-special-heading',
    term: 'AT',
    aliases: ['A T', 'a t', 'at'],
    normalizedValue: NEW_MACAU,
    matchPolicy: 'contextual',
    executableCompositionSurfaces: ['AT', 'A T', 'a t', 'at'],
  },
  // 新奖 01各10, but not 新奖公布了
  word('ontology.region.new-macau-prize-ocr', 'contextual', '新奖', { normalizedValue: NEW_MACAU, executableCompositionSurfaces: ['新奖'] }),
  // 老澳 01各10
  word('ontology.region.old-macau', 'direct', '老澳门 老澳 老澳门六合彩 老澳六合 老奥 旧澳 旧澳门 旧奥 老门 旧门', { normalizedValue: OLD_MACAU }),
  // 香港 01各10
  word('ontology.region.hong-kong', 'direct', '香港 港彩 港码 港盘 港六 香港六合彩 香港六合 HK', { normalizedValue: HONG_KONG }),
  // 港 01各10, but not 港口
  word('ontology.region.contextual-short', 'contextual', '澳门 澳 港 香 巷 新 老 旧', { normalizedValue: 'contextual-region', executableCompositionSurfaces: ['澳门', '澳', '港', '香', '巷', '新', '老', '旧'] }),
  // 门：01各10, but not 三门各10
  word('ontology.region.new-macau-standalone-door', 'contextual', '门', { normalizedValue: NEW_MACAU, standaloneAfterSender: true }),
  // 老新 01各10, but not 01各10 老新 02各20
  word('ontology.region.parallel-old-new', 'contextual', '老新 新老 新港 港新 新香 香新 新巷 巷新 老港 港老 老香 香老 老巷 巷老 老香新 老新香 香老新 香新老 新老香 新香老 老港新 老新港 港老新 港新老 新老港 新港老 老巷新 老新巷 巷老新 巷新老 新老巷 新巷老', { normalizedValue: 'parallel-old-new-region' }),
  // 01各10 澳门新, but not 澳门新闻
  word('ontology.region.postfix-new-macau', 'contextual', '澳门新', { normalizedValue: NEW_MACAU }),
]
