import { createHash } from 'node:crypto'
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { defineConfig } from 'vite'

/** The two services for draws; without names the app asks none. */
const { DRAW_PRIMARY_HOST = '', DRAW_FALLBACK_HOST = '' } = process.env

// Two builds: the page with the host object for a browser, and with --ssr the host itself.
export default defineConfig({
  appType: 'mpa',
  define: {
    'import.meta.env.ENGINE_BUILD': JSON.stringify(engineBuild()),
    'import.meta.env.DRAW_PRIMARY_HOST': JSON.stringify(DRAW_PRIMARY_HOST),
    'import.meta.env.DRAW_FALLBACK_HOST': JSON.stringify(DRAW_FALLBACK_HOST),
  },
  worker: { format: 'es' },
  build: {
    target: 'chrome98',
    outDir: 'dist/page',
    rolldownOptions: {
      input: { page: 'page.html', 'page-object': 'host/page-object.ts' },
      output: {
        // The host puts this one into the page by its name.
        entryFileNames: ({ name }) => (name === 'page' ? 'assets/[name]-[hash].js' : '[name].js'),
      },
    },
  },
})

/** The same for page and worker only when both were built from the same rules. */
function engineBuild(): string {
  const hash = createHash('sha256')
  for (const folder of ['src/engine', 'src/ledger']) {
    const sources = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter(
      (name) => name.endsWith('.ts') && !name.endsWith('.test.ts'),
    )
    for (const name of sources.sort()) hash.update(readFileSync(join(folder, name)))
  }
  return hash.digest('hex').toUpperCase()
}
