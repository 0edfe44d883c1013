import { idsOf, type SemanticEvidence } from '../../evidence/evidence-token'
import { isDrawNumber, isPositiveAmount } from '../../evidence/token-questions'
import { ZODIAC_TEXT } from '../../numbers/zodiac-table'
import type { ClauseRecogniser } from '../clause-message'
import { createClause, createClauseScope, createPricingBinding } from '../clause-scope'
import type { MessageCondition } from '../conditions'
import { sole } from '../facts/clause-primitives'
import { boundaryFromTokens } from '../facts/clause-tokens'

/**
 * 01.02各10, 01=10, 01/10: what most people write. No layout reads it in another way than the generic segmentation, so
 * neither is asked.
 */
export const plainNumberList: ClauseRecogniser = ({ sourceText, tokens, terms }) => {
  if (!PLAIN_LIST.test(sourceText)) return undefined
  const term = sole(terms)
  const amount = tokens.at(-1)
  const selections = tokens.filter(({ kind }) => kind === '号码')
  const others = tokens.slice(0, -1).filter(({ kind }) => kind !== '号码')
  if (!term || !amount || !isPositiveAmount(amount)) return undefined
  if (!selections.every(isDrawNumber) || !others.every(isAsWritten)) return undefined

  const parentScopeId = 'semantic-clause-parent-1'
  const clause = createClause({
    clauseId: 'semantic-clause-1',
    parentScopeId,
    sourceRange: { start: 0, end: sourceText.length },
    evidenceTokenIds: idsOf(tokens),
    gameplayTokenIds: [],
    selectionTokenIds: idsOf(selections),
    pricingBindingIds: ['scope-pricing-binding-1'],
    boundaryEvidence: boundaryFromTokens('parent-start', []),
    boundaryStrength: 'weak',
    contextBindingSource: 'none',
    relationsLinked: true,
  })
  const binding = createPricingBinding({
    bindingId: 'scope-pricing-binding-1',
    kind: 'local-clause',
    targetClauseId: clause.clauseId,
    term,
    basis: 'per-selection',
    amount,
    sourceRole: 'canonical-pricing-marker',
  })
  return createClauseScope({ parentScopeId, clauses: [clause], pricingBindings: [binding], issues: [] })
}

const PLAIN_LIST = /^\d\d?(?:(?:[ .,，、]\d\d?)*各|[=/])\d+$/

/**
 * 特码01.02各10, 平特鸡50: a play with a plain list, or with one sign. Where the layout of a single order takes it, no
 * other reads it in another way.
 */
export const isPlainOrderOfPlay: MessageCondition = ({ sourceText, tokens }) => {
  const [play, ...order] = tokens
  if (play?.kind !== '玩法' || play.start > 0 || !PLAIN_ORDER.test(sourceText.slice(play.end))) return false
  const amount = order.at(-1)
  const others = order.slice(0, -1).filter(({ kind }) => kind !== '号码' && kind !== '生肖')
  return amount !== undefined && isPositiveAmount(amount) && others.every(isAsWritten)
}

/** One mark throughout: in 三中二01.02.03、04.05.06各10 the second parts two groups. */
const PLAIN_ORDER = new RegExp(
  `^[ :：\\n]?(?:\\d\\d?(?:(?<mark>[ .,，、])\\d\\d?(?:\\k<mark>\\d\\d?)*)?各|[${ZODIAC_TEXT}])\\d+$`,
  'u',
)

/** The price marker, and the marks between the numbers. */
const isAsWritten = ({ kind, raw }: SemanticEvidence): boolean =>
  /[各=/]/.test(raw) ? kind === '介词' : kind === '噪声' && /^\D$/.test(raw)
