import { expect, test } from 'vitest'
import { written } from '../../evidence/tokens-for-tests'
import { prepared } from './prepared-for-tests'
import { shapeFacts } from './shape-facts'

const SYSTEM = '噪声〈复式〉{grouping.system-combination}'
const zodiacs = (names: string): string => [...names].map((name) => `生肖〈${name}〉`).join(' ')
const numbers = (codes: string): string =>
  codes
    .split(' ')
    .map((code) => `号码〈${code}〉`)
    .join(' ')
const tails = (digits: string): string => [...digits].map((digit) => `尾数〈${digit}〉`).join(' ')

function factsOf(note: string) {
  const { tail, system, ...general } = shapeFacts(prepared(written(note)))
  return { ...general, ...tail, ...system }
}

type Fact = keyof ReturnType<typeof factsOf>

// The shapes that a message has, of those that are asked for.
test.each<[string, Fact[], Fact[]]>([
  // 2026 is a year of 马.
  [`玩法〈二连肖带主肖〉 ${zodiacs('龙马马羊')}`, [], ['capabilityCategorySelectionMismatch']],
  [`玩法〈二连肖带主肖〉 ${zodiacs('龙蛇马羊')}`, ['capabilityCategorySelectionMismatch'], []],
  [`玩法〈二连肖带主肖〉 ${zodiacs('龙马马')}`, ['capabilityCategorySelectionMismatch'], []],
  ['玩法〈特肖带主肖〉', ['capabilityCategorySelectionMismatch'], []],
  [`玩法〈平尾零尾〉 ${tails('30')}`, [], ['capabilityCategorySelectionMismatch']],
  [
    `玩法〈平尾零尾〉{gameplay.ping-tail} ${tails('5')}`,
    ['pingTailRequested', 'capabilityCategorySelectionMismatch'],
    [],
  ],

  [`玩法〈平尾〉 ${tails('3')}`, ['pingTailRequested', 'tailShapeApproved'], []],
  [`玩法〈平尾〉 ${tails('34')}`, ['pingTailRequested'], ['tailShapeApproved']],
  [`玩法〈三连尾〉 ${tails('345')}`, ['linkedTailRequested', 'tailShapeApproved'], ['fixedSystemSyntax']],
  [`玩法〈三连尾〉 ${tails('3456')}`, ['linkedTailRequested'], ['tailShapeApproved']],
  [`玩法〈三连尾〉 ${SYSTEM} ${tails('3456')}`, ['tailShapeApproved', 'fixedSystemSyntax'], []],
  [`玩法〈三连尾〉 ${SYSTEM} ${tails('3445')}`, ['fixedSystemSyntax'], ['tailShapeApproved']],

  [`玩法〈特肖〉 ${numbers('01')}`, ['explicitZodiacGameplaySelectionMismatch'], []],

  [`玩法〈二连肖〉 ${SYSTEM} ${zodiacs('鼠牛虎')}`, ['fixedSystemSyntax'], []],
  [`玩法〈特码〉 ${SYSTEM} ${numbers('01 02')}`, [], ['fixedSystemSyntax']],
])('%s', (note, shapes, others) => {
  const facts = factsOf(note)
  expect([...shapes, ...others].filter((shape) => facts[shape])).toEqual(shapes)
})
