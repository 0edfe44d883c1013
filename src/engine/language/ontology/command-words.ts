import { type OntologyWord, word } from './ontology-entry'

/**
 * Words that place, cancel, change or put off an order.
 * A left-over word that is registered no longer blocks its order. Words that change or stop an order therefore stand
 * in `unresolved-business-modifier` or among the unresolved operators too, as all of `place-negation` do.
 */
// biome-ignore format: a table
export const COMMAND_WORDS: readonly OntologyWord[] = [
  // Other verbs, such as 下单, would block an order when they are left over.
  // Those behind them count only between a bet and its price: 25号搞一百.
  word('ontology.command.place', 'contextual', '买 買 下 投 打', { normalizedValue: 'place-order', executableCompositionSurfaces: [...'补押压落签要写来嚟整搞弄干博搏赌冲砸玩耍怼报出放走梭', '梭哈', '重仓', '重锤'] }),
  word('ontology.command.place-negation', 'contextual', '不 别 勿 未 没 没有'),
  word('ontology.command.place-modal', 'contextual', '想 再 用'),
  word('ontology.command.cancel-order', 'direct', '撤销 取消 撤单 退单 撤回 作废', { normalizedValue: 'cancel-order' }),
  word('ontology.command.trailing-cancel-short', 'contextual', '撤 删 消', { normalizedValue: 'cancel-order' }),
  word('ontology.command.query', 'contextual', '查询 查一下 查下 核对', { normalizedValue: 'query' }),
  word('ontology.command.suspend', 'direct', '暂停 先停 暂缓', { normalizedValue: 'suspend-order', scannerKind: '否定' }),
  // Installed replacements turn 买, 下 and 打 into 各 before a message is read, so 不买 arrives as 不各 and 打错 as 各错.
  word('ontology.command.negated-order', 'direct', '不打 别打 别买 不投 别投 不押 不压 打错 写错 下错 买错 不作数 不算数 不各 别各 勿各 未各 没各 各错 各期 各一期 各次', { normalizedValue: 'negated-order', scannerKind: '否定' }),
  word('ontology.command.unresolved-business-modifier', 'metadata-only', '再加 改成 改为 修改 变更 改 换成 换为 加倍 翻倍 减半'),
  word('ontology.command.future-order-scheduling', 'metadata-only', '明天 明日 明晚 后天 下一期 下期 下次 每期'),
  word('ontology.command.repeat-place-modifier', 'contextual', '继续 再来 再'),
  word('ontology.command.direct-zodiac-cover-verb', 'contextual', '包'),
]
