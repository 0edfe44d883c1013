import { decimalValue } from '../../gameplay/exact-amounts'
import {
  resolveSemanticBusinessLanguageTerm,
  SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY,
  semanticBoundaryStrength,
} from '../../language/language-ontology'
import { LatePattern } from '../../language/late-pattern'
import { enter } from '../../language/lists'
import { oncePer } from '../../language/once-per'
import {
  isSemanticParallelRegionPlaceActionSurface,
  isSemanticRegionReplicationDeclarationSurface,
  resolveSemanticDirectRegionTerm,
  semanticContextualRegionSurfaces,
} from '../../language/region-and-place-surfaces'
import {
  ANY_LINE_BREAK,
  DECORATION,
  LINE_BREAK_CHARACTER,
  masked,
  ONLY_DECORATION,
  type SourceRange,
} from '../../language/source-text'
import {
  createEvidenceToken,
  cutEvidenceToken,
  isSelectionToken,
  SELECTION_KINDS,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
  withKnowledge,
} from '../evidence-token'
import { matchAt } from '../lexicon/lexical-preflight'
import { isEndOfTalk, resolveSemanticRegionSurface } from '../lexicon/region-words'
import { UNIT } from '../lexicon/written-amounts'
import { ZODIAC_NAME_PREFIX } from '../recognisers/regions'
import { resolveSemanticCapabilityBareTerminalAmountRelations } from '../roles/bare-terminal-amounts'
import { isSemanticContextualRegionPricingEvidence } from '../roles/per-number-pricing'
import { isSemanticRoleFreeOpaqueResidual } from '../roles/role-free-residuals'
import type { Scan } from '../scan-setup'
import { captured, lineForOffset, overlaps, strongSegmentEnd, strongSegmentStart } from '../scan-text'
import { hasToken, tokenIndex } from '../token-index'
import { withRepairs } from '../token-list'
import { isPositiveAmount } from '../token-questions'

/** 港01各10, 01各10 老香: short names of regions, which only the order beside them can prove. */
export function shortRegions(tokens: Tokens, scan: Scan): Tokens {
  return withoutRepeatedRegions(regionsBehindOrders(regionsBesideOrders(tokens, scan), scan))
}

// One name: 港01各10

/** A name that the recognisers left as noise is a region when its segment holds a priced selection. */
function regionsBesideOrders(tokens: Tokens, { sourceText }: Scan): Tokens {
  if (!hasToken(tokens, '噪声', isShortName)) return tokens

  const segments = tokensByStretch(tokens, (offset) => ({
    start: strongSegmentStart(sourceText, offset),
    end: strongSegmentEnd(sourceText, offset),
  }))
  const standsApart = standingApart(tokens)
  return tokens.map((token) => {
    if (!isShortName(token) || isEndOfTalk(sourceText, token)) return token
    const context = standsApart(token) ? tokens : segments.get(strongSegmentStart(sourceText, token.start))
    if (!context || !isPricedOrder(context)) return token

    const region = { ...token, kind: '彩种', normalized: resolveSemanticRegionSurface(token.raw) } as const
    return withKnowledge(createEvidenceToken(region), 'ontology.region.contextual-short')
  })
}

/** The tokens of each stretch, such as a line, by where it starts. One that reaches over its end is in none. */
export function tokensByStretch(
  tokens: Tokens,
  stretchAt: (offset: number) => SourceRange,
): ReadonlyMap<number, Tokens> {
  const stretches = new Map<number, SemanticEvidence[]>()
  for (const token of tokens) {
    const { start, end } = stretchAt(token.start)
    if (token.end > end) continue
    enter(stretches, start, token)
  }
  return stretches
}

const SHORT_NAMES: ReadonlySet<string> = new Set(
  semanticContextualRegionSurfaces().filter(
    (surface) =>
      [...surface].length === 1 ||
      resolveSemanticBusinessLanguageTerm(surface, 'region')?.knowledgeId === 'ontology.region.contextual-short',
  ),
)

const isShortName = ({ kind, raw, normalized }: SemanticEvidence): boolean =>
  kind === '噪声' && SHORT_NAMES.has(raw) && normalized !== ZODIAC_NAME_PREFIX

/** 虎平特100, 12.10元: only later passes see that the bare number is the price, and 12 the number played. */
const isPricedOrder = oncePer(
  (context: Tokens): boolean =>
    context.some((token) => isSelectionToken(token) || PAIR.test(token.raw)) &&
    context.some((token) => isPositiveAmount(token) || token.kind === '玩法' || MONEY.test(token.raw)) &&
    !context.some(({ kind }) => kind === '否定' || kind === '撤销'),
)

const MONEY = /^[元块]$/u
const PAIR = /^[0-4]?\d\.\d+$/

/** Whether a name opens or closes the message, with no business between it and the edge: it is meant for all orders. */
function standingApart(tokens: Tokens): (name: SemanticEvidence) => boolean {
  const selections = tokens.filter(isSelectionToken)
  const [first] = selections
  const last = selections.at(-1)
  const business = tokenIndex(tokens.filter(({ kind }) => !BESIDE_ORDERS.has(kind)))
  return ({ start, end }) => {
    if (!first || !last) return false
    if (end <= first.start) return business.before(start) === undefined
    return start >= last.end && business.after(end) === undefined
  }
}

const BESIDE_ORDERS: ReadonlySet<SemanticEvidenceKind> = new Set(['噪声', '合计', '单位', '彩种'])

// Several names in a row: 01各10 老香

interface RegionRun extends SourceRange {
  readonly surface: string
  /** One character for each. */
  readonly regions: readonly string[]
  /** The money unit that closes the message behind it. */
  readonly unit?: SourceRange
}

/** Names behind a complete order copy it: a region for each of them takes the place of what was read there. */
function regionsBehindOrders(tokens: Tokens, scan: Scan): Tokens {
  if (!IS_REGION.test(scan.scanText)) return tokens

  const firstSelectionEnd = tokens.reduce(
    (end, token) => (isSelectionToken(token) ? Math.min(end, token.end) : end),
    Infinity,
  )
  const written = regionRuns(scan)
    .filter(({ start }) => start >= firstSelectionEnd)
    .map((run) => withoutNextHeading(run, tokens, scan.sourceText))
    .filter((run) => copiesOrder(run, tokens))
  const runs = written
    .flatMap((run) => standingFree(run, tokens, scan) ?? [])
    .filter((run, place) => followsPrice(run, place, tokens, scan))
  if (runs.length === 0) return tokens

  const units = runs.flatMap(({ unit }) => unit ?? [])
  const cuts = [...runs, ...units].toSorted((a, b) => a.start - b.start)
  const remaining = tokens.flatMap((token) => {
    if (overlaps(token, cuts)) return token.kind === '噪声' ? partsBeside(token, cuts, scan.sourceText) : []
    return [token]
  })
  return [...runs.flatMap((run) => regionTokens(run, scan)), ...remaining].toSorted(
    (a, b) => a.start - b.start || a.end - b.end,
  )
}

const REGION = '[新老港香巷]'
const REGION_RUN = new RegExp(`${REGION}(?:${DECORATION}*${REGION})+`, 'gu')
const IS_REGION = new RegExp(REGION, 'u')

const isRegion = (character: string): boolean => IS_REGION.test(character)

const regionRuns = ({ scanText }: Scan): readonly RegionRun[] =>
  Array.from(scanText.matchAll(REGION_RUN), ({ index, 0: surface }) => regionRun(index, surface))

const regionRun = (start: number, surface: string): RegionRun => ({
  start,
  end: start + surface.length,
  surface,
  regions: [...surface].filter(isRegion),
})

/** 01各10老新, and 香港 on the next line above 02各20; 01各10老。新 02各20: the run ends before the next heading. */
function withoutNextHeading(run: RegionRun, tokens: Tokens, sourceText: string): RegionRun {
  const next = tokenIndex(tokens).after(run.end, ...SELECTION_KINDS, '玩法')
  if (!next) return run
  const leadsNext = sourceText.slice(run.end, next.start).trim() === ''
  const [list = ''] = run.surface.split(leadsNext ? MARK_OR_LINE_BREAK : ANY_LINE_BREAK)
  return regionRun(run.start, list.slice(0, list.split('').findLastIndex(isRegion) + 1))
}

const MARK_OR_LINE_BREAK = new RegExp(`[,.;]|${LINE_BREAK_CHARACTER}`, 'u')

// What stands before the names

/** Whether the names make sense together. */
function copiesOrder(run: RegionRun, tokens: Tokens): boolean {
  if (isContiguousRepeatedDirectRegion(run)) return false
  return isRegistered(run) || (namesRegionTwice(run) && !isDirectRegion(run, tokens))
}

/** 香港香港 */
function isContiguousRepeatedDirectRegion({ surface, regions }: RegionRun): boolean {
  if (regions.length < surface.length) return false
  for (let length = 1; length <= surface.length / 2; length += 1) {
    const name = surface.slice(0, length)
    if (name.repeat(surface.length / length) === surface && resolveSemanticDirectRegionTerm(name)) return true
  }
  return false
}

const isRegistered = ({ regions }: RegionRun): boolean =>
  resolveSemanticBusinessLanguageTerm(regions.join(''), 'region')?.knowledgeId === 'ontology.region.parallel-old-new'

const namesRegionTwice = ({ regions }: RegionRun): boolean =>
  new Set(regions.map(resolveSemanticRegionSurface)).size < regions.length

const isDirectRegion = (run: RegionRun, tokens: Tokens): boolean =>
  tokenIndex(tokens)
    .startingAt(run.start)
    .some(({ kind, end, raw }) => kind === '彩种' && end >= run.end && resolveSemanticDirectRegionTerm(raw))

/** A written price, or else a bare number that only the play makes one: 特码01,02 100 老新. */
function followsPrice({ start }: RegionRun, place: number, tokens: Tokens, { sourceText }: Scan): boolean {
  const before = tokens.filter(({ end }) => end <= start)
  if (before.some(isSemanticContextualRegionPricingEvidence)) return before.some(isPositiveAmount)
  if (place >= MOST_RUNS_BEHIND_BARE_PRICES) return false

  const prices = resolveSemanticCapabilityBareTerminalAmountRelations(sourceText.slice(0, start), before)
  return prices.some(({ amount }) => decimalValue(amount.normalized) > 0)
}

/** For each of them all orders before it are read anew. Nobody writes so many without a single price marker. */
const MOST_RUNS_BEHIND_BARE_PRICES = 20

// What stands behind the names

/** The run with the unit behind it; nothing where it may be part of other words. */
function standingFree(run: RegionRun, tokens: Tokens, { sourceText }: Scan): RegionRun | undefined {
  if (cutsRegionName(run, tokens)) return undefined
  if (opensOrder(run, tokens, sourceText)) return run

  const rest = withoutTotals(tokens, sourceText).slice(run.end)
  const unit = closingUnit(run, rest, sourceText)
  if (unit) return { ...run, unit }
  return closesMessage(run, rest, tokens, sourceText) ? run : undefined
}

/** The message with blanks in the place of its totals. */
const withoutTotals = oncePer((tokens: Tokens, sourceText: string): string =>
  masked(sourceText, tokenIndex(tokens).ofKind('合计')),
)

/** In 老新澳门 the run ends inside 新澳门. */
const cutsRegionName = (run: RegionRun, tokens: Tokens): boolean =>
  tokenIndex(tokens)
    .ofKind('彩种')
    .some(({ start, end, raw }) => start < run.end && end > run.end && resolveSemanticDirectRegionTerm(raw))

/** 老新 01各10 */
function opensOrder({ end }: RegionRun, tokens: Tokens, sourceText: string): boolean {
  const order = tokenIndex(tokens).after(end, ...SELECTION_KINDS, '玩法', '彩种')
  return order !== undefined && DECORATED_GAP.test(sourceText.slice(end, order.start))
}

const DECORATED_GAP = new RegExp(`^${DECORATION}+$`, 'u')

/** 老新元: the unit of a price that stands before the regions. */
function closingUnit(run: RegionRun, rest: string, sourceText: string): SourceRange | undefined {
  const match = CLOSING_UNIT.exec(rest)
  if (!match || ANY_LINE_BREAK.test(sourceText.slice(run.end))) return undefined

  const { start, end } = captured(match, 'unit')
  const unit = { start: run.end + start, end: run.end + end }
  const areOldAndNew = run.regions.every((region) => OLD_AND_NEW.has(region))
  return areOldAndNew || UNIT_GAP.test(sourceText.slice(run.end, unit.start)) ? unit : undefined
}

const UNIT_SEPARATOR = '[ \\t,，。.;；]'
const CLOSING_UNIT = new RegExp(`^${UNIT_SEPARATOR}*${UNIT}${UNIT_SEPARATOR}*$`, 'du')
const UNIT_GAP = new RegExp(`^${UNIT_SEPARATOR}+$`, 'u')

const OLD_AND_NEW: ReadonlySet<string> = new Set(
  SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY.find(({ knowledgeId }) => knowledgeId === 'ontology.region.parallel-old-new')
    ?.term,
)

/** Nothing follows but a total, 各1份, 同买 or words that mean no business. */
function closesMessage(run: RegionRun, rest: string, tokens: Tokens, sourceText: string): boolean {
  if (isSemanticRegionReplicationDeclarationSurface(rest) || isSemanticParallelRegionPlaceActionSurface(rest))
    return true
  if (tokens.some(({ kind, start }) => start >= run.end && kind !== '噪声' && kind !== '合计')) return false
  if (ONLY_DECORATION.test(rest)) return true

  const isSetApart = matchAt(sourceText, run.end, DECORATION_HERE) ?? matchAt(sourceText, run.start, BEHIND_LINE_BREAK)
  if (!isSetApart) return false
  const remark = createEvidenceToken({
    id: `postfix-region-tail-${run.end}`,
    kind: '噪声',
    raw: rest,
    normalized: rest,
    line: lineForOffset(sourceText, run.end),
    start: run.end,
    end: sourceText.length,
  })
  return isSemanticRoleFreeOpaqueResidual(remark, tokens)
}

const DECORATION_HERE = new LatePattern(DECORATION, 'uy')
const BEHIND_LINE_BREAK = new LatePattern(`(?<=${LINE_BREAK_CHARACTER}${DECORATION}*)`, 'uy')

// What takes their place

/** A region for each name, noise for each mark between them, and a note for the unit. */
function regionTokens(run: RegionRun, { sourceText }: Scan): Tokens {
  const knowledgeIds = [
    'ontology.region.parallel-old-new',
    'ontology.region.contextual-short',
    ...(isRegistered(run) ? [] : (['ontology.region.parallel-sequence.duplicate'] as const)),
  ] as const

  const tokens: SemanticEvidence[] = []
  let start = run.start
  for (const character of run.surface) {
    const end = start + character.length
    if (isRegion(character)) {
      const normalized = resolveSemanticRegionSurface(character)
      const id = `evidence-parallel-postfix-region-${start}-${end}`
      tokens.push(cutEvidenceToken(sourceText, id, { kind: '彩种', normalized, start, end, knowledgeIds }))
    } else {
      const isStrong = semanticBoundaryStrength(character) === 'strong'
      const id = `evidence-parallel-postfix-boundary-${start}-${end}`
      const normalized = sourceText.slice(start, end)
      const boundary = isStrong ? 'ontology.boundary.strong' : 'ontology.boundary.weak'
      tokens.push(cutEvidenceToken(sourceText, id, { kind: '噪声', normalized, start, end, knowledgeIds: [boundary] }))
    }
    start = end
  }
  return tokens
}

/** What a token says outside some stretches, which follow the text and do not overlap. */
function partsBeside(token: SemanticEvidence, cuts: readonly SourceRange[], sourceText: string): Tokens {
  const starts = [token.start, ...cuts.map(({ end }) => end)]
  const ends = [...cuts.map(({ start }) => start), token.end]
  return starts.flatMap((behind, place) => {
    const start = Math.max(token.start, behind)
    const end = Math.min(token.end, ends[place] ?? token.end)
    const normalized = sourceText.slice(start, end)
    return start < end
      ? [cutEvidenceToken(sourceText, `${token.id}-outside-${place}`, { ...token, normalized, start, end })]
      : []
  })
}

// The same name twice: 香港香港

function withoutRepeatedRegions(tokens: Tokens): Tokens {
  return withRepairs(tokens, (token, place) => {
    const previous = tokens[place - 1]
    return previous && repeatsRegion(token, previous)
      ? createEvidenceToken({
          ...token,
          kind: '噪声',
          normalized: 'repeated-region-idempotent',
          knowledgeIds: undefined,
          coverage: { classification: 'explicit-non-business', reason: 'repeated-region-idempotent' },
        })
      : token
  })
}

const repeatsRegion = (token: SemanticEvidence, previous: SemanticEvidence): boolean =>
  token.kind === '彩种' &&
  previous.kind === '彩种' &&
  previous.end === token.start &&
  previous.raw === token.raw &&
  previous.normalized === token.normalized &&
  resolveSemanticDirectRegionTerm(token.raw) !== undefined
