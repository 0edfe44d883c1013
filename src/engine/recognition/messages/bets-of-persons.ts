import { lineFeedLine } from '../../evidence/scan-text'
import { isLead, PERSON } from '../../language/leads'

/** The bets of 小李 below 老王 平特鸡100 and 小李 平特狗200, if 小李的不要了 is said, and of both, if 老王和小李的不要了. A row without a name goes on with the one above. */
export function playedBy<Bet>(said: string, bets: readonly Bet[], text: string, startOf: (bet: Bet) => number) {
  if (!NAME.test(said) && (isLead(said.slice(0, 2)) || !MAY_BE_NAME.test(said))) return undefined
  let isHis = false
  const own = bets.filter((bet) => {
    const start = startOf(bet)
    const row = text.slice(lineFeedLine(text, start).start, start).trimStart()
    isHis = ((NAME.test(row) || MAY_BE_NAME.test(row)) && said.includes(row.slice(0, 2))) || (isHis && !NAME.test(row))
    return isHis
  })
  return own.length > 0 ? own : undefined
}

/** 老王, 我妈, 玲玲 */
export const NAME = new RegExp(`^(?:${PERSON}|我[爸妈]|(\\p{L})\\1)`, 'u')
const MAY_BE_NAME = /^(?![平特正连包各每合共香新澳大小单双红蓝绿一二三四五六七八九十])\p{Script=Han}{2}/u
