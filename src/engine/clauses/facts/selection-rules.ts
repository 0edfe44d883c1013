import { hasKnowledge, type SemanticEvidence } from '../../evidence/evidence-token'
import type { GameplayFamily } from '../../gameplay/capability-rules'
import { resolveSemanticGameplayCapability } from '../../gameplay/gameplay-capabilities'
import type { ScopePricingBasis } from '../clause-scope'

/** 鼠10一个号: behind the price of a zodiac, these say that it holds for each of its numbers. */
export const TRAILING_ZODIAC_PER_NUMBER_SURFACES: ReadonlySet<string> = new Set(
  '一个 一个数 一个号 一个号码 一只号 一只号码 每个数 每个号 每个号码'.split(' '),
)

/** The basis of a canonical price, as clauses name it. */
export function canonicalScopePricingBasis(canonicalValue: string): ScopePricingBasis | undefined {
  switch (canonicalValue) {
    case 'per-order':
      return 'per-clause'
    case 'per-selection':
    case 'per-source-group':
    case 'per-generated-combination':
      return canonicalValue
    default:
      return undefined
  }
}

/** 三连肖 takes 3; nothing for other plays. */
export const linkedZodiacCount = (gameplay: string): number | undefined => linkedCount(gameplay, 'linked-zodiac')

/** 三连尾 takes 3; nothing for other plays. */
export const linkedTailCount = (gameplay: string): number | undefined => linkedCount(gameplay, 'linked-tail')

function linkedCount(gameplay: string, linkedFamily: GameplayFamily): number | undefined {
  const { family, grouping } = resolveSemanticGameplayCapability(gameplay) ?? {}
  return family === linkedFamily ? grouping?.chooseCount : undefined
}

/** 鼠10平: a play that owns the selection and the price in front of it. */
export const isLocallyOwnedPostfixGameplay = (token: SemanticEvidence | undefined): boolean =>
  token !== undefined && hasKnowledge(token, 'ontology.gameplay.compact-ping-local-price-relation')
