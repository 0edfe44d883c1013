// Not built yet.
import type { DrawProvider } from '../../ledger/draws/draw-refresh'
import type { DrawFetch } from './draw-transport'

/** One service, then the other, in ten seconds. The phone's own guards leave each service a little more time. */
export function createDrawProvider(fetch: DrawFetch, options: { readonly isNative: boolean }): DrawProvider {
  return { fetch: async () => null }
}
