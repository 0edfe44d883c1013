import { DEFAULT_PRICING_PROFILE_ID } from '../../ledger/records/workspace-records'
import type { ManagedKind, Page, SettingsPort } from '../shell/page-state'
import { openDrawImpactEditor } from './draw-impact-editor'
import { renderManagedDeclarants, startManagedDeclarants } from './managed-declarants'
import { startPricingDeletion } from './pricing-deletion'
import { renderPricingProfile, startPricingEditor, syncPricingProfiles } from './pricing-editor'
import { startPricingExchange } from './pricing-exchange'
import { renderPricingProfileList, startPricingList } from './pricing-list'
import { type ManagedLists, setManagementSelectionMode } from './selection-mode'
import { startSettingsHome } from './settings-home'

/** All that listens on the settings and the lists below them. */
const LISTENERS: readonly ((lists: ManagedLists) => void)[] = [
  ({ page }) => startSettingsHome(page),
  startManagedDeclarants,
  startPricingList,
  startPricingEditor,
  startPricingDeletion,
  startPricingExchange,
]

const LISTS: Readonly<Record<ManagedKind, (lists: ManagedLists) => void>> = {
  declarant: renderManagedDeclarants,
  pricing: renderPricingProfileList,
}

export function startSettings(page: Page): SettingsPort {
  const lists: ManagedLists = {
    page,
    managementSelections: {
      declarant: { enabled: false, ids: new Set() },
      pricing: { enabled: false, ids: new Set() },
    },
    activePricingProfileId: DEFAULT_PRICING_PROFILE_ID,
    show: (kind) => LISTS[kind](lists),
    showProfile: () => renderPricingProfile(lists),
  }
  for (const start of LISTENERS) start(lists)

  return {
    renderManagedDeclarants: () => lists.show('declarant'),
    renderPricingProfileList: () => lists.show('pricing'),
    syncPricingProfiles: () => syncPricingProfiles(lists),
    renderPricingProfile: lists.showProfile,
    openDrawImpactEditor: () => openDrawImpactEditor(page),
    setManagementSelectionMode: (kind, on) => setManagementSelectionMode(lists, kind, on),
  }
}
