import { decimalValue } from '../../gameplay/exact-amounts'
import { executableCapability } from '../../gameplay/gameplay-capabilities'
import { isSemanticNeutralConnectorSurface } from '../../language/neutral-connectors'
import { PUNCTUATION_OR_SPACE } from '../../language/source-text'
import type { SemanticEvidence, SemanticEvidenceKind, Tokens } from '../evidence-token'
import { byStart, hasToken, tokenIndex } from '../token-index'
import { isBlankNoise, isNumber, valuesOf } from '../token-questions'
import { placeBeyond, tokensWithin } from '../token-ranges'
import type { SemanticCapabilityTerminalAmountRelation } from './fixed-group-topology'
import { isGroupOf } from './selection-checks'

/** 五不中 01 02 03 04 05 100: the play takes five numbers, so the sixth is the price. */
export function resolveSemanticCapabilityTerminalAmountRelations(
  evidence: Tokens,
): readonly SemanticCapabilityTerminalAmountRelation[] {
  if (!hasToken(evidence, '玩法', (gameplay) => notInGroupSize(gameplay) !== undefined)) return []

  const tokens = byStart(evidence)
  const gameplays = tokenIndex(tokens).ofKind('玩法')
  const relations: SemanticCapabilityTerminalAmountRelation[] = []
  // Numbers before a play are its own only where it is known that no other order claims them.
  let previousOrderEnd: number | undefined = 0

  for (const gameplay of gameplays) {
    const groupSize = notInGroupSize(gameplay)
    const order: PricedGroup | undefined =
      groupSize === undefined ? undefined : groupBefore(gameplay, groupSize, previousOrderEnd, tokens)
    previousOrderEnd = order?.amount.end
    if (order) relations.push({ gameplay, ...order })
  }
  return relations
}

type PricedGroup = Omit<SemanticCapabilityTerminalAmountRelation, 'gameplay'>

function notInGroupSize({ normalized }: SemanticEvidence): number | undefined {
  const capability = executableCapability(normalized)
  return capability?.family === 'not-in' ? capability.grouping.fixedGroupSize : undefined
}

/** 01 02 03 04 05五不中10 */
function groupBefore(
  gameplay: SemanticEvidence,
  groupSize: number,
  start: number | undefined,
  tokens: Tokens,
): PricedGroup | undefined {
  if (start === undefined) return undefined

  const before = tokensWithin(tokens, { start, end: gameplay.start })
  const selections = before.filter(isNumber)
  if (!isWholeGroup(selections, groupSize) || before.some(({ kind }) => NOT_BEFORE_PLAY.has(kind))) return undefined

  const amount = visibleBehind(gameplay, tokens)
  const isAmount = amount && (isNumber(amount) || amount.kind === '金额') && decimalValue(amount.normalized) > 0
  return isAmount && !isWholeGroup(listFrom(amount, tokens), groupSize) ? { selections, amount } : undefined
}

/** 五不中06 07 08 09 10各20: what looks like the price may begin a group of its own. */
function listFrom(first: SemanticEvidence, tokens: Tokens): Tokens {
  const place = tokenIndex(tokens).placeOf(first)
  const end = placeBeyond((token) => isNumber(token) || isUnitOrFiller(token), tokens, place)
  return tokens.slice(place, end).filter(isNumber)
}

const NOT_BEFORE_PLAY: ReadonlySet<SemanticEvidenceKind> = new Set(['金额', '合计', '玩法', '生肖', '属性', '尾数'])

const isWholeGroup = (numbers: Tokens, groupSize: number): boolean =>
  numbers.length === groupSize && isGroupOf('number', valuesOf(numbers), 'not-applicable')

const isUnitOrFiller = ({ kind, raw }: SemanticEvidence): boolean =>
  kind === '单位' || (kind === '噪声' && (PUNCTUATION_OR_SPACE.test(raw) || isSemanticNeutralConnectorSurface(raw)))

const visibleBehind = (token: SemanticEvidence, tokens: Tokens): SemanticEvidence | undefined =>
  tokens[placeBeyond(isBlankNoise, tokens, tokenIndex(tokens).placeOf(token) + 1)]

/** Under 不中 a 10 may be one number more; 10元 is a price. */
export const mayBeDrawNumber = ({ normalized }: SemanticEvidence): boolean =>
  isGroupOf('number', [normalized], 'not-applicable')
