import { isSelectionToken } from '../../evidence/evidence-token'
import { scanOrderEvidence } from '../../evidence/scan-order-evidence'
import { SPEAKS_OF_RECEIPT } from '../../intake/remarks-on-orders'
import { OF_DAILY_LIFE } from '../../language/bare-bets'
import { countWhile, grouped, mapped } from '../../language/lists'
import { messageLeaningOf } from '../../language/message-leaning'
import { inOneWriting } from '../../language/one-writing'
import type { PastedRange } from '../../language/source-text'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { includesBet } from '../messages/remarks-on-bets'
import type { SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { placeOf } from './places'

interface Message {
  readonly envelopeId: string
  readonly nickname: string
  readonly sourceRange: PastedRange
  readonly text: string
  readonly booked: readonly SemanticOrder[]
}

/** An answer with the orders above it that it refuses. */
interface Refusal extends Message {
  readonly refused: readonly SemanticOrder[]
}

/** 没写，过时间了, 龙满了: what somebody else than the player says to orders that he does not take. */
export function refusalsIn(session: SemanticRecognitionSession): readonly Refusal[] {
  const { orders, orderGroups, semanticMessageHeadings: headings, sourceText } = session
  const ofMessages = grouped(orders, (order) =>
    countWhile(headings, ({ sourceRange }) => sourceRange.start <= placeOf(order).start),
  )
  const messages = mapped(headings, ({ nickname, sourceRange }, place) => {
    const text = inOneWriting(sourceText.slice(sourceRange.start, sourceRange.end))
    return {
      envelopeId: orderGroups[place]?.id ?? '',
      nickname,
      sourceRange,
      text,
      booked: ofMessages.get(place + 1) ?? [],
    }
  })
  const names = [...new Set(headings.map(({ nickname }) => nickname))]
  return messages.flatMap((answer, place) => {
    const before = refuses(answer, names) ? messages.slice(Math.max(0, place - MOST_BETWEEN), place) : []
    const refused = [
      ...refusedBy(answer, before),
      ...orderedTooLate(answer, messages.slice(place + 1, place + MOST_BETWEEN)),
    ]
    return refused.length > 0 ? [{ ...answer, refused }] : []
  })
}

/** A bookkeeper answers what was said last. */
const MOST_BETWEEN = 50

/** 水满了 has the words, but not the leaning of an answer that he must know. 今晚不收单，回乡下喝喜酒 has it, whatever the reason. */
function refuses({ text, booked }: Message, names: readonly string[]): boolean {
  if (booked.length > 0 || text.length > LONGEST_ANSWER || !REFUSES.test(text)) return false
  // 截了覃叔 says no more than 截了.
  const answer = names.reduce((left, name) => left.replace(nameIn(left, name) ?? '', ''), text)
  return [text, answer, ...text.split(PAUSE).filter((said) => TO_ALL.test(said))].some(
    (said) => REFUSES.test(said) && messageLeaningOf(`◇${said}`) > 0,
  )
}

const LONGEST_ANSWER = 100

/** 封 above 忘了打 18号50, and nobody takes it all the same. */
function orderedTooLate({ nickname, text, booked }: Message, later: readonly Message[]): readonly SemanticOrder[] {
  if (booked.length > 0 || !CLOSES.test(text)) return []
  const taken = later.findLastIndex((message) => message.nickname === nickname && answersOrders(message))
  return later.slice(taken + 1).flatMap((message) => (message.nickname === nickname ? [] : message.booked))
}

/** But 封了，香港还收 */
const CLOSES = /^(?!.*还)(?:已经?|今晚|现在)?(?:封[盘单]?|停收|截单)了?(?!\p{L}|\s*[?？])/u

const answersOrders = ({ text }: Message): boolean => SPEAKS_OF_RECEIPT.test(text) || /\d/u.test(text)

/** All that the answer is said to, or only those for the draw, play or bets that it names: 老澳的不收，新澳写了. */
function refusedBy({ nickname, text }: Message, before: readonly Message[]): readonly SemanticOrder[] {
  const phrases = text.split(PAUSE)
  const refusing = phrases.filter((phrase) => REFUSES.test(phrase) && !OF_LATER_ORDERS.test(phrase))
  const taking = phrases.filter((phrase) => !REFUSES.test(phrase) && TAKES.test(phrase))
  const said = refusing.join(' ')
  // The name stands apart in @阿珍 过了不收.
  const besideTaking = phrases.filter((phrase) => !taking.includes(phrase)).join(' ')
  const { answered, isNamed } = messagesAnswered(nickname, besideTaking, before)
  const orders = answered.flatMap(({ booked }) => booked)
  const withoutNames = (phrase: string): string =>
    answered.reduce((left, message) => left.replace(nameIn(left, message.nickname) ?? '', ''), phrase)

  const refused = refusing.map(withoutNames).flatMap(partNamed)
  // 22今天太多人买，写不了. But 特码开了，写不了 refuses all.
  const beside = phrases.filter((phrase) => !taking.includes(phrase) && NAMES_BET.test(phrase))
  const meant = refused.length > 0 || TO_ALL.test(said) ? refused : beside.flatMap(partNamed)
  const named = orders.filter((order) => meant.some((isFor) => isFor(order)))
  if (named.length > 0 || (refused.length > 0 && !OF_THIS_ORDER.test(said))) return named
  const taken = taking.map(withoutNames).flatMap(partNamed)
  // 写了，今晚不收了, and 封了 tells everybody that nothing more is taken.
  const isGeneral = taken.length < taking.length || !(NOT_TAKEN.test(said) || /你(?!们)/u.test(text))
  return isGeneral && !isNamed ? [] : orders.filter((order) => !taken.some((isFor) => isFor(order)))
}

/**
 * Those of the sender whom it names, else of the last one, or of all where it says 你们. What was answered before stays as it is,
 * unless it says that this very order was not written.
 */
function messagesAnswered(nickname: string, said: string, before: readonly Message[]) {
  const ordered = before.filter((message) => message.booked.length > 0 && message.nickname !== nickname)
  const last = ordered.at(-1)?.nickname
  const named = ordered.filter((message) => nameIn(said, message.nickname))
  const ofSender = TO_ALL.test(said) ? ordered : ordered.filter((message) => message.nickname === last)
  const meant = named.length > 0 ? named : ofSender
  const lastAnswer = before.findLastIndex((message) =>
    message.nickname === nickname
      ? answersOrders(message)
      : message.booked.length === 0 && ASKS_FOR_MORE.test(message.text),
  )
  const open = meant.filter((message) => before.indexOf(message) > lastAnswer)
  const isNamed = named.length > 0
  return { answered: open.length === 0 && (isNamed || OF_THIS_ORDER.test(said)) ? meant.slice(-1) : open, isNamed }
}

/** 廖二伯 is called 二伯, 阿伟水产 阿伟. */
const nameIn = (text: string, nickname: string): string | undefined =>
  [nickname, nickname.slice(-2), nickname.slice(0, 2)].find((name) => /\p{L}{2}/u.test(name) && text.includes(name))

/** 老澳26 names the bets on 26 for that draw. */
function partNamed(phrase: string): readonly ((order: SemanticOrder) => boolean)[] {
  const tokens = scanOrderEvidence(phrase.replace(LIMIT, '').replace(OF_DAILY_LIFE, ' ')).filter(
    (token) => isSelectionToken(token) || token.kind === '彩种' || token.kind === '玩法',
  )
  const kinds = [...grouped(tokens, (token) => (isSelectionToken(token) ? '' : token.kind)).values()]
  const isFor = ({ region, betType, selections }: SemanticOrder): boolean => {
    const played = [region, betType, betType === '号码' ? '特码' : '', ...selections]
    return kinds.every((named) => named.some((token) => includesBet(played, token)))
  }
  return kinds.length > 0 ? [isFor] : []
}

const NAMES_BET = new RegExp(`[\\d${ZODIAC_TEXT}]`, 'u')
const PAUSE = /[，,。；;！!\s]+/u
const TO_ALL = /你们|大家|各位|都(?!说)|今[晚天日]\P{N}{0,4}不[收写接](?![了你他她])/u
/** 没写上, 这单不收 */
const OF_THIS_ORDER = /[没忘漏](?!赶)|[这那刚]\P{N}{0,3}[单条注]|退/u
/** 还收吗, 现在来得及吗 */
const ASKS_FOR_MORE = /(?:还[^没]|能|可以|得及).{0,9}(?:[吗么没不?？]|(\p{L})不\1)/u
/** 只收20, 给你写20 */
const LIMIT = /(?:多|只|先|你写)\P{N}*\d.*/u

const TAKING = '[写收接录记登算进入]'
const NOT_TAKEN = new RegExp(
  [
    `(?:[没忘漏]|不(?![中要]))\\p{L}{0,3}?${TAKING}(?!(?<=收)到|[错对完钱])`,
    `${TAKING}不[了到下上进]`,
    '(?:[满爆超迟漏]|(?<!(?<!你)来)晚|(?<![买写报打说看发录])过)(?:收?了|$)',
    '无[写收接录]|过(?:时间|[点钟])|超时|[来赶]不[及上]|(?<!我)没赶上|满仓|封顶|用完|无效|不行|[吃扛顶]不[下住起]|退[你给回]|单没收',
    '(?:最多|只能?|先)[收写接吃给]?你?\\s?\\d|[帮给]你写\\s?\\d|还是.+[?？]',
  ].join('|'),
  'u',
)
const REFUSES = new RegExp(`${NOT_TAKEN.source}|[封停截](?:[收单]?了|$)|停收|截止`, 'u')
/** 封了，后头来的不写了 */
const OF_LATER_ORDERS = /[后再下]\p{L}{0,4}的|(?:时间|[点钟])的/u
const TAKES = /[写收记录登接补][好上下到]?了|(?<!没)[写收]到|有了|有效/u
