import { readdirSync, readFileSync } from 'node:fs'
import { defineConfig } from 'vitest/config'

const tests = ['src', 'host', 'tests'].flatMap((folder) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.test.ts'))
    .map((file) => `${folder}/${file}`),
)

/** Pure functions leave nothing behind, so their tests share what they load; whoever replaces a module starts anew. */
const OF_FUNCTIONS = /^(?:src\/(?:engine|ledger)|tests\/messages)\//
const REPLACES_MODULES = /vi\.(?:mock|resetModules)\(|await loadEngine\(/
const sharing = tests.filter((file) => OF_FUNCTIONS.test(file) && !REPLACES_MODULES.test(readFileSync(file, 'utf8')))

const shared = { testTimeout: 60_000, setupFiles: ['tests/june-2026.ts'] }

export default defineConfig({
  test: {
    // Tests of the page run a Chromium each beside their worker.
    maxWorkers: '50%',
    projects: [
      { test: { ...shared, name: 'shared', include: sharing, isolate: false } },
      { test: { ...shared, name: 'alone', include: tests.filter((file) => !sharing.includes(file)) } },
    ],
  },
})
