/*
 * Takes out of a session the orders read from messages that only announce something: limits, odds,
 * winnings, accounts or a tally of what others have staked. Messages are marked first by their
 * wording and then by their sums, where each one is weighed against the orders above it. Whoever
 * also orders outside the marked messages keeps everything. If nobody does, the orders taken out
 * come back as questions, so that nothing vanishes unseen.
 */
import { grouped } from '../../language/lists'
import { matching } from '../../language/source-text'
import { PLAY_NAME } from '../../language/written-plays'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import type { SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { createSemanticSourceLineResolver } from '../source-positions'
import { LONGEST_LINE, messageIndexAt, placeOf } from './places'
import { ownershipReviewItem } from './session-adapter'

/**
 * 限号：05 17每个最多50, 赔率 特码47 平特2 and 恭喜陈姐平特鸡50中奖: what the bookkeeper lets the others know is played by nobody. Where there
 * are no others, it is asked about.
 */
export function withoutNotices(session: SemanticRecognitionSession): SemanticRecognitionSession {
  const { orders, orderGroups, semanticMessageHeadings: messages, classified, sourceText } = session
  const notices = new Set(
    messages.flatMap(({ sourceRange: { start, end } }, place) =>
      end - start <= LONGEST_LINE && isNoticed(sourceText.slice(start, end)) ? place : [],
    ),
  )
  // Found among orderGroups but looked up among places counted in the headings, so both lists must
  // run in parallel.
  const placeIn = ({ sourceStart }: { readonly sourceStart?: number }): number =>
    messageIndexAt(orderGroups, sourceStart)
  // Filled only after each message has been weighed, so that no tally is compared with its own
  // orders.
  const above: SemanticOrder[] = []
  for (const [place, told] of grouped(orders, placeIn)) {
    const { start = 0, end = start } = messages[place]?.sourceRange ?? {}
    const total = end - start <= LONGEST_LINE && TOTAL.exec(sourceText.slice(start, end))?.[1]
    if (total && tellsStakes(told, above, Number(total))) notices.add(place)
    above.push(...told)
  }
  if (notices.size === 0) return session

  // One order outside the notices makes its sender a player, and then isNotice spares what he has
  // in them, too.
  const players = new Set(orders.flatMap((order) => (notices.has(placeIn(order)) ? [] : order.nickname)))
  const isNotice = (item: { readonly sourceStart?: number; readonly nickname: string }): boolean =>
    notices.has(placeIn(item)) && !players.has(item.nickname)
  const left = { ...session, orders: orders.filter((order) => !isNotice(order)) }
  if (players.size > 0)
    return { ...left, classified: classified.filter((item) => !item.reviewStatus || !isNotice(item)) }

  const lineNumber = createSemanticSourceLineResolver(sourceText)
  // Here players is empty, so every order in a notice becomes a question, unless
  // ownershipReviewItem yields none.
  const questions = orders.filter(isNotice).flatMap((order) => {
    const sourceRange = placeOf(order)
    const ownershipReview = { reason: 'remark-on-order', headerRange: sourceRange } as const
    return (
      ownershipReviewItem(
        { ...order, envelopeId: order.groupId ?? '', sourceRange, ownershipReview },
        sourceText,
        lineNumber,
      ) ?? []
    )
  })
  return { ...left, classified: [...classified, ...questions] }
}

/** 05=30，17=10，共40 below the 05 17各10 of one and the 05各20 of another: what is staked on each number by all. */
function tellsStakes(told: readonly SemanticOrder[], above: readonly SemanticOrder[], total: number): boolean {
  const others = above.filter(({ nickname }) => nickname !== told[0]?.nickname)
  const sumOf = (sums: readonly (number | null)[]): number => sums.reduce<number>((all, sum) => all + (sum ?? 0), 0)
  const staked = (bet: string): number =>
    sumOf(others.map(({ selections, amountPerSelection }) => (selections.includes(bet) ? amountPerSelection : 0)))
  // In the example 05 has 10 + 20 = 30, 17 has 10, and the orders cost 20 + 20 = 40. A single
  // order above is not enough: whoever repeats it may be playing the same.
  return (
    others.length > 1 &&
    sumOf(others.map(({ totalAmount }) => totalAmount)) === total &&
    told.every(({ selections, amountPerSelection }) => selections.every((bet) => staked(bet) === amountPerSelection))
  )
}
const TOTAL = /[共总计]\D{0,3}(\d+)[元块]?\s*$/u

const isNoticed = (said: string): boolean =>
  NOTICE.test(said) || (ACCOUNT.test(said) && addsUp(said.match(/\d+/gu)?.map(Number) ?? []))

/** 特码：20 平特：50 总：70, 下注350，中0，欠350 */
const addsUp = ([first = 0, second = 0, ...others]: readonly number[]): boolean => {
  // 20, 50, 70 passes as 20 + 50, and 350, 0, 350 as 350 - 0. With fewer than three numbers last
  // is undefined and nothing adds up.
  const last = others.pop()
  return last === first - second || last === others.reduce((all, sum) => all + sum, first + second)
}
const ACCOUNT = new RegExp(
  `^\\s*(?:(?:[下投]注|中奖?|[本上]期|[总共还]?欠|[总合]计?|应[收付]|[输赢]|余额?|返水|${PLAY_NAME})[:：]?\\s?\\d{1,7}[元块]?[\\s，,；;]*){3,24}$`,
  'u',
)

const BETS = `(?:[\\d\\s.、号${ZODIAC_TEXT}]|${PLAY_NAME}){1,48}`
const ODDS = `(?:${PLAY_NAME}|其[他它余])的?[${ZODIAC_TEXT}]?\\s?赔?[\\s:：]?(?:1[:：])?\\d{1,5}(?:\\.\\d+)?倍?[\\s，,、；;]*`
const EARLIER = '(?:上[期次]|昨[晚天])'
/**
 * It must match the message from end to end. Odds without 赔率 in front need another sign, such as 赔
 * before a digit, 倍 or 1:47, since a play with a bare number may be a stake. 恭喜发财 is a greeting
 * and tells of no win.
 */
const NOTICE = matching('u')`
  ^\s*(?:
    (?:今[晚天日]的?)?(?:
      (?:限[号额]|剩余?额度?|额度)[^\n]*\d[^\n]*
      |限${BETS}(?:[各每]个?\d+[元块]?)?
      |${BETS}(?:[各每]个?号?)?(?:最[多高]|封顶|上?限)\s?\d+[元块]?(?:封顶)?
      |${BETS}(?:已经?|都)?满了?
    )
    |(?:今[晚天]的?)?赔率[表是为]?[\s:：]*(?:${ODDS}){1,24}|(?=[^\n]*赔\d)(?:${ODDS}){1,24}
    |(?=[^\n]*(?:倍|1[:：]\d|平特[${ZODIAC_TEXT}]?[12]\.\d))(?:${ODDS}){2,24}
    |恭喜(?!发财)[^\n，,]*\d[元块]?中奖?了?[！!]*
    |${EARLIER}中奖[^\n]*
    |${EARLIER}[^\n，,没差今]*\d[元块]?中奖?了?
    |[^\n，,]*\d[元块]?\s中了?\d{2,6}[元块]?
  )\s*$
`
