import { semanticAmountValue } from '../../evidence/lexicon/written-amounts'
import { KEEPS_BOOKS } from '../../intake/keepers-and-players'
import { TITLES } from '../../language/leads'
import { countWhile, grouped, mapped } from '../../language/lists'
import { masked, matching, type PastedRange } from '../../language/source-text'
import { leavesOrderOpen } from '../../language/talk'
import { DECLARED_TOTAL_HEAD, SUMMED_UP } from '../../language/total-words'
import { HAN_NUMERALS } from '../../numbers/han-numerals'
import { HOLDS_ZODIAC, ZODIAC_TEXT } from '../../numbers/zodiac-table'
import type { ClassifiedMessage, SemanticOrder, SemanticRecognitionSession } from '../session-records'
import { LONGEST_LINE, placeOf } from '../source-positions'
import { sendersOf } from './heard-messages'

/**
 * 60元，已记, 三嫂180 老黄100 and 40+55+75=170 below orders that cost so much ask nothing and book nothing: nobody plays what is to be
 * paid. But 平特鸭60 is a bet that nobody can read, whatever the orders cost.
 */
export function withoutCostsTold(session: SemanticRecognitionSession): SemanticRecognitionSession {
  const { orders, classified, sourceText } = session
  // 老马110 looks like a bet on the 马, and 30，55 like one on the 30. But whoever plays anything else plays that, too.
  const looksLikeSum = (order: SemanticOrder) => LOOKS_LIKE_SUM.test(multiplied(order.sourceText))
  const players = sendersOf(orders.filter((order, place) => place === 0 || !looksLikeSum(order)))
  const mayTellCosts = orders.filter(({ nickname }) => !players.includes(nickname))
  const sums = tellingCosts(mayTellCosts, session, players, sourceText)
  const bets = orders.filter((order) => !sums.has(order))

  // 整50 is said of a bet, and 三组，三十 of what was ordered.
  const mayTell = classified.filter(({ reviewStatus, text }) => reviewStatus !== undefined || tellsSeveral(text))
  const besideBets = masked(sourceText, mapped(bets, placeOf), '\n')
  const answered = tellingCosts(mayTell, { ...session, orders: bets }, sendersOf(bets), besideBets)
  return { ...session, orders: bets, classified: classified.filter((item) => !answered.has(item)) }
}

const tellsSeveral = (said: string): boolean =>
  !said.includes('我') && said.split(/[\s，,、]/u).filter((part) => NUMERAL.test(part)).length > 1
const NUMERAL = new RegExp(`[\\d${HAN_NUMERALS}]`, 'u')

/** 老马110, 30，55, 25 20 20 = 65 */
export const LOOKS_LIKE_SUM = /^[^\d各每=特平]{0,9}\d+(?:[^\d各每特平]{1,3}\d+){0,9}\D?$/u

/** 20*2+50=90 and 2码各20，共40 tell 40. */
const multiplied = (said: string): string => said.replace(PRODUCT, (_, count, price) => `${count * price}`)
const PRODUCT = /(?<!\d)([1-9]\d{0,4})(?:\s?[*xX×✖]\s?|[个码组注]号?[各每])(\d{1,5})(?!\d)/gu

/** Those whose line only tells what orders cost. */
function tellingCosts<Item extends ClassifiedMessage | SemanticOrder>(
  items: readonly Item[],
  { orders, semanticMessageHeadings: messages, sourceText }: SemanticRecognitionSession,
  payers: readonly string[],
  text: string,
): ReadonlySet<ClassifiedMessage | SemanticOrder> {
  if (items.length === 0 || orders.length === 0) return new Set()
  const costs = costsOf(orders, sourceText)
  const costsOfPeople = costs.filter(({ isOfPlay }) => !isOfPlay)
  const players = sendersOf(orders)
  const told = items.filter((item) => {
    const { start, end } = placeOf(item)
    const place = countWhile(messages, ({ sourceRange }) => sourceRange.start <= start)
    const messageStart = messages[place - 1]?.sourceRange.start ?? 0
    const lineStart = Math.max(text.lastIndexOf('\n', start - 1) + 1, messageStart)
    const line = text.slice(lineStart, end) + (LINE_BEHIND.exec(text.slice(end))?.[0] ?? '')
    // In 平特鸡50 香港50 the draw belongs to the order before it, and in 平特鸡50我的，50老王的 each has his own.
    if (line.length > LONGEST_LINE || /(?:[港澳]门?|我的[，,]?)$/u.test(sourceText.slice(0, start).slice(-3)))
      return false

    const isPayer = payers.includes(item.nickname) || messages[place]?.nickname === item.nickname
    if (isPayer && !MORE_THAN_NUMBERS.test(line)) return false

    const known = isPayer || 'selections' in item ? costsOfPeople : costs
    // 25各50 一共100 miscounts, and so does 合计100 below his own 平特鸡50, although somebody else has to pay 100.
    const isBesideBet = text.charAt(lineStart - 1) === '\n' && !/[\r\n]/u.test(sourceText.charAt(lineStart - 1))
    const isAbove = ({ start: offset }: PastedRange): boolean => offset >= messageStart && offset < start
    const isBelowOwn = () => orders.some((order) => order.nickname === item.nickname && isAbove(placeOf(order)))
    const ofOwn = costs.filter(({ of }) => of.startsWith(item.nickname) || (!isBesideBet && of === ''))
    const own = isBesideBet || (isPayer && isBelowOwn()) ? ofOwn : undefined
    // 5码各20 alone is a bet, and so is 5码各20，共100 below 平特兔100: nobody else has staked 20.
    const isStake = (price: number) => orders.some((order) => order !== item && order.amountPerSelection === price)
    const tellsCosts =
      /[+=共计]/u.test(line) && [...line.matchAll(PRODUCT)].some((told) => told.slice(1).map(Number).some(isStake))
    const isKeeper = KEEPS_BOOKS.test(item.nickname)
    const parted = isKeeper ? withSumsParted(line, players) : line
    const said = (tellsCosts ? multiplied(parted) : parted).replace(NO_SUM, (_, place) => (place > 0 ? '，' : ' '))
    const { sums, words } = sumsIn(said, lineStart, known, own)
    const besideSums = words.replace(BESIDE_SUM, ' ')
    // 家禽包200 is a bet, too, and so is 10 20 30=60 where nobody has to pay 60.
    const isBet = 'selections' in item && (/[^\P{L}加共计]0/u.test(words) || !sums.at(-1)?.fits)
    // 那500别给他写, but not 阿雄500写了
    const isRefused = leavesOrderOpen([words])
    // 龙20 from the keeper is no bet where 龙哥 has to pay 20.
    const isReceipt = isKeeper && sums.every(({ isNamed, fits }) => isNamed && fits)
    if (isBet || isRefused || OF_BET.test(besideSums)) return false
    if (!isReceipt && (MUST_BE_BET.test(said) || (isPayer && UNREAD_SIGN.test(said)))) return false
    return isCosts(sums, (sum) => (own ?? costs).some(({ comeTo }) => comeTo(sum, lineStart)), isPayer, line)
  })
  return new Set(told)
}

/** 20 50 is a bet of 50 on the 20, unless the keeper tells by it what two have to pay, as by 春夏各25 of 阿春 and 阿夏. */
const withSumsParted = (line: string, players: readonly string[]): string =>
  line
    .replace(/(?<=\d)[ /]{1,3}(?=\d)/gu, '，')
    .replace(/(\p{Script=Han}{2,9})各(\d+)/gu, (said: string, names: string, sum: string) =>
      [...names].every((name) => players.some((player) => player.includes(name)))
        ? names.replace(/./gu, `$&${sum}，`)
        : said,
    )

type Cost = ReturnType<typeof costsOf>[number]
type Sum = Readonly<{ sum: number; fits: boolean; isNamed: boolean; isOfPlay: boolean }>

/** The sums of a line with what each may be said of, and its words with 0 for each sum. */
function sumsIn(said: string, lineStart: number, known: readonly Cost[], own: readonly Cost[] = known) {
  const sums: Sum[] = []
  const words = said.replace(WORD_AND_SUM, (_, written: string, number: string) => {
    const sum = semanticAmountValue(number)
    const word = written.replace(AROUND_NAME, '') || written
    const meant = word ? known.filter(({ of }) => [...word].every((letter) => of.includes(letter))) : []
    const fits = (meant.length > 0 ? meant : own).some(({ comeTo }) => comeTo(sum, lineStart))
    const isOfPlay = meant.length > 0 && meant.every((cost) => cost.isOfPlay)
    // 三嫂160 is said of her, whatever she has ordered.
    const isNamed = meant.length > 0 && (fits || (word.length > 1 && !isOfPlay))
    sums.push({ sum, fits, isNamed, isOfPlay })
    // 老澳50 below orders for another draw, 香港各20
    return isNamed ? '0' : `${meant.length === 0 && /[港澳]/u.test(word) ? '买' : written}0`
  })
  return { sums, words }
}

function isCosts(sums: readonly Sum[], fits: (sum: number) => boolean, isPayer: boolean, line: string): boolean {
  const total = sums.at(-1)?.sum
  // 平特虎100 may be played once more, 平特虎100，特肖50，150 may not.
  if (total === undefined || (sums.length < 2 && sums[0]?.isOfPlay)) return false
  const sumOf = (list: readonly Sum[]): number => list.reduce((all, { sum }) => all + sum, 0)
  // 40+50 and 40，50
  if (sums.every(({ isNamed }, place) => !isNamed && fits(sumOf(sums.slice(place))))) return true
  // 40 50 90, and 港200 澳70 合270 whatever they cost
  const isSum = sumOf(sums) === 2 * total && MORE_THAN_NUMBERS.test(line)
  if (isSum && (fits(total) || (sums.length > 2 && !isPayer))) return true
  // 三嫂180，老黄100, and where an order is still open also 三嫂160
  const isCertain = sums.some((sum) => sum.fits) || RECORDED.test(line) || !HOLDS_ZODIAC.test(line)
  return isCertain && sums.every((sum) => sum.fits || (!isPayer && sum.isNamed))
}

/** What orders cost together, and the words that speak of them: of all, of a draw, a sender, a play. */
function costsOf(orders: readonly SemanticOrder[], text: string) {
  const wordsOf: readonly ((order: SemanticOrder) => string)[] = [
    () => '',
    ({ region }) => region,
    ({ nickname }) => nickname,
    ({ nickname, region }) => `${nickname}\0${region}`,
    ({ nickname, betType }) => `${nickname}\0${betType === '号码' ? '特码' : betType}`,
  ]
  return wordsOf.flatMap((of, place) =>
    mapped([...grouped(orders, of)], ([of, list]) => ({ of, isOfPlay: place > 3, comeTo: lastCosts(list, text) })),
  )
}

/** Whether the last of these orders before a place come to a sum. Only of whole lines several are summed up. */
export function lastCosts(orders: readonly SemanticOrder[], text: string): (sum: number, place: number) => boolean {
  let cents = 0
  const running = [cents, ...orders.map(({ totalAmount }) => (cents += inCents(totalAmount ?? 0)))]
  const known = new Set(
    running.filter((_, place) => {
      const [above, order] = [orders[place - 1], orders[place]]
      return !above || !order || /[\r\n。；;]/u.test(text.slice(placeOf(above).start, placeOf(order).start))
    }),
  )
  return (sum, place) => {
    const last = countWhile(orders, (order) => placeOf(order).start < place)
    const above = (running[last] ?? 0) - inCents(sum)
    // 狗各20 of 平特猴狗各20 costs nothing alone.
    const [before, order] = [orders[last - 2], orders[last - 1]]
    const isApart = !before || !order || /^$|\d/u.test(text.slice(placeOf(before).start, placeOf(order).start))
    return known.has(above) || (isApart && above === running[last - 1])
  }
}

const inCents = (amount: number): number => Math.round(amount * 100)

/** In 30，保重 talk may follow. */
const LINE_BEHIND = /^[^\n，,。！!]*(?![^\n，,。！!])(?=[^\n\d]*(?:\n|$))|^[^\n]*/u

const DIGIT = '[一二两三四五六七八九]'
const CALLED = `[${TITLES}仔子佬头]`
/** In 三十五十一百 there are three, and in 十三姨60 only the 60. */
const SUM =
  `(?:\\d+(?:\\.\\d+)?|(?=${DIGIT}?[十百千])(?=[${HAN_NUMERALS}]{2})` +
  `(?:${DIGIT}千零?)?(?:${DIGIT}百零?)?(?:${DIGIT}?十)?${DIGIT}?(?![十百千]|${DIGIT}?${CALLED}))`
const WORD_AND_SUM = new RegExp(`(\\p{L}*?)[\\s:：=(（]*(${SUM})`, 'gu')
const AROUND_NAME = new RegExp(`^(?:好的?|今晚)|(?:${CALLED}?[你的欠要给交收]*)$`, 'gu')
/** 马50, 小50, 20 50, 20/50, 老澳26:10, 香港33=50, 那我各20, 10~20各10, 二十五十, 05 17 22, +50. But nobody stakes by 20，50 or 20和50. */
const MUST_BE_BET = matching('u')`
  ^\s*(?:不好意思)?那?
  (?:我?(?:[${ZODIAC_TEXT}]子?|[大小单双红蓝绿各]的?|(?:[大小单双红蓝绿合金木水火土]{2}|家[禽畜]|野兽)[都均全共]?)\s?|[0-4]?\d(?!\s?[，,、+和加])\D{1,3})\d+\D?\s*$
  |^\s*那?(?:我.*|[随多大小狠]一?[便点些][，,\s]*)[各每]\s?\d|^[${HAN_NUMERALS}]+$|[\d\p{L}]\s?[各每]\s?\d|(?<![\d.])0[1-9](?!\d)|[零〇]${DIGIT}
  |[港澳]门? ?[0-4]\d ?[=:：/ ] ?\d+\D?\s*$|^\s*\+\d+\D?\s*$
`
/** 洋50 and 悟空五十 below 平特鸡50 from the same sender, who owes nobody of that name, and his 各20 and 还是100. But others may all pay 各40. */
const UNREAD_SIGN = new RegExp(
  `^[\\s\\p{P}]*(?:悟空|八戒|大圣|[^\\P{L}共总合计付转欠收找余剩差${HAN_NUMERALS}])\\s?${SUM}[元块]?\\s*$|(?:[各每]|还是|^\\+)\\s?\\d`,
  'u',
)
const OF_BET = matching('u')`
  [${ZODIAC_TEXT}每特平肖码尾头波连中号也跟同照帮替样再玩赌]|走起|(?<![收交写记入])[上整搞冲投]0|[算加]我|(?<![转给收发])个0|加[上进]|还有0$|[大小单双](?=0)|[大小单双金木水火土]数|[红蓝绿]0|(?:[买打押压下补改换减降来要]|加(?=\D))[了到成为多]?\s*0|^[^0]*加0[^0]*$
`
const MORE_THAN_NUMBERS = /[\p{L}+]|[5-9]\d|\d{3}/u
/** 老马240 记好了 is said of 老马, and 老马240 of the 马. */
const RECORDED = /[收写记录入点][到好上了]/u
/** The 1. of a list, 第2单, 4个号, but not 那两个号各20, and the 45 46 47 of 45 46 47 收，30 */
const NO_SUM = matching('gu')`
  ^\s*\d\d?[.、)）](?!\d)
  |(?:[第红蓝绿]?波?|(?<!不)是)[\d一二两三四五六七八九十]{1,3}(?:个(?:号码?|[码肖彩])?(?!\p{L}?[各每])|[组注单笔份位])
  |(?:[0-4]\d[\s.、]){2,20}(?=收[，,])
`
const BESIDE_SUM = new RegExp(`[\\s\\p{P}\\p{S}元块米文蚊的各收写记录入点港澳]|名下|${DECLARED_TOTAL_HEAD}`, 'gu')

/** 刚好两百，到顶了 and 一共是700，剩160 below orders that cost so much refuse none of them. */
export function countsUp(said: string, place = 0, orders: readonly SemanticOrder[], text: string): boolean {
  const [, sum] = COUNTS_UP.exec(said) ?? []
  return sum !== undefined && lastCosts(orders, text)(semanticAmountValue(sum), place)
}
const COUNTS_UP = matching('u')`
  ^\s*(?:[刚正]好|${SUMMED_UP})是?(${SUM})[元块]?[，,\s]{1,3}(?:(?<=好.+)(?:到顶|封顶|满)了?|还?[剩余]下?${SUM}[元块]?)[了啊哦\s。！!]*$
`
