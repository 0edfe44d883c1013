import { executableCapability } from '../../gameplay/gameplay-capabilities'
import type { KnowledgeId } from '../../language/knowledge-ids'
import { LatePattern } from '../../language/late-pattern'
import type { SourceRange } from '../../language/source-text'
import { withKnowledge } from '../evidence-token'
import { ZODIACS } from '../lexicon/attribute-words'
import { matchAllWhen, matchAt } from '../lexicon/lexical-preflight'
import { LINKED_SYSTEM_PRICING_MARKER } from '../lexicon/pricing-markers'
import { AMOUNT_TEXT } from '../lexicon/written-amounts'
import type { Scan } from '../scan-setup'
import { type Captured, captured } from '../scan-text'
import { distinctSelectionCount, linkedTailGameplayByCount, linkedZodiacGameplayByCount } from './linked-headings'
import { blockedLinkedSystemOrdinalSeparator, sharedLinkedSystemOrdinalRunPattern } from './shared-context'

/** 鼠牛虎兔复式二三连各10: one pool, played in twos and in threes. */
export function linkedOrdinalRuns(scan: Scan): void {
  contiguousDigits(scan)
  runsBehindPool(scan)
  runsBeforePool(scan)
  linkedTailRuns(scan)
}

/** 复式234连 may be three plays or a slip. */
function contiguousDigits(scan: Scan): void {
  for (const pattern of [CONTIGUOUS_DIGITS_BEHIND_POOL, CONTIGUOUS_DIGITS_BEFORE_POOL]) {
    for (const match of matchAllWhen(scan.scanText, scan.hasLinkedSystemSurface, pattern)) {
      if (!priceBehind(scan, match)?.hasOneMarker) continue
      materializeAmbiguousContiguousArabicOrdinalRun(scan, captured(match, 'heading'))
    }
  }
}

/** 鼠牛虎兔复式二三连各10, 鼠牛虎兔二三连各10. */
function runsBehindPool(scan: Scan): void {
  const mayHoldRun = scan.hasLinkedSystemSurface || scan.scanCharacters.has('连')
  for (const match of matchAllWhen(scan.scanText, mayHoldRun, RUN_BEHIND_POOL)) {
    const { system, linked } = match.groups ?? {}
    // 鼠牛虎兔二三各10 names no play.
    if ((!system && !linked) || !priceBehind(scan, match)) continue
    materializeLinkedZodiacSystemOrdinalRun(scan, captured(match, 'pool').text, captured(match, 'run'))
  }
}

/** 复式2,3连鼠牛虎兔各10. */
function runsBeforePool(scan: Scan): void {
  for (const match of matchAllWhen(scan.scanText, scan.hasLinkedSystemSurface, RUN_BEFORE_POOL)) {
    if (!priceBehind(scan, match)) continue
    materializeLinkedZodiacSystemOrdinalRun(scan, captured(match, 'pool').text, captured(match, 'run'))
  }
}

/** 复式鼠牛虎兔 二连10 三四连5: counts that stand behind the first play, while their zodiacs open the message. */
export function ordinalRunsOfOpeningPool(scan: Scan): void {
  const plays = scan.board.tokens.filter(({ kind }) => kind === '玩法').toSorted((a, b) => a.start - b.start)
  for (const match of matchAllWhen(scan.scanText, scan.hasLinkedSystemSurface, HAN_RUN)) {
    const firstPlay = plays.find(({ end }) => end <= match.index)
    const opening = scan.scanText.slice(0, firstPlay?.start ?? 0)
    if (SYSTEM_POOL.test(opening)) materializeLinkedZodiacSystemOrdinalRun(scan, opening, captured(match, 'run'))
  }
}

const HAN_RUN = /(?<run>[二三四五]{2,4})连肖?/dgu

/** Nothing but zodiacs and 复式. */
const SYSTEM_POOL = new RegExp(`^(?=[^]*复[式试])(?:[${ZODIACS}\\s,、:.]|复[式试])*$`, 'u')

/** A play for every count, or none at all where one of them cannot be played with the pool. */
function materializeLinkedZodiacSystemOrdinalRun(scan: Scan, pool: string, run: Captured): void {
  for (const { gameplay, ...count } of playsOfRun(run, pool, linkedZodiacGameplayByCount)) {
    const isNew = scan.board.push('玩法', count, gameplay, ['structure.linked-fixed-vs-system', ...ZODIAC_RUN_IDS])
    if (isNew) continue

    const known = scan.board.tokens.find(
      ({ kind, normalized, start }) => kind === '玩法' && normalized === gameplay && start === count.start,
    )
    if (known) scan.board.replace(known, withKnowledge(known, ...ZODIAC_RUN_IDS))
  }
}

const ZODIAC_RUN_IDS: readonly KnowledgeId[] = [
  'grouping.system-combination',
  'ontology.gameplay.linked-zodiac-system-ordinal-run.context-closed',
]

/** One play under a name that no play bears: the user decides. */
function materializeAmbiguousContiguousArabicOrdinalRun({ board }: Scan, { start, end, text }: Captured): void {
  board.push('玩法', { start, end }, text.replace(/\s+/gu, ''))
}

/** 复式二三连尾 1.2.3.4尾 各10. */
function linkedTailRuns(scan: Scan): void {
  for (const match of matchAllWhen(scan.scanText, scan.hasLinkedSystemSurface, TAIL_RUN)) {
    if (!priceBehind(scan, match)?.hasOneMarker) continue
    const run = captured(match, 'run')
    const plays = playsOfRun(run, captured(match, 'tails').text, linkedTailGameplayByCount)
    if (new Set(plays.map(({ gameplay }) => gameplay)).size < plays.length) continue

    for (const { gameplay, start, end } of plays) {
      // The last count takes 连尾 with it.
      const heading = { start, end: end === run.end ? captured(match, 'heading').end : end }
      scan.board.push('玩法', heading, gameplay, ['structure.linked-tail-fixed-group'])
    }
  }
}

interface PlayOfRun extends SourceRange {
  readonly gameplay: string
}

/** The plays that the counts of a run name, in their order; none where one of them cannot be played with the list. */
function playsOfRun(run: Captured, list: string, gameplayByCount: (count: string) => string): readonly PlayOfRun[] {
  if (blockedLinkedSystemOrdinalSeparator(run.text)) return []

  const selectionCount = distinctSelectionCount(list)
  const plays = Array.from(run.text.matchAll(/[二三四五2-5]/gu), ({ index, 0: count }) => ({
    start: run.start + index,
    end: run.start + index + 1,
    gameplay: gameplayByCount(count),
  }))
  return plays.every(({ gameplay }) => isPlayedAsSystem(gameplay, selectionCount)) ? plays : []
}

const isPlayedAsSystem = (gameplay: string, selectionCount: number): boolean =>
  (executableCapability(gameplay)?.grouping.chooseCount ?? Number.POSITIVE_INFINITY) <= selectionCount

/**
 * 各10, 每组各10: the price right behind a match. It stands apart from the patterns that need it, for its markers take
 * longer to compile than all the rest.
 */
function priceBehind(
  { scanText }: Scan,
  { index, 0: surface }: RegExpExecArray,
): { readonly hasOneMarker: boolean } | undefined {
  const price = matchAt(scanText, index + surface.length, PRICE)
  const { second } = price?.groups ?? {}
  return price && { hasOneMarker: second === undefined }
}

const PRICE = new LatePattern(
  `\\s*${LINKED_SYSTEM_PRICING_MARKER}\\s*(?<second>${LINKED_SYSTEM_PRICING_MARKER}\\s*)?${AMOUNT_TEXT}`,
  'uy',
)

// Blanks around a part that may be missing belong to that part: two runs of blanks side by side would hang.
const POOL = `(?<pool>[${ZODIACS}](?:[\\s,、.]*[${ZODIACS}]){1,11})`
const SYSTEM = '复[式试]'
const RUN = `(?<run>${sharedLinkedSystemOrdinalRunPattern})`
const CONTIGUOUS_DIGITS = '(?<heading>[2-5]{2,4}\\s*连)肖?'

const CONTIGUOUS_DIGITS_BEHIND_POOL = new RegExp(`${POOL}\\s*(?:[,、]\\s*)?${SYSTEM}\\s*${CONTIGUOUS_DIGITS}`, 'dgu')
const CONTIGUOUS_DIGITS_BEFORE_POOL = new RegExp(`${SYSTEM}\\s*${CONTIGUOUS_DIGITS}\\s*${POOL}`, 'dgu')
const RUN_BEHIND_POOL = new LatePattern(
  `${POOL}\\s*(?:[,、]\\s*)?(?:(?<system>${SYSTEM})\\s*)?${RUN}(?:\\s*(?<linked>连肖?))?`,
  'dgu',
)
const RUN_BEFORE_POOL = new LatePattern(`${SYSTEM}\\s*${RUN}\\s*连肖?\\s*${POOL}`, 'dgu')
const TAIL_RUN = new LatePattern(
  `${SYSTEM}\\s*(?<heading>${RUN}连尾)\\s*(?<tails>\\d(?:[\\s.,、/-]*\\d){1,9})\\s*尾`,
  'dgu',
)
