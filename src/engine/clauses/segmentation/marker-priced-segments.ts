/*
 * Cuts a segment with price markers into clauses, one for each marker or, for independent
 * attributes, one for each attribute. Planning comes first: markers are taken from left to right,
 * and the end of one item, behind its amount, unit and trailing marker, is where the search for
 * the next item's subjects starts. If an item has no subjects, the result is a single clause with
 * an issue. Otherwise the items become clauses with a price or a missing-amount issue, and plays
 * or selections behind the last item are read by separate rules, as Chinese-priced numbers or as
 * one remaining clause.
 */
import {
  hasKnowledge,
  idsOf,
  isSelectionToken,
  type SemanticEvidence,
  type Tokens,
} from '../../evidence/evidence-token'
import { semanticCoverageBlockingTokens } from '../../evidence/roles/coverage'
import { tokenIndex } from '../../evidence/token-index'
import { isBlankNoise, isPlayOrSelection } from '../../evidence/token-questions'
import { spanOf } from '../../evidence/token-ranges'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { mapped, sole } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import type { SourceRange } from '../../language/source-text'
import type { CanonicalConcept, CanonicalEvidenceTerm } from '../../terms/canonical-term'
import { lyingWithin } from '../clause-message'
import { namedTokens } from '../clause-scope'
import {
  hasNegativeAmountPrefix,
  isTailUnion,
  strictPostfixSelectionPerSelectionAmount,
} from '../facts/clause-primitives'
import {
  boundaryFromTokens,
  boundaryTokensBetween,
  canSplitIndependentAttributeSelections,
  clauseEvidence,
  followingUnit,
} from '../facts/clause-tokens'
import { resolveCapabilityPricingBasis } from '../facts/pricing-basis'
import { canonicalScopePricingBasis, TRAILING_ZODIAC_PER_NUMBER_SURFACES } from '../facts/selection-rules'
import { explicitGameplayTerminalPricing } from '../facts/terminal-pricing'
import {
  type ClausePart,
  isSystemCombination,
  type PartMembers,
  type PartPrice,
  type Segment,
  wholeSegment,
} from './segment-clauses'

/** 特码01各10 02各20: a clause for each marker, then what stands behind the last price. */
export function markerPricedClauses(segment: Segment): readonly ClausePart[] {
  const items = planItems(segment)
  // One marker with nothing in front of it turns the whole segment into a conflict, not just its
  // own clause. Without markers there are no items, this test is false and the result is empty.
  if (items.some(({ subjects }) => subjects.length === 0)) return [clauseOfLooseMarkers(segment, items)]

  const last = items.at(-1)
  return [
    ...items.flatMap((item, place) => clausesOfItem(item, segment, place === 0)),
    ...(last ? clausesBehind(last, segment) : []),
  ]
}

/** What one marker prices. */
interface PlannedItem extends SourceRange {
  readonly term: CanonicalEvidenceTerm
  /** Plays and selections in front of the marker. */
  readonly subjects: Tokens
  readonly amount: SemanticEvidence | undefined
  readonly unit: SemanticEvidence | undefined
}

/**
 * Narrowing a destructured amount does not narrow the item it came from, so callers build this
 * type with { ...item, amount } after their check.
 */
type PricedItem = PlannedItem & { readonly amount: SemanticEvidence }

/** A marker with the text that it may price: from the item before it up to the next marker. */
interface MarkerReach extends SourceRange, Pick<PlannedItem, 'term' | 'subjects'> {
  readonly segment: Segment
  readonly isLast: boolean
}

function planItems(segment: Segment): readonly PlannedItem[] {
  const items: PlannedItem[] = []
  for (const [place, term] of segment.terms.entries()) {
    const next = segment.terms[place + 1]
    // Items must be planned in order, because each starts where the one before ended; that keeps a
    // spent amount or trailing marker from being offered again. In 特码01各10 02各20 the first item
    // ends at offset 7, so the marker at offset 10 finds only 02 in front of it.
    const start = items.at(-1)?.end ?? segment.start
    const end = next?.sourceRange.start ?? segment.end
    const subjects = lyingWithin(segment.tokens, start, term.sourceRange.start).filter(isPlayOrSelection)
    items.push(planItem({ segment, term, subjects, start, end, isLast: !next }))
  }
  return items
}

function planItem(reach: MarkerReach): PlannedItem {
  const { segment, term, subjects, end } = reach
  const amount = amountOf(reach)
  const unit = amount && followingUnit(segment.tokens, amount, end)
  const price = unit ?? amount
  // The furthest end wins, since the amount may stand on either side of the marker: in 10 每组 the
  // marker closes the item, in 01各10元 the unit does. Absent parts count as 0 and cannot win,
  // because the marker itself is in the list.
  const ends = [term.sourceRange, amount, unit, price && trailingMarker(reach, price.end)].map((part) => part?.end ?? 0)
  return { term, subjects, amount, unit, start: startOf(reach), end: Math.max(...ends) }
}

function amountOf(reach: MarkerReach): SemanticEvidence | undefined {
  const { segment, term, subjects } = reach
  // The first reading that yields an amount wins. A refusal behind the marker, as for a package or
  // a mixture, does not end the search: the other two readings are still tried.
  return (
    amountBehindMarker(reach) ??
    stakeBeforeMarker(reach) ??
    strictPostfixSelectionPerSelectionAmount(segment.tokens, term, subjects)
  )
}

/** 01各10 */
function amountBehindMarker(reach: MarkerReach): SemanticEvidence | undefined {
  const { segment, term, subjects, end, isLast } = reach
  if (isPackage(reach) || isUnrelatedMixture(reach)) return undefined

  const behind = lyingWithin(segment.tokens, term.sourceRange.end, end)
  const amount = behind.find(({ kind }) => kind === '金额')
  if (!amount || lyingWithin(behind, term.sourceRange.end, amount.start).some(isPlayOrSelection)) return undefined

  // 红波各10 20: either number may be the price.
  const isDoubtful = isLast && sole(subjects)?.kind === '属性'
  // The doubt exists only behind the last marker, where the later number has no marker of its own.
  // 红波各10 20 gets no amount here, while in 红波各10 02各20 the colour is priced at 10.
  return isDoubtful && behind.some(({ kind, start }) => kind === '号码' && start >= amount.end) ? undefined : amount
}

/** 包红波每注10: bought as a whole. */
const isPackage = ({ segment, term, subjects }: MarkerReach): boolean =>
  subjects.some(({ kind }) => kind === '属性') &&
  term.canonicalValue !== 'per-selection' &&
  lyingWithin(segment.message.terms, segment.start, term.sourceRange.start).some(
    ({ concept }) => concept === 'gameplay.package',
  )

/** 红波01各10: nothing says whether the numbers are added to the colour or taken from it. */
function isUnrelatedMixture({ segment, term, subjects }: MarkerReach): boolean {
  const kinds = new Set(subjects.filter(isSelectionToken).map(({ kind }) => kind))
  if (!kinds.has('属性') || kinds.size === 1 || isTailUnion(subjects)) return false
  // The search runs from the first subject to the marker, so an operator in front of the first
  // subject does not count. 红波加01各10 has one between its parts and keeps its amount; 红波01各10 has
  // none and ends as missing-amount.
  return !lyingWithin(segment.message.terms, subjects[0]?.start ?? segment.start, term.sourceRange.start).some(
    ({ concept, canonicalValue }) =>
      concept === 'selection.parallel-operator' ||
      (concept === 'selection.attribute-operator' && canonicalValue === 'intersection'),
  )
}

/** 10 每组: the stake of the groups stands before its marker. */
function stakeBeforeMarker({ segment, term, start }: MarkerReach): SemanticEvidence | undefined {
  if (canonicalScopePricingBasis(term.canonicalValue) !== 'per-source-group') return undefined
  const before = lyingWithin(segment.tokens, start, term.sourceRange.start)
  // Nothing but blank noise may stand between the stake and the marker. The window begins where
  // the item before ended, so an amount already spent there is not taken twice.
  return before.find(
    (token) =>
      token.kind === '金额' &&
      hasKnowledge(token, 'ontology.amount.fixed-group-prefix-stake') &&
      lyingWithin(before, token.end, term.sourceRange.start).every(isBlankNoise),
  )
}

/** 鼠各10一个号 */
function trailingMarker(reach: MarkerReach, priceEnd: number): SemanticEvidence | undefined {
  const { segment, term, subjects, end } = reach
  const surfaces = mapped(namedTokens(segment.message.tokens, term.sourceTokenIds), ({ raw }) => raw)
  const isEach = surfaces.join('') === '各'
  // A lone 各 accepts the trailing words even across a comma: 01各10，一个号 is one item. Other markers
  // need a direct zodiac list and at most white space before the words, so 鼠每组10 一个号 is taken
  // whole, while 鼠每组10，一个号 and 01每组10 一个号 both end at 10.
  if (!isEach && !isDirectZodiacList(subjects)) return undefined

  return lyingWithin(segment.tokens, priceEnd, end).find(
    ({ kind, raw, start }) =>
      kind === '介词' &&
      TRAILING_ZODIAC_PER_NUMBER_SURFACES.has(raw) &&
      (isEach || segment.message.sourceText.slice(priceEnd, start).trim() === ''),
  )
}

/**
 * At least one zodiac is required separately, because the second condition alone would also hold
 * for an empty list or for a lone play of that family.
 */
const isDirectZodiacList = (subjects: Tokens): boolean =>
  subjects.some(({ kind }) => kind === '生肖') &&
  subjects.every(
    ({ kind, normalized }) =>
      kind === '生肖' || (kind === '玩法' && resolveSemanticGameplayCapability(normalized)?.family === 'direct-zodiac'),
  )

/** An item begins at its first play or selection, or at the command or grouping word before it. */
function startOf({ segment, term, subjects, start }: MarkerReach): number {
  const markerStart = term.sourceRange.start
  const contentStart = subjects[0]?.start ?? markerStart
  const command = lyingWithin(segment.tokens, start, contentStart).find(({ kind }) => kind === '命令')
  const opening = lyingWithin(segment.message.terms, start, markerStart).find(
    ({ concept, sourceRange: { end } }) =>
      concept === 'gameplay.package' || (GROUPING_CONCEPTS.has(concept) && end <= contentStart),
  )
  // Taking the smallest offset lets a word in front widen the item and never lets a later one cut
  // it short. In 买特码01各10元 买02各20 the second item begins at the second 买, not at 02.
  return Math.min(contentStart, command?.start ?? contentStart, opening?.sourceRange.start ?? contentStart)
}

const GROUPING_CONCEPTS: ReadonlySet<CanonicalConcept> = new Set([
  'grouping.system-combination',
  'grouping.banker-boundary',
  'grouping.drag-boundary',
])

/** 各10 01各20: a marker without anything to price makes all prices doubtful. */
function clauseOfLooseMarkers(segment: Segment, items: readonly PlannedItem[]): ClausePart {
  const { tokens, start, end } = segment
  // Lists the prices of all items, also of those that do have subjects: for 01各10 各20 the evidence
  // is 各 10 各 20.
  const prices = items.flatMap(({ term, amount }) => [...term.sourceTokenIds, ...(amount ? [amount.id] : [])])
  return {
    ...wholeSegment(segment),
    evidenceTokenIds: idsOf(clauseEvidence(tokens, start, end)),
    selectionTokenIds: idsOf(tokens.filter(isSelectionToken)),
    issue: { code: 'amount-scope-conflict', evidenceTokenIds: prices },
  }
}

function clausesOfItem(item: PlannedItem, segment: Segment, isFirst: boolean): readonly ClausePart[] {
  const { term, subjects, amount, start } = item
  const { sourceText, terms } = segment.message
  // Without an amount the attributes stay in one clause, so the missing price is reported once and
  // not for each of them. After a split they share amount and unit, and only the first clause of
  // the first item counts as first in the segment.
  return amount && canSplitIndependentAttributeSelections(sourceText, subjects, terms, start, term.sourceRange.start)
    ? subjects.map((attribute, place) =>
        clauseOfAttribute(attribute, { ...item, amount }, segment, isFirst && place === 0),
      )
    : [clauseOfItem(item, segment, isFirst)]
}

/** 红波，绿波各10: an order for each colour. */
function clauseOfAttribute(
  attribute: SemanticEvidence,
  { term, amount, unit, end }: PricedItem,
  segment: Segment,
  isFirst: boolean,
): ClausePart {
  const { boundaryEvidence, boundaryStrength } = segment
  // Evidence is listed by hand because the ranges overlap: in 红波，绿波各10 the clause of 红波 runs to
  // the end of the price and so spans 绿波 too. Collecting tokens by range would give it the colour
  // of its sibling.
  const price = [attribute.id, ...term.sourceTokenIds, amount.id, ...(unit ? [unit.id] : [])]
  return {
    sourceRange: { start: attribute.start, end },
    evidenceTokenIds: [...price, ...idsOf(surroundings(segment))],
    gameplayTokenIds: [],
    selectionTokenIds: [attribute.id],
    boundaryEvidence: isFirst
      ? boundaryFromTokens(boundaryEvidence.kind, [])
      : boundaryFromTokens('shared-child-boundary', [attribute]),
    boundaryStrength: isFirst ? boundaryStrength : 'medium',
    contextBindingSource: 'none',
    price: { term, basis: canonicalScopePricingBasis(term.canonicalValue) ?? 'per-selection', amount, unit },
  }
}

/** Regions and heading hold for every clause of the segment, a region that is named again and again once. */
const surroundings = oncePer(({ tokens, heading }: Segment): Tokens => {
  const regions = tokenIndex(tokens).ofKind('彩种')
  // A Map keeps the last value set for a key, so filling it in reverse leaves the first mention of
  // each region. Of 香港, 老澳, 香港 the first two tokens remain.
  const named = new Map(regions.toReversed().map((region) => [region.normalized, region]))
  return [...regions.filter((region) => named.get(region.normalized) === region), ...(heading ? [heading] : [])]
})

function clauseOfItem(item: PlannedItem, segment: Segment, isFirst: boolean): ClausePart {
  const { term, subjects, amount, start, end } = item
  const { message, tokens, heading, gameplays, boundaryEvidence, boundaryStrength } = segment
  // Plays in front of the marker go before the heading, which fills in only when the item names
  // none. The same list decides the binding: explicit-local with a play of its own,
  // inherited-parent if the segment has one sole gameplay, otherwise none.
  const own = subjects.filter(({ kind }) => kind === '玩法')
  const members: PartMembers = {
    sourceRange: { start, end },
    evidenceTokenIds: idsOf([...clauseEvidence(tokens, start, end), ...surroundings(segment)]),
    gameplayTokenIds: idsOf(own.length === 0 && heading ? [heading] : own),
    selectionTokenIds: idsOf(subjects.filter(isSelectionToken)),
    boundaryEvidence: isFirst
      ? boundaryEvidence
      : boundaryFromTokens('independent-local-pricing', namedTokens(message.tokens, term.sourceTokenIds)),
    boundaryStrength: isFirst ? boundaryStrength : 'medium',
    contextBindingSource: own.length > 0 ? 'explicit-local' : sole(gameplays) ? 'inherited-parent' : 'none',
  }
  if (amount) return { price: priceOfItem({ ...item, amount }, segment), ...members }
  return {
    issue: { code: 'missing-amount', evidenceTokenIds: [...idsOf(subjects), ...term.sourceTokenIds] },
    ...members,
  }
}

function priceOfItem(item: PricedItem, segment: Segment): PartPrice {
  const { term, subjects, amount, unit, start } = item
  const surrounding = sole(segment.gameplays)
  // This play only helps to choose the basis and is not added to the clause. One from the
  // surrounding segment must begin before the item, so a play that first appears behind it has no
  // say in its price.
  const gameplay =
    subjects.find(({ kind }) => kind === '玩法') ?? (surrounding && surrounding.start < start ? surrounding : undefined)
  const written = canonicalScopePricingBasis(term.canonicalValue)
  const isSystem = isSystemCombination(segment.message, item)
  const basis = resolveCapabilityPricingBasis(gameplay, subjects.filter(isSelectionToken), written, isSystem)
  // What the play resolves to goes first, then the basis of the marker itself; per-selection is
  // the last resort.
  return { term, basis: basis ?? written ?? 'per-selection', amount, unit }
}

/** What stands behind the last marker and its price. */
function clausesBehind(last: PlannedItem, segment: Segment): readonly ClausePart[] {
  const { tokens } = segment
  const content = tokens.filter((token) => token.start >= last.end && isPlayOrSelection(token))
  const [first] = content
  if (!first) return []
  // Keeps amounts, units and noise from the first play or selection on, but takes totals out
  // before either reading sees them. The run of Chinese amounts is tried first; only when it
  // answers undefined does everything become one clause.
  const rest = tokens.slice(tokens.indexOf(first)).filter(({ kind }) => kind !== '合计')
  return chinesePricedNumbers(rest, last.end, segment) ?? [clauseOfRest(rest, content, segment)]
}

/** …01二十 02三十 03: numbers with Chinese amounts, up to the first that has none; nothing where there is no such run. */
function chinesePricedNumbers(rest: Tokens, priceEnd: number, segment: Segment): readonly ClausePart[] | undefined {
  const selections = rest.filter(isSelectionToken)
  // One number alone, as in 02-5元, or a rest with a play or a further marker is left to
  // clauseOfRest.
  if (selections.length < 2 || rest.some(({ kind }) => kind === '玩法' || kind === '介词')) return undefined

  const clauses: ClausePart[] = []
  let end = priceEnd
  for (const [place, selection] of selections.entries()) {
    const pair = lyingWithin(rest, selection.start, selections[place + 1]?.start ?? segment.end)
    const amount = chineseAmountOf(selection, pair)
    // The place decides what a missing amount means. In 02 03三十 the very first number lacks one,
    // so the run is refused and both numbers share 30 in one clause. In 02二十 03三十 04 the two
    // priced clauses stand and 04 follows without a price.
    if (!amount)
      return place === 0 ? undefined : [...clauses, unpricedEnd(rest.slice(rest.indexOf(selection)), segment)]

    // Reaches to the last token that is not blank, so 02二十元， keeps its comma. The boundary of the
    // next number is then looked for from this end on.
    const pairEnd = pair.findLast((token) => !isBlankNoise(token))?.end ?? 0
    const range = { start: selection.start, end: Math.max(amount.end, pairEnd) }
    const boundary = boundaryTokensBetween(segment.tokens, end, selection.start)
    const unit = followingUnit(pair, amount, range.end)
    clauses.push({
      ...plainClause([selection], range, segment, boundary),
      price: { basis: 'per-selection', amount, unit },
    })
    end = range.end
  }
  return clauses
}

/** 01二十: the only amount of the number, with nothing around it that could change it. */
function chineseAmountOf(selection: SemanticEvidence, pair: Tokens): SemanticEvidence | undefined {
  const others = pair.filter((token) => token !== selection)
  const amount = sole(others.filter(({ kind }) => kind === '金额'))
  // One foreign token is enough to refuse the pair: besides the amount only units, regions and
  // noise may stand there, and none of them may block coverage.
  const isPair =
    selection.kind === '号码' &&
    amount !== undefined &&
    hasKnowledge(amount, 'ontology.amount.local-chinese-terminal') &&
    amount.start >= selection.end &&
    others.every((token) => token === amount || ['单位', '彩种', '噪声'].includes(token.kind)) &&
    semanticCoverageBlockingTokens(others).length === 0 &&
    !hasNegativeAmountPrefix(pair, amount)
  return isPair ? amount : undefined
}

/**
 * Takes everything from the first number without an amount, even if a later one has its own: 02二十
 * 03 04三十 leaves 03 and 04 together in one unpriced clause.
 */
function unpricedEnd(rest: Tokens, segment: Segment): ClausePart {
  return {
    ...plainClause(rest.filter(isSelectionToken), spanOf(rest), segment),
    issue: { code: 'missing-amount', evidenceTokenIds: idsOf(rest) },
  }
}

/** …三中三04 05 06 50: one more order, which may tell its price by its play. */
function clauseOfRest(rest: Tokens, content: Tokens, segment: Segment): ClausePart {
  // The price has to be known before the selections are picked, because its amount may also pass
  // as a selection. If 50 is the price in 三中三04 05 06 50, the filter keeps it from being ordered
  // as a number.
  const price = explicitGameplayTerminalPricing(rest)
  const selections = rest.filter((token) => isSelectionToken(token) && token !== price?.amount)
  const members = plainClause(selections, spanOf(rest), segment)
  // The spread comes first so that the plays found in the rest replace the empty list from
  // plainClause. Regions are added from the whole segment, since the range of the rest may not
  // contain them.
  return {
    ...members,
    evidenceTokenIds: [...members.evidenceTokenIds, ...idsOf(tokenIndex(segment.tokens).ofKind('彩种'))],
    gameplayTokenIds: idsOf(rest.filter(({ kind }) => kind === '玩法')),
    ...(price ? { price } : { issue: { code: 'missing-amount', evidenceTokenIds: idsOf(content) } }),
  }
}

/** A clause behind the last price takes neither play nor price from what stands before it. */
const plainClause = (
  selections: Tokens,
  range: SourceRange,
  { tokens }: Segment,
  boundary: Tokens = [],
): PartMembers => ({
  sourceRange: range,
  evidenceTokenIds: idsOf(clauseEvidence(tokens, range.start, range.end)),
  gameplayTokenIds: [],
  selectionTokenIds: idsOf(selections),
  boundaryEvidence: boundaryFromTokens('independent-local-pricing', boundary),
  boundaryStrength: 'medium',
  contextBindingSource: 'none',
})
