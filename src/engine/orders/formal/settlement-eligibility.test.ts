/*
 * Checks which recognised orders can be settled, as which play, and with what reason the others
 * are refused. Orders are built from a few defaults, judged, and turned into one short text that
 * the tables compare. The first tables go through plays and damaged members, the next ones through
 * totals at the edge of the price, and the last ones through plays that change their name and 复式
 * groups with odds of their own.
 */
import { expect, test } from 'vitest'
import { resolveAttributeFromRegistry } from '../../numbers/attribute-registry'
import { evaluateFormalOrderSettlementEligibility, formalSettlementBetType } from './settlement-eligibility'

/** A recognised order: its play, its selections, 10 for each and the total. */
function order(betType: string, selections: string, totalAmount = 10, members: object = {}) {
  // The members come last, so a test can overwrite a default such as the price, or take it away
  // with undefined.
  return {
    betType,
    selections: selections.split(' '),
    amountPerSelection: 10,
    totalAmount,
    region: '香港六合彩',
    status: '已识别',
    warnings: [],
    errors: [],
    ...members,
  }
}

/**
 * One text for both outcomes: the play after the word as, or the reason alone.
 */
const verdict = (subject: unknown): string => {
  const eligibility = evaluateFormalOrderSettlementEligibility(subject)
  return eligibility.eligible ? `as ${eligibility.betType}` : eligibility.reason
}

// The selections are split at each blank, so '01 ' gives 01 and an empty text, and a single blank
// as play gives a play that is there but says nothing.
test.each([
  ['号码', '01 13', 20, 'as 特码'],
  ['特码', '01 02 03', 30, 'as 特码'],
  ['特码', '01 02 03', 40, 'as 特码'], // whether the total is exact is the audit's business
  ['特码', '01 02 03', 20, '特码订单总额不足以覆盖3项（组）可能中奖投注'],
  ['平特一肖', '马', 10, 'as 平特'],
  ['生肖', '马 牛', 20, 'as 特肖'],
  ['平码', '05 05', 20, 'as 平码'],
  ['正码特', '05 05', 20, '选择号码必须是01–49范围内的不重复号码'],
  ['特串', '01 02', 10, 'as 特串'],
  ['二连尾', '1 2', 10, 'as 连尾'],
  ['五不中', '01 02 03 04 05', 10, 'as 五不中'],
  ['六肖中特', '鼠 牛 虎 兔 龙 蛇', 10, 'as 六肖中特'],
  ['平尾', '1 2', 10, '平尾订单总额不足以覆盖2项（组）可能中奖投注'],
  ['波色', '红 绿', 20, 'as 波色'],
  ['波色', '红 黄', 20, '波色订单选择项必须是红、绿、蓝'],
  ['包红波', '红波', 10, 'as 包红波'],
  ['半波蓝小', '蓝小', 10, 'as 半波蓝小'],
  ['二中二', '01 02 03', 10, '二中二必须选择2个号码'],
  ['单数', '单', 10, '“单数”是输入属性，必须先展开为具体特码号码；整包玩法请使用对应的“包”玩法'],
  ['特码', '马', 10, '选择号码必须是01–49范围内的不重复号码'], // nothing says that signs were meant
  ['双数', '双', 10, '选择号码必须是01–49范围内的不重复号码'],
  ['特碰', '01 02', 20, '“特碰”暂不支持兑奖'],
  ['constructor', '01', 10, '“constructor”暂不支持兑奖'],
  [' ', '01', 10, '订单缺少玩法'],
  ['特码', '01 ', 20, '订单缺少有效选择内容'],
  ['特码', '01', 0, '订单缺少有效金额'],
])('%s %s for %d: %s', (play, selections, total, told) => expect(verdict(order(play, selections, total))).toBe(told))

// A region whose toString is a number would raise an error if it were made into text. It has to be
// compared as it is and refused like an unknown draw.
test.each([
  [{ status: '待确认' }, '订单仍含待确认、警告或识别错误'],
  [{ warnings: ['金额过大'] }, '订单仍含待确认、警告或识别错误'],
  [{ errors: ['金额过大'] }, '订单仍含待确认、警告或识别错误'],
  [{ region: '待确认' }, '订单彩种尚未确认'],
  [{ region: { toString: 1 } }, '订单彩种尚未确认'],
])('%j waits for a person', (members, reason) => expect(verdict(order('特码', '01', 10, members))).toBe(`${reason}`))

// Whatever is no record is read as one without members, so the status, which is looked at first,
// already refuses it.
test.each([[undefined], [null], ['特码'], [[]], [{}]])('%j is no order, and nothing breaks', (damaged) =>
  expect(verdict(damaged)).toBe('订单仍含待确认、警告或识别错误'),
)

// Every stake that can win has to be paid for, to the last cent.
test.each([
  ['特码', '01 02', 2],
  ['平码', '01 02', 2],
  ['正码特', '01 02', 2],
  ['平特', '马 牛', 2],
  ['特肖', '马 牛', 2],
  ['平尾', '1 2', 2],
  ['二连肖', '马 牛', 1],
  ['连尾', '1 2', 1],
  ['二中二', '01 02,01 03,02 03', 3],
  ['特串', '01 02,01 03,02 03', 3],
  ['连尾', '1 2,1 3,2 3', 3],
])('%s %s is paid for %d times', (play, written, stakes) => {
  // A comma parts the groups: 01 02,01 03,02 03 gives three pairs, and each is a stake.
  const combinations = written.split(',').map((texts) => texts.split(' '))
  // For a single group this is false, and spreading false adds nothing, so the selections
  // themselves have to serve as the one combination.
  const system = combinations.length > 1 && {
    generatedCombinations: combinations,
    generatedCombinationBetTypes: combinations.map(() => play),
  }
  // With several groups the selections hold just the first one; the stakes are counted from the
  // generated combinations.
  const [selections = ''] = written.split(',')
  const paid = (totalAmount: number) =>
    verdict(order(play, selections, totalAmount, { ...system, amountPerSelection: 0.1 }))
  // Three times 0.1 is 0.30000000000000004 in binary fractions. The total is rounded to 0.3 and
  // must still be enough, while 0.29 must not.
  expect(paid(Number((stakes * 0.1).toFixed(1)))).toBe(`as ${play}`)
  expect(paid(stakes * 0.1 - 0.01)).toBe(`${play}订单总额不足以覆盖${stakes}项（组）可能中奖投注`)
})

// The total of 10 would do; it is the price of 0 that is refused, since at that price any total
// would cover the stakes.
test('a total without a price is no amount', () =>
  expect(verdict(order('五不中', '01 02 03 04 05', 10, { amountPerSelection: 0 }))).toBe('订单缺少有效金额'))

// These become 特码 before input attributes are refused. 单数 with the selection 单 does not, and meets
// that refusal in the first table.
test.each(['号码', '单数', '双数', '大数', '小数', '合单', '合双', '波色'])(
  '%s told in numbers is settled as 特码',
  (play) => expect(verdict(order(play, '01 03', 20))).toBe('as 特码'),
)

// The kind zodiac makes the difference: without it, 特码 on 马 is refused in the first table as no
// number.
test('特码 on signs is settled as 特肖', () =>
  expect(verdict(order('特码', '马 牛', 20, { sourceSelectionSemantics: { kind: 'zodiac' } }))).toBe('as 特肖'))

// 家肖各10 is a bet on its numbers. In another order they are somebody's own list.
test('an attribute told in its numbers is settled as 特码', () => {
  const attribute = resolveAttributeFromRegistry('家肖')
  // Taken from the registry, so the test keeps to whatever numbers are listed there. An empty list
  // would fail at the first expectation below.
  const numbers = attribute.ok ? attribute.expandedValues : []
  const sourceSelectionSemantics = {
    kind: 'attribute',
    groupingKind: 'single-selection-list',
    pricingTarget: 'selection-items',
    pricingBasis: 'per-selection',
  }
  const settledAs = (selections: readonly string[], semantics: object = {}) =>
    formalSettlementBetType(
      order('家肖', selections.join(' '), 10, {
        sourceSelectionSemantics: { ...sourceSelectionSemantics, ...semantics },
      }),
    )
  // The numbers have to match in count and in order, and be priced one by one. The list with 02
  // behind it already fails by its count.
  expect(settledAs(numbers)).toBe('特码')
  expect(settledAs([...numbers].reverse())).toBe('家肖')
  expect(settledAs([...numbers, '02'])).toBe('家肖')
  expect(settledAs(numbers, { groupingKind: 'fixed-groups' })).toBe('家肖')
  expect(settledAs(numbers, { pricingBasis: 'per-order' })).toBe('家肖')
})

// 三连肖 马牛虎兔复式各10: four groups, three of them with the main zodiac.
test.each([
  [40, {}, 'as 三连肖'],
  [50, {}, '三连肖复式总额无法唯一分配到逐组赔率类别'],
  [40, { generatedCombinationBetTypes: undefined }, '三连肖复式缺少逐组赔率类别'],
  [40, { generatedCombinationBetTypes: ['三连肖', '三连肖', '三连肖', '三连肖'] }, '三连肖复式组合赔率类别不一致'],
  [40, { generatedCombinationBetTypes: ['三连肖带主肖'] }, '三连肖复式组合赔率类别不一致'],
  [40, { generatedCombinationBetTypes: [' '] }, '复式组合赔率类别格式无效'],
  [40, { combinationCount: 3 }, '三连肖组合数量与已生成组合不一致'],
  [40, { generatedCombinations: [[]] }, '复式生成组合格式无效'],
  [40, { generatedCombinations: [['马', '牛']], combinationCount: 1 }, '三连肖复式组合赔率类别不一致'],
])('a total of %d with %j: %s', (total, members, told) => {
  // Each case changes one or two members of an order that is otherwise in agreement. At 10 for
  // each of four groups the total is 40; 50 would cover them too, but leaves 10 that belongs to no
  // group.
  const system = {
    combinationCount: 4,
    generatedCombinations: ['马牛虎', '马牛兔', '马虎兔', '牛虎兔'].map((zodiacs) => [...zodiacs]),
    generatedCombinationBetTypes: ['三连肖带主肖', '三连肖带主肖', '三连肖带主肖', '三连肖'],
    ...members,
  }
  expect(verdict(order('三连肖', '马 牛 虎 兔', total, system))).toBe(told)
})
