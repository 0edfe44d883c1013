import { isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { overlaps, shares } from '../../evidence/scan-text'
import { isAmount } from '../../evidence/token-questions'
import { exactSum } from '../../gameplay/exact-amounts'
import { opensCorrection } from '../../language/corrections'
import { DRAW_SAID } from '../../language/draws'
import { placesIn } from '../../language/late-pattern'
import { isLead, PERSON } from '../../language/leads'
import { grouped, mapped } from '../../language/lists'
import { tellsOfDailyLife } from '../../language/message-leaning'
import { oncePer, oncePerText } from '../../language/once-per'
import { isWithin, masked, matching, rangeAround, type SourceRange } from '../../language/source-text'
import {
  CANCELS,
  EARLIER_ORDER,
  OTHER_DAY,
  REFUSING_PICTURES,
  ruledByTime,
  TAKES_BACK,
  takesBackWhatWasSaid,
} from '../../language/talk'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import type { SemanticClauseOutcome, SemanticMessageSegment, TurningRemark } from '../recognition-records'
import { COUNTED, countedAmong, isNamed, namesOfBet, sharesNumbers, THIS_ONE } from './bets-named'
import { NAMED_LIKE_SIGN, NAMES_SOMEBODY, ownersOf, playedBy } from './bets-of-persons'
import { turnedOutcome } from './clause-outcomes'
import { stakeOf } from './declared-totals'
import { EXCEPTS } from './remarks-on-bets'
import { separateOrders } from './separate-orders'

/** What turns orders around holds them: those with the bet that it names, else those beside it. */
export function withTurnedOrders(
  outcomes: readonly SemanticClauseOutcome[],
  segments: readonly SemanticMessageSegment[],
): readonly SemanticClauseOutcome[] {
  if (segments.every(({ turningRemarks = [] }) => turningRemarks.length === 0)) return outcomes
  const ofMessages = grouped(outcomes, ({ sourceMessageGroupId }) => sourceMessageGroupId)
  const hasOrdered = new Map<string, boolean>()
  return segments.flatMap((segment) => {
    const { nickname, text, turningRemarks = [] } = segment
    const ofMessage = ofMessages.get(segment.sourceMessageGroupId) ?? []
    const message = { ...segment, sourceMessageId: (ofMessage[0] ?? segment).sourceMessageId }
    const order = ofMessage.find(({ projection }) => projection.ok)
    const opening = text.slice(0, order && writtenPlace(order, message).start)
    // 0717各10 and then 手滑 07 17各10: nothing that was booked is taken back.
    // 来掺茶！哦发错了。平特蛇40 speaks of the tea, and 那算了，平特猴10 of what somebody else has said.
    const { said = '' } = SENT_IN_ERROR.exec(opening)?.groups ?? {}
    const isOfOther = /那算了(?!.*换)/u.test(text) || (!takesBackWhatWasSaid(said) && tellsOfDailyLife(said))
    const isFirst = !hasOrdered.has(nickname) && isOfOther
    const isOfTalk = (isFirst || hasOrdered.get(nickname) === false) && takesBackWhatWasSaid(opening)
    const isPriced = segment.evidence.some(isAmount)
    hasOrdered.set(nickname, order !== undefined || (!isPriced && hasOrdered.get(nickname) === true))
    const remarks = isOfTalk ? turningRemarks.filter(({ start }) => start >= opening.length) : turningRemarks
    const isNew = (remark: TurningRemark, place: number): boolean => {
      const { start } = lineAround(text, remark)
      return (
        (remarks[place - 1]?.start ?? -1) < start ||
        remark.named !== undefined ||
        !OF_ONE.test(text.slice(start, remark.end))
      )
    }
    return remarks.filter(isNew).reduce((left, remark) => withOrdersHeld(left, remark, message), ofMessage)
  })
}

const SENT_IN_ERROR = matching('u')`
  ^(?<said>[^。！!？?\n]+)[。！!？?\n][^\p{L}\d]*(?:[哦噢啊哎呀呃，]|不好意思)*(?:${TAKES_BACK.source})
`

/** The 先不写 of 第3条还没付钱，先不写 and 刘姐还没付钱，先不写 speaks of no other order. */
const OF_ONE = new RegExp(`^(?:第.[条单行]|${PERSON}(?![说讲]))[^\\d\\n，,都全其剩]*[，,]?[^\\d\\n都全其剩特]*$`, 'u')

/** A remark, and the orders of its message. */
interface RemarkAmongOrders {
  readonly remark: TurningRemark
  readonly said: string
  readonly line: SourceRange
  readonly message: SemanticMessageSegment
  readonly outcomes: readonly SemanticClauseOutcome[]
  readonly onLine: readonly SemanticClauseOutcome[]
  readonly placeOf: (outcome: SemanticClauseOutcome) => SourceRange
}

function withOrdersHeld(
  outcomes: readonly SemanticClauseOutcome[],
  remark: TurningRemark,
  message: SemanticMessageSegment,
): readonly SemanticClauseOutcome[] {
  const { text } = message
  const said = text.slice(remark.start, remark.end).trimStart()
  if (remark.leavesOrders || BET_OF_OTHER_DAY.test(said)) return [...outcomes, turnedOutcome(message, remark)]
  const [, total] = SUMS_UP.exec(said) ?? []
  if (total && exactSum(outcomes.flatMap(stakeOf)) === Number(total)) return outcomes
  // 特码不写，共70 below 平特鸡50 is no part of that order.
  const isApart = (remark.named || CANCELS.test(said)) && !/要不要/u.test(said)
  const order = ordersOfOtherTime(remark, message) ?? (isApart ? undefined : orderAround(remark, message))
  const line = lineAround(text, remark)
  const placeOf = (outcome: SemanticClauseOutcome): SourceRange => writtenPlace(outcome, message)
  const onLine = outcomes.filter((outcome) => shares(placeOf(outcome), line))
  const at = { remark, said, line, message, outcomes, onLine, placeOf }
  const meant = ordersMeant(at, order)
  const orders = meant && !remark.named ? withSharedPrice(meant, at) : meant
  if (!orders) return [...outcomes, turnedOutcome(message, remark)]
  // 阿梅不要 below the bets of others may speak of another message, and 阿梅也是 wants one more.
  const told = text.slice(line.start, line.end)
  if (orders.length === 0 && turnsEarlierOrder(told)) return [...outcomes, turnedOutcome(message, line)]
  if (!orders.some(({ projection }) => projection.ok)) return outcomes

  // The 蓝波各5 of 看好红波，蓝波各5 is a part of what is asked. But 红波不要了 behind 红波，蓝波各5 leaves it.
  const asksAround = (place: SourceRange) => (order: SemanticClauseOutcome) =>
    !remark.named && placeOf(order).start < place.start && isWithin(place, placeOf(order))
  const others = outcomes.filter((outcome) => !orders.includes(outcome) && !orders.some(asksAround(placeOf(outcome))))
  const taken = others.map(placeOf)
  const words = placesIn(masked(text, taken), WORD)
  const held = orders.map(placeOf).map((place) => rangeAround([place, ...words.filter((word) => shares(word, place))]))
  // Without other orders, what stands around them is theirs: 11或12各10 above 香港.
  const whole = taken.length > 0 ? rangeAround([order ?? remark, ...held]) : { start: 0, end: text.length }
  const lines = lineAround(text, whole)
  // One question, where no other order stands between.
  const asked = overlaps(whole, taken) ? [remark, ...held] : [overlaps(lines, taken) ? whole : lines]
  return [...others, ...asked.map((range) => turnedOutcome(message, range))]
}

/** The 或者 of 表哥，龙或者虎平特100 speaks of both: no price stands between them. */
const withSharedPrice = (
  orders: readonly SemanticClauseOutcome[],
  { outcomes, message: { text, evidence }, placeOf }: RemarkAmongOrders,
): readonly SemanticClauseOutcome[] => {
  const prices = evidence.filter(isAmount)
  const isPricedWith = (order: SemanticClauseOutcome) => (other: SemanticClauseOutcome) => {
    const both = rangeAround([placeOf(order), placeOf(other)])
    return !overlaps(both, prices) && !text.slice(both.start, both.end).includes('\n')
  }
  return outcomes.filter((order) => orders.includes(order) || orders.some(isPricedWith(order)))
}

const turnsEarlierOrder = oncePerText((line) => CANCELS.test(line) || line.search(EARLIER_ORDER) >= 0)

/** The orders that a remark speaks of, unless nobody plays here what it names: 34不买, 上午报的那个二中二取消 below 特肖虎60. */
function ordersMeant(
  at: RemarkAmongOrders,
  order: SourceRange | undefined,
): readonly SemanticClauseOutcome[] | undefined {
  const { remark, said, message, outcomes, onLine } = at
  const ofPerson = ordersOfPerson(at)
  const named = ordersSaid(at, order, ofPerson)
  if (remark.kept && named.length === 0) return []
  const isOfOther = remark.named && (CANCELS.test(said) || !CHANGES_ORDER.test(said)) && !SPEAKS_OF_ALL.test(said)
  if (named.length === 0 && !ofPerson && isOfOther) {
    const rows = outcomes.filter((row) => remark.named?.some(({ raw }) => raw === numberOf(row, message)))
    // 17不要了 below 03 15各20: he may mean one of these.
    const kind = MAY_BE_SLIP.test(said) ? remark.named?.[0]?.kind : undefined
    const above = message.evidence.filter((bet) => bet.kind === kind && bet.end <= remark.start)
    const alike = outcomes.filter((order) => overlaps(at.placeOf(order), above))
    return [rows, alike].find(({ length }) => length > 0)
  }

  // 绿波单各5 above 虎各号10，除了05: only what stands on its line is played without the 05.
  const without = said.startsWith('除') ? named.filter((bet) => onLine.includes(bet)) : []
  // 第三条的10改20, where each row has that price
  const isCounted = named.length > 1 && /^第.[条单行]/u.test(said)
  const meant = [without, isCounted ? [] : named].find(({ length }) => length > 0) ?? ofPerson ?? ordersBeside(at)
  // 龙50不要了 below 平特龙50 tells the whole bet again.
  const isSaidAgain = (other: SemanticClauseOutcome) => meant.some((bet) => isSameBet(other, bet))
  return CANCELS.test(said) && meant !== ofPerson ? outcomes.filter(isSaidAgain) : meant
}

const MAY_BE_SLIP = new RegExp(`^(?:[0-4]?\\d号?|[${ZODIAC_TEXT}])[那个]*(?:不要|取消|[撤退删])[了掉]*$`, 'u')

/** What it stands in, leaves out or names. */
function ordersSaid(
  { remark: { kept, named }, said, line, message: { text }, outcomes, onLine, placeOf }: RemarkAmongOrders,
  order: SourceRange | undefined,
  ofPerson: readonly SemanticClauseOutcome[] | undefined,
): readonly SemanticClauseOutcome[] {
  if (order) return outcomes.filter((outcome) => shares(placeOf(outcome), order))
  if (kept) {
    // 平特鸡50 above 05 17各10，只要05
    const left = outcomes.filter((outcome) => !playsOnly(outcome, kept))
    const leftOnLine = left.filter((outcome) => onLine.includes(outcome))
    return leftOnLine.length > 0 ? leftOnLine : left
  }
  if (NAMED_LIKE_SIGN.test(said) && ofPerson) return ofPerson
  const wordingOf = (outcome: SemanticClauseOutcome) => text.slice(placeOf(outcome).start, placeOf(outcome).end)
  const orders = writtenSo(ordersNamed(outcomes, named), named, wordingOf)
  // 猪改80 between 平特猪100 and 三连肖鼠猪狗50. But 香港改新澳 may rule what stands below, too.
  const above = orders.filter((outcome) => placeOf(outcome).start < line.end)
  return above.length > 0 && !/[都全港澳]/u.test(said) ? above : orders
}

/** 2不要了 below 1、平特鸡100 and 2、平特狗100 */
const numberOf = oncePer((order: SemanticClauseOutcome, message: SemanticMessageSegment): string | undefined => {
  const row = message.text.slice(lineAround(message.text, writtenPlace(order, message)).start)
  return /^[(（]?(\d+)[.、)）]/u.exec(row)?.[1]
})

/** 福叔 明天平特猪100: nothing but the bet of another day */
const BET_OF_OTHER_DAY = new RegExp(`^(?:${PERSON} ?)?${OTHER_DAY}.*[特中连肖各].*\\d`, 'u')
/** 全部500元, 就20 and 凑100 below orders that come to it. But below others it may be a new stake. */
const SUMS_UP = /^(?:全部|就|凑[够成足]?)(\d+)/u

/** 要是开了香港就不要了, 超过9点就别写了 and 平特吗 speak of all beside them. */
const SPEAKS_OF_ALL = /[了满点半]\p{L}{0,3}就[都全]?[不别莫]|^(?:平特|特[肖码]|[二三四五][中连].)的?[吗呢么]$/u

/** 减20, 加到20, 香港改老澳, 是香港不是新澳, 香港明天, 香港老澳你定: whatever it names, an order beside it is meant. */
const CHANGES_ORDER = new RegExp(
  `${EXCEPTS.source}|[改换变错]|^(?:不?是|加到|${DRAW_SAID}(?:${OTHER_DAY}|${DRAW_SAID}))`,
  'u',
)

/** 狗羊写成狗鸡 speaks of 二连肖狗羊, not of 平特狗, unless there is a 平特羊, too. */
function ordersNamed(outcomes: readonly SemanticClauseOutcome[], named: readonly SemanticEvidence[] = []) {
  const isPlayed = (bets: readonly SemanticEvidence[]): boolean => outcomes.some((outcome) => holds(outcome, bets))
  const selections = named.filter(isSelectionToken)
  // 平特鸡不要了 below 鸡100
  const bets = isPlayed(named) || !selections.every((bet) => isPlayed([bet])) ? named : selections
  const first = outcomes.filter((outcome) => holds(outcome, bets))
  // 平特鸡和34不要了 speaks of two orders.
  const others = selections.filter((bet) => first.length > 0 && !first.some((outcome) => holds(outcome, [bet])))
  const holding = outcomes.filter((outcome) => first.includes(outcome) || others.some((bet) => holds(outcome, [bet])))
  const [parts, wholes] = [false, true].map((isWhole) =>
    holding.filter((outcome) => bets.every((bet) => bet.kind !== '号码' && holds(outcome, [bet])) === isWhole),
  )
  const isGroup = wholes?.length && bets.some((bet) => !parts?.some((outcome) => holds(outcome, [bet])))
  if (isGroup) return wholes
  // 100改50
  const isPrice = ({ amount }: { readonly amount: number }) => named.some((bet) => amount === Number(bet.normalized))
  const isPriced = (order: SemanticClauseOutcome) => itemsOf(order).some(isPrice)
  const isTouched = (order: SemanticClauseOutcome) =>
    selections.length === named.length && itemsOf(order).some((played) => sharesNumbers(played, selections))
  return [holding, outcomes.filter(isPriced)].find(({ length }) => length > 0) ?? outcomes.filter(isTouched)
}

/** 龙不要了 below 03 15 27 39各20 and 平特龙50, 单数不要 below 05 17各10 and 单数各2: whoever wrote the numbers of the 龙 did not name it. */
function writtenSo(
  orders: readonly SemanticClauseOutcome[],
  named: readonly SemanticEvidence[] = [],
  wordingOf: (order: SemanticClauseOutcome) => string,
): readonly SemanticClauseOutcome[] {
  const signs = named.filter(({ kind }) => kind === '生肖' || kind === '属性')
  const written = orders.filter((order) => signs.some(({ raw }) => wordingOf(order).includes(raw.charAt(0))))
  return written.length > 0 ? orders.filter((order) => written.includes(order) || !holds(order, signs)) : orders
}

/** What is played in it, if it can be booked. */
const itemsOf = ({ projection }: SemanticClauseOutcome) => (projection.ok ? projection.structure.businessItems : [])

/** 平特鸡100，05各10，鸡不要了 */
const holds = (order: SemanticClauseOutcome, bets: readonly SemanticEvidence[]): boolean =>
  bets.length > 0 &&
  itemsOf(order).some(({ gameplay, selections }) => isNamed(namesOfBet(order.region, gameplay, selections), bets))

const isSameBet = (order: SemanticClauseOutcome, other: SemanticClauseOutcome): boolean =>
  order === other || (betOf(order) !== '' && betOf(order) === betOf(other))

const betOf = (order: SemanticClauseOutcome): string =>
  itemsOf(order)
    .map(({ gameplay, selections, amount }) => [order.region, gameplay, ...selections, amount].join(' '))
    .join()

const playsOnly = (order: SemanticClauseOutcome, bets: readonly SemanticEvidence[]): boolean =>
  order.projection.ok &&
  itemsOf(order).every(({ gameplay, selections }) =>
    selections.every((selection) => isNamed(namesOfBet(order.region, gameplay, [selection]), bets)),
  )

/** 小李的不要了, 老王还没给钱，先别写, and 老李 平特鸡50，先不写 below 老张 05各10. But 老王说都不要了 and 只写老王的 speak of all. */
function ordersOfPerson({ remark, line, message: { text }, outcomes, onLine, placeOf }: RemarkAmongOrders) {
  const said = text.slice(line.start, remark.end)
  const phrase = said.slice(Math.max(...Array.from('，,。！!', (pause) => said.lastIndexOf(pause))) + 1)
  if (/[都全其剩]|别的/u.test(phrase) || keepsSome(text.slice(line.start, line.end))) return undefined
  const startOf = (order: SemanticClauseOutcome): number => placeOf(order).start
  const owners = new Set(ownersOf(outcomes, text, startOf))
  const isOwned = !owners.has('')
  if (onLine.length > 0 && isOwned && owners.size > 1 && !MAY_ASK_ABOUT_ALL.test(phrase))
    return playedBy(phrase, onLine, text, startOf) ?? onLine
  const above = outcomes.filter((order) => startOf(order) < line.start)
  const played = playedBy(phrase, above, text, startOf) ?? playedBy(said, above, text, startOf)
  // 阿梅还没想好 below the bets of others
  const isOfNone = isOwned && onLine.length === 0 && namesSomebody(text.slice(line.start, line.end))
  return played ?? (isOfNone ? [] : undefined)
}

const namesSomebody = oncePerText((line) => NAMES_SOMEBODY.test(line))
const keepsSome = oncePerText((line) => /[只留]|就[写要打]|的写[，,]/u.test(line))

/** 老李 平特鸡50，对吗 */
const MAY_ASK_ABOUT_ALL = /[吗么吧嘛没?？]$|不(?<=(\p{L})不)\1|[明昨]/u

/** Only beside an order: 05各10，明天转你 tells no bet of tomorrow. */
const ordersOfOtherTime = (remark: SourceRange, { text, evidence }: SemanticMessageSegment): SourceRange | undefined =>
  ruledByTime(text).find(
    ({ phrase }) => shares(remark, phrase) && evidence.some((token) => isAmount(token) && shares(token, phrase)),
  )

/** In 05各10，平特羊、狗或者猪50 the 或者 speaks only of the order that it parts. But 改成狗 and 兔就50吧 change another one. */
const orderAround = (remark: SourceRange, message: SemanticMessageSegment): SourceRange | undefined =>
  /[错对改换替就只少分涨降减提第]|(?<!还)是|^多$|[下后]面$/u.test(message.text.slice(remark.start, remark.end)) ||
  RAISES_ALL.test(message.text.slice(lineAround(message.text, remark).start, remark.end))
    ? undefined
    : ordersIn(message).find(
        ({ start, end }) =>
          /[\p{L}\d]/u.test(message.analysisText.slice(remark.end, end)) &&
          !isLead(message.analysisText.slice(start, remark.start)),
      )

/** 平特鸡加到200 raises the 鸡, but 每个加到200 on a line of its own what stands above. */
const RAISES_ALL = /^(?:以上|全部?|统一|都|[各每]个?){0,2}[加升].{0,2}到/u

const ordersIn = oncePer(separateOrders)

/** 平特鸡100先不写 speaks of the orders on its line. Behind the last order, or on a line of its own, it speaks of all. */
function ordersBeside(among: RemarkAmongOrders): readonly SemanticClauseOutcome[] {
  const { remark, outcomes, placeOf } = among
  const above = outcomes.filter((outcome) => placeOf(outcome).start < remark.start)
  const isLast = !outcomes.some((outcome) => outcome.projection.ok && placeOf(outcome).start > remark.start)
  for (const ordersMeantBy of ORDERS_BESIDE) {
    const orders = ordersMeantBy({ ...among, above, isLast })
    if (orders) return orders
  }
  return among.onLine
}

interface RemarkBesideOrders extends RemarkAmongOrders {
  readonly above: readonly SemanticClauseOutcome[]
  /** No order stands behind it. */
  readonly isLast: boolean
}

/** The first that can tell decides. */
const ORDERS_BESIDE: readonly ((at: RemarkBesideOrders) => readonly SemanticClauseOutcome[] | undefined)[] = [
  // 先别写 on a line between orders
  ({ said, outcomes, onLine, isLast }) =>
    onLine.length === 0 && !isLast && !speaksOfAbove(said) ? outcomes : undefined,
  // 前面两个香港，后面两个老澳 and 上面香港，下面老澳 speak of them all.
  ({ remark, line, message: { text }, outcomes }) =>
    /^(?:前.*后|[^\d\s，,]{0,30}[港澳]\D{1,9}[港澳])/u.test(text.slice(remark.start, line.end)) ? outcomes : undefined,
  ordersCounted,
  // 平特蛇20，都不要了 between other lines. But 他们都打33 08各20 speaks of its own bet.
  ({ remark, said, message: { text }, outcomes, onLine, above, isLast }) => {
    const isForNext = /^[^上前不]*都.{0,2}$/u.test(said) && /^[\p{L}\d]/u.test(text.slice(remark.end))
    const isOfAbove = onLine.length === 0 || (!isLast && !isForNext && /都|全部/u.test(said))
    return isOfAbove ? (above.length > 0 ? above : outcomes) : undefined
  },
  behindOrder,
  // 打错了 平特狗100 below 平特鸡100
  ({ remark, line, message, outcomes, placeOf }) => {
    const opening = message.text.slice(line.start, remark.end + 1)
    const correctsAbove = opensCorrection(opening) || takesBackWhatWasSaid(opening) || CORRECTS_ABOVE.test(opening)
    return correctsAbove ? outcomes.filter((outcome) => placeOf(outcome).start < line.end) : undefined
  },
  // 先别下单 above 05 17各10 holds no order of its own, although its 别 was read.
  ({ line, message: { text }, outcomes, onLine, placeOf }) => {
    const isCommand = onLine.every((outcome) =>
      /^\p{L}$/u.test(text.slice(placeOf(outcome).start, placeOf(outcome).end)),
    )
    return isCommand && !/\d/u.test(text.slice(line.start, line.end)) ? outcomes : undefined
  },
]

/** Between orders, 后面那个 may be the next one, and so may the second one of 第二个打香港. */
const speaksOfAbove = (said: string): boolean =>
  /^(?!.*[港澳]).*(?:[两二三四五六七八九][个条单注组行]都|以上|上面|最后|第)/u.test(said) ||
  (CANCELS.test(said) && !/[先别下后]|不[写玩]/u.test(said))

/** 05 17各10，先不写 is for all above it, but 05 17各10，不对，各20 for its line. */
function behindOrder({ remark, line, message: { text }, outcomes, onLine, above, isLast }: RemarkBesideOrders) {
  if (!isLast && !onLine.some((outcome) => above.includes(outcome))) return undefined
  const isForLine =
    !isLast ||
    givesNewStake(remark, text, line) ||
    correctsLine(text.slice(line.start, line.end)) ||
    MARKS_LINE.test(text.slice(remark.start - 1, remark.end))
  return isForLine ? onLine : outcomes
}

/** 05 17各10，不对，各20 and 05 17各10，不对，05 18 below 平特鸡50. But 平特狗50，不对，各20 is for both. */
function givesNewStake({ start, end }: SourceRange, text: string, line: SourceRange): boolean {
  const [, each, list = ''] =
    /^[\s，,]*([各每]?)\d+((?:[\s.，,、]\d+)*)[元块米]?$/u.exec(text.slice(end, line.end)) ?? []
  const [above, before] = [text.slice(0, line.start), text.slice(line.start, start)]
  const isForLine = each === '' || (each !== undefined && before.includes(each) && !above.includes(each))
  return isForLine && TAKES_BACK.test(text.slice(start, end)) && (list ? /\d[\s.，,、]+\d/u : /\d/u).test(before)
}

/** 第二组 is the second order, where each has its line. But 第二个 may be a number, unless each bet up to it is one, and 只要第二组 and 先写第二组 keep it. */
function ordersCounted({ remark, said, above, message: { text }, placeOf }: RemarkBesideOrders) {
  if (!COUNTED.test(said) || /[外起始留剩只就除照]|先(?:[写收记录]|$)|第.*第/u.test(said)) return undefined
  // 香港： above them and 合计160 below are no 条, but each is a 行.
  const listed = lineAround(text, rangeAround(mapped(above, placeOf)))
  const lines = said.includes('行')
    ? text.slice(0, remark.start).match(/\S.*/gu)
    : text.slice(listed.start, listed.end).match(/第.个/u.test(said) ? /[^\n，,]*\d/gu : /^.*\d/gmu)
  const counted = countedAmong(said, above)
  const upTo = above.slice(0, above.findIndex((order) => counted.includes(order)) + 1).flatMap(itemsOf)
  const isListed = above.length === lines?.length && above.every((order) => itemsOf(order).length === 1)
  const mayBeNumber = /第.个/u.test(said) && !(CANCELS.test(said) && upTo.every(({ selections }) => !selections[1]))
  const isClear = isListed ? !mayBeNumber && !/前面?[的那这]/u.test(said) : /后(?!.*行)/u.test(said)
  return isClear && counted.length > 0 ? counted : undefined
}

/** 46各10（作废）, 17-20×, 平特蛇100作废, 平特蛇100明天的, 平特蛇100对吗, 平特蛇500起, 05 17各10，这行先别写. But 平特蛇100，不要了 may mean all. */
const MARKS_LINE = matching('u')`
  [×xX叉${REFUSING_PICTURES}]$|^.${THIS_ONE.source}|^[\d元块米](?!.*(?:[都全算]|[上前]面)).*(?:[起多几]$|${CANCELS.source}|${OTHER_DAY}|对[吗吧])
`

/** 平特鸡30，写错了，是狗, 打算买平特鸡50，等发工资再说, 平特鸡30，来不及就算了 */
const CORRECTS_LINE =
  /(?:不(?:[及了到上]|收)|[晚满])了?就?算了(?<=\d.*)|^(?!.*[都全别取撤])[^\d\s，,]{0,4}(?:打算|计划|考虑|想)再?买|\d[元块]?[，, ]{1,2}\p{L}?(?:错了?|不对)[，, ]{0,2}(?:应该?)?是[^都全各我]/u

const correctsLine = oncePerText((line) => CORRECTS_LINE.test(line))

const WORD = /[^\s，,。；;]+/gu

/** 打错了 平特狗100 and 不要，平特狗100 below 平特鸡100. But 不要平特狗100 and 来得及就写平特狗100 speak of themselves. */
const CORRECTS_ABOVE =
  /^(?!.*(?:得及|[还能]收|可以)[^改换]*$)\D*(?:[错改换是就只少刚]|[先只就]?[写买打]\d|[上前](?:面|一?[个单注条组]))|^\s*(?:或|要么|不要?了?[\s，,。])/u

/** Where an order stands in its message, without what talk has left around it: the 先 of 先等一下 above 平特鸡50. */
const writtenPlace = oncePer(
  ({ sourceRange }: SemanticClauseOutcome, { sourceOffset, analysisText }: SemanticMessageSegment): SourceRange => {
    const start = sourceRange.start - sourceOffset
    const written = analysisText.slice(start, sourceRange.end - sourceOffset)
    const [opening = '', ...lines] = written.split(/(?<=\n)/u)
    const order = (lines.length > 0 && isLead(opening) ? lines.join('') : written).trimStart()
    return { start: start + written.length - order.length, end: start + written.trimEnd().length }
  },
)

/** The whole line, without the blanks around it. */
function lineAround(text: string, { start, end }: SourceRange): SourceRange {
  const above = text.slice(0, start)
  const before = above.slice(Math.max(above.lastIndexOf('\r'), above.lastIndexOf('\n')) + 1).trimStart()
  const behind = /^[^\r\n]*/u.exec(text.slice(end))?.[0].trimEnd() ?? ''
  return { start: start - before.length, end: end + behind.length }
}
