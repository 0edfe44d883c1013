import { defineConfig } from 'vitest/config'

export default defineConfig({
  test: {
    include: ['src/**/*.test.ts', 'host/**/*.test.ts', 'tests/**/*.test.ts'],
    testTimeout: 30_000,
    // Tests of the page run a Chromium each beside their worker.
    maxWorkers: '50%',
    setupFiles: ['tests/june-2026.ts'],
  },
})
