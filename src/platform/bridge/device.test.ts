import { afterEach, expect, test, vi } from 'vitest'
import { phoneDevice } from './device'
import { hostForTests } from './host-for-tests'
import { createNativePlatform } from './native-platform'

afterEach(() => {
  vi.unstubAllGlobals()
  globalThis.AndroidNativePlatform = undefined
})

test('the phone takes pictures and odds, knows what the app has copied, and tells when it hides the page', async () => {
  vi.stubGlobal('location', { origin: 'http://127.0.0.1:4173' })
  vi.stubGlobal('document', { documentElement: { classList: { add: () => {} } } })
  vi.stubGlobal('Worker', class {})
  const host = hostForTests()
  const platform = createNativePlatform(host)
  if (!platform.isNative) throw new Error('no host')
  host.page = platform
  const device = phoneDevice(platform, { fetch: async () => null })

  const image = { toDataURL: (type: string) => `data:${type};base64,AA==` } as HTMLCanvasElement
  expect(await device.shareImage(image, { name: '订单表单.png', title: '订单表单' })).toBe(true)
  expect(host.sharedImages).toEqual(['data:image/png;base64,AA=='])
  expect(await device.exportPricingFile('{}')).toBe('赔率文件已保存')
  expect(host.savedPricingFiles).toEqual(['{}'])

  await device.clipboard.writeText('水钱:1')
  expect([await device.clipboard.readText(), device.copiedText]).toEqual(['水钱:1', '水钱:1'])

  platform.setVisible(false)
  expect(device.visible).toBe(false)
})
