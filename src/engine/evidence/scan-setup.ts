import type { GameplayCapability } from '../gameplay/capability-rules'
import { resolveSemanticGameplayCapability } from '../gameplay/gameplay-capabilities'
import { LatePattern, rangeOf } from '../language/late-pattern'
import { countWhile, mapped } from '../language/lists'
import { oncePer, oncePerText } from '../language/once-per'
import { HOLDS_WORDS, isWithin, rangeKey, type SourceRange } from '../language/source-text'
import { DECLARED_TOTAL_HEAD } from '../language/total-words'
import type { SemanticEvidenceKind } from './evidence-token'
import { ANY_ZODIAC } from './lexicon/attribute-words'
import { PLACE_COMMAND_SCAN_PATTERN, PLACE_COMMAND_SURFACES } from './lexicon/command-words'
import { GAMEPLAY_EVIDENCE_PATTERN, gameplayValue, mayHoldFragmentedGameplay } from './lexicon/gameplay-words'
import { matchAllWhen, matchedPlaces } from './lexicon/lexical-preflight'
import {
  COMPOSITION_PRICING_BY_SURFACE,
  EACH_MARKER_PATTERN,
  LEADING_EACH_MARKER_PATTERN,
} from './lexicon/pricing-markers'
import { PING_ZODIAC_POSTFIX_GAMEPLAY_PATTERN } from './lexicon/selection-phrases'
import { PRICE_TEXT, UNIT_TEXT } from './lexicon/written-amounts'
import {
  buildAmountScanText,
  captured,
  firstFrom,
  lastBefore,
  type MarkerRange,
  matchedRange,
  normalizedText,
  overlaps,
} from './scan-text'
import { TokenBoard } from './token-board'

/** What every recogniser and repair may read of one message. All of it stands from the start; only the board changes. */
export interface Scan {
  readonly sourceText: string
  /** The message in one writing, character for character. */
  readonly scanText: string
  /** The same with 。 and ， as written, for they end an amount. */
  readonly amountScanText: string
  /** The characters of the scan text: ask them before a pattern runs. */
  readonly scanCharacters: ReadonlySet<string>

  // Families of recognisers that have nothing to find where the flag is false.
  readonly hasWords: boolean
  readonly hasZodiacSurface: boolean
  readonly hasFragmentedGameplaySurface: boolean
  readonly hasWaveColorSurface: boolean
  readonly hasSizeParitySurface: boolean
  readonly hasLinkedSystemSurface: boolean
  readonly hasPlaceCommandSurface: boolean
  /** 元, 文, #: without one there is neither 10元 nor 各文10. */
  readonly hasMoneyUnit: boolean

  /** 平兔肖, 平特兔特肖: a 平 play around its zodiac. */
  readonly pingZodiacPostfixMatches: readonly MarkerRange[]
  readonly gameplayMatches: readonly GameplayMatch[]
  /** 一门, 每门钱, 门各: a 门 that is no unit of business. */
  readonly nonBusinessDoorRanges: readonly SourceRange[]
  readonly lexicalDeclaredTotalRanges: readonly SourceRange[]
  readonly governedPlaceCommandRanges: readonly SourceRange[]

  /** Price markers that begin with 一 right behind a play. */
  readonly gameplayAdjacentPricingRanges: readonly MarkerRange[]
  /** Every price marker in the order of the text; those right behind a play follow at the end. */
  readonly lexicalPricingRanges: readonly MarkerRange[]
  /** 一个, 1个号: those of them that name a quantity and do not begin inside a play. */
  readonly distributivePricingRanges: readonly MarkerRange[]

  readonly board: TokenBoard
}

/** The name of a play as the message has it. */
export interface GameplayMatch extends MarkerRange {
  /** Its name in the catalog. */
  readonly gameplay: string
  readonly capability?: GameplayCapability
}

/** All that is worked out before the first recogniser. The board is empty. */
export function setUpScan(sourceText: string): Scan {
  const scanText = normalizedText(sourceText)
  const amountScanText = buildAmountScanText(sourceText, scanText)
  const scanCharacters: ReadonlySet<string> = new Set(scanText)
  const hasWords = HOLDS_WORDS.test(scanText)
  const hasZodiacSurface = hasWords && ZODIAC.test(scanText)
  const hasPlaceCommandSurface = hasWords && PLACE_COMMAND_SURFACES.some((command) => scanText.includes(command))

  const mayHavePostfix = hasZodiacSurface && scanCharacters.has('平')
  const pingPostfixes = matchAllWhen(scanText, mayHavePostfix, PING_ZODIAC_POSTFIX_GAMEPLAY_PATTERN)
  // Their closing 肖 names no play of its own.
  const occupiedPingPostfixRanges = pingPostfixes
    .map((match) => captured(match, 'postfix'))
    .flatMap(({ text, start, end }) => (text === '肖' ? [{ start, end }] : []))
  const gameplays = mapped(matchAllWhen(scanText, hasWords, GAMEPLAY_EVIDENCE_PATTERN), matchedRange)
  const gameplayMatches = mapped(
    gameplays.filter((range) => !overlaps(range, occupiedPingPostfixRanges)),
    gameplayMatch,
  )
  const governedPlaceCommandRanges = matchAllWhen(scanText, hasPlaceCommandSurface, PLACE_COMMAND_SCAN_PATTERN).map(
    rangeOf,
  )
  return {
    sourceText,
    scanText,
    amountScanText,
    scanCharacters,
    hasWords,
    hasZodiacSurface,
    hasFragmentedGameplaySurface: hasWords && mayHoldFragmentedGameplay(scanText),
    hasWaveColorSurface: hasWords && /[红绿蓝兰]/u.test(scanText),
    hasSizeParitySurface: hasWords && /[大小单双]/u.test(scanText),
    hasLinkedSystemSurface: /复[式试]/u.test(scanText),
    hasPlaceCommandSurface,
    hasMoneyUnit: hasWords && MONEY_UNIT.test(scanText),
    pingZodiacPostfixMatches: mapped(pingPostfixes, matchedRange),
    gameplayMatches,
    nonBusinessDoorRanges: matchAllWhen(scanText, scanCharacters.has('门'), NON_BUSINESS_DOOR).map(rangeOf),
    lexicalDeclaredTotalRanges: mapped(matchAllWhen(amountScanText, hasWords, DECLARED_TOTAL), rangeOf),
    governedPlaceCommandRanges,
    ...pricingRanges(scanText, gameplayMatches, governedPlaceCommandRanges),
    board: new TokenBoard(sourceText),
  }
}

const ZODIAC = new RegExp(ANY_ZODIAC, 'u')
const MONEY_UNIT = new RegExp(UNIT_TEXT, 'u')

function gameplayMatch(range: MarkerRange): GameplayMatch {
  const gameplay = gameplayValue(range.surface)
  const capability = resolveSemanticGameplayCapability(gameplay)
  return { gameplay, ...(capability && { capability }), ...range }
}

const NON_BUSINESS_DOOR = /一门|每门钱?|(?<![澳奥噢\d])门各|门门/gu

// The blanks belong to the words before them: one long run of blanks could else be shared out in too many ways.
// In 王总 01各10 the 01 is played: no total begins with 0 and another digit.
export const DECLARED_TOTAL = new LatePattern(
  `${DECLARED_TOTAL_HEAD}\\s*(?:(?:是|为|等于)\\s*)?(?:[:：=]\\s*)?(?!0\\d)${PRICE_TEXT}`,
  'gu',
)

type PricingRanges = Pick<Scan, 'gameplayAdjacentPricingRanges' | 'lexicalPricingRanges' | 'distributivePricingRanges'>

function pricingRanges(
  scanText: string,
  gameplays: readonly GameplayMatch[],
  placeCommands: readonly SourceRange[],
): PricingRanges {
  const markers = eachMarkersIn(scanText)
  const gameplayAdjacentPricingRanges = gameplays.flatMap(({ end }) => quantityMarkerAt(scanText, end) ?? [])

  const known = new Set(gameplayAdjacentPricingRanges.length > 0 ? markers.map(rangeKey) : [])
  const lexicalPricingRanges = [
    ...markers,
    ...gameplayAdjacentPricingRanges.filter((marker) => !known.has(rangeKey(marker))),
  ].filter((marker) => !overlaps(marker, placeCommands))

  const distributivePricingRanges = lexicalPricingRanges.filter(
    ({ start, surface }) =>
      /[一1]/u.test(surface) &&
      COMPOSITION_PRICING_BY_SURFACE.has(surface) &&
      !overlaps({ start, end: start }, gameplays),
  )
  return { gameplayAdjacentPricingRanges, lexicalPricingRanges, distributivePricingRanges }
}

/** Every 各, 每个号 and the like. Several recognisers ask for those of the same text. */
export const eachMarkersIn = oncePerText((text) => matchedPlaces(text, EACH_MARKER_PATTERN))

/** 三中三一个10: behind a numeral 一个 is no marker, but here the numeral belongs to the play. */
function quantityMarkerAt(scanText: string, start: number): MarkerRange | undefined {
  if (scanText[start] !== '一') return undefined
  const surface = LEADING_EACH_MARKER_PATTERN.exec(scanText.slice(start))?.[0]
  return surface && !/^一号/u.test(surface) ? { start, end: start + surface.length, surface } : undefined
}

/** 一个, 1个号: the first tokens on the board, so that no recogniser reads the quantity as a number. */
export function distributiveQuantities(scan: Scan): void {
  for (const { start, end, surface } of scan.distributivePricingRanges) {
    const alias = COMPOSITION_PRICING_BY_SURFACE.get(surface)
    const knowledgeIds = [...(alias ? [alias.knowledgeId] : []), 'ontology.pricing.distributive-quantity' as const]
    scan.board.put('介词', { start, end }, surface, knowledgeIds)
  }
}

/** The last play whose name ends at a place or before it. */
export const gameplayBefore = ({ gameplayMatches }: Scan, offset: number): GameplayMatch | undefined =>
  lastBefore(gameplayMatches, offset)

/** The last play whose name begins before a place, and which may reach over it. */
export const gameplayBegunBefore = ({ gameplayMatches }: Scan, offset: number): GameplayMatch | undefined =>
  gameplayMatches[countWhile(gameplayMatches, ({ start }) => start < offset) - 1]

/** The next price marker that begins at a place or behind it. */
export const pricingRangeFrom = (scan: Scan, offset: number): MarkerRange | undefined =>
  firstFrom(pricingRangesInOrder(scan), offset)

/** The last price marker that begins before a place, and which may reach over it. */
export function pricingRangeBegunBefore(scan: Scan, offset: number): MarkerRange | undefined {
  const markers = pricingRangesInOrder(scan)
  return markers[countWhile(markers, ({ start }) => start < offset) - 1]
}

const pricingRangesInOrder = oncePer((scan: Scan) => scan.lexicalPricingRanges.toSorted((a, b) => a.start - b.start))

/** Whether a line cancels, refuses, or has its play or total already, so that a bare 打 is no price word there. */
export const lineHasBlockingPlayContext = (scan: Scan, line: MarkerRange): boolean =>
  BLOCKING_WORD.test(line.surface) ||
  scan.board.tokens.some((token) => BLOCKING_KINDS.has(token.kind) && isWithin(token, line))

const BLOCKING_WORD = /打错|打消|撤销|取消|不要|不打|算式/

const BLOCKING_KINDS: ReadonlySet<SemanticEvidenceKind> = new Set(['玩法', '撤销', '否定', '合计'])
