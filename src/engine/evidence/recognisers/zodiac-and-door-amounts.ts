/*
 * Adds tokens to the scan's board for zodiac characters and for prices that can be told only from
 * what stands around them. The readers run one after another and return nothing; the board is what
 * they share. Some only add tokens, while others first look at what is there: a price with 件 needs
 * a selection on its line, and a linked play gives way to tokens it does not expect. The last two
 * mainly give existing tokens a new meaning through `rereadToken`, so they depend on amounts and
 * markers having been put on the board earlier.
 */
import { decimalText } from '../../gameplay/exact-amounts'
import type { KnowledgeId } from '../../language/knowledge-ids'
import { LatePattern } from '../../language/late-pattern'
import { CLAUSE_END_CHARACTER, matching, pattern, type SourceRange } from '../../language/source-text'
import { LEGAL_NUMBER } from '../../numbers/draw-numbers'
import { normalizeSemanticSlotValue } from '../../numbers/slot-values'
import { APPROVED_ANNOTATION, type EvidenceDraft, isSelectionToken } from '../evidence-token'
import type { Findings } from '../findings'
import { ZODIACS } from '../lexicon/attribute-words'
import { matchAllWhen } from '../lexicon/lexical-preflight'
import { CONTEXTUAL_JIAN_UNIT_PATTERN } from '../lexicon/pair-phrases'
import { REGION_WORD } from '../lexicon/region-words'
import { ZODIAC_CHARACTER_PATTERN } from '../lexicon/selection-phrases'
import { chineseAmountValue, TOTAL_TEXT, UNIT_TEXT } from '../lexicon/written-amounts'
import type { Scan } from '../scan-setup'
import { captured, capturedIfAny, lineFeedLine, overlaps, strongSegmentEnd } from '../scan-text'
import { isSamePlace, isWithin } from './chinese-numbers'
import { WHOLE_AMOUNT } from './implied-prices'
import { distinctSelectionCount, linkedZodiacGameplayByCount } from './linked-headings'
import { isPrice } from './shared-context'

/** 鼠, 各10件, 05二10元, 鼠牛连10, 08号加20, 鼠牛数10: zodiacs, and prices in rare forms. */
export function zodiacAndDoorAmounts(scan: Scan, found: Findings): void {
  if (!scan.hasWords) return
  zodiacs(scan, found)
  pricesInPieces(scan)
  twoAsEach(scan)
  linkedZodiacs(scan)
  linkedZodiacsWithMarker(scan)
  addedStakes(scan)
  countedZodiacs(scan)
}

/** Every zodiac, also inside other tokens. In 猴子 it has been read. */
function zodiacs({ board, scanText, hasZodiacSurface }: Scan, { annotationRanges }: Findings): void {
  // The list at the end holds the places to leave out. Tokens of other kinds are not in it, so
  // 噪声〈鼠和〉 stays on the board and 鼠 gets a token of its own beside it.
  board.addMatches('生肖', matchAllWhen(scanText, hasZodiacSurface, ZODIAC_CHARACTER_PATTERN), undefined, [
    ...annotationRanges,
    ...board.tokens.filter(({ kind, raw }) => kind === '生肖' && isColloquialZodiac(raw)),
  ])
}

const isColloquialZodiac = (raw: string): boolean =>
  normalizeSemanticSlotValue('zodiac', raw)?.knowledgeId === 'ontology.selection.colloquial-zodiac'

/** 01.02各10件 */
function pricesInPieces({ board, scanCharacters, scanText }: Scan): void {
  for (const match of matchAllWhen(scanText, scanCharacters.has('件'), CONTEXTUAL_JIAN_UNIT_PATTERN)) {
    // The search for a selection begins at the start of the line. In 05 and 各10件 on two lines, 05
    // lies before that start and the price is not taken.
    const { start } = lineFeedLine(scanText, match.index)
    const selections = board.tokens.filter(isSelectionToken)
    const amount = captured(match, 'amount')
    const value = chineseAmountValue(amount.text)
    // The selection has to lie completely between the start of the line and the match, so one that
    // stands behind the price does not count.
    if (!isPrice(value) || !selections.some(isWithin({ start, end: match.index }))) continue

    board.push('金额', amount, decimalText(value))
    board.push('单位', captured(match, 'unit'), '件')
  }
}

/** 05二10元 */
function twoAsEach({ board, scanCharacters, scanText }: Scan): void {
  for (const match of matchAllWhen(scanText, scanCharacters.has('二'), TWO_BEFORE_AMOUNT)) {
    // The pattern admits only plain digits with a decimal point here, so `Number` is enough and no
    // Chinese numeral has to be read.
    if (!isPrice(Number(captured(match, 'amount').text))) continue
    // Only 二 gets a token. The amount and its unit are checked here but left as they are.
    board.push('介词', captured(match, 'marker'), '各', ['ontology.pricing.per-selection', 'pricing.per-selection'])
  }
}

/**
 * The unit is required: 05二10 could just as well be something else. The lookbehind keeps a match
 * from starting in the middle of a longer number, and 50二10元 fails because 50 is no legal number.
 */
const TWO_BEFORE_AMOUNT = new RegExp(
  `(?<!\\d)${LEGAL_NUMBER}\\s*(?:[.。]\\s*)?(?<marker>二)\\s*(?<amount>\\d+(?:\\.\\d+)?)\\s*${UNIT_TEXT}` +
    `(?=\\s*(?:${CLAUSE_END_CHARACTER}|${LEGAL_NUMBER}|$))`,
  'dgu',
)

// What may follow a price
const END = `(?:${CLAUSE_END_CHARACTER}|$)`

/** 鼠牛连10, 鼠牛连肖10: 连 names the play by the number of zodiacs before it. */
function linkedZodiacs({ board, scanCharacters, scanText }: Scan): void {
  for (const match of matchAllWhen(scanText, scanCharacters.has('连'), LINKED_ZODIACS)) {
    const linked = captured(match, 'linked')
    const amount = captured(match, 'amount')
    const count = sizeOfGroup(captured(match, 'zodiacs').text)
    const value = chineseAmountValue(amount.text)
    // A count of 0 means that the group is not clear. 虎虎连10 ends here too, and its 10 stays a 号码.
    if (count === 0 || !isPrice(value)) continue

    // Collects what already stands on 连 or on the amount. The zodiacs themselves are not looked
    // at, so their tokens survive.
    const present = board.tokens.filter((token) => overlaps(token, [linked, amount]))
    // 鼠牛连10元: the unit has told already that 10 is an amount.
    const isKnown = ({ kind, ...place }: SourceRange & Pick<TokenMeaning, 'kind'>): boolean =>
      kind === '号码' || kind === '噪声' || (kind === '金额' && isSamePlace(amount)(place))
    // One unexpected token is enough to give up, and this is checked before anything is removed,
    // so the board is then left unchanged. An amount that covers only part of the place, or more
    // than it, is unexpected as well.
    if (!present.every(isKnown)) continue
    // Without this, 10 would stay a 号码 beside the new 金额.
    board.removeWhere((token) => present.includes(token))
    board.push('玩法', linked, linkedZodiacGameplayByCount(decimalText(count)))
    board.push('金额', amount, decimalText(value))
  }
}

/** 鼠牛虎 and 鼠 牛 虎 are one group of three. 鼠牛 虎兔 may be two groups. */
function sizeOfGroup(zodiacs: string): number {
  // The captured text begins and ends with a zodiac, so no part is empty. 鼠 牛 虎 gives three parts
  // of one character and counts as 3; 鼠牛 虎兔 gives two parts of two characters and returns 0.
  const parts = zodiacs.split(/\s+/u)
  return parts.length === 1 || parts.every((part) => part.length === 1) ? distinctSelectionCount(zodiacs) : 0
}

const ZODIAC = `[${ZODIACS}]`
/**
 * Takes two to five zodiacs. The unit, region and total behind the amount stand in a lookahead:
 * they may be there, as in 虎兔连10元香港, but get no token from this match.
 */
const LINKED_ZODIACS = new LatePattern(
  pattern`
    (?<zodiacs>${ZODIAC}(?:\s*${ZODIAC}){1,4})\s*(?<linked>连肖?)\s*${WHOLE_AMOUNT}
    (?=
      \s*(?:${UNIT_TEXT}\s*)?${REGION_WORD}?
      (?:${TOTAL_TEXT}(?:\s*${UNIT_TEXT})?)?${END}
    )
  `,
  'dgu',
)

/** 鼠牛连各10, 鼠牛连肖各10. In 鼠牛 虎兔连各10 the count is open, and without a play they would be numbers of 特码. */
function linkedZodiacsWithMarker({ board, scanCharacters, scanText }: Scan): void {
  for (const match of matchAllWhen(scanText, scanCharacters.has('连'), LINKED_ZODIACS_WITH_MARKER)) {
    const count = sizeOfGroup(captured(match, 'zodiacs').text)
    // An unclear group has count 0 and a single zodiac has 1. Both fall outside the range and get
    // the general play 连肖 instead of one with a number.
    const isKnown = count >= 2 && count <= 5
    const linked = captured(match, 'linked')

    // Unlike in `linkedZodiacs`, whatever stands on 连 is removed without a look at its kind. The
    // marker and the amount behind it are not touched.
    board.removeWhere((token) => overlaps(token, [linked]))
    board.push('玩法', linked, isKnown ? linkedZodiacGameplayByCount(decimalText(count)) : '连肖')
  }
}

/**
 * The lookbehind makes a match begin at the first zodiac of a row. Without it, a match could start
 * further in and count too few. The marker is only looked at, not consumed.
 */
const LINKED_ZODIACS_WITH_MARKER = matching('dgu')`
  (?<!${ZODIAC}\s*)(?<zodiacs>${ZODIAC}(?:\s*${ZODIAC})*)\s*(?<linked>连肖?)(?=\s*[各每])
`

/** 08号加20: 加 places the order. */
function addedStakes(scan: Scan): void {
  for (const match of matchAllWhen(scan.scanText, scan.scanCharacters.has('加'), ADDED_STAKE)) {
    const amount = captured(match, 'amount')
    const value = chineseAmountValue(amount.text)
    // Checked before either token is changed, so 加 does not become a command when no price
    // follows.
    if (!isPrice(value)) continue

    const command = ['ontology.command.contextual-add-stake'] as const
    rereadToken(scan, captured(match, 'action'), { kind: '命令', normalized: 'place-order', knowledgeIds: command })
    const stake = ['ontology.amount.contextual-add-stake'] as const
    // Both calls ignore the result, so a place without a token stays empty. With just 号码〈20〉 on
    // the board, 08号加20 yields 金额〈20〉 and no command.
    rereadToken(scan, amount, { kind: '金额', normalized: decimalText(value), knowledgeIds: stake })
  }
}

const ADDED_STAKE = new LatePattern(
  `(?<!\\d)${LEGAL_NUMBER}\\s*号\\s*(?<action>加)\\s*${WHOLE_AMOUNT}` +
    `(?=\\s*(?:${UNIT_TEXT})?(?:${TOTAL_TEXT}(?:\\s*${UNIT_TEXT})?)?${END})`,
  'dgu',
)

/** 鼠牛数10, 鼠牛码各10: a price for each number of the zodiacs. */
function countedZodiacs(scan: Scan): void {
  for (const match of matchAllWhen(scan.scanText, scan.hasZodiacSurface, COUNTED_ZODIACS)) {
    const amount = captured(match, 'amount')
    const value = chineseAmountValue(amount.text)
    if (!isPrice(value) || belongsToNextPlay(scan, amount)) continue

    const marker = captured(match, 'marker')
    const isReread = rereadToken(scan, marker, { kind: '介词', normalized: '各数', knowledgeIds: EACH_NUMBER })
    // The marker is the one part that is added when no token has its place. 各 and the amount are
    // only reread.
    if (!isReread) scan.board.push('介词', marker, '各数', EACH_NUMBER)

    const each = capturedIfAny(match, 'each')
    // 数 says already that the price is for each number, so the 各 of 鼠牛数各10 becomes noise and does
    // not count as a second marker.
    if (each) rereadToken(scan, each, REDUNDANT_EACH)
    const knowledgeIds = ['ontology.amount.bare-zodiac-number-marker'] as const
    rereadToken(scan, amount, { kind: '金额', normalized: decimalText(value), knowledgeIds })
  }
}

const EACH_NUMBER: readonly KnowledgeId[] = [
  'ontology.pricing.per-selection',
  'pricing.per-selection',
  'ontology.pricing.bare-zodiac-number-marker',
]

const REDUNDANT_EACH: TokenMeaning = {
  kind: '噪声',
  normalized: 'redundant-per-number-marker',
  knowledgeIds: ['ontology.pricing.redundant-per-number-marker'],
  coverage: APPROVED_ANNOTATION,
}

// The marker comes first: a long row of blanks would else be read again from each of them.
const COUNTED_ZODIACS = new LatePattern(
  `(?<marker>[数码])(?<=${ZODIAC}\\s*(?:[.。,，、]+\\s*)?.)\\s*(?:[.。,，、/\\\\-]+\\s*)?(?:(?<each>各)\\s*)?` +
    `${WHOLE_AMOUNT}(?=\\s*(?:${UNIT_TEXT})?(?:${TOTAL_TEXT})?${END})`,
  'dgu',
)

/** 鼠牛数10，03特码5: a selection stands between the amount and the next play, so nothing is sure. */
function belongsToNextPlay({ board, sourceText }: Scan, { end }: SourceRange): boolean {
  // The search goes from the end of the amount to the end of the strong segment. A ， does not end
  // it, so 03特码5 is still seen from 鼠数10.
  const behind = board.tokens.filter(isWithin({ start: end, end: strongSegmentEnd(sourceText, end) }))
  const play = behind.find(({ kind }) => kind === '玩法')
  // 03 ends before 特码 begins, so the answer is yes and 10 keeps its old meaning. A selection
  // behind the play does not count.
  return play !== undefined && behind.some((token) => isSelectionToken(token) && token.end <= play.start)
}

/** What a token says, apart from its text and place. */
type TokenMeaning = Pick<EvidenceDraft, 'kind' | 'normalized' | 'knowledgeIds' | 'coverage'>

/** Gives the first token of exactly this place another meaning, if there is one. */
export function rereadToken({ board }: Scan, place: SourceRange, meaning: TokenMeaning): boolean {
  // The place has to be the same at both ends; an overlap is not enough. Fields that the meaning
  // leaves out, such as the coverage, are passed on from the old token.
  const token = board.tokens.find(isSamePlace(place))
  if (token) board.replace(token, { ...token, ...meaning })
  return token !== undefined
}
