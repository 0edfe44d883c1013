import { mapped } from './lists'
import { beginMessage } from './once-per'

// Messages go through the engine in groups. A stage treats the whole group before the next begins, so its code is still
// at hand for all but the first: messages that walk through all stages one by one take twice the time. What a stage
// returns stands in the order of the messages.

/** Larger groups are no faster, and all that is known of their messages is kept for as long. */
const GROUP_SIZE = 64

/** Treats the items group by group. What was answered about a group is let go of when the next begins. */
export function inGroups<Item, Result>(
  items: readonly Item[],
  treat: (group: readonly Item[]) => readonly Result[],
): readonly Result[] {
  const results: Result[] = []
  for (let start = 0; start < items.length; start += GROUP_SIZE) {
    beginMessage()
    results.push(...treat(items.slice(start, start + GROUP_SIZE)))
  }
  return results
}

/** Where a stage fails on a group, each item is treated alone, and the one that it fails on is given up. */
export const failingAlone =
  <Item, Result>(treat: (group: readonly Item[]) => readonly Result[], giveUp: (item: Item) => Result) =>
  (group: readonly Item[]): readonly Result[] => {
    try {
      return treat(group)
    } catch {
      return group.length > 1 ? group.flatMap((item) => failingAlone(treat, giveUp)([item])) : group.map(giveUp)
    }
  }

/** Brings together what two stages made of each message. */
export const combined = <Item, Other, Result>(
  items: readonly Item[],
  others: readonly Other[],
  combine: (item: Item, other: Other) => Result,
): readonly Result[] => mapped(items, (item, place) => combine(item, others[place] ?? leftOut()))

/** What a stage made of one message, which is a group of one. */
export const only = <Result>([result]: readonly Result[]): Result => result ?? leftOut()

/** For a result that must be there. */
export function leftOut(): never {
  throw new Error('A stage has left out a message')
}
