import { expect, test } from 'vitest'
import { analysed, segmentsOf } from './analyses-for-tests'
import { clauseOutcomesOf } from './clause-outcomes'
import { withoutRepeatedSums } from './repeated-sums'

test.each([
  [['甲：01.02各10', '丙：20'], 0],
  [['甲：01.02各10', '乙：03各30', '丙：甲20 乙30 共50'], 0],
  [['老顾20\n梅姐50\n合计70'], 0],
  [['甲：01.02各10', '丙：30'], 1], // nothing costs that
  [['甲：01.02各10', '丙：鼠牛20'], 1], // signs
  [['甲：01.02各10', '甲：老澳20'], 1], // the same there?
  [['10 20 30 共60'], 1], // numbers without a price
])('%j leaves %i questions', (texts, questions) => {
  const analyses = analysed(segmentsOf(...texts))
  const left = withoutRepeatedSums(clauseOutcomesOf(analyses), analyses)
  expect(left.filter(({ projection }) => !projection.ok)).toHaveLength(questions)
})
