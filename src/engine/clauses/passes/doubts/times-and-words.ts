import { overlaps } from '../../../evidence/scan-text'
import { tokenIndex } from '../../../evidence/token-index'
import { isUnresolvedNoise } from '../../../evidence/token-questions'
import { placesIn } from '../../../language/late-pattern'
import { oncePer } from '../../../language/once-per'
import { matching, type SourceRange, TIME_OF_DAY } from '../../../language/source-text'
import type { ClauseMessage } from '../../clause-message'
import { unresolvedNoise } from '../../facts/message-facts'
import type { Doubt } from './doubt'

// Whether numbers are played, or are a time, a date, or what the words beside them speak of.

/** 20:15: 01各10, 虎 20:15: 01各10: the time, or numbers and prices? */
export const holdsTimeBeforeText: Doubt = (message, { gameplays, selections, markers, amounts }) => {
  const times = timesBeforeText(message)
  if (times.length === 0) return false
  return [gameplays, selections, markers, amounts]
    .flat()
    .some(({ start }) => times.some((time) => time.start <= start && start < time.end))
}

const timesBeforeText = oncePer(({ sourceText }: ClauseMessage): readonly SourceRange[] =>
  placesIn(sourceText, TIME_BEFORE_TEXT),
)

const TIME_BEFORE_TEXT = matching('gu')`
  (?<![\d:：])${TIME_OF_DAY}(?:[:：][0-5]\d)?(?=[:：][^\S\r\n]+\S|[\]】])
`

/**
 * 21:30 above 鼠80, 05 17各20 21:30, 5月6日 21:30 05 17各20, and no other such pair: 21 for 30, or the time? At 07:50 nobody
 * orders, so an order may begin so. 香港21:30，老澳22:30 tells when they are drawn.
 */
const holdsTimeOfDay: Doubt = (message, { gameplays, selections }) => {
  const times = timesOfDay(message)
  // 特码 alone on its line heads pairs, but that of 特码05 17各20 may have had its list.
  const isHeaded = gameplays.some(({ end }) => !/^[^\n]*\d[^\n]*\n/u.test(message.sourceText.slice(end)))
  return times.length > 0 && !isHeaded && selections.some((token) => overlaps(token, times))
}

const timesOfDay = oncePer(({ sourceText }: ClauseMessage): readonly SourceRange[] =>
  placesIn(sourceText, sourceText.match(/\d\s*[:：]\s*\d/gu)?.length === 1 ? TIME_APART : TIME_OF_DRAW),
)

const TIME_OF_DRAW = /(?<=[港澳]门? ?)2[0-2][:：][0-5]\d(?![^\s，,、。；;]|[\s，,、]*\d)/gu

const TIME_APART = matching('gu')`
  ${TIME_OF_DRAW.source}|(?<![^\s，,、。；;])(?!(?<=^\s*)0.*[\r\n]\s*\S)${TIME_OF_DAY}(?![^\s，,、。；;])
`

/**
 * 12号开奖 24各10, 49封了 12各10, 昨晚开12，24各10: the words speak of the number beside them, which then is hardly
 * played.
 */
export const holdsNumberSpokenOf: Doubt = (message, { selections }) => {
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

/** 25以上各5, 01-10以外各5: the number is a bound, and others are played. 05 17以上各5 speaks of the two. */
const holdsBound: Doubt = ({ sourceText }, { selections }) => {
  const [first, last] = [selections[0], selections.at(-1)]
  if (first?.kind !== '号码' || !last) return false
  const behind = sourceText.slice(last.end, last.end + 4)
  return (first === last ? BOUND_BEHIND : /^ ?号?[以之除]外/u).test(behind)
}

const BOUND_BEHIND = /^ ?号?(?:以[上下内外]|[之除]外|往[上下后前])/u

export const WORD_DOUBTS: readonly Doubt[] = [holdsTimeOfDay, holdsTimeBeforeText, holdsNumberSpokenOf, holdsBound]
