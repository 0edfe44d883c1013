/*
 * Tells whether a message writes out a bet with its price. It is cut at its pauses: a phrase that
 * names a target, with a bare stake in a later one, settles it at once. Otherwise the phrases that
 * may be bets are scanned, and one reading must hold a selection, a price and no unknown word.
 */
import { scanMessages } from '../../evidence/scan-order-evidence'
import { isTarget } from '../../language/bare-bets'
import { combined } from '../../language/groups'
import { oncePerText } from '../../language/once-per'
import { HIGH_STAKE, NUMERALS } from '../../language/written-prices'
import { holdsSelection, isPriced } from '../messages/spoken-phrases'
import { ASKS, wordsOf } from '../messages/spoken-words'
import { LONGEST_LINE } from '../source-positions'

/** 快递到了 属猴的各10, 3比0 蛇肖30: the scan knows each word between two pauses, and reads something with its price. */
export const holdsWrittenBet = oncePerText((said) => {
  if (said.length > LONGEST_LINE) return false
  const phrases = said.split(PAUSE)
  // 猴，晚上吃啥，50吧
  const target = phrases.findIndex((phrase) => /\p{L}/u.test(phrase) && isTarget(phrase))
  // Without the first check, a missing target (-1) would let a stake at place 0 pass alone.
  if (target >= 0 && phrases.some((phrase, place) => place > target && STAKE_ALONE.test(phrase))) return true
  const mayBeBet = (phrase: string) =>
    HOLDS_NUMERAL.test(phrase) && !COUNTS_THINGS.test(phrase) && !ASKS.test(phrase) && !PLANS.test(phrase)
  const pieces = phrases.filter(mayBeBet)
  return combined(pieces, scanMessages(pieces), (piece, tokens) => {
    const words = wordsOf(piece, tokens)
    // Here said is a single word, no longer the message: one strange word spoils the reading,
    // unless it is 属.
    return (
      words.some(holdsSelection) && isPriced(words) && words.every(({ isStrange, said }) => !isStrange || said === '属')
    )
  }).some(Boolean)
})

const PAUSE = /[\s，,。！!？?；;◆◇]+/u
const STAKE_ALONE = new RegExp(`^就?来?${HIGH_STAKE}[元块米]?[吧嘛呗]?$`, 'u')
const HOLDS_NUMERAL = /[\d一二两三四五六七八九十百]/u
/** 想下注05各10 */
const PLANS = /下注/u
/** 12/30, 香港21:30, 2-1, 2.6米, 4个10块, 鸡5斤 */
const COUNTS_THINGS = new RegExp(
  `^\\d+/\\d+$|\\d[:：]\\d|^\\d\\.\\d|^\\d+-\\d|^[${NUMERALS}\\d]+[个块组]|[${NUMERALS}\\d]斤`,
  'u',
)
