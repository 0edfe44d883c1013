import { expect, test } from 'vitest'
import { clausesOf } from '../clauses-for-tests'
import { tokensOfClause } from './doubt'
import { doubts, EACH } from './doubts-for-tests'
import { holdsCountLikePlay, holdsGroupOfTitleAbove, holdsPartOfPool } from './titles-and-groups'

const TAILS = `属性 2尾〈2〉 噪声〈.〉 属性 4尾〈4尾〉 ${EACH}`

test.each([
  [['玩法〈二连尾〉 尾数〈1〉 尾数〈3〉 金额〈10〉', TAILS], true],
  [['玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 金额〈10〉', TAILS], false],
  [['玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 金额〈10〉', `生肖〈虎〉 生肖〈兔〉 ${EACH}`], true],
  [['玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 金额〈10〉', `生肖〈虎〉 ${EACH}`], false],
  [['玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 金额〈10〉', `彩种〈香港〉 生肖〈虎〉 生肖〈兔〉 ${EACH}`], false],
])('the title above may rule a group: %j', (notes, isDoubtful) =>
  expect(doubts(holdsGroupOfTitleAbove, ...notes).at(-1)).toBe(isDoubtful),
)

test.each([
  ['玩法〈三连肖〉 噪声〈复式〉{grouping.system-combination}', true],
  ['玩法〈三连肖〉', false],
])('%s heads one pool, read as two groups', (title, isDoubtful) => {
  const { message, model } = clausesOf(
    `~${title}`,
    '生肖〈鼠〉 生肖〈牛〉 生肖〈虎〉',
    '生肖〈兔〉 生肖〈龙〉 生肖〈蛇〉',
  )
  const gameplays = message.tokens.filter(({ kind }) => kind === '玩法')
  const clauses = model.clauses.map((clause) => ({ ...tokensOfClause(message, clause), gameplays }))
  expect(clauses.map((clause) => holdsPartOfPool(message, clause))).toEqual([isDoubtful, isDoubtful])
})

test.each([
  [`玩法 六肖中特〈六肖〉 生肖〈鼠〉 ${EACH}`, true],
  ['玩法 六肖中特〈六肖〉 生肖〈鼠〉 金额〈10〉', false],
  [`玩法〈六肖中特〉 生肖〈鼠〉 ${EACH}`, false],
])('the stake may be for each of the signs: %s', (note, isDoubtful) =>
  expect(doubts(holdsCountLikePlay, note)).toEqual([isDoubtful]),
)
