/*
 * Checks how attribute words such as tails, heads, colours and zodiac signs are read together in
 * one order. Each case is a note in a compact notation, which is parsed into tokens and terms,
 * handed to the resolver with a context, and reduced to one short text for comparison. That text
 * shows only the first outcome in a fixed priority, so a case says nothing about the other facts
 * that may be set beside it.
 */
import { expect, test } from 'vitest'
import { messageOf } from '../../clauses/messages-for-tests'
import { isSelectionToken } from '../../evidence/evidence-token'
import {
  hasUnresolvedSemanticAttributeSelection,
  resolveSemanticAttributeSelectionFacts,
  type SemanticAttributeSelectionFacts,
} from './attribute-facts'
import type { AttributeSelectionContext } from './attribute-syntax'

/**
 * A note gives the kind of a token, its normalized value where that differs from the text, the
 * text in 〈〉 and the terms in {}. The pricing variants differ in wording and terms because the
 * reading depends on them: 5尾 gives its numbers with 各, but nothing with 各组.
 */
const EACH = '介词〈各〉{pricing.per-selection ontology.pricing.per-selection} 金额〈10〉'
const EACH_NUMBER = '介词〈各数〉{pricing.per-selection ontology.pricing.per-selection} 金额〈10〉'
const EACH_ZODIAC = '介词〈每肖〉{pricing.per-selection ontology.pricing.per-selection} 金额〈10〉'
const EACH_GROUP = '介词〈各组〉{pricing.per-source-group ontology.pricing.per-source-group} 金额〈10〉'
/**
 * Even a blank between two attributes matters: 单 directly followed by 双 is a union, while the same
 * pair with a blank between is unresolved.
 */
const BLANK = '噪声〈 〉'

// How the attributes of an order are read, and the numbers that they give; or why they are not.
test.each([
  ['numbers 05 15 25 35 45', `属性〈5尾〉 ${EACH}`],
  ['attribute-expansion-unavailable', `属性〈怪数〉 ${EACH}`],
  ['nothing', `属性〈5尾〉 ${EACH_GROUP}`],
  ['pricing-basis-conflict', '属性〈家禽〉 介词〈各肖〉{pricing.per-selection} 金额〈10〉'],

  ['union 红单 绿双', `属性〈红单〉 ${BLANK} 属性〈绿双〉 ${EACH}`],
  ['union 单数 双数', `属性 单数〈单〉 属性 双数〈双〉 ${EACH}`],
  ['attribute-expression-operator-unresolved', `属性 单数〈单〉 ${BLANK} 属性 双数〈双〉 ${EACH}`],
  ['union 1头单 2头单', `属性〈1头单〉 噪声〈、〉 属性〈2头单〉 ${EACH}`],
  ['union 1头 2头', `属性〈1头〉 噪声〈和〉 属性〈2头〉 ${EACH}`],
  ['duplicate-selection-in-group', `属性〈3尾〉 噪声〈.〉 属性〈3尾〉 ${EACH_NUMBER}`],
  [
    'union 1尾 3尾',
    `属性 1尾〈1〉{structure.compact-multiple-tails} 属性 3尾〈3〉{structure.compact-multiple-tails} ${EACH}`,
  ],
  ['union 3尾 5尾', `属性〈3尾〉 噪声〈.〉 属性〈5尾〉 ${EACH}`],

  ['shared 35 45', `属性〈红波〉 噪声〈的〉 属性〈大数〉 噪声〈的〉 属性〈5尾〉 ${EACH}`],
  [
    'shared 12 13 18 19 23 24 29 11 16 17 21 22 27 28',
    `属性〈红波〉 属性〈绿波〉 噪声〈的〉 属性〈1头〉 属性〈2头〉 ${EACH}`,
  ],
  ['attribute-expression-operator-unresolved', `属性〈红波〉 噪声〈；〉 属性〈大数〉 噪声〈的〉 属性〈单数〉 ${EACH}`],
  ['attribute-expression-empty-intersection', `属性〈红波〉 噪声〈的〉 属性〈绿波〉 ${EACH}`],

  // In 2026 all numbers of 鼠 are odd.
  ['shared 07 19 31 43', `生肖〈鼠〉 噪声〈的〉 属性〈单数〉 ${EACH}`],
  ['zodiacs and tails', `生肖〈鼠〉 介词〈加〉 属性〈3尾〉 ${EACH_NUMBER}`],
  ['one set', `号码〈01〉 介词〈加〉 生肖〈鼠〉 介词〈加〉 属性〈红波〉 ${EACH}`],
  [
    'one set',
    `号码 01〈1〉 ${BLANK} 号码 02〈2〉 ${BLANK} 属性〈3尾〉 噪声〈\n〉 号码〈12〉 ${BLANK} 号码〈34〉 ${EACH}`,
  ],
  [
    'unclear',
    `号码 01〈1〉 ${BLANK} 号码 02〈2〉 ${BLANK} 属性〈3尾〉 ${BLANK} 号码〈12〉 ${BLANK} 号码〈34〉 ${EACH}`,
  ],
  ['unclear', `生肖〈鼠〉 属性〈红波〉 ${EACH}`],
  ['unknown-business-surface', `生肖〈鼠〉 噪声〈包〉{ontology.pricing.package-ambiguous} 金额〈10〉`],
])('%s: %s', (reading, note) => expect(inShort(factsOf(note))).toBe(reading))

const PACKAGE = '玩法 六肖中特〈包〉{ontology.gameplay.six-zodiac-attribute-package}'

// The package takes one attribute and a bare amount. With two attributes and 每肖 both rules are
// broken, and the pricing conflict is the reason that comes first.
test.each([
  ['zodiacs 牛马羊鸡狗猪', `${PACKAGE} 属性〈家禽〉 金额〈10〉`],
  ['pricing-basis-conflict', `${PACKAGE} 属性〈家禽〉 ${EACH_ZODIAC}`],
  ['pricing-basis-conflict', `${PACKAGE} 属性〈家禽〉 属性〈野兽〉 ${EACH_ZODIAC}`],
  ['attribute-expression-scope-conflict', `${PACKAGE} 属性〈家禽〉 属性〈野兽〉 金额〈10〉`],
])('package, %s: %s', (reading, note) => expect(inShort(factsOf(note, { packageRequested: true }))).toBe(reading))

test('both sides of 胆拖 are no expression', () => {
  const note = `属性〈红波〉 噪声〈拖〉 属性〈大数〉 ${EACH}`
  expect(factsOf(note).attributeExpressionRequested).toBe(true)
  // The tokens are the same as before; only the context tells the resolver that the two sides are
  // already settled.
  expect(factsOf(note, { hasResolvedSides: true }).attributeExpressionRequested).toBe(false)
})

test('a short attribute word that stayed noise is unresolved', () => {
  // Text and term are equal in both messages, so the kind of the token alone decides the result.
  const [noise, attribute] = ['噪声', '属性'].map((kind) => messageOf(`${kind}〈单〉{ontology.attribute.short}`).tokens)
  expect(hasUnresolvedSemanticAttributeSelection(noise ?? [])).toBe(true)
  expect(hasUnresolvedSemanticAttributeSelection(attribute ?? [])).toBe(false)
})

function factsOf(note: string, context: Partial<AttributeSelectionContext> = {}): SemanticAttributeSelectionFacts {
  const { tokens, terms } = messageOf(note)
  // The resolver gets all tokens and, separately, those that select something, since the noise
  // between attributes carries the operators, such as 的 or 、.
  return resolveSemanticAttributeSelectionFacts(tokens, tokens.filter(isSelectionToken), terms, {
    packageRequested: false,
    inferredTailUnion: false,
    hasResolvedSides: false,
    ...context,
  })
}

function inShort(facts: SemanticAttributeSelectionFacts): string {
  // Only the first reason is shown, and it hides any other fact, so the order of the reasons is
  // part of what the cases fix.
  const [reason] = facts.reasonCodes
  const union = facts.tailUnionResolution ?? facts.resolvedHeadUnion
  const shared =
    facts.resolvedAttributeExpression?.resolvedValues ?? facts.zodiacAttributeIntersectionResolution?.expandedValues
  const zodiacs = facts.zodiacPackageResolution
  if (reason) return reason
  if (union) return `union ${union.map(({ token }) => token.normalized).join(' ')}`
  // The numbers appear in the order the resolver gives them: 红波 and 绿波 with 1头 and 2头 list the red
  // numbers first, then the green ones, not one rising sequence.
  if (shared) return `shared ${shared.join(' ')}`
  if (zodiacs?.ok) return `zodiacs ${zodiacs.expandedValues.join('')}`
  if (facts.attributeResolution) return `numbers ${facts.attributeResolution.expandedValues.join(' ')}`
  // The remaining facts are flags without values, so they are asked last, after every outcome that
  // can show its numbers or signs.
  if (facts.parallelSelectionSyntax) return 'zodiacs and tails'
  if (facts.explicitParallelSetUnionSyntax) return 'one set'
  return facts.ambiguousAttributeScope ? 'unclear' : 'nothing'
}
