import { resolveSemanticBusinessTerm } from '../../language/business-vocabulary'
import type { KnowledgeId } from '../../language/knowledge-ids'
import { LatePattern, type Pattern } from '../../language/late-pattern'
import { SPACE_OR_PUNCTUATION } from '../../language/source-text'
import { ZODIACS } from '../lexicon/attribute-words'
import { DIRECT_ZODIAC_COVER_VERB_PATTERN, PLACE_COMMAND_PATTERN } from '../lexicon/command-words'
import { gameplayValue } from '../lexicon/gameplay-words'
import { matchAllWithLexicalPreflight, matchAt } from '../lexicon/lexical-preflight'
import { DIRECT_REGION_PATTERN, REGION_WORD } from '../lexicon/region-words'
import {
  AMOUNT_AND_UNIT,
  AMOUNT_TEXT,
  chineseAmountValue,
  PRICE_TEXT,
  semanticAmountValue,
  UNIT_TEXT,
} from '../lexicon/written-amounts'
import {
  DIRECT_ZODIAC_ACTION_BEFORE_SELECTION_PATTERN,
  DIRECT_ZODIAC_COVER_VERB_TEST_PATTERN,
  DIRECT_ZODIAC_SELECTION_BEFORE_ACTION_PATTERN,
  DIRECT_ZODIAC_SELECTION_GAMEPLAY_BEFORE_ACTION_PATTERN,
  REPEAT_PLACE_MODIFIER_TEST_PATTERN,
} from '../lexicon/zodiac-order-words'
import { gameplayBefore, type Scan } from '../scan-setup'
import { captured } from '../scan-text'
import { isPrice, pushPrice } from './shared-context'

/** 鼠马数10, 鼠肖10, 虎狗买特肖10, 鼠10马20包肖, 鼠马包10: zodiacs with a price and a word that says how they are played. */
export function directZodiacActions(scan: Scan): void {
  if (!scan.hasZodiacSurface) return

  numbersOfZodiacs(scan)
  zodiacsWithSuffix(scan)
  for (const order of PLACED_ORDERS) {
    for (const match of matchAllWithLexicalPreflight(scan.scanText, order)) pushDirectZodiacActionRelation(scan, match)
  }
  coveredPricedZodiacs(scan)
  coveredZodiacs(scan)
  coverBeforeZodiacs(scan)
}

const PLACED_ORDERS: readonly Pattern[] = [
  DIRECT_ZODIAC_SELECTION_BEFORE_ACTION_PATTERN,
  DIRECT_ZODIAC_ACTION_BEFORE_SELECTION_PATTERN,
  DIRECT_ZODIAC_SELECTION_GAMEPLAY_BEFORE_ACTION_PATTERN,
]

const ZODIAC = `[${ZODIACS}]`
const END = '(?=\\s*(?:[,，;；。!！?？\\n]|$))'

/** 鼠马数10, 鼠马数个10: every number of the zodiacs at this price. */
function numbersOfZodiacs(scan: Scan): void {
  for (const { pattern, normalized, marker, amount } of NUMBER_WORDS) {
    for (const match of matchAllWithLexicalPreflight(scan.amountScanText, pattern)) {
      const value = chineseAmountValue(captured(match, 'amount').text)
      if (!isPrice(value)) continue

      const perSelection = ['pricing.per-selection', 'ontology.pricing.per-selection'] as const
      scan.board.push('介词', captured(match, 'marker'), normalized, [marker, ...perSelection])
      pushPrice(scan, match, value, amount)
    }
  }
}

interface NumberWord {
  readonly pattern: Pattern
  readonly normalized: string
  readonly marker: KnowledgeId
  readonly amount: KnowledgeId
}

const NUMBER_WORDS: readonly NumberWord[] = [
  {
    pattern: new RegExp(`${ZODIAC}\\s*(?<marker>数个)\\s*${AMOUNT_AND_UNIT}${END}`, 'dgu'),
    normalized: '数各',
    marker: 'ontology.pricing.zodiac-number-expansion-inverted',
    amount: 'ontology.amount.zodiac-number-expansion-inverted',
  },
  {
    pattern: new RegExp(`${ZODIAC}\\s*(?<marker>数字?)\\s*${AMOUNT_AND_UNIT}${END}`, 'dgu'),
    normalized: '各',
    marker: 'ontology.pricing.zodiac-number-expansion',
    amount: 'ontology.amount.zodiac-number-expansion',
  },
]

/** 鼠肖10 is 特肖. In 鼠马肖10 the price may be that of both, in 鼠肖10号 it is a number. */
function zodiacsWithSuffix(scan: Scan): void {
  for (const match of matchAllWithLexicalPreflight(scan.amountScanText, ZODIAC_WITH_SUFFIX)) {
    const amount = captured(match, 'amount')
    const value = chineseAmountValue(amount.text)
    if (NUMBER_CLASSIFIERS.has(scan.scanText.charAt(amount.end)) || !isPrice(value)) continue

    scan.board.push('玩法', captured(match, 'gameplay'), '特肖', [
      'gameplay.special-zodiac',
      'ontology.gameplay.compact-zodiac-suffix.context-closed',
    ])
    pushPrice(scan, match, value, 'ontology.amount.compact-zodiac-suffix')
  }
}

const ZODIAC_WITH_SUFFIX = new RegExp(`(?<!${ZODIAC})${ZODIAC}(?<gameplay>肖)\\s*${AMOUNT_AND_UNIT}`, 'dgu')
const NUMBER_CLASSIFIERS: ReadonlySet<string> = new Set('号码期')

/** 虎狗买特肖10, 买特肖虎狗10, 虎狗特肖买10. */
function pushDirectZodiacActionRelation(scan: Scan, match: RegExpExecArray): void {
  const action = captured(match, 'action')
  const gameplay = captured(match, 'gameplay')
  const value = semanticAmountValue(captured(match, 'amount').text)
  if (!isPrice(value)) return

  scan.board.push('命令', action, 'place-order', [
    'ontology.command.place.context-closed',
    ...(REPEAT_PLACE_MODIFIER_TEST_PATTERN.test(action.text)
      ? (['ontology.command.repeat-place-modifier'] as const)
      : []),
    ...(DIRECT_ZODIAC_COVER_VERB_TEST_PATTERN.test(action.text)
      ? (['ontology.command.direct-zodiac-cover-verb'] as const)
      : []),
  ])
  scan.board.push('玩法', gameplay, gameplayValue(gameplay.text), [
    resolveSemanticBusinessTerm(gameplay.text, 'gameplay')?.vocabularyId ?? 'gameplay.special-zodiac',
    'ontology.gameplay.direct-zodiac-action.context-closed',
  ])
  pushPrice(scan, match, value, 'ontology.amount.direct-zodiac-action.context-closed')
}

/** 鼠10 马20 包肖: the play of zodiacs that have their prices already. */
function coveredPricedZodiacs(scan: Scan): void {
  if (!scan.scanCharacters.has('肖')) return

  for (const { index, 0: zodiacs } of matchAllWithLexicalPreflight(scan.scanText, PRICED_ZODIACS)) {
    const match = matchAt(scan.scanText, index + zodiacs.length, COVER_PLAY)
    if (!match || hasOwnTitle(scan, index, captured(match, 'verb').start)) continue

    scan.board.push('噪声', captured(match, 'verb'), 'place-order', [
      'ontology.command.direct-zodiac-cover-verb',
      'ontology.command.place.context-closed',
    ])
    scan.board.push('玩法', captured(match, 'gameplay'), '特肖', ['gameplay.special-zodiac'])
  }
}

/** A play before the verb or a region before the zodiacs: the message is more than this one list. */
const hasOwnTitle = ({ scanText, board }: Scan, listStart: number, verbStart: number): boolean =>
  board.tokens.some(({ kind, end }) => kind === '玩法' && end <= verbStart) || REGION.test(scanText.slice(0, listStart))

const REGION = new LatePattern(DIRECT_REGION_PATTERN, 'iu')

/** The last of them may lack its price. Each list is read once, to its end. */
const PRICED_ZODIACS = new LatePattern(
  `(?<=^|[\\s\\p{P}])(?:${ZODIAC}+\\s*${PRICE_TEXT}[\\s\\p{P}]*)+` + `(?:${ZODIAC}+(?:\\s*${UNIT_TEXT})?[\\s\\p{P}]*)?`,
  'dgu',
)

const COVER_PLAY = new LatePattern(
  `(?:${PLACE_COMMAND_PATTERN}\\s*)?(?:${REGION_WORD}\\s*)?` +
    `(?<verb>${DIRECT_ZODIAC_COVER_VERB_PATTERN})\\s*(?<gameplay>肖)` +
    `(?=$|${SPACE_OR_PUNCTUATION}|共|合计|${ZODIAC}|${AMOUNT_TEXT})`,
  'duy',
)

/** 鼠马包10, 鼠马各包10: 包 is the play. */
function coveredZodiacs(scan: Scan): void {
  for (const match of matchAllWithLexicalPreflight(scan.amountScanText, COVERED_ZODIACS)) {
    const value = semanticAmountValue(captured(match, 'amount').text)
    if (!isPrice(value)) continue

    scan.board.push('玩法', captured(match, 'gameplay'), '特肖', COVER_IDS)
    pushPrice(scan, match, value, 'ontology.amount.direct-zodiac-action.context-closed')
  }
}

const COVERED_ZODIACS = new LatePattern(
  `${ZODIAC}\\s*(?:各\\s*)?(?<gameplay>包)\\s*${AMOUNT_AND_UNIT}(?=[\\s,，。;；!！?？]|$)`,
  'dgu',
)

/** 包猴80, 平特虎50，包猴80: the same before its zodiacs. In 平特包猴80 the play is 平特. */
function coverBeforeZodiacs(scan: Scan): void {
  for (const match of matchAllWithLexicalPreflight(scan.scanText, COVER_BEFORE_ZODIACS)) {
    const cover = captured(match, 'gameplay')
    const play = gameplayBefore(scan, cover.start)
    if (play && !/[\d十百千]/u.test(scan.scanText.slice(play.end, cover.start))) continue
    scan.board.push('玩法', cover, '特肖', COVER_IDS)
  }
}

const COVER_BEFORE_ZODIACS = new RegExp(`(?<gameplay>包)(?=\\s*${ZODIAC}+\\s*(?:各\\s*)?${AMOUNT_TEXT})`, 'dgu')

const COVER_IDS: readonly KnowledgeId[] = [
  'gameplay.special-zodiac',
  'ontology.command.direct-zodiac-cover-verb',
  'ontology.gameplay.direct-zodiac-action.context-closed',
]
