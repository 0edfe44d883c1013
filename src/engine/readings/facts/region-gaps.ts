import { hasKnowledge, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { isOrderPart } from '../../evidence/token-questions'
import { everyWithin, spanOf, tokensWithin } from '../../evidence/token-ranges'
import { SEMANTIC_DEFAULT_REGION } from '../../language/draws'
import { oncePer } from '../../language/once-per'
import { distinctRegions, handedOnRegions } from '../../terms/region-replication'

/** All regions between a price and the next business, or the end of the message. */
export interface RegionGap {
  readonly amount: SemanticEvidence
  readonly regions: Tokens
  readonly next: SemanticEvidence | undefined
}

export const regionGaps = oncePer((evidence: Tokens): readonly RegionGap[] => {
  const gaps: RegionGap[] = []
  let amount: SemanticEvidence | undefined
  let regions: SemanticEvidence[] | undefined
  for (const token of evidence) {
    if (token.kind === '彩种') {
      regions ??= []
      regions.push(token)
    } else if (isOrderPart(token)) {
      if (amount && regions) gaps.push({ amount, regions, next: token })
      amount = token.kind === '金额' ? token : undefined
      regions = undefined
    }
  }
  if (amount && regions) gaps.push({ amount, regions, next: undefined })
  return gaps
})

/** One with an order behind it. */
type ClosedGap = RegionGap & { readonly next: SemanticEvidence }

/** Regions between two orders of which their place does not tell whose they are. */
interface RegionClaim {
  readonly regions: Tokens
  /** For the orders above, or for those on either side. */
  readonly side: 'above' | 'either'
  /** The first line that they may be meant for. */
  readonly fromLine: number
}

/** The claim that each such region is part of. */
export const regionClaims = oncePer((evidence: Tokens): ReadonlyMap<SemanticEvidence, RegionClaim> => {
  const claims = new Map<SemanticEvidence, RegionClaim>()
  const handedOn = handedOnRegions(evidence)
  for (const gap of regionGaps(evidence)) {
    const { amount, regions, next } = gap
    if (!next || regions.some((region) => handedOn.has(region))) continue
    const isForEither = [isEvenRun, isHeadingAtLineEnd, isSpacedRun].some((holds) => holds(evidence, { ...gap, next }))
    const claim = isForEither ? { regions, side: 'either' as const, fromLine: amount.line } : remark(evidence, gap)
    if (claim) for (const region of claim.regions) claims.set(region, claim)
  }
  return claims
})

/** 01各10香港02各5, 01各10，香港，02各5: regions that are parted alike from both orders. */
function isEvenRun(evidence: Tokens, { amount, regions, next }: ClosedGap): boolean {
  if (next.line !== amount.line) return false
  const { start, end } = spanOf(regions)
  const before = partingBetween(evidence, amount.end, start)
  const behind = partingBetween(evidence, end, next.start)
  if (before === undefined || behind === undefined) return false

  // Before a play, a region is part of its title.
  const isTitle = before === ' ' && next.kind === '玩法'
  // A colon makes it a heading, unless it touches the price.
  const isEven = before === behind || (before === ',' && behind === ';') || (before === '' && behind === ':')
  // 01各10香港，老澳02各5: one for each.
  const isParted = before === '' && !everyWithin(evidence, { start, end }, ({ kind }) => kind === '彩种')
  // 01各10 新澳 02各5: both are for 新澳 in any case.
  const isDefault = before !== '' && isOnlyDefault(evidence)
  if (!isEven || isTitle || isParted || isDefault) return false

  // A region at either end of the line shows which way a single one faces, but not where a run of several parts.
  const line = tokenIndex(evidence).onLine(amount.line)
  const isSingle =
    regions.length === 1 || regions.every((region) => hasKnowledge(region, 'ontology.region.parallel-old-new'))
  return isSingle ? !opensWithRegion(line) && !endsWithRegion(line) : distinctRegions(regions).length > 1
}

/**
 * 01各10香港：, and on the next line 02各5: the region touches the price, but the colon makes it a heading. Below 香港,
 * 01各10，老澳 may head the next line too.
 */
function isHeadingAtLineEnd(evidence: Tokens, { amount, regions, next }: ClosedGap): boolean {
  const { start, end } = spanOf(regions)
  if (next.line === amount.line || isOnlyDefault(evidence)) return false
  const before = partingBetween(evidence, amount.end, start)
  const hasColon = partingBetween(evidence, end, next.start) === ':'
  const isClosedAlike = regions[0]?.line === amount.line && closesEveryOrderTo(evidence, amount)
  const isRepeated = (before === ' ' || before === ',') && isClosedAlike && opensWithRegion(evidence)
  return hasColon ? before === '' : isRepeated
}

/** Each price so far has a region behind it. */
function closesEveryOrderTo(evidence: Tokens, amount: SemanticEvidence): boolean {
  const place = tokenIndex(evidence).ofKind('金额').indexOf(amount)
  return regionGaps(evidence)[place]?.amount === amount
}

const isOnlyDefault = (evidence: Tokens): boolean =>
  tokenIndex(evidence)
    .ofKind('彩种')
    .every(({ normalized }) => normalized === SEMANTIC_DEFAULT_REGION)

/** The strongest mark there; nothing where more than marks and a unit stand between. */
function partingBetween(evidence: Tokens, start: number, end: number): string | undefined {
  const between = tokensWithin(evidence, { start, end }).filter(({ kind }) => kind !== '单位')
  if (between.some(({ kind }) => kind !== '噪声')) return undefined
  const text = between.map(({ raw }) => raw).join('')
  return PARTINGS.find(([, marks]) => marks.test(text))?.[0]
}

const PARTINGS: readonly (readonly [string, RegExp])[] = [
  ['', /^$/],
  [' ', /^[ \t\u3000]+$/],
  [',', /^[ \t\u3000,，、]+$/],
  [';', /^[ \t\u3000,，、。；;]+$/],
  [':', /^[ \t\u3000]*[:：]/],
]

/** 01各10 香港 老澳 02各5: two draws for the one order, or one for each? Before a play, a region is part of its title. */
function isSpacedRun(evidence: Tokens, { amount, regions, next }: ClosedGap): boolean {
  const [previous, last] = regions.slice(-2)
  if (!previous || next.kind === '玩法') return false
  if (last?.line !== amount.line || previous.normalized === last.normalized) return false

  const joint = textWithin(evidence, previous.end, last.start)
  const behind = textWithin(evidence, last.end, next.start)
  return BLANKS_OR_COMMAS.test(joint) ? MAY_LEAD.test(behind) : AND.test(joint) && /^[ \t\u3000。；;]*$/.test(behind)
}

const BLANKS_OR_COMMAS = /^[ \t\u3000,，]+$/
const MAY_LEAD = /^(?:[ \t\u3000]+$|[:：] *[\r\n])/
/** 01各10香港和老澳02各5 */
const AND = /^ *[和跟与] *$/

/** 以上香港 is said of the orders above. 香港的 on a line of its own may be, or it heads those below. */
function remark(evidence: Tokens, gap: RegionGap): RegionClaim | undefined {
  const { amount, next } = gap
  const [first] = gap.regions
  if (!first || !next) return undefined

  const regions = listFrom(evidence, gap.regions)
  const wordsBefore = textWithin(evidence, amount.end, first.start)
  if (POINTS_UP.test(wordsBefore.slice(-LONGEST_REMARK))) return { regions, side: 'above', fromLine: 0 }
  if (first.line === amount.line || first.line === next.line) return undefined

  const words = tokenIndex(evidence)
    .onLine(first.line)
    .map((token) => (regions.includes(token) ? '' : token.raw))
  if (!POINTS_ANYWHERE.test(words.join('').replace(/[\s,，、.。!！]/gu, ''))) return undefined

  // The other regions show whether this sender names them above or below the orders.
  const isHeaded = opensWithRegion(evidence)
  const isClosed = regions.length < gap.regions.length || endsWithRegion(evidence)
  if (isHeaded && !isClosed) return undefined
  return { regions, side: isClosed && !isHeaded ? 'above' : 'either', fromLine: 0 }
}

const POINTS_UP = /(?:以上|[上前]面)(?:这些|全部?|[的都是为买下])*[\s:：]*$/u
const LONGEST_REMARK = 12
const POINTS_ANYWHERE = /^(?:[这那][些个]?|刚才|全部?|[都是为的单])+$/u

/** The first region, and those that are listed with it. */
function listFrom(evidence: Tokens, regions: Tokens): Tokens {
  const end = regions.findIndex((region, place) => {
    const previous = regions[place - 1]
    return previous !== undefined && !JOINS_LIST.test(textWithin(evidence, previous.end, region.start))
  })
  return end < 0 ? regions : regions.slice(0, end)
}

const JOINS_LIST = /^[ 、/+和跟与]*$/u

/** The first region stands before all business of the message, or of a line. */
export const opensWithRegion = oncePer(
  (evidence: Tokens): boolean => evidence.find(isRegionOrBusiness)?.kind === '彩种',
)

const endsWithRegion = (evidence: Tokens): boolean => evidence.findLast(isRegionOrBusiness)?.kind === '彩种'

const isRegionOrBusiness = (token: SemanticEvidence): boolean => token.kind === '彩种' || isOrderPart(token)

export const textWithin = (evidence: Tokens, start: number, end: number): string =>
  tokensWithin(evidence, { start, end })
    .map(({ raw }) => raw)
    .join('')
