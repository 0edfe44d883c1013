import { randomUUID } from 'node:crypto'
import { once } from 'node:events'
import { mkdirSync, readdirSync, readFileSync } from 'node:fs'
import { createServer, type IncomingMessage } from 'node:http'
import { homedir } from 'node:os'
import { extname, join } from 'node:path'
import { text } from 'node:stream/consumers'
import { fileURLToPath } from 'node:url'
import { answerHost, type HostFailure, HostRefusal, replyOf } from '../src/platform/bridge/host-protocol'
import { relayDraw } from './draw-relay'
import { hostServices, type PageNews } from './host-services'
import { type KeyValueStore, openKeyValueStore } from './key-value-store'
import { openSharedTexts } from './shared-texts'

interface HostSettings {
  /** 0 takes any free port. */
  readonly port: number
  /** Where the books are kept, and files go in and out. */
  readonly folder: string
  /** The built page. */
  readonly pageFolder: string
}

interface Answer {
  readonly status: number
  readonly type: string
  readonly body: string | Buffer
}

/** Loopback only; the page; who may ask. */
export async function startServer({ port, folder, pageFolder }: HostSettings) {
  const token = randomUUID()
  const files = pageFiles(pageFolder, token)
  mkdirSync(folder, { recursive: true })
  const server = createServer().listen(port, '127.0.0.1')
  await once(server, 'listening')
  const address = server.address()
  const { origin, host } = new URL(`http://127.0.0.1:${typeof address === 'object' ? address?.port : port}`)

  const news: PageNews[] = []
  const store = openKeyValueStore(join(folder, 'books.sqlite'))
  const services = hostServices(store, openSharedTexts(join(folder, 'shared')), folder, (told) => news.push(told))

  async function answer(request: IncomingMessage): Promise<Answer> {
    const { headers, method, url = '/' } = request
    // Every web page can send requests to this machine, and give it a name of its own.
    if (headers.host !== host || (headers.origin ?? origin) !== origin) {
      return { status: 403, type: 'text/plain', body: `Open ${origin}` }
    }
    if (method === 'GET') return files.get(new URL(url, origin).pathname) ?? NOT_FOUND
    if (headers['x-host-token'] !== token) {
      return json(403, JSON.stringify(failure(new HostRefusal('page-outdated', '本机服务已重新启动，请刷新页面'))))
    }

    if (url === '/text') return textAnswer(store, await text(request))
    if (url === '/change') {
      const { key, version, ...change } = JSON.parse(await text(request))
      return json(
        200,
        replyOf(() => store.change(key, version, change)),
      )
    }
    if (url === '/draw') return json(200, await drawReply(await text(request), folder))
    if (url !== '/invoke') return NOT_FOUND
    const reply = answerHost(services, await text(request))
    // JSON has no line breaks of its own, so each line is a text.
    return json(200, [reply, ...news.splice(0).map((told) => JSON.stringify(told))].join('\n'))
  }

  server.on('request', async (request, response) => {
    try {
      const { status, type, body } = await answer(request)
      response.writeHead(status, { ...HEADERS, 'content-type': `${type}; charset=utf-8` }).end(body)
    } catch {
      // The page was closed in the middle of its request, or it was no request at all.
      response.destroy()
    }
  })

  return {
    origin,
    async close() {
      server.close()
      server.closeAllConnections()
      await once(server, 'close')
      store.close()
    },
  }
}

const HEADERS = {
  'cache-control': 'no-store',
  // In a frame of another page, clicks meant for that page would change the books.
  'content-security-policy': "frame-ancestors 'none'",
  'x-frame-options': 'DENY',
}

const json = (status: number, body: string): Answer => ({ status, type: 'application/json', body })
const NOT_FOUND: Answer = { status: 404, type: 'text/plain', body: 'Not found' }

const TYPES = new Map([
  ['.js', 'text/javascript'],
  ['.css', 'text/css'],
])

/** All that can be asked for, by its path; so no path leads anywhere else, nor to a page without its host object. */
function pageFiles(folder: string, token: string): ReadonlyMap<string, Answer> {
  const files = new Map<string, Answer>()
  for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    const type = TYPES.get(extname(name))
    if (type) files.set(`/${name.replaceAll('\\', '/')}`, { status: 200, type, body: readFileSync(join(folder, name)) })
  }
  const page = readFileSync(join(folder, 'page.html'), 'utf8')
  const hostObject = `<meta name="host-token" content="${token}" /><script type="module" src="/page-object.js"></script>`
  return files.set('/', { status: 200, type: 'text/html', body: page.replace('<script', `${hostObject}<script`) })
}

/** A long text as it is, behind its version. */
function textAnswer(store: KeyValueStore, key: string): Answer {
  const found = store.read(key)
  if (!found) return json(404, '{"ok":true,"value":null}')
  return { status: 200, type: 'text/plain', body: Buffer.concat([Buffer.from(`${found.version}\n`), found.bytes]) }
}

async function drawReply(request: string, folder: string): Promise<string> {
  try {
    return JSON.stringify({ ok: true, ...(await relayDraw(JSON.parse(request), folder)) })
  } catch (error) {
    return JSON.stringify(failure(error instanceof HostRefusal ? error : new HostRefusal()))
  }
}

const failure = ({ code, message }: HostRefusal): HostFailure => ({ ok: false, code, reason: message })

/** Why the host cannot start, and what helps, in a line. */
function whatToDo(error: unknown, port: string, folder: string): string {
  const { code = '', message } = error instanceof Error ? (error as NodeJS.ErrnoException) : { message: String(error) }
  if (code === 'EADDRINUSE') return `Port ${port} is taken. Is the app open already? Else choose another: PORT=4174`
  if (code === 'ERR_SOCKET_BAD_PORT') return `PORT has to be a number up to 65535, not ${port}`
  if (code === 'EACCES' && message.includes('listen')) return `Port ${port} is not allowed. Choose another: PORT=4174`
  if (/^SQLITE_(?:CORRUPT|NOTADB)/.test(code)) {
    return `The books in ${folder} are damaged. Move books.sqlite and the files named like it away, and put a copy back`
  }
  if (/^E(?:ACCES|ROFS|PERM|NOTDIR|EXIST)$|^SQLITE_(?:READONLY|CANTOPEN)/.test(code)) {
    return `The books cannot be kept in ${folder}. Choose another folder: BOOKS_FOLDER=/path/to/folder`
  }
  return `The app cannot start: ${message}`
}

// Tests start it themselves.
if (import.meta.env.MODE !== 'test') {
  const { PORT = '4173', BOOKS_FOLDER = join(homedir(), 'evening-books') } = process.env
  const pageFolder = fileURLToPath(new URL('../page', import.meta.url))
  process.umask(0o077) // the books are nobody else's business
  try {
    const server = await startServer({ port: Number(PORT), folder: BOOKS_FOLDER, pageFolder })
    // A save that is under way comes to its end.
    for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.once(signal, () => server.close())
    console.log(`The books are open at ${server.origin}`)
  } catch (error) {
    console.error(whatToDo(error, PORT, BOOKS_FOLDER))
    process.exit(1)
  }
}
