import { AndroidDomainRuntime as runtime } from '../../ledger/domain-runtime'
import { connectEngine } from '../../ledger/engine-access/engine'
import { engineForTests } from '../../ledger/engine-access/engine-for-tests'
import { createState } from '../../ledger/workspace/workspace-state'
import { type HostForTests, hostForTests } from '../../platform/bridge/host-for-tests'
import { HostRefusal } from '../../platform/bridge/host-protocol'
import { storeForTests } from '../../platform/store/store-for-tests'
import { AndroidIntakeRecognitionController } from '../../platform/worker/recognition-controller'
import { showScreen, startNavigation } from '../shell/navigation'
import { emptyShellMemory, type Page, pageElement, type ScreenPorts } from '../shell/page-state'
import { storedSwitches } from '../shell/user-switches'
import { openDrawImpactEditor } from './draw-impact-editor'
import { startSettingsHome } from './settings-home'

export interface SettingsForTests {
  readonly page: Page
  readonly host: HostForTests
  /** Toasts, and what other screens were asked for. */
  readonly told: string[]
  /** From now on nothing can be saved, or everything again. */
  fillDisk(isFull: boolean): void
}

/** The settings in a browser, on a real store over a host in memory that holds these texts. */
export async function openSettings(stored: Readonly<Record<string, string>> = {}): Promise<SettingsForTests> {
  connectEngine(engineForTests())
  const host = hostForTests()
  host.stored.set(runtime.authority.persistence.storageKey, runtime.serializeState(createState()))
  for (const [key, text] of Object.entries(stored)) host.stored.set(key, text)
  const { storage, store } = await storeForTests(host)

  const told: string[] = []
  const intake = AndroidIntakeRecognitionController.createContext(store.state)
  const page = {
    ...{ store, intake, device: { storage }, declarants: [], memory: emptyShellMemory(), section: pageElement },
    ...{ switches: storedSwitches(storage), primaryScreens: ['entry', 'orders', 'stats', 'settings'] },
    showToast: (text: string) => told.push(text),
    feedback: { metric: () => {}, failure: () => {} },
    adoptDomain: intake.adopt,
    adoptDraft: intake.patchDraft,
    get state() {
      return intake.state
    },
  } as unknown as Page
  startSettingsHome(page)
  Object.assign(page, { ports: portsWith({ openDrawImpactEditor: () => openDrawImpactEditor(page) }, told) })
  startNavigation(page)
  showScreen(page, 'settings')
  return {
    ...{ page, host, told },
    fillDisk: (isFull) => {
      host.writeRefusal = isFull ? new HostRefusal('storage-full', '存储空间不足') : undefined
    },
  }
}

/** Only what the switches ask for is noted. */
function portsWith(settings: Partial<ScreenPorts['settings']>, told: string[]): ScreenPorts {
  const known: Readonly<Record<string, Readonly<Record<string, unknown>>>> = {
    settings,
    entry: { pasteFromClipboard: async () => told.push('paste') },
    draws: {
      setAutoRefresh: (on: boolean) => told.push(`refresh ${on}`),
      scheduleDrawBoardAutoCollapse: () => told.push('collapse'),
    },
    orders: { search: () => ({ query: '', region: '', declarantId: '', gameplay: '' }) },
  }
  const portOf = (screen: string) => new Proxy({}, { get: (_, name: string) => known[screen]?.[name] ?? (() => null) })
  return new Proxy({}, { get: (_, screen: string) => portOf(screen) }) as ScreenPorts
}
