/*
 * Turns attribute tokens into selection terms and finds the operators that join them. One pass
 * splits each token into its single attributes; the other two take neighbouring selections,
 * collect the tokens between them and decide whether these mean an intersection or a union. Two
 * attributes may intersect without a word, but a zodiac sign and an attribute need one written.
 */
import { hasKnowledge, isSelectionToken, type SemanticEvidence } from '../evidence/evidence-token'
import { tokenIndex } from '../evidence/token-index'
import { tokensWithin } from '../evidence/token-ranges'
import { resolveSemanticBusinessTerm } from '../language/business-vocabulary'
import type { KnowledgeId } from '../language/knowledge-ids'
import { LatePattern } from '../language/late-pattern'
import { DECORATION } from '../language/source-text'
import { resolveAtomicAttributeFromRegistry } from '../numbers/attribute-registry'
import { zodiacsOfAttribute } from '../numbers/zodiac-aliases'
import { type FoundTerm, knowledgeOf, type TermPass, termOn } from './canonical-term'

/** 红大: the single attributes of each attribute token, and their intersection where there are two. */
export const attributeAtoms: TermPass = (ordered) =>
  tokenIndex(ordered)
    .ofKind('属性')
    .flatMap((token) => {
      const atoms = atomicAttributesForToken(token)
      // The vocabulary is asked with the raw word, while the atoms come from the normalized one.
      const word = resolveSemanticBusinessTerm(token.raw, 'attribute-expression')
      const details = { knowledgeIds: word ? [word.vocabularyId] : [] }
      return [
        ...atoms.map((atom) => termOn([token], 'selection.attribute-atom', atom, details)),
        ...(atoms.length === 2 ? [termOn([token], 'selection.attribute-operator', 'intersection', details)] : []),
      ]
    })

/** The single attributes that an attribute token names. */
export function atomicAttributesForToken(token: SemanticEvidence): readonly string[] {
  // A bare 金 counts as an attribute by itself only with this knowledge. Otherwise it goes through
  // the lookups below, and the table has 金数 but no 金.
  const isElement = hasKnowledge(token, 'ontology.attribute.bare-five-element-intersection-operand')
  if (isElement && /^[金木水火土]$/.test(token.normalized)) return [token.normalized]
  const atoms = ATOMIC_ATTRIBUTES.get(token.normalized)
  // A word that stands for zodiac signs stays whole as one attribute; one that nothing knows gives
  // an empty list, and so no terms.
  return atoms ?? (zodiacsOfAttribute(token.normalized) ? [token.normalized] : [])
}

/**
 * Built while the module loads, before the two helpers below are reached. That works because
 * function declarations are hoisted; as const arrows they would throw here.
 */
const ATOMIC_ATTRIBUTES: ReadonlyMap<string, readonly string[]> = new Map([
  ...'红波 绿波 蓝波 大数 小数 单数 双数 合单 合双 金数 木数 水数 火数 土数'.split(' ').map(itself),
  ...Array.from('01234', (head) => itself(`${head}头`)),
  ...Array.from('0123456789', (tail) => itself(`${tail}尾`)),
  ['合数单', ['合单']],
  ['合数双', ['合双']],
  ...pairsOf('红绿蓝', '波', '大小单双'),
  ...pairsOf('大小', '数', '单双'),
])

function itself(attribute: string): [string, readonly string[]] {
  return [attribute, [attribute]]
}

/** 红大 is 红波 and 大数. */
function pairsOf(firsts: string, label: string, seconds: string): [string, readonly string[]][] {
  // The label goes to the first part only, and the second always takes 数: 绿单 becomes 绿波 and 单数, 小双
  // becomes 小数 and 双数.
  return Array.from(firsts).flatMap((first) =>
    Array.from(seconds, (second): [string, readonly string[]] => [first + second, [first + label, `${second}数`]]),
  )
}

/** 红波的大数: an operator between two neighbouring attributes. */
export const operatorsBetweenAttributes: TermPass = (ordered) => {
  const attributes = tokenIndex(ordered).ofKind('属性')
  return attributes.flatMap((left, place) => {
    const right = attributes[place + 1]
    if (!right) return []

    const relation = tokensBetween(ordered, left, right)
    // Plain adjacency is tried first; only where it does not hold do the words between decide, and
    // only they can give a union.
    const operator = supportsImplicitAttributeIntersection(left, right, relation)
      ? 'intersection'
      : writtenOperator(left, right, relation)
    return operator ? [operatorBetween(left, right, relation, operator)] : []
  })
}

/** 鼠的红波: numbers that are both. */
export const zodiacAttributeIntersections: TermPass = (ordered) => {
  // Neighbours are taken among all selection tokens, so another selection between a sign and an
  // attribute keeps them from pairing.
  const selections = ordered.filter(isSelectionToken)
  return selections.flatMap((left, place) => {
    const right = selections[place + 1]
    const isPair = (left.kind === '生肖' && right?.kind === '属性') || (left.kind === '属性' && right?.kind === '生肖')
    if (!right || !isPair) return []

    const relation = tokensBetween(ordered, left, right)
    const operator = writtenOperator(left, right, relation)
    // A written union is dropped here. 鼠红波 with nothing between gives no term either, since no
    // operator is written.
    return operator === 'intersection' ? [operatorBetween(left, right, relation, operator)] : []
  })
}

const tokensBetween = (
  ordered: readonly SemanticEvidence[],
  left: SemanticEvidence,
  right: SemanticEvidence,
): readonly SemanticEvidence[] => tokensWithin(ordered, { start: left.end, end: right.start })

export const textOf = (tokens: readonly SemanticEvidence[]): string => tokens.map(({ raw }) => raw).join('')

type AttributeOperator = 'intersection' | 'union'

/** What the words between two selections make of them. */
function writtenOperator(
  left: SemanticEvidence,
  right: SemanticEvidence,
  relation: readonly SemanticEvidence[],
): AttributeOperator | undefined {
  // The words must reach from one selection to the other. With no tokens between, the first
  // comparison already fails and there is no operator.
  if (relation[0]?.start !== left.end || relation.at(-1)?.end !== right.start) return undefined
  const text = textOf(relation).trim()
  const says = (operator: AttributeOperator): boolean => relation.some(({ normalized }) => normalized === operator)
  // The sign must be the whole text apart from outer spaces. Intersection is tested first and wins
  // where tokens say both.
  if (says('intersection') || /^(?:[的和∩且与]|交叉)$/.test(text)) return 'intersection'
  return says('union') ? 'union' : undefined
}

function operatorBetween(
  left: SemanticEvidence,
  right: SemanticEvidence,
  relation: readonly SemanticEvidence[],
  operator: AttributeOperator,
): FoundTerm {
  const knowledgeIds = new Set<KnowledgeId>(['ontology.relation.intersection', ...knowledgeOf(relation)])
  // An implicit operator may have no token of its own, so it cites the two selections. Its range
  // is still the gap: for 0 to 2 and 2 to 4 that is the empty range 2 to 2.
  return termOn(relation.length > 0 ? relation : [left, right], 'selection.attribute-operator', operator, {
    knowledgeIds: [...knowledgeIds],
    sourceRange: { start: left.end, end: right.start },
  })
}

/** 红波大数, 单号红波: attributes of different families intersect without a word for it. */
function supportsImplicitAttributeIntersection(
  left: SemanticEvidence,
  right: SemanticEvidence,
  relation: readonly SemanticEvidence[],
): boolean {
  const edges = [left, ...relation, right]
  // Each token must start where the one before ends, so text in the gap that no token covers
  // prevents the implicit reading.
  if (!edges.every((token, place) => place === 0 || token.start === edges[place - 1]?.end)) return false

  const separator = textOf(relation)
  const isClassifier =
    relation.length === 1 &&
    relation[0]?.kind === '介词' &&
    relation[0].normalized === 'attribute-classifier' &&
    /^(?:号码|数字|[数號号數])$/.test(separator.trim())
  // An empty separator passes too, since the pattern may repeat zero times.
  if (!isClassifier && !NEUTRAL_SEPARATOR.test(separator)) return false

  // Compounds count with all their atoms: 红大 beside 单数 gives 红波, 大数 and 单数, and all three must
  // differ in family. Attributes that the registry cannot resolve share undefined, so two of them
  // clash.
  const families = [left, right].flatMap(atomicAttributesForToken).map((attribute) => {
    const resolved = resolveAtomicAttributeFromRegistry(attribute)
    return resolved.ok ? resolved.attributeFamily : undefined
  })
  if (families.length < 2 || new Set(families).size < families.length) return false
  // A classifier such as 号码 joins the two only if a number head or tail is among them; bare
  // adjacency has no such condition.
  return !isClassifier || families.includes('number-head') || families.includes('number-tail')
}

/** Decoration without the marks that part orders or join selections. */
const NEUTRAL_SEPARATOR = new LatePattern(`^(?:(?![\\n+＋;；:：!?！？()（）[\\]【】{}])${DECORATION})*$`, 'u')
