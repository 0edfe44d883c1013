import { lyingWithin } from '../../clauses/clause-message'
import { isSelectionToken, type SemanticEvidence } from '../../evidence/evidence-token'
import { matchedPlaces } from '../../evidence/lexicon/lexical-preflight'
import type { MarkerRange } from '../../evidence/scan-text'
import { isNoise, isPositiveAmount } from '../../evidence/token-questions'
import { completeMessageMetadataRanges } from '../../intake/message-metadata'
import { type ReviewSubmissionVerdict, reviewSubmissionPolicy } from '../../intake/review-policy'
import { oncePer } from '../../language/once-per'
import { anyOf, masked, SENTENCE_MARK, type SourceRange } from '../../language/source-text'
import { holdsWordOfDailyLife } from '../../language/talk'
import { longestFirst } from '../../numbers/surface-order'
import type { ScopedNonBusinessRange } from '../recognition-records'

/** [图片], 没关系 and the like are chat inside a message; what is masked keeps its length. */

/** What the chat program put in: pictures, stickers, lines that are a time. */
export function semanticScopedAttachmentRanges(text: string): readonly ScopedNonBusinessRange[] {
  return completeMessageMetadataRanges(text)
}

/** All chat of a message, kind by kind; ranges may overlap. */
export function semanticScopedNonBusinessRanges(
  text: string,
  evidence: readonly SemanticEvidence[],
): readonly ScopedNonBusinessRange[] {
  return [...semanticScopedAttachmentRanges(text), ...chatSentences(text, evidence)]
}

/** Line breaks stay, for they part orders. */
export function maskSemanticScopedNonBusinessRanges(text: string, ranges: readonly SourceRange[]): string {
  if (ranges.length === 0) return text
  const hidden = masked(text, ranges)
  return text.replace(/[^\r\n]+/g, (line, offset: number) => hidden.slice(offset, offset + line.length))
}

function chatSentences(text: string, evidence: readonly SemanticEvidence[]): readonly ScopedNonBusinessRange[] {
  const ranges: ScopedNonBusinessRange[] = []
  for (const sentence of matchedPlaces(text, SENTENCE)) {
    const chat = chatInSentence(sentence, evidence)
    if (!chat) continue

    // 准备下注 alone: all that follows is only planned.
    if (PLANS.has(sentence.surface)) return [...ranges, { ...chat, end: text.length }]
    ranges.push(chat)
  }
  return ranges
}

/** Without the white space around it. It stays on its line, for the dot does. */
const SENTENCE = new RegExp(`(?!${SENTENCE_MARK})\\S(?:(?:(?!${SENTENCE_MARK}).)*(?!${SENTENCE_MARK})\\S)?`, 'gu')

/** 准备下注01各10 is no order yet, but 准备下班了01各10 may be; in 01各10是否收到 the question follows one. */
function chatInSentence(
  { surface, start, end }: MarkerRange,
  evidence: readonly SemanticEvidence[],
): ScopedNonBusinessRange | undefined {
  const { reasonCode } = chatVerdict(surface)
  if (reasonCode === 'accounting-review-chat') return { start, end, reasonCode }

  const command = (/[吗么]$/u.test(surface) ? PLAN_IN_QUESTION : PLAN_OR_QUESTION).exec(surface)
  if (!command || (reasonCode !== 'planned-or-question-order' && !command[0].startsWith('下'))) return undefined

  const [{ length }, commandStart] = [command[0], start + command.index]
  const tokens = lyingWithin(inTextOrder(evidence), start, end)
  const behind = tokens.filter((token) => token.start >= commandStart + length)
  const next = behind.find((token) => !isNoise(token))
  const said = next ? surface.slice(command.index + length, next.start - start) : ''
  if (holdsWordOfDailyLife(said)) return undefined

  const before = tokens.filter((token) => token.end <= commandStart)
  const followsOrder =
    before.some((token) => token.kind === '介词' || isSelectionToken(token)) && before.some(isPositiveAmount)
  if (followsOrder && !(PLANS.has(command[0]) && behind.some(isSelectionToken))) return undefined

  // 能不能先给我留着 08 20各40 and 能不能写：08各40 may be orders: as mere talk they are looked at once more.
  const mayBeOrder = /[\p{L}，,]/u.test(said) || /[:：]/u.test(surface.slice(command.index))
  return {
    start: followsOrder ? commandStart : start,
    end,
    reasonCode: mayBeOrder ? 'ordinary-chat' : 'non-order-command',
  }
}

/** What the list of open items would say of this text. */
export const chatVerdict = (text: string): ReviewSubmissionVerdict => reviewSubmissionPolicy({ kind: '无法识别', text })

const inTextOrder = oncePer((evidence: readonly SemanticEvidence[]) =>
  evidence.toSorted((a, b) => a.start - b.start || a.end - b.end),
)

/** These speak of the orders behind them. */
const PLANS: ReadonlySet<string> = new Set(
  '准备下 准备下注 打算下注 计划下注 计划下单 计划再下 想下注 能不能下 可以下'.split(' '),
)
const PLANS_AND_QUESTIONS = anyOf(longestFirst([...PLANS, '计划下', '计划', '是不是', '是否', '能不能']))
const PLAN_OR_QUESTION = new RegExp(PLANS_AND_QUESTIONS, 'u')
/** Where the sentence ends in 吗, 下注 asks, too. */
const PLAN_IN_QUESTION = new RegExp(`${PLANS_AND_QUESTIONS}|下[注单].*`, 'u')
