import type { KnowledgeId } from './knowledge-ids'
import { type SemanticAmbiguityRule, surfaces } from './ontology/ontology-entry'

export const SEMANTIC_BUSINESS_KNOWLEDGE_VERSION = 'semantic-business-knowledge-v72'

/** Entries that other rooms cite by name. */
export const SEMANTIC_KNOWLEDGE_IDS = {
  fixedGroups: 'grouping.fixed-groups',
  systemCombination: 'grouping.system-combination',
  bankerDrag: 'grouping.banker-drag',
  zodiacBankerDrag: 'grouping.zodiac-banker-drag',
  specialZodiac: 'gameplay.special-zodiac',
  pingTeZodiac: 'gameplay.ping-te-zodiac',
  packageProperty: 'gameplay.package-property',
  pingTail: 'gameplay.ping-tail',
  linkedTailFixed: 'structure.linked-tail-fixed-group',
  notInFixed: 'structure.not-in-fixed-group',
  bankerRole: 'selection-role.banker',
  dragRole: 'selection-role.drag',
  sharedParent: 'scope.shared-parent',
  linkedFixedVsSystem: 'structure.linked-fixed-vs-system',
  fiveChooseFour: 'structure.five-choose-four',
  compactMultipleTails: 'structure.compact-multiple-tails',
  numberAmountPair: 'structure.number-amount-pair',
  governedParenthesizedPrice: 'structure.governed-parenthesized-price',
  specialNumberAmount: 'structure.special-number-amount',
  concatenatedTwoNumbers: 'structure.concatenated-two-numbers',
  fragmentedNumberSpacing: 'structure.fragmented-number-spacing',
  bracketedNumberSharedParent: 'scope.bracketed-number-shared-parent',
  mixedNumberZodiacUnion: 'structure.mixed-number-zodiac-union',
  strongBoundaryNumberAmountClause: 'scope.strong-boundary-number-amount-clause',
  compactPingZodiac: 'structure.compact-ping-zodiac',
  compactPingTail: 'structure.compact-ping-tail',
  pingTwoLinkedAlias: 'gameplay.ping-two-linked-alias',
  pingFourLinkedAlias: 'gameplay.ping-four-linked-alias',
  relationResolvedFixedBlocks: 'scope.relation-resolved-fixed-blocks',
} as const satisfies Readonly<Record<string, KnowledgeId>>

/** Entries of the language ontology that other rooms cite by name. */
export const SEMANTIC_LANGUAGE_KNOWLEDGE_IDS = {
  parallelOldNewRegion: 'ontology.region.parallel-old-new',
  postfixNewMacauRegion: 'ontology.region.postfix-new-macau',
  leadingRoundAnnotation: 'ontology.annotation.leading-round',
  approvedPrefixAnnotation: 'ontology.annotation.approved-business-prefix',
  attributeFullSetQuantifier: 'ontology.selection.attribute-full-set-quantifier',
  contextualPostfixPriceUnit: 'ontology.annotation.contextual-postfix-price-unit',
  repeatPlaceModifier: 'ontology.command.repeat-place-modifier',
  directZodiacCoverVerb: 'ontology.command.direct-zodiac-cover-verb',
  postfixZodiacClassifier: 'ontology.gameplay.postfix-zodiac-classifier',
} as const satisfies Readonly<Record<string, KnowledgeId>>

/** The Chinese count in the name of a linked play: 二连肖. */
export const LINKED_CHINESE_COUNT = { 2: '二', 3: '三', 4: '四', 5: '五' } as const

export type SemanticKnowledgeKind =
  'structure' | 'gameplay' | 'scope' | 'pricing' | 'attribute-expression' | 'selection-role' | 'grouping'

/** A business word, or a structure that is proved and then cited. */
export interface SemanticBusinessKnowledgeEntry {
  readonly knowledgeId: KnowledgeId
  readonly kind: SemanticKnowledgeKind
  readonly term: string
  readonly aliases: readonly string[]
  readonly businessMeaning: string
  readonly gameplayRelation?: SemanticKnowledgeRelation
  readonly selectionRelation?: SemanticKnowledgeRelation
  readonly groupingRelation?: SemanticKnowledgeRelation
  readonly pricingRelation?: SemanticKnowledgeRelation
  readonly examples: readonly string[]
  readonly negativeExamples: readonly string[]
  readonly ambiguityRules: readonly SemanticAmbiguityRule[]
}

export interface SemanticKnowledgeRelation {
  /** One value, or several with "|" between them. */
  readonly canonicalValue: string
  readonly intent: SemanticKnowledgeIntent
  readonly meaning: string
}

export type SemanticKnowledgeIntent =
  | 'GameplayIntent'
  | 'SelectionIntent'
  | 'GroupingIntent'
  | 'PricingIntent'
  | 'SemanticClauseScope'
  | 'SemanticSharedParentScope'
  | 'ScopePricingBinding'

/** Why an entry may stay open. */
// biome-ignore format: a table
const UNCLEAR = {
  'unknown-business-surface': ['unresolved', '局部位置不能证明这个词的业务含义'],
  'amount-scope-conflict': ['ambiguous', '金额可以属于不止一个玩法块'],
  'gameplay-conflict': ['ambiguous', '同一位置另有明确玩法'],
  'missing-amount': ['unresolved', '没有唯一的正金额'],
  'attribute-mixed-scope-unresolved': ['unresolved', '号码与生肖没有共同的逐号计价词'],
  'shared-parent-heterogeneous-groups': ['unresolved', '各组的号码个数不同'],
  'invalid-number-selection': ['unsupported', '拆出的内容不是合法号码'],
  'attribute-expansion-unavailable': ['unresolved', '尾数不能展开成号码'],
  'pricing-basis-unresolved': ['unresolved', '不能确定金额对什么生效'],
  'package-attribute-authority-missing': ['unsupported', '属性没有登记'],
  'tail-shape-unsupported': ['unsupported', '尾数个数与玩法不符'],
  'selection-extra': ['unresolved', '号码多于玩法所需'],
  'selection-insufficient': ['unresolved', '号码少于玩法所需'],
  'explicit-zodiac-gameplay-selection-mismatch': ['unresolved', '明确的生肖玩法后面不是生肖'],
  'special-zodiac-main-classification-unsupported': ['unsupported', '特肖不分是否带主肖'],
  'group-boundary-unresolved': ['unresolved', '分组边界不明'],
  'banker-drag-non-number-unsupported': ['unsupported', '胆码或拖码不是号码'],
  'zodiac-banker-drag-shape-unsupported': ['unsupported', '胆、拖两边不各是一个生肖'],
  'banker-drag-boundary-order-invalid': ['unresolved', '胆和拖的先后不对'],
  'banker-boundary-missing': ['unresolved', '有拖码而没有胆码边界'],
  'shared-parent-amount-conflict': ['ambiguous', '共用的金额不止一个'],
  'gameplay-not-uniquely-determined': ['ambiguous', '玩法不能唯一确定'],
  'attribute-expression-operator-unresolved': ['unresolved', '两个属性的关系不明'],
} as const

/** Values that do not say in Chinese what they mean. */
const RELATION_MEANINGS: ReadonlyMap<string, string> = new Map([
  ['tail', '尾数'],
  ['zodiac', '生肖'],
  ['number', '号码'],
  ['selection', '任何选择'],
  ['parallel-union', '去重合并的选择'],
  ['parallel-tail-attributes', '并列的尾数'],
  ['package-attribute', '整包的属性'],
  ['zodiac-banker-drag-expansion', '胆拖生肖展开的号码'],
  ['banker', '胆码'],
  ['drag', '拖码'],
  ['attribute-expression:intersection', '属性的交集'],
  ['single-selection-list', '单项列表'],
  ['parent-with-children', '共用玩法或金额的几个组'],
  ['shared-parent', '共用玩法或金额'],
  ['fixed-groups', '固定组'],
  ['number-amount-pairs', '号码与金额成对'],
  ['system-combination', '复式'],
  ['banker-drag', '胆拖'],
  ['linked-selection', '连选'],
  ['per-selection', '每个选项计价'],
  ['per-source-group', '每个来源组计价'],
  ['per-generated-combination', '每个生成组合计价'],
  ['per-order', '整单计价'],
])

/** Every entry. Of two with one surface, the later one is found. */
export const SEMANTIC_BUSINESS_KNOWLEDGE: readonly SemanticBusinessKnowledgeEntry[] = [
  knowledge({
    knowledgeId: 'structure.compact-ping-tail',
    kind: 'structure',
    ...surfaces('明确平尾单选列表共享金额 平 平特 平尾 平特尾'),
    businessMeaning: '一个局部位置里只有一个尾数和一个正金额时，单独的“平”表示平尾',
    gameplay: '平尾',
    selection: 'tail',
    grouping: 'single-selection-list',
    pricing: 'per-order',
    examples: ['平5尾10'],
    negativeExamples: ['平56尾10'],
    unclear: ['unknown-business-surface'],
  }),
  knowledge({
    knowledgeId: 'scope.relation-resolved-fixed-blocks',
    kind: 'scope',
    ...surfaces('关系求解固定玩法块'),
    businessMeaning: '同一消息里的固定组按玩法、选择关系和唯一金额切成各自的子句',
    grouping: ['parent-with-children', 'SemanticClauseScope'],
    pricing: 'per-source-group',
    examples: ['二连肖 鼠牛 虎兔 各组10'],
    negativeExamples: ['二连肖 鼠牛虎 10'],
    unclear: ['amount-scope-conflict'],
  }),
  knowledge({
    knowledgeId: 'structure.compact-ping-zodiac',
    kind: 'structure',
    ...surfaces('平加生肖逐项金额 平'),
    businessMeaning: '局部的生肖计价关系里，“平”是平特一肖的简写',
    gameplay: '平特一肖',
    selection: 'zodiac',
    pricing: 'per-selection',
    examples: ['平鼠10', '平鼠牛各10'],
    negativeExamples: ['平时买鼠'],
    unclear: ['gameplay-conflict'],
  }),
  knowledge({
    knowledgeId: 'gameplay.ping-two-linked-alias',
    kind: 'gameplay',
    ...surfaces('平特一肖二连 平特一肖二连肖 平特二连 平特二连肖'),
    businessMeaning: '平特一肖二连整体表示二连肖',
    gameplay: '二连肖',
    selection: 'zodiac',
    grouping: 'fixed-groups',
    pricing: 'per-source-group',
    examples: ['平特一肖二连 鼠牛10'],
    negativeExamples: ['平特一肖 鼠牛各10'],
    unclear: ['gameplay-conflict'],
  }),
  knowledge({
    knowledgeId: 'gameplay.ping-four-linked-alias',
    kind: 'gameplay',
    ...surfaces('平特四肖'),
    businessMeaning: '平特四肖整体表示四连肖',
    gameplay: '四连肖',
    selection: 'zodiac',
    grouping: 'fixed-groups',
    pricing: 'per-source-group',
    examples: ['平特四肖 鼠牛虎兔10'],
    negativeExamples: ['平特四肖 鼠牛虎10'],
    unclear: ['gameplay-conflict'],
  }),
  knowledge({
    knowledgeId: 'scope.strong-boundary-number-amount-clause',
    kind: 'scope',
    ...surfaces('强边界后单号金额子句'),
    businessMeaning: '强边界之后，一个号码和带单位的金额自成子句',
    grouping: 'single-selection-list',
    pricing: 'per-selection',
    examples: ['01.02各10。03 20元'],
    negativeExamples: ['01.02各10，03 20'],
    unclear: ['missing-amount'],
  }),
  knowledge({
    knowledgeId: 'structure.mixed-number-zodiac-union',
    kind: 'structure',
    ...surfaces('号码与生肖展开并集'),
    businessMeaning: '号码与生肖展开的号码去重合并，按号计价',
    selection: 'parallel-union',
    grouping: 'single-selection-list',
    pricing: 'per-selection',
    examples: ['01 鼠 数各10'],
    negativeExamples: ['01 鼠 10'],
    unclear: ['attribute-mixed-scope-unresolved'],
  }),
  knowledge({
    knowledgeId: 'scope.bracketed-number-shared-parent',
    kind: 'scope',
    ...surfaces('括号多组号码共享后置金额'),
    businessMeaning: '括号内个数相同的几组号码共用后面的逐号金额',
    grouping: ['parent-with-children', 'SemanticSharedParentScope'],
    pricing: 'per-selection',
    examples: ['(01.02)(03.04)各10'],
    negativeExamples: ['(01.02)(03)各10'],
    unclear: ['shared-parent-heterogeneous-groups'],
  }),
  knowledge({
    knowledgeId: 'structure.concatenated-two-numbers',
    kind: 'structure',
    ...surfaces('两对粘连号码'),
    businessMeaning: '逐号列表里，4802 和 1022 各表示两个号码',
    selection: 'number',
    grouping: 'single-selection-list',
    examples: ['01.4802各10'],
    negativeExamples: ['01.4803各10'],
    unclear: ['invalid-number-selection'],
  }),
  knowledge({
    knowledgeId: 'structure.fragmented-number-spacing',
    kind: 'structure',
    ...surfaces('明确分隔号码池中的数字内空格'),
    businessMeaning: '用符号分隔的号码池里，一段中被空格分开的两位数字是一个号码',
    selection: 'number',
    grouping: 'single-selection-list',
    pricing: 'per-selection',
    examples: ['01、0 2、03各10'],
    negativeExamples: ['01 0 2 03各10'],
    unclear: ['invalid-number-selection'],
  }),
  knowledge({
    knowledgeId: 'structure.compact-multiple-tails',
    kind: 'structure',
    ...surfaces('显式多尾数选择池'),
    businessMeaning: '“尾”前的几个数字是各自的尾数，展开后按号计价',
    selection: 'parallel-tail-attributes',
    grouping: 'single-selection-list',
    pricing: 'per-selection',
    examples: ['1.3.5尾各10'],
    negativeExamples: ['1.3.5尾10'],
    unclear: ['attribute-expansion-unavailable'],
  }),
  knowledge({
    knowledgeId: 'structure.number-amount-pair',
    kind: 'structure',
    ...surfaces('号码金额对'),
    businessMeaning: '号码与金额之间的分隔符或下注词建立逐号计价关系',
    selection: 'number',
    grouping: 'number-amount-pairs',
    pricing: 'per-selection',
    examples: ['01~10', '01/50元'],
    negativeExamples: ['01/50'],
    unclear: ['pricing-basis-unresolved'],
  }),
  knowledge({
    knowledgeId: 'structure.governed-parenthesized-price',
    kind: 'structure',
    ...surfaces('受局部逐项关系治理的括号金额'),
    businessMeaning: '逐项计价的选择之后，成对括号里的唯一正数是金额',
    selection: 'selection',
    grouping: 'single-selection-list',
    pricing: 'per-selection',
    examples: ['01.02各(10)'],
    negativeExamples: ['01.02各(10)(20)'],
    unclear: ['pricing-basis-unresolved'],
  }),
  knowledge({
    knowledgeId: 'structure.special-number-amount',
    kind: 'structure',
    ...surfaces('单号特金额关系'),
    businessMeaning: '“特”把前面的一个号码与后面的金额连成特码',
    gameplay: '特码',
    selection: 'number',
    grouping: 'single-selection-list',
    pricing: 'per-selection',
    examples: ['01特10'],
    negativeExamples: ['01特'],
    unclear: ['missing-amount'],
  }),
  knowledge({
    knowledgeId: 'gameplay.package-property',
    kind: 'structure',
    ...surfaces('包属性'),
    businessMeaning: '“包”加属性是一个整包玩法，不展开成号码',
    gameplay: '包属性',
    selection: 'package-attribute',
    grouping: 'single-selection-list',
    pricing: 'per-order',
    examples: ['包红波100'],
    negativeExamples: ['红波各10'],
    unclear: ['package-attribute-authority-missing'],
  }),
  knowledge({
    knowledgeId: 'gameplay.ping-tail',
    kind: 'structure',
    ...surfaces('平尾'),
    businessMeaning: '明确的平特语境里，一个尾数就是平尾',
    gameplay: '平尾',
    selection: 'tail',
    grouping: 'single-selection-list',
    pricing: 'per-order',
    examples: ['平特5尾10'],
    negativeExamples: ['平特56尾10'],
    unclear: ['tail-shape-unsupported'],
  }),
  knowledge({
    knowledgeId: 'structure.linked-tail-fixed-group',
    kind: 'structure',
    ...surfaces('固定连尾组'),
    businessMeaning: '尾数个数与连数相等时是一个固定组',
    gameplay: '二至五连尾',
    selection: 'tail',
    grouping: 'fixed-groups',
    pricing: 'per-source-group',
    examples: ['三连尾 1.2.3尾10'],
    negativeExamples: ['三连尾 1.2尾10'],
    unclear: ['tail-shape-unsupported'],
  }),
  knowledge({
    knowledgeId: 'structure.not-in-fixed-group',
    kind: 'structure',
    ...surfaces('固定不中组'),
    businessMeaning: '号码个数与不中的个数相等时是一个固定组',
    gameplay: '五至十二不中',
    selection: 'number',
    grouping: 'fixed-groups',
    pricing: 'per-source-group',
    examples: ['五不中 01.02.03.04.05 10'],
    negativeExamples: ['五不中 01.02.03.04 10'],
    unclear: ['selection-extra', 'selection-insufficient'],
  }),
  knowledge({
    knowledgeId: 'gameplay.special-zodiac',
    kind: 'gameplay',
    ...surfaces('特肖 肖'),
    businessMeaning: '选择生肖本身，按生肖计价',
    gameplay: '特肖',
    selection: 'zodiac',
    pricing: 'per-selection',
    examples: ['特肖 鼠牛各10'],
    negativeExamples: ['鼠牛各10'],
    unclear: ['explicit-zodiac-gameplay-selection-mismatch', 'special-zodiac-main-classification-unsupported'],
  }),
  knowledge({
    knowledgeId: 'gameplay.ping-te-zodiac',
    kind: 'gameplay',
    ...surfaces('平特一肖 平特肖 平特 特平 平肖 一肖 平一肖 平肖中特 平码一肖 一肖平特'),
    businessMeaning: '选择生肖本身，按生肖计价，与特肖和连肖不同',
    gameplay: '平特一肖',
    selection: 'zodiac',
    pricing: 'per-selection',
    examples: ['平特一肖 鼠10'],
    negativeExamples: ['特肖 鼠10'],
    unclear: ['explicit-zodiac-gameplay-selection-mismatch'],
  }),
  knowledge({
    knowledgeId: 'gameplay.three-in-three',
    kind: 'gameplay',
    ...surfaces('三中三 3中3 三中 平码三中三 平特一肖三中三 平特三中三'),
    businessMeaning: '三中三；固定组还是复式由分组证据决定',
    gameplay: '三中三',
    grouping: 'fixed-groups|system-combination',
    pricing: 'per-source-group|per-generated-combination',
    examples: ['三中三 01.02.03 10'],
    negativeExamples: ['01.02.03各10'],
    unclear: ['group-boundary-unresolved'],
  }),
  knowledge({
    knowledgeId: 'gameplay.two-in-two',
    kind: 'gameplay',
    ...surfaces('二中二 2中2 二中'),
    businessMeaning: '二中二；固定组、复式还是胆拖由结构证据决定',
    gameplay: '二中二',
    grouping: 'fixed-groups|system-combination|banker-drag',
    pricing: 'per-source-group|per-generated-combination',
    examples: ['二中二 01.02 10'],
    negativeExamples: ['01.02各10'],
    unclear: ['group-boundary-unresolved'],
  }),
  ...([2, 3, 4, 5] as const).map(linkedPlay),
  knowledge({
    knowledgeId: 'grouping.system-combination',
    kind: 'grouping',
    ...surfaces('复式 复试 復式 復試 复'),
    businessMeaning: '一个选择池生成全部组合，每个组合计价',
    grouping: 'system-combination',
    pricing: 'per-generated-combination',
    examples: ['三中三复式 01.02.03.04 10'],
    negativeExamples: ['复制'],
    unclear: ['group-boundary-unresolved'],
  }),
  knowledge({
    knowledgeId: 'grouping.fixed-groups',
    kind: 'structure',
    ...surfaces('固定来源组结构'),
    businessMeaning: '硬边界内的每个来源组是一个业务项',
    grouping: 'fixed-groups',
    pricing: 'per-source-group',
    examples: ['三中三 (01.02.03)(04.05.06) 各组10'],
    negativeExamples: ['三中三 01.02.03.04.05.06 各组10'],
    unclear: ['group-boundary-unresolved'],
  }),
  knowledge({
    knowledgeId: 'grouping.banker-drag',
    kind: 'structure',
    ...surfaces('数字胆拖结构'),
    businessMeaning: '每个组合都含全部胆码，其余由拖码补足',
    grouping: 'banker-drag',
    pricing: 'per-generated-combination',
    examples: ['三中三 胆01拖02.03.04 10'],
    negativeExamples: ['三中三 01.02.03.04 10'],
    unclear: ['banker-drag-non-number-unsupported'],
  }),
  knowledge({
    knowledgeId: 'grouping.zodiac-banker-drag',
    kind: 'structure',
    ...surfaces('二中二生肖胆拖展开'),
    businessMeaning: '二中二里，胆、拖两个生肖展开后跨池两两组合',
    selection: 'zodiac-banker-drag-expansion',
    grouping: 'banker-drag',
    pricing: 'per-generated-combination',
    examples: ['二中二 鼠拖牛 10'],
    negativeExamples: ['二中二 鼠牛拖虎 10'],
    unclear: ['zodiac-banker-drag-shape-unsupported'],
  }),
  knowledge({
    knowledgeId: 'selection-role.banker',
    kind: 'selection-role',
    ...surfaces('胆 胆码'),
    businessMeaning: '胆码池的边界，池内号码进入每个组合',
    selection: ['banker', 'GroupingIntent'],
    examples: ['胆01拖02.03'],
    negativeExamples: ['胆子大'],
    unclear: ['banker-drag-boundary-order-invalid'],
  }),
  knowledge({
    knowledgeId: 'selection-role.drag',
    kind: 'selection-role',
    ...surfaces('拖 拖码 托 托码 串'),
    businessMeaning: '拖码池的边界，池内号码把组合补足',
    selection: ['drag', 'GroupingIntent'],
    examples: ['01拖02.03'],
    negativeExamples: ['拖延'],
    unclear: ['banker-boundary-missing'],
  }),
  knowledge({
    knowledgeId: 'scope.shared-parent',
    kind: 'scope',
    ...surfaces('同消息共享后置玩法金额'),
    businessMeaning: '几个同形的组共用后面的玩法和金额，各自独立',
    grouping: ['parent-with-children', 'SemanticSharedParentScope'],
    pricing: ['per-source-group', 'ScopePricingBinding'],
    examples: ['01.02 03.04 二中二各组10'],
    negativeExamples: ['01.02 03 二中二各组10'],
    unclear: ['shared-parent-amount-conflict'],
  }),
  knowledge({
    knowledgeId: 'structure.linked-fixed-vs-system',
    kind: 'structure',
    ...surfaces('连肖固定与复式隔离'),
    businessMeaning: '固定连肖保留来源组，复式连肖从一个池生成组合',
    selection: 'zodiac',
    grouping: 'fixed-groups|system-combination',
    examples: ['三连肖复式 鼠牛虎兔 10'],
    negativeExamples: ['鼠牛虎兔各10'],
    unclear: ['group-boundary-unresolved'],
  }),
  knowledge({
    knowledgeId: 'structure.five-choose-four',
    kind: 'structure',
    ...surfaces('5复4 五复四'),
    businessMeaning: '五个生肖生成五个四连肖组合',
    gameplay: '四连肖',
    grouping: 'system-combination',
    pricing: 'per-generated-combination',
    examples: ['鼠牛虎兔龙 5复4 10'],
    negativeExamples: ['鼠牛虎兔 5复4 10'],
    unclear: ['gameplay-not-uniquely-determined'],
  }),
  knowledge({
    knowledgeId: 'pricing.per-selection',
    kind: 'pricing',
    ...surfaces(
      '各 每个号码 每个号 每个数字 各个号 各个数 每个数 各号码 号码各 各号 个号 号各 号数 各码 码各 各数 数各 数字各 各数字 每号 每个 各字 字各 每一个 每一个号 每一号 各个 一个 一个号 一个数 一个号码 一号 一数 一码 一只号 一只号码 逐个 逐号 逐数 逐码 逐项 按个 按号 按数 按码 各一个号 各一个数 各一个号码 各肖 肖各 个数 各位 每位',
    ),
    businessMeaning: '金额对每个选项生效',
    pricing: 'per-selection',
    examples: ['01.02各10'],
    negativeExamples: ['各位好'],
    unclear: ['pricing-basis-unresolved'],
  }),
  knowledge({
    knowledgeId: 'pricing.per-source-group',
    kind: 'pricing',
    ...surfaces('各组 每组 每一组 每个组 逐组 按组 一组 个组'),
    businessMeaning: '金额对每个有来源边界的固定组生效',
    grouping: 'fixed-groups|shared-parent',
    pricing: 'per-source-group',
    examples: ['二中二 (01.02)(03.04) 各组10'],
    negativeExamples: ['01.02各10'],
    unclear: ['pricing-basis-unresolved'],
  }),
  knowledge({
    knowledgeId: 'pricing.per-generated-combination',
    kind: 'pricing',
    ...surfaces('各组合 每组合 每注 每一注 每个注 各注 一注 单注 逐注 按注'),
    businessMeaning: '金额对每个生成的组合生效',
    grouping: 'system-combination|banker-drag|linked-selection',
    pricing: 'per-generated-combination',
    examples: ['二连肖复式 鼠牛虎 每注10'],
    negativeExamples: ['鼠牛各10'],
    unclear: ['pricing-basis-unresolved'],
  }),
  knowledge({
    knowledgeId: 'pricing.per-order',
    kind: 'pricing',
    ...surfaces('每单 每一单 每个订单 每订单 逐单 按单 一单'),
    businessMeaning: '金额对当前闭合的一个订单生效',
    pricing: 'per-order',
    examples: ['01.02 每单10'],
    negativeExamples: ['01.02各10'],
    unclear: ['pricing-basis-unresolved'],
  }),
  knowledge({
    knowledgeId: 'attribute.intersection.compact-color-parity',
    kind: 'attribute-expression',
    ...surfaces('红单 红双 绿单 绿双 蓝单 蓝双'),
    businessMeaning: '波色与单双的交集',
    selection: 'attribute-expression:intersection',
    pricing: 'per-selection',
    examples: ['红单各10'],
    negativeExamples: ['红波各10'],
    unclear: ['attribute-expression-operator-unresolved'],
  }),
  knowledge({
    knowledgeId: 'attribute.intersection.compact-color-size',
    kind: 'attribute-expression',
    ...surfaces('红大 红小 绿大 绿小 蓝大 蓝小'),
    businessMeaning: '波色与大小的交集',
    selection: 'attribute-expression:intersection',
    pricing: 'per-selection',
    examples: ['红大各10'],
    negativeExamples: ['大数各10'],
    unclear: ['attribute-expression-operator-unresolved'],
  }),
  knowledge({
    knowledgeId: 'attribute.intersection.compact-size-parity',
    kind: 'attribute-expression',
    ...surfaces('大单 大双 小单 小双'),
    businessMeaning: '大小与单双的交集',
    selection: 'attribute-expression:intersection',
    pricing: 'per-selection',
    examples: ['大单各10'],
    negativeExamples: ['单数各10'],
    unclear: ['attribute-expression-operator-unresolved'],
  }),
]

/** What the table writes down. A relation is its value, with the intent where it is not the usual one. */
interface KnowledgeLiteral
  extends Pick<
    SemanticBusinessKnowledgeEntry,
    'knowledgeId' | 'kind' | 'term' | 'aliases' | 'businessMeaning' | 'examples' | 'negativeExamples'
  > {
  readonly gameplay?: RelationLiteral
  readonly selection?: RelationLiteral
  readonly grouping?: RelationLiteral
  readonly pricing?: RelationLiteral
  readonly unclear: readonly UnclearReason[]
}

type RelationLiteral = string | readonly [canonicalValue: string, intent: SemanticKnowledgeIntent]

function knowledge(literal: KnowledgeLiteral): SemanticBusinessKnowledgeEntry {
  const { gameplay, selection, grouping, pricing, examples, negativeExamples, unclear, ...word } = literal
  return {
    ...word,
    ...(gameplay && { gameplayRelation: relation(gameplay, 'GameplayIntent') }),
    ...(selection && { selectionRelation: relation(selection, 'SelectionIntent') }),
    ...(grouping && { groupingRelation: relation(grouping, 'GroupingIntent') }),
    ...(pricing && { pricingRelation: relation(pricing, 'PricingIntent') }),
    examples,
    negativeExamples,
    ambiguityRules: unclear.map(ambiguityRule),
  }
}

/** 二连 to 五连: one pattern, the same ways of writing. 两 stands only for two. */
function linkedPlay(count: keyof typeof LINKED_CHINESE_COUNT): SemanticBusinessKnowledgeEntry {
  const han = LINKED_CHINESE_COUNT[count]
  const two = count === 2 ? ['两莲肖'] : []
  return knowledge({
    knowledgeId: `gameplay.linked-${count}`,
    kind: 'gameplay',
    term: `${han}连`,
    aliases: [
      `${count}连`,
      ...['连肖', '有', '友', '莲肖'].flatMap((word) => [han + word, count + word]),
      ...two,
      ...['平', '平特', '平特肖'].flatMap((ping) => [`${han}连`, `${han}连肖`, ...two].map((play) => ping + play)),
    ],
    businessMeaning: `${count} 个生肖一组；固定组还是复式由分组证据决定`,
    gameplay: `${han}连肖`,
    selection: 'zodiac',
    grouping: 'fixed-groups|system-combination',
    pricing: 'per-source-group|per-generated-combination',
    examples: [`${han}连肖${'鼠牛虎兔龙'.slice(0, count)}各10`],
    negativeExamples: ['鼠牛各10', '连肖鼠牛各10'],
    unclear: ['group-boundary-unresolved'],
  })
}

function relation(literal: RelationLiteral, usualIntent: SemanticKnowledgeIntent): SemanticKnowledgeRelation {
  const [canonicalValue, intent] = typeof literal === 'string' ? [literal, usualIntent] : literal
  const meanings = canonicalValue.split('|').map((value) => RELATION_MEANINGS.get(value) ?? value)
  return { canonicalValue, intent, meaning: meanings.join('或') }
}

type UnclearReason = keyof typeof UNCLEAR

function ambiguityRule(reasonCode: UnclearReason): SemanticAmbiguityRule {
  const [outcome, when] = UNCLEAR[reasonCode]
  return { reasonCode, when, outcome }
}
