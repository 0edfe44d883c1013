import { LatePattern } from '../../language/late-pattern'
import { countWhile } from '../../language/lists'
import { masked, matching, type SourceRange } from '../../language/source-text'
import { HAN_NUMERALS } from '../../numbers/han-numerals'
import { slotValue } from '../../numbers/slot-values'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { hasKnowledge, type SemanticEvidence, type Tokens } from '../evidence-token'
import { singleAttributeHasSelectionRole } from '../finders/special-number-relations'
import type { Findings } from '../findings'
import { NUMBER_ATTRIBUTE_SLOT_PATTERN, SINGLE_ATTRIBUTE_PATTERN } from '../lexicon/attribute-words'
import { matchAllWhen, matchAllWithLexicalPreflight } from '../lexicon/lexical-preflight'
import { COMPLETE_PRICING_AMOUNT_BRIDGE_PATTERN } from '../lexicon/price-patterns'
import { EACH_MARKER } from '../lexicon/pricing-markers'
import { AMOUNT_AND_UNIT, AMOUNT_TEXT, chineseAmountValue } from '../lexicon/written-amounts'
import { pricingRangeBegunBefore, type Scan } from '../scan-setup'
import { captured, capturedIfAny, overlaps, piecesWithin } from '../scan-text'
import type { MatchNormalizer } from '../token-board'
import { type TokenIndex, tokenIndex } from '../token-index'
import { familyOf } from '../token-questions'

/** 红波, 单数, 3尾, 大: attributes as words, and the plays before the tails of a 平尾 order. */
export function attributeSlots(scan: Scan, found: Findings): void {
  pingTailGameplays(scan, found)
  writtenAttributes(scan, found)
  singleAttributes(scan, found)
  packageSizesAndParities(scan, found)
  pricedSizesAndParities(scan, found)
}

/** 平特 平尾 3尾各10: all words for the play before the tails are one. */
function pingTailGameplays({ board, sourceText }: Scan, { tailShapes }: Findings): void {
  if (tailShapes.length === 0) return

  const tokens = tokenIndex([...board.tokens])
  const words = tokens
    .ofKind('玩法')
    .filter((word) => PING_PLAYS.has(word.normalized) && !closesOrder(word))
    .toSorted((a, b) => a.start - b.start)
  // The 平特： of 平特：8尾100 may head the signs below, too.
  const lastSign = Math.max(...Array.from(ZODIAC_TEXT, (sign) => sourceText.lastIndexOf(sign)))
  const replaced = new Set<SemanticEvidence>()
  let earlierTail = -1
  for (const { kind, play: governing, tails } of tailShapes) {
    if (kind !== 'ping') continue
    for (const play of playsBesideGoverning(tokens, governing)) replaced.add(play)

    const tailStart = tails[0]?.start ?? sourceText.length
    const separators = tailStart < lastSign ? CHAIN_SEPARATORS : CHAIN_SEPARATORS_OR_COLON
    const chain: SemanticEvidence[] = []
    for (const word of backwardsFrom(words, tailStart)) {
      if (word.end <= earlierTail) break
      if (replaced.has(word)) continue
      if (!separators.test(sourceText.slice(word.end, chain[0]?.start ?? tailStart))) break
      chain.unshift(word)
    }
    earlierTail = tailStart

    const [first] = chain
    const last = chain.at(-1)
    if (!first || !last) continue
    for (const word of chain) replaced.add(word)
    board.append({ ...first, end: last.end, normalized: '平尾', knowledgeIds: ['gameplay.ping-tail'] })
  }
  board.removeWhere((token) => replaced.has(token))
}

/** 鼠10平, and then 平尾3尾20. */
const closesOrder = (play: SemanticEvidence): boolean =>
  hasKnowledge(play, 'ontology.gameplay.compact-ping-local-price-relation')

/** Other names of the play on the place where the order itself has told it. */
function playsBesideGoverning(tokens: TokenIndex, place: SourceRange | undefined): Tokens {
  if (!place) return []
  const plays = tokens.startingAt(place.start).filter(({ kind, end }) => kind === '玩法' && end === place.end)
  const governing = plays.find(
    (play) => play.normalized === '平尾' && hasKnowledge(play, 'structure.compact-ping-tail'),
  )
  return plays.filter((play) => play !== governing)
}

function* backwardsFrom(words: Tokens, offset: number): Iterable<SemanticEvidence> {
  for (let place = countWhile(words, ({ start }) => start < offset) - 1; place >= 0; place -= 1) {
    const word = words[place]
    if (word) yield word
  }
}

const PING_PLAYS: ReadonlySet<string> = new Set(['平特一肖', '平尾'])
const CHAIN_SEPARATORS = /^[\s,，、.。]*$/u
const CHAIN_SEPARATORS_OR_COLON = /^[\s,，、.。:：]*$/u

/** 红波, 家禽, 3尾. Other attributes may have the same place; equal ones become one in the end. */
function writtenAttributes(scan: Scan, found: Findings): void {
  const { board } = scan
  const matches = matchAllWithLexicalPreflight(textWithoutGameplayNumerals(scan), NUMBER_ATTRIBUTE_SLOT_PATTERN)
  if (matches.length === 0) return

  const gameplays = board.tokens.filter(
    ({ kind, normalized }) => kind === '玩法' && PLAYS_WITH_NUMERALS.has(familyOf({ normalized })),
  )
  const opposites = board.tokens.filter((token) =>
    hasKnowledge(token, 'ontology.attribute.compact-opposites.parallel-union'),
  )
  const isAttribute = ({ index, 0: surface }: RegExpExecArray): boolean =>
    !(STARTS_WITH_NUMERAL.test(surface) && isPricedBefore(scan, index)) &&
    !(surface === '六合' && scan.scanText.startsWith('彩', index + surface.length)) // 澳门六合彩 names the draw
  board.addMatches('属性', matches.filter(isAttribute), attributeSlotValue, [
    ...found.annotationRanges,
    ...found.directRegionRanges,
    ...gameplays,
    ...opposites,
    ...found.tailSelectionRanges,
    ...found.compactRunRanges,
    ...found.prefixedAttributeRanges,
    ...found.compactHeadRanges,
    ...found.sharedColorAttributeRanges,
  ])
}

const PLAYS_WITH_NUMERALS: ReadonlySet<string | undefined> = new Set(['linked-tail', 'ping-tail', 'number-combination'])

const attributeSlotValue: MatchNormalizer = (surface, raw) => {
  const compact = surface.replace(/\s/gu, '')
  return slotValue('attribute', compact, slotValue('attribute', raw, compact))
}

/** The 三 of 二中三 belongs to the play: no attribute begins with it. */
function textWithoutGameplayNumerals({ board, scanText }: Scan): string {
  const plays = board.tokens.filter(({ kind }) => kind === '玩法')
  return masked(
    scanText,
    plays.flatMap((play) => piecesWithin(scanText, play, NUMERALS)),
  )
}

const NUMERAL = `[0-9${HAN_NUMERALS}]`
const NUMERALS = new RegExp(`${NUMERAL}+`, 'gu')
const STARTS_WITH_NUMERAL = new RegExp(`^${NUMERAL}`, 'u')

/** Whether a price marker governs what begins at a place: in 各 5头 the 5 is its amount. */
export function isPricedBefore(scan: Scan, offset: number): boolean {
  const marker = pricingRangeBegunBefore(scan, offset)
  return marker !== undefined && COMPLETE_PRICING_AMOUNT_BRIDGE_PATTERN.test(scan.scanText.slice(marker.end, offset))
}

/** 大, 金: one character, where its neighbours make a selection of it. */
function singleAttributes({ board, scanText }: Scan, found: Findings): void {
  const excluded = [
    ...found.annotationRanges,
    ...found.tailSelectionRanges,
    ...found.compactRunRanges,
    ...board.tokens.filter(({ kind }) => kind === '属性'),
  ]
  for (const match of matchAllWithLexicalPreflight(scanText, SINGLE_ATTRIBUTE)) {
    const start = match.index
    const end = start + match[0].length
    if (overlaps({ start, end }, excluded)) continue
    if (!singleAttributeHasSelectionRole(scanText, start, end, board.tokens)) continue
    board.addMatches('属性', [match], (surface, raw) =>
      slotValue('attribute', raw, /[大小单双]/u.test(surface) ? `${surface}数` : surface),
    )
  }
}

const SINGLE_ATTRIBUTE = new RegExp(SINGLE_ATTRIBUTE_PATTERN, 'gu')

/** 包大10, 包单100包大100, 包大100，05各20. In 包大10，20 30各5 the 10 may be the first number of a list. */
function packageSizesAndParities(
  { board, amountScanText, scanCharacters }: Scan,
  { annotationRanges }: Findings,
): void {
  const matches = matchAllWhen(amountScanText, scanCharacters.has('包'), PACKAGE_SIZE_OR_PARITY).filter(
    (match) =>
      !capturedIfAny(match, 'next') ||
      capturedIfAny(match, 'unit') ||
      chineseAmountValue(captured(match, 'amount').text) > 49,
  )
  board.addMatches('属性', matches, (attribute) => `${attribute}数`, annotationRanges)
}

const PACKAGE_SIZE_OR_PARITY = new LatePattern(
  `(?<=包)[大小单双](?=\\s*(?:${EACH_MARKER}\\s*)?${AMOUNT_AND_UNIT}(?:\\s|$|包|[,，、;；。](?<next>\\s*\\d)?))`,
  'dgu',
)

/** 大各号10, 特码单各5. */
function pricedSizesAndParities({ board, scanText, hasSizeParitySurface }: Scan, { annotationRanges }: Findings): void {
  const attributes = board.tokens.filter(({ kind }) => kind === '属性')
  const matches = matchAllWhen(scanText, hasSizeParitySurface, PRICED_SIZE_OR_PARITY)
  board.addMatches('属性', matches, (attribute) => `${attribute}数`, [...annotationRanges, ...attributes])
}

const PRICED_SIZE_OR_PARITY = matching('gu')`
  [大小单双](?=\s*(?:(?:各一|每)个(?:号码?|数)|各[号数]|(?<=特码[\s:]{0,3}[大小单双]\s{0,3})各)\s*${AMOUNT_TEXT})
`
