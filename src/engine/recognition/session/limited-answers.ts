import { inOneWriting } from '../../language/one-writing'
import { matching } from '../../language/source-text'
import { PLAY_NAME } from '../../language/written-plays'
import { ONE_TO_NINE } from '../../language/written-prices'
import { hanNumeralValue } from '../../numbers/han-numerals'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { COUNTED, isNamed } from '../messages/bets-named'
import type { SemanticOrder } from '../session-records'
import { betsIn, costOf, type HeardMessage, hasOrdered, playedIn } from './heard-messages'

/** Whoever takes only a part of an order refuses it as it stands: 50可以 below 平特鸡100 is 只写50. */
export const asRefusal = (message: HeardMessage, said: string, before: readonly HeardMessage[]): HeardMessage =>
  asLimit(withRowsNamed(message, before), said, before)

/** 2不收 below 1、05各10 and 2、17各20 refuses the second row, where no 02 is played. */
function withRowsNamed(message: HeardMessage, before: readonly HeardMessage[]): HeardMessage {
  const { text = '', booked = [] } = before.findLast((other) => other.booked.length > 0) ?? {}
  const isPlayed = (number: string): boolean => booked.some(({ selections }) => selections.includes(`0${number}`))
  if (message.booked.length > 0 || text.match(ROW)?.length !== booked.length) return message
  const inWords = (row: string) => (isPlayed(row) ? row : `第${ONE_TO_NINE.charAt(Number(row) - 1)}条`)
  return { ...message, text: message.text.replace(NAMED_ROW, inWords) }
}
const ROW = /^ *(?:[1-9][.、)）]|[①-⑩])/gmu
const NAMED_ROW = /(?<![\p{L}\d])[1-9](?=[、不没满爆超收写])/gu

/** 500可以，1000不行, 收到一半 and 减半 below 平特鸡1000, 17写20 below 05 17各50 and 鸡写50 狗写100 take less, if their sender plays nothing himself. */
function asLimit(message: HeardMessage, said: string, before: readonly HeardMessage[]): HeardMessage {
  const only = numberTaken(said, before)
  if (only) return { ...message, text: `只收${only}` }

  const limited = said.replace(REFUSES_MORE, '最多$1$2')
  const phrases = limited.replace(SUM_IN_WORDS, (sum) => `${hanNumeralValue(sum)}`).split(BETWEEN_GRANTS)
  const isPlayer = hasOrdered(message.nickname, before) || /跟(?!你)/u.test(said)
  const [bet = '', least] = (phrases.at(-1) ?? '').split(LEAST_STAKE)
  const isTooLow = (order: SemanticOrder) =>
    (order.amountPerSelection ?? Infinity) < Number(least) && isNamed(playedIn(order), betsIn(bet))
  const isRefused = before.findLast(({ booked }) => booked.length > 0)?.booked.some(isTooLow)
  if (isRefused && !isPlayer) return { ...message, text: '不收', booked: [] }
  if (least && phrases.length === 1) return { ...message, text: '' }
  const grants = phrases.map((phrase) => GRANTED_STAKE.exec(phrase)).filter((grant) => grant !== null)
  // 各50 may also be the price of what its sender plays himself.
  const isPrice = /[各每]/u.test(grants[0]?.[0] ?? '') && !message.isOfKeeper
  if (isPlayer || isPrice) return message

  const isLess = grants.some(({ groups: { bet = '', stake = '' } = {} }) => {
    const names = betsIn(bet)
    const isMeant = (order: SemanticOrder) => isNamed(playedIn(order), names)
    const last = before.findLast(({ booked }) => booked.some(isMeant))
    // 收20 below 05 20各10 tells what they cost.
    if (!last || (bet === '' && costOf(last) === Number(stake))) return false
    // 09 21可以 below 09 21各300 takes both.
    const isTaken = (selection: string) => selection === stake || bet.includes(selection)
    if (last.booked.some(({ selections }) => selections.includes(stake) && selections.every(isTaken))) return false
    return last.booked.filter(isMeant).some(({ amountPerSelection, selections }) => {
      if (selections.includes(stake)) return true
      // 100，收你90 below 平特鸡100 takes it all, for less.
      const whole = amountPerSelection ?? 0
      return stake.endsWith('半') || (Number(stake) < whole && !phrases.includes(`${whole}`))
    })
  })
  if (isLess) {
    const bets = grants.map(({ groups: { bet = '' } = {} }) => bet.replaceAll(' ', '、')).join('、')
    return { ...message, text: `${bets}只写50`, booked: [] }
  }

  const { bet: named, stake: most } = grants[0]?.groups ?? {}
  if (named || phrases.length > 1 || !most) return message
  // 单个最多300 below 平特鸡100 takes it, unless somebody else has played more above.
  const open = before.slice(before.findLastIndex(({ nickname }) => nickname === message.nickname) + 1)
  const isOver = ({ amountPerSelection }: SemanticOrder) => (amountPerSelection ?? 0) > Number(most)
  return { ...message, text: open.some(({ booked }) => booked.some(isOver)) ? '全部只写50' : '' }
}

/** 收17 below 05 17各10 takes only one of them, and tells no sum. */
function numberTaken(said: string, before: readonly HeardMessage[]): string | undefined {
  const [, only] = TAKES_NUMBER.exec(said) ?? []
  if (only === undefined) return undefined
  const isPart = ({ selections }: SemanticOrder) => selections.length > 1 && selections.includes(only)
  const taken = before.findLast(({ booked }) => booked.some(isPart))
  return taken && costOf(taken) !== Number(only) ? only : undefined
}
const TAKES_NUMBER = /^\s*[写收]\s?(0\d|[1-4][1-46-9])号?\s*$/u

const BETWEEN_GRANTS = /[，,。]|(?<=\d0收|[写收接]\d{1,6}[元块]?)(?:\s+|(?=\p{L}[写收接]\d))/u

/** 最低20起 below 05各10. But 平特50起 takes it. */
const LEAST_STAKE =
  /(?:最[低少]|至少|起步价?|(?<![\d点:])(?=\d+[元块]?起))[写打买下]?\s?(\d+)[元块]?(?:起[步打写]?)?[的哦啊]?\s*$/u
/** 超过200不收, 200以上不收 */
const REFUSES_MORE = /(?:超过(\d+)|(?<!\d)(\d+)[元块]?以上)[元块]?的?不[收写接]了?/gu
const SUM_IN_WORDS = /[一二两三四五六七八九]?[十百千]/gu
/** But 收到17 takes a number, 收到50 tells what was paid, and 收到1 is nothing but the order. */
const GRANTED_STAKE = matching('u')`
  ^\s*(?:今[天日晚]的?|现在|只有|就)?(?<bet>(?:平特?|特[肖码])?[${ZODIAC_TEXT}]+|[红蓝绿]波|${PLAY_NAME}|(?:\d\d ){0,9}\d\d?(?!\d)号?|)(?:每人)?(?:[一每单这][组个注条号]号?)?\s?(?:还?(?:可以|能)?再?|[给帮]你|我(?:这边)?)
  (?:
    (?!收[到了]\d)[各只就]?(?:[写收吃食接减剩][到得了]?下?你?|最[多高][能可]?以?[写收吃食接]?|封顶|上?限|(?<=就)|只能|[不别]要?能?超过?|控制在)各?\s?
    (?=一?半|[1-9]\d*[05]\b|[2-9]\b)
    |(?=\d+[元块]?(?:可以|行|封顶|能?收|能写|[以之][内下]))|(?<!\S)[各每]个?
  )
  (?<stake>\d+|一?半)[元块]?(?:能?收|能写|[以之][内下]|额度)?(?:可以|行|封顶)?[了吧啊哈]?\s*$
`

/** An answer without the orders that it quotes. */
export const withoutQuotes = (said: string): string => withSidesCounted(inOneWriting(said).replace(QUOTED_LINES, '$1 '))

/** 「老王：05 17各10 and more lines」 above 不收: all that 老王 has ordered. What stands above 李四的不收 is not refused by it. */
const QUOTED_LINES = /「([^\s:：」]{1,24})[:：][^\n」]*\n[^」]*」[\s-]*|^.*\n(?=\p{L}{2,4}的不[收写要接]了?\s*$)/su

/** 收前两条 takes only these, 收05 17各10，其他不收 is 05 17各10收了，其他不收, and 上面那个不收，下面的收 tells the first from the last. */
const withSidesCounted = (text: string): string =>
  text.includes('上面') && text.includes('下面')
    ? text.replace(SIDE, (_, side, counted = '个') => (side === '上' ? '前' : '后') + counted)
    : text.replace(TAKES_COUNTED, '只收$<counted>').replace(TAKES_BEFORE_REST, '$1收了')
const TAKES_BEFORE_REST = /^[写收]到?了?\s?([^，,]*\d[^，,]*)(?=[，,](?:其[他余它]|别的|剩))/u
const SIDE = /([上下])面([那这]?\p{Script=Han}?[个条单])?的?/gu
const TAKES_COUNTED = new RegExp(`^[写收]?到?了?(?<counted>${COUNTED.source})(?:[写收]到?了?)?(?=\\s*$)`, 'u')
