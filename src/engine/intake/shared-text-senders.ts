import { createHeadingTests } from './business-headings'
import { officialWechatSemanticView } from './export-headers'
import { createHeadingVocabulary } from './heading-surfaces'
import { createCompactInlineHeads, type InlineWechatMessage } from './inline-heads'
import { completeEnvelope, type WechatMessageEnvelope } from './sender-envelopes'
import { createNameTests } from './sender-names'
import { type SourceLine, sourceLines } from './source-lines'

const HEADING_TESTS = createHeadingTests(createHeadingVocabulary({ ownedTitlesAreHeadings: true }), { strict: true })
const { isBusinessSemanticHeader } = HEADING_TESTS

const CLOCK = '\\d{1,2}:\\d{2}(?::\\d{2})?'
const DAY_HALF = '(?:(?:上午|下午)\\s*)?'
const TIMESTAMP = new RegExp(`^\\d{4}年\\d{1,2}月\\d{1,2}日\\s+${DAY_HALF}${CLOCK}$`, 'u')
const TIMESTAMP_OR_CLOCK = new RegExp(`${TIMESTAMP.source}|^${DAY_HALF}${CLOCK}$`, 'u')

const NAME_TESTS = createNameTests(HEADING_TESTS, {
  strict: true,
  refuses: (name) => TIMESTAMP_OR_CLOCK.test(name),
})
const {
  isContextOnlyStandaloneNicknameHead,
  isStandaloneNicknameMessageEvidenceCandidate,
  isWechatNicknameCandidate,
  standaloneWechatNicknameSurface,
} = NAME_TESTS

const INLINE_HEADS = createCompactInlineHeads(HEADING_TESTS, NAME_TESTS)

/** The exported chat as these tests need it. */
export const sharedTextSemanticView = (sourceText: string): string =>
  officialWechatSemanticView(sourceText, isBusinessSemanticHeader)

/** The messages of a shared text, cut with narrower tests: what is in doubt stays where it is. */
export function sharedTextEnvelopes(sourceText: string): readonly WechatMessageEnvelope[] {
  const lines = linesWithHeads(sourceText)
  const envelopes: WechatMessageEnvelope[] = []

  function addMessage(nickname: string, line: number, sourceStart: number, sourceEnd: number): void {
    const text = sourceText.slice(sourceStart, sourceEnd)
    envelopes.push(completeEnvelope({ nickname, text, sourceStart, sourceEnd, line }))
  }

  let index = 0
  for (let line = lines[0]; line; line = lines[index]) {
    const messages = matchMultipleInlineWechatMessages(line.raw)
    for (const { nickname, textStart, textEnd } of messages) {
      addMessage(nickname, line.line, line.start + textStart, line.start + textEnd)
    }

    const head = messages.length === 0 ? openedMessage(line) : undefined
    const bodyIndex = index + (head?.linesOfHead ?? 1)
    index = head ? runEnd(lines, bodyIndex) : bodyIndex
    if (!head) continue
    const body = lines.slice(bodyIndex, index).filter((bodyLine) => isBodyLine(bodyLine, head.nickname))
    const bodyStart = head.bodyStart ?? body[0]?.start
    if (bodyStart !== undefined) addMessage(head.nickname, line.line, bodyStart, (body.at(-1) ?? line).end)
  }
  return envelopes
}

/** The line where the message that holds this one ends. */
function runEnd(lines: readonly LineWithHeads[], start: number): number {
  let end = start
  while (lines[end]?.opensMessage === false) end++
  return end
}

/** A line with what it may be the head of. */
interface LineWithHeads extends SourceLine {
  /** 张三: alone, whether or not it is a name. */
  readonly surface: string | undefined
  /** 张三: with a message of his own under it. */
  readonly isStandaloneHead: boolean
  /** 张三: 10号20元 */
  readonly inlineMessage: InlineWechatMessage | undefined
  /** 张三, and the time on the next line. */
  readonly twoLineNickname: string | undefined
  readonly opensMessage: boolean
}

function linesWithHeads(sourceText: string): readonly LineWithHeads[] {
  const lines: LineWithHeads[] = []
  // Walking upwards, this is the first line below that is more than a name.
  let lineBelow: LineWithHeads | undefined
  for (const line of [...sourceLines(sourceText)].reverse()) {
    const surface = standaloneWechatNicknameSurface(line.raw)
    const isStandaloneHead =
      surface !== undefined &&
      isStandaloneNicknameMessageEvidenceCandidate(surface) &&
      lineBelow?.opensMessage === false &&
      lineBelow.surface !== surface
    const inlineMessage = matchInlineWechatMessage(line.raw)
    const twoLineNickname = matchTimestampedWechatHeader(line.raw, lines.at(-1)?.raw)
    const opensMessage = isStandaloneHead || inlineMessage !== undefined || twoLineNickname !== undefined

    const lineWithHeads = { ...line, surface, isStandaloneHead, inlineMessage, twoLineNickname, opensMessage }
    lines.push(lineWithHeads)
    if (opensMessage || isBodyLine(lineWithHeads, NOBODY)) lineBelow = lineWithHeads
  }
  return lines.reverse()
}

/** Whether the message of this sender may begin or end with the line. */
function isBodyLine({ raw, surface }: LineWithHeads, nickname: string): boolean {
  return raw.trim() !== '' && (surface === undefined || !isContextOnlyStandaloneNicknameHead(surface, nickname))
}

/** No name is empty. */
const NOBODY = ''

interface OpenedMessage {
  readonly nickname: string
  readonly linesOfHead: number
  /** Where the message begins, if that is on the line of its head. */
  readonly bodyStart?: number
}

function openedMessage(line: LineWithHeads): OpenedMessage | undefined {
  const { raw, start, surface, isStandaloneHead, inlineMessage, twoLineNickname } = line
  if (inlineMessage && !inlineMessage.nickname.split(/\s+/u).some((word) => isBusinessSemanticHeader(word))) {
    const { nickname, text } = inlineMessage
    return { nickname, linesOfHead: 1, bodyStart: start + raw.trimEnd().length - text.length }
  }
  if (twoLineNickname !== undefined) return { nickname: twoLineNickname, linesOfHead: 2 }
  return isStandaloneHead && surface !== undefined ? { nickname: surface, linesOfHead: 1 } : undefined
}

function matchInlineWechatMessage(line: string): InlineWechatMessage | undefined {
  const text = line.trimEnd()
  const surface = standaloneWechatNicknameSurface(text)
  if (surface !== undefined && isStandaloneNicknameMessageEvidenceCandidate(surface)) return undefined
  return (
    INLINE_HEADS.matchSpacedInlineWechatMessageFrom(text) ??
    INLINE_HEADS.matchCompactWechatOrder(text) ??
    INLINE_HEADS.matchCompactWechatBoundary(text) ??
    INLINE_HEADS.matchCompactWechatContextBoundary(text) ??
    INLINE_HEADS.matchCompactWechatPricedBody(text)
  )
}

/** The name on the line before a time. */
function matchTimestampedWechatHeader(line: string, nextLine = ''): string | undefined {
  const nickname = line.trim()
  return TIMESTAMP.test(nextLine.trim()) && isWechatNicknameCandidate(nickname) ? nickname : undefined
}

/** 张三: 10号20元  李四: 11号30元. Nothing where the line does not hold two messages. */
function matchMultipleInlineWechatMessages(line: string): readonly MessageOnLine[] {
  const gapEnds = Array.from(line.matchAll(/[ \t]{2,}/gu), ({ 0: gap, index }) => index + gap.length)
  const heads = [0, ...gapEnds].flatMap((start) => {
    const mayBeHead = NAME_WITHOUT_BLANKS_AHEAD.test(line.slice(start))
    const head = mayBeHead && INLINE_HEADS.matchSpacedInlineWechatMessageFrom(line, start)
    return head && !/\s/u.test(head.nickname) ? [head] : []
  })
  if (heads[0]?.headerStart !== 0) return []
  const messages = heads
    .map(({ nickname, textStart }, index) => {
      const text = line.slice(textStart, heads[index + 1]?.headerStart).trimEnd()
      return { nickname, textStart, textEnd: textStart + text.length }
    })
    .filter(({ textStart, textEnd }) => textStart < textEnd)
  return messages.length < 2 ? [] : messages
}

/** The cheap question before the full one, which would look for a colon up to the end of the line. */
const NAME_WITHOUT_BLANKS_AHEAD = /^\s*\S+\s*[:：][ \t]/u

/** Offsets count from the start of the line. */
interface MessageOnLine {
  readonly nickname: string
  readonly textStart: number
  readonly textEnd: number
}
