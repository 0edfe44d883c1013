import type { IntakeRequestPacket, IntakeWorker, IntakeWorkerReply } from './intake-protocol'
import { startAnswering } from './packet-handling'

/** The worker without a thread. What goes in and out is copied, and answers come later, as with a real one. */
export interface WorkerForTests extends IntakeWorker {
  readonly posted: IntakeRequestPacket[]
  readonly terminated: boolean
  /** Takes packets and answers none: the test does, with `reply`. */
  silent: boolean
  reply(reply: IntakeWorkerReply): void
  crash(message: string): void
}

export function workerForTests(answer = startAnswering()): WorkerForTests {
  const events = new EventTarget()
  const send = (event: Event): void => {
    if (!worker.terminated) events.dispatchEvent(event)
  }
  const worker = {
    posted: [] as IntakeRequestPacket[],
    terminated: false,
    silent: false,
    addEventListener: events.addEventListener.bind(events),
    postMessage: (message: IntakeRequestPacket) => {
      const packet = structuredClone(message)
      worker.posted.push(packet)
      if (!worker.silent) queueMicrotask(() => worker.reply(answer(packet)))
    },
    reply: (reply: IntakeWorkerReply) => send(new MessageEvent('message', { data: structuredClone(reply) })),
    crash: (message: string) => send(Object.assign(new Event('error'), { message })),
    terminate: () => {
      worker.terminated = true
    },
  }
  return worker
}
