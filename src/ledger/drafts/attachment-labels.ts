import type { DraftPendingItem, NonBusinessItem } from '../records/workspace-records'

/** [图片：IMG_20.jpg]: a label that a chat put in the place of an attachment. */
export interface AttachmentEnvelope {
  readonly start: number
  readonly end: number
  readonly sourceText: string
  /** What stands for it while the text is read: [图片]. */
  readonly target: string
  /** Set for a label that was cut off or never closed. */
  readonly malformed?: true
}

export function attachmentEnvelopes(source: string): readonly AttachmentEnvelope[] {
  return Array.from(source.matchAll(LINE)).flatMap(({ 0: line, index }) =>
    labelsOn(line).map(({ start, end, malformed }) => {
      const sourceText = line.slice(start, end)
      const kind = sourceText.slice(1, 3)
      return {
        start: index + start,
        end: index + end,
        sourceText,
        target: `[${kind === '附件' ? '文件' : kind}]`,
        ...(malformed && { malformed }),
      }
    }),
  )
}

const LINE = /[^\r\n\u2028\u2029]+/g

type Label = Pick<AttachmentEnvelope, 'start' | 'end' | 'malformed'>

/** All whole labels of a line and, where it does not run into one of them, the first that is broken. */
function labelsOn(line: string): readonly Label[] {
  const whole = Array.from(line.matchAll(WHOLE_LABEL), ({ 0: label, index }) => ({
    start: index,
    end: index + label.length,
  })).filter(({ end }) => !isSenderName(line, end))

  const broken = firstOpenedLabel(line)
  const isBroken =
    broken &&
    !isSenderName(line, broken.end) &&
    whole.every(({ start, end }) => end <= broken.start || broken.end <= start)
  return isBroken ? [...whole, broken].toSorted((a, b) => a.start - b.start) : whole
}

const KIND = '(?:图片|视频|语音|文件|附件)'
const LABEL = `${KIND}(?:[ \\t]*[:：]\\s*[^\\s\\[\\]［］][^\\[\\]［］]*)?`
const WHOLE_LABEL = new RegExp(`\\[${LABEL}\\]|［${LABEL}］`, 'g')
const OPENED_LABEL = new RegExp(`[\\[［]${KIND}[ \\t]*[:：]`)

/** It ends at any closing bracket, else with the line. */
function firstOpenedLabel(line: string): Label | undefined {
  const start = line.search(OPENED_LABEL)
  if (start < 0) return undefined
  const length = line.slice(start).search(/[\]］]/) + 1
  return { start, end: length ? start + length : line.length, malformed: true }
}

/** [图片]：01各10 and [图片] 21:30 come from someone who calls himself so. */
const isSenderName = (line: string, end: number): boolean => BEHIND_A_NAME.test(line.slice(end))

const TIME_OF_DAY = '(?:[01]?\\d|2[0-3]):[0-5]\\d'
const BEHIND_A_NAME = new RegExp(`^[ \\t]*(?:[:：]|${TIME_OF_DAY}[ \\t]*$)`)

/** What is open once attachments are marked as such: somebody must type in what they say. A voice message is let go. */
export function settledAttachments(
  source: string,
  envelopes: readonly AttachmentEnvelope[],
  pending: readonly DraftPendingItem[],
): { readonly pending: readonly DraftPendingItem[]; readonly nonBusiness: readonly NonBusinessItem[] } {
  const items = new Map<string, DraftPendingItem>()
  for (const item of pending) if (!items.has(placeOf(item))) items.set(placeOf(item), item)

  const senders = sendersOf(source, envelopes)
  const settled = new Map<DraftPendingItem, DraftPendingItem | undefined>()
  const added: DraftPendingItem[] = []
  const nonBusiness: NonBusinessItem[] = []
  for (const envelope of envelopes) {
    const item = items.get(placeOf(envelope))
    if (isVoiceMessage(envelope) && (!item || item.processingKind === 'non-text')) {
      nonBusiness.push(keptVoice(item ?? voiceItem(envelope)))
      if (item) settled.set(item, undefined)
    } else if (item) {
      settled.set(item, markedAsAttachment(item, envelope))
    } else {
      added.push(attachmentItem(envelope, senders.get(envelope)))
    }
  }
  const kept = pending.flatMap((item) => (settled.has(item) ? (settled.get(item) ?? []) : item))
  return { pending: [...kept, ...added], nonBusiness }
}

/** Two items with the same place are about the same words. */
export const placeOf = ({ start, end }: { readonly start: number; readonly end: number }): string => `${start}-${end}`

const isVoiceMessage = ({ target, malformed }: AttachmentEnvelope): boolean => target === '[语音]' && !malformed

const voiceItem = ({ start, end, sourceText }: AttachmentEnvelope) => ({
  id: `android-voice-${start}`,
  start,
  end,
  sourceText,
  processingKind: 'non-text',
})

const keptVoice = (item: Omit<NonBusinessItem, 'blocking' | 'reason'>): NonBusinessItem => ({
  ...item,
  blocking: false,
  reason: '语音占位仅保留来源，不作为投注或补录内容',
})

const attachmentItem = (
  { start, end, sourceText }: AttachmentEnvelope,
  nickname: string = '未注明',
): DraftPendingItem => ({
  id: `android-attachment-${start}`,
  nickname,
  start,
  end,
  sourceText,
  reason: '含图片或附件，需要补录文字',
  reasonCode: 'non-text-placeholder',
  processingKind: 'non-text',
})

function markedAsAttachment(item: DraftPendingItem, { malformed }: AttachmentEnvelope): DraftPendingItem {
  const marked = { ...item, processingKind: 'non-text' }
  if (!malformed) return marked

  const code = 'malformed-attachment-envelope'
  const reason = '附件占位标记不完整，请核对原文并补录'
  return { ...marked, reason, reasonCode: code, ...(item.review && { review: { ...item.review, code, reason } }) }
}

/** Who sent each attachment: the name in the last head above it or on its line. */
function sendersOf(source: string, envelopes: readonly AttachmentEnvelope[]): ReadonlyMap<AttachmentEnvelope, string> {
  const senders = new Map<AttachmentEnvelope, string>()
  let nickname: string | undefined
  let next = 0
  for (const { 0: line, index } of envelopes.length ? source.matchAll(LINE) : []) {
    const name = headNameOf(line)
    let label = envelopes[next]
    // The colon of 看这个[图片：a.jpg] belongs to the label, and 看这个[图片 is nobody's name.
    if (name && !(label && label.start < index + line.indexOf(name) + name.length)) nickname = name

    for (; label && label.start < index + line.length; label = envelopes[++next]) {
      if (nickname !== undefined) senders.set(label, nickname)
    }
  }
  return senders
}

/** Nobody has to type in what the picture says in the name of 小明[图片]. */
export function isInSenderName(
  source: string,
  { start, end }: Pick<AttachmentEnvelope, 'start' | 'end'>,
  senders: ReadonlySet<string>,
): boolean {
  const lineStart = source.lastIndexOf('\n', start) + 1
  const [line = ''] = /^.*/.exec(source.slice(lineStart)) ?? []
  const name = headNameOf(line)
  if (!name || !senders.has(name)) return false
  const nameStart = lineStart + line.indexOf(name)
  return nameStart <= start && end <= nameStart + name.length
}

/** 小明 of 小明：01各10 and of 小明 21:30. */
function headNameOf(line: string): string | undefined {
  const text = line.trim()
  const beforeTime = text.slice(0, Math.max(0, text.search(TIME_AT_END))).trimEnd()
  const name = /^[^:：]+$/.test(beforeTime) ? beforeTime : text.slice(0, Math.max(0, text.search(/[:：]/))).trimEnd()
  return name && name.length <= LONGEST_HEAD_NAME ? name : undefined
}

const TIME_AT_END = new RegExp(`\\s${TIME_OF_DAY}$`)
const LONGEST_HEAD_NAME = 24
