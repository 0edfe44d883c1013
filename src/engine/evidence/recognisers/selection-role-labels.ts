import { selectionRoleVocabularyEntries } from '../../language/business-vocabulary'
import { LatePattern, rangeOf } from '../../language/late-pattern'
import { anyOf, INLINE_SPACE, matching, type SourceRange } from '../../language/source-text'
import { longestFirst } from '../../numbers/surface-order'
import type { SemanticEvidence } from '../evidence-token'
import { hasKnowledge } from '../evidence-token'
import { ZODIACS } from '../lexicon/attribute-words'
import { matchAllWhen, matchAllWithLexicalPreflight, matchAt } from '../lexicon/lexical-preflight'
import { chineseAmountValue, UNIT, UNIT_TEXT } from '../lexicon/written-amounts'
import { type GameplayMatch, gameplayBefore, type Scan } from '../scan-setup'
import { captured } from '../scan-text'
import { WHOLE_AMOUNT } from './implied-prices'
import { pushPrice } from './shared-context'

/** 二连肖10, and 拖 between the banker and the numbers that are dragged. */
export function selectionRoleLabels(scan: Scan): void {
  headingPrices(scan)
  if (/[)）】\]]/u.test(scan.scanText)) rolesBetweenBrackets(scan)
  dragsBehindNumberLabels(scan)
  if (scan.scanCharacters.has('拖')) labelledDrags(scan)
}

/** 拖 and the other words that part the drag numbers from the banker. */
const dragRole = selectionRoleVocabularyEntries().find((entry) => entry.vocabularyId === 'selection-role.drag')

/** A piece of a pattern: any of these words, the longest first. */
export const dragRolePattern = anyOf(longestFirst(dragRole?.terms ?? []))

/** 拖, which stands between the numbers that every combination holds and the others. */
export const isDrag = (token: SemanticEvidence): boolean =>
  hasKnowledge(token, 'selection-role.drag') || dragRole?.terms.includes(token.raw) === true

/** 二连肖10斤，鼠牛: the price right behind the heading of a linked play. */
function headingPrices(scan: Scan): void {
  const { board, scanText } = scan
  const plays = board.tokens.filter(({ kind }) => kind === '玩法')
  for (const heading of plays.filter(({ normalized }) => /^[二三四五]连肖(?:带主肖)?$/u.test(normalized))) {
    const nextPlay = plays.find(({ start }) => start > heading.start)
    const price = matchAt(scanText.slice(0, nextPlay?.start), heading.end, HEADING_PRICE)
    if (price) pushPrice(scan, price, chineseAmountValue(captured(price, 'amount').text))
  }
}

const HEADING_PRICE = new LatePattern(
  `\\s*(?:中\\s*)?(?:各\\s*)?(?::\\s*)?${WHOLE_AMOUNT}(?=\\s*${UNIT_TEXT}?(?:[,.;；\\n]|$))` +
    `(?:${INLINE_SPACE}*${UNIT})?`,
  'duy',
)

/** (01)拖(02.03). */
function rolesBetweenBrackets({ board, scanText }: Scan): void {
  for (const { canonicalValue, vocabularyId, pattern } of ROLES_BETWEEN_BRACKETS) {
    for (const match of matchAllWithLexicalPreflight(scanText, pattern)) {
      board.push('噪声', captured(match, 'role'), canonicalValue, [vocabularyId])
    }
  }
}

const ROLES_BETWEEN_BRACKETS = selectionRoleVocabularyEntries().map(({ canonicalValue, vocabularyId, terms }) => ({
  canonicalValue,
  vocabularyId,
  pattern: new RegExp(`(?<=[)）】\\]])(?<role>${anyOf(longestFirst(terms))})(?=[(（【[])`, 'dgu'),
}))

/** 三中三 鼠号拖牛号: the numbers of one zodiac are dragged by those of another. */
function dragsBehindNumberLabels(scan: Scan): void {
  for (const match of matchAllWhen(scan.scanText, scan.hasZodiacSurface, DRAG_BEHIND_NUMBER_LABEL)) {
    const place = rangeOf(match)
    if (!takesBankerAndDrag(localGameplay(scan, place))) continue

    scan.board.push('噪声', captured(match, 'label'), 'number-label', [
      'ontology.selection.number-label.context-closed',
    ])
    scan.board.push('噪声', captured(match, 'drag'), 'drag', ['selection-role.drag'])
  }
}

const DRAG_BEHIND_NUMBER_LABEL = matching('dgu')`
  [${ZODIACS}]\s*(?<label>数字|号码|数|号)\s*(?<drag>${dragRolePattern})(?=\s*[${ZODIACS}])
`

/** The play before a place, unless it has its price already; then the next one. */
function localGameplay(scan: Scan, { start, end }: SourceRange): GameplayMatch | undefined {
  const before = gameplayBefore(scan, start)
  const isOpen =
    before &&
    !scan.board.tokens.some((token) => token.kind === '金额' && token.start >= before.end && token.end <= start)
  return isOpen ? before : scan.gameplayMatches.find((gameplay) => gameplay.start >= end)
}

function takesBankerAndDrag(gameplay: GameplayMatch | undefined): boolean {
  const { support, family, grouping } = gameplay?.capability ?? {}
  return (
    support === 'executable' &&
    family === 'number-combination' &&
    (grouping?.allowedKinds.includes('banker-drag') || grouping?.systemRequiresOrderedPools === true)
  )
}

/** 01号拖02, 01胆拖02, 01胆 拖02: 号 or 胆 closes the banker. */
function labelledDrags({ board, scanText }: Scan): void {
  for (const match of matchAllWithLexicalPreflight(scanText, LABELLED_DRAG)) {
    board.push('噪声', captured(match, 'label'), 'number-label', [
      'ontology.selection.number-label.context-closed',
      'selection-role.banker',
    ])
    board.push('噪声', captured(match, 'drag'), 'drag', ['selection-role.drag'])
  }
}

const LABELLED_DRAG = matching('dgu')`
  (?<label>号|(?<=[\d${ZODIACS}]${INLINE_SPACE}?)胆码?(?=${INLINE_SPACE}?拖${INLINE_SPACE}?[\d${ZODIACS}]))
  ${INLINE_SPACE}?(?<drag>拖)
`
