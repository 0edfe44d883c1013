// Not built yet.
import type { IntegrityReport, OrderScope } from '../../ledger/records/integrity-records'
import type { Page } from './page-state'

/** Tells of orders that need a look; the dialog opens by itself only for issues that it did not show yet. */
export function refreshOrderIntegrity(page: Page, report?: IntegrityReport): void {}

export function showOrderIntegrity(page: Page, scope?: OrderScope): void {}
