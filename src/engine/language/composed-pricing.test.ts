/*
 * Feeds small made-up entries through the composer to show which markers a few registered words
 * breed, then checks the list built from the real ontology. In the small cases a marker is written
 * as surface=canonical where it has a canonical surface, and as the bare surface otherwise.
 */
import { expect, test } from 'vitest'
import { buildCompositionPricingAliases, semanticCompositionPricingAliases } from './composed-pricing'
import { type LanguageOntologyEntry, surfaces } from './ontology/ontology-entry'

/** Markers of one entry, each with the registered word that it stands for. */
function composedFrom(written: string, pricingTarget: 'selection-items' | 'source-groups' = 'selection-items'): string {
  const entry: LanguageOntologyEntry = {
    knowledgeId: 'ontology.pricing.per-selection',
    category: 'pricing-basis',
    ...surfaces(written),
    normalizedValue: 'per-selection',
    matchPolicy: 'contextual',
    pricingTarget,
  }
  return buildCompositionPricingAliases([entry])
    .map(({ surface, canonicalSurface }) => (canonicalSurface ? `${surface}=${canonicalSurface}` : surface))
    .join(' ')
}

test('two registered words breed every way to write them, the longest first', () => {
  // 各号 and 每号 give the distributors 各 and 每 and the classifier 号. 一各号 loses its 一 and becomes the
  // registered 各号, but 一号各 would become 号各, which is not registered here, so it stands alone. 各每
  // and 每各 stand for the first word written.
  expect(composedFrom('各号 每号')).toBe(
    '一各个号 各一个号 一个号各 1各个号 各1个号 1个号各 一每个号 每一个号 一个号每 1每个号 每1个号 1个号每 ' +
      '一各号=各号 各一号=各号 一号各 一个号 1各号 各1号 1号各 一每号 每一号 一号每 1每号 每1号 1号每 各每=各号 每各=各号',
  )
})

test('a registered word is what its longer spellings stand for, and none itself', () => {
  const composed = composedFrom('各号 每号 一个号 各个号 号各').split(' ')
  expect(composed).toEqual(
    expect.arrayContaining(['每个号', '1个号=一个号', '一各个号=各个号', '各一个号', '一号各=号各']),
  )
  // 各 joined to 个号 is left out because that word is already registered, while 每个号 is added.
  expect(composed).not.toContain('各个号')
  // 各个 is barred as a canonical surface, so 一各个 stands bare.
  expect(composedFrom('各个').split(' ')).toContain('一各个')
  expect(composedFrom('各组 每组', 'source-groups')).not.toContain('各每')
})

test('the words of the trade', () => {
  const aliases = semanticCompositionPricingAliases()
  const composed = aliases.map(({ surface }) => surface)
  // Counts a marker twice if two entries compose it.
  expect(composed).toHaveLength(258)
  expect(composed).toEqual(expect.arrayContaining(['每数', '每码', '一个数字', '每一组', '1个号', '号码各', '组各']))
  for (const surface of ['各', '一组', '每单', '一肖各']) expect(composed).not.toContain(surface)
  const basisOf = new Map(aliases.map(({ surface, canonicalValue }) => [surface, canonicalValue]))
  expect(['每数', '每一组'].map((surface) => basisOf.get(surface))).toEqual(['per-selection', 'per-source-group'])
  expect(aliases.find(({ surface }) => surface === '每一注')).toEqual({
    surface: '每一注',
    canonicalValue: 'per-generated-combination',
    knowledgeId: 'ontology.pricing.per-generated-combination',
  })
})
