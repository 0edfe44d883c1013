import { executableCapability } from '../../gameplay/gameplay-capabilities'
import { LatePattern } from '../../language/late-pattern'
import { isWithin, LINE_BREAK_CHARACTER, type SourceRange } from '../../language/source-text'
import { canBeDrawn, LEGAL_NUMBER } from '../../numbers/draw-numbers'
import { HAN_NUMERALS } from '../../numbers/han-numerals'
import type { SemanticEvidence, SemanticEvidenceKind, Tokens } from '../evidence-token'
import { matchAt, selectLexicalPattern } from '../lexicon/lexical-preflight'
import {
  LOCAL_PAIR_FOLLOWED_BY_COMPETING_AMOUNT_PATTERN,
  LOCAL_PAIR_FOLLOWED_BY_EQUAL_AMOUNT_PATTERN,
  NUMBER_LABEL_SELECTION_CONTINUATION_PATTERN,
  selectionConflictsWithExplicitPricingAmount,
  TRAILING_UNIT_PATTERN,
} from '../lexicon/pair-phrases'
import {
  AMOUNT_TEXT,
  CONTROLLED_AMOUNT_VALUE_PATTERN,
  chineseAmountValue,
  semanticAmountValue,
} from '../lexicon/written-amounts'
import { type Captured, captured, capturedIfAny, overlaps, strongSegmentEnd, strongSegmentStart } from '../scan-text'
import { matchedPair, type NumberAmountPairCandidate, readMatches, textOutside } from './number-amount-pair'
import { pricesListBehind } from './selection-ranges'

/** 05号10, 12x5, 12-60斤: pairs over seventeen connectors. */
export function localNumberAmountPairCandidates(
  scanText: string,
  existingEvidence: Tokens = [],
): readonly NumberAmountPairCandidate[] {
  const competing = existingEvidence.filter(competesWithNumbers)
  const amounts = existingEvidence.filter(({ kind }) => kind === '金额')
  const found = readMatches(scanText, LOCAL_PAIR, (match) => {
    const local = readLocalPair(scanText, match, competing)
    if (!local) return undefined
    const isProven = isPossible(local) && provesPair(local)
    return isProven || isOpenHanPair(local, amounts) ? { pair: pairOf(match, local), isProven } : undefined
  })

  const pairs = found.filter(({ isProven }) => isProven).map(({ pair }) => pair)
  const openPairs = found.filter(({ isProven }) => !isProven).map(({ pair }) => pair)
  const hanPairs = pairs.filter((pair) => pair.unit && pair.connector.text === '一')
  const provenByNeighbours = provenHanPairs(scanText, existingEvidence, hanPairs, openPairs)
  return [...pairs, ...provenByNeighbours].toSorted((a, b) => a.start - b.start)
}

/** What a connector proves by itself. */
interface Connector {
  readonly written: string
  readonly proves: (pair: LocalPair) => boolean
}

const always = (): boolean => true
const withUnit = ({ unit }: LocalPair): boolean => unit !== undefined
const withUnitOrLargeAmount = ({ unit, value }: LocalPair): boolean => unit !== undefined || value > 49
const hasHanNumeral = ({ amount }: LocalPair): boolean => /[零一二两三四五六七八九十百]/u.test(amount.text)

/** The first that fits is taken: 号, before 号, and // before /. */
const CONNECTORS: readonly Connector[] = [
  { written: '[—–-]\\s*号', proves: always },
  { written: '[.。]\\s*号', proves: always },
  { written: '号\\s*[,，.。]', proves: withUnitOrLargeAmount },
  { written: '号\\s*~', proves: withUnitOrLargeAmount },
  { written: '[.。]\\s*一(?:\\s*[.。])?', proves: withUnit },
  { written: '\\.=', proves: always },
  { written: '=', proves: always },
  { written: '//', proves: always },
  { written: '/', proves: withUnitOrLargeAmount },
  { written: '→', proves: always },
  { written: '号', proves: always },
  { written: '一', proves: withUnit },
  { written: '井', proves: (pair) => pair.isPadded || withUnitOrLargeAmount(pair) },
  { written: '#', proves: (pair) => pair.isClosedStake || withUnitOrLargeAmount(pair) },
  { written: '[xX×乂Ⅹ]', proves: always },
  { written: '-{2,}', proves: always },
  { written: '-', proves: (pair) => withUnitOrLargeAmount(pair) || hasHanNumeral(pair) },
  {
    written: '\\.',
    proves: (pair) => pair.isUniqueBarePoint || (withUnit(pair) && hasHanNumeral(pair) && pair.value > 0),
  },
]

const CONNECTOR_TESTS = CONNECTORS.map(({ written, proves }) => ({ form: new RegExp(`^${written}$`, 'u'), proves }))

const provesPair = (pair: LocalPair): boolean =>
  CONNECTOR_TESTS.find(({ form }) => form.test(pair.connector.text))?.proves(pair) ?? false

/** 08号x50, 08号一10元. But in 08号一百 the 一 belongs to the amount. */
const LABEL = '(?:号\\s*(?=[^\\s\\d号,，.。一]|一\\d))'
const LOCAL_PAIR = new LatePattern(
  `(?<!\\d)(?<number>\\d{1,2})\\s*${LABEL}?(?<connector>${CONNECTORS.map(({ written }) => written).join('|')})\\s*` +
    `(?<amount>(?:负\\s*)?${CONTROLLED_AMOUNT_VALUE_PATTERN})(?![\\doO])`,
  'dgu',
)

/** A number, a connector and an amount, with what stands around them. */
interface LocalPair {
  readonly number: number
  /** 01: nobody writes a stake so. */
  readonly isPadded: boolean
  /** 42#10，33各5 */
  readonly isClosedStake: boolean
  readonly connector: Captured
  readonly amount: Captured
  readonly value: number
  /** 斤, or 个. */
  readonly unit: Captured | undefined
  /** The end of the amount with its unit. */
  readonly end: number
  /** A zodiac, an attribute, a tail or a play on several numbers stands in the same segment. */
  readonly hasCompetitor: boolean
  /** 12.80, where nothing but a price can be meant. */
  readonly isUniqueBarePoint: boolean
}

/** Nothing where the number or the amount belongs to another relation. */
function readLocalPair(text: string, match: RegExpExecArray, competing: Tokens): LocalPair | undefined {
  const digits = captured(match, 'number').text
  const number = Number(digits)
  const connector = captured(match, 'connector')
  const amount = captured(match, 'amount')
  const value = semanticAmountValue(amount.text)
  const behind = text.slice(amount.end)
  const unitMatch = TRAILING_UNIT_PATTERN.exec(behind)
  const unit = unitMatch ? movedBy(amount.end, capturedIfAny(unitMatch, 'unit')) : undefined
  const end = amount.end + (unitMatch?.[0].length ?? 0)
  const isLargeAmount = value > 49 && /^[1-9]\d*$/.test(amount.text)
  // 03.14: a point joins two numbers, unless a unit or a large amount shows the price.
  if (connector.text === '.' && !unit && !isLargeAmount) return undefined

  if (amount.text === '一' && /^[组注单份]/u.test(behind)) return undefined // 23号一组 has no price
  if (match[0].includes('号') && isNextLabelledNumber(text, amount, value)) return undefined
  if (beginsAmount(connector.text, amount.text) || isFollowedByRelation(connector.text, behind)) return undefined
  if (selectionConflictsWithExplicitPricingAmount(match.index, text)) return undefined
  if (connector.text === '=' && isPartOfSum(text, match.index, end)) return undefined
  if (/^[—–-]+$/u.test(connector.text) && isPartOfDottedList(text, match.index, connector.text, end)) return undefined

  const segment = { start: strongSegmentStart(text, match.index), end: strongSegmentEnd(text, end) }
  const hasCompetitor = competing.some((token) => isWithin(token, segment))
  const isUniqueBarePoint =
    connector.text === '.' && isLargeAmount && !hasCompetitor && standsAlone(text, match.index, end)
  return {
    number,
    isPadded: digits.startsWith('0'),
    isClosedStake: isClosedStake(text, amount.text, end),
    connector,
    amount,
    value,
    unit,
    end,
    hasCompetitor,
    isUniqueBarePoint,
  }
}

/** Behind a stake ends its order. A comma, a full stop or a line break may also join a list, unless the sum is round. */
export function isClosedStake(text: string, amount: string, end: number): boolean {
  const [mark] = /^[ \t]*(?:[,，。;；!！\r\n]|$)/u.exec(text.slice(end, end + 8)) ?? []
  return mark !== undefined && (/[;；!！]/u.test(mark) || semanticAmountValue(amount) % 5 === 0)
}

const movedBy = (offset: number, range: Captured | undefined): Captured | undefined =>
  range && { ...range, start: range.start + offset, end: range.end + offset }

/** 12号5号, 12号 5各10: 5 is the next number. */
function isNextLabelledNumber(text: string, amount: Captured, value: number): boolean {
  const behind = text.slice(amount.end)
  if (!selectLexicalPattern(text, NUMBER_LABEL_SELECTION_CONTINUATION_PATTERN).test(behind)) return false
  if (pricesListBehind(text, amount.end + behind.search(/[^\s.,，、。]/u))) return false
  return /^\d+$/.test(amount.text) || (canBeDrawn(value) && LABEL_OR_LINE_BREAK.test(behind))
}

const LABEL_OR_LINE_BREAK = new RegExp(`^(?:[\\s.,，、。]*号|[ \\t.,，、。]*${LINE_BREAK_CHARACTER})`, 'u')

/** 12一百: 一 belongs to the amount. */
const beginsAmount = (connector: string, amount: string): boolean =>
  connector === '一' && ONLY_HAN_NUMERALS.test(amount) && Number.isInteger(chineseAmountValue(connector + amount))

const ONLY_HAN_NUMERALS = new RegExp(`^[${HAN_NUMERALS}]+$`, 'u')

/** 12-5=6, 12-5-6: the amount is the number of a further relation. */
const isFollowedByRelation = (connector: string, behind: string): boolean =>
  LOCAL_PAIR_FOLLOWED_BY_EQUAL_AMOUNT_PATTERN.test(behind) ||
  (!/^[.。]\s*号$/u.test(connector) && LOCAL_PAIR_FOLLOWED_BY_COMPETING_AMOUNT_PATTERN.test(behind))

/** 3+12=15, 12=5=: nobody prices a number so. */
const isPartOfSum = (text: string, start: number, end: number): boolean =>
  /^\s*=/u.test(text.slice(end)) || matchAt(text, start, OPERATOR_BEFORE) !== undefined

const OPERATOR_BEFORE = /(?<=\d\s*[+×xX*/-]\s*)/uy

/** 01.02.03-50 prices 03 only at the end of its segment. */
const isPartOfDottedList = (text: string, start: number, dashes: string, end: number): boolean =>
  matchAt(text, start, DOTTED_LIST_BEFORE) !== undefined && (dashes.length > 1 || !closesSegment(text, end))

/** Only marks follow in the segment. */
export const closesSegment = (text: string, end: number): boolean =>
  /^[\s,，。.;；!！?？]*$/u.test(text.slice(end, strongSegmentEnd(text, end)))

/** No dotted list goes on before or behind the pair, it is no amount itself, and none follows it. */
const standsAlone = (text: string, start: number, end: number): boolean =>
  !matchAt(text, start, DOTTED_NUMBER_BEFORE) &&
  !matchAt(text, start, OUTER_PAIR_BEFORE) &&
  !matchAt(text, end, DOTTED_NUMBER_BEHIND) &&
  !ANY_AMOUNT.test(text.slice(end, strongSegmentEnd(text, end)))

const DOTTED_NUMBER = `${LEGAL_NUMBER}\\s*[.。]\\s*`
const DOTTED_NUMBER_BEFORE = new RegExp(`(?<=(?<!\\d)${DOTTED_NUMBER})`, 'uy')
const DOTTED_LIST_BEFORE = new RegExp(`(?<=(?<!\\d)${DOTTED_NUMBER}${DOTTED_NUMBER})`, 'uy')
const DOTTED_NUMBER_BEHIND = new RegExp(`\\s*[.。]\\s*${LEGAL_NUMBER}(?!\\d)`, 'uy')
const OUTER_PAIR_BEFORE = new RegExp(`(?<=${LEGAL_NUMBER}\\s*(?://|[/~→=—–-])\\s*)`, 'uy')
const ANY_AMOUNT = new LatePattern(AMOUNT_TEXT, 'u')

/** 60x5 and 12/0斤 are told as pairs too, so that the user learns what is wrong with them. */
function isPossible(pair: LocalPair): boolean {
  const hasExplicitPrice = !pair.hasCompetitor && (withUnit(pair) || /^[xX×乂Ⅹ]$/u.test(pair.connector.text))
  return hasExplicitPrice || (canBeDrawn(pair.number) && !(pair.value <= 0))
}

const pairOf = (match: RegExpExecArray, { unit, end, isUniqueBarePoint }: LocalPair): NumberAmountPairCandidate =>
  matchedPair(match, isUniqueBarePoint ? 'structural' : undefined, { unit, end })

function competesWithNumbers({ kind, normalized }: SemanticEvidence): boolean {
  return OTHER_SELECTIONS.has(kind) || (kind === '玩法' && !playsNumberList(normalized))
}

export const OTHER_SELECTIONS: ReadonlySet<SemanticEvidenceKind> = new Set(['生肖', '属性', '尾数'])

/** 特码, 平码: every number of a list is an order of its own. */
function playsNumberList(gameplay: string): boolean {
  const { selection, grouping } = executableCapability(gameplay) ?? {}
  return (
    selection?.acceptedKinds.includes('number') === true &&
    grouping?.allowedKinds.includes('single-selection-list') === true
  )
}

// 12一5斤 13一6: what 一 means is shown by a neighbour with a unit.

const isOpenHanPair = (pair: LocalPair, amounts: Tokens): boolean =>
  pair.connector.text === '一' &&
  pair.unit === undefined &&
  /^\d+(?:\.\d+)?$/.test(pair.amount.text) &&
  pair.value > 0 &&
  canBeDrawn(pair.number) &&
  !pair.hasCompetitor &&
  !overlaps(pair.amount, amounts)

function provenHanPairs(
  text: string,
  evidence: Tokens,
  withUnits: readonly NumberAmountPairCandidate[],
  open: readonly NumberAmountPairCandidate[],
): readonly NumberAmountPairCandidate[] {
  if (withUnits.length === 0 || open.length === 0) return []

  const runs: NumberAmountPairCandidate[][] = []
  for (const pair of [...withUnits, ...open].toSorted((a, b) => a.start - b.start)) {
    const run = runs.at(-1)
    const previous = run?.at(-1)
    if (run && previous && isSameList(text, evidence, { start: previous.end, end: pair.start })) run.push(pair)
    else runs.push([pair])
  }
  return runs.filter((run) => run.some(({ unit }) => unit)).flatMap((run) => run.filter(({ unit }) => !unit))
}

/** Between two pairs of one list stand separators only, and perhaps the name of the play. */
function isSameList(text: string, evidence: Tokens, gap: SourceRange): boolean {
  const tokens = evidence.filter((token) => token.kind !== '噪声' && isWithin(token, gap))
  return (
    tokens.every(({ kind, normalized }) => kind === '玩法' && playsNumberList(normalized)) &&
    /^[\s,，、.。;；]*$/u.test(textOutside(tokens, text, gap))
  )
}
