import { connectEngine } from '../../ledger/engine-access/engine'
import { booksInWords, lineReaderForTests, stateOf } from '../../ledger/submission/leftovers-for-tests'
import { submitSource } from '../../ledger/submission/submit-source'
import { createState } from '../../ledger/workspace/workspace-state'
import { type DetailForTests, openDetailOf } from './detail-for-tests'

export interface EditingForTests extends DetailForTests {
  /** What is stored, in words. */
  storedInWords(): string
  /** Someone else books this text behind the page's back. */
  submitElsewhere(text: string): void
  /** What the entry screen holds, and how often it was asked to read it. */
  readonly entry: { text: string; revision: number; readings: number }
}

/** The detail of all senders of a chat, with a worker that reads line by line. */
export async function openEditing(chat: string): Promise<EditingForTests> {
  const engine = lineReaderForTests()
  const { recognize } = engine
  connectEngine({ ...engine, createRecognitionSession: () => ({ recognize, clear: () => {} }) })
  const entry = { text: '', revision: 1, readings: 0 }
  const detail = await openDetailOf(stateOf(submitSource(createState(), chat)), {
    sourceText: () => entry.text,
    sourceRevision: () => entry.revision,
    recognizeNow: () => {
      entry.readings += 1
      return { mode: 'empty' }
    },
  })
  const { page, port, stored, overwrite } = detail
  port.openOrderDetailSelection(
    page.declarants.map(({ id }) => id),
    'orders',
  )
  return {
    ...{ ...detail, entry },
    storedInWords: () => booksInWords(stored()),
    submitElsewhere: (text) => overwrite(stateOf(submitSource(stored(), text))),
  }
}
