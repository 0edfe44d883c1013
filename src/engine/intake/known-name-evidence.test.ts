/*
 * Runs one table of lines against one shared set of names to see which known names a head rests
 * on; an empty list means that no known name decides how the line is cut.
 */
import { expect, test } from 'vitest'
import { registeredWechatHeadEvidenceKeys } from './known-name-evidence'

/**
 * 李四 is known with and without its colon, so one head can yield two keys.
 */
const known = new Set(['张三', '8888', '特码', '李四', '李四:'])

test.each([
  ['张三:', '10号20元', []], // a sender for everybody
  ['张三: 10号20元', undefined, []],
  ['张三 12:30', '10号20元', []],
  ['8888:', '10号20元', ['8888']],
  ['８８８８: 好', undefined, ['8888']],
  ['特码 12:30 好', undefined, ['特码']],
  ['李四:', '10号20元', ['李四:', '李四']],
  ['张三', '12:30', ['张三']], // the time may be an order
  ['张三', '2024年1月5日 12:30', []],
  ['张三: 10号20元  特码: 11号30元  特码: 12号40元', undefined, ['特码']],
  ['早上好', undefined, []],
])('%s, then %s', (line, nextLine, keys) => {
  expect(registeredWechatHeadEvidenceKeys(line, nextLine, known)).toEqual(keys)
})
