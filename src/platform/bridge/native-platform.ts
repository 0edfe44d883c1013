import { createDrawRequests } from './draw-requests'
import { createHostCalls, type HostCalls } from './host-calls'
import type {
  HostCapabilities,
  HostEnvironment,
  HostObject,
  PageCallbacks,
  RecoveredPricingFile,
} from './host-protocol'
import { createHostStorage, type HostStorage } from './host-storage'
import { createInputDraft, type InputDraft } from './input-draft'
import { createPricingFiles } from './pricing-files'
import { createStorageQueue } from './storage-queue'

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

type Platform = NativePlatform | { readonly isNative: false }

declare global {
  interface ImportMetaEnv {
    /** Where a phone's web view finds the app's own files, such as https://app.example. */
    readonly VITE_APP_ORIGIN?: string
  }
}

/** Start checks, hooks, the bridge as one object. The host finds it under its global name. */
export function createNativePlatform(host = globalThis.AndroidNativeHost): Platform {
  const platform = host ? connectHost(host) : Object.freeze({ isNative: false } as const)
  globalThis.AndroidNativePlatform = platform
  return platform
}

function connectHost(host: HostObject): NativePlatform {
  let hooks: PageHooks = {}
  let visible = true
  const calls = createHostCalls(host)
  const queue = createStorageQueue(calls)
  const draft = createInputDraft(calls, createHostStorage(calls, queue))
  const draws = createDrawRequests(calls, () => visible)
  const files = createPricingFiles(calls)
  const environment = checkStart(calls, draft)

  // The style sheet fills the whole phone with the page.
  document.documentElement.classList.add('android-native')

  return Object.freeze({
    isNative: true,
    environment,
    get failureReason() {
      return calls.failureReason
    },
    get visible() {
      return visible
    },

    storage: draft.storage,
    receiveStorage: queue.receiveStorage,
    hasSharedTextReceipt: draft.hasSharedTextReceipt,
    commitSharedTextAsync: draft.commitSharedTextAsync,
    commitSharedText: draft.commitSharedText,
    clipboard: {
      readText: async () => calls.ask('clipboard.read', {}),
      async writeText(text) {
        calls.ask('clipboard.write', { text: String(text) })
      },
    },
    async shareImage(dataUrl) {
      calls.ask('image.share', { dataUrl })
    },
    ...files,
    fetch: draws.fetch,
    receive: draws.receive,

    ready(newHooks = {}) {
      hooks = newHooks
      hooks.onVisibility?.(visible)
      calls.ask('ready', {})
    },
    setVisible(value) {
      visible = Boolean(value)
      if (!visible) draws.cancelAll()
      hooks.onVisibility?.(visible)
    },
    back() {
      if (hooks.onBack?.() !== true) calls.ask('finish', {})
    },
    acceptSharedText(text, id) {
      if (typeof text === 'string') hooks.acceptSharedText?.(text, id)
    },
  } satisfies NativePlatform)
}

/** The first check that fails stops the app; the page is drawn all the same and shows the reason. */
function checkStart(calls: HostCalls, draft: InputDraft): HostEnvironment {
  let environment: HostEnvironment = {}
  try {
    if (!isOwnOrigin(location.origin)) throw new Error('Android系统接口拒绝非应用页面')
    if (!hasFacilities()) {
      throw new Error('Android System WebView 版本过旧或能力不可用，请更新系统 WebView 后重试；原数据未改动')
    }
    const capabilities: Partial<HostCapabilities> = calls.ask('capabilities', {}) ?? {}
    environment = capabilities.environment ?? {}
    if (capabilities.protocolVersion !== 1 || capabilities.persistence !== 'sqlite') {
      throw new Error('Android系统接口版本不匹配，已停止写入')
    }
    draft.readInput()
  } catch (error) {
    calls.stopBecauseOf(error)
  }
  return environment
}

/** Without a setting the page is made for the small host, which serves it on this machine at any port. */
const isOwnOrigin = (origin: string): boolean =>
  APP_ORIGIN ? origin === APP_ORIGIN : /^http:\/\/127\.0\.0\.1(?::\d+)?$/.test(origin)

const APP_ORIGIN = import.meta.env.VITE_APP_ORIGIN

const hasFacilities = (): boolean =>
  [
    globalThis.structuredClone,
    Array.prototype.at,
    String.prototype.replaceAll,
    globalThis.crypto?.randomUUID,
    globalThis.Worker,
  ].every((facility) => typeof facility === 'function')
