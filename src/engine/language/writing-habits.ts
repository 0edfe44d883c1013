import { ASIDES } from './writing-habits/asides'
import { COUNTERS } from './writing-habits/counters'
import { DRAWS_NAMED } from './writing-habits/draws-named'
import { HEADINGS } from './writing-habits/headings'
import { LISTS } from './writing-habits/lists'
import { LOOKALIKES } from './writing-habits/lookalikes'
import { NAMES } from './writing-habits/names'
import { NUMBERS_AND_SIGNS } from './writing-habits/numbers-and-signs'
import { NUMBERS_OF_THINGS } from './writing-habits/numbers-of-things'
import { PLAYS } from './writing-habits/plays'
import { PRICES } from './writing-habits/prices'
import { SAID_AGAIN } from './writing-habits/said-again'
import { SUMS } from './writing-habits/sums'
import { TICKETS } from './writing-habits/tickets'
import type { WritingHabit } from './writing-habits/writing-habit'

/**
 * Ways of writing that become one, by what is written. The order counts: whatever is said aside is gone before the numbers
 * are read, and a price is known by the number or the play in front of it.
 */
export const WRITING_HABITS: readonly WritingHabit[] = [
  ...NUMBERS_OF_THINGS,
  ...NAMES,
  ...TICKETS,
  ...ASIDES,
  ...SAID_AGAIN,
  ...HEADINGS,
  ...NUMBERS_AND_SIGNS,
  ...SUMS,
  ...PLAYS,
  ...DRAWS_NAMED,
  ...PRICES,
  ...LISTS,
  ...LOOKALIKES,
  ...COUNTERS,
]
