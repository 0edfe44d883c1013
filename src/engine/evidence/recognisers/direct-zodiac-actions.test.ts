import { expect, test } from 'vitest'
import { cpuMs } from '../../../../tests/cpu-time'
import { scanWith } from '../scan-for-tests'
import { told, toldWithKnowledge } from '../tokens-for-tests'
import { directZodiacActions } from './direct-zodiac-actions'

test.each([
  ['鼠马数个10', '介词 数各〈数个〉 金额〈10〉'],
  ['鼠,马数10元', '介词 各〈数〉 金额〈10〉 单位〈元〉'],
  ['鼠数字10', '介词 各〈数字〉 金额〈10〉'],
  ['鼠数10x', ''],

  ['鼠肖10', '玩法 特肖〈肖〉 金额〈10〉'],
  ['鼠肖10。24各5', '玩法 特肖〈肖〉 金额〈10〉'],
  ['鼠马肖10', ''], // is it the price of both?
  ['鼠肖10号', ''],
  ['鼠肖1,000期', ''],

  ['虎狗买特肖10元', '命令 place-order〈买〉 玩法〈特肖〉 金额〈10〉 单位〈元〉'],
  ['买特肖虎狗10', '命令 place-order〈买〉 玩法〈特肖〉 金额〈10〉'],
  ['虎狗特肖买10', '命令 place-order〈买〉 玩法〈特肖〉 金额〈10〉'],
  ['虎狗买平特一肖千五', '命令 place-order〈买〉 玩法〈平特一肖〉 金额 1500〈千五〉'],
  ['虎狗买特肖0', ''],

  ['鼠10 马20 包肖', '噪声 place-order〈包〉 玩法 特肖〈肖〉'],
  ['好 鼠10元马20，牛 买新澳包肖', '噪声 place-order〈包〉 玩法 特肖〈肖〉'],
  ['牛虎 鼠10包肖共10', '噪声 place-order〈包〉 玩法 特肖〈肖〉'],
  ['好鼠10包肖', ''],
  ['新澳 鼠10 马20 包肖', ''],
  ['鼠肖5 马20 包肖', '玩法 特肖〈肖〉 金额〈5〉'], // there is a play already
  ['鼠10包肖子', ''],

  ['鼠马各包10', '玩法 特肖〈包〉 金额〈10〉'],
  ['鼠包10元 ', '玩法 特肖〈包〉 金额〈10〉 单位〈元〉'],
  ['鼠包10x', ''],
  ['平特虎50，包鼠马各10', '玩法 特肖〈包〉'],
  ['平特包鼠10', ''],
])('%j', (text, tokens) => expect(told(scanWith(text, directZodiacActions))).toBe(tokens))

test('the command tells what it is made of, the play which word it was', () =>
  expect(toldWithKnowledge(scanWith('虎狗再包肖10', directZodiacActions))).toBe(
    '命令 place-order〈再包〉{ontology.command.place.context-closed ontology.command.repeat-place-modifier ontology.command.direct-zodiac-cover-verb} ' +
      '玩法 特肖〈肖〉{gameplay.special-zodiac ontology.gameplay.direct-zodiac-action.context-closed} ' +
      '金额〈10〉{ontology.amount.direct-zodiac-action.context-closed}',
  ))

test.each(['鼠10 ', '鼠10  #', '鼠10牛20 ', '鼠', '鼠 ', '1', ' ', '鼠10包肖 '])(
  'thousands of %j take no time',
  (piece) => {
    const started = cpuMs()
    scanWith(`鼠10${piece.repeat(10_000 / piece.length)}x包肖`, directZodiacActions)
    expect(cpuMs() - started).toBeLessThan(1000)
  },
)
