import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { type Device, phoneDevice } from './device'
import { type HostForTests, hostForTests } from './host-for-tests'
import { createNativePlatform, type NativePlatform } from './native-platform'

beforeEach(() => {
  vi.stubGlobal('location', { origin: 'http://127.0.0.1:4173' })
  vi.stubGlobal('document', { documentElement: { classList: { add: () => {} } } })
  vi.stubGlobal('Worker', class {})
})
afterEach(() => {
  vi.unstubAllGlobals()
  globalThis.AndroidNativePlatform = undefined
})

function startPage(host: HostForTests): { platform: NativePlatform; device: Device } {
  const platform = createNativePlatform(host)
  if (!platform.isNative) throw new Error('no host')
  host.page = platform
  return { platform, device: phoneDevice(platform, { fetch: async () => null }) }
}

test('the phone takes pictures and odds, knows what the app has copied, and tells when it hides the page', async () => {
  const host = hostForTests()
  const { platform, device } = startPage(host)

  const image = { toDataURL: (type: string) => `data:${type};base64,AA==` } as HTMLCanvasElement
  expect(await device.shareImage(image, { name: '订单表单.png', title: '订单表单', failure: '' })).toBe(true)
  expect(host.sharedImages).toEqual(['data:image/png;base64,AA=='])
  expect(await device.exportPricingFile('{}')).toBe('赔率文件已保存')
  expect(host.savedPricingFiles).toEqual(['{}'])

  await device.clipboard.writeText('水钱:1')
  expect([await device.clipboard.readText(), device.hasCopied('水钱:1')]).toEqual(['水钱:1', true])

  platform.setVisible(false)
  expect(device.visible).toBe(false)
})

test('what the app has copied is known after a restart, but not stored', async () => {
  const host = hostForTests()
  await startPage(host).device.clipboard.writeText('水钱:1')
  const { device } = startPage(host)
  expect(['水钱:1', '水钱:2'].map(device.hasCopied)).toEqual([true, false])
  expect([...host.stored.values()].join()).not.toContain('水钱')
})
