import { ONLY_INLINE_SPACE } from '../../language/source-text'
import {
  createEvidenceToken,
  pending,
  type SemanticEvidence,
  type SemanticEvidenceCoverage,
  type Tokens,
} from '../evidence-token'
import type { Scan } from '../scan-setup'
import { tokenIndex } from '../token-index'
import { withRepairs } from '../token-list'
import { isBlank, isBlankNoise, isPending, isPriceMarker } from '../token-questions'
import { placeBeyond } from '../token-ranges'

/** A + that lacks its right side, and unknown words glued to the front of an attribute. */
export function unfinishedWords(tokens: Tokens, { sourceText }: Scan): Tokens {
  const prefixes = new Set(attachedPrefixes(tokens, sourceText))
  return withRepairs(tokens, (token, place) => {
    if (prefixes.has(token)) return asOpenPrefix(token)
    return isPlusBeforePrice(token, place, tokens) ? asOpenUnion(token) : undefined
  })
}

const UNKNOWN: SemanticEvidenceCoverage = {
  classification: 'diagnostic-pending',
  reason: 'unknown-business-surface',
}

// 红黑大: a word that may say more about the attribute behind it. But in 嫂子说她要红波的单数 it only leads to it.

function attachedPrefixes(tokens: Tokens, sourceText: string): Tokens {
  const attributes = tokenIndex(tokens).ofKind('属性')
  return attributes.flatMap((attribute, place) => {
    const word = tokens[placeBeyond(isBlankNoise, tokens, tokenIndex(tokens).placeOf(attribute) - 1, -1)]
    if (word?.kind !== '噪声' || word.knowledgeIds) return []
    if (!ONLY_INLINE_SPACE.test(sourceText.slice(word.end, attribute.start))) return []

    const next = attributes[place + 1]
    const isJoined = next !== undefined && ATTRIBUTE_OPERATOR.test(sourceText.slice(attribute.end, next.start))
    const isOpen = isJoined && isPending(word) && !/[买要来写打押投下加整搞]个?$/u.test(word.raw)
    return isOpen || BEGINS_LIKE_ATTRIBUTE.test(word.raw) ? [word] : []
  })
}

const BEGINS_LIKE_ATTRIBUTE = /^[金木水火土红蓝绿]\p{Script=Han}+$/u
const ATTRIBUTE_OPERATOR = /^\s*(?:(?:号码|数字|[数号])\s*)?(?:[的和与且∩或]|交叉)\s*$/

const asOpenPrefix = (word: SemanticEvidence): SemanticEvidence =>
  createEvidenceToken({
    ...word,
    knowledgeIds: ['ontology.attribute.unresolved-attached-prefix'],
    coverage: UNKNOWN,
  })

// 大+各10

function isPlusBeforePrice(token: SemanticEvidence, place: number, tokens: Tokens): boolean {
  if (token.raw !== '+') return false
  const left = tokens[placeBeyond(isBlank, tokens, place - 1, -1)]
  const right = tokens[placeBeyond(isBlank, tokens, place + 1)]
  return left?.kind === '属性' && right !== undefined && isPriceMarker(right)
}

const asOpenUnion = (plus: SemanticEvidence): SemanticEvidence =>
  createEvidenceToken({
    ...plus,
    kind: '介词',
    normalized: 'parallel-union',
    knowledgeIds: ['ontology.relation.parallel'],
    coverage: pending('missing-selection-operand', 'unknown-business-surface'),
  })
