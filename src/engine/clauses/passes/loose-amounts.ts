import { idsOf, type SemanticEvidence, type Tokens } from '../../evidence/evidence-token'
import { tokenIndex } from '../../evidence/token-index'
import { enter, mapped } from '../../language/lists'
import { rangeAround, type SourceRange } from '../../language/source-text'
import { isPricingTerm } from '../../terms/canonical-term'
import { type ClauseMessage, lyingWithin } from '../clause-message'
import {
  createBlockingIssue,
  createClauseScope,
  createIsolatedClause,
  extendedClause,
  type SemanticClause,
  type SemanticClauseScope,
} from '../clause-scope'
import { boundaryFromTokens, boundaryTokensBetween, followingUnit, strongBoundaries } from '../facts/clause-tokens'
import { amountTokens, gameplayTokens } from '../facts/message-facts'
import { unplacedSelections } from '../nested-models'
import type { CorrectionPass } from '../prefilter/evidence-prefilter'
import { isPartedFrom, nearestClauses, type PlacingScene } from './clause-attachments'
import { withoutPrices } from './contradicted-prices'
import { freeClauseIds } from './withheld-tokens'

/** 01各10=10 20: an amount that prices nothing leaves its clause open. */
export const placeLooseAmounts: CorrectionPass = (filtered, model) => {
  const scene = { ...filtered, model }
  const loose = looseAmounts(scene)
  return loose.length > 0 ? withAmountsCharged(scene, loose) : model
}

/** Amounts that price nothing, that no issue names and that are no part of a price word. */
function looseAmounts({ core, model }: PlacingScene): Tokens {
  const priceWords = [
    ...mapped(core.terms.filter(isPricingTerm), ({ sourceRange }) => sourceRange),
    ...tokenIndex(core.tokens).ofKind('介词'),
  ]
  const amounts = amountTokens(core)
  const pricedIds = new Set([
    ...mapped(model.pricingBindings, ({ amountSourceTokenId }) => amountSourceTokenId),
    ...priceWords.flatMap(({ start, end }) => idsOf(lyingWithin(amounts, start, end))),
  ])
  const unpriced = amounts.filter(({ id }) => !pricedIds.has(id))
  if (unpriced.length === 0) return []

  const questionedIds = new Set(model.issues.flatMap(({ evidenceTokenIds }) => evidenceTokenIds))
  return unpriced.filter(({ id }) => !questionedIds.has(id))
}

// Amounts that nobody can explain

/** An amount with the unit that touches it. */
interface LooseAmount extends SourceRange {
  readonly token: SemanticEvidence
  readonly tokenIds: readonly string[]
}

/** Each amount opens the clauses that it may belong to, or stands in a clause of its own. */
function withAmountsCharged(scene: PlacingScene, amounts: Tokens): SemanticClauseScope {
  const { core, model } = scene
  const nextId = freeClauseIds(model, 'semantic-unbound-amount-clause')
  const unscoped = unplacedSelections(core, model)
  const chargesByClause = new Map<string, LooseAmount[]>()
  const created: SemanticClause[] = []

  const issues = amounts.map((token) => {
    const amount = withTouchingUnit(core, token)
    const selections = selectionsSinceLastAmount(core, unscoped, token)
    const owners = ownersOf(scene, amount, selections)
    for (const { clauseId } of owners) enter(chargesByClause, clauseId, amount)
    if (owners.length === 0) {
      const clauseId = nextId()
      created.push(
        selections.length > 0
          ? clauseWithSelections(scene, { clauseId, amount, selections })
          : clauseWithoutOrder(scene, { clauseId, amount }),
      )
    }
    const charged = owners.length > 0 ? owners : created.slice(-1)
    return createBlockingIssue('amount-scope-conflict', amount.tokenIds, charged)
  })

  const opened = withoutPrices(model, new Set(chargesByClause.keys()))
  const clauses = opened.clauses.map((clause) => {
    const charges = chargesByClause.get(clause.clauseId) ?? []
    if (charges.length === 0) return clause
    const [tokenIds, ends] = [charges.flatMap((charge) => charge.tokenIds), mapped(charges, ({ end }) => end)]
    return extendedClause(clause, tokenIds, ends)
  })
  return createClauseScope({ ...opened, clauses: [...clauses, ...created], issues: [...model.issues, ...issues] })
}

function withTouchingUnit({ tokens }: ClauseMessage, token: SemanticEvidence): LooseAmount {
  const unit = followingUnit(tokens, token, Number.POSITIVE_INFINITY)
  return { token, start: token.start, end: unit?.end ?? token.end, tokenIds: idsOf(unit ? [token, unit] : [token]) }
}

/** An amount further back takes the selections before it. */
function selectionsSinceLastAmount({ tokens }: ClauseMessage, unscoped: Tokens, { start }: SemanticEvidence): Tokens {
  const lastAmount = tokenIndex(tokens).before(start - 1, '金额')
  return lyingWithin(unscoped, 0, start).filter(({ end }) => !lastAmount || end > lastAmount.start)
}

/** The clauses that the amount lies in, or else the nearest one, unless selections or a strong boundary part them. */
function ownersOf({ message, model }: PlacingScene, amount: LooseAmount, selections: Tokens) {
  const { start, end } = amount.token
  const around = model.clauses.filter(({ sourceRange }) => start < sourceRange.end && end > sourceRange.start)
  if (around.length > 0 || selections.length > 0) return around

  const nearest = nearestClauses(model, amount).slice(0, 1)
  return nearest.filter((clause) => !isPartedFrom(clause, amount, message.tokens))
}

interface AmountClause {
  readonly clauseId: string
  readonly amount: LooseAmount
}

/** 01.02 10 where no layout found an order: the selections and the amount show what may have been meant. */
function clauseWithSelections(
  { core, model }: PlacingScene,
  { clauseId, amount, selections }: AmountClause & { readonly selections: Tokens },
): SemanticClause {
  const start = selections[0]?.start ?? amount.start
  const separators = boundaryTokensBetween(core.tokens, model.clauses.at(-1)?.sourceRange.end ?? 0, start)
  return createIsolatedClause(model, {
    clauseId,
    sourceRange: { start, end: amount.end },
    evidenceTokenIds: idsOf(lyingWithin(core.tokens, start, amount.end)),
    gameplayTokenIds: idsOf(lyingWithin(gameplayTokens(core), start, amount.end)),
    selectionTokenIds: idsOf(selections),
    boundaryEvidence: boundaryFromTokens('independent-strong-boundary', separators),
  })
}

/** All since the last clause or strong boundary. */
function clauseWithoutOrder({ message, model }: PlacingScene, { clauseId, amount }: AmountClause): SemanticClause {
  const { tokens } = message
  const earlier = [...strongBoundaries(tokens), ...model.clauses.map(({ sourceRange }) => sourceRange)]
  const start = Math.max(0, rangeAround(earlier.filter(({ end }) => end <= amount.start)).end)
  const previous = amount.start - start > LONG_STRETCH ? tokenIndex(tokens).before(amount.start, '金额') : undefined
  const own = lyingWithin(tokens, Math.max(start, previous?.end ?? 0), amount.end)
  return createIsolatedClause(model, {
    clauseId,
    sourceRange: { start: own[0]?.start ?? amount.start, end: amount.end },
    evidenceTokenIds: idsOf(own),
  })
}

/** What stands before the amount belongs to it, in a longer stretch as far as to the amount before. */
const LONG_STRETCH = 100
