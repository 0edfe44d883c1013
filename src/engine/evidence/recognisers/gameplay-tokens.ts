import { decimalText } from '../../gameplay/exact-amounts'
import type { KnowledgeId } from '../../language/knowledge-ids'
import { LatePattern } from '../../language/late-pattern'
import {
  CLAUSE_END_CHARACTER,
  INLINE_SPACE,
  LAYOUT_SPACE,
  matching,
  ONLY_LAYOUT_SPACE,
} from '../../language/source-text'
import { LEGAL_NUMBER } from '../../numbers/draw-numbers'
import type { Findings } from '../findings'
import { ATTRIBUTE_DIRECT_PATTERN, ZODIACS } from '../lexicon/attribute-words'
import { matchAllWhen, matchAllWithLexicalPreflight, matchAt } from '../lexicon/lexical-preflight'
import { UNIT_TEXT } from '../lexicon/written-amounts'
import { pricingRangeBegunBefore, type Scan } from '../scan-setup'
import { type Captured, captured, capturedIfAny, overlaps, strongSegmentEnd } from '../scan-text'

/** 复式, 三中三, 鼠各1 0, 01各号一50: plays, and prices into which an input method put a blank or a 一. */
export function gameplayTokens(scan: Scan, found: Findings): void {
  systemWords(scan, found)
  gameplays(scan, found)
  spacedAmounts(scan)
  amountsBehindStrayOne(scan)
}

/** 复式 keeps its wording: later steps read the grouping from it. */
function systemWords({ board, scanCharacters, scanText }: Scan, { annotationRanges }: Findings): void {
  const matches = matchAllWhen(scanText, scanCharacters.has('复'), SYSTEM_WORD)
  board.addMatches('噪声', matches, undefined, [...annotationRanges, ...board.tokens])
}

const SYSTEM_WORD = /复式号|复[式试]|复/gu

/** Whatever else was read there: a play may have two tokens on one place. */
function gameplays(scan: Scan, found: Findings): void {
  const excluded = [...found.annotationRanges, ...found.zodiacAttributeAliasRanges, ...scan.distributivePricingRanges]
  for (const { start, end, gameplay } of scan.gameplayMatches) {
    if (!overlaps({ start, end }, excluded)) scan.board.put('玩法', { start, end }, gameplay)
  }
}

/** 鼠各1 0。 and 12一1 0。: ten, typed with a blank. */
export function spacedAmounts(scan: Scan): void {
  for (const match of matchAllWithLexicalPreflight(scan.amountScanText, SPACED_AMOUNT)) {
    const amount = captured(match, 'amount')
    const marker = pricingRangeBegunBefore(scan, amount.start)
    const isMarked = marker !== undefined && ONLY_LAYOUT_SPACE.test(scan.amountScanText.slice(marker.end, amount.start))
    if (isMarked) {
      if (matchAt(scan.amountScanText, marker.start, SELECTION_BEFORE)) {
        pushAmount(scan, amount, 'ontology.amount.input-method-horizontal-spacing.context-closed')
      }
    } else {
      spacedAmountBehindOne(scan, amount)
    }
  }
}

/**
 * No number is 0. Any other digit behind the blank may begin the next list, unless nothing follows: 各5 8，36各10. In 各5 5 the
 * price may stand twice, and more than two blanks are no slip: there a remark has stood.
 */
const SPACED_AMOUNT = matching('dgu')`
  (?<amount>
    (?<first>\d)${LAYOUT_SPACE}{1,2}
    (?:0|(?!\k<first>)\d(?=\s*(?:${UNIT_TEXT}|(?:${CLAUSE_END_CHARACTER}\s*)*$)))
  )
  (?=\s*(?:${UNIT_TEXT}\s*)?(?:${CLAUSE_END_CHARACTER}|$))
`

// Inside a segment, white space is white space of the line.
const SPACED_DIGITS = `\\d${LAYOUT_SPACE}+\\d`
const SELECTION_BEFORE = new LatePattern(
  `(?<=(?:${LEGAL_NUMBER}|${SPACED_DIGITS}|[${ZODIACS}]|${ATTRIBUTE_DIRECT_PATTERN})${INLINE_SPACE}*)`,
  'uy',
)

/** 12一1 0, 1 2一1 0: here 一 is the price marker. */
function spacedAmountBehindOne(scan: Scan, amount: Captured): void {
  const match = matchAt(scan.amountScanText, amount.start, NUMBER_AND_ONE_BEFORE)
  const value = match && wholeNumber(captured(match, 'number').text)
  if (!value || value > 49 || wholeNumber(amount.text) === 0) return

  const spaced = capturedIfAny(match, 'spaced')
  if (spaced) {
    scan.board.push('号码', spaced, decimalText(value).padStart(2, '0'), ['structure.fragmented-number-spacing'])
  }
  scan.board.push('介词', captured(match, 'one'), '各', ['structure.number-amount-pair'])
  pushAmount(scan, amount, 'ontology.amount.input-method-horizontal-spacing.context-closed')
}

// The number begins where its digits do: in 10 5一1 0 it is 5, and 10 stays whole.
const NUMBER_AND_ONE_BEFORE = matching('duy')`
  (?<=(?<!\d)(?<number>(?<spaced>${SPACED_DIGITS})|${LEGAL_NUMBER})${INLINE_SPACE}*(?<one>一)${INLINE_SPACE}*)
`

/** 各号一50: the 一 stands for a dash. With one digit behind it, it could be the price itself. */
function amountsBehindStrayOne(scan: Scan): void {
  const { amountScanText, board, lexicalPricingRanges, sourceText } = scan
  for (const marker of lexicalPricingRanges) {
    if (!PRICE_OF_EACH_NUMBER.has(marker.surface)) continue
    const segment = amountScanText.slice(0, strongSegmentEnd(sourceText, marker.end))
    const match = matchAt(segment, marker.end, ONE_AND_AMOUNT)
    const amount = match && captured(match, 'amount')
    if (!amount || wholeNumber(amount.text) === 0) continue

    const one = captured(match, 'one')
    board.removeWhere(({ kind, normalized, start, end }) =>
      normalized === 'malformed-mixed-amount'
        ? start <= one.start && end >= amount.end
        : (kind === '金额' || kind === '号码') && start === one.start && end === one.end,
    )
    board.push('噪声', one, 'governed-input-method-connector', [
      'ontology.boundary.input-method-han-one.context-closed',
    ])
    pushAmount(scan, amount, 'ontology.amount.governed-input-method-connector.context-closed')
  }
}

const PRICE_OF_EACH_NUMBER: ReadonlySet<string> = new Set(['各数', '数各', '各号', '号各'])
const ONE_AND_AMOUNT = new RegExp(`\\s*(?<one>一)\\s*(?<amount>\\d{2,3})\\s*(?:${UNIT_TEXT}\\s*)?$`, 'duy')

function pushAmount({ board }: Scan, amount: Captured, knowledgeId: KnowledgeId): void {
  const value = wholeNumber(amount.text)
  if (value > 0) board.push('金额', amount, decimalText(value), [knowledgeId])
}

/** Digits as one number, whatever blanks stand between them. */
const wholeNumber = (digits: string): number => Number(digits.replace(/\D/gu, ''))
