import { semanticAmountValue } from '../../evidence/lexicon/written-amounts'
import { lineFeedLine, oncePerText } from '../../evidence/scan-text'
import { completeMessageMetadataRanges } from '../../intake/message-metadata'
import { messageTimestampGlyphView, SELF_IDENTIFYING_TIMESTAMP_PATTERN } from '../../intake/message-time'
import {
  ASKS_FOR_DRAWN,
  ASKS_FOR_PRICE,
  answersFact,
  IS_CONTENT_WITH,
  KEEPS_BOOKS,
  SPEAKS_OF_RECEIPT,
} from '../../intake/remarks-on-orders'
import { BARE_BET, holdsBareBet, holdsSlurredBet, isTarget } from '../../language/bare-bets'
import { opensCorrection } from '../../language/corrections'
import { doubtsIn } from '../../language/doubts'
import { DRAW_SAID } from '../../language/draws'
import { grouped } from '../../language/lists'
import { messageLeaningOf, tellsOfDailyLife } from '../../language/message-leaning'
import { masked, matching, pattern } from '../../language/source-text'
import { inStandardCharacters } from '../../language/standard-characters'
import { sumsTold } from '../../language/sums-told'
import { CANCELS, EARLIER_ORDER, holdsWordOfDailyLife, withoutChatBesideBets } from '../../language/talk'
import { DECLARED_TOTAL_HEAD } from '../../language/total-words'
import { GIVES_AWAY } from '../../language/who-and-when'
import { PLAY_NAME } from '../../language/written-plays'
import { NUMERALS, ONE_TO_NINE, SUM, UNCOUNTED } from '../../language/written-prices'
import { HAN_NUMERALS } from '../../numbers/han-numerals'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import type { ClassifiedMessage, SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { createSemanticSourceLineResolver, LONGEST_LINE, messageIndexAt, placeOf } from '../source-positions'
import { lastCosts } from './costs-told'
import { sendersOf, withoutNames } from './heard-messages'
import { ASKS_FOR_PLAY } from './orders-asked-about'
import { isAboutSender, remarkOnOrder } from './session-adapter'

/**
 * What the bookkeeper has to read in messages that order nothing: 再80，280, 又是牛 and 回头转你 ask nothing, but 那就50吧 and
 * 帮我买个猪 do, although no rule of the trade reads a bet in them.
 */
export function withMessagesToRead(
  session: SemanticRecognitionSession,
  ordered: readonly SemanticOrder[],
): SemanticRecognitionSession {
  const { classified, orderGroups: messages, semanticMessageHeadings: headings } = session
  // Each item of the session keeps its words as they were pasted.
  const sourceText = inStandardCharacters(session.sourceText)
  const asRead = (item: ClassifiedMessage) => ({ ...item, text: inStandardCharacters(item.text) })
  const placeIn = ({ sourceStart }: { readonly sourceStart?: number }): number => messageIndexAt(messages, sourceStart)
  const senders = new Map(ordered.map((order) => [placeIn(order), order.nickname]))
  const firstOrders = new Map(ordered.toReversed().map((order) => [order.nickname, placeIn(order)]))
  const questions = classified.filter(({ reviewStatus }) => reviewStatus).map(asRead)
  const asked = grouped(questions, placeIn)
  const saidAt = (place: number): string =>
    sourceText.slice(messages[place]?.sourceStart ?? 0, messages[place]?.sourceEnd ?? 0)
  const hasOrdered = (said: ClassifiedMessage): boolean => (firstOrders.get(said.nickname) ?? Infinity) < placeIn(said)
  /** Whether the sender has ordered right above, or somebody else. 今晚不买了 speaks of his last order, wherever that stands. */
  const aboveOf = (said: ClassifiedMessage): string => {
    const { nickname, text } = said
    const place = placeIn(said)
    const sender = senders.get(place - 1)
    // 换成100 and 搞错了 speak of his last order, wherever that stands. But 明天再买 and 等下再发 change nothing there.
    if (sender === nickname || (hasOrdered(said) && (NAMES_BET_OR_SLIP.test(text) || CANCELS.test(text)))) return '◆'
    return sender === undefined ? '' : '◇'
  }

  /** What was said right above, if nobody orders there or is asked about anything. */
  const talkAbove = (place: number, above = ''): string =>
    above === '' && !asked.has(place - 1) ? saidAt(place - 1) : ''

  /** 平特 as the answer to 平特还是特肖 below 平特狗40 changes nothing, nor does 对 below 平特吧 where the order still stands. */
  const isTold = (answer: number): boolean => {
    if (senders.get(answer - 2) !== headings[answer]?.nickname) return false
    const exchange = `${saidAt(answer - 1)}\n${saidAt(answer)}`
    if (ASKS_FOR_PLAY.test(saidAt(answer - 1)) && AGREES.test(exchange))
      return session.orders.some((order) => placeIn(order) === answer - 2)
    const { said } = ANSWERS_WHICH.exec(exchange)?.groups ?? {}
    if (said === undefined) return false
    const [order, ...others] = ordered.filter((bet) => placeIn(bet) === answer - 2)
    return (
      others.length === 0 &&
      [order?.betType.replace('号码', '特码'), ...(saidAt(answer - 2).match(PARTS_OF_BET) ?? [])].includes(said)
    )
  }

  /** 我那单记了没 where somebody else says 记了, and 发了两次，是两单吗 where 两单 follows */
  const isAnswered = (question: number): boolean => {
    const [asked, answer] = [saidAt(question), saidAt(question + 1)]
    if (headings[question]?.nickname === headings[question + 1]?.nickname || asked.length > LONGEST_LINE) return false
    return ANSWERS_IF_WRITTEN.test(`${asked}\n${answer}`) || answersIfTwice(answer, asked)
  }

  const names = sendersOf(headings).map(inStandardCharacters)
  /** 狗200记了 below 平特狗200, 33收到100 below 33各100, 桂花 平特虎100 对. Many questions may hold the same long text. */
  const repeatsBet = oncePerText((text) => {
    if (!SPEAKS_OF_RECEIPT.test(text) && !/\d[元块]? ?对的?\s*$/u.test(text)) return false
    const said = withoutNames(text, names)
    return holdsBareBet(said) || BARE_BET.test(said.replace(SPEAKS_OF_RECEIPT, ' ').trim())
  })
  /** Many questions may stand on the same lines. */
  const linesOfTalk = new Map<string, boolean>()
  const isPassedOver = (question: ClassifiedMessage): boolean => {
    const { kind, sourceStart = 0, sourceEnd = sourceStart } = question
    const place = placeIn(question)
    if (isTold(place) || isTold(place + 1) || isAnswered(place)) return true
    if (kind !== '无法识别' || isAboutSender(question) || repeatsBet(question.text)) return false
    const above = aboveOf(question)
    const answer = KEEPS_BOOKS.test(question.nickname) ? SUM_OR_ODDS : above === '◇' ? RECEIPT_IN_DIGITS : undefined
    if (answer?.test(question.text) && !hasOrdered(question)) return true
    // 是15，刚才眼睛花了: whatever is said behind it.
    const corrects = (said: string) => opensCorrection(said) && !canBePassedOver(said, above)
    if (above === '◆' && question.text.split(/[，,]/u).some(corrects)) return false
    const talk = talkAbove(place, above)
    // The 50 of 05 17 above 香港50 asks about both lines.
    const business = placeOf(question)
    const opening = sourceText.slice(messages[place]?.sourceStart, business.end)
    if (!hasOrdered(question) && DECLINES_DRAW.test(opening)) return true
    const start = Math.min(sourceStart, business.start)
    const end = Math.max(sourceEnd, business.end)
    const lineStart = Math.max(lineFeedLine(sourceText, start).start, messages[place]?.sourceStart ?? 0)
    const lineEnd = lineFeedLine(sourceText, end).end
    const lines = sourceText.slice(lineStart, lineEnd).split(/\n\s*/u)
    const isBesideOrder = senders.has(place)
    const most = isBesideOrder || HELD_ORDER.test(question.reviewGroupId ?? '') ? LEANING_OF_HELD_ORDER : 0
    const isTalk = (line: string): boolean => {
      const asked = `${most},${above},${line}`
      const answer = linesOfTalk.get(asked) ?? (isTimestamp(line) || canBePassedOver(line, above, most))
      linesOfTalk.set(asked, answer)
      return answer
    }
    if (isBesideOrder) {
      // 外婆去针灸，一次80 above 平特虎50 tells of something else.
      const isApart = !ordered.some((order) => placeOf(order).start < lineEnd && placeOf(order).end > lineStart)
      if (isApart && lines.every((line) => isTalk(line) && !SUMS_UP.test(line))) return true
      // 面粉85一袋，要几袋 above 好，170。再写个平特兔40, from one who has played nothing before
      const said = sourceText.slice(messages[place]?.sourceStart, sourceEnd + 1)
      return tellsOfDailyLife(talk) && COST_IN_FRONT.test(said) && !hasOrdered(question)
    }
    return lines.every((line) => isTalk(line) || answersTalk(line, talk))
  }

  /** 60块 below 平特猴, 100 below 还有鸡吗, 那就200嘛 below 特码19 500 that is refused: the same sender may price what is still open. */
  const pricesOpenOrder = (said: ClassifiedMessage): boolean => {
    if (!PRICE_ALONE.test(said.text)) return false
    const place = placeIn(said)
    const above = headings.findLastIndex(({ nickname }, other) => other < place && nickname === said.nickname)
    const before = saidAt(above)
    if (ASKS_IF_LEFT.test(before) || (above >= place - 2 && isTarget(before))) return true
    return asked.get(above)?.some((question) => !isPassedOver(question)) === true
  }

  /** 就兔 above 100, and 多少钱 between them */
  const isPricedBelow = (said: ClassifiedMessage): boolean => {
    const next = placeIn(said) + 1
    const isPrice = ({ nickname }: { readonly nickname: string }, place: number) =>
      nickname === said.nickname && PRICE_ALONE.test(saidAt(next + place))
    return isTarget(said.text.trim()) && headings.slice(next, next + 2).some(isPrice)
  }

  /** 那就50吧, 说错了，200, 猪应该是鸡, 都不要了，老婆骂我 and 我妈说别让他买了 below an order, 来100 and 我也 below that of another, and 一次 as the answer to 两次？ */
  const changesOrder = (said: ClassifiedMessage): boolean => {
    const changesIt = IS_CONTENT_WITH.test(said.text.trim()) || FORBIDS_OR_CHANGES_BET.test(said.text)
    return hasOrdered(said)
      ? changesIt || (IS_ONCE.test(said.text) && ASKS_IF_TWICE.test(saidAt(placeIn(said) - 1)))
      : aboveOf(said) === '◇' && (changesIt || [ME_TOO, WANTS_COPY].some((pattern) => pattern.test(said.text)))
  }

  /** 少20块, 别超过15, 是牛 right below his order: what would hold it in the same message. */
  const turnsOrderAbove = ({ nickname, text, ...said }: ClassifiedMessage): boolean => {
    const above = placeIn(said) - 1
    if (senders.get(above) !== nickname || text.length > LONGEST_LINE || TOTAL_ALONE.test(text)) return false
    const order = `${saidAt(above).trimEnd()}\n`
    return NAMES_BET_OR_SLIP.test(text) && doubtsIn(order + text).some(({ end }) => end > order.length)
  }

  /** 总共30, 60块对吧 and 打多了，60 below 05 17各10, 200 as the answer to 1000？: whoever counts so may have meant another bet. */
  const tellsWrongSum = (said: ClassifiedMessage): boolean => {
    const { nickname, text, sourceStart = 0 } = said
    const isAnswer = ASKS_FOR_STAKE.test(saidAt(placeIn(said) - 1))
    const { sum } = ((isAnswer && PRICE_ALONE.exec(text)) || TOTAL_ALONE.exec(text))?.groups ?? {}
    if (sum === undefined) return false

    const own = ordered.filter((order) => order.nickname === nickname && placeOf(order).start < sourceStart)
    return own.length > 0 && !lastCosts(own, sourceText)(semanticAmountValue(sum), sourceStart)
  }

  /** 跟建国一样, whoever has spoken since he ordered */
  const repeatsOther = ({ nickname, text }: ClassifiedMessage): boolean =>
    ordered.some((order) => order.nickname !== nickname && text.includes(inStandardCharacters(order.nickname))) &&
    text.search(EARLIER_ORDER) >= 0

  /** 就是要两份 confirms what was sent twice, but below a single order it wants one more. */
  const wantsTwice = ({ nickname, text, ...said }: ClassifiedMessage): boolean => {
    if (text.length > LONGEST_LINE || !text.includes('两') || !IS_TWICE.test(text)) return false
    const sent = [...senders].flatMap(([place, sender]) => (sender === nickname ? [saidAt(place).trim()] : []))
    return (
      sent.length > 0 &&
      new Set(sent).size === sent.length &&
      !holdsWordOfDailyLife(talkAbove(placeIn(said), senders.get(placeIn(said) - 1)))
    )
  }

  const hints = [pricesOpenOrder, isPricedBelow, changesOrder, turnsOrderAbove, tellsWrongSum, repeatsOther, wantsTwice]
  const meansBet = (item: ClassifiedMessage): boolean => hints.some((tellsBet) => tellsBet(asRead(item)))
  const lineNumber = createSemanticSourceLineResolver(sourceText)
  const askedAbout = (chat: ClassifiedMessage): ClassifiedMessage => {
    const { kind, text, sourceStart: start = 0, sourceEnd: end = start } = asRead(chat)
    const place = placeIn(chat)
    if (kind !== '聊天消息' || senders.has(place) || asked.has(place)) return chat
    const above = aboveOf(chat)
    const said =
      above + masked(withoutChatBesideBets(text), [...sumsTold(text), ...completeMessageMetadataRanges(text)])
    const most = above === '◆' && /\d/u.test(text) ? LEANING_OF_STAKE : LEANING_OF_BET
    const mayBeTalk = messageLeaningOf(said) <= most && !holdsPlainBet(said)
    const isTalk = mayBeTalk || answersTalk(text, talkAbove(place, above))
    if (isTalk && !meansBet(chat)) return chat
    // The 28 of 二十八号 is one character shorter, and stands right before 号.
    const isCut = /^[二三四]十/u.test(sourceText.slice(start - 1, start + 1))
    const sourceRange = { start: isCut ? start - 1 : start, end }
    const envelopeId = messages[place]?.id ?? ''
    return remarkOnOrder({ ...chat, envelopeId, sourceRange }, session.sourceText, lineNumber) ?? chat
  }
  const left = classified.filter((item) => meansBet(item) || !isPassedOver(asRead(item)))
  return { ...session, classified: left.map(askedAbout) }
}

const FORBIDS_OR_CHANGES_BET = matching('u')`
  (?<![你劝]|劝.)(?:[别莫甭]|不[让准许肯给要])再?[给帮替让]?[他她我]?们?[买写下卖]码?(?:给?[他她])?了?[啊吧啦。.!！\s]*$
  |[${ZODIAC_TEXT}](?:应该?|其实)是[${ZODIAC_TEXT}]
  |^\s*(?:[这那两三四几][个条单注份组些])?[都全]?部?不要了[，,]|^\s*我?放弃了?\s*$|${GIVES_AWAY}
`
/** 1 below the order of another is the 1 of 收到回1, and 66 applauds. */
const RECEIPT_IN_DIGITS = /^\s*(?:1|1{3,}|6{2,}|8{2,})\s*$/u
/** 130, 两边各180, 30多倍 and 牛！ from whoever keeps the books: he plays none of it. */
const SUM_OR_ODDS = /^\s*(?:牛+|(?:[两三]边)?[各共]?\s?\d{1,6}(?:\.\d+)?(?:[多几]?倍|[元块])?)[。！!]*\s*$/u
/** 香港我不玩，新澳05各10 and 连肖不玩了，平特鸡50 from one who has played nothing there */
const DECLINES = '[我今天晚不玩买打了]*'
const DECLINES_DRAW = new RegExp(`^(?=.*不[玩买打])${DECLINES}(?:${DRAW_SAID}|${PLAY_NAME}|连.)${DECLINES}$`, 'u')
/** But 19那个在吧 changes nothing. */
const NAMES_BET_OR_SLIP = new RegExp(`[\\d${ZODIAC_TEXT}错倍](?!.*在[吧吗])`, 'u')

const ASKS_IF_LEFT = new RegExp(
  `^[^\\n，,。]{0,6}(?:还有[${ZODIAC_TEXT}\\d]{1,2}|[${ZODIAC_TEXT}\\d]号?(?:还有|满了?|还?[能可]?以?[收写买]))[吗么没不?？]+\\s*$`,
  'u',
)
const PRICE_ALONE = new RegExp(
  `^\\s*那?就?[来写买]?(?:${SUM}[元块米]?就)?(?<sum>\\d\\.\\d|${SUM})[元块米]?[吧嘛呗咯]?[。.!！]?\\s*$`,
  'u',
)

/** 多少, 1000？, 5块还是50块 */
const ASKS_FOR_STAKE = /^\s*[买打下写要]?(?:多少钱?|几[块元]钱?|\d+[元块]?(?:还是\d+[元块]?|(?=\D)))[吗呢啊呀?？]*\s*$/u

/** 就这些，合计130 */
const TOTAL_ALONE =
  /^\s*(?:(?:今[晚天])?[就先]?(?:这[些样]|这么多|[好齐完])了?[，,\s]{0,3}(?=[一总合共计]))?(?:[一总合]?[共计]|是|(?:好的?|行|可以|[打写买][多少错]了)[，,])?(?<sum>\d+)[元块]?(?:[对是][吧吗]|没错吧|对不对|(?<=[，,共计是]\d+[元块]?))[?？。]?\s*$/u

/** Where no rule has found anything to ask, what is said must be clear. */
const LEANING_OF_BET = 9
/** A sum right below his own order is soon another stake: 追50, 补到100. */
const LEANING_OF_STAKE = 2
/** 昨晚喝了一斤白酒 33各20, 二十八号一百刚下班, 鸡差不多50左右, 大单随便2k, 鸡50一次: whatever is told beside it. */
const WHOLE_BET = pattern`
  (?<!\d|下[注单])
  (?:
    (?:0[1-9]|[1-4]\d|[${ZODIAC_TEXT}]|\d尾|[大小单双]数|[红蓝绿]波)(?:[各买]|\s(?=[5-9]\d|\d{3}))
    |(?:0[1-9]|[1-4]\d|[二三四]?十[${ONE_TO_NINE}]?)号
  )
  ${SUM}(?![\d${NUMERALS}号点时期日天人个只岁栋楼室房:：.])
  |(?<![^\s，,。！!◆◇])
  (?:(?:0[1-9]|[1-4]\d)=|(?:[二三四五]连肖?)?[${ZODIAC_TEXT}]+|\d尾|[大小单双]数|[大小][单双])
  (?:随便|差不多|大[概约])?${SUM}(?:[元块k]|左右|一次|(?![^\s，,。！!]))
`
/** 野兽, 天肖, 左肖 for short */
const HALF = '[家野天地前后左右男女阴阳]'
/** 香港25各自300个, 老澳鸡分别50个, 0517各10 ok, 3.5.7 100谢谢, 马每个号200斤, 老澳26:10, 我包双, 买野100, 天100 地50, 你买24啦，50. But 想下注05各10 only plans. */
const PRICES_EACH = new RegExp(
  `${WHOLE_BET}|[\\d${ZODIAC_TEXT}](?:各自|分别|[各每]个?号)\\d|\\d{4}各\\d|\\d各\\d+[元块]?收到|(?<![^\\s，,。◆◇我也买要])包[大小单双红蓝绿]波?(?!\\p{L})|[港澳门](?:2[4-9]|[34]\\d)[:：]\\d|(?:买|(?<!\\p{L})${HALF}\\d+[元块]?[\\s，,]+)${HALF}[1-9]\\d+[元块]?(?![\\d\\p{L}])|[买押打下](?:[0-4]\\d号?|[${ZODIAC_TEXT}])[啦呀嘛呗吧][\\s，,香港新老澳]{1,5}(?:[1-9]0|[5-9]\\d|\\d{3})(?!\\d)|(?<![\\d.、] ?)[1-9](?:[ .、][1-9])* (?:[5-9]\\d|\\d{3})${UNCOUNTED}`,
  'u',
)

export const canBePassedOver = (line: string, above = '', most = 0): boolean =>
  line.length <= LONGEST_LINE &&
  /\p{L}/u.test(line) &&
  !LISTS_NUMBERS.test(line) &&
  !holdsPlainBet(above + line) &&
  !holdsSlurredBet(line) &&
  !BARE_BET.test(withoutChatBesideBets(line).trim()) &&
  // Only who plays writes 05 or 零八.
  !(/(?<!\d)0[1-9](?!\d)|[零〇][一二三四五六七八九]/u.test(line) && holdsBareBet(line)) &&
  (above === '' || line.search(EARLIER_ORDER) < 0) &&
  messageLeaningOf(above + line) < (line.split(/[，,。！!]/u).some(isBareBet) ? LEANING_BESIDE_BET : most)

/** The bet of 谢谢老板，大数20 is hardly explained away. But 三中三650，二中二62 tells the odds. */
const LEANING_BESIDE_BET = -10
const isBareBet = (said: string): boolean => BARE_BET.exec(said.trim())?.[0] === said.trim()

/** 08花50, 鸡，找你10块, 鸡仔，50, 特码鸡，共100, 红波 共170, 梦见龙，50: nothing else is said. But 08，收到50 below the order of another only repeats it, and 我属龙，50 tells an age. */
const TARGET_BESIDE_SUM = new RegExp(
  `^(?!◇.*收)[◆◇]?\\s*(?:特码|[^\\d，,]{0,5}(?:梦[到见]了?|喜欢|看好|属(?=.[^\\d]*\\d+[元块]))[一条只大小]{0,3})?(?:0[1-9]|(?:[0-4]\\d号?|[${ZODIAC_TEXT}]+[仔公]?|[红蓝绿]波)(?:[，,]|(?:的号)?\\s{0,2}(?=共)))[^\\d，,]{0,4}${SUM}[元块米k]?\\s*$`,
  'u',
)

const holdsPlainBet = (said: string): boolean => PRICES_EACH.test(said) || TARGET_BESIDE_SUM.test(said)

const AGREES = /^\D*\n\s*(?:对|是|没错|嗯)+[的啊呀哦咯嘞滴]*[^\p{L}\d]*$/u
/** 平特还是特肖 or 平特吧？ above 平特. But 还要狗吗 offers one more. */
const ANSWERS_WHICH = matching('u')`
  ^(?!.*(?:[再加]|还[^是]))
  (?:.*还是.*|是?(?:[平特][肖码特]|\d+号?|[${ZODIAC_TEXT}])[吧吗?？]+ *)\n[是要就]*
  (?<said>[平特][肖码特]|\d+|[${ZODIAC_TEXT}])[号的啊呀吧哦嘛。]*(?:[，,]?写了的?)?\s*$
`
const ANSWERS_IF_WRITTEN = new RegExp(
  `^[^\\n\\d${ZODIAC_TEXT}]*([记写报录登])[上好]?了?(?:没有?|吗|吧)[?？]*\\s*\\n(?:好的?|嗯|有)?[，,]?(?:早|都|已经?)?\\1[上好]?了`,
  'u',
)
const PARTS_OF_BET = /[平特][肖码特]|\d+|\D/gu

/** 兔猪号20。只是问问 holds a whole order that its talk has turned around: it must plainly be none. */
const HELD_ORDER = /-turned-\d+$/u
const LEANING_OF_HELD_ORDER = -8

/** 好的 06.17.38 may be the rest of an order, whatever is said beside it. 水50 火50, 10块单数 5块双数, 50鸡, 三中三100, 二连鸡狗买了100, 三中三051729=50, 358尾三连100, 五不中，一二三四五，一百块, 特码同上 and 下鸡 say nothing else. */
const LISTS_NUMBERS = matching('u')`
  (?<=^|[，,])[下押][${ZODIAC_TEXT}](?!\p{L})
  |^(?:今[天晚]|\d+尾?)?
   (?:
     (?:[金木水火土红蓝绿]|[二三四]中[二三]|[五六七八九十]不中|特[串码]|[二三四五](?:连[肖尾]?|尾))
     (?:一[组注])?[\s，,]?[\d${HAN_NUMERALS}]+(?:[ /=*x，,-][\d${HAN_NUMERALS}]+)*[元块]?\s?
   )+
   $
  |(?<=^|[\s，,])(?:${PLAY_NAME}|包)(?:[${ZODIAC_TEXT}]+|[大小单双]数|\d{2,}(?=\D))[^\d，,中赢]{0,3}${SUM}[元块]?(?:第\d+期)?\s*$
  |^${PLAY_NAME}(?:同上|[一同照]样|[跟和同照按]\S{1,8}一样)$
  |^(?:(?:\d+[元块]|[1-9]\d*0)(?:[大小双]数?|单数|[红蓝绿]波|[${ZODIAC_TEXT}]|[0-4]\d)\s?)+(?![\p{L}\d])
  |[都全]买[0-4]\d(?!\d)|(?:打算|准备|可能|想)[去要]?买[0-4]\d号?(?![^\s，,。])|0[1-9]好?还是|还是0[1-9]
  |0[1-9]号[、，,]?[0-4]\d号
  |(?<!\d)[0-4]\d(?:[\s.,，、/-][0-4]\d)+(?!\d)
`

const answersTalk = (line: string, talk: string): boolean =>
  talk !== '' &&
  // 麻将昨天输了多少, 240
  (/^\s*(?:[5-9]\d|[1-9]\d{2,5})\s*$/u.test(line) ||
    answersFact(line, talk) ||
    // 牛刚出过，你还买？ 买！
    (/(?:^|[\s，,])(?:你还|真的?)买[啊吗]?[?？]*\s*$/u.test(talk) && /^\s*买[!！。]*\s*$/u.test(line)) ||
    (ASKS_FOR_DRAWN.test(talk) && DRAWN.test(line)) ||
    (/几点|什么时候/u.test(talk) && /^\s*\d?\d[:：][0-5]\d\s*$/u.test(line)) ||
    (ME_TOO.test(line) && !SPEAKS_OF_RECEIPT.test(talk)) ||
    (ASKS_FOR_PRICE.test(talk) && PRICE_ALONE.test(line)) ||
    answersIfTwice(line, talk))
const answersIfTwice = (line: string, talk: string): boolean =>
  line !== '' && line.length <= LONGEST_LINE && ASKS_IF_TWICE.test(talk) && IS_TWICE.test(line)
/** 发了两次，都要？ 都要, 是两份吗 是的两份, 你发两次了 就是要两份, 是两单还是一单 两单 and 一样的两份？ 一个港一个澳. But 后面两条不要了 asks nothing. */
const ASKS_IF_TWICE =
  /(?:两[次遍单份张条]|重复|[发写打]重)(?!.*(?:(?<!要)不[要买打写]|取消|撤)了).*(?:[吗么不了?？]|还是一[次遍单份张条])\s*$/u
const IS_TWICE =
  /^(?:(?:就?[是对]的?|嗯)?[，,\s]*[要买打写]?(?:两[次遍单份张条]|一个.{1,4}一个.{1,4}|[^\d，,]{0,9}(?:一人|各)一[单份])?|(?:没有?[，,\s]*)?一份.{1,4}一份.{1,4})(?:都[要算写])?的?[哦啊哈呀]?[\s。.!！]*$/u
const IS_ONCE = /^(?!.*(?:一.+一|各一)).*[一1][次遍单份张条个注]|^\s*不/u

const WANTS_COPY = /^\s*(?:给?我)?[来要][一两]份\s*$/u
/** 我也 below 明天谁加班 speaks of that, and 阿强的我也50 or 也50 of a bet. */
const ME_TOO =
  /^\s*(?:(?:那|还有)?我也是?|我?跟你|也?[算加带]我一[个份]|(?:\S{1,4}[的个]我)?也\d+[元块]?)[啊呀哈嘿。.!！\s]*$/u

/** 周三 20:31 between the messages */
const isTimestamp = (line: string): boolean =>
  SELF_IDENTIFYING_TIMESTAMP_PATTERN.test(messageTimestampGlyphView(line.trim()))

const COST_IN_FRONT = /^[^\d，,。]{0,4}[，,]?\s?(?:[5-9]\d|[1-9]\d{2,5})[元块]?。$/u

/** 合计130 below orders may be wrong. */
const SUMS_UP = new RegExp(DECLARED_TOTAL_HEAD, 'u')

/** 出什么, 30，牛 and 开几点, 21:32 */
const DRAWN = new RegExp(
  `^\\s*(?:\\d?\\d[:：]\\d\\d|[开出特码的了是]{0,3}\\s?[0-4]?\\d号?[\\s，,]{0,2}[${ZODIAC_TEXT}]?)\\s*$`,
  'u',
)
