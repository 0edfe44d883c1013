import { longestFirst } from '../numbers/surface-order'
import { ZODIAC_TEXT } from '../numbers/zodiac-table'
import { oncePerText } from './once-per'
import { inPlainCharacters } from './plain-characters'
import { anyOf, matching } from './source-text'

/** 平特龍 as 平特龙, 五十蚊 as 五十元, 贰拾伍 as 二十五 and ２５ as 25: characters and words as most people write them, each in its place. */
export const inStandardCharacters = oncePerText((text) =>
  inPlainCharacters(text)
    .replace(DIALECT, (word) => (STANDARD.get(word) ?? '').padEnd(word.length))
    .replace(DONE, '了')
    .replace(FINANCIAL_NUMERAL, (numeral) =>
      numeral.replace(/[^零]/gu, (character) => '一二三四五六七八九十百千'.charAt(FINANCIAL.indexOf(character))),
    )
    .replace(MIXED_TENS, '0')
    .replace(LETTERS_FOR_ZERO, (letters) => '0'.repeat(letters.length)),
)

/** 各2O, 平特鼠1OO, 各2o元. But 各2o may be 各2哦, and in 10O one more letter may have slipped in. */
const LETTERS_FOR_ZERO = /(?<=(?<![A-Za-z\d.])[1-9]{1,3})(?:[O○]+(?![A-Za-z\d])|o+(?=[元块米]))/gu
/** 贰拾伍, 伍佰, 伍不中. A 拾 alone is a number or a sum; a 伍 or 陆 alone may be a name. */
const FINANCIAL = '壹贰叁肆伍陆柒捌玖拾佰仟'
const FINANCIAL_NUMERAL = new RegExp(`[${FINANCIAL}零]{2,}|[${FINANCIAL}](?=号|不中)|拾(?=[元块])`, 'gu')
/** 2十元, 各5拾 */
const MIXED_TENS = /(?<=(?<!\d)[1-9])[十拾](?![一二三四五六七八九十百千万号\d])/gu

// Dialects

/** What is said in Cantonese, Hakka, Min and Wu, and what is said everywhere. */
const STANDARD: ReadonlyMap<string, string> = new Map(
  [
    '蚊鸡→元 蚊→元 箍→元 冧把→号码 冧巴→号码 同埋→和 净系→就 定系→还是 都系→还是 跟我搞→给我搞 跟我写→给我写 甭→别 过钟→过时 净收→只收 通通→全部 统统→全部 明儿→明天 今儿→今天 昨儿→昨天 唔该晒→谢谢 唔该→谢谢 唔好意思→不好意思 唔好唔好→不要 不要不要→不要 唔好→不要',
    '唔使→不要 唔→不 冇得→没有 冇→没 满晒→满了 呢→这 得唔得→行不行 仲得→还行 算啦→算了 咗→了 俾→给 畀→给',
    '嚟→来 喇→啦 㗎→啊 佢→他 哋→们 嗰→那 喺→在 咁我→那我 咁就→那就 咁写→那写 咁买→那买 咁→这 仲→还 啱→刚 几多→多少 没得→没有 俺→我 我各人→我自己 侬→你 恁→你 不中不中→不行不行',
    '一哈→一下 玩哈→玩下 个把→几个 号子→号码 阿拉→我们 涯爱→我要 涯要→我要 涯乜→我也 𠊎爱→我要 𠊎要→我要 𠊎乜→我也 阮欲→我要 阮要→我要 伲要→我要',
    '我港你→我讲你 话买→说买 话要→说要 话：→说： 话:→说: 伲买→我买 老细→老板 头家→老板 等歇→等会 拨侬→给你 洋钿→钱 听日→明天 明仔载→明天 明仔日→明天 后日→后天 琴日→昨天 寻日→昨天 礼拜→星期',
    '噚日→昨天 谂谂→想想 落定→下好 落住→下好 千祈→千万 落错→写错 落班→下班 琴晚→昨晚 寻晚→昨晚 噚晚→昨晚 今朝→今天 明朝→明天 而家→现在 谂紧→在想 佮→和 搭仔→和 字头→头 听晚→明晚 今暗→今晚 昨暗→昨晚',
    '听朝→明早 听早→明早 唔得→不行 食唔→吃不 人食→人吃 唔落→不下 唔晒→不完 唔起→不起 得落→得下 边个→哪个',
    '边度→哪里 边只→哪只 乜嘢→什么 点解→为啥 冚唪唥各→全部各 冚唪唥→一共 睇→看 饮→喝 啲→些 系→是 咯几→这几 耗子→鼠子',
    '划掉→作废 作废作废→作废 号头→号 我话→我说 今仔日→今天 逐支→每个 签两支→买两个 偶今→我今 偶要→我要 偶也→我也 字尾→尾 只字→个号 讲错→说错 特马零→特码零 二种二零→二中二零 三种三零→三中三零 喔→哦 澳们→澳门 奥们→澳门 以下面为准→上面的作废 以下为准→上面作废 不用→不要 替换：→更改： 替换:→更改: 更换：→更改： 更换:→更改: ❓→？ ❔→？ 各⑩→各十 ×各→x各 尾巴→尾 包细→包小 红细→红小 蓝细→蓝小 绿细→绿小 细数→小数 细嗰→小那 细个→小个 要细→要小 细单→小单 细双→小双 要得不？→好不？ 要得不?→好不? 俩百→两百 俩号→两个 搁香→在香 搁澳→在澳 搁新澳→在新澳 搁老澳→在老澳 撇水→千',
    '布要了→不要了 不腰了→不要了 不药了→不要了 去消→取消 取笑→取消 车消→取消 取小→取消 作飞→作废 作费→作废 做废→作废 别泻→别写 写挫→写错 打挫→打错 打措→打错 搞挫→搞错 嫑→别 莫写起→别写了 麦写→别写 嘸爱→不要 毋对→不对 毋着→不对 别整了→别写了 收档→封盘 拢总→总共 归总→总共 一塌刮子→总共 平摊→平分 抑是→还是 都系咁→都一样 我都系咁→我也一样 计埋我→算上我 加多→多加 落多→多加 俾多→多加 换做→换成 再添→再加 写漏咗→漏写了 加埋→加上 连埋→加上 搭埋→带上',
  ]
    .flatMap((row) => row.split(' '))
    .map((pair) => pair.split('→'))
    .map(([dialect = '', standard = '']) => [dialect, standard]),
)
/** 莫打老, 算哉, 不要嘞, 没得钱哒. But 么么哒 is a kiss. */
const DONE =
  /(?<=[别莫不勿][写打搞整耍要买]|[算拐错])[老哉嘞](?=\s*(?:$|[呗，,。！!]))|(?<=\p{L}[^\P{L}么哒])哒(?=$|[\s，,。！!])/gmu
/** In 50蚊鸡50 the 鸡 is the next bet, 三仲三 is a play, 玩哈哈 ends in a laugh, 不玩哈 in a sound and 各十一哈 in a price, 耍一哈 only plays, 秀琴晚了 speaks of 秀琴, 小鱼尾巴 is a name, 取笑我 laughs, 去消食 walks, and 联系 is a word of its own. */
const DIALECT = matching('gu')`
  (?!
    蚊鸡 ?[\d十百]|仲(?<=[二三].)[二三]|.哈哈|玩哈(?<=不..)
    |一哈(?<=[十百零耍]..)|琴(?<=[^\P{L}我你他她].)
    |(?:取[笑小]|去消)[^了\P{L}]|后日[子期常本用]|不中(?<=不中[^]{1,99}?)|取笑(?<=[要别]..)|[加落俾]多[^\d二三五十百]|作[飞费](?<=[工动操制合]..)|车消费
    |不用(?!(?:(?<=(?<![^\s，,。那特])[${ZODIAC_TEXT}]{1,3}[的就也]?..)|(?<=[\s，,]..)[${ZODIAC_TEXT}])了?\s*(?:[\n，,。！!]|(?![^])))
    |话[买要：:](?<=[的电笑神大]..|^..)|都系(?!买|(?:\d\d?号?|[^几真])好)|呢(?![一两二三四五六七八九几]?[个张注单条只组])|尾巴(?<![\d一二三四五六七八九]..)|系(?:[统列]|一个|(?<=[联关派体没].))
  )
  ${anyOf(longestFirst(STANDARD.keys()))}
  |蚊
`
