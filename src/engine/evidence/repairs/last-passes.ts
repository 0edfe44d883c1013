import { INLINE_SPACE, type SourceRange } from '../../language/source-text'
import {
  createEvidenceToken,
  hasKnowledge,
  hasKnowledgeOf,
  type SemanticEvidence,
  type SemanticEvidenceCoverage,
  type SemanticEvidenceKind,
} from '../evidence-token'
import { withRewritten } from '../roles/subtotals'
import type { Scan } from '../scan-setup'
import { tokenIndex } from '../token-index'
import { withRepairs } from '../token-list'
import { isBlankNoise, isPending, isPerSelectionMarker } from '../token-questions'
import { placeBeyond, tokensWithin } from '../token-ranges'

export interface AttachedPrefixes {
  /** Unknown words glued to the front of an attribute; they are flagged last of all. */
  readonly attachedPrefixIds: ReadonlySet<string>
}

/** 100 among the numbers of a list. */
export function lastPasses(
  tokens: readonly SemanticEvidence[],
  { sourceText }: Scan,
): AttachedPrefixes & { readonly tokens: readonly SemanticEvidence[] } {
  return {
    tokens: withInvalidPoolNumbers(tokens, sourceText),
    attachedPrefixIds: new Set(attachedPrefixes(tokens, sourceText).map(({ id }) => id)),
  }
}

/** A + that lacks its right side, and the glued words. */
export function unfinishedWords(
  tokens: readonly SemanticEvidence[],
  _scan: Scan,
  { attachedPrefixIds }: AttachedPrefixes,
): readonly SemanticEvidence[] {
  return withRepairs(tokens, (token, place) => {
    if (attachedPrefixIds.has(token.id)) return asOpenPrefix(token)
    return isPlusBeforePrice(token, place, tokens) ? asOpenUnion(token) : undefined
  })
}

const UNKNOWN: SemanticEvidenceCoverage = {
  classification: 'diagnostic-pending',
  reason: 'unknown-business-surface',
}

// 01 02各10, and 老 on the next line

// 红黑大: a word that may say more about the attribute behind it

function attachedPrefixes(tokens: readonly SemanticEvidence[], sourceText: string): readonly SemanticEvidence[] {
  const attributes = tokenIndex(tokens).ofKind('属性')
  return attributes.flatMap((attribute, place) => {
    const word = tokens[placeBeyond(isBlankNoise, tokens, tokenIndex(tokens).placeOf(attribute) - 1, -1)]
    if (word?.kind !== '噪声' || word.knowledgeIds) return []
    if (!ONLY_INLINE_SPACE.test(sourceText.slice(word.end, attribute.start))) return []

    const next = attributes[place + 1]
    const isJoined = next !== undefined && ATTRIBUTE_OPERATOR.test(sourceText.slice(attribute.end, next.start))
    const isOpen = isJoined && isPending(word)
    return isOpen || BEGINS_LIKE_ATTRIBUTE.test(word.raw) ? [word] : []
  })
}

const ONLY_INLINE_SPACE = new RegExp(`^${INLINE_SPACE}*$`)
const BEGINS_LIKE_ATTRIBUTE = /^[金木水火土红蓝绿]\p{Script=Han}+$/u
const ATTRIBUTE_OPERATOR = /^\s*(?:(?:号码|数字|[数號号數])\s*)?(?:[的和与且∩或]|交叉)\s*$/

const asOpenPrefix = (word: SemanticEvidence): SemanticEvidence =>
  createEvidenceToken({
    ...word,
    knowledgeIds: ['ontology.attribute.unresolved-attached-prefix'],
    coverage: UNKNOWN,
  })

// 01.02.100各5

/** A number that no draw has, among the numbers of a priced list: the user must say what is meant. */
function withInvalidPoolNumbers(tokens: readonly SemanticEvidence[], sourceText: string): readonly SemanticEvidence[] {
  if (!tokens.some(isTooLong)) return tokens
  const markers = tokenIndex(tokenIndex(tokens).ofKind('介词').filter(isPerSelectionMarker))
  if (!tokens.some((token) => isTooLong(token) && markers.after(token.end))) return tokens

  const business = tokenIndex(tokens.filter(({ kind }) => kind !== '噪声'))
  const isInPool = (token: SemanticEvidence, pool: SourceRange): boolean => {
    const marker = markers.after(token.end)
    const before = business.before(token.start)
    if (!marker || marker.start > pool.end) return false
    if (before?.kind === '介词' || (token.kind === '金额' && before && OWNERS_OF_PRICE.has(before.kind))) return false

    const number = tokenIndex(tokens).after(pool.start, '号码')
    const isParted =
      SEPARATOR.test(sourceText.slice(pool.start, token.start)) ||
      SEPARATOR.test(sourceText.slice(token.end, marker.start))
    return isParted && number !== undefined && number.end <= marker.start
  }
  const invalid = Array.from(sourceText.matchAll(POOL), ({ index, 0: text }) => {
    const pool = { start: index, end: index + text.length }
    return tokensWithin(tokens, pool).filter((token) => isTooLong(token) && isInPool(token, pool))
  })
  return withRewritten(tokens, new Map(invalid.flat().map((token) => [token, asInvalidNumber(token)])))
}

/** 鼠100，05各10, 包单100，05各10: the price of what is no number. */
const OWNERS_OF_PRICE: ReadonlySet<SemanticEvidenceKind> = new Set(['生肖', '属性', '尾数'])

const isTooLong = (token: SemanticEvidence): boolean =>
  (token.kind === '噪声' || token.kind === '金额') &&
  /^\d{3,}$/.test(token.raw) &&
  !hasKnowledge(
    token,
    'ontology.amount.six-zodiac-package',
    'ontology.amount.competing-unpriced-followup',
    'ontology.amount.capability-terminal-bare',
  )

const POOL = /[\d.．,，、:：/／\\\-－\t ]+/g
const SEPARATOR = /[.．,，、:：/／\\\-－]/

const asInvalidNumber = (token: SemanticEvidence): SemanticEvidence =>
  createEvidenceToken({
    ...token,
    kind: '号码',
    normalized: token.raw,
    knowledgeIds: undefined,
    coverage: {
      classification: 'diagnostic-pending',
      reason: 'invalid-number-selection',
      reasonCode: 'invalid-number-token',
    },
  })

// 大+各10

function isPlusBeforePrice(token: SemanticEvidence, place: number, tokens: readonly SemanticEvidence[]): boolean {
  if (token.raw !== '+') return false
  const left = tokens[placeBeyond(isBlank, tokens, place - 1, -1)]
  const right = tokens[placeBeyond(isBlank, tokens, place + 1)]
  if (left?.kind !== '属性' || right?.kind !== '介词') return false
  return hasKnowledgeOf(right, 'pricing.') || hasKnowledgeOf(right, 'ontology.pricing.')
}

const isBlank = ({ raw }: SemanticEvidence): boolean => raw.trim() === ''

const asOpenUnion = (plus: SemanticEvidence): SemanticEvidence =>
  createEvidenceToken({
    ...plus,
    kind: '介词',
    normalized: 'parallel-union',
    knowledgeIds: ['ontology.relation.parallel'],
    coverage: {
      classification: 'diagnostic-pending',
      reason: 'missing-selection-operand',
      reasonCode: 'unknown-business-surface',
    },
  })
