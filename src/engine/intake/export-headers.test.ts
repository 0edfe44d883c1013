import fc from 'fast-check'
import { expect, test } from 'vitest'
import { isBusinessSemanticHeader } from './business-headings'
import { officialWechatSemanticView, withNamesAhead } from './export-headers'

/** A slash ends a line. */
const viewOf = (text: string) => view(text.replaceAll('/', '\n')).replaceAll('\n', '/')
const view = (text: string) => officialWechatSemanticView(text, isBusinessSemanticHeader)

const PREFACE = '微信群上的聊天记录如下，请查收。'

test.each([
  [`${PREFACE}//张三  12:30/1各10`, `${PREFACE}//张三:      /1各10`],
  ['张三  12:30/1各10/李四  12:31/2各10', '张三:      /1各10/李四:      /2各10'],
  ['  张三\u3000 7:05 /1各10', '张三:        /1各10'],
  ['-- 2024-05-06 --/张三  12:30/1各10', '-- 2024-05-06 --/张三:      /1各10'],
  [
    `${PREFACE}/张三  12:30/-- 2024年5月6日 --/李四  12:31/2各10`,
    `${PREFACE}/张三  12:30/-- 2024年5月6日 --/李四:      /2各10`,
  ],
  ['张三  12:30\r/1各10', '张三:      \r/1各10'],
])('%s', (text, seen) => expect(viewOf(text)).toBe(seen))

test.each([
  '你好/张三  12:30/1各10', // one head in a chat may be anything
  '张三  12:30/李四  12:31/1各10',
  `${PREFACE}/张三  12:30/`,
  ...['张三  24:00', '张三  9:5', '张三  12：30', '张三 12:30 下午'].map((line) => `${line}/1各10`),
  // Neither dates, numbers and sentences about the draw nor headings are senders.
  ...['2024年5月6日', '5-6', '138 0000', '今晚开奖', '特码'].map((name) => `${name} 12:30/1各10`),
  `${'张'.repeat(25)} 12:30/1各10`,
])('%s stays as it is', (text) => expect(viewOf(text)).toBe(text))

test.each([
  ['2026-05-06 20:15:33 海哥(30187)\n1各10', '海哥(30187) 2026-05-06 20:15:33\n1各10'],
  ['2026/5/6 周三 20:15 海哥(30187)\n1各10', '海哥(30187) 2026/5/6 周三 20:15\n1各10'],
  ['[2026/5/6 20:15] 海哥: 1各10', '                 海哥: 1各10'],
  ['【20:15】海哥: 1各10', '       海哥: 1各10'],
  ['[20:15] 海哥: 1各10', '        海哥: 1各10'],
  ['1、海哥: 1各10\n2、阿芳: 2各10', '  海哥: 1各10\n  阿芳: 2各10'],
  ['14/06/2026, 20:11 - 海哥: 1各10', '                    海哥: 1各10'],
  ['海哥, [14.06.2026 20:11]\n1各10', '海哥:                   \n1各10'],
  ['晚上8:03\n海哥\n1各10\n\n20:05\n阿芳\n2各10', '海哥\n晚上8:03\n1各10\n\n阿芳\n20:05\n2各10'],
  ['[2026/6/14 20:15] 就这样: 1各10', '就这样 20:15              1各10'], // a phrase that only its time proves a name
  // Whoever has no time, or only greets
  ...['晚上8:03\n海哥\n1各10\n阿芳\n2各10', '晚上8:03\n老板晚上好\n1各10'].map((text) => [text, text]),
  ['海哥 20:15: 1各10', '海哥:       1各10'],
  ['海哥 20:15：01各10', '海哥：      01各10'],
  ...['8.海哥: 1各10', '特码 20:15: 1各10', '海哥 20:15:33\n1各10'].map((text) => [text, text]),
  ['2026-05-06 20:15 01各10', '2026-05-06 20:15 01各10'],
  ...['海哥 三中三', '海哥 12.24'].map((said) => [`2026-05-06 20:15 ${said}\n各10`, `2026-05-06 20:15 ${said}\n各10`]),
  ['2026-05-06 20:15 小陈香港\n1各10', '小陈香港 2026-05-06 20:15\n1各10'],
  ['海哥 2026-05-06 20:15', '海哥 2026-05-06 20:15'],
  ['收到\n2026-05-06 20:15 海哥(30187)', '收到\n海哥(30187) 2026-05-06 20:15'],
  ['收到\n[2026-05-06 20:15] 海哥', '收到\n海哥 [2026-05-06 20:15]'],
  ['海哥\n2026-05-06 20:15 星期三', '海哥\n2026-05-06 20:15 星期三'],
  ['2026-05-06 20:15 海哥\n1各10\n2026-05-06 20:16 阿芳', '海哥 2026-05-06 20:15\n1各10\n阿芳 2026-05-06 20:16'],
])('%j names its sender first', (text, seen) => expect(withNamesAhead(text)).toBe(seen))

test('every line break keeps its place', () => {
  const breaks = (text: string) => text.replace(/[^\r\n]/g, ' ')
  const piece = fc.constantFrom('张三', '𠮷哥', ' ', '\t', '12:30', '1各10', '\r', '\n', '\r\n', '\u2028', PREFACE)
  fc.assert(
    fc.property(fc.array(piece, { maxLength: 20 }), (pieces) => {
      const text = pieces.join('')
      expect(breaks(view(text))).toBe(breaks(text))
    }),
    { numRuns: 2_000 },
  )
})
