/*
 * Checks the wording of single orders: title, selections, price word and amount. The large table
 * overrides parts of a sound order and compares its full line, with the stress on when zodiacs may
 * replace their numbers. Smaller tables cover the play names in prefixes and the change of price
 * words for the screen.
 */
import { expect, test } from 'vitest'
import { numbersForZodiac } from '../../numbers/attribute-contexts'
import { zodiacsOfAttribute } from '../../numbers/zodiac-aliases'
import type { SemanticOrder, SourceSelectionSemantics } from '../../recognition/session-records'
import { orderAt } from '../pending/sessions-for-tests'
import { formatRecognizedOrderDisplayText, recognizedOrderDisplayPlayName, wordsOfOrder } from './order-text'

/**
 * Keeps the sequence of the zodiacs, so 鼠牛 and 牛鼠 give the same numbers in a different order. The
 * table needs this, since zodiacs are shown only where the numbers match position by position.
 */
const numbersOf = (zodiacs: string): readonly string[] => [...zodiacs].flatMap(numbersForZodiac)

/** What the text stated, where the order holds something else. */
const stated = (
  kind: SourceSelectionSemantics['kind'],
  sourceSelections: readonly string[],
  members: Partial<SourceSelectionSemantics> = {},
): Pick<SemanticOrder, 'sourceSelectionSemantics'> => ({
  sourceSelectionSemantics: {
    kind,
    sourceSelections,
    groupingKind: 'single-selection-list',
    pricingTarget: 'order',
    pricingBasis: 'per-order',
    sourceTokenIds: [],
    ...members,
  },
})

/**
 * Describes one side of a combination drawn from several pools. Tails may come with or without 尾:
 * 1 and 2尾 are both shown with it.
 */
const pool = (sourceKind: 'zodiac' | 'tail', ...sourceSelections: readonly string[]) => ({
  sourceKind,
  sourceSelections,
  take: 1 as const,
})

// Each row holds the text, the members that differ from the default order (特码, 01, stake 10) and
// the expected line. 鼠10 keeps its numbers because nothing in it, such as 各, says that the stake
// is for each number. 免 is read as 兔 when the zodiacs are looked up.
test.each<[text: string, members: Partial<SemanticOrder>, line: string]>([
  ['01.02各10', { betType: '号码', selections: ['01', '02'], amountMarker: '各' }, '新澳/特码 01-02各数10'],
  ['虎各10', { betType: '特肖', selections: ['虎'], amountMarker: '各' }, '新澳/特肖 虎各10'],
  ['平特1尾10', { betType: '平尾', selections: ['1'] }, '新澳/平特尾 1尾共10'],
  ['包红波10', { betType: '包红波', selections: ['红波'] }, '新澳/包红波 共10'],
  ['三中三01.02.03 10', { betType: '三中三', selections: ['01', '02', '03'] }, '新澳/三中三 01-02-03每组10'],

  // Zodiacs in place of their numbers, but only where the order holds exactly these, in this order.
  ['鼠、牛各数10', { betType: '号码', selections: numbersOf('鼠牛') }, '新澳/特码 鼠-牛各数10'],
  ['鼠免各号10', { betType: '号码', selections: numbersOf('鼠兔') }, '新澳/特码 鼠-兔各数10'],
  ['鼠牛各数10', { betType: '号码', selections: numbersOf('牛鼠') }, `新澳/特码 ${numbersOf('牛鼠').join('-')}各数10`],
  ['鼠10', { betType: '号码', selections: numbersOf('鼠') }, `新澳/特码 ${numbersOf('鼠').join('-')}各数10`],

  // Two groups of one clause: each order shows its own.
  [
    '二连肖 马牛 虎兔各10',
    {
      betType: '二连肖',
      selections: ['虎', '兔'],
      ...stated('zodiac', ['马', '牛', '虎', '兔'], { groupingKind: 'fixed-groups' }),
    },
    '新澳/二连肖 虎-兔每组10',
  ],

  // Combinations
  [
    '鼠牛虎二连复式各5',
    { betType: '二连肖', mode: '复式', selections: ['鼠', '牛', '虎'], combinationCount: 3, amountPerSelection: 5 },
    '新澳/二连肖 鼠-牛-虎复式3组每组5',
  ],
  [
    '二中二01拖02.03各10',
    { betType: '二中二', mode: '胆拖', bankerSelections: ['01'], dragSelections: ['02', '03'] },
    '新澳/二中二 01拖02-03每组10',
  ],
  [
    '鼠牛拖1.2尾各10',
    {
      betType: '二中二',
      mode: '胆拖',
      combinationCount: 4,
      ...stated('banker-drag', [], { selectionPools: [pool('zodiac', '鼠', '牛'), pool('tail', '1', '2尾')] }),
    },
    '新澳/二中二 鼠-牛拖1尾-2尾拖胆4组每组10',
  ],

  // What is not known yet
  [
    '二连尾',
    { region: '待确认', betType: '二连尾', selections: [], amountPerSelection: null },
    '彩种待确认/二连尾 选择待确认每组待确认',
  ],
  ['01复式', { selections: ['01', '02'], mode: '复式' }, '新澳/特码 01-02复式待确认组每组10'],
])('%s %j', (text, members, line) => {
  // The whole text is also the order's own text, which the search for written zodiacs reads. The
  // region comes before the members, so that a case can replace it, as the one with 待确认 does.
  const order = orderAt(text, text, { region: '新澳门六合彩', ...members })
  expect(wordsOfOrder(order).line).toBe(line)
})

// An attribute names its zodiacs; whatever its play and price words, it is a bet on each of their numbers.
test('家禽 of 特肖', () => {
  // The expected zodiacs are looked up and not listed here. Should the word be unknown, the order
  // would have no numbers and the test would fail, not pass on an empty list.
  const zodiacs = zodiacsOfAttribute('家禽') ?? []
  const members = { betType: '特肖', selections: numbersOf(zodiacs.join('')), ...stated('attribute', ['家禽']) }
  // Both 特肖 and 每组 are set so that they can be seen to lose: the attribute turns the title into 特码
  // and the price into 各数.
  const order = orderAt('家禽10', '家禽10', { region: '香港六合彩', amountMarker: '每组', ...members })
  expect(wordsOfOrder(order).line).toBe(`香港/特码 ${zodiacs.join('-')}各数10`)
})

// The endings 带主肖 and 带零尾 are dropped from linked plays alone. 平特带主肖 keeps its ending, and 平尾零尾
// changes its name to 平特尾 but keeps 零尾.
test.each([
  ['二连肖带主肖', '二连肖'],
  ['三连尾带零尾', '三连尾'],
  ['特码单数', '特码'],
  ['平特带主肖', '平特带主肖'],
  ['平尾零尾', '平特尾零尾'],
])('%s is shown as %s', (betType, name) => expect(recognizedOrderDisplayPlayName(betType)).toBe(name))

// The word changes only for grouped plays and directly before a digit. 特码 is not grouped, so 每组5
// stays; in the last case 待确认 follows and no number, so nothing is replaced. The 3组 in front is
// never touched.
test.each([
  ['二连肖', '鼠-牛-虎复式3组每组5', '鼠-牛-虎复式3组各组5'],
  ['特码', '鼠-牛-虎复式3组每组5', '鼠-牛-虎复式3组每组5'],
  ['三中三', '01-02-03每组待确认', '01-02-03每组待确认'],
])('%s %s', (betType, text, shown) => expect(formatRecognizedOrderDisplayText(text, betType)).toBe(shown))
