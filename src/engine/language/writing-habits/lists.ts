import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { AND } from '../numbers-in-words'
import { matching } from '../source-text'
import { ONE_TO_NINE } from '../written-prices'
import type { WritingHabit } from './writing-habit'

const SET = `(?:[${ZODIAC_TEXT}]{1,12}|[红蓝绿]波|[大小单双]数)`

/** What joins the members of a list. */
export const LISTS: readonly WritingHabit[] = [
  // 取消03，05各10 takes both back. But in 取消03，买05各10 the 05 is played.
  /(?<=(?:取消|撤[销掉]?|不要) ?\d\d号?)[，,](?= ?\d\d(?:号?[，, ]{1,2}\d\d){0,9}号?[各每])/gu,
  // 平特兔甲羊各50, 25号甲37号各30, 二连肖，鸡同狗，50, 平特龙与马各50, 鼠牛外加虎各10, 红波以及绿波各5, 05号和17号各10, 三和五各二十, 18 同 30各10, 08搭19各10,
  // 27同个39各10, 05逗号17各10. But 05 17同一个价 tells their price, and 05 17各10和20 perhaps two.
  [
    matching('gu')`
      (?<=[\d号波${ZODIAC_TEXT}])(?:甲(?!(?<=马甲)\d)|(?<![各每=]\d{1,6}[元块]?)[逗顿]号)(?=[\d红蓝绿${ZODIAC_TEXT}])
      |(?<=[${ZODIAC_TEXT}])[同与](?=[${ZODIAC_TEXT}])
      |(?:以及|外加)(?=(?<=[${ZODIAC_TEXT}]..)[${ZODIAC_TEXT}]|(?<=波..).波)
      |(?<=[\d${ONE_TO_NINE}十][号尾头]? ?)${AND}个?(?!(?<=[各每=]\d{1,6}.)\d{1,6}[元块]?\s*(?:$|[，,。]))(?= {0,2}(?!一个|.{1,4}哪)[\d${ONE_TO_NINE}十])
    `,
    () => '、',
  ],
  // 红波防49各5, 红波附带05各5, 05 17各50，小防41, 05 17各50，剩下的虎各5: one more is played, or the others of a set. But 搭33路车
  // tells of a bus, and the 20 of 05 17各10 20 防38各5 what it comes to.
  [
    matching('gmu')`
      (?<=[\d${ZODIAC_TEXT}波数头尾禽兽畜元块][，, ]{0,2})
      (?<![各每]\d{1,5}[元块]? \d{1,6}[元块]?[，, ]{0,2})
      (?:小?(?:[防配搭另兼]|[带捎]上)(?:一?[手下个])?|(?:外[加带]|附带|搭配|配上)(?!.?[波数]))
      (?=\s?(?:[0-4]\d|${SET})(?:$|[\s\d.,，、。各每号和]))
      |(?:剩[下余]|其余|别(?=的)|另外[两二三四]个)的?(?=${SET}号?各)
    `,
    (word) => (/^(?:[剩其别]|另外)/u.test(word) ? '其他' : '加'.padStart(word.length)),
  ],
  // 红、蓝波各5, 1、2段各5. But 我买绿，绿波各5 says it twice.
  [
    /(?<=[红蓝绿])[、，,](?<!红.(?=红)|蓝.(?=蓝)|绿.(?=绿))(?=(?:[红蓝绿][、，,])?[红蓝绿]波)|(?<=(?:^|[\s、，,；;])[1-7])[、，,](?=(?:[1-7][、，,]){0,5}[1-7]段)/gmu,
    (_, place, text) => (/\d/u.test(text.charAt(place - 1)) ? '段' : '波'),
  ],
  // 08还有20各10, 5号17号还有29号每个号20. But in 05 10还有20各10 the 10 may be a price.
  [
    matching('gmu')`
      (?<=\d号|(?:^|[，,。；;：:我写要])\s?(?:\d\d号?[ .,，、]{1,2}){0,9}(?:0\d|[1-4][1-46-9]))
      [ ]?还有(?= ?\d\d?(?:号?[ .,，、]{1,2}\d\d?|号\d\d?){0,9}号?[，,]? ?[各每])
    `,
    () => '、',
  ],
]
