// Counts anew what the pieces of a remark say about the order beside it, and writes the weights that the engine reads.
// A remark that was misread is added to scripts/remarks, beside others like it, and counted with them.
import { readFileSync, writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { runnerImport } from 'vite'

const root = fileURLToPath(new URL('..', import.meta.url))
const { module: counting } = await runnerImport(`${root}scripts/remark-counting.ts`, {
  root,
  configFile: false,
  logLevel: 'error',
})
const linesOf = (name) => readFileSync(`${root}scripts/remarks/${name}.txt`, 'utf8').trim().split('\n')

const remarks = counting.remarksOf(linesOf('harmless'), linesOf('turning'))
const { harmless, turning } = counting.shareReadUnseen(remarks)
console.log(`read rightly without having been counted: harmless ${harmless}, turning ${turning}`)
writeFileSync(`${root}src/engine/language/remark-weights.ts`, counting.weightsFile(remarks))
