import { normalizeNicknameKey } from '../language/nickname-key'
import { matchMessageStructuredInlineWechatMessage } from './inline-heads'
import { matchMultipleInlineWechatMessages } from './messages-on-one-line'
import { matchRegisteredWechatHead, needsRegisteredSenderEvidence, type RegisteredSenderHead } from './registered-heads'
import { isStandaloneNicknameMessageEvidenceCandidate, standaloneWechatNicknameSurface } from './sender-names'
import { isNumericColonBody, matchQqTimestampedHeader, matchTimestampedWechatHeader } from './timestamped-heads'

/** The known names on which the head at the start of a line depends: without them it would be cut in another way. */
function registeredWechatHeadEvidenceKeysAtStart(
  line: string,
  nextLine: string | undefined,
  keys: ReadonlySet<string>,
): readonly string[] {
  const head = matchRegisteredWechatHead(line, nextLine, keys)
  if (!head || isSenderWithoutBooks(head, line, nextLine)) return []
  return head.registeredNames.map(normalizeNicknameKey)
}

function isSenderWithoutBooks(head: RegisteredSenderHead, line: string, nextLine: string | undefined): boolean {
  // 12:30 under a name without a colon is a time, and nothing but the books can make it a message.
  const mayBeNameOverBet =
    head.timestamped?.bodyLineOffset !== undefined &&
    nextLine !== undefined &&
    isNumericColonBody(nextLine) &&
    !/[:：]$/u.test(line.trimEnd())
  return (
    !mayBeNameOverBet &&
    head.registeredNames.length === 1 &&
    !needsRegisteredSenderEvidence(head.nickname) &&
    ordinaryNickname(head, line, nextLine) === head.nickname
  )
}

/** The sender of the same line for somebody who does not know the books. */
function ordinaryNickname(
  { timestamped }: RegisteredSenderHead,
  line: string,
  nextLine: string | undefined,
): string | undefined {
  if (timestamped) return (matchQqTimestampedHeader(line) ?? matchTimestampedWechatHeader(line, nextLine))?.nickname
  const message = matchMessageStructuredInlineWechatMessage(line)
  if (message) return message.nickname
  const surface = standaloneWechatNicknameSurface(line)
  return surface !== undefined && isStandaloneNicknameMessageEvidenceCandidate(surface) ? surface : undefined
}

/** The same for the whole line with all its messages. */
export function registeredWechatHeadEvidenceKeys(
  line: string,
  nextLine: string | undefined,
  keys: ReadonlySet<string>,
): readonly string[] {
  const keysAtStart = registeredWechatHeadEvidenceKeysAtStart(line, nextLine, keys)
  if (!/[ \t]{2}/u.test(line)) return [...new Set(keysAtStart)]

  const head = matchRegisteredWechatHead(line, nextLine, keys)
  const laterKeys = matchMultipleInlineWechatMessages(line, head?.text ? head : undefined, keys)
    .filter(({ headerStart }) => headerStart > 0)
    .flatMap(({ headerStart }) => registeredWechatHeadEvidenceKeysAtStart(line.slice(headerStart), undefined, keys))
  return [...new Set([...keysAtStart, ...laterKeys])]
}
