import { SELECTION_KINDS, type SemanticEvidence } from '../../evidence/evidence-token'
import { hasSemanticExplicitPerNumberPricingRelation } from '../../evidence/roles/per-number-pricing'
import { tokenIndex } from '../../evidence/token-index'
import { executableCapability } from '../../terms/pricing-aliases'
import { type ClauseMessage, lyingWithin, type ModelPass } from '../clause-message'
import { createPriceDoubt, namedTokens, type SemanticClause, withIssues } from '../clause-scope'
import { sole } from '../facts/clause-primitives'
import { acceptsSelection } from '../layouts/line-local/business-lines'
import { isReadAs } from './doubtful-signs'

/** 三中三01.02.03各10, then 04.05各10: a group that lacks a number, or numbers of their own? Nobody can tell. */
export const askAboutListsBelowGroups: ModelPass = (message, model) => {
  let played: SemanticClause | undefined
  const issues = model.clauses.flatMap((clause) => {
    if (!played || !(mayGoOn(message, clause, played) || borrowsClosingPlay(message, clause))) {
      played = clause
      return []
    }
    return [createPriceDoubt(clause, played.gameplayTokenIds)]
  })
  return withIssues(model, issues)
}

/** Whether the play of the clause above may be meant here too. */
function mayGoOn(message: ClauseMessage, clause: SemanticClause, above: SemanticClause): boolean {
  const { tokens } = message
  const gameplay = sole(namedTokens(tokens, above.gameplayTokenIds))
  const capability = executableCapability(gameplay?.normalized)
  const isBelow = clause.relationsLinked && above.relationsLinked && clause.gameplayTokenIds.length === 0
  if (!isBelow || !gameplay || !capability || isReadAs(gameplay, message, clause)) return false

  const pricesNumbers = ({ evidenceTokenIds }: SemanticClause): boolean =>
    hasSemanticExplicitPerNumberPricingRelation(namedTokens(tokens, evidenceTokenIds), false, true)
  // 各号: the price is for each number, whatever stands above; but not in 平特鼠各号10，牛各号5, and 每个 may be each sign.
  if (pricesNumbers(clause) && !pricesNumbers(above)) return false

  const selections = namedTokens(tokens, clause.selectionTokenIds)
  const last = namedTokens(tokens, above.selectionTokenIds).at(-1)
  const between = lyingWithin(tokens, last?.end ?? 0, selections[0]?.start ?? 0)
  // In 04.05.06各10 三中三 the title ends the line, and may head the next one. 鼠牛二连肖10 may go on with a whole group.
  const price = between.find(({ kind }) => kind === '金额')
  const isGroup = selections.length === capability.grouping.fixedGroupSize
  const isParted = between.some(
    (token) =>
      token.kind === '彩种' ||
      (token.kind === '玩法' && !(price && price.end <= token.start) && !(isGroup && token === gameplay)),
  )
  const mayBePlayed =
    capability.grouping.defaultKind === 'fixed-groups' ? selections.length > 1 : capability.family === 'direct-zodiac'
  return mayBePlayed && !isParted && selections.every((selection) => acceptsSelection(capability, selection))
}

/** 01.02.03三中三10, then 04.05.06各10: the play closes the list above, and may say nothing of this one. */
function borrowsClosingPlay({ sourceText, tokens }: ClauseMessage, clause: SemanticClause): boolean {
  const gameplay = sole(namedTokens(tokens, clause.gameplayTokenIds))
  const [first] = namedTokens(tokens, clause.selectionTokenIds)
  if (!gameplay || !first || gameplay.end > first.start) return false
  if (goesOnWithPlay(tokens, clause, gameplay)) return false

  const index = tokenIndex(tokens)
  const last = index.before(gameplay.start, ...SELECTION_KINDS)
  const closesList = last !== undefined && /^尾?[ \t\u3000]*$/.test(sourceText.slice(last.end, gameplay.start))
  const next = index.after(gameplay.end, '金额', ...SELECTION_KINDS)
  // 三中三10，04.05.06各20: before a comma, the 10 looks like a number.
  const isStake =
    next?.kind === '金额' || (next?.start === gameplay.end && /^\s*[,，]/.test(sourceText.slice(next.end)))
  return closesList && isStake && next !== first
}

/** 鼠平特10，牛20: what is no group and has only its price. */
function goesOnWithPlay(
  tokens: readonly SemanticEvidence[],
  { evidenceTokenIds }: SemanticClause,
  gameplay: SemanticEvidence,
): boolean {
  const capability = executableCapability(gameplay.normalized)
  if (capability?.grouping.defaultKind === 'fixed-groups') return false
  const isBare = !namedTokens(tokens, evidenceTokenIds).some(({ kind }) => kind === '介词')
  return isBare || capability?.family === 'number-single'
}
