/*
 * Links a play to the group of numbers priced right before it. For each play it reads the text
 * backwards: amount with its unit, marker for each number, then the selections since the previous
 * amount. Only then does it look for a clause that holds this very group and price, and adds the
 * play to it. If nothing is gained, the same model object is returned.
 */
import type { SemanticEvidence, Tokens } from '../../evidence/evidence-token'
import { isSemanticExplicitPerNumberPricingSurface } from '../../evidence/roles/per-number-pricing'
import { tokenIndex } from '../../evidence/token-index'
import { executableCapability } from '../../gameplay/gameplay-capabilities'
import { type ClauseMessage, lyingWithin, type ModelPass } from '../clause-message'
import { clausesByToken, createClause, pricesOf, type SemanticClause, type SemanticClauseScope } from '../clause-scope'
import { followingUnit } from '../facts/clause-tokens'
import { amountTokens, positiveAmounts, selectionTokens } from '../facts/message-facts'
import { isWholeNumberGroup } from '../facts/selection-rules'

/** 01.02.03各号10三中三: the play behind the price joins its clause. */
export const ownPostfixGroupGameplays: ModelPass = (message, model) => {
  const orders = tokenIndex(message.tokens)
    .ofKind('玩法')
    .flatMap((gameplay) => pricedGroupBefore(message, gameplay) ?? [])
  if (orders.length === 0) return model

  const selecting = clausesByToken(model.clauses, ({ selectionTokenIds }) => selectionTokenIds)
  // The keys are the clause objects themselves, so the lookup below works only while it runs over
  // the same model.clauses.
  const gained = new Map<SemanticClause, readonly string[]>()
  for (const order of orders) {
    const { gameplay } = order
    const owner = ownerOf(order, model, selecting)
    // A clause that already has the play does not get its id a second time.
    if (owner && !owner.gameplayTokenIds.includes(gameplay.id)) {
      gained.set(owner, [...(gained.get(owner) ?? []), gameplay.id])
    }
  }
  if (gained.size === 0) return model

  const clauses = model.clauses.map((clause) => {
    const ids = gained.get(clause) ?? []
    return createClause({
      ...clause,
      evidenceTokenIds: [...clause.evidenceTokenIds, ...ids],
      gameplayTokenIds: [...clause.gameplayTokenIds, ...ids],
    })
  })
  return { ...model, clauses }
}

interface PricedGroup {
  /** The play behind it. */
  readonly gameplay: SemanticEvidence
  readonly group: Tokens
  readonly amount: SemanticEvidence
}

/** One group of numbers and its price for each number, right before a play for such groups. */
function pricedGroupBefore(message: ClauseMessage, gameplay: SemanticEvidence): PricedGroup | undefined {
  const { sourceText, tokens } = message
  const amount = tokenIndex(positiveAmounts(message)).before(gameplay.start)
  if (!amount) return undefined

  // The unit counts as part of the price, so in 10元三中三 nothing is left between price and play.
  // White space and line breaks may stand there, but a word such as 吧 ends the search.
  const priceEnd = followingUnit(tokens, amount, sourceText.length)?.end ?? amount.end
  const marker = numberMarkerBefore(message, amount)
  if (!marker || sourceText.slice(priceEnd, gameplay.start).trim() !== '') return undefined

  // The group begins behind the previous amount: in 01.02各号5 03.04.05各号10三中三 it is 03, 04 and 05,
  // and the numbers priced at 5 stay out of it.
  const earlierPrice = tokenIndex(amountTokens(message)).before(marker.start)
  const group = lyingWithin(selectionTokens(message), earlierPrice?.end ?? 0, marker.start)
  return isWholeNumberGroup(executableCapability(gameplay.normalized), group) ? { gameplay, group, amount } : undefined
}

/** 各号, with nothing but white space between it and the amount. */
function numberMarkerBefore(
  { sourceText, tokens }: ClauseMessage,
  amount: SemanticEvidence,
): SemanticEvidence | undefined {
  // The marker has to end exactly where the text before the amount ends without its white space.
  // In 010203各号 10 the amount starts at 9 and the trimmed text is 8 long, which is where 各号 ends.
  const markerEnd = sourceText.slice(0, amount.start).trimEnd().length
  return tokenIndex(tokens)
    .endingAt(markerEnd)
    .findLast(({ kind, raw }) => kind === '介词' && isSemanticExplicitPerNumberPricingSurface(raw))
}

/**
 * The clause must select every number of the group and be priced by the same amount. Looking up
 * the first number narrows the candidates, and a clause that has only part of the group or another
 * price is passed over.
 */
function ownerOf(
  { group, amount }: PricedGroup,
  model: SemanticClauseScope,
  selecting: ReadonlyMap<string, readonly SemanticClause[]>,
): SemanticClause | undefined {
  const [first] = group
  return selecting
    .get(first?.id ?? '')
    ?.find(
      (clause) =>
        group.every(({ id }) => clause.selectionTokenIds.includes(id)) &&
        pricesOf(model, clause).some((price) => price.amountSourceTokenId === amount.id),
    )
}
