import { vi } from 'vitest'
import type { WorkspaceState } from '../../ledger/records/workspace-records'
import { createState } from '../../ledger/workspace/workspace-state'
import type { HostForTests } from '../../platform/bridge/host-for-tests'
import { openPage, type PortsForTests } from './open-page-for-tests'
import type { Page, ScreenPorts } from './page-state'

export interface PageForTests extends Page {
  readonly host: HostForTests
  /** What the screens were asked to do, the toasts and the failures, in order. */
  readonly told: string[]
}

/**
 * The same page without a browser. Its screens only note what they are asked to do, unless a test gives them an answer.
 * Afterwards the test takes the stand-in for the document away with `vi.unstubAllGlobals`.
 */
export async function pageForTests(
  workspace: WorkspaceState = createState(),
  answers: PortsForTests = {},
): Promise<PageForTests> {
  const elements = new Map<string, HTMLElement>()
  const getElementById = (id: string): HTMLElement => {
    const element = elements.get(id) ?? elementForTests()
    elements.set(id, element)
    return element
  }
  vi.stubGlobal('document', { getElementById })

  const told: string[] = []
  const { page, host } = await openPage(workspace, () => notingPorts(answers, told))
  return Object.assign(page, {
    ...{ host, told, section: getElementById },
    feedback: { ...page.feedback, failure: (link: string, code: string) => told.push(`failure ${link} ${code}`) },
    showToast: (message: unknown) => told.push(`toast ${message}`),
  })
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

const SILENT: PortsForTests = {
  orders: { search: () => ({ query: '', region: '', declarantId: '', gameplay: '' }) },
  detail: { openDetail: () => null },
  entry: { sourceText: () => '', sourceRevision: () => 0 },
}

function notingPorts(answers: PortsForTests, told: string[]): PortsForTests {
  const portOf = (screen: keyof ScreenPorts) =>
    new Proxy({ ...SILENT[screen], ...answers[screen] } as Record<string, unknown>, {
      get: (port, name: string) => port[name] ?? (() => told.push(`${screen}.${name}`)),
    })
  return new Proxy({}, { get: (_, screen: keyof ScreenPorts) => portOf(screen) })
}
