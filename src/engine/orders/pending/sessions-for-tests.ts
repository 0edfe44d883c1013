import type { ClassifiedMessage, SemanticOrder, SemanticRecognitionSession } from '../../recognition/session-records'
import { createSemanticSourceLineResolver } from '../../recognition/source-positions'

/** Recognitions by hand: what stands where in the text. */

export const sessionOf = (
  sourceText: string,
  found: Partial<Pick<SemanticRecognitionSession, 'orders' | 'classified'>> = {},
): SemanticRecognitionSession => ({
  sessionId: 'session',
  sourceText,
  orders: [],
  orderGroups: [],
  classified: [],
  semanticMessageHeadings: [],
  contradictoryMessages: [],
  attributeContextId: '',
  postClosureLedger: [],
  ...found,
})

/** A question of 老王 about the first place of these words, or whatever the members make of it. */
export function messageAt(
  sourceText: string,
  words: string,
  members: Partial<ClassifiedMessage> = {},
): ClassifiedMessage {
  const sourceStart = sourceText.indexOf(words)
  return {
    line: createSemanticSourceLineResolver(sourceText)(sourceStart),
    sourceStart,
    sourceEnd: sourceStart + words.length,
    nickname: '老王',
    text: words,
    kind: '无法识别',
    ...members,
  }
}

/** A sound order on one number, 10. */
export function orderAt(sourceText: string, words: string, members: Partial<SemanticOrder> = {}): SemanticOrder {
  const sourceStart = sourceText.indexOf(words)
  return {
    id: `order-${sourceStart}`,
    sourceLine: createSemanticSourceLineResolver(sourceText)(sourceStart),
    sourceStart,
    sourceEnd: sourceStart + words.length,
    sourceText: words,
    nickname: '老王',
    region: '香港六合彩',
    betType: '特码',
    selections: ['01'],
    amountPerSelection: 10,
    totalAmount: 10,
    warnings: [],
    errors: [],
    ruleIds: [],
    status: '已识别',
    groupId: 'message',
    ...members,
  }
}
