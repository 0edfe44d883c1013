import { LatePattern } from '../../language/late-pattern'
import { INLINE_SPACE, pattern, type SourceRange } from '../../language/source-text'
import { resolveAttributeFromRegistry } from '../../numbers/attribute-registry'
import { pending } from '../evidence-token'
import type { Findings } from '../findings'
import { gameplayValue } from '../lexicon/gameplay-words'
import { matchAllWithLexicalPreflight, matchAt } from '../lexicon/lexical-preflight'
import { AMOUNT_TEXT } from '../lexicon/written-amounts'
import type { Scan } from '../scan-setup'
import { type Captured, captured, piecesOf } from '../scan-text'
import { type TokenIndex, tokenIndex } from '../token-index'
import { takesNumberAttributes } from './compact-attribute-runs'

/** 0.1.2头各10 */
export function headPools(scan: Scan): Partial<Findings> {
  return { compactHeadRanges: compactHeadPools(scan) }
}

/** 0.1.2头各10. What stands before the first head may be a number or a price, so the pool begins where it can. */
function compactHeadPools(scan: Scan): readonly SourceRange[] {
  const { board, scanCharacters, scanText } = scan
  if (!scanCharacters.has('头')) return []

  const earlierTokens = tokenIndex([...board.tokens])
  const ranges: SourceRange[] = []
  for (const match of matchAllWithLexicalPreflight(scanText, HEAD_POOL)) {
    const pool = captured(match, 'pool')
    const digits = piecesOf(captured(match, 'digits'), /\d/g)
    const lastAmount = earlierTokens.before(pool.end, '金额')?.start ?? -1
    const first = digits.findIndex(({ start }) => start > lastAmount && mayBeginPool(scan, earlierTokens, start))
    const heads = first < 0 ? [] : digits.slice(first)
    const [start] = heads
    if (!start) continue

    // 1-3头 names no two heads for sure.
    const isInvalid = heads.some(isNoHead)
    if (!isInvalid && /[/—–-]/u.test(scanText.slice(start.start, pool.end))) continue

    const headEnd = captured(match, 'head').end
    for (const [index, head] of heads.entries()) {
      const range = { start: head.start, end: index === heads.length - 1 ? headEnd : head.end }
      appendHead(scan, head, range, isInvalid)
      ranges.push(range)
    }
  }
  return ranges
}

const SEPARATOR = `(?:${INLINE_SPACE}|[.。,，、/—–-])`

/**
 * 0.1.2头 or 012头, never both: in 各投 10，3头 the 10 is something else. The pool begins at the first digit of a list, else
 * a long one would be read again from each of them.
 */
const HEAD_POOL = new LatePattern(
  pattern`
    (?=\d)(?<!\d)
    (?<pool>
      (?<digits>\d+|(?<!(?<!\d)\d${SEPARATOR}+)\d(?:${SEPARATOR}+\d(?!\d))+)${SEPARATOR}*(?<head>头)\s*
      (?:数\s*)?
    )
    (?=[各每红绿蓝]|\d\s*头|${AMOUNT_TEXT}\s*[元米块文]\s*[一每]个)
  `,
  'dgu',
)

const isNoHead = ({ text }: Captured): boolean => Number(text) > 4

/** At the start of a word, or right behind a region, another head, another attribute or a play on attributes. */
function mayBeginPool({ scanText }: Scan, tokens: TokenIndex, offset: number): boolean {
  if (matchAt(scanText, offset, START_OF_WORD)) return true

  const before = tokens.endingAt(offset)
  const gameplay = before.find(({ kind }) => kind === '玩法')
  return (
    before.some(({ kind }) => kind === '彩种') ||
    before.some(({ kind, normalized }) => kind === '属性' && resolveAttributeFromRegistry(normalized).ok) ||
    (gameplay !== undefined && takesNumberAttributes(gameplayValue(gameplay.normalized)))
  )
}

/** In 0头各 3 4头各 6 the 3 is a price. */
const START_OF_WORD = /(?<=^|[\s\p{P}\p{S}头])(?<![各每号个]\s+)/uy

/** 159头: 5 and 9 are no heads, and keep the order open; so 1 is not sure either. */
function appendHead({ board }: Scan, head: Captured, range: SourceRange, isInvalidPool: boolean): void {
  const normalized = `${head.text}头`
  if (isNoHead(head)) {
    board.append({
      kind: '噪声',
      ...range,
      normalized,
      knowledgeIds: ['ontology.attribute.number-head.invalid'],
      coverage: pending('number-head-out-of-range', 'invalid-number-token'),
    })
    return
  }
  const doubt = isInvalidPool ? (['ontology.attribute.number-head.mixed-invalid-pool'] as const) : []
  board.put('属性', range, normalized, ['ontology.attribute.number-head', ...doubt])
}
