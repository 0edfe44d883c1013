// Not built yet.
import type { GameplayCapability } from '../gameplay/capability-rules'
import type { SourceRange } from '../language/source-text'
import type { SemanticEvidenceKind } from './evidence-token'
import { buildAmountScanText, type MarkerRange, normalizedText } from './scan-text'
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
  readonly hasZodiacSurface: boolean
  readonly hasFragmentedGameplaySurface: boolean
  readonly hasWaveColorSurface: boolean
  readonly hasSizeParitySurface: boolean
  readonly hasLinkedSystemSurface: boolean
  readonly hasPlaceCommandSurface: boolean

  /** Offsets of each 十 that parts two numbers. */
  readonly numericFlankedTen: ReadonlySet<number>
  /** Offsets of each 十 that parts the numbers of a priced list. */
  readonly governedTenSeparators: ReadonlySet<number>

  /** 平兔肖, 平特兔特肖: a 平 play around its zodiac. */
  readonly pingZodiacPostfixMatches: readonly MarkerRange[]
  /** The closing 肖 of these, which names no play of its own. */
  readonly occupiedPingPostfixRanges: readonly SourceRange[]
  readonly gameplayMatches: readonly GameplayMatch[]
  readonly gameplayRanges: readonly SourceRange[]
  /** 一门, 每门钱, 门各: a 门 that is no unit of business. */
  readonly nonBusinessDoorRanges: readonly SourceRange[]
  readonly lexicalDeclaredTotalRanges: readonly SourceRange[]
  readonly governedPlaceCommandRanges: readonly SourceRange[]

  /** Price markers that begin with 一 right behind a play. */
  readonly gameplayAdjacentPricingRanges: readonly MarkerRange[]
  /** Every price marker in the order of the text; those right behind a play follow at the end. */
  readonly lexicalPricingRanges: readonly MarkerRange[]
  /** 一个, 1个号: those of them that name a quantity. */
  readonly quantityPricingRanges: readonly MarkerRange[]
  /** Those of them that do not begin inside a play. */
  readonly distributivePricingRanges: readonly MarkerRange[]

  /** 共100元, 合计：50. Searches; flag g. */
  readonly declaredTotalPattern: RegExp
  /** The whole operand behind a price marker. Tried at the start of a text. */
  readonly completeNumericOperand: RegExp
  /** A text that is nothing but a list of numbers. */
  readonly commaSiblingPool: RegExp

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
  return {
    sourceText,
    scanText,
    amountScanText: buildAmountScanText(sourceText, scanText),
    scanCharacters: new Set(scanText),
    hasZodiacSurface: false,
    hasFragmentedGameplaySurface: false,
    hasWaveColorSurface: false,
    hasSizeParitySurface: false,
    hasLinkedSystemSurface: false,
    hasPlaceCommandSurface: false,
    numericFlankedTen: new Set(),
    governedTenSeparators: new Set(),
    pingZodiacPostfixMatches: [],
    occupiedPingPostfixRanges: [],
    gameplayMatches: [],
    gameplayRanges: [],
    nonBusinessDoorRanges: [],
    lexicalDeclaredTotalRanges: [],
    governedPlaceCommandRanges: [],
    gameplayAdjacentPricingRanges: [],
    lexicalPricingRanges: [],
    quantityPricingRanges: [],
    distributivePricingRanges: [],
    declaredTotalPattern: /(?!)/g,
    completeNumericOperand: /(?!)/,
    commaSiblingPool: /(?!)/,
    board: new TokenBoard(sourceText),
  }
}

/** 一个, 1个号: the first tokens on the board, so that no recogniser reads the quantity as a number. */
export function distributiveQuantities(scan: Scan): void {}

/** The last play whose name ends at a place or before it. */
export const gameplayBefore = (scan: Scan, offset: number): GameplayMatch | undefined =>
  scan.gameplayMatches.findLast(({ end }) => end <= offset)

/** The last play whose name begins before a place, and which may reach over it. */
export const gameplayBegunBefore = (scan: Scan, offset: number): GameplayMatch | undefined =>
  scan.gameplayMatches.findLast(({ start }) => start < offset)

/** Whether a line cancels, refuses, or has its play or total already, so that a bare 打 is no price word there. */
export const lineHasBlockingPlayContext = (scan: Scan, line: MarkerRange): boolean =>
  BLOCKING_WORD.test(line.surface) ||
  scan.board.tokens.some(({ kind, start, end }) => BLOCKING_KINDS.has(kind) && start >= line.start && end <= line.end)

const BLOCKING_WORD = /打错|打消|撤销|取消|不要|不打|算式/

const BLOCKING_KINDS: ReadonlySet<SemanticEvidenceKind> = new Set(['玩法', '撤销', '否定', '合计'])
