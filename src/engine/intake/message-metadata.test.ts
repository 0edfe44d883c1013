/*
 * Pins down which stretches of a message are taken for stickers, attachments, times, notices or
 * links, and which lines only look like one. Two helpers turn the ranges back into the text they
 * cover, so the tables compare readable pieces instead of offsets. The last test holds both
 * searches to a limit of processor time.
 */
import { describe, expect, test } from 'vitest'
import { cpuMs } from '../../../tests/cpu-time'
import {
  completeMessageMetadataRanges,
  isCompleteEmojiReaction,
  pictureAttachmentFilenameRange,
  unresolvedMessageMetadataRanges,
} from './message-metadata'

/**
 * Keeps the order in which the ranges come back, so the tables also fix that stickers precede
 * attachments, and attachments precede times and notices.
 */
const complete = (text: string) =>
  completeMessageMetadataRanges(text).map(({ start, end, reasonCode }) => `${reasonCode} ${text.slice(start, end)}`)
const unresolved = (text: string) =>
  unresolvedMessageMetadataRanges(text).map(({ start, end }) => text.slice(start, end))

describe('what the chat program put in', () => {
  test.each([
    ['好的[ok]，［　收到\t］', ['reaction [ok]', 'reaction ［　收到\t］']],
    ['[表情/贴纸] 01各10 [图片]', ['reaction [表情/贴纸]', 'non-text [图片]']],
    ['[图片][表情]', ['reaction [表情]', 'non-text [图片]']], // stickers come first wherever they stand
    ['[收到】 [收到了] 收到 [　图片]', []],
    ['[语音消息：１．５ 秒钟] [语音] 3″ 好', ['non-text [语音消息：１．５ 秒钟]', 'non-text [语音] 3″']],
    ["[语音]3''\n13各5", ["non-text [语音]3''"]], // 3 is no number that is played
    ['[图片]\nIMG_1.2.jpg，01各10', ['non-text [图片]\nIMG_1.2.jpg']],
    ['[图片] 微信图片_2024-1.png', ['non-text [图片] 微信图片_2024-1.png']],
    ['[文件] 6月14日.xlsx 12KB', ['non-text [文件] 6月14日.xlsx 12KB']],
    ['[图片]a.jpg好', ['non-text [图片]']],
    ['[图片] 3秒 a.jpg', ['non-text [图片] 3秒']],
    ['[视频] a.mp4', ['non-text [视频]']],
    ['a\n  [2024-01-05 9:30]： \r\n昨天 12:01', ['ordinary-chat [2024-01-05 9:30]：', 'ordinary-chat 昨天 12:01']],
    ['昨天 12:01 好\n12:30\n上午', []],
    ['看 https://a.com/12/24 01各10', ['ordinary-chat https://a.com/12/24']], // its numbers are no bets
    [
      '01各10\n"阿强"撤回了一条消息\n明仔168领取了海哥的红包',
      ['ordinary-chat "阿强"撤回了一条消息', 'ordinary-chat 明仔168领取了海哥的红包'],
    ],
    ['[转账] ¥20.00\n[转账] 01各10\n撤回', ['ordinary-chat [转账] ¥20.00']],
    ['01各10\n[链接] 新澳门开奖直播', ['ordinary-chat [链接] 新澳门开奖直播']],
    ['', []],
  ])('%j', (text, ranges) => expect(complete(text)).toEqual(ranges))

  // A line may look broken and still be dropped because a complete range covers it: 下午 3:20 is
  // such a time. [视频: 12] is no candidate at all, since other words than 语音 need 秒 behind the
  // number.
  test.each([
    ['[语音 12]', ['[语音 12]']],
    ['[语音 12秒]', []],
    ['【语音：12秒', ['【语音：12秒']],
    [' [视频: 12秒] ', ['[视频: 12秒]']],
    ['[视频: 12]', []],
    ['下午 123:45', ['下午 123:45']],
    ['2024年1月5日 9:301:', ['2024年1月5日 9:301:']],
    ['下午 3:20', []],
    ['下午 3:20 好', []],
  ])('%j is not whole: %j', (text, ranges) => expect(unresolved(text)).toEqual(ranges))

  test('a file name stands right behind its picture', () => {
    const text = '[图片] a.jpg b.jpg'
    // The placeholder fills 0 to 4, so the blank is at 4 and a.jpg runs from 5 to 10. The match
    // must begin exactly at the given place: from 3 it would meet the closing bracket, which no
    // file name holds.
    expect(pictureAttachmentFilenameRange(text, 4)).toEqual({ start: 5, end: 10 })
    expect(pictureAttachmentFilenameRange(text, 3)).toBeUndefined()
  })
})

test('only emoji are a reaction', () => {
  const texts = ['👍🏻 ❤️', '🇨🇳👨‍👩‍👧', '', ' ', '👍好', '1️⃣', '...']
  // The digit in 1️⃣ is no pictograph, so a keycap fails, while joiners and flag letters pass.
  // Blanks alone fail because something visible is required.
  expect(texts.map(isCompleteEmojiReaction)).toEqual([true, true, false, false, false, false, false])
})

test('long runs cost no more than their length', () => {
  const started = cpuMs()
  for (const start of ['[语音', '[语音 3', '[图片]', '[图片]3', '[视频:', '下午', '2024年1月5日 3:3']) {
    for (const run of [' ', '1', ':', 'a.', '[', '[图片]', '\n']) {
      // The x behind the run makes patterns that want a closing bracket or the end of the line
      // fail late, where backtracking would cost most.
      const text = `${start}${run.repeat(20_000)}x`
      completeMessageMetadataRanges(text)
      unresolvedMessageMetadataRanges(text)
    }
  }
  // One limit for all 49 texts together, each searched by both functions.
  expect(cpuMs() - started).toBeLessThan(2_000)
})
