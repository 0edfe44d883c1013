/*
 * Checks how a number that repeats the total of an order is told from a price or a further
 * selection, both where it stands before the unit price and where it follows it. The two passes
 * lean on the same count of priced items, which is also tested alone. Notes are written as tokens,
 * run through a pass, and compared by object identity, so a token that a pass leaves alone has to
 * come back as the very same object.
 */
import { expect, test } from 'vitest'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import type { SemanticEvidence } from '../evidence-token'
import { isTerminalBarePositive } from '../token-questions'
import { textOf, told, toldWithKnowledge, written } from '../tokens-for-tests'
import {
  declaredSubtotalSelectionCount,
  resolvePrepriceSystemSubtotalRoles,
  resolveSequentialBareSubtotalRoles,
} from './subtotals'

/** The tokens that a pass put in the place of others. */
const changed = (before: readonly SemanticEvidence[], after: readonly SemanticEvidence[]) =>
  after.filter((token) => !before.includes(token))

/**
 * This marker prices the selections one by one, so their count is multiplied; the group marker
 * below sends the count through the combinations of the pool instead.
 */
const EACH = '介词〈各〉{pricing.per-selection}'
const EACH_GROUP = '介词〈各组〉{pricing.per-generated-combination}'
/**
 * Without the system mark on the second token no combinations are counted, and no sum before a
 * group price could be proved.
 */
const SYSTEM = '玩法〈三中三〉 噪声〈复式〉{grouping.system-combination}'
/**
 * Choosing three of four numbers gives 4 combinations, so 10 for each comes to 40 and 0.1 to 0.4.
 */
const FOUR = `${SYSTEM} 号码〈01〉 噪声〈.〉 号码〈02〉 号码〈03〉 号码〈04〉`
/**
 * One unit may stand between the sum and the marker. A second one takes the place where the marker
 * is expected, and the reading fails.
 */
const UNIT = '单位〈元〉{ontology.amount.money-unit}'

// The sum of the combinations stands between the pool and the price of one combination.
test.each([
  [`${FOUR} 噪声〈=〉 金额〈40〉 ${EACH_GROUP} 金额〈10〉`, '= 40'],
  [`${FOUR} 噪声〈=〉 金额〈30〉 ${EACH_GROUP} 金额〈10〉`, ''],
  [`${FOUR} 噪声〈=〉 金额〈0.4〉 ${EACH_GROUP} 金额〈0.1〉`, '= 0.4'],
  [`${FOUR} 噪声〈\n〉 噪声〈= 〉 金额〈40〉 ${UNIT} 噪声〈 〉 ${EACH_GROUP} 金额〈10〉`, '=  40'],
  [`${FOUR} 噪声〈=〉 金额〈40〉 ${UNIT} ${UNIT} ${EACH_GROUP} 金额〈10〉`, ''],
  [`${FOUR} 噪声〈=〉 金额〈8000000〉 ${EACH_GROUP} 金额〈2000000〉`, ''], // nobody pays that for one bet
  [`${FOUR} 噪声〈。〉 噪声〈=〉 金额〈40〉 ${EACH_GROUP} 金额〈10〉`, ''], // the pool belongs to another sentence
  [`${FOUR} 介词〈和〉 噪声〈=〉 金额〈40〉 ${EACH_GROUP} 金额〈10〉`, ''],
  [`${FOUR} 玩法〈二中二〉 噪声〈=〉 金额〈40〉 ${EACH_GROUP} 金额〈10〉`, ''],
  [`${FOUR} 号码〈04〉 噪声〈=〉 金额〈100〉 ${EACH_GROUP} 金额〈10〉`, ''],
  [`号码〈01〉 号码〈02〉 介词〈=〉 金额〈40〉 ${UNIT} 噪声〈，〉 ${EACH} 金额〈20〉`, '= 40'],
  [`号码〈01〉 介词〈=〉 金额〈20〉 噪声〈，〉 ${EACH} 金额〈20〉`, ''],
  [`${SYSTEM} 生肖〈虎〉 生肖〈兔〉 噪声〈=〉 金额〈56〉 ${EACH_GROUP} 金额〈1〉`, '= 56'], // eight numbers
])('%s', (note, expected) => {
  const tokens = written(note)
  const declared = changed(tokens, resolvePrepriceSystemSubtotalRoles(tokens))
  expect(declared.map(({ raw }) => raw).join(' ')).toBe(expected)
  // The sign and the sum are rewritten together or not at all. A sign that was a 介词 turns into 噪声
  // as well.
  expect(declared.map(({ kind }) => kind)).toEqual(expected ? ['噪声', '合计'] : [])
})

/**
 * Three numbers at 5 make 15, the sum that most rows below confirm or miss. At 1.1 they must make
 * exactly 3.3, which plain floating-point multiplication does not give.
 */
const THREE = '号码〈01〉 号码〈02〉 号码〈03〉'
const SUBTOTAL = '{ontology.declaration.local-subtotal}'
/**
 * A second price keeps its kind 金额 and only gains this knowledge, while a proved sum changes its
 * kind to 合计.
 */
const COMPETING = '{ontology.amount.competing-unpriced-followup}'

// A number behind the price: the sum of what was just priced, or another price, or the next selection.
test.each([
  [`${THREE} ${EACH} 金额〈5〉 噪声〈 〉 金额〈15〉`, `合计〈15〉${SUBTOTAL}`],
  [`${THREE} ${EACH} 金额〈5〉 噪声〈 〉 金额〈16〉`, `金额〈16〉${COMPETING}`],
  [`${THREE} ${EACH} 金额〈5〉 噪声〈，〉 金额〈15〉`, `金额〈15〉${COMPETING}`],
  [`${THREE} ${EACH} 金额〈1.1〉 噪声〈 〉 金额〈3.3〉`, `合计〈3.3〉${SUBTOTAL}`], // to the last digit
  [`${THREE} ${EACH} 金额〈5〉 噪声〈、〉 号码〈15〉`, `合计〈15〉${SUBTOTAL}`],
  [`${THREE} ${EACH} 金额〈5〉 噪声〈\n〉 号码〈15〉 命令〈打〉 金额〈20〉`, ''],
  [`${THREE} ${EACH} 金额〈5〉 噪声〈、〉 号码〈15〉 噪声〈 〉 号码〈20〉`, ''],
  [`${THREE} ${EACH} 金额〈5〉 噪声〈、〉 号码〈15〉 噪声〈\n〉 号码〈20〉`, `合计〈15〉${SUBTOTAL}`],
  [`${THREE} ${EACH} 金额〈5〉 噪声〈、〉 号码〈15〉 噪声〈\n〉 ${EACH} 金额〈20〉`, ''],
  [`${THREE} ${EACH} 金额〈5〉 噪声〈、〉 号码〈15〉 噪声〈=20〉`, ''],
  [`${THREE} ${EACH} 金额〈5〉 噪声〈、〉 号码〈15〉 噪声〈号〉{ontology.selection.number-label}`, ''],
  [`${THREE} ${EACH} 金额〈5〉 噪声〈、〉 金额〈60〉 噪声〈\n〉 号码〈20〉`, `合计〈60〉${SUBTOTAL}`], // a wrong sum
  [`${THREE} ${EACH} 金额〈5〉 噪声〈、〉 金额〈60〉`, ''],
  [`${THREE} ${EACH} 金额〈5〉 噪声〈、〉 金额〈40〉 噪声〈\n〉 号码〈20〉`, ''],
  [`玩法〈特肖〉 生肖〈鼠〉 生肖〈牛〉 ${EACH} 金额〈10〉 噪声〈 〉 金额〈20〉`, `合计〈20〉${SUBTOTAL}`],
  [`玩法〈二中二〉 ${THREE} 号码〈04〉 ${EACH} 金额〈10〉 噪声〈\n〉 号码〈20〉`, `合计〈20〉${SUBTOTAL}`],
  [`玩法〈二中二〉 ${THREE} 号码〈04〉 ${EACH} 金额〈10〉 噪声〈\n〉 号码〈20〉 噪声〈\n〉 号码〈21〉`, ''], // a list may begin
  [`${FOUR} ${EACH_GROUP} 金额〈10〉 噪声〈\n〉 号码〈40〉`, `合计〈40〉${SUBTOTAL}`],
  [`玩法〈特码〉 生肖〈鼠〉 生肖〈牛〉 ${EACH} 金额〈10〉 噪声〈 〉 金额〈20〉`, `金额〈20〉${COMPETING}`],
  [
    `${THREE} ${EACH} 金额〈5〉 噪声〈 〉 金额〈15〉 单位〈元〉 噪声〈 〉 噪声〈谢谢〉`,
    `合计〈15〉${SUBTOTAL} 噪声 declared-subtotal-tail-annotation〈谢谢〉{ontology.annotation.declared-subtotal-tail}`,
  ],
  [
    `${THREE} ${EACH} 金额〈5〉 介词〈每个〉{pricing.per-selection ontology.pricing.distributive-quantity} 金额〈15〉`,
    '噪声 redundant-pricing-connector〈每个〉{pricing.per-selection ontology.pricing.distributive-quantity ' +
      `ontology.annotation.redundant-pricing-connector} 合计〈15〉${SUBTOTAL}`,
  ],
  [`${THREE} ${EACH} 金额〈5〉 ${EACH} 金额〈15〉`, ''],
])('%s', (note, expected) => {
  const tokens = written(note)
  // The source text goes in beside the tokens because the pass reads the stretches between them,
  // such as a comma before the number or a line break behind it. Its offsets must therefore match
  // those of the tokens.
  const resolved = resolveSequentialBareSubtotalRoles(tokens, textOf(tokens))
  expect(toldWithKnowledge(changed(tokens, resolved))).toBe(expected)
})

// After the 15 is taken as a sum, collecting resumes behind it. The next order then holds only 04,
// and 1 × 5 proves the last 5. Were 15 still counted as a selection, the sum would have to be 10.
test('a number that was a sum is no selection of the next order', () => {
  const next = `号码〈04〉 ${EACH} 金额〈5〉 噪声〈 〉 金额〈5〉`
  const tokens = written(`${THREE} ${EACH} 金额〈5〉 噪声〈、〉 号码〈15〉 噪声〈\n〉 ${next}`)
  const resolved = resolveSequentialBareSubtotalRoles(tokens, textOf(tokens))
  expect(told(changed(tokens, resolved))).toBe('合计〈15〉 合计〈5〉')
})

// 01 told twice counts as 2, while a repeated 虎 adds nothing to the 8 numbers of two signs. One
// value that cannot be counted, such as 50, voids the whole result instead of being skipped.
test.each([
  ['特码', '号码〈01〉 号码〈01〉', 2],
  ['特码', '号码〈01〉 号码〈50〉', undefined],
  ['特码', '生肖〈虎〉 生肖〈兔〉 生肖〈虎〉', 8],
  ['特码', '属性〈红波〉 尾数〈1〉', 21], // 17 red numbers and five that end in 1, one of them red
  ['特码', '属性〈红波〉 号码〈01〉', undefined],
  ['平尾', '尾数〈1〉 尾数〈2〉', 2],
  ['三中三', '号码〈01〉 号码〈02〉', undefined],
])('%s %s', (gameplay, note, expected) => {
  // The marker matters here because pricing for each number would rule out counting the signs or
  // tails themselves as bets.
  const [marker] = written(EACH)
  if (!marker) throw new Error('No marker')
  const capability = resolveSemanticGameplayCapability(gameplay)
  expect(declaredSubtotalSelectionCount(written(note), capability, marker)).toBe(expected)
})

// The last 10 is left out although it is positive, since it is an amount already. Signs and
// exponents do not pass as bare numbers either.
test('only bare numbers above nothing may turn out to be amounts', () => {
  const tokens = written('号码〈10〉 噪声〈2.5〉 噪声〈0〉 噪声〈-3〉 噪声〈1e3〉 金额〈10〉')
  expect(told(tokens.filter(isTerminalBarePositive))).toBe('号码〈10〉 噪声〈2.5〉')
})
