import { isSelectionToken } from '../../evidence/evidence-token'
import { DECLARED_TOTAL_HEAD, semanticAmountValue } from '../../evidence/lexicon/written-amounts'
import { scanOrderEvidence } from '../../evidence/scan-order-evidence'
import { refusesOrder } from '../../intake/remarks-on-orders'
import { countWhile, grouped, mapped, onlyValue } from '../../language/lists'
import { anyOf, masked } from '../../language/source-text'
import { isChat } from '../../language/talk'
import { HAN_NUMERALS } from '../../numbers/han-numerals'
import { longestFirst } from '../../numbers/surface-order'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { includesBet } from '../messages/remarks-on-bets'
import type { ClassifiedMessage, SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { ownershipReviewItem } from './session-adapter'

/** What somebody else answers to an order: its cost asks nothing, and 龙满了 holds it. */
export const withAnswersHeard = (session: SemanticRecognitionSession): SemanticRecognitionSession =>
  withRefusedOrders(withoutRepeatedSums(session))

function withRefusedOrders(session: SemanticRecognitionSession): SemanticRecognitionSession {
  const { classified, orders, sourceText } = session
  const refusals = classified.filter(
    ({ reviewDetailReasonCodes: reasons, text }) => reasons?.includes('remark-on-order') && refusesOrder(text, orders),
  )
  const refused = new Set(refusals.flatMap((refusal) => ordersRefused(refusal, orders)))
  if (refused.size === 0) return session
  const questions = [...refused].flatMap((order) => {
    const ownershipReview = { reason: 'remark-on-order', headerRange: placeOf(order) } as const
    const asked = { ...order, envelopeId: order.groupId ?? '', sourceRange: placeOf(order), ownershipReview }
    return ownershipReviewItem(asked, sourceText, () => order.sourceLine) ?? []
  })
  return {
    ...session,
    orders: orders.filter((order) => !refused.has(order)),
    classified: [...classified, ...questions],
  }
}

/** Of each bet that the answer names, the last order before it, and where it names a sender, his. */
function ordersRefused(answer: ClassifiedMessage, orders: readonly SemanticOrder[]): readonly SemanticOrder[] {
  const { text, nickname } = answer
  const before = orders.filter((order) => order.nickname !== nickname && placeOf(order).end <= placeOf(answer).start)
  const ofNamed = before.filter((order) => text.includes(order.nickname))
  return scanOrderEvidence(text)
    .filter(isSelectionToken)
    .flatMap(
      (bet) => (ofNamed.length > 0 ? ofNamed : before).findLast(({ selections }) => includesBet(selections, bet)) ?? [],
    )
}

/**
 * 60元，已记, 两个号60, 龙仔 180 and 40+55+75=170 below orders that cost so much ask nothing: nobody plays what is to be paid. But 平特鸭60 is a
 * bet that nobody can read, whatever the orders cost.
 */
function withoutRepeatedSums(session: SemanticRecognitionSession): SemanticRecognitionSession {
  const { orders, classified } = session
  if (orders.length === 0 || !classified.some(isQuestion)) return session
  const tellsCosts = questionsAboutCosts(session)
  return { ...session, classified: classified.filter((item) => !isQuestion(item) || !tellsCosts(item)) }
}

const isQuestion = ({ reviewStatus }: ClassifiedMessage): boolean => reviewStatus !== undefined

function questionsAboutCosts({ sourceText, orders, semanticMessageHeadings: messages }: SemanticRecognitionSession) {
  const besideOrders = masked(sourceText, mapped(orders, placeOf), '\n')
  const costs = costsOf(orders)
  const payers = new Set(orders.map(({ nickname }) => nickname))
  // 快递小涛 is called 小涛, and 阿斌 斌 or 斌哥.
  const called = [...payers].flatMap((payer) => [payer, payer.slice(-2), payer.replace(FORM_OF_ADDRESS, '')])
  const name = `(?<name>${anyOf(longestFirst(called.filter((word) => /^\P{N}/u.test(word))))})[哥姐叔婶]?`
  const told = new RegExp(`${name}|${BESIDE_SUM}|(?<sum>${SUM})|(?<talk>${TALK})`, 'giuy')

  return (question: ClassifiedMessage): boolean => {
    const { start, end } = question.businessSourceRange ?? placeOf(question)
    const place = countWhile(messages, ({ sourceRange }) => sourceRange.start <= start)
    const lineStart = Math.max(
      besideOrders.lastIndexOf('\n', start - 1) + 1,
      messages[place - 1]?.sourceRange.start ?? 0,
    )
    const [behind = ''] = LINE_BEHIND.exec(besideOrders.slice(end)) ?? []
    const line = besideOrders.slice(lineStart, end) + behind
    if (line.length > LONGEST_LINE) return false
    const pieces = [...line.matchAll(told)]
    let named: string | undefined
    const sums = pieces.flatMap(({ groups: { name, sum } = {} }) => {
      const cost = { name: name ?? named, sum: semanticAmountValue(sum ?? '') }
      named = sum ? undefined : cost.name
      return sum ? cost : []
    })
    const [parts, total] = [sums.slice(0, -1), sums.at(-1)]
    // 10 20 may be played, and so may 20, whose stake may follow. But whoever plays nothing in the whole text tells a sum.
    const isPayer = payers.has(question.nickname) || messages[place]?.nickname === question.nickname
    const tellsSum = MORE_THAN_NUMBERS.test(line) || (parts.length === 0 && !isPayer)
    if (!total || !tellsSum || pieces.map(([piece]) => piece).join('') !== line) return false
    if (pieces.some(({ groups: { talk } = {} }) => talk && !isChat(talk))) return false

    const isCost = ({ name, sum }: (typeof sums)[number]): boolean =>
      costs.some(({ payer, comeTo }) => (name === undefined || payer?.endsWith(name)) && comeTo(sum, start))
    // 45 46 47 收，30
    const repeated = new Set(
      isPayer || !RECEIPT.test(line) ? [] : orders.flatMap(({ selections }) => selections.map(Number)),
    )
    const sumOfParts = parts.reduce((sum, part) => sum + part.sum, 0)
    // 40+20 where both cost 60
    if (/[+＋]\D*\d+\D*$/u.test(line) && isCost({ name: undefined, sum: sumOfParts + total.sum })) return true
    const isSum = /[\p{L}+＋]/u.test(line) && sumOfParts === total.sum
    return isCost(total) && (isSum || parts.every((part) => repeated.has(part.sum) || isCost(part)))
  }
}

const placeOf = ({ sourceStart: start = 0, sourceEnd: end = start }: SemanticOrder | ClassifiedMessage) => ({
  start,
  end,
})

/** What all orders cost, those of each draw, of each sender, and of each sender for each draw. */
function costsOf(orders: readonly SemanticOrder[]) {
  const keys: readonly ((order: SemanticOrder) => string)[] = [
    () => '',
    ({ region }) => region,
    ({ nickname }) => nickname,
    ({ nickname, region }) => `${nickname}\0${region}`,
  ]
  const lists = keys.flatMap((keyOf) => [...grouped(orders, keyOf).values()])
  return lists.map((list) => ({ payer: onlyValue(list, ({ nickname }) => nickname), comeTo: lastCosts(list) }))
}

/** Whether the last of these orders before a place come to a sum. */
function lastCosts(orders: readonly SemanticOrder[]): (sum: number, place: number) => boolean {
  let cents = 0
  const running = [cents, ...orders.map(({ totalAmount }) => (cents += inCents(totalAmount ?? 0)))]
  const known = new Set(running)
  return (sum, place) =>
    known.has((running[countWhile(orders, (order) => placeOf(order).start < place)] ?? 0) - inCents(sum))
}

const inCents = (amount: number): number => Math.round(amount * 100)

/** Each question in a line reads it whole. */
const LONGEST_LINE = 500
/** In 30，保重 talk may follow. */
const LINE_BEHIND = /^[^\n，,。！!]*(?![^\n，,。！!])(?=[^\n\d]*(?:\n|$))|^[^\n]*/u
const FORM_OF_ADDRESS = new RegExp(`^[阿老小](?=[^${ZODIAC_TEXT}])`, 'u')
const SUM = `(?:\\d+(?:\\.\\d+)?|[${HAN_NUMERALS}]{2,})`
/** 一共18块 小赌怡情 */
const TALK = `[^\\P{L}${ZODIAC_TEXT}${HAN_NUMERALS}]{3,12}(?!\\p{L}|\\s*\\d)`
const MORE_THAN_NUMBERS = /[\p{L}+＋]|[5-9]\d|\d{3}/u
const RECEIPT = /[收写记录入点]/u
const BESIDE_SUM = [
  '「[^」]{1,300}」[\\s-]{9,}', // quoted above the answer
  '[\\s\\p{P}\\p{S}元块米文蚊的]|回复',
  '[第红蓝绿]?波?[\\d一二两三四五六七八九十]{1,3}(?:个号?码?|[组注单笔份位])',
  `[已都]?${RECEIPT.source}(?:到|[好上]?了?)|好的?|(?:对|没错)吧?|请?查收|等?我?算(?:一下)?|加(?=\\d+[，,]共)|ok|核对(?:一下)?`,
  '[新老]澳门?|香?港|两边|各|今[晚天]',
  DECLARED_TOTAL_HEAD,
].join('|')
