import { SEMANTIC_DEFAULT_REGION, type SemanticEvidence } from '../../evidence/evidence-token'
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

/** The draws that a message names, when it says nothing else. */
export function contextualRegionHeading(
  text: string,
  evidence: readonly SemanticEvidence[],
): RegionHeading | undefined {
  const shorthand = withoutHeadingMarks(text)
  const named = regionsOfNames(shorthand)
  const regions = named.length > 0 ? named : regionsOfTokens(evidence)
  if (regions.length === 0) return undefined
  return {
    body: text,
    regions,
    persistence: FOR_NEXT_ORDER.test(shorthand) ? 'next-business-message' : 'same-nickname',
  }
}

/** 港, 老新, 香港 老澳. A name said twice, as in 老老, is none. */
function regionsOfNames(shorthand: string): readonly string[] {
  const names = shorthand.match(REGION_NAMES) ?? []
  const regions = new Set(names.map(resolveSemanticRegionSurface))
  return names.join('') === shorthand && regions.size === names.length ? [...regions] : []
}

const REGION_NAMES = /老澳门?|新澳门?|香港|港彩|澳门|[老新澳港香巷]/gu

/** 香港六合彩, HK */
function regionsOfTokens(evidence: readonly SemanticEvidence[]): readonly string[] {
  const regions = evidence.filter(({ kind }) => kind === '彩种').map(({ normalized }) => normalized)
  return evidence.every(({ kind }) => kind === '彩种' || kind === '噪声') ? [...new Set(regions)] : []
}

/** 新, 老新, 港老新: a character for each draw, and 新 among them. */
const FOR_NEXT_ORDER = /^(?=.*新)[老新香港巷]+$/u

/** 香港的, 这是香港的: for the orders before it, or for those that follow? */
export function doubtfulHeading(text: string, evidence: readonly SemanticEvidence[]): RegionHeading | undefined {
  const regions = regionsOfTokens(evidence)
  const words = evidence.filter(({ kind }) => kind !== '彩种').map(({ raw }) => raw)
  const said = regions.length > 0 ? withoutHeadingMarks(words.join('')) : ''
  if (!POINTING_WORDS.test(said)) return undefined
  return {
    body: text,
    regions: [],
    persistence: 'same-nickname',
    ...(!said.includes('下') && { regionsOfEarlierOrders: regions }),
  }
}

const POINTING_WORDS = /^(?:[这那]些?|以[上下]|[上下]面|刚才|全部?|[都是为的单])+$/u

export function messageHeadingFact(segment: SemanticMessageSegment): MessageHeadingFact {
  const { sourceOffset, sourceEnd, nickname, ownershipReview, text, evidence } = segment
  const isBusiness = segment.nonBusinessReasonCode === undefined
  const heading = isBusiness ? doubtfulHeading(text, evidence) : contextualRegionHeading(text, evidence)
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
  const { heading, isBusiness } = message
  if (heading?.persistence === 'next-business-message') return { ...found, once: heading }
  if (!heading && !isBusiness) return found

  // An order spends the heading for one order; 香港 behind 新 takes its place.
  const { once, ...lasting } = found
  return heading ? { ...lasting, persistent: heading } : lasting
}

/** Lines that nobody is known to have sent interrupt no sender. */
const isWithoutSender = ({ ownershipReason }: MessageHeadingFact): boolean => ownershipReason === 'missing-sender'

/** What each message finds in force. */
export function walkRegionHeadings(messages: readonly MessageHeadingFact[]): readonly HeadingsInForce[] {
  let left = NO_HEADINGS
  const headings = messages.map((message) => {
    const found = headingsAtMessage(left, message)
    left = headingsAfterMessage(found, message)
    return found
  })
  for (const [place, { heading }] of messages.entries()) {
    if (!heading?.regionsOfEarlierOrders) continue
    for (const earlier of ordersBefore(messages, place)) {
      const found = headings[earlier]
      const regions = (found?.once ?? found?.persistent)?.regions ?? [SEMANTIC_DEFAULT_REGION]
      if (regions.join() !== heading.regionsOfEarlierOrders.join()) headings[earlier] = { ...found, once: heading }
    }
  }
  return headings
}

/** Whether the message has a say in how those before it are read. */
export const pointsBack = (message: MessageHeadingFact | undefined): boolean =>
  message?.heading?.regionsOfEarlierOrders !== undefined

/** The places of the orders that the same sender last sent in a row, back to a heading. Others may have written since. */
function ordersBefore(messages: readonly MessageHeadingFact[], place: number): readonly number[] {
  const places: number[] = []
  for (let earlier = place - 1; earlier >= 0; earlier -= 1) {
    const message = messages[earlier]
    const isOwn = message?.nickname === messages[place]?.nickname
    if (isOwn ? message?.heading : places.length > 0) break
    if (isOwn && message?.isBusiness) places.push(earlier)
  }
  return places
}
