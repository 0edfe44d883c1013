import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { matching } from '../source-text'
import { NUMERALS, STAKE } from '../written-prices'
import type { WritingHabit } from './writing-habit'

/** Words that look like a play, a sign or money, and plays and signs that look like other words. */
export const LOOKALIKES: readonly WritingHabit[] = [
  // 伐要忘记特 ends in no play.
  [/(?<=忘记)特(?=\s*(?:[，,。！!]|$))/gu, () => '掉'],
  // 05 17各10快点写: here 快 is no money.
  [/(?<=[\d十百] ?)快点/gu, () => '赶紧'],
  // 晚上7点一块吃饭
  [new RegExp(`(?<![各每号尾波数\\d${ZODIAC_TEXT}${NUMERALS}] ?)一块(?=[儿吃喝咥去回玩看])`, 'gu'), () => '一起'],
  // 听得到不, 还收不
  [/(?<=得[到及见清]|[^不][收在行对有了])不(?=$|[\s，,。！!?？])/gu, () => '吗'],
  // 兰大各10, 兰波双各5, 篮波10元一个. But 篮球 is none.
  [/[兰篮](?=[波色大小单双红绿]{0,4}[数号]?[\s,，、]{0,3}(?:[各每]|\d{1,6}[元块米]?一个))/gu, () => '蓝'],
  // 收下红包 and 烟25一包 above 合单100: neither packs it.
  [/[红面钱一]包(?=\s)/gu, (pack) => (pack === '一包' ? '一盒' : '东西')],
  // 特马23，50块, 特马，26，买30, 特马33买50块, 特马 04 16各15, 特马15，27，39各10. But 特马30买50 may play the 马.
  [
    matching('gmu')`
      (?<=(?<!平)特)马
      (?=
        (?:买个?|(?:[，,] ?(?:买个?)?)?(?![1-4][05]))(?:0[1-9]|[1-4]\d)(?:买| ?号?[，,] ?买?)${STAKE}[元块]?
        (?:[\s，,。]|$)
        | ?\d{1,2}号买?${STAKE}[元块]?(?:[\s，,。]|$)
        |[ ，,:：]{0,2}(?![1-4][05](?![号、]|([ .、，,-])\d\d\1\d\d|(?<=[ :：]..) \d\d))
         (?:0[1-9]|[1-4]\d)(?:(?:号[ .、，,-]?|[ .、，,-]{1,2})\d\d?){0,48}号?[ ，,]?[各每]
      )
    `,
    () => '码',
  ],
  // 今晚大单： and 大单来了 above its rows
  [
    /大(?=单(?:[:：][^\S\n]*\n|来[了啦][，,。！!]{0,3})\s*(?:[平特](?![码肖特]?\s*[各每])|\d\d?[\s.,，、]{1,2}\d|[二三四五六][连中不]))/gu,
    () => '的',
  ],
  // 平得鸡100, 拼特鸡100, pt鸡100, 狗100，平的
  [
    matching('giu')`
      (?:(?<![不水公太和])(?:平[得德的忒]|[拼评凭瓶苹屏萍频贫品坪聘]特)|(?<![a-z])p(?:ing)?te?)
      (?=[\s，,:：]?[${ZODIAC_TEXT}]|(?<=[${ZODIAC_TEXT}]..)\s?[各每\d]|(?<=\d[元块]?[，, ]..)\s*$)
    `,
    (play) => '平特'.padEnd(play.length),
  ],
  // 平特免50，03 27各10
  [new RegExp(`(?<=平特|特肖)免(?=\\s?(?:[\\d各每]|[${ZODIAC_TEXT}]))`, 'gu'), () => '兔'],
]
