// Not built yet.
import type { HostEnvironment, PageCallbacks, RecoveredPricingFile } from './host-protocol'
import type { HostStorage } from './host-storage'

/** What the page wants to hear of. */
export interface PageHooks {
  onVisibility?(visible: boolean): void
  /** Only true keeps the app open. */
  onBack?(): unknown
  acceptSharedText?(text: string, id?: string): void
}

export interface TextClipboard {
  readText(): Promise<string>
  writeText(text: string): Promise<void>
}

/** The page's only road to the host. */
export interface NativePlatform extends PageCallbacks {
  readonly isNative: true
  readonly environment: HostEnvironment
  /** Why the app cannot work here; empty when it can. */
  readonly failureReason: string
  readonly visible: boolean
  readonly storage: HostStorage
  readonly clipboard: TextClipboard
  hasSharedTextReceipt(id: unknown): boolean
  /** True when the text is new. */
  commitSharedTextAsync(id: string, text: string): Promise<boolean>
  commitSharedText(id: string, text: string): boolean
  shareImage(dataUrl: string): Promise<void>
  importPricingFile(): Promise<string>
  exportPricingFile(text: string): Promise<true>
  setPricingFileRecoveryHandler(handler: (result: RecoveredPricingFile) => void): void
  fetch(url: string, options?: RequestInit): Promise<Response>
  ready(hooks?: PageHooks): void
}

export type Platform = NativePlatform | { readonly isNative: false }

/** Start checks, hooks, the bridge as one object. */
export function createNativePlatform(host = globalThis.AndroidNativeHost): Platform {
  return Object.freeze({ isNative: false })
}
