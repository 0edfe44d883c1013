import { semanticCompositionPricingAliases } from '../../language/composed-pricing'
import { hasKnowledge, type SemanticEvidence } from '../evidence-token'

/** A price marker or an amount: beside it a region word may only be context. */
export function isSemanticContextualRegionPricingEvidence(token: SemanticEvidence): boolean {
  return token.kind === '介词' || token.kind === '金额'
}

/** The registered surface of a price marker, whatever variant was written. */
export function semanticPricingTokenIdentity(token?: SemanticEvidence): string {
  if (token?.kind !== '介词') return token?.raw ?? ''
  return CANONICAL_SURFACES.get(token.raw) ?? canonicalSurface(token.normalized)
}

/** 每个号, 各号码: a price for each single number. */
export function isSemanticExplicitPerNumberPricingSurface(surface: string): boolean {
  return [surface, withoutLastEach(surface), canonicalSurface(surface)].some((form) => PER_NUMBER_SURFACES.has(form))
}

/** 一号 too, which prices each number where only zodiacs are selected. */
export function isSemanticExplicitZodiacPerNumberPricingSurface(surface: string): boolean {
  return isSemanticExplicitPerNumberPricingSurface(surface) || canonicalSurface(surface) === ZODIAC_NUMBER_SURFACE
}

/** Whether one of the tokens that a price rests on says that it is meant for each number. */
export function hasSemanticExplicitPerNumberPricingRelation(
  sourceTokens: readonly (SemanticEvidence | undefined)[],
  zodiacOnly = false,
  groupedTarget = false,
): boolean {
  return sourceTokens.some((token) => {
    if (token?.kind !== '介词') return false
    if (!hasKnowledge(token, 'ontology.pricing.per-selection', 'pricing.per-selection')) return false
    // Behind groups, 每个 is each group.
    if (groupedTarget && PER_ITEM_SURFACES.has(withoutLastEach(token.raw))) return false

    const identity = semanticPricingTokenIdentity(token)
    return (
      [token.raw, identity].some(isSemanticExplicitPerNumberPricingSurface) ||
      (zodiacOnly && identity === ZODIAC_NUMBER_SURFACE)
    )
  })
}

const ZODIAC_NUMBER_SURFACE = '一号'

// biome-ignore format: a table
const PER_NUMBER_SURFACES: ReadonlySet<string> = new Set([
  '每个数字', '各位', '个数', '各个号', '各个数', '数', '各一个', '各一个数', '各一个号', '各一个号码',
  '一个', '各数', '各号码', '号码各', '数各', '数个', '数字各', '各数字', '各号', '个号',
  '号各', '各码', '码各', '各字', '字各', '一个数', '一个数字', '一个号', '一个号码', '一个号码各',
  '一只号', '一只号码', '每个', '每个数', '每个号', '每个号码', '每号', '每个数各', '每个号各', '每个号码各',
  '每数', '每码', '每数各', '每码各', '数各各', '数字各各',
])

/** Each item, whatever the items are. */
const PER_ITEM_SURFACES: ReadonlySet<string> = new Set(['每个', '一个', '各一个', '各个', '每一个'])

const CANONICAL_SURFACES: ReadonlyMap<string, string> = new Map(
  semanticCompositionPricingAliases().flatMap(({ surface, canonicalSurface }) =>
    canonicalSurface ? [[surface, canonicalSurface] as const] : [],
  ),
)

const canonicalSurface = (surface: string): string => CANONICAL_SURFACES.get(surface) ?? surface

const withoutLastEach = (surface: string): string => (surface.endsWith('各') ? surface.slice(0, -1) : surface)
