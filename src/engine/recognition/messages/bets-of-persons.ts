import { lineFeedLine } from '../../evidence/scan-text'
import { DRAW_SAID } from '../../language/draws'
import { isLead, PERSON, TITLE } from '../../language/leads'
import { oncePer, oncePerText } from '../../language/once-per'
import { matching } from '../../language/source-text'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'

/** The bets of 小李 below 老王 平特鸡100 and 小李 平特狗200, if 小李的不要了 is said, and of both, if 老王和小李的不要了. */
export function playedBy<Bet extends object>(
  remark: string,
  bets: readonly Bet[],
  text: string,
  startOf: (bet: Bet) => number,
) {
  const owners = ownersOf(bets, text, startOf)
  const named = ownersNamed(remark, owners)
  return named.length > 0 ? bets.filter((_, place) => named.includes(owners[place] ?? '')) : undefined
}

/** Whose each bet is: 娟子老公 plays 平特猴50 in 娟子老公的 平特猴50. A row without a name goes on with the one above. */
export function ownersOf<Bet extends object>(bets: readonly Bet[], text: string, startOf: (bet: Bet) => number) {
  let owner = ''
  return bets.map((bet): string => {
    owner = nameBeside(bet, text, startOf(bet)) ?? owner
    return owner
  })
}

const nameBeside = oncePer((_bet: object, text: string, start: number): string | undefined => {
  const line = lineFeedLine(text, start)
  const parts = partsOf(text.slice(line.start, line.end))
  const own = text.slice(start)
  const part = parts.findLastIndex((other) => line.start + other.start <= start)
  const before = text.slice(line.start + (parts[part]?.start ?? 0), start)
  return (KNOWN.test(own) && personIn(own)) || personIn(before) || parts[part]?.namedBefore
})

/** The parts of a line, each with the last name in front of it. */
const partsOf = oncePerText((line) => {
  let [start, namedBefore]: [number, string | undefined] = [0, undefined]
  return line.split(/[，,。；;]|(?<=\d[元块]?)\s/u).map((said) => {
    const part = { start, namedBefore }
    start += said.length + 1
    namedBefore = personIn(said) || namedBefore
    return part
  })
})

/** 小姨夫那个 means the 小姨夫 and not the 小姨, 娟子说别给他买 not what 娟子 plays, and 李总的 rather 楼上李总 than 李总秘书. */
function ownersNamed(remark: string, owners: readonly string[]): readonly string[] {
  const name = personIn(remark)
  const [, told = ''] = /^[^说讲\n]{2,6}[说讲](.+)$/u.exec(remark) ?? []
  if (name === '' || /^[^\s，,]{0,3}[他她]/u.test(told)) return []
  const isSaid = (owner: string, said = remark) =>
    owner !== '' &&
    withoutSigns(said)
      .split(owner)
      .some((rest, place) => place > 0 && !RELATIVE.test(rest))
  const ways = [
    (owner: string) => isSaid(owner, told),
    (owner: string) => isSaid(owner),
    (owner: string) => owner.endsWith(name),
    (owner: string) => owner.startsWith(name),
    (owner: string) => isSaid(owner.slice(0, 2)),
  ]
  return owners.filter(ways.find((isNamed) => owners.some((owner) => isNamed(owner))) ?? (() => false))
}

/** 老王的改成各20 below 老王 05 17各10 */
export const namesRow = (said: string, above: string): boolean =>
  personIn(said) !== '' && `\n${above}`.includes(`\n${said.slice(0, 2)}`)

/** 小马的不要了, 虎子的不收 */
export const NAMED_LIKE_SIGN = new RegExp(`^(?:[阿小老大][${ZODIAC_TEXT}]|[${ZODIAC_TEXT}](?:${TITLE}|[子仔]))`, 'u')
const SIGNS = new RegExp(`[${ZODIAC_TEXT}]`, 'gu')
const withoutSigns = (said: string): string => said.replace(SIGNS, '某')

/** The name that a row or remark opens with, without signs. */
function personIn(said: string): string {
  const { name = '' } = OPENING_NAME.exec(withoutSigns(said.slice(0, LONGEST_OPENING)))?.groups ?? {}
  return (isLead(name) && !KNOWN.test(name)) || /^某+$/u.test(name) ? '' : name
}

const LONGEST_OPENING = 60

/** 老王, 我妈, 玲玲 */
const KNOWN_PERSON = `(?:${PERSON}(?<!老板)|我[爸妈哥姐弟妹嫂婆公]|(\\p{L})\\1)`
const KNOWN = new RegExp(`^${KNOWN_PERSON}`, 'u')
/** 阿梅还没想好 and 西风位 没买. But 阿梅说都不要 and 客人不要了 may be for all. */
export const NAMES_SOMEBODY = matching('u')`
  ^(?!.*[都全让准许前后面]|.{2,4}[说讲]|.{0,2}[客家户友]|.人)(?:${KNOWN_PERSON}|[^\P{Script=Han}一两三几个算了他她们这那刚才以上还再先也不别没取]{2,4}(?: |的等[他她]))
`
/** And 建国, 三楼孙总. But 三中三 and 大数 are played. */
const OPENING_NAME = matching('u')`
  ^[\s，,]*(?:\d{1,2}[.、)）]\s*)?
  (?=${KNOWN_PERSON}|(?!${DRAW_SAID}|不是|[平特正连包各每合共香新澳红蓝绿]|[大小单双][大小单双数各]|[一二三四五六七八九十](?![楼栋桌队班车舅姨姑叔伯婶嫂爷哥姐弟妹])))
  (?<name>\p{Script=Han}{2,8}?)
  (?=[说讲的没不先再各]|那[份个单边注位]|也?[要买打下押写跟来报改]|[今这本上明昨前][天晚期次回]|[平特][特码肖]|[^\p{Script=Han}]|$)
`
/** The 他爸 of 阿辉他爸, the 夫 of 表姐夫 and the 老公 of 娟子老公 */
const RELATIVE = /^(?:[他她家]?(?:老[公婆]|媳妇|[爸妈爷奶哥姐弟妹夫父丈嫂婆公儿女])|[他她])/u
