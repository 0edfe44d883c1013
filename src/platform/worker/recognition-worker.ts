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
  loadedEngine().recognize(SAMPLE)
  return startAnswering()
}

/** Patterns and functions are slow the first time. That time passes while nobody waits for an answer. */
const SAMPLE = `阿芳 2026/6/1 20:06:02
新澳 07.18.29各20，特肖虎100，平特鸡50，08号30元
香港三中三复式04.16.28.40各5，二中二01拖12.23各10
二连肖 鼠牛，虎兔各10；5尾各5，红波单数各2，共100`
