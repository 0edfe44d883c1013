// Not built yet.
import type { Platform } from '../bridge/native-platform'

export type DrawFetch = (url: string, options?: RequestInit) => Promise<Response>

/** Tells whether draws can be asked for at all. */
export interface DrawBridge {
  readonly source: string
  checkHealth(): Promise<boolean>
  isConnected(): boolean
  startKeepAlive(): boolean
  stopKeepAlive(): void
}

/** By host or by preview bridge. */
export function createDrawTransport(platform: Platform): { readonly fetch: DrawFetch; readonly bridge: DrawBridge } {
  return {
    fetch: async () => Response.error(),
    bridge: {
      source: '',
      checkHealth: async () => false,
      isConnected: () => false,
      startKeepAlive: () => false,
      stopKeepAlive: () => {},
    },
  }
}
