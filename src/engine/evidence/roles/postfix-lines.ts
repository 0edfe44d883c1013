import { decimalValue } from '../../gameplay/exact-amounts'
import { executableCapability } from '../../gameplay/gameplay-capabilities'
import { matching, type SourceRange } from '../../language/source-text'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import { hasKnowledge, type SemanticEvidence, type Tokens } from '../evidence-token'
import { byStart, tokenIndex } from '../token-index'
import { withRepairs } from '../token-list'
import { hasNumberLabel } from '../token-questions'
import { placeBeyond } from '../token-ranges'
import { asTerminalAmount } from './subtotals'

/** Groups of zodiacs, each with a bare number behind it: the number is the price. */
export function resolveRepeatedFixedZodiacBareAmountRoles(tokens: Tokens, sourceText: string): Tokens {
  const stakes = zodiacBlocks(tokens)
    .filter((block) => !block.tokens.some((token) => hasKnowledge(token, 'grouping.system-combination')))
    .flatMap((block) => stakesBehindGroups(block, sourceText))
  if (stakes.length === 0) return tokens

  const priced = new Set(stakes)
  return byStart(
    withRepairs(tokens, (token) =>
      priced.has(token) ? asTerminalAmount(token, 'ontology.amount.fixed-zodiac-terminal-bare') : undefined,
    ),
  )
}

// What stands behind a play

interface PlayBlock {
  /** How many selections make one group. */
  readonly groupSize: number
  readonly tokens: Tokens
}

/** What stands between each 二连肖 or its like and the next play. */
function zodiacBlocks(tokens: Tokens): readonly PlayBlock[] {
  const sorted = byStart(tokens)
  const index = tokenIndex(sorted)
  const blocks: PlayBlock[] = []
  index.ofKind('玩法').forEach((gameplay, place, gameplays) => {
    const capability = executableCapability(gameplay.normalized)
    const groupSize = capability?.grouping.chooseCount
    if (capability?.family !== 'linked-zodiac' || groupSize === undefined) return

    const next = gameplays[place + 1]
    const behind = sorted.slice(index.placeOf(gameplay) + 1, next && index.placeOf(next))
    blocks.push({ groupSize, tokens: behind.filter(({ start }) => start >= gameplay.end) })
  })
  return blocks
}

function stakesBehindGroups({ groupSize, tokens }: PlayBlock, sourceText: string): Tokens {
  const stakes: SemanticEvidence[] = []
  let zodiacCount = 0
  let isRightBehindZodiac = false

  for (const [place, token] of tokens.entries()) {
    if (token.kind === '生肖') {
      zodiacCount += 1
      isRightBehindZodiac = true
      continue
    }
    const mayPrice = token.kind === '金额' || isBareStake(token, tokens, place, sourceText)
    const isStake = mayPrice && zodiacCount === groupSize && isRightBehindZodiac
    if (isStake) stakes.push(token)
    // An amount behind several groups is their common price.
    if (isStake || (token.kind === '金额' && zodiacCount % groupSize === 0)) zodiacCount = 0
    isRightBehindZodiac &&= isSeparator(token)
  }
  return stakes
}

const isSeparator = ({ kind, raw }: SemanticEvidence): boolean =>
  kind === '噪声' && /^[\s,，、.。:：;；/\\=-]*$/.test(raw)

/** 鼠牛 12各10: before a price marker the number is a selection. */
function isBareStake(token: SemanticEvidence, tokens: Tokens, place: number, sourceText: string): boolean {
  if (token.kind !== '号码' || !(decimalValue(token.raw) > 0) || hasNumberLabel(tokens, token)) return false
  if (isNumberOfNextOrder(sourceText, token)) return false
  const next = tokens[placeBeyond(({ kind }) => kind === '噪声', tokens, place + 1)]
  return next?.kind !== '介词' || !hasKnowledge(next, 'pricing.per-selection', 'ontology.pricing.per-selection')
}

/**
 * 鼠牛 05=10, 鼠牛 12.24各10: a number with a leading zero, or in a list that goes on, is no stake. 鼠牛20 12 24各5 and
 * 鼠牛 20 33各5 have one: it touches the signs, or stands no nearer to the list than to them.
 */
export function isNumberOfNextOrder(text: string, { start, end }: SourceRange): boolean {
  const number = text.slice(start, end)
  if (TWO_NUMBERS.test(number)) return true
  if (!/^\d\d?$/.test(number) || Number(number) > 49) return false
  if (/^0\d/.test(number) || isNextOrdinal(text, { start, end })) return true

  if (OPENING_REGION.test(text.slice(Math.max(0, start - 8), start))) return true

  const before = gapStrength(GAP_BEFORE.exec(text.slice(Math.max(0, start - 4), start))?.[0] ?? '')
  if (before === LINE_BREAK_GAP && /^ *[=买打下押压] *\d/u.test(text.slice(end, end + 4))) return true

  const { list, marker } = NUMBER_LIST.exec(text.slice(start, start + LONGEST_LIST))?.groups ?? {}
  if (list === undefined || BEHIND_PRICED_GROUP.test(text.slice(Math.max(0, start - 40), start))) return false
  const [behind = 0, ...later] = list.split(/\d+/).slice(1, -1).map(gapStrength)
  if (before === 0 && behind > 0) return false
  if (later.length > 0) return later.every((gap) => gap >= behind) && (behind < LINE_BREAK_GAP || before >= behind)
  if (before === behind && behind > 0 && behind < LINE_BREAK_GAP) return isUnlikelyStake(number)
  return before >= behind && (marker !== undefined || (before > 0 && behind === 0))
}

/** 14 in 羊 14 35各5 */
const isUnlikelyStake = (number: string): boolean => number.length > 1 && Number(number) % 5 > 0

const GAP_BEFORE = /[^\p{L}\d]*$/u

/** 1. 鼠牛 2. 虎兔: the 2 counts the groups. */
function isNextOrdinal(text: string, { start, end }: SourceRange): boolean {
  const { mark } = MARK_AND_ZODIAC.exec(text.slice(end, end + 4))?.groups ?? {}
  const { ordinal, mark: previousMark } =
    ORDINAL_AND_GROUP.exec(text.slice(Math.max(0, start - 40), start))?.groups ?? {}
  return mark !== undefined && mark === previousMark && Number(ordinal) + 1 === Number(text.slice(start, end))
}

const MARK_AND_ZODIAC = new RegExp(`^ *(?<mark>[.、)）:：]?) *[${ZODIAC_TEXT}]`, 'u')

const ORDINAL_AND_GROUP = matching('u')`
  (?<ordinal>\d+) *(?<mark>[.、)）:：]?) *[${ZODIAC_TEXT}][${ZODIAC_TEXT} ,，、;；。]*\s?$
`

/** 鼠牛 20 虎兔: the next bare number is a stake like the one before. */
const BEHIND_PRICED_GROUP = new RegExp(`[${ZODIAC_TEXT}] *\\d+[ ,，、]*[${ZODIAC_TEXT}][${ZODIAC_TEXT} ,，、]*$`, 'u')

/** 平特鼠，老澳21: the region opens the next order. */
const OPENING_REGION = /[,，;；。\n] *(?:香港|澳门|[新老]澳门?)[:： ]*$/u

/** 羊 46.47: nobody bets cents. */
const TWO_NUMBERS = /^\d+[.。](?:\d[1-9]|[0-4]\d)$/

const NUMBER_LIST =
  /^(?<list>\d\d?(?:[\s,，.、/;；。-]+\d\d?(?![\d元块]))+)(?<marker>\s*(?:号码?|特码?)?\s*[各每]|\s+\d+[元块])?/u

/** All numbers of a draw with their separators. */
const LONGEST_LIST = 200

const LINE_BREAK_GAP = 3

/** A line break parts more than a comma, a comma more than a blank. */
function gapStrength(gap: string): number {
  if (/[\r\n]/.test(gap)) return LINE_BREAK_GAP
  if (/[,，;；。]/.test(gap)) return 2
  return /\s/.test(gap) ? 1 : 0
}
