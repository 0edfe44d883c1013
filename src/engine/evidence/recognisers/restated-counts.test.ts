import { expect, test } from 'vitest'
import { scanWith } from '../scan-for-tests'
import { told } from '../tokens-for-tests'
import { restatedCounts } from './restated-counts'

test.each([
  ['三中三复式01.02.03.04各10元，4组', '期数〈4〉 噪声〈组〉'],
  ['三中三复式01.02.03.04各10 4组共40', '期数〈4〉 噪声〈组〉 合计 40〈共40〉'],
  ['三中三复式01.02.03.04各10，4组50', ''], // the sum is another
  ['三中三复式01.02.03.04各10，5组', ''], // so is the count
  ['二连肖鼠牛，虎兔各20元2组40元', '期数〈2〉 噪声〈组〉 合计 40〈40元〉'],
  ['二连肖鼠牛各10\n三连肖复式鼠牛虎兔各5，4组', '期数〈4〉 噪声〈组〉'],
  ['二中二01拖02.03各10，2组', ''], // no list to count
  ['三中三复式01.02.03.04 4组20', ''], // without a price before it, 20 may be one
])('%s', (text, tokens) => expect(told(scanWith(text, restatedCounts))).toBe(tokens))
