import { LatePattern } from '../../language/late-pattern'
import { INLINE_SPACE } from '../../language/source-text'
import type { EvidenceDraft } from '../evidence-token'
import { matchAllWhen } from '../lexicon/lexical-preflight'
import { CONTROLLED_PLAY_PRICING_SURFACE } from '../lexicon/pricing-markers'
import { REGION_WORD } from '../lexicon/region-words'
import { chineseAmountValue, UNIT } from '../lexicon/written-amounts'
import { lineHasBlockingPlayContext, type Scan } from '../scan-setup'
import { type Captured, captured, capturedIfAny, piecesOf } from '../scan-text'
import { isNumberList } from './control-words'
import { WHOLE_AMOUNT } from './implied-prices'
import { amountDraft } from './paired-amounts'

/** 10文打01,02: between an amount and plain numbers, 打 says 各. Without a unit, 10 may be a number. */
export function controlledPlayPrices(scan: Scan): void {
  const mayPrice = scan.scanText.includes(CONTROLLED_PLAY_PRICING_SURFACE)
  for (const match of matchAllWhen(scan.amountScanText, mayPrice, PRICE_AND_POOL)) {
    const { index: start, 0: surface } = match
    const pool = withoutClosingMarks(captured(match, 'pool'))
    const amount = chineseAmountValue(captured(match, 'amount').text)
    const isAmount = capturedIfAny(match, 'unit') !== undefined || amount > 49
    if (!isLocalNumberPool(pool.text) || !isAmount || !isPlayPrice(amount)) continue
    if (lineHasBlockingPlayContext(scan, { start, end: start + surface.length, surface })) continue

    for (const separator of piecesOf(pool, /[\p{P}\p{S}\p{M}]+/gu)) {
      scan.board.push('噪声', separator, 'selection-separator', ['ontology.boundary.selection-separator'])
    }
    pushPrice(scan, match, amount)
  }
}

const PRICE_AND_POOL = new LatePattern(
  `(?<=^|[\\n;；。])${INLINE_SPACE}*(?:${REGION_WORD}${INLINE_SPACE}*)?` +
    `${WHOLE_AMOUNT}(?:\\s*${UNIT})?\\s*(?<marker>${CONTROLLED_PLAY_PRICING_SURFACE})\\s*(?<pool>[^\\n]+)`,
  'dgu',
)

function withoutClosingMarks({ text: written, start }: Captured): Captured {
  const text = written.trimEnd().replace(CLOSING_MARKS, '').trimEnd()
  return { text, start, end: start + text.length }
}

const CLOSING_MARKS = /(?<![，,。.;；!！?？])[，,。.;；!！?？]+$/u

/** Whether a text is a list of numbers in which nothing is counted together. */
const isLocalNumberPool = (text: string): boolean => isNumberList(text) && !/[=×*÷]/u.test(text)

const isPlayPrice = (value: number): boolean => Number.isInteger(value) && value >= 1 && value <= 999

/** Marker, amount and unit; each yields to what was read there before. */
function pushPrice(scan: Scan, match: RegExpExecArray, value: number): void {
  const { start, end } = captured(match, 'marker')
  const amount = amountDraft(captured(match, 'amount'), value)
  const unit = capturedIfAny(match, 'unit')
  const shared = { confidence: 'structural', relationDirection: 'left-amount-right-content' } as const
  const drafts: readonly EvidenceDraft[] = [
    {
      kind: '介词',
      start,
      end,
      normalized: '各',
      knowledgeIds: ['ontology.pricing.per-selection', 'ontology.pricing.per-selection.contextual-play'],
      roleCandidates: [{ role: 'pricing-basis', canonicalValue: 'per-selection', ...shared }],
    },
    {
      ...amount,
      knowledgeIds: undefined,
      roleCandidates: [{ role: 'amount-value', canonicalValue: amount.normalized, ...shared }],
    },
    ...(unit ? [unitDraft(unit)] : []),
  ]
  for (const draft of drafts) if (!scan.board.overlapsAny(draft)) scan.board.append(draft)
}

const unitDraft = ({ text, start, end }: Captured): EvidenceDraft => ({
  kind: '单位',
  start,
  end,
  normalized: text,
  knowledgeIds: ['ontology.amount.money-unit'],
})
