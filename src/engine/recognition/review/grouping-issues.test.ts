/*
 * Checks the questions about amounts, about 拖 and about the number of selections a play takes.
 * Notes are turned into reviews and the issues compared as text, where an empty string means that
 * nothing is asked. Several tables pair a case that asks with a near one that must stay silent.
 */
import { expect, test } from 'vitest'
import {
  collectAmountScopeIssues,
  collectBankerDragIssues,
  collectNonPositiveAmountIssues,
  collectSelectionGroupingIssues,
} from './grouping-issues'
import { asked, playBlockedBy, reviewOf } from './reviews-for-tests'

/**
 * The role is noise, so only the knowledge id tells that this is money.
 */
const UNIT_BY_KNOWLEDGE = '噪声〈快〉{ontology.amount.money-unit}'

// A hyphen or nothing between zero and unit keeps them together; a comma parts them, and the place
// is then the zero alone.
test.each([
  ['噪声〈-〉 单位〈元〉', '〈0-元〉金额要大于0'],
  ['噪声〈，〉 单位〈元〉', '〈0〉金额要大于0'],
  [UNIT_BY_KNOWLEDGE, '〈0快〉金额要大于0'],
])('a stake of nothing with its unit: 0 %s', (behind, question) =>
  expect(asked(collectNonPositiveAmountIssues, reviewOf(`号码〈01〉 介词〈各〉 金额〈0〉 ${behind}`))).toBe(question),
)

test('each of several amounts is in question, and each line that they may be for', () => {
  const lines = '号码〈01〉 噪声〈.〉 号码〈02〉 噪声〈\n〉 号码〈03〉 介词〈各〉'
  const reasonCodes = ['amount-scope-conflict']
  // 元 has the role of a unit and joins its amount; 快 is a unit by knowledge alone, which this
  // check does not look at, so 20 stands without it. Of the numbers, only 02 is followed by
  // another one after a line break.
  const two = reviewOf(`${lines} 金额〈10〉 单位〈元〉 金额〈20〉 ${UNIT_BY_KNOWLEDGE}`, { reasonCodes })
  expect(asked(collectAmountScopeIssues, two)).toBe(
    '〈10元〉这笔写了两个金额 〈20〉这笔写了两个金额 〈02〉后面的金额有两个，需确认',
  )
  const three = reviewOf('金额〈10〉 噪声〈.〉 金额〈20〉 噪声〈.〉 金额〈30〉', { reasonCodes })
  expect(asked(collectAmountScopeIssues, three)).toContain('〈30〉这笔写了3个金额')
})

test('an amount behind the clause counts where it competes with that of the clause', () => {
  const followUp = '金额〈20〉{ontology.amount.competing-unpriced-followup}'
  const told = { clause: '01 10', reasonCodes: ['amount-scope-conflict'] }
  // The clause ends with 10. Past a comma and a space, 20 still competes with it; with 再 in the
  // gap nothing is asked.
  const behind = (gap: string) => reviewOf(`号码〈01〉 介词〈各〉 金额〈10〉 噪声〈${gap}〉 ${followUp}`, told)
  expect(asked(collectAmountScopeIssues, behind('， '))).toBe('〈10〉这笔写了两个金额 〈20〉这笔写了两个金额')
  expect(asked(collectAmountScopeIssues, behind('，再'))).toBe('')
})

// 各 is no selection, so 拖 still has nothing behind it in the second row. In the last row 05 and 51
// are pending, and a pending number is not compared.
test.each([
  ['号码〈05〉 噪声〈.〉 号码〈06〉', '', '〈05〉‘拖’前后都有05 〈05〉‘拖’前后都有05'],
  ['介词〈各〉', '', '〈拖〉‘拖’后没写号码'],
  ['号码〈51〉', '05 51', ''], // no numbers, but not the same ones
])('05拖 %s', (behind, pending, question) => {
  const review = reviewOf(`号码〈05〉 噪声〈拖〉{selection-role.drag} ${behind}`, { pending })
  expect(asked(collectBankerDragIssues, review)).toBe(question)
})

/**
 * The leading zero is fixed, so the count may go up to nine.
 */
const numbers = (count: number): string =>
  Array.from({ length: count }, (_, place) => `号码〈0${place + 1}〉`).join(' 噪声〈.〉 ')
/**
 * There are eight zodiacs to cut from, so a larger count adds none.
 */
const zodiacs = (count: number): string =>
  Array.from('鼠牛虎兔龙蛇马羊'.slice(0, count), (zodiac) => `生肖〈${zodiac}〉`).join(' ')

test.each([
  ['六肖中特', zodiacs(5), '少了1个生肖'],
  ['六肖中特', zodiacs(7), '每组6个生肖，这里有7个'],
  ['三中三', numbers(6), ''], // two groups
  ['三中三', numbers(7), '每组3个号码，这里有7个'],
  ['三中三', `噪声〈复式〉{grouping.system-combination} ${numbers(7)}`, ''],
  ['二连肖', numbers(2), '这里要写生肖'],
  ['二连尾', '介词〈各〉', '没写尾数'],
])('%s with %s', (play, selections, question) => {
  const selected = Array.from(selections.matchAll(/(?:号码|生肖)〈(.+?)〉/g), ([, word]) => word).join(' ')
  const understood = { gameplay: play, grouping: '复式', selection: selected }
  const found = asked(collectSelectionGroupingIssues, reviewOf(`玩法〈${play}〉 ${selections}`, { understood }))
  // The place is cut off, since only the prompt matters here; the s flag lets it span lines.
  expect(found.replace(/^〈.*〉/s, '')).toBe(question)
})

// Six divides evenly by three and would pass as two groups; either code makes it a surplus
// instead.
test.each([
  'selection-extra',
  'group-boundary-unresolved', // 三中三01.02.03.04.05.06各10: nothing parts them
])('six numbers are too many where the play refuses them: %s', (reasonCode) => {
  const review = reviewOf(`玩法〈三中三〉 ${numbers(6)}`, playBlockedBy('三中三', reasonCode))
  expect(asked(collectSelectionGroupingIssues, review)).toContain('每组3个号码，这里有6个')
})

// A number set apart by a space is taken as the price: 05.12 100 has two selections and lacks one.
// Joined by a dot, 100 is the third. Standing alone, it leaves the play with none.
test.each([
  ['号码〈05〉 噪声〈.〉 号码〈12〉 噪声〈 〉 号码〈100〉', '〈05.12〉少了1个号码'],
  ['号码〈05〉 噪声〈.〉 号码〈12〉 噪声〈.〉 号码〈100〉', ''], // one of the three numbers
  [`${numbers(4)} 噪声〈 〉 号码〈100〉`, '〈01.02.03.04〉每组3个号码，这里有4个'],
  ['号码〈100〉', '〈三中三〉没写号码'],
])('a bare price behind a wrong number of selections: 三中三 %s', (selections, question) => {
  const selection = Array.from(selections.matchAll(/号码〈(.+?)〉/g), ([, number]) => number).join(' ')
  const understood = { gameplay: '三中三', selection }
  const review = reviewOf(`玩法〈三中三〉 ${selections}`, { understood, ...playBlockedBy('三中三') })
  expect(asked(collectSelectionGroupingIssues, review)).toBe(question)
})
