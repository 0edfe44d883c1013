import { AndroidDomainRuntime as runtime } from '../../ledger/domain-runtime'
import { connectEngine } from '../../ledger/engine-access/engine'
import { bookedOrderForTests, engineForTests, orderForTests } from '../../ledger/engine-access/engine-for-tests'
import type { LedgerOrder } from '../../ledger/records/order-records'
import type { WorkspaceState } from '../../ledger/records/workspace-records'
import { chooseSpecialTier } from '../../ledger/settings/pricing-profiles'
import { createState } from '../../ledger/workspace/workspace-state'
import { type HostForTests, hostForTests } from '../../platform/bridge/host-for-tests'
import { storeForTests } from '../../platform/store/store-for-tests'
import type { IntakeRequestPacket, IntakeWorker } from '../../platform/worker/intake-protocol'
import { AndroidIntakeRecognitionController } from '../../platform/worker/recognition-controller'
import { workerForTests } from '../../platform/worker/worker-for-tests'
import { emptyShellMemory, type Page, pageElement } from '../shell/page-state'
import { startStatistics } from './statistics-screen'

export interface HedgingForTests {
  readonly page: Page
  readonly host: HostForTests
  /** Toasts, failures and copied texts. */
  readonly told: string[]
}

/** The statistics on a real store and a real controller, over these orders of 甲, with 特码 at 47. It reads 07各5. */
export async function openHedging(
  orders: readonly Partial<LedgerOrder>[],
  members: Partial<WorkspaceState> = {},
): Promise<HedgingForTests> {
  connectEngine(engineForTests({ '07各5': { orders: [orderForTests({ selections: ['07'], amount: 5 })] } }))
  const state = chooseSpecialTier(createState(), 'default-pricing-profile', { odds: 47, waterPercent: 0 }).state
  const person = {
    ...{ id: 'declarant-甲', name: '甲', nicknames: ['甲'], pricingProfileId: 'default-pricing-profile' },
    ...{ multiPricingEnabled: false, allowedPricingProfileIds: ['default-pricing-profile'] },
    bareZodiacOrderMode: 'expanded-numbers' as const,
  }
  const booked = orders.map((order, index) => bookedOrderForTests({ id: `${index}`, ...order }))
  const workspace = { ...state, declarants: [person], ledger: { ...state.ledger, orders: booked }, ...members }

  const host = hostForTests()
  host.stored.set(runtime.authority.persistence.storageKey, runtime.serializeState(workspace))
  const { store } = await storeForTests(host)

  const told: string[] = []
  const intake = AndroidIntakeRecognitionController.createContext(store.state)
  const silentPort = new Proxy({}, { get: () => () => 0 })
  const entry = { sourceRevision: () => 0, recognizeNow: () => told.push('recognised again') }
  const page = {
    ...{ store, intake, memory: emptyShellMemory(), section: pageElement, primaryScreens: ['stats'], declarants: [] },
    ...{ adoptDomain: intake.adopt, adoptDraft: intake.patchDraft },
    recognition: AndroidIntakeRecognitionController.create({ createWorker: slowWorker }),
    device: { clipboard: { writeText: async (text: string) => told.push(text) }, shareImage: async () => false },
    feedback: { metric: () => {}, failure: (link: string, code: string) => told.push(`${link} ${code}`) },
    showToast: (text: string) => told.push(text),
    ports: new Proxy({}, { get: (_, screen) => (screen === 'entry' ? entry : silentPort) }),
    get state() {
      return intake.state
    },
  } as unknown as Page
  for (const screen of document.querySelectorAll('.screen')) screen.classList.toggle('active', screen.id === 'stats')
  startStatistics(page).renderStats()
  return { page, host, told }
}

/** As with a real one, the page goes on before the worker hears of anything. */
function slowWorker(): IntakeWorker {
  const worker = workerForTests()
  const { postMessage } = worker
  return Object.assign(worker, {
    postMessage: (packet: IntakeRequestPacket) => void setTimeout(postMessage, 0, packet),
  })
}
