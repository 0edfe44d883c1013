/*
 * Drives the page's side of the bridge against a fake host and checks the start, the hooks and
 * what reaches that host. A test builds a host, may change it, and hands it to start, which
 * connects the page and gives the host its way back through host.page. The start checks run while
 * the platform is created, so globals, capabilities and stored drafts have to be in place before
 * that call.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { type HostForTests, hostForTests } from './host-for-tests'
import { createNativePlatform, type NativePlatform } from './native-platform'

const marked = vi.fn()

beforeEach(() => {
  // A loopback origin passes the origin check at any port as long as no app origin is configured.
  vi.stubGlobal('location', { origin: 'http://127.0.0.1:4173' })
  vi.stubGlobal('document', { documentElement: { classList: { add: marked } } })
  // An empty class will do: the start check only asks whether Worker is a function.
  vi.stubGlobal('Worker', class {})
})
afterEach(() => {
  vi.unstubAllGlobals()
  // createNativePlatform assigns this global itself, so undoing the stubs does not remove it.
  globalThis.AndroidNativePlatform = undefined
})

function start(host: HostForTests = hostForTests()): { host: HostForTests; platform: NativePlatform } {
  const platform = createNativePlatform(host)
  // Narrows the union, so the tests get a NativePlatform without checking again.
  if (!platform.isNative) throw new Error('no host')
  host.page = platform
  return { host, platform }
}

const withCapabilities = (capabilities: object): HostForTests => {
  const host = hostForTests()
  const { invoke } = host
  host.invoke = (request) => {
    // The fake host still handles each request, the one for capabilities too; only that reply is
    // exchanged.
    const reply = invoke(request)
    return request.includes('capabilities') ? JSON.stringify({ ok: true, value: capabilities }) : reply
  }
  return host
}

test('without a host there is no more than that', () => {
  expect(createNativePlatform()).toEqual({ isNative: false })
  expect(globalThis.AndroidNativePlatform).toEqual({ isNative: false })
})

test('the host finds the page, which reads and writes through it', async () => {
  const { host, platform } = start(
    withCapabilities({ protocolVersion: 1, persistence: 'sqlite', environment: { androidSdk: 34 } }),
  )
  expect(globalThis.AndroidNativePlatform).toBe(platform)
  expect(marked).toHaveBeenCalledWith('android-native')
  expect([platform.failureReason, platform.environment]).toEqual(['', { androidSdk: 34 }])

  await platform.storage.setItemAsync('book', 'text')
  await platform.clipboard.writeText('copied')
  await platform.shareImage('data:image/png;base64,')
  expect(await platform.clipboard.readText()).toBe('copied')
  expect([host.stored.get('book'), host.sharedImages]).toEqual(['text', ['data:image/png;base64,']])
})

test.each(['https://evil.example', 'http://127.0.0.1.evil.example', 'http://localhost:4173'])(
  'a page from %s gets nothing but a reason',
  async (origin) => {
    vi.stubGlobal('location', { origin })
    const { host, platform } = start()
    expect(platform.failureReason).toBe('Android系统接口拒绝非应用页面')
    await expect(platform.clipboard.readText()).rejects.toThrow('Android系统接口拒绝非应用页面')
    platform.ready()
    // The origin check fails before capabilities are asked for, and the clipboard read is refused
    // on the page's side, so ready is the one request that arrives.
    expect(host.asked).toEqual(['ready'])
  },
)

test('a web view without workers is too old', () => {
  vi.stubGlobal('Worker', undefined)
  expect(start().platform.failureReason).toMatch('WebView 版本过旧')
})

test.each([{ protocolVersion: 2, persistence: 'sqlite' }, { protocolVersion: 1, persistence: 'memory' }, {}])(
  'no writing to a host of another kind: %j',
  (capabilities) => {
    const { platform } = start(withCapabilities({ ...capabilities, environment: { androidSdk: 34 } }))
    expect(platform.failureReason).toBe('Android系统接口版本不匹配，已停止写入')
    // The environment is taken over before the version is checked, so it is known even when the
    // start fails.
    expect(platform.environment).toEqual({ androidSdk: 34 })
  },
)

test('an entry draft that cannot be read stops the app', () => {
  const host = hostForTests()
  // Has to be stored before start, because the draft is read during the start checks.
  host.stored.set('orvelle-android-native-input-v1', '{"version":2}')
  expect(start(host).platform.failureReason).toBe('手机录单草稿结构无法读取，原数据已保留')
})

test('a page that is hidden drops its draws before it hears of it', async () => {
  const { host, platform } = start()
  // With no answers coming, only hiding the page can settle the two draws.
  host.silent = true
  const draws = Promise.allSettled([platform.fetch('https://draws.invalid/'), platform.fetch('https://draws.invalid/')])
  const heard: unknown[] = []
  // The list is copied at each call, so it shows what had been cancelled at that moment.
  platform.ready({ onVisibility: (visible) => heard.push(visible, [...host.cancelledDraws]) })
  platform.setVisible(false)
  expect(heard).toEqual([true, [], false, ['draw-1', 'draw-2']])
  expect(platform.visible).toBe(false)
  expect((await draws).map(({ status }) => status)).toEqual(['rejected', 'rejected'])
})

test.each([
  [undefined, true],
  [{ onBack: () => true }, false],
  [{ onBack: () => 'yes' }, true],
])('back with %j closes the app: %s', (hooks, closes) => {
  const { host, platform } = start()
  // The next ready replaces these hooks as a whole; called with undefined it leaves no onBack, and
  // back closes the app.
  platform.ready({ onBack: () => true })
  platform.ready(hooks)
  platform.back()
  expect(host.asked.includes('finish')).toBe(closes)
})

test('a shared text reaches the page with its receipt id', () => {
  const { platform } = start()
  const acceptSharedText = vi.fn()
  // No hooks are set before ready, so this text is dropped and not kept for later.
  platform.acceptSharedText('too early', 'a')
  platform.ready({ acceptSharedText })
  platform.acceptSharedText('特码 01各10', 'b')
  // @ts-expect-error
  platform.acceptSharedText(null, 'c')
  expect(acceptSharedText.mock.calls).toEqual([['特码 01各10', 'b']])
})
