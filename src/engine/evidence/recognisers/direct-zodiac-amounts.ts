import { decimalText } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import type { Pattern } from '../../language/late-pattern'
import { LatePattern } from '../../language/late-pattern'
import { DECORATION, pattern } from '../../language/source-text'
import type { SemanticEvidenceRoleCandidate } from '../evidence-token'
import type { Findings } from '../findings'
import { ANY_ZODIAC } from '../lexicon/attribute-words'
import { matchAllWithLexicalPreflight } from '../lexicon/lexical-preflight'
import { CONTEXTUAL_REGION_PATTERN } from '../lexicon/region-words'
import { AMOUNT_AND_UNIT, chineseAmountValue, TOTAL_TEXT } from '../lexicon/written-amounts'
import { isNumberOfNextOrder } from '../roles/postfix-lines'
import type { Scan } from '../scan-setup'
import { captured, capturedIfAny } from '../scan-text'
import { isPrice, pushPrice } from './shared-context'

type Direction = NonNullable<SemanticEvidenceRoleCandidate['relationDirection']>

/** 特肖 鼠一20, 特肖 鼠，20, 特肖 20鼠: beside the play 特肖 or 平特一肖, a zodiac and its stake in either order. */
export function directZodiacAmounts(scan: Scan, found: Findings): void {
  if (!scan.hasZodiacSurface || found.gameplayTokensForDirectZodiacAmount.length === 0) return

  for (const { pattern, direction } of ORDERS) {
    for (const match of matchAllWithLexicalPreflight(scan.amountScanText, pattern)) {
      if (!hasAdjacentDirectZodiacGameplay(found, match)) continue
      const isBehind = direction === 'left-content-right-amount'
      if (isBehind && isNumberOfNextOrder(scan.amountScanText, captured(match, 'amount'))) continue

      const one = capturedIfAny(match, 'one')
      if (one) {
        scan.board.push('噪声', one, 'selection-amount-connector', [
          'ontology.boundary.direct-zodiac-han-one-connector.context-closed',
        ])
      }
      pushDirectZodiacAmount(scan, match, direction)
    }
  }
}

interface DirectZodiacOrder {
  readonly pattern: Pattern
  readonly direction: Direction
}

const END = '(?:[,，、。;；!！?？\\n]|$)'

// Between a zodiac and its stake stands nothing that groups or calculates, and one dash at most.
const SIGNS = '=+×✕✖*÷/\\\\|()（）\\[\\]【】{}<>《》「」『』;；.!！?？#'
const DASHES = '\\-−—–'
const ROLE_FREE = `(?:(?![${SIGNS}${DASHES}])${DECORATION})*`
const BRIDGE = `${ROLE_FREE}(?:[${DASHES}]${ROLE_FREE})?`

const ORDERS: readonly DirectZodiacOrder[] = [
  {
    pattern: new LatePattern(
      pattern`
        ${ANY_ZODIAC}${DECORATION}*(?<one>一)${DECORATION}*(?=[\d二两三四五六七八九])
        ${AMOUNT_AND_UNIT}(?=\s*(?:${TOTAL_TEXT}\s*)?${END})
      `,
      'dgu',
    ),
    direction: 'left-content-right-amount',
  },
  {
    pattern: new LatePattern(
      `${ANY_ZODIAC}${BRIDGE}${AMOUNT_AND_UNIT}(?=\\s*(?:${CONTEXTUAL_REGION_PATTERN}\\s*)?${END})`,
      'dgu',
    ),
    direction: 'left-content-right-amount',
  },
  {
    // 平特鼠羊各25 above 龙、虎各10: the stake is that of the signs before it. In 平特鸡100 狗 nobody knows.
    pattern: new LatePattern(
      pattern`
        (?<![\d.])(?:(?<!${ANY_ZODIAC}[^\d,，、。;；\n]{0,8})|(?=\d{1,6} ${ANY_ZODIAC}))${AMOUNT_AND_UNIT}
        ${BRIDGE}${ANY_ZODIAC}(?=\s*${END})
      `,
      'dgu',
    ),
    direction: 'left-amount-right-content',
  },
]

/** Whether the play before an order is one on single zodiacs. The play behind it counts where none stands before. */
function hasAdjacentDirectZodiacGameplay(
  { gameplayTokensForDirectZodiacAmount: gameplays }: Findings,
  { index, 0: surface }: RegExpExecArray,
): boolean {
  const gameplay =
    gameplays.findLast(({ end }) => end <= index) ?? gameplays.find(({ start }) => start >= index + surface.length)
  return resolveSemanticGameplayCapability(gameplay?.normalized)?.family === 'direct-zodiac'
}

/** An earlier step may have read the amount already; then it only learns on which side its zodiac stands. */
function pushDirectZodiacAmount(scan: Scan, match: RegExpExecArray, relationDirection: Direction): void {
  const amount = captured(match, 'amount')
  const value = chineseAmountValue(amount.text)
  if (!isPrice(value)) return

  const token =
    pushPrice(scan, match, value, 'ontology.amount.direct-zodiac-role-free-topology') ??
    scan.board.tokens.find(({ kind, start, end }) => kind === '金额' && start === amount.start && end === amount.end)
  if (token && !token.roleCandidates) {
    const canonicalValue = decimalText(value)
    const role = { role: 'amount-value', canonicalValue, confidence: 'structural', relationDirection } as const
    scan.board.replace(token, { roleCandidates: [role], ...token })
  }
}
