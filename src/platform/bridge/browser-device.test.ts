/*
 * Runs the browser's device on stubbed globals: reading a chosen file, downloading odds and
 * sharing a picture. One fake element serves as file chooser and as download link; its click hands
 * over whatever stands in chosen, so a test fills that before it calls. Each call makes a new
 * device, after the stubs are set, because the device takes storage, clipboard and locks from the
 * globals when it is created.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { browserDevice } from './browser-device'

let chosen: File[] = []
const clicked: object[] = []
const device = () => browserDevice({ fetch: async () => null })

beforeEach(() => {
  vi.stubGlobal('localStorage', {})
  vi.stubGlobal('navigator', {})
  vi.stubGlobal('document', {
    createElement: () => ({
      // Files must be in place before onchange runs, since the handler reads files[0] at once and
      // would otherwise leave the import waiting.
      click() {
        clicked.push(this)
        Object.assign(this, { files: chosen })
        if ('onchange' in this && this.onchange instanceof Function) this.onchange()
      },
    }),
  })
})
afterEach(() => vi.unstubAllGlobals())

test('a chosen file is read, unless it is larger than 1 MB', async () => {
  chosen = [new File(['{"profiles":[]}'], '赔率.json')]
  expect(await device().importPricingFile()).toBe('{"profiles":[]}')
  // Exactly 1,048,576 bytes pass, for the check is size > limit; one more is refused before the
  // file is read.
  chosen = [new File(['x'.repeat(1_048_576)], '赔率.json')]
  expect(await device().importPricingFile()).toHaveLength(1_048_576)
  chosen = [new File(['x'.repeat(1_048_577)], '赔率.json')]
  await expect(device().importPricingFile()).rejects.toThrow('赔率配置文件超过 1 MB')
})

test('odds are downloaded', async () => {
  let file: Blob | undefined
  vi.spyOn(URL, 'createObjectURL').mockImplementation((blob) => {
    file = blob instanceof Blob ? blob : undefined
    return 'blob:odds'
  })
  expect(await device().exportPricingFile('{}')).toBe('赔率文件已导出')
  expect(clicked.at(-1)).toMatchObject({ href: 'blob:odds', download: 'Kestrune赔率配置.json' })
  expect(await file?.text()).toBe('{}')
})

test('a picture is shared as a file where the browser can, else the page has to show it', async () => {
  const share = vi.fn()
  const image = (png: Blob | null) => ({ toBlob: (done: BlobCallback) => done(png) }) as HTMLCanvasElement
  const file = { name: '订单表单.png', title: '订单表单', failure: 'PNG生成失败' }
  expect(await device().shareImage(image(new Blob()), file)).toBe(false)

  vi.stubGlobal('navigator', { canShare: () => true, share })
  expect(await device().shareImage(image(new Blob()), file)).toBe(true)
  expect(share).toHaveBeenCalledWith({ title: '订单表单', files: [expect.objectContaining({ name: '订单表单.png' })] })
  await expect(device().shareImage(image(null), file)).rejects.toThrow('PNG生成失败')
})
