import { lineFeedLine } from '../../evidence/scan-text'
import { isLead, PERSON, TITLE } from '../../language/leads'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'

/** The bets of 小李 below 老王 平特鸡100 and 小李 平特狗200, if 小李的不要了 is said, and of both, if 老王和小李的不要了. A row without a name goes on with the one above. */
export function playedBy<Bet>(remark: string, bets: readonly Bet[], text: string, startOf: (bet: Bet) => number) {
  const said = withoutSigns(remark)
  if (!NAME.test(said) && (isLead(said.slice(0, 2)) || !MAY_BE_NAME.test(said))) return undefined
  let isHis = false
  const own = bets.filter((bet) => {
    const end = startOf(bet)
    const { start } = lineFeedLine(text, end)
    const row = withoutSigns(text.slice(start, Math.min(start + LONGEST_NAME, end)).trimStart())
    isHis = (beginsWithName(row) && said.includes(row.slice(0, 2))) || (isHis && !NAME.test(row))
    return isHis
  })
  return own.length > 0 ? own : undefined
}

/** 老王的改成各20 below 老王 05 17各10 */
export const namesRow = (said: string, above: string): boolean =>
  beginsWithName(said) && `\n${above}`.includes(`\n${said.slice(0, 2)}`)

const LONGEST_NAME = 12
/** 小马的不要了, 虎子的不收 */
export const NAMED_LIKE_SIGN = new RegExp(`^(?:[阿小老大][${ZODIAC_TEXT}]|[${ZODIAC_TEXT}](?:${TITLE}|[子仔]))`, 'u')
const SIGNS = new RegExp(`[${ZODIAC_TEXT}]`, 'gu')
const withoutSigns = (said: string): string => said.replace(SIGNS, '某')
const beginsWithName = (said: string): boolean => NAME.test(said) || MAY_BE_NAME.test(said)
/** 老王, 我妈, 玲玲 */
const NAME = new RegExp(`^(?:${PERSON}|我[爸妈]|(\\p{L})\\1)`, 'u')
const MAY_BE_NAME = /^(?![平特正连包各每合共香新澳大小单双红蓝绿一二三四五六七八九十])\p{Script=Han}{2}/u
