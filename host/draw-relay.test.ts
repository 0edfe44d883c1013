/*
 * Checks the draw relay twice over: through a real draw provider whose requests are handed
 * straight to `relayDraw`, and by direct calls. The tests share one temporary folder, where
 * draws.json is rewritten before the relay is asked to read it. In the last test a host is named,
 * so the file plays no part and a stubbed `fetch` stands for the service.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, afterEach, expect, test, vi } from 'vitest'
import { FALLBACK_DRAW_URL, PRIMARY_DRAW_URLS } from '../src/platform/bridge/draw-services'
import { createDrawProvider } from '../src/platform/draws/draw-provider'
import { relayDraw } from './draw-relay'

const folder = mkdtempSync(join(tmpdir(), 'draws-'))
afterAll(() => rmSync(folder, { recursive: true }))
afterEach(() => {
  vi.unstubAllEnvs()
  vi.unstubAllGlobals()
  // The modules read the environment while they load, so later imports must load them afresh.
  vi.resetModules()
})

const URL_OF_REGION = PRIMARY_DRAW_URLS.香港六合彩
const get = (url: string) => ({ url, method: 'GET', headers: {}, body: null })
const writeDraws = (text: string) => writeFileSync(join(folder, 'draws.json'), text)

test.each([false, true])('the page reads the draws of the file; from the second service: %s', async (isFirstDown) => {
  const provider = createDrawProvider(
    async (url, { method = 'GET', body } = {}) => {
      // With the first service down, the provider has to come to the fallback address by itself.
      if (isFirstDown && url !== FALLBACK_DRAW_URL) return new Response('', { status: 503 })
      // A missing body would become the text "undefined"; the relay reads the body just for the
      // fallback address, to find the region's `id`.
      const { status, headers, body: text } = await relayDraw({ ...get(url), method, body: String(body) }, folder)
      return new Response(text, { status, headers })
    },
    { isNative: true },
  )
  // The two services word this differently: the first gets "1,2,3,4,5,6,49" as one text, the
  // second the array itself.
  const draw = { drawDate: '2026-06-14', issue: '165', numbers: [1, 2, 3, 4, 5, 6, 49] }
  writeDraws(
    JSON.stringify([
      { ...draw, region: '老澳门六合彩', issue: '7' },
      { ...draw, region: '香港六合彩' },
    ]),
  )
  const asked = { expectedDate: '2026-06-14' }
  expect(await provider.fetch('香港六合彩', asked)).toMatchObject(draw)
  expect(await provider.fetch('老澳门六合彩', asked)).toMatchObject({ issue: '7' })
  // The file is valid but has no draw of this region, so the relay answers 200 with an empty list
  // and the provider raises the code.
  await expect(provider.fetch('新澳门六合彩', asked)).rejects.toMatchObject({ code: 'no-current-draw' })
})

// In turn: broken JSON, no array, an entry that is null, and an entry without date, issue and
// numbers.
test.each(['[', '{}', '[null]', '[{"region":"香港六合彩"}]'])('a file with %s is refused', async (text) => {
  writeDraws(text)
  await expect(relayDraw(get(URL_OF_REGION), folder)).rejects.toMatchObject({ code: 'draw-file-invalid' })
})

test('a named service is asked, and nobody else', async () => {
  vi.stubEnv('DRAW_PRIMARY_HOST', 'draws.example')
  vi.resetModules()
  const relay = await import('./draw-relay')
  const ask = vi.fn(async () => new Response('moved', { status: 302 }))
  vi.stubGlobal('fetch', ask)
  const url = URL_OF_REGION.replace('draws.invalid', 'draws.example')
  expect(await relay.relayDraw(get(url), folder)).toMatchObject({ status: 302, body: 'moved' })
  expect(ask).toHaveBeenCalledWith(url, expect.objectContaining({ method: 'GET', redirect: 'manual' }))

  // The last address was allowed before the modules were reloaded; now the list holds the named
  // host in its place.
  for (const other of ['http://127.0.0.1/', url.replace('pageSize=3', 'pageSize=4'), URL_OF_REGION]) {
    await expect(relay.relayDraw(get(other), folder)).rejects.toMatchObject({ code: 'draw-url-refused' })
  }
  expect(ask).toHaveBeenCalledOnce()
})
