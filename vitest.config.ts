import { defineConfig } from 'vitest/config'

export default defineConfig({
  test: {
    include: ['src/**/*.test.ts', 'host/**/*.test.ts', 'tests/**/*.test.ts'],
    testTimeout: 30_000,
    // Some tests hold the engine to a time limit; a crowded machine would fail them.
    maxWorkers: '50%',
    setupFiles: ['tests/june-2026.ts'],
  },
})
