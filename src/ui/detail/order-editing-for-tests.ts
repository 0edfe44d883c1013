import { AndroidDomainRuntime as runtime } from '../../ledger/domain-runtime'
import { connectEngine } from '../../ledger/engine-access/engine'
import type { WorkspaceState } from '../../ledger/records/workspace-records'
import { booksInWords, lineReaderForTests, stateOf } from '../../ledger/submission/leftovers-for-tests'
import { submitSource } from '../../ledger/submission/submit-source'
import { createState } from '../../ledger/workspace/workspace-state'
import { hostForTests } from '../../platform/bridge/host-for-tests'
import { storeForTests } from '../../platform/store/store-for-tests'
import { AndroidIntakeRecognitionController } from '../../platform/worker/recognition-controller'
import { type WorkerForTests, workerForTests } from '../../platform/worker/worker-for-tests'
import { syncDomainDeclarants } from '../shell/listed-declarants'
import type { ScreenPorts } from '../shell/page-state'
import { type DetailForTests, openDetailPage } from './detail-for-tests'

export interface EditingForTests extends DetailForTests {
  readonly worker: WorkerForTests
  /** What is stored, in words. */
  stored(): string
  /** Someone else books this text behind the page's back. */
  submitElsewhere(text: string): void
  /** What the entry screen holds, and how often it was asked to read it. */
  readonly entry: { text: string; revision: number; readings: number }
}

/** The detail of all senders of a chat, on a real store and a worker that reads line by line. */
export async function openEditing(chat: string): Promise<EditingForTests> {
  const detail = openDetailPage([])
  const engine = lineReaderForTests()
  const { recognize } = engine
  connectEngine({ ...engine, createRecognitionSession: () => ({ recognize, clear: () => {} }) })
  const key = runtime.authority.persistence.storageKey
  const host = hostForTests()
  host.stored.set(key, runtime.serializeState(stateOf(submitSource(createState(), chat))))
  const { store } = await storeForTests(host)

  const { page, port } = detail
  const worker = workerForTests()
  const entry = { text: '', revision: 1, readings: 0 }
  Object.assign(page, {
    store,
    recognition: AndroidIntakeRecognitionController.create({ createWorker: () => worker }),
    ...{ adoptDomain: page.intake.adopt, adoptDraft: page.intake.patchDraft },
    ports: otherScreens({
      detail: port,
      entry: {
        sourceText: () => entry.text,
        sourceRevision: () => entry.revision,
        recognizeNow: () => {
          entry.readings += 1
        },
      },
      orders: { search: () => detail.search },
    }),
  })
  page.adoptDomain(store.state)
  syncDomainDeclarants(page)
  const workspace = (): WorkspaceState => JSON.parse(host.stored.get(key) ?? '')
  const submitElsewhere = (text: string): void => {
    host.stored.set(key, runtime.serializeState(stateOf(submitSource(workspace(), text))))
  }
  const ids = page.declarants.map(({ id }) => id)
  port.openOrderDetailSelection(ids, 'orders')
  return { ...detail, worker, entry, stored: () => booksInWords(workspace()), submitElsewhere }
}

/** Screens that a test does not name do nothing. */
function otherScreens(ports: object): ScreenPorts {
  const silent = (port: object = {}): object =>
    new Proxy(port, { get: (members, name) => Reflect.get(members, name) ?? (() => {}) })
  return new Proxy(ports, { get: (screens, name) => silent(Reflect.get(screens, name)) }) as ScreenPorts
}
