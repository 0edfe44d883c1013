/*
 * Runs the page's native bridge in Chromium against a real server, with the page object built by
 * Vite between them. One long test shares a tab, a folder and a port, and its steps build on each
 * other: first the actions, then a server that stops and comes back, then a reload and the way
 * back out. What happens in the page is turned into plain values there, and the expectations are
 * checked here.
 */
import { mkdirSync, mkdtempSync, readdirSync, rmSync, utimesSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { build } from 'vite'
import { afterAll, beforeAll, expect } from 'vitest'
import type { createNativePlatform, NativePlatform } from '../src/platform/bridge/native-platform'
import { chromiumTest } from '../src/ui/controls/chromium-for-tests'
import { startServer } from './server'

/**
 * These two exist in the browser alone. The functions given to `evaluate` run there and can use
 * nothing else from this module.
 */
declare const tested: { readonly createNativePlatform: typeof createNativePlatform }
declare const platform: NativePlatform

const folder = mkdtempSync(join(tmpdir(), 'host-'))
const pageFolder = join(folder, 'page')
const entry = 'host/page-object.ts'

beforeAll(async () => {
  const lib = { entry, formats: ['es' as const], fileName: 'page-object' }
  await build({ configFile: false, logLevel: 'error', build: { outDir: pageFolder, emptyOutDir: true, lib } })
  mkdirSync(join(folder, 'shared'))
  for (const [time, name] of ['second.txt', 'first.txt'].entries()) {
    // second.txt is written first but dated 9 seconds, first.txt 8. So the order has to come from
    // the file times and not from the order of writing.
    writeFileSync(join(folder, 'shared', name), name)
    utimesSync(join(folder, 'shared', name), 9 - time, 9 - time)
  }
})
afterAll(() => rmSync(folder, { recursive: true }))

// The page's own bridge, in a real browser, over the real host.
chromiumTest('src/platform/bridge/native-platform.ts')('the bridge meets what it expects', async ({ tab, script }) => {
  // Written after the build, which empties this folder.
  writeFileSync(
    join(pageFolder, 'page.html'),
    '<body><i class="preview-shell"></i><script type="module" src="/page.js"></script>',
  )
  writeFileSync(join(pageFolder, 'page.js'), `${script}\nglobalThis.platform = tested.createNativePlatform()`)
  let server = await startServer({ port: 0, folder, pageFolder })
  // Port 0 lets the system choose. The number is kept because the second server must stand at the
  // same address for the open page.
  const port = Number(new URL(server.origin).port)
  await tab.unrouteAll()
  await tab.goto(server.origin)

  const told = await tab.evaluate(async () => {
    const failure = (error: { code?: string }) => error.code
    const { storage, clipboard } = platform
    await storage.setItemAsync('a', '一\n二')
    // Six UTF-16 units times 20,000 make 120,000, well above the 65,536 from which the page object
    // sends a Blob.
    const long = '鼠各10👍'.repeat(20_000)
    await storage.setItemAsync('long', long)
    await storage.setItemAsync('long', `${long}！`)
    // Differs from the text before at both ends, so there is no common part to leave out and the
    // whole text travels.
    await storage.setItemAsync('long', `马${long}`)
    await clipboard.writeText('copied')
    // Settles after the commit, so the shared file must be gone by the time `evaluate` returns.
    const shared = new Promise((accept) => {
      platform.ready({
        acceptSharedText: (text, id = '') => accept(platform.commitSharedTextAsync(id, text).then(() => text)),
      })
    })
    return {
      reason: platform.failureReason,
      stored: [storage.getItem('a'), await storage.getItemAsync('b')],
      conflict: await storage.compareAndSetItem('a', 'else', 'mine').catch(failure),
      isLongStored: (await storage.getItemAsync('long')) === `马${long}`,
      longConflict: await storage.compareAndSetItem('long', `${long}！`, long).catch(failure),
      clipboard: await clipboard.readText(),
      cancelled: await platform.importPricingFile().catch(failure),
      exported: await platform.exportPricingFile('{}'),
      refusedDraw: await platform.fetch('https://elsewhere.example/').catch(failure),
      shared: await shared,
    }
  })
  expect(told).toEqual({
    reason: '',
    stored: ['一\n二', null],
    conflict: 'storage-conflict',
    isLongStored: true,
    longConflict: 'storage-conflict',
    clipboard: 'copied',
    cancelled: 'pricing-file-cancelled',
    exported: true,
    refusedDraw: 'draw-url-refused',
    shared: 'first.txt',
  })
  expect(readdirSync(join(folder, 'shared'))).toEqual(['second.txt'])

  // Until now the folder was empty, which is why the import above counted as cancelled.
  writeFileSync(join(folder, 'pricing', 'odds.json'), '{"odds":1}')
  await tab.evaluate(() => platform.shareImage(document.createElement('canvas').toDataURL('image/png')))
  expect(await tab.evaluate(() => platform.importPricingFile())).toBe('{"odds":1}')
  // Cuts off the time before the space. The export was saved in the earlier step and so sorts
  // before the picture.
  expect(readdirSync(join(folder, 'saved')).map((name) => name.split(' ')[1])).toEqual([
    'Kestrune赔率配置.json',
    '图片.png',
  ])

  // The sample arrives through the global callback a second later; the promise makes `evaluate`
  // wait for it.
  const readPicture = `new Promise((apply) => {
    globalThis.__vorlikVisionApply = (ticket, text) => apply(text)
    VorlikVision.choose('特码01各10', '1')
  })`
  expect(await tab.evaluate(readPicture)).toMatch(/^特码01各10\n\n\S/)

  const save = () => tab.evaluate(() => platform.storage.setItemAsync('a', 'new').catch(({ code }) => code))
  await server.close()
  // A broken connection does not tell whether the text was stored, so the page may claim neither
  // success nor failure.
  expect(await save()).toBe('storage-result-unknown')
  const read = () => tab.evaluate(async () => platform.storage.getItem('a')).catch(String)
  // Reading waits for its answer and changes nothing, so here the page can say plainly that the
  // host has stopped.
  expect(await read()).toContain('本机服务已停止')
  server = await startServer({ port, folder, pageFolder })
  // The page still sends the token of the first server, which the new one does not accept; the
  // reload below fetches a fresh one.
  expect(await save()).toBe('page-outdated')

  await tab.reload()
  // Neither attempt to save "new" got through.
  expect(await tab.evaluate(() => platform.storage.getItem('a'))).toBe('一\n二')
  await tab.evaluate(() => platform.ready({ onBack: () => document.body.append('back') }))
  await tab.mouse.click(1, 1) // a page that nobody has touched cannot hold the browser back
  // Going back uses up the history entry that the page object added. The page then finishes, and
  // since no script opened this tab, it ends at about:blank.
  await tab.goBack()
  await tab.waitForURL('about:blank')
  await server.close()
})
