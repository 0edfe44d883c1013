import { AndroidDomainRuntime as runtime } from '../../ledger/domain-runtime'
import { connectEngine } from '../../ledger/engine-access/engine'
import { engineForTests } from '../../ledger/engine-access/engine-for-tests'
import { createState } from '../../ledger/workspace/workspace-state'
import { hostForTests } from '../../platform/bridge/host-for-tests'
import { HostRefusal } from '../../platform/bridge/host-protocol'
import { storeForTests } from '../../platform/store/store-for-tests'
import { AndroidIntakeRecognitionController } from '../../platform/worker/recognition-controller'
import { showScreen, startNavigation } from '../shell/navigation'
import { emptyShellMemory, type Page, pageElement, type ScreenPorts } from '../shell/page-state'
import { startPresets } from './preset-screen'

export interface PresetsForTests {
  /** Toasts, and each time that the entry text was recognised again. */
  readonly told: string[]
  /** What the host holds, each preset as source and target. */
  stored(): string[]
  /** From now on nothing can be saved. */
  fillDisk(): void
}

/** The screen in a browser, on a real store over a host in memory. The id of a preset is its source. */
export async function openPresets(presets: readonly (readonly [source: string, target: string])[]) {
  connectEngine(engineForTests())
  const { storageKey } = runtime.authority.persistence
  const replacements = presets.map(([source, target]) => ({ id: source, source, target, enabled: true }))
  const host = hostForTests()
  host.stored.set(storageKey, runtime.serializeState({ ...createState(), replacements }))
  const { store } = await storeForTests(host)

  const told: string[] = []
  const intake = AndroidIntakeRecognitionController.createContext(store.state)
  const page = {
    ...{ store, intake, declarants: [], memory: emptyShellMemory(), section: pageElement },
    ...{ primaryScreens: ['entry', 'orders', 'stats', 'settings'], replacementReturnScreen: 'settings' },
    showToast: (text: string) => told.push(text),
    feedback: { metric: () => {}, failure: () => {} },
    adoptDomain: intake.adopt,
    adoptDraft: intake.patchDraft,
    get state() {
      return intake.state
    },
  } as unknown as Page
  const silent = new Proxy({}, { get: () => () => null })
  const ports = {
    presets: startPresets(page),
    entry: { recognizeNow: () => told.push('recognised'), renderBatchPricing: () => {} },
    orders: { renderDeclarants: () => {}, search: () => ({ query: '', region: '', declarantId: '', gameplay: '' }) },
  } as unknown as ScreenPorts
  Object.assign(page, {
    ports: new Proxy(ports, { get: (known, name: keyof ScreenPorts) => known[name] ?? silent }),
  })
  startNavigation(page)
  showScreen(page, 'replacement')
  pageElement('app').parentElement?.removeAttribute('hidden')

  const opened: PresetsForTests = {
    told,
    stored: () =>
      runtime
        .restoreState(host.stored.get(storageKey) ?? '')
        .replacements.map(({ source, target }) => `${source}→${target}`),
    fillDisk: () => {
      host.writeRefusal = new HostRefusal('storage-full', '存储空间不足')
    },
  }
  return opened
}
