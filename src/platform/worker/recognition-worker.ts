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
  practise(TIMES_TO_PRACTISE)
  return startAnswering()
}

/**
 * Patterns and functions are slow the first times. That passes while nobody waits for an answer, and in pieces: a paste
 * that comes meanwhile is answered in between.
 */
function practise(times: number): void {
  loadedEngine().recognize(SAMPLE)
  if (times > 1) setTimeout(practise, 0, times - 1)
}

/** The first real paste then takes half the time. More would gain little. */
const TIMES_TO_PRACTISE = 8

const SAMPLE = `阿芳 2026/6/1 20:06:02
新澳 07.18.29各20，特肖虎100，平特鸡50，08号30元
香港三中三复式04.16.28.40各5，二中二01拖12.23各10
二连肖 鼠牛，虎兔各10；5尾各5，红波单数各2，共100
海哥 2026/6/1 20:09:30
05 18 22 31各10
09/100 17/50 26=30
陈姐 2026/6/1 20:10:12
收到，辛苦了
李哥 2026/6/1 20:11:40
老澳 鼠马各数10，平特一肖猴200
三连肖 牛虎兔 龙蛇马每组20
阿珍 2026/6/1 20:12:05
大单各5，五不中01.12.23.34.45 100
上一单01各10不要了`
