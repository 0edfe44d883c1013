import { hasKnowledge, idsOf, isSelectionToken, type SemanticEvidence } from '../evidence/evidence-token'
import { isSemanticRoleFreeOpaqueResidual } from '../evidence/roles/role-free-residuals'
import { byStart, tokenIndex } from '../evidence/token-index'
import { isOrderPart, isPositiveAmount, isPriceWord } from '../evidence/token-questions'
import { everyWithin, spanOf, tokensWithin } from '../evidence/token-ranges'
import { HONG_KONG, NEW_MACAU, OLD_MACAU } from '../language/draws'
import { resolveSemanticBusinessLanguageTerm } from '../language/language-ontology'
import { LatePattern } from '../language/late-pattern'
import { oncePer } from '../language/once-per'
import {
  isSemanticParallelRegionPlaceActionSurface,
  isSemanticRegionReplicationDeclarationSurface,
  resolveSemanticDirectRegionTerm,
} from '../language/region-and-place-surfaces'
import {
  DECORATION,
  masked,
  ONLY_DECORATION,
  ONLY_SPACE_OR_PUNCTUATION,
  type SourceRange,
  SPACE_OR_PUNCTUATION,
  UNICODE_DECORATION_CHARACTERS,
} from '../language/source-text'

/** Enters the logic fingerprint of the engine. */
export const SEMANTIC_REGION_REPLICATION_FACTS_VERSION = 'semantic-region-replication-facts-v28'

/** 01各10新 老02各10: one region closes the priced run before it, the next opens the run behind it. */
interface SemanticRegionHandoff {
  readonly suffix: SemanticEvidence
  readonly prefix: SemanticEvidence
  /** 01各10香港。老澳 02各5: they are parted more from one another than from the orders beside them. */
  readonly isClear: boolean
}

/** Regions at the end of a message, for each of which every order counts once. */
export interface SemanticPostfixRegionReplicationFact {
  /** A price behind the regions that the whole message shares. */
  readonly sharedSuffixPricingTokenIds?: readonly string[]
  readonly unresolvedTrailingSurface?: true
  readonly sourceRange: SourceRange
  readonly consumedTokenIds: readonly string[]
  readonly regionTokens: readonly SemanticEvidence[]
  readonly regions: readonly string[]
}

/** 新老港 above the orders: the regions of a heading that names several. */
export const semanticParallelRegionHeadingTokenIds = oncePer(
  (evidence: readonly SemanticEvidence[]): ReadonlySet<string> =>
    new Set(
      regionRuns(evidence)
        .map((run) => (isParallelHeading(evidence, run) ? run : lastWordOf(run)))
        .filter((run) => isParallelHeading(evidence, run))
        .flat()
        .map(({ id }) => id),
    ),
)

/** Regions that stand on one line with no business between them. */
function regionRuns(evidence: readonly SemanticEvidence[]): readonly (readonly SemanticEvidence[])[] {
  const runs: SemanticEvidence[][] = []
  for (const region of tokenIndex(evidence).ofKind('彩种')) {
    const run = runs.at(-1)
    const gap = { start: run?.at(-1)?.end ?? 0, end: region.start }
    if (run && run[0]?.line === region.line && everyWithin(evidence, gap, (token) => !isOrderPart(token))) {
      run.push(region)
    } else {
      runs.push([region])
    }
  }
  return runs
}

/** 01各10香港，新老02各10: behind the region of the first order, 新老 is the heading of the next. */
const lastWordOf = (run: readonly SemanticEvidence[]): readonly SemanticEvidence[] =>
  run.slice(run.findLastIndex(({ start }, place) => run[place - 1]?.end !== start))

/** The run opens its line, and the next order follows it directly; or in 01各10，老新02各20 it touches that order alone. */
function isParallelHeading(evidence: readonly SemanticEvidence[], run: readonly SemanticEvidence[]): boolean {
  if (!isRegisteredSequence(run)) return false
  const { start, end } = spanOf(run)
  const previous = businessBefore(evidence, start)
  const next = businessAfter(evidence, end)
  const isOneWord = everyWithin(evidence, { start, end }, (token) => run.includes(token) || token.raw === '、')
  const touchesNextOnly = isOneWord && next?.start === end && previous !== undefined && previous.end < start
  if (!next || (previous && previous.line >= (run[0]?.line ?? 0) && !touchesNextOnly)) return false

  return everyWithin(evidence, { start, end: next.start }, (token) => run.includes(token) || isPunctuationNoise(token))
}

/** Takes the whole message: a part of it cannot tell a hand-off from a list of regions. */
export const resolveSemanticRegionHandoffs = oncePer(
  (evidence: readonly SemanticEvidence[]): readonly SemanticRegionHandoff[] => {
    const regions = tokenIndex(evidence).ofKind('彩种')
    return regions.flatMap((prefix, place) => {
      const suffix = regions[place - 1]
      return (suffix && handoff(evidence, suffix, prefix)) ?? []
    })
  },
)

function handoff(
  evidence: readonly SemanticEvidence[],
  suffix: SemanticEvidence,
  prefix: SemanticEvidence,
): SemanticRegionHandoff | undefined {
  const headings = semanticParallelRegionHeadingTokenIds(evidence)
  if (headings.has(suffix.id) || headings.has(prefix.id)) return undefined
  if (suffix.end >= prefix.start || suffix.normalized === prefix.normalized) return undefined
  if ([suffix, prefix].every((region) => hasKnowledge(region, 'ontology.region.parallel-old-new'))) return undefined

  const previous = businessBefore(evidence, suffix.start)
  const next = businessAfter(evidence, prefix.end)
  if (previous?.line !== suffix.line || !isPositiveAmount(previous) || !next) return undefined

  const between = partingWithin(evidence, { start: suffix.end, end: prefix.start })
  const isParted =
    Number.isFinite(between) && between > partingWithin(evidence, { start: previous.end, end: suffix.start })
  const isClear = between > partingWithin(evidence, { start: prefix.end, end: next.start })
  return isParted ? { suffix, prefix, isClear } : undefined
}

/** 01各10香港。老澳 02各5: regions that can only head what follows, though another closes the price before them. */
export const handedOnRegions = oncePer(
  (evidence: readonly SemanticEvidence[]): ReadonlySet<SemanticEvidence> =>
    new Set(resolveSemanticRegionHandoffs(evidence).flatMap(({ prefix, isClear }) => (isClear ? prefix : []))),
)

/** How far a stretch parts what stands around it; infinitely, where it says more. A colon belongs to the heading. */
function partingWithin(evidence: readonly SemanticEvidence[], gap: SourceRange): number {
  const tokens = tokensWithin(evidence, gap).filter(({ kind }) => kind !== '单位')
  const text = tokens.map(({ raw }) => raw).join('')
  const strength = PARTINGS.findIndex((marks) => marks.test(text))
  return tokens.some((token) => !isPunctuationNoise(token)) ? Number.POSITIVE_INFINITY : strength
}

const PARTINGS: readonly RegExp[] = [/^$/, /^[ \t\u3000:：]+$/, /^[ \t\u3000,，、:：]+$/, /^[^\r\n]+$/, /^/]

/** 01各10 新老: one copy of the orders for each region. */
export function resolveSemanticPostfixRegionReplicationFact(
  sourceText: string,
  evidence: readonly SemanticEvidence[],
): SemanticPostfixRegionReplicationFact | undefined {
  if (!tokenIndex(evidence).has('彩种')) return undefined

  const ordered = byStart(evidence)
  return parallelRegionSuffix(sourceText, ordered)
}

function parallelRegionSuffix(
  sourceText: string,
  ordered: readonly SemanticEvidence[],
): SemanticPostfixRegionReplicationFact | undefined {
  const regionTokens = suffixRegions(ordered)
  if (!regionTokens) return undefined

  const { start, end } = spanOf(regionTokens)
  const before = ordered.filter((token) => token.end <= start)
  if (!before.some(isSelectionToken)) return undefined

  const behind = ordered.filter((token) => token.start >= end)
  const suffix = { sourceText, ordered, regionTokens, end, behind }
  const sharedPrice = before.some(isPositiveAmount) ? undefined : sharedSuffixPrice(behind)
  const tail = before.some(isPositiveAmount) ? suffixTail(suffix) : sharedPrice && tailOf(suffix)
  if (!tail) return undefined
  return {
    ...(sharedPrice && { sharedSuffixPricingTokenIds: idsOf(sharedPrice) }),
    ...(tail.isUnresolved && { unresolvedTrailingSurface: true }),
    sourceRange: { start, end: tail.end },
    consumedTokenIds: idsOf(tail.consumed),
    regionTokens,
    regions: distinctRegions(regionTokens),
  }
}

/** The last three regions of the message, or else the last two, where they are one list. */
function suffixRegions(ordered: readonly SemanticEvidence[]): readonly SemanticEvidence[] | undefined {
  const regions = tokenIndex(ordered).ofKind('彩种')
  return [regions.slice(-3), regions.slice(-2)].find((list) => {
    const isRepeated = list.some((region) => hasKnowledge(region, 'ontology.region.parallel-sequence.duplicate'))
    return (
      list.length > 1 &&
      everyWithin(
        ordered,
        spanOf(list),
        (token) => list.includes(token) || isSeparatorNoise(token) || token.raw === '和',
      ) &&
      // A region that is told twice is reported, too: nobody may overlook it.
      (isRepeated ? isRegisteredSequence(list) || distinctRegions(list).length < list.length : isRegionList(list))
    )
  })
}

const isRegionList = (regions: readonly SemanticEvidence[]): boolean =>
  isRegisteredSequence(regions) &&
  regions.every(
    (region) =>
      hasKnowledge(region, 'ontology.region.parallel-old-new', 'ontology.region.contextual-short') ||
      resolveSemanticDirectRegionTerm(region.raw),
  )

/** 01 02 新老 各10: the only price of the message stands behind its regions. */
function sharedSuffixPrice(behind: readonly SemanticEvidence[]): readonly SemanticEvidence[] | undefined {
  const [amount, ...others] = behind.filter(({ kind }) => kind === '金额')
  const markers = behind.filter(isPriceWord)
  if (!amount || others.length > 0 || !isPositiveAmount(amount)) return undefined
  if (markers.length === 0 || markers.some(({ end }) => end > amount.start)) return undefined

  const price = behind.filter((token) => token === amount || token.kind === '单位' || isPriceWord(token))
  return behind.every((token) => price.includes(token) || token.kind === '合计' || isSeparatorNoise(token))
    ? price.filter(({ kind }) => kind !== '合计')
    : undefined
}

/** Regions at the end of a message, and what stands behind them. */
interface RegionSuffix {
  readonly sourceText: string
  readonly ordered: readonly SemanticEvidence[]
  readonly regionTokens: readonly SemanticEvidence[]
  readonly end: number
  readonly behind: readonly SemanticEvidence[]
}

/** How far the regions and what is said about them reach. */
interface SuffixTail {
  readonly end: number
  readonly consumed: readonly SemanticEvidence[]
  readonly isUnresolved?: true
}

const tailOf = ({ regionTokens, end }: RegionSuffix, tokens: readonly SemanticEvidence[] = []): SuffixTail => ({
  end: Math.max(end, ...tokens.map((token) => token.end)),
  consumed: [...regionTokens, ...tokens],
})

/** Reads what stands behind the regions; nothing when the order goes on there. */
function suffixTail(suffix: RegionSuffix): SuffixTail | undefined {
  const { sourceText, ordered, regionTokens, end, behind } = suffix
  const notes = new Set(behind.filter(({ kind }) => kind === '合计'))
  const words = behind.filter((token) => !notes.has(token) && !isSeparatorNoise(token))
  if (words.length === 0) return tailOf(suffix)

  const text = masked(sourceText, [...notes]).slice(end)
  const copyEnd = copyDeclarationEnd(text, end, words)
  if (copyEnd !== undefined) {
    const consumed = tokensWithin(ordered, { start: spanOf(regionTokens).start, end: copyEnd })
    return { end: copyEnd, consumed }
  }

  if (words.some(({ kind }) => kind !== '噪声' && kind !== '介词')) return undefined
  const others = words.filter((token) => token.kind !== '介词' && !isSemanticRoleFreeOpaqueResidual(token, ordered))
  const isHarmless = others.length === 0
  const isPlaceVerb = others.every((token) => hasKnowledge(token, 'ontology.command.place'))
  if (isPlaceVerb && isSemanticParallelRegionPlaceActionSurface(text)) {
    return tailOf(
      suffix,
      behind.filter(({ kind }) => kind !== '合计'),
    )
  }
  if (words.some(({ kind }) => kind === '介词')) return undefined
  if (isHarmless && DECORATION_FIRST.test(sourceText.slice(end))) return tailOf(suffix)
  if (behind.some(({ kind }) => kind === '单位')) return undefined
  return { end: sourceText.length, consumed: [...regionTokens, ...behind], isUnresolved: true }
}

const DECORATION_FIRST = new LatePattern(`^${DECORATION}`, 'u')

/** 新老各1份, 新老同数: where the words end that give each region its copy. */
function copyDeclarationEnd(text: string, start: number, words: readonly SemanticEvidence[]): number | undefined {
  for (const { end } of words) {
    const said = text.slice(0, end - start)
    if (isSemanticRegionReplicationDeclarationSurface(said) && WORD_END.test(text.slice(end - start))) return end
    if (said.replace(UNICODE_DECORATION_CHARACTERS, '').length > LONGEST_DECLARATION) return undefined
  }
  return undefined
}

const WORD_END = new RegExp(`^(?:$|${SPACE_OR_PUNCTUATION}|\\p{M})`, 'u')

/** In UTF-16 units, without blanks and marks; a digit may take two. */
const LONGEST_DECLARATION = '各1份'.length + 1

// What headings, hand-offs and suffixes share.

export const businessOf = oncePer((evidence: readonly SemanticEvidence[]) => evidence.filter(isOrderPart))

const businessBefore = (evidence: readonly SemanticEvidence[], offset: number): SemanticEvidence | undefined =>
  tokenIndex(businessOf(evidence)).before(offset)

export const businessAfter = (evidence: readonly SemanticEvidence[], offset: number): SemanticEvidence | undefined =>
  tokenIndex(businessOf(evidence)).after(offset)

/** 新老, 老港新: two or three regions, none of them twice. */
const isRegisteredSequence = (regions: readonly SemanticEvidence[]): boolean => {
  const sequence = regions.map(({ normalized }) => REGION_CODES.get(normalized)).join('')
  return resolveSemanticBusinessLanguageTerm(sequence, 'region')?.knowledgeId === 'ontology.region.parallel-old-new'
}

const REGION_CODES: ReadonlyMap<string, string> = new Map([
  [NEW_MACAU, '新'],
  [OLD_MACAU, '老'],
  [HONG_KONG, '港'],
])

const isPunctuationNoise = ({ kind, raw }: SemanticEvidence): boolean =>
  kind === '噪声' && ONLY_SPACE_OR_PUNCTUATION.test(raw)
const isSeparatorNoise = ({ kind, raw }: SemanticEvidence): boolean => kind === '噪声' && ONLY_DECORATION.test(raw)

/** Each region once, in written order. */
export const distinctRegions = (tokens: readonly SemanticEvidence[]): readonly string[] => [
  ...new Set(tokens.map(({ normalized }) => normalized)),
]
