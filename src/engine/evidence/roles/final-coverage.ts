import { decimalValue } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { oncePer } from '../../language/once-per'
import {
  BLANK,
  LINE_BREAK_CHARACTER,
  PUNCTUATION_OR_SPACE,
  PUNCTUATION_OR_SPACE_CHARACTERS,
  type SourceRange,
  SPACE_OR_SIGN,
  STRONG_MARK,
} from '../../language/source-text'
import {
  createEvidenceToken,
  hasKnowledge,
  isSelectionToken,
  type SemanticEvidence,
  type SemanticEvidenceCoverage,
  type SemanticEvidenceKind,
} from '../evidence-token'
import { oncePerText, strongSegmentEnd } from '../scan-text'
import { tokenIndex } from '../token-index'
import {
  APPROVED_ANNOTATION_SURFACES,
  classifySemanticEvidenceCoverage,
  UNRESOLVED_BUSINESS_OPERATOR,
} from './coverage'
import {
  isContextClosedDecorativeNumberPoolBrace,
  isGovernedBankerDragNumberSeparator,
  isGovernedNeutralConnector,
  isRoleFreePunctuationDiagnostic,
} from './coverage-diagnostics'
import { tokensWithin } from './fixed-group-topology'
import { placeBeyond } from './subtotals'

/** What the role passes found out beside the tokens. */
export interface RoleMarks {
  readonly terminalAmountIds: ReadonlySet<string>
  readonly compactTailSlotIds: ReadonlySet<string>
  readonly unmatchedParentheses: ReadonlySet<number>
  readonly nicknameRanges: readonly SourceRange[]
  readonly surfaceWrapperIds: ReadonlySet<string>
  readonly conflictingWrapperIds: ReadonlySet<string>
}

/** A token in its place; every case is judged on the list as the last pass left it. */
interface PlacedToken {
  readonly token: SemanticEvidence
  readonly tokens: readonly SemanticEvidence[]
  /** The neighbours in the list. */
  readonly previous: SemanticEvidence | undefined
  readonly next: SemanticEvidence | undefined
  /** The nearest tokens that are more than punctuation. */
  readonly wordBefore: SemanticEvidence | undefined
  readonly wordAfter: SemanticEvidence | undefined
  readonly sourceText: string
  readonly marks: RoleMarks
}

/** The coverage of a token, or nothing when the case does not hold for it. */
type CoverageCase = (placed: PlacedToken) => SemanticEvidenceCoverage | undefined

// biome-ignore format: one case, one line
const COVERAGE_CASES: readonly CoverageCase[] = [
  pending('conflicting-selection-wrapper', 'unknown-business-surface', ({ token, marks }) => marks.conflictingWrapperIds.has(token.id)),
  approved('local-selection-surface-wrapper', ({ token, marks }) => marks.surfaceWrapperIds.has(token.id)),
  approved('context-closed-decorative-number-pool-brace', ({ token, tokens, sourceText }) => isContextClosedDecorativeNumberPoolBrace(sourceText, token, tokens)),
  approved('governed-banker-drag-separator', ({ token, tokens }) => isGovernedBankerDragNumberSeparator(token, tokens)),
  ({ token }) => (token.coverage?.classification === 'diagnostic-pending' ? token.coverage : undefined),
  nonBusiness('approved-system-prefix', ({ token }) => token.normalized === 'ignored-non-business-prefix'),
  pending('unmatched-group-boundary', 'unknown-business-surface', isUnmatchedGroupBoundary),
  consumed('capability-terminal-amount', ({ token, marks }) => marks.terminalAmountIds.has(token.id)),
  consumed('linked-tail-compact-capability-slot', ({ token, marks }) => marks.compactTailSlotIds.has(token.id)),
  pending('number-out-of-range', 'invalid-number-token', isNumberOutOfRange),
  nonBusiness('nickname-owner-prefix', isInsideNickname),
  pending('unresolved-business-operator', 'unknown-business-surface', isUnresolvedBusinessOperator),
  approved('declared-total-prefix-fragment', isDeclaredTotalPrefixFragment),
  consumed('structural-tail-operand-separator', isStructuralTailOperandSeparator),
  consumed('structural-tail-suffix', isStructuralTailSuffix),
  consumed('structural-head-suffix', isStructuralHeadSuffix),
  consumed('structural-relation-operator', isStructuralRelationOperator),
  consumed('fixed-group-pricing-connector', isFixedGroupPricingConnector),
  consumed('contextual-attribute-fragment', isContextualAttributeFragment),
  consumed('completed-pricing-surface', isCompletedPricingSurface),
  consumed('separated-known-money-unit', isSeparatedKnownMoneyUnit),
  approved('role-free-punctuation-diagnostic', ({ token, tokens, sourceText }) => isRoleFreePunctuationDiagnostic(sourceText, token, tokens)),
  approved('governed-neutral-connector', ({ token, tokens, sourceText }) => isGovernedNeutralConnector(sourceText, token, tokens)),
  ({ token }) => classifySemanticEvidenceCoverage(token),
]

/** Gives every token the coverage of the first case that holds for it. */
export function finalCoverage(
  tokens: readonly SemanticEvidence[],
  sourceText: string,
  marks: RoleMarks,
): readonly SemanticEvidence[] {
  const wordsBefore = nearestWords(tokens)
  const wordsAfter = nearestWords(tokens.toReversed()).toReversed()

  return tokens.map((token, place) => {
    const placed: PlacedToken = {
      token,
      tokens,
      previous: tokens[place - 1],
      next: tokens[place + 1],
      wordBefore: wordsBefore[place],
      wordAfter: wordsAfter[place],
      sourceText,
      marks,
    }
    for (const coverageCase of COVERAGE_CASES) {
      const coverage = coverageCase(placed)
      if (coverage) return createEvidenceToken(token, { coverage })
    }
    return token
  })
}

type Condition = (placed: PlacedToken) => boolean

function consumed(reason: string, holds: Condition): CoverageCase {
  return coverageWhere(holds, { classification: 'consumed', reason })
}

function approved(reason: string, holds: Condition): CoverageCase {
  return coverageWhere(holds, { classification: 'approved-annotation', reason })
}

function nonBusiness(reason: string, holds: Condition): CoverageCase {
  return coverageWhere(holds, { classification: 'explicit-non-business', reason })
}

function pending(
  reason: string,
  reasonCode: NonNullable<SemanticEvidenceCoverage['reasonCode']>,
  holds: Condition,
): CoverageCase {
  return coverageWhere(holds, { classification: 'diagnostic-pending', reason, reasonCode })
}

function coverageWhere(holds: Condition, coverage: SemanticEvidenceCoverage): CoverageCase {
  return (placed) => (holds(placed) ? coverage : undefined)
}

/** For each place the last token before it that is more than punctuation. */
function nearestWords(tokens: readonly SemanticEvidence[]): readonly (SemanticEvidence | undefined)[] {
  let nearest: SemanticEvidence | undefined
  return tokens.map((token) => {
    const word = nearest
    if (!isPunctuation(token)) nearest = token
    return word
  })
}

const isPunctuation = ({ kind, raw }: SemanticEvidence): boolean => kind === '噪声' && PUNCTUATION_OR_SPACE.test(raw)

/** Whether the token is a leftover that says just one of the words. */
const isLeftover = ({ kind, raw }: SemanticEvidence, ...words: readonly string[]): boolean =>
  kind === '噪声' && words.includes(raw)

// Brackets, operators and names

function isUnmatchedGroupBoundary({ token, marks }: PlacedToken): boolean {
  if (token.kind !== '噪声' || hasKnowledge(token, 'ontology.boundary.capability-closing-delimiter')) return false
  return token.raw.split('').some((_, place) => marks.unmatchedParentheses.has(token.start + place))
}

function isUnresolvedBusinessOperator({ token }: PlacedToken): boolean {
  return isLeftover(token, UNRESOLVED_BUSINESS_OPERATOR) && token.knowledgeIds === undefined
}

/** 减: 01各5 names nobody. */
function isInsideNickname({ token, tokens, marks }: PlacedToken): boolean {
  if (token.kind !== '噪声' || hasKnowledge(token, 'ontology.relation.unresolved-operator')) return false
  return tokensOfNicknames(tokens, marks.nicknameRanges).has(token)
}

const tokensOfNicknames = oncePer(
  (tokens: readonly SemanticEvidence[], nicknames: readonly SourceRange[]): ReadonlySet<SemanticEvidence> =>
    new Set(nicknames.flatMap((nickname) => tokensWithin(tokens, nickname))),
)

// Numbers that cannot be drawn

/** A number above 49 that is neither a price at the end nor the digit of a head or tail. */
function isNumberOutOfRange(placed: PlacedToken): boolean {
  const { token, sourceText } = placed
  if (token.kind !== '号码') return false

  const value = decimalValue(token.normalized)
  if (Number.isInteger(value) && value >= 1 && value <= 49) return false
  if (token.raw === '0' && headAndTailDigits(sourceText).has(token.start)) return false
  return !isContextualTerminalAmount(placed)
}

/** Where the digits of lists such as 0.1.2头 stand. */
const headAndTailDigits = oncePerText(
  (text): ReadonlySet<number> =>
    new Set(
      Array.from(text.matchAll(DIGIT_LIST))
        .filter(([list]) => /[头尾]$/.test(list))
        .flatMap(({ 0: list, index }) => Array.from(list.matchAll(/\d/g), (digit) => index + digit.index)),
    ),
)

// The end may be missing, so that no list is read twice.
const DIGIT_LIST = /\d(?:[.。,，、/*+\-\s]+\d)*[.。,，、/*+\-\s]*[头尾]?/g

/** 鼠牛 50元: behind what is selected, and with nothing but its unit or notes behind it, the number may be a price. */
function isContextualTerminalAmount({ token, tokens, sourceText, marks }: PlacedToken): boolean {
  const cores = coreTokens(tokens)
  const core = cores[tokenIndex(cores).placeOf(token) - 1]
  if (!core || !(core.kind === '玩法' || isSelectionToken(core))) return false
  if (ORDER_END.test(sourceText.slice(core.end, token.start))) return false

  const nickname = nicknamesByFollower(cores, marks.nicknameRanges).get(token)
  if (nickname && nickname.start >= core.end) return false

  const next = tokens[placeBeyond(mayFollowPrice, tokens, tokenIndex(tokens).placeOf(token) + 1)]
  return !next || next.start >= strongSegmentEnd(sourceText, token.end)
}

const CORE_KINDS: ReadonlySet<SemanticEvidenceKind> = new Set([
  ...(['玩法', '号码', '生肖', '属性', '尾数'] as const),
  ...(['金额', '合计', '彩种', '撤销', '否定', '命令'] as const),
])

const coreTokens = oncePer((tokens: readonly SemanticEvidence[]) => tokens.filter(({ kind }) => CORE_KINDS.has(kind)))

/** The last name before a token, for each that is the first behind a name. */
const nicknamesByFollower = oncePer(
  (cores: readonly SemanticEvidence[], nicknames: readonly SourceRange[]) =>
    new Map(nicknames.map((nickname) => [tokenIndex(cores).after(nickname.end), nickname])),
)

/** A mark that closes an order, or a blank line; CR LF is one break. */
const ORDER_END = new RegExp(`${STRONG_MARK}|(?:\\r(?!\\n)|[\\n\\u2028\\u2029])${BLANK}*${LINE_BREAK_CHARACTER}`)

const mayFollowPrice = (token: SemanticEvidence): boolean =>
  token.kind === '单位' || token.kind === '彩种' || token.kind === '合计' || isAnnotation(token)

const isAnnotation = ({ kind, raw, coverage }: SemanticEvidence): boolean =>
  kind === '噪声' &&
  (PUNCTUATION_OR_SPACE.test(raw) ||
    APPROVED_ANNOTATION_SURFACES.has(raw.replace(PUNCTUATION_OR_SPACE_CHARACTERS, '')) ||
    coverage?.classification === 'approved-annotation')

// Leftovers of words whose neighbours complete them

/** 共, 总 or 合 right before a total. */
function isDeclaredTotalPrefixFragment({ token, next }: PlacedToken): boolean {
  return isLeftover(token, '共', '总', '合') && next?.kind === '合计' && next.start === token.end
}

const ONLY_MARKS = new RegExp(`^${SPACE_OR_SIGN}+$`, 'u')
const TAIL_SUFFIX = new RegExp(`^尾数?${SPACE_OR_SIGN}*$`, 'u')

const isOfCompactTails = (token: SemanticEvidence | undefined): boolean =>
  token?.kind === '属性' && hasKnowledge(token, 'structure.compact-multiple-tails')

/** The mark in 3/5尾. */
function isStructuralTailOperandSeparator({ token, wordBefore, wordAfter }: PlacedToken): boolean {
  const isTail = (word: SemanticEvidence | undefined) => isOfCompactTails(word) && /^\d尾$/.test(word?.normalized ?? '')
  return token.kind === '噪声' && ONLY_MARKS.test(token.raw) && isTail(wordBefore) && isTail(wordAfter)
}

/** 尾 between tails and their price, or at the end when the price stands before them. */
function isStructuralTailSuffix({ token, tokens, wordBefore, wordAfter }: PlacedToken): boolean {
  if (token.kind !== '噪声' || !TAIL_SUFFIX.test(token.raw)) return false
  const isBehindTail =
    wordBefore?.kind === '尾数' || (wordBefore?.kind === '属性' && wordBefore.normalized.endsWith('尾'))
  if (!isBehindTail) return false
  if (wordAfter?.kind === '介词' || wordAfter?.kind === '金额' || wordAfter?.kind === '尾数') return true

  const index = tokenIndex(tokens)
  const isPricedBefore = (['介词', '金额'] as const).every((kind) => {
    const [first] = index.ofKind(kind)
    return first !== undefined && index.placeOf(first) < index.placeOf(token)
  })
  return isPricedBefore && isOfCompactTails(wordBefore)
}

/** 头 between heads and their price marker. */
function isStructuralHeadSuffix({ token, wordBefore, wordAfter }: PlacedToken): boolean {
  const isBehindHead =
    wordBefore?.kind === '号码' || (wordBefore?.kind === '属性' && /^[0-4]头$/.test(wordBefore.normalized))
  return isLeftover(token, '头') && isBehindHead && wordAfter?.kind === '介词'
}

/** 红波或大数, 鼠和牛, 01一02. 12或24 leaves open which of them is played. */
function isStructuralRelationOperator({ token, wordBefore, wordAfter }: PlacedToken): boolean {
  if (!wordBefore || !wordAfter) return false
  if (isLeftover(token, '或')) return wordBefore.kind === '属性' && wordAfter.kind === '属性'
  if (isLeftover(token, '和')) return wordBefore.kind === '生肖' && wordAfter.kind === '生肖'
  return isLeftover(token, '一', '十') && wordBefore.kind === '号码' && wordAfter.kind === '号码'
}

/** 三中三 01 02 03放10: the word stands between a complete group and its price. */
function isFixedGroupPricingConnector({ token, tokens, wordAfter }: PlacedToken): boolean {
  if (!isLeftover(token, '=', '＝', '一', '二', '放') || wordAfter?.kind !== '金额') return false
  const selection = tokenIndex(selectionTokens(tokens)).before(token.start)
  return selection !== undefined && groupEnds(tokens).has(selection)
}

const selectionTokens = oncePer((tokens: readonly SemanticEvidence[]) => tokens.filter(isSelectionToken))

/** The selections that complete the first group behind a play. */
const groupEnds = oncePer((tokens: readonly SemanticEvidence[]): ReadonlySet<SemanticEvidence> => {
  const selections = selectionTokens(tokens)
  const index = tokenIndex(selections)
  return new Set(
    tokenIndex(tokens)
      .ofKind('玩法')
      .flatMap(({ normalized, end }) => {
        const capability = resolveSemanticGameplayCapability(normalized)
        const groupSize = capability?.support === 'executable' ? capability.grouping.fixedGroupSize : undefined
        const first = index.after(end)
        return groupSize && first ? (selections[index.placeOf(first) + groupSize - 1] ?? []) : []
      }),
  )
})

/** 红双各10, 双号: what is left of an attribute before its marker. */
function isContextualAttributeFragment({ token, next, wordBefore, wordAfter }: PlacedToken): boolean {
  if (!isLeftover(token, '双')) return false
  return (
    (wordBefore?.kind === '属性' && wordAfter?.kind === '介词') || (next?.kind === '介词' && next.raw.startsWith('号'))
  )
}

/** 各数字10: 字 completes the price word 各数. */
function isCompletedPricingSurface({ token, previous, next }: PlacedToken): boolean {
  return isLeftover(token, '字') && previous?.kind === '介词' && previous.raw.endsWith('数') && next?.kind === '金额'
}

/** 10 斤 */
function isSeparatedKnownMoneyUnit({ token, previous, wordBefore }: PlacedToken): boolean {
  return isLeftover(token, '斤') && previous !== undefined && isPunctuation(previous) && wordBefore?.kind === '金额'
}
