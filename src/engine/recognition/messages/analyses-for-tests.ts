/*
 * Builds message analyses for tests out of short notes, and tells the outcomes again as one-line
 * strings that a test can compare. The notes become segments with offsets of their own making,
 * without the splitting of a real paste; the segments are then analysed together with the headings
 * walked over all of them. The same segments can be joined into the one text that their offsets
 * point into.
 */
import { scanOrderEvidence } from '../../evidence/scan-order-evidence'
import type { SemanticClauseOutcome, SemanticMessageAnalysis, SemanticMessageSegment } from '../recognition-records'
import { analyseMessages } from './message-analyses'
import { messageHeadingFact, walkRegionHeadings } from './region-headings'

/** 甲：01各10: messages behind one another, each with its sender, read as they stand; what is chat has to be said. */
export function segmentsOf(...notes: readonly string[]): readonly SemanticMessageSegment[] {
  let sourceOffset = 0
  return notes.map((note, messageIndex) => {
    const { nickname = '待确认', text = '' } = /^(?:(?<nickname>[甲乙丙])：)?(?<text>.*)$/su.exec(note)?.groups ?? {}
    const start = sourceOffset
    // The one unit more is the line feed that pastedText puts between messages: 01各10 takes five
    // units, so the next message starts at 6.
    sourceOffset += text.length + 1
    return {
      text,
      sourceOffset: start,
      sourceEnd: start + text.length,
      sourceMessageGroupId: `group-${messageIndex + 1}`,
      sourceMessageId: `message-${messageIndex + 1}`,
      nickname,
      analysisText: text,
      scopedNonBusinessRanges: [],
      evidence: scanOrderEvidence(text),
    }
  })
}

/** The pasted text of such messages. */
export const pastedText = (segments: readonly SemanticMessageSegment[]): string =>
  segments.map(({ text }) => text).join('\n')

export const analysed = (segments: readonly SemanticMessageSegment[]): readonly SemanticMessageAnalysis[] =>
  analyseMessages(segments, walkRegionHeadings(segments.map(messageHeadingFact)))

/** 〈01.02各10〉 香港六合彩: 01 02 = 20 */
export const outcomesInShort = (text: string, outcomes: readonly SemanticClauseOutcome[]): readonly string[] =>
  outcomes.map(({ sourceRange, region, projection }) => {
    // A failed projection shows its reason codes where the bets would stand, so one table can
    // expect both kinds.
    const business = projection.ok
      ? projection.structure.businessItems.map((item) => `${item.selections.join(' ')} = ${item.totalAmount}`)
      : projection.reasonCodes
    // The ranges count from the start of the paste, so text has to be all of it and not one later
    // message.
    return `〈${text.slice(sourceRange.start, sourceRange.end)}〉 ${region}: ${business.join(', ')}`
  })
