import { SPEAKS_OF_RECEIPT } from '../../intake/keepers-and-players'
import { BARE_BET, holdsBareBet, holdsSlurredBet, isBareBet, isTarget } from '../../language/bare-bets'
import { DRAW_SAID } from '../../language/draws'
import { MEASURED_THING, UNIT_BUT_MONEY } from '../../language/everyday-numbers'
import { matchesIn } from '../../language/late-pattern'
import { PERSON } from '../../language/leads'
import { messageLeaningOf } from '../../language/message-leaning'
import { matching, pattern } from '../../language/source-text'
import { EARLIER_ORDER, withoutChatBesideBets } from '../../language/talk'
import { THINGS_WITH_NUMBERS } from '../../language/talk-words'
import { PLAY_NAME } from '../../language/written-plays'
import { HIGH_STAKE, NUMERALS, ONE_TO_NINE, PAID_OR_THANKS, SUM, UNCOUNTED } from '../../language/written-prices'
import { HAN_NUMERALS } from '../../numbers/han-numerals'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { LONGEST_LINE } from '../source-positions'
import { holdsWrittenBet } from './bets-written-out'

/** Whether a line is talk that holds no bet. In front of it ◆ and ◇ tell who has ordered above. */
export const canBePassedOver = (line: string, above = '', most = 0): boolean =>
  line.length <= LONGEST_LINE &&
  /\p{L}/u.test(line) &&
  !MAY_BE_REST_OF_ORDER.test(line) &&
  !holdsPlainBet(above + line) &&
  !holdsSlurredBet(line) &&
  !BARE_BET.test(withoutChatBesideBets(line).trim()) &&
  // Only who plays writes 05 or 零八.
  !(/(?<!\d)0[1-9](?!\d)|[零〇][一二三四五六七八九]/u.test(line) && holdsBareBet(line)) &&
  (above === '' || line.search(EARLIER_ORDER) < 0) &&
  messageLeaningOf(above + line.replace(PAYS, '')) <= (holdsPhraseOfBet(line) ? LEANING_BESIDE_BET : most)

/** 33订50，晚点转你: that it is paid explains nothing away. */
const PAYS = new RegExp(`(?<=\\d[元块]?)[，,\\s]+\\p{L}{0,3}${PAID_OR_THANKS}[^\\d，,]*$`, 'u')

/** 鸡100，祝好运, and beside what is paid also 已转50，狗 */
const holdsPhraseOfBet = (line: string): boolean => {
  const isBet = /[转付给]/u.test(line) && /[转付给].*\d|\d.*[转付给]/u.test(line) ? isTargetOrBet : isBareBet
  return namesBetAndSum(line) || line.split(/[，,。！!]/u).some((said) => isBet(said.trim()))
}
const isTargetOrBet = (said: string): boolean => isTarget(said) || isBareBet(said)

/** 33号会开，50, 红波没跑了，50, 花50买大数, 平特猪，我和老婆一人20: nothing else goes by these names, so only clear talk explains them away. */
export const namesBetAndSum = (line: string): boolean => NAMED_BET_AND_SUM.test(line)
const NAMED_BET = '(?:[红蓝绿]波|[大小单双]数(?![据码字])|(?<!\\d)\\d尾|(?<!\\d)(?:3[2-9]|4\\d)号)'
const NAMED_BET_AND_SUM = new RegExp(
  `(?:${NAMED_BET}\\D{0,8}|平特[${ZODIAC_TEXT}]\\D{0,20})${SUM}[元块]?\\s*$|${SUM}[元块]?\\D{0,5}${NAMED_BET}\\D?\\s*$`,
  'u',
)

/** The bet of 谢谢老板，大数20 is hardly explained away. But 三中三650，二中二62 tells the odds. */
const LEANING_BESIDE_BET = -10

/** A bet with its price, whatever is told beside it. */
export const holdsPlainBet = (text: string): boolean => {
  const said = text.replace(MEASURES, ' ')
  return PLAIN_BET.test(said) || touchesBet(said) || holdsWrittenBet(said)
}
const MEASURES = new RegExp(MEASURED_THING, 'gu')

/** 娃儿发烧了刚从医院回来鸡一百: the words that a bet touches tell whether it belongs to them, however long the talk is. */
const touchesBet = (said: string): boolean =>
  !TOLD_OF_EARLIER.test(said) &&
  matchesIn(said, TOUCHED_BET).some(([bet]) => messageLeaningOf(bet) > LEANING_OF_TOUCHED_BET)
const LEANING_OF_TOUCHED_BET = 4
const TOLD_OF_EARLIER = new RegExp(`[昨梦]|去年|计划|前[天晚]|上个?[期次周月礼]|${SPEAKS_OF_RECEIPT.source}`, 'u')

const NUMBER = `(?:0[1-9]|[1-4]\\d|[二三四]?十[${ONE_TO_NINE}])`
const TARGET = pattern`
  (?:
    [${ZODIAC_TEXT}]{1,12}[子仔公]?|(?!(?<=[元块])一|(?<=\d)\d)[\d${ONE_TO_NINE}][尾段门]|(?!一)[\d${ONE_TO_NINE}]头|[头尾]数?\d
    |包?(?:[红蓝绿][波大小单双]|(?:合数?)?[单双]数?|[大小][数单双]?)|[金木水火土]
  )
`
const VERB = '(?:[买来要打押下写整搞弄追]个?)'
/** 鸡差不多50, 28号我50, 猪这把50, 2头20, 49一百, 鸡，50, 鸡，找你10块, 鸡谢谢老板100, 08花50, 兔子搞个50 with and without its verb, 两百块的虎, 来50鸡, 100 狗 */
const BET = pattern`
  (?:
    (?:
      ${NUMBER}(?:=|(?![\d万])号?)
      |(?:[二三四五]连肖?)?(?!双(?:11|十一))${TARGET}(?:都?是|[/:：=]|[，,]\s?(?=${HIGH_STAKE})|\s{1,4})?
    )
    (?:[，,]?(?:找你|共)|随便|差不多|大[概约]|花|我?一个人|(?:[这今][把期次晚天]|我)就?|(?:多?谢谢?|麻烦|辛苦)(?:老板娘?|你)?了?|${VERB})?(?!0)${SUM}(?!\d|(?<=[${NUMERALS}])[${NUMERALS}])
    |(?:${VERB}\d\d+|${SUM}[元块]|${HIGH_STAKE})[元块]?钱?的?\s?(?:${TARGET}|(?<=[元块的])${NUMBER}(?![元块])号?)
  )
`
/** 吃饭了没有啊鸡100 and 湖人赢了12分狗20 begin to speak of the bet, but 买了鸡100 does not. */
const ENDS_TALK = '(?:\\d(?:[分岁]|度\\d?)|[啊呢吧吗呀哦嘛咯啦噻]|(?<![买杀炖养吃喂炒煮卖宰花点送有开])了)'
const TOUCHED_BET = matching('gu')`
  (?:(?<=\p{L})\p{L}{3}(?<!${ENDS_TALK})|(?<=[\s，,。！!◆◇]|^|${ENDS_TALK}))
  ${BET}(?![元块]?(?:${UNIT_BUT_MONEY}|[一只斤头肉家.:：/-]))
`
/** 野兽, 天肖, 左肖 for short */
const HALF = '[家野天地前后左右男女阴阳]'
const PLAIN_BET = new RegExp(
  [
    // 昨晚喝了一斤白酒 33各20, 二十八号一百刚下班. But 想下注05各10 only plans.
    pattern`
      (?<!\d|下[注单])
      (?:
        (?:0[1-9]|[1-4]\d|[${ZODIAC_TEXT}]|\d尾|[大小单双]数|[红蓝绿]波|家[禽畜]|野兽)(?:[各买=]|\s(?=[5-9]\d|\d{3}))
        |(?:0[1-9]|[1-4]\d|[二三四]?十[${ONE_TO_NINE}]?|[${ONE_TO_NINE}]{2})号\s?
      )
      ${SUM}(?![\d${NUMERALS}号点时期日天人个只岁栋楼室房:：.])
    `,
    // 大单随便2k, 鸡50一次, 先去洗澡 2头20, 星期日单100
    pattern`
      (?<=^|[\s，,。！!◆◇]|(?:星期|周|礼拜)[${ONE_TO_NINE}日天])
      (?:特码)?${BET}(?:[元块k]|左右|一次|(?![^\s，,。！!吧]))
    `,
    // 三中三051729五十
    pattern`
      (?:[二三四]中[二三]|[五六七八九十]不中|特串)[\s:：]?
      (?:[0-4]\d(?:[\s.,，、-]?[0-4]\d)+|\d(?:[\s.,，、-]\d)+)(?!倍)
    `,
    // 肯定是狗，一百
    pattern`
      (?:
        (?!买单)[是赌开守追看期死买信押打见][大小]?[${ZODIAC_TEXT}大小单双]
        |(?:[${ZODIAC_TEXT}波尾号]|[0-4]\d)\d+期
      )
      [^\s，,\d]{0,4}[\s，,]{1,3}(?:[^\s，,\d]{1,3}[，,])?[压押来买]?${HIGH_STAKE}[元块]?(?![^\s，,。！!])
    `,
    // 正面朝上，买大，五元, 蹲个虎，五十，冲. But 买个虎头帽，五十
    `(?!买单)[赌守追买押打蹲]个?[${ZODIAC_TEXT}大小单双]数?[，,]\\s?(?:${SUM}[元块]|${HIGH_STAKE}(?![^\\s，,。！!]))`,
    // 上铺的兄弟让我代他买条龙，钱他明天给: nobody can buy such an animal.
    '[帮代替给](?![^，,。]*[没不])[^\\s\\d，,。]{1,4}买一?[个条只注]?[鼠虎龙蛇猴](?=$|[，,。！!])',
    // 今天羊50一起算, 大单50一起
    `${TARGET}${SUM}[元块]?一起(?!卖|吃)`,
    // 30个17, 20个05, 写20号, 05那颗50: only who plays writes 05.
    `(?<![^\\s，,。！!◆◇]|一\\p{L}[，,])(?:(?:\\d{1,3}个[0-4]\\d|[买写押打]个?\\d\\d?号)(?![^\\s，,。！!])|0[1-9](?!号?[${THINGS_WITH_NUMBERS}])[^\\d\\s月日年点，,。:：./-]{1,4}${HIGH_STAKE}[元块]?\\s*$)`,
    // 蛇，做梦梦到的，两百
    `(?<![^\\s，,。！!◆◇])(?:今[晚天])?[${ZODIAC_TEXT}]子?[，,][^\\d\\n，,]{2,12}[，,]\\s?${HIGH_STAKE}[元块]?钱?(?=$|[\\s，,。！!])`,
    // 赌100块今晚出鸡
    `[赌押]${SUM}[元块]?\\p{L}{0,3}[出开中][${ZODIAC_TEXT}大小单双红蓝绿]`,
    // 香港25各自300个, 老澳鸡分别50个, 马每个号200斤, 0517各10 ok, 05 17各10收到
    `[\\d${ZODIAC_TEXT}](?:各自|分别|[各每]个?号)\\d|\\d{4}各\\d|\\d各\\d+[元块]?收到`,
    // 我包双
    '(?<![^\\s，,。◆◇我也买要])包[大小单双红蓝绿]波?(?!\\p{L})',
    // 老澳26:10
    '[港澳门](?:2[4-9]|[34]\\d)[:：]\\d',
    // 买野100, 天100 地50
    `(?:买|(?<!\\p{L})${HALF}\\d+[元块]?[\\s，,]+)${HALF}[1-9]\\d+[元块]?(?![\\d\\p{L}])`,
    // 你买24啦，50
    `[买押打下](?:[0-4]\\d号?|[${ZODIAC_TEXT}])[啦呀嘛呗吧][\\s，,香港新老澳]{1,5}(?:[1-9]0|[5-9]\\d|\\d{3})(?!\\d)`,
    // 3.5.7 100谢谢
    `(?<![\\d.、] ?)[1-9](?:[ .、][1-9])* (?:[5-9]\\d|\\d{3})${UNCOUNTED}`,
  ].join('|'),
  'u',
)

/** Whatever is said beside it. */
const MAY_BE_REST_OF_ORDER = new RegExp(
  [
    // 下鸡
    `(?<=^|[，,])[下押][${ZODIAC_TEXT}](?!\\p{L})`,
    // 水50 火50, 三中三100, 三中三051729=50, 358尾三连100, 五不中，一二三四五，一百块
    pattern`
      ^(?:今[天晚]|\d+尾?)?
      (?:
        (?:[金木水火土红蓝绿]|[二三四]中[二三]|[五六七八九十]不中|特[串码]|[二三四五](?:连[肖尾]?|尾))
        (?:一[组注])?[\s，,]?[\d${HAN_NUMERALS}]+(?:[ /=*x，,-][\d${HAN_NUMERALS}]+)*[元块]?\s?
      )+
      $
    `,
    // 二连鸡狗买了100, 特肖兔，30 房租涨了
    `(?<=^|[\\s，,])(?:${PLAY_NAME}|包)(?:[${ZODIAC_TEXT}]+|[大小单双]数|\\d{2,}(?=\\D))(?:[^\\d，,中赢]{0,3}|[，,])${SUM}[元块]?(?:第\\d+期)?(?=\\s|$)(?!\\s${UNIT_BUT_MONEY})`,
    // 香港各50 below the order of another
    `^${DRAW_SAID}[各每]\\d`,
    // 特码同上
    `^${PLAY_NAME}(?:同上|[一同照]样|[跟和同照按]\\S{1,8}一样)$`,
    // 10块单数 5块双数, 50鸡, 新澳50鸡, 一人50平特鸡, 阿强出50平特鸡
    `^(?:${DRAW_SAID}|[一每]人|${PERSON} ?出?)?(?:(?:\\d+[元块]|[1-9]\\d*0)(?:平特)?(?:[大小双]数?|单数|[红蓝绿]波|[${ZODIAC_TEXT}]|[0-4]\\d)\\s?)+(?![\\p{L}\\d])`,
    // 都买36, 打算买36, 05还是17
    '[都全]买[0-4]\\d(?!\\d)|(?:打算|准备|可能|想)[去要]?买[0-4]\\d号?(?![^\\s，,。])|0[1-9]好?还是|还是0[1-9]',
    // 打算拿100搞平特虎，你们觉得咋样
    `(?:打算|准备|计划|想)[^\\d\\s，,。]{0,4}(?:${SUM}[元块]?[^\\d\\s，,。]{0,4}${PLAY_NAME}[${ZODIAC_TEXT}\\d]|${PLAY_NAME}[${ZODIAC_TEXT}\\d]+[^\\d\\s，,。]{0,4}${SUM})`,
    // 好的 06.17.38, 05号17号
    '(?<!\\d)[0-4]\\d(?:[\\s.,，、/-][0-4]\\d)+(?!\\d)|0[1-9]号[、，,]?[0-4]\\d号',
  ].join('|'),
  'u',
)
