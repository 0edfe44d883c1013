import type { SemanticEvidence } from '../../evidence/evidence-token'
import { APPROVED_PREFIX_ANNOTATION_PATTERN } from '../../evidence/lexicon/region-words'
import { isNoise } from '../../evidence/token-questions'
import { pointsToOtherOrder } from '../../intake/review-policy'
import { masked } from '../../language/source-text'
import type { SemanticNonBusinessReason } from '../recognition-records'
import { chatVerdict } from './non-business-ranges'

/** Messages that are chat as a whole. */

/** Nothing when the message is business. */
export function semanticNonBusinessReasonCode(
  text: string,
  evidence: readonly SemanticEvidence[],
): SemanticNonBusinessReason | undefined {
  for (const reasonOf of NON_BUSINESS_RULES) {
    const reason = reasonOf(text, evidence)
    if (reason) return reason
  }
  return undefined
}

type NonBusinessRule = (text: string, evidence: readonly SemanticEvidence[]) => SemanticNonBusinessReason | undefined

/** The first rule that knows a reason gives it. */
const NON_BUSINESS_RULES: readonly NonBusinessRule[] = [
  because('reply-symbol', (text) => LONE_MENTION.test(text)),
  because('system-message', (text) => X_ZERO.test(text)),
  because('system-message', isRegionHeading),
  because('ordinary-chat', isTalkOfDraws),
  because('ordinary-chat', isTalkOfMoney),
  (text, evidence) => (evidence.every(isNoise) ? verdictReason(text) : undefined),
]

function because(
  reason: SemanticNonBusinessReason,
  holds: (text: string, evidence: readonly SemanticEvidence[]) => boolean,
): NonBusinessRule {
  return (text, evidence) => (holds(text, evidence) ? reason : undefined)
}

/** @小王 */
const LONE_MENTION = /^\s*@\S+\s*$/u

/** x0, which some programs write before a message. */
const X_ZERO = /^\s*[xXｘＸ][0０]\s*(?:[,，:：。.;；!！?？-]+\s*)?$/u

/** 港彩：, 今晚香港👇 or 6月5日 香港 alone. */
function isRegionHeading(text: string, evidence: readonly SemanticEvidence[]): boolean {
  if (REGION_HEADING_SHORTHANDS.has(withoutHeadingMarks(text))) return true
  return (
    evidence.some(({ kind }) => kind === '彩种') &&
    evidence.every((token) => namesDraw(token) || (isNoise(token) && withoutHeadingMarks(token.raw) === ''))
  )
}

/** 香港, 第155期 */
export const namesDraw = ({ kind }: SemanticEvidence): boolean => kind === '彩种' || kind === '期数'

/** 香港发财, 新澳封盘, 以上都是香港: it may put orders in doubt, but asks nothing itself. */
function isTalkOfDraws(text: string, evidence: readonly SemanticEvidence[]): boolean {
  return (
    evidence.some(({ kind }) => kind === '彩种') &&
    evidence.every((token) => namesDraw(token) || isNoise(token)) &&
    !pointsToOtherOrder(masked(text, evidence.filter(namesDraw)))
  )
}

/** 300, 新澳60，香港100: beside talk, sums for which nothing is played. 0580 plays 05. */
export const tellsSums = (evidence: readonly SemanticEvidence[]): boolean =>
  evidence.some(({ kind, raw }) => kind === '金额' || /\d/u.test(raw)) &&
  !evidence.some(({ raw }) => /^0\d{3}/u.test(raw)) &&
  evidence.every(
    (token) =>
      SUM_KINDS.has(token.kind) ||
      token.coverage?.classification === 'approved-annotation' || // the 总 of 总共90
      (/^\d+$/u.test(token.raw) ? Number(token.raw) > 49 : !/[\p{L}\p{N}]/u.test(token.raw)),
  )

const SUM_KINDS: ReadonlySet<SemanticEvidence['kind']> = new Set(['彩种', '合计', '金额', '单位'])

/** 充值500元: an amount for which nothing is bought. 0550元 is no amount. */
function isTalkOfMoney(text: string, evidence: readonly SemanticEvidence[]): boolean {
  return (
    evidence.some(({ kind }) => kind === '金额') &&
    evidence.every(
      ({ kind, raw }) => kind === '噪声' || kind === '单位' || (kind === '金额' && !raw.startsWith('0')),
    ) &&
    !chatVerdict(text).isBlocking
  )
}

function verdictReason(text: string): SemanticNonBusinessReason | undefined {
  const { isBlocking, reasonCode } = chatVerdict(text)
  return !isBlocking && isNonBusinessReason(reasonCode) ? reasonCode : undefined
}

const isNonBusinessReason = (code: string): code is SemanticNonBusinessReason => SEMANTIC_NON_BUSINESS_REASONS.has(code)

const SEMANTIC_NON_BUSINESS_REASONS: ReadonlySet<string> = new Set<SemanticNonBusinessReason>([
  ...(['ordinary-chat', 'reply-symbol', 'reaction', 'system-message', 'non-text', 'accounting-review-chat'] as const),
])

/** 港: written alone, these name the draw of the messages that follow. */
export const REGION_HEADING_SHORTHANDS: ReadonlySet<string> = new Set(
  '新 新澳 新澳门 老澳 老澳门 港 香港 澳门'.split(' '),
)

/** 港：, 港彩, 港🌹, 港[玫瑰] and 今晚港👇 are still the heading 港, and 港+老澳 are two draws. But 港❌ is none. */
export function withoutHeadingMarks(text: string): string {
  return text.replace(HEADING_MARKS, '')
}

const MARK = '[\\s【】:：,，、;；。.!！?？~～…+&/↓\uFE0F]|(?![❌❎✖⛔🚫🈲🈵❓])\\p{Extended_Pictographic}'
const HEADING_MARKS = new RegExp(`(?:${APPROVED_PREFIX_ANNOTATION_PATTERN}|彩(?!\\p{L})|\\[\\p{L}+\\]|${MARK})+`, 'gu')
