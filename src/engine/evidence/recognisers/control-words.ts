import type { KnowledgeId } from '../../language/knowledge-ids'
import { languageOntologyEntries } from '../../language/language-ontology'
import { LatePattern, type Pattern } from '../../language/late-pattern'
import { surfacesOf } from '../../language/ontology/ontology-entry'
import { anyOf, BLANK, INLINE_SPACE, matching, SPACE_OR_SIGN } from '../../language/source-text'
import { LEGAL_NUMBER } from '../../numbers/draw-numbers'
import { HAN_NUMERALS } from '../../numbers/han-numerals'
import { isSelectionToken, type SemanticEvidenceKind } from '../evidence-token'
import type { Findings } from '../findings'
import {
  CANCEL_COMMAND_PATTERN,
  NEGATED_PLACE_ACTION_PATTERN,
  PREFIX_PLACE_COMMAND_EVIDENCE_PATTERN,
  PRICE_PLACE_COMMAND_EVIDENCE_PATTERN,
  QUERY_COMMAND_EVIDENCE_PATTERN,
  QUERY_COMMAND_SURFACES,
} from '../lexicon/command-words'
import {
  execWithLexicalPreflight,
  matchAllWhen,
  matchAllWithLexicalPreflight,
  matchAt,
  matchedPlaces,
} from '../lexicon/lexical-preflight'
import { PRICING_AMOUNT_BRIDGE_PATTERN } from '../lexicon/price-patterns'
import { EACH_MARKER } from '../lexicon/pricing-markers'
import { AMOUNT, semanticAmountValue } from '../lexicon/written-amounts'
import type { Scan } from '../scan-setup'
import { captured, lineFeedLine, overlaps } from '../scan-text'
import { isPrice } from './shared-context'

/** 不要这单, 不想买, 查询订单: words that cancel, refuse or ask. Only plain chat is spared. */
export function controlWords(scan: Scan, found: Findings): void {
  cancellations(scan, found)
  refusals(scan, found)
  negativeWords(scan, found)
  queries(scan, found)
}

/** A word that cancels counts even inside what another step has read. */
function cancellations({ board, scanText }: Scan, { annotationRanges }: Findings): void {
  board.addMatches('撤销', matchAllWithLexicalPreflight(scanText, CANCELLATION), undefined, annotationRanges)
}

const CANCELLATION = matching('gu')`
  ${CANCEL_COMMAND_PATTERN}|(?<!要)不要(?:这单)?|不算了?(?=\s*(?:[,;；!！?？]|$))|退(?:这[单个])?
`

/** 不想买, 暂停, 打错. */
function refusals({ board, scanText }: Scan, { annotationRanges }: Findings): void {
  for (const { pattern, normalized, knowledgeIds } of REFUSALS) {
    for (const place of matchedPlaces(scanText, pattern)) {
      if (!overlaps(place, annotationRanges)) board.push('否定', place, normalized, knowledgeIds)
    }
  }
}

interface Refusal {
  readonly pattern: Pattern
  readonly normalized: string
  readonly knowledgeIds: readonly KnowledgeId[]
}

const REFUSALS: readonly Refusal[] = [
  {
    pattern: NEGATED_PLACE_ACTION_PATTERN,
    normalized: 'negated-place-order',
    knowledgeIds: ['ontology.command.place-negation', 'ontology.command.place'],
  },
  ...languageOntologyEntries('command', 'direct')
    .filter(({ scannerKind }) => scannerKind === '否定')
    .map((entry) => ({
      pattern: new RegExp(anyOf(surfacesOf(entry)), 'gu'),
      normalized: entry.normalizedValue,
      knowledgeIds: [entry.knowledgeId],
    })),
]

/** 不是, 别下, and -05 at the start of a line. */
function negativeWords(scan: Scan, { annotationRanges }: Findings): void {
  const negatives = matchAllWithLexicalPreflight(scan.scanText, negativeEvidencePattern).filter(
    (match) => !isListDash(scan, match),
  )
  scan.board.addMatches('否定', negatives, undefined, annotationRanges)
}

const negativeEvidencePattern = matching('gu')`
  不是|不要下|别下|不下|勿下|不买|未下|(?:^|\n)${BLANK}*-(?=\s*[\d${HAN_NUMERALS}])
`

/** - 05 06各10: the dash begins an item of a list and takes nothing back. */
function isListDash({ scanText }: Scan, { index, 0: surface }: RegExpExecArray): boolean {
  if (!surface.endsWith('-')) return false
  const start = index + surface.length
  const line = scanText.slice(start, lineFeedLine(scanText, start).end)
  const price = execWithLexicalPreflight(line, FIRST_PRICE)
  return (
    price !== undefined &&
    isPrice(semanticAmountValue(captured(price, 'amount').text)) &&
    isNumberList(line.slice(0, price.index))
  )
}

const FIRST_PRICE = new LatePattern(`${EACH_MARKER}${PRICING_AMOUNT_BRIDGE_PATTERN}${AMOUNT}`, 'du')

/** Whether a text holds numbers to bet on and nothing else but signs. */
export function isNumberList(text: string): boolean {
  const signs = text.replace(NUMBERS, '')
  return signs !== text && ONLY_SIGNS.test(signs)
}

const NUMBERS = new RegExp(`(?<!\\d)${LEGAL_NUMBER}(?!\\d)`, 'gu')
const ONLY_SIGNS = new RegExp(`^${SPACE_OR_SIGN}*$`, 'u')

/** 查询订单. */
function queries({ board, scanText }: Scan, { annotationRanges }: Findings): void {
  const isPossible = QUERY_COMMAND_SURFACES.some((surface) => scanText.includes(surface))
  const matches = matchAllWhen(scanText, isPossible, QUERY_COMMAND_EVIDENCE_PATTERN)
  board.addMatches('命令', matches, () => 'query', annotationRanges)
}

/** 买01, 买10元. What is cancelled or refused is not placed, and 打 in 10文打01 is a price marker. */
export function placeCommands(scan: Scan, { annotationRanges }: Findings): void {
  const { board, hasPlaceCommandSurface, scanText } = scan
  const claimedBy = (...kinds: readonly SemanticEvidenceKind[]) => [
    ...annotationRanges,
    ...board.tokens.filter(({ kind }) => kinds.includes(kind)),
  ]

  const beforePrices = matchAllWhen(scanText, hasPlaceCommandSurface, PRICE_PLACE_COMMAND_EVIDENCE_PATTERN)
  board.addMatches('命令', prefixPlaceCommandMatches(scan), () => 'place-order', claimedBy('撤销', '否定', '介词'))
  board.addMatches('命令', beforePrices, () => 'place-order', claimedBy('撤销', '否定', '介词', '命令'))
}

/** 买01, but not 05买10, where the word leads from the number to its price. */
function prefixPlaceCommandMatches(scan: Scan): readonly RegExpExecArray[] {
  const { board, hasPlaceCommandSurface, scanText } = scan
  const selections = board.tokens.filter(isSelectionToken)
  return matchAllWhen(scanText, hasPlaceCommandSurface, PREFIX_PLACE_COMMAND_EVIDENCE_PATTERN).filter(({ index }) => {
    const selection = selections.findLast(({ end }) => end <= index)
    const isBehindSelection = selection !== undefined && /^\s*$/u.test(scanText.slice(selection.end, index))
    return !isBehindSelection && !matchAt(scanText, index, NUMBER_BEFORE)
  })
}

// Inside a segment, white space is white space of the line.
const NUMBER_BEFORE = new RegExp(`(?<=(?<!\\d)${LEGAL_NUMBER}${INLINE_SPACE}*)`, 'uy')
