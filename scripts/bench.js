// How long the engine takes: built into one file, as it is shipped, and run in fresh processes, so that loading it and
// its first recognition are measured too. Every figure is the median of several runs.
import { spawnSync } from 'node:child_process'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { fileURLToPath, pathToFileURL } from 'node:url'
import { build } from 'vite'

const script = fileURLToPath(import.meta.url)
const root = fileURLToPath(new URL('..', import.meta.url))

const SHORT = '03.14.26各10，08.47各30'

const EVENING = [
  '阿芳 2026/6/1 20:06:02\n新澳 07.18.29各#\n特肖虎100',
  '海哥 2026/6/1 20:09:30\n香港 三中三复式04.16.28.40各#',
  '陈姐 2026/6/1 20:10:12\n收到#，辛苦了',
  '李哥 2026/6/1 20:11:40\n二连肖 鼠牛，虎兔各#\n平特鸡50',
  '阿珍 2026/6/1 20:12:05\n05 18 22 31各#\n09/100 17/50',
]

/** A chat of so many characters. No message is like another, for equal ones are read once. */
const paste = (length) => chat((text) => text.length >= length).slice(0, length)

/** A chat of at least so many lines. */
const pasteOfLines = (count) => chat((text) => text.split('\n').length > count)

function chat(isLongEnough) {
  let text = ''
  for (let message = 0; !isLongEnough(text); message++) {
    text += `${EVENING[message % EVENING.length].replace('#', 10 + message)}\n`
  }
  return text
}

/** Runs that a careless pattern reads again from every character. */
const HOSTILE = {
  blanks: ' ',
  digits: '1',
  commas: ',，',
  'numbers without end': '01.',
  'open brackets': '[图片：',
  'price words': '各每组',
  'zodiac signs': '鼠牛虎',
  'one order behind another': '01各10 ',
}

const SCENARIOS = {
  'load and first recognition': firstRecognition,
  'a short message': (engine) => [['a short message', medianOf(50, () => engine.recognize(SHORT))]],
  'long pastes': longPastes,
  'an edited message': editedMessage,
  ...Object.fromEntries(
    Object.entries(HOSTILE).map(([name, run]) => {
      const row = `20,000 characters: ${name}`
      const text = `特码01各10 ${run.repeat(Math.ceil(20_000 / run.length)).slice(0, 20_000)}`
      return [row, (engine) => [[row, timed(() => engine.recognize(text))]]]
    }),
  ),
}

const RUNS = 5
const HANGS_AFTER_MS = 60_000

const [bundle, scenario] = process.argv.slice(2)
if (scenario) await measure(bundle, scenario)
else await report()

async function report() {
  const folder = mkdtempSync(join(tmpdir(), 'engine-'))
  try {
    const engine = await bundled(folder)
    for (const name of Object.keys(SCENARIOS)) for (const row of medianRows(engine, name)) console.log(row)
  } finally {
    rmSync(folder, { recursive: true })
  }
}

async function bundled(folder) {
  await build({
    root,
    configFile: false,
    logLevel: 'error',
    build: {
      ssr: join(root, 'src/engine/orders/engine-interface.ts'),
      outDir: folder,
      minify: true,
      target: 'node20',
      rollupOptions: { output: { entryFileNames: 'engine.mjs', codeSplitting: false } },
    },
  })
  return join(folder, 'engine.mjs')
}

function medianRows(engine, name) {
  const runs = []
  for (let run = 0; run < RUNS; run++) {
    const { error, status, stdout, stderr } = spawnSync(process.execPath, [script, engine, name], {
      encoding: 'utf8',
      timeout: HANGS_AFTER_MS,
    })
    if (error) return [line(name, `more than ${HANGS_AFTER_MS / 1000} s`)]
    if (status !== 0) throw new Error(`${name}: ${stderr}`)
    runs.push(JSON.parse(stdout))
  }
  return runs[0].map(([row], index) => line(row, `${median(runs.map((rows) => rows[index][1])).toFixed(1)} ms`))
}

function line(row, time) {
  return `${row.padEnd(44)}${time.padStart(14)}`
}

async function measure(engine, name) {
  const start = performance.now()
  const { AndroidSemanticRecognizer } = await import(pathToFileURL(engine).href)
  const loadMs = performance.now() - start
  console.log(JSON.stringify(SCENARIOS[name](AndroidSemanticRecognizer, loadMs)))
}

function firstRecognition(engine, loadMs) {
  return [
    ['load', loadMs],
    ['first recognition, a short message', timed(() => engine.recognize(SHORT))],
  ]
}

function longPastes(engine) {
  engine.recognize(paste(15_000)) // warms up, so that they can be compared
  const pastes = [15_000, 30_000, 100_000].map((length) => [`${length.toLocaleString('en')} characters`, paste(length)])
  pastes.push(['2,000 lines', pasteOfLines(2_000)])
  return pastes.map(([size, text]) => [`a paste of ${size}`, timed(() => engine.recognize(text))])
}

/** Somebody goes through the paste and adds a sign here and there; the first edits warm up. */
function editedMessage(engine) {
  const session = engine.createRecognitionSession()
  let text = paste(30_000)
  session.recognize(text)
  const times = Array.from({ length: 14 }, (_, edit) => {
    const place = text.indexOf('特肖虎', 2_000 * edit) + '特肖虎'.length
    text = `${text.slice(0, place)}兔${text.slice(place)}`
    return timed(() => session.recognize(text))
  })
  return [['one edited message in 30,000 characters', median(times.slice(4))]]
}

function timed(task) {
  const start = performance.now()
  task()
  return performance.now() - start
}

function medianOf(times, task) {
  return median(Array.from({ length: times }, () => timed(task)))
}

function median(numbers) {
  return numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)]
}
