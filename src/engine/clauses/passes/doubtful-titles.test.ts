import { expect, test } from 'vitest'
import { clausesOf } from './clauses-for-tests'
import { askAboutTitlesBetweenLists } from './doubtful-titles'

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
])('%j', (notes, isAsked) => {
  const { message, model } = clausesOf(...notes)
  const asked = askAboutTitlesBetweenLists(message, model).issues.flatMap(({ clauseIds }) => clauseIds)
  expect(asked).toEqual(isAsked ? [model.clauses.at(-1)?.clauseId] : [])
})
