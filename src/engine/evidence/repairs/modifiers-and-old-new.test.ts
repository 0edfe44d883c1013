/*
 * Feeds notes through the whole chain of repairs and compares the complete token list, not just
 * the changes. A row with a single entry expects its note back unchanged, since the expectation
 * defaults to the note. Joined words and split-off regions stand at the end of the list, so the
 * expected order is not always that of the text.
 */
import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { setUpScan } from '../scan-setup'
import { textOf, told, written } from '../tokens-for-tests'
import { modifiersAndOldNew } from './modifiers-and-old-new'

const repaired = (note: string) => {
  const tokens = written(note)
  return modifiersAndOldNew(tokens, setUpScan(textOf(tokens)))
}

const ORDER = '号码〈01〉 介词〈各〉 金额〈10〉'

// 15期01 in one token blocks the range, because the word would end in the middle of that token.
test.each([
  [`${ORDER} 噪声〈再〉 介词〈加〉 金额〈5〉`, `${ORDER} 金额〈5〉 噪声 unresolved-business-modifier〈再加〉`],
  // Nothing in pieces, nothing to join; and no token loses a part of its text.
  [`${ORDER} 噪声〈再加〉 金额〈5〉`],
  [`${ORDER} 噪声〈再〉 玩法〈加〉 金额〈5〉`],
  [`${ORDER} 噪声〈，再〉 介词〈加〉 金额〈5〉`],

  ['噪声〈第〉 号码〈12〉 噪声〈-〉 期数〈15期〉 号码〈01〉', '号码〈01〉 噪声 unresolved-period-range〈第12-15期〉'],
  ['噪声〈第〉 号码〈12〉 噪声〈-〉 期数〈15期01〉'],
  ['命令〈买〉 号码〈2〉 噪声〈-〉 期数〈3期〉', '命令〈买〉 噪声 unresolved-period-range〈2-3期〉'],

  [`噪声〈老新帮我〉 ${ORDER}`, `噪声〈帮我〉 ${ORDER} 彩种 老澳门六合彩〈老〉 彩种 新澳门六合彩〈新〉`],
  [`噪声〈老新〉 ${ORDER}`],
  [`噪声〈老新改成〉 ${ORDER}`],
  [`噪声〈老新帮我〉 ${ORDER} 噪声〈 〉 金额〈20〉`],
  [`噪声〈老新帮我〉 噪声〈\n〉 ${ORDER}`],
  [`玩法〈特码〉 噪声〈老新帮我〉 ${ORDER}`],

  [
    '生肖〈鼠〉 生肖〈牛〉 介词〈各〉 金额〈10〉 玩法〈肖〉',
    '生肖〈鼠〉 生肖〈牛〉 介词〈各〉 金额〈10〉 噪声 生肖分类〈肖〉',
  ],
  [
    `${ORDER} 生肖〈牛〉 介词〈各〉 金额〈10〉 噪声〈肖〉`,
    `${ORDER} 生肖〈牛〉 介词〈各〉 金额〈10〉 噪声 生肖分类〈肖〉`,
  ],
  ['生肖〈鼠〉 号码〈01〉 介词〈各〉 金额〈10〉 噪声〈肖〉'],
  ['生肖〈鼠〉 介词〈各号〉 金额〈10〉 噪声〈肖〉'],
  ['生肖〈鼠〉 介词〈各〉 金额〈10〉 单位〈元〉 噪声〈肖〉'],
])('%j', (note, tokens = note) => expect(told(repaired(note))).toBe(tokens))

// Guards against work that grows with the square of the token count: 3000 repetitions must stay
// under 2000 ms. Tokens and scan are made before the clock starts.
test.each(['噪声〈再〉 介词〈加〉', '生肖〈鼠〉 介词〈各〉 金额〈10〉 噪声〈肖〉'])(
  'thousands of %j take no time',
  (note) => {
    const tokens = written(Array.from({ length: 3000 }, () => note).join(' '))
    const scan = setUpScan(textOf(tokens))
    const started = cpuMs()
    modifiersAndOldNew(tokens, scan)
    expect(cpuMs() - started).toBeLessThan(2000)
  },
)
