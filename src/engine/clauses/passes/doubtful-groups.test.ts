import { expect, test } from 'vitest'
import { clausesOf } from './clauses-for-tests'
import { askAboutListsBelowGroups } from './doubtful-groups'

const EACH = '介词〈各〉 金额〈10〉'
const GROUP = `玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈03〉 ${EACH}`

const EACH_NUMBER = '介词〈各号〉{pricing.per-selection} 金额〈10〉'
const PLAIN_SIGN = '生肖〈牛〉 金额〈20〉{ontology.amount.single-zodiac-local-bare}'

// Whether the last clause is asked about.
test.each([
  [[GROUP, `号码〈04〉 号码〈05〉 ${EACH}`], true],
  [[`玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 ${EACH}`, `生肖〈虎〉 生肖〈兔〉 生肖〈龙〉 ${EACH}`], true],
  [[`玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 ${EACH}`, `号码〈04〉 号码〈05〉 ${EACH}`], false],
  [[GROUP, `号码〈04〉 ${EACH}`], false],
  [[GROUP, `号码〈04〉 号码〈05〉 ${EACH_NUMBER}`], false],
  [[`号码〈01〉 号码〈02〉 号码〈03〉 ${EACH} 玩法〈三中三〉`, `噪声〈\n〉 号码〈04〉 号码〈05〉 ${EACH}`], true],
  [[`号码〈01〉 号码〈02〉 号码〈03〉 玩法〈三中三〉 ${EACH}`, `噪声〈\n〉 号码〈04〉 号码〈05〉 ${EACH}`], false],
  [[`生肖〈鼠〉 生肖〈牛〉 玩法〈二连肖〉 ${EACH}`, `噪声〈\n〉 生肖〈虎〉 生肖〈兔〉 ${EACH}`], true],
  // 各号 tells numbers, unless it has priced a sign before. 每个 may be each sign in any case.
  [[`玩法〈平特一肖〉 生肖〈鼠〉 ${EACH}`, `生肖〈牛〉 ${EACH_NUMBER}`], false],
  [[`玩法〈平特一肖〉 生肖〈鼠〉 ${EACH_NUMBER}`, `生肖〈牛〉 ${EACH_NUMBER}`], true],
  [[`玩法〈平特一肖〉 生肖〈鼠〉 ${EACH}`, '生肖〈牛〉 介词〈每个〉{pricing.per-selection} 金额〈10〉'], true],
  // A sign with a plain price is for 特肖 in any case.
  [
    [
      `玩法〈特肖〉 生肖〈鼠〉 ${EACH}`,
      `噪声〈
〉 ${PLAIN_SIGN}`,
    ],
    false,
  ],
  [
    [
      `玩法〈平特一肖〉 生肖〈鼠〉 ${EACH}`,
      `噪声〈
〉 ${PLAIN_SIGN}`,
    ],
    true,
  ],
  [[GROUP, `彩种〈香港〉 号码〈04〉 号码〈05〉 ${EACH}`], false],
  [[`玩法〈特码〉 号码〈01〉 ${EACH}`, `号码〈04〉 号码〈05〉 ${EACH}`], false],
])('%j', (notes, isAsked) => {
  const { message, model } = clausesOf(...notes)
  const asked = askAboutListsBelowGroups(message, model).issues.flatMap(({ clauseIds }) => clauseIds)
  expect(asked).toEqual(isAsked ? [model.clauses.at(-1)?.clauseId] : [])
})

test('one list that is asked about does not settle the next', () => {
  const { message, model } = clausesOf(GROUP, `号码〈04〉 号码〈05〉 ${EACH}`, `号码〈06〉 号码〈07〉 ${EACH}`)
  expect(askAboutListsBelowGroups(message, model).issues).toHaveLength(2)
})

test.each([
  [`号码〈01〉 号码〈02〉 号码〈03〉 玩法〈三中三〉 ${EACH}`, true],
  [GROUP, false], // a title holds for the groups below
  [`生肖〈鼠〉 玩法〈平特一肖〉 ${EACH}`, true],
  [`玩法〈平特一肖〉 生肖〈鼠〉 ${EACH}`, false],
])('%s and three numbers that borrow its play', (above, isAsked) => {
  const { message, model } = clausesOf(above, `~噪声〈\n〉`, `号码〈04〉 号码〈05〉 号码〈06〉 ${EACH}`)
  const gameplayTokenIds = model.clauses[0]?.gameplayTokenIds ?? []
  const clauses = model.clauses.map((clause) => ({ ...clause, gameplayTokenIds }))
  const { issues } = askAboutListsBelowGroups(message, { ...model, clauses })
  expect(issues.flatMap(({ clauseIds }) => clauseIds)).toEqual(isAsked ? [clauses[1]?.clauseId] : [])
})

test.each([
  ['生肖〈牛〉 金额〈20〉', 0],
  [`生肖〈牛〉 ${EACH}`, 1],
])('鼠平特10 above %s that borrows its play', (below, asked) => {
  const { message, model } = clausesOf('生肖〈鼠〉 玩法〈平特一肖〉 金额〈10〉', '~噪声〈\n〉', below)
  const gameplayTokenIds = model.clauses[0]?.gameplayTokenIds ?? []
  const clauses = model.clauses.map((clause) => ({ ...clause, gameplayTokenIds }))
  expect(askAboutListsBelowGroups(message, { ...model, clauses }).issues).toHaveLength(asked)
})
