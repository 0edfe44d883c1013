import {
  type HostCalls,
  isRefusal,
  type PendingRequests,
  pendingAnswer,
  settlePending,
  takePending,
} from './host-calls'
import { type HostActions, HostRefusal, type StorageResult } from './host-protocol'

type StorageAction = 'storage.get' | 'storage.set'

/** The host reads the members in this order: action, key, value, expected. */
export type StorageRequest = {
  readonly [Action in StorageAction]: { readonly action: Action } & Readonly<HostActions[Action][0]>
}[StorageAction]

/** One storage request at a time. */
export interface StorageQueue {
  send(request: StorageRequest): Promise<string | null>
  receiveStorage(result: StorageResult): void
}

/** The running request is one of them. */
const MOST_REQUESTS = 5
const ANSWER_LIMIT_MS = 15_000
const RETRY_DELAYS_MS = [50, 100]
const ONE_STEP_LENGTH = 65_536

export function createStorageQueue({ host, nextId }: HostCalls): StorageQueue {
  const pending: PendingRequests<string | null> = new Map()
  let counted = 0
  let earlier: Promise<unknown> = Promise.resolve()

  async function asyncStorage(request: StorageRequest): Promise<string | null> {
    if (counted >= MOST_REQUESTS) throw new HostRefusal('storage-queue-full', '保存任务队列已满')
    counted += 1
    const answer = earlier
      .then(() => askHost(request))
      .finally(() => {
        counted -= 1
      })
    earlier = answer.catch(() => {})
    return answer
  }

  async function askHost(request: StorageRequest): Promise<string | null> {
    const send = await sender(request)
    const id = nextId('store')
    const limit = setTimeout(() => {
      takePending(pending, id)?.fail(new HostRefusal('storage-result-unknown', '保存结果待核实'))
    }, ANSWER_LIMIT_MS)
    try {
      return await pendingAnswer(pending, id, () => send(id))
    } finally {
      clearTimeout(limit)
    }
  }

  async function sender(request: StorageRequest): Promise<(id: string) => void> {
    if (request.action === 'storage.set' && host.requestSetText) {
      const { key, value, expected } = request
      return (id) => host.requestSetText?.(id, key, value, expected)
    }
    const text = await storageRequestBytes(request)
    return (id) => host.requestStorage?.(id, text)
  }

  return {
    send: (request) => retryQueuedStorage(() => asyncStorage(request)),
    receiveStorage: (result) => settlePending(pending, result),
  }
}

/** A full queue, here or in the host, has not begun with the request; so the same one may be sent again. */
async function retryQueuedStorage<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  for (const delayMs of RETRY_DELAYS_MS) {
    try {
      return await send()
    } catch (error) {
      if (!isRefusal(error, 'storage-queue-full')) throw error
    }
    await pause(delayMs)
  }
  return send()
}

/** The request as JSON. Two whole workspaces take long to encode, so the page gets a breath between them. */
export async function storageRequestBytes(request: StorageRequest): Promise<string> {
  if (request.action === 'storage.get') return JSON.stringify(request)
  const { action, key, value, expected } = request
  if (value.length + (expected?.length ?? 0) <= ONE_STEP_LENGTH) return JSON.stringify(request)

  const before = lastWritten
  lastWritten = { text: value, json: JSON.stringify(value) }
  const opening = `${JSON.stringify({ action, key }).slice(0, -1)},"value":${lastWritten.json}`
  await pause(0)
  return `${opening},"expected":${expected === before?.text ? before.json : JSON.stringify(expected)}}`
}

/** What one save has written, the next one expects. So each long text is encoded once. */
let lastWritten: { readonly text: string; readonly json: string } | undefined

const pause = (delayMs: number): Promise<void> => new Promise((goOn) => setTimeout(goOn, delayMs))
