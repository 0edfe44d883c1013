import { bookedOrderForTests } from '../engine-access/engine-for-tests'
import type { Declarant, LedgerOrder } from '../records/order-records'
import {
  type Books,
  DEFAULT_PRICING_PROFILE_ID,
  type DrawRecord,
  type WorkspaceState,
} from '../records/workspace-records'
import { createState } from './workspace-state'

/** Somebody as the books begin him, under his own name and at the default odds. */
export const declarantForTests = (name: string, members: Partial<Declarant> = {}): Declarant => ({
  id: `declarant-${name}`,
  name,
  nicknames: [name],
  pricingProfileId: DEFAULT_PRICING_PROFILE_ID,
  multiPricingEnabled: false,
  allowedPricingProfileIds: [DEFAULT_PRICING_PROFILE_ID],
  bareZodiacOrderMode: 'expanded-numbers',
  ...members,
})

/** 新澳 on the evening of 2026-10-17: 马 to 牛 are drawn first, and 07 鼠 is the special number. */
export const DRAW_FOR_TESTS: DrawRecord = {
  ...{
    id: '新澳门六合彩-290',
    region: '新澳门六合彩',
    issue: '290',
    drawDate: '2026-10-17',
    numbers: [1, 2, 3, 4, 5, 6, 7],
  },
  ...{ source: 'for-tests', refreshOrigin: 'manual', updatedAt: '2026-10-17T13:35:00.000Z' },
}

/** The books of 甲, in which these orders stand, each a message of its own. */
export function booksForTests(
  orders: readonly Partial<LedgerOrder>[] = [],
  members: Partial<WorkspaceState> = {},
): Books {
  const state = createState()
  const booked = orders.map((order, index) => bookedOrderForTests({ id: `${index}`, groupId: `m${index}`, ...order }))
  return {
    ...state,
    declarants: [declarantForTests('甲')],
    ledger: { ...state.ledger, orders: booked },
    ...members,
  }
}
