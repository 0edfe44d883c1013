/*
 * Opens the statistics in a browser page for tests, over a stubbed engine, books made from the
 * given orders and a worker that gets its messages late. openStatistics connects the engine, makes
 * the section active, opens the page and draws once before it returns the page with its statistics
 * port. Toasts, opened details and repeated recognitions share the list `told`, so a test can
 * check their order too.
 */
import { connectEngine } from '../../ledger/engine-access/engine'
import { engineForTests, orderForTests } from '../../ledger/engine-access/engine-for-tests'
import type { LedgerOrder } from '../../ledger/records/order-records'
import type { WorkspaceState } from '../../ledger/records/workspace-records'
import { chooseSpecialTier } from '../../ledger/settings/pricing-profiles'
import { booksForTests } from '../../ledger/workspace/books-for-tests'
import type { IntakeRequestPacket, IntakeWorker } from '../../platform/worker/intake-protocol'
import { workerForTests } from '../../platform/worker/worker-for-tests'
import { type OpenedPage, openPage } from '../shell/open-page-for-tests'
import type { StatisticsPort } from '../shell/page-state'
import { startStatistics } from './statistics-screen'

export { renderBarList } from './bar-list'

export interface StatisticsForTests extends OpenedPage {
  readonly port: StatisticsPort
}

/**
 * The statistics in a browser, over these orders of 甲, with 特码 at 47. An order with the text `refused` fails its audit,
 * and 07各5 can be read. Opened details are told like the toasts.
 */
export async function openStatistics(
  orders: readonly Partial<LedgerOrder>[],
  members: Partial<WorkspaceState> = {},
): Promise<StatisticsForTests> {
  connectEngine({
    ...engineForTests({ '07各5': { orders: [orderForTests({ selections: ['07'], amount: 5 })] } }),
    // Placed after the spread, so that it replaces the member of engineForTests. The answer is
    // JSON text, and `refused` anywhere in the order makes it fail.
    auditFormalOrder: (order) =>
      JSON.stringify(order.includes('refused') ? { ok: false, reason: '号码不合法' } : { ok: true }),
    // Only 平尾 gets a label that differs from its name.
    gameplayNameLabel: (play) => (play === '平尾' ? '平特尾' : play),
  })
  // A saved rounding is drawn only while the section `stats` is active.
  for (const screen of document.querySelectorAll('.screen')) screen.classList.toggle('active', screen.id === 'stats')
  const { pricingProfiles } = chooseSpecialTier(booksForTests(), 'default-pricing-profile', {
    ...{ odds: 47, waterPercent: 0 },
  }).state
  // `members` is spread last, so a test can replace even the pricing.
  const opened = await openPage(
    booksForTests(orders, { pricingProfiles, ...members }),
    (page, told) => ({
      statistics: startStatistics(page),
      detail: { openOrderDetailSelection: (...given) => told.push(JSON.stringify(given)) },
      entry: {
        sourceRevision: () => 0,
        // Only notes that it was asked; nothing is recognised.
        recognizeNow: () => {
          told.push('recognised again')
          return { mode: 'empty' }
        },
      },
    }),
    { shareImage: async () => false },
    slowWorker,
  )
  const port = opened.page.ports.statistics
  port.renderStats()
  return { ...opened, port }
}

/** As with a real one, the page goes on before the worker hears of anything. */
function slowWorker(): IntakeWorker {
  const worker = workerForTests()
  // Taken out before it is replaced: looked up later on the worker, it would be the delayed
  // version calling itself without end.
  const { postMessage } = worker
  return Object.assign(worker, {
    postMessage: (packet: IntakeRequestPacket) => void setTimeout(postMessage, 0, packet),
  })
}
