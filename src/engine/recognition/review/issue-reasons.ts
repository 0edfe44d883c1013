/*
 * Turns failure codes into what the user is asked. `reviewReasonCode` reduces a clause's codes to
 * one by a fixed order of rules, and `issueReason` words such a code, quoting the text where that
 * helps.
 */
import { notInRange, quoted, type ReviewIssueCode } from './review-frames'

/** The texts of questions that bring none of their own. */

export function issueReason(issueText: string, reasonCode: ReviewIssueCode): string {
  const quotedText = quoted(issueText.trim() || issueText)
  switch (reasonCode) {
    case 'invalid-number-token': {
      // Only this lookup is normalised; the quoted text keeps the sender's own characters.
      const number = issueText.normalize('NFKC').replace(/\s/g, '')
      return /^[0-9]+$/.test(number) ? notInRange(number) : `${quotedText}不是合法号码`
    }
    case 'non-positive-amount':
      return '金额要大于0'
    case 'invalid-amount-format':
      return '金额写法不清'
    case 'planned-bet-intent':
      return `${quotedText}是计划或询问，不是订单`
    case 'gameplay-conflict':
      return '这笔写了两种玩法'
    case 'region-conflict':
      return '这笔彩种不明确'
    case 'cancellation-request':
      return '没说清要撤哪笔'
    case 'missing-amount':
      return '没写金额'
    case 'missing-selection':
      return '没写号码或生肖'
    case 'gameplay-validation':
      return `${quotedText}不符合该玩法`
    case 'software-contract-error':
      return `${quotedText}处理失败`
    case 'semantic-ambiguity':
    case 'unconsumed-number-text':
    case 'unknown-business-surface':
      return '这段意思不明确'
    default:
      // A code added to the union without a case here fails type checking.
      return reasonCode satisfies never
  }
}

/** The question that a failed clause comes down to. */
export function reviewReasonCode(reasonCodes: readonly string[]): ReviewIssueCode {
  // Matches parts of codes, so 'gameplay' also fits 'missing-gameplay'.
  const tells = (...words: readonly string[]): boolean =>
    reasonCodes.some((code) => words.some((word) => code.includes(word)))

  if (tells('invalid-number')) return 'invalid-number-token'
  if (tells('cancellation', 'command')) return 'cancellation-request'
  // Exact codes only: 'selection-extra' must wait for the last rule, behind region and gameplay.
  if (reasonCodes.some((code) => code === 'missing-selection' || code === 'selection-incomplete')) {
    return 'missing-selection'
  }
  // Must precede the amount rule: 'amount-scope-conflict' beside any 'missing' code would
  // otherwise become 'missing-amount'.
  if (reasonCodes.some((code) => AMBIGUOUS.has(code))) return 'semantic-ambiguity'
  if (tells('amount', 'pricing')) return tells('missing') ? 'missing-amount' : 'semantic-ambiguity'
  if (tells('region')) return 'region-conflict'
  if (tells('gameplay')) return 'gameplay-conflict'
  return tells('selection') ? 'missing-selection' : 'semantic-ambiguity'
}

const AMBIGUOUS: ReadonlySet<string> = new Set([
  'unknown-business-surface',
  'declared-total-ignored',
  'amount-scope-conflict',
  'pricing-basis-conflict',
])
