/*
 * Checks that on the native platform both the transport's requests and its connection state follow
 * the origin the app was loaded from. A test host stands behind a real native platform; globals
 * are stubbed in each case and removed afterwards.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { hostForTests } from '../bridge/host-for-tests'
import { createNativePlatform } from '../bridge/native-platform'
import { createDrawTransport } from './draw-transport'

afterEach(() => {
  vi.unstubAllGlobals()
  globalThis.AndroidNativePlatform = undefined
})

test.each([
  ['http://127.0.0.1:4173', true],
  ['https://elsewhere.example', false],
])('on the phone the host asks, unless the app at %s could not start', async (origin, works) => {
  vi.stubGlobal('location', { origin })
  vi.stubGlobal('document', { documentElement: { classList: { add: () => {} } } })
  vi.stubGlobal('Worker', class {})
  const host = hostForTests()
  const platform = createNativePlatform(host)
  if (platform.isNative) host.page = platform

  const { fetch, bridge } = createDrawTransport(platform)
  expect([bridge.isConnected(), await bridge.checkHealth()]).toEqual([works, works])
  // A 404 is success here: the host answered instead of refusing the page.
  const outcome = fetch('https://draws.invalid/any').then(({ status }) => status)
  if (works) expect(await outcome).toBe(404)
  else await expect(outcome).rejects.toThrow('Android系统接口拒绝非应用页面')
})
