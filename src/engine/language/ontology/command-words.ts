import { type OntologyWord, surfaces } from './ontology-entry'

/**
 * Words that place, cancel, change or put off an order.
 * A left-over word that is registered no longer blocks its order. Words that change or stop an order therefore stand
 * in `unresolved-business-modifier` or among the unresolved operators too, as all of `place-negation` do.
 */
export const COMMAND_WORDS: readonly OntologyWord[] = [
  // Other verbs, such as 下单, would block an order when they are left over.
  {
    knowledgeId: 'ontology.command.place',
    ...surfaces('买 買 下 投 打'),
    normalizedValue: 'place-order',
    matchPolicy: 'contextual',
    // Only between a bet and its price: 25号搞一百.
    executableCompositionSurfaces: [...'补押压落签要写来嚟整搞弄干博搏赌冲砸玩耍怼报出放走', '梭哈', '重仓', '重锤'],
  },
  {
    knowledgeId: 'ontology.command.place-negation',
    ...surfaces('不 别 勿 未 没 没有'),
    matchPolicy: 'contextual',
  },
  {
    knowledgeId: 'ontology.command.place-modal',
    ...surfaces('想 再 用'),
    matchPolicy: 'contextual',
  },
  {
    knowledgeId: 'ontology.command.cancel-order',
    ...surfaces('撤销 取消 撤单 退单 撤回 作废'),
    normalizedValue: 'cancel-order',
    matchPolicy: 'direct',
  },
  {
    knowledgeId: 'ontology.command.trailing-cancel-short',
    ...surfaces('撤 删 消'),
    normalizedValue: 'cancel-order',
    matchPolicy: 'contextual',
  },
  {
    knowledgeId: 'ontology.command.query',
    ...surfaces('查询 查一下 查下 核对'),
    normalizedValue: 'query',
    matchPolicy: 'contextual',
  },
  {
    knowledgeId: 'ontology.command.suspend',
    ...surfaces('暂停 先停 暂缓'),
    normalizedValue: 'suspend-order',
    matchPolicy: 'direct',
    scannerKind: '否定',
  },
  // Installed replacements turn 买, 下 and 打 into 各 before a message is read, so 不买 arrives as 不各 and 打错 as 各错.
  {
    knowledgeId: 'ontology.command.negated-order',
    ...surfaces(
      '不打 别打 别买 不投 别投 不押 不压 打错 写错 下错 买错 不作数 不算数 不各 别各 勿各 未各 没各 各错 各期 各一期 各次',
    ),
    normalizedValue: 'negated-order',
    matchPolicy: 'direct',
    scannerKind: '否定',
  },
  {
    knowledgeId: 'ontology.command.unresolved-business-modifier',
    ...surfaces('再加 改成 改为 修改 变更 改 换成 换为 加倍 翻倍 减半'),
    matchPolicy: 'metadata-only',
  },
  {
    knowledgeId: 'ontology.command.future-order-scheduling',
    ...surfaces('明天 明日 明晚 后天 下一期 下期 下次 每期'),
    matchPolicy: 'metadata-only',
  },
  {
    knowledgeId: 'ontology.command.repeat-place-modifier',
    ...surfaces('继续 再来 再'),
    matchPolicy: 'contextual',
  },
  {
    knowledgeId: 'ontology.command.direct-zodiac-cover-verb',
    ...surfaces('包'),
    matchPolicy: 'contextual',
  },
]
