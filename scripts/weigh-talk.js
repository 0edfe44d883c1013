// Counts anew what the pieces of a text say about it, and writes the weights that the engine reads: of all folders, or of those named.
// A text that was misread is added to its folder, beside others like it, and counted with them.
import { readFileSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { runnerImport } from 'vite'

const root = fileURLToPath(new URL('..', import.meta.url))
const { module: counting } = await runnerImport(`${root}scripts/text-counting.ts`, {
  root,
  configFile: false,
  logLevel: 'error',
})
const named = process.argv.slice(2)

for (const { folder, low, high, saidIn } of counting.FOLDERS) {
  if (named.length > 0 && !named.includes(folder)) continue
  const linesOf = (name) => readFileSync(`${root}scripts/${folder}/${name}.txt`, 'utf8').trim().split('\n')
  const examples = counting.examplesOf(linesOf(low), linesOf(high), saidIn)
  const [lowShare, highShare] = counting.sharesReadUnseen(examples)
  console.log(`read rightly without having been counted: ${low} ${lowShare}, ${high} ${highShare}`)
  writeFileSync(`${root}src/engine/language/${folder.slice(0, -1)}-weights.ts`, counting.weightsFile(folder, examples))
}
