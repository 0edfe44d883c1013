import { LatePattern } from '../../language/late-pattern'
import { masked, SPACE_OR_PUNCTUATION } from '../../language/source-text'
import { normalizeSemanticSlotValue } from '../../numbers/slot-values'
import type { Findings } from '../findings'
import { matchAllWhen, selectLexicalPattern } from '../lexicon/lexical-preflight'
import { CONTROLLED_AMOUNT_PRECEDED_BY_EACH_PATTERN, CONTROLLED_TEN_AMOUNT_PATTERN } from '../lexicon/pair-phrases'
import { PER_SELECTION_MARKER } from '../lexicon/pricing-markers'
import { REGION_WORD } from '../lexicon/region-words'
import { AMOUNT, chineseAmountValue } from '../lexicon/written-amounts'
import { eachMarkersIn, type Scan } from '../scan-setup'
import { captured, capturedIfAny } from '../scan-text'
import { amountDraft, isOpenForAmount } from './paired-amounts'

/** 各10个, 各l0文: ten for each. Then the text for the rest. */
export function eachItemAmounts(scan: Scan, found: Findings): Partial<Findings> {
  itemAmounts(scan, found)

  const { amountScanText, board } = scan
  const gameplays = board.tokens.filter(({ kind }) => kind === '玩法')
  const totals = board.tokens.filter(({ kind }) => kind === '合计')
  const amountEvidenceScanText = masked(masked(amountScanText, gameplays), totals, NO_TEXT)
  misreadTens(scan, found, amountEvidenceScanText)
  return { amountEvidenceScanText, pricingMarkerRanges: eachMarkersIn(amountEvidenceScanText) }
}

/** A total keeps apart what stands around it: this character is no white space. */
const NO_TEXT = '\uFFFC'

/** 各10个, 各10个新澳. In 各10个号 the 个 begins another word. */
function itemAmounts(scan: Scan, found: Findings): void {
  const { board } = scan
  for (const match of matchAllWhen(scan.amountScanText, scan.scanCharacters.has('个'), ITEM_AMOUNT)) {
    const amount = captured(match, 'amount')
    const { start, end } = captured(match, 'item')
    if (!isOpenForAmount(scan, found, amount)) continue

    const knowledgeIds = ['ontology.amount.controlled-each-item-unit'] as const
    board.claimAmount(amount)
    board.append({ ...amountDraft(amount, chineseAmountValue(amount.text)), knowledgeIds })
    board.put('单位', { start, end }, '个', knowledgeIds)
  }
}

const END = `(?:$|${SPACE_OR_PUNCTUATION})`
const ITEM_AMOUNT = new LatePattern(
  `${PER_SELECTION_MARKER}\\s*${AMOUNT}\\s*(?<item>个)(?=${END}|${REGION_WORD}${END})`,
  'dgu',
)

/** 各l0文, 各1O: text recognition takes the digits of 10 for letters. */
function misreadTens(scan: Scan, found: Findings, text: string): void {
  const { board, sourceText } = scan
  for (const match of matchAllWhen(text, scan.hasWords, CONTROLLED_TEN_AMOUNT_PATTERN)) {
    const { start, end } = captured(match, 'amount')
    const unit = capturedIfAny(match, 'unit')
    const normalization = normalizeSemanticSlotValue('amount', sourceText.slice(start, end))
    if (normalization?.normalizedValue !== '10' || !isOpenForAmount(scan, found, { start, end })) continue

    const endsWithMarker = selectLexicalPattern(text, CONTROLLED_AMOUNT_PRECEDED_BY_EACH_PATTERN)
    if (!endsWithMarker.test(text.slice(0, start))) continue

    board.claimAmount({ start, end })
    board.put('金额', { start, end }, '10', [normalization.knowledgeId])
    if (unit) board.put('单位', unit, unit.text)
  }
}
