import type { SemanticEvidence } from '../../evidence/evidence-token'
import { resolveSemanticRegionSurface } from '../../evidence/lexicon/region-words'
import type { MessageHeadingFact, RegionHeading, SemanticMessageSegment } from '../recognition-records'
import { withoutHeadingMarks } from './non-business-messages'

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
  const [region, otherRegion] = evidence.filter(({ kind }) => kind === '彩种')
  if (region && !otherRegion && evidence.every((token) => token === region || token.kind === '噪声')) {
    return { body: text, regions: [region.normalized], persistence: 'same-nickname' }
  }

  const shorthand = withoutHeadingMarks(text)
  if (!SHORTHAND_OF_REGIONS.test(shorthand)) return undefined

  const regions = [...new Set(Array.from(shorthand, (character) => resolveSemanticRegionSurface(character)))]
  const isHeading = regions.length === 1 ? shorthand === '新' : OLD_AND_NEW.every((region) => regions.includes(region))
  return isHeading ? { body: text, regions, persistence: 'next-business-message' } : undefined
}

/** 老新, 港老新: a character for each draw. */
const SHORTHAND_OF_REGIONS = /^[老新香港巷]+$/u

const OLD_AND_NEW = ['老澳门六合彩', '新澳门六合彩']

export function messageHeadingFact(segment: SemanticMessageSegment): MessageHeadingFact {
  const { sourceOffset, sourceEnd, nickname, ownershipReview, text, evidence } = segment
  const isBusiness = segment.nonBusinessReasonCode === undefined
  const heading = isBusiness ? undefined : contextualRegionHeading(text, evidence)
  return {
    sourceRange: { start: sourceOffset, end: sourceEnd },
    nickname,
    ...(ownershipReview && { ownershipReason: ownershipReview.reason }),
    isBusiness,
    ...(heading && { heading }),
  }
}

/** What a message finds in force, given what the one before it left. */
export function headingsAtMessage(left: HeadingsInForce, message: MessageHeadingFact): HeadingsInForce {
  if (isWithoutSender(message) || message.nickname === left.nickname) return left
  return { nickname: message.nickname }
}

/** What it leaves to the next one. */
export function headingsAfterMessage(found: HeadingsInForce, message: MessageHeadingFact): HeadingsInForce {
  if (isWithoutSender(message)) return found
  if (message.isBusiness) {
    const { once, ...lasting } = found
    return lasting
  }

  const { heading } = message
  if (!heading) return found
  return heading.persistence === 'same-nickname' ? { ...found, persistent: heading } : { ...found, once: heading }
}

/** Lines that nobody is known to have sent interrupt no sender. */
const isWithoutSender = ({ ownershipReason }: MessageHeadingFact): boolean => ownershipReason === 'missing-sender'

/** What each message finds in force. */
export function walkRegionHeadings(messages: readonly MessageHeadingFact[]): readonly HeadingsInForce[] {
  let left = NO_HEADINGS
  return messages.map((message) => {
    const found = headingsAtMessage(left, message)
    left = headingsAfterMessage(found, message)
    return found
  })
}
