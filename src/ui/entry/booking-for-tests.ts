/*
 * Joins the entry screen to a real store over a host in memory, so that a test can book orders and
 * then look at what was stored. The workspace is put into the host first, the store is built on
 * it, and the page that the entry brings is then refitted in place and given the store's state.
 * Reading and overwriting the stored workspace go directly to the host, past the page and its
 * store.
 */
import { AndroidDomainRuntime as runtime } from '../../ledger/domain-runtime'
import type { AnswersForTests } from '../../ledger/engine-access/engine-for-tests'
import type { WorkspaceState } from '../../ledger/records/workspace-records'
import { createState } from '../../ledger/workspace/workspace-state'
import { type HostForTests, hostForTests } from '../../platform/bridge/host-for-tests'
import { createInputDraft } from '../../platform/bridge/input-draft'
import { storeForTests } from '../../platform/store/store-for-tests'
import { emptyShellMemory, type ScreenPorts } from '../shell/page-state'
import { type EntryForTests, openEntry } from './entry-for-tests'

export interface BookingForTests extends EntryForTests {
  readonly host: HostForTests
  /** What the collector was told, and what other screens were asked to forget. */
  readonly told: string[]
  /** The workspace as the host has it. */
  stored(): WorkspaceState
  /** Someone else writes behind the page's back. */
  overwrite(change: Partial<WorkspaceState>): void
}

/** The entry screen in a browser, on a real store over a host in memory that holds this workspace. */
export async function openBooking(
  answers: AnswersForTests = {},
  workspace: Partial<WorkspaceState> = {},
): Promise<BookingForTests> {
  const entry = openEntry(answers)
  const key = runtime.authority.persistence.storageKey
  const host = hostForTests()
  // Has to be there before the store is made, since the page takes its state from the store below.
  host.stored.set(key, runtime.serializeState({ ...createState(), ...workspace }))
  const { calls, storage, store } = await storeForTests(host)

  const told: string[] = []
  const { hasSharedTextReceipt, commitSharedTextAsync: commitSharedText } = createInputDraft(calls, storage)
  // The members are changed on the objects that the screen already holds; new objects would not
  // reach it.
  Object.assign(entry.device, { hasSharedTextReceipt, commitSharedText })
  Object.assign(entry.page, {
    ...{ store, memory: emptyShellMemory(), declarants: [], primaryScreens: ['entry', 'orders'] },
    feedback: { metric: () => {}, failure: (link: string, code: string) => told.push(`${link} ${code}`) },
    ports: otherScreens(entry.port, told),
  })
  entry.page.adoptDomain(store.state)
  // Parsed anew at each call, so a test gets a copy of its own that later saves do not change. It
  // throws if the host has nothing under the key.
  const stored = (): WorkspaceState => JSON.parse(host.stored.get(key) ?? '')
  const overwrite = (change: Partial<WorkspaceState>): void => {
    // Replaces whole top-level members: a change with one risk limit drops the others that were
    // stored.
    host.stored.set(key, runtime.serializeState({ ...stored(), ...change }))
  }
  // The order matters, because the list `told` from here has to win over the one that the entry
  // brings.
  return { ...entry, host, told, stored, overwrite }
}

/** They do nothing. */
function otherScreens(entry: ScreenPorts['entry'], told: string[]): ScreenPorts {
  const search = () => ({ query: '', region: '', declarantId: '', gameplay: '' })
  // Any member is a function that does nothing, so new calls to other screens need no change here.
  // Only the search has to return something with fields. Such a screen must not be awaited: its
  // `then` is also a function that does nothing, so the wait would never end.
  const screen = (name: string): object =>
    new Proxy(
      {},
      {
        get: (_, member) => {
          if (member === 'search') return search
          return () => {
            if (member === 'forgetAfterClear') told.push(`${name} forgets`)
          }
        },
      },
    )
  return new Proxy({} as ScreenPorts, { get: (_, name: string) => (name === 'entry' ? entry : screen(name)) })
}
