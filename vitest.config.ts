import { defineConfig } from 'vitest/config'

export default defineConfig({
  test: {
    include: ['src/**/*.test.ts', 'host/**/*.test.ts', 'tests/**/*.test.ts'],
    setupFiles: ['tests/june-2026.ts'],
  },
})
