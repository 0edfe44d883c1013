import { loadEngine } from '../../ledger/engine-access/load-engine'
import { type EntryForTests, openEntry } from './entry-for-tests'

/** The entry screen in a browser, with the real engine: questions have their places, and long chats their senders. */
export async function openReadEntry(): Promise<EntryForTests> {
  const entry = openEntry()
  await loadEngine(null)
  return entry
}
