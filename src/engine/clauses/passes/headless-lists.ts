import { SELECTION_KINDS, type SemanticEvidence } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { oncePer } from '../../language/once-per'
import { executableCapability } from '../../terms/pricing-aliases'
import type { ClauseMessage, ModelPass } from '../clause-message'
import { clausesByToken, createBlockingIssue, namedTokens, type SemanticClause, withIssues } from '../clause-scope'

/**
 * 六不中, and on the next line 01.02.03.04.05.06/07.08.09.10.11.12各50: where the message was cut behind the title, the
 * numbers are still no bets of their own. And a title that heads what follows is not the title of what it follows.
 */
export const askAboutHeadlessLists: ModelPass = (message, model) => {
  const linked = model.clauses.filter(({ relationsLinked }) => relationsLinked)
  const ruledBy = clausesByToken(linked, ({ gameplayTokenIds }) => gameplayTokenIds)
  const ruledFromBelow = oncePer((title: SemanticEvidence) =>
    (ruledBy.get(title.id) ?? []).filter((owner) => standsBefore(message, owner, title)),
  )
  const issues = linked.flatMap((clause) => {
    const title = titleAbove(message, clause)
    if (!title) return []

    // Above it stand lists that took it for the title behind them: 04.05各10三中三.
    const earlier = ruledFromBelow(title)
    const isHeaded = clause.gameplayTokenIds.includes(title.id)
    // 04.05.06各10三中三, then 01.02.03各10: the title has had its order, so these are single numbers.
    if (!isHeaded && earlier.some((owner) => isClosedBy(message, owner, title))) return []

    const asked = isHeaded ? earlier : [...earlier, clause]
    return asked.map(({ clauseId, selectionTokenIds }) =>
      createBlockingIssue('unknown-business-surface', [title.id, ...selectionTokenIds], [clauseId]),
    )
  })
  return withIssues(model, issues)
}

/** The title that a priced list should have: right above it, or at the end of a line above such lists. */
function titleAbove(
  { tokens }: ClauseMessage,
  { gameplayTokenIds, selectionTokenIds }: SemanticClause,
): SemanticEvidence | undefined {
  const [first] = namedTokens(tokens, selectionTokenIds)
  const title = first && tokenIndex(tokens).before(first.start, '玩法')
  const capability = executableCapability(title?.normalized)
  if (!title || capability?.family === 'number-single') return undefined

  const amount = tokenIndex(tokens).before(first.start, '金额')
  const isRightAbove = !amount || amount.end <= title.start
  // 特肖鸡各30 平特, then 虎各5: the play before the price has had its order.
  const isRuledFromAfar = namedTokens(tokens, gameplayTokenIds).every(({ end }) => amount && end <= amount.start)
  if (isRightAbove) return gameplayTokenIds.includes(title.id) || isRuledFromAfar ? title : undefined

  const top = tokenIndex(tokens).after(title.end, ...SELECTION_KINDS)
  const groupSize = capability?.grouping.fixedGroupSize ?? 1
  const isGroup = groupSize > 1 && selectionTokenIds.length % groupSize === 0
  return gameplayTokenIds.length === 0 && isGroup && top && top.line > title.line ? title : undefined
}

const standsBefore = (
  { tokens }: ClauseMessage,
  { selectionTokenIds }: SemanticClause,
  title: SemanticEvidence,
): boolean => namedTokens(tokens, selectionTokenIds).every(({ end }) => end <= title.start)

/** 01.02.03各20三中三: a whole group, and no mark between its price and the title. */
function isClosedBy(
  { sourceText, tokens }: ClauseMessage,
  { selectionTokenIds }: SemanticClause,
  title: SemanticEvidence,
): boolean {
  const groupSize = executableCapability(title.normalized)?.grouping.fixedGroupSize ?? 1
  const last = tokenIndex(tokens).before(title.start, '金额', ...SELECTION_KINDS)
  return selectionTokenIds.length >= groupSize && !MARK.test(sourceText.slice(last?.end, title.start))
}

const MARK = /[,，。；;\r\n]/
