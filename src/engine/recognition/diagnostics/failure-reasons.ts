import type { SemanticReasonRole } from '../recognition-records'

/** What a reason code speaks of, and the question that it leads to. */

/** The first row decides: "missing-region-group" speaks of the region. */
export const roleForReason = (reasonCode: string): SemanticReasonRole =>
  REASON_ROLES.find(([words]) => words.some((word) => reasonCode.includes(word)))?.[1] ?? 'structure'

const REASON_ROLES: readonly (readonly [words: readonly string[], role: SemanticReasonRole])[] = [
  [['region'], 'region'],
  [['gameplay', 'catalog'], 'gameplay'],
  [['selection', 'attribute'], 'selection'],
  [['group', 'banker', 'drag'], 'grouping'],
  [['amount', 'pricing'], 'pricing'],
  [['command', 'cancellation'], 'command'],
]

/** Something is not there. A code may be of both families, or of neither. */
export const isMissingReason = (reasonCode: string): boolean =>
  /^missing-|-unresolved$|insufficient|unavailable|^semantic-clause-missing$|^unsupported-structure$/.test(reasonCode)

/** Something is there that does not go together. */
export const isConflictReason = (reasonCode: string): boolean =>
  /conflict|mismatch|duplicate|invalid|unsupported|^cancellation-requires-manual-confirmation$/.test(reasonCode)

/** The one thing to ask the user. */
export const questionFor = (reasonCodes: readonly string[], unknownCount: number): string =>
  QUESTIONS.find(([applies]) => applies(reasonCodes, unknownCount))?.[1] ?? '订单结构无法识别'

type QuestionCondition = (reasonCodes: readonly string[], unknownCount: number) => boolean

/** The first row that applies is asked. */
const QUESTIONS: readonly (readonly [applies: QuestionCondition, question: string])[] = [
  [codeWith('invalid-number'), '号码不合法'],
  [codeWith('cancellation', 'command'), '无法确定要撤销哪笔订单'],
  [code('amount-exceeds-limit'), '单价超过100万元'],
  [(_, unknownCount) => unknownCount > 0, '存在无法识别的文字'],
  [code('multiple-zodiac-bankers-unsupported'), '“拖”前有多个生肖'],
  [code('pricing-basis-conflict'), '计价意思不清'],
  [code('amount-scope-conflict'), '无法确定号码对应的金额'],
  [code('missing-amount', 'pricing-basis-unresolved'), '缺少金额'],
  [codeWith('gameplay'), '玩法冲突或缺失'],
  [codeWith('group', 'banker', 'drag'), '无法确定号码分组或胆码拖码关系'],
  [codeWith('selection', 'attribute'), '缺少投注号码或生肖'],
  [codeWith('region'), '彩种冲突或缺失'],
]

function code(...codes: readonly string[]): QuestionCondition {
  return (reasonCodes) => reasonCodes.some((reasonCode) => codes.includes(reasonCode))
}

function codeWith(...words: readonly string[]): QuestionCondition {
  return (reasonCodes) => reasonCodes.some((reasonCode) => words.some((word) => reasonCode.includes(word)))
}
