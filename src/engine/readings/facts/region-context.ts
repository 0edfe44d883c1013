import { namedTokens, type SemanticClause } from '../../clauses/clause-scope'
import { hasKnowledge, isSelectionToken, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { isOrderPart, isRegion, isSelectionOrAmount } from '../../evidence/token-questions'
import { everyWithin, placeBeyond, tokensWithin } from '../../evidence/token-ranges'
import { SEMANTIC_DEFAULT_REGION } from '../../language/draws'
import { oncePer } from '../../language/once-per'
import { BEHIND_ALL_TEXT, isWithin, type SourceRange } from '../../language/source-text'
import {
  businessAfter,
  businessOf,
  distinctRegions,
  resolveSemanticRegionHandoffs,
  semanticParallelRegionHeadingTokenIds,
} from '../../terms/region-replication'
import { everyPair } from '../../terms/selection-operands'
import {
  duplicateEquivalentRegionGameplayPrefixesAreGoverned,
  duplicateRegionFragmentsAreGoverned,
  hasSemanticParallelRegionPrefixOverride,
  isApprovedAnnotation,
  isGovernedSemanticParallelRegionPrefix,
  isLinkedWithOnePrice,
  parallelRegionsBehindPrice,
  parallelSuffixContext,
  type RegionSource,
  regionContext,
  type SemanticRegionContextCandidate,
  semanticGovernedParallelRegionHeadingCandidate,
} from './parallel-regions'
import { opensWithRegion, regionClaims, textWithin } from './region-gaps'

export interface RegionContextOptions {
  /** The parallel regions of the message; with `headingIndexed` also their absence counts. */
  readonly parallelHeading?: SemanticRegionContextCandidate | undefined
  readonly headingIndexed?: boolean
  readonly postfixRegionTokenIds?: ReadonlySet<string>
}

/** A clause and the regions around it. */
interface ClauseSurroundings {
  readonly evidence: Tokens
  readonly clause: SemanticClause
  readonly parallelHeading: SemanticRegionContextCandidate | undefined
  readonly postfixRegionTokenIds: ReadonlySet<string>
  /** The tokens of the clause, in written order. */
  readonly local: Tokens
  /** Where its plays, selections and amounts begin; infinite without any. */
  readonly businessStart: number
  /** Where they end; -1 without any. */
  readonly businessEnd: number
  readonly firstLine: number
  /** The last region before the clause. */
  readonly before: SemanticEvidence | undefined
  /** The first region behind the business of the clause. */
  readonly behind: SemanticEvidence | undefined
}

/** Answers when the place of the region words decides the clause; several answers contradict one another. */
type RegionStep = (place: ClauseSurroundings) => readonly SemanticRegionContextCandidate[] | undefined

/** Every way in which a clause comes by its region. The first answer holds. */
const REGION_STEPS: readonly RegionStep[] = [
  regionsClaimedBehind,
  regionsClaimedBefore,
  regionBetweenLines,
  regionsBeforePrice,
  parallelRegionsBehindClause,
  onlyRegionBehindPrice,
  regionsPartedByWords,
  parallelRegionsOfMessage,
  parallelRegionsOfEarlierHeading,
  regionsInsideClause,
  onlyRegionOfMessage,
  regionDirectlyBefore,
  regionClosingClause,
  headingBehindPostfixRegion,
  regionOfEarlierHeading,
]

/** The region context of one clause: one that holds, or one for each of several that contradict one another. */
export function resolveSemanticRegionContextCandidates(
  evidence: Tokens,
  clause: SemanticClause,
  options: RegionContextOptions = {},
): readonly SemanticRegionContextCandidate[] {
  const place = surroundingsOf(evidence, clause, options)
  for (const step of REGION_STEPS) {
    const candidates = step(place)
    if (candidates) return candidates
  }
  return defaultRegion()
}

function surroundingsOf(
  evidence: Tokens,
  clause: SemanticClause,
  { headingIndexed, parallelHeading, postfixRegionTokenIds = new Set() }: RegionContextOptions,
): ClauseSurroundings {
  const { start, end } = clause.sourceRange
  const local = inWrittenOrder(evidence, clause.evidenceTokenIds)
  const business = local.filter(isOrderPart)
  const businessEnd = business.reduce((latest, token) => Math.max(latest, token.end), -1)
  const firstInRange = local.find((token) => token.start >= start && token.end <= end)
  const regions = tokenIndex(evidence)
  return {
    evidence,
    clause,
    parallelHeading: headingIndexed ? parallelHeading : headingOf(evidence),
    postfixRegionTokenIds,
    local,
    businessStart: business[0]?.start ?? BEHIND_ALL_TEXT,
    businessEnd,
    firstLine: firstInRange?.line ?? Number.POSITIVE_INFINITY,
    before: regions.before(start, '彩种'),
    behind: regions.after(businessEnd, '彩种'),
  }
}

const headingOf = oncePer((evidence: Tokens) => semanticGovernedParallelRegionHeadingCandidate(evidence))

type Candidates = readonly SemanticRegionContextCandidate[] | undefined

/** 以上香港 below the clause names its draw; 香港的 there may, and so may 香港 in 01各10香港02各20. */
function regionsClaimedBehind(place: ClauseSurroundings): Candidates {
  const { evidence, behind, businessEnd } = place
  const claim = behind && regionClaims(evidence).get(behind)
  if (!claim || (tokenIndex(evidence).before(businessEnd)?.line ?? 0) < claim.fromLine) return undefined

  const { regions, side } = claim
  const last = tokenIndex(evidence).before(businessEnd, '彩种')
  const heading = last && !isPostfixRegion(place, last) ? last : headingAbove(place)
  const named = heading && !distinctRegions(regions).includes(heading.normalized) ? [heading, ...regions] : regions
  if (side === 'either' || named !== regions) return contradiction(named)
  return regions.length > 1 ? [parallelSuffixContext(regions)] : bound(behind, 'explicit')
}

/** Regions that may head the clause or not leave its draw open, unless it names one behind its price. */
function regionsClaimedBefore(place: ClauseSurroundings): Candidates {
  const { evidence, behind, businessEnd } = place
  const claims = regionClaims(evidence)
  const last = claims.size > 0 ? tokenIndex(evidence).before(businessEnd, '彩种') : undefined
  const claim = last && claims.get(last)
  if (claim?.side !== 'either') return undefined

  const followsPrice = behind !== undefined && !hasBusinessWithin(evidence, { start: businessEnd, end: behind.start })
  return followsPrice && behind.line !== last?.line && isPostfixRegion(place, behind)
    ? undefined
    : contradiction(claim.regions)
}

/** 01各10老澳，香港, and 02各5 on the next line: 香港 may close the one line or head the other. */
function regionBetweenLines({ evidence, businessEnd, firstLine, before, behind }: ClauseSurroundings): Candidates {
  const between = regionsBetweenLines(evidence)
  const follower = between.find(
    ({ closing }) => closing === behind && !hasBusinessWithin(evidence, { start: businessEnd, end: closing.start }),
  )
  const heading = between.find(({ region }) => region === before && behind?.line !== firstLine)
  const region = (follower ?? heading)?.region
  return region && contradiction([region])
}

/** The last of a line, behind a comma and another region that closes the price; no other heads the next line. */
const regionsBetweenLines = oncePer((evidence: Tokens) => {
  const regions = tokenIndex(evidence).ofKind('彩种')
  return regions.flatMap((region, place) => {
    const closing = regions[place - 1]
    const next = businessAfter(evidence, region.end)
    const heading = regions[place + 1]
    if (!closing || !next || next.line === region.line || closing.normalized === region.normalized) return []

    const amount = tokenIndex(businessOf(evidence)).before(region.start)
    const closesOrder =
      amount?.kind === '金额' &&
      amount.line === region.line &&
      amount.end <= closing.start &&
      !hasMark(evidence, { start: amount.end, end: closing.start }, /[,，。；;]/)
    const isParted = hasMark(evidence, { start: closing.end, end: region.start }, /[,，]/)
    const isHeaded = heading !== undefined && heading.end <= next.start
    return closesOrder && isParted && !isHeaded ? [{ closing, region }] : []
  })
})

/** 01 02老新各10: regions between a list and its price are those of the list, unless 香港 right before it contradicts them. */
function regionsBeforePrice(place: ClauseSurroundings): Candidates {
  const { evidence, local } = place
  const [first, last] = [local.find(isSelectionToken), local.findLast(isSelectionToken)]
  const price = last && local.find(({ kind, start }) => kind === '金额' && start >= last.end)
  const regions = price ? tokensWithin(tokenIndex(evidence).ofKind('彩种'), { start: last.end, end: price.start }) : []
  if (!first || (regions.length !== 1 && !isGovernedSemanticParallelRegionPrefix(regions))) return undefined

  const heading = tokenIndex(evidence).before(first.start, '金额', '彩种')
  const isContradicted =
    heading?.kind === '彩种' &&
    heading.line === first.line &&
    !isPostfixRegion(place, heading) &&
    !regions.some(({ normalized }) => normalized === heading.normalized)
  return isContradicted
    ? contradiction([heading, ...regions])
    : [regionContext(distinctRegions(regions), 'explicit', regions)]
}

/** The last region before the clause that closes no price. */
function headingAbove(place: ClauseSurroundings): SemanticEvidence | undefined {
  const { evidence, before } = place
  if (!before) return undefined
  const regions = tokenIndex(evidence).ofKind('彩种')
  const last = tokenIndex(regions).placeOf(before)
  return regions[placeBeyond((region) => isPostfixRegion(place, region), regions, last, -1)]
}

/** 01各10老新. */
function parallelRegionsBehindClause({ evidence, clause }: ClauseSurroundings): Candidates {
  if (!isLinkedWithOnePrice(clause) || clause.selectionTokenIds.length === 0) return undefined
  const regions = parallelRegionsBehindPrice(evidence, clause)
  return regions.length > 0 ? [parallelSuffixContext(regions)] : undefined
}

/** 香港不开，新澳01各10: regions before an order are meant side by side only where the words between list them. */
function regionsPartedByWords(place: ClauseSurroundings): Candidates {
  const { evidence, clause, local } = place
  const selection = local.find(({ id }) => clause.selectionTokenIds.includes(id))
  const last = selection && tokenIndex(evidence).before(selection.start, '彩种')
  const heading = last ? runOfRegions(evidence, last).filter((region) => !isPostfixRegion(place, region)) : []
  const areListed = everyPair(
    heading,
    (left, right) =>
      left.normalized === right.normalized || LISTING_WORDS.test(textWithin(evidence, left.end, right.start)),
  )
  return areListed ? undefined : contradiction(heading)
}

/** 香港和老澳, 香港要，老澳也要 */
const LISTING_WORDS = /^(?:\P{L}|[和跟与及加同都也各要买下打的份边个]|还有|以及|一份)*$/u

/** 老新 特码01各10: the parallel regions of the whole message. */
function parallelRegionsOfMessage({ evidence, clause, parallelHeading }: ClauseSurroundings): Candidates {
  if (!parallelHeading) return undefined
  const [selection] = inWrittenOrder(evidence, clause.selectionTokenIds)
  if (!selection) return undefined

  const headingEnd = namedTokens(evidence, parallelHeading.evidenceTokenIds).reduce(
    (latest, { end }) => Math.max(latest, end),
    0,
  )
  const next = tokenIndex(evidence).after(headingEnd, '彩种')
  return !next || selection.start < next.start ? [parallelHeading] : undefined
}

/** A run of regions before the clause that are meant side by side. */
function parallelRegionsOfEarlierHeading(place: ClauseSurroundings): Candidates {
  const { evidence, clause, local } = place
  const selection = local.find(({ id }) => clause.selectionTokenIds.includes(id))
  const last = selection && tokenIndex(evidence).before(selection.start, '彩种')
  return last && parallelHeadingEndingWith(place, last)
}

function parallelHeadingEndingWith(place: ClauseSurroundings, last: SemanticEvidence): Candidates {
  const run = runOfRegions(place.evidence, last)
  const isHeading =
    run.length > 1 &&
    isGovernedSemanticParallelRegionPrefix(run) &&
    !hasSemanticParallelRegionPrefixOverride(run, last.end) &&
    !run.some((region) => isPostfixRegion(place, region))
  return isHeading ? parallelPrefix(run, 'inherited') : undefined
}

/** The region and those before it, as far as no business parts them. A parallel heading is taken by itself. */
function runOfRegions(evidence: Tokens, last: SemanticEvidence): Tokens {
  const regions = tokenIndex(evidence).ofKind('彩种')
  const headingIds = semanticParallelRegionHeadingTokenIds(evidence)
  const followsAnother = (region: SemanticEvidence, place: number): boolean => {
    const previous = regions[place - 1]
    if (!previous || hasBusinessWithin(evidence, { start: previous.end, end: region.start })) return false
    return !headingIds.has(region.id) || headingIds.has(previous.id)
  }
  const lastPlace = tokenIndex(regions).placeOf(last)
  return regions.slice(placeBeyond(followsAnother, regions, lastPlace, -1), lastPlace + 1)
}

/** Exactly one region closes the business, with nothing between. */
function onlyRegionBehindPrice(place: ClauseSurroundings): Candidates {
  const { evidence, clause, businessEnd, behind } = place
  if (!behind || !isLinkedWithOnePrice(clause)) return undefined

  const regions = tokenIndex(evidence).ofKind('彩种')
  const firstPlace = tokenIndex(regions).placeOf(behind)
  const isNear = ({ start }: SemanticEvidence): boolean =>
    !hasBusinessWithin(evidence, { start: businessEnd, end: start })
  const [region, ...others] = regions
    .slice(firstPlace, placeBeyond(isNear, regions, firstPlace))
    .filter((candidate) => isPostfixRegion(place, candidate))
  if (!region || others.length > 0) return undefined

  // 香港01各10老澳: the clause has a heading of its own, and it says something else.
  const isContradicted = ownRegions(place).some(({ normalized }) => normalized !== region.normalized)
  return !isContradicted ? bound(region, 'explicit') : undefined
}

/** Regions written in the clause itself; the only step that can find a contradiction. */
function regionsInsideClause(place: ClauseSurroundings): Candidates {
  const { evidence, local, businessEnd } = place
  const regionTokens = ownRegions(place)
  if (regionTokens.length === 0) return undefined

  // 6.5香港 and 06.18各10 below it: before the region stands a date, or more numbers.
  const selections = local.filter(isSelectionToken)
  const [first] = selections
  const last = selections.at(-1)
  const splitsList = first && last && regionTokens.some(({ start }) => start >= first.end && start < last.start)
  if (splitsList) return contradiction(regionTokens)

  const regions = distinctRegions(regionTokens)
  const contentStart = local.find(isSelectionOrAmount)?.start ?? Number.POSITIVE_INFINITY
  const isHeading = regionTokens.every(({ end }) => end <= contentStart)
  const attached = regionTokens.filter((region) => region.start >= businessEnd && isClosedPostfix(place, region))

  const isRepeated =
    regionTokens.length > regions.length &&
    (regions.length > 1 || isHeading) &&
    !duplicateRegionFragmentsAreGoverned(regionTokens) &&
    !duplicateEquivalentRegionGameplayPrefixesAreGoverned(regionTokens, evidence)
  if (isRepeated) return contradiction(regionTokens)
  if (regions.length === 1) return [regionContext(regions, 'explicit', regionTokens)]

  const areTogether = isHeading || attached.length === regionTokens.length
  return areTogether && isGovernedSemanticParallelRegionPrefix(regionTokens)
    ? parallelPrefix(regionTokens, 'explicit')
    : contradiction(regionTokens)
}

/** Those written in the clause, without one that closed the business before it or opens the business behind. */
function ownRegions(place: ClauseSurroundings): Tokens {
  const { evidence, clause, local, businessStart, businessEnd } = place
  const isForeign = (region: SemanticEvidence): boolean =>
    (region.end <= businessStart && isPostfixRegion(place, region)) ||
    (region.start >= businessEnd &&
      businessAfter(evidence, Math.max(region.end, clause.sourceRange.end)) !== undefined &&
      !isClosedPostfix(place, region))
  return local.filter((token) => isRegion(token) && isWithin(token, clause.sourceRange) && !isForeign(token))
}

/** A region that leads or trails all business of the message. */
function onlyRegionOfMessage({ evidence, clause }: ClauseSurroundings): Candidates {
  const [region, secondRegion] = tokenIndex(evidence).ofKind('彩种')
  if (!region || secondRegion) return undefined

  const business = businessOf(evidence)
  if (!business[0] || business[0].start >= region.end) return bound(region, 'explicit')

  const behind = { start: region.start, end: BEHIND_ALL_TEXT }
  const trails = everyWithin(business, behind, ({ id }) => clause.gameplayTokenIds.includes(id))
  return trails ? bound(region, 'explicit') : undefined
}

function regionDirectlyBefore(place: ClauseSurroundings): Candidates {
  const { evidence, clause, before, firstLine } = place
  if (!before || isPostfixRegion(place, before)) return undefined
  // 01各10，香港特肖, and 鼠10 on the next line: the title has the region with it.
  const isOnTitle = namedTokens(evidence, clause.gameplayTokenIds).some(({ start }) => start === before.end)
  if (isOnTitle) return bound(before, 'explicit')
  if (clause.sourceRange.start - before.end > WIDEST_GAP) return undefined
  return before.line === firstLine || businessOnLine(evidence, before.line).length === 0
    ? bound(before, 'explicit')
    : undefined
}

/** Between a region and the clause that it is written right before, in UTF-16 units. */
const WIDEST_GAP = 3

/** Where the clause was cut at its region, or where no heading stands above it and a row of orders or the message ends. */
function regionClosingClause(place: ClauseSurroundings): Candidates {
  const { evidence, clause, before, behind } = place
  if (!behind) return undefined
  const boundary = boundaryOf(place)
  const mayBind =
    boundary === 'region-postfix-boundary' ||
    (!before && boundary === 'independent-local-pricing') ||
    (!headingAbove(place) &&
      (hasBusinessWithin(evidence, { start: clause.sourceRange.end, end: behind.start }) ||
        everyWithin(evidence, { start: behind.end, end: BEHIND_ALL_TEXT }, isQuiet)))
  return mayBind ? regionBindingBackward(place, behind) : undefined
}

/** The region before belongs to the business before: what holds is the heading above it, or the default. */
function headingBehindPostfixRegion(place: ClauseSurroundings): Candidates {
  const { before } = place
  if (!before || !isPostfixRegion(place, before)) return undefined

  const heading = headingAbove(place)
  if (!heading) return defaultRegion()
  // 香港01各10老澳, and 02各20 on the next line: 老澳 could be its heading.
  const ordersBetween = tokensWithin(businessOf(place.evidence), { start: heading.end, end: before.start })
  const isOfOneOrder = ordersBetween.filter(({ kind }) => kind === '金额').length === 1
  if (isOfOneOrder && heading.line === before.line && heading.normalized !== before.normalized) {
    return contradiction([heading, before])
  }
  return parallelHeadingEndingWith(place, heading) ?? bound(heading, 'inherited')
}

function regionOfEarlierHeading(place: ClauseSurroundings): Candidates {
  const { before, firstLine } = place
  const isHeading = before?.line === firstLine || boundaryOf(place) !== 'region-postfix-boundary'
  return before && isHeading ? bound(before, 'inherited') : undefined
}

function defaultRegion(): readonly SemanticRegionContextCandidate[] {
  return [regionContext([SEMANTIC_DEFAULT_REGION], 'default', [])]
}

// What the steps answer

const bound = (region: SemanticEvidence, source: RegionSource): Candidates => [
  regionContext([region.normalized], source, [region]),
]

const parallelPrefix = (regions: Tokens, source: RegionSource): Candidates => [
  regionContext(distinctRegions(regions), source, regions),
]

const contradiction = (regionTokens: Tokens): Candidates =>
  distinctRegions(regionTokens).map((region) => ({
    ...regionContext(
      [region],
      'explicit',
      regionTokens.filter(({ normalized }) => normalized === region),
    ),
    state: 'conflict',
  }))

// Regions behind a price

/** The region behind the clause, when it says something of what stands before it. */
function regionBindingBackward(place: ClauseSurroundings, behind: SemanticEvidence): Candidates {
  const { evidence, firstLine } = place
  const onLine = businessOnLine(evidence, behind.line)
  const closesLine =
    behind.line === firstLine && onLine.some(({ end }) => end <= behind.start) && isPostfixRegion(place, behind)
  const closesMessage = onLine.length === 0 && !businessAfter(evidence, behind.end)
  return closesLine || closesMessage || handoffIds(evidence).suffixes.has(behind.id)
    ? bound(behind, 'explicit')
    : undefined
}

/** 01各10新 老02各10: 新 belongs to the price before it, 老 to the number behind it. */
function isPostfixRegion({ evidence, postfixRegionTokenIds }: ClauseSurroundings, region: SemanticEvidence): boolean {
  const { suffixes, prefixes } = handoffIds(evidence)
  if (regionClaims(evidence).get(region)?.side === 'above') return true
  if (semanticParallelRegionHeadingTokenIds(evidence).has(region.id)) return false
  if (postfixRegionTokenIds.has(region.id) || suffixes.has(region.id)) return true
  if (prefixes.has(region.id)) return false
  return hasKnowledge(region, 'ontology.region.contextual-short.postfix-closed') || closingRegions(evidence)(region)
}

const handoffIds = oncePer((evidence: Tokens) => {
  const handoffs = resolveSemanticRegionHandoffs(evidence)
  return {
    suffixes: new Set(handoffs.map(({ suffix }) => suffix.id)),
    prefixes: new Set(handoffs.map(({ prefix }) => prefix.id)),
  }
})

/** Every clause asks about the regions around it. */
const closingRegions = oncePer((evidence: Tokens) =>
  oncePer((region: SemanticEvidence) => closesPrice(evidence, region)),
)

/** Whether the region goes with the amount before it and not with what follows. */
function closesPrice(evidence: Tokens, region: SemanticEvidence): boolean {
  const amount = tokenIndex(businessOf(evidence)).before(region.start)
  if (amount?.kind !== '金额') return false
  const next = businessAfter(evidence, region.end)
  if (isInParallelSuffix(evidence, region, { start: amount.end, end: next?.start ?? BEHIND_ALL_TEXT })) {
    return true
  }

  if (next && opensPlacedOrder(evidence, { start: region.end, end: next.start })) return false

  const gap = tokensWithin(evidence, { start: amount.end, end: region.start }).filter(({ kind }) => kind !== '单位')
  // 01各10 新02各5: the region touches what follows it alone.
  const touchesNextOnly =
    next?.start === region.end &&
    amount.end < region.start &&
    gap.every(({ kind }) => kind === '噪声' || kind === '合计' || kind === '彩种')
  const behind = { start: region.end, end: next?.start ?? region.end }
  const isBehindComma = hasMark(evidence, { start: amount.end, end: region.start }, /[,，、]/)
  // 香港01各10老澳02各20, 香港，01各10，老澳，02各20: where regions lead, all lead that do not touch the price alone.
  const standsApart =
    gap.length > 0 && next?.line === region.line && (isBehindComma || !hasMark(evidence, behind, /[,，、]/))
  const mayLead = next?.start === region.end || hasMark(evidence, behind, /[:：]/) || standsApart
  const leadsNext = next !== undefined && mayLead && opensWithRegion(evidence)
  // 01各10，香港 02各20: the comma parts the region from the price, and nothing from what follows.
  const opensNext = isBehindComma && next?.line === region.line && !hasMark(evidence, behind, /\p{P}/u)
  // 01各10老澳；02各20: a region that touches the price belongs to it, whatever mark follows.
  const isGlued = gap.length === 0
  // 01各10 老澳，平特鼠5: only a blank before it, and a mark behind.
  const isCutOff = !isBehindComma && hasMark(evidence, behind, /[,，、。；;]/) && !opensWithRegion(evidence)
  const isHeading = !isGlued && /^\s*[:：]/.test(tokensWithin(evidence, behind)[0]?.raw ?? '')
  return (
    amount.line === region.line &&
    !gap.some(({ raw }) => /[。；;\r\n\u2028\u2029]/.test(raw)) &&
    !touchesNextOnly &&
    !leadsNext &&
    !opensNext &&
    !isHeading &&
    // 01各10老澳, and behind a mark or on the next line 平特: the play opens its own order.
    (next?.kind !== '玩法' || next.line > region.line || (isGlued && next.start > region.end) || isCutOff) &&
    (isGlued || isCutOff || !hasMark(evidence, behind, /[。；;]/))
  )
}

/** 01各10老新: several regions of one word between two stretches of business. */
function isInParallelSuffix(evidence: Tokens, region: SemanticEvidence, gap: SourceRange): boolean {
  const isParallel = (token: SemanticEvidence): boolean => hasKnowledge(token, 'ontology.region.parallel-old-new')
  return isParallel(region) && tokensWithin(tokenIndex(evidence).ofKind('彩种'), gap).filter(isParallel).length >= 2
}

/** The region stands behind a selection with its amount, and no mark parts them or opens something new. */
function isClosedPostfix(place: ClauseSurroundings, region: SemanticEvidence): boolean {
  const { evidence, local, businessEnd } = place
  const before = local.filter(({ end }) => end <= region.start)
  const nextStart = businessAfter(evidence, region.end)?.start ?? region.end
  return (
    before.some(isSelectionToken) &&
    before.some(({ kind }) => kind === '金额') &&
    !hasMark(evidence, { start: region.end, end: nextStart }, /[:：。;；]/) &&
    !hasMark(evidence, { start: businessEnd, end: region.start }, /[。;；!！\n]/) &&
    isPostfixRegion(place, region)
  )
}

/** 01各10 香港买02各20: the verb joins the region to what it places. */
function opensPlacedOrder(evidence: Tokens, gap: SourceRange): boolean {
  const words = tokensWithin(evidence, gap).filter(({ raw }) => raw.trim() !== '')
  return words.length > 0 && words.every(({ kind, normalized }) => kind === '命令' && normalized === 'place-order')
}

const hasMark = (evidence: Tokens, gap: SourceRange, marks: RegExp): boolean =>
  !everyWithin(evidence, gap, ({ kind, raw }) => kind !== '噪声' || !marks.test(raw))

// Clauses and business

const boundaryOf = ({ clause }: ClauseSurroundings) => clause.boundaryEvidence.kind

/** Says nothing that could take a region. */
const isQuiet = (token: SemanticEvidence): boolean =>
  isRegion(token) || token.kind === '噪声' || isApprovedAnnotation(token)

function inWrittenOrder(evidence: Tokens, ids: readonly string[] = []): Tokens {
  const index = tokenIndex(evidence)
  return namedTokens(evidence, [...new Set(ids)]).toSorted((a, b) => index.placeOf(a) - index.placeOf(b))
}

const businessOnLine = (evidence: Tokens, line: number): Tokens => tokenIndex(businessOf(evidence)).onLine(line)

const hasBusinessWithin = (evidence: Tokens, range: SourceRange): boolean =>
  !everyWithin(businessOf(evidence), range, () => false)
