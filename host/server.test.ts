/*
 * Asks a running server over plain HTTP what it serves and whom it answers. One server on a free
 * port is shared by the tests, with a page folder of two small files inside its data folder. The
 * requests vary token, origin, host and path, and most are compared as one text of status and
 * body.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { request } from 'node:http'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { text } from 'node:stream/consumers'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { startServer } from './server'

const folder = mkdtempSync(join(tmpdir(), 'host-'))
const pageFolder = join(folder, 'page')
let server: Awaited<ReturnType<typeof startServer>>

beforeAll(async () => {
  mkdirSync(pageFolder)
  writeFileSync(join(pageFolder, 'page.html'), '<head><script src="/page.js"></script></head>')
  writeFileSync(join(pageFolder, 'page.js'), 'started()')
  server = await startServer({ port: 0, folder, pageFolder })
})
afterAll(async () => {
  // The server works in this folder, so it is closed before the folder goes.
  await server.close()
  rmSync(folder, { recursive: true })
})

/** Unlike `fetch`, it lets a test lie about the host and leaves the path as it is. */
function ask(path: string, headers: Record<string, string> = {}, body?: string): Promise<string> {
  return new Promise((answer, fail) => {
    const { hostname, port } = new URL(server.origin)
    // An empty text still makes a POST; a GET is sent just where no body is given.
    const options = { hostname, port, path, headers, method: body === undefined ? 'GET' : 'POST' }
    request(options, async (response) => answer(`${response.statusCode} ${await text(response)}`))
      .on('error', fail)
      .end(body)
  })
}

/**
 * Takes the token out of the served page, as the page object does. The query also shows that `/`
 * is found with parameters behind it.
 */
const tokenOfPage = async (): Promise<string> => /content="([^"]+)"/.exec(await ask('/?page=orders'))?.[1] ?? ''
const CAPABILITIES = '{"action":"capabilities"}'

test('the host object starts before the page, and only the page can ask', async () => {
  // The order in this pattern matters: token, then page object, then the page's own script, which
  // needs the host object when it starts.
  expect(await ask('/')).toMatch(/^200 .*"host-token".*page-object\.js.*page\.js/)
  expect(await ask('/page.js')).toBe('200 started()')

  const token = { 'x-host-token': await tokenOfPage() }
  expect(await ask('/invoke', token, CAPABILITIES)).toMatch(/^200 {"ok":true/)
  // A request without an origin passes, and so does one from the server's own.
  expect(await ask('/invoke', { ...token, origin: server.origin }, CAPABILITIES)).toMatch(/^200 {"ok":true/)
  // The token opens the way to the relay, which still refuses an address outside its list.
  expect(await ask('/draw', token, '{"url":"http://127.0.0.1/"}')).toContain('"draw-url-refused"')

  for (const path of ['/invoke', '/text', '/change']) {
    // Answered in the protocol's own form, so that the page can read the code; the refusals below
    // are plain text.
    expect(await ask(path, {}, CAPABILITIES)).toMatch(/^403 {"ok":false,"code":"page-outdated"/)
  }
  // A valid token does not help a request from another origin.
  expect(await ask('/invoke', { ...token, origin: 'http://elsewhere.example' }, CAPABILITIES)).toMatch(/^403 Open/)
  expect(await ask('/', { host: 'elsewhere.example' })).toMatch(/^403 Open/)
})

// The books lie one folder above the page, reached here by `..` as it is and with an encoded
// slash. The raw page.html is refused too: the page is had at `/`, where the token is put in.
test.each(['/books.sqlite', '/../books.sqlite', '/..%2fbooks.sqlite', '/page.html'])('%s is not served', async (path) =>
  expect(await ask(path)).toBe('404 Not found'),
)

test('no other page shows the app in a frame', async () => {
  // `ask` drops the headers, so this one uses `fetch`.
  const { headers } = await fetch(server.origin)
  expect(headers.get('content-security-policy')).toBe("frame-ancestors 'none'")
})

test('a request that makes no sense does not end the host', async () => {
  // The connection ends without an answer; the next request shows that the server still runs.
  await expect(ask('//')).rejects.toThrow()
  expect(await ask('/page.js')).toBe('200 started()')
})
