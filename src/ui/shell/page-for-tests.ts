import { vi } from 'vitest'
import { AndroidDomainRuntime as runtime } from '../../ledger/domain-runtime'
import type { WorkspaceState } from '../../ledger/records/workspace-records'
import { createState } from '../../ledger/workspace/workspace-state'
import { type HostForTests, hostForTests } from '../../platform/bridge/host-for-tests'
import { storeForTests } from '../../platform/store/store-for-tests'
import { AndroidIntakeRecognitionController } from '../../platform/worker/recognition-controller'
import { emptyShellMemory, type Page, type ScreenPorts } from './page-state'
import { storedSwitches } from './user-switches'

type PortsForTests = { readonly [Screen in keyof ScreenPorts]?: Partial<ScreenPorts[Screen]> }

export interface PageForTests extends Page {
  readonly host: HostForTests
  /** What the screens were asked to do, the toasts and the failures, in order. */
  readonly told: string[]
}

/**
 * A page without a document, on a real store over a host in memory that holds this workspace. Its screens only note what
 * they are asked to do, unless a test gives them an answer. The engine must be connected, and afterwards the test takes
 * the stand-in for the document away with `vi.unstubAllGlobals`.
 */
export async function pageForTests(
  workspace: WorkspaceState = createState(),
  answers: PortsForTests = {},
): Promise<PageForTests> {
  const host = hostForTests()
  host.stored.set(runtime.authority.persistence.storageKey, runtime.serializeState(workspace))
  const { storage, store } = await storeForTests(host)

  const told: string[] = []
  const intake = AndroidIntakeRecognitionController.createContext(store.state)
  const elements = new Map<string, HTMLElement>()
  const element = (id: string): HTMLElement => {
    const known = elements.get(id) ?? elementForTests()
    elements.set(id, known)
    return known
  }
  vi.stubGlobal('document', { getElementById: element })
  return {
    host,
    told,
    device: { isNative: true, visible: true, storage } as Page['device'],
    feedback: {
      metric: () => {},
      failure: (link, code) => told.push(`failure ${link} ${code}`),
      snapshot: () => ({}),
      copyText: () => '',
      close: () => {},
    },
    store,
    intake,
    recognition: AndroidIntakeRecognitionController.create({}),
    get state() {
      return intake.state
    },
    adoptDomain: intake.adopt,
    adoptDraft: intake.patchDraft,
    switches: storedSwitches(storage),
    primaryScreens: ['entry', 'orders', 'stats', 'settings'],
    replacementReturnScreen: 'entry',
    declarants: [],
    selectedDeclarant: null,
    memory: emptyShellMemory(),
    section: element,
    showToast: (message) => told.push(`toast ${message}`),
    ports: portsForTests(answers, told),
  }
}

/** As much of an element as is written without drawing. */
function elementForTests(): HTMLElement {
  const classes = new Set<string>()
  const classList = {
    add: (name: string) => classes.add(name),
    remove: (name: string) => classes.delete(name),
    contains: (name: string) => classes.has(name),
  }
  return { hidden: true, textContent: '', classList } as unknown as HTMLElement
}

function portsForTests(answers: PortsForTests, told: string[]): ScreenPorts {
  const defaults: PortsForTests = {
    orders: { search: () => ({ query: '', region: '', declarantId: '', gameplay: '' }) },
    detail: { openDetail: () => null },
  }
  const portOf = (screen: keyof ScreenPorts) =>
    new Proxy({ ...defaults[screen], ...answers[screen] } as Record<string, unknown>, {
      get: (port, name: string) => port[name] ?? (() => told.push(`${screen}.${name}`)),
    })
  return new Proxy({}, { get: (_, screen: keyof ScreenPorts) => portOf(screen) }) as ScreenPorts
}
