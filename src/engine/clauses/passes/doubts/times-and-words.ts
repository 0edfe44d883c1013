import { tokenIndex } from '../../../evidence/token-index'
import { isUnresolvedNoise } from '../../../evidence/token-questions'
import { oncePer } from '../../../language/once-per'
import { type SourceRange, TIME_OF_DAY } from '../../../language/source-text'
import type { ClauseMessage } from '../../clause-message'
import { unresolvedNoise } from '../../facts/message-facts'
import type { ClauseTokens } from './doubt'
import { isPairConnector } from './number-pairs'

// Whether numbers are played, or are a time, a date, or what the words beside them speak of.

/** 20:15: 01各10, 虎 20:15: 01各10: the time, or numbers and prices? */
export function holdsTimeBeforeText(
  message: ClauseMessage,
  { gameplays, selections, markers, amounts }: ClauseTokens,
): boolean {
  const times = timesBeforeText(message)
  if (times.length === 0) return false
  return [gameplays, selections, markers, amounts]
    .flat()
    .some(({ start }) => times.some((time) => time.start <= start && start < time.end))
}

const timesBeforeText = oncePer(({ sourceText }: ClauseMessage): readonly SourceRange[] =>
  Array.from(sourceText.matchAll(TIME_BEFORE_TEXT), (time) => ({
    start: time.index,
    end: time.index + time[0].length,
  })),
)

const TIME_BEFORE_TEXT = new RegExp(
  `(?<![\\d:：])${TIME_OF_DAY}(?:[:：][0-5]\\d)?(?=[:：][^\\S\\r\\n]+\\S|[\\]】])`,
  'gu',
)

/** 21:30 above 鼠80, and no other such line: 21 for 30, or the time? At 07:50 nobody orders, so an order may begin so. */
export function holdsTimeOfDay(message: ClauseMessage, { markers }: ClauseTokens): boolean {
  const connector = markers.find(isPairConnector)
  return connector !== undefined && /[:：]/u.test(connector.raw) && holdsOnlyClock(message)
}

const holdsOnlyClock = oncePer(({ sourceText }: ClauseMessage): boolean => {
  const lines = sourceText.trim().split(/[\r\n]+/u)
  const [line = '', ...others] = lines.filter((text) => /\d\s*[:：]\s*\d/u.test(text))
  const beginsOrder = lines.length > 1 && lines[0] === line && line.startsWith('0')
  return others.length === 0 && CLOCK.test(line) && !beginsOrder
})

const CLOCK = new RegExp(`^\\s*${TIME_OF_DAY}\\s*$`, 'u')

/** 6.14 above 05 17各10: the date, for who writes 05 would write 06. */
export function holdsDateAbove({ sourceText }: ClauseMessage, { selections }: ClauseTokens): boolean {
  const [date = ''] = DATE_ABOVE.exec(sourceText) ?? []
  return selections.some(({ end }) => end <= date.length)
}

const DATE_ABOVE = /^\s*[1-9]\.(?:[12]?[1-9]|[123]0|31)[^\S\r\n]*(?=[\r\n].*(?<!\d)0[1-9])/su

/**
 * 12号开奖 24各10, 49封了 12各10, 昨晚开12，24各10: the words speak of the number beside them, which then is hardly
 * played.
 */
export function holdsNumberSpokenOf(message: ClauseMessage, { selections }: ClauseTokens): boolean {
  if (unresolvedNoise(message).length === 0) return false
  const { sourceText, tokens } = message
  return selections.slice(0, -1).some(({ kind, start, end }) => {
    if (kind !== '号码') return false
    const isSpokenOf =
      SPOKEN.test(sourceText.slice(end, end + 8)) && tokenIndex(tokens).startingAt(end).some(isUnresolvedNoise)
    return (
      isSpokenOf ||
      tokenIndex(tokens)
        .endingAt(start)
        .some((word) => isUnresolvedNoise(word) && DRAWN.test(word.raw.slice(-8)))
    )
  })
}

const SPOKEN = /^\p{Script=Han}{2,6}[\s,，。]/u
const DRAWN = /(?:开奖?|[昨上].*[出中])[了的是]*\s*$/u

/** 25以上各5, 大于25各5, 01-10以外各5: the number is a bound, and others are played. 05 17以上各5 speaks of the two. */
export function holdsBound({ sourceText }: ClauseMessage, { selections }: ClauseTokens): boolean {
  const [first, last] = [selections[0], selections.at(-1)]
  if (first?.kind !== '号码' || !last) return false
  const behind = sourceText.slice(last.end, last.end + 4)
  return (
    BOUND_BEFORE.test(sourceText.slice(Math.max(0, first.start - 3), first.start)) ||
    (first === last ? BOUND_BEHIND : /^ ?号?[以之除]外/u).test(behind)
  )
}

const BOUND_BEFORE = /(?:[大小多少]于|超过|不到)\s?$/u
const BOUND_BEHIND = /^ ?号?(?:以[上下内外]|[之除]外|往[上下后前])/u
