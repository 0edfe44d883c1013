import { expect, test } from 'vitest'
import { scanWith } from '../scan-for-tests'
import { told } from '../tokens-for-tests'
import { linkedGroupPrices } from './linked-group-prices'

test.each([
  ['01.02.03三中三澳10', '金额〈10〉'],
  ['04，01.02.03三中三香港10元，', '金额〈10〉'],
  ['01.02三中三澳10', ''],
  ['01.02.03.04三中三澳10', ''],
  ['01.02.03三中三澳10人', ''],

  ['二连 鼠牛各10 虎兔各20元', '金额〈10〉 金额〈20〉 单位〈元〉'],
  ['二连 鼠牛10三连鼠、牛、虎各五', '金额〈10〉 金额 5〈五〉'],
  ['三连 鼠牛各10', ''],
  ['二连 鼠牛各10连', ''],
  ['二连 鼠牛；虎兔各10', ''],

  ['鼠牛二连肖10共20', '金额〈10〉'],
  ['鼠鼠二连肖10', ''],
  ['鼠牛虎二连肖10', ''],
  ['鼠牛二连肖0', ''],
])('%s', (text, tokens) => expect(told(scanWith(text, linkedGroupPrices))).toBe(tokens))
