import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { DRAW_SAID } from '../draws'
import { PERSON, TOLD } from '../leads'
import { matching, pattern } from '../source-text'
import { EARLIER } from '../sums-told'
import { PLAY_NAME } from '../written-plays'
import { HIGH_STAKE, NUMERALS, PAID_OR_THANKS, PRICE_VERB, SUM } from '../written-prices'
import { WISH } from './said-again'
import { blanks, type WritingHabit } from './writing-habit'

/** 停车费15, 微信转20, 发烧39, 今晚8点, 6月18号, 周四18号, 人民路28号: the number belongs to the word in front of it. */
const TAKES_NUMBER = pattern`
    (?<![^\s，,。；;！!])
    [^\s，,。；;！!]{0,6}
    (?:
      (?:费|(?<![阿老小])钱|(?:转账?|[付花欠])了?(?:给?你)?)(?:[1-4][05]|5)[元块]?
      |(?:烧到?了?|[体气]温|今年|理发|奶茶|咖啡|外卖|到付|包烟)[1-4]\d|(?:烧|血糖)到?了?\d{1,2}[点度]\d
      |(?:[早晚]上|[上中下]午|今[早晚]|凌晨)\d\d?点半?
      |(?:\d月|(?:周|星期)[一二三四五六日天1-6])\d\d?[号日]
      |[路街巷村]\d{1,3}号
    )
  `

const HAS_OWN_PRICE = matching('u')`
  ^ ?${DRAW_SAID}? ?(?:${PLAY_NAME} ?)?(?:(?:(?!\d\d?(?:号?[，,] ?\d\d? \d|(?: \d\d?)+[，,]))[\d .,，、号]*|[${ZODIAC_TEXT}]*)[各每]|(?:[${ZODIAC_TEXT}]|\d\d?号) ?[1-9])
`

const KIN = '[爸妈哥姐弟妹嫂]'
const FIRST_SUM = new RegExp(SUM, 'u')
/** 小红 is no colour beside others who play, and 老公工号35 is his number. */
const SOMEBODY = `(?:我?[大小]?(?:${PERSON}|${KIN})(?:的?(?:[学工尾]号|生日|[门车]牌))?|小[红香](?!波)|[我他她](?=[\\d${ZODIAC_TEXT}说讲]))[说讲]?`
/** 我弟要13 */
const WISH_OF_SOMEBODY = `(?:我?${PERSON}|[阿小]\\p{L}|[我他她]|我?[爸妈哥姐弟妹公婆]{1,2})也?${WISH}`
const EACH_PERSON = new RegExp(`${WISH_OF_SOMEBODY}|${SOMEBODY}属?`, 'gu')

const FOR_SOMEBODY = `(?:是|是?[给帮替])(?:${PERSON}|[阿小老][${ZODIAC_TEXT}]|\\p{L}[某香])[买要]?的(?=$|[，,。])`
const BET = `(?:平特|特[码肖])?(?:[${ZODIAC_TEXT}](?! ?\\d)|\\d\\d号?(?!\\d))`
const NOT_IN_NAMES = `\\P{Script=Han}胆拖特平肖码波尾头连中串数单双红蓝绿大港澳买要加改换不和跟各每共${ZODIAC_TEXT}`
const NAMED_BY_DIGIT = `[^${NOT_IN_NAMES}再就先周期初第前后上下来写打十老新一二三四五六七八九][三四五六七]`
const NAME = `(?:${PERSON}|${NAMED_BY_DIGIT}|[^${NOT_IN_NAMES}]{1,3}) ?[买要]?`
const NAME_AND_BETS = `${NAME} ?${BET}(?:[ 、]${BET})*`
const BET_OF_NOBODY = new RegExp(`^ *(?:平特|特[码肖]|\\d\\d|[${ZODIAC_TEXT}](?!子)).*\\d`, 'mu')
const NAMES_OF_ROWS = new RegExp(`^${NAME}(?= ?${BET})`, 'gmu')

/** 是我车牌尾号, 昨晚梦到的, 是我女儿的生日 */
const WHY_PLAYED = pattern`
  是?(?:(?:${EARLIER}|今[天晚]|[我他她]们?家?|我?${PERSON}|我?${KIN})的?){0,3}
  (?:做?梦[到见]|(?:车牌|门牌|手机|电话|身份证)(?:尾?号码?|尾数)?|[学工]号|生日|幸运(?:数字|号码?)|属相|岁数|年龄)的?[，,]? ?
`
const PLAYED_WITH_REASON = pattern`(?:(?:0[1-9]|[1-4]\d)号?|(?:平特|特肖)[${ZODIAC_TEXT}])`
const EACH_REASON = new RegExp(`(?<=[\\d号${ZODIAC_TEXT}])${WHY_PLAYED}(?:${PRICE_VERB} ?$)?`, 'gu')
const END = '\\s*(?:$|[，,。；;！!])'

/** What is said besides the bets: whoever is called, where the money comes from, what is thought aloud. */
export const ASIDES: readonly WritingHabit[] = [
  // @3号 05各10, @小龙 08各10, @香港仔 05 17各10, @老板05各10: whoever is called is not played.
  matching('gu')`
    (?<![\d@])@
    (?:
      老板娘?(?=\S)|所有人
      |(?!平特?[${ZODIAC_TEXT}]|特[肖码])
       (?=\d*\p{L})(?=[^\s@]{0,23}[\d港澳${ZODIAC_TEXT}])
       [^\s@,，:：]{2,24}
       (?<![\p{L}=]\d{2,6}[元块]?)
       (?=\s)(?![^\n]*\d:\d\d\s*?(?:\n|$))
    )
  `,
  // 08是昨晚梦到的买20块，28是我车牌尾号，30块, 08是我生日，28是我老婆生日，各20: why it is played.
  [
    matching('gmu')`
      (?<=(?:^|[\s，,。；;！!:：])[我就想要今晚再买来]{0,4})
      (?:
        ${PLAYED_WITH_REASON}${WHY_PLAYED}(?:${PRICE_VERB} ?(?=${SUM}[元块]?${END})|(?=各|(?:${HIGH_STAKE}|${SUM}[元块])钱?${END}))
        |(?:${PLAYED_WITH_REASON}${WHY_PLAYED}){2,9}(?=[各每])
      )
    `,
    (said, place, text) =>
      said.replace(EACH_REASON, (reason, at) => {
        const isLast = at + reason.length === said.length
        const isNumber = /[\d号]/u.test(said.charAt(at - 1))
        const mark = !isLast ? '、' : isNumber && /\d/u.test(text.charAt(place + said.length)) ? '买' : ''
        return mark.padStart(reason.length)
      }),
  ],
  // 她属兔，27了 and 我女朋友都27了，33号50 tell how old she is.
  [
    matching('gmu')`
      (?<=(?:${PERSON}|我?${KIN}{1,2}|[我他她]|属[${ZODIAC_TEXT}]的?)[，, ]?(?:今年|已经|[都也快才刚就]){0,2}[1-9]\d)了(?=[啊呀哦]?\s*(?:$|[，,。；;！!]))
    `,
    () => '岁',
  ],
  // 就买两个号。19号20元，31号20元: it counts what follows.
  [/(?<=[来要买打写][两二三四五2-5]个[号数]码?)[。！!](?=\s?\d\d?号?\D)/gu, () => '，'],
  // 今天捡了20块 09 19各10: behind what was found, saved or won, the list begins.
  [
    matching('gmu')`
      (?<=(?<![^\s，,。！!])[^\s\d，,。！!各每${ZODIAC_TEXT}波数号码]{1,12}(?<![买打押下写来])了\d{1,6}[元块]钱?)[ ](?=\d\d(?:[ .、]\d\d)*\s?各\d)
    `,
    () => '，',
  ],
  // 老九，05 17各10: so is who is greeted.
  /(?<![^\s，,。！!港])老[二三四五六七八九十](?=[，,、] ?\d\d)/gu,
  // 鸡没了？那平特狗50, 49满了啊，那买37 25各50, 没有72这个号，买27, 98没得买，就买09: what is taken no more is not played, nor what cannot be drawn.
  matching('gu')`
    (?:(?<![^])|(?<=\d:\d\d *\n))(?:平特)?(?:[${ZODIAC_TEXT}]|\d\d)号?(?:没有?|[满封]|不收)了?[啊吗呀哦]?[？?，, ]{1,3}(?=那[^\n]*\d)
    |(?<![^\s，,。！!])(?:[5-9][1-9]号?没有买|(?<![^\n])[买要来]个?(?<none>[5-9][1-9])号?[^\p{L}\d\n]{1,6}没有?\k<none>|[没哪]有?(?:[5-9]\d|\d{3})(?:号|这个号?)码?)[啊呀哦]?(?=[，,][^\n]*\d)
  `,
  // 老王今天不玩 above 阿梅 平特龙100 refuses nothing, if nothing of his stands above, and 我跟老王一样，平特狗20 wants nothing more. Nor does it, or 我自己不买, below the bets of others.
  [
    matching('gmu')`
      (?:^|(?<=[，,]))(?:[^\d\s，,不没别说]{0,3}?${PERSON}[家弟妹夫]?|我(?:自己|${KIN}|(?=[今就])))
      (?:(?:(?:带个?[话信]|[说讲])[，,]?[他她伊]?|[这今][期次回晚天]|先|就|算了|没[钱空]|[ 在去跟读][^\d\n，,不没别改换]{1,9})[，,]?){0,3}
      (?:不[准想]?|没空?|免)[玩买来打跟]了?(?:[，,]没[钱空])?
      (?=(?:[，,。！! ]\D{0,40})?\n.*\d|(?<!了)\s*(?![^])(?<=^(?:(?:\S桌)?[^\d\n，,]{0,3}${PERSON}[家说讲要]{0,2}|我${KIN}) [^]*))
      |^我?也?[跟和同]${PERSON}[买的]{0,2}一样的?[，,](?= ?(?:\d\d(?:[ .、]\d\d|[号各=])|${PLAY_NAME}))
    `,
    (said, place, text) => {
      const above = text.slice(0, place)
      const [inMessage = ''] = above.split(/\d:\d\d *\n/u).slice(-1)
      const isHis = above.includes(said.replace(/^我?也?[跟和同]|(?<=^我)[自今就]/u, '').slice(0, 2))
      return isHis || BET_OF_NOBODY.test(inMessage) ? said : blanks(said)
    },
  ],
  // 小李08，小王19，小张33各10, 小明13，小红31买10, 大姐鸡，二姐狗，平特各50, 孙女属兔，爷爷属牛，两个平特各10, 老王08，老李19，每人10块, 我弟要13，我哥要31，都是10块:
  // whoever wants it, all are one order.
  [
    matching('gmu')`
      (?<![^\s，,。！!])
      (?:
        (?:${SOMEBODY}(?:(?:\d\d好?|属?[${ZODIAC_TEXT}])[ 、]?){1,48}[\s，,]{0,2}){2,48}
        (?:(?=(?:[两三四五六]个)?(?:${PLAY_NAME})?各(?!\p{L}各)|买\d+[元块]?\s*$|每人\d|(?<=\d好?[\s，,]{0,2})(?:都[是买]?|一人)\d)|$(?<=0\d[^\n]{0,99}))
        |(?:${WISH_OF_SOMEBODY}号?[\s，,]{0,2}){2,9}(?=(?:${PLAY_NAME})?各\s?\d|都是?\d|[每一]人\d)
      )
      (?<![${ZODIAC_TEXT}]\D{1,9}[${ZODIAC_TEXT}][\s，,]{0,2}(?=各|.人))(?:[每一]人)?
    `,
    (list) => list.replace(/[每一]人/u, ' 各').replace(EACH_PERSON, (said, bet = '') => `${bet}`.padStart(said.length)),
  ],
  // 我 05 above 铁蛋 17 and 都是20块, 张三买平特鸡 above 阿珍买平特狗 and 每个20
  [
    matching('gmu')`
      ^(?:(?=(?<row>${NAME_AND_BETS} *\n))\k<row>){2,48}(?:[每一]人(?=\d)|(?=(?:全部?|统一|都)?[各每]|(?:都|统一)[买打是]?\d))
    `,
    (rows) =>
      rows
        .replace(/.人$/u, ' 各')
        .replace(NAMES_OF_ROWS, blanks)
        .replace(/(\n)( +)/gu, '$2$1'),
  ],
  // The 三 of 张三买平特鸡 is no price.
  new RegExp(`^${NAMED_BY_DIGIT}(?=[买要](?:${BET}))`, 'gmu'),
  // 平特牛那个是给老宋的 below 平特牛20, 18=30 是老王要的: for whom it is.
  matching('gmu')`
    (?<=[，,。；;\n] ?)(?:平特|特[码肖])
    (?=([${ZODIAC_TEXT}]|\d\d)号?(?:那[个单注份])?${FOR_SOMEBODY})
    (?<=\1[^\n]{1,99})
    |(?<=[各每=个号${ZODIAC_TEXT}] {0,4}\d{1,6}[元块]?[ ，,]?)${FOR_SOMEBODY}
  `,
  // 这是我小号，05 17各10 comes from another account. But 我小号，各5 plays the small numbers.
  /(?<=(?<![^\s，,。；;])(?:这[个是]|[是我用的]|微信|加一?下?我){1,4})[大小]号(?:发的)?(?=\s*(?:$|[，,。；;！!]))(?![\s，,]*[各每都])/gmu,
  // 十二生肖我就信狗，平特狗200, 老伴属鸡57，平特鸡30, 卖鱼的强哥 47，50块, 昨晚差一个数就中三中三,
  // 老鼠让我帮他买05 17各20 and 30你不要我要，30各50 play none of what they tell, and 不是17，是27，写错 says what is wrong already.
  matching('gmu')`
    (?:十二|12)个?生肖(?:(?=[我就只])|里[面边]?的?(?=[${ZODIAC_TEXT}]))
    |[卖送修开]\p{Script=Han}{1,2}的(?=${PERSON}[ 要买写]{0,2}\d\d[号 ，,各])
    |(?:${EARLIER})?差一?[个点][号数]?码?[就没]?中${PLAY_NAME}了?(?![^\s，,。！!])
    |(?<![^\s，,。])(?:老?[${ZODIAC_TEXT}](?=[让叫托喊]我)|(?<left>\d\d|[${ZODIAC_TEXT}])?[你他她]不[要买]了?我[要买][，,] ?(?=(?:${PLAY_NAME})?\k<left>)|(?:我|我?${PERSON})属(?<sign>[${ZODIAC_TEXT}]) ?(?:[1-9][1-9]|\d{1,2}岁)(?=[，,][^\n]*\k<sign>[^\n，,]*\d))
    |(?<=(?:(?<![\d各每=] ?)\d\d(?:[ .,，、]{1,2}\d\d){1,48}|[${ZODIAC_TEXT}])[，, ]{0,2})还是(?=各|\S{1,4}[元块]一个)
    |[，,][打写说报][错反](?<=不是[^\n]{1,6}[，,]是[^\n]{1,6}...)了?(?=\s*\n)
  `,
  // 一共180，扣我工资里, 扣掉上次赢的150, 转过来了，30，你查一下, 数对了再收钱: how the orders are paid takes none of them back. Nor does 3桌没人买, 老孙又搞兔 above
  // 05 10 15各20 play anything, or 小郑（欠着，上次还差我50）05各10.
  matching('gmu')`
    扣[掉除]?我?的?(?:${EARLIER})?我?(?:[中赢存]的?(?:钱|${SUM}[元块]?)|工资|余额|[押奖]金|存款)里?
    (?=\s*(?:$|[，,。！!]))
    |(?<=[转付](?:过[来去]|账|给?你)?了)[，,](?=\d{1,6}[元块]?\s*(?:$|[，,。！!]\s?[^\d\s]))
    |(?<![^\s，,。！!])你?先?[数算点核对]{1,2}(?:清楚?|[对好完])了?再(?:收|[转付]你?|给你)[钱款]?[吧哈]?(?=\s*(?:$|[，,。！!]))
    |(?<=\d[元块米]?[\s，,（(]{1,2})(?:钱?还?[没未][给付转][你您]?[钱款]?|[没未]收[钱款])(?=[)）]?\s*(?:$|[，,。！!]))
    |(?<=(?<!:\d)\d[元块米]?[\s，,]{1,2})[我他她]?[给收]了?[我他她]?${SUM}[元块]?[，,]? ?我?要?[找退][回给]?[他她]?${SUM}[元块]?(?=\s*(?:$|[，,。！!]))
    |(?<=\d[元块米]?) ?[（(](?:微信|现金|支付宝|已[付转给]|[付转收给]了)[)）]|^(?:${PERSON}(?:已经?|还?[没未])?[付转给]了?钱?[，, ]{0,2}){1,9}(?=\s*$)
    |^(?:[\d一二三四五六七八九十]{1,2}号?桌|还在[打玩忙][，,]|(?=没人))没[人空][买玩打要]了?(?=\s*$)
    |(?<=^${PERSON} ?)[（(][^()（）\n]{0,20}[欠差还][^()（）\n]{0,10}[)）](?!\s*$|[:：]|[^\n]*\d:\d\d\s*$)
    |(?<![^\s，,。])${PERSON}又[买搞打押写整玩下]了?[${ZODIAC_TEXT}](?=\s*(?:$|[，,。！!]))
     (?![\s，,。！!]*(?:[各每]|${SUM}[元块]?\s*(?:$|[，,。])))
  `,
  // 昨晚那单 07 17各10 是不是没算？今晚 27各10: only yesterday's is asked for, and in 老张中了8000？ only what was won.
  [
    matching('gu')`
      [?？](?:(?=\s?今[天晚日])(?<=${EARLIER}[^\n?？]*.)|(?<=(?<![二三四])[中赢输]了?${SUM}[元块]?.))
    `,
    () => '。',
  ],
  // 第四个：还没想好 below three orders, 这四个都是鼠 below 07 19 31 43各30, 41号不孬，来个五十块: what he thinks of them.
  matching('gmu')`
    ^第[一二三四五六七八九][个注组单条][:：，, ]?我?(?:还?没想好|待定)(?= *$)
    |(?<=\d[元块]? *\n *)[这那](?:俩|[几两二三四五六七八]个?|些)号?码?都?[是属](?:[${ZODIAC_TEXT}]|[红蓝绿]波?)的?(?= *$)
    |(?<=(?:^|[^\P{L}号]|[^\P{L}号][，, ]|[各每=]\d{1,5}[元块]?[，, ]) {0,3}(?:0[1-9]|[1-4]\d)号?)
     (?:看着|感觉|[真挺很也蛮还])?(?:不[错孬赖差]|可以|[好行稳靓]|必[出中]|有感觉)[啊呀的]?
     (?=[，,] ?(?:(?:就?[来买整搞要写打下][它个]{0,2})${SUM}|${HIGH_STAKE})(?:[元块的]|\s*$))
  `,
  // 666走起 below 05各10, 666 between rows above 各50, 平特鸡50，886, 666 05各10, 66 那我05 50. But 666 20:13 is a sender.
  matching('gmu')`
    (?=[2568])(?<=(?:[各每=号${ZODIAC_TEXT}]\d{1,6}|\d ?[元块]) ?[\n，,。！!]\s*)(?:6{3,9}(?:走起|[冲啊哈]{1,9})?|88[68]?|233+|5{3,9}|520)(?= *(?:$|(?<=\d{3} *)[，,！!]\D))
    |^6{3,9}(?= *\n(?:[\d .,，、${ZODIAC_TEXT}]+\n)+ *[各每])
    |(?<=^(?:[^\d:：${ZODIAC_TEXT}特波单双码号数]{2,12}[:：])?)(?:(?:6{3,9}|886)(?=[ ，,！!]+\S)(?!.*:\d\d$)|66(?=[ ，,！!]+那))
  `,
  // 算了这个不要 takes back no more than 这个不要.
  /(?<=[，,] ?)算了[，,]?(?=这[个单注条]不[要买])/gu,
  // 昨天那注 is 昨天那单, too.
  [new RegExp(`(?<=${EARLIER}的?那)[注条](?=\\s?[\\d${ZODIAC_TEXT}平特])`, 'gu'), () => '单'],
  // 停车费15 05 17各10: a pause parts what is told from the order.
  [new RegExp(`(?<=${TAKES_NUMBER}) (?=\\d\\d(?!:))`, 'gu'), () => '，'],
  // 昨晚梦到28今晚买18 50, 我今年38买38 48各20, 老婆属兔买05 17各20: so does the verb of a bet that has its own price.
  // But 28买10 38各20 prices the 28, and only who plays writes 05.
  [
    matching('gmu')`
      (?=[今我买打押下])
      (?<=
        (?<![^\s，,。；;！!])(?!${PERSON}\d)${TOLD}
        (?:[1-4]?\d号?|\d比\d|(?<=属)[${ZODIAC_TEXT}])
        [^\d\s，,。；;！!各每]{0,2}
      )
      (?:(?:今[天晚]|我)[也就再]?[买打押下]|[买打押下](?![1-9]?[05](?!\d)|\d\d?[元块]))
      (?= ?\d\d(?:=|(?:[ .,，、]\d\d){0,48} ?各))
    `,
    () => '，',
  ],
  // 33追第5期，100, 鸡守了5期，100: how long it has been played already, and 鸡第165期50 the draw. But 33追5期 wants it five times.
  [
    new RegExp(
      `(?<=[\\d号${ZODIAC_TEXT}] ?)[追守跟](?:到?第|了)[\\d${NUMERALS}]{1,3}期了?(?:[，,]? ?(?=\\d))?|(?<=(?:[号${ZODIAC_TEXT}]|^\\d\\d) ?)第\\d{2,7}期 ?(?=\\d+[元块]?(?:$|[\\s，,]))`,
      'gmu',
    ),
    (told, place, text) =>
      /[\d号]/u.test(text.charAt(place - 1)) && /\d/u.test(text.charAt(place + told.length)) ? '=' : ' ',
  ],
  // 18号一定中100, 15号一起50: the 一 is no price. 鸡50第165期 names its draw behind the price.
  /(?<=\d[元块]?)第(?=\d{2,7}期)|(?<=\d号)一(?:定[要会中]?(?=\d)|[起定](?=各))|(?<=^\d\d?号)一起(?=\d)/gmu,
  // 石斑今日几钱斤？ above 65: what it costs.
  /(?<=(?:几|多少)多?[钱元]?一?[斤包盒瓶] ?[?？]? ?\n ?)\d{1,4}[元块]?(?= ?\n)/gu,
  // 满200减50
  /满\d+[元块]?[减送返]\d+[元块]?/gu,
  // 5" above the words of a voice message tells how long it is, and 8楼802的 33各20, 我在3栋1502，33各20, 人民路18号3栋502 and 302的单来了 where they live who play.
  /^ ?\d{1,2}(?:["″”]|'') ?$|(?<=^|[在住到送])\d{1,2}号?[楼栋幢座](?:\d单元)?\d{3,4}[的室房]?(?=[ ，,])|(?<=[路街巷])\d{1,4}号(?:\d{1,2}(?:[楼栋幢座]|单元)){1,3}(?:\d{3,4})?[室房]?(?!\d)|^[1-9]\d?0[1-9][室房]?的(?=单[子来])/gmu,
  // 对不起手滑，33各5: the excuse takes nothing from the slip.
  /(?:真是?)?(?:对不起|抱歉|sorry)[啊哈呀]?[，, ]{0,2}(?=[手口][滑误抖]|[打写报说按搞弄看][错反])/giu,
  // 05 29还是要，各10块 and 05 17 29还是各10: as ever. But 05还是要17各10 leaves it open. The 单 of 今晚绝不改单！ is no odd number.
  /还是[要买打写]的?(?=[，,]? ?[各每])|(?<=不改)单(?=[了吧]?[，,。！!])/gu,
  // 昨天14各50给我退了, 没取消，都在, 输了两百几. But 还没退 may ask for it.
  /(?:你?[给帮]我|(?<=\d[元块]? ?)你)(?=[退撤删]|取消)|(?<![\p{L}\d] ?)没有?(?:[退撤删]|取消|作废)(?:你的?)?单?(?![^\s，,。！!]|.*[吗么?？给])|(?<=[输赢亏]了?[\d一二两三四五六七八九十百千万]{1,6})[几多]/gu,
  // 孙子说买羊，我买05 17各10, 爷爷买狗，我买12号30: only he who writes plays here. But 老李买猪，我买狗各30 prices both.
  matching('gu')`
    (?<![^\s，,。！!])${PERSON}说?买[${ZODIAC_TEXT}][，,] ?(?=我[就也]?买(?![${ZODIAC_TEXT}][，, ]*(?:${PLAY_NAME})?各\s?\d))
  `,
  // 05 17各10，其他不要了: there is nothing else. But 05留着，其他不要了 leaves out what stands above.
  [
    /(?<=\d.{0,20}(?:[，,。！!] ?|\n *))(?:其[他它余]|别的)(?=的?[都全]?不[要买打写玩])/gu,
    (_, at, text) => (/(?:[留只除]|要(?!.*[各元块])).*$/u.test(text.slice(Math.max(0, at - 20), at)) ? '其他' : '别的'),
  ],
  // 50块买平特虎，剩下16块请你抽烟, 转了80，多的10块不用退: what is left pays for something else. 用180里面的买平特虎100 tells whence the money comes.
  matching('gu')`
    (?:剩下?|余下|多)的?${SUM}(?:[元块]钱?(?=请|[给留还转存付](?!我))|[元块]?(?:[退找]回?给?[他她]|不用[退找]了?))|[用拿从]那?${SUM}[元块]?钱?里面?的?(?=[买打写])
  `,
  // 剩下五十买12号, 剩下20全买平特狗, 剩下的200买：平特鸡, 剩下50平特虎. But 剩下40买 35 47各20, 剩100买 港 平特狗100 and 拿着80去买 11 30各40 tell the price behind it, and 拿50打33，05 17各10 does not.
  [
    matching('gu')`
      (?:还?(?:剩下?|余下)的?|[用拿]着?[这那]?)${SUM}[元块]?[全都去来]?(?:[买打][:：，,]?|(?=平特|特码))(?= ?(?:${DRAW_SAID} ?)?(?:${PLAY_NAME}|\d))
    `,
    (said, place, text) =>
      HAS_OWN_PRICE.test(text.slice(place + said.length))
        ? blanks(said)
        : /^[用拿]/u.test(said)
          ? said
          : `${FIRST_SUM.exec(said)?.[0]}元`.padStart(said.length),
  ],
  // 呃 我要05各10, 15号 呃 二十块. But 15号 呃 16号 二十块 may correct the 15.
  [new RegExp(`^呃(?=[\\s，,])|呃(?=[\\s，,]+(?:[各每]|${SUM}[元块]|${HIGH_STAKE}))`, 'gmu'), () => '嗯'],
  // 用20买38, 转账50买38, 给十元我买38, 昨天赢的50买38, 剩的10块38, 捡到10块，全买07: where the money comes from says nothing of the bet.
  [
    matching('gmu')`
      (?<=^|[\s，,。；;:：]|\d(?=剩))[^\d\s，,。；;:：不别没]{0,4}
      (?:
        (?:(?<!昨.)[用拿给]|给你|红包|转账?|欠[我你]的|(?:找我?|剩下?|余下|[赢赚省攒]|(?<![其当])中)的?)${SUM}
        (?:[元块]钱?[我你全都]?[买押打下]?|[全都]?[买押打下])
        |[^\d\s，,。；;不别没]{0,8}(?:[捡找剩赢有就]到?|红包|转[了你]{1,2})${SUM}[元块]?钱?[，,](?:全[部都]?|都)
         (?:给你[，,])?[买押打下]
      )
      (?=\s?(?:${DRAW_SAID} ?)?(?:(?:特码)?\d\d?号?|(?:平特|特肖)[${ZODIAC_TEXT}])[吧了]?\s*(?:$|[，,。；;！!]))
    `,
    (said) => `${FIRST_SUM.exec(said)?.[0]}元`.padStart(said.length),
  ],
  // 狗30微信转你, 38 50转你了, 44 100谢谢老板: what closes a whole bet stands apart from it.
  [
    matching('gmu')`
      (?<=(?:^|[，,。；;])\s?(?:(?:0[1-9]|[1-4]\d)=|[${ZODIAC_TEXT}] ?|[大小单双]数)[1-9]\d{0,4}[05][元块]?)${PAID_OR_THANKS}(?:了(?![?？]))?
    `,
    () => '，',
  ],
]
