import type { DrawProvider } from '../../ledger/draws/draw-refresh'
import { type RememberedCopies, rememberCopies } from './copied-text'
import type { HostEnvironment, RecoveredPricingFile } from './host-protocol'
import type { KeyValueStorage } from './host-storage'
import type { NativePlatform, PageHooks } from './native-platform'

/** A picture as other apps are given it. */
export interface ImageFile {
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
