import { connectEngine } from '../../ledger/engine-access/engine'
import { type AnswersForTests, engineForTests } from '../../ledger/engine-access/engine-for-tests'
import { createState } from '../../ledger/workspace/workspace-state'
import { AndroidIntakeRecognitionController } from '../../platform/worker/recognition-controller'
import { workerForTests } from '../../platform/worker/worker-for-tests'
import { type EntryPort, type Page, pageElement } from '../shell/page-state'
import { startEntry } from './entry-screen'

export interface EntryForTests {
  readonly page: Page
  readonly port: EntryPort
  /** To be changed by the test, like the phone by its user. */
  readonly device: { isNative: boolean; visible: boolean }
  /** Without a text it can't be read. */
  readonly clipboard: { text?: string; reads: number }
  readonly toasts: string[]
  /** The texts that the worker was asked to recognise. */
  sent(): readonly string[]
}

/** The entry screen in a browser, over a workspace without orders. Its engine reads what the test tells it. */
export function openEntry(answers: AnswersForTests = {}): EntryForTests {
  connectEngine(engineForTests(answers))
  let batches = 0
  crypto.randomUUID ??= () => `0-0-0-0-${++batches}` // browsers have it only on safe addresses
  const { createContext, create } = AndroidIntakeRecognitionController
  const intake = createContext(createState())
  const worker = workerForTests()
  const clipboard: EntryForTests['clipboard'] = { reads: 0 }
  const toasts: string[] = []
  const device = {
    ...{ isNative: true, visible: true, hasCopied: () => false },
    clipboard: {
      async readText() {
        clipboard.reads += 1
        if (clipboard.text === undefined) throw new Error('clipboard-unavailable')
        return clipboard.text
      },
    },
  }
  const page = {
    ...{ device, intake, section: pageElement, showToast: (text: string) => toasts.push(text) },
    feedback: { metric: () => {}, failure: () => {} },
    get state() {
      return intake.state
    },
    ...{ adoptDomain: intake.adopt, adoptDraft: intake.patchDraft },
    switches: { autoPasteEnabled: true },
  } as unknown as Page
  pageElement('entry').classList.add('active')
  const port = startEntry(page)
  const recognition = create({ ...port.recognition, createWorker: () => worker })
  Object.assign(page, { recognition, ports: { entry: port } })
  return { page, port, device, clipboard, toasts, sent: () => worker.posted.map(({ text }) => text) }
}
