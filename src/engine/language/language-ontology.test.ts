/*
 * Guards the word tables once they are joined into one ontology. The first tests ask the lookups
 * for known surfaces, orders and boundary strengths. The next ones pin the ids, categories,
 * policies and values by which other code finds its words, so that a renamed or moved entry fails
 * here and not in a misread order. The last test holds the vocabulary against itself, for a new
 * word can be right alone and still break the reading of another.
 */
import { expect, test } from 'vitest'
import {
  completeOntology,
  findSemanticBusinessLanguageTerms,
  languageOntologyEntries,
  resolveSemanticBusinessLanguageTerm,
  SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY,
  semanticBoundaryStrength,
  semanticBusinessLanguageTerms,
  semanticClauseBoundaryStrength,
} from './language-ontology'
import { type LanguageOntologyEntry, type OntologyCategory, surfacesOf } from './ontology/ontology-entry'

// The lookup is exact: no trimming and no folding of case, so "hk" and "香港 " find nothing although
// HK and 香港 are known. The category picks among several meanings, as 门 shows with a region and a
// quantifier, and a surface known under another category only gives undefined, like 号 as gameplay.
test.each<[string, OntologyCategory, string | undefined]>([
  ['港', 'region', 'ontology.region.contextual-short'],
  ['香港', 'region', 'ontology.region.hong-kong'],
  ['HK', 'region', 'ontology.region.hong-kong'],
  ['hk', 'region', undefined],
  ['香港 ', 'region', undefined],
  ['a t', 'region', 'ontology.region.new-macau-latin-special-heading'],
  ['门', 'region', 'ontology.region.new-macau-standalone-door'],
  ['门', 'selection-entity', 'ontology.selection.quantifiers'],
  ['号', 'relation-operator', 'ontology.selection.number-label'],
  ['号', 'gameplay', undefined],
  ['猪', 'selection-entity', 'ontology.selection.zodiac'],
  ['__proto__', 'command', undefined],
])('%s as %s', (surface, category, id) => {
  expect(resolveSemanticBusinessLanguageTerm(surface, category)?.knowledgeId).toBe(id)
})

test('a word with several meanings names them in the order of the table', () => {
  // Both meanings are gameplay, so their order comes from the gameplay table itself; between
  // categories it would come from the order in which the tables are joined. Moving an entry can
  // therefore change which meaning a caller that takes the first one gets.
  const ids = findSemanticBusinessLanguageTerms('生肖').map((entry) => entry.knowledgeId)
  expect(ids).toEqual(['ontology.gameplay.basic', 'ontology.gameplay.postfix-zodiac-classifier'])
  expect(semanticBusinessLanguageTerms('region', 'direct').slice(0, 5)).toEqual([
    '新澳门六合彩',
    '老澳门六合彩',
    '香港六合彩',
    '新澳六合',
    '老澳六合',
  ])
})

// A line separator is a line break for clauses, and mere white space for the scan.
test.each([
  ['，', 'weak', undefined],
  ['/', 'weak', undefined],
  [' ', 'weak', undefined],
  ['，\n', 'strong', 'strong'],
  ['、！', 'strong', 'strong'],
  [';', 'strong', 'strong'],
  ['\u2028', 'weak', 'strong'],
  ['.-(：？', undefined, undefined],
  ['', undefined, undefined],
])('%j parts', (text, scan, clause) => {
  // One mark anywhere in the text is enough, and strong marks are tried first: "，\n" holds a weak
  // comma and a strong line break, and counts as strong. U+2028 matches \s, hence weak for the
  // scan, while the clause test asks for line breaks separately. An empty text matches neither.
  expect([semanticBoundaryStrength(text), semanticClauseBoundaryStrength(text)]).toEqual([scan, clause])
})

// Others find these words by id, and rely on where they stand.
test.each([
  ['command', undefined, ['command.place', 'command.suspend']],
  ['command', 'contextual', ['command.place-negation', 'command.place-modal', 'command.query']],
  ['command', 'contextual', ['command.repeat-place-modifier', 'command.direct-zodiac-cover-verb']],
  ['command', 'metadata-only', ['command.unresolved-business-modifier', 'command.future-order-scheduling']],
  ['pricing-basis', undefined, ['pricing.controlled-play.unresolved-operand', 'pricing.package-approved']],
  ['pricing-basis', undefined, ['pricing.package-ambiguous', 'pricing.context-target']],
  ['pricing-basis', 'contextual', ['pricing.per-selection', 'pricing.per-source-group', 'pricing.per-order']],
  ['pricing-basis', 'contextual', ['pricing.per-generated-combination']],
  ['attribute', 'contextual', ['attribute.short']],
  ['relation-operator', undefined, ['relation.unresolved-operator', 'field.unresolved-business-descriptor']],
  ['selection-entity', undefined, ['selection.unresolved-tail-label']],
  ['boundary-punctuation', undefined, ['annotation.discourse-particle', 'boundary.group', 'boundary.colon']],
  ['boundary-punctuation', undefined, ['boundary.amount-wrapper', 'annotation.numeric-contact-label']],
  ['boundary-punctuation', 'metadata-only', ['annotation.approved-business-prefix']],
  ['boundary-punctuation', 'metadata-only', ['selection.attribute-full-set-quantifier']],
  ['boundary-punctuation', 'metadata-only', ['annotation.numeric-draw-provider-label']],
  ['gameplay', undefined, ['gameplay.postfix-zodiac-classifier']],
] as const)('%s %s: %s', (category, policy, ids) => {
  // An undefined policy leaves the category as the sole filter, so those rows still pass when an
  // entry changes its policy. Where a policy is named, changing it in the table makes the row
  // fail.
  const found = languageOntologyEntries(category, policy).map((entry) => entry.knowledgeId)
  // Further entries and another order are allowed; just a listed id that is gone from its category
  // or policy fails.
  expect(found).toEqual(expect.arrayContaining(ids.map((id) => `ontology.${id}`)))
})

// Others find these words by what they do.
test.each<[string, Partial<LanguageOntologyEntry>]>([
  ['买', { category: 'command', normalizedValue: 'place-order' }],
  ['撤单', { category: 'command', matchPolicy: 'direct', normalizedValue: 'cancel-order' }],
  ['撤', { category: 'command', matchPolicy: 'contextual', normalizedValue: 'cancel-order' }],
  ['暂停', { category: 'command', matchPolicy: 'direct', scannerKind: '否定' }],
  ['不各', { category: 'command', matchPolicy: 'direct', scannerKind: '否定' }],
  ['每组', { category: 'pricing-basis', scannerKind: '介词', pricingTarget: 'source-groups' }],
  ['每组', { category: 'pricing-basis', normalizedValue: 'per-source-group' }],
  ['每注', { category: 'pricing-basis', matchPolicy: 'contextual', pricingTarget: 'generated-bets' }],
  ['合计', { category: 'pricing-basis', normalizedValue: 'declared-total' }],
  ['组数', { category: 'pricing-basis', normalizedValue: 'quantity-not-amount' }],
  ['元', { category: 'amount-unit', matchPolicy: 'direct', pricingTarget: 'money-unit' }],
  ['注', { category: 'selection-entity', matchPolicy: 'metadata-only', normalizedValue: 'quantity-unit' }],
  ['号', { category: 'relation-operator', normalizedValue: 'number-label' }],
])('%s is %o', (surface, expected) => {
  // A single entry must carry all the fields of a row together; fields spread over two meanings of
  // the surface do not count. 撤单 cancels by itself, whereas the shorter 撤 needs its context.
  expect(findSemanticBusinessLanguageTerms(surface)).toContainEqual(expect.objectContaining(expected))
})

test('the engine does not start without a word that it cannot do without', () => {
  // Dropping the entries that hold 微信 takes the whole contact id out of the list, not just one
  // spelling, and the check for required words goes by id.
  const withoutContacts = SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY.filter((entry) => !surfacesOf(entry).includes('微信'))
  expect(() => completeOntology(withoutContacts)).toThrow(
    '语言本体缺少必需条目：ontology.annotation.numeric-contact-label',
  )
})

// Whoever adds a word meets these rules; each would spoil orders that use other words.
test('no word stands in the way of another', () => {
  // Several entries may share an id, so their surfaces are joined into one list, with duplicates
  // kept.
  const surfaces = (id: string) =>
    SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY.filter((entry) => entry.knowledgeId === `ontology.${id}`).flatMap(surfacesOf)
  // Gives the second and later occurrences, since indexOf finds the first: a, b, a gives a.
  const repeated = (words: readonly string[]) => words.filter((word, index) => words.indexOf(word) !== index)

  // Checked within one entry, because the same surface in two entries is legitimate: 门 has two
  // meanings.
  for (const entry of SEMANTIC_BUSINESS_LANGUAGE_ONTOLOGY) expect(repeated(surfacesOf(entry))).toEqual([])

  // A shorter unit is read first, and what stays of the longer one blocks the order.
  const units = semanticBusinessLanguageTerms('amount-unit')
  // Were 块 and 块钱 both units, 块钱 would be listed here, as it starts with 块. A unit is not compared
  // with itself, or each would fail.
  expect(units.filter((unit) => units.some((other) => other !== unit && unit.startsWith(other)))).toEqual([])
  expect(units.flatMap(findSemanticBusinessLanguageTerms).filter(({ category }) => category !== 'amount-unit')).toEqual(
    [],
  )

  // A single character that counts by itself is found in every chat.
  expect(semanticBusinessLanguageTerms('attribute', 'direct').filter((word) => word.length < 2)).toEqual([])

  // A left-over word that is registered passes for harmless, unless it is known to change the order.
  const changing = [...surfaces('relation.unresolved-operator'), ...surfaces('command.unresolved-business-modifier')]
  // A negation must also be registered under one of these two ids, or 不 left over beside an order
  // could pass for harmless.
  expect(changing).toEqual(expect.arrayContaining(surfaces('command.place-negation')))
  expect(changing).toEqual(expect.arrayContaining(['毛', '角', '百', '千', '万'])) // 5毛 is not 5, nor is 5 百

  // 一肖各 would swallow the play in 平特一肖各10, and 单 is an attribute.
  const prices = semanticBusinessLanguageTerms('pricing-basis', 'contextual')
  // Tests the beginning of the word, so longer words such as 每位数 are caught too. 每注 passes, since
  // 注 is not in the class.
  expect(prices.filter((word) => /^[各每][肖单位门]/u.test(word))).toEqual([])

  // NFKC makes ， and , the same glyph. The set drops such pairs within one kind of boundary, so
  // that what repeats afterwards stands in two kinds, and its strength would be ambiguous.
  const glyphs = ['strong', 'weak', 'group', 'colon'].flatMap((name) => [
    ...new Set(surfaces(`boundary.${name}`).map((glyph) => glyph.normalize('NFKC'))),
  ])
  expect(repeated(glyphs)).toEqual([])
  // The glyphs are already folded here, so a wide ＝ is caught as well as the narrow one.
  expect(glyphs.filter((glyph) => '=|{}'.includes(glyph))).toEqual([])
})
