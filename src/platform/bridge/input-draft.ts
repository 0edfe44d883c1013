import { isRecord } from '../../ledger/records/frozen-records'
import type { HostCalls } from './host-calls'
import type { HostStorage, KeyValueStorage } from './host-storage'

/** The text of the entry screen, and which shared texts have already arrived. */
interface NativeInputDraft {
  readonly version: 1
  readonly text: string
  /** The oldest first. */
  readonly receipts: readonly string[]
  readonly checkpoint?: string
}

/**
 * Receipts of shared texts. The host delivers a text again until it is acknowledged; the receipt is stored before that,
 * so that a text which comes twice is known.
 */
export interface InputDraft {
  /** The host's storage. What earlier versions kept under a key of its own is now the text of the record. */
  readonly storage: HostStorage
  /** Reads the record anew; it raises when the record cannot be understood. */
  readInput(): NativeInputDraft
  hasSharedTextReceipt(id: unknown): boolean
  commitSharedTextAsync(id: string, text: string): Promise<boolean>
  commitSharedText(id: string, text: string): boolean
}

const RECORD_KEY = 'orvelle-android-native-input-v1'
const LEGACY_TEXT_KEY = 'orvelle-android-independent-source-v2'
const MOST_RECEIPTS = 64

export function createInputDraft(calls: HostCalls, storage: HostStorage): InputDraft {
  let snapshot: NativeInputDraft | undefined
  let earlierUpdates: Promise<unknown> = Promise.resolve()

  function readInput(): NativeInputDraft {
    snapshot = storedInput(storage)
    return snapshot
  }

  const currentInput = (): NativeInputDraft => snapshot ?? readInput()

  function saveInput(next: NativeInputDraft): void {
    storage.setItem(RECORD_KEY, JSON.stringify(next))
    snapshot = next
  }

  function updateInputAsync(change: (draft: NativeInputDraft) => NativeInputDraft): Promise<NativeInputDraft> {
    const update = earlierUpdates.then(async () => {
      const next = change(currentInput())
      await storage.setItemAsync(RECORD_KEY, JSON.stringify(next))
      snapshot = next
      return next
    })
    earlierUpdates = update.catch(() => {})
    return update
  }

  async function commitSharedTextAsync(id: string): Promise<boolean> {
    if (!isReceiptId(id)) throw new Error('分享回执无效')
    let isNew = false
    await updateInputAsync((draft) => {
      isNew = !draft.receipts.includes(id)
      return isNew ? withReceipt(draft, id) : draft
    })
    acknowledge(id)
    return isNew
  }

  function commitSharedText(id: string): boolean {
    if (!isReceiptId(id)) throw new Error('分享回执无效，原稿未修改')
    const draft = currentInput()
    const isNew = !draft.receipts.includes(id)
    if (isNew) saveInput(withReceipt(draft, id))
    acknowledge(id)
    return isNew
  }

  function acknowledge(id: string): void {
    try {
      calls.ask('share.ack', { id })
    } catch {
      // The host delivers the text once more, and the receipt tells that it is known.
    }
  }

  return {
    storage: {
      ...storage,
      getItem: (key) => (key === LEGACY_TEXT_KEY ? readInput().text : storage.getItem(key)),
      setItem(key, value) {
        if (key === LEGACY_TEXT_KEY) saveInput(withText(currentInput(), value))
        else storage.setItem(key, value)
      },
      removeItem(key) {
        if (key === LEGACY_TEXT_KEY) saveInput(withText(currentInput(), ''))
        else storage.removeItem(key)
      },
      async setItemAsync(key, value) {
        if (key === LEGACY_TEXT_KEY) await updateInputAsync((draft) => withText(draft, value))
        else await storage.setItemAsync(key, value)
      },
      async compareAndSetItem(key, expected, value) {
        if (key === LEGACY_TEXT_KEY) throw new Error('录单草稿须使用原子回执接口')
        await storage.compareAndSetItem(key, expected, value)
      },
    },
    readInput,
    hasSharedTextReceipt: (id) => typeof id === 'string' && currentInput().receipts.includes(id),
    commitSharedTextAsync,
    commitSharedText,
  }
}

function storedInput(storage: KeyValueStorage): NativeInputDraft {
  const stored = storage.getItem(RECORD_KEY)
  if (stored === null) return { version: 1, text: storage.getItem(LEGACY_TEXT_KEY) ?? '', receipts: [] }

  const record: unknown = JSON.parse(stored)
  const { version, text, receipts, checkpoint } = isRecord(record) ? record : {}
  if (version !== 1 || typeof text !== 'string' || !isReceiptList(receipts)) {
    throw new Error('手机录单草稿结构无法读取，原数据已保留')
  }
  if (checkpoint === undefined) return { version, text, receipts }
  if (!isReceiptId(checkpoint)) throw new Error('手机草稿保存标记无效，原数据已保留')
  return { version, text, receipts, checkpoint }
}

const withText = (draft: NativeInputDraft, text: string): NativeInputDraft => ({ ...draft, text: String(text) })

/** A shared text takes the place of the draft, and its save marker goes with it. */
const withReceipt = ({ receipts }: NativeInputDraft, id: string): NativeInputDraft => ({
  version: 1,
  text: '',
  receipts: [...receipts, id].slice(-MOST_RECEIPTS),
})

const isReceiptList = (value: unknown): value is readonly string[] =>
  Array.isArray(value) && value.length <= MOST_RECEIPTS && value.every(isReceiptId)

const isReceiptId = (value: unknown): value is string =>
  typeof value === 'string' && /^[A-Za-z0-9._:-]{1,128}$/.test(value)
