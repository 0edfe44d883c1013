import { connectEngine } from '../../ledger/engine-access/engine'
import { bookedOrderForTests, engineForTests } from '../../ledger/engine-access/engine-for-tests'
import type { LedgerOrder } from '../../ledger/records/order-records'
import type { WorkspaceState } from '../../ledger/records/workspace-records'
import { chooseSpecialTier } from '../../ledger/settings/pricing-profiles'
import { createState } from '../../ledger/workspace/workspace-state'
import { AndroidIntakeRecognitionController } from '../../platform/worker/recognition-controller'
import { emptyShellMemory, type Page, pageElement, type StatisticsPort } from '../shell/page-state'
import { startStatistics } from './statistics-screen'

export { renderBarList } from './bar-list'

export interface StatisticsForTests {
  readonly port: StatisticsPort
  /** The toasts, and the details that were opened. */
  readonly told: string[]
}

/** The statistics in a browser, over these orders of 甲, with 特码 at 47. An order with the text `refused` fails its audit. */
export function openStatistics(
  orders: readonly Partial<LedgerOrder>[],
  members: Partial<WorkspaceState> = {},
): StatisticsForTests {
  const auditFormalOrder = (order: string) =>
    JSON.stringify(order.includes('refused') ? { ok: false, reason: '号码不合法' } : { ok: true })
  connectEngine({
    ...engineForTests(),
    auditFormalOrder,
    gameplayNameLabel: (play) => (play === '平尾' ? '平特尾' : play),
  })

  const state = chooseSpecialTier(createState(), 'default-pricing-profile', { odds: 47, waterPercent: 0 }).state
  const person = {
    ...{ id: 'declarant-甲', name: '甲', nicknames: ['甲'], pricingProfileId: 'default-pricing-profile' },
    ...{ multiPricingEnabled: false, allowedPricingProfileIds: ['default-pricing-profile'] },
    bareZodiacOrderMode: 'expanded-numbers' as const,
  }
  const booked = orders.map((order, index) => bookedOrderForTests({ id: `${index}`, ...order }))
  const workspace = { ...state, declarants: [person], ledger: { ...state.ledger, orders: booked }, ...members }
  const intake = AndroidIntakeRecognitionController.createContext(workspace)
  const told: string[] = []
  const openOrderDetailSelection = (...given: unknown[]) => told.push(JSON.stringify(given))
  const page = {
    ...{ intake, memory: emptyShellMemory(), section: pageElement, primaryScreens: ['stats'] },
    ...{ adoptDomain: intake.adopt, adoptDraft: intake.patchDraft, declarants: [] },
    store: { busy: false, transact: (run: () => unknown) => run() },
    feedback: { metric: () => {}, failure: (link: string, code: string) => told.push(`${link} ${code}`) },
    showToast: (text: string) => told.push(text),
    ports: { detail: { openOrderDetailSelection } },
    get state() {
      return intake.state
    },
  } as unknown as Page
  for (const screen of document.querySelectorAll('.screen')) screen.classList.toggle('active', screen.id === 'stats')
  const port = startStatistics(page)
  port.renderStats()
  return { port, told }
}
