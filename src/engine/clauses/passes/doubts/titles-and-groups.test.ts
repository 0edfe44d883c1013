import { expect, test } from 'vitest'
import { doubts, EACH } from './doubts-for-tests'
import {
  holdsCountLikePlay,
  holdsListBeforeUnknownPlay,
  holdsNumbersBelowPlay,
  holdsSignsBelowPlay,
  holdsTitleInList,
} from './titles-and-groups'

const TAILS = `属性 2尾〈2〉 噪声〈.〉 属性 4尾〈4尾〉 ${EACH}`

test.each([
  [['玩法〈二连尾〉 尾数〈1〉 尾数〈3〉 金额〈10〉', TAILS], true],
  [['玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 金额〈10〉', TAILS], false],
  [['~玩法〈二连尾〉', TAILS], false], // it has no other order to rule
  [['玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 金额〈10〉', `生肖〈虎〉 生肖〈兔〉 ${EACH}`], true],
  [['玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 金额〈10〉', `生肖〈虎〉 ${EACH}`], false],
  [['玩法 平尾〈平特〉 尾数〈8〉 金额〈100〉', '生肖〈鸡〉 金额〈50〉'], true],
  [['玩法〈平尾〉 尾数〈8〉 金额〈100〉', '生肖〈鸡〉 金额〈50〉'], false],
  [['玩法 平尾〈平特〉 尾数〈8〉 金额〈100〉', `生肖〈鸡〉 号码〈05〉 ${EACH}`], false],
  [['玩法〈特肖〉 生肖〈鼠〉 金额〈10〉', `噪声〈\n\n〉 生肖〈虎〉 ${EACH}`], true],
  [['玩法〈特肖〉 生肖〈鼠〉 金额〈10〉', '生肖〈虎〉 介词〈各号〉{pricing.per-selection} 金额〈10〉'], false],
  [['玩法〈特肖〉 生肖〈鼠〉 金额〈10〉', '生肖〈虎〉 介词〈每个〉{pricing.per-selection} 金额〈10〉'], true], // each sign
  [['玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 金额〈10〉', `彩种〈香港〉 生肖〈虎〉 生肖〈兔〉 ${EACH}`], false],
])('the title above may rule a group: %j', (notes, isDoubtful) =>
  expect(doubts(holdsSignsBelowPlay, ...notes).at(-1)).toBe(isDoubtful),
)

const EACH_NUMBER = '介词〈各数〉{pricing.per-selection} 金额〈5〉'

test.each([
  [`玩法〈特肖〉 生肖〈龙〉 噪声〈\n〉 生肖〈鼠〉 ${EACH_NUMBER}`, true],
  [`玩法〈特肖〉 生肖〈龙〉 噪声〈\n〉 生肖〈鼠〉 ${EACH}`, false],
  [`玩法〈特肖〉 噪声〈\n〉 生肖〈鼠〉 ${EACH_NUMBER}`, false], // it rules the line below
  [`玩法〈特肖〉 生肖〈龙〉 生肖〈鼠〉 ${EACH_NUMBER}`, false],
  [`玩法〈二连肖〉 生肖〈龙〉 生肖〈鼠〉 ${EACH_NUMBER}`, true], // nor are groups priced by the number
])('the play may hold only the signs of its line: %j', (note, isDoubtful) =>
  expect(doubts(holdsNumbersBelowPlay, note)).toEqual([isDoubtful]),
)

test.each([
  [`玩法 六肖中特〈六肖〉 生肖〈鼠〉 ${EACH}`, true],
  ['玩法 六肖中特〈六肖〉 生肖〈鼠〉 金额〈10〉', false],
  [`玩法〈六肖中特〉 生肖〈鼠〉 ${EACH}`, false],
])('the stake may be for each of the signs: %s', (note, isDoubtful) =>
  expect(doubts(holdsCountLikePlay, note)).toEqual([isDoubtful]),
)

test.each([
  [`号码〈05〉 玩法〈特码〉 号码〈02〉 ${EACH}`, true],
  [`号码〈05〉 玩法〈二中二〉 号码〈02〉 ${EACH}`, false], // one group
])('the title may name only the numbers behind it: %s', (note, isDoubtful) =>
  expect(doubts(holdsTitleInList, note)).toEqual([isDoubtful]),
)

test.each([
  [`号码〈05〉 ${EACH} 玩法〈特碰〉`, true],
  [`号码〈05〉 ${EACH} 玩法 二中二〈二中〉 玩法 特码〈特〉`, true],
  [`号码〈05〉 ${EACH} 玩法〈特码〉`, false],
  [`号码〈05〉 ${EACH} 噪声〈\n〉 玩法〈特碰〉`, false],
])('a play that nobody can book may be theirs: %s', (note, isDoubtful) =>
  expect(doubts(holdsListBeforeUnknownPlay, note)[0]).toBe(isDoubtful),
)
