/*
 * Turns colours, sizes and parities into attribute tokens, mostly where a price follows. Single
 * colours and parities are read first; then phrases in which several colours share one property
 * replace what was read inside them, and pairs such as 单双 are split last. The steps work together
 * through the board, so their order counts. The ranges of the shared phrases go back to the caller
 * as findings. A 包 in front changes the meaning: it makes a play before numbers or single colours,
 * but stops shared phrases and pairs from being read.
 */
import { LatePattern, rangeOf } from '../../language/late-pattern'
import { mapped } from '../../language/lists'
import { SPACE_OR_SIGN } from '../../language/source-text'
import { slotValue } from '../../numbers/slot-values'
import type { Findings } from '../findings'
import { PACKAGE_EXPLICIT_SELECTION_PATTERN } from '../lexicon/attribute-words'
import { matchAllWhen, matchAllWithLexicalPreflight, matchAt } from '../lexicon/lexical-preflight'
import { PRICING_AMOUNT_BRIDGE_PATTERN } from '../lexicon/price-patterns'
import { EQUIVALENT_PER_SELECTION_MARKER_RUN, MARKED_PRICE } from '../lexicon/pricing-markers'
import {
  COMPACT_OPPOSITE_ATTRIBUTE_PATTERN,
  EXPLICIT_SHARED_WAVE_ATTRIBUTE_PATTERN,
  REVERSED_SHARED_COLOR_ATTRIBUTE_PATTERN,
  SHARED_COLOR_ATTRIBUTE_PATTERN,
} from '../lexicon/selection-phrases'
import { AMOUNT } from '../lexicon/written-amounts'
import type { Scan } from '../scan-setup'
import { captured, overlaps, piecesOf } from '../scan-text'
import { priceValue } from './shared-context'

/** 红绿各10, 红绿单各10, 单双各10: colours, sizes and parities before their price. */
export function colourAttributes(scan: Scan, found: Findings): Partial<Findings> {
  packageNumbers(scan, found)
  coloursBeforePrice(scan, found)
  parities(scan, found)

  // This has to follow the single colours and parities, since it clears away attributes inside
  // each phrase: 红 and 绿 of 红绿单各5 may be waves by now and must become 红单 and 绿单.
  const phrases = SHARED_PROPERTIES.flatMap((pattern) => matchAllWhen(scan.scanText, scan.hasWaveColorSurface, pattern))
  for (const phrase of phrases) sharedProperty(scan, phrase)
  oppositePairs(scan)
  // All the phrases that were matched are reported, also those behind 包 that got no tokens.
  return { sharedColorAttributeRanges: mapped(phrases, rangeOf) }
}

/** 包号01 02各10. */
function packageNumbers({ board, scanText, scanCharacters }: Scan, { annotationRanges }: Findings): void {
  const plays = board.tokens.filter(({ kind }) => kind === '玩法')
  const matches = matchAllWhen(scanText, scanCharacters.has('包'), PACKAGE_BEFORE_PRICED_NUMBERS)
  board.addMatches('玩法', matches, () => '号码', [...annotationRanges, ...plays])
}

/**
 * Between 包号 and the price only digits, blanks and light marks may stand. 包号01 02各10 is a play,
 * while 包号01 02 without a price is not.
 */
const PACKAGE_BEFORE_PRICED_NUMBERS = new LatePattern(
  `${PACKAGE_EXPLICIT_SELECTION_PATTERN}(?=\\s*\\d[\\d\\s.,，、-]*${MARKED_PRICE})`,
  'gu',
)

/** 红绿各5, 蓝色各5, 包红各5: a colour alone is a wave where it has a price. */
function coloursBeforePrice(scan: Scan, { annotationRanges }: Findings): void {
  const { board, scanText } = scan
  const titles = board.tokens.filter(({ kind }) => kind === '玩法' || kind === '彩种')

  for (const match of matchAllWhen(scanText, scan.hasWaveColorSurface, COLOURS_BEFORE_PRICE)) {
    const run = rangeOf(match)
    // A price of 0 proves nothing, so 红各0 gives no wave.
    if (!priceValue(captured(match, 'amount').text) || overlaps(run, annotationRanges)) continue

    const packageWord = matchAt(scanText, run.start, PACKAGE_WORD_BEFORE)
    // A letter or digit right before the colour makes it part of a word, as in 买红各5. A play or
    // lottery name that ends exactly there is a title and not the start of that word, so the
    // colour still counts.
    const continuesWord = matchAt(scanText, run.start, INSIDE_WORD) && !titles.some(({ end }) => end === run.start)
    if (continuesWord && !packageWord) continue

    if (packageWord) {
      const word = captured(packageWord, 'word')
      board.push('玩法', word, '号码')
    }
    // 红肖各5 speaks of zodiacs and not of a wave, and so does a colour with 生肖 right behind it.
    if (/^生?肖/u.test(scanText.slice(run.end))) continue

    // The run is cut into its colours, and the signs between them belong to none: 红色、蓝色 gives 红波
    // on 红色 and 蓝波 on 蓝色.
    for (const colour of piecesOf({ text: match[0], ...run }, /[红绿蓝]色?/gu)) {
      board.push('属性', colour, `${colour.text.charAt(0)}波`, ['ontology.attribute.wave'])
    }
  }
}

const COLOUR = '[红绿蓝]色?'
const GAP = `${SPACE_OR_SIGN}*`

/** It begins at the first colour of a run, else a long one would be read again from each of them. */
const COLOURS_BEFORE_PRICE = new LatePattern(
  `(?=${COLOUR})(?<!${COLOUR}${GAP})${COLOUR}(?:${GAP}${COLOUR})*` +
    `(?=${GAP}${EQUIVALENT_PER_SELECTION_MARKER_RUN}${PRICING_AMOUNT_BRIDGE_PATTERN}` +
    `${AMOUNT})`,
  'dgu',
)

const INSIDE_WORD = /(?<=[\p{L}\p{N}])/uy
/**
 * 包 must touch the colour and begin its word: 包红 passes, but in 买包红 a letter stands before 包.
 */
const PACKAGE_WORD_BEFORE = /(?<=(?<![\p{L}\p{N}])(?<word>包))/duy

/** 双号各5, 双号、05各5, 红波单各5. */
function parities({ board, scanText }: Scan, { annotationRanges }: Findings): void {
  const attributes = board.tokens.filter(({ kind }) => kind === '属性')
  board.addMatches(
    '属性',
    matchAllWithLexicalPreflight(scanText, PARITY),
    (_, raw) => slotValue('attribute', raw, `${raw.charAt(0)}数`),
    [...annotationRanges, ...attributes],
  )
}

/**
 * Three cases. 双 before 号各 or 号每 is taken without its 号; 单号 or 双号 before a further item is taken
 * whole, unless a letter precedes it; and 单 or 双 behind a wave needs a price sign or the end of
 * the text. The first character gives the value, so 双 and 双号 both become 双数.
 */
const PARITY =
  /双(?=号[各每])|(?<!\p{L})[单双]号(?=[\s、,，和]*[\d大小单双红绿蓝])|(?<=[红绿蓝]波)[单双](?=\s*(?:[各每加+]|$))/gu

/**
 * Each of these patterns needs a group named property, which sharedProperty reads.
 */
const SHARED_PROPERTIES = [
  SHARED_COLOR_ATTRIBUTE_PATTERN,
  REVERSED_SHARED_COLOR_ATTRIBUTE_PATTERN,
  EXPLICIT_SHARED_WAVE_ATTRIBUTE_PATTERN,
]

/** 红绿单, 单的红绿, 红波、绿波的单: 红单 and 绿单, whatever was read there before. */
function sharedProperty(scan: Scan, match: RegExpExecArray): void {
  const { board, scanText } = scan
  const phrase = rangeOf(match)
  if (matchAt(scanText, phrase.start, PACKAGE_BEFORE)) return

  // Only attributes and noise that lie wholly inside the phrase go. A play in it stays, and so
  // does a token that reaches past its edge.
  board.removeWhere(
    ({ kind, start, end }) => (kind === '属性' || kind === '噪声') && start >= phrase.start && end <= phrase.end,
  )
  const property = captured(match, 'property').text
  const kindOfProperty = /[单双]/u.test(property)
    ? 'attribute.intersection.compact-color-parity'
    : 'attribute.intersection.compact-color-size'

  // Together the attributes hold the whole phrase.
  const colours = piecesOf({ text: match[0], ...phrase }, /[红绿蓝]/gu)
  for (const [index, colour] of colours.entries()) {
    // Each attribute runs up to the next colour, the first begins with the phrase and the last
    // ends with it. 单的红绿 has colours at 2 and 3, which gives 单的红 from 0 to 3 and 绿 from 3 to 4; in
    // 红绿单 the 单 falls to 绿.
    const start = index === 0 ? phrase.start : colour.start
    const end = colours[index + 1]?.start ?? phrase.end
    board.push('属性', { start, end }, colour.text + property, [kindOfProperty])
  }
}

/**
 * Tried at one offset, it looks back over any blanks, so 包 红绿单 is passed over just like 包红绿单.
 */
const PACKAGE_BEFORE = /(?<=包\s*)/uy

/** 单双各5, 大小单双各5: each by itself. */
function oppositePairs({ board, scanText, hasSizeParitySurface }: Scan): void {
  for (const match of matchAllWhen(scanText, hasSizeParitySurface, COMPACT_OPPOSITE_ATTRIBUTE_PATTERN)) {
    if (matchAt(scanText, match.index, PACKAGE_BEFORE)) continue
    // Each character is an attribute of its own: 大小单双 gives 大数, 小数, 单数 and 双数, and no combination
    // such as 大单.
    for (const opposite of piecesOf(captured(match, 'pairs'), /./gu)) {
      board.push('属性', opposite, `${opposite.text}数`, ['ontology.attribute.compact-opposites.parallel-union'])
    }
  }
}
