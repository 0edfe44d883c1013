/*
 * Chooses how draws are fetched: through the preview bridge in a browser, or through the native
 * platform behind an object of the same shape.
 */
import type { Platform } from '../bridge/native-platform'
import { createPreviewDrawBridge, type DrawBridge, type DrawFetch } from './preview-draw-bridge'

export type { DrawBridge, DrawFetch }

/** By host or by preview bridge. */
export function createDrawTransport(platform: Platform): { readonly fetch: DrawFetch; readonly bridge: DrawBridge } {
  if (!platform.isNative) return createPreviewDrawBridge()

  const isConnected = (): boolean => platform.failureReason === ''
  return {
    fetch: platform.fetch,
    bridge: Object.freeze({
      source: 'Android原生独立开奖网络',
      checkHealth: async () => isConnected(),
      isConnected,
      // Nothing has to be kept alive on this path, so these two only satisfy the shared type.
      startKeepAlive: () => true,
      stopKeepAlive: () => {},
    }),
  }
}
