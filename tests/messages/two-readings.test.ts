/*
 * Gives the recognizer texts that can be understood in two ways and checks that their beginning is
 * asked about and not booked. Each answer is parsed from JSON, an error in it fails the case, and
 * the starts of questions and orders are then compared with 0.
 */
import { expect, test } from 'vitest'
import { AndroidSemanticRecognizer } from '../../src/engine/orders/engine-interface'
import type { RecognitionWireResult } from '../../src/engine/orders/wire-records'

// Each would be booked if nobody asked about its doubt.
test.each([
  '12号50.24号30',
  '12各1001 02各10',
  '26，27.5元',
  '羊平特-20 老澳\n牛20',
  '20:15: 01各10',
  '12号开奖 24各10',
  '各10，01.02各20',
  '鼠牛各10共20',
  '22-23',
  '10-20\n17-35-26各200',
  '25以上各5',
  '24-25\n22-23',
  '33 20，44 50',
  '今天肉价28，买28',
  '40-49各2',
  '05-15号每个10元',
  '05/12500',
  '05号17 29各10',
  '27#8，25.41各5',
  '鸡狗/猪鼠二连肖各5五毛',
  '鸡鸡 平特100',
  '特肖虎50 兔50 都是平特',
  '牛牛 05各10',
  '41；特肖龙',
  '05各两块半',
  '鼠 30 17各20',
  '平特鸡五十多买羊二十',
  '香港快封了，08 28各50',
  '香港平特猪50 老澳',
  '平特兔100\n兔就50吧',
  '08 18各20\n18买10块就行',
  '龙各号五百二号各五十',
  '12.19.05.22/01.02.03.04二中二复式各10',
  '二中二复式06 17 28\n01 12 23\n每组3\n有没有36',
  '包红波=10',
  '包红波各100',
  '三中三\n05.11.17.23各5\n红波各10',
  '五不中复式\n05.11.17.23.29.30各5\n马各10',
  '01,02,03 20\n04.05各20',
  '46。22/29。18\n二中二50',
  '平特\n号码：鸡100',
  '09 10 12\n07=20',
  '平特尾6 40，2尾各15',
  '平尾\n8=50 18=50',
  '05 17 29各15三中三 01 02 03 20元',
  '三中三复式01.02.03.04 10，05.06各5',
  '三中三复式各10\n03.12.25.38=4组\n07.16.29.33',
  // What is said beside an order may take it back.
  '01各10 算了吧',
  '多打了01各10',
  '没打马各10',
  '免了 12各10',
  '12各10没中',
  '昨晚的01各10',
  '连鼠牛各10',
])('%j has two readings and begins with a question', (text) => {
  const result: RecognitionWireResult = JSON.parse(AndroidSemanticRecognizer.recognize(text))
  if ('error' in result) throw new Error(result.error)
  // One question at the very start is enough; others may follow further on.
  expect(result.pending.map(({ review }) => review.businessSourceRange.start)).toContain(0)
  // An order that starts later is allowed, but one at 0 fails the case even when a question starts
  // there too.
  expect(result.orders.map(({ start }) => start)).not.toContain(0)
})
