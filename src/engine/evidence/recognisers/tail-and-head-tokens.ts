import { decimalText } from '../../gameplay/exact-amounts'
import type { SourceRange } from '../../language/source-text'
import { resolveAttributeFromRegistry } from '../../numbers/attribute-registry'
import { hasKnowledgeOf, pending } from '../evidence-token'
import type { TailShape } from '../finders/tail-relations'
import type { Findings } from '../findings'
import { matchAllWhen, matchAllWithLexicalPreflight, matchAt } from '../lexicon/lexical-preflight'
import { chineseAmountValue } from '../lexicon/written-amounts'
import { gameplayBefore, type Scan } from '../scan-setup'
import { overlaps, piecesWithin } from '../scan-text'
import { tokenIndex } from '../token-index'

/** 平3.5尾各10, 尾数3各10: tails of a whole order, and tails and heads behind their word. */
export function tailAndHeadTokens(scan: Scan, found: Findings): Partial<Findings> {
  for (const shape of found.tailShapes) tailShapeTokens(scan, shape)
  wordsBeforeDigit(scan)
  return { prefixedAttributeRanges: prefixedAttributes(scan) }
}

/** Play, tails and signs; the price is read with all others. */
function tailShapeTokens(scan: Scan, shape: TailShape): void {
  const { board, scanText } = scan
  const { play, tails, suffixes } = shape
  if (play) {
    board.put('玩法', play, '平尾', ['gameplay.ping-tail', 'structure.compact-ping-tail'])
  }

  for (const { start, end } of tails) {
    const written = scanText.slice(start, end)
    const normalized = shape.kind === 'ping' ? decimalText(chineseAmountValue(written)) : written
    board.put('尾数', { start, end }, normalized, [tailKnowledge(shape)])
  }

  for (const suffix of suffixes) board.push('噪声', suffix, 'tail-slot-suffix', ['structure.compact-ping-tail'])
  if (play) signsWithoutRole(scan, shape, [play, ...tails, ...suffixes])
}

function tailKnowledge({ kind, play }: TailShape) {
  if (kind === 'linked') return 'structure.linked-tail-fixed-group'
  return play ? 'structure.compact-ping-tail' : 'gameplay.ping-tail'
}

/** The dots in 平3.5尾各10. */
function signsWithoutRole({ board, scanText }: Scan, shape: TailShape, words: readonly SourceRange[]): void {
  const roles = [...words, shape.amount, ...(shape.unit ? [shape.unit] : [])]
  for (const signs of piecesWithin(scanText, shape, /[\p{P}\p{S}\p{M}]+/gu)) {
    if (overlaps(signs, roles)) continue
    board.push('噪声', signs, 'role-free-compact-ping-tail-topology', ['structure.compact-ping-tail'])
  }
}

/** 头1各10, 尾3各10: the numbers of 1头, or the number 1? The tails of 特尾3 and 平尾3 are read elsewhere. */
function wordsBeforeDigit({ board, scanText }: Scan): void {
  for (const { index: start } of matchAllWhen(scanText, /[头尾段]/u.test(scanText), WORD_BEFORE_DIGIT)) {
    const knowledgeIds = ['ontology.command.unresolved-business-modifier'] as const
    board.push('噪声', { start, end: start + 1 }, 'attribute-word-before-digit', knowledgeIds)
  }
}

const WORD_BEFORE_DIGIT =
  /(?<![\d零〇一二三四五六七八九]\s{0,3})(?:[头段]|(?<![特平连码别]\s{0,3})尾)(?=\s{0,3}\d(?!\d))/gu

/** 尾数3, 头数 2, 尾数三. One that does not exist, as 头数7, keeps its order open. */
function prefixedAttributes(scan: Scan): readonly SourceRange[] {
  const { board, scanText } = scan
  if (!/[尾头]数/u.test(scanText)) return []

  const earlierTokens = tokenIndex([...board.tokens])
  const ranges: SourceRange[] = []

  const matches = matchAllWithLexicalPreflight(scanText, PREFIXED_ATTRIBUTE)
  for (const { index: start, 0: surface, groups: { slot = '', value = '' } = {} } of matches) {
    const range = { start, end: start + surface.length }
    const isWordForEach = slot === '尾' && value === '字' && scanText[range.end] === '各'
    if (isWordForEach || (matchAt(scanText, start, INSIDE_WORD) && !continuesSlot(start))) continue

    const digit = DIGITS.get(value)
    const attribute = digit && `${digit}${slot}`
    const family = slot === '尾' ? 'ontology.attribute.number-tail' : 'ontology.attribute.number-head'
    if (attribute && resolveAttributeFromRegistry(attribute).ok) {
      board.put('属性', range, attribute, [family])
    } else {
      board.append({
        kind: '噪声',
        ...range,
        normalized: attribute ?? surface,
        knowledgeIds: [`${family}.invalid`],
        coverage: pending('invalid-prefixed-number-attribute', 'invalid-number-token'),
      })
    }
    ranges.push(range)
  }
  return ranges

  /** 特码尾数3, 尾数3尾数5: the word stands right behind a play or another such attribute. */
  function continuesSlot(offset: number): boolean {
    const gameplay = gameplayBefore(scan, offset)
    return (
      (gameplay?.end === offset && gameplay.capability?.selection.acceptedKinds.includes('number-attribute')) ||
      earlierTokens.endingAt(offset).some((token) => hasKnowledgeOf(token, 'ontology.grouping.typed-system-rank:')) ||
      ranges.at(-1)?.end === offset
    )
  }
}

const PREFIXED_ATTRIBUTE =
  /(?<slot>[尾头])数[\p{Zs}\t]*(?<value>\d+|\p{Script=Han}+?)(?=[尾头]数|[各每]|$|[\s\p{P}\p{S}])/gu

/** 买头数3 opens with its verb. */
const INSIDE_WORD = /(?<=[\p{Script=Han}\d])(?<![买打下押要来])/uy

const DIGITS: ReadonlyMap<string, string> = new Map([
  ...Array.from('0123456789', (digit) => [digit, digit] as const),
  ...Array.from('零一二三四五六七八九', (digit, value) => [digit, String(value)] as const),
  ['〇', '0'],
])
