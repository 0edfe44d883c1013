import type { SemanticEvidence } from '../../evidence/evidence-token'
import { mapped } from '../../language/lists'

// Every clause takes these steps dozens of times, and the language's own words for them are slow.

/**
 * The record with other or further members. `{ ...record, further }` says the same, but gives each result a hidden
 * class of its own, which slows its making and everybody who reads it.
 */
export const revised = <Original extends object>(record: Original, changes: NoInfer<Partial<Original>>): Original =>
  Object.assign({}, record, changes)

/** The lists of the items, one after another: `flatMap` in a fraction of its time. */
export function joined<Item, Member>(
  items: readonly Item[],
  membersOf: (item: Item) => readonly Member[],
): readonly Member[] {
  const first = items[0]
  if (first !== undefined && items.length === 1) return membersOf(first)

  const members: Member[] = []
  for (const item of items) for (const member of membersOf(item)) members.push(member)
  return members
}

/** In the order in which they first occur. */
export const eachOnce = <Item>(items: readonly Item[]): readonly Item[] =>
  items.length < 2 ? items : [...new Set(items)]

/** The value that all of them have; none where they differ. */
export function onlyValue<Item, Value>(items: readonly Item[], valueIn: (item: Item) => Value): Value | undefined {
  const values = mapped(items, valueIn)
  return values.every((value) => value === values[0]) ? values[0] : undefined
}

/** Sorted by start, which most lists are already. */
export const inTextOrder = (tokens: readonly SemanticEvidence[]): readonly SemanticEvidence[] =>
  tokens.every(({ start }, place) => place === 0 || start >= (tokens[place - 1]?.start ?? 0))
    ? tokens
    : tokens.toSorted((left, right) => left.start - right.start)
