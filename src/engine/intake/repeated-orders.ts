import { anyOf } from '../language/source-text'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import { HEADING_VOCABULARY } from './heading-surfaces'

/** What a message is that says an order before it once more: 01各10 收到. */
export type Repetition =
  /** Somebody else confirms the order and does not bet. */
  | 'confirmation'
  /** There is more in it, or the sender repeats himself. */
  | 'doubtful'

interface SentText {
  readonly nickname: string
  readonly text: string
}

/** The messages that repeat an order and speak of receipt, or to its sender. */
export function repeatedOrders<Message extends SentText>(
  messages: readonly Message[],
): ReadonlyMap<Message, Repetition> {
  const repeated = new Map<Message, Repetition>()
  const partsKnown = new Map<SentText, string>()
  const partsOf = (message: SentText): string => {
    const parts = partsKnown.get(message) ?? partsOfOrder(message.text)
    partsKnown.set(message, parts)
    return parts
  }

  for (const [index, message] of messages.entries()) {
    const isAnswer = SPEAKS_OF_RECEIPT.test(message.text)
    const start = Math.max(0, index - MOST_BETWEEN)
    if (!isAnswer && !addressesSender(message, messages, start, index)) continue
    const parts = partsOf(message)
    if (!SEVERAL_PARTS.test(parts)) continue

    const orders = messages
      .slice(start, index)
      .filter((order) => SEVERAL_PARTS.test(partsOf(order)) && parts.includes(partsOf(order)))
    if (orders.length === 0) continue

    const ordersOfOthers = orders.filter(({ nickname }) => nickname !== message.nickname)
    const isConfirmation =
      isAnswer &&
      !LEAVES_DOUBT.test(message.text) &&
      isMadeOf(parts, ordersOfOthers.map(partsOf)) &&
      !namesOtherPlay(message, ordersOfOthers)
    repeated.set(message, isConfirmation ? 'confirmation' : 'doubtful')
  }
  return repeated
}

/** A bookkeeper answers what was said last. */
const MOST_BETWEEN = 50

/** 海哥 01各10=10, @海哥 01各10 */
function addressesSender(
  { nickname, text }: SentText,
  messages: readonly SentText[],
  start: number,
  end: number,
): boolean {
  const nameStart = text.startsWith('@') ? 1 : 0
  for (let index = start; index < end; index += 1) {
    const name = messages[index]?.nickname ?? ''
    if (name !== '' && name !== nickname && text.startsWith(name, nameStart)) return true
  }
  return false
}

function isMadeOf(parts: string, orders: readonly string[]): boolean {
  const longestFirst = orders.toSorted((a, b) => b.length - a.length)
  return longestFirst.reduce((rest, order) => rest.replace(order, ' '), parts).trim() === ''
}

/** 香港01各10 收到 below 01各10: one of them is wrong. */
const namesOtherPlay = ({ text }: SentText, orders: readonly SentText[]): boolean =>
  (text.match(PLAY_OR_DRAW) ?? []).some((name) => !orders.some((order) => order.text.includes(name)))

/** 特码 is what is played anyway. */
const PLAY_OR_DRAW = new RegExp(
  anyOf(
    [...HEADING_VOCABULARY.composableGameplaySurfaces, ...HEADING_VOCABULARY.composableRegionSurfaces].filter(
      (name) => name.length > 1 && name !== '特码',
    ),
  ),
  'gu',
)

const SPEAKS_OF_RECEIPT =
  /收到|已[收录记]|明白|刚发|发过|重发|[√✓✔✅👌]|^[^\p{L}\p{N}]*(?:ok|好的?)|(?:确认|好的?|ok)[了啦]?[^\p{L}\p{N}]*$/iu
/** 收到没, 收到请回, 刚发了: the customer asks. 好的 01各10 may be an order of his own. */
const LEAVES_DOUBT = /[吗没么?？请回]|刚发|发过|重发|^[^\p{L}\p{N}]*好/u

/** " 1 2 10 " for 01.2各10 and for 特码1 02各10 共20. */
const partsOfOrder = (text: string): string =>
  ` ${(text.normalize('NFKC').replace(TOTAL, '').match(NUMBER_OR_SIGN) ?? []).join(' ')} `

const TOTAL = /(?:共计?|合计|总[共计]?)[^\p{L}\p{N}]*\d+/gu
/** A number counts without the zeros before it. */
const NUMBER_OR_SIGN = new RegExp(`[1-9]\\d*|[${ZODIAC_TEXT}]`, 'gu')
const SEVERAL_PARTS = /\S \S/u
