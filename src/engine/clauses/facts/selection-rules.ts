import { hasKnowledge, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import { areDistinct, isDrawNumber, relationSelectionKind } from '../../evidence/token-questions'
import type { GameplayCapability, GameplayFamily } from '../../gameplay/capability-rules'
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

// What a play takes

/** Whether the play takes a list with a price for each selection. */
export function takesPricedList(capability: GameplayCapability | undefined): capability is GameplayCapability {
  if (!capability) return false
  const { grouping, pricing } = capability
  return grouping.allowedKinds.includes('single-selection-list') && pricing.allowedBases.includes('per-selection')
}

export function acceptsSelection({ selection }: GameplayCapability, token: SemanticEvidence): boolean {
  const kind = relationSelectionKind(token)
  return kind !== undefined && selection.acceptedKinds.includes(kind)
}

/** 平特 above 8尾100 and 鸡50: with the tail it is 平尾, but it is the title of the sign, too. */
export const rulesTailsAndSigns = ({ raw, normalized }: SemanticEvidence): boolean =>
  normalized === '平尾' && raw.startsWith('平特') && !raw.includes('尾')

/** Whether the selections are just one group of a play that combines numbers. */
export function isWholeNumberGroup(capability: GameplayCapability | undefined, selections: Tokens): boolean {
  return (
    capability?.family === 'number-combination' &&
    capability.grouping.fixedGroupSize === selections.length &&
    selections.every(isDrawNumber) &&
    areDistinct(selections)
  )
}
