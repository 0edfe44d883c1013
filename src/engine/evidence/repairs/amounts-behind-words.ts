import {
  CONSUMED,
  createEvidenceToken,
  hasKnowledge,
  isSelectionToken,
  type SemanticEvidence,
  type Tokens,
} from '../evidence-token'
import { isSemanticRoleFreeOpaqueResidual } from '../roles/role-free-residuals'
import { hasToken, tokenIndex } from '../token-index'
import { withRepairs } from '../token-list'
import { isBlankNoise, isPriceMarker } from '../token-questions'
import { placeBeyond } from '../token-ranges'

/** 01 05各啊10: a bare number behind a price marker is the amount, though a word that means nothing parts them. */
export function amountsBehindWords(tokens: Tokens): Tokens {
  const standsBeforeNoise = (marker: SemanticEvidence): boolean =>
    tokens[tokenIndex(tokens).placeOf(marker) + 1]?.kind === '噪声'
  if (!hasToken(tokens, '介词', standsBeforeNoise)) return tokens

  const firstSelections = new Map<number, number>()
  for (const [place, token] of tokens.entries()) {
    if (isSelectionToken(token) && !firstSelections.has(token.line)) firstSelections.set(token.line, place)
  }

  const repaired = [...tokens]
  for (const [place, operand] of tokens.entries()) {
    if (operand.kind !== '号码') continue

    const isNoiseOnLine = ({ kind, line }: SemanticEvidence): boolean => kind === '噪声' && line === operand.line
    const markerPlace = placeBeyond(isNoiseOnLine, tokens, place - 1, -1)
    const marker = tokens[markerPlace]
    if (!marker || !isPriceMarker(marker)) continue
    if ((firstSelections.get(operand.line) ?? place) >= markerPlace) continue

    const words = tokens.slice(markerPlace + 1, place).filter((token) => !isBlankNoise(token))
    if (words.length === 0 || !words.every((word) => isSemanticRoleFreeOpaqueResidual(word, tokens))) continue
    if (countsWhatIsPriced(marker, markerPlace, repaired)) continue

    repaired[place] = createEvidenceToken({
      ...operand,
      kind: '金额',
      coverage: CONSUMED,
    })
  }
  return withRepairs(tokens, (_, place) => repaired[place])
}

/** 各10一个: the quantity belongs to the amount before it and announces none. */
function countsWhatIsPriced(marker: SemanticEvidence, markerPlace: number, tokens: Tokens): boolean {
  if (!hasKnowledge(marker, 'ontology.pricing.distributive-quantity')) return false
  const isUnitOrBlank = (token: SemanticEvidence): boolean => token.kind === '单位' || isBlankNoise(token)
  return tokens[placeBeyond(isUnitOrBlank, tokens, markerPlace - 1, -1)]?.kind === '金额'
}
