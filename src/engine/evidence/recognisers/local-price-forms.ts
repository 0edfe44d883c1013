import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import type { KnowledgeId } from '../../language/knowledge-ids'
import { LatePattern } from '../../language/late-pattern'
import { matching, SPACE_OR_PUNCTUATION } from '../../language/source-text'
import { LEGAL_NUMBER } from '../../numbers/draw-numbers'
import { HAN_NUMERALS } from '../../numbers/han-numerals'
import { ZODIACS } from '../lexicon/attribute-words'
import { GAMEPLAY_VOCABULARY_PATTERN, gameplayValue } from '../lexicon/gameplay-words'
import { matchAllWhen, matchAt } from '../lexicon/lexical-preflight'
import { AMOUNT, AMOUNT_TEXT, LOCAL_PRICE_END, UNIT_TEXT } from '../lexicon/written-amounts'
import type { Scan } from '../scan-setup'
import { captured } from '../scan-text'
import { priceValue } from './shared-context'

/** 鼠个10, 08号特码10: a selection and its price, joined by a word that prices nowhere else. */
export function localPriceForms(scan: Scan): void {
  countedZodiacs(scan)
  playsBehindNumberLabel(scan)
  dashedHeads(scan)
  detachedClassifiers(scan)
  dottedChinesePrices(scan)
  pingPostfixes(scan)
}

const DASH = '[-—–]'
const PER_SELECTION = ['ontology.pricing.per-selection', 'pricing.per-selection'] as const

/** The word of each match as the marker of a price for each selection, and the amount behind it. */
function pushPrices(
  { board }: Scan,
  matches: readonly RegExpExecArray[],
  marker: '各' | '各数',
  knowledgeId: KnowledgeId,
): void {
  for (const match of matches) {
    const amount = captured(match, 'amount')
    const value = priceValue(amount.text)
    if (!value) continue

    board.push('介词', captured(match, 'marker'), marker, [...PER_SELECTION, knowledgeId])
    board.push('金额', amount, value)
  }
}

/** 鼠个10 */
function countedZodiacs(scan: Scan): void {
  const matches = matchAllWhen(scan.amountScanText, scan.hasZodiacSurface, COUNTED_ZODIAC)
  pushPrices(scan, matches, '各', 'ontology.pricing.per-selection.contextual-ge')
}

const COUNTED_ZODIAC = new LatePattern(
  `[${ZODIACS}]\\s*(?<marker>个)\\s*${AMOUNT}(?=${UNIT_TEXT}|$|${SPACE_OR_PUNCTUATION}|\\p{M})`,
  'dgu',
)

/** 08号特码10. Other plays than those on one number need more than a label and a price. */
function playsBehindNumberLabel(scan: Scan): void {
  for (const match of matchAllWhen(scan.amountScanText, scan.scanCharacters.has('号'), PLAY_BEHIND_NUMBER_LABEL)) {
    const gameplay = gameplayValue(captured(match, 'gameplay').text)
    if (resolveSemanticGameplayCapability(gameplay)?.family !== 'number-single') continue

    const amount = captured(match, 'amount')
    const value = priceValue(amount.text)
    if (value) scan.board.push('金额', amount, value)
  }
}

const PLAY_BEHIND_NUMBER_LABEL = new LatePattern(
  `${LEGAL_NUMBER}\\s*号\\s*(?<gameplay>${GAMEPLAY_VOCABULARY_PATTERN})\\s*${AMOUNT}${LOCAL_PRICE_END}`,
  'dgu',
)

/** 1-3头各5: the heads 1 and 3. */
function dashedHeads(scan: Scan): void {
  for (const match of matchAllWhen(scan.scanText, scan.scanCharacters.has('头'), DASHED_HEADS)) {
    const head = captured(match, 'head')
    scan.board.push('属性', head, `${head.text}头`, ['ontology.attribute.number-head'])
    scan.board.push('噪声', captured(match, 'joiner'), 'attribute-pool-joiner', [
      'ontology.boundary.attribute-pool-joiner',
    ])
  }
}

const DASHED_HEADS = new RegExp(`(?<!\\d)(?<head>[0-4])\\s*(?<joiner>${DASH})\\s*[0-4]头(?=\\s*[各每])`, 'dgu')

/** 01.02.03数,10斤. Two numbers prove the list, however long it is. */
function detachedClassifiers(scan: Scan): void {
  const matches = matchAllWhen(scan.scanText, scan.scanCharacters.has('数'), DETACHED_CLASSIFIER)
  pushPrices(scan, matches, '各数', 'ontology.pricing.detached-number-classifier')
}

const DETACHED_CLASSIFIER = new LatePattern(
  `${LEGAL_NUMBER}\\s*[.、,]\\s*${LEGAL_NUMBER}\\s*(?<marker>数)\\s*,\\s*${AMOUNT}` +
    `(?=\\s*${UNIT_TEXT}(?:[,;；!！?？\\n]|$))`,
  'dgu',
)

/** 08.五十 */
function dottedChinesePrices(scan: Scan): void {
  for (const match of matchAllWhen(scan.scanText, scan.scanCharacters.has('.'), DOTTED_CHINESE_PRICE)) {
    const amount = captured(match, 'amount')
    const value = priceValue(amount.text)
    if (!value) continue

    scan.board.push('介词', captured(match, 'dot'), '各', ['structure.number-amount-pair'])
    scan.board.push('金额', amount, value, ['ontology.amount.local-chinese-terminal'])
  }
}

const DOTTED_CHINESE_PRICE = matching('dgu')`
  ${LEGAL_NUMBER}(?<dot>\.)(?<amount>[${HAN_NUMERALS}]+)(?=\s*(?:[,;；!！?？\n]|$))
`

/** 平鼠肖各10: 平 is the play, 肖 belongs to it or to the price. */
function pingPostfixes(scan: Scan): void {
  for (const { start, end, surface } of scan.pingZodiacPostfixMatches) {
    if (!/^平[特肖]/u.test(surface)) {
      scan.board.push('玩法', { start, end: start + 1 }, '平特一肖', ['structure.compact-ping-zodiac'])
    }
    if (!surface.endsWith('特肖')) pushZodiacWordBehindPing(scan, end - 1)
  }
}

function pushZodiacWordBehindPing(scan: Scan, start: number): void {
  if (matchAt(scan.scanText, start, ZODIAC_WORD_WITH_PRICE)) {
    scan.board.push('介词', { start, end: start + 2 }, '肖各', [
      'pricing.per-selection',
      'ontology.pricing.per-selection',
    ])
  } else {
    scan.board.push('噪声', { start, end: start + 1 }, 'direct-zodiac-postfix-owned-by-ping-gameplay', [
      'ontology.annotation.ping-zodiac-postfix.compound-surface',
    ])
  }
}

const ZODIAC_WORD_WITH_PRICE = new RegExp(`肖各\\s*${AMOUNT_TEXT}`, 'uy')
