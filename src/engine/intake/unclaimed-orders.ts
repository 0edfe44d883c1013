import { messageLeaningOf } from '../language/message-leaning'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import { headingWords } from './line-heads'
import { CLOSES, holdsTracesOfOrder, isDateOfChat } from './order-traces'
import { inlineMessageAt, isHeadingWithName, isUnownedBusinessLine, type PreparedText } from './prepared-text'
import { pricedColonChains } from './prices-to-come'
import type { SourceLine } from './source-lines'

/**
 * The orders among the lines that no message has taken, so that none is lost without a word: each stretch of
 * neighbouring lines from its first order to its last. Chat stays out.
 */
export function unclaimedOrders(
  text: PreparedText,
  unclaimedLines: readonly SourceLine[],
): readonly (readonly SourceLine[])[] {
  // 05:12:33 above 04:06各10 is no time.
  const chains = pricedColonChains(text.lineTexts)
  // 88号技师: is a name.
  const isName = ({ line }: SourceLine) => text.heads.standaloneNickname(line - 1) !== undefined
  const holdsOrder = (line: SourceLine) =>
    chains.has(line.line - 1) || (!isName(line) && (holdsTracesOfOrder(orderText(text, line)) || speaksOfBet(line.raw)))
  const mayBeOrder = (line: SourceLine) =>
    NUMBER_OR_ZODIAC.test(line.raw) || holdsOrder(line) || isUnownedBusinessLine(orderText(text, line))
  return neighbours(text, unclaimedLines)
    .filter((lines) => lines.some(holdsOrder))
    .map((lines) => lines.slice(lines.findIndex(mayBeOrder), lines.findLastIndex(mayBeOrder) + 1))
}

function neighbours(text: PreparedText, lines: readonly SourceLine[]): readonly (readonly SourceLine[])[] {
  const stretches: SourceLine[][] = []
  for (const line of lines) {
    const stretch = stretches.at(-1)
    const goesOn = stretch?.at(-1)?.line === line.line - 1 && !isHeadingWithName(text, line.line - 1)
    if (stretch && goesOn) stretch.push(line)
    else stretches.push([line])
  }
  return stretches
}

/** 特码 李四: 11号30元 is read as 特码 11号30元. */
function orderText(text: PreparedText, { raw, line }: SourceLine): string {
  const message = inlineMessageAt(text, line - 1)
  return message ? [...headingWords(message.nickname), message.text].join(' ') : raw.trim()
}

/** 33看好50, 鸭五十, 再来一份 */
const speaksOfBet = (line: string): boolean =>
  messageLeaningOf(line.replace(CLOSES, ' ')) > LEANING_OF_BET && !isDateOfChat(line)
const LEANING_OF_BET = 2

const NUMBER_OR_ZODIAC = new RegExp(`[0-9０-９${ZODIAC_TEXT}]`, 'u')
