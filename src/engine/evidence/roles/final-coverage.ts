import { mapped } from '../../language/lists'
import { oncePer, oncePerText } from '../../language/once-per'
import {
  BLANK,
  LINE_BREAK_CHARACTER,
  ONLY_SPACE_OR_SIGN,
  PUNCTUATION_OR_SPACE,
  PUNCTUATION_OR_SPACE_CHARACTERS,
  type SourceRange,
  SPACE_OR_SIGN,
  STRONG_MARK,
} from '../../language/source-text'
import {
  hasKnowledge,
  isSelectionToken,
  pending,
  type SemanticEvidence,
  type SemanticEvidenceCoverage,
  type SemanticEvidenceKind,
  type Tokens,
  withCoverage,
} from '../evidence-token'
import { strongSegmentEnd } from '../scan-text'
import { tokenIndex } from '../token-index'
import { isDrawNumber, isPending } from '../token-questions'
import { lastBeforeEach, placeBeyond, tokensWithin } from '../token-ranges'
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

/** What the role passes found out beside the tokens. */
export interface RoleMarks {
  readonly compactTailSlotIds: ReadonlySet<string>
  readonly unmatchedParentheses: ReadonlySet<number>
  readonly nicknameRanges: readonly SourceRange[]
  readonly conflictingWrapperIds: ReadonlySet<string>
}

/** A token in its place; every case is judged on the list as the last pass left it. */
interface PlacedToken {
  readonly token: SemanticEvidence
  readonly tokens: Tokens
  readonly place: number
  readonly sourceText: string
  readonly marks: RoleMarks
}

interface CoverageCase {
  /** Most cases are about leftovers, and other tokens are not asked them. */
  readonly concerns: 'leftovers' | 'all'
  readonly holds: Condition
  /** Where it is missing, the token keeps the coverage that it has. */
  readonly coverage: SemanticEvidenceCoverage | undefined
}

type Condition = (placed: PlacedToken) => boolean

// biome-ignore format: one case, one line
const COVERAGE_CASES: readonly CoverageCase[] = [
  { concerns: 'all', coverage: pending('conflicting-selection-wrapper', 'unknown-business-surface'), holds: ({ token, marks }) => marks.conflictingWrapperIds.has(token.id) },
  { concerns: 'all', coverage: approved('local-selection-surface-wrapper'), holds: ({ token }) => hasKnowledge(token, 'ontology.boundary.selection-surface-wrapper') },
  { concerns: 'leftovers', coverage: approved('context-closed-decorative-number-pool-brace'), holds: ({ token, tokens, sourceText }) => isContextClosedDecorativeNumberPoolBrace(sourceText, token, tokens) },
  { concerns: 'leftovers', coverage: approved('governed-banker-drag-separator'), holds: ({ token, tokens }) => isGovernedBankerDragNumberSeparator(token, tokens) },
  { concerns: 'all', coverage: undefined, holds: ({ token }) => isPending(token) },
  { concerns: 'all', coverage: nonBusiness('approved-system-prefix'), holds: ({ token }) => token.normalized === 'ignored-non-business-prefix' },
  { concerns: 'leftovers', coverage: pending('unmatched-group-boundary', 'unknown-business-surface'), holds: isUnmatchedGroupBoundary },
  { concerns: 'all', coverage: consumed('capability-terminal-amount'), holds: ({ token }) => hasKnowledge(token, 'ontology.amount.capability-terminal') },
  { concerns: 'all', coverage: consumed('linked-tail-compact-capability-slot'), holds: ({ token, marks }) => marks.compactTailSlotIds.has(token.id) },
  { concerns: 'all', coverage: pending('number-out-of-range', 'invalid-number-token'), holds: isNumberOutOfRange },
  { concerns: 'leftovers', coverage: nonBusiness('nickname-owner-prefix'), holds: isInsideNickname },
  { concerns: 'leftovers', coverage: pending('unresolved-business-operator', 'unknown-business-surface'), holds: isUnresolvedBusinessOperator },
  { concerns: 'leftovers', coverage: approved('declared-total-prefix-fragment'), holds: isDeclaredTotalPrefixFragment },
  { concerns: 'leftovers', coverage: consumed('structural-tail-operand-separator'), holds: isStructuralTailOperandSeparator },
  { concerns: 'leftovers', coverage: consumed('structural-tail-suffix'), holds: isStructuralTailSuffix },
  { concerns: 'leftovers', coverage: consumed('structural-head-suffix'), holds: isStructuralHeadSuffix },
  { concerns: 'leftovers', coverage: consumed('structural-relation-operator'), holds: isStructuralRelationOperator },
  { concerns: 'leftovers', coverage: consumed('contextual-attribute-fragment'), holds: isContextualAttributeFragment },
  { concerns: 'leftovers', coverage: consumed('separated-known-money-unit'), holds: isSeparatedKnownMoneyUnit },
  { concerns: 'leftovers', coverage: approved('role-free-punctuation-diagnostic'), holds: ({ token, tokens, sourceText }) => isRoleFreePunctuationDiagnostic(sourceText, token, tokens) },
  { concerns: 'leftovers', coverage: approved('governed-neutral-connector'), holds: ({ token, tokens, sourceText }) => isGovernedNeutralConnector(sourceText, token, tokens) },
]

const CASES_FOR_ALL = COVERAGE_CASES.filter(({ concerns }) => concerns === 'all')

/** Gives every token the coverage of the first case that holds for it, else the one that it has without context. */
export function finalCoverage(tokens: Tokens, sourceText: string, marks: RoleMarks): Tokens {
  return mapped(tokens, (token, place) => {
    const placed: PlacedToken = { token, tokens, place, sourceText, marks }
    const found = (token.kind === '噪声' ? COVERAGE_CASES : CASES_FOR_ALL).find(({ holds }) => holds(placed))
    const coverage = found ? found.coverage : classifySemanticEvidenceCoverage(token)
    return coverage ? withCoverage(token, coverage) : token
  })
}

function consumed(reason: string): SemanticEvidenceCoverage {
  return { classification: 'consumed', reason }
}

function approved(reason: string): SemanticEvidenceCoverage {
  return { classification: 'approved-annotation', reason }
}

function nonBusiness(reason: string): SemanticEvidenceCoverage {
  return { classification: 'explicit-non-business', reason }
}

/** The nearest tokens that are more than punctuation. */
function wordsAround({ tokens, place }: PlacedToken): {
  readonly wordBefore: SemanticEvidence | undefined
  readonly wordAfter: SemanticEvidence | undefined
} {
  const { before, after } = wordsAroundEach(tokens)
  return { wordBefore: before[place], wordAfter: after[place] }
}

const wordsAroundEach = oncePer((tokens: Tokens) => ({
  before: lastBeforeEach(tokens, isWord),
  after: lastBeforeEach(tokens.toReversed(), isWord).toReversed(),
}))

const isWord = (token: SemanticEvidence): boolean => !isPunctuation(token)

const isPunctuation = ({ kind, raw }: SemanticEvidence): boolean => kind === '噪声' && PUNCTUATION_OR_SPACE.test(raw)

// Brackets, operators and names

function isUnmatchedGroupBoundary({ token, marks }: PlacedToken): boolean {
  if (marks.unmatchedParentheses.size === 0) return false
  if (hasKnowledge(token, 'ontology.boundary.capability-closing-delimiter')) return false
  return token.raw.split('').some((_, place) => marks.unmatchedParentheses.has(token.start + place))
}

function isUnresolvedBusinessOperator({ token }: PlacedToken): boolean {
  return token.raw === UNRESOLVED_BUSINESS_OPERATOR && token.knowledgeIds === undefined
}

/** 减: 01各5 names nobody. */
function isInsideNickname({ token, tokens, marks }: PlacedToken): boolean {
  if (marks.nicknameRanges.length === 0 || hasKnowledge(token, 'ontology.relation.unresolved-operator')) return false
  return tokensOfNicknames(tokens, marks.nicknameRanges).has(token)
}

const tokensOfNicknames = oncePer(
  (tokens: Tokens, nicknames: readonly SourceRange[]): ReadonlySet<SemanticEvidence> =>
    new Set(nicknames.flatMap((nickname) => tokensWithin(tokens, nickname))),
)

// Numbers that cannot be drawn

/** A number above 49 that is neither a price at the end nor the digit of a head or tail. */
function isNumberOutOfRange(placed: PlacedToken): boolean {
  const { token, sourceText } = placed
  if (token.kind !== '号码' || isDrawNumber(token)) return false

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

const coreTokens = oncePer((tokens: Tokens) => tokens.filter(({ kind }) => CORE_KINDS.has(kind)))

/** The last name before a token, for each that is the first behind a name. */
const nicknamesByFollower = oncePer(
  (cores: Tokens, nicknames: readonly SourceRange[]) =>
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
function isDeclaredTotalPrefixFragment({ token, tokens, place }: PlacedToken): boolean {
  const next = tokens[place + 1]
  return next?.kind === '合计' && /^[共总合]$/.test(token.raw)
}

const TAIL_SUFFIX = new RegExp(`^尾数?${SPACE_OR_SIGN}*$`, 'u')

const isOfCompactTails = (token: SemanticEvidence | undefined): boolean =>
  token?.kind === '属性' && hasKnowledge(token, 'structure.compact-multiple-tails')

/** The mark in 3/5尾. */
function isStructuralTailOperandSeparator(placed: PlacedToken): boolean {
  if (!tokenIndex(placed.tokens).has('属性') || !ONLY_SPACE_OR_SIGN.test(placed.token.raw)) return false
  const { wordBefore, wordAfter } = wordsAround(placed)
  const isTail = (word: SemanticEvidence | undefined) => isOfCompactTails(word) && /^\d尾$/.test(word?.normalized ?? '')
  return isTail(wordBefore) && isTail(wordAfter)
}

/** 尾 between tails and their price, or at the end when the price stands before them. */
function isStructuralTailSuffix(placed: PlacedToken): boolean {
  const { token, tokens } = placed
  if (!TAIL_SUFFIX.test(token.raw)) return false
  const { wordBefore, wordAfter } = wordsAround(placed)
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
function isStructuralHeadSuffix(placed: PlacedToken): boolean {
  if (placed.token.raw !== '头') return false
  const { wordBefore, wordAfter } = wordsAround(placed)
  const isBehindHead =
    wordBefore?.kind === '号码' || (wordBefore?.kind === '属性' && /^[0-4]头$/.test(wordBefore.normalized))
  return isBehindHead && wordAfter?.kind === '介词'
}

/** 红波或大数, 01和02, 鼠跟牛, 01一02. 12或24 leaves open which of them is played. */
function isStructuralRelationOperator(placed: PlacedToken): boolean {
  const { raw } = placed.token
  if (!RELATION_OPERATORS.has(raw)) return false
  const { wordBefore, wordAfter } = wordsAround(placed)
  if (!wordBefore || wordBefore.kind !== wordAfter?.kind) return false
  if (raw === '或') return wordBefore.kind === '属性'
  return raw === '一' || raw === '十' ? wordBefore.kind === '号码' : isSelectionToken(wordBefore)
}

const RELATION_OPERATORS: ReadonlySet<string> = new Set('或一十和跟与及')

/** 红双各10, 双号: what is left of an attribute before its marker. */
function isContextualAttributeFragment(placed: PlacedToken): boolean {
  if (placed.token.raw !== '双') return false
  const { wordBefore, wordAfter } = wordsAround(placed)
  return wordBefore?.kind === '属性' && wordAfter?.kind === '介词'
}

/** 10 斤 */
function isSeparatedKnownMoneyUnit(placed: PlacedToken): boolean {
  if (placed.token.raw !== '斤') return false
  const previous = placed.tokens[placed.place - 1]
  return previous !== undefined && isPunctuation(previous) && wordsAround(placed).wordBefore?.kind === '金额'
}
