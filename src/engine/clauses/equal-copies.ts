import type { SemanticEvidence } from '../evidence/evidence-token'
import { mapped } from '../language/lists'
import type { CanonicalEvidenceTerm } from '../terms/canonical-term'

// Builders remember their answers by the very tokens and terms that they were given. So whoever moves, lends or
// re-reads a token takes the copy from here: the same token with the same outcome is the same object, by whichever
// road it was reached, and equal stretches of a message are built once.

/** The token with changes. */
export const changedToken = equalCopies<SemanticEvidence>()

/** The term with changes. */
export const changedTerm = equalCopies<CanonicalEvidenceTerm>()

/** Copies that know nothing of one another: what is kept of them goes when they go. */
export const freshCopies = <Item extends object>(items: readonly Item[]): readonly Item[] =>
  mapped(items, (item) => ({ ...item }))

interface Origin<Item> {
  readonly original: Item
  readonly changes: Partial<Item>
}

function equalCopies<Item extends object>(): (item: Item, changes: Partial<Item>) => Item {
  const origins = new WeakMap<Item, Origin<Item>>()
  const copiesOf = new WeakMap<Item, Map<string, Item>>()

  return (item, changes) => {
    const origin = origins.get(item)
    const original = origin?.original ?? item
    const allChanges = origin ? { ...origin.changes, ...changes } : changes
    const outcome = describeOutcome(original, allChanges)
    if (outcome === '') return original

    const copies = copiesOf.get(original)
    const known = copies?.get(outcome)
    if (known) return known

    const copy = { ...original, ...allChanges }
    if (copies) copies.set(outcome, copy)
    else copiesOf.set(original, new Map([[outcome, copy]]))
    origins.set(copy, { original, changes: allChanges })
    return copy
  }
}

/** What differs from the original, in one order; empty when nothing does. */
function describeOutcome<Item extends object>(original: Item, changes: Partial<Item>): string {
  const differences: string[] = []
  for (const member in changes) {
    const before = original[member]
    const after = changes[member]
    if (after === before) continue
    // Most changes move an offset, and equal lists and records are no change.
    const value = typeof after === 'number' ? `${after}` : JSON.stringify(after)
    if (typeof before !== 'object' || value !== JSON.stringify(before)) differences.push(`${member}:${value}`)
  }
  return differences.sort().join()
}
