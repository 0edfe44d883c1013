// Not built yet.
import type { SemanticEvidence } from '../../evidence/evidence-token'
import type { MessageHeadingFact, RegionHeading, SemanticMessageSegment } from '../recognition-records'

/** 香港 alone in a message: the sender's next messages are for that draw. */

/** The headings that one sender's run of messages stands under. */
export interface HeadingsInForce {
  readonly nickname?: string
  /** Holds until the sender changes. */
  readonly persistent?: RegionHeading
  /** Holds for the next business message alone, and there before the other. */
  readonly once?: RegionHeading
}

export const NO_HEADINGS: HeadingsInForce = {}

export function contextualRegionHeading(
  text: string,
  evidence: readonly SemanticEvidence[],
): RegionHeading | undefined {
  return undefined
}

export function messageHeadingFact(segment: SemanticMessageSegment): MessageHeadingFact {
  return {
    sourceRange: { start: segment.sourceOffset, end: segment.sourceEnd },
    nickname: segment.nickname,
    ...(segment.ownershipReview && { ownershipReason: segment.ownershipReview.reason }),
    isBusiness: segment.nonBusinessReasonCode === undefined,
  }
}

/** What a message finds in force, given what the one before it left. */
export function headingsAtMessage(left: HeadingsInForce, message: MessageHeadingFact): HeadingsInForce {
  return NO_HEADINGS
}

/** What it leaves to the next one. */
export function headingsAfterMessage(found: HeadingsInForce, message: MessageHeadingFact): HeadingsInForce {
  return NO_HEADINGS
}

/** What each message finds in force. */
export function walkRegionHeadings(messages: readonly MessageHeadingFact[]): readonly HeadingsInForce[] {
  return messages.map(() => NO_HEADINGS)
}
