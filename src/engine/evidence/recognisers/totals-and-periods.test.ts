import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { scanWith } from '../scan-for-tests'
import { setUpScan } from '../scan-setup'
import { told } from '../tokens-for-tests'
import { totalsAndPeriods } from './totals-and-periods'

test.each([
  ['合计：100', '合计 合计:100〈合计：100〉'],
  ['王总 01各10', ''], // a person, and a number that is played
  ['伙计28 36各10', ''],
  ['01各10共20。05各5', '合计〈共20〉'],
  ['共45\n每个数5元', '合计〈共45〉'],
  ['05 15各5共2个号10元', '合计〈共2〉 合计〈10元〉'],
  ['包红波共20', ''], // its price
  ['(3 x 10=30)', '合计 (3x10=30)〈(3 x 10=30)〉'],

  ['01.02.03各10*3=30，04各5', '合计〈*3=30〉'],
  ['01.02.03各10（30元）', '合计〈（30元）〉'],
  ['01.02.03各10（40元）', ''],
  ['01各10*12=20', ''],
  ['01.02各10共20.03各5', '合计〈共20〉'],
  // 20 may be for both groups together.
  ['二连肖 鼠牛 虎兔 共2组20', '合计〈共2〉 合计〈组20〉'],
  ['二中二 共2组 12.13/14.15各5', '合计〈共2〉'],
  ['三中三复式 01 02 03 04各5共4组\n二中二01 02各10', '合计〈共4〉'], // 二 is no total

  ['第123期', '期数〈第123期〉'],
  // Three draws are no period, and an order is for one draw.
  ['01各10 3期', '噪声 count-of-draws〈3期〉'],
  ['01各10 2倍', '噪声 count-of-draws〈2倍〉'],
  ['买3期 01各10', '噪声 count-of-draws〈3期〉'],
  ['05 17 29期各10', '噪声 count-of-draws〈29期〉'], // the number 29, or the draw?
  ['05各10。29期08各5', '期数〈29期〉'],
  ['05各29期', ''],
  ['3期 01各10', '期数〈3期〉'],
  ['期 12', '期数 期12〈期 12〉'],
  ['12023期', ''],
  ['鼠\n\n123门05', '期数 123门〈\n\n123门〉'], // the line break is part of it
  ['123门鼠各10', '期数〈123门〉'],
  ['123新，01各10', '期数〈123新〉'],
  ['12：', '期数〈12〉'],
  ['12：\n01各10', '期数〈12〉'],
  ['12：01各10', ''],
  ['400：', ''],
  ['2024新澳01各10', '期数〈2024〉'],
  ['6月5日 香港：01各10', '期数〈6月5日〉'],
  ['6月5日 20:15', ''],
  ['6月5号各10', ''],

  // 期 belongs to the word before it, and 01 is played.
  ['本期01.02各10', ''],
  ['今期 01 02各10', ''],
  ['下期01号各10', ''],
  ['第三期01.02各10', ''],
  ['新澳期120 01各10', '期数〈期120〉'],
  ['下期01各10', ''],
  ['本期123各10', '期数〈期123〉'],
  ['本期 12', '期数 期12〈期 12〉'],

  ['今晚鼠的生肖各10', '噪声 approved-business-prefix-annotation〈今晚〉 噪声 zodiac-selection-label〈的生肖〉'],
  ['05特10', '号码〈05〉 玩法 特码〈特〉 金额〈10〉'],
  ['期05特10', '期数〈期05〉'],
])('%j', (text, tokens) => expect(told(scanWith(text, totalsAndPeriods))).toBe(tokens))

test.each(['\n', ' ', '1 ', '1'])('thousands of %j take no time', (piece) => {
  const scan = setUpScan(`本期01${piece.repeat(10_000 / piece.length)}x`)
  const started = cpuMs()
  totalsAndPeriods(scan)
  expect(cpuMs() - started).toBeLessThan(1000)
})
