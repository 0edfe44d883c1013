import type { SemanticEvidence } from '../../evidence/evidence-token'
import { resolveSemanticRegionSurface } from '../../evidence/lexicon/region-words'
import { scanOrderEvidence } from '../../evidence/scan-order-evidence'
import { isAmount, isRegion } from '../../evidence/token-questions'
import { DRAW_SAID, SEMANTIC_DEFAULT_REGION } from '../../language/draws'
import { PERSON } from '../../language/leads'
import { masked } from '../../language/source-text'
import { sumsTold } from '../../language/sums-told'
import { saysMoreThanRemark, withoutLeadsAndThanks, withoutOpeningTalk } from '../../language/talk'
import { hanNumeralValue } from '../../numbers/han-numerals'
import { distinctRegions } from '../../terms/region-replication'
import type { MessageHeadingFact, PlayHeading, RegionHeading, SemanticMessageSegment } from '../recognition-records'
import { namesDraw, withoutHeadingMarks } from './non-business-messages'

/** The headings that one sender's run of messages stands under. */
export interface HeadingsInForce {
  readonly nickname?: string
  /** Holds until its sender names another, but ends with his run of messages where he ordered nothing under it. */
  readonly persistent?: RegionHeading
  /** Holds for the next business message alone, and there before the other. */
  readonly once?: RegionHeading
  /** Nobody can tell for sure which orders it rules, so those without a play of their own are in doubt. */
  readonly play?: PlayHeading
}

const NO_HEADINGS: HeadingsInForce = {}

/** The one that a message goes by. */
export const headingInForce = ({ once, persistent }: HeadingsInForce = NO_HEADINGS): RegionHeading | undefined =>
  once ?? persistent

/** The draws that a message names, when it says nothing else. 新 and several draws are meant for the next order only. */
export function contextualRegionHeading(
  text: string,
  evidence: readonly SemanticEvidence[],
): RegionHeading | undefined {
  const shorthand = withoutHeadingMarks(text)
  const named = regionsOfNames(shorthand)
  const regions = named.length > 0 ? named : regionsOfTokens(text, evidence)
  if (regions.length === 0) return undefined
  return {
    body: text,
    regions,
    persistence: regions.length > 1 || shorthand === '新' ? 'next-business-message' : 'same-nickname',
  }
}

/** 港, 老新, 香港 老澳. A name said twice, as in 老老, is none. */
function regionsOfNames(shorthand: string): readonly string[] {
  const names = shorthand.match(REGION_NAMES) ?? []
  const regions = new Set(names.map(resolveSemanticRegionSurface))
  return names.join('') === shorthand && regions.size === names.length ? [...regions] : []
}

const REGION_NAMES = /[老新]澳门?|香港|澳门|[老新澳港香巷]/gu

/** 香港六合彩, HK, 第155期 香港, 香港特码. But 香港开了08 tells what was drawn. */
function regionsOfTokens(text: string, evidence: readonly SemanticEvidence[]): readonly string[] {
  const others = evidence.filter((token) => !namesDraw(token) && token.normalized !== '特码')
  if (TALK_OF_GAME.test(masked(text, evidence))) return []
  return others.every(({ raw }) => withoutHeadingMarks(raw) === '') ? regionsIn(evidence) : []
}

const regionsIn = (evidence: readonly SemanticEvidence[]): readonly string[] =>
  distinctRegions(evidence.filter(isRegion))

/** 香港的, 这两单打香港: for the orders before it, or for those that follow? */
export function doubtfulHeading(
  text: string,
  evidence: readonly SemanticEvidence[],
  isAskedAbout = false,
): RegionHeading | undefined {
  const isOfDraws = evidence.every(({ kind, normalized }) => OF_DRAWS.has(kind) || OF_DRAWS.has(normalized))
  // 别写成香港 names no draw to play.
  const regions = isOfDraws ? regionsSaid(masked(text, sumsTold(text))) : []
  if (regions.length === 0) return undefined
  if (LEADS_ON.test(wordsBesideDraws(text))) return { body: text, regions, persistence: 'same-nickname' }

  // 不好意思 是老澳的. But 老澳不买 says nothing of the others.
  const said = [withoutOpeningTalk(text), text].map(wordsBesideDraws).find((words) => words !== '')
  if (said === undefined || !isRemark(said) || (regions.length === 1 && /^我?就?不[买打玩]了?$/u.test(said)))
    return undefined
  return {
    body: text,
    regions: [],
    persistence: 'same-nickname',
    // 刚才那单改到香港去 is a question itself, and the order stays as it was. In 上面是新澳 下面是香港 only 新澳 is said of it.
    ...(!isAskedAbout &&
      !ONLY_BELOW.test(said) && { regionsOfEarlierOrders: regionsSaid(text.replace(/(?:[以如]下|[下后]面).*/su, '')) }),
  }
}

/** 买香港特码: 特码 is what is played anyway. */
const OF_DRAWS: ReadonlySet<string> = new Set(['彩种', '噪声', '否定', '特码', 'place-order'])

/** 港澳都要, 是老澳的. 两个彩 are none that an order goes by already. */
export const regionsSaid = (text: string): readonly string[] => [
  ...new Set(text.match(DRAWS_SAID)?.map((name) => resolveSemanticRegionSurface(name) ?? name)),
]
const wordsBesideDraws = (text: string): string => withoutHeadingMarks(text.replace(DRAWS_SAID, '').replace('特码', ''))
const DRAWS_SAID = /[老新]澳门?|香港|[澳奥]门|[港澳奥]|两(?:边|个(?=[彩盘]))彩?/gu

/** 另外老澳 speaks of the next orders alone. */
const LEADS_ON = /^(?:另外|然后|接着|接下来|轮到|最后|[再下]来|还有)+$/u
/** 以下香港, 香港也一样, 老澳同上, 澳门的等下: nothing before it changes. But 上面香港，下面老澳 speaks of the orders before it as well. */
const ONLY_BELOW = /^[^上前]*(?:[以如]下|下面|也(?!是)|[一照]样|再来)[^上前]*$|同上|^的(?:等|晚点|待会|回头)/u

/** 二连肖, 香港三中三: a play without an order. 特码 is what is played anyway. */
export function playsOf(text: string, evidence: readonly SemanticEvidence[]): MessageHeadingFact['plays'] {
  const plays = evidence.filter(({ kind }) => kind === '玩法')
  if (plays.length === 0) return undefined
  const isAlone = evidence.every(({ kind }) => kind === '玩法' || kind === '彩种' || kind === '噪声')
  const isUsual = plays.every(({ normalized }) => normalized === '特码')
  const words = evidence.map(({ kind, raw }) => (kind === '噪声' ? raw : '')).join('')
  return isAlone && !isUsual && isRemark(withoutHeadingMarks(words)) ? { body: text } : 'of orders'
}

/** 香港三中三 */
function regionHeadingOfPlay(body: string, evidence: readonly SemanticEvidence[]): RegionHeading | undefined {
  const regions = regionsIn(evidence)
  return regions.length > 0 ? { body, regions, persistence: 'same-nickname' } : undefined
}

const isRemark = (said: string): boolean =>
  said.length <= LONGEST_REMARK && !TALK_OF_GAME.test(said) && (CHANGES.test(said) || !saysMoreThanRemark(said))

const LONGEST_REMARK = 8
/** 麻烦改香港, 忘了说是香港, 应该是香港, 两条都香港 */
const CHANGES = /改|应该|[以如]下|[打写发]错|忘了?[说讲写]|[条样笔](?:[都全是要买打]|$)/u
/** 香港开了吗, 祝大家香港都中奖, 三中三怎么买. But 来几个香港 wants some. */
export const TALK_OF_GAME = /[开封停截中奖赔收难差吗嘛没怎在]|\p{N}(?!\d*[点单])|几(?!个)|什么|多少/u

/** 香港还收吗: an order behind it that names no draw may be for this one. */
function questionAboutDraw(body: string, evidence: readonly SemanticEvidence[]): RegionHeading | undefined {
  const said = evidence.some(isRegion) ? wordsBesideDraws(body) : ''
  if (CALLS_FOR_ORDERS.test(said)) return { body, regions: regionsIn(evidence), persistence: 'same-nickname' }
  const isQuestion = ASKS_FOR_ORDERS.test(said)
  return isQuestion ? { body, regions: [], persistence: 'next-business-message' } : undefined
}

/** 今晚只收老澳, 香港的报过来: whoever orders below it may mean that draw. */
const CALLS_FOR_ORDERS =
  /^(?:(?:今[晚天]|现在|[先只的])+[收报]单?|(?:今[晚天]|现在|的)*(?:开始[收报]单?|报(?:过来|一?下|的)))了?的?$/u
const ASKS_FOR_ORDERS = /^(?:还|今晚|可以|能|[收写买下要有接做])+(?:[吗嘛么没]|不[收写买下要接做]|(?:什么|啥)好?)$/u
/** 香港买什么: whoever answers with 平特鸡50 may play it there. */
const ASKS_OTHERS = /^[^还能可收接有]*[买要](?:吗|(?:什么|啥)好?)$/u
/** 老罗，香港, 不好意思，香港 and 老澳不会看，香港 name no more than the draw. */
const CALLS_SOMEBODY = new RegExp(`^(?:${PERSON}|不好意思|我?${DRAW_SAID}(?:我|今[天晚])?不[^\\s，,是对要]+[，,])`, 'u')

export function messageHeadingFact(segment: SemanticMessageSegment): MessageHeadingFact {
  const { sourceOffset, sourceEnd, nickname, ownershipReview, turningRemarks = [] } = segment
  if (ownershipReview?.reason === 'missing-sender') return headingWithoutSender(segment)
  if (ownershipReview?.reason === 'draw-of-list') return { ...headingWithoutSender(segment), headsList: true }
  const text = withoutLeadsAndThanks(segment.text.replace(CALLS_SOMEBODY, (called) => ''.padEnd(called.length)))
  // 是老澳的 is asked about, and may be meant for the next order, too.
  const isRemarkOnOrder = ownershipReview?.reason === 'remark-on-order' && text.length <= LONGEST_HEADING
  const evidence = isRemarkOnOrder ? scanOrderEvidence(text) : segment.evidence
  const isBusiness = segment.nonBusinessReasonCode === undefined
  const plays = isBusiness ? playsOf(text, evidence) : undefined
  const heading =
    questionAboutDraw(text, evidence) ??
    (typeof plays === 'object'
      ? regionHeadingOfPlay(text, evidence)
      : (doubtfulHeading(text, evidence, isRemarkOnOrder || (isBusiness && turningRemarks.length > 0)) ??
        (isBusiness && !plays ? undefined : contextualRegionHeading(text, evidence))))
  const closingRemark = isBusiness && !heading ? remarkBelowOrders(text, evidence) : undefined
  return {
    sourceRange: { start: sourceOffset, end: sourceEnd },
    nickname,
    isBusiness,
    ...(text.length <= LONGEST_HEADING && { isDenial: DENIES.test(text) }),
    ...(heading && { heading }),
    ...(closingRemark && { closingRemark }),
    ...(plays && { plays }),
  }
}

/** 02各10 above 以上都是香港, 05各10，两条都香港: the last words say of which draw the orders before them are, here and perhaps elsewhere. */
export function remarkBelowOrders(text: string, evidence: readonly SemanticEvidence[]): RegionHeading | undefined {
  const orders = text.trimEnd()
  for (const mark of ['\n', '，', ' ']) {
    const start = orders.lastIndexOf(mark) + 1
    const said = orders.slice(start)
    if (start === 0 || said.length > LONGEST_HEADING) continue
    const before = evidence.filter((token) => token.start < start)
    const count = ONE_ABOVE.test(said) ? 2 : hanNumeralValue(COUNTS_ORDERS.exec(said)?.[1] ?? '')
    const isOfOthers = (mark === '\n' && OF_WHAT_IS_ABOVE.test(said)) || count > before.filter(isAmount).length
    const remark = isOfOthers ? doubtfulHeading(said, evidence.slice(before.length)) : undefined
    if (remark) return remark
  }
  return undefined
}

const OF_WHAT_IS_ABOVE = /^[^也]*(?:以上|[上前]面|全部)[^也]*$/u
const ONE_ABOVE = /[上前]面|刚才/u
const COUNTS_ORDERS = /([两二三四五六七八九])[条单注笔]/u

/** 香港 or 三中三 above all senders. The message itself is not read. */
function headingWithoutSender({ sourceOffset, sourceEnd, nickname, text }: SemanticMessageSegment): MessageHeadingFact {
  const evidence = text.length > LONGEST_HEADING ? [] : scanOrderEvidence(text)
  const isOrder = evidence.some(isAmount)
  const heading = contextualRegionHeading(text, evidence) ?? (isOrder ? undefined : regionHeadingOfPlay(text, evidence))
  const plays = playsOf(text, evidence)
  return {
    sourceRange: { start: sourceOffset, end: sourceEnd },
    nickname,
    isWithoutSender: true,
    isBusiness: false,
    ...(heading && { heading }),
    ...(typeof plays === 'object' && { plays }),
  }
}

const LONGEST_HEADING = 20

/** What a message finds in force, given what the one before it left, and what its sender said last. */
function headingsAtMessage(
  left: HeadingsInForce,
  { isWithoutSender, nickname }: MessageHeadingFact,
  lasting: ReadonlyMap<string, RegionHeading | undefined>,
): HeadingsInForce {
  // Lines that nobody is known to have sent interrupt no sender.
  if (isWithoutSender || nickname === left.nickname) return left
  const persistent = lasting.get(nickname)
  return { nickname, ...(persistent && persistent.regions.length > 0 && { persistent }) }
}

/** What it leaves to the next one. */
function headingsAfterMessage(found: HeadingsInForce, message: MessageHeadingFact): HeadingsInForce {
  if (message.isWithoutSender) return found
  const { heading, isBusiness, plays } = message
  if (typeof plays === 'object') return { ...found, ...(heading && { persistent: heading }), play: plays }
  if (heading?.persistence === 'next-business-message') return { ...found, once: heading }
  if (!heading && !isBusiness) return found

  // An order spends the heading for one order; 香港 behind 新 takes its place.
  const { once, play, ...lasting } = found
  return { ...lasting, ...(heading && { persistent: heading }), ...(play && !plays && { play }) }
}

/** What each message finds in force. */
export function walkRegionHeadings(told: readonly MessageHeadingFact[]): readonly HeadingsInForce[] {
  const messages = told.map((message, place) => withOpeningDraw(withoutDeniedDraw(message, told[place + 1]), told))
  const lasting = new Map<string, RegionHeading | undefined>()
  let left = NO_HEADINGS
  const headings = messages.map((message) => {
    const found = headingsAtMessage(left, message, lasting)
    left = headingsAfterMessage(found, message)
    // 今晚老澳 from one who has ordered nothing yet waits for his orders, whoever speaks between.
    const opens = !lasting.has(message.nickname) && /今[晚天日]/u.test(message.heading?.body ?? '')
    if (message.isBusiness || message.heading)
      lasting.set(message.nickname, message.isBusiness || opens ? left.persistent : undefined)
    return found
  })
  for (const [place, message] of messages.entries()) {
    if (message.isWithoutSender) {
      doubtOrdersBelow(messages, place, headings)
      continue
    }
    if (message.heading) doubtRegions(messages, place, message.heading, headings)
    if (message.closingRemark) {
      // Below the last message, whoever copied the chat may have written it.
      const isBelowAll = place === messages.length - 1 && OF_WHAT_IS_ABOVE.test(message.closingRemark.body)
      const above = isBelowAll ? ordersAbove(messages, place) : ordersBeside(messages, place, -1)
      doubtOrders(above, message.closingRemark, headings)
    }
    if (typeof message.plays === 'object' && isUnspent(messages, place)) {
      const nearest = [-1, 1].flatMap((step) => ordersBeside(messages, place, step).slice(0, 1))
      for (const order of nearest) headings[order] = { ...headings[order], play: message.plays }
    }
  }
  return headings
}

/** 香港呢 above 今天没有香港: what follows is for none. */
function withoutDeniedDraw(message: MessageHeadingFact, answer?: MessageHeadingFact): MessageHeadingFact {
  const { heading, ...others } = message
  const isDenied = answer?.isDenial && answer.nickname !== message.nickname && ASKS_FOR_PLACE.test(heading?.body ?? '')
  return isDenied ? others : message
}

/** Whoever asks 截了没 or 收了没 is glad to hear 没有, and 没问题 and 不晚 take what is asked for. */
export const ASKS_FOR_PLACE = /^(?!.*(?:[截封停关]|[开过晚收][了奖盘])).*[吗嘛么没呢?？收写]\s*$/u
export const DENIES = /没(?!问题|[截封停关过晚])|不(?![晚错用急])|休|(?<!没)[停关截封]了(?!吗|没)/u

/** 香港的, 我今天打香港的: from somebody who has said nothing of orders yet, it can only mean what follows. */
function withOpeningDraw(message: MessageHeadingFact, messages: readonly MessageHeadingFact[]): MessageHeadingFact {
  if (!message.heading?.regionsOfEarlierOrders) return message
  const heading = contextualRegionHeading(message.heading.body.replace(/特码|[我就只要买打写玩下的]/gu, ''), [])
  const first = messages.find((other) => other.nickname === message.nickname && (other.isBusiness || other.heading))
  return heading && first === message ? { ...message, heading } : message
}

/** Whoever put 香港 or 三中三 above the messages of others may mean them all, and does so in a list that is parted by draws. */
function doubtOrdersBelow(messages: readonly MessageHeadingFact[], place: number, headings: HeadingsInForce[]): void {
  const { heading, headsList, plays, sourceRange } = messages[place] ?? {}
  const first = messages[place + 1]
  // A play is meant for them only right above 阿强：鸡50, where no time and no line of his own parts them.
  const isRightAbove =
    first && sourceRange && first.sourceRange.start - sourceRange.end <= `\n${first.nickname}:`.length
  const isOfDraw = heading && heading.regions.join() !== SEMANTIC_DEFAULT_REGION
  const ruling = isOfDraw && (headsList ? { persistent: heading } : { once: { ...heading, regions: [] } })
  const play = isRightAbove && typeof plays === 'object' && { play: plays }
  if (!ruling && !play) return
  for (let below = place + 1; below < messages.length; below += 1) {
    if (messages[below]?.isWithoutSender && messages[below]?.heading) return
    const found = headings[below] ?? NO_HEADINGS
    headings[below] = { ...found, ...(!headingInForce(found) && ruling), ...play }
  }
}

/** 香港的 may mean the orders before it, and 香港 does so where its sender ordered nothing under it. */
function doubtRegions(
  messages: readonly MessageHeadingFact[],
  place: number,
  heading: RegionHeading,
  headings: HeadingsInForce[],
): void {
  const { regions, regionsOfEarlierOrders } = heading
  const pointsBack = regionsOfEarlierOrders !== undefined
  const isLeft = isUnspent(messages, place)
  const ownBefore = pointsBack || (isLeft && regions.length > 0) ? ordersBeside(messages, place, -1) : []
  const isOfOthers = pointsBack && ownBefore.length === 0 && OF_ALL_SENDERS.test(heading.body)
  const before = isOfOthers ? ordersAbove(messages, place) : ownBefore
  const isCall = CALLS_FOR_ORDERS.test(wordsBesideDraws(heading.body))
  const below = messages.slice(place + 1, isCall ? messages.length : place + (ASKS_OTHERS.test(heading.body) ? 2 : 1))
  const next = below.findIndex((other) => other.heading && other.nickname === messages[place]?.nickname)
  const answers = ordersAbove(below, next < 0 ? below.length : next).map((order) => place + 1 + order)
  doubtOrders([...before, ...(isLeft ? ordersBeside(messages, place, 1) : []), ...answers], heading, headings)
}

/** Those that go by another draw. */
function doubtOrders(orders: readonly number[], heading: RegionHeading, headings: HeadingsInForce[]): void {
  const { regions, regionsOfEarlierOrders } = heading
  const earlierRegions = (regionsOfEarlierOrders ?? regions).join()
  for (const order of orders) {
    const found = headings[order]
    const inForce = headingInForce(found)
    const isClear = inForce !== undefined && !regionsOfEarlierOrders
    if (isClear || (inForce?.regions ?? [SEMANTIC_DEFAULT_REGION]).join() === earlierRegions) continue
    headings[order] = { ...found, once: { ...heading, regions: [] } }
  }
}

/** The places of all orders before a message, whoever sent them. */
const ordersAbove = (messages: readonly MessageHeadingFact[], place: number): readonly number[] =>
  [...messages.slice(0, place).keys()].filter((order) => messages[order]?.isBusiness)

/** 以上都是香港的, from somebody who has ordered nothing himself. */
const OF_ALL_SENDERS = /以上|全部|都/u

/** Whether its sender said nothing more before somebody else wrote. */
function isUnspent(messages: readonly MessageHeadingFact[], place: number): boolean {
  for (let later = place + 1; later < messages.length; later += 1) {
    const message = messages[later]
    if (!message || message.isWithoutSender) continue
    if (message.nickname !== messages[place]?.nickname) return true
    if (message.isBusiness || message.heading) return false
  }
  return true
}

/** The places of the orders that the same sender sent next to it in a row, up to a heading. Others may write between. */
function ordersBeside(messages: readonly MessageHeadingFact[], place: number, step: number): readonly number[] {
  const places: number[] = []
  for (let other = place + step; other >= 0 && other < messages.length; other += step) {
    const message = messages[other]
    const isOwn = message?.nickname === messages[place]?.nickname
    if (isOwn ? message?.heading : places.length > 0) break
    if (isOwn && message?.isBusiness) places.push(other)
  }
  return places
}
