import type { LedgerOrder } from '../records/order-records'
import type { WorkspaceState } from '../records/workspace-records'
import { chooseSpecialTier } from '../settings/pricing-profiles'
import { booksForTests } from '../workspace/books-for-tests'

/** 特码 at 47 without water. */
export const workspaceOf = (...orders: Partial<LedgerOrder>[]): WorkspaceState =>
  chooseSpecialTier(booksForTests(orders), 'default-pricing-profile', { odds: 47, waterPercent: 0 }).state
