import { lyingWithin } from '../../clauses/clause-message'
import {
  createEvidenceToken,
  hasKnowledge,
  hasKnowledgeOf,
  isSelectionToken,
  type SemanticEvidence,
  type SemanticEvidenceKind,
} from '../../evidence/evidence-token'
import { matchedPlaces } from '../../evidence/recognisers/paired-amounts'
import { semanticRoleFreeOpaqueResidualIds } from '../../evidence/roles/role-free-residuals'
import type { MarkerRange } from '../../evidence/scan-text'
import { isNoise, isPositiveAmount } from '../../evidence/token-questions'
import { completeMessageMetadataRanges } from '../../intake/message-metadata'
import { type ReviewSubmissionVerdict, reviewSubmissionPolicy } from '../../intake/review-policy'
import { surfacesWithId } from '../../language/language-ontology'
import { mapped } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import { anyOf, BLANK, masked, SENTENCE_MARK, type SourceRange } from '../../language/source-text'
import { holdsWordOfDailyLife } from '../../language/talk'
import { longestFirst } from '../../numbers/surface-order'
import { isApprovedAnnotation } from '../../readings/facts/parallel-regions'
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
  const ratios = matchedPlaces(text, CHAT_RATIO)
  return [
    ...semanticScopedAttachmentRanges(text),
    ...mapped(ratios, ({ start, end }): ScopedNonBusinessRange => ({ start, end, reasonCode: 'ordinary-chat' })),
    ...chatSentences(text, evidence),
  ]
}

/** Line breaks stay, for they part orders. */
export function maskSemanticScopedNonBusinessRanges(text: string, ranges: readonly SourceRange[]): string {
  if (ranges.length === 0) return text
  const hidden = masked(text, ranges)
  return text.replace(/[^\r\n]+/g, (line, offset: number) => hidden.slice(offset, offset + line.length))
}

/** 比分 3:2 */
const CHAT_RATIO = new RegExp(
  `${anyOf(longestFirst(surfacesWithId('ontology.annotation.numeric-chat-ratio-label')))}` +
    `${BLANK}*[0-9０-９]+${BLANK}*[/／:：比]${BLANK}*[0-9０-９]+`,
  'gu',
)

/** The stretch between two marks that end a sentence, with its tokens, which are placed in it. */
interface Sentence extends MarkerRange {
  /** Asked for only once its words may be chat: most sentences are plain orders. */
  readonly tokens: () => readonly SemanticEvidence[]
}

function chatSentences(text: string, evidence: readonly SemanticEvidence[]): readonly ScopedNonBusinessRange[] {
  const ranges: ScopedNonBusinessRange[] = []
  for (const place of matchedPlaces(text, SENTENCE)) {
    const { surface, start, end } = place
    const chat = chatInSentence({ surface, start, end, tokens: () => tokensIn(place, evidence) })
    if (!chat) continue

    // 准备下注 alone: all that follows is only planned.
    if (FORWARD_SCOPED_NON_ORDER_COMMAND.has(surface)) return [...ranges, { ...chat, end: text.length }]
    ranges.push(chat)
  }
  return ranges
}

/** Without the white space around it. It stays on its line, for the dot does. */
const SENTENCE = new RegExp(`(?!${SENTENCE_MARK})\\S(?:(?:(?!${SENTENCE_MARK}).)*(?!${SENTENCE_MARK})\\S)?`, 'gu')

const tokensIn = oncePer(({ start, end }: SourceRange, evidence: readonly SemanticEvidence[]) =>
  mapped(lyingWithin(inTextOrder(evidence), start, end), (token) =>
    createEvidenceToken({ ...token, start: token.start - start, end: token.end - start }),
  ),
)

const inTextOrder = oncePer((evidence: readonly SemanticEvidence[]) =>
  evidence.toSorted((a, b) => a.start - b.start || a.end - b.end),
)

function chatInSentence(sentence: Sentence): ScopedNonBusinessRange | undefined {
  const { surface, start, end } = sentence
  if (isNotice(sentence) || isContact(sentence)) {
    return { start, end, reasonCode: 'ordinary-chat' }
  }

  const { reasonCode } = chatVerdict(surface)
  if (reasonCode === 'accounting-review-chat') return { start, end, reasonCode }
  return planInSentence(sentence, reasonCode === 'planned-or-question-order')
}

/** What the list of open items would say of this text. */
export const chatVerdict = (text: string): ReviewSubmissionVerdict => reviewSubmissionPolicy({ kind: '无法识别', text })

const isNotice = ({ surface, tokens }: Sentence): boolean =>
  speaksOfResults(surface) && isSemanticCommunicationNotice(surface, tokens())

/** 微信 12: numbers behind such a word reach a person. */
const isContact = ({ surface, tokens }: Sentence): boolean =>
  CONTACT.test(surface) &&
  tokens().some(({ kind }) => kind === '号码') &&
  tokens().every((token) => CONTACT_KINDS.has(token.kind) && !isCommandNoise(token))

const CONTACT = new RegExp(
  `^${anyOf(longestFirst(surfacesWithId('ontology.annotation.numeric-contact-label')))}${BLANK}*[0-9０-９]`,
  'u',
)
const CONTACT_KINDS: ReadonlySet<SemanticEvidenceKind> = new Set(['号码', '金额', '单位', '噪声'])

const isCommandNoise = (token: SemanticEvidence): boolean =>
  token.kind === '噪声' && hasKnowledgeOf(token, 'ontology.command.')

/** 准备下注01各10 is no order yet, but 准备下班了01各10 may be; in 01各10是否收到 the question follows one. */
function planInSentence(
  { surface, tokens, start, end }: Sentence,
  isPlanOrQuestion: boolean,
): ScopedNonBusinessRange | undefined {
  const command = nonOrderCommand(surface)
  if (!command || !(isPlanOrQuestion || command.asksForOrder)) return undefined

  const next = tokens().find((token) => token.start >= command.end && !isNoise(token))
  const said = next ? surface.slice(command.end, next.start) : ''
  if (holdsWordOfDailyLife(said)) return undefined

  const before = tokens().filter((token) => token.end <= command.start)
  const followsOrder =
    before.some((token) => token.kind === '介词' || isSelectionToken(token)) && before.some(isPositiveAmount)
  const hasTarget =
    FORWARD_SCOPED_NON_ORDER_COMMAND.has(command.surface) &&
    tokens().some((token) => isSelectionToken(token) && token.start >= command.end)
  if (followsOrder && !hasTarget) return undefined

  // 能不能先给我留着 08 20各40 and 能不能写：08各40 may be orders: as mere talk they are looked at once more.
  const mayBeOrder = /[\p{L}，,]/u.test(said) || /[:：]/u.test(surface.slice(command.end))
  const reasonCode = mayBeOrder ? 'ordinary-chat' : 'non-order-command'
  return { start: followsOrder ? start + command.start : start, end, reasonCode }
}

interface NonOrderCommand extends MarkerRange {
  readonly asksForOrder: boolean
}

function nonOrderCommand(sentence: string): NonOrderCommand | undefined {
  const pattern = /[吗么]$/u.test(sentence) ? NON_ORDER_COMMAND_IN_QUESTION : NON_ORDER_COMMAND_SURFACE
  const match = pattern.exec(sentence)
  if (!match) return undefined

  const { 0: surface, index: start, groups: { question } = {} } = match
  return { surface, start, end: start + surface.length, asksForOrder: question !== undefined }
}

const PLANS_AND_QUESTIONS = anyOf(
  longestFirst([
    ...['准备下', '准备下注', '打算下注', '计划', '计划下注', '计划下单', '计划再下', '计划下', '想下注'],
    ...['是不是', '是否', '能不能', '可以下'],
  ]),
)
const NON_ORDER_COMMAND_SURFACE = new RegExp(PLANS_AND_QUESTIONS, 'u')
/** The same where the sentence ends in 吗: then 下注 asks, too. */
const NON_ORDER_COMMAND_IN_QUESTION = new RegExp(`${PLANS_AND_QUESTIONS}|(?<question>下[注单].*)`, 'u')

/** These speak of the orders behind them. */
const FORWARD_SCOPED_NON_ORDER_COMMAND: ReadonlySet<string> = new Set([
  ...['准备下', '准备下注', '打算下注', '计划下注', '计划下单', '计划再下', '想下注', '能不能下', '可以下'],
])

/** 开奖以官方为准: talk about results. */
export function isSemanticCommunicationNotice(text: string, evidence: readonly SemanticEvidence[]): boolean {
  if (!speaksOfResults(text)) return false

  const textWithoutDates = masked(text, matchedPlaces(text, CALENDAR_DATE))
  const isReference = ({ kind, start, end }: SemanticEvidence): boolean =>
    (kind === '号码' || kind === '期数') &&
    (text.startsWith('图库', end) || textWithoutDates.slice(start, end).trim() === '')
  const namesDraw = (token: SemanticEvidence): boolean =>
    token.kind === '彩种' ||
    hasKnowledge(token, 'ontology.annotation.numeric-draw-provider-label') ||
    isReference(token)
  return evidence.every((token) => namesDraw(token) || isNoise(token))
}

const speaksOfResults = (text: string): boolean => text.includes('开奖') && /通知|通告|谣言|为准|沟通|争议/u.test(text)

const CALENDAR_DATE = /[0-9]{1,2}月[0-9]{1,2}[日号]/gu

/** The noise without a role; nothing where some noise may mean business. */
export function freeWords(evidence: readonly SemanticEvidence[]): readonly SemanticEvidence[] | undefined {
  const freeIds = semanticRoleFreeOpaqueResidualIds(evidence)
  const isHarmless = (token: SemanticEvidence): boolean => isApprovedAnnotation(token) || freeIds.has(token.id)
  return evidence.filter(isNoise).every(isHarmless) ? evidence.filter(({ id }) => freeIds.has(id)) : undefined
}
