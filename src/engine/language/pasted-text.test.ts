/*
 * Pins both directions of reading a pasted message: asItIsRead rewrites played pictures and spoken
 * stakes, and toldOfPastedText carries findings about that rewritten text back to the characters
 * and offsets that were pasted. The negative rows matter as much, since adornments and unclear
 * numbers must stay untouched.
 */
import { expect, test } from 'vitest'
import { asItIsRead, toldOfPastedText } from './pasted-text'

test.each([
  ['平特🐷50 🐰50，🐲🐔各100，🐶平特60', '平特猪50 兔50，龙鸡各100，狗平特60'],
  ['🐔\uFE0F一百', '鸡100'],
  ['牛🐂各10，平特羊🐑狗🐔50', '牛各10，平特羊狗鸡50'], // a picture of the same sign plays it once
  ['老板🐮 50元买05，🐔 05各10', '老板🐮 50元买05，🐔 05各10'],
  ['08🐷各10', '08🐷各10'], // its own sign beside a number
  ['追个🐶，50，蹲条🐉，五十，冲！', '追个狗，50，蹲条龙，50，冲！'],
  ['养了🐔100只，🐷哥 20:50', '养了🐔100只，🐷哥 20:50'],
  ['鸡五十，各二十个，05号要一百五，雞兩百塊', '鸡50，各二十个，05号要150，鸡200块'],
  ['廿号五十，05廿五块，卅各十', '20号50，05二十五块，30各10'],
  ['三中三十块', '三中三十块'], // 三中三 for 10
  ['鸡五十一起转，各十五十六，十块五，一块去', '鸡五十一起转，各十五十六，十块五，一块去'], // where does the number end?
])('pictures and stakes: %s is read as %s', (pasted, read) => expect(asItIsRead(pasted)).toBe(read))

test('what was found keeps its place in the pasted text', () => {
  const pasted = '\u200B张三: 05\u200B各10\n好'
  // These offsets count in the text as it is read. One unseen character before the order moves 4
  // to 5; the second, inside it, moves the end from 9 to 11.
  const found = { orders: [{ start: 4, end: 9, sourceText: '05各10', line: 1 }], count: 2 }
  expect(toldOfPastedText(found, pasted)).toEqual({
    orders: [{ start: 5, end: 11, sourceText: '05\u200B各10', line: 1 }],
    count: 2,
  })
  // Whoever writes 張總 is called so.
  const bet = { nickname: '张总', start: 3, end: 9, sourceText: '平特龙100', issueText: '平特龙100' }
  expect(toldOfPastedText(bet, '張總 平特龍１００')).toEqual({
    nickname: '張總',
    start: 3,
    end: 9,
    sourceText: '平特龍１００',
    issueText: '平特龍１００',
  })
  const picture = { start: 2, end: 6, sourceText: '鸡100' }
  expect(toldOfPastedText(picture, '平特🐔100')).toEqual({ start: 2, end: 7, sourceText: '🐔100' })
  const stake = { start: 2, end: 6, sourceText: '鸡100', issueText: '鸡100' }
  // 一百 is read as 100, three digits for two characters, so the end 6 falls back to 5.
  expect(toldOfPastedText(stake, '平特鸡一百，好')).toEqual({
    start: 2,
    end: 5,
    sourceText: '鸡一百',
    issueText: '鸡一百',
  })
})
