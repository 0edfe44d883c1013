// Refuses an import that goes down the picture of the house: every file uses only what stands before it in ORDERS, so
// it can be read and tested with nothing but that. Circles are Biome's business (noImportCycles). Refuses also an export
// that nobody imports, for the exports of a file tell what it is for.
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { posix } from 'node:path'

// What stands in a folder, in the order in which one builds on the other; a list in the list holds equals, which may use
// one another. A file that is not named comes last. A folder that is not named has no direction.
const ORDERS = {
  src: ['engine', 'ledger', 'platform', 'ui'],

  'src/engine': [
    ...['numbers', 'gameplay', 'language', 'intake', 'evidence', 'terms', 'clauses', 'readings', 'recognition'],
    'orders',
  ],
  'src/engine/evidence': [
    [
      ...['evidence-token', 'token-questions', 'token-ranges', 'token-list', 'token-index', 'tokens-for-tests'],
      ...['scan-text', 'token-board'],
    ],
    ...['roles', 'lexicon', 'finders', 'findings', 'scan-setup', 'scan-for-tests', 'recognisers', 'repairs'],
    'scan-order-evidence',
  ],
  'src/engine/clauses': [
    ...['clause-scope', 'equal-copies', 'clause-message', 'messages-for-tests', 'facts'],
    ...['conditions', 'nested-models', 'layouts', 'segmentation', 'whole-message-models', 'clause-cascade'],
    ...['prefilter', 'passes', 'internal-builder', 'clause-builders', 'build-clause-scopes'],
  ],
  'src/engine/readings': [
    ...['facts', 'solver', 'intents', 'scoped', 'projection', 'audit'],
    ...['message-understanding', 'message-pipeline'],
  ],
  'src/engine/recognition': [
    ...['recognition-records', 'session-records', 'source-positions', 'own-words', 'identity-hashes', 'diagnostics'],
    ...['messages', 'primary-recognition', 'review', 'session'],
  ],
  'src/engine/orders': [
    ...['wire-records', 'formal', 'pending', 'presentation', 'recognition-identity'],
    ['declarant-zodiac-policy', 'declarant-policy'],
    ...['recognition-entry', 'incremental', 'engine-interface'],
  ],

  'src/ledger': [
    ...['records', 'engine-access', 'facts', 'integrity', 'workspace', 'settings', 'declarants', 'drafts'],
    ...['submission', 'booked-orders', 'draws', 'settlement', 'risk', 'views', 'session'],
  ],
  'src/platform': ['bridge', 'draws', 'store', 'worker'],
  'src/ui': [
    ...['controls', 'shell', 'images'],
    ...['entry', 'presets', 'detail', 'orders', 'declarants', 'draws', 'statistics', 'settings'],
  ],
}

/** Screens reach one another through ports only. */
const SCREENS = new Set(ORDERS['src/ui'].slice(3))

/** The host shares nothing with the page but what they say to each other. */
const SHARED_WITH_HOST = new Set(['src/platform/bridge/host-protocol', 'src/platform/bridge/draw-services'])

/** Outside ledger/engine-access only records of the engine are known, and to the page these four files. */
const ENGINE_FOR_PAGE = new Set([
  'src/engine/intake/review-policy',
  'src/engine/intake/shared-text-cleaner',
  'src/engine/language/unseen-characters',
  'src/engine/numbers/zodiac-table',
])

const LIBRARIES = [
  ['src/ui/', /^lit-html(\/|$)/],
  ['host/', /^(better-sqlite3$|node:)/],
]

const IMPORT =
  /^(?:import|export)\s+(?<type>type\s)?(?<names>[\w$*{},\s]*?)\bfrom\s*'(?<from>[^']+)'|^import\s*'(?<bare>[^']+)'|\bimport\(\s*'(?<called>[^']+)'/gm

const EXPORT = /^export (?:async )?(?:function|const|let|class|interface|type) (?<name>[\w$]+)/gm

const sources = new Map(
  ['src', 'host', 'scripts', 'tests']
    .filter(existsSync)
    .flatMap(sourceFiles)
    .map((file) => [file, readFileSync(file, 'utf8')]),
)
const wanted = new Set([...sources].flatMap(([file, source]) => importedNames(file, source)))
const refusals = [...sources]
  .filter(([file]) => file.startsWith('src/') || file.startsWith('host/'))
  .flatMap(([file, source]) => [...refusedImports(file, source), ...idleExports(file, source)])
for (const refusal of refusals) console.error(refusal)
process.exitCode = refusals.length ? 1 : 0

function sourceFiles(folder) {
  return readdirSync(folder, { recursive: true })
    .map((name) => posix.join(folder, name.replaceAll('\\', '/')))
    .filter((path) => path.endsWith('.ts'))
    .sort()
}

/** As `src/ui/boot boot`, or `src/ui/boot *` where a file is taken whole. */
function importedNames(file, source) {
  return [...source.matchAll(IMPORT)].flatMap(({ groups: { names = '*', from, called = '' } }) => {
    const path = withoutEnding(posix.join(posix.dirname(file), from ?? called))
    const parts = names.split(/[{},]/).map(
      (name) =>
        name
          .trim()
          .replace(/^type /, '')
          .split(' ')[0],
    )
    return parts.filter(Boolean).map((name) => `${path} ${name}`)
  })
}

function idleExports(file, source) {
  const path = withoutEnding(file)
  if (wanted.has(`${path} *`)) return []
  return [...source.matchAll(EXPORT)]
    .filter(({ groups }) => !wanted.has(`${path} ${groups.name}`))
    .map(({ index, groups }) => `${file}:${lineOf(source, index)} must not export ${groups.name}: nobody imports it`)
}

function withoutEnding(path) {
  return path.replace(/\?.*$/, '').replace(/\.ts$/, '')
}

function lineOf(source, index) {
  return source.slice(0, index).split('\n').length
}

function refusedImports(file, source) {
  return [...source.matchAll(IMPORT)].flatMap(({ index, groups }) => {
    const written = groups.from ?? groups.bare ?? groups.called
    const reason = written.startsWith('.')
      ? whyNotFile(file, posix.join(posix.dirname(file), written), groups.type !== undefined)
      : whyNotLibrary(file, written)
    return reason ? [`${file}:${lineOf(source, index)} must not import ${written}: ${reason}`] : []
  })
}

function whyNotLibrary(file, library) {
  if (isForTests(file)) return undefined
  const allowed = LIBRARIES.some(([folder, names]) => file.startsWith(folder) && names.test(library))
  return allowed ? undefined : 'no library serves this folder'
}

function whyNotFile(file, importedFile, onlyTypes) {
  const importer = withoutEnding(file)
  const imported = withoutEnding(importedFile)

  if (file.startsWith('host/')) {
    const shared = imported.startsWith('host/') || SHARED_WITH_HOST.has(imported) || isForTests(file)
    return shared ? undefined : 'the host takes only host-protocol and draw-services from the page'
  }
  if (!imported.startsWith('src/')) return isTest(file) ? undefined : 'it lies outside src'

  const { folder, from, to } = whereTheyPart(importer, imported)
  if (isTest(file) && folder !== 'src') return undefined
  if (folder === 'src/ui' && SCREENS.has(from) && SCREENS.has(to)) return 'screens call one another through ports'
  if (rank(folder, to) > rank(folder, from)) return `in ${folder}, ${to} stands after ${from}`

  if (!onlyTypes && !isTest(file) && folder === 'src' && to === 'engine') {
    const open = importer.startsWith('src/ledger/engine-access/') || (from === 'ui' && ENGINE_FOR_PAGE.has(imported))
    return open ? undefined : 'the door to the engine is ledger/engine-access; elsewhere import only its types'
  }
  return undefined
}

/** The folder that holds both files, and what of it leads to each. */
function whereTheyPart(importer, imported) {
  const [from, to] = [importer.split('/'), imported.split('/')]
  const depth = from.findIndex((name, index) => name !== to[index])
  return { folder: from.slice(0, depth).join('/'), from: from[depth], to: to[depth] }
}

function rank(folder, name) {
  const order = ORDERS[folder]
  if (!order) return 0
  const place = order.findIndex((step) => [step].flat().includes(name))
  return place < 0 ? order.length : place
}

function isTest(file) {
  return file.endsWith('.test.ts')
}

function isForTests(file) {
  return isTest(file) || file.endsWith('-for-tests.ts')
}
