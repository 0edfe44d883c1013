import { lyingWithin } from '../../clauses/clause-message'
import { isPlay } from '../../clauses/layouts/ruling-play'
import { hasKnowledge, isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { captured } from '../../evidence/scan-text'
import { tokenIndex } from '../../evidence/token-index'
import { isSystemMark, isUnresolvedNoise } from '../../evidence/token-questions'
import { spanOf } from '../../evidence/token-ranges'
import { executableCapability } from '../../gameplay/gameplay-capabilities'
import { holdsBareBet } from '../../language/bare-bets'
import { matchesIn, placesIn } from '../../language/late-pattern'
import { PERSON } from '../../language/leads'
import { mapped, sole } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import {
  hasUnresolvedSemanticResidualBusinessRole,
  opensOrderBeforeColon,
} from '../../language/residual-business-roles'
import { matching } from '../../language/source-text'
import { EARLIER_ORDER, holdsWordOfDailyLife } from '../../language/talk'
import { PLAY_NAME } from '../../language/written-plays'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import type { SemanticMessageSegment } from '../recognition-records'
import { isPricedInFront } from './priced-pieces'
import type { SeparateOrder } from './standing-of-orders'

/**
 * 包紫波100, 单各5, 包蓝波: lines, or their beginnings, that nobody can read or that say no price. They are asked about, and
 * the rest is read as if there were none.
 */
export function unreadableBets({
  text: written,
  analysisText,
  evidence,
}: SemanticMessageSegment): readonly SeparateOrder[] {
  const index = tokenIndex(evidence)
  const isUnreadable = (text: string, start: number): boolean =>
    index
      .startingAt(start)
      .some(
        (token) =>
          token.kind === '噪声' &&
          token.raw === text &&
          (hasUnresolvedSemanticResidualBusinessRole(text, false) ||
            hasKnowledge(token, 'ontology.attribute.short') ||
            (isUnresolvedNoise(token) && !token.knowledgeIds && holdsWordOfDailyLife(text))),
      )
  const unread = matchesIn(analysisText, WORD_AND_STAKE).filter((match) => {
    const { text, start } = captured(match, 'word')
    // 连码各50 heads the 05 17 below it.
    if (opensOrderBeforeColon(text) && LIST_WITHOUT_PRICE.test(analysisText.slice(match.index + match[0].length)))
      return false
    return (
      isUnreadable(text, start) ||
      (holdsBareBet(match[0]) && !lyingWithin(evidence, match.index, match.index + match[0].length).some(isPlayed))
    )
  })
  const unpriced = matchesIn(analysisText, UNPRICED_PACKAGE).filter(
    ({ index: start, 0: text }) => index.startingAt(start).some(isPlay) || isUnreadable(text, start),
  )
  return [
    ...mapped([...unread, ...unpriced], ({ index: start, 0: { length } }) => ({ start, end: start + length })),
    ...placesIn(written, FURTHER_PLAY),
    ...placesIn(analysisText, EARLIER_ORDER),
    ...index.ofKind('玩法').flatMap((play) => brokenRow(play, evidence) ?? []),
  ]
}

const LIST_WITHOUT_PRICE = /^\s*\n\d\d(?:[ .,，、-]{1,2}\d\d)*\s*(?:\n|$)/u

/** In 老虎龙各50 the 龙 is read. */
const isPlayed = (token: SemanticEvidence): boolean => isPlay(token) || isSelectionToken(token)

/**
 * 11 22 among the rows of 三中三各20 is no group. But two such rows may be one, written on two lines, and 20.06二中二15 names a
 * play of its own.
 */
function brokenRow(play: SemanticEvidence, evidence: readonly SemanticEvidence[]): SeparateOrder | undefined {
  const { defaultKind, fixedGroupSize = 1 } = executableCapability(play.normalized)?.grouping ?? {}
  const next = tokenIndex(evidence).after(play.end, '玩法', '彩种')
  const ruled = lyingWithin(evidence, play.end, next?.start ?? Number.POSITIVE_INFINITY).filter(
    ({ kind }) => kind !== '噪声',
  )
  const amount = sole(ruled.filter(({ kind }) => kind === '金额'))
  if (defaultKind !== 'fixed-groups' || !amount || holdsPool(evidence)) return undefined

  const rows = [...new Set(ruled.map(({ line }) => line))].map((line) => tokenIndex(ruled).onLine(line))
  const row = sole(rows.filter((tokens) => tokens.filter(isSelectionToken).length % fixedGroupSize > 0))
  const isList = rows.length > 2 && row?.every(({ kind }) => kind === '号码') && row[0]?.line !== play.line
  const place = row && isList ? spanOf(row) : undefined
  const isTitled = place && next && lyingWithin(evidence, place.end, next.start).every(({ raw }) => /^ *$/.test(raw))
  // 02-14 below 三中三每组5 has its price, but below 每组5 it may tell its own.
  return place && !isTitled ? { ...place, isPlayInDoubt: isPricedInFront(ruled) } : undefined
}

/** 复式, 拖 */
const holdsPool = oncePer((evidence: readonly SemanticEvidence[]) =>
  evidence.some((token) => isSystemMark(token) || /[拖托胆]/u.test(token.raw)),
)

/** In 正码05 17 29 10元 the 05 is the first of a list, and in 称10块 05，20块 17 the 10 is the price of the 05. */
export const WORD_AND_STAKE = matching('dgu')`
  (?<=^|[\r\n，,。;；]|\p{L}\d{1,6}[元块]? )
  (?<word>[^\d\s，,。;；]{1,8}?)(?:(?<=包\p{L}{1,7})|(?![0-4]?\d[ ,，]\d|\d+[元块] 的?\d\d[，,] ?\d+[元块] ?的?\d))
  (?:各?\d{1,6}[元块]?|各|(?<=[十百千万元块]))(?=[\s，,。；;]|$)
`
/** 二中二也要, 连肖同 and 连肖等下报 behind 平特鸡狗各50, and the 一样 of 一样，再加33各10: what is played so, and for how much? */
const FURTHER_PLAY = matching('gmu')`
  (?<=\d[元块]? ?[\r\n，,。;；]\s?)
  (?:(?:${PLAY_NAME}|[正连]码)(?:也[要来买写打跟]|同|[一同]样)|连[肖尾](?=\p{Script=Han}))
  [^\d\s，,。;；各每${ZODIAC_TEXT}]{0,9}(?=[\r\n，,。;；]|$)(?![\r\n，,]\s?(?:(?<=[平特][特肖]也[^，,\n]{1,9}[，,\n]\s?)[${ZODIAC_TEXT}]|\d\d[ .、]\d\d[^各\n]*$))
  |(?<=^|[\s，,。;；])\p{L}{0,4}(?:[+＋]1|[一同]样|照[旧抄搬]|老三样|老[规样][矩子]|抄作业|[跟和同照按抄](?:[他她你]|${PERSON})的?|[几些]个?号?|那组)
   (?=[，, ](?:另外?|[再还又]|加(?!油|班))|(?<=[一同]样|抄)\s*\n)
`
/** 包蓝波, 单双. Its price may stand behind it: 包蓝波，50, also that of 包红单，蓝双各100. */
const UNPRICED_PACKAGE = matching('gu')`
  (?<=^|[\r\n，,。;；])
  (?:包[^\d\s，,。;；各每]{1,6}|[大小单双红蓝绿]{2,})
  (?=
    [\r\n，,。;；]\s*(?=[^\r\n，,。;；]*\d)
    (?![各每共]?\d+[元块米]?\s*(?:[\r\n，,。;；]|$)|(?<=[，,] ?)[大小单双红蓝绿]{1,2}[波数]?各)
  )
`
