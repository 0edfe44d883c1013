import { connectEngine } from '../../ledger/engine-access/engine'
import { type AnswersForTests, engineForTests } from '../../ledger/engine-access/engine-for-tests'
import { loadEngine } from '../../ledger/engine-access/load-engine'
import type { WorkspaceState } from '../../ledger/records/workspace-records'
import { booksForTests } from '../../ledger/workspace/books-for-tests'
import { workerForTests } from '../../platform/worker/worker-for-tests'
import { type OpenedPage, openPage } from '../shell/open-page-for-tests'
import { type EntryPort, pageElement } from '../shell/page-state'
import { startEntry } from './entry-screen'

export interface EntryForTests extends OpenedPage {
  readonly port: EntryPort
  /** To be changed by the test, like the phone by its user. */
  readonly device: { isNative: boolean; visible: boolean }
  /** Without a text it can't be read. */
  readonly clipboard: { text?: string; reads: number }
  /** The texts that the worker was asked to recognise. */
  sent(): readonly string[]
}

/** The entry screen in a browser, over books without orders and people. Its engine reads what the test tells it. */
export async function openEntry(
  answers: AnswersForTests = {},
  members: Partial<WorkspaceState> = {},
): Promise<EntryForTests> {
  connectEngine(engineForTests(answers))
  let batches = 0
  crypto.randomUUID ??= () => `0-0-0-0-${++batches}` // browsers have it only on safe addresses
  pageElement('entry').classList.add('active')
  const worker = workerForTests()
  const clipboard: EntryForTests['clipboard'] = { reads: 0 }
  const readText = async () => {
    clipboard.reads += 1
    if (clipboard.text === undefined) throw new Error('clipboard-unavailable')
    return clipboard.text
  }
  const opened = await openPage(
    booksForTests([], { declarants: [], ...members }),
    (page, told) => ({
      entry: startEntry(page),
      detail: { closeDetail: () => told.push('detail closes') > 0 },
      statistics: { forgetAfterClear: () => told.push('statistics forgets') },
    }),
    { clipboard: { readText, writeText: async () => {} } },
    () => worker,
  )
  const { page } = opened
  page.switches.autoPasteEnabled = true
  return { ...opened, port: page.ports.entry, device: page.device, clipboard, sent }

  function sent(): readonly string[] {
    return worker.posted.map(({ text }) => text)
  }
}

/** The same with the real engine: questions have their places, and long chats their senders. */
export async function openReadEntry(): Promise<EntryForTests> {
  const entry = await openEntry()
  await loadEngine(null)
  return entry
}
