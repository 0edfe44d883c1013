// Not built yet.
import type { Device } from './device'

/** The same in a browser without host. */
export function browserDevice(): Device {
  return {
    isNative: false,
    environment: {},
    visible: true,
    storage: localStorage,
    clipboard: navigator.clipboard,
    locks: navigator.locks,
    hasSharedTextReceipt: () => false,
    commitSharedText: async () => false,
    shareImage: async () => false,
    importPricingFile: async () => '',
    exportPricingFile: async () => '',
    setPricingFileRecoveryHandler: () => {},
    ready: () => {},
  }
}
