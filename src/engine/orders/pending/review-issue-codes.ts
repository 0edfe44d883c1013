/*
 * Sorts a question under one code by walking a table of code and condition pairs. The conditions
 * are built by small factories that look for listed diagnostic or semantic codes or match the
 * wording, and a few read a flag or the processing kind directly. The order of the table is its
 * priority: flags and processing kind come first, and further down coded rules and wording are
 * mixed, so moving a row can change the result for questions that meet several rules.
 */
import type { PendingReviewCode, ProcessingKind } from '../wire-records'

/** What a question is about, told from its codes and from the words that the user reads. */

export interface PendingReviewReason {
  readonly processingKind: ProcessingKind
  /**
   * The wording is matched literally by the patterns below, so rephrasing a reason elsewhere can
   * move its question to another code.
   */
  readonly reason: string
  readonly issueText?: string
  /**
   * Kept apart from the semantic codes: a code counts only in the list that its rule asks for.
   * 'gameplay-conflict' has a rule for each list.
   */
  readonly diagnosticReasonCodes?: readonly string[]
  readonly semanticReasonCodes?: readonly string[]
  readonly formalEligibilityDenied?: boolean
  readonly unboundDeclarant?: boolean
}

/** The first rule that holds decides: 需要3个 behind a word about the amount is about the amount. */
const CODE_RULES: readonly CodeRule[] = [
  ['formal-eligibility-denied', ({ formalEligibilityDenied }) => formalEligibilityDenied === true],
  ['unbound-declarant', ({ unboundDeclarant }) => unboundDeclarant === true],
  ['non-text-content', ({ processingKind }) => processingKind === 'non-text'],
  ['cancellation-command', ({ processingKind }) => processingKind === 'cancellation'],
  ['cancellation-command', semantic('amendment-command')],
  ['invalid-number', diagnostic('invalid-number-token', 'out-of-range-number-token')],
  ['invalid-number', reason(/不是合法号码|号码必须在|非法号码|不在01至49内|头不存在/)],
  ['non-positive-amount', diagnostic('non-positive-amount')],
  ['non-positive-amount', reason(/金额必须大于0|金额要大于0|非正金额/)],
  ['missing-selection', diagnostic('missing-selection')],
  ['amount-scope-conflict', semantic('amount-scope-conflict', 'pricing-basis-conflict', 'pricing-basis-unresolved')],
  ['amount-scope-conflict', reason(/金额归属|金额作用|无法确定号码对应的金额|这笔写了(?:两|\d+)个金额/)],
  ['amount-scope-conflict', reasonInOrder(/金额/, /冲突/)],
  ['missing-amount', diagnostic('missing-amount')],
  ['missing-amount', reason(/缺少金额|没有金额|没写金额/)],
  ['duplicate-selection', semantic('duplicate-selection-in-group', 'banker-drag-overlap')],
  ['duplicate-selection', reason(/重复|胆拖重叠|‘拖’前后都有/)],
  [
    'selection-type-conflict',
    semantic(
      'gameplay-selection-kind-mismatch',
      'gameplay-category-selection-mismatch',
      'explicit-zodiac-gameplay-selection-mismatch',
      'banker-drag-non-number-unsupported',
      'zodiac-banker-drag-shape-unsupported',
    ),
  ],
  ['selection-type-conflict', both(reason(/至少需要\d+个号码，当前只有0个/), issue(/[鼠牛虎兔龙蛇马羊猴鸡狗猪]/))],
  ['selection-type-conflict', both(reason(/至少需要\d+个生肖，当前只有0个/), issue(/\d/))],
  [
    'invalid-group-size',
    semantic(
      'fixed-group-size-mismatch',
      'system-selection-pool-insufficient',
      'declared-group-count-mismatch',
      'selection-extra',
      'selection-insufficient',
      'banker-count-not-less-than-choose-count',
      'drag-selection-insufficient',
    ),
  ],
  ['invalid-group-size', reason(/组长|人数|数量|(?:必须选择|需要|少了)\d+个|(?:不足|多出)\d*个|应为\d+组/)],
  ['invalid-group-size', reasonInOrder(/每组\d+个./, /这里有\d+个/)],
  ['selection-type-conflict', reason(/选择项必须|选择类型|不符合该玩法|只能选择|这里要写|不是生肖/)],
  ['selection-type-conflict', reasonInOrder(/玩法/, /不兼容/)],
  ['missing-selection', reason(/缺少投注|没写(?:号码|生肖|尾数)/)],
  ['missing-selection', reasonInOrder(/缺少/, /选择/)],
  ['region-ambiguity', diagnostic('region-conflict', 'missing-region')],
  ['cancellation-command', diagnostic('cancellation-request')],
  ['cancellation-command', reason(/^这句要求改价$/)],
  ['gameplay-ambiguity', diagnostic('gameplay-conflict')],
  ['gameplay-ambiguity', semantic('gameplay-conflict')],
  ['gameplay-ambiguity', reason(/这笔写了(?:两|\d+)种玩法/)],
  ['missing-sender', semantic('missing-sender')],
]

export function pendingReviewReasonCode(asked: PendingReviewReason): PendingReviewCode {
  // A question that no rule knows is still asked, as 'unknown-content'.
  return CODE_RULES.find(([, holds]) => holds(asked))?.[0] ?? 'unknown-content'
}

type Condition = (asked: PendingReviewReason) => boolean
type CodeRule = readonly [code: PendingReviewCode, holds: Condition]

/**
 * These factories are called while CODE_RULES is being built, above their own text. That works
 * because function declarations are hoisted; as const arrows they would throw on load.
 */
function diagnostic(...codes: readonly string[]): Condition {
  // One shared code is enough, and it must be equal as a whole; part of a code does not count.
  return ({ diagnosticReasonCodes = [] }) => diagnosticReasonCodes.some((code) => codes.includes(code))
}

function semantic(...codes: readonly string[]): Condition {
  return ({ semanticReasonCodes = [] }) => semanticReasonCodes.some((code) => codes.includes(code))
}

function reason(pattern: RegExp): Condition {
  // The patterns must stay without the g flag: test() on a global pattern remembers its position,
  // and the same rule would then answer differently from call to call.
  return (asked) => pattern.test(asked.reason)
}

/**
 * Tests the words in doubt, not the reason. It is paired with a reason pattern to tell a selection
 * of the wrong kind from one that is too small.
 */
function issue(pattern: RegExp): Condition {
  return ({ issueText = '' }) => pattern.test(issueText)
}

/** One after the other in one line. Reasons quote the chat, so no pattern may search a line again and again. */
function reasonInOrder(first: RegExp, later: RegExp): Condition {
  // Splitting by line keeps two sentences apart: 金额不清 on one line and 冲突 on the next do not make
  // an amount conflict.
  return (asked) =>
    asked.reason.split(/[\r\n\u2028\u2029]/).some((line) => {
      // Only the first match is tried, and only the rest behind it is searched. In 每组3个号码，这里有4个
      // the first pattern takes 每组3个号, and 这里有4个 is found in what follows. A later match of the
      // first pattern could add nothing that this rest does not hold already.
      const found = first.exec(line)
      return found !== null && later.test(line.slice(found.index + found[0].length))
    })
}

function both(one: Condition, other: Condition): Condition {
  return (asked) => one(asked) && other(asked)
}
