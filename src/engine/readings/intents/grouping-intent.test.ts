/*
 * Checks the grouping of a clause from the written note to the finished intent. The first table
 * holds notes that resolve, told as kind, group sizes and choose count; the second holds those
 * refused, told as state and reason codes.
 */
import { expect, test } from 'vitest'
import { written } from '../../evidence/tokens-for-tests'
import { groupingIntent } from './grouping-intent'
import { prepared } from './prepared-for-tests'
import { selectionIntent } from './selection-intent'
import { shapeFacts } from './shape-facts'

const EACH = '介词〈各〉{pricing.per-selection ontology.pricing.per-selection} 金额〈10〉'
const SYSTEM = '噪声〈复式〉{grouping.system-combination}'
/**
 * Numbers with a dot as noise between them; a single number gets no dot.
 */
const numbers = (...values: string[]): string => values.map((value) => `号码〈${value}〉`).join(' 噪声〈.〉 ')
/**
 * Turns 鼠牛 into two tokens, 生肖〈鼠〉 and 生肖〈牛〉, one for each character.
 */
const zodiacs = (signs: string): string => signs.replace(/./g, ' 生肖〈$&〉')

/**
 * The order is fixed by what each step takes: shape facts need the evidence, the selection needs
 * both, and the grouping needs all three.
 */
const intentOf = (note: string) => {
  const evidence = prepared(written(note))
  const shape = shapeFacts(evidence)
  return groupingIntent(evidence, shape, selectionIntent(evidence, shape))
}

// The kind and how many selections stand in each group; then how many of them one bet takes.
test.each([
  [`${numbers('01', '02')} ${EACH}`, 'single-selection-list 2'],
  [`玩法〈三中三〉 ${numbers('01', '02', '03')} 噪声〈，〉 ${numbers('04', '05', '06')}`, 'fixed-groups 3 3'],
  [`玩法〈三中三〉 ${SYSTEM} ${numbers('01', '02', '03', '04')}`, 'system-combination 4 of 3'],
  [`玩法〈五连肖〉 ${SYSTEM} ${zodiacs('鼠牛虎兔龙蛇')}`, 'system-combination 6 of 5'],
  [`玩法〈三中三〉 ${SYSTEM} ${zodiacs('鼠')}`, 'system-combination 1 of 3'], // its numbers are four
  [`玩法〈二连尾〉 ${SYSTEM} 尾数 3〈3尾〉 尾数 5〈5尾〉 尾数 7〈7尾〉`, 'system-combination 3 of 2'],
  [`玩法〈三连肖〉 ${zodiacs('鼠牛虎')}`, 'fixed-groups 3'],
  [`玩法〈六肖中特〉 ${zodiacs('鼠牛虎兔龙蛇')}`, 'fixed-groups 6'],
  [`玩法〈五不中〉 ${numbers('01', '02', '03', '04', '05')}`, 'fixed-groups 5'],
  ['玩法〈二连尾〉 尾数 3〈3尾〉 尾数 5〈5尾〉', 'fixed-groups 2'],
  [`玩法〈二中二〉 号码〈01〉 噪声〈拖〉 ${numbers('02', '03')} ${EACH}`, 'banker-drag 3 of 2'],
])('%s: %s', (note, told) => {
  const { groupingKind, groups, chooseCount, reasonCodes, state } = intentOf(note)
  // One size for each group: six numbers in threes give "3 3", while banker 01 with 02 and 03 is a
  // single group of "3".
  const sizes = groups.map(({ selectionTokenIds }) => selectionTokenIds.length).join(' ')
  expect(`${groupingKind.value} ${sizes}${chooseCount ? ` of ${chooseCount}` : ''}`).toBe(told)
  expect([state, reasonCodes]).toEqual(['resolved', []])
})

// In the last two notes the count is right, six signs, but one sign stands twice.
test.each([
  ['金额〈10〉', 'unresolved group-boundary-unresolved'],
  [`玩法〈特码〉 ${SYSTEM} 号码〈01〉`, 'unsupported gameplay-grouping-unsupported'],
  [`玩法〈三中三〉 ${SYSTEM} ${numbers('01', '02')}`, 'unresolved system-selection-pool-insufficient'],
  [`玩法〈五连肖〉 ${SYSTEM} ${zodiacs('鼠牛虎兔龙鼠')}`, 'unresolved duplicate-selection-in-group'],
  [`玩法〈六肖中特〉 ${zodiacs('鼠牛虎兔龙龙')}`, 'unresolved duplicate-selection-in-group'],
  // One number short of a bet, it is still one list.
])('%s is %s', (note, told) => {
  const { state, reasonCodes } = intentOf(note)
  expect([state, ...reasonCodes].join(' ')).toBe(told)
})

test('groups that could not be cut say so', () => {
  // Seven numbers in threes leave one over. Both codes are expected, in this order.
  const { reasonCodes } = intentOf(`玩法〈三中三〉 ${numbers('01', '02', '03', '04', '05', '06', '07')}`)
  expect(reasonCodes).toEqual(['group-boundary-unresolved', 'fixed-group-size-mismatch'])
})
