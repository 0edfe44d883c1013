// Counts anew what the pieces of a text say about it, and writes the weights that the engine reads.
// A text that was misread is added to its folder, beside others like it, and counted with them.
import { readFileSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { runnerImport } from 'vite'

const root = fileURLToPath(new URL('..', import.meta.url))
const load = async (file) => (await runnerImport(`${root}${file}`, { root, configFile: false, logLevel: 'error' })).module
const counting = await load('scripts/text-counting.ts')
const { saidInRemark } = await load('src/engine/language/remark-leaning.ts')
const { saidInMessage } = await load('src/engine/language/message-leaning.ts')

/** Each folder holds a list of texts that change nothing and one of those that do. */
const FOLDERS = [
  { folder: 'remarks', low: 'harmless', high: 'turning', saidIn: saidInRemark },
  { folder: 'messages', low: 'passed-over', high: 'to-read', saidIn: saidInMessage },
]

for (const { folder, low, high, saidIn } of FOLDERS) {
  if (process.argv.length > 2 && !process.argv.includes(folder)) continue
  const linesOf = (name) => readFileSync(`${root}scripts/${folder}/${name}.txt`, 'utf8').trim().split('\n')
  const examples = counting.examplesOf(linesOf(low), linesOf(high), saidIn)
  const [lowShare, highShare] = counting.sharesReadUnseen(examples)
  console.log(`${folder} read rightly without having been counted: ${low} ${lowShare}, ${high} ${highShare}`)
  writeFileSync(`${root}src/engine/language/${folder.slice(0, -1)}-weights.ts`, counting.weightsFile(folder, examples))
}
