import { type OntologyWord, surfaces } from './ontology-entry'

/** Plays, and the words with which people combine them. */
export const GAMEPLAY_WORDS: readonly OntologyWord[] = [
  // 特码 01各10
  {
    knowledgeId: 'ontology.gameplay.basic',
    ...surfaces('平特 特肖 生肖 号码 特码 特别 平码 特平尾'),
    normalizedValue: 'surface-canonical-gameplay',
    matchPolicy: 'direct',
    executableCompositionSurfaces: ['特'],
  },
  // 今门T鼠牛各10, but not 今门T
  {
    knowledgeId: 'ontology.gameplay.ime-incomplete-special-zodiac',
    ...surfaces('今门T'),
    normalizedValue: 'contextual-special-number-zodiac',
    matchPolicy: 'contextual',
  },
  // 三中三 01.02.03各组10
  {
    knowledgeId: 'ontology.gameplay.fixed-combination',
    ...surfaces('二中二 二中 2中2 三中三 三中 3中3'),
    normalizedValue: 'surface-canonical-gameplay',
    matchPolicy: 'direct',
  },
  // 三中三复式 01.02.03.04各10, but not 复制
  {
    knowledgeId: 'ontology.gameplay.system-mode',
    ...surfaces('复式 复试 复 复式号'),
    normalizedValue: 'system-combination',
    matchPolicy: 'contextual',
  },
  // 二连 鼠牛10
  {
    knowledgeId: 'ontology.gameplay.linked',
    ...surfaces(
      '二连 三连 四连 五连 连肖 两莲肖 二有 2有 二友 2友 三有 3有 三友 3友 四有 4有 四友 4友 五有 5有 五友 5友',
    ),
    normalizedValue: 'surface-canonical-gameplay',
    matchPolicy: 'direct',
  },
  // 鼠牛连10, but not 连续
  {
    knowledgeId: 'ontology.gameplay.linked-short',
    ...surfaces('连'),
    normalizedValue: 'linked-context-required',
    matchPolicy: 'metadata-only',
  },
  // 胆拖 01拖02.03, but not 小组
  {
    knowledgeId: 'ontology.gameplay.group-banker-drag',
    ...surfaces('组 胆拖'),
    normalizedValue: 'grouping-context-required',
    matchPolicy: 'metadata-only',
  },
  {
    knowledgeId: 'ontology.gameplay.postfix-zodiac-classifier',
    ...surfaces('肖 生肖'),
    normalizedValue: '生肖分类',
    matchPolicy: 'contextual',
  },
]
