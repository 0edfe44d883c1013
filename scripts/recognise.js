// What the engine makes of a pasted text, for work on its rules. It runs with the tests' clock, in June 2026.
import { readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { parseArgs } from 'node:util'
import { runnerImport } from 'vite'

const USAGE = `npm run recognise -- FILE        orders and open questions of a pasted text; without FILE, of standard input
  --steps                        also what each stage made of each message
  --json                         the engine's own answer
npm run recognise -- --expected  how many of the expected messages are exact, and what differs in the others
  ID ...                         only these messages; --steps works here too`

/**
 * The address of a folder ends in a slash, so paths are appended to it without another one.
 */
const root = fileURLToPath(new URL('..', import.meta.url))

const { values: asked, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    steps: { type: 'boolean' },
    json: { type: 'boolean' },
    expected: { type: 'boolean' },
    help: { type: 'boolean' },
  },
})

/**
 * Piped input is no terminal and gets read; at a bare terminal the usage is shown instead of
 * waiting for someone to type.
 */
const nothingToRead = !asked.expected && !positionals.length && process.stdin.isTTY

if (asked.help || nothingToRead) {
  console.log(USAGE)
} else {
  process.setSourceMapsEnabled(true) // an error names the line that was written
  // Loaded only here, so that asking for help does not start the engine. Vite's runner is what
  // lets plain Node import the TypeScript file.
  const { module: engine } = await runnerImport(`${root}scripts/engine-report.ts`, {
    root,
    configFile: false,
    logLevel: 'error',
  })
  // With --expected the positionals are message ids; otherwise the first is a file, and descriptor
  // 0 stands for standard input.
  if (asked.expected) console.log(engine.expectedMessages(positionals, asked.steps))
  else reportText(engine, readFileSync(positionals[0] ?? 0, 'utf8'))
}

/**
 * --json wins over --steps.
 */
function reportText(engine, text) {
  if (asked.json) console.log(engine.answer(text))
  else console.log((asked.steps ? [engine.steps(text)] : []).concat(engine.result(text)).join('\n\n'))
}
