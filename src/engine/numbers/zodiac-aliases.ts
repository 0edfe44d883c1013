import { GENERATED_NUMBER_ATTRIBUTES_SOURCE } from './number-rows'
import { longestFirst } from './surface-order'
import { isZodiac, type Zodiac } from './zodiac-table'

const { declaredVersion, sha256 } = GENERATED_NUMBER_ATTRIBUTES_SOURCE

/** Where the words are laid down. Stored orders hold it. */
export const ZODIAC_ATTRIBUTE_WORDS_SOURCE = {
  label: '根目录《号码属性.txt》十二生肖五行属性代号对照表',
  version: `zodiac-attribute-aliases-${declaredVersion}-${sha256.slice(0, 12)}`,
  confirmedAt: '2026-08-12',
}

// Words that name the same signs, and the signs in the order in which they are told; a slash parts groups.
// biome-ignore format: a table
const WORDS_FOR_SIGNS: readonly (readonly [words: string, zodiacs: string])[] = [
  ['白边 白边生肖 白边肖', '鼠牛虎鸡狗猪'],
  ['变生肖 变肖', '虎猴'],
  ['才子 才子生肖 才子肖', '龙虎猪'],
  ['残生肖 残肖', '蛇龙兔猴猪'],
  ['虫生肖 虫肖', '虎蛇'],
  ['春东风 春东风生肖 春东风肖', '虎兔龙'],
  ['大生肖 大肖', '牛虎马羊狗猪'],
  ['带刀 带刀生肖 带刀肖', '虎兔龙蛇'],
  ['单笔 单笔生肖 单笔肖', '鼠龙马蛇鸡猪'],
  ['单旁 单旁生肖 单旁肖', '鼠虎兔牛马羊'],
  ['胆大 胆大生肖 胆大肖', '牛虎马猴狗猪'],
  ['胆小 胆小生肖 胆小肖', '鼠兔龙蛇羊鸡'],
  ['地生肖 地肖', '蛇羊鸡狗鼠虎'],
  ['冬北雨 冬北雨生肖 冬北雨肖', '猪鼠牛'],
  ['洞中 洞中生肖 洞中肖', '鼠兔蛇狗'],
  ['独字 独字生肖 独字肖', '鼠牛虎兔马羊'],
  ['多情 多情生肖 多情肖', '龙马狗猪'],
  ['恶人 恶人生肖 恶人肖', '鼠猴'],
  ['幡子 幡子生肖 幡子肖', '羊猴鸡'],
  ['夫妻 夫妻生肖 夫妻肖', '马羊'],
  ['佛生肖 佛肖', '马龙虎蛇'],
  ['福生肖 福肖', '鼠马龙虎'],
  ['官员 官员生肖 官员肖', '马龙虎猴'],
  ['好色 好色生肖 好色肖', '牛龙猪狗'],
  ['合字 合字生肖 合字肖', '龙蛇猴鸡狗猪'],
  ['黑生肖 黑肖', '兔龙蛇马羊猴'],
  ['黑中 黑中生肖 黑中肖', '兔龙蛇马羊猴'],
  ['红生肖 红肖', '马兔鼠鸡'],
  ['后生肖 后肖', '马羊猴鸡狗猪'],
  ['画 画生肖 画肖', '羊猴猪'],
  ['皇宫 皇宫生肖 皇宫肖', '龙虎马猴鸡'],
  ['火生肖 火肖', '蛇马'],
  ['吉美 吉美生肖 吉美肖', '兔龙蛇马羊鸡'],
  ['家臣 家臣生肖 家臣肖', '牛马猪狗'],
  ['家禽 家禽生肖 家禽肖', '牛马羊鸡狗猪'],
  ['家生肖 家肖', '牛马羊狗鸡猪'],
  ['金生肖 金肖', '猴鸡'],
  ['君王 君王生肖 君王肖', '龙虎'],
  ['蓝生肖 蓝肖', '蛇虎猪猴'],
  ['流氓 流氓生肖 流氓肖', '狗猪鼠牛'],
  ['六合 六合生肖 六合肖', '鼠牛/龙鸡/虎猪/蛇猴/兔狗/马羊'],
  ['禄生肖 禄肖', '猪牛兔猴'],
  ['绿生肖 绿肖', '羊龙牛狗'],
  ['猫生肖 猫肖', '虎兔猴狗'],
  ['木生肖 木肖', '虎兔'],
  ['男生肖 男肖', '鼠牛虎龙马猴狗'],
  ['女生肖 女肖', '兔蛇羊鸡猪'],
  ['棋 棋生肖 棋肖', '鼠牛狗'],
  ['前生肖 前肖', '鼠牛虎兔龙蛇'],
  ['琴 琴生肖 琴肖', '兔蛇鸡'],
  ['秋西云 秋西云生肖 秋西云肖', '猴鸡狗'],
  ['取经 取经生肖 取经肖', '虎龙猴猪'],
  ['日生肖 日肖', '兔龙蛇马羊猴'],
  ['三公地 三公地生肖 三公地肖', '牛龙羊狗'],
  ['三公人 三公人生肖 三公人肖', '虎蛇猴猪'],
  ['三公天 三公天生肖 三公天肖', '鼠兔马鸡'],
  ['三合 三合生肖 三合肖', '鼠龙猴/牛蛇鸡/虎马狗/兔羊猪'],
  ['山生肖 山肖', '鼠虎兔羊猴鸡猪'],
  ['食菜 食菜生肖 食菜肖', '猴猪鼠鸡'],
  ['食草 食草生肖 食草肖', '牛马羊兔'],
  ['食肉 食肉生肖 食肉肖', '虎龙蛇狗'],
  ['寿生肖 寿肖', '羊蛇鸡狗'],
  ['书 书生肖 书肖', '虎龙马'],
  ['蜀国 蜀国生肖 蜀国肖', '马羊猴鸡'],
  ['双笔 双笔生肖 双笔肖', '虎猴狗兔羊牛'],
  ['双旁 双旁生肖 双旁肖', '龙蛇猴鸡猪狗'],
  ['水生肖 水肖', '鼠猪'],
  ['索子 索子生肖 索子肖', '牛虎兔'],
  ['贪吃 贪吃生肖 贪吃肖', '虎蛇猪'],
  ['天生肖 天肖', '兔马猴猪牛龙'],
  ['筒子 筒子生肖 筒子肖', '龙蛇马'],
  ['万子 万子生肖 万子肖', '猪鼠狗'],
  ['魏国 魏国生肖 魏国肖', '猴猪鼠牛'],
  ['文生肖 文肖', '鼠兔龙马羊鸡猪'],
  ['无边 无边生肖 无边肖', '鼠牛虎兔马羊'],
  ['吴国 吴国生肖 吴国肖', '虎兔龙蛇'],
  ['五福 五福生肖 五福肖', '鼠虎兔蛇猴龙'],
  ['武生肖 武肖', '牛蛇虎猴狗'],
  ['夏南雷 夏南雷生肖 夏南雷肖', '蛇马羊'],
  ['仙生肖 仙肖', '牛兔猴'],
  ['小生肖 小肖', '鼠兔龙蛇猴鸡'],
  ['凶丑 凶丑生肖 凶丑肖', '鼠牛虎猴狗猪'],
  ['阳生肖 阳肖', '牛虎兔羊猴鸡'],
  ['阳性 阳性生肖 阳性肖', '牛虎兔羊猴鸡'],
  ['野生肖', '鼠虎兔龙蛇猴'],
  ['野兽 野兽生肖 野兽肖', '鼠虎兔龙蛇猴'],
  ['野肖', '鼠虎兔龙蛇猴'],
  ['夜生肖 夜肖', '鼠牛虎鸡狗猪'],
  ['阴生肖 阴肖', '鼠龙蛇马狗猪'],
  ['阴性 阴性生肖 阴性肖', '鼠龙蛇马狗猪'],
  ['有边 有边生肖 有边肖', '龙蛇猴鸡狗猪'],
  ['右边 右边生肖 右边肖', '虎兔马羊狗猪'],
  ['右生肖 右肖', '虎兔马羊狗猪'],
  ['战生肖 战肖', '牛虎马狗'],
  ['左边 左边生肖 左边肖', '鼠牛龙蛇猴鸡'],
  ['左生肖 左肖', '鼠牛龙蛇猴鸡'],
]

/** The signs of each word; none where it names groups of signs. */
const SIGNS_OF_WORDS: ReadonlyMap<string, readonly Zodiac[]> = new Map(
  WORDS_FOR_SIGNS.flatMap(([words, zodiacs]) => {
    const signs = zodiacs.includes('/') ? [] : [...zodiacs].filter(isZodiac)
    return words.split(' ').map((word) => [word, signs] as const)
  }),
)

/** Words for several signs that may be read in a message, longest first. */
export const ZODIAC_ATTRIBUTE_WORDS: readonly string[] = longestFirst(SIGNS_OF_WORDS.keys())

/** The data know 生肖 without signs, and 土肖 with two lists of them. */
const WORDS_IN_DOUBT = ['生肖', '土肖']

/** Also a word that nobody could resolve. */
export const isZodiacAttributeWord = (word: string): boolean =>
  SIGNS_OF_WORDS.has(word) || WORDS_IN_DOUBT.includes(word)

/** The signs that a word such as 家禽 names. */
export function zodiacsOfAttribute(word: string): readonly Zodiac[] | undefined {
  const signs = SIGNS_OF_WORDS.get(word)
  return signs?.length ? signs : undefined
}
