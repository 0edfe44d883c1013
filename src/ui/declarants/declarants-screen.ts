import { html, render } from 'lit-html'
import { sketchIcon } from '../controls/icons'
import type { DeclarantsPort, Page } from '../shell/page-state'
import {
  type DeclarantsScreen,
  openDeclarantSettings,
  openManagedPolicy,
  renderDeclarantCards,
  startDeclarantCards,
} from './declarant-cards'
import { renderDeclarantPricingChoices, startDeclarantPricing } from './declarant-pricing'
import { prepareDeclarantDeletion, requestDeclarantDelete, startDeletionCard } from './deletion-card'
import { closeNicknamePicker, prepareNicknamePicker, startNicknamePicker } from './nickname-picker'

/** All that listens on the settings of a declarant, and on the card that deletes people. */
const LISTENERS: readonly ((screen: DeclarantsScreen) => void)[] = [
  startDeclarantCards,
  startNicknamePicker,
  startDeclarantPricing,
  startDeletionCard,
]

export function startDeclarants(page: Page): DeclarantsPort {
  render(frame(), page.section('declarantSettings'))
  const screen: DeclarantsScreen = {
    page,
    policyReturnToList: false,
    show: () => {
      renderDeclarantCards(screen)
      renderDeclarantPricingChoices(screen)
      prepareNicknamePicker(screen)
      closeNicknamePicker(screen)
    },
  }
  for (const start of LISTENERS) start(screen)

  return {
    openDeclarantSettings: () => openDeclarantSettings(screen),
    openManagedPolicy: (person) => openManagedPolicy(screen, person),
    requestDeclarantDelete: (person, options) => requestDeclarantDelete(screen, person, options),
    prepareDeclarantDeletion: (...deletion) => prepareDeclarantDeletion(screen, ...deletion),
  }
}

// Each card has a file that draws in it.
const frame = () => html`
  <header class="header">
    <button class="icon" id="closeDeclarantSettings" aria-label="返回">${sketchIcon('back')}</button>
    <h2 id="declarantSettingsTitle"></h2>
  </header>
  <div class="settings-groups">
    <div class="group">
      <div class="policy-card" id="declarantNameCard"></div>
      <div class="policy-card" id="nicknameAcceptCard"></div>
    </div>
    <div class="group">
      <div class="policy-card" id="declarantPricingCard"></div>
      <div class="policy-card" id="multiPricingCard"></div>
    </div>
    <div class="group">
      <div class="policy-card" id="bareZodiacCard"></div>
      <div class="policy-card" id="declarantDrawImpactCard"></div>
    </div>
  </div>
`
