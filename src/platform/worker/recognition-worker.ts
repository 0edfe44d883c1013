// Not built yet.
import { loadEngine } from '../../ledger/engine-access/load-engine'

// No top-level await: a worker that awaits while it loads loses the packets that arrive meanwhile.
const answering = loadEngine(self.name || null)
  .then(() => import('./packet-handling'))
  .then(({ startAnswering }) => startAnswering())
answering.catch(reportError)
self.onmessage = async ({ data }) => self.postMessage((await answering)(data))
