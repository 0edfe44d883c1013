/*
 * Checks how a line with messages of several senders is recognised and cut. Wide gaps give
 * separate messages with offsets into the line. Where such a cut fails or leaves a foreign head
 * inside a message, the line counts as mixed. A third step breaks the text before a further head,
 * but only where the words around it show that somebody else speaks.
 */
import { expect, test } from 'vitest'
import { cpuMs } from '../../../tests/cpu-time'
import { matchMultipleInlineWechatMessages, mixesMessages, withMessagesApart } from './messages-on-one-line'
import { matchRegisteredWechatHead } from './registered-heads'

/**
 * Writes each message as name〈text〉, with a question mark where two known names fit the head.
 */
function messages(line: string, keys: readonly string[] = []): readonly string[] {
  const known = new Set(keys)
  const first = matchRegisteredWechatHead(line, undefined, known)
  return matchMultipleInlineWechatMessages(line, first?.text ? first : undefined, known).map((message) => {
    // Offsets count from the start of the untrimmed line, so they must cut out exactly the text
    // returned.
    expect(line.slice(message.textStart, message.textEnd)).toBe(message.text)
    expect(line.slice(message.headerStart).trimStart().startsWith(message.nickname)).toBe(true)
    return `${message.nickname}〈${message.text}〉${message.ambiguousRegisteredName ? '?' : ''}`
  })
}

// Two blanks or tabs part messages, one blank does not. In the last row two heads are found, but
// the text of 张三 is empty and drops out, which leaves one message.
test.each([
  ['张三: 10号20元  李四: 11号30元 ', ['张三〈10号20元〉', '李四〈11号30元〉']],
  ['张三:01各10 \t李四：02各10   王五: 好', ['张三〈01各10〉', '李四〈02各10〉', '王五〈好〉']],
  ['张三: 10号20元 李四: 11号30元', []],
  ['张三: 10号20元  11号30元', []],
  ['张三: 10号20元  门：28号10斤', []], // a title goes on with the message
  ['张三: 10号20元  88: 11各30', []],
  ['张三: 10号20元  88: 你好', ['张三〈10号20元〉', '88〈你好〉']],
  ['张三  李四: 10号20元', []],
  ['01各10  张三: 10号20元  李四: 11号30元', []],
  ['张三:   李四: 11号30元', ['李四〈11号30元〉']], // one message is none of several
])('%s', (line, found) => expect(messages(line)).toEqual(found))

// The second row is cut at its wide gap, yet 王五 still stands inside the message of 李四, so it is
// mixed. The third is cut without a rest and is not.
test.each([
  ['张三：10号20元，李四：11号30元', true],
  ['张三: 10号20元  李四: 11号30元 王五：12号40元', true],
  ['张三: 10号20元  李四: 11号30元', false],
  ['张:01各10,李:02各10', true],
  ['张三：在吗；海阔天空：11号30元', true],
  ['张三：红波各10，李四：平特牛60', true],
  ['张三：01各10，平特：鸡50', false],
  ['张三：01号10元，每个号5元：18 29', false],
  ['张三：号码：01.02，金额：各10', false],
  ['张三：01各10，晚上8:30', false],
  ['平特虎50🙏特码：05各5', false],
])('%s mixes messages: %s', (line, areMixed) => expect(mixesMessages(line)).toBe(areMixed))

// The break replaces the one character before the head, so the length stays the same: of four
// blanks before 李四, three remain.
test.each([
  ['张三：10号20元；小丽：11号30元', '张三：10号20元/小丽：11号30元'],
  ['张三：10号20元 小丽：11号30元；强哥:好', '张三：10号20元/小丽：11号30元；强哥:好'],
  [
    '张三(1234) 20:15:33 10号20元 李四 20:16 11号30元 王五 20:17 好',
    '张三(1234) 20:15:33 10号20元/李四 20:16 11号30元/王五 20:17 好',
  ],
  [
    '张三 20:15 特码：10号20元 李四 20:16 46:60 王五 20:17 好',
    '张三 20:15 特码：10号20元/李四 20:16 46:60/王五 20:17 好',
  ],
  ['张三：在吗；小丽：平特：鸡50；强哥：12号40元', '张三：在吗/小丽：平特：鸡50/强哥：12号40元'],
  ['张三：帮我写 小丽：11号30元', '张三：帮我写 小丽：11号30元'], // he orders for her
  ['张三 20:15 在吗 谢谢 20:16 11号30元 王五 20:17 好', '张三 20:15 在吗/谢谢 20:16 11号30元/王五 20:17 好'],
  ['张三 20:15：10号20元    李四 20:16：11号30元', '张三 20:15：10号20元   /李四 20:16：11号30元'],
  // Does 张三 play for 小丽 and his wife? Nobody is called 香港 or 二连肖, 合数 is no person, and a time may be told.
  ...[
    '，小丽：11号30元',
    ' 老婆：11号30元',
    ' 大哥：11号30元',
    ' 合数：11号30元',
    '；香港：11号30元',
    ' 二连肖：鸡狗30',
    ' 约好 20:16 11号30元',
  ].map((rest) => {
    // The same line is input and expected result: nothing may be broken off here.
    const line = `张三：10号20元${rest}`
    return [line, line]
  }),
])('%s stands on lines of its own', (line, apart = '') =>
  expect(withMessagesApart(line).replaceAll('\n', '/')).toBe(apart),
)

test('known names head further messages too', () => {
  const line = '特码: 01各10  三中三: 01.02.03各10'
  expect(messages(line)).toEqual([])
  expect(messages(line, ['特码', '三中三'])).toEqual(['特码〈01各10〉', '三中三〈01.02.03各10〉'])
  // Both keys fit 李四::, so the longer name wins and is marked as ambiguous.
  expect(messages('张三: 好  李四:: 好', ['李四', '李四:'])).toEqual(['张三〈好〉', '李四:〈好〉?'])
})

test('a line with thousands of gaps is read in good time', () => {
  const started = cpuMs()
  // Each unit brings a thousand wide gaps with another kind of false or real head behind them. The
  // limit holds for all eighteen calls together.
  for (const unit of ['01:10  ', '01  ', '李四: 11号30元  ', ':  ', '好  ', 'a:b  ']) {
    matchMultipleInlineWechatMessages(`张三: ${unit.repeat(1_000)}`)
    mixesMessages(`张三: 01各10 ${unit.repeat(1_000)}`)
    withMessagesApart(`张三: 01各10 ${unit.repeat(1_000)}`)
  }
  expect(cpuMs() - started).toBeLessThan(10_000)
})
