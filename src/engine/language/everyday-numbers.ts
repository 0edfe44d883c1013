import { HAN_NUMERALS } from '../numbers/han-numerals'
import { longestFirst } from '../numbers/surface-order'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import { surfacesWithId } from './language-ontology'
import { anyOf, pattern } from './source-text'
import { PLAY_NAME } from './written-plays'

/**
 * Numbers that nobody plays, for they count or measure. The trade has units of its own: 号 个 组 注 倍 期, and for money 米 and 斤,
 * too.
 */

const BET = `[${ZODIAC_TEXT}特平香港新老]`
/** 两台电视 are counted, but 两台平特虎100 is for two draws. */
export const EVERYDAY_UNIT = pattern`
    (?:
      台(?=[^\P{Script=Han}都各特平包二三四五六七八九${ZODIAC_TEXT}])
      |单元|两(?=$|[\s，,。！!])|[ck]m|kg|ml|[℃°]C?|[天日秒岁年周度楼层栋幢寝页章题桶桌间辆部件瓶杯碗盒集场局圈次遍趟步折级届户站路线顿把寸尺针座克吨亩升棵盏匹朵颗节](?!肖)
      |人(?!民币|呢)
      |个
       (?:
         小时|钟|月|人
         |(?:号码?|数|码)
          (?=[^\P{L}各每都均全一二两三四五六七八九十百买打来下押投要共合总复的是就也平特包连中${ZODIAC_TEXT}])
          (?![^\s，,。]{0,12}[\d十百千元块])
       )
      |晚上?(?=${BET})|号(?=[早晚](?:[上\s\d]|${BET})|[上下中]午|一[起定][结算还转付给]|[一二两三四五六七八九十]{1,2}点)
      |钟头|小时|分[钟的管]|公[里斤分]|里路|厘米|平[米方]
      |千克|毫升|条(?:消息|信息|通知)|尾(?=锦鲤|\p{L}?鱼)
    )
  `

export const THING_COUNTED = '[只头窝对群名位套根片本支副罐袋箱包桶笼口句种样家户队条颗粒]'
/** But 3头各10 plays the thirties, and 2对 and 12把 may be bets, too. */
export const COUNTED = `(?![把头对])(?:${EVERYDAY_UNIT}|${THING_COUNTED})`
/** 200元, 各50 */
export const PRICE_OF_THINGS = '(?:各 ?\\d{1,6}|\\d{1,6}[元块])'

/** Behind a number that is no sum: 50分钟, 100个, 三十号. */
export const UNIT_BUT_MONEY = `(?:${EVERYDAY_UNIT}|[号点分时月期个组注倍份尾头肖码只样条门章页%])`

const HOUR = '(?:1?\\d|2[0-4])'
const oneOrTwo = (number: string): string => `(?!0\\d)${number}(?:\\s?[-–—~～到至.、/]\\s?${number})?`

/** 12把各10, 12把50, 12把 17把各10: whatever 把 means there, the 12 is played. */
const NO_PRICE = '(?!\\s?(?:(?:\\d{1,2}[^\\s\\d号]{1,2}\\s?)?[各每=]|[1-9]\\d*[元块米]?(?:[\\r\\n]|$)))'

const CONTACT = anyOf(longestFirst(surfacesWithId('ontology.annotation.numeric-contact-label')))
const RATIO = anyOf(longestFirst(surfacesWithId('ontology.annotation.numeric-chat-ratio-label')))

/** 9:25封盘, 9点半截止, 九点二十截单: until when orders are taken. */
export const CLOSING_TIME = pattern`
  (?:\d{1,2}[:：点.][0-5]\d|[${HAN_NUMERALS}\d]{1,2}点[${HAN_NUMERALS}半]{0,3})分?(?:准时|前)?
  (?:封盘|截止|截单|停[止收单]|不收|收盘|开奖)(?:下单)?
`

/** 看球，3:1, 3:1了, 猜比分，2-1, 我早说3-1, 巴西2:0, 国足1:3 05 17各10, 曼城3:1，33各20. But 看球，3-5 17各10 has a list. */
export const SCORE =
  `(?:\\d\\s?[-:：比]\\s?\\d(?<=(?:${RATIO}|球|半场|[看睇踢]波|早说|[赢输踢]完?了)[^\\d\\n]{0,6}\\d\\s?[-:：比]\\s?\\d)` +
  '(?:(?<=[:：比]\\s?\\d)(?![\\d各每元块])|(?![ ，,-]*[\\d各每元块]))|(?<!\\d)\\d[-:：](?:0(?!\\d)|\\d(?=[了啦！!]))|' +
  `(?<=(?:(?![${ZODIAC_TEXT}特肖码号尾买打押写是])\\p{Script=Han}|皇马) ?)\\d[:：]\\d(?:(?=[，, ]+(?:0[1-9]|${PLAY_NAME}))|(?<![阿小老]\\p{L} ?...)(?=[，,] ?(?:[1-4]\\d[ 各]|[${ZODIAC_TEXT}红蓝绿]|(?<=[12][，,] ?)\\p{L}))))`

const BY_THE_POUND = `[${HAN_NUMERALS}\\d](?:斤|条(?=鱼))\\p{L}{1,4}\\d{1,4}[元块]?`
const ONE_ANIMAL = `[${HAN_NUMERALS}\\d]只[${ZODIAC_TEXT}]\\d{1,4}[元块]?`
/** 一只鸡45，两斤牛肉90, 去市场买鸡50块: who tells what his shopping costs plays no 鸡. */
export const ANIMAL_BOUGHT = pattern`
  (?:
    ${ONE_ANIMAL}(?=[，,]${BY_THE_POUND})|(?<=${BY_THE_POUND}[，,])${ONE_ANIMAL}
    |(?<=(?:[菜超街]市|市场|菜场|赶集)(?:买了?|[，,](?=.{1,8}一只))|[买卖]了[一两]?[只头])
     [${ZODIAC_TEXT}][肉子]?\d{1,4}[元块]?(?:一只)?
    |(?<=(?:农家乐|酒席|烧烤|杀年?猪)[，,]?)一[只头条][${ZODIAC_TEXT}]\d{1,4}[元块]?
  )
`

/** 相框 30*40, 深蹲 30*4, 血压 45-90 */
export const MEASURED_THING =
  '(?<=(?:[框砖箱画布]|(?<!老)板|照片|尺寸|[深下]蹲|[卧上]推|硬拉|哑铃|撑|血压|心率) ?)[1-9]\\d{0,2}(?:[*xX×/-]\\d{1,3}){1,2}(?![\\d元块])'

/** The last character of what is sold */
const THING = `[^\\P{Script=Han}${ZODIAC_TEXT}码号波尾头数肖连澳门港各买打押要来写下加投注]`

export const EVERYDAY_NUMBER = [
  CLOSING_TIME,
  ANIMAL_BOUGHT,
  // 13800138000, 卡号6222 0210 0118 2345 678
  '(?:(?:(?:银行)?卡|新)号?码?[是:： ]?)?(?<!\\d)(?:1[3-9]\\d(?: ?\\d{4}){2}|62\\d\\d(?: ?\\d{4}){3}(?: ?\\d{1,3})?)(?! ?[\\d各每=])',
  // 微信 12
  `${CONTACT}\\s*\\d[\\d -]*(?=\\s*(?:$|[\\r\\n。；;！!]))`,
  // 比分 3:2
  `${RATIO}\\s*\\d+\\s*[/:：比]\\s*\\d+`,
  SCORE,
  // 生蚝5块一个，3个10块, 鸡爪20一斤，2斤35
  `(?<=${THING}(?:\\d{1,3}|[${HAN_NUMERALS}]{1,3})[元块毛]?[\\d${HAN_NUMERALS}]?一(?<measure>\\p{Script=Han})[，,]\\s?)\\d{1,2}\\k<measure>\\d{1,3}[元块]?(?![\\d各元块])`,
  // 快递3斤12, 米5斤18, 布3米36. But 小李5斤18 may play the 18.
  `(?<=(?:${THING}|(?<!\\d)米)(?<![阿小老]\\p{L}))\\d{1,3}[斤米][1-4]\\d(?!\\d|[元块]| ?[号各每.、\\d])`,
  // 看了三遍, 喝了两杯
  `[两三四五六七八九十几]{1,9}${EVERYDAY_UNIT}${NO_PRICE}`,
  // 包子5个20, 红包5个20, 钱包1个50, 鸡腿2个10块, 纸巾10包25块
  '(?<=[包饺粽]子|[红钱书背面]包|[蛋腿翅爪蹄串饼]|纸巾)\\s?\\d{1,3}[个包只]\\d{1,4}[元块]?(?![\\d各])',
  MEASURED_THING,
  // 通话时长 03:25
  '通话(?:时长)?\\s?[\\d:：]+',
  // 4只小狗, 压死3只羊, 05后的孩子, 70大寿, 10斤装48, 2米2长, 翠湖路18号302室, 初二(3)班, 一个人20自助
  '\\d{1,6}(?:只小|后(?=的?(?:小[孩伙朋]|[孩年男女姑]))|只(?<=死\\d+只)|大寿|斤装\\d*|米\\d[长高宽深厚]|号\\d{3,4}[室房]|[)）]班|[元块]?(?<=[\\s，,][一每]个人\\d{1,6}[元块]?)(?=\\p{L}{2}))',
  // 鞋子38码
  '(?<=[鞋裤衣衫]\\p{L}{0,3})\\d\\d码',
  // 今天9号了, 都6月14号了, 油价8.2了
  '(?<![\\d号][\\s.,，、-]{0,2})(?:(?:1?\\d月)?\\d\\d?号|[1-9]\\.\\d)了(?![\\d各])',
  // 土的，15一斤, 鸡8块8一斤, 鸡十八块五一斤, 烟又涨了，25一包, 5块钱2张, 5尾锦鲤，30块一尾
  `(?<![\\d号][\\s.,，、-]{0,2})(?:[1-9]\\d{0,2}(?:[元块.]\\d?|毛)?|[${HAN_NUMERALS}]{1,3}块[${HAN_NUMERALS}半]?)[钱 ]?(?:(?:一|[元块]?[/／])[斤包盒瓶串桶袋件碗杯]|(?<=(?<![各每${ZODIAC_TEXT}]\\d{0,3})[元块][钱 ]?)\\d{1,2}[斤包盒瓶串桶袋张双对只根片件条贴套本副箱罐卷板枚盆束筐篮顶支首票幅勺瓣捧株扇提听节盘口]|一尾(?<=[鱼鲤]\\D{0,3}\\d+[元块]一尾))(?![\\d十百])`,
  // 三块钱的牙刷和三十的
  `(?<!\\d)[${HAN_NUMERALS}\\d]{1,3}[元块] ?的\\p{L}{1,6}[和跟]\\d{1,3}(?= ?的|\\s*$)`,
  // 土的，52斤的，
  `(?<=(?:^|[^\\d号码特肖尾波${ZODIAC_TEXT}][，,。])\\s?)[1-9]\\d?斤的(?=[，,])`,
  // 我来个零头，46各10: small change, unless it is priced or listed itself
  `零头(?!\\s?(?:[各每买打=:：\\d${HAN_NUMERALS}大小单双红蓝绿数]|的[各每号]|.{0,3}头))`,
  // 差1个号, 群里给了3个号
  '(?:差|[给发]了)\\d个号',
  // AA，一人35
  '(?<=AA制?[，, ]?)(?:一人|每人|人均)\\d{1,3}(?![\\d各])',
  // 一包25, 来2包，05 17各10
  '一包\\d\\d(?=[，,\\n])|(?<![\\d.、=各每 ])[1-9]包(?=[，,。])',
  // 座位06, 12车08座, 医院排号06, 尾号限行2和7, 限额每码500, 快递 12-3-08, 取件码3-2-1024, 单号8812
  pattern`
    限行\s?\d[和跟、]\d|限额每\p{L}{1,2}\d+|快递\s?\d+(?:-\d+){2}(?![\d各])
    |单号[\s:：]?\d{3,}[1-46-9](?!\d)|(?:座位|[排房桌座床铺]号)\d+(?=\s*(?:$|[\r\n，,。]))|\d{1,2}车厢?\d{1,2}座
    |(?:取件码|验证码|密码|(?:手机|车牌|单(?=号尾))号?尾?[号数](?!\D{0,3}\d+(?!\d)[^\d\n]{0,4}\d))是?[\s:：]?
     \d[\d-]*(?![\d-]|[ 、]\d)
  `,
  // 3天, 30-40天, 6到8个人, 39.5度, 第2次, 40几岁, 12号晚上, 8点, 7-8点, 还有5分钟
  pattern`
    (?<![各每=]\s?|[\d.月])
    (?:第|还有|[A-Z])?
    (?:
      ${oneOrTwo('\\d{1,4}')}[几多来的]?${EVERYDAY_UNIT}${NO_PRICE}
      |${oneOrTwo(HOUR)}[点时](?!(?<!现在[才都]\d{1,2}点)\s?[\d各每])
    )
  `,
  // 21.15了 alone on its line, 现在20:18, 火车20:18, 排到28号, 20.30的高铁, 9点25截单, 21:30下班. But 8点50 may be a bet.
  pattern`
    (?<![\d.])(?:1\d|2[0-3])\.[0-5]\d(?:了(?=\s*(?:$|\n))|(?=的(?:高铁|动车|火车|飞机|车|航班)))
    |(?<=现在\p{Script=Han}{0,2}|时间[是:：]? ?|约[了在]?|[车机班会到]|开奖|[开封]盘|截止)(?:[01]?\d|2[0-3])[:：][0-5]\d(?![\d各每])|(?<=排队?[到了在])\d{1,3}号
    |(?<!\d)(?:[01]?\d|2[0-3])[:：点时][0-5]\d(?=下班|[^各每买下打押来要元块米文斤点\s\d\p{P}])
  `,
  // 水深2米3. But 鸡5米3尾10 holds two bets.
  `(?<![\\d各每=号尾${ZODIAC_TEXT}]\\s?)[1-9]米[1-9](?![\\d号尾头]|\\s?[各每=])`,
  // 一个讲14，一个讲26, 他还38. But 他还38，45各10 may want both.
  '(?:一个[讲说猜]|[他她]还价?)\\d{1,2}(?=[，,。](?! ?\\d)|$)',
  // 赚190, 打车花了28, 花了50重新买一个, 特价29, 57属鸡, 6斤8两, 彩礼要18.8万, 工资4千多, 3.6米的竿子, 油价又涨了，8.2
  pattern`
    (?:[赚挣]了?|花了|特价)\d+(?!\d)(?:[元块钱]*重新买了?一?个(?![^\s，,。！!]))?
    |(?<=价[^\d\n]{0,3}[涨跌降]了?[，,]? ?)[1-9]\.\d+
    |(?<!\d)[1-9]\d岁?属[${ZODIAC_TEXT}](?![\d各每])
    |(?<!\d)\d{1,3}斤\d两|(?<![各每=号尾${ZODIAC_TEXT}\d.] ?)[1-9]\d{0,2}(?:\.\d\d?(?:万|米[的长高宽深厚])|[千万]多)
  `,
  // 问我今年多大，我说68啦, 我属狗今年46, 我今年28，我姐40, 她68了, 过生日 68了, 快40了, 刚过30, 30出头
  pattern`
    (?<=今年(?:多大|几岁)[^\d\n]{1,9}|属[${ZODIAC_TEXT}]的?今年|今年[1-9]\d岁?[，,](?:[我他她][爸妈哥姐弟妹]|老[婆公]))[1-9]\d(?![\d各每号元块])
    |(?<=(?<!\p{L})[他她])[1-9]\d了(?![\d各每])
    |(?<=生日\s?)[1-9]\d了|快(?=\d{1,3}了)|(?<=快)\d{1,3}了
    |(?<=刚过)\d\d(?![\d各每点])|(?<!\d)[1-9]0(?:出头|好几|[几多]了)
  `,
].join('|')

/** 19:20 平特鸡50 above 19:45 05 17各10: when each was ordered. But 19:20 above 20:30 may play both numbers. */
export function timesOfRows(text: string): readonly RegExpExecArray[] {
  const times = [...text.matchAll(TIME_AHEAD)]
  const isSameHour = times.some(([time], row) => time.slice(0, 3) === times[row - 1]?.[0].slice(0, 3))
  return isSameHour && times.every(([time], row) => time >= (times[row - 1]?.[0] ?? '')) ? times : []
}
const TIME_AHEAD = /^(?:1\d|2[0-3])[:：][0-5]\d(?= [^\n:：]*\p{L}[^\n:：]*$)/gmu
