import { numbersForZodiac } from '../../numbers/attribute-contexts'
import { resolveAttributeFromRegistry } from '../../numbers/attribute-registry'
import { decimalDigits, hanNumeralValue } from '../../numbers/han-numerals'
import { zodiacsOfAttribute } from '../../numbers/zodiac-aliases'
import { ZODIAC_NUMBERS, ZODIAC_TEXT, ZODIAC_VALUES } from '../../numbers/zodiac-table'
import { DRAW_SAID } from '../draws'
import { AND } from '../numbers-in-words'
import { matching } from '../source-text'
import { PLAY_NAME, SIGN } from '../written-plays'
import { HIGH_STAKE, NUMERALS, ONE_TO_NINE, PRICE_VERB, STAKE, SUM } from '../written-prices'
import { blanks, type WritingHabit } from './writing-habit'

const SIGN_AND_OWN_NUMBERS = [...ZODIAC_NUMBERS]
  .map(([sign, own]) => `${sign}(?:肖[:： ]?| )?(?:0?(?:${own.join('|')})(?!\\d)[ .,，、]{0,2}){1,5}`)
  .join('|')
const SIGN_BEHIND_OWN_NUMBERS = [...ZODIAC_NUMBERS]
  .map(([sign, own]) => `(?<=(?<!\\d)(?:0?(?:${own.join('|')})[ .,，、]{0,2}(?!\\d(?!\\d))){${own.length}})${sign}`)
  .join('|')
const SIGN_AND_STAKE = `${SIGN}(?:肖[:： ]?| )?[1-4]?[05]`
const TARGET = `(?:\\d\\d ?号?|${SIGN})`
const PAIR_IN_BRACKETS = `(?:(?:0[1-9]|[1-4]\\d|[${ZODIAC_TEXT}])(?:[（([【]\\d{1,6}[元块]?[）)\\]】]|井\\d{1,6}(?!井))[\\s，,、]{0,3})`
const JOINTS = '防配搭另兼加和'

const SET_AND_COUNT = new RegExp(`^(\\d?[^\\d，, 的一总共全${NUMERALS}]+)\\D*?(\\d+|[${NUMERALS}]+)个`, 'u')
const LONGEST_TITLE = 30

const COUNT = `(?:\\d{1,2}|[${NUMERALS}]{1,3})个`

/** How many numbers a set holds. */
function sizeOf(set: string): number {
  if (ZODIAC_TEXT.includes(set.charAt(0))) return [...set].flatMap(numbersForZodiac).length
  const found = [set, set.replace('数', '')].map((name) => resolveAttributeFromRegistry(name)).find(({ ok }) => ok)
  return found?.ok ? found.expandedValues.length : 0
}

/** How numbers, tails, signs and colours are written. */
export const NUMBERS_AND_SIGNS: readonly WritingHabit[] = [
  // 04_16_28__20元一个
  [/(?<=\d)_+(?=\d)/gu, (gap) => (gap === '_' ? '.' : blanks(gap))],
  // 05 17 29各10 29转39
  [/(?<=(?:^|[\s，,。；;])[0-4]\d号?)转(?=[0-4]\d号?\s*(?:$|[，,。；;]))/gmu, () => '换'],
  // 红波单80 as in 红单80, 红波单，绿波双各5 as in 红单，绿双各5, 红蓝波各5 as in 红蓝各5, 合数单 包100 as in 合单 包100
  [
    /[红蓝绿]波[大小单双](?=数?\s?(?:\d|[、，,] ?[红蓝绿]波?[大小单双][各、，,])|(?<=[红蓝绿]波?[大小单双][、，,] ?...)各)|(?<![包红蓝绿])[红蓝绿]{2,3}波(?=各)/gu,
    (set) => ` ${set.replace('波', '')}`,
  ],
  [/合数[单双]/gu, (set) => `合${set.charAt(2)} `],
  // 1、买33，200 and 2、买17号100: the row plays the number that has its price.
  new RegExp(
    `^ ?[1-9]\\d?[、.．)）] ?(?=[我要来]{0,2}[买打下押写][0-4]\\d(?:号|号?[，, =])${HIGH_STAKE}[元块]?\\s*(?:$|[，,。！!]))`,
    'gmu',
  ),
  // 买属鸡的，各10, 属鸡和属狗的，每个号10
  [
    new RegExp(
      `(?<![^\\s，,。！!买来要打写])(?:属${SIGN}的?[ 、，,和跟]{0,2}){1,12}(?=(?:${COUNT})?(?:号码?)?[，, ]{0,2}(?:[各每]|一个号))`,
      'gu',
    ),
    (signs) => signs.replace(/属|的(?=[ 、，,和跟]*属)/gu, ' '),
  ],
  // 红单和蓝双各5
  [/(?<=[红蓝绿][大小单双])[和跟与](?=[红蓝绿][大小单双])/gu, () => '、'],
  // 1头2头单数各5, 头数：3各10
  [/(?<=(?<!\d)\d)头(?=\d头[大小单双])/gu, () => '.'],
  [/头数[:：](?= ?\d)/gu, () => ' 头数'],
  // 1头到3头各5
  [
    /(?<!\d)[0-4]头[到至][0-4]头/gu,
    (heads) => {
      const [first = 0, last = 0] = heads.match(/\d/gu)?.map(Number).sort() ?? []
      return '01234'.slice(first, last).concat(`${last}头`).padStart(heads.length)
    },
  ],
  // 家禽：牛马各号5 names them by their family first.
  [
    new RegExp(`(?<!包)(?:家[禽畜]|野兽)[:：] ?(?=[${ZODIAC_TEXT}]{1,6}号?各)`, 'gu'),
    (family, place, text) => {
      const own = zodiacsOfAttribute(family.slice(0, 2)) ?? []
      const [signs = ''] = text.slice(place + family.length).split(/[号各]/u, 1)
      return ZODIAC_VALUES.every((sign) => !signs.includes(sign) || own.includes(sign)) ? blanks(family) : family
    },
  ],
  // 红波17个号各5, 属鸡的四个号，每个10块, 3头一共10个，每个5 count all numbers of the set. But a wrong count stays.
  [
    matching('gu')`
      (?:[红蓝绿][波大小单双]|[大小][单双]|[大小单双]数|(?<!\d)\d[头尾]|家[禽畜]|野兽|${SIGN}(?:[、和跟]?${SIGN}){0,11})
      (?:[，, ]|的)?(?:[一总]?共|全部)?(?:\d{1,2}|[${NUMERALS}]{1,3})个[号数]?码?[，, ]{0,2}
      (?:各|每个?号?码?|一个号?码?)(?=\s?[\d${NUMERALS}])
    `,
    (counted, place, text) => {
      const [, set = '', count = ''] = SET_AND_COUNT.exec(counted) ?? []
      const isOfPlay = /(?:平特|[肖拖胆包中连串])\D*$/u.test(text.slice(Math.max(0, place - LONGEST_TITLE), place))
      const isWhole = !isOfPlay && sizeOf(set) === (Number(count) || hanNumeralValue(count))
      return isWhole ? set + '各号'.padStart(counted.length - set.length) : counted
    },
  ],
  // 老鼠兔子各10, 公鸡，狗各10, 平特公鸡50, 平特小狗50, 二连肖兔子跟公鸡50, 鼠公鸡各10: among signs they are animals, no draw and no word of
  // daily life. But 公鸡50 may tell what it costs.
  matching('gu')`
    (?<![^])老(?=[鼠虎](?:[${ZODIAC_TEXT}]子|[公母小老][${ZODIAC_TEXT}]))
    |(?<=(?<!\p{L})(?:[买要来]个?)?)[公母山]
     (?=[${ZODIAC_TEXT}][、，, 跟和]{0,2}[公母小老山]?[${ZODIAC_TEXT}][${ZODIAC_TEXT}老子公母小、，, 跟和]{0,12}[各每])
    |(?<=(?:平特|特肖|连肖|[${ZODIAC_TEXT}]子?)[${ZODIAC_TEXT}老子公母小、，, 跟和]{0,12})(?!小龙)[公母小](?=[${ZODIAC_TEXT}])
  `,
  // 05啊17啊各10, 05点17点29各10, 05号06 17各10. But the 20 of 兔，20，05啊17啊各10 is its stake or one more number.
  [
    /(?<!\d[啊呀呢]?|(?:(?<!特.尾?)[，,]|[ .、])(?:[1-4][05]|[二三四]?十)[，,] ?)(?:\d\d[啊呀呢]?){1,48}(?=[各每])|(?<!\d)(?:(?:\d\d点){2,48}(?:\d\d)?(?=[各每])|0\d号(?=0\d))/gu,
    (list) => list.replace(/\D/gu, ' '),
  ],
  // 05 1十8各10
  [/(?<=^|[\s，,、.])[1-4]十(?=[1-9](?!\d))/gmu, (tens) => ` ${tens.charAt(0)}`],
  // 鼠7 19各10, 鼠31，牛30，虎29各10, 虎05防18各10: each sign stands in front of its own numbers. But the 牛30 of 牛30，42各10 has its
  // price, and so has 猪20各号.
  [
    matching('gmu')`
      (?<=(?:^|[各每]\d{1,4}[元块]?[\s，,。；;]) ?)
      (?!(?:${SIGN_AND_STAKE}[，,] ?)*${SIGN_AND_STAKE}(?:[，,] ?\d|[，,]?[${JOINTS}](?!${SIGN}\d)))
      (?:(?:${SIGN_AND_OWN_NUMBERS})[${JOINTS}]?){1,12}
      (?=号?(?:[各每](?!个?[号数码]{0,2}\s*(?:$|[，,。；;]))|[${JOINTS}](?:\d|${SIGN}+[各每])))
    `,
    (listed) => listed.replace(/[\p{L}:：]/gu, ' '),
  ],
  // 07 19 31 43 鼠 各50, 07 19 31 43 鼠 above 12 24 36 48 羊 and 各号50, 各10 02 14 26 38 蛇全了: so it does behind all of them.
  matching('gu')`
    (?:${SIGN_BEHIND_OWN_NUMBERS})(?:[全齐]了?(?![^\s，,。各每])|(?=\s{0,3}[，,]?(?:[各每]|\d\d[ .,，、])))
  `,
  // 龙只要15和27，每个20, 龙：15 27各20, 龙：15=10，27=20, 龙：15/100, 龙：15 买100 and 龙15 27各20 play two of its four numbers. But 龙的15和28 and 虎和龙的15 may want more.
  [
    matching('gu')`
      (?<!平特|特肖|[${ZODIAC_TEXT}][，, ])
      [${ZODIAC_TEXT}]
      (?:
        [只就][要买打写]|的号?[只就]?[要买打写]?|的?[45]个号码?[:： ]?
        |(?<=(?:^|\n) ?.)(?:[:：] ?(?=\d\d[^各每]{1,2}\d)|(?=\d\d \d\d)| ?(?=\d\d=\d+[ ，,、]{1,2}\d\d=))
      )
      (?:\d\d(?:(?:[、，,. ]|${AND})(?=\d))?){1,5}
      (?=
        [号和、，, ]{0,2}(?:[各每]|[${ZODIAC_TEXT}]的)|(?:[号，,]{1,2} ?| ?${PRICE_VERB})${STAKE}
        |(?<!\d \d\d)(?:=\d|/\d+(?![\d/]| ?[各每]))
      )
    `,
    (said, place, text) => {
      const named = text.slice(Math.max(0, place - 2), place + 1)
      const [sign, other] = ZODIAC_VALUES.filter((zodiac) => named.includes(zodiac))
      const isOfSign = (number: string) => sign && ZODIAC_NUMBERS.get(sign)?.includes(Number(number))
      return !other && said.match(/\d\d/gu)?.every(isOfSign)
        ? said.replace(/^\D+/u, blanks)
        : said.replace(/(?<=^.)[^\d:：]\D*/u, (words) => '或'.padEnd(words.length))
    },
  ],
  // 平特蛇 or 平特马各20, 05 or 17各10
  [/(?<=[\p{Script=Han}\d] ?)or(?= ?[\p{Script=Han}\d])/giu, () => '或 '],
  // 尾8各5, 4字头各2, 4头全要，每个2块, 尾数8的，每个5块, 红波全买各5, 家禽的单号各5
  [/(?<![^\s，,。；;])尾\d(?=[各每])/gu, (tail) => `${tail.charAt(1)}尾`],
  /(?<=[\d一二三四][头尾] ?|尾数\d|[红蓝绿]波)(?:的|的?(?:全部?|都)[要买]?)(?=[，,]? ?(?:[各每]个?\d|\d+[元块]钱?一个))|(?<=[波色禽畜兽头大小])的(?=[单双]号各)/gu,
  // 尾数3、7各10, 尾数3和尾数7，每个10
  [
    /(?<!平特? ?)尾[号数][:：]? ?\d(?:[ 、，,和跟]{1,2}(?:尾[号数])?\d(?!\d)){1,9}(?=的?号?码?[，, ]{0,2}[各每])/gu,
    (tails) => `${tails.match(/\d/gu)?.join('、')}尾`.padStart(tails.length),
  ],
  // 尾号3各10, 买个尾数，3各10
  [/尾[号数][ ，,]{0,2}(?=\d(?:[ 、，,和]{1,2}\d){0,9}的?[各每])/gu, (tails) => '尾数'.padStart(tails.length)],
  // 一四七尾各5, 三尾，也是平特，五十
  [
    matching('gu')`
      (?<![${NUMERALS}])
      (?:
        [${ONE_TO_NINE}]{3,9}(?=尾[各每])
        |[零${ONE_TO_NINE}]
         (?=尾(?:[，,]?(?:也是)?平特?|[，,、 ]{0,2}[零${ONE_TO_NINE}]尾)|(?<=尾[，,、 ]{0,2}.)尾)
      )
    `,
    (tails) => decimalDigits(tails) ?? tails,
  ],
  /(?<=\d尾)[，,]也是(?=平特)/gu,
  // 2尾 7尾 各号5, 0头单 1头双各5, 木各10 火各5
  [
    /(?<=^(?:\d尾 ){0,8}\d尾) (?=(?:\d尾 ?){1,9}[各每])|(?<=\d头([大小单双])) (?=\d头(?!\1)[大小单双][各每])|(?<=[金木水火土]各\d{1,4}[元块]?) (?=[金木水火土]各\d)/gmu,
    () => '、',
  ],
  // 45（20）老澳, 02（30） 14（50） 共80, 平特 鸡【50】狗【30】, 05井10 17井10
  [
    matching('gmu')`
      (?<=^|(?:码|平特|特肖|[港澳门买要来])[:：]?\s?)
      ${PAIR_IN_BRACKETS}(?:${PAIR_IN_BRACKETS}{1,47}|(?=${DRAW_SAID} *$))
    `,
    (pairs) => pairs.replace(/[（([【井]/gu, '=').replace(/[）)\]】]/gu, ' '),
  ],
  // 【09】100 below （43 44）各20
  [
    new RegExp(`(?<=^ ?|[，,] ?)[【[]\\d\\d[】\\]](?= ?${STAKE}\\s*(?:$|[，,。；;]))`, 'gmu'),
    (number) => ` ${number.slice(1, 3)}=`,
  ],
  // 平特马一旧水, 一嚿水平特狗, 平特鸡一旧, 33号两草嘢, 05 17各2嚿, 平特鸡半嚿水. But 鸡5旧 may be 5 for the old draw.
  [
    new RegExp(
      `(?<=[${ONE_TO_NINE}两]|(?<!\\d)[1-9](?=[嚿草]|旧水)|[各${ZODIAC_TEXT}][1-4])[旧嚿草](?:[水嘢](?=[平特买])|[水嘢]?(?=\\P{L}|$))`,
      'gu',
    ),
    (sum) => (sum.startsWith('草') ? '十元' : '百元').slice(0, sum.length),
  ],
  [new RegExp(`半[旧嚿]水|(?<=[各号\\d买来打${ZODIAC_TEXT}] ?)半百`, 'gu'), (half) => '五十元'.slice(0, half.length)],
  // 五行水100, 波色 包蓝波 100, 半波：红双50, 波色红 100, 波色：蓝各5: the play takes the set as one, like 包.
  /(?:波色|半波)[:： ]{0,2}(?=包[红蓝绿])|五行[:： ]?(?=[金木水火土]{1,4}[\s、，,]?[各每金木水火土\d])/gu,
  [
    /(?:波色|半波)[:： ]{0,2}[红蓝绿][波大小单双]?/gu,
    (set) => `包${set.replace(/^.+(?=[红蓝绿])/u, '').padEnd(2, '波')}`.padStart(set.length),
  ],
  // 马骝50, 羊咩50
  [/马骝|羊咩/gu, (animal) => (animal === '马骝' ? ' 猴' : ' 羊')],
  // 平特鸡仔三十, 兔仔同羊仔各50, 鸡公跟狗各50, 兔仔平特一百, 买鸡仔，五元. But 龙仔95 may tell what 龙仔 has to pay.
  matching('gu')`
    (?<=[${ZODIAC_TEXT}])
    [儿仔公子](?:(?<=(?:[买要]|还有).仔)[，,])?
    (?=
      [、和跟与及同] ?[${ZODIAC_TEXT}](?![哥姐总叔])
      |[ ，,]?[${ZODIAC_TEXT}][儿仔公子]|各(?!位)
      |(?:平特|特肖)(?:各|${STAKE})
      |(?<=儿|(?:平特|特肖)[，,]?[${ZODIAC_TEXT}].)(?:${PRICE_VERB}|[，,] ?)?${STAKE}
      |(?<=(?:(?:[买要]|还有).|(?<![^\s，,。；;])[^牛龙虎])仔[，,]?) ?${STAKE}[元块]?(?=$|[\s，,。！!])
    )
  `,
  // 兔跟虎，就这两个生肖的号，每个号20: so many signs stand in front.
  [
    matching('gu')`
      (?<=(?<![${ZODIAC_TEXT}平特肖][、，,和跟与及同 ]?)([${ZODIAC_TEXT}](?:[、，,和跟与及同 ]?[${ZODIAC_TEXT}]){1,5}))
      [，, ]?就?[这那]([两二三四五六])个?生?肖的号码?[，, ]?[各每]个?号?码?(?=\s?\d)
    `,
    (said, signs, count) =>
      [...`${signs}`].filter((sign) => ZODIAC_TEXT.includes(sign)).length === hanNumeralValue(count) ? '各号' : said,
  ],
  // 红的各5, 牛的那几个号每个5, 狗肖全部号码各8, 蛇的号也各来10块, 3尾的号都买5, 尾数7的号码，每个2元
  [
    matching('gu')`
      (?<=[红蓝绿金木水火土波]|(?<!平特[:：]?\s?[${ZODIAC_TEXT}]{0,12})[${ZODIAC_TEXT}]肖?|(?<!平特[，,\s]?(?:\d尾[，,、\s]?){0,6})[\d${ONE_TO_NINE}]尾|尾数\d)
      (?:(?:的|[:：]?的?(?:全部|所有)的?|的?[这那]?(?:几个|(?<=[1-9]尾的?)5个|些))号码?|(?<=[红蓝绿金木水火土波])的(?=也?各))
      [，,也]?(?:来?[各每]一?个?号?|都)[买打要写来]?(?=\s?[\d${NUMERALS}])
    `,
    () => '各号',
  ],
  // 不要绿的, 大的不要了
  [
    /(?<=不要|取消|[撤删退]掉?|(?=..(?:不要|取消|[撤删退])))[红蓝绿大小单双]的(?=(?:不要|取消|[撤删退]掉?)?了?\s*(?:$|[，,。]))/gmu,
    (set) => set.charAt(0) + (/[红蓝绿]/u.test(set) ? '波' : '数'),
  ],
  // 牛的号一个5块, 猪肖的号 一个号八块, 猴的号逐个10, 蛇的号除了02, 兔肖四个号各20
  matching('gu')`
    (?<=[${ZODIAC_TEXT}])(?:肖(?=[45四五]个号|各号[再也]?来)|(?<=(?:^|[，,。\n]) ?.)的(?=[45四五]个号[各每]))|(?<=[${ZODIAC_TEXT}]肖?)(?:的(?=号[，, ]?[一逐]个)|的号(?=除|不要|去掉))
  `,
  // 红波里面的大数各5, 鼠牛虎单的各5: of one set, those that are in the other
  [
    matching('gu')`
      (?<=[${ZODIAC_TEXT}波数头尾禽兽畜])
      (?:里[面边头]?|当中|中间)[的挑选买]?(?=[${ZODIAC_TEXT}大小单双红蓝绿])
      |(?<=
         (?:[${ZODIAC_TEXT}]|(?<![各每=${ZODIAC_TEXT}]\d{0,5})\d)(?:里[面边头]?|[，, ]{0,2})[大小单双红蓝绿]
       )
       的(?=[各每])
    `,
    (among) => (among === '的' ? '数' : '的'),
  ],
  // 36号10，各20，33 19 46, 包单数20块 每个号30，14 37, 平特鸡100，每个号5 above 07 19: whoever has his price leaves the next one to the list behind it.
  [
    matching('gu')`
      (?<=(?:[号=买各${ZODIAC_TEXT}]\d{1,6}|\d[元块]) ?)[\n，, ](?:各|每个)号?\d{1,6}[元块]?[\n，, ：:]
      (?=(?:\d\d(?:[ .,，、-]{1,2}\d\d){1,48}|[${ZODIAC_TEXT}]{2,12})(?!\s*(?:平特|特肖)?[各每都\d]\D?\d+[元块]?\s*(?:$|[\n。；;]))(?:\s*(?:$|[\n。；;])|[ ，,]\d\d[=号]))
    `,
    (priced) => priced.replace(/^[，, ]/u, '；').replace(/\P{L}$/u, '：'),
  ],
  // 鼠 平特100 各号10: the numbers of the 鼠
  [
    matching('gu')`
      (?<=(?:^|[\n，,。；;])\s?(?:[${ZODIAC_TEXT}] ?平特|平特 ?[${ZODIAC_TEXT}]) ?\d{1,6}[元块]?)[ ，,](?=[各每]个?号码?\s?\d+[元块]?(?![\d元块：:]))
    `,
    (_, place, text) => [...text.slice(0, place)].findLast((sign) => ZODIAC_TEXT.includes(sign)) ?? ' ',
  ],
  // 33这个号100
  [/(?<=(?:^|[，,。；;])\s?\d\d?)[ ，,]?这个号码?/gmu, () => '号'],
  // 全部猴各5, 5元的：全部猴
  [new RegExp(`全部(?=[${ZODIAC_TEXT}]{1,12}号?(?:[各每]|\\s*$))(?<!特肖?..)`, 'gmu'), () => '所有'],
  // 18→29, 平特兔→羊100, 平特兔50→80: one in place of the other. But 01→10元 is a price.
  [
    matching('gu')`
      →(?=\s?(?:[${ZODIAC_TEXT}]|(?<!(?:[${ZODIAC_TEXT}尾]|\d[+-]\d\d) ?→\s?)\d{1,2}(?![\d元块米文])(?<![5-9]\d)))|(?<=[各每波单双大小数尾禽兽${ZODIAC_TEXT}] ?\d{1,6}[元块]?)→
    `,
    () => '改',
  ],
  // 16 28 一个数儿二十
  /(?<=[一每]个[号数码])儿/gu,
  // 05 17每个码10, 每个号码20元
  [/(?<=[每各]个)(?:号码|码)/gu, () => '号'],
  // 还有05。17。29。各10, 12各20 05。18/22。31特串各10, 46。22/29。18
  [
    matching('gmu')`
      (?<=(?:^|[\n，,；;码港澳]|(?<!\d)[：:]|(?<![\d号都] ?)[有来加买要]|[各每=]\d{1,6}[元块米]?[。 ])\s?)
      (?:
        \d{1,2}(?:[。.，,、/]\d{1,2}){1,48}。?(?=号?\s?(?:[各每]|特串|[二三]中))
        |\d{1,2}。[\d。]{1,48}/[\d。]{1,48}。\d{1,2}(?=\s*$)
      )
    `,
    // 01.02.03。04.05.06三中三各10 holds two groups.
    (numbers) => (numbers.includes('.') ? numbers : numbers.replaceAll('。', '.')),
  ],
  // 05门，12门 各10元, 6门/08/12门。各10元
  [
    /(?:(?<!\d)(?:[0-4]\d门?|[6-9]门)[\s，,、.。;；/]{0,3}){2,48}(?:每门|(?=[各每]|一个\d))/gu,
    (numbers) => (/门.*门/su.test(numbers) ? numbers.replaceAll('门', '号').replace(/[。/]/gu, '，') : numbers),
  ],
  // 05号 17，来50: nobody stakes 17.
  new RegExp(
    `(?<=(?:^|[\\s，,])\\d\\d)号(?= (?:0[1-9]|[1-4][1-46-9])[，,] ?${PRICE_VERB}${STAKE}[元块]?(?:\\s*$|[，,。]))`,
    'gmu',
  ),
  // 特肖狗，金额30元, 平特：鸡 above 金额：100
  /(?<=[，,] ?)金额[:：]?(?=\d{1,6}[元块])|\n金额[:：] ?(?=\d{1,6}[元块]?\s*(?:\n|$))/gu,
  // 子鼠丑牛各5, 寅虎，卯兔各5: each sign with its branch
  /子(?=鼠)|丑(?=牛)|寅(?=虎)|卯(?=兔)|辰(?=龙)|巳(?=蛇)|(?<![上中下])午(?=马)|未(?=羊)|申(?=猴)|酉(?=鸡)|戌(?=狗)|亥(?=猪)/gu,
  // 26一个，38一个，都是10块, 1个05，1个17，都10块, 来个18，来个28，都20, 要37，要38，都是20块, 二中二，一个是11，一个是33，50块, 买龙买马，平特各66: each is named for itself. But in 05 17，一个20，一个30 they are prices, and 一个鸡一个狗各50 may play the signs or their numbers.
  [
    matching('gmu')`
      (?<=(?<!(?:中[二三]|不中|特串)[^\n]{0,99}\n)^(?:[^\d${ZODIAC_TEXT}\n]|[2-9]个[号数码]){0,30})
      (?:(?:另外?|还有)?(?:(?:(?:[一1]|再?[来打买要写][一1]?)个是?|(?<!不)我?要)${TARGET}|${TARGET}一个)[，,、 ]{0,3}){2,12}
      (?=(?:${PLAY_NAME}的? ?)?(?:(?<!(?<!特[^\n]*)(?:一个${SIGN}|${SIGN}一个)[，, ]{0,3})(?:各(?!位)|一个(?:号|(?<=(?:${SIGN}|一个)[，, ]{1,3}一个)\d+[元块]?\s*$))|[每都])|(?<=[，,] ?)${PRICE_VERB}?${STAKE})
      |(?<![^\s，,。！!]|\d[，, ]{0,2})(?:(?:[来买要]${TARGET}|${TARGET}[也都]?要)[，,、 ]{0,3}){2,12}(?=(?:${PLAY_NAME})?(?:各(?!位)|都|${SUM}[元块]一个))
    `,
    (list) =>
      /^[^\d我]+我/u.test(list)
        ? list
        : list.replace(/另外?|还有|再?[来打买要写]?[一1]?个是?|我?[来买要]|[也都]要/gu, blanks),
  ],
]
