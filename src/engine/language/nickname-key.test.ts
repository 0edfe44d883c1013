import { expect, test } from 'vitest'
import { normalizeNicknameKey } from './nickname-key'

test.each([
  ['Ａｂｃ～！', 'Abc~!'],
  ['abc', 'abc'],
  [' \u3000小\u3000莫 \n', '小 莫'],
  ['￥，。', '￥,。'],
  ['\u3000 ', ''],
])('%j is %j', (nickname, key) => expect(normalizeNicknameKey(nickname)).toBe(key))
