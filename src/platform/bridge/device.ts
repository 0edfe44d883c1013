import type { DrawProvider } from '../../ledger/draws/draw-refresh'
import { PRICING_TRANSFER_MAX_BYTES, PRICING_TRANSFER_TOO_LARGE } from '../../ledger/settings/pricing-transfer'
import { type RememberedCopies, rememberCopies } from './copied-text'
import type { HostEnvironment, RecoveredPricingFile } from './host-protocol'
import type { KeyValueStorage } from './host-storage'
import type { NativePlatform, PageHooks } from './native-platform'

/** A picture as other apps are given it. */
interface ImageFile {
  readonly name: string
  readonly title: string
  /** Told when no file can be made of it. */
  readonly failure: string
}

/** All that a phone and a browser without host do differently. */
export interface Device extends RememberedCopies {
  readonly isNative: boolean
  readonly environment: HostEnvironment
  /** False while the host keeps the page hidden. */
  readonly visible: boolean
  readonly storage: KeyValueStorage
  /** Asks the services for draws, by whichever road there is. */
  readonly drawProvider: DrawProvider
  /** Lets one page write at a time, where the storage cannot compare. */
  readonly locks?: LockManager
  hasSharedTextReceipt(id: string): boolean
  commitSharedText(id: string, text: string): Promise<boolean>
  /** False when the device can hand on no picture, and the page has to show it. */
  shareImage(image: HTMLCanvasElement, file: ImageFile): Promise<boolean>
  /** The text of the file that the user chooses. */
  importPricingFile(): Promise<string>
  /** Answers with what to tell the user. */
  exportPricingFile(text: string): Promise<string>
  setPricingFileRecoveryHandler(handler: (result: RecoveredPricingFile) => void): void
  /** The page is drawn; without hooks it only wants to be seen. */
  ready(hooks?: PageHooks): void
}

/** Storage, clipboard, files, pictures on the phone. */
export function phoneDevice(platform: NativePlatform, drawProvider: DrawProvider): Device {
  return {
    isNative: true,
    environment: platform.environment,
    get visible() {
      return platform.visible
    },
    storage: platform.storage,
    ...rememberCopies(platform.clipboard, platform.storage),
    drawProvider,
    hasSharedTextReceipt: platform.hasSharedTextReceipt,
    commitSharedText: platform.commitSharedTextAsync,
    async shareImage(image) {
      await platform.shareImage(image.toDataURL('image/png'))
      return true
    },
    importPricingFile: platform.importPricingFile,
    async exportPricingFile(text) {
      await platform.exportPricingFile(text)
      return '赔率文件已保存'
    },
    setPricingFileRecoveryHandler: platform.setPricingFileRecoveryHandler,
    ready: platform.ready,
  }
}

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

async function pricingText(file: File): Promise<string> {
  if (file.size > PRICING_TRANSFER_MAX_BYTES) throw new Error(PRICING_TRANSFER_TOO_LARGE)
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
