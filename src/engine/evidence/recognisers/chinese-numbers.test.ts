import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { type Findings, nothingFound } from '../findings'
import { matchAllWithLexicalPreflight } from '../lexicon/lexical-preflight'
import { CONTROLLED_NUMBER_ALIAS_REGEX } from '../lexicon/pair-phrases'
import { scanWith } from '../scan-for-tests'
import type { Scan } from '../scan-setup'
import { told, toldWithKnowledge, written } from '../tokens-for-tests'
import { chineseNumbers } from './chinese-numbers'

/** Reads a message of which some tokens are known. */
const read = (text: string, known = '', bounds: Partial<Findings> = {}) =>
  scanWith(text, (scan) => {
    for (const token of written(known, text)) {
      scan.board.append(token)
      if (token.kind === '金额') scan.board.claimAmount(token)
    }
    chineseNumbers(
      scan,
      nothingFound({
        controlledNumberMatches: numbersInOtherWriting(scan),
        ...bounds,
      }),
    )
  })

const numbersInOtherWriting = ({ scanText }: Scan) =>
  matchAllWithLexicalPreflight(scanText, CONTROLLED_NUMBER_ALIAS_REGEX).map(({ index, 0: surface }) => ({
    start: index,
    end: index + surface.length,
    surface,
  }))

test.each([
  ['五，六各5', '号码 05〈五〉 号码 06〈六〉'],
  ['05，l5各10', '号码 15〈l5〉'],
  ['03 十二各5', '号码 12〈十二〉'],
  ['五\n各5', '号码 05〈五〉'], // the price stands on the next line
  ['五各5', '号码 05〈五〉'],
  ['五，六', ''],
  ['共五各5', ''],
  ['5五各5', ''],
  ['五5各5', ''],
  ['五十五十各5', '号码〈五十五十〉'],
  ['05 一百,06各5', '号码 100〈一百〉'], // or a price
  ['05，十，20各5', '号码 10〈十〉 号码 10〈十〉'], // equal tokens become one later
  ['05，十20各5', '号码 10〈十〉'],
  ['10十20各5', ''], // here 十 parts the numbers
  ['05，十，20', ''],
  // A bet that says nothing of 各 must not pass for chat.
  ['一百二十块', ''],
])('%s', (text, tokens) => expect(told(read(text))).toBe(tokens))

test.each([
  ['特码五各5', '玩法〈特码〉', '玩法〈特码〉 号码 05〈五〉'],
  ['特肖五各5', '玩法〈特肖〉', '玩法〈特肖〉'], // played with zodiacs
  ['二中二7，拾，五十元', '玩法〈二中二〉', '玩法〈二中二〉 号码 10〈拾〉'],
  ['鼠二十，05.06各5', '金额 20〈二十〉{ontology.amount.single-zodiac-local-bare}', '金额 20〈二十〉'],
  ['三中六\n30.31各5', '玩法〈三中〉', '玩法〈三中〉'], // 六 belongs to a play that nobody knows
  ['买特码五各5', '', ''],
  ['买特码五各5', '玩法〈特码〉', '玩法〈特码〉 号码 05〈五〉'],
  ['五，六各5', '金额 5〈五〉', '号码 05〈五〉 号码 06〈六〉'],
  ['05十，20各5', '金额 10〈十〉', '金额 10〈十〉'],
  ['五，六各5', '属性〈五〉', '属性〈五〉 号码 06〈六〉'],
])('%s with %s', (text, known, tokens) => expect(told(read(text, known))).toBe(tokens))

test('behind an amount a number begins the next list', () => {
  const amount = { start: 2, end: 3 }
  expect(told(read('鼠各5 五各'))).toBe('')
  expect(told(read('鼠各5 五各', '', { explicitPricingAmountRanges: [amount] }))).toBe('号码 05〈五〉')
  expect(told(read('鼠各五,六各6', '', { protectedAmountOperandRanges: [amount] }))).toBe('号码 06〈六〉')
})

test('一 before the price joins it to the number', () => {
  const connector = { selectionEnd: 2, start: 3, end: 4 }
  expect(toldWithKnowledge(read('12，一各5', '金额 1〈一〉', { terminalHanOneConnectors: [connector] }))).toBe(
    '噪声 selection-separator〈一〉{ontology.boundary.selection-separator} ' +
      '噪声 selection-separator〈，〉{ontology.boundary.selection-separator}',
  )
})

test('an impossible number keeps its order open', () => {
  const [number] = read('五十五十各5')
  expect(number?.coverage).toMatchObject({ classification: 'diagnostic-pending', reason: 'invalid-number-atom' })
})

test.each(['五、', '十，', 'l5,', '一', ' ', ','])('thousands of %j take no time', (piece) => {
  const started = cpuMs()
  read(`05${piece.repeat(10_000 / piece.length)}各10`)
  expect(cpuMs() - started).toBeLessThan(1000)
})
