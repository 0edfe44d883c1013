import {
  type HostAction,
  type HostActions,
  type HostFailure,
  type HostObject,
  HostRefusal,
  type HostReply,
} from './host-protocol'

/** Ask the host; how it fails. */
export interface HostCalls {
  readonly host: HostObject
  /** Why the app cannot work here; empty when it can. Once set it stays, and the host is asked nothing more. */
  readonly failureReason: string
  stopBecauseOf(error: unknown): void
  /** Blocks the page until the host has answered. */
  ask<Action extends HostAction>(action: Action, ask: HostActions[Action][0]): HostActions[Action][1]
  /** Asks for a stored text in the quickest way that the host knows. */
  readText(key: string): string | null
  /** One count for all kinds, so no two requests of a page share an id. */
  nextId(kind: 'store' | 'draw' | 'pricing'): string
}

export function createHostCalls(host: HostObject): HostCalls {
  let failureReason = ''
  let requests = 0

  function ask<Action extends HostAction>(action: Action, members: HostActions[Action][0]): HostActions[Action][1] {
    // Even a page that can do nothing is drawn, and says why.
    if (failureReason && action !== 'ready') throw new Error(failureReason)

    return answered<HostActions[Action][1]>(JSON.parse(host.invoke(JSON.stringify({ action, ...members }))))
  }

  return {
    host,
    get failureReason() {
      return failureReason
    },
    stopBecauseOf(error) {
      failureReason ||= error instanceof Error ? error.message : String(error)
    },
    ask,
    readText: (key) => (host.getText && !failureReason ? answered(host.getText(key)) : ask('storage.get', { key })),
    nextId(kind) {
      requests += 1
      return `${kind}-${requests}`
    },
  }
}

function answered<Value>(reply: HostReply<Value>): Value {
  if (!reply.ok) throw errorOf(reply)
  return reply.value
}

/** What the host refused, as an error. It need not say why. */
export const errorOf = ({ code, reason }: HostFailure): HostRefusal =>
  new HostRefusal(code || undefined, reason || undefined)

export const isRefusal = (error: unknown, code: string): boolean => error instanceof HostRefusal && error.code === code

/** Requests that the host answers later, by their ids. */
export type PendingRequests<Answer> = Map<string, PendingRequest<Answer>>

interface PendingRequest<Answer> {
  complete(answer: Answer): void
  fail(error: unknown): void
}

/** Sends a request and waits until someone takes it out of the pending ones and settles it. */
export async function pendingAnswer<Answer>(
  pending: PendingRequests<Answer>,
  id: string,
  send: () => void,
): Promise<Answer> {
  try {
    return await new Promise<Answer>((complete, fail) => {
      pending.set(id, { complete, fail })
      send()
    })
  } finally {
    pending.delete(id)
  }
}

/** Answer, time limit and cancellation race for a request: the first one gets it, the others find nothing. */
export function takePending<Answer>(pending: PendingRequests<Answer>, id: string): PendingRequest<Answer> | undefined {
  const request = pending.get(id)
  pending.delete(id)
  return request
}

export function settlePending<Answer>(
  pending: PendingRequests<Answer>,
  result: { readonly id: string } & HostReply<Answer>,
): void {
  const request = takePending(pending, result.id)
  if (result.ok) request?.complete(result.value)
  else request?.fail(errorOf(result))
}
