import { isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { scanMessages } from '../../evidence/scan-order-evidence'
import { overlaps } from '../../evidence/scan-text'
import { confirmationReplyRanges } from '../../intake/confirmation-replies'
import { pointsToOtherOrder } from '../../intake/review-policy'
import {
  splitWechatMessageEnvelopes,
  UNPROVEN_SENDER_NICKNAME,
  type WechatMessageEnvelope,
} from '../../intake/sender-envelopes'
import { talkBeforeColonsIn } from '../../intake/words-before-colon'
import { holdsBareBet } from '../../language/bare-bets'
import { combined, failingAlone, inGroups, leftOut, only } from '../../language/groups'
import { languageOntologyEntries } from '../../language/language-ontology'
import { mapped } from '../../language/lists'
import { inOneWriting } from '../../language/one-writing'
import { surfacesOf } from '../../language/ontology/ontology-entry'
import { anyOf, ONLY_SPACE_OR_PUNCTUATION } from '../../language/source-text'
import { sumsTold } from '../../language/sums-told'
import { remarksIn } from '../../language/talk'
import { createNicknameOwnerId, createSourceMessageGroupId, createSourceMessageId } from '../identity-hashes'
import {
  type EvidenceScanner,
  outcomesOfMessage,
  type PrimaryRecognitionOptions,
  type SemanticClauseOutcome,
  type SemanticMessageEnvelopeEntry,
  type SemanticMessageSegment,
  type SemanticNonBusinessEntry,
  type SemanticNonBusinessRangeReason,
} from '../recognition-records'
import { semanticNonBusinessReasonCode, tellsSums } from './non-business-messages'
import {
  maskSemanticScopedNonBusinessRanges,
  semanticScopedAttachmentRanges,
  semanticScopedNonBusinessRanges,
} from './non-business-ranges'
import { countLabelsIn, rowLabelsIn } from './row-labels'

/** The senders' messages, each scanned and freed of its chat; equal ones are scanned once. */

export interface SegmentedMessages {
  readonly segments: readonly SemanticMessageSegment[]
  readonly sourceScanCount: number
}

export function segmentMessages(sourceText: string, options: PrimaryRecognitionOptions): SegmentedMessages {
  const envelopes = splitWechatMessageEnvelopes(sourceText, options.registeredNicknameKeys)
  // A text without any sender is one message.
  const places = envelopes.length > 0 ? envelopes.map(messagePlace) : [wholeText(inOneWriting(sourceText))]
  const replyStarts = confirmationReplyStarts(envelopes, options)
  const isConfirmation = ({ sourceOffset }: MessagePlace): boolean => replyStarts.has(sourceOffset)

  const scans = new Map<string, readonly SemanticEvidence[]>()
  const scan = scanningOnce(options.evidenceScanner, scans)
  const texts = new Set(places.flatMap((place) => (unreadReason(place, isConfirmation(place)) ? [] : place.text)))
  const contents = inGroups(
    [...texts],
    failingAlone((group) => read(group, scan), leaveUnread),
  )
  const contentsByText = new Map(combined([...texts], contents, (...entry) => entry))
  const segments = places.map((place) =>
    segmentAt(place, isConfirmation(place), (text) => contentsByText.get(text) ?? leftOut()),
  )
  return { segments, sourceScanCount: scans.size }
}

/** What the scan fails on is business that nobody could read. */
const leaveUnread = (text: string): MessageContent => ({
  analysisText: text,
  scopedNonBusinessRanges: [],
  evidence: [],
})

/** The scanner, but for texts that it has scanned already. */
export function scanningOnce(
  scan: EvidenceScanner = scanMessages,
  scans = new Map<string, readonly SemanticEvidence[]>(),
): EvidenceScanner {
  return (texts) => {
    const unknown = [...new Set(texts)].filter((text) => !scans.has(text))
    combined(unknown, scan(unknown), (text, evidence) => scans.set(text, evidence))
    return texts.map((text) => scans.get(text) ?? leftOut())
  }
}

/** One message of a text that is cut already. Only whether its 1 confirms depends on the others. */
export const segmentMessage = (
  envelope: WechatMessageEnvelope,
  { isConfirmation = false, evidenceScanner = scanMessages } = {},
): SemanticMessageSegment =>
  segmentAt(messagePlace(envelope, 0), isConfirmation, (text) => only(read([text], evidenceScanner)))

function segmentAt(
  place: MessagePlace,
  isConfirmation: boolean,
  readText: (text: string) => MessageContent,
): SemanticMessageSegment {
  const reason = unreadReason(place, isConfirmation)
  return Object.assign(place, reason ? unread(reason) : readText(place.text))
}

const unreadReason = (
  { ownershipReview }: MessagePlace,
  isConfirmation: boolean,
): SemanticNonBusinessRangeReason | undefined =>
  ownershipReview ? 'non-order-command' : isConfirmation ? 'reply-symbol' : undefined

/** What follows from the text of a message alone. */
type MessageContent = Pick<
  SemanticMessageSegment,
  'analysisText' | 'scopedNonBusinessRanges' | 'evidence' | 'nonBusinessReasonCode' | 'turningRemarks'
>

type MessagePlace = Omit<SemanticMessageSegment, keyof MessageContent>

const messagePlace = (envelope: WechatMessageEnvelope, messageIndex: number): MessagePlace => ({
  text: envelope.text,
  sourceOffset: envelope.sourceStart,
  sourceEnd: envelope.sourceEnd,
  messageIndex,
  sourceMessageGroupId: envelope.envelopeId,
  sourceMessageId: `${envelope.envelopeId}-content`,
  nicknameOwnerId: envelope.nicknameOwnerId,
  nickname: envelope.nickname,
  ...(envelope.ownershipReview && { ownershipReview: envelope.ownershipReview }),
})

function wholeText(text: string): MessagePlace {
  const sourceMessageId = createSourceMessageId(0, 0, text.length)
  return {
    text,
    sourceOffset: 0,
    sourceEnd: text.length,
    messageIndex: 0,
    sourceMessageGroupId: createSourceMessageGroupId(0, 0, text.length),
    sourceMessageId,
    nicknameOwnerId: createNicknameOwnerId(sourceMessageId),
    nickname: UNPROVEN_SENDER_NICKNAME,
  }
}

/** Where a bare "1" confirms; where the caller changed the text, only what did so before the change. */
function confirmationReplyStarts(
  envelopes: readonly WechatMessageEnvelope[],
  { originalConfirmationReplyRanges: originals }: PrimaryRecognitionOptions,
): ReadonlySet<number> {
  const replies = confirmationReplyRanges(envelopes)
  const counting = originals
    ? replies.filter(({ start, end }) => originals.some((original) => original.start === start && original.end === end))
    : replies
  return new Set(counting.map(({ start }) => start))
}

const unread = (nonBusinessReasonCode: SemanticNonBusinessRangeReason): MessageContent => ({
  analysisText: '',
  scopedNonBusinessRanges: [],
  evidence: [],
  nonBusinessReasonCode,
})

/** Messages without the talk around their orders. */
function read(texts: readonly string[], scan: EvidenceScanner): readonly MessageContent[] {
  const messages = texts.map(withoutTalk)
  const contents = readTexts(
    messages.map(({ order }) => order),
    scan,
  )
  return combined(messages, contents, ({ written, order, turningRemarks }, content) => {
    if (order === written) return { ...content, turningRemarks }
    const isOnlyTalk = ONLY_SPACE_OR_PUNCTUATION.test(order) || tellsSums(content.evidence)
    const holdsBet = isOnlyTalk && SAYS_AMOUNT.test(written) && holdsPricedBet(written, only(scan([written])))
    const pricesRemark = turningRemarks.some(({ end }) => NUMBER_AND_PRICE.test(written.slice(end - 1)))
    if (isOnlyTalk && !holdsBet && !pricesRemark && !pointsToOtherOrder(written) && !holdsBareBet(written)) {
      return unread('ordinary-chat')
    }
    const orderAlone = { ...content, turningRemarks }
    if (!isOnlyTalk && content.evidence.some(isSelectionToken)) return orderAlone
    // Without an order there is nothing that talk could disturb, and it may be all that the message says. But nobody plays
    // the 25 of 今晚新澳，9点25截止.
    const whole = only(readTexts([written], scan))
    return !isOnlyTalk && whole.evidence.some(isSelectionToken) ? orderAlone : { ...whole, turningRemarks }
  })
}

/** 昨晚断片了猪一百, 大各五十输入法老跳广告: talk that holds a whole bet is asked about, never dropped. */
const holdsPricedBet = (text: string, evidence: readonly SemanticEvidence[]): boolean =>
  evidence.some(({ kind, start }) => {
    const before = text.slice(0, start).trimEnd()
    const isPriced = kind === '金额' && before !== ''
    return (
      isPriced &&
      (ENDS_WITH_CHOICE.test(before) || evidence.some((token) => token.end === before.length && isBet(token)))
    )
  })

const isBet = (token: SemanticEvidence): boolean =>
  token.kind === '介词' || token.kind === '玩法' || isSelectionToken(token)

const ENDS_WITH_CHOICE = /[大小单双]$/u

/** 梦到49，100块 */
const NUMBER_AND_PRICE = /^\d[\s,，、]{1,3}\d+[元块米]/u

const SAYS_AMOUNT = /[\d一二两三四五六七八九十百千]/u

/** 取消, 先停: commands stay, for whoever answers is asked about them by name. */
function withoutTalk(written: string) {
  const text = withoutAttachments(written)
  const sums = sumsTold(text)
  const leads = talkBeforeColonsIn(text)
  const remarks = remarksIn(maskSemanticScopedNonBusinessRanges(text, [...sums, ...leads]))
  const talk = remarks.filter(({ start, end, turnsOrder }) => !turnsOrder || !COMMAND.test(written.slice(start, end)))
  const counts = countLabelsIn(written)
  const rows = rowLabelsIn(maskSemanticScopedNonBusinessRanges(written, talk))
  const aside = [...rows, ...counts, ...sums, ...leads, ...talk]
  const order =
    aside.length > 0
      ? maskSemanticScopedNonBusinessRanges(written, aside).trimEnd()
      : written.replace(COMMAS_AT_END, '')
  return { written, order, turningRemarks: [...counts, ...remarks].filter(({ turnsOrder }) => turnsOrder) }
}

/** 01各10⏎共10， */
const COMMAS_AT_END = /(?<=[\d\p{L}])[,，、]\s*$/u

const COMMAND = new RegExp(anyOf(languageOntologyEntries('command', 'direct').flatMap(surfacesOf)), 'u')

const withoutAttachments = (text: string): string =>
  maskSemanticScopedNonBusinessRanges(text, semanticScopedAttachmentRanges(text))

const readTexts = (texts: readonly string[], scan: EvidenceScanner): readonly MessageContent[] =>
  combined(texts, scan(texts.map(withoutAttachments)), contentOf)

function contentOf(text: string, scanned: readonly SemanticEvidence[]): MessageContent {
  const scopedNonBusinessRanges = semanticScopedNonBusinessRanges(text, scanned)
  const [chat] = scopedNonBusinessRanges
  const analysisText = maskSemanticScopedNonBusinessRanges(text, scopedNonBusinessRanges)
  const evidence = chat ? scanned.filter((token) => !overlaps(token, scopedNonBusinessRanges)) : scanned

  const isOnlyChat = chat !== undefined && ONLY_SPACE_OR_PUNCTUATION.test(analysisText)
  const nonBusinessReasonCode = isOnlyChat ? chat.reasonCode : semanticNonBusinessReasonCode(analysisText, evidence)
  return {
    analysisText,
    scopedNonBusinessRanges,
    evidence,
    ...(nonBusinessReasonCode && { nonBusinessReasonCode }),
  }
}

/** Messages that are chat, then the chat inside the others. */
export function nonBusinessEntries(segments: readonly SemanticMessageSegment[]): readonly SemanticNonBusinessEntry[] {
  const whole = segments.flatMap((segment) => {
    const reasonCode = wholeMessageReason(segment)
    return reasonCode ? [nonBusinessEntry(segment, { start: 0, end: segment.text.length, reasonCode })] : []
  })
  const inside = segments
    .filter((segment) => !wholeMessageReason(segment))
    .flatMap((segment) => mapped(segment.scopedNonBusinessRanges, (range) => nonBusinessEntry(segment, range)))
  return [...whole, ...inside]
}

/** Plans and talk about the books are told stretch by stretch. */
function wholeMessageReason({
  nonBusinessReasonCode: reason,
}: SemanticMessageSegment): SemanticNonBusinessRangeReason | undefined {
  return reason === 'non-order-command' || reason === 'accounting-review-chat' ? undefined : reason
}

const nonBusinessEntry = (
  segment: SemanticMessageSegment,
  { start, end, reasonCode }: SemanticMessageSegment['scopedNonBusinessRanges'][number],
): SemanticNonBusinessEntry => ({
  sourceMessageId: segment.sourceMessageId,
  sourceMessageGroupId: segment.sourceMessageGroupId,
  nicknameOwnerId: segment.nicknameOwnerId,
  sourceMessageIndex: segment.messageIndex,
  sourceRange: { start: segment.sourceOffset + start, end: segment.sourceOffset + end },
  nickname: segment.nickname,
  classification: 'non-business',
  reasonCode,
})

/** Every message with the business blocks that were found in it. */
export const messageEnvelopeEntries = (
  segments: readonly SemanticMessageSegment[],
  outcomes: readonly SemanticClauseOutcome[],
): readonly SemanticMessageEnvelopeEntry[] =>
  segments.map((segment) => ({
    envelopeId: segment.sourceMessageGroupId,
    sourceMessageId: segment.sourceMessageId,
    nicknameOwnerId: segment.nicknameOwnerId,
    sourceMessageIndex: segment.messageIndex,
    sourceRange: { start: segment.sourceOffset, end: segment.sourceOffset + segment.text.length },
    nickname: segment.nickname,
    ...(segment.ownershipReview && { ownershipReview: segment.ownershipReview }),
    childBusinessBlockIds: () => outcomesOfMessage(outcomes, segment).map(({ businessBlockId }) => businessBlockId()),
  }))
