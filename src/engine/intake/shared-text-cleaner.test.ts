/*
 * Runs short pasted chats through the cleaner and compares the whole result, so an order lost
 * along with a sticker shows up. Cuts come first, then texts that must stay untouched, then
 * breaks, run time and leading senders.
 */
import { expect, test } from 'vitest'
import { cpuMs } from '../../../tests/cpu-time'
import { beginsWithSender, cleanSharedWechatText } from './shared-text-cleaner'

/** A slash ends a line. */
const cleaned = (text: string) => cleanSharedWechatText(text.replaceAll('/', '\n')).replaceAll('\n', '/')

const PREFACE = '微信群上的聊天记录如下，请查收。'

// A sticker alone on a line leaves its break, so 1各10/[表情]/2各10 keeps an empty line, while a
// message of nothing but stickers goes with its head.
test.each([
  ['张三:/[表情]/李四:/1各10', '李四:/1各10'],
  ['张三: [表情]', ''],
  ['张三: [表情] [贴纸］//  李四:/1各10', '李四:/1各10'],
  ['张三:/1各10/[表情]', '张三:/1各10'],
  ['1各10/[表情]/2各10', '1各10//2各10'],
  ['[表情]/［贴纸]', ''],
  ['张三/2024年5月6日 下午3:04/[表情]/李四/2024年5月6日 下午3:05/1各10', '李四/2024年5月6日 下午3:05/1各10'],
  ['张三  12:30/[表情]/李四  12:31/1各10', '李四  12:31/1各10'],
  // A date in the head is no reason to keep the message.
  ['张三 星期三 12:30/[表情]/李四 星期三 12:31/1各10', '李四 星期三 12:31/1各10'],
  [`/${PREFACE}//-----  2024-05-06  -----//张三  12:30/1各10`, '张三  12:30/1各10'],
  ['1各10/━━━2024年5月6日━━━///2各10', '1各10//2各10'],
  ['[图片: IMG_0001.jpg]/1各10 /  ', '[图片]/1各10 '],
  ['［图片：］ [图片:a', '[图片] [图片:a'],
  ['张三:/[表情]/[图片: a.jpg]: 1各10 [图片: b.jpg]', '[图片: a.jpg]: 1各10 [图片]'],
])('%s: %s', (text, result) => expect(cleaned(text)).toBe(result))

// Month 13 and day 32 make no divider, and the preface is cut only as the first visible line.
test.each([
  '1各10 [表情]//',
  '张三: [表情]  李四: [表情]',
  '[表情] [表情]',
  '10号20元  张三: [表情]', // whatever the name is, the order stays
  `1各10/${PREFACE}/`,
  '-----2024-13-06-----',
  '-----2024-12-32-----',
  '[图片: a.jpg] ：1各10',
])('%s stays as it is', (text) => expect(cleaned(text)).toBe(text))

test('line breaks of every kind part lines', () => {
  // Heads are sought in a copy with breaks of equal length, so offsets fit the source and its own
  // breaks stay.
  expect(cleanSharedWechatText('好\r\u2028张三:\r\r\n[表情]\u2029李四:\r1各10')).toBe('好\r\u2028李四:\r1各10')
})

test('a long text is cleaned at once', () => {
  const started = cpuMs()
  for (const piece of ['[表情]', '[表情]\n', '[图片', '---', ' ', 'a  ']) {
    cleanSharedWechatText(`[表情]${piece.repeat(200_000)}x`)
  }
  // What may be a sender is looked at more closely.
  for (const piece of ['[图片:', '[图片:]  ', '张三: [表情]  ', '张三:\n[表情]\n']) {
    cleanSharedWechatText(`[表情]${piece.repeat(5_000)}x`)
  }
  // One limit for all ten runs together.
  expect(cpuMs() - started).toBeLessThan(30_000)
})

// Leading blanks are trimmed, then only the first two lines count.
test.each([
  ['阿强 20:11\n01各10', true],
  ['阿强\n20:11\n01各10', true],
  ['\n阿强：\n01各10', true],
  ['阿强: 平特鸡100', true],
  ['马：50，狗：60', false],
  ['三中三:\n01.02.03各10', false],
  ['数：10', false],
  ['胆：01', false],
  ['➕：50', false],
  ['10：30', false],
])('%j begins with a sender: %s', (text, begins) => expect(beginsWithSender(text)).toBe(begins))
