import { executableCapability } from '../../gameplay/gameplay-capabilities'
import { mapped } from '../../language/lists'
import {
  ANY_LINE_BREAK,
  BLANK_OR_WIDE_SPACE,
  HOLDS_SENTENCE_MARK,
  LINE_BREAK_CHARACTER,
  ONLY_LAYOUT_SPACE,
  type SourceRange,
  VISIBLE_DECORATION,
} from '../../language/source-text'
import {
  hasKnowledge,
  isSelectionToken,
  type SemanticEvidence,
  type SemanticEvidenceKind,
  type Tokens,
} from '../evidence-token'
import { tokenIndex } from '../token-index'
import { hasNumberLabel, isTerminalBarePositive } from '../token-questions'
import { tokensWithin } from '../token-ranges'
import { AMOUNT_WRAPPER_PAIRS, isSemanticFixedGroupOrdinalConnector } from './coverage'

/** A price that a play proves for the selections around it. */
export interface SemanticCapabilityTerminalAmountRelation {
  readonly gameplay: SemanticEvidence
  readonly amount: SemanticEvidence
  readonly selections: Tokens
  readonly relationDirection?: 'left-content-right-amount' | 'left-amount-right-content'
}

/**
 * 三中三 01,02,03 10: the number that the layout of a fixed group sets apart is its price. Every reading that the
 * layout admits is told. Wants tokens sorted by start.
 */
export function resolveSemanticFixedNumberGroupTopologyRelations(
  sourceText: string,
  ordered: Tokens,
): readonly SemanticCapabilityTerminalAmountRelation[] {
  return tokenIndex(ordered)
    .ofKind('玩法')
    .flatMap((gameplay) => {
      const play = fixedNumberPlay(gameplay)
      const layout = play && groupLayout(play, ordered, sourceText)
      return layout ? pricedReadings(layout) : []
    })
}

// The numbers of one group and its price

interface FixedNumberPlay {
  readonly gameplay: SemanticEvidence
  readonly groupSize: number
}

/** A play that takes its numbers in groups of one size. */
export function fixedNumberPlay(gameplay: SemanticEvidence): FixedNumberPlay | undefined {
  const capability = executableCapability(gameplay.normalized)
  if (!capability?.selection.acceptedKinds.includes('number')) return undefined

  const { defaultKind, fixedGroupSize: groupSize = 0 } = capability.grouping
  return defaultKind === 'fixed-groups' && groupSize >= 2 ? { gameplay, groupSize } : undefined
}

interface GroupLayout extends FixedNumberPlay {
  readonly sourceText: string
  readonly tokens: Tokens
  /** One more than the group has. */
  readonly numbers: Tokens
}

/** The lines around a play, down to the one with the last number that a group and its price need. */
function groupLayout(play: FixedNumberPlay, ordered: Tokens, sourceText: string): GroupLayout | undefined {
  const { gameplay, groupSize } = play
  const block = blockAround(gameplay, ordered, sourceText)
  const lastNumber = tokensWithin(ordered, block).filter(isPlainNumber)[groupSize]
  if (!lastNumber || block.end === gameplay.end) return undefined
  if (BLANK_LINE.test(sourceText.slice(gameplay.end, lastNumber.end))) return undefined

  const lastLine = Math.max(gameplay.end, lastNumber.end)
  const restOfLine = sourceText.slice(lastLine, block.end).search(ANY_LINE_BREAK)
  const end = restOfLine < 0 ? block.end : lastLine + restOfLine
  const tokens = tokensWithin(ordered, { start: block.start, end })
  const numbers = tokens.filter(isPlainNumber)
  if (numbers.length !== groupSize + 1 || tokens.some(tellsOtherOrder) || beginsRow(numbers, sourceText))
    return undefined
  return { sourceText, tokens, numbers, ...play }
}

/** 1、02.03.04 above 2、05.06.07: the 1 is no price. */
const beginsRow = ([first, ...others]: Tokens, sourceText: string): boolean =>
  first?.raw.length === 1 &&
  others.every(({ raw }) => raw.length === 2) &&
  /^[-.、,，)）]/.test(sourceText.slice(first.end, first.end + 1))

const BLANK_LINE = new RegExp(`(?:\\r(?!\\n)|[\\n\\u2028\\u2029])${BLANK_OR_WIDE_SPACE}*${LINE_BREAK_CHARACTER}`)

/** From the order before the play on its line to the next play, region or end of a sentence. */
function blockAround(gameplay: SemanticEvidence, ordered: Tokens, sourceText: string): SourceRange {
  const index = tokenIndex(ordered)
  const previous = index.before(gameplay.start, '玩法', '彩种', '金额')
  const next = index.after(gameplay.end, '玩法', '彩种')

  const before = sourceText.slice(previous?.start ?? 0, gameplay.start)
  const lineBreak = Math.max(before.lastIndexOf('\n'), before.lastIndexOf('\r'))
  const behind = sourceText.slice(gameplay.end, next?.start)
  const sentenceEnd = behind.search(HOLDS_SENTENCE_MARK)
  return {
    start: lineBreak < 0 ? (previous?.end ?? 0) : gameplay.start - before.length + lineBreak + 1,
    end: gameplay.end + (sentenceEnd < 0 ? behind.length : sentenceEnd),
  }
}

const isPlainNumber = ({ kind, raw }: SemanticEvidence): boolean =>
  (kind === '号码' || kind === '噪声') && /^\d+(?:\.\d+)?$/.test(raw)

const OTHER_ORDER: ReadonlySet<SemanticEvidenceKind> = new Set(['金额', '介词', '合计', '期数', '撤销', '否定'])

const tellsOtherOrder = (token: SemanticEvidence): boolean =>
  OTHER_ORDER.has(token.kind) ||
  (isSelectionToken(token) && token.kind !== '号码') ||
  hasKnowledge(token, 'grouping.system-combination')

// Which number is the price

/** The price stands first or last; one that is wrapped at the end leaves no doubt. */
function pricedReadings(layout: GroupLayout): readonly SemanticCapabilityTerminalAmountRelation[] {
  const { gameplay, numbers } = layout
  const gaps = mapped(numbers.slice(1), (right, place) => gapBetween(numbers[place] ?? right, right, layout))
  const edges = [
    {
      price: numbers[0],
      outer: gaps[0],
      inner: gaps.slice(1),
      relationDirection: 'left-amount-right-content',
    },
    {
      price: numbers.at(-1),
      outer: gaps.at(-1),
      inner: gaps.slice(0, -1),
      relationDirection: 'left-content-right-amount',
    },
  ] as const

  const readings = edges.flatMap(({ price, outer, inner, relationDirection }) =>
    price && isTerminalBarePositive(price) && !hasNumberLabel(layout.tokens, price) && setsPriceApart(outer, inner)
      ? [{ price, relationDirection }]
      : [],
  )
  const wrapped = readings.filter(({ price }) => price === numbers.at(-1) && isWrapped(price, layout))
  return mapped(wrapped.length > 0 ? wrapped : readings, ({ price, relationDirection }) => ({
    gameplay,
    amount: price,
    selections: numbers.filter((number) => number !== price),
    relationDirection,
  }))
}

/** What stands between two numbers, without the play, and how one would call it. */
interface Gap {
  readonly text: string
  readonly signature: 'gameplay-boundary' | 'line-boundary' | 'space' | 'adjacent' | `symbol:${string}`
}

/** Nothing where more than marks or the play part the numbers. */
function gapBetween(left: SemanticEvidence, right: SemanticEvidence, layout: GroupLayout): Gap | undefined {
  const { gameplay, sourceText, tokens } = layout
  const between = tokens.filter(({ start, end }) => start >= left.end && end <= right.start)
  if (!between.every((token) => token === gameplay || token.kind === '噪声')) return undefined

  const holdsPlay = between.includes(gameplay)
  const text = holdsPlay
    ? sourceText.slice(left.end, gameplay.start) + sourceText.slice(gameplay.end, right.start)
    : sourceText.slice(left.end, right.start)
  const marks = text.replace(/\s+/g, '').normalize('NFKC')
  const word = marks.replace(DECORATIONS, '')
  if (word !== '' && !isSemanticFixedGroupOrdinalConnector(word)) return undefined

  if (holdsPlay) return { text, signature: 'gameplay-boundary' }
  if (ANY_LINE_BREAK.test(text)) return { text, signature: 'line-boundary' }
  if (marks !== '') return { text, signature: `symbol:${marks}` }
  return { text, signature: 'space' }
}

const DECORATIONS = new RegExp(`${VISIBLE_DECORATION}+`, 'gu')

/** The numbers of a group are all parted in one way, the price in another. */
function setsPriceApart(outer: Gap | undefined, [first, ...others]: readonly (Gap | undefined)[]): boolean {
  if (!outer || !first || outer.signature === first.signature) return false
  if (first.signature === 'gameplay-boundary' || first.signature === 'line-boundary') return false
  if (/[-—–]/.test(outer.text) && !/^\s*[-—–]\s*$/.test(outer.text)) return false
  return others.every((gap) => gap?.signature === first.signature)
}

function isWrapped(price: SemanticEvidence, { sourceText, tokens }: GroupLayout): boolean {
  const marks = tokens.filter(({ kind }) => kind === '噪声')
  const opening = marks.findLast(({ raw, end }) => end <= price.start && AMOUNT_WRAPPER_PAIRS.has(raw))
  if (!opening) return false

  const closingMark = AMOUNT_WRAPPER_PAIRS.get(opening.raw)
  const closing = marks.find(({ raw, start }) => start >= price.end && raw === closingMark)
  return (
    closing !== undefined &&
    ONLY_LAYOUT_SPACE.test(sourceText.slice(opening.end, price.start)) &&
    ONLY_LAYOUT_SPACE.test(sourceText.slice(price.end, closing.start))
  )
}
