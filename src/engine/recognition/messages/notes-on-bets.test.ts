import { expect, test } from 'vitest'
import { scanMessages } from '../../evidence/scan-order-evidence'
import { only } from '../../language/groups'
import { withoutNotes } from './notes-on-bets'

test.each([
  ['05（船号）17（生日）各10', '05 17 各10'],
  ['08（重点）50，22（次重点）30', '08买 50，22买 30'],
  ['05\n17（生日）100', '05\n17 100'], // for both of them?
  ['10 22 34 46（鸡）各12', '10 22 34 46 各12'],
  ['03 13 23 33 43各5，就是3尾', '03 13 23 33 43各5 '],
  ['平特马50（不是特肖）', '平特马50 '],
  ['08 20各10，08是我的，20是我老伴的', '08 20各10 '],
])('%s', (text, order) => expect(withoutNotes(text, only(scanMessages([text]))).replace(/ +/gu, ' ')).toBe(order))

test.each([
  '05（50）', // its price
  '05（一半）50',
  '05（先别写）50',
  '05（香港）50',
  '10 22 34 47（鸡）各12',
  '10 22 34 46各12，就买鸡，100',
  '平特马50（不是平特）',
  '08 20各10，08是我的，25是我老伴的',
])('%s holds no note', (text) => expect(withoutNotes(text, only(scanMessages([text])))).toBe(text))
