import { DEFAULT_PRICING_PROFILE_ID } from '../../ledger/records/workspace-records'
import type { ManagedKind, Page, SettingsPort } from '../shell/page-state'
import { openDrawImpactEditor } from './draw-impact-editor'
import { renderManagedDeclarants, startManagedDeclarants } from './managed-declarants'
import { type ManagedLists, setManagementSelectionMode } from './managed-list'
import { renderPricingProfile, startPricingEditor } from './pricing-editor'
import { startPricingExchange } from './pricing-exchange'
import { renderPricingProfileList } from './pricing-list'
import { startSettingsHome } from './settings-home'
import { closeZodiacEditor } from './zodiac-editor'

/** All that listens on the settings and the lists below them. */
const LISTENERS: readonly ((lists: ManagedLists) => void)[] = [
  ({ page }) => startSettingsHome(page),
  startManagedDeclarants,
  startPricingEditor,
  startPricingExchange,
]

const LISTS: Readonly<Record<ManagedKind, (lists: ManagedLists) => void>> = {
  declarant: renderManagedDeclarants,
  pricing: renderPricingProfileList,
}

export function startSettings(page: Page): SettingsPort {
  const lists: ManagedLists = {
    page,
    picked: { declarant: undefined, pricing: undefined },
    activePricingProfileId: DEFAULT_PRICING_PROFILE_ID,
    show: (kind) => LISTS[kind](lists),
    showProfile: () => renderPricingProfile(lists),
    cancelHold: () => {},
  }
  for (const start of LISTENERS) start(lists)

  return {
    renderManagedDeclarants: () => lists.show('declarant'),
    renderPricingProfileList: () => lists.show('pricing'),
    renderPricingProfile: lists.showProfile,
    openDrawImpactEditor: () => openDrawImpactEditor(page),
    closeZodiacEditor,
    setManagementSelectionMode: (kind, on) => setManagementSelectionMode(lists, kind, on),
  }
}
