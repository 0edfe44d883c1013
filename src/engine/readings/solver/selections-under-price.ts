/*
 * Gathers the selections that one price covers across clauses, so that a caller holding a single
 * clause and binding sees them all. The first lookup for a message builds a map over every clause
 * and price in its scope; later lookups read the same shared entries, which must not be changed.
 */
import { type PublishedClause, pricesOf, type ScopePricingBinding } from '../../clauses/clause-scope'
import { extentOf } from '../../clauses/passes/residual-cores'
import type { SemanticEvidence } from '../../evidence/evidence-token'
import { oncePer } from '../../language/once-per'
import { BEFORE_ALL_TEXT } from '../../language/source-text'
import { type MessageContext, orderedTokens } from './message-context'

/** The selections of all clauses that stand under one parent and share a price. */
interface SelectionsUnderPrice {
  readonly ids: readonly string[]
  readonly tokens: readonly SemanticEvidence[]
  readonly end: number
}

interface PricedClause {
  readonly clause: PublishedClause
  readonly binding: ScopePricingBinding | undefined
}

/**
 * A missing binding and a price not found in the scope both give the empty result.
 */
export const selectionsUnderPrice = (
  { clause, binding }: PricedClause,
  message: MessageContext,
): SelectionsUnderPrice => (binding && selectionsByPrice(message).get(priceKey(clause, binding))) ?? NO_SELECTIONS

/** Hundreds of clauses may stand under one price, so its selections are looked up once. */
const selectionsByPrice = oncePer((message: MessageContext): ReadonlyMap<string, SelectionsUnderPrice> => {
  const idsByPrice = new Map<string, string[]>()
  for (const clause of message.scope.clauses) {
    for (const binding of pricesOf(message.scope, clause)) {
      const price = priceKey(clause, binding)
      const ids = idsByPrice.get(price) ?? []
      // With 01 in one clause and 02 in another under the same parent and price, either clause
      // gets both. Ids are not deduplicated here.
      for (const id of clause.selectionTokenIds) ids.push(id)
      idsByPrice.set(price, ids)
    }
  }
  const selections = new Map<string, SelectionsUnderPrice>()
  idsByPrice.forEach((ids, price) => {
    const tokens = orderedTokens(message, ids)
    selections.set(price, { ids, tokens, end: extentOf(tokens).end })
  })
  return selections
})

const NO_SELECTIONS: SelectionsUnderPrice = { ids: [], tokens: [], end: BEFORE_ALL_TEXT }

/**
 * Building and reading the map must use this same key. Equal amounts under different parents stay
 * apart, as do different terms on one amount token.
 */
const priceKey = (
  { parentScopeId }: PublishedClause,
  { amountSourceTokenId, canonicalTermId = '' }: ScopePricingBinding,
): string => `${parentScopeId} ${amountSourceTokenId} ${canonicalTermId}`
