/*
 * Resolves the roles of the tokens and corrects those whose meaning depends on their neighbours.
 * Labels of number lists are turned into noise before the resolution, while the other repairs work
 * on its result. Each step takes a token list and returns one, and hands back the same list early
 * when the text or tokens hold nothing for it. The steps are chained: the one that clears plays
 * behind zodiac counts recognises the labels by the knowledge id that the counting step has just
 * given them.
 */
import { decimalText, decimalValue } from '../../gameplay/exact-amounts'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import {
  CONSUMED,
  createEvidenceToken,
  hasKnowledge,
  hasKnowledgeOf,
  isSelectionToken,
  type SemanticEvidence,
  type SemanticEvidenceCoverage,
  type Tokens,
  withKnowledge,
} from '../evidence-token'
import { matchAt } from '../lexicon/lexical-preflight'
import { chineseAmountValue } from '../lexicon/written-amounts'
import { resolveSemanticEvidenceRoles } from '../roles/resolve-roles'
import { withRewritten } from '../roles/subtotals'
import type { Scan } from '../scan-setup'
import { captured, isBlankBetween, strongSegmentEnd, strongSegmentStart } from '../scan-text'
import { hasToken, tokenIndex } from '../token-index'
import { withRepairs, withRepairsOf } from '../token-list'
import { isBlankNoise, isPerSelectionMarker, isPositiveAmount } from '../token-questions'
import { placeBeyond, tokensWithin } from '../token-ranges'

/** Gives every token its role, then puts right what only the order around it can tell. */
export function afterRoleResolution(tokens: Tokens, scan: Scan): Tokens {
  const resolvedEvidence = resolveSemanticEvidenceRoles(scan.sourceText, withoutNumberListLabels(tokens))

  const numbers = withNumbersOpeningOrders(resolvedEvidence, scan)
  const counts = withZodiacCounts(numbers, scan)
  const plays = withoutPlaysBehindZodiacCounts(counts, scan)
  return withShortAttributes(plays, scan)
}

const STRUCTURE: SemanticEvidenceCoverage = {
  classification: 'consumed',
  reason: 'registered-structural-evidence',
}

/** 二中二复式 鼠牛 号码 01 02: 号码 only says that numbers follow. */
function withoutNumberListLabels(tokens: Tokens): Tokens {
  if (!hasToken(tokens, '玩法', ({ normalized }) => normalized === '号码')) return tokens

  const index = tokenIndex(tokens)
  // Collects the plays that take numbers and can be grouped. There must be exactly one: with two,
  // it would be open which of them the list belongs to.
  const [governing, ...others] = index.ofKind('玩法').flatMap(({ normalized }) => {
    const capability = resolveSemanticGameplayCapability(normalized)
    const isOfNumbers = capability?.support === 'executable' && capability.selection.acceptedKinds.includes('number')
    const isGrouped =
      capability?.family === 'not-in' || capability?.grouping.allowedKinds.includes('system-combination')
    return isOfNumbers && isGrouped ? [capability] : []
  })
  if (!governing || others.length > 0) return tokens
  // A play of the family `not-in` needs no further sign. Any other needs a token that says 复式
  // somewhere in the list.
  if (governing.family !== 'not-in' && !tokens.some((token) => hasKnowledge(token, 'grouping.system-combination'))) {
    return tokens
  }

  // Without an amount the limit is infinite, so the position of a label does not matter. Otherwise
  // a 号码 behind the first amount may open an order of its own and is left alone.
  const firstAmount = index.after(0, '金额')?.start ?? Number.POSITIVE_INFINITY
  return tokens.map((token) => {
    const isLabel = token.kind === '玩法' && token.normalized === '号码' && token.start <= firstAmount
    // The label must have a zodiac somewhere before it; otherwise 号码 stays a play.
    if (!isLabel || !index.before(token.start, '生肖')) return token
    return createEvidenceToken({
      ...token,
      kind: '噪声',
      knowledgeIds: ['ontology.selection.number'],
      coverage: STRUCTURE,
    })
  })
}

/** 01.02各。05各10: the price of the first order is missing, and 05 is not it. */
function withNumbersOpeningOrders(tokens: Tokens, { sourceText, amountScanText }: Scan): Tokens {
  // A quick test on the one character before the amount. At the start of the text `charAt(-1)` is
  // empty, so it fails there.
  const followsGap = ({ start }: SemanticEvidence): boolean => /[\s。;；!！]/u.test(sourceText.charAt(start - 1))
  if (!hasToken(tokens, '金额', followsGap)) return tokens

  const markers = tokenIndex(tokens.filter((token) => token.kind === '介词' && hasKnowledgeOf(token, 'pricing.')))
  const selections = tokenIndex(tokens.filter(isSelectionToken))

  const followsOpenOrder = (token: SemanticEvidence): boolean => {
    const marker = markers.before(token.start)
    // The marker and the number must lie in different strong segments. In 01各。05各5 the first 各
    // ends at 3 and 05 starts at 4, behind the 。 that separates them.
    if (!marker || strongSegmentStart(sourceText, token.start) <= marker.end) return false
    // Nothing but blanks and strong ends may stand between them. Any other text would mean that
    // the number does not directly follow the open order.
    if (!/^[\s。;；!！]+$/u.test(sourceText.slice(marker.end, token.start))) return false
    const selection = selections.before(marker.start)
    // The selection must be in the same segment as its marker, or the marker would have nothing to
    // price.
    return selection !== undefined && selection.start >= strongSegmentStart(sourceText, marker.start)
  }
  const hasOnePrice = (token: SemanticEvidence): boolean => {
    const orderEnd = strongSegmentEnd(sourceText, token.end)
    const marker = markers.after(token.end)
    const amount = marker && tokenIndex(tokens).after(marker.end, '金额')
    // The number needs a marker and a positive amount of its own before its segment ends, with
    // only blanks between the three.
    if (!amount || amount.end > orderEnd || !isPositiveAmount(amount)) return false
    if (!isBlankBetween(sourceText, token, marker) || !isBlankBetween(sourceText, marker, amount)) return false
    const other = tokenIndex(tokens).after(amount.end, '金额')
    // In 05各5 6 a second amount follows after a blank, so it is not clear which is the price, and
    // 05 stays an amount.
    return !other || other.end > orderEnd || !isBlankBetween(sourceText, amount, other)
  }

  return withRepairsOf('金额', tokens, (token) => {
    const { id, raw, line, start, end } = token
    const digits = amountScanText.slice(start, end)
    // Anything but one or two digits becomes 0 and is turned down by the range check below. This
    // also keeps out decimals and Chinese numerals.
    const value = /^\d{1,2}$/.test(digits) ? decimalValue(digits) : 0
    if (value < 1 || value > 49 || !followsOpenOrder(token) || !hasOnePrice(token)) return undefined

    // Numbers have two digits: 5 becomes 05.
    const normalized = decimalText(value).padStart(2, '0')
    const coverage = CONSUMED
    // Built from single fields and not by spreading the token, so the knowledge ids it had as an
    // amount are not carried over.
    return createEvidenceToken({ id, kind: '号码', raw, normalized, line, start, end, coverage })
  })
}

// 鼠牛虎 三肖各号5

const PER_NUMBER = '(?:各数|数各|各号|号各|各个数|各个号|每个数|每个号)'
const HAS_PER_NUMBER_MARKER = new RegExp(PER_NUMBER, 'u')

/**
 * `word` leaves out the marker, so that its end can be compared with the end of a token. The
 * marker has to follow, which keeps 三肖各5 out.
 */
const COUNT_OF_ZODIACS = new RegExp(`(?<word>(?<count>[二三四五六七八九十2-9])肖(?:中特)?)\\s*${PER_NUMBER}`, 'duy')

/** The number of signs before the price is no play and no amount, when it is right. */
function withZodiacCounts(tokens: Tokens, { sourceText }: Scan): Tokens {
  if (!HAS_PER_NUMBER_MARKER.test(sourceText)) return tokens

  return withRepairs(tokens, (token) => {
    const count = zodiacCount(token, sourceText)
    if (count === undefined) return token
    // Only signs behind the last amount belong to this order. With no amount before the word, the
    // count starts at the beginning of the text.
    const lastOrder = tokenIndex(tokens).before(token.start, '金额')?.end ?? 0
    const zodiacs = tokensWithin(tokenIndex(tokens).ofKind('生肖'), { start: lastOrder, end: token.start })
    // Tokens are counted, not different signs, so a sign written twice counts twice. If the number
    // does not fit, the word keeps its meaning.
    return zodiacs.length === count ? asZodiacLabel(token) : token
  })
}

/** 三肖, 六肖中特, or 七 before 肖. */
function zodiacCount({ kind, start, end }: SemanticEvidence, sourceText: string): number | undefined {
  const match = kind === '噪声' || kind === '玩法' ? matchAt(sourceText, start, COUNT_OF_ZODIACS) : undefined
  // Noise may be just the count, as with 三 before a separate 肖. A play has to cover the whole
  // word: a token for 六肖 in 六肖中特各数 would end too early and is passed over.
  const isWhole = match && (kind === '噪声' ? end === start + 1 : captured(match, 'word').end === end)
  return isWhole ? chineseAmountValue(captured(match, 'count').text) : undefined
}

/** The word keeps none of what it says as a play. */
const asZodiacLabel = (token: SemanticEvidence): SemanticEvidence =>
  createEvidenceToken({
    ...token,
    kind: '噪声',
    normalized: 'zodiac-selection-label',
    knowledgeIds: ['ontology.annotation.zodiac-selection-label.context-closed'],
    coverage: STRUCTURE,
  })

/** The 肖 of 三肖 belongs to the count and opens no play. */
function withoutPlaysBehindZodiacCounts(tokens: Tokens, { sourceText }: Scan): Tokens {
  if (!sourceText.includes('肖')) return tokens

  const labels = tokens.filter((token) =>
    hasKnowledge(token, 'ontology.annotation.zodiac-selection-label.context-closed'),
  )
  if (labels.length === 0) return tokens
  const labelEnds = new Set(labels.map(({ end }) => end))

  return tokens.map((token) => {
    const { kind, raw, start } = token
    // The first test finds a 肖 right behind a label, as in 三 at 0 to 1 and 肖 at 1. The second
    // finds one inside a label: for 三肖 at 0 to 2, a separate 肖 starts at 1, and 1 + 1 is the end
    // of the label.
    const isBehindCount = labelEnds.has(start) || labelEnds.has(start + 1)
    return kind === '玩法' && raw === '肖' && isBehindCount ? asZodiacLabel(token) : token
  })
}

// 大的各号10

/** Priced for each number, 大 means all big numbers. */
function withShortAttributes(tokens: Tokens, { sourceText }: Scan): Tokens {
  if (!hasToken(tokens, '噪声', (token) => shortAttribute(token) !== undefined)) return tokens

  const relations = tokenIndex(tokens.filter(isPerSelectionMarker))
  const rewritten = new Map<SemanticEvidence, SemanticEvidence>()
  for (const token of tokenIndex(tokens).ofKind('噪声')) {
    const surface = shortAttribute(token)
    const relation = surface && relations.after(token.end)
    // Without a marker, or with something other than blanks before it, the word stays noise.
    if (!relation || !isBlankBetween(sourceText, token, relation)) continue

    // Steps over further markers and blanks, so several markers in a row do no harm, and asks
    // whether the next token is an amount.
    const isFollowedByAmount =
      tokens[placeBeyond(isBlankOrMarker, tokens, tokenIndex(tokens).placeOf(relation))]?.kind === '金额'
    // A plain 各 does not say that numbers are priced. It is enough only when a colour wave stands
    // before the word, as in 红波 单各5.
    if (!isFollowedByAmount || !(/[号数]/u.test(relation.raw) || isHalfWave(surface, token, tokens, sourceText)))
      continue

    const normalized = `${surface}数`
    const attribute = createEvidenceToken({ ...token, kind: '属性', normalized, coverage: STRUCTURE })
    // The changes are collected under the old tokens and applied together at the end, so the
    // lookups in the loop keep working on an unchanged list.
    rewritten.set(token, withKnowledge(attribute, 'ontology.attribute.short.context-closed'))
  }
  return withRewritten(tokens, rewritten)
}

/** 红波 单各10 */
function isHalfWave(surface: string, token: SemanticEvidence, tokens: Tokens, sourceText: string): boolean {
  // Takes the nearest attribute before the word. Only 单 and 双 can follow a wave in this way, so 大
  // or 小 behind 红波 still needs a marker with 号 or 数.
  const wave = tokenIndex(tokens).before(token.start, '属性')
  return (
    /^[单双]$/u.test(surface) &&
    wave !== undefined &&
    /^[红绿蓝]波$/u.test(wave.normalized) &&
    isBlankBetween(sourceText, wave, token)
  )
}

function shortAttribute(token: SemanticEvidence): string | undefined {
  const { raw } = token
  if (hasKnowledge(token, 'ontology.attribute.short')) return raw
  // Without the knowledge id the raw text must be exactly one of the four characters and 的: 大的
  // gives 大, while a bare 大 gives nothing.
  return /^[大小单双](?=的$)/u.exec(raw)?.[0]
}

/** 大的各号每个10: markers that say the same. */
const isBlankOrMarker = (token: SemanticEvidence): boolean => isPerSelectionMarker(token) || isBlankNoise(token)
