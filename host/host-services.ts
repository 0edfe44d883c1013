// Not built yet.
import { HostRefusal, type HostServices } from '../src/platform/bridge/host-protocol'
import type { KeyValueStore } from './key-value-store'
import type { SharedTexts } from './shared-texts'

/** Every action of the protocol. Files and pictures go into the folder. */
export function hostServices(store: KeyValueStore, sharedTexts: SharedTexts, folder: string): HostServices {
  const refuse = (): never => {
    throw new HostRefusal()
  }
  return {
    capabilities: refuse,
    ready: refuse,
    finish: refuse,
    'storage.get': refuse,
    'storage.set': refuse,
    'storage.remove': refuse,
    'share.ack': refuse,
    'clipboard.read': refuse,
    'clipboard.write': refuse,
    'image.share': refuse,
    'pricing.import': refuse,
    'pricing.export': refuse,
  }
}
