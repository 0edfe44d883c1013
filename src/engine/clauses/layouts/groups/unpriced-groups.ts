/*
 * Recognises groups for which the message has no amount, and keeps them as clauses that are
 * blocked until a price is known. After checks on play, grouping terms and position, the
 * separators alone must yield at least two groups. Each group then gives one clause and one issue,
 * and no pricing binding is made.
 */
import { idsOf } from '../../../evidence/evidence-token'
import { spanOf } from '../../../evidence/token-ranges'
import { resolveSemanticGameplayCapability } from '../../../gameplay/gameplay-capabilities'
import { isGroupingTerm } from '../../../terms/canonical-term'
import type { ClauseRecogniser } from '../../clause-message'
import { createBlockingIssue, createClause, createClauseScope } from '../../clause-scope'
import { boundaryFromTokens } from '../../facts/clause-tokens'
import { resolveFixedGroupSeparatorTopology } from '../../facts/fixed-group-runs'
import { amountTokens, onlyGameplay, selectionTokens } from '../../facts/message-facts'
import { acceptsSelection } from '../../facts/selection-rules'

/** 三中三 01.02.03/04.05.06: groups that nobody priced. */
export const unpricedFixedSourceTopologyScope: ClauseRecogniser = (message) => {
  const { sourceText, tokens, terms } = message
  const gameplay = onlyGameplay(message)
  const capability = resolveSemanticGameplayCapability(gameplay?.normalized)
  if (!gameplay || !capability || amountTokens(message).length > 0) return undefined

  const { fixedGroupSize } = capability.grouping
  const isGrouped = terms.some(isGroupingTerm)
  // Any grouping term, such as 复, refuses the message, because the numbers may then not be plain
  // fixed groups.
  if (isGrouped || !fixedGroupSize) return undefined

  const selections = selectionTokens(message)
  // All selections must lie on the same side of the play. 01.02.03三中三04.05.06 has some on both
  // sides and is refused.
  const isBesideTitle =
    selections.every(({ start }) => start >= gameplay.end) || selections.every(({ end }) => end <= gameplay.start)
  if (!isBesideTitle || !selections.every((selection) => acceptsSelection(capability, selection))) return undefined

  // No topology counts as no groups, so a flat list of six numbers ends here with undefined.
  const groups = resolveFixedGroupSeparatorTopology(sourceText, selections, fixedGroupSize, tokens)?.groups ?? []
  if (groups.length < 2) return undefined

  const clauses = groups.map((group, place) =>
    createClause({
      clauseId: `semantic-unpriced-fixed-clause-${place + 1}`,
      parentScopeId: PARENT_ID,
      sourceRange: spanOf(group),
      evidenceTokenIds: idsOf([gameplay, ...group]),
      gameplayTokenIds: [gameplay.id],
      selectionTokenIds: idsOf(group),
      pricingBindingIds: [],
      boundaryEvidence: boundaryFromTokens('parent-start', group.slice(0, 1)),
      boundaryStrength: 'strong',
      contextBindingSource: 'inherited-parent',
      relationsLinked: false,
    }),
  )
  // Every clause gets an issue of its own that points to its own selections, so two groups of
  // three report two missing amounts.
  const issues = clauses.map((clause) => createBlockingIssue('missing-amount', clause.selectionTokenIds, [clause]))
  return createClauseScope({ parentScopeId: PARENT_ID, clauses, pricingBindings: [], issues })
}

const PARENT_ID = 'semantic-unpriced-fixed-parent-1'
