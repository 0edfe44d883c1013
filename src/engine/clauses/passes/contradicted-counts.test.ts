import { expect, test } from 'vitest'
import { clausesOf } from './clauses-for-tests'
import { askAboutContradictedCounts } from './contradicted-counts'

const EACH = '介词〈各〉 金额〈10〉'
const SIGNS = `生肖〈鼠〉 生肖〈牛〉 ${EACH}`
const RANGE = `号码〈20〉 噪声〈-〉 号码〈25〉 ${EACH}`

// Which orders are asked about because the total fits another reading.
test.each([
  [[SIGNS, '~合计〈共20〉'], ['clause-1']],
  [[SIGNS, '~合计〈共80〉'], []],
  [[`玩法〈平特一肖〉 ${SIGNS}`, '~合计〈共20〉'], []],
  [[RANGE, '~合计〈共60〉'], ['clause-1']],
  [[RANGE, '~合计〈共20〉'], []],
  [[`号码〈01〉 ${EACH}`, SIGNS, '~合计〈共30〉'], ['clause-2']],
  [[SIGNS, '~合计〈共80〉', RANGE, '~合计〈共60〉'], ['clause-3']],
])('%j', (notes, asked) => {
  const { message, model } = clausesOf(...notes)
  expect(askAboutContradictedCounts(message, model).issues.flatMap(({ clauseIds }) => clauseIds)).toEqual(asked)
})
