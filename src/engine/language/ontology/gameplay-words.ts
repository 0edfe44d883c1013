import { type LanguageOntologyEntry, ontologyTerm, surfaces } from './ontology-entry'

/** Plays, and the words with which people combine them. */
export const GAMEPLAY_WORDS: readonly LanguageOntologyEntry[] = [
  // 特码 01各10
  ontologyTerm({
    knowledgeId: 'ontology.gameplay.basic',
    category: 'gameplay',
    ...surfaces('平特 特肖 生肖 号码 特码 特别 平码 特平尾'),
    normalizedValue: 'surface-canonical-gameplay',
    intentRelations: [{ intent: 'GameplayIntent', relation: 'explicit-gameplay', canonicalValue: 'surface-dependent' }],
    matchPolicy: 'direct',
    scannerKind: '玩法',
    executableCompositionSurfaces: ['特'],
  }),
  // 今门T鼠牛各10, but not 今门T
  ontologyTerm({
    knowledgeId: 'ontology.gameplay.ime-incomplete-special-zodiac',
    category: 'gameplay',
    ...surfaces('今门T'),
    normalizedValue: 'contextual-special-number-zodiac',
    intentRelations: [
      { intent: 'GameplayIntent', relation: 'contextual-gameplay-prefix', canonicalValue: 'context-required' },
    ],
    matchPolicy: 'contextual',
    scannerKind: '玩法',
  }),
  // 三中三 01.02.03各组10
  ontologyTerm({
    knowledgeId: 'ontology.gameplay.fixed-combination',
    category: 'gameplay',
    ...surfaces('二中二 二中 2中2 三中三 三中 3中3'),
    normalizedValue: 'surface-canonical-gameplay',
    intentRelations: [
      { intent: 'GameplayIntent', relation: 'combination-gameplay', canonicalValue: 'surface-dependent' },
    ],
    matchPolicy: 'direct',
    scannerKind: '玩法',
  }),
  // 三中三复式 01.02.03.04各10, but not 复制
  ontologyTerm({
    knowledgeId: 'ontology.gameplay.system-mode',
    category: 'gameplay',
    ...surfaces('复式 复试 复 复式号'),
    normalizedValue: 'system-combination',
    intentRelations: [{ intent: 'GroupingIntent', relation: 'grouping-mode', canonicalValue: 'system-combination' }],
    matchPolicy: 'contextual',
    scannerKind: '玩法',
  }),
  // 二连 鼠牛10
  ontologyTerm({
    knowledgeId: 'ontology.gameplay.linked',
    category: 'gameplay',
    ...surfaces(
      '二连 三连 四连 五连 连肖 两莲肖 二有 2有 二友 2友 三有 3有 三友 3友 四有 4有 四友 4友 五有 5有 五友 5友',
    ),
    normalizedValue: 'surface-canonical-gameplay',
    intentRelations: [{ intent: 'GameplayIntent', relation: 'linked-gameplay', canonicalValue: 'surface-dependent' }],
    matchPolicy: 'direct',
    scannerKind: '玩法',
  }),
  // 鼠牛连10, but not 连续
  ontologyTerm({
    knowledgeId: 'ontology.gameplay.linked-short',
    category: 'gameplay',
    ...surfaces('连'),
    normalizedValue: 'linked-context-required',
    intentRelations: [{ intent: 'GameplayIntent', relation: 'contextual-linked', canonicalValue: 'context-required' }],
    matchPolicy: 'metadata-only',
  }),
  // 胆拖 01拖02.03, but not 小组
  ontologyTerm({
    knowledgeId: 'ontology.gameplay.group-banker-drag',
    category: 'gameplay',
    ...surfaces('组 胆拖'),
    normalizedValue: 'grouping-context-required',
    intentRelations: [{ intent: 'GroupingIntent', relation: 'structure-cue', canonicalValue: 'context-required' }],
    matchPolicy: 'metadata-only',
  }),
  ontologyTerm({
    knowledgeId: 'ontology.gameplay.postfix-zodiac-classifier',
    category: 'gameplay',
    ...surfaces('肖 生肖'),
    normalizedValue: '生肖分类',
    intentRelations: [{ intent: 'GameplayIntent', relation: 'postfix-classifier', canonicalValue: '特肖' }],
    matchPolicy: 'contextual',
    scannerKind: '噪声',
  }),
]
