import { namesBet } from '../../intake/review-policy'
import { countWhile } from '../../language/lists'
import { turnsOnlyEarlierOrder } from '../../language/talk'
import type { ClassifiedMessage, SemanticRecognitionSession } from '../session-records'

/** 先别急: whoever plays takes back only what he played before. 四倍, 不一定哦: others refuse only what stands right before. */
export function withoutPlayersTalk(session: SemanticRecognitionSession): SemanticRecognitionSession {
  const { classified, orders, orderGroups: messages, sourceText } = session
  const firstOrders = new Map(orders.toReversed().map(({ nickname, sourceStart = 0 }) => [nickname, sourceStart]))
  const messageAt = (start = 0): number => countWhile(messages, ({ sourceStart }) => sourceStart <= start) - 1
  const questions = classified.filter(({ reviewStatus }) => reviewStatus !== undefined)
  const told = new Set([-1, ...[...orders, ...questions].map(({ sourceStart }) => messageAt(sourceStart))])
  const changesNothing = ({ nickname, reviewStatus, sourceStart: start = 0 }: ClassifiedMessage): boolean => {
    const place = messageAt(start)
    const said = sourceText.slice(messages[place]?.sourceStart, messages[place]?.sourceEnd)
    const mayTurnOrder = start >= (firstOrders.get(nickname) ?? (told.has(place - 1) ? 0 : sourceText.length))
    return (
      reviewStatus !== undefined && !mayTurnOrder && turnsOnlyEarlierOrder(said) && !/\d/u.test(said) && !namesBet(said)
    )
  }
  return { ...session, classified: classified.filter((item) => !changesNothing(item)) }
}
