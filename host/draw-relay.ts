// Not built yet.
import type { DrawRequest, DrawResponse } from '../src/platform/bridge/host-protocol'

/** The four requests, no others; draws from a file where the build names no service. */
export async function relayDraw(request: DrawRequest, folder: string): Promise<DrawResponse> {
  return { status: 404, headers: {}, body: '' }
}
