/*
 * Runs the import check as a command of its own over a throwaway source tree and compares its
 * report with what the tables below lead one to expect. The files of all three tables go into one
 * tree, so a single run must name the bad ones and pass over the rest.
 */
import { spawnSync } from 'node:child_process'
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join, resolve } from 'node:path'
import { expect, test } from 'vitest'

/**
 * The keys are paths inside the tree, the values whole sources. The imported targets are never
 * written, so the verdict has to come from the paths.
 */
const ALLOWED = {
  'src/engine/terms/a.ts': "import { b } from '../evidence/b'",
  'src/engine/terms/a.test.ts': "import { b } from '../clauses/b'", // a test may look ahead inside the engine
  'src/engine/evidence/finders/a.ts': "import { b } from '../lexicon/b'",
  'src/engine/evidence/token-list.ts': "import { b } from './scan-text'",
  'src/engine/clauses/layouts/pools/a.ts': "import { b } from '../groups/b'",
  'src/ledger/engine-access/a.ts': "const b = await import('../../engine/orders/b')",
  'src/ledger/draws/a.ts': "import type { B } from '../../engine/orders/b'",
  'src/ui/entry/a.ts': "import { b } from '../../engine/numbers/zodiac-table'",
  'src/ui/boot.ts': "import { b } from './entry/b'",
  'host/a.ts': "import { b } from '../src/platform/bridge/host-protocol'",
}

const REFUSED = {
  'src/engine/terms/type.ts': "import type { b } from '../clauses/b'",
  'src/engine/terms/long.ts': "import {\n  b,\n  type C,\n} from '../clauses/b'",
  'src/engine/terms/passed-on.ts': "export * from '../clauses/b'",
  'src/engine/terms/inline.ts': "type B = import('../clauses/b').B",
  'src/engine/terms/library.ts': "import { readFile } from 'node:fs'",
  'src/engine/terms/b.test.ts': "import { b } from '../../ledger/b'",
  'src/engine/evidence/finders/b.ts': "import { b } from '../scan-setup'",
  'src/engine/clauses/layouts/pools/b.ts': "import { b } from '../../clause-builders'",
  'src/ledger/draws/b.ts': "import { b } from '../../engine/orders/b'",
  'src/ui/statistics/b.ts': "import { b } from '../entry/b'", // screens reach one another through ports
  'host/b.ts': "import { b } from '../src/platform/bridge/host-calls'",
}

const FACE = {
  'src/ui/entry/face.ts': 'export const asked = 1\nexport function idle() {}',
  'src/ui/entry/whole.ts': 'export const idle = 1',
  'src/ui/entry/face.test.ts': "import { asked } from './face'\ndeclare const whole: typeof import('./whole')",
}

test('names every import that goes down the house and every export that nobody wants, and no other', () => {
  const house = mkdtempSync(join(tmpdir(), 'house-'))
  try {
    // Paths must differ between the tables, or a later entry would silently replace an earlier
    // one.
    for (const [file, source] of Object.entries({ ...ALLOWED, ...REFUSED, ...FACE })) {
      mkdirSync(dirname(join(house, file)), { recursive: true })
      writeFileSync(join(house, file), source)
    }
    // Made absolute here, because the child process runs inside the temporary folder.
    const script = resolve('scripts/import-order.js')
    const { status, stderr } = spawnSync(process.execPath, [script], { cwd: house, encoding: 'utf8' })

    // Only the part before the first colon and space is compared; the wording after it is free.
    const named = stderr
      .trim()
      .split('\n')
      .map((line) => line.split(': ')[0])
    // For example `src/ui/statistics/b.ts:1 must not import ../entry/b`.
    const expected = Object.entries(REFUSED).map(
      ([file, source]) => `${file}:1 must not import ${/'([^']+)'/.exec(source)?.[1]}`,
    )
    // Sorting makes the order of the report irrelevant, but a line too many or named twice still
    // fails.
    expect(named.sort()).toEqual([...expected, 'src/ui/entry/face.ts:2 must not export idle'].sort())
    expect(status).toBe(1)
  } finally {
    rmSync(house, { recursive: true })
  }
})
