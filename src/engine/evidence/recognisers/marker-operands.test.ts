import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { scanWith } from '../scan-for-tests'
import { setUpScan } from '../scan-setup'
import { told, toldWithKnowledge } from '../tokens-for-tests'
import { commaPriceOperandBoundary, markerOperands } from './marker-operands'

test.each([
  ['各1.5万', '金额 15000〈1.5万〉'],
  ['各1.2.3', '噪声 malformed-mixed-amount〈1.2.3〉'],
  ['各1,5万', '噪声 malformed-mixed-amount〈1,5万〉'],
  ['各1,000万', '噪声 malformed-mixed-amount〈1,000万〉'],
  ['各廿五', '噪声 malformed-mixed-amount〈廿五〉'],
  ['各8 千元', '噪声 malformed-mixed-amount〈8 千〉'], // 8000, not 8

  // Plain amounts belong to those who know what stands around them.
  ['各1,000', ''],
  ['各10,01,02各5', ''],
  ['各10，01，02各5', ''],
  ['各5十', ''],
  ['各8 万事如意', ''],
  ['各8\n千', ''],
  ['各5 十二各10', ''],
  ['各啊三百', ''],
  ['01各10。5万', ''], // a full stop is no decimal point

  // Numbers behind a marker that has its price already are priced by the next one.
  ['鼠10元一个01.02.03各5', ''],
  ['鼠各\n01.02.03各5', ''],
  ['鼠各01.02.03各5', '噪声 malformed-mixed-amount〈01.02.03〉'],
  ['各01.02.03各5', ''], // this 各 stands for 买
  ['各五01.02各10', '金额 5〈五〉'],
  ['各五01.02\n鼠各10', '噪声 malformed-mixed-amount〈五01.02〉'],

  // Words that begin inside the operand
  ['各10一起', ''],
  ['各10一共20', ''],
  ['各5三中三', ''],
  ['各一百,三中三11', ''],

  ['各五五', '噪声 malformed-chinese-amount〈五五〉'],
  ['各五五10', '噪声 malformed-mixed-amount〈五五10〉'], // told once
  ['各 \n五五', ''],
])('%j', (text, tokens) => expect(told(scanWith(text, markerOperands))).toBe(tokens))

test('a malformed operand is known by its id: the next step looks for its unit', () =>
  expect(toldWithKnowledge(scanWith('各1.2.3元', markerOperands))).toBe(
    '噪声 malformed-mixed-amount〈1.2.3〉{ontology.amount.malformed-mixed-operand}',
  ))

test.each([
  ['5,01,02', false, '5'],
  ['5,01,02', true, '5,01'], // before "=" stands one number
  ['5,01号、十二', false, '5'],
  ['1,000', false, undefined],
  ['1,00', false, undefined],
  ['1,000,01', false, '1,000'],
  ['5，100，02', false, '5'],
  ['5，100', false, undefined],
  ['50,三中三11,44,48', false, undefined], // the list belongs to 三中三
  ['5,,02', false, '5,'],
  ['5,01,牛', false, undefined],
])('the price in %s各3, one number behind it: %s', (text, commaFreePool, price) => {
  const boundary = commaPriceOperandBoundary(setUpScan(`鼠各${text}各3`), 2, 2 + text.length, commaFreePool)
  expect(boundary).toEqual(price && { separator: 2 + price.length, ownedAmount: price })
})

test.each(['各', '01 ', '1,', '各1十', '各五五1', '各1.1', ' ', '十', '.', '9'])(
  'thousands of %j take no time',
  (piece) => {
    const started = cpuMs()
    scanWith(`鼠各10${piece.repeat(10_000 / piece.length)}x各3`, markerOperands)
    expect(cpuMs() - started).toBeLessThan(1000)
  },
)
