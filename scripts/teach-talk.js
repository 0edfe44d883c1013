// Counts anew what talk means, from the examples of all folders or of those named, and writes the weights that the engine reads.
// A text that was misread is first added to its folder, beside others like it.
import { readFileSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { runnerImport } from 'vite'

const root = fileURLToPath(new URL('..', import.meta.url))
const load = async (file) =>
  (await runnerImport(`${root}${file}`, { root, configFile: false, logLevel: 'error' })).module
const teaching = await load('scripts/text-teaching.ts')
const named = process.argv.slice(2)

for (const { folder, low, high, saidIn } of teaching.FOLDERS) {
  if (named.length > 0 && !named.includes(folder)) continue
  const file = `src/engine/language/${folder.slice(0, -1)}-weights.ts`
  const linesOf = (name) => readFileSync(`${root}scripts/${folder}/${name}.txt`, 'utf8').trim().split('\n')
  const examplesIn = (kind) => teaching.examplesOf(linesOf(low + kind), linesOf(high + kind), saidIn)
  const weights = teaching.taught(examplesIn(''), examplesIn('-varied'))
  writeFileSync(`${root}${file}`, teaching.weightsFile(folder, weights))
}
