import { type OntologyWord, word } from './ontology-entry'

/** Words that say what a price is told for. */
// biome-ignore format: a table
export const PRICING_WORDS: readonly OntologyWord[] = [
  // Every 各X and 每X breeds 一X各, 各一X, 一个X and more: with 各肖 here, 一肖各 would swallow the play in 平特一肖各10.
  word('ontology.pricing.per-selection', 'contextual', '各 各个 每个 各号 每号 各数 各码 各字 各号码 各数字 各个号 各个数 每个号 每个数 每个号码 每个数字 号各 数各 码各 字各 号码各 数字各 一个 一个号 一个数 一个号码', { normalizedValue: 'per-selection', scannerKind: '介词', executableCompositionSurfaces: ['各肖', '每肖', '肖各', '号码各', '号号', '数数', '码码'], pricingTarget: 'selection-items' }),
  word('ontology.pricing.per-source-group', 'contextual', '各组 每组 组各 按组', { normalizedValue: 'per-source-group', scannerKind: '介词', executableCompositionSurfaces: ['组各'], pricingTarget: 'source-groups' }),
  word('ontology.pricing.per-generated-combination', 'contextual', '每注 各注 每组合 各组合', { normalizedValue: 'per-generated-combination', scannerKind: '介词', pricingTarget: 'generated-bets' }),
  word('ontology.pricing.per-order', 'contextual', '逐单 按单', { normalizedValue: 'per-order', scannerKind: '介词', pricingTarget: 'order' }),
  word('ontology.pricing.declared-total', 'metadata-only', '合计 共计 总计 一共 总共 总额 总金额 共金额 总数 共数', { normalizedValue: 'declared-total' }),
  word('ontology.pricing.quantity-not-amount', 'metadata-only', '组数 注数', { normalizedValue: 'quantity-not-amount' }),
  // These match inside longer text: a lone 包 would be found in 书包.
  word('ontology.pricing.package-approved', 'metadata-only', '包号 包数 包码', { normalizedValue: 'package-approved' }),
  word('ontology.pricing.package-ambiguous', 'metadata-only', '全包 打包 一包 包肖', { normalizedValue: 'package-ambiguous' }),
  word('ontology.pricing.controlled-play.unresolved-operand', 'metadata-only', '打', { normalizedValue: 'controlled-play' }),
  word('ontology.pricing.context-target', 'metadata-only', '每门 各门 一门 门各 门门', { normalizedValue: 'context-target' }),
]
