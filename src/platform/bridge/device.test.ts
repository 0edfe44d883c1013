/*
 * Runs both devices: the phone's on a fake host with a real platform between them, and the
 * browser's on stubbed globals. The phone tests go through startPage, where a second call on the
 * same host plays a restart. The browser tests share one fake element, whose click offers the
 * files in chosen and is recorded in clicked, so chosen has to be filled before an import.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { browserDevice, type Device, phoneDevice } from './device'
import { type HostForTests, hostForTests } from './host-for-tests'
import { createNativePlatform, type NativePlatform } from './native-platform'

let chosen: File[] = []
const clicked: object[] = []

beforeEach(() => {
  vi.stubGlobal('location', { origin: 'http://127.0.0.1:4173' })
  vi.stubGlobal('document', {
    documentElement: { classList: { add: () => {} } },
    createElement: () => ({
      click() {
        clicked.push(this)
        Object.assign(this, { files: chosen })
        if ('onchange' in this && this.onchange instanceof Function) this.onchange()
      },
    }),
  })
  vi.stubGlobal('Worker', class {})
  vi.stubGlobal('localStorage', {})
  vi.stubGlobal('navigator', {})
})
afterEach(() => {
  vi.unstubAllGlobals()
  // unstubAllGlobals puts back what stubGlobal replaced; this property is not among the stubs
  // above, so it is cleared by hand.
  globalThis.AndroidNativePlatform = undefined
})

/**
 * What was stored stays with the host, while platform and device are new with each call. host.page
 * then points to the latest platform.
 */
function startPage(host: HostForTests): { platform: NativePlatform; device: Device } {
  const platform = createNativePlatform(host)
  if (!platform.isNative) throw new Error('no host')
  host.page = platform
  return { platform, device: phoneDevice(platform, { fetch: async () => null }) }
}

test('the phone takes pictures and odds, knows what the app has copied, and tells when it hides the page', async () => {
  const host = hostForTests()
  const { platform, device } = startPage(host)

  // The phone's route needs toDataURL alone. Echoing the type into the address shows that PNG was
  // asked for.
  const image = { toDataURL: (type: string) => `data:${type};base64,AA==` } as HTMLCanvasElement
  expect(await device.shareImage(image, { name: '订单表单.png', title: '订单表单', failure: '' })).toBe(true)
  expect(host.sharedImages).toEqual(['data:image/png;base64,AA=='])
  expect(await device.exportPricingFile('{}')).toBe('赔率文件已保存')
  expect(host.savedPricingFiles).toEqual(['{}'])

  await device.clipboard.writeText('水钱:1')
  expect([await device.clipboard.readText(), device.hasCopied('水钱:1')]).toEqual(['水钱:1', true])

  platform.setVisible(false)
  // device.visible is a getter, so it follows a change made after the device was built; a value
  // copied at creation would still be true.
  expect(device.visible).toBe(false)
})

test('what the app has copied is known after a restart, but not stored', async () => {
  const host = hostForTests()
  await startPage(host).device.clipboard.writeText('水钱:1')
  const { device } = startPage(host)
  // The second device has copied nothing itself and knows the first text by its stored mark. One
  // different character gives another mark.
  expect(['水钱:1', '水钱:2'].map(device.hasCopied)).toEqual([true, false])
  expect([...host.stored.values()].join()).not.toContain('水钱')
})

const inBrowser = () => browserDevice({ fetch: async () => null })

test('a chosen file is read, unless it is larger than 1 MB', async () => {
  chosen = [new File(['{"profiles":[]}'], '赔率.json')]
  expect(await inBrowser().importPricingFile()).toBe('{"profiles":[]}')
  chosen = [new File(['x'.repeat(1_048_576)], '赔率.json')]
  expect(await inBrowser().importPricingFile()).toHaveLength(1_048_576)
  // Limit and message are imported by device.ts, so the literal size and text here notice when
  // either changes.
  chosen = [new File(['x'.repeat(1_048_577)], '赔率.json')]
  await expect(inBrowser().importPricingFile()).rejects.toThrow('赔率配置文件超过 1 MB')
})

test('odds are downloaded', async () => {
  let file: Blob | undefined
  // The blob is kept on its way into the address, for the link itself carries just the address and
  // the file name.
  vi.spyOn(URL, 'createObjectURL').mockImplementation((blob) => {
    file = blob instanceof Blob ? blob : undefined
    return 'blob:odds'
  })
  expect(await inBrowser().exportPricingFile('{}')).toBe('赔率文件已导出')
  expect(clicked.at(-1)).toMatchObject({ href: 'blob:odds', download: 'Kestrune赔率配置.json' })
  expect(await file?.text()).toBe('{}')
})

test('a picture is shared as a file where the browser can, else the page has to show it', async () => {
  const share = vi.fn()
  const image = (png: Blob | null) => ({ toBlob: (done: BlobCallback) => done(png) }) as HTMLCanvasElement
  const file = { name: '订单表单.png', title: '订单表单', failure: 'PNG生成失败' }
  // navigator is still empty here: the optional call of canShare gives undefined, which counts as
  // no, and share is never reached.
  expect(await inBrowser().shareImage(image(new Blob()), file)).toBe(false)

  vi.stubGlobal('navigator', { canShare: () => true, share })
  expect(await inBrowser().shareImage(image(new Blob()), file)).toBe(true)
  expect(share).toHaveBeenCalledWith({ title: '订单表单', files: [expect.objectContaining({ name: '订单表单.png' })] })
  // A null blob fails before canShare is asked, so a browser that can share gets no empty file.
  await expect(inBrowser().shareImage(image(null), file)).rejects.toThrow('PNG生成失败')
})
