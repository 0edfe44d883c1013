import { HAN_NUMERALS } from '../numbers/han-numerals'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import { DRAW_SAID } from './draws'
import { EVERYDAY_UNIT } from './everyday-numbers'
import { matchesIn, placesIn } from './late-pattern'
import { PERSON } from './leads'
import { matching, pattern, type SourceRange } from './source-text'
import { PLAY_NAME, WHOLE_SET } from './written-plays'
import { ONE_TO_NINE, PRICE_VERB } from './written-prices'

/** 兔就50吧, 18买10块就行, 05多5块, 17加20, 兔双倍 and （兔50） below 平特兔100 and 08 18各20: another stake than before, or one more bet? */
export const otherStakes = (text: string): readonly SourceRange[] =>
  matchesIn(text, OTHER_STAKE)
    .filter(({ index, 1: bet = '' }) => {
      // The first 10 of 05号10块，10号就10块 is a price.
      const above = text.slice(0, Math.max(0, text.lastIndexOf(bet, index - 1)))
      return new RegExp(`${bet}(?![元块])`, 'u').test(above)
    })
    .map(({ index, 0: said }) => ({ start: index, end: index + said.length }))

/** 是狗100, 不是，是狗100, 不对 是 08 05, 不好意思 是45号, 哦不，狗100, 最后一个换成28, 更正：狗100, *狗100, 不对，小林的是18: below an order, it stands for that. */
export function opensCorrection(text: string): boolean {
  CORRECTION_HERE.lastIndex = 0
  return CORRECTION_HERE.test(text)
}

export const correctionsIn = (text: string): readonly SourceRange[] => placesIn(text, CORRECTION)

/** 加到, 涨成, 下调到 */
const RAISED = '[增上下]?[加提调升涨降减翻][码价注高低整]?[到成为]'

/** 平特兔50代替上面, 平特兔50才是 */
export const STANDS_INSTEAD = '(?:[代顶]替|才是)'

/** 打牌输了120，等下，05各10; 花了300买鞋，等下，05各10; 转了90，少10块 */
export const NO_SUM_BEFORE = `(?<![输赢欠花借转给付中共][^\\d\\n各每特连${ZODIAC_TEXT}]{0,4}\\d{1,6}[^\\d\\n各每特连${ZODIAC_TEXT}]{0,5})`

/** Another stake for what stands above, or one more bet? */
export const STAKE_TOLD_AGAIN = [
  // 平特兔50代替上面, 平特兔50才是 below 平特虎50
  `(?=[代顶才])(?<=\\n[^\\n]*\\d[元块米]?[ ，,]?)${STANDS_INSTEAD}`,
  // 平特鸡狗羊各50，其中狗100. But 其中120还上次的 settles a debt.
  `[其当]中(?<=\\d[元块米]?[\\s，,。]*..)(?= ?(?:[\\d${ZODIAC_TEXT}]|${WHOLE_SET}))(?! ?\\d+[元块]?是?[还抵])`,
  // 44 45 46 47各5，最后那个47写10
  pattern`
    (?:那个|但是?|不过|只有)(?= ?(?<part>\d\d|[${ZODIAC_TEXT}])[^\d\n，,]{0,4}\d)
    (?<=(?:(?<!\d)\k<part>(?!\d)|[${ZODIAC_TEXT}](?=的?各?号)|[红蓝绿]波)[^\n]{0,99}[各每][^\n]{2,16})
  `,
  // 二中二05 17，08 19各20，后面一组只要10
  `(?<=\\d[元块米]?[\\s，,。]{1,3})(?:最后|后面|第)[那的]?[${HAN_NUMERALS}][组注单条](?=(?:只要?|是|[加减多少]到?)[1-9]\\d*[元块米]?\\s*(?:$|[，,。]))`,
  // 第1单改为20, 第2单换成平特狗, 第1行改香港
  `(?<=\\n\\s{0,3}|\\d[元块米]?[\\s，,。]{1,3})(?:最后|后面|第)[那的]?[${HAN_NUMERALS}][个组注单条行份笔][改换变](?!天)[成为到]?(?:${DRAW_SAID}的?)?`,
  // 全部写5块, 都20, 50够了 below 平特鸡50, and 写20吧 beside it
  pattern`
    (?<=[各每=${ZODIAC_TEXT}][^\S\n]?[1-9]\d*[元块米]?(?:[^\S\n]{0,3}\n\s{0,3}|[，,] ?))
    (?!\d+[元块米]?\s*(?![^])|(?<=[，,] ?)[各每])(?:全部?|[都就哦呃]|统[一统]|通通|一律|[各每]个?号?|给我)?(?:[都要买打写按算满]|改[到成为]?|${RAISED})?
    [1-9]\d*[元块米]?(?:就?[行好够]了?|[以之]内|封顶|吧|算了)?
    (?=\s*(?![^]))
  `,
  // 双倍, 加一倍, 乘2, 买2次, 写两张, 分一半, 每个涨5块, 看着加 below 平特鸡50 or beside it in brackets
  pattern`
    (?<=[\d元块米①-⑳][\s，,（(【]{0,3})${NO_SUM_BEFORE}
    (?:以上|上面)?(?:这些?|金额|[几两三]\p{L})*的?(?:全部?|都|[各每][个样种]?)?
    (?:
      乘以?(?:\d{1,3}|[两二三])倍?(?![\d\p{L}])
      |(?:
         [加翻]?(?:[加双翻两一]|(?<!\d)[2-9])倍|[打来买要]?(?:[双两二三]|(?<!\d)[2-9])份|(?:[写出打][两二三2-9]张[单票]?|[两二三]张单)|(?:随便|看着|再)*加(?:一?[点些]|(?<=看着.))|(?:打?对折|减半|[分减]?一半)(?:[到给][^\d\s，,]{1,4})?
         |(?:再来一|(?:[帮给]我)?照?[买打写抄来]?(?:(?<![^\P{L}买打写来]\d{1,4})[2-9]|[两二三多几]))[次遍]
         |(?:便宜|[涨少多减]|再加|(?<=[都部个样种]|[\s，,][各每])加)[买打写下加]?\d+[元块米]?
       )
       [吧买打写下]?(?=\s*(?:$|[，,。；;）)】]))
    )
  `,
  // 平特蛇加到200, 05 17各加到20, 32号加重100: what it was before stands in another message. 鸡限200 grants, and plays nothing, nor does 鸡涨到50一只.
  `(?<=[\\d${ZODIAC_TEXT}波数各每]个?号?(?:的|[那这]个号?|每人|今[晚天])?[ ，,]{0,4}(?:[给帮]我)?\\s?)(?:[加提升涨降减]到|加重 ?|上?限额?|最[多高低少]|至少|起步价?|只收)(?=[各每]?\\d)(?!\\d+[元块]?一?[只斤度个天号点分人])`,
]

/** 只买前两条, 只要特码, 算了只买鸡, 就留个鸡, 只要大的, 不要大个 below orders leaves out the others. */
export const LEAVES_OUT_OTHERS = pattern`
  (?<=[\n，,。] ?)(?:算了[，,]?)?
  (?:(?:不要|就 ?要?)(?=${WHOLE_SET})|[就只]?留|只[要写买打下]|(?<=[${ZODIAC_TEXT}][^\n]{0,30}\n ?)就[要写买打]?)
  个?(?=(?:平?特|连[肖尾]|${PLAY_NAME}|[${ZODIAC_TEXT}]{1,6}|${WHOLE_SET}|[第前后上下最].{1,3}[条单个组注行])
    [吧的那个些了就行好]{0,4}(?:\s*(?![^])|(?<=[，,] ?[只不][^\n平特${ZODIAC_TEXT}]{1,9})$))
`

/** 兔, 18号, 兔子100: the bet whose stake may be another one. */
const BET_SAID = `(?:^|[\\s，,。(（])(?:平特|特肖)?([${ZODIAC_TEXT}]|[0-4]?\\d(?!\\d))[号子]?(?:\\D{0,3}\\d{1,6}[元块米]?)?`
const OTHER_STAKE = new RegExp(
  `(?<=${BET_SAID})(?:${[
    // 兔就50吧, 平特兔是50, 05多5块, 兔加到50, 49那个来50, 17的20
    `(?:[就只少是]\\D{0,3}|[多涨]|${RAISED}|那[个注]${PRICE_VERB}?|的)(?=\\d)`,
    // 18买10块就行, 兔双倍, 17要20的
    '就[行好够]|[加双翻两]倍|[要买](?=\\d+[元块]?的)',
    // 17加20
    '加 ?(?=\\d{1,6}[元块米]?\\s*(?:[，,。；;\\n]|$))',
    // （兔50）
    `[买打押=]?(?<=[（(](?:[${ZODIAC_TEXT}][买打押=]?|\\d\\d?[买打押=]))\\d{1,6}[元块米]?(?=[)）])`,
  ].join('|')})`,
  'gmu',
)

/** 哦, 不好意思, 打错了 */
const SORRY = '(?:(?:[哦噢喔啊哎呃]|不好意思|应该|其实|不对|[打写说搞弄看报]?错了?)[\\s，,]*)?'
/** 是狗100, 想了想还是买狗100, 加到50, 最后一个换成28 */
const STANDS_FOR_IT = pattern`
  还?是
  |${NO_SUM_BEFORE}(?:\p{L}{0,2}(?:想|考虑)\p{L}{0,4}?)?还是[买打写要]?
  |最后一?个号?是(?=\d\d?号?(?![^\s，,。])(?! \d))
  |(?<=[各每=${ZODIAC_TEXT}]\s?\d{1,6}[元块米]?[^\S\n]{0,9}\n\s?)[先只就]?[写买打](?=(?:[1-9]\d+0|[5-9]\d|[1-9]\d*[元块米])(?:吧|算了|就?[行好够]了?)?(?:\s*(?:$|\n|。)|[，,](?!\s?\d)))
  |(?:\p{L}{0,4}[个各号组注的]|[都那])?(?:${RAISED}(?!\d+号)|[换改减][成为]?[:：]? ?)
`
/** But 等下2点有车要卸, 等下3个人来吃饭 and 等下100转你 tell what else there is to do. */
const LATER = `等(?:一?下|等)(?!\\s?\\d{1,6}(?:点(?!\\d)|个?${EVERYDAY_UNIT}|[元块]?[转付还给发][给回]?你))`
/** 不，是狗100, 以这个为准, 最后决定狗100, 放弃虎，买狗100, 更正：狗100, *狗100 */
const TAKEN_BACK = [
  '(?<![转付欠给你了]\\d{1,6}[元块]?)[哦噢喔啊哎呃]?不+(?:对|是不?|要(?=[，,]))*', // But 转了350不是300 is paid.
  `${NO_SUM_BEFORE}${LATER}|打住|停+`,
  // But 昨晚12点才睡，干脆平特狗50 only orders.
  `(?<=^|[各每=${ZODIAC_TEXT}]\\s?\\d{1,6}[元块米]?[\\s，,。]{1,3})(?:干脆|索性)[买打写]?`,
  '以[这此下后最新][^\\d\\s，,]{0,5}为准',
  '最[新终][的版]?|现在(?=[:：])',
  '更新一?下?',
  '(?:最[后终]|我)*决定[了买打]*|最后定',
  `放弃了?[${ZODIAC_TEXT}\\d那个单]{0,4}(?:[，,] ?[买打写])?|(?:对?[${ZODIAC_TEXT}]|\\d\\d)没感觉了?(?:[，,] ?[买打写])?`,
  '应(?:该是?|为)',
  '我(?:是说|[要说]的是)',
  '(?:我的)?意思是',
  '(?:[更修纠]正|修改|勘误)(?:一下)?|分开',
  '重新?发',
  '(?:(?:上[面边条]|刚刚?才?)的?)?(?:[打写说报记][错反]字?|错)了?',
  '正确的?是?',
  '(?:按|只要)这个',
  // 平特鸡50转狗50, 05 17各10换08 19各10. But 转100 is paid.
  `(?:[换变转][成为]?|(?:原来|本来|之前)是)(?=(?:平特|特肖)?[${ZODIAC_TEXT}]|\\d\\d[^\\n，,。]{0,40}[各每=])`,
  '不如|多了',
  '(?<=^|(?:^|\\n)[^*\\n].*\\n)\\*',
].join('|')
/** A price or a bet, but not the 2点 of 等下2点开会. A whole set must be priced, or stand for another one: 改成红波. */
const STANDS_NOW = [
  `(?!特别|每[天晚次]|\\d{1,4}(?:${EVERYDAY_UNIT}|点(?!\\d{2,})))[\\d各每平特包${ZODIAC_TEXT}]`,
  `(?<=到)[${ONE_TO_NINE}两]?[十百千](?!点)`,
  '[二三四五六七八九][连中肖不]',
  `${WHOLE_SET}(?:[各每]|(?<=(?:[改换][成为]?|[该实]是?|应为)${WHOLE_SET})\\s*(?:$|[，,。；;\\n]))`,
].join('|')
const CORRECTION = matching('gu')`
  (?<=^|[\s\d，,。；;！!…（(【])
  (?:(?<!\d)${SORRY}(?:${STANDS_FOR_IT})|(?:${TAKEN_BACK})[\s，,。！!…:：]*(?:(?:${PERSON}的?|[都还])?是 ?|先?[写买打](?=\d+[元块]?(?!\d|号)))?)(?=${STANDS_NOW})
`
const CORRECTION_HERE = new RegExp(CORRECTION.source, 'uy')
