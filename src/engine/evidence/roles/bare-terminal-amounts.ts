import type { GameplayCapability } from '../../gameplay/capability-rules'
import { decimalValue } from '../../gameplay/exact-amounts'
import { executableCapability, validateSemanticCapabilitySelectionCount } from '../../gameplay/gameplay-capabilities'
import type { GroupingKind } from '../../gameplay/pricing-contracts'
import { countsOf, enter } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import type { SourceRange } from '../../language/source-text'
import {
  isSelectionToken,
  SELECTION_KINDS,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
} from '../evidence-token'
import { byStart, tokenIndex } from '../token-index'
import { hasNumberLabel, isTerminalBarePositive } from '../token-questions'
import { tokensWithin } from '../token-ranges'
import { GROUP_PAIRS } from './bracket-groups'
import {
  meaningful,
  semanticCoverageBlockingTokens,
  sourceSeparatorClosesBeforeGameplay,
  terminalPricingBasis,
} from './coverage'
import { takesSelection, terminalGroupingKind } from './coverage-diagnostics'
import {
  resolveSemanticFixedNumberGroupTopologyRelations,
  type SemanticCapabilityTerminalAmountRelation,
} from './fixed-group-topology'
import { mayBeDrawNumber } from './not-in-amounts'
import { isGroupOf } from './selection-checks'

/** 特码 01,02,03 100: the last bare number of a stretch is the price, where the play leaves no other reading. */
export function resolveSemanticCapabilityBareTerminalAmountRelations(
  sourceText: string,
  evidence: Tokens,
): readonly SemanticCapabilityTerminalAmountRelation[] {
  if (!tokenIndex(evidence).has('玩法')) return []

  const tokens = byStart(evidence)
  const relations = [...relationsOfLayout(tokens, sourceText)]
  const byPlay: RelationsByPlay = new Map()
  for (const relation of relations) enter(byPlay, relation.gameplay, relation)

  for (const gameplay of tokenIndex(tokens).ofKind('玩法')) {
    const stretch = orderStretch(gameplay, byPlay, tokens, sourceText)
    if (!stretch || stretch.tokens.some(({ kind }) => kind === '撤销' || kind === '否定')) continue

    const [known] = byPlay.get(gameplay) ?? []
    const prices = stretch.tokens.filter(
      (token) => isTerminalBarePositive(token) && endsOrder(token, stretch) && !hasNumberLabel(stretch.tokens, token),
    )
    const found = prices.flatMap((price, place) => priceRelation(price, prices[place - 1], stretch) ?? [])
    for (const relation of found) {
      if (relation.amount === known?.amount) continue
      relations.push(relation)
      enter(byPlay, gameplay, relation)
    }
  }
  return withoutRivals(relations, 'amount')
}

type RelationsByPlay = Map<SemanticEvidence, SemanticCapabilityTerminalAmountRelation[]>

/** Layouts that can be read in one way only, with numbers that can be drawn. */
function relationsOfLayout(tokens: Tokens, sourceText: string): readonly SemanticCapabilityTerminalAmountRelation[] {
  const index = tokenIndex(tokens)
  const takesNumbers = (
    { selections }: SemanticCapabilityTerminalAmountRelation,
    uniqueness: 'required' | 'not-applicable',
  ): boolean =>
    isGroupOf(
      'number',
      selections.map(({ raw }) => raw),
      uniqueness,
    )
  const isPossible = (relation: SemanticCapabilityTerminalAmountRelation): boolean =>
    takesNumbers(relation, 'not-applicable') &&
    !(executableCapability(relation.gameplay.normalized)?.family === 'not-in' && mayBeDrawNumber(relation.amount))
  const relations = resolveSemanticFixedNumberGroupTopologyRelations(sourceText, tokens)
  const isStake = ({ amount }: SemanticCapabilityTerminalAmountRelation): boolean => {
    const last = index.before(amount.start, '号码')
    return last !== undefined && STAKE.test(amount.raw) && isBlankGap(sourceText.slice(last.end, amount.start))
  }
  // 二中二12.44 30: what a mark joins to a number is no price where a blank sets one apart.
  const isJoined = (relation: SemanticCapabilityTerminalAmountRelation): boolean =>
    !isStake(relation) && relations.some((rival) => rival.gameplay === relation.gameplay && isStake(rival))
  // 二中二 12.12 10: a number written twice by mistake does not make 12 the price of 12 and 10. In 二中二 13,10 10 no
  // mistake is needed.
  const possible = relations.filter(
    (relation) =>
      isPossible(relation) && !isJoined(relation) && (takesNumbers(relation, 'required') || isStake(relation)),
  )
  return withoutRivals(possible, 'gameplay').filter((relation) => takesNumbers(relation, 'required'))
}

const STAKE = /^(?:[1-9]\d*[05]|5)$/

/** The relations that share the token with no other. */
function withoutRivals(
  relations: readonly SemanticCapabilityTerminalAmountRelation[],
  member: 'gameplay' | 'amount',
): readonly SemanticCapabilityTerminalAmountRelation[] {
  if (relations.length < 2) return relations

  const counts = countsOf(relations.map((relation) => relation[member]))
  return relations.filter((relation) => counts.get(relation[member]) === 1)
}

// What may belong to a play

/** From the last price before a play, or the play before it, to the next play. */
interface OrderStretch extends SourceRange {
  readonly sourceText: string
  readonly gameplay: SemanticEvidence
  readonly capability: GameplayCapability
  readonly isLast: boolean
  readonly tokens: Tokens
}

/** Nothing where no price is to be found: the play has no default, or the stretch no bare number. */
function orderStretch(
  gameplay: SemanticEvidence,
  relations: RelationsByPlay,
  ordered: Tokens,
  sourceText: string,
): OrderStretch | undefined {
  const capability = executableCapability(gameplay.normalized)
  if (!capability) return undefined

  const gameplays = tokenIndex(ordered).ofKind('玩法')
  const place = tokenIndex(gameplays).placeOf(gameplay)
  const previous = gameplays[place - 1]
  const next = gameplays[place + 1]
  const startOfUnpriced = previous && opensOwnLine(gameplay, ordered) ? gameplay.start : previous?.end
  const start = priceEndBefore(gameplay, previous, relations, ordered) ?? startOfUnpriced ?? 0
  const end = next?.start ?? sourceText.length
  const tokens = tokensWithin(ordered, { start, end })
  return tokens.some(isTerminalBarePositive)
    ? { start, end, sourceText, gameplay, capability, isLast: next === undefined, tokens }
    : undefined
}

/** 三中三01.02, and below it 二中二03.04 100: what another play left without a price is no part of the new line. */
function opensOwnLine(gameplay: SemanticEvidence, ordered: Tokens): boolean {
  const line = tokenIndex(ordered).onLine(gameplay.line)
  return line.find(({ kind }) => kind !== '噪声') === gameplay && line.filter(isSelectionToken).length > 1
}

/** The tokens but punctuation. */
const wordsOf = oncePer(({ tokens }: OrderStretch) => {
  const words = meaningful(tokens)
  return { words, lastButRegions: words.findLast(({ kind }) => kind !== '彩种') }
})

/** The tokens that tell another grouping than the play has by default; none does without knowledge or a role. */
const groupingWordsOf = oncePer(({ tokens, capability }: OrderStretch) =>
  tokens.filter(
    (token) =>
      (token.knowledgeIds ?? token.roleHypothesis) &&
      terminalGroupingKind([token], capability) !== capability.grouping.defaultKind,
  ),
)

/** Where the last price before the play ends, written or proved. */
function priceEndBefore(
  gameplay: SemanticEvidence,
  previous: SemanticEvidence | undefined,
  relations: RelationsByPlay,
  ordered: Tokens,
): number | undefined {
  const index = tokenIndex(ordered)
  const amount = index.before(gameplay.start, '金额')
  const proved = (previous && relations.get(previous)) ?? []
  const ends = [
    amount && amount.start >= (previous?.start ?? 0) ? amount.end : undefined,
    proved.findLast(({ amount: { end } }) => end <= gameplay.start)?.amount.end,
  ].filter((end) => end !== undefined)
  return ends.length > 0 ? Math.max(...ends) : undefined
}

// Which numbers end an order

function endsOrder(price: SemanticEvidence, stretch: OrderStretch): boolean {
  const { sourceText, isLast } = stretch
  const selection = isLast ? undefined : tokenIndex(stretch.tokens).after(price.end, ...SELECTION_KINDS)
  if (selection && !PARTED.test(sourceText.slice(price.end, selection.start))) return false
  // 特码01 02 10 03 平特鼠50: 03 goes on with the list.
  if (selection && mayJoinSelections(price, stretch.capability) && !closesLine(price, sourceText)) return false
  if (isWrapped(price, stretch) || closesGroup(price, stretch)) return true

  const behind = sourceText.slice(price.end, selection?.start ?? endBehind(price, stretch))
  const separator = CLOSING_STRETCH.exec(behind)?.[0] ?? ''
  return sourceSeparatorClosesBeforeGameplay(sourceText, price.end, price.end + separator.length, !isLast)
}

const PARTED = /^[\s,，、。;；!！?？:：#]+$/
/** 二中二01.02 100，红波各10: a round sum and no number, right behind all that the play takes. */
function closesGroup(price: SemanticEvidence, stretch: OrderStretch): boolean {
  const { capability, sourceText } = stretch
  const size = capability.grouping.fixedGroupSize
  const value = decimalValue(price.normalized)
  if (!size || value < 50 || value % 10 > 0) return false

  const titled = selectionsBehindPlay(stretch)
  const last = titled[size - 1]
  return (
    last !== undefined &&
    isBlankGap(sourceText.slice(last.end, price.start)) &&
    /^[\s,，、;；]/.test(sourceText.charAt(price.end))
  )
}

const selectionsBehindPlay = oncePer(({ tokens, gameplay }: OrderStretch) =>
  tokens.filter((token) => isSelectionToken(token) && token.start >= gameplay.end),
)

/** Up to the end of the line or sentence. A digit goes with it, for it tells already that the order goes on. */
const CLOSING_STRETCH = /^[^\r\n。;；!！?？\d]*\d?/

/** A total, an unknown word or regions may stand behind the price, and nothing else. */
function endBehind(price: SemanticEvidence, stretch: OrderStretch): number {
  const { end } = stretch
  const { words, lastButRegions } = wordsOf(stretch)
  const first = tokenIndex(words).after(price.end)
  if (!first) return end
  const isOnlyRegions = lastButRegions === undefined || lastButRegions.start < price.end
  const isUnknown = first.kind === '噪声' && semanticCoverageBlockingTokens([first]).length > 0
  const isOnlyWord = first === words.at(-1) && (first.kind === '合计' || isUnknown)
  if (!isOnlyRegions && !isOnlyWord) return end
  // 100（香港）: the bracket goes with the region.
  const isBracketed = first.kind === '彩种' && /[（(【[]/.test(stretch.sourceText.charAt(first.start - 1))
  return isBracketed ? first.start - 1 : first.start
}

function isWrapped(price: SemanticEvidence, { tokens, sourceText }: OrderStretch): boolean {
  if (!/[（(【）)】]/.test(sourceText.charAt(price.start - 1) + sourceText.charAt(price.end))) return false

  const index = tokenIndex(tokens)
  const closings = index.startingAt(price.end).filter(({ kind }) => kind === '噪声')
  return index
    .endingAt(price.start)
    .some((opening) => opening.kind === '噪声' && closings.some(({ raw }) => GROUP_PAIRS.get(opening.raw) === raw))
}

// What the price is for

/** The relation of a price to the selections before it; nothing where it may be one of them. */
function priceRelation(
  price: SemanticEvidence,
  rival: SemanticEvidence | undefined,
  stretch: OrderStretch,
): SemanticCapabilityTerminalAmountRelation | undefined {
  const { gameplay, capability, isLast, tokens, sourceText } = stretch
  const start = localStart(price, rival, stretch)
  if (rival && rival.start >= start) return undefined
  if (capability.family === 'not-in' && mayBeDrawNumber(price)) return undefined

  const local = tokensWithin(tokens, { start, end: price.end })
  if (!isGoverned(price, local, start, stretch) || local.some((token) => token !== price && tellsAmount(token))) {
    return undefined
  }
  if (/[-—]$/.test(sourceText.slice(start, price.start).trimEnd())) return undefined

  const selections = local.filter((token) => isSelectionToken(token) && token !== price)
  const groupingWords = groupingWordsOf(stretch).filter(({ end }) => end <= price.end)
  const groupingKind = terminalGroupingKind(groupingWords, capability)
  const basis = terminalPricingBasis(capability, groupingKind)
  if (!groupingKind || !takesSelections(capability, selections, groupingKind)) return undefined
  if (!basis || !capability.pricing.allowedBases.includes(basis)) return undefined
  const gaps = selections.map(({ end }, place) => sourceText.slice(end, (selections[place + 1] ?? price).start))
  if (mayJoinSelections(price, capability)) {
    // 特码01,02 03三中三10: before another play the last number may belong to that one.
    const isParted = isLast || closesLine(price, sourceText)
    if (groupingKind === 'fixed-groups' || !isParted || !isSetApart(gaps)) return undefined
  }
  const groupSize = (groupingKind === 'fixed-groups' && capability.grouping.fixedGroupSize) || 1
  if (selections.some((selection, place) => place % groupSize === 0 && mayPriceList(selection, place, gaps))) {
    return undefined
  }
  return { gameplay, amount: price, selections }
}

/** Behind the last line or sentence that ends between the play and the price, else where the stretch starts. */
function localStart(price: SemanticEvidence, rival: SemanticEvidence | undefined, stretch: OrderStretch): number {
  const { start, gameplay, sourceText } = stretch
  const pricedEnd = goesOnInTails(price, stretch)
    ? tokenIndex(stretch.tokens).before(price.start, '金额')?.end
    : undefined
  const from = Math.max(gameplay.start, rival?.end ?? 0, pricedEnd ?? 0)
  const between = sourceText.slice(from, price.start)
  const mark = Math.max(...['\n', '。', '；', ';'].map((end) => between.lastIndexOf(end)))
  return mark < 0 ? (pricedEnd ?? start) : from + mark + 1
}

/** 平尾3尾100，5尾200: each tail has its own price. */
const goesOnInTails = (price: SemanticEvidence, { capability, tokens }: OrderStretch): boolean =>
  capability.family === 'ping-tail' &&
  tokenIndex(tokens)
    .endingAt(price.start)
    .some(({ raw }) => raw.endsWith('尾'))

/** The play stands in the local text, or before it with no price between them. */
function isGoverned(price: SemanticEvidence, local: Tokens, start: number, stretch: OrderStretch): boolean {
  const { gameplay, tokens } = stretch
  const gameplays = local.filter(({ kind }) => kind === '玩法')
  if (gameplays.length > 0) return gameplays[0] === gameplay
  const amount = tokenIndex(tokens).after(gameplay.end, '金额')
  return gameplay.end <= start && (!amount || amount.end > start || goesOnInTails(price, stretch))
}

const AMOUNT_KINDS: ReadonlySet<SemanticEvidenceKind> = new Set(['合计', '期数', '金额'])

/** 200 or 4组, but not 166期. */
const tellsAmount = (token: SemanticEvidence): boolean =>
  (AMOUNT_KINDS.has(token.kind) && !token.raw.endsWith('期')) ||
  (token.kind === '噪声' && isTerminalBarePositive(token))

function takesSelections(capability: GameplayCapability, selections: Tokens, groupingKind: GroupingKind): boolean {
  return (
    selections.length > 0 &&
    selections.every((token) => takesSelection(capability, token)) &&
    validateSemanticCapabilitySelectionCount(capability, selections.length, groupingKind).ok
  )
}

/** A small price looks like one more number of the list, and behind 三中三01 02 03 so does 50. */
function mayJoinSelections({ normalized }: SemanticEvidence, { selection, family }: GameplayCapability): boolean {
  const value = decimalValue(normalized)
  const limit = family === 'number-combination' ? 50 : 49
  return Number.isInteger(value) && value <= limit && selection.acceptedKinds.includes('number')
}

const closesLine = ({ end }: SemanticEvidence, sourceText: string): boolean =>
  /^[^\S\r\n]*(?:[\r\n。；;]|$)/.test(sourceText.slice(end))

/** 01,02,03 10: marks part the selections, and only a blank the price. The last gap is the one before the price. */
const isSetApart = (gaps: readonly string[]): boolean => isBlankGap(gaps.at(-1)) && gaps.some(holdsMark)

/** 01,02 10 03,04 20: blanks part the 10 from the lists around it, so it may be the price of the first. */
function mayPriceList({ raw }: SemanticEvidence, place: number, gaps: readonly string[]): boolean {
  if (!/^[1-9]\d*$/.test(raw) || !isBlankGap(gaps[place - 1]) || !isBlankGap(gaps[place])) return false
  const isBehindList = place === 1 || holdsMark(gaps[place - 2])
  const isBeforeList = place === gaps.length - 2 || holdsMark(gaps[place + 1])
  return isBehindList && isBeforeList && gaps.slice(0, -1).some(holdsMark)
}

const isBlankGap = (gap = ''): boolean => /^\s+$/.test(gap)

const holdsMark = (gap = ''): boolean => /[.,，、+\-—]/.test(gap)
