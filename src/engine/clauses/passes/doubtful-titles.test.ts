import { expect, test } from 'vitest'
import { clausesOf } from './clauses-for-tests'
import { askAboutPartsOfTitles, askAboutTitlesBetweenLists } from './doubtful-titles'

const GROUP = '号码〈01〉 号码〈02〉 号码〈03〉'
const EACH = '介词〈各〉 金额〈20〉'
const titled = (first: string): string => `玩法〈三中三〉 号码〈${first}〉 号码〈04〉 号码〈05〉 ${EACH}`

// Whether the last clause is asked about.
test.each([
  [[GROUP, '~噪声〈 〉', titled('10')], true],
  [[GROUP, titled('06')], false],
  [[GROUP, '~噪声〈\n〉', titled('10')], false],
  [[`${GROUP} ${EACH}`, titled('10')], false],
  [['号码〈01〉 号码〈02〉', titled('10')], false],
  [[`号码〈05〉 玩法〈特码〉 号码〈02〉 ${EACH}`], true], // does the title go with the number before it?
  [[`号码〈05〉 玩法〈二中二〉 号码〈02〉 ${EACH}`], false],
])('%j', (notes, isAsked) => {
  const { message, model } = clausesOf(...notes)
  const asked = askAboutTitlesBetweenLists(message, model).issues.flatMap(({ clauseIds }) => clauseIds)
  expect(asked).toEqual(isAsked ? [model.clauses.at(-1)?.clauseId] : [])
})

const SIGN = '生肖〈鼠〉 金额〈10〉'

// Whether a clause is asked about that takes the title of another.
test.each([
  [[SIGN, '生肖〈虎〉 玩法〈平特一肖〉 金额〈10〉'], 0, 1, true],
  [[SIGN, '生肖〈虎〉 金额〈10〉 玩法〈平特一肖〉'], 0, 1, false],
  [[`玩法〈特码〉 号码〈16〉 ${EACH}`, `生肖〈鼠〉 生肖〈蛇〉 ${EACH}`, '玩法〈二连肖〉'], 1, 0, true],
  [[`玩法〈特码〉 号码〈16〉 ${EACH}`, `生肖〈鼠〉 生肖〈蛇〉 ${EACH}`, '噪声〈\n〉 玩法〈二连肖〉'], 1, 0, false],
  [[`${GROUP} ${EACH} 玩法〈二中二〉`, `噪声〈\n〉 玩法〈三中三〉 ${GROUP} ${EACH}`], 1, 0, true],
  [['号码〈01〉 号码〈02〉 玩法〈二中二〉 金额〈10〉', '~噪声〈 〉', `${GROUP} ${EACH}`], 1, 0, true],
  [['号码〈01〉 玩法〈特码〉 金额〈10〉', '~噪声〈 〉', `${GROUP} ${EACH}`], 1, 0, false],
  [[`玩法〈二中二〉 ${GROUP} ${EACH}`, `噪声〈\n〉 玩法〈三中三〉 ${GROUP} ${EACH}`], 1, 0, false],
  [[`${GROUP} ${EACH} 玩法〈三中三〉`, `${GROUP} ${EACH}`], 0, 0, true],
  [[`${GROUP} ${EACH} 玩法〈三中三〉`, `噪声〈，〉 ${GROUP} ${EACH}`], 0, 0, false],
])('%j', (notes, place, owner, isAsked) => {
  const { message, model } = clausesOf(...notes)
  const gameplayTokenIds = model.clauses[owner]?.gameplayTokenIds ?? []
  const clauses = model.clauses.map((clause, index) => (index === place ? { ...clause, gameplayTokenIds } : clause))
  const asked = askAboutTitlesBetweenLists(message, { ...model, clauses }).issues.flatMap(({ clauseIds }) => clauseIds)
  expect(asked.includes(clauses[place]?.clauseId ?? '')).toBe(isAsked)
})

test.each([
  ['噪声〈平〉', '属性〈3尾〉', true],
  ['噪声〈连〉 噪声〈 〉', '生肖〈鼠〉 生肖〈牛〉', true],
  ['噪声〈平〉 噪声〈，〉', '属性〈3尾〉', false],
  ['噪声〈平〉', '玩法〈特码〉 号码〈03〉', false],
  ['噪声〈正码〉', '号码〈03〉', true],
])('%s before %s', (part, order, isAsked) => {
  const { message, model } = clausesOf(`~${part}`, `${order} ${EACH}`)
  const { clauses, issues } = askAboutPartsOfTitles(message, model)
  expect(issues.length > 0).toBe(isAsked)
  expect(clauses[0]?.sourceRange.start === 0).toBe(isAsked)
})

// A play that nobody knows rules the orders below it, up to the next play.
test.each([
  ['正码', '号码〈04〉', [true, true]],
  ['正码', '玩法〈特码〉 号码〈04〉', [true, false]],
  ['老彩', '彩种〈香港〉 号码〈04〉', [true, false]],
  ['今晚不开', '彩种〈香港〉 号码〈04〉', [true, false]],
  ['好的', '号码〈04〉', [false, false]],
])('%s above 03, and %s', (title, next, areAsked) => {
  const { message, model } = clausesOf(
    `~噪声〈${title}〉 噪声〈\n〉`,
    `号码〈03〉 ${EACH}`,
    `噪声〈\n〉 ${next} ${EACH}`,
  )
  const asked = askAboutPartsOfTitles(message, model).issues.flatMap(({ clauseIds }) => clauseIds)
  expect(model.clauses.map(({ clauseId }) => asked.includes(clauseId))).toEqual(areAsked)
})
