/*
 * Reads words that stand for several zodiacs or numbers at once, together with their price, and
 * puts the result on the board. For zodiac families the places come from the findings, so these
 * have to be collected first. For each of them the text around it is gathered into a
 * `FamilyOrder`, then it is decided whether this makes an order, and only then are tokens written.
 * The second pass is independent of the families: it looks for number attributes followed by 包 and
 * adds nothing but the amount.
 */
import { decimalText } from '../../gameplay/exact-amounts'
import { LatePattern, type Pattern } from '../../language/late-pattern'
import { isWithin, type SourceRange } from '../../language/source-text'
import type { Findings } from '../findings'
import { PACKAGE_NUMBER_SIZE_CLASSIFIER_PATTERN } from '../lexicon/attribute-words'
import { matchAllWhen, matchAt, selectLexicalPattern } from '../lexicon/lexical-preflight'
import { ATTRIBUTE_POSTFIX_ZODIAC_PRICE_PATTERN } from '../lexicon/price-patterns'
import { ZODIAC_EACH_MARKER_PATTERN } from '../lexicon/pricing-markers'
import { DIRECT_REGION_PATTERN } from '../lexicon/region-words'
import { AMOUNT, semanticAmountValue, UNIT_TEXT } from '../lexicon/written-amounts'
import { isSemanticExplicitPerNumberPricingSurface } from '../roles/per-number-pricing'
import { type GameplayMatch, pricingRangeFrom, type Scan } from '../scan-setup'
import { type Captured, captured } from '../scan-text'
import { beginsList, priceValue } from './shared-context'

/** 包家禽10, 家禽各肖10, 大数包100: a word for many zodiacs or numbers with its price. */
export function zodiacPackages(scan: Scan, found: Findings): void {
  zodiacFamilies(scan, found.zodiacAttributeAliasRanges)
  reversedPackagePrices(scan)
}

function zodiacFamilies(scan: Scan, families: readonly SourceRange[]): void {
  // A play that lies inside a family word is part of that word. If it were kept, it could count as
  // an earlier play that claims a later family.
  const plays = scan.gameplayMatches.filter((play) => !families.some((family) => isWithin(play, family)))
  for (const [index, family] of families.entries()) {
    const order = familyOrder(scan, family)
    // A package word is enough by itself: 包家禽 is an order without a price, and 特码家禽包10 is one in
    // spite of the 特码 before it. Without that word there must be a price or marker that belongs to
    // neither a list nor an earlier play.
    const isOrder =
      order.packageWord !== undefined ||
      (hasPrice(order) && !continuesList(scan, family, families[index - 1]) && !belongsToPlay(scan, family, plays))
    if (isOrder) pushFamilyOrder(scan, family, order)
  }
}

/** What stands around a word for several zodiacs. */
interface FamilyOrder {
  /** 包家禽, 家禽包 */
  readonly packageWord?: Captured | undefined
  /** 家禽10 */
  readonly amount?: Captured | undefined
  /** 家禽各肖10 */
  readonly zodiacMarker?: Captured | undefined
  /** 家禽各10肖 */
  readonly postfixMarker?: Captured | undefined
}

function familyOrder(scan: Scan, family: SourceRange): FamilyOrder {
  const { amountScanText, scanText } = scan
  // The word before the family is tried first, and the one behind it only if there is none.
  const word =
    matchAt(scanText, family.start, PACKAGE_WORD_BEFORE) ?? matchAt(scanText, family.end, PACKAGE_WORD_BEHIND)
  const packageWord = word && captured(word, 'word')
  // The price is looked for behind whichever ends later. In 家禽包10 the family ends at 2 and 包 at 3,
  // so the search starts at 3. In 包家禽10 包 ends at 1 and the family at 3, which also gives 3.
  const priceStart = Math.max(family.end, packageWord?.end ?? 0)
  // The offset was found in `scanText` but is used in `amountScanText`, so both texts must keep
  // the same positions.
  const match = matchAt(amountScanText, priceStart, AMOUNT_HERE)
  const amount = match && captured(match, 'amount')
  // The 二 of 家禽二连肖 is part of the play.
  const isInPlay = scan.gameplayMatches.some((play) => amount && isWithin(amount, play))
  const isPrice = amount && !isInPlay && !beginsList(scanText, amount)
  return {
    packageWord,
    amount: isPrice ? amount : undefined,
    zodiacMarker: markerBehind(scan, priceStart, ZODIAC_EACH_MARKER_PATTERN),
    postfixMarker: postfixMarkerBehind(scan, priceStart),
  }
}

/**
 * The match itself is empty: it sits at the start of the family, and the lookbehind captures the 包
 * before it.
 */
const PACKAGE_WORD_BEFORE = /(?<=(?<word>包)\s*)/duy
const PACKAGE_WORD_BEHIND = /\s*(?<word>包)/duy
const AMOUNT_HERE = new RegExp(`\\s*(?:共\\s*)?${AMOUNT}`, 'duy')

/** 家禽各10肖. But 家禽每个号10肖 prices numbers. */
function postfixMarkerBehind(scan: Scan, offset: number): Captured | undefined {
  const marker = pricingRangeFrom(scan, offset)
  // The marker found may stand much further on. It counts only if nothing but blanks lie between
  // it and the offset.
  if (!marker || scan.scanText.slice(offset, marker.start).trim() !== '') return undefined

  const pattern = selectLexicalPattern(scan.scanText, ATTRIBUTE_POSTFIX_ZODIAC_PRICE_PATTERN)
  const postfixMarker = markerBehind(scan, offset, pattern)
  return postfixMarker && !isSemanticExplicitPerNumberPricingSurface(postfixMarker.text) ? postfixMarker : undefined
}

/** The group `marker` of a pattern that is tried at the start of a text. */
function markerBehind({ scanText }: Scan, offset: number, pattern: Pattern): Captured | undefined {
  // The pattern sees the rest of the text as if it were a whole text, so its positions count from
  // the offset. In 家禽各肖10 the offset is 2, and the marker at 0 to 2 becomes 2 to 4.
  const match = pattern.exec(scanText.slice(offset))
  if (!match) return undefined
  const { text, start, end } = captured(match, 'marker')
  return { text, start: offset + start, end: offset + end }
}

const hasPrice = ({ amount, zodiacMarker, postfixMarker }: FamilyOrder): boolean =>
  (amount ?? zodiacMarker ?? postfixMarker) !== undefined

/** 家禽、野兽10: the price is that of the whole list. */
const continuesList = ({ scanText }: Scan, family: SourceRange, previous: SourceRange | undefined): boolean =>
  previous !== undefined && /^[ \t,、]*$/.test(scanText.slice(previous.end, family.start))

/** 特码家禽10 is an order of 特码; in 特码01各5家禽10 that play has its price already. */
function belongsToPlay(scan: Scan, family: SourceRange, plays: readonly GameplayMatch[]): boolean {
  // The last match that starts before the family is the nearest one, provided the plays are in the
  // order of the text.
  const play = plays.findLast(({ start }) => start < family.start)
  const marker = play && pricingRangeFrom(scan, play.start + 1)
  // In 特码01各5家禽10 the marker 各 ends at 5 and the family starts at 6, so 特码 is done. With no
  // marker, or one that ends behind the start of the family, the play is still waiting for its
  // price and takes the family as its selection.
  return play !== undefined && (marker === undefined || marker.end > family.start)
}

function pushFamilyOrder({ board, scanText }: Scan, family: SourceRange, order: FamilyOrder): void {
  const { packageWord, amount, zodiacMarker, postfixMarker } = order
  const { start, end } = family
  board.push('属性', family, scanText.slice(start, end), ['ontology.attribute.zodiac-family'])

  // The package word outweighs a marker: with 包 the play is the package of six, whatever follows.
  // Without it, a marker for each zodiac makes it 特肖, and a bare amount makes it 六肖中特.
  const gameplay = !packageWord && (zodiacMarker ?? postfixMarker) ? PER_ZODIAC : SIX_ZODIACS
  if (packageWord) board.push(gameplay.kind, packageWord, gameplay.normalized, gameplay.knowledgeIds)
  // The family names the play as well, so both tokens have the same place.
  else board.append({ ...gameplay, start, end })

  if (zodiacMarker) {
    board.push('介词', zodiacMarker, zodiacMarker.text, ['ontology.pricing.per-selection', 'pricing.per-selection'])
  }
  if (postfixMarker) board.push('介词', postfixMarker, postfixMarker.text, ['pricing.per-selection'])
  // The amount must follow directly, so 家禽各肖10 and 家禽各10肖 end here without a 金额.
  if (!amount) return

  const value = semanticAmountValue(amount.text)
  // Text that looks like an amount but gives no finite number is kept as noise, so its place still
  // has a token.
  if (Number.isFinite(value)) board.push('金额', amount, decimalText(value), ['ontology.amount.six-zodiac-package'])
  else board.push('噪声', amount, 'malformed-mixed-amount', ['ontology.amount.malformed-mixed-operand'])
}

const PER_ZODIAC = {
  kind: '玩法',
  normalized: '特肖',
  knowledgeIds: ['ontology.gameplay.zodiac-attribute-per-zodiac'],
} as const

const SIX_ZODIACS = {
  kind: '玩法',
  normalized: '六肖中特',
  knowledgeIds: ['ontology.gameplay.six-zodiac-attribute-package'],
} as const

/** 大数包100: the package word stands behind what it packs. */
function reversedPackagePrices(scan: Scan): void {
  for (const match of matchAllWhen(scan.amountScanText, scan.scanCharacters.has('包'), REVERSED_PACKAGE_PRICE)) {
    const amount = captured(match, 'amount')
    const value = priceValue(amount.text)
    // Zero gives no token: 大数包0 leaves the board empty.
    if (value) scan.board.push('金额', amount, value)
  }
}

const REVERSED_PACKAGE = `(?:[大小单双]数|[红绿蓝][波大小单双]|合[单双]|${PACKAGE_NUMBER_SIZE_CLASSIFIER_PATTERN})\\s*包`
/**
 * The end is a lookahead, so a second package directly behind the first is left for the next
 * match. In 红波包50 合双包80 both prices are found.
 */
const REVERSED_PACKAGE_PRICE = new LatePattern(
  `${REVERSED_PACKAGE}\\s*${AMOUNT}` +
    `(?=\\s*${UNIT_TEXT}?(?:[,，。;；!！?？\\s]|$|${DIRECT_REGION_PATTERN}|${REVERSED_PACKAGE}))`,
  'dgu',
)
