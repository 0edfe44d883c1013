import { lineFeedLine, overlaps, sharing } from '../../evidence/scan-text'
import { KEEPS_BOOKS, MOST_BETWEEN, ORDERS_TOO, TAKES_ORDER } from '../../intake/keepers-and-players'
import { DRAW_SAID, NEW_MACAU } from '../../language/draws'
import { matchesIn } from '../../language/late-pattern'
import { PERSON } from '../../language/leads'
import { countWhile } from '../../language/lists'
import { tellsOfDailyLife } from '../../language/message-leaning'
import { oncePer, oncePerText } from '../../language/once-per'
import { matching, type PastedRange, rangeAround } from '../../language/source-text'
import { inStandardCharacters } from '../../language/standard-characters'
import { CANCELS } from '../../language/talk'
import { PLAY_BEGINS } from '../../language/written-plays'
import { numbersForZodiac } from '../../numbers/attribute-contexts'
import { resolveAttributeFromRegistry } from '../../numbers/attribute-registry'
import { isZodiac, ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { ASKS_FOR_PLACE, DENIES, regionsSaid } from '../messages/region-headings'
import type { ClassifiedMessage, SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { LONGEST_LINE, messageIndexAt, placeOf, placesOfOrders } from '../source-positions'
import { LOOKS_LIKE_SUM } from './costs-told'
import type { Refusal } from './refused-orders'
import { isAboutSender } from './session-adapter'

/**
 * 狗多加20 below 平特狗50, 再加一组 11.22.33 below groups, 那就狗100吧 below 平特鸡100 that is refused: who adds to an order of his own or
 * plays in its stead may mean its play, and its draw.
 */
export function mayMeanPlayAbove(
  order: SemanticOrder,
  session: SemanticRecognitionSession,
  refusals: readonly Refusal[],
): boolean {
  // 我也刚到家，虎50 adds to nothing.
  const line = inStandardCharacters(lineOf(order, session)?.said ?? '').replace(PHRASE, (phrase) =>
    tellsOfDailyLife(phrase) ? '' : phrase,
  )
  const said = line.replace(/(?:^\s*和|忘了)(?= ?(?:平特|.?\d))/u, '还有')
  if (mayMeanTalkAbove(order, session) || mayReadCostsBack(order, session, said) || isGivenToTaker(order, session))
    return true
  // 平特鸡50，不是特肖 below 鸡50
  const isAbove = (bet: string) => ordersAbove(order, session).some(({ selections }) => selections.includes(bet))
  if (said.includes('不是') && order.selections.every(isAbove)) return true
  // 08 19 50元 below 二中二 05 17 50元
  const mayBeGroup = order.selections.length > 1 && !/[各每个]/u.test(said)
  if (refusals.length === 0 && !mayBeGroup && !ADDS.test(said)) return false
  const above = ordersAbove(order, session, /我[也跟]|也来/u.test(said))
  const last = above.at(-1)
  const refusing = refusals.filter(
    ({ refused, sourceRange }) => last && refused.includes(last) && sourceRange.start < placeOf(order).start,
  )
  const isInstead = refusing.length > 0 && !refusals.some(({ refused }) => refused.includes(order))
  if (!isInstead && (!mayBeGroup || last?.groupId === order.groupId) && !ADDS.test(said)) return false
  // Below 香港不收了 nothing is meant for 香港.
  const lastDraw = last && !refusing.some(({ text }) => regionsSaid(text).includes(last.region)) ? [last.region] : []
  const isOneMore = /再[加来买写要]|还[有要]|[外多]加|另外|[追补漏]|^\s*加|的号再|(?<!我)也/u.test(said)
  const textAbove = session.sourceText.slice(Math.max(0, placeOf(order).start - LONGEST_LINE), placeOf(order).start)
  if ((isInstead || isOneMore) && !UNDER_DRAW.test(textAbove) && mayBeForDraws(lastDraw, order, said)) return true
  // Nor is 03 14 25各20 meant for 三中三 below 三中三今天不接了.
  const isPlayOver = refusing.some(({ text }) => last && text.startsWith(last.betType) && !/\d/u.test(text))
  // 二中二05 17各10 and 05 18各10 are both for each. But 鼠牛各号5 plays numbers.
  const told = isInstead ? `${said.split(order.sourceText)[0]}${order.sourceText}`.replace(EACH, '') : said
  if (mayRaiseStake(order, above, session, said)) return true
  return !(isPlayOver && !isOfSigns(order)) && !namesPlay(order, told) && isPlayedOtherwise(order, above, said)
}

const PHRASE = /[^\s，,。！!？?；;]+(?=[\s，,。！!？?；;])/gu

/** 25再加50, 那25就50, 25继续50, 龙多加50, 再加25 50, 10 22再各加5, 10 22每个多加5 behind 10 13 22 25各10: one more bet, or another stake for it? */
function mayRaiseStake(
  order: SemanticOrder,
  above: readonly SemanticOrder[],
  session: SemanticRecognitionSession,
  said: string,
): boolean {
  const grows = GROWS.test(order.sourceText)
  if (!grows && !ADDS_TO_BET.test(said)) return false
  return (grows ? ordersAbove(order, session, false, placeOf(order).start) : above).some(
    (other) =>
      other.region === order.region &&
      (playOf(other) === playOf(order) || !namesPlay(order, said)) &&
      order.selections.every((bet) => other.selections.includes(bet)),
  )
}

/** Whether the last order above that plays as many signs or numbers names another play for them. */
function isPlayedOtherwise(order: SemanticOrder, above: readonly SemanticOrder[], said: string): boolean {
  const { selections } = order
  const shape = shapeOf(toldIn(order))
  // Each sign and each group has its own price.
  const isAlike = (other: string) => (said.includes('各') ? shape.startsWith(other) : shape === other)
  const isNoTail = selections.some((bet) => Number(bet) > 9)
  const alike = above.filter(
    (other) => isAlike(shapeOf(other.selections)) && !(isNoTail && other.betType.endsWith('尾')),
  )
  const meant = alike.findLast((other) => selections.every((bet) => other.selections.includes(bet))) ?? alike.at(-1)
  return meant?.betType.replace('特码', '号码').startsWith(playOf(order)) === false
}

/**
 * 红单80 below 红单各10, 17*2 below 红波各2, 鼠40 虎40 below 鼠虎各10 and 30 100 right below 30各100: a bet, or what they cost somebody else? But whoever
 * plays anything else or is not the one who takes the orders plays that, too.
 */
function mayReadCostsBack(order: SemanticOrder, session: SemanticRecognitionSession, said: string): boolean {
  if (!LOOKS_LIKE_SUM.test(said.trim()) || ORDERS_TOO.test(said) || /[包买]/u.test(said) || PLAY.test(said))
    return false
  const isTakenByOther = [...takersIn(session)].some((nickname) => nickname !== order.nickname)
  return !isTakenByOther && !playersIn(session).has(order.nickname)
}

/** Who says 收到 and the like. */
const takersIn = oncePer(
  ({ semanticMessageHeadings: messages, sourceText }: SemanticRecognitionSession): ReadonlySet<string> => {
    const takesOrder = ({ start, end }: PastedRange): boolean =>
      end - start <= LONGEST_LINE && TAKES_ORDER.test(sourceText.slice(start, end).trim())
    return new Set(messages.flatMap(({ nickname, sourceRange }) => (takesOrder(sourceRange) ? nickname : [])))
  },
)

/** Who has an order that tells no costs. */
const playersIn = oncePer(({ orders }: SemanticRecognitionSession): ReadonlySet<string> => {
  const players = new Set<string>()
  for (const [place, order] of orders.entries())
    if (!players.has(order.nickname) && !costsAsAbove(order, place, orders)) players.add(order.nickname)
  return players
})

function costsAsAbove(order: SemanticOrder, place: number, orders: readonly SemanticOrder[]): boolean {
  const { region, betType, selections, nickname, sourceText, totalAmount } = order
  const set = resolveAttributeFromRegistry(betType.replace('包', ''))
  const numbers = set.ok
    ? set.expandedValues
    : selections.flatMap((bet) => (isZodiac(bet) ? numbersForZodiac(bet) : bet))
  const isAbove = (other: SemanticOrder, at: number): boolean => at < place && other.nickname !== nickname
  const isPaidSo = (other: SemanticOrder): boolean =>
    other.combinationCount === other.selections.length &&
    (numbers.length > 1 || other.selections.length === 1) &&
    [other.region, NEW_MACAU].includes(region) &&
    // Who sends the very words of another plays the same.
    other.sourceText !== sourceText &&
    numbers.every((number) => other.selections.includes(number)) &&
    numbers.length * (other.amountPerSelection ?? 0) === totalAmount
  if (numbers.length > 1) return orders.some((other, at) => isAbove(other, at) && isPaidSo(other))
  const last = orders.findLast(isAbove)
  if (!last) return false
  // 1，50 and 2，50 below 47 48各25: one order, or two numbers? And 20 50 may tell what each of two has to pay.
  const count = /^\s*0|号/u.test(sourceText) ? 0 : Number(numbers[0])
  const isCount = count === last.selections.length && last.amountPerSelection === totalAmount
  const counts = [1, last.selections.length, orders[orders.indexOf(last) - 1]?.totalAmount]
  // 编号12 20元 from the keeper names the order.
  const mayCount = counts.includes(count) || (count > 0 && KEEPS_BOOKS.test(nickname))
  return isCount || (mayCount && last.totalAmount === totalAmount) || isPaidSo(last)
}

/** The sign of the year has odds of its own, but is played like the others. */
const playOf = ({ betType }: SemanticOrder): string => betType.replace('带主肖', '')

/** 再加 06各10 plays numbers. But 兔狗各50 may be 平特, and 再来一组 06 18 30各20 a group. */
const namesPlay = (order: SemanticOrder, said: string): boolean =>
  !/^(?:特肖|号码)$/u.test(playOf(order)) ||
  (isOfSigns(order) || /[一两二三四五几\d]组/u.test(said) ? NAMES_NUMBERS : /[特各每]/u).test(said)
const NAMES_NUMBERS = /特|的号|号[各每]|[各每]个?[号数]/u

const isOfSigns = (order: SemanticOrder): boolean => isZodiac(toldIn(order)[0] ?? '')

/** The 兔 and the 狗 of 兔狗各50, not their numbers. */
const toldIn = ({ selections, sourceSelectionSemantics }: SemanticOrder): readonly string[] =>
  sourceSelectionSemantics?.sourceSelections ?? selections

/** 老澳 between them tells the draw. */
const mayBeForDraws = (draws: readonly string[], { region }: SemanticOrder, said: string): boolean =>
  draws.length > 0 && region === NEW_MACAU && !draws.includes(region) && regionsSaid(said).length === 0

/** 鸡100 below 平特还收吗, 29，20块 below 三中三 05 17: what its sender has said before without a bet may tell its play or draw. */
function mayMeanTalkAbove(order: SemanticOrder, session: SemanticRecognitionSession): boolean {
  const { semanticMessageHeadings: messages, orders, orderGroups, classified, sourceText } = session
  const place = messageIndexAt(orderGroups, placeOf(order).start)
  const before = messages.slice(Math.max(0, place - MOST_BETWEEN), place)
  // Below 平特还收吗 and 鸡50, the play of 狗50 is open, too.
  const leavesPlay = (said: string): boolean => /\d/u.test(said) && !PLAY.test(said) && regionsSaid(said).length === 0
  const talk = before.findLast(
    ({ nickname, sourceRange: { start, end } }) =>
      nickname === order.nickname && !leavesPlay(sourceText.slice(start, end)),
  )?.sourceRange
  if (!talk || talk.end - talk.start > LONGEST_LINE) return false
  const said = sourceText.slice(talk.start, talk.end)
  const own = sourceText.slice(messages[place]?.sourceRange.start, placeOf(order).end)
  const [play] = PLAY.exec(said) ?? []
  const isGroup =
    play && !CANCELS.test(said) && '二三四五六七八九十'.indexOf(play.charAt(0)) + 2 <= toldIn(order).length
  const told = isGroup ? own.replace(EACH, '') : own
  const isOfPlay = play && !namesPlay(order, told) && /[平连](?!码)/u.test(play) === isOfSigns(order)
  if (!isOfPlay && !mayBeForDraws(regionsSaid(said), order, own)) return false
  const isWithin = (item: Heard) => placeOf(item).start >= talk.start && placeOf(item).end <= talk.end
  const isOpen = ASKS_IF_TAKEN.test(said) || classified.some((item) => item.reviewStatus && isWithin(item))
  const answers = sourceText.slice(talk.end, messages[place]?.sourceRange.start)
  return isOpen && !(ASKS_FOR_PLACE.test(said) && DENIES.test(answers)) && !orders.some(isWithin)
}

/** 收到 above 大姐的：05 17各10: whoever takes the orders plays none of those that are told for somebody. */
function isGivenToTaker(
  order: SemanticOrder,
  { semanticMessageHeadings: messages, ...session }: SemanticRecognitionSession,
) {
  const place = messageIndexAt(session.orderGroups, placeOf(order).start)
  const above = session.sourceText.slice(messages[place]?.sourceRange.start, placeOf(order).start)
  return above.length <= LONGEST_LINE && FOR_SOMEBODY_BELOW_RECEIPT.test(above)
}

const FOR_SOMEBODY_BELOW_RECEIPT = matching('u')`
  ^\s*(?:收到|已?[收录记写][了好])[^\p{L}\d]*\n(?:.*个人|.{0,4}${PERSON}).{0,3}[:：]\s*$
`

const PLAY = new RegExp(`平[特码]?|特串|${PLAY_BEGINS}`, 'u')
const EACH = /[各每](?!个?号)/gu
/** But 平特中了吗 is over. */
const ASKS_IF_TAKEN = /[收截封停买写报接].*[吗么没不?？]|赔.*[多几]/u

/**
 * 都不买了 below two bets, 还有牛羊30, 25那个改成100, 是香港的: whoever asks about a word shows its line and all that it leaves open, but
 * nothing that is booked or asked about apart.
 */
export function withAllItHolds(question: ClassifiedMessage, session: SemanticRecognitionSession): ClassifiedMessage {
  if (question.reviewStatus === undefined || isAboutSender(question)) return question
  const held = placeOf(question)
  const whole = rangeAround([held, lineOf(question, session) ?? held])
  const isParted = partedFrom(question, session)
  const isFree = (range: PastedRange): boolean =>
    !overlaps(range, placesOfOrders(session.orders)) && !sharing(range, questionsIn(session)).some(isParted)
  const shown = [whole, held].find(isFree)
  if (!shown) return question
  const { start: sourceStart, end: sourceEnd } = shown
  const { line } = question.businessSourceRange ?? question
  return { ...question, sourceStart, sourceEnd, businessSourceRange: { ...shown, line } }
}

const questionsIn = oncePer(({ classified }: SemanticRecognitionSession) =>
  classified.filter(({ reviewStatus }) => reviewStatus).map((item) => ({ ...placeOf(item), item })),
)

/** 18各0。平特狗. But 鸡取消，那只鸡不要了 is one question, 各二。十 one price, and what one clause leaves open is shown whole. */
function partedFrom(one: ClassifiedMessage, { sourceText }: SemanticRecognitionSession) {
  const { start, end } = issuePlace(one)
  const ends = endsOfSentences(sourceText)
  const above = ends[countWhile(ends, (place) => place < start) - 1] ?? 0
  const below = ends[countWhile(ends, (place) => place <= end)] ?? sourceText.length
  return ({ item: other }: { readonly item: ClassifiedMessage }): boolean => {
    if (other.reviewGroupId === one.reviewGroupId) return false
    const place = issuePlace(other)
    return place.start < start ? place.end < above : below < place.start
  }
}

const endsOfSentences = oncePerText((text) => matchesIn(text, /[。；;\r\n]/gu).map(({ index }) => index + 1))

const issuePlace = (item: ClassifiedMessage) => ({
  start: item.issueSourceStart ?? placeOf(item).start,
  end: item.issueSourceEnd ?? placeOf(item).end,
})

type Heard = SemanticOrder | ClassifiedMessage

/** The line in which it stands, within its message. */
function lineOf(item: Heard, { orderGroups, sourceText }: SemanticRecognitionSession) {
  const place = placeOf(item).start
  const message = orderGroups[messageIndexAt(orderGroups, place)]
  if (!message) return undefined
  const line = lineFeedLine(sourceText, place)
  const [start, end] = [Math.max(line.start, message.sourceStart), Math.min(line.end, message.sourceEnd)]
  return end - start > LONGEST_LINE ? undefined : { start, end, said: sourceText.slice(start, end) }
}

function ordersAbove(item: Heard, session: SemanticRecognitionSession, joinsIn = false, place?: number) {
  const start = place ?? lineOf(item, session)?.start ?? 0
  return session.orders.filter((order) => (joinsIn || order.nickname === item.nickname) && placeOf(order).start < start)
}

/** As many signs, or as many numbers. */
const shapeOf = (selections: readonly string[]): string =>
  selections.map((selection) => (isZodiac(selection) ? '肖' : selection.replace(/^\d+$/u, '0'))).join('')

const ADDS =
  /[加追补漏改换另]|跟(?=各?\d)|不要|多(?![谢少])|再(?![见说])|还(?![是没钱])|也|少[一买打写]|就[买要\d]|继续|要(?=\d)/u
/** 新澳 above 还有05 17各10 */
const UNDER_DRAW = new RegExp(`(?<![^\\n])[ 【]*${DRAW_SAID}[ 】:：]*\\n[^\\n]*$`, 'u')
const GROWS = new RegExp(`(?:\\d号?|(?<![特肖])[${ZODIAC_TEXT}]) ?(?:[再多]+加|就|继续)`, 'u')
const ADDS_TO_BET = /^\s*(?:特码|平特)?[再多]?加|[\d一二三四五六七八九十]号? ?(?:单独|另外?|[再多]|[各每]个?)+加/u
