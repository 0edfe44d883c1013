import { expect, test } from 'vitest'
import { analysed } from './analyses-for-tests'
import { clauseOutcomesOf } from './clause-outcomes'
import { withWrongTotals } from './declared-totals'
import { segmentMessages } from './message-segments'

test.each([
  ['01各10\n02各20\n共计30', []],
  ['01各10\n02各20\n共计50', ['共计50']],
  ['01各0.1\n02各0.2\n共计0.3', []],
  ['01.02各500\n共计1,000', []],
  ['共计20\n01各10', ['共计20']],
  // Each total speaks for the orders since the one before it.
  ['01各10\n02各20\n合计30\n03各10\n04各20\n合计40', ['合计40']],
  ['香港01各10\n老澳02各20\n共计50', ['共计50']],
  ['共计50', []],
  ['01.02各10 共30', ['共30']],
  ['01.02各10 共20', []],
  ['平特猴狗各20 共20', ['共20']],
  ['05=10，17=20，29=30，共50', ['共50']], // nobody leaves out the first
  ['05 17 29各10，一共4个', ['一共4个']],
  ['05到17各10，共13个号', []],
  ['鼠牛各号5，共2个', []],
  ['平特鸡100，05 17各10，共20', []],
  ['05=10\n17=20，29=30\n共50', []],
  ['香港01各10\n老澳02各20\n共计30', []], // all of them
  ['二中二01.02/03.04 共2组各10', []], // a count
  ['三中三3组各10：05 17 29，08 20 31', ['3组']], // one is missing
  ['平特狗50\n05 17各10\n共5注', ['共5']],
  ['共三单：平特狗50，05 17各10', ['共三']],
  ['共两单：平特狗50，05 17各10', []],
  ['三中三复式01 02 03 04每组10共5组', []],
  ['05 17 29各10，共3个60元', ['共3个60元']],
  ['05-10\n17-20\n29-10\n共3码40元', []],
  ['05 17各10就这三个', ['就这三个']],
  ['三中三每组5元 共3组\n05 17 29\n06 18 30', ['共3']],
  ['05各50；特码：07 15元一个 一共65', []], // read in parts
  ['统计28 36各20', ['计28']], // or a number
  ['01各10\n02\n共计50', []], // there is a question already
  ['买菜30，买米85，一共115\n01各10', []], // what was bought
  ['01各10\n刚下班，一共50', ['一共50']],
  ['05 17各10\n打车20，一共100', ['一共100']], // all that is to be paid
  ['05 17各10，加橙子20元，一起40', []],
])('a total is asked about when it fits nothing: %s', (text, asked) => {
  const analyses = analysed(segmentMessages(text, {}))
  const questions = withWrongTotals(clauseOutcomesOf(analyses), analyses, text).filter(({ clauseId }) =>
    clauseId.includes('turned'),
  )
  expect(questions.map(({ sourceRange: { start, end } }) => text.slice(start, end))).toEqual(asked)
})
