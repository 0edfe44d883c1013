/*
 * Turns one built line into the clauses, prices and issues that it has within the whole message.
 * The line was read as a small message counting from 0; its model, given a makeshift clause if it
 * has none, is first shifted to the start of the line and renumbered behind the lines before it.
 * Only then are units, regions, the inherited play and the range worked out, because they compare
 * the clauses with tokens that carry message offsets. A line that did not close locally loses its
 * grouping and leaves with at least one issue.
 */
import { idsOf, type SemanticEvidence } from '../../../evidence/evidence-token'
import { tokenIndex } from '../../../evidence/token-index'
import { isNoise, isOrderPart, isPending } from '../../../evidence/token-questions'
import {
  executableCapability,
  resolveSemanticGameplayCapability,
  validateSemanticCapabilitySelectionCount,
} from '../../../gameplay/gameplay-capabilities'
import { oncePer } from '../../../language/once-per'
import { ONLY_INLINE_SPACE, type SourceRange } from '../../../language/source-text'
import { type ClauseMessage, lyingWithin } from '../../clause-message'
import {
  createBlockingIssue,
  createClause,
  createClauseScope,
  isPriceOf,
  namedTokens,
  type ScopePricingBinding,
  type SemanticClause,
  type SemanticClauseScope,
  type SemanticScopeIssue,
} from '../../clause-scope'
import { sole } from '../../facts/clause-primitives'
import { boundaryFromTokens, followingUnit, sourceRange } from '../../facts/clause-tokens'
import { gameplayTokens, selectionTokens } from '../../facts/message-facts'
import { adoptNestedModel } from '../../nested-models'
import {
  acceptsSelection,
  type BusinessLine,
  gameplaysOf,
  positiveAmountsOf,
  selectionsOf,
} from '../line-local/business-lines'
import { LIST_MARKS } from '../splits/local-controls'
import { boundariesBetween, type IndependentLineBlockLayout } from './priced-line-cuts'
import type { BuiltLine } from './priced-line-models'

export const PRICED_LINES_PARENT_ID = 'semantic-independent-line-parent-1'

/** Where a line stands in the model of its message. */
interface LinePlace {
  readonly layout: IndependentLineBlockLayout
  readonly previous: BuiltLine | undefined
  /** From 1. */
  readonly number: number
  /** What the lines before it have given. */
  readonly clauseCount: number
  /**
   * Both counts must be the running totals of the earlier lines, or ids would repeat within the
   * message.
   */
  readonly bindingCount: number
}

/** The clauses of a line as its message has them, their prices, and what is open in them. */
export function clausesOfLine(built: BuiltLine, place: LinePlace): SemanticClauseScope {
  const { line, locallyClosed, invalidDefaultNumberSibling } = built
  const { layout, previous, number, clauseCount, bindingCount } = place
  // The first line has no previous one and so gets no strong boundary; a later line takes the cuts
  // in front of it as evidence.
  const nested = adoptNestedModel(withAnyClause(built), {
    offset: line.range.start,
    parentScopeId: PRICED_LINES_PARENT_ID,
    clauseId: (_, index) => `semantic-independent-line-clause-${clauseCount + index + 1}`,
    bindingId: (_, index) => `semantic-independent-line-pricing-${bindingCount + index + 1}`,
    groupingId: (nestedId) => `semantic-independent-line-${number}-${nestedId}`,
    strongBoundary:
      previous && boundaryFromTokens('independent-strong-boundary', boundariesBetween(layout, previous.line, line)),
  })
  // No price at all, rather than one for a number that does not exist.
  const bindings = invalidDefaultNumberSibling ? [] : nested.pricingBindings
  // Keyed by the renumbered binding ids. When the prices are dropped the map is empty too, so
  // evidenceOfClause finds no unit to add for them.
  const units = new Map(bindings.map((binding) => [binding.bindingId, unitOf(binding, line, layout.message)]))
  const scene = { layout, built, nested, units, region: regionBehindLastPrice(nested, line, layout.message) }
  return createClauseScope({
    ...nested,
    clauses: nested.clauses.map((clause) => clauseInMessage(clause, scene)),
    pricingBindings: bindings.map((binding) => {
      const unit = units.get(binding.bindingId)
      // For 20 元 the binding gets 元 although a blank parts them, while the range of the clause may
      // still end at 20.
      return unit ? { ...binding, unitSourceTokenId: unit.id } : binding
    }),
    parentGrouping: locallyClosed ? nested.parentGrouping : undefined,
    issues: locallyClosed ? nested.issues : openQuestions(nested, line),
  })
}

/** The model; where it has no clause, with one that holds the whole line. */
function withAnyClause({ local, model }: BuiltLine): SemanticClauseScope {
  if (model.clauses.length > 0) return model

  // Offsets here are those of the line read alone, from 0 to its full length, and the ids are
  // makeshift: adoption replaces both afterwards.
  const clause = createClause({
    clauseId: 'semantic-independent-incomplete-clause-1',
    parentScopeId: 'semantic-independent-incomplete-parent-1',
    sourceRange: sourceRange(local.tokens, 0, local.sourceText.length),
    evidenceTokenIds: idsOf(local.tokens),
    gameplayTokenIds: idsOf(gameplayTokens(local)),
    selectionTokenIds: idsOf(selectionTokens(local)),
    pricingBindingIds: [],
    boundaryEvidence: boundaryFromTokens('parent-start', local.tokens.slice(0, 1)),
    boundaryStrength: 'weak',
    contextBindingSource: 'explicit-local',
    relationsLinked: false,
  })
  return createClauseScope({ ...model, clauses: [clause] })
}

/** Why the line did not close. */
function openQuestions(
  { childScopeIds, issues }: SemanticClauseScope,
  line: BusinessLine,
): readonly SemanticScopeIssue[] {
  // Issues that are no core facts do not explain an open line. If nothing else is left, a new
  // issue is made below, so an open line never goes out without one.
  const blocking = issues.filter(({ coreRelationFact }) => coreRelationFact)
  if (blocking.length > 0) {
    return blocking.map((issue) => {
      const { clauseIds } = issue
      // An issue that names no clause is about all of them. One that does name clauses keeps just
      // those found in this model, which may leave none.
      return {
        ...issue,
        clauseIds: clauseIds.length > 0 ? clauseIds.filter((id) => childScopeIds.includes(id)) : childScopeIds,
      }
    })
  }
  const business = line.tokens.filter(isOrderPart)
  // A bare 02 lacks its amount. In 特码02各20 the amount is there, so the trouble must lie in how the
  // line was read.
  const code = positiveAmountsOf(line).length > 0 ? 'unknown-business-surface' : 'missing-amount'
  return [createBlockingIssue(code, idsOf(business), childScopeIds)]
}

// Prices

/** The unit that the price names, or the next one behind its amount: 10 元. */
function unitOf(
  { unitSourceTokenId, amountSourceTokenId }: ScopePricingBinding,
  { tokens }: BusinessLine,
  { sourceText }: ClauseMessage,
): SemanticEvidence | undefined {
  const index = tokenIndex(tokens)
  if (unitSourceTokenId !== undefined) return index.withId(unitSourceTokenId)

  const amount = index.withId(amountSourceTokenId)
  const unit = amount && index.after(amount.end, '单位')
  // The next unit may belong to a later price: in 10 02各20元 the first unit behind 10 is 元, but
  // 02各20 stands between, so 10 stays without one.
  return unit && sourceText.slice(amount.end, unit.start).trim() === '' ? unit : undefined
}

/** 01各10 02各20老澳: the region behind the last price holds for the whole line. */
function regionBehindLastPrice(
  { pricingBindings }: SemanticClauseScope,
  line: BusinessLine,
  message: ClauseMessage,
): SemanticEvidence | undefined {
  const amounts = namedTokens(
    line.tokens,
    pricingBindings.map(({ amountSourceTokenId }) => amountSourceTokenId),
  )
  // Sorted by position, so that the last price is the last one written, whatever order the
  // bindings come in.
  const amount = amounts.toSorted((a, b) => a.start - b.start).at(-1)
  const unit = amount && followingUnit(line.tokens, amount, line.range.end)
  // The search starts behind the unit: in 20元老澳 the 元 would otherwise stand between the price and
  // its region.
  return amount && regionBehind((unit ?? amount).end, line, message)
}

function regionBehind(
  priceEnd: number,
  { tokens }: BusinessLine,
  { sourceText }: ClauseMessage,
): SemanticEvidence | undefined {
  const region = tokenIndex(tokens).after(priceEnd, '彩种')
  // A region further along the line, with selections or other words before it, is not the price's.
  return region && LIST_MARKS.test(sourceText.slice(priceEnd, region.start)) ? region : undefined
}

// Clauses

/** A line that is being brought into its message. */
interface LineScene {
  readonly layout: IndependentLineBlockLayout
  readonly built: BuiltLine
  /** Under the ids and offsets of the message. */
  readonly nested: SemanticClauseScope
  /** By the price that they belong to. */
  readonly units: ReadonlyMap<string, SemanticEvidence | undefined>
  /** Behind the last price. */
  readonly region: SemanticEvidence | undefined
}

function clauseInMessage(clause: SemanticClause, scene: LineScene): SemanticClause {
  const { layout, built, region } = scene
  const { localisedGameplay } = built
  const price = priceOf(clause, scene)
  // Asked of the clause as it was read, before anything is overridden below.
  const inheritedGameplay = gameplayToInherit(clause, scene)
  const isUnderEarlierPlay =
    inheritedGameplay !== undefined ||
    (localisedGameplay !== undefined && clause.gameplayTokenIds.includes(localisedGameplay.id))
  // Either refusal unties the clause from its price. Only the invalid number also removes the
  // binding from the model, which clausesOfLine has done by now.
  const isRefused = built.invalidDefaultNumberSibling || built.unsupportedGroupPricingWithoutGameplay
  // The later spreads must stay behind ...clause to override it. The range is worked out from the
  // unchanged clause, so an inherited play has no say in where it begins or ends. A region behind
  // the last price goes to every clause; without one, each looks behind its own price.
  return createClause({
    ...clause,
    sourceRange: rangeOfClause(clause, price, scene),
    evidenceTokenIds: evidenceOfClause(clause, scene, {
      region: region ?? (price.end === undefined ? undefined : regionBehind(price.end, built.line, layout.message)),
      inheritedGameplay,
    }),
    ...(inheritedGameplay && { gameplayTokenIds: [inheritedGameplay.id] }),
    ...(isUnderEarlierPlay && { contextBindingSource: 'inherited-parent' }),
    ...(isRefused && { pricingBindingIds: [], relationsLinked: false }),
  })
}

/** What the clause costs, as far as the line tells. */
interface ClausePrice {
  readonly binding: ScopePricingBinding | undefined
  readonly amount: SemanticEvidence | undefined
  /** Behind the unit that touches the amount. */
  readonly end: number | undefined
}

function priceOf({ clauseId }: SemanticClause, { built, nested }: LineScene): ClausePrice {
  const { range, tokens } = built.line
  const binding = nested.pricingBindings.find((candidate) => isPriceOf(candidate, clauseId))
  const amount = binding && tokenIndex(tokens).withId(binding.amountSourceTokenId)
  // A unit that the binding names is taken wherever it stands. Otherwise it has to touch the
  // amount, so that a range does not stretch over a blank: 20 元 ends behind 20.
  const unit =
    binding?.unitSourceTokenId === undefined
      ? amount && followingUnit(tokens, amount, range.end)
      : tokenIndex(tokens).withId(binding.unitSourceTokenId)
  return { binding, amount, end: (unit ?? amount)?.end }
}

/** The only play that a clause without one could have, where it takes what the clause selects. */
function gameplayToInherit(clause: SemanticClause, { layout, built }: LineScene): SemanticEvidence | undefined {
  const { line } = built
  const { message, leadingContextLine } = layout
  // The nearest linked play in front of the line, however many lines back it stands.
  const linked = pricesEachNumber(line)
    ? undefined
    : tokenIndex(linkedZodiacGameplays(message)).before(line.range.start)
  // A set, because a heading such as 二连肖 is also the nearest linked play and must not count as two
  // candidates.
  const candidates = new Set([
    ...gameplaysOf(line),
    ...(leadingContextLine ? gameplaysOf(leadingContextLine) : []),
    ...(linked ? [linked] : []),
  ])
  // Two different plays leave the choice open, and then none is inherited.
  const gameplay = clause.gameplayTokenIds.length > 0 ? undefined : sole([...candidates])
  const capability = executableCapability(gameplay?.normalized)
  const groupingKind = capability?.grouping.defaultKind
  if (!gameplay || !capability) return undefined

  const ids = clause.selectionTokenIds
  const selections = namedTokens(line.tokens, ids)
  // A play on the same line has to end before the clause does; one written behind it is not handed
  // back.
  const isAbove = !line.tokens.includes(gameplay) || gameplay.end <= clause.sourceRange.end
  // The length check is needed because every() holds for an empty list. Kind and number both have
  // to fit: 虎兔 suits 二连肖, while 虎兔鼠 fails on the count and 01 on the kind.
  const isTaken =
    selections.length > 0 &&
    selections.every((selection) => acceptsSelection(capability, selection)) &&
    validateSemanticCapabilitySelectionCount(capability, ids.length, groupingKind).ok
  return isAbove && isTaken ? gameplay : undefined
}

const linkedZodiacGameplays = oncePer((message: ClauseMessage) =>
  gameplayTokens(message).filter(
    ({ normalized }) => resolveSemanticGameplayCapability(normalized)?.family === 'linked-zodiac',
  ),
)

/** 鼠牛各号10 is about the numbers of the signs, so it does not go on with 二连肖. */
const pricesEachNumber = ({ tokens }: BusinessLine): boolean =>
  tokenIndex(tokens)
    .ofKind('介词')
    .some(({ raw }) => PER_NUMBER_WORDS.has(raw))

/**
 * Compared with the raw text of a whole token, so a plain 各 does not match.
 */
const PER_NUMBER_WORDS: ReadonlySet<string> = new Set(
  '各数 数各 各号 号各 各个数 各个号 每个数 每个号 每数各 每号各'.split(' '),
)

interface ClauseContext {
  /** Behind the price of the clause. */
  readonly region: SemanticEvidence | undefined
  readonly inheritedGameplay: SemanticEvidence | undefined
}

/** A clause that owes something to its surroundings owns also the heading, the brackets and the unit. */
function evidenceOfClause(
  { evidenceTokenIds, gameplayTokenIds, pricingBindingIds }: SemanticClause,
  { layout, built, units }: LineScene,
  { region, inheritedGameplay }: ClauseContext,
): readonly string[] {
  const { line } = built
  const ownUnits = pricingBindingIds.flatMap((id) => units.get(id) ?? [])
  // A clause without region, inherited play or unit keeps its evidence untouched, so it does not
  // gain the brackets or the heading either.
  if (!region && !inheritedGameplay && ownUnits.length === 0) return evidenceTokenIds

  // The region behind the price displaces those in front: 老澳02各20香港 keeps 香港 and drops 老澳. Without
  // a region behind, 老澳 stays.
  const otherRegions = region
    ? tokenIndex(line.tokens)
        .ofKind('彩种')
        .filter((token) => token !== region)
    : []
  const foreignIds = new Set(idsOf(otherRegions))
  // A play in the heading is evidence only for a clause that plays it; the other heading tokens go
  // to any clause that gets this far.
  const ownGameplayIds = new Set([...gameplayTokenIds, ...idsOf([inheritedGameplay])])
  const heading = leadingContextTokens(layout).filter(({ id, kind }) => kind !== '玩法' || ownGameplayIds.has(id))
  return [
    ...evidenceTokenIds.filter((id) => !foreignIds.has(id)),
    ...idsOf([...line.tokens.filter(isContainer), inheritedGameplay, ...heading, ...ownUnits]),
  ]
}

/**
 * The pattern also matches pure blanks, which the trim then rules out.
 */
const isContainer = (token: SemanticEvidence): boolean =>
  isNoise(token) && /^[\s()（）[\]【】]+$/.test(token.raw) && token.raw.trim() !== ''

/** The heading line without what nobody could read in it. */
const leadingContextTokens = oncePer(
  ({ leadingContextLine }: IndependentLineBlockLayout): readonly SemanticEvidence[] =>
    leadingContextLine?.tokens.filter(
      (token) => !isNoise(token) || (!isPending(token) && HEADING_MARKS.test(token.raw)),
    ) ?? [],
)

/**
 * Brackets, commas, colons and joining marks pass; a stray word such as 甲 does not.
 */
const HEADING_MARKS = /^[\s+＋&＆、,，:：()（）[\]【】]*$/

/** A clause begins with its selections where only headings stand before them, and ends with a price that is its own. */
function rangeOfClause(clause: SemanticClause, price: ClausePrice, scene: LineScene): SourceRange {
  const { tokens } = scene.built.line
  const { start, end } = clause.sourceRange
  const selections = namedTokens(tokens, clause.selectionTokenIds)
  const first = selections.toSorted((a, b) => a.start - b.start)[0]
  const last = selections.toSorted((a, b) => a.end - b.end).at(-1)
  // Without selections there is nothing to measure from, so the range stays as it was read.
  if (!first || !last) return clause.sourceRange

  // A suffix shared by several clauses is not the price of one alone, even where each number is an
  // order.
  const ownsSingleSelectionPrice = takesSingles(clause, tokens) && price.binding?.sourceRole !== 'shared-parent-suffix'
  const prefix = lyingWithin(tokens, start, first.start)
  const inlineGameplay = ownsSingleSelectionPrice ? gameplayBeside(first, clause, prefix, scene) : undefined
  const isOwnPrice = ownsSingleSelectionPrice || hasWordBetween(last, price, scene)
  // Another selection between the last one of this clause and the amount means that the price
  // follows something else.
  const isNext = price.amount && lyingWithin(selectionsOf(scene.built.line), last.end, price.amount.start).length === 0
  // The start moves only past headings: 老澳特码 02各20元 begins at 特码, 老澳02各20元 at 02. The end can grow
  // to take in the price but never shrinks.
  return {
    start: isHeading(prefix) && !clause.poolCombinationFacts ? (inlineGameplay ?? first).start : start,
    end: isOwnPrice && isNext ? Math.max(end, price.end ?? end) : end,
  }
}

/** 特肖, 特码: each selection is an order. */
function takesSingles({ gameplayTokenIds }: SemanticClause, tokens: readonly SemanticEvidence[]): boolean {
  // Looks among the tokens of this line only, so a play that stands in the heading line yields no
  // family and the answer is false.
  const [gameplay] = namedTokens(tokens, gameplayTokenIds)
  const { family } = resolveSemanticGameplayCapability(gameplay?.normalized) ?? {}
  return family === 'direct-zodiac' || family === 'number-single'
}

/**
 * An empty prefix, or one of mere noise such as an opening bracket, is no heading, and the clause
 * keeps its start. Any other kind of token among the headings has the same effect.
 */
const isHeading = (prefix: readonly SemanticEvidence[]): boolean =>
  prefix.some((token) => !isNoise(token)) &&
  prefix.every(({ kind }) => kind === '彩种' || kind === '玩法' || kind === '噪声')

/** 特码 01: the play of the clause, with nothing but blanks between. */
const gameplayBeside = (
  { start }: SemanticEvidence,
  { gameplayTokenIds }: SemanticClause,
  prefix: readonly SemanticEvidence[],
  { layout }: LineScene,
): SemanticEvidence | undefined =>
  prefix.find(
    ({ id, kind, end }) =>
      kind === '玩法' &&
      gameplayTokenIds.includes(id) &&
      ONLY_INLINE_SPACE.test(layout.message.sourceText.slice(end, start)),
  )

/** 01各10: the word that tells the price stands between the selections and the amount. */
const hasWordBetween = ({ end }: SemanticEvidence, { binding, amount }: ClausePrice, { layout }: LineScene): boolean =>
  binding?.sourceRole === 'canonical-pricing-marker' &&
  amount !== undefined &&
  lyingWithin(layout.message.terms, end, amount.start).some(({ termId }) => termId === binding.canonicalTermId)
