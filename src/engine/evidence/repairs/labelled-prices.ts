import { decimalText, decimalValue } from '../../gameplay/exact-amounts'
import { matchesIn } from '../../language/late-pattern'
import { oncePer } from '../../language/once-per'
import { matching, SPACE_OR_PUNCTUATION } from '../../language/source-text'
import {
  createEvidenceToken,
  isSelectionToken,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
  withMeaning,
} from '../evidence-token'
import { selectLexicalPattern } from '../lexicon/lexical-preflight'
import { NUMBER_LABEL_SELECTION_CONTINUATION_PATTERN } from '../lexicon/pair-phrases'
import type { Scan } from '../scan-setup'
import { captured, lineFeedLine } from '../scan-text'
import { hasToken, tokenIndex } from '../token-index'
import { withRepairs } from '../token-list'
import { isDrawNumber, isPositiveAmount } from '../token-questions'
import { tokensByStretch } from './short-regions'

/** 01 05号数10, 12号50: labels beside a price. */
export function labelledPrices(tokens: Tokens, scan: Scan): Tokens {
  if (!scan.sourceText.includes('号')) return tokens

  const withMarkers = withProvedNumberMarkers(tokens, scan)
  const prices = matchesIn(scan.sourceText, LABELLED_PRICE).filter(
    (match) => !beginsNextLabel(scan.scanText, captured(match, 'amount').end),
  )
  return withPricesBehindLabels(withMarkers, prices)
}

// 01 05号数10

/** 号数 prices each number only on a line that cannot be read in another way. */
function withProvedNumberMarkers(tokens: Tokens, { sourceText }: Scan): Tokens {
  const isNumberMarker = ({ kind, raw }: SemanticEvidence): boolean => kind === '介词' && raw === '号数'
  if (!hasToken(tokens, '介词', isNumberMarker)) return tokens

  const lines = tokensByStretch(tokens, (offset) => lineFeedLine(sourceText, offset))
  return tokens.map((token) => {
    if (!isNumberMarker(token)) return token
    const line = lines.get(lineFeedLine(sourceText, token.start).start) ?? []
    if (pricesEachNumber(token, line)) return token
    return createEvidenceToken({
      ...token,
      kind: '噪声',
      normalized: '号数',
      knowledgeIds: ['ontology.pricing.per-selection.haoshu-unresolved'],
    })
  })
}

function pricesEachNumber({ start, end }: SemanticEvidence, line: Tokens): boolean {
  const selections = numbersWithOnePrice(line)
  const amount = line.find(isPositiveAmount)
  if (!selections || !amount || amount.start < end) return false
  return (
    selections.every((selection) => selection.end <= start) ||
    selections.every((selection) => selection.start >= amount.end)
  )
}

/** What is selected on a line that has one price; nothing where a selection is told twice or cannot be drawn. */
const numbersWithOnePrice = oncePer((line: Tokens): Tokens | undefined => {
  const selections = line.filter(isSelectionToken)
  const values = new Set(selections.map(({ kind, normalized }) => `${kind} ${normalized}`))
  const mayBePlayed = selections.every((token) => token.kind !== '号码' || isDrawNumber(token))
  const isPricedOnce = line.filter(isPositiveAmount).length === 1
  return isPricedOnce && mayBePlayed && selections.length > 0 && values.size === selections.length
    ? selections
    : undefined
})

// 12号50

/** 24号买20香港. In 21号26号8 only the 26 can have a price. */
const LABELLED_PRICE = matching('dgu')`
  (?<!\d)(?<number>\d+)${SPACE_OR_PUNCTUATION}*(?<marker>号)(?:\s?买\s?)?(?!\d+号)(?<amount>\d+(?:\.\d+)?)
`

/** 12号50号, 12号05各10: what stands before the place is the next number. */
const beginsNextLabel = (scanText: string, offset: number): boolean =>
  selectLexicalPattern(scanText, NUMBER_LABEL_SELECTION_CONTINUATION_PATTERN).test(scanText.slice(offset))

function withPricesBehindLabels(tokens: Tokens, prices: readonly RegExpExecArray[]): Tokens {
  const tokensOf = (part: 'number' | 'marker' | 'amount') =>
    new Set(prices.flatMap((price) => tokenIndex(tokens).on(captured(price, part))))
  const [numbers, markers, amounts] = [tokensOf('number'), tokensOf('marker'), tokensOf('amount')]

  return withRepairs(tokens, (token) => {
    if (numbers.has(token)) return labelled(token, '号码', valueText(token).padStart(2, '0'))
    if (markers.has(token)) return labelled(token, '介词', '各')
    if (amounts.has(token)) return labelled({ ...token, knowledgeIds: [] }, '金额', valueText(token))
    return token
  })
}

const labelled = (token: SemanticEvidence, kind: SemanticEvidenceKind, normalized: string): SemanticEvidence =>
  withMeaning(token, { kind, normalized }, 'ontology.relation.number-hao-amount')

/** The value of a number; where noise has a code in its place, that of the written digits. */
function valueText({ normalized, raw }: SemanticEvidence): string {
  const value = decimalValue(normalized)
  return decimalText(Number.isNaN(value) ? decimalValue(raw) : value)
}
