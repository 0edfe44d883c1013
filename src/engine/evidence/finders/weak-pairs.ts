import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import { LatePattern, placesIn } from '../../language/late-pattern'
import { mapped } from '../../language/lists'
import { isSemanticNeutralConnectorSurface } from '../../language/neutral-connectors'
import {
  INLINE_SPACE,
  isWithin,
  LINE_BREAK_CHARACTER,
  matching,
  type SourceRange,
  SPACE_BUT_CR_LF,
} from '../../language/source-text'
import { LEGAL_NUMBER } from '../../numbers/draw-numbers'
import { hasKnowledgeOf, type SemanticEvidence, type SemanticEvidenceKind, type Tokens } from '../evidence-token'
import { IMPLICIT_WEAK_CONNECTOR_ROLE_SURFACES } from '../lexicon/attribute-words'
import { matchAllWithLexicalPreflight, matchAt } from '../lexicon/lexical-preflight'
import { EXPLICIT_PRICING_SIBLING_PRECEDING_PRICE } from '../lexicon/priced-siblings'
import { REGION_CANDIDATE_PATTERN } from '../lexicon/region-words'
import {
  AMOUNT,
  AMOUNT_CHARACTER,
  isPossibleNumberPoolAmount,
  semanticAmountValue,
  UNIT,
  UNIT_TEXT,
} from '../lexicon/written-amounts'
import { isSemanticFixedGroupOrdinalConnector } from '../roles/coverage'
import {
  captured,
  capturedIfAny,
  overlaps,
  physicalLayoutLines,
  strongSegmentEnd,
  strongSegmentStart,
} from '../scan-text'
import { mayPriceEach } from '../token-questions'
import { leadingContextualPostfixPriceUnitRange } from './local-price-ranges'
import {
  matchedPair,
  type NumberAmountPairCandidate,
  pairId,
  priceOf,
  readMatches,
  textOutside,
} from './number-amount-pair'
import { explicitPerSelectionPricingSiblingRanges } from './selection-ranges'

/** 05，60 alone: nothing but the short clause relates the two. */
export function implicitWeakNumberAmountPairCandidates(
  scanText: string,
  existingEvidence: Tokens,
): readonly NumberAmountPairCandidate[] {
  // In most messages no match is a pair by itself, and nothing around it needs to be read.
  let known: Surroundings | undefined
  const surroundings = (): Surroundings => (known ??= readSurroundings(scanText, existingEvidence))
  const pairs = readMatches(scanText, WEAK_PAIR, (match) => {
    const pair = readWeakPair(scanText, match)
    return pair && standsFree(surroundings(), pair) ? pair : undefined
  })
  return pairs.length > 0 ? pairs.filter(standsInPlainClause(surroundings(), pairs)) : []
}

/** What may connect: anything on the line but numbers and hard stops. It begins and ends with something visible. */
const CONNECTOR_CHARACTER = '[^\\s\\p{N}。;；!！?？]'
const WEAK_PAIR = new LatePattern(
  `(?<!\\d)(?<number>${LEGAL_NUMBER})${INLINE_SPACE}*` +
    `(?<connector>${CONNECTOR_CHARACTER}(?:${INLINE_SPACE}*${CONNECTOR_CHARACTER})*?)${INLINE_SPACE}*` +
    `(?<![${AMOUNT_CHARACTER}])${AMOUNT}(?![${AMOUNT_CHARACTER}]|\\.\\d)`,
  'dgu',
)

/** The message around the pairs, read once. */
interface Surroundings {
  readonly text: string
  readonly evidence: Tokens
  readonly gameplays: Tokens
  /** Where the first word that tells of groups ends. */
  readonly groupWordEnd: number
  /** The tokens that no connector may hold. */
  readonly roles: Tokens
  readonly siblings: readonly SourceRange[]
  /** Where a second price has ended a priced clause, so that a new one begins: 01各10 60 12/30. */
  readonly handOffs: ReadonlySet<number>
}

function readSurroundings(text: string, evidence: Tokens): Surroundings {
  const siblings = explicitPerSelectionPricingSiblingRanges(text)
  const prices = mapped(matchAllWithLexicalPreflight(text, PRICE), ({ index, 0: price }) => index + price.length)
  const handOffs = new Set<number>()
  for (const priceEnd of new Set([...mapped(siblings, ({ end }) => end), ...prices])) {
    const match = matchAt(text, priceEnd, SECOND_PRICE)
    const { amount = '' } = match?.groups ?? {}
    if (match && Number.isFinite(semanticAmountValue(amount)) && !isPossibleNumberPoolAmount(amount)) {
      handOffs.add(priceEnd + match[0].length)
    }
  }
  const gameplays = evidence.filter(({ kind }) => kind === '玩法')
  const groupWord = GROUP_WORD.exec(text)
  const groupWordEnd = groupWord ? groupWord.index + groupWord[0].length : Infinity
  return { text, evidence, gameplays, groupWordEnd, roles: evidence.filter(hasRoleOfItsOwn), siblings, handOffs }
}

const PRICE = new LatePattern(EXPLICIT_PRICING_SIBLING_PRECEDING_PRICE.source, 'gu')
const SECOND_PRICE = new LatePattern(
  `${UNIT_TEXT}?(?:，|${SPACE_BUT_CR_LF})${SPACE_BUT_CR_LF}*${AMOUNT}${SPACE_BUT_CR_LF}+`,
  'uy',
)

function readWeakPair(text: string, match: RegExpExecArray): NumberAmountPairCandidate | undefined {
  const connector = captured(match, 'connector')
  if (NEVER_CONNECT.has(connector.text)) return undefined
  const amount = captured(match, 'amount')
  const value = semanticAmountValue(amount.text)
  if (!(value >= 0 && Number.isFinite(value))) return undefined

  const unitMatch = matchAt(text, amount.end, UNIT_BEHIND)
  const unit = unitMatch && capturedIfAny(unitMatch, 'unit')
  if (value === 0 && !unit) return undefined
  if (!unit && value <= 49 && isComma(connector.text)) return undefined
  if (!mayConnect(connector.text)) return undefined
  // 1）01各10: the bracket numbers the line.
  if (CLOSING_BRACKET.test(connector.text) && matchAt(text, amount.end, EACH_BEHIND)) return undefined

  const end = (unit ?? amount).end
  const periods = matchAt(text, end, CLOSING_PERIODS)?.[0] ?? ''
  return matchedPair(match, 'weak', { unit, end: end + periods.length })
}

/** No priced list, role or group takes the number, the connector or the amount. */
function standsFree(surroundings: Surroundings, pair: NumberAmountPairCandidate): boolean {
  const { roles, siblings } = surroundings
  const { number, connector, amount } = pair
  return (
    !overlaps(number, siblings) &&
    !overlaps(connector, roles) &&
    !isGroupClause(surroundings, { start: number.start, end: amount.end })
  )
}

/** 01各10。12，13: behind a comma, what can be drawn is a further number. */
const isComma = (connector: string): boolean => /^[,，、]$/u.test(connector)

const CLOSING_BRACKET = /^[)）]$/u
const EACH_BEHIND = /[ \t]*[各每]/uy
const UNIT_BEHIND = new RegExp(`${INLINE_SPACE}*(?:\\.+${INLINE_SPACE}*)?${UNIT}`, 'duy')
const CLOSING_PERIODS = new RegExp(`${INLINE_SPACE}*\\.+(?![.\\d])`, 'uy')

const NEVER_CONNECT: ReadonlySet<string> = new Set(['.', '+', ...IMPLICIT_WEAK_CONNECTOR_ROLE_SURFACES])

/** No word with a meaning, and no sign that joins two numbers. */
function mayConnect(connector: string): boolean {
  if (/\p{L}/u.test(connector) && !isNeutralWord(connector)) return false
  if (/[—–-]\s+[—–-]$/u.test(connector)) return false
  return !(/[—–-]$/u.test(connector) && /[^—–\s-]/u.test(connector))
}

const isNeutralWord = (connector: string): boolean =>
  isSemanticNeutralConnectorSurface(connector) || isSemanticFixedGroupOrdinalConnector(connector)

const hasRoleOfItsOwn = (token: SemanticEvidence): boolean =>
  OWN_ROLES.has(token.kind) || (token.kind === '介词' && mayPriceEach(token))

const OWN_ROLES: ReadonlySet<SemanticEvidenceKind> = new Set([
  ...(['彩种', '玩法', '生肖', '属性', '撤销', '否定', '命令'] as const),
])

/** Under 三中三 or beside 每组 the numbers of a clause are groups, unless the play before it has its price. */
function isGroupClause(surroundings: Surroundings, match: SourceRange): boolean {
  const { text, evidence, gameplays, groupWordEnd, handOffs } = surroundings
  const isHandedOff = handOffs.has(match.start)
  const start = isHandedOff ? match.start : strongSegmentStart(text, match.start)
  const end = strongSegmentEnd(text, match.end)
  const inherited = gameplays.findLast((token) => token.end <= start)
  const hasOwnPlay = gameplays.some((token) => isWithin(token, { start, end }))

  if (inherited && groupWordEnd <= start) return true
  if (hasOwnPlay) return GROUP_OR_SYSTEM_WORD.test(text.slice(start, end))
  if (isHandedOff || !inherited) return false
  const capability = resolveSemanticGameplayCapability(inherited.normalized)
  if (capability?.grouping.defaultKind !== 'fixed-groups') return false

  const price = evidence.findLast(
    (token) => token.kind === '金额' && token.start >= inherited.end && token.end <= start,
  )
  return !price || !CLOSED_TITLE.test(text.slice(price.end, match.start))
}

const GROUP_WORD = /[每各按]组|组各|分组/u
const GROUP_OR_SYSTEM_WORD = /[每各按]组|组各|分组|复/u

/** 三中三各10： and the pairs on the next line. */
const CLOSED_TITLE = matching('u')`
  ^[\s\p{P}\p{S}]*?[:：]${INLINE_SPACE}*${LINE_BREAK_CHARACTER}[\s\p{P}\p{S}]*$
`

/** A pair stays where its clause holds nothing but pairs, priced lists, the draw, the word for 特码 and separators. */
function standsInPlainClause(
  { text, evidence, siblings, handOffs }: Surroundings,
  pairs: readonly NumberAmountPairCandidate[],
): (pair: NumberAmountPairCandidate) => boolean {
  const accounted = [
    ...pairs,
    ...siblings,
    ...evidence.filter(
      (token) => token.kind === '彩种' || hasKnowledgeOf(token, 'ontology.region.') || playsSpecialNumber(token),
    ),
  ]
  const regions = placesIn(text, REGION_CANDIDATE_PATTERN)
  const numberLines = physicalLayoutLines(text).filter(({ surface }) => NUMBER_LINE.test(surface))
  const isPlain = new Map<string, boolean>()
  return (pair) => {
    if (endsInComma(text, pair) || overlaps(pair, numberLines)) return false

    const start = handOffs.has(pair.start) ? pair.start : strongSegmentStart(text, pair.start)
    const clause = { start, end: strongSegmentEnd(text, pair.end) }
    const key = `${clause.start}-${clause.end}`
    const known = isPlain.get(key)
    if (known !== undefined) return known

    const unit = leadingContextualPostfixPriceUnitRange(text, clause.start, clause.end)
    const parts = [...accounted, ...regions, ...(unit ? [unit] : [])].filter((range) => isWithin(range, clause))
    const answer = /^[\s,，、:：]*$/u.test(textOutside(parts, text, clause))
    isPlain.set(key, answer)
    return answer
  }
}

const playsSpecialNumber = ({ kind, normalized }: SemanticEvidence): boolean =>
  kind === '玩法' && resolveSemanticGameplayCapability(normalized)?.family === 'number-single'

/** A comma behind the pair: the list goes on, and nothing is priced. */
const endsInComma = (text: string, { end, unit }: NumberAmountPairCandidate): boolean =>
  !unit && matchAt(text, end, COMMAS_TO_LINE_END) !== undefined

const COMMAS_TO_LINE_END = matching('uy')`
  ${INLINE_SPACE}*[,，、](?:${INLINE_SPACE}|[,，、])*(?=$|${LINE_BREAK_CHARACTER})
`

/** 12，30 on a line of its own. */
const NUMBER_LINE = new RegExp(`^\\s*${LEGAL_NUMBER}(?:\\s*[,，、]\\s*${LEGAL_NUMBER})+\\s*(?:[,，、]\\s*)?$`, 'u')

/** The pairs that no note, list or role of the numbers speaks against, each once. Keys are those of `pairId`. */
export function resolveNumberAmountPairCandidates(
  candidates: readonly NumberAmountPairCandidate[],
  annotationRanges: readonly SourceRange[],
  hyphenSelectionLists: readonly SourceRange[],
  protectedRoleRanges: readonly SourceRange[] = [],
  sourceText = '',
  protectedPairIds: ReadonlySet<string> = new Set(),
): readonly NumberAmountPairCandidate[] {
  const isAmountOfOther = (pair: NumberAmountPairCandidate): boolean =>
    candidates.some(({ amount }) => amount.start === pair.number.start && amount.end === pair.number.end)
  const seen = new Set<string>()
  return candidates.filter((pair) => {
    const id = pairId(pair)
    const connector = pair.connector.text
    if (seen.has(id)) return false
    if (connector === '//' && matchAt(sourceText, pair.number.start, RELATION_BEFORE)) return false
    if (overlaps(pair, annotationRanges) && (connector !== '//' || isAmountOfOther(pair))) return false
    if (overlaps(pair, hyphenSelectionLists)) return false

    const hasOtherRole = overlaps(priceOf(pair), protectedRoleRanges)
    if (hasOtherRole && !protectedPairIds.has(id) && !standsBeforePricedList(sourceText, pair, connector)) return false
    seen.add(id)
    return true
  })
}

/** 5=12//30: the number is the amount of a relation before it. */
const RELATION_BEFORE = /(?<=[=/~→]\s*)/uy

/** 12--30 01.02各5 */
const standsBeforePricedList = (text: string, { end }: NumberAmountPairCandidate, connector: string): boolean =>
  /^-{2,}$/u.test(connector) &&
  explicitPerSelectionPricingSiblingRanges(text).some(
    ({ start }) => start >= end && /^[ \t]*$/.test(text.slice(end, start)),
  )
