import { HAN_NUMERALS } from '../numbers/han-numerals'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import { NO_SUM_BEFORE } from './corrections'
import { DRAW_SAID } from './draws'
import { PERSON, PERSONS, SURNAME } from './leads'
import { matching, pattern, ROW_START } from './source-text'
import { EARLIER } from './sums-told'
import { CHARACTERS, OTHER_DAY, PLAY_NEXT } from './talk'
import { PLAY_NAME } from './written-plays'
import { SUM } from './written-prices'

const DAY = '(?:0?[1-9]|[12]\\d|3[01])(?!\\d)'
/** 明晚的我提前给你，免得忘, 以上都是明天的, 28是明天的, 记明天 beside 05 17各10. But 明天的钱先给你 pays. */
export const FOR_OTHER_DAY = matching('mu')`
  (?<=(?:^|[\s，,。！!])(?:${PLAY_NAME})?[\d${ZODIAC_TEXT}这那些几两三个张第一二四五行条组以上下最前后面单子号码注都全部是算记写放留帮给我先]{0,9})${OTHER_DAY}
  (?:[要买写]?的(?:[:：]|(?:单子?)?(?:我?(?:先|提前|[给发]你)[^\d\n]{0,40})?)|[买写]|(?<=[算记写放留]..))(?=[^\S\n]*$)
`

/** 9点没转钱就取消, 没有47倍不要, 香港中了才买, 等开完香港再下, 明天再买, 别超过15: what the bet before it waits for, or its limit, is no bet. */
export const CONDITION = matching('gu')`
  (?<=[\d元块米十百千]\D{0,20}[\s，,。；;～~（(])
  (?:
    (?<=[\d元块米十百千][\s，,。]{1,3})${OTHER_DAY}[才再就]?[买写下打押要记]
    |(?:[一总]共)?(?:[别不莫](?:要|能|可以)?超过?|控制在)\d+[元块]?(?:[以之]内)?
    |(?:
       [^\d\s，,。]{0,6}\d{1,2}(?:\.\d)?[点倍]
       |(?=[^\s，,。]*[开中赢输看])[^\d\s，,。港澳]{0,4}${DRAW_SAID}
     )
     [^\d\s，,。]{0,10}?
     (?:[才再就不别][要能]?[买写下打押要记算说看]|取消|作废|撤)
  )
  [了吧掉单数]{0,2}(?=$|[\s，,。；;！!）)])
`

/** 上面是小李的, 这是老李的, 算他的, 记老李账上, 转给老李, 名字写老李 */
export const GIVES_AWAY = pattern`
  (?<![^\s，,。；;！!（(])
  (?:
    (?:以?上面?|前面|刚才|[这那][单份些条注]?)\S{0,4}?[是算](?:${PERSON}|[他她]们?)的|(?:\d\d号?[给归]?|[${ZODIAC_TEXT}][给归])${PERSON}的?
    |(?:改?[记算写归挂转]|名字[写是改])(?![在到给]*(?:我的?[账名]|自己))[在到成给]{0,2}(?:(?:${PERSON}|[他她]们?)的?(?:名字?)?|\S{1,7}(?:[账头]上|名下))
  )
  (?=$|[\s，,。；;！!）)])
`

/** 我妈属狗也来份: the number or the sign that is somebody's own */
const OWN_NUMBER = `(?:属[相的${ZODIAC_TEXT}]|岁数|年龄|幸运数字?|生日号?|[车门]牌号?)(?:那个|\\d\\d?(?!\\d|号?[各每买]))?`

/** 张, but neither 香 nor 三 */
const STRANGE = `[^\\P{L}${CHARACTERS}两]`
const SIGN = `[${ZODIAC_TEXT}]`
const PAYER = `(?:${PERSON}|[我你爸妈哥姐弟妹]|${SURNAME}\\p{L})`

/** Who plays, and for which day? */
export const WHO_OR_WHEN = [
  // 算他的. But 记我老婆账上 and 这单算爷爷的 only tell for whom he plays.
  `(?<=\\d[元块米]?[\\s，,（(]{1,3})(?![^\\s，,]{0,6}(?:我|${PERSONS.join('|')}))${GIVES_AWAY}`,
  // 香港朋友要05 17各10: who plays, or where? 旧：05 17各10 above 新：05 18各10: for two draws, or instead of the first?
  '(?:香港|老澳)门?的?(?=(?:朋友|客[人户仔]|亲戚|同事|老[乡表]|仔))|^旧(?=[:：][^\\n]+\\n新[:：])',
  CONDITION.source,
  // 你哥的：05 15各50 is not for whoever writes it, nor 转给隔壁庄：05 15各50 and @隔壁老庄 05 15各50 for whoever reads it.
  `${ROW_START}\\s*@隔壁|^(?:你(?:[们老大小二哥姐弟妹公婆爸妈叔爷奶]{1,3}|要|的)+|[转发报]给(?![你您]|老板)[^\\s，,:：]{1,6})\\s?[:：]`,
  // 平特虎+1 and +1 10块 below the order of somebody else: who writes so joins in.
  `[+＋](?:(?=${PERSON}\\d)|(?<=[\\d${ZODIAC_TEXT}元块米尾波数肖我也][^\\S\\n]*.)(?=1\\s*(?:$|[，,。！!]))|(?<![^].)(?=1\\s?[各每]?\\s?\\d+[元块]?\\s*(?![^])))`,
  // 平特鸡50，我老婆也要100, 平特鸡50，女儿的属相也来50, 平特鸡100等下. But 等一下，05各10 only opens an order.
  pattern`
    (?<=\d[元块米]?[\s，,]{0,20}\D{0,6})
    (?:(?:${PERSON}|[婆公妈爸哥姐弟妹夫友壁他她]|[阿小老](?!澳)\p{L}|[帮替给]\p{L}{1,3}|[和跟]我|${SURNAME}\p{L}|(?<=[\s，,])(?!${OTHER_DAY})${STRANGE}{2}(?=也[要是跟])|${OWN_NUMBER}|[，,](?=也[帮给]))说?(?:也(?:[帮给]\p{L}{1,2})?(?:[买要写打来是跟整搞弄带加](?:一?[个份注点]|上)?|[一同]样)|都[要买来]|各一[个份注]|再?[买要写打来带]一[个份注](?=$|[\s，,。！!](?! ?\d))|的(?=\d))
     |(?:再|还有)[^\d天月周]{0,5}${OWN_NUMBER}|${NO_SUM_BEFORE}等一?下|打住)
    (?=\s?(?:[5-9]\d|\d{3,}|\d\d?(?=[元块]))?[元块米]?(?:$|[\s，,。！!]))
  `,
  // 老公狗50，我也是
  `(?=我[也一同])(?<=(?:${PERSON}|[他她])[^\\d\\s，,]{0,6}[\\d .、]*各?\\d{1,6}[元块]?[，, ]{1,2})我(?:也[是要跟]|也?[一同]样)(?=$|[\\s，,。！!])`,
  // 平特鸡50，他的是狗
  `(?<=\\d[元块]?[，, ]{1,2})[他她]的是(?=${SIGN}|\\d\\d)`,
  // 大姐、二姐 平特鸡各50, 老张老李05 17各10, 我和老吴都平特龙50: one more bet for each of them?
  pattern`
    (?:(?:${PERSON}|我)[、和跟与+＋&](?:${PERSON}|我)|(?<!\p{L})[阿小老]\p{L}(?:[阿小老](?![婆公妈爸姨舅子弟妹板])\p{L}){1,9})
    (?=(?: +|[，,] ?|都[买打要来写]?)?(?:平特|特[肖码]|${SIGN}|\d\d[ .，、])(?:(?<=都..?.?.)|[^\n，,。]{0,20}各))
  `,
  // 张三李四平特鸡各50, 我们俩，平特鸡各50, 我们俩都要平特鸡50
  pattern`
    (?:(?:${SURNAME}\p{L}[、 ]?){2}|(?:${PERSON}|我[爸妈爷奶哥姐弟妹]){2}|[和跟]我\p{L}|[两二三四五六七八九几](?:个人?|人|口)|爸妈|[全大][家班]|[们俩仨])
    (?:[，, ]?(?=(?:平特|特肖)${SIGN}各)|都(?=[要买打来]?(?:平特|特肖)${SIGN}\d))
  `,
  // 老婆买鸡我买狗各50
  pattern`(?<=(?:${PERSON}|[我他她])[买打要写]?(?:一?个)?${SIGN}[，, ]?)(?:${PERSON}|[我他她])(?=[买打要写]?(?:一?个)?${SIGN}[，, ]?各)`,
  // 爸爸：牛，妈妈：兔，各20
  pattern`${PERSON}[:：](?=(?:\d\d?|${SIGN})[\d${ZODIAC_TEXT} .、]{0,20}[，,] ?各)`,
  // 我50，老婆50，平特鸡, 平特鸡：张三10，李四20
  pattern`${PAYER}出?(?=${SUM}[元块]?[，, ]?(?:${PAYER}|买)出?${SUM}[元块]?\s*(?:[，,买打]? ?(?:平特|特肖)|(?<=(?:平特|特肖)[^\n]{1,30})$))`,
  // 特码：张三05 10，李四17 20
  `(?:${PAYER}|${STRANGE}\\p{L}) ?(?=\\d\\d ${SUM}[元块]?[，, ]{1,2}(?:${PAYER}|${STRANGE}\\p{L}) ?\\d\\d ${SUM}[元块]?\\s*(?:$|[，,。；;]))`,
  // 张三李四各平特鸡50: 各 cannot be meant for the signs.
  `(?<=${STRANGE}\\p{L}?)(?<!${DRAW_SAID}.{0,3}|[边盘台晚天号])各[买打要写下来]?(?=(?:平特|特肖)[${ZODIAC_TEXT}]\\d)`,
  // 29号开的那期19号10块
  '(?<=\\d ?号) ?开的?[这那]期(?=\\d)',
  // 今天15号，28号50, 今天15号，特码100: the date, or a number? But a play may open a list of its own: 今天15号，平特鸡100.
  pattern`
    今[天日晚]的?\s?(?:[12]?\d|3[01]|[一二三四五六七八九十]{1,3})[号日]
    (?=
      [\s，,。！!]+
      (?!(?:[5-9]\d|\d{3,}|\d+[元块])(?!\d)|[${HAN_NUMERALS}]+(?:[元块]|\s*(?![^]))|${PLAY_NEXT}(?!码?\s?\d+[元块]?\s*$))
    )
  `,
  // 6.14 or 06/14 above 05 17各10, 6.15：05 17各10, 06.15：05 17各10: the date, for who writes 05 would write 06, and who parts by a blank does so again.
  pattern`
    (?<![^])\s*(?:[1-9]\.${DAY}号?(?=[\s:：，,][^]*(?<!\d)0[1-9])|(?:0?[1-9]|1[0-2])(?<mark>[/-]|\.(?=\d+ *[:：\n]))${DAY}(?![^]*\k<mark>))
    (?=[^\S\n]*[:：，,\n][^\S\n]*\d)
  `,
  FOR_OTHER_DAY.source,
  // 明天的先写上：05 17各50，平特虎100, 福叔 明天的 平特猪100, 明天继续05各10
  `${OTHER_DAY}(?:的|(?![再还来]{1,2}[你钱给拿收，,])[也还再来继续照样旧]{1,2})[先也都再帮给我你跟]{0,4}(?:[买写报打记下][上下]?)?[:：，,]?(?=\\s?(?:[0-4]\\d[\\s.,，、号各每=-]|[${ZODIAC_TEXT}]{1,12}\\s?[各每\\d]|${PLAY_NEXT})[^\\n]*\\d)`,
  // 昨天没给钱的 above its orders, 昨晚忘了给你：平特狗100, 昨晚中了两单：05 50: it was played before.
  `^[^\\S\\n]*${EARLIER}[^\\n，,。今梦]{0,6}(?:[欠付给钱账][^\\n，,。]{0,6}的(?=[^\\S\\n]*\\n)|(?:[欠付给账漏忘]|[中赢输]了|号码|[买打写]的|没[写发报])[^\\n，,。钱]{0,6}[:：](?=\\s*(?:${PLAY_NEXT}|[${ZODIAC_TEXT}]|\\d\\d[ .，,、各])))`,
  // 中了，平特鸡100, 我中了！43号50
  `${ROW_START}(?:[\\s我又终于哈]|${EARLIER})*(?:中奖?|赢)了[\\s！!，,。]+(?=平特[^再]|\\d\\d?号\\s?\\d+[元块]?\\s*$)`,
  // 下午发的05 17各10收到没, 下午的平特鸡100别忘了: so was what he only speaks of once more.
  `(?:[上中下]午|早上|刚刚?才?)我?[发报写买打]?的(?=${PLAY_NEXT}|\\d\\d|[${ZODIAC_TEXT}]+ ?[各\\d])`,
  // 阿强买05 500，我跟05 50
  `(?<![帮替给])${PERSON}买(?=[^\\n，,]{1,20}\\d[元块]?[，,]我也?跟)`,
]
