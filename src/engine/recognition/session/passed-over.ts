/*
 * Drops from a session the 无法识别 questions that are plainly talk, and keeps all its other items.
 * Each question is judged by the whole lines it touches, and a single line that fails keeps it.
 * canBePassedOver weighs a line by its leaning, while withoutTalkPassedOver supplies what the
 * neighbouring message adds: whether an order stands there, and whose it is, or talk that a bare
 * number may answer.
 */
import { lineFeedLine } from '../../evidence/scan-text'
import { messageLeaningOf } from '../../language/message-leaning'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import type { ClassifiedMessage, SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { messageIndexAt, placeOf } from './places'
import { isAboutSender } from './session-adapter'

/** 再80，280, 又是牛 and 回头转你 ask nothing: the bookkeeper can pass them over. */
export function withoutTalkPassedOver(
  session: SemanticRecognitionSession,
  ordered: readonly SemanticOrder[],
): SemanticRecognitionSession {
  const { classified, orderGroups: messages, sourceText } = session
  const messageAt = (start?: number): number => messageIndexAt(messages, start)
  const senders = new Map(ordered.map(({ sourceStart, nickname }) => [messageAt(sourceStart), nickname]))
  const asked = new Set(
    classified.filter(({ reviewStatus }) => reviewStatus).map(({ sourceStart }) => messageAt(sourceStart)),
  )
  const isPassedOver = (question: ClassifiedMessage): boolean => {
    const { kind, nickname, sourceStart: start = 0, sourceEnd = start } = question
    const end = Math.max(sourceEnd, placeOf(question).end)
    const place = messageAt(start)
    const above = senders.get(place - 1)
    // Goes in front of the text that messageLeaningOf weighs: ◆ if the message directly above
    // holds an order of the same nickname, ◇ if of another, nothing if it holds none.
    const sign = above === undefined ? '' : above === nickname ? '◆' : '◇'
    const lineStart = Math.max(lineFeedLine(sourceText, start).start, messages[place]?.sourceStart ?? 0)
    const lines = sourceText.slice(lineStart, lineFeedLine(sourceText, end).end).split('\n')
    // A leaning of -5 passes an ordinary question, but not one whose reviewGroupId ends in
    // -turned-2, which needs less than -8.
    const most = HELD_ORDER.test(question.reviewGroupId ?? '') ? LEANING_OF_HELD_ORDER : 0
    const { sourceStart: from = 0, sourceEnd: to = 0 } = messages[place - 1] ?? {}
    // Stays empty for the first message, and when the one above holds an order or is itself asked
    // about.
    const talk = above === undefined && !asked.has(place - 1) ? sourceText.slice(from, to) : ''
    // 240 has no letter, so canBePassedOver alone would refuse it. A sum may follow any such talk,
    // but 30，牛 only talk that asks what was drawn.
    const answersTalk = (line: string) =>
      talk !== '' && (SUM_ALONE.test(line) || (ASKS_FOR_DRAWN.test(talk) && DRAWN.test(line)))
    return (
      kind === '无法识别' &&
      !isAboutSender(question) &&
      !senders.has(place) &&
      lines.every((line) => canBePassedOver(line, sign, most) || answersTalk(line))
    )
  }
  return { ...session, classified: classified.filter((item) => !isPassedOver(item)) }
}

/**
 * A line without letters, even an empty one, is refused, but a clause without them is skipped: in
 * 再80，280 only 再80 is weighed by itself.
 */
export const canBePassedOver = (line: string, above = '', most = 0): boolean =>
  SAYS_SOMETHING.test(line) &&
  !LISTS_NUMBERS.test(line) &&
  messageLeaningOf(above + line) < most &&
  line
    .split(/[，,。！!？?；;]/u)
    .every((clause) => !SAYS_SOMETHING.test(clause) || messageLeaningOf(above + clause) < MOST_LEANING_OF_CLAUSE)

const SAYS_SOMETHING = /\p{L}/u
/** 鸡不要了，我老公讲前天才开过 is talk as a whole, but takes back a bet. */
const MOST_LEANING_OF_CLAUSE = 8

/** 兔猪号20。只是问问 holds a whole order that its talk has turned around: it must plainly be none. */
const HELD_ORDER = /-turned-\d+$/u
const LEANING_OF_HELD_ORDER = -8

/** 好的 06.17.38 may be the rest of an order, whatever is said beside it. */
const LISTS_NUMBERS = /(?<!\d)[0-4]\d(?:[\s.,，、/-][0-4]\d)+(?!\d)/u

/** 麻将昨天输了多少, 240 */
const SUM_ALONE = /^\s*(?:[5-9]\d|[1-9]\d{2,5})\s*$/u

/** 出什么, 30，牛 */
const ASKS_FOR_DRAWN = /[开出][了的是]{0,2}(?:什么|[啥几哪]|多少)/u
const DRAWN = new RegExp(`^\\s*[开出特码]{0,2}\\s?[0-4]?\\d号?[\\s，,]{0,2}[${ZODIAC_TEXT}]?\\s*$`, 'u')
