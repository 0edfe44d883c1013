import { type OntologyWord, word } from './ontology-entry'

/** Words that relate selections to each other or take some away. */
// biome-ignore format: a table
export const RELATION_WORDS: readonly OntologyWord[] = [
  // 01号各10
  word('ontology.selection.number-label', 'metadata-only', '号 號', { normalizedValue: 'number-label' }),
  word('ontology.relation.unresolved-operator', 'metadata-only', '除 除了 除去 除开 去除 去掉 减 减去 扣除 剔除 排除 杀 杀掉 绝杀 撇开 抛开 撇掉 拿走 拿掉 丢 丢掉 丢开 例外 除外 外的 不含 不包 不包括 无 其他 其它 其余 其余的 其他的 其它的 剩下 剩下的 剩余 里 里的 中的 奇 偶 不 别 勿 未 没 没有 先别 暂不 毛 角 分 毛钱 角钱 分钱 几 多 百 千 万 亿 半 倍 份 遍 次'),
  word('ontology.field.unresolved-business-descriptor', 'metadata-only', '未知玩法 未知彩种 未知号码 未知生肖 未知属性 未知金额 未知单位 未知赔率'),
]
