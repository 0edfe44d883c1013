import { DRAW_SAID } from '../language/draws'
import { PERSON } from '../language/leads'
import { messageLeaningOf, tellsOfDailyLife } from '../language/message-leaning'
import { inOneWriting } from '../language/one-writing'
import { matching, TIME_OF_DAY } from '../language/source-text'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import { SELF_IDENTIFYING_TIMESTAMP_PATTERN } from './message-time'

/** What was pasted, as all rules read it. */
export const chatInOneWriting = (pastedText: string): string => withTalkApart(inOneWriting(withoutClocks(pastedText)))

/** 火车9:20 above 05 17各10, 手术9:30 平特兔50, 航班12:05起飞: no 火车9 plays the 20. But 老张12:50 does play the 12. */
const withoutClocks = (text: string): string =>
  text
    .replace(CLOCK_BELOW_BET, (clock) => ' '.repeat(clock.length))
    .replace(WORD_AND_CLOCK, (said) =>
      SELF_IDENTIFYING_TIMESTAMP_PATTERN.test(said) || messageLeaningOf(said) > LEANING_OF_CLOCK
        ? said
        : said.replace(CLOCK, (clock) => ' '.repeat(clock.length)),
    )

/** 21:05 alone below 红波100, where no other line is such a pair: nobody stakes 05 or 13. */
const CLOCK_BELOW_BET = matching('gu')`
  (?<=(?:[各每=*]|波|[大小单双]数|平特[${ZODIAC_TEXT}]) ?\d{0,4}[05][元块]?[ \t]*\r?\n)
  (?:19|2[0-2])[:：](?:0\d|[1-5][1-46-9])(?=[ \t]*(?:[\r\n]|$))(?!\s*\d\d?[:：])
`

const WORD_AND_CLOCK = matching('gu')`
  (?<![^\s，,。！!？?；;])(?!${PERSON}\d|${DRAW_SAID})\p{Script=Han}{2,8}${TIME_OF_DAY}(?=\p{Script=Han}{0,4}(?:[\s，,。]|$))(?![\s，,]*\d{1,2}[:：]\d)
`
const CLOCK = new RegExp(TIME_OF_DAY, 'u')
/** Of words that are nobody's the minutes say little. */
const LEANING_OF_CLOCK = 4

/** 家里养了条狗、05 17各10, 红波50、牛肉面20一碗: no list holds talk. But 今晚必出兔、虎各50 lists two signs. */
const withTalkApart = (text: string): string =>
  text.replace(LISTED_TALK, (said) => (tellsOfDailyLife(said.replace('、', '')) ? said.replace('、', '，') : said))

const BETWEEN_SORTS = `(?!(?<=\\d)、\\d|(?<=[${ZODIAC_TEXT}])、[${ZODIAC_TEXT}])、`
const LISTED_TALK = matching('gu')`
  (?<![^\s，,。！!？?；;、:：])[^\s\d，,。！!？?；;、:：][^\n，,。！!？?；;、:：]{2,30}${BETWEEN_SORTS}
  |(?<!(?:^|\n)\s?\d{1,2})${BETWEEN_SORTS}[^\n，,。！!？?；;、]{3,30}(?=\s*(?:$|[\n，,。！!？?；;]))
`
