import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { PERSON } from '../leads'
import { matching, pattern } from '../source-text'
import { NUMERALS, ONE_TO_NINE } from '../written-prices'
import type { WritingHabit } from './writing-habit'

const PRICED = `[各每=号尾${ZODIAC_TEXT}] ?\\d{1,6}[元块]?`
const TITLED = '(?:大?[哥姐]|[叔姨嫂伯总]|(?:老板|小姐|师傅)(?<=[马牛龙]..))'
const BET = pattern`(?:\d\d[ 各=买]|平特 ?[${ZODIAC_TEXT}]|[二三四五六七八九十][中不])`
const ORDERS = '(?:[买要打写下押报带加来]|登?记)'
const KIN = '(?:[他她]?(?:老[公婆]|媳妇|[爸妈]))'
const JOINS = '[也跟][要买打来写跟加]{0,2}\\d'

/** Whoever is called like a sign, a number or a colour plays none: names are known before any bet is read. */
export const NAMES: readonly WritingHabit[] = [
  // 谢谢老马, 帮小马买05 17各10, 替张龙下05 17各10, 帮阿香买05各10, 老马的 平特鸡50, 05各10 小马 08各10, 牛哥05 17各10, 虎子 11 22各10, 龙老板，05 17各10, 小马 平特兔50, 老马说05 17各10, 送水的 3头各5
  // 阿6 05 17各10, 8哥 33买50, 老7 05 17各10, 客2 05 17各10, 小会20, 订单1 or 【下家3】 above 05 17各10. But in 老7 17各10 the 7 may be played.
  // 龙仔 05 17各10, 马三 05 17各10, 帮马六写平特鸡50. But 马五，平特鸡50 and 马五平特鸡十块 play both.
  // 05各10 老五，17各20, 05 17各10老虎的，平特鸡50, 平特鸡50，阿龙也要50: whose the bet beside it is
  [
    matching('gmu')`
      (?<=[阿春夏秋冬桂梅兰莲菊荷丽玉美金银秀])香(?!港)|(?<=(?<!\p{L})阿)港|(?<=(?<![\p{L}\d])小)香(?=[\s，,买要])|香(?=[梅兰莲菊玉云琴凤姐嫂婶姨]|(?<![新老].)香(?!港|[:：]\s*\n))|(?<=(?<![新老])香)香(?!港|[:：]\s*\n)
      |(?<![\p{L}\d])大(?=老板)|(?<=(?<![^\n])[送卖])水(?=的 )
      |(?:(?<![^\n，,])虎(?=子)|(?<=(?<![^\n，,])(?!.?大小)(?:\d[.、] ?|\p{L}{2,3})?(?:[阿小]|老(?![虎鼠])))[${ZODIAC_TEXT}])
       (?=子?(?: |也?${ORDERS} ?|(?:${KIN}[说讲]?|[说讲])[:：，,]? ?|(?<!老.)(?=平特))${BET}|子的?改)
      |(?<=(?:^|[\s，,])(?:[阿小]|老(?![虎鼠])))
       [${ZODIAC_TEXT}](?=的 (?:平特|特肖|\d\d)|(?<=\d ..) \d\d[ 各])
      |(?<=[谢帮替给代](?:[阿小老大]|(?![我你他她个忙写买打报记下押])\p{L}))
       [${ZODIAC_TEXT}香](?=${ORDERS}[^\n]{0,99}[各每${ZODIAC_TEXT}]|\s*(?:[，,！!\n]|$))
      |(?:[${ZODIAC_TEXT}]|(?<![\d\p{L}])[1-9](?!总))
       (?=${TITLED}的?[\s，,]{0,2}(?:0[1-9]|\d\d(?:[ .,，、]\d\d| ?[各=买])|平特[${ZODIAC_TEXT}]|[${ZODIAC_TEXT}]{1,6}各|${JOINS}))
      |(?<=^(?:[阿小]|老(?=\d\s(?:0|\D))))[1-9](?=\s?${BET})|(?<=(?<![^\s，,帮替给【])(?:客[人户]?|[上下]家|(?:[订A-Z]单|单子)(?=\d[】\n])))[1-9](?=[\s:：平特】])
      |(?<=^${PERSON}(?=[1-4]\d *\n${BET})\d?)\d
      |(?<=[（(][阿小老])[${ZODIAC_TEXT}\d](?=[）)])|(?<=[（(])[${ZODIAC_TEXT}\d](?=${TITLED}[）)])
      |(?<=^[帮替给]?)[马牛龙](?=[${ONE_TO_NINE}](?: ?|[买要打写下押])${BET})(?!.*[${NUMERALS}][元块]?\s*(?:$|[，,。]))
      |^[${ZODIAC_TEXT}](?=仔 \d\d(?:[ .,，、]\d\d){0,48}号?[各=])
      |(?<=${PRICED}[\s，,]{0,2}[阿小老])(?:[${ZODIAC_TEXT}${ONE_TO_NINE}]|(?<!老)\d)
      (?=的[，,]|(?<!老[虎鼠])(?:(?<![，,]..)[，,] ?${BET}|${JOINS}))
    `,
    () => '某',
  ],
  // 月月我要一个38各38, 婷婷给我写05 17各10. But 天天我买 and 刚刚我买 tell when.
  [/(?<![^\s，,。！!:：])(?![天刚常偏往等明早好])(\p{Script=Han})\1(?=[给帮]?我)/gu, () => '小某'],
]
