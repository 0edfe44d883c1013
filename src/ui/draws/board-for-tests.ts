import { AndroidDomainRuntime as runtime } from '../../ledger/domain-runtime'
import type { ProviderDraw } from '../../ledger/draws/draw-refresh'
import { connectEngine } from '../../ledger/engine-access/engine'
import { engineForTests } from '../../ledger/engine-access/engine-for-tests'
import type { Region } from '../../ledger/records/draw-regions'
import type { DrawRecord, WorkspaceState } from '../../ledger/records/workspace-records'
import { createState } from '../../ledger/workspace/workspace-state'
import { type HostForTests, hostForTests } from '../../platform/bridge/host-for-tests'
import { storeForTests } from '../../platform/store/store-for-tests'
import { AndroidIntakeRecognitionController } from '../../platform/worker/recognition-controller'
import { type DrawsPort, emptyShellMemory, type Page, pageElement, type ScreenPorts } from '../shell/page-state'
import { storedSwitches } from '../shell/user-switches'
import { startDraws } from './draws-screen'

export interface BoardForTests {
  readonly page: Page
  readonly port: DrawsPort
  readonly host: HostForTests
  readonly device: { visible: boolean }
  /** What the services know; a text is a failure with that code. */
  readonly services: Partial<Record<Region, readonly number[] | string>>
  /** Regions that were asked for. While `waits` is set, the answers do not come. */
  readonly requests: { readonly asked: Region[]; waits: boolean; answer(): void }
  readonly toasts: string[]
  stored(): readonly DrawRecord[]
}

/** The board in a browser, on a real store over a host in memory that holds these draws. */
export async function openBoard(draws: readonly DrawRecord[] = []): Promise<BoardForTests> {
  connectEngine(engineForTests())
  const key = runtime.authority.persistence.storageKey
  const host = hostForTests()
  host.stored.set(key, runtime.serializeState({ ...createState(), draws }))
  const { storage, store } = await storeForTests(host)

  const services: BoardForTests['services'] = {}
  let answers: (() => void)[] = []
  const requests = {
    asked: [] as Region[],
    waits: false,
    answer: () => {
      for (const answer of answers.splice(0)) answer()
    },
  }
  async function fetch(region: Region, { signal }: { signal?: AbortSignal | undefined }): Promise<ProviderDraw | null> {
    requests.asked.push(region)
    if (requests.waits) {
      await new Promise<void>((resolve) => {
        answers = [...answers, resolve]
        signal?.addEventListener('abort', () => resolve())
      })
    }
    const told = services[region]
    if (typeof told === 'string') throw Object.assign(new Error('没有网络'), { code: told })
    return told ? { region, issue: '2026290', numbers: told } : null
  }

  const intake = AndroidIntakeRecognitionController.createContext(store.state)
  const toasts: string[] = []
  const device = { visible: true, storage, drawProvider: { fetch } }
  const page = {
    ...{ device, store, intake, section: pageElement, showToast: (text: string) => toasts.push(text) },
    feedback: { metric: () => {}, failure: () => {} },
    get state() {
      return intake.state
    },
    ...{ adoptDomain: intake.adopt, adoptDraft: intake.patchDraft },
    ...{ switches: storedSwitches(storage), memory: emptyShellMemory(), declarants: [] },
  } as unknown as Page
  pageElement('entry').classList.remove('active')
  const orders = pageElement('orders')
  orders.classList.add('active')
  orders.append(Object.assign(document.createElement('div'), { id: 'drawBoard' }))
  const port = startDraws(page)
  Object.assign(page, { ports: otherScreens(port) })
  port.renderDrawsFromDomain()
  const stored = () => (JSON.parse(host.stored.get(key) ?? '') as WorkspaceState).draws
  return { page, port, host, device, services, requests, toasts, stored }
}

/** They do nothing. */
function otherScreens(draws: DrawsPort): ScreenPorts {
  const screen = new Proxy({}, { get: () => () => null })
  return new Proxy({} as ScreenPorts, { get: (_, name: string) => (name === 'draws' ? draws : screen) })
}

/** The draw of a region on the evening of the tests, which is 2026-10-17. */
export const drawForTests = (region: Region, members: Partial<DrawRecord> = {}): DrawRecord => ({
  ...{ id: `${region}-2026289`, region, issue: '2026289', drawDate: '2026-10-17', numbers: [5, 35, 18, 41, 9, 27, 22] },
  ...{ source: 'for-tests', refreshOrigin: 'manual', updatedAt: '2026-10-17T13:35:00.000Z' },
  ...members,
})
