import { tellsOfDailyLife } from '../language/message-leaning'
import { inOneWriting } from '../language/one-writing'
import { matching } from '../language/source-text'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'

/** What was pasted, as all rules read it. */
export const chatInOneWriting = (pastedText: string): string => withTalkApart(inOneWriting(pastedText))

/** 家里养了条狗、05 17各10, 红波50、牛肉面20一碗: no list holds talk. But 今晚必出兔、虎各50 lists two signs. */
const withTalkApart = (text: string): string =>
  text.replace(LISTED_TALK, (said) => (tellsOfDailyLife(said.replace('、', '')) ? said.replace('、', '，') : said))

const BETWEEN_SORTS = `(?!(?<=\\d)、\\d|(?<=[${ZODIAC_TEXT}])、[${ZODIAC_TEXT}])、`
const LISTED_TALK = matching('gu')`
  (?<![^\s，,。！!？?；;、:：])[^\s\d，,。！!？?；;、:：][^\n，,。！!？?；;、:：]{2,30}${BETWEEN_SORTS}
  |(?<!(?:^|\n)\s?\d{1,2})${BETWEEN_SORTS}[^\n，,。！!？?；;、]{3,30}(?=\s*(?:$|[\n，,。！!？?；;]))
`
