import type { KnowledgeId } from './knowledge-ids'
import { surfaces } from './ontology/ontology-entry'

export const SEMANTIC_BUSINESS_KNOWLEDGE_VERSION = 'semantic-business-knowledge-v72'

/** The Chinese count in the name of a linked play: 二连肖. */
export const LINKED_CHINESE_COUNT = { 2: '二', 3: '三', 4: '四', 5: '五' } as const

export type SemanticKnowledgeKind =
  'structure' | 'gameplay' | 'scope' | 'pricing' | 'attribute-expression' | 'selection-role' | 'grouping'

/** A business word, or a structure that is proved and then cited. Of several values, "|" stands between them. */
export interface SemanticBusinessKnowledgeEntry {
  readonly knowledgeId: KnowledgeId
  readonly kind: SemanticKnowledgeKind
  readonly term: string
  readonly aliases: readonly string[]
  readonly gameplay?: string
  readonly selection?: string
  readonly grouping?: string
  readonly pricing?: string
}

/** Every entry. Of two with one surface, the later one is found. */
// biome-ignore format: a table
export const SEMANTIC_BUSINESS_KNOWLEDGE: readonly SemanticBusinessKnowledgeEntry[] = [
  // 平5尾10, but not 平56尾10
  word('structure.compact-ping-tail', 'structure', '明确平尾单选列表共享金额 平 平特 平尾 平特尾', { gameplay: '平尾', grouping: 'single-selection-list' }),
  // 二连肖 鼠牛 虎兔 各组10, but not 二连肖 鼠牛虎 10
  word('scope.relation-resolved-fixed-blocks', 'scope', '关系求解固定玩法块', { grouping: 'parent-with-children' }),
  // 平鼠10, 平鼠牛各10, but not 平时买鼠
  word('structure.compact-ping-zodiac', 'structure', '平加生肖逐项金额 平', { gameplay: '平特一肖' }),
  // 平特一肖二连 鼠牛10, but not 平特一肖 鼠牛各10
  word('gameplay.ping-two-linked-alias', 'gameplay', '平特一肖二连 平特一肖二连肖 平特二连 平特二连肖', { gameplay: '二连肖', grouping: 'fixed-groups' }),
  // 平特四肖 鼠牛虎兔10, but not 平特四肖 鼠牛虎10
  word('gameplay.ping-four-linked-alias', 'gameplay', '平特四肖', { gameplay: '四连肖', grouping: 'fixed-groups' }),
  // 01.02各10。03 20元, but not 01.02各10，03 20
  word('scope.strong-boundary-number-amount-clause', 'scope', '强边界后单号金额子句', { grouping: 'single-selection-list' }),
  // 01 鼠 数各10, but not 01 鼠 10
  word('structure.mixed-number-zodiac-union', 'structure', '号码与生肖展开并集', { grouping: 'single-selection-list' }),
  // (01.02)(03.04)各10, but not (01.02)(03)各10
  word('scope.bracketed-number-shared-parent', 'scope', '括号多组号码共享后置金额', { grouping: 'parent-with-children' }),
  // 01.4802各10, but not 01.4803各10
  word('structure.concatenated-two-numbers', 'structure', '两对粘连号码', { grouping: 'single-selection-list' }),
  // 01、0 2、03各10, but not 01 0 2 03各10
  word('structure.fragmented-number-spacing', 'structure', '明确分隔号码池中的数字内空格', { grouping: 'single-selection-list' }),
  // 1.3.5尾各10, but not 1.3.5尾10
  word('structure.compact-multiple-tails', 'structure', '显式多尾数选择池', { grouping: 'single-selection-list' }),
  // 01~10, 01/50元, but not 01/50
  word('structure.number-amount-pair', 'structure', '号码金额对', { grouping: 'number-amount-pairs' }),
  // 01.02各(10), but not 01.02各(10)(20)
  word('structure.governed-parenthesized-price', 'structure', '受局部逐项关系治理的括号金额', { grouping: 'single-selection-list' }),
  // 01特10, but not 01特
  word('structure.special-number-amount', 'structure', '单号特金额关系', { gameplay: '特码', grouping: 'single-selection-list' }),
  // 包红波100, but not 红波各10
  word('gameplay.package-property', 'structure', '包属性', { gameplay: '包属性', grouping: 'single-selection-list' }),
  // 平特5尾10, but not 平特56尾10
  word('gameplay.ping-tail', 'structure', '平尾', { gameplay: '平尾', grouping: 'single-selection-list' }),
  // 三连尾 1.2.3尾10, but not 三连尾 1.2尾10
  word('structure.linked-tail-fixed-group', 'structure', '固定连尾组', { gameplay: '二至五连尾', grouping: 'fixed-groups' }),
  // 五不中 01.02.03.04.05 10, but not 五不中 01.02.03.04 10
  word('structure.not-in-fixed-group', 'structure', '固定不中组', { gameplay: '五至十二不中', grouping: 'fixed-groups' }),
  // 特肖 鼠牛各10, but not 鼠牛各10
  word('gameplay.special-zodiac', 'gameplay', '特肖 肖', { gameplay: '特肖' }),
  // 平特一肖 鼠10, but not 特肖 鼠10
  word('gameplay.ping-te-zodiac', 'gameplay', '平特一肖 平特肖 平特 特平 平肖 一肖 平一肖 平肖中特 平码一肖 一肖平特', { gameplay: '平特一肖' }),
  // 三中三 01.02.03 10, but not 01.02.03各10
  word('gameplay.three-in-three', 'gameplay', '三中三 3中3 三中 平码三中三 平特一肖三中三 平特三中三', { gameplay: '三中三', grouping: 'fixed-groups|system-combination' }),
  // 二中二 01.02 10, but not 01.02各10
  word('gameplay.two-in-two', 'gameplay', '二中二 2中2 二中', { gameplay: '二中二', grouping: 'fixed-groups|system-combination|banker-drag' }),
  ...([2, 3, 4, 5] as const).map(linkedPlay),
  // 三中三复式 01.02.03.04 10, but not 复制
  word('grouping.system-combination', 'grouping', '复式 复试 復式 復試 复', { grouping: 'system-combination' }),
  // 三中三 (01.02.03)(04.05.06) 各组10, but not 三中三 01.02.03.04.05.06 各组10
  word('grouping.fixed-groups', 'structure', '固定来源组结构', { grouping: 'fixed-groups' }),
  // 三中三 胆01拖02.03.04 10, but not 三中三 01.02.03.04 10
  word('grouping.banker-drag', 'structure', '数字胆拖结构', { grouping: 'banker-drag' }),
  // 二中二 鼠拖牛 10, but not 二中二 鼠牛拖虎 10
  word('grouping.zodiac-banker-drag', 'structure', '二中二生肖胆拖展开', { grouping: 'banker-drag' }),
  // 胆01拖02.03, but not 胆子大
  word('selection-role.banker', 'selection-role', '胆 胆码', { selection: 'banker' }),
  // 01拖02.03, but not 拖延
  word('selection-role.drag', 'selection-role', '拖 拖码 托 托码 串', { selection: 'drag' }),
  // 01.02 03.04 二中二各组10, but not 01.02 03 二中二各组10
  word('scope.shared-parent', 'scope', '同消息共享后置玩法金额', { grouping: 'parent-with-children' }),
  // 三连肖复式 鼠牛虎兔 10, but not 鼠牛虎兔各10
  word('structure.linked-fixed-vs-system', 'structure', '连肖固定与复式隔离', { grouping: 'fixed-groups|system-combination' }),
  // 鼠牛虎兔龙 5复4 10, but not 鼠牛虎兔 5复4 10
  word('structure.five-choose-four', 'structure', '5复4 五复四', { gameplay: '四连肖', grouping: 'system-combination' }),
  // 01.02各10, but not 各位好
  word('pricing.per-selection', 'pricing', '各 每个号码 每个号 每个数字 各个号 各个数 每个数 各号码 号码各 各号 个号 号各 号数 各码 码各 各数 数各 数字各 各数字 每号 每个 各字 字各 每一个 每一个号 每一号 各个 一个 一个号 一个数 一个号码 一号 一数 一码 一只号 一只号码 逐个 逐号 逐数 逐码 逐项 按个 按号 按数 按码 各一个号 各一个数 各一个号码 各肖 肖各 个数 各位 每位 单价', { pricing: 'per-selection' }),
  // 二中二 (01.02)(03.04) 各组10, but not 01.02各10
  word('pricing.per-source-group', 'pricing', '各组 每组 每一组 每个组 逐组 按组 一组 个组', { grouping: 'fixed-groups|shared-parent', pricing: 'per-source-group' }),
  // 二连肖复式 鼠牛虎 每注10, but not 鼠牛各10
  word('pricing.per-generated-combination', 'pricing', '各组合 每组合 每注 每一注 每个注 各注 一注 单注 逐注 按注', { grouping: 'system-combination|banker-drag|linked-selection', pricing: 'per-generated-combination' }),
  // 01.02 每单10, but not 01.02各10
  word('pricing.per-order', 'pricing', '每单 每一单 每个订单 每订单 逐单 按单 一单', { pricing: 'per-order' }),
  // 红单各10, but not 红波各10
  word('attribute.intersection.compact-color-parity', 'attribute-expression', '红单 红双 绿单 绿双 蓝单 蓝双', { selection: 'attribute-expression:intersection' }),
  // 红大各10, but not 大数各10
  word('attribute.intersection.compact-color-size', 'attribute-expression', '红大 红小 绿大 绿小 蓝大 蓝小', { selection: 'attribute-expression:intersection' }),
  // 大单各10, but not 单数各10
  word('attribute.intersection.compact-size-parity', 'attribute-expression', '大单 大双 小单 小双', { selection: 'attribute-expression:intersection' }),
]

function word(
  knowledgeId: KnowledgeId,
  kind: SemanticKnowledgeKind,
  written: string,
  meaning: Partial<SemanticBusinessKnowledgeEntry>,
): SemanticBusinessKnowledgeEntry {
  return { knowledgeId, kind, ...surfaces(written), ...meaning }
}

/** 二连 to 五连: one pattern, the same ways of writing. 两 stands only for two. */
function linkedPlay(count: keyof typeof LINKED_CHINESE_COUNT): SemanticBusinessKnowledgeEntry {
  const han = LINKED_CHINESE_COUNT[count]
  const two = count === 2 ? ['两莲肖'] : []
  return {
    knowledgeId: `gameplay.linked-${count}`,
    kind: 'gameplay',
    term: `${han}连`,
    aliases: [
      `${count}连`,
      ...['连肖', '有', '友', '莲肖'].flatMap((ending) => [han + ending, count + ending]),
      ...two,
      ...['平', '平特', '平特肖'].flatMap((ping) => [`${han}连`, `${han}连肖`, ...two].map((play) => ping + play)),
    ],
    gameplay: `${han}连肖`,
    grouping: 'fixed-groups|system-combination',
  }
}
