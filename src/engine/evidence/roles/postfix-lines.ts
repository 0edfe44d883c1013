import type { GameplayCapability } from '../../gameplay/capability-rules'
import { decimalText, decimalValue } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import type { GroupingKind } from '../../gameplay/pricing-contracts'
import type { KnowledgeId } from '../../language/knowledge-ids'
import {
  LINE_BREAK_BUT_LONE_CR,
  LINE_BREAK_CHARACTER_BUT_CR,
  ONLY_SPACE_OR_PUNCTUATION,
  type SourceRange,
} from '../../language/source-text'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { createEvidenceToken, hasKnowledge, SELECTION_KINDS, type SemanticEvidence } from '../evidence-token'
import { byStart, hasToken, tokenIndex } from '../token-index'
import { isNumberOrAmount, isPairMarker, isSystemNoise, orderParts, valuesOf } from '../token-questions'
import { isPositiveAmount } from './coverage-diagnostics'
import { validateSemanticCoreSelectionGroup } from './selection-checks'
import { asTerminalAmount, hasNumberLabel, isBlankNoise, placeBeyond, withRewritten } from './subtotals'

/** Number and amount pairs above a play of fixed groups are the numbers of its groups. */
export function resolvePostfixFixedSourceLineRoles(
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): readonly SemanticEvidence[] {
  if (!hasToken(tokens, '玩法', isFixedNumberPlay) || !hasToken(tokens, '介词', isPairMarker)) return tokens

  const lines = physicalLines(tokens, sourceText)
  const owned = lines.flatMap((line, place) =>
    line.tokens
      .filter((token) => isFixedNumberPlay(token) && isPricedForEachGroup(token, tokens, lines))
      .flatMap((title) => groupLinesAbove(title, lines, place)),
  )
  return withListTokens(tokens, owned, () => ['ontology.grouping.postfix-fixed-source-line'])
}

/** The same pairs above a system are its pool. */
export function resolvePostfixSystemPoolRoles(
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): readonly SemanticEvidence[] {
  const marks = tokenIndex(tokens).ofKind('噪声').filter(isSystemNoise)
  const systemMark = marks[0]
  if (!systemMark || marks.length > 1) return tokens

  const chooseCount = pricedSystemChooseCount(systemMark, tokens, sourceText)
  const pool = chooseCount === undefined ? [] : tokensOnLineAbove(systemMark, tokens, sourceText)
  const numbers = pool.filter(isNumberOrAmount)
  const isPool =
    chooseCount !== undefined &&
    numbers.length >= chooseCount &&
    validateSemanticCoreSelectionGroup('number', valuesOf(numbers), 'required').length === 0 &&
    pool.every(isListPart)
  if (!isPool) return tokens
  return withListTokens(tokens, pool, (amount) =>
    idsButAmounts(amount).filter((id) => id !== 'structure.number-amount-pair'),
  )
}

/** Under 连尾 the pairs of a line are tails. */
export function resolveFixedLinkedTailSelectionLineRoles(
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): readonly SemanticEvidence[] {
  if (!hasToken(tokens, '介词', isPairMarker)) return tokens

  const tails = playBlocks(tokens, 'linked-tail').flatMap((block) => {
    const lines = new Set(block.tokens.map(({ line }) => line))
    return [...lines].map((line) => tokenIndex(block.tokens).onLine(line)).filter((line) => isTailGroup(line, block))
  })
  return withListTokens(tokens, tails.flat(), (amount) => [
    ...new Set([...idsButAmounts(amount), 'ontology.selection.tail.fixed-capability-line' as const]),
  ])
}

/** Groups of zodiacs, each with a bare number behind it: the number is the price. */
export function resolveRepeatedFixedZodiacBareAmountRoles(
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): readonly SemanticEvidence[] {
  const stakes = playBlocks(tokens, 'linked-zodiac')
    .filter((block) => !block.tokens.some((token) => hasKnowledge(token, 'grouping.system-combination')))
    .flatMap((block) => stakesBehindGroups(block, sourceText))
  const rewritten = stakes.map(
    (stake) => [stake, asTerminalAmount(stake, 'ontology.amount.fixed-zodiac-terminal-bare')] as const,
  )
  return inOrder(tokens, new Map(rewritten))
}

// Lists that were read as pairs

const isListPart = (token: SemanticEvidence): boolean =>
  isNumberOrAmount(token) || token.kind === '噪声' || isPairMarker(token)

const idsButAmounts = ({ knowledgeIds = [] }: SemanticEvidence): readonly KnowledgeId[] =>
  knowledgeIds.filter((id) => !id.startsWith('ontology.amount.'))

/** The amounts of a list become numbers, its pair connectors separators. */
function withListTokens(
  tokens: readonly SemanticEvidence[],
  list: readonly SemanticEvidence[],
  numberKnowledge: (amount: SemanticEvidence) => readonly KnowledgeId[],
): readonly SemanticEvidence[] {
  const withoutRoles = { roleCandidates: undefined, roleHypothesis: undefined }
  const rewritten = new Map<SemanticEvidence, SemanticEvidence>()
  for (const token of list) {
    if (token.kind === '金额') {
      const normalized = decimalText(decimalValue(token.normalized)).padStart(2, '0')
      const knowledgeIds = numberKnowledge(token)
      rewritten.set(token, createEvidenceToken({ ...token, kind: '号码', normalized, knowledgeIds, ...withoutRoles }))
    } else if (token.kind === '介词') {
      const separator = { kind: '噪声', normalized: token.raw, knowledgeIds: ['ontology.boundary.weak'] } as const
      rewritten.set(token, createEvidenceToken({ ...token, ...separator, ...withoutRoles }))
    }
  }
  return inOrder(tokens, rewritten)
}

const inOrder = (
  tokens: readonly SemanticEvidence[],
  rewritten: ReadonlyMap<SemanticEvidence, SemanticEvidence>,
): readonly SemanticEvidence[] => (rewritten.size === 0 ? tokens : byStart(withRewritten(tokens, rewritten)))

/** The capability of a play that may be ordered in this way. */
function executablePlay(token: SemanticEvidence, groupingKind: GroupingKind): GameplayCapability | undefined {
  const capability = token.kind === '玩法' ? resolveSemanticGameplayCapability(token.normalized) : undefined
  const isAllowed = capability?.support === 'executable' && capability.grouping.allowedKinds.includes(groupingKind)
  return isAllowed ? capability : undefined
}

// Group lines above their title

interface PhysicalLine extends SourceRange {
  /** The tokens that lie wholly on the line. */
  readonly tokens: readonly SemanticEvidence[]
}

const LINE_BREAKS = new RegExp(LINE_BREAK_BUT_LONE_CR, 'g')

function physicalLines(tokens: readonly SemanticEvidence[], sourceText: string): readonly PhysicalLine[] {
  const breaks = Array.from(sourceText.matchAll(LINE_BREAKS), ({ 0: text, index }) => ({
    start: index,
    end: index + text.length,
  }))
  const sorted = byStart(tokens)
  let place = 0
  return [...breaks, { start: sourceText.length }].map(({ start: end }, index) => {
    const start = breaks[index - 1]?.end ?? 0
    const held: SemanticEvidence[] = []
    for (let token = sorted[place]; token && token.start <= end; token = sorted[place]) {
      if (token.start >= start && token.end <= end) held.push(token)
      place += 1
    }
    return { start, end, tokens: held }
  })
}

function isFixedNumberPlay(token: SemanticEvidence): boolean {
  const capability = executablePlay(token, 'fixed-groups')
  return capability?.grouping.fixedGroupSize !== undefined && capability.selection.acceptedKinds.includes('number')
}

/** 三中三各组10: the marker and the only price of the line stand right behind the play. */
function isPricedForEachGroup(
  gameplay: SemanticEvidence,
  tokens: readonly SemanticEvidence[],
  lines: readonly PhysicalLine[],
): boolean {
  const marker = tokenIndex(orderParts(tokens)).after(gameplay.end)
  const amount = marker && tokenIndex(orderParts(tokens)).after(marker.end)
  if (marker?.kind !== '介词' || !amount || !isPositiveAmount(amount)) return false
  if (!hasKnowledge(marker, 'pricing.per-source-group', 'ontology.pricing.per-source-group')) return false

  const line = lines.find(({ end }) => end >= marker.end)
  const nextAmount = tokenIndex(tokens).after(amount.end, '金额')
  return line !== undefined && amount.end <= line.end && !(nextAmount && nextAmount.end <= line.end)
}

/** The tokens of the lines right above the title that hold one group each. */
function groupLinesAbove(
  title: SemanticEvidence,
  lines: readonly PhysicalLine[],
  titlePlace: number,
): readonly SemanticEvidence[] {
  const size = resolveSemanticGameplayCapability(title.normalized)?.grouping.fixedGroupSize
  const owned: SemanticEvidence[] = []
  for (let place = titlePlace; place >= 0; place -= 1) {
    const isTitleLine = place === titlePlace
    const line = (lines[place]?.tokens ?? []).filter(({ end }) => !isTitleLine || end <= title.start)
    if (line.every((token) => isBlankNoise(token) || (isTitleLine && token.kind === '彩种'))) continue
    if (line.filter(isNumberOrAmount).length !== size || !line.every((token) => isGroupPart(token, line))) break
    owned.push(...line)
  }
  return owned
}

function isGroupPart(token: SemanticEvidence, line: readonly SemanticEvidence[]): boolean {
  switch (token.kind) {
    case '号码':
      return true
    case '噪声':
      return /^[\s.,，、-]*$/.test(token.raw)
    case '金额':
      return /^\d{1,2}$/.test(token.raw) && line.some((other) => isListComma(other) && other.end === token.start)
    default:
      return isListComma(token)
  }
}

const isListComma = (token: SemanticEvidence): boolean => isPairMarker(token) && /^[,，-]$/.test(token.raw)

// A pool above its system

/** 复式三中三各组10: how many numbers the play combines; nothing where play or price is missing. */
function pricedSystemChooseCount(
  systemMark: SemanticEvidence,
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): number | undefined {
  const gameplay = tokenIndex(tokens).after(systemMark.end, '玩法')
  if (!gameplay || !ONLY_SPACE_OR_PUNCTUATION.test(sourceText.slice(systemMark.end, gameplay.start))) return undefined

  const marker = tokenIndex(tokens.filter(isCombinationPriceMarker)).after(gameplay.end)
  const price = marker && tokenIndex(tokens.filter(isPositiveAmount)).after(marker.end)
  const nextOrder = marker && tokenIndex(tokens).after(marker.end, '玩法', ...SELECTION_KINDS)
  if (!price || (nextOrder && nextOrder.end <= price.start)) return undefined
  return executablePlay(gameplay, 'system-combination')?.grouping.chooseCount
}

const isCombinationPriceMarker = (token: SemanticEvidence): boolean =>
  token.kind === '介词' &&
  hasKnowledge(token, 'pricing.per-generated-combination', 'ontology.pricing.per-generated-bet')

function tokensOnLineAbove(
  systemMark: SemanticEvidence,
  tokens: readonly SemanticEvidence[],
  sourceText: string,
): readonly SemanticEvidence[] {
  const lineBreaks = tokenIndex(tokens.filter(breaksLine))
  const lineEnd = lineBreaks.before(systemMark.start)
  if (!lineEnd || !ONLY_SPACE_OR_PUNCTUATION.test(sourceText.slice(lineEnd.end, systemMark.start))) return []

  const lineStart = lineBreaks.before(lineEnd.start)?.end ?? 0
  return tokens.filter(({ start, end }) => start >= lineStart && end <= lineEnd.start)
}

const HAS_LINE_BREAK = new RegExp(LINE_BREAK_CHARACTER_BUT_CR)

const breaksLine = ({ kind, raw }: SemanticEvidence): boolean => kind === '噪声' && HAS_LINE_BREAK.test(raw)

// What stands behind a play

interface PlayBlock {
  /** How many selections make one group. */
  readonly groupSize: number
  readonly tokens: readonly SemanticEvidence[]
}

/** What stands between each play of the family and the next play. */
function playBlocks(
  tokens: readonly SemanticEvidence[],
  family: 'linked-zodiac' | 'linked-tail',
): readonly PlayBlock[] {
  const sorted = byStart(tokens)
  const index = tokenIndex(sorted)
  const blocks: PlayBlock[] = []
  index.ofKind('玩法').forEach((gameplay, place, gameplays) => {
    const capability = executablePlay(gameplay, 'fixed-groups')
    const groupSize = capability?.grouping.chooseCount
    if (capability?.family !== family || groupSize === undefined) return

    const next = gameplays[place + 1]
    const behind = sorted.slice(index.placeOf(gameplay) + 1, next && index.placeOf(next))
    blocks.push({ groupSize, tokens: behind.filter(({ start }) => start >= gameplay.end) })
  })
  return blocks
}

function isTailGroup(line: readonly SemanticEvidence[], { groupSize }: PlayBlock): boolean {
  const tails = line.filter(isNumberOrAmount)
  return (
    tails.length === groupSize &&
    validateSemanticCoreSelectionGroup('tail', valuesOf(tails), 'not-applicable').length === 0 &&
    line.every(isListPart) &&
    line.some(isPairMarker)
  )
}

function stakesBehindGroups({ groupSize, tokens }: PlayBlock, sourceText: string): readonly SemanticEvidence[] {
  const stakes: SemanticEvidence[] = []
  let zodiacCount = 0
  let isRightBehindZodiac = false

  for (const [place, token] of tokens.entries()) {
    if (token.kind === '生肖') {
      zodiacCount += 1
      isRightBehindZodiac = true
      continue
    }
    const mayPrice = token.kind === '金额' || isBareStake(token, tokens, place, sourceText)
    const isStake = mayPrice && zodiacCount === groupSize && isRightBehindZodiac
    if (isStake) stakes.push(token)
    // An amount behind several groups is their common price.
    if (isStake || (token.kind === '金额' && zodiacCount % groupSize === 0)) zodiacCount = 0
    isRightBehindZodiac &&= isSeparator(token)
  }
  return stakes
}

const isSeparator = ({ kind, raw }: SemanticEvidence): boolean =>
  kind === '噪声' && /^[\s,，、.。:：;；/\\=-]*$/.test(raw)

/** 鼠牛 12各10: before a price marker the number is a selection. */
function isBareStake(
  token: SemanticEvidence,
  tokens: readonly SemanticEvidence[],
  place: number,
  sourceText: string,
): boolean {
  if (token.kind !== '号码' || !(decimalValue(token.raw) > 0) || hasNumberLabel(tokens, token)) return false
  if (isNumberOfNextOrder(sourceText, token)) return false
  const next = tokens[placeBeyond(({ kind }) => kind === '噪声', tokens, place + 1)]
  return next?.kind !== '介词' || !hasKnowledge(next, 'pricing.per-selection', 'ontology.pricing.per-selection')
}

/**
 * 鼠牛 05=10, 鼠牛 12.24各10: a number with a leading zero, or in a list that goes on, is no stake. 鼠牛20 12 24各5 and
 * 鼠牛 20 33各5 have one: it touches the signs, or stands no nearer to the list than to them.
 */
export function isNumberOfNextOrder(text: string, { start, end }: SourceRange): boolean {
  const number = text.slice(start, end)
  if (TWO_NUMBERS.test(number)) return true
  if (!/^\d\d?$/.test(number) || Number(number) > 49) return false
  if (/^0\d/.test(number) || isNextOrdinal(text, { start, end })) return true

  if (OPENING_REGION.test(text.slice(Math.max(0, start - 8), start))) return true

  const before = gapStrength(GAP_BEFORE.exec(text.slice(Math.max(0, start - 4), start))?.[0] ?? '')
  if (before === LINE_BREAK_GAP && /^ *[=＝] *\d/.test(text.slice(end, end + 4))) return true

  const { list, marker } = NUMBER_LIST.exec(text.slice(start, start + LONGEST_LIST))?.groups ?? {}
  if (list === undefined || BEHIND_PRICED_GROUP.test(text.slice(Math.max(0, start - 40), start))) return false
  const [behind = 0, ...later] = list.split(/\d+/).slice(1, -1).map(gapStrength)
  if (before === 0 && behind > 0) return false
  if (later.length > 0) return later.every((gap) => gap >= behind) && (behind < LINE_BREAK_GAP || before >= behind)
  if (before === behind && behind > 0 && behind < LINE_BREAK_GAP) return isUnlikelyStake(number)
  return before >= behind && (marker !== undefined || (before > 0 && behind === 0))
}

/** 14 in 羊 14 35各5 */
const isUnlikelyStake = (number: string): boolean => number.length > 1 && Number(number) % 5 > 0

const GAP_BEFORE = /[^\p{L}\d]*$/u

/** 1. 鼠牛 2. 虎兔: the 2 counts the groups. */
function isNextOrdinal(text: string, { start, end }: SourceRange): boolean {
  const { mark } = MARK_AND_ZODIAC.exec(text.slice(end, end + 4))?.groups ?? {}
  const { ordinal, mark: previousMark } =
    ORDINAL_AND_GROUP.exec(text.slice(Math.max(0, start - 40), start))?.groups ?? {}
  return mark !== undefined && mark === previousMark && Number(ordinal) + 1 === Number(text.slice(start, end))
}

const MARK_AND_ZODIAC = new RegExp(`^ *(?<mark>[.．、)）:：]?) *[${ZODIAC_TEXT}]`, 'u')

const ORDINAL_AND_GROUP = new RegExp(
  `(?<ordinal>\\d+) *(?<mark>[.．、)）:：]?) *[${ZODIAC_TEXT}][${ZODIAC_TEXT} ,，、;；。]*\\s?$`,
  'u',
)

/** 鼠牛 20 虎兔: the next bare number is a stake like the one before. */
const BEHIND_PRICED_GROUP = new RegExp(`[${ZODIAC_TEXT}] *\\d+[ ,，、]*[${ZODIAC_TEXT}][${ZODIAC_TEXT} ,，、]*$`, 'u')

/** 平特鼠，老澳21: the region opens the next order. */
const OPENING_REGION = /[,，;；。\n] *(?:香港|澳门|[新老]澳门?)[:： ]*$/u

/** 羊 46.47: nobody bets cents. */
const TWO_NUMBERS = /^\d+[.。](?:\d[1-9]|[0-4]\d)$/

const NUMBER_LIST =
  /^(?<list>\d\d?(?:[\s,，.、/;；。-]+\d\d?(?![\d元块]))+)(?<marker>\s*(?:号码?|特码?)?\s*[各每]|\s+\d+[元块])?/u

/** All numbers of a draw with their separators. */
const LONGEST_LIST = 200

const LINE_BREAK_GAP = 3

/** A line break parts more than a comma, a comma more than a blank. */
function gapStrength(gap: string): number {
  if (/[\r\n]/.test(gap)) return LINE_BREAK_GAP
  if (/[,，;；。]/.test(gap)) return 2
  return /\s/.test(gap) ? 1 : 0
}
