import { expect, test } from 'vitest'
import { clausesOf } from './clauses-for-tests'
import { askAboutListsBelowGroups } from './doubtful-groups'

const EACH = '介词〈各〉 金额〈10〉'
const GROUP = `玩法〈三中三〉 号码〈01〉 号码〈02〉 号码〈03〉 ${EACH}`

// Whether the last clause is asked about.
test.each([
  [[GROUP, `号码〈04〉 号码〈05〉 ${EACH}`], true],
  [[`玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 ${EACH}`, `生肖〈虎〉 生肖〈兔〉 生肖〈龙〉 ${EACH}`], true],
  [[`玩法〈二连肖〉 生肖〈鼠〉 生肖〈牛〉 ${EACH}`, `号码〈04〉 号码〈05〉 ${EACH}`], false],
  [[GROUP, `号码〈04〉 ${EACH}`], false],
  [[GROUP, '号码〈04〉 号码〈05〉 介词〈各号〉{pricing.per-selection} 金额〈10〉'], false],
  [[GROUP, `彩种〈香港〉 号码〈04〉 号码〈05〉 ${EACH}`], false],
  [[`玩法〈特码〉 号码〈01〉 ${EACH}`, `号码〈04〉 号码〈05〉 ${EACH}`], false],
])('%j', (notes, isAsked) => {
  const { message, model } = clausesOf(...notes)
  const asked = askAboutListsBelowGroups(message, model).issues.flatMap(({ clauseIds }) => clauseIds)
  expect(asked).toEqual(isAsked ? [model.clauses.at(-1)?.clauseId] : [])
})
