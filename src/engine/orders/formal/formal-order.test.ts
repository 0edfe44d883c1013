/*
 * Follows orders from recognition into their booked form, back again, and through the audit. The
 * fixtures `ORDER`, `LINKED_SYSTEM` and `BANKER_DRAG` are valid orders, and most tests spread one
 * of them and change a few members, so that a result can be traced to that change. `booked` and
 * `audit` wrap the two main calls. The last two tests depend on which zodiac year is active, which
 * is global state that has to be cleared after each test.
 */
import { afterEach, expect, test } from 'vitest'
import { installZodiacYears } from '../../numbers/zodiac-years'
import type { SemanticOrder, SourceSelectionSemantics } from '../../recognition/session-records'
import type { FormalOrder } from '../wire-records'
import { androidOrderOf, auditFormalOrder, formalFactsOf, semanticOrderOf } from './formal-order'

const DIGEST = 'F9E88CF5FDA67E62CA06F60B620AF2D6BA2D3A4804DAE3AE32398CDDA860E8B0'
/**
 * The two ids differ only in the year, so a verdict that changes between them comes from the
 * zodiac table.
 */
const [YEAR_OF_HORSE, YEAR_OF_GOAT] = [`number-attributes:2026:${DIGEST}`, `number-attributes:2027:${DIGEST}`]

/**
 * Thirteen characters long. The name and the colon take offsets 0 to 2, so the order itself is the
 * range from 3 to 13.
 */
const TEXT = '张三：特码01.02各10'

/**
 * With a price per selection, two numbers at 10 each make the total of 20 in `ORDER`.
 */
const NUMBERS_ONE_BY_ONE: SourceSelectionSemantics = {
  kind: 'number',
  sourceSelections: ['01', '02'],
  groupingKind: 'single-selection-list',
  pricingTarget: 'selection-items',
  pricingBasis: 'per-selection',
  sourceTokenIds: ['token-1', 'token-2'],
}

/**
 * The play is still called 号码 here; booking turns it into 特码, the name that it is settled under.
 */
const ORDER: SemanticOrder = {
  id: 'order-1',
  sourceLine: 1,
  sourceStart: 3,
  sourceEnd: 13,
  sourceText: '特码01.02各10',
  nickname: '张三',
  region: '新澳门六合彩',
  betType: '号码',
  selections: ['01', '02'],
  amountPerSelection: 10,
  amountMarker: '各',
  totalAmount: 20,
  sourceSelectionSemantics: NUMBERS_ONE_BY_ONE,
  warnings: [],
  errors: [],
  ruleIds: ['rule-1'],
  status: '已识别',
}

/** 二连肖 马牛虎复式各组10: groups with the main zodiac have odds of their own. */
const LINKED_SYSTEM: SemanticOrder = {
  ...ORDER,
  betType: '二连肖',
  mode: '复式',
  selections: ['马', '牛', '虎'],
  totalAmount: 30,
  combinationSize: 2,
  combinationCount: 3,
  generatedCombinations: ['马牛', '马虎', '牛虎'].map((zodiacs) => [...zodiacs]),
  generatedCombinationBetTypes: ['二连肖带主肖', '二连肖带主肖', '二连肖'],
  sourceSelectionSemantics: {
    ...NUMBERS_ONE_BY_ONE,
    kind: 'system-combination',
    groupingKind: 'system-combination',
    pricingTarget: 'generated-combinations',
    pricingBasis: 'per-generated-combination',
  },
}

/**
 * No message group is passed, so the group text and range of these orders are null.
 */
const booked = (order: SemanticOrder, contextId = YEAR_OF_HORSE) => androidOrderOf(order, TEXT, undefined, contextId)

/**
 * The order passes through JSON as it does in real use: a member set to undefined disappears,
 * while null stays. The loose member types let a case put in values that `FormalOrder` would not
 * allow.
 */
const audit = (order: Partial<Record<keyof FormalOrder, unknown>>): unknown =>
  JSON.parse(auditFormalOrder(JSON.stringify(order)))

// The active zodiac year lives on the global object and would otherwise carry over into the next
// test.
afterEach(() => {
  globalThis.VorlikAnnualContextRuntime = undefined
})

test('an order leaves the engine under the play that it is settled as', () => {
  expect(booked(ORDER)).toMatchObject({
    groupId: 'order-1',
    gameplay: '特码',
    formalFacts: { capabilityId: 'gameplay-catalog:特码', selectionKind: 'number' },
    mode: null,
    generatedCombinations: [],
    start: 3,
    end: 13,
    sourceText: '特码01.02各10',
  })
  // An end before the start is raised to the start, which leaves the empty range 9 to 9. The text
  // then comes from the order itself instead of the message.
  expect(booked({ ...ORDER, sourceStart: 9, sourceEnd: 4 })).toMatchObject({
    start: 9,
    end: 9,
    sourceText: '特码01.02各10',
  })
})

// The text has 13 characters, so an end of 14 reaches beyond it. Such a range is refused as a
// whole and not cut to fit, and so are a negative start and an empty range.
test.each([
  [0, 13, TEXT],
  [0, 14, null],
  [-1, 13, null],
  [3, 3, null],
])('a message from %d to %d reads %s', (sourceStart, sourceEnd, text) => {
  const group = { id: 'message-1', sourceStart, sourceEnd }
  const { sourceGroupText, sourceGroupRange } = androidOrderOf(ORDER, TEXT, group, YEAR_OF_HORSE)
  expect(sourceGroupText).toBe(text)
  // For a refused range `text` is null, and so is the whole expression, which makes this one line
  // cover both outcomes.
  expect(sourceGroupRange).toEqual(text && { start: sourceStart, end: sourceEnd })
})

// 平特带主肖 is the one play here whose capability is registered under another name, 平特一肖带主肖.
test.each([
  ['包红波', 'package-attribute'],
  ['平尾零尾', 'tail'],
  ['三连尾', 'tail'],
  ['平特带主肖', 'zodiac'],
  ['六肖中特', 'zodiac'],
  ['五不中', 'number'],
])('%s is a bet on a %s', (play, selectionKind) =>
  expect(formalFactsOf({}, play)).toEqual({
    version: 'android-formal-facts.v1',
    capabilityId: `gameplay-catalog:${play === '平特带主肖' ? '平特一肖带主肖' : play}`,
    selectionKind,
  }),
)

// Pools need both the parallel source and the banker-drag grouping. Under any mode but 胆拖 the
// member must be absent altogether, even when the semantics describe pools.
test('bankers and drags are told apart by where they come from', () => {
  const pools = { ...NUMBERS_ONE_BY_ONE, sourceSelectionKind: 'parallel-source', groupingKind: 'banker-drag' } as const
  const modeOf = (order: Pick<SemanticOrder, 'mode' | 'sourceSelectionSemantics'>) =>
    formalFactsOf(order, '二中二').bankerMode
  expect(modeOf({ mode: '胆拖', sourceSelectionSemantics: pools })).toBe('parallel-pools')
  expect(modeOf({ mode: '胆拖' })).toBe('number-banker')
  expect(formalFactsOf({ mode: '复式', sourceSelectionSemantics: pools }, '二中二')).not.toHaveProperty('bankerMode')
})

test('nobody books a play that nobody may play', () =>
  expect(() => formalFactsOf({}, '特碰')).toThrow(new Error('正式玩法能力未登记：特碰')))

/** 二中二 01拖02.03各10, the second order of its message. */
const BANKER_DRAG: SemanticOrder = {
  ...ORDER,
  groupId: 'message-1',
  groupOrderIndex: 2,
  groupOrderCount: 3,
  region: '香港六合彩',
  betType: '二中二',
  mode: '胆拖',
  selections: ['01', '02', '03'],
  bankerSelections: ['01'],
  dragSelections: ['02', '03'],
  combinationSize: 2,
  combinationCount: 2,
  generatedCombinations: [
    ['01', '02'],
    ['01', '03'],
  ],
}

test('an order comes back from the books as it went in', () =>
  expect(semanticOrderOf(booked(BANKER_DRAG))).toEqual(BANKER_DRAG))

test('what is in doubt leaves the engine with its doubts', () => {
  const doubts = { status: '待确认', warnings: ['金额过大'], errors: ['缺少玩法'] } as const
  expect(booked({ ...ORDER, ...doubts })).toMatchObject(doubts)
})

// Booking writes null or an empty list for what an order lacks, and reading back has to drop these
// again. The second half shows that filled members survive.
test('a stored order comes back without the members that it left empty', () => {
  const { mode, generatedCombinations, combinationCount } = LINKED_SYSTEM
  const members = Object.keys(semanticOrderOf(booked(ORDER)))
  expect(members.filter((name) => /^(?:mode|generated|combination)/.test(name))).toEqual([])
  expect(semanticOrderOf(booked(LINKED_SYSTEM))).toMatchObject({ mode, generatedCombinations, combinationCount })
})

// Each case spoils one member of a sound order. The audit stops at its first failing check, so the
// reason names the check that this member belongs to. Facts set to undefined vanish in the JSON
// and count as having no members.
test.each([
  [{}, { ok: true }],
  [{ status: 'settled' }, { ok: true }], // the ledger's own business
  [{ region: '待确认' }, { ok: false, reason: '订单彩种尚未确认' }],
  [{ gameplay: '号码' }, { ok: false, reason: '正式玩法尚未规范化', suggestedGameplay: '特码' }],
  [{ formalFacts: undefined }, { ok: false, reason: '正式投注类型或分组契约不一致' }],
  [
    { formalFacts: { ...booked(ORDER).formalFacts, bankerMode: 'number-banker' } },
    { ok: false, reason: '正式投注类型或分组契约不一致' },
  ],
  [
    { formalFacts: { ...booked(ORDER).formalFacts, selectionKind: 'zodiac' } },
    { ok: false, reason: '正式投注类型或分组契约不一致' },
  ],
  [
    { sourceSelectionSemantics: { ...NUMBERS_ONE_BY_ONE, pricingBasis: 'per-order' } },
    { ok: false, reason: '正式计价或来源分组依据不完整' },
  ],
  [{ sourceSelectionSemantics: null }, { ok: false, reason: '正式计价或来源分组依据不完整' }],
  [
    { sourceSelectionSemantics: { ...NUMBERS_ONE_BY_ONE, groupingKind: 'banker-drag' } },
    { ok: false, reason: '正式计价或来源分组依据不完整' },
  ],
  [{ totalAmount: 20.01 }, { ok: false, reason: '订单总额与正式计价基数不一致' }],
])('the audit of 特码 01 02 with %j', (members, verdict) =>
  expect(audit({ ...booked(ORDER), ...members })).toEqual(verdict),
)

// A price per source group counts once, however many numbers there are: 1 × 10 is accepted, while
// 5 × 10 = 50 is refused.
test('五不中 is paid once for its five numbers', () => {
  const semantics = { ...NUMBERS_ONE_BY_ONE, groupingKind: 'fixed-groups', pricingBasis: 'per-source-group' } as const
  const fiveNumbers = ['01', '02', '03', '04', '05']
  const order = { ...ORDER, betType: '五不中', selections: fiveNumbers, sourceSelectionSemantics: semantics }
  expect(audit(booked({ ...order, totalAmount: 10 }))).toEqual({ ok: true })
  expect(audit(booked({ ...order, totalAmount: 50 }))).toEqual({ ok: false, reason: '订单总额与正式计价基数不一致' })
})

// Three pairs at 10 make 30.
test('the price counts for every combination', () => {
  expect(audit(booked(LINKED_SYSTEM))).toEqual({ ok: true })
  // In floating point 3 × 0.1 is slightly more than 0.3, so amounts must not be compared with
  // plain equality.
  expect(audit({ ...booked(LINKED_SYSTEM), amount: 0.1, totalAmount: 0.3 })).toEqual({ ok: true })
  // A missing count is taken as 0, and the expected total of 0 does not match 30.
  expect(audit({ ...booked(LINKED_SYSTEM), combinationCount: null })).toEqual({
    ok: false,
    reason: '订单总额与正式计价基数不一致',
  })
})

// 马 is the main zodiac of 2026, 羊 that of 2027.
test('an order is judged by the zodiac table that it was taken under, whatever was judged before', () => {
  installZodiacYears()
  const ofHorse = booked(LINKED_SYSTEM, YEAR_OF_HORSE)
  const ofGoat = booked(LINKED_SYSTEM, YEAR_OF_GOAT)
  // Each year is audited both after itself and after the other one, so a result kept from the
  // wrong table would show up. Under 2027 none of the three pairs holds 羊, and the two groups
  // stored as 带主肖 no longer fit.
  const verdicts = [ofHorse, ofGoat, ofGoat, ofHorse].map(audit)
  const refusal = { ok: false, reason: '二连肖复式组合赔率类别不一致' }
  expect(verdicts).toEqual([{ ok: true }, refusal, refusal, { ok: true }])
})

test('an order without a known table is judged by the one in force, and anew each time', () => {
  installZodiacYears()
  // This id names no known table, so the audit falls back to whichever year is active.
  const order = booked(LINKED_SYSTEM, 'number-attributes:1')
  const underYear = (contextId: string) => {
    // The earlier context is put back after each audit, so the second year does not build on the
    // first.
    const before = globalThis.VorlikAnnualContextRuntime?.activate(contextId)
    const verdict = audit(order)
    globalThis.VorlikAnnualContextRuntime?.restore(before)
    return verdict
  }
  expect(underYear(YEAR_OF_HORSE)).toEqual({ ok: true })
  expect(underYear(YEAR_OF_GOAT)).toMatchObject({ ok: false })
})
