import { countWhile } from '../../language/lists'
import { messageLeaningOf } from '../../language/message-leaning'
import type { ClassifiedMessage, SemanticRecognitionSession } from '../session-records'
import { isAboutSender } from './session-adapter'

/** 再80，280, 又是牛 and 回头转你 ask nothing: the bookkeeper can pass them over. */
export function withoutTalkPassedOver(session: SemanticRecognitionSession): SemanticRecognitionSession {
  const { classified, orders, orderGroups: messages, sourceText } = session
  const messageAt = (start = 0): number => countWhile(messages, ({ sourceStart }) => sourceStart <= start) - 1
  const senders = new Map(orders.map(({ sourceStart, nickname }) => [messageAt(sourceStart), nickname]))
  const firstOrders = new Map(orders.toReversed().map(({ nickname, sourceStart }) => [nickname, messageAt(sourceStart)]))

  /** Who has ordered may change it, most likely at once. Others can only refuse what stands right above. */
  const leastLeaning = (place: number, nickname: string): number => {
    const above = senders.get(place - 1)
    if ((firstOrders.get(nickname) ?? place) < place) return above === nickname ? -4 : 0
    return above ? -2 : 4
  }
  const isPassedOver = (question: ClassifiedMessage): boolean => {
    const place = messageAt(question.sourceStart)
    const said = sourceText.slice(messages[place]?.sourceStart, messages[place]?.sourceEnd)
    return (
      question.kind === '无法识别' &&
      !isAboutSender(question) &&
      !senders.has(place) &&
      /\p{L}/u.test(said) &&
      messageLeaningOf(said) < leastLeaning(place, question.nickname)
    )
  }
  return { ...session, classified: classified.filter((item) => !isPassedOver(item)) }
}
