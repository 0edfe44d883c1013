import { hasKnowledge, type SemanticEvidence } from '../../evidence/evidence-token'
import { hasSemanticExplicitPerNumberPricingRelation } from '../../evidence/roles/per-number-pricing'
import { tokenIndex } from '../../evidence/token-index'
import { getZodiacAttributeAlias } from '../../numbers/zodiac-aliases'
import { executableCapability } from '../../terms/pricing-aliases'
import { type ClauseMessage, lyingWithin, type ModelPass } from '../clause-message'
import {
  amountIdsOf,
  createBlockingIssue,
  createPriceDoubt,
  namedTokens,
  type SemanticClause,
  termsOfClause,
  withIssues,
} from '../clause-scope'
import { gameplayTokens } from '../facts/message-facts'
import { isLocallyOwnedPostfixGameplay } from '../facts/selection-rules'
import { PART_END } from './doubtful-titles'

/** 平特鼠各10, 01各20, 虎各30: one more sign of 平特, or the numbers of the sign? Nobody can tell; nor of 3尾各30. */
export const askAboutSignsBehindPlay: ModelPass = (message, model) => {
  const issues = model.clauses.flatMap((clause) => {
    const gameplay = doubtfulPlay(message, clause)
    if (!gameplay) return []
    return [createPriceDoubt(clause, [gameplay.id])]
  })
  return withIssues(model, issues)
}

/** 鼠牛各100平特，虎200平特: the first 平特 closes its order, though it was read as the title of the second. */
export const askAboutSignsBeforePlay: ModelPass = ({ sourceText, tokens }, model) => {
  const index = tokenIndex(tokens)
  const issues = index.ofKind('玩法').flatMap((title) => {
    const unit = index.endingAt(title.start).find(({ kind }) => kind === '单位')
    const price = index.endingAt(unit?.start ?? title.start).find(({ kind }) => kind === '金额')
    if (!price || !PART_END.test(sourceText.slice(title.end))) return []

    const isPriced = (clause: SemanticClause): boolean => amountIdsOf(model, clause).includes(price.id)
    const isTitled = ({ gameplayTokenIds }: SemanticClause): boolean => gameplayTokenIds.includes(title.id)
    const closed = model.clauses.filter(isPriced)
    if (closed.length === 0 || closed.some(isTitled)) return []

    return [...closed, ...model.clauses.filter(isTitled)]
      .filter(({ relationsLinked, selectionTokenIds }) => {
        const selections = namedTokens(tokens, selectionTokenIds)
        return relationsLinked && selections.every(isSign)
      })
      .map((clause) => createPriceDoubt(clause, [title.id]))
  })
  return withIssues(model, issues)
}

/** 各个鼠100, which installed replacements make of 买个鼠100: for the sign, or for each of its numbers? */
export const askAboutMarkersBeforeSigns: ModelPass = ({ tokens }, model) => {
  const issues = model.clauses.flatMap(({ clauseId, evidenceTokenIds, selectionTokenIds, gameplayTokenIds }) => {
    const selections = namedTokens(tokens, selectionTokenIds)
    const [first] = selections
    if (!first || gameplayTokenIds.length > 0 || !selections.every(isSign)) return []

    const [marker, amount, ...others] = namedTokens(tokens, evidenceTokenIds).filter(isPrice)
    const isAround = marker && amount && marker.end <= first.start && amount.start >= first.end
    if (!isAround || others.length > 0 || !/^[各每]一?个?$/u.test(marker.raw)) return []
    return [createBlockingIssue('pricing-basis-conflict', [marker.id, first.id], [clauseId])]
  })
  return withIssues(model, issues)
}

/**
 * 鼠100 兔龙各40, 包鼠100 兔各40: the first price is for the sign, so the second may be for each sign too, or for each of
 * its numbers.
 */
export const askAboutSignsBesideBareSign: ModelPass = (message, model) => {
  const hasSignBet = message.terms.some(({ concept }) => concept === 'gameplay.special-zodiac')
  const isBareSign = (clause: SemanticClause): boolean =>
    hasSignBet &&
    clause.gameplayTokenIds.length === 0 &&
    termsOfClause(message.terms, clause).some(({ concept }) => concept === 'gameplay.special-zodiac')
  const hasBareSign = model.clauses.some(isBareSign)
  const issues = model.clauses
    .filter((clause) => clause.relationsLinked && mayPriceSigns(message, clause, hasBareSign) && !isBareSign(clause))
    .map((clause) => createPriceDoubt(clause))
  return withIssues(model, issues)
}

function mayPriceSigns({ tokens }: ClauseMessage, clause: SemanticClause, hasBareSign: boolean): boolean {
  const selections = namedTokens(tokens, clause.selectionTokenIds)
  const [first] = selections
  if (!first || !selections.every(isSign)) return false
  if (hasSemanticExplicitPerNumberPricingRelation(namedTokens(tokens, clause.evidenceTokenIds))) return false

  const [gameplay] = namedTokens(tokens, clause.gameplayTokenIds)
  if (!gameplay) return hasBareSign && selections.length > 1
  // 包 is said of the signs right behind it.
  const index = tokenIndex(tokens)
  const isEarlierVerb =
    hasKnowledge(gameplay, 'ontology.command.direct-zodiac-cover-verb') &&
    (index.before(first.start, '金额')?.start ?? 0) > gameplay.start
  return isEarlierVerb && index.after(first.end, '介词', '金额')?.kind === '介词'
}

const isSign = ({ kind }: SemanticEvidence): boolean => kind === '生肖'

const isPrice = ({ kind }: SemanticEvidence): boolean => kind === '介词' || kind === '金额'

/** The play above that the signs or tails of a clause may belong to, though they are read in another way. */
function doubtfulPlay(message: ClauseMessage, clause: SemanticClause): SemanticEvidence | undefined {
  if (!clause.relationsLinked || clause.gameplayTokenIds.length > 0) return undefined
  const { tokens } = message
  const selections = namedTokens(tokens, clause.selectionTokenIds)
  const [first] = selections
  if (!first) return undefined
  // 虎各号30 says that the numbers are meant.
  if (hasSemanticExplicitPerNumberPricingRelation(namedTokens(tokens, clause.evidenceTokenIds))) return undefined

  const gameplay = tokenIndex(gameplayTokens(message)).before(first.start)
  if (!gameplay || !mayTake(gameplay, selections) || isPassing(gameplay, first)) return undefined

  return isReadAs(gameplay, message, clause) || opensRegionBlock(tokens, gameplay, first) ? undefined : gameplay
}

/** 平特5尾各10，马各10: 平特 is played with tails and with signs, whichever stand right behind it. */
function mayTake({ normalized }: SemanticEvidence, selections: readonly SemanticEvidence[]): boolean {
  const { family } = executableCapability(normalized) ?? {}
  const isPing = family === 'ping-tail' || normalized === '平特一肖'
  return (
    (isPing || family === 'direct-zodiac') &&
    selections.every((token) => namesSigns(token) || (isPing && hasKnowledge(token, 'ontology.attribute.number-tail')))
  )
}

/** 马, 家禽 */
const namesSigns = ({ kind, normalized }: SemanticEvidence): boolean =>
  kind === '生肖' || (kind === '属性' && getZodiacAttributeAlias(normalized) !== undefined)

/** 特肖鼠10元, then 牛20元: 牛 with a plain price is for 特肖 too, whether the play goes on or not. */
export const isReadAs = (gameplay: SemanticEvidence, { terms }: ClauseMessage, clause: SemanticClause): boolean =>
  termsOfClause(terms, clause).some(({ canonicalValue }) => canonicalValue === gameplay.normalized)

/** 鼠10平, and 平鼠10 牛20: such a play says nothing of later lines. */
const isPassing = (gameplay: SemanticEvidence, { line }: SemanticEvidence): boolean =>
  isLocallyOwnedPostfixGameplay(gameplay) ||
  (line !== gameplay.line && hasKnowledge(gameplay, 'structure.compact-ping-zodiac.context-closed'))

/** 香港 on a line of its own begins something new. */
const opensRegionBlock = (
  tokens: readonly SemanticEvidence[],
  gameplay: SemanticEvidence,
  first: SemanticEvidence,
): boolean =>
  lyingWithin(tokenIndex(tokens).ofKind('彩种'), gameplay.end, first.start).some((region) =>
    tokenIndex(tokens)
      .onLine(region.line)
      .every(({ kind }) => kind === '彩种' || kind === '噪声'),
  )
