import { type OntologyWord, word } from './ontology-entry'

/** Plays, and the words with which people combine them. */
// biome-ignore format: a table
export const GAMEPLAY_WORDS: readonly OntologyWord[] = [
  // 特码 01各10
  word('ontology.gameplay.basic', 'direct', '平特 特肖 生肖 号码 特码 特别 平码 特平尾', { normalizedValue: 'surface-canonical-gameplay', executableCompositionSurfaces: ['特'] }),
  // 今门T鼠牛各10, but not 今门T
  word('ontology.gameplay.ime-incomplete-special-zodiac', 'contextual', '今门T', { normalizedValue: 'contextual-special-number-zodiac' }),
  // 三中三 01.02.03各组10
  word('ontology.gameplay.fixed-combination', 'direct', '二中二 二中 2中2 三中三 三中 3中3', { normalizedValue: 'surface-canonical-gameplay' }),
  // 三中三复式 01.02.03.04各10, but not 复制
  word('ontology.gameplay.system-mode', 'contextual', '复式 复试 复 复式号', { normalizedValue: 'system-combination' }),
  // 二连 鼠牛10
  word('ontology.gameplay.linked', 'direct', '二连 三连 四连 五连 连肖 两莲肖 二有 2有 二友 2友 三有 3有 三友 3友 四有 4有 四友 4友 五有 5有 五友 5友', { normalizedValue: 'surface-canonical-gameplay' }),
  // 鼠牛连10, but not 连续
  word('ontology.gameplay.linked-short', 'metadata-only', '连', { normalizedValue: 'linked-context-required' }),
  // 胆拖 01拖02.03, but not 小组
  word('ontology.gameplay.group-banker-drag', 'metadata-only', '组 胆拖', { normalizedValue: 'grouping-context-required' }),
  word('ontology.gameplay.postfix-zodiac-classifier', 'contextual', '肖 生肖', { normalizedValue: '生肖分类' }),
]
