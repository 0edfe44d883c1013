import type { DrawProvider } from '../../ledger/draws/draw-refresh'
import { rememberCopies } from './copied-text'
import type { Device, ImageFile } from './device'

/** The same in a browser without host. No app shares texts with it, and nothing outlives the page. */
export function browserDevice(drawProvider: DrawProvider): Device {
  const chooser = document.createElement('input')
  chooser.type = 'file'
  chooser.accept = '.json,application/json'

  return {
    isNative: false,
    environment: {},
    visible: true,
    storage: localStorage,
    ...rememberCopies(navigator.clipboard, localStorage),
    drawProvider,
    locks: navigator.locks,
    hasSharedTextReceipt: () => false,
    commitSharedText: async () => false,
    shareImage,
    importPricingFile: async () => pricingText(await chosenFile(chooser)),
    async exportPricingFile(text) {
      download(new Blob([text], { type: 'application/json;charset=utf-8' }), 'Kestrune赔率配置.json')
      return '赔率文件已导出'
    },
    setPricingFileRecoveryHandler: () => {},
    ready: () => {},
  }
}

async function shareImage(image: HTMLCanvasElement, { name, title, failure }: ImageFile): Promise<boolean> {
  const png = await new Promise<Blob | null>((encoded) => image.toBlob(encoded, 'image/png'))
  if (!png) throw new Error(failure)

  const files = [new File([png], name, { type: 'image/png' })]
  if (!navigator.canShare?.({ files })) return false
  await navigator.share({ files, title })
  return true
}

/** Who closes the chooser without a file is not answered, for then nothing is to happen. */
function chosenFile(chooser: HTMLInputElement): Promise<File> {
  return new Promise((choose) => {
    chooser.onchange = () => {
      const file = chooser.files?.[0]
      if (file) choose(file)
    }
    chooser.value = '' // or the same file again would be no change
    chooser.click()
  })
}

const MOST_BYTES = 1_048_576

async function pricingText(file: File): Promise<string> {
  if (file.size > MOST_BYTES) throw new Error('赔率配置文件超过 1 MB')
  try {
    return await file.text()
  } catch {
    throw new Error('赔率文件读取失败，请重试')
  }
}

function download(file: Blob, name: string): void {
  const link = document.createElement('a')
  link.href = URL.createObjectURL(file)
  link.download = name
  link.click()
  setTimeout(() => URL.revokeObjectURL(link.href), 1000)
}
