import { lineFeedLine, overlaps } from '../../evidence/scan-text'
import { exactSum } from '../../gameplay/exact-amounts'
import { KEEPS_BOOKS, SPEAKS_OF_RECEIPT } from '../../intake/keepers-and-players'
import { completeMessageMetadataRanges } from '../../intake/message-metadata'
import { messageTimestampGlyphView, SELF_IDENTIFYING_TIMESTAMP_PATTERN } from '../../intake/message-time'
import { holdsTracesOfOrder } from '../../intake/order-traces'
import { UNPROVEN_SENDER_NICKNAME } from '../../intake/sender-envelopes'
import { BARE_BET, holdsBareBet, isTarget, OF_DAILY_LIFE } from '../../language/bare-bets'
import { opensCorrection } from '../../language/corrections'
import { DRAW_SAID } from '../../language/draws'
import { CLOSING_TIME } from '../../language/everyday-numbers'
import { placesIn } from '../../language/late-pattern'
import { isLead } from '../../language/leads'
import { messageLeaningOf, tellsOfDailyLife } from '../../language/message-leaning'
import { oncePer, oncePerText } from '../../language/once-per'
import { orderLeaningOf } from '../../language/order-leaning'
import { isWithin, masked, matching, type PastedRange, rangeAround } from '../../language/source-text'
import { inStandardCharacters } from '../../language/standard-characters'
import { sumsTold } from '../../language/sums-told'
import { CHANGES_NOTHING, EARLIER_ORDER, numbersOfThings, withoutChatBesideBets } from '../../language/talk'
import { DECLARED_TOTAL_HEAD } from '../../language/total-words'
import { PLAY_NAME } from '../../language/written-plays'
import { ENDS_IN_STAKE } from '../../language/written-prices'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { isNamed } from '../messages/bets-named'
import type { ClassifiedMessage, SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { createSemanticSourceLineResolver, LONGEST_LINE, placeOf } from '../source-positions'
import { answersTalk, isSettled, tellsFact } from './answers-to-questions'
import { hintsAtBet, type IsOpen } from './bets-hinted-at'
import { type Conversation, conversationIn, JOKE_OR_SLIP, orderAbove } from './conversation'
import { betsIn, playedIn, sendersOf, withoutNames } from './heard-messages'
import { speaksOfOrdersTaken } from './keepers-talk'
import { canBePassedOver, holdsPlainBet, namesBetAndSum } from './plain-bets'
import { PLAYS_NO_MORE } from './refusals'
import { CLOSED } from './refused-orders'
import { isAboutSender, remarkOnOrder } from './session-adapter'

/**
 * What the bookkeeper has to read in messages that order nothing: 再80，280, 又是牛 and 回头转你 ask nothing, but 那就50吧 and
 * 帮我买个猪 do, although no rule of the trade reads a bet in them.
 */
export function withMessagesToRead(
  session: SemanticRecognitionSession,
  ordered: readonly SemanticOrder[],
): SemanticRecognitionSession {
  const talk = conversationIn(session, ordered)
  // Each item of the session keeps its words as they were pasted.
  const asRead = (item: ClassifiedMessage) => ({ ...item, text: inStandardCharacters(item.text) })
  const isOpen = oncePer((item: ClassifiedMessage): boolean => !isPassedOver(asRead(item)))
  const isPassedOver = passedOverIn(talk, isOpen)
  const meansBet = (item: ClassifiedMessage): boolean =>
    !tellsFact(talk.placeIn(item), talk) &&
    hintsAtBet(asRead(item), talk, isOpen) &&
    !speaksOfOrdersTaken(talk.placeIn(item), talk)
  const lineNumber = createSemanticSourceLineResolver(talk.sourceText)
  const askedAbout = (chat: ClassifiedMessage): ClassifiedMessage => {
    const place = talk.placeIn(chat)
    const isChat = chat.kind === '聊天消息' && !talk.senders.has(place) && !talk.asked.has(place)
    if (!isChat || isSettled(place, talk) || (isOnlyTalk(asRead(chat), talk, isOpen) && !meansBet(chat))) return chat
    if (speaksOfOrdersTaken(place, talk)) return chat
    const { sourceStart: start = 0, sourceEnd: end = start } = chat
    // The 28 of 二十八号 is one character shorter, and stands right before 号.
    const isCut = /^[二三四]十/u.test(talk.sourceText.slice(start - 1, start + 1))
    const sourceRange = { start: isCut ? start - 1 : start, end }
    const envelopeId = session.orderGroups[place]?.id ?? ''
    return remarkOnOrder({ ...chat, envelopeId, sourceRange }, session.sourceText, lineNumber) ?? chat
  }
  // In the order of the text: each question rests on those above it.
  const left = session.classified.filter((item) => isOpen(item) || meansBet(item))
  return { ...session, classified: left.map(askedAbout) }
}

/** Of what no rule asks about. */
function isOnlyTalk(chat: ClassifiedMessage, talk: Conversation, isOpen: IsOpen): boolean {
  const { text } = chat
  const above = orderAbove(chat, talk)
  if (takesBackOrder(text, above)) return false
  // 莫写错了 changes nothing.
  const told = [...sumsTold(text), ...placesIn(text, CHANGES_NOTHING), ...completeMessageMetadataRanges(text)]
  // What a sum leaves of 转了104，你数数 begins with 你.
  const said = above + masked(withoutChatBesideBets(text), told).replace(/^[\s，,。]+/u, '')
  // 今年的生肖一百
  const isStaked = ENDS_IN_STAKE.test(masked(text, placesIn(text, OF_DAILY_LIFE)))
  const most = above !== '' ? LEANING_OF_CHANGE : isStaked ? 0 : LEANING_OF_BET
  const mayBeTalk = messageLeaningOf(said) <= most && !holdsPlainBet(said)
  const isExplained = !namesBetAndSum(text) || canBePassedOver(text, above)
  return (mayBeTalk && isExplained) || answersTalk(text, talkAbove(chat, talk, isOpen))
}

/** Where no rule has found anything to ask, what is said must be clear. */
const LEANING_OF_BET = 9
/** Right below an order it soon changes that: 追50, 再抄一遍, 我也跟. */
const LEANING_OF_CHANGE = 3

/** 哈哈骗你们的, 这是我昨晚买的 and 这个是例子 right below his own order. But 这个天真热 speaks of something else. */
const takesBackOrder = (text: string, above: string): boolean =>
  above === '◆' && SPEAKS_OF_IT.test(text.replace(CHANGES_NOTHING, '')) && orderLeaningOf(`◎，${text}`) > 0
const SPEAKS_OF_IT = new RegExp(
  `${JOKE_OR_SLIP.source}|^[^\\p{L}哈]*哈*(?:[这那][个单些条注]?|[上前]面|刚才)[的那个都全就也只]*是`,
  'u',
)

/** What was said right above, if nobody orders there and nothing there is left to read. */
function talkAbove(said: ClassifiedMessage, talk: Conversation, isOpen: IsOpen): string {
  const above = talk.placeIn(said) - 1
  const isTalk = !orderAbove(said, talk) && !talk.senders.has(above) && !talk.asked.get(above)?.some(isOpen)
  return isTalk ? talk.saidAt(above) : ''
}

/** Whether the bookkeeper need not read a question. */
function passedOverIn(talk: Conversation, isOpen: IsOpen): (question: ClassifiedMessage) => boolean {
  const { sourceText, senders, hasOrdered } = talk
  const bets = talk.ordered.map(placeOf)
  const names = sendersOf(talk.headings).map(inStandardCharacters)
  /** 狗200记了 below 平特狗200, 33收到100 below 33各100, 桂花 平特虎100 对. Many questions may hold the same long text. */
  const repeatsBet = oncePerText((text) => {
    if (!SPEAKS_OF_RECEIPT.test(text) && !/\d[元块]? ?对的?\s*$/u.test(text)) return false
    const said = withoutNames(text, names)
    return holdsBareBet(said) || BARE_BET.test(said.replace(SPEAKS_OF_RECEIPT, ' ').trim())
  })
  /** Many questions may stand on the same lines. */
  const linesOfTalk = new Map<string, boolean>()
  return (question) => {
    const { kind, text, nickname, reviewGroupId = '', sourceEnd = 0 } = question
    const place = talk.placeIn(question)
    if (isSettled(place, talk) || agreesToChange(place, talk, isOpen)) return true
    const { start, end } = placeOf(question)
    const messageStart = talk.startOf(place)
    const asked = { start: start - (messageStart ?? 0), end: end - (messageStart ?? 0) }
    if (thingsIn(talk.saidAt(place)).some((thing) => isWithin(asked, thing))) return true
    const said = talkAbove(question, talk, isOpen)
    const isPlayer = hasOrdered(question)
    const mayHavePlayed = () => isPlayer || KEEPS_BOOKS.test(nickname) || talk.saidAt(place - 1).includes(nickname)
    if (text.length <= LONGEST_LINE && PLAYS_NO_MORE.test(text) && !mayHavePlayed()) return true
    const closesBooks = !isPlayer && CLOSES_BOOKS.test(text) && bets.some((bet) => bet.end <= start)
    // 平码看前面六个球，特码看最后一个 tells how the game goes.
    const mayBeTalk =
      kind === '无法识别' ||
      (kind === '撤销待人工核查' && closesBooks) ||
      (/^(?:撤销|玩法冲突)待/u.test(kind) && tellsOfDailyLife(text))
    // Below the head of 村长, 通知：明天停水 orders nothing, whoever has sent it.
    const maySendOrder = nickname === UNPROVEN_SENDER_NICKNAME || holdsTracesOfOrder(text)
    if (!mayBeTalk || (isAboutSender(question) && maySendOrder)) return false
    if (speaksOfOrdersTaken(place, talk)) return true
    if (repeatsBet(text)) return false
    const above = orderAbove(question, talk)
    if (takesBackOrder(text, above) || (above === '◆' && (/^退[了掉]/u.test(text) || correctsOrder(text)))) return false
    const isBelowOther = ![undefined, nickname].includes(senders.get(place - 1))
    if (isBelowOther && (/^\s*6+\s*$/u.test(text) || remarksOnBet(text, place - 1, talk))) return true
    const answer = KEEPS_BOOKS.test(nickname) ? ANSWERS_NO_ORDER : above === '◇' ? RECEIPT_IN_DIGITS : undefined
    if (closesBooks || (!isPlayer && answer?.test(text))) return true
    const isShort = end - (messageStart ?? 0) <= LONGEST_LINE
    if (isShort && declinesDraw(sourceText.slice(messageStart, end), nickname, talk)) return true
    const isBesideOrder = senders.has(place)
    const most = isBesideOrder || HELD_ORDER.test(reviewGroupId) ? LEANING_OF_HELD_ORDER : 0
    const isTalk = (told: string): boolean => {
      if (told.length > LONGEST_LINE) return false
      const said = told.replace(CHANGES_NOTHING, '')
      const line = isPlayer || isBesideOrder || above === '' ? said : said.replace(DECLINES, '')
      const asked = `${most},${above},${line}`
      const answer =
        linesOfTalk.get(asked) ?? (isTimestamp(line) || TALK_IN_DIGITS.test(line) || canBePassedOver(line, above, most))
      linesOfTalk.set(asked, answer)
      return answer
    }
    const whole = wholeLines(question, sourceText, messageStart)
    const lines = linesIn(sourceText.slice(whole.start, whole.end))
    if (!isBesideOrder) return lines.every((line) => isTalk(line) || answersTalk(line, said))

    // 外婆去针灸，一次80 above 平特虎50 tells of something else.
    if (!overlaps(whole, bets) && lines.every((line) => isTalk(line) && !speaksOfOrders(line))) return true
    // 面粉85一袋，要几袋 above 好，170。再写个平特兔40, from one who has played nothing before
    return !isPlayer && tellsOfDailyLife(said) && COST_IN_FRONT.test(sourceText.slice(messageStart, sourceEnd + 1))
  }
}

/** 我改一下 and 单子我作废 of the keeper, soon below the change that is asked about. */
function agreesToChange(place: number, { sentAt, keepers, asked }: Conversation, isOpen: IsOpen): boolean {
  const { nickname, text } = sentAt(place)
  const isAsked = (other: number) => sentAt(other).nickname !== nickname && asked.get(other)?.some(isOpen)
  return keepers.has(nickname) && AGREES_TO_CHANGE.test(text) && [1, 2, 3, 4].some((above) => isAsked(place - above))
}
const AGREES_TO_CHANGE = matching('u')`
  ^[^\d${ZODIAC_TEXT}不没别都全再也]{0,12}(?:[改换删撤退]|取消|作废|去掉)(?:一下|过来|[了掉好成])*[啊吧哈哦\s。！!]*$
`

/** The rows of 今晚菜单 above 鸡 28 and 羊 46 */
const thingsIn = oncePerText(numbersOfThings)

/** 30 31 看着像比分 below 30 31各50. But 30 31 我也要 plays them, too. */
function remarksOnBet(said: string, above: number, { ordered, placeIn }: Conversation): boolean {
  if (said.length > LONGEST_LINE || holdsBareBet(said) || messageLeaningOf(`◇${said}`) >= LEANING_OF_REMARK)
    return false
  const named = betsIn(said)
  return named.length > 0 && ordered.some((order) => placeIn(order) === above && isNamed(playedIn(order), named))
}
const LEANING_OF_REMARK = -5

const linesIn = oncePerText((text) => text.split(/\n\s*/u))

/** 是15，刚才眼睛花了: whatever is said behind it. */
const correctsOrder = (text: string): boolean =>
  text.split(/[，,]/u).some((said) => opensCorrection(said) && !canBePassedOver(said, '◆'))

/** The 50 of 05 17 above 香港50 asks about both lines. */
function wholeLines(question: ClassifiedMessage, text: string, messageStart = 0): PastedRange {
  const { sourceStart: start = 0, sourceEnd: end = start } = question
  const asked = rangeAround([{ start, end }, placeOf(question)])
  return {
    start: Math.max(lineFeedLine(text, asked.start).start, messageStart),
    end: lineFeedLine(text, asked.end).end,
  }
}

/** 1 below the order of another is the 1 of 收到回1. */
const RECEIPT_IN_DIGITS = /^\s*(?:1|1{3,}|8{2,})\s*$/u
/** 130, 也是60, 两边各180, 30多倍, 还是老样子 and 牛！ from whoever keeps the books */
const ANSWERS_NO_ORDER =
  /^\s*(?:牛+|(?:还是)?老(?:样子|规矩)|(?:[两三]边|也是)?[各共]?\s?\d{1,6}(?:\.\d+)?(?:[多几]?倍|[元块])?)[。！!]*\s*$/u
/** 九点半截止, 到此为止, 收盘了 */
const TAKES_NO_MORE = `(?:(?:今[天晚])?${CLOSING_TIME}|(?:到[此这]里?)?(?:为止了?|${CLOSED})|今[天晚]不收了?)`
/** 写了，截止, 截止了，后面的不算, 到此为止，后面的别再发了: he refuses nothing of what he has taken before. But 封了 alone may. */
const CLOSES_BOOKS = matching('u')`
  ^\s*(?:(?:好的?|[都已]?[写收记录登][好上下到]?了?|${TAKES_NO_MORE})[，,。！!\s]+){0,2}
  (?:(?:以下|[后再]\p{L}{0,4}的?|[过晚迟超][时期了到])[都就]?(?:不[收写接算要候]|[别勿]|无效)[再收写发报单了]{0,4}|(?<=\S[，,。！!\s])${TAKES_NO_MORE})[。！!]*\s*$
`
/** 那我今晚不玩了 from one who has played nothing */
const DECLINES = /^(?:算了[，,]?)?那?我(?:今[天晚])?[就也先]*不[玩买打跟]了?(?:[，,]|$)/u
/** 香港我不玩，新澳05各10, 连肖不玩了，平特鸡50 and 香港不买，太远了 from one who has played nothing there */
function declinesDraw(said: string, name: string, { ordered }: Conversation): boolean {
  const phrases = said.split(/[，,。！!]/u)
  const refusals = phrases.filter((phrase) => DECLINES_DRAW.test(phrase))
  const declined = refusals.flatMap(betsIn)
  return (
    declined.length > 0 &&
    phrases.every((phrase) => refusals.includes(phrase) || isLead(phrase) || tellsOfDailyLife(phrase)) &&
    !ordered.some((order) => order.nickname === name && isNamed(playedIn(order), declined))
  )
}
const NO_MORE = '[我今天晚那就也不玩买打写要跟了]*'
const DECLINES_DRAW = new RegExp(
  `^${NO_MORE}(?:${DRAW_SAID}|${PLAY_NAME}|连.|[${ZODIAC_TEXT}]|\\d\\d号?)${NO_MORE}$(?<=不(?:[玩买打写跟]|要(?!了?$)).*)`,
  'u',
)

/** 兔猪号20。只是问问 holds a whole order that its talk has turned around: it must plainly be none. */
const HELD_ORDER = /-turned-\d+$/u
const LEANING_OF_HELD_ORDER = -8

/** 886, 666, 520, 555 for tears, or nothing at all */
const TALK_IN_DIGITS = /^(?:886|6{3,9}|5{3,9}|520)?$/u

/** 周三 20:31 between the messages */
const isTimestamp = (line: string): boolean =>
  SELF_IDENTIFYING_TIMESTAMP_PATTERN.test(messageTimestampGlyphView(line.trim()))

const COST_IN_FRONT = /^[^\d，,。]{0,4}[，,]?\s?(?:[5-9]\d|[1-9]\d{2,5})[元块]?。$/u

/** 合计130 below orders may be wrong. */
const SUMS_UP = new RegExp(DECLARED_TOTAL_HEAD, 'u')
/** 合计130, 33 and 小王 +1 below an order of the same message */
const speaksOfOrders = (line: string): boolean =>
  sumsUpOrders(line) || isTarget(line.trim()) || line.search(EARLIER_ORDER) >= 0

/** 鸡蛋12，牛奶58，一共70 sums up what it tells itself. */
function sumsUpOrders(line: string): boolean {
  const [total, ...sums] = (line.match(/\d+/gu) ?? []).map(Number).reverse()
  return SUMS_UP.test(line) && (sums.length < 2 || total !== exactSum(sums))
}
