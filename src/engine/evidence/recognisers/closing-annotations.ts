/*
 * Reads the small words beside selections that are already known: a 平 that names the play, a count
 * that repeats how many numbers stand before it, a 尾 that turns digits into tails, and colours
 * that narrow down heads. Each reader here tests cheaply for a character or word, runs one late
 * pattern over the scan text and writes to the shared board. The numbers must be on the board
 * beforehand, since a count is checked against the 号码 tokens in front of it. What a reader cannot
 * confirm it leaves alone or, for some counts, keeps as unresolved noise.
 */
import { LatePattern } from '../../language/late-pattern'
import { BLANK, type SourceRange } from '../../language/source-text'
import { type SemanticEvidence, type Tokens, VALIDATED_COUNT } from '../evidence-token'
import { ZODIACS } from '../lexicon/attribute-words'
import { matchAllWhen } from '../lexicon/lexical-preflight'
import { EACH_MARKER, MARKED_PRICE } from '../lexicon/pricing-markers'
import { AMOUNT_TEXT, chineseAmountValue } from '../lexicon/written-amounts'
import type { Scan } from '../scan-setup'
import { captured, capturedIfAny, strongSegmentStart } from '../scan-text'
import { isWithin } from './chinese-numbers'
import { countsInDigits, quantitiesOfOne } from './counts-in-digits'
import { rereadToken } from './zodiac-and-door-amounts'

/** 以上各5, 三个号各10, 特尾1、3各10: words that only repeat or join what an order says. */
export function closingAnnotations(scan: Scan): void {
  if (!scan.hasWords) return
  openPings(scan)
  declaredNumberCounts(scan)
  countsInDigits(scan)
  quantitiesOfOne(scan)
  // This step takes 号码 tokens off the board, so it follows the counts, which compare themselves
  // with such tokens.
  specialTails(scan)
  headsWithTwoColours(scan)
}

/**
 * A lookahead, so the price is demanded but stays outside the match. The marker is required, and a
 * 买 may stand between it and the amount, as in 各买5.
 */
const PRICE = `(?=\\s*${EACH_MARKER}\\s*(?:买\\s*)?${AMOUNT_TEXT})`

/** 平猴.龙各10, 还有平猴，50, 龙平各10, 8尾平各10: 平 beside a selection is its play, for without it the order would be one of 特码. */
function openPings({ board, scanText, scanCharacters }: Scan): void {
  for (const match of matchAllWhen(scanText, scanCharacters.has('平'), OPEN_PING)) {
    // The tail group takes part only where a digit and 尾 stand before 平. 8尾3尾平各10 therefore gives
    // 平尾, and 龙平各10 gives 平特一肖.
    const isTail = capturedIfAny(match, 'tail') !== undefined
    board.push('玩法', captured(match, 'ping'), isTail ? '平尾' : '平特一肖', [
      isTail ? 'gameplay.ping-tail' : 'structure.compact-ping-zodiac',
    ])
  }
}

/**
 * 平 is read in two places: before a zodiac, or between a selection and the marker. In the first,
 * the character right before 平 decides: 和平鼠 is a word, and a zodiac or digit there also rules it
 * out. The 平 of 龙平猴各10 thus fits neither case. The lookbehinds repeat 平 because they are tried
 * after it has been matched.
 */
const OPEN_PING = new LatePattern(
  `(?<ping>平)(?:(?<![太和公水天小阿老持摆摊${ZODIACS}\\p{N}]平)(?=${BLANK}*[${ZODIACS}])|` +
    `(?<=(?:[${ZODIACS}]|(?<tail>\\d尾))${BLANK}*平)(?=${BLANK}*${EACH_MARKER}))`,
  'dgu',
)

const numbersWithin = (tokens: Tokens, stretch: SourceRange) =>
  tokens.filter((token) => token.kind === '号码' && isWithin(stretch)(token))

/** 01.02.03三个号各10, 01.02.03三码各10: the count is right. */
function declaredNumberCounts(scan: Scan): void {
  const { board, scanText, sourceText } = scan
  for (const match of matchAllWhen(scanText, /个[号数]|码/u.test(scanText), NUMBER_COUNT)) {
    const count = captured(match, 'count')
    // The count speaks for the numbers behind the last angle sign or the start of the segment,
    // whichever comes later. In 01<02.03两个号各10 that leaves 02 and 03, which agree with 两.
    const wrapper = board.tokens.findLast((token) => token.end <= match.index && isAngleWrapper(token))
    const start = Math.max(strongSegmentStart(sourceText, match.index), wrapper?.end ?? 0)
    // The stretch ends where the count begins, so a 两 that was itself read as number 02 is not
    // counted among the numbers.
    const numbers = numbersWithin(board.tokens, { start, end: match.index })
    if (numbers.length !== chineseAmountValue(count.text)) {
      // 05 08 四码各10: who writes 05 would write 04.
      const isInDigits = numbers.length > 0 && numbers.every(({ raw }) => /^\d/.test(raw))
      const meaning = {
        kind: '噪声',
        normalized: count.text,
        knowledgeIds: ['ontology.amount.unresolved-operand'],
      } as const
      // A wrong count is reread only where a token already holds it: 三 in 01 02 三码各10 stops being
      // number 03, while a 三 without a token gets none. The check for at least one number matters
      // because every() is true of an empty list.
      if (isInDigits) rereadToken(scan, count, meaning)
      continue
    }

    // The right count may already stand on the board as a number, like 号码 02〈两〉, and is then
    // reread in place; otherwise it gets a new token.
    const isReread = rereadToken(scan, count, VALIDATED_COUNT)
    if (!isReread) board.push('噪声', count, VALIDATED_COUNT.normalized, VALIDATED_COUNT.knowledgeIds)
    const label = capturedIfAny(match, 'label')
    if (label) board.push('噪声', label, 'number-label', ['ontology.selection.number-label'])
  }
}

const NUMBER_COUNT = new LatePattern(`(?<count>[二两三四五六七八九])\\s*(?:个[号数]|(?<label>码))${PRICE}`, 'dgu')

const isAngleWrapper = ({ kind, raw, normalized }: SemanticEvidence): boolean =>
  kind === '噪声' && (/^<$/u.test(raw) || /^(?:group|decorative-angle)-boundary$/.test(normalized))

/** 特尾1、3、5各10: the digits are tails. */
function specialTails({ board, scanText }: Scan): void {
  for (const match of matchAllWhen(scanText, scanText.includes('尾'), SPECIAL_TAILS)) {
    const digits = captured(match, 'digits')
    const tails = Array.from(digits.text.matchAll(/\d/g))
    // There are only ten different tails, so a longer list must repeat itself and is left as it
    // was.
    if (tails.length > 10) continue

    const tail = captured(match, 'tail')
    // 特码尾数1.3各10: 尾数1 was read as one tail.
    const list = { start: tail.start, end: digits.end }
    // The stretch runs from 尾 to the last digit. In 特尾1、3各10 the number 1 goes, while the play 特
    // before it and the 10 of the price stay.
    board.removeWhere((token) => (token.kind === '号码' || token.kind === '属性') && isWithin(list)(token))
    board.push('噪声', tail, 'tail-slot-prefix', ['structure.compact-multiple-tails'])
    for (const { index, 0: digit } of tails) {
      // The index counts from the start of the digits: in 特尾1、3各10 they begin at 2, and the 3 has
      // index 2 among them, so its tail stands at 4.
      const start = digits.start + index
      board.push('属性', { start, end: start + 1 }, `${digit}尾`, ['structure.compact-multiple-tails'])
    }
  }
}

/**
 * Each tail is one digit, and a mark must part it from the next. 特尾13各10 does not match, because
 * behind the 1 comes neither a mark nor the price.
 */
const SPECIAL_TAILS = new LatePattern(
  `特[码别]?\\s*(?<tail>尾数?)\\s*(?<digits>\\d(?:\\s*[.，,、/-]\\s*\\d)*)${PRICE}`,
  'dgu',
)

/** 0头1头的红色绿色各10: the numbers of these heads that are red or green. */
function headsWithTwoColours({ board, scanText }: Scan): void {
  for (const match of matchAllWhen(scanText, scanText.includes('头'), HEADS_WITH_COLOURS)) {
    const [first, second] = [captured(match, 'first'), captured(match, 'second')]
    board.push('介词', captured(match, 'relation'), 'intersection', ['ontology.relation.intersection'])
    // 红色红色 names one wave, so the second colour gets no token of its own.
    for (const colour of first.text === second.text ? [first] : [first, second]) {
      board.push('属性', colour, `${colour.text.charAt(0)}波`, ['ontology.attribute.wave'])
    }
  }
}

// It begins where the heads begin, else a long list would be read again from each of them.
const HEADS_WITH_COLOURS = new LatePattern(
  '(?<![0-4]\\s*头\\s*)[0-4]\\s*头(?:\\s*[0-4]\\s*头)+\\s*(?<relation>的)\\s*(?<first>[红绿蓝]色)\\s*(?<second>[红绿蓝]色)' +
    `(?=\\s*${MARKED_PRICE})`,
  'dgu',
)
