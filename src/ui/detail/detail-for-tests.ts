import { connectEngine } from '../../ledger/engine-access/engine'
import { bookedOrderForTests, engineForTests } from '../../ledger/engine-access/engine-for-tests'
import { createDefaultProfile } from '../../ledger/facts/pricing-rows'
import type { LedgerOrder } from '../../ledger/records/order-records'
import type { DrawRecord, WorkspaceState } from '../../ledger/records/workspace-records'
import { createState } from '../../ledger/workspace/workspace-state'
import { AndroidIntakeRecognitionController } from '../../platform/worker/recognition-controller'
import { currentWorkspaceView } from '../shell/current-view'
import { syncDomainDeclarants } from '../shell/listed-declarants'
import { type DetailPort, emptyShellMemory, type OrderSearch, type Page, pageElement } from '../shell/page-state'
import { startDetail } from './detail-screen'

export { currentWorkspaceView }

export interface DetailForTests {
  readonly page: Page
  readonly port: DetailPort
  /** What the orders screen searches for. */
  readonly search: { -readonly [Field in keyof OrderSearch]: OrderSearch[Field] }
  readonly toasts: string[]
  readonly copied: string[]
  /** Books these orders in place of the old ones, as if another screen had done it. */
  book(orders: readonly Partial<LedgerOrder>[]): void
}

/** The detail in a browser. 甲 and 乙 have these orders, and 新澳 has drawn 07 as its special number today. */
export function openDetailPage(orders: readonly Partial<LedgerOrder>[]): DetailForTests {
  connectEngine(engineForTests())
  const intake = AndroidIntakeRecognitionController.createContext(workspaceOf(orders))
  const search = { query: '', region: '', declarantId: '', gameplay: '' }
  const toasts: string[] = []
  const copied: string[] = []
  const page = {
    ...{ intake, section: pageElement, memory: emptyShellMemory(), declarants: [], selectedDeclarant: null },
    device: { clipboard: { writeText: async (text: string) => copied.push(text) } },
    feedback: { metric: () => {}, failure: () => {} },
    showToast: (text: string) => toasts.push(text),
    get state() {
      return intake.state
    },
  } as unknown as Page
  syncDomainDeclarants(page)
  const port = startDetail(page)
  Object.assign(page, { ports: { detail: port, orders: { search: () => search } } })
  const book = (next: readonly Partial<LedgerOrder>[]): void => {
    intake.adopt(workspaceOf(next))
  }
  return { page, port, search, toasts, copied, book }
}

function workspaceOf(orders: readonly Partial<LedgerOrder>[]): WorkspaceState {
  const state = createState()
  const today = new Date(Date.now() - 48_600_000).toISOString().slice(0, 10)
  const draw = { region: '新澳门六合彩', issue: '290', drawDate: today, numbers: [1, 2, 3, 4, 5, 6, 7] }
  const person = (name: string) => ({
    ...{ id: `declarant-${name}`, name, nicknames: [name, `小${name}`], pricingProfileId: 'default-pricing-profile' },
    ...{ multiPricingEnabled: false, allowedPricingProfileIds: ['default-pricing-profile'] },
    bareZodiacOrderMode: 'zodiac' as const,
  })
  const profile = createDefaultProfile()
  const special = { betType: '特码', status: 'configured', includesPrincipal: true, odds: 47, waterPercent: 4 } as const
  const config = { ...profile.config, rules: { ...profile.config.rules, 特码: special } }
  return {
    ...state,
    pricingProfiles: { ...state.pricingProfiles, profiles: [{ ...profile, config }] },
    declarants: ['甲', '乙'].map(person),
    draws: [draw as unknown as DrawRecord],
    ledger: {
      ...state.ledger,
      orders: orders.map((order, index) => bookedOrderForTests({ id: `${index}`, groupId: `m${index}`, ...order })),
    },
  }
}
