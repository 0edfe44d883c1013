import { loadedEngine } from '../../ledger/engine-access/engine'
import { loadEngine } from '../../ledger/engine-access/load-engine'
import type { IntakeRequestPacket, IntakeWorkerReply } from './intake-protocol'

// No top-level await: a worker that awaits while it loads loses the packets that arrive meanwhile.
const answering = start()
self.onmessage = async ({ data }) => self.postMessage((await answering)(data))

// The page hears of a worker's errors, but not of its failed promises.
self.onunhandledrejection = ({ reason }) => self.reportError(reason)

/** The page has put the zodiac table that its own engine started with into the worker's name. */
async function start(): Promise<(packet: IntakeRequestPacket) => IntakeWorkerReply> {
  if (!('Segmenter' in Intl)) throw new Error('Text segmentation unavailable')
  await loadEngine(self.name || null)
  const { AndroidDomainRuntime } = await import('../../ledger/domain-runtime')
  Object.assign(self, { AndroidSemanticRecognizer: loadedEngine(), AndroidDomainRuntime })

  const { startAnswering } = await import('./packet-handling')
  return startAnswering()
}
