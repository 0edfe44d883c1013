import { html, render } from 'lit-html'
import { sketchIcon } from '../controls/icons'
import type { DeclarantsPort, Page } from '../shell/page-state'
import {
  closeDeclarantSettings,
  type DeclarantsScreen,
  openDeclarantSettings,
  openManagedPolicy,
  renderDeclarantCards,
  startDeclarantCards,
} from './declarant-cards'
import { renderDeclarantPricingChoices, startDeclarantPricing } from './declarant-pricing'
import { startDeletionCard } from './deletion-card'
import { startNicknamePicker } from './nickname-picker'

export function startDeclarants(page: Page): DeclarantsPort {
  const screen: DeclarantsScreen = {
    page,
    policyReturnToList: false,
    openedVersion: 0,
    show: () => {
      renderDeclarantCards(screen)
      renderDeclarantPricingChoices(screen)
      showNicknames()
    },
  }
  render(frame(screen), page.section('declarantSettings'))
  startDeclarantCards(screen)
  startDeclarantPricing(screen)
  const showNicknames = startNicknamePicker(page)
  return {
    ...startDeletionCard(page),
    renderDeclarantSettings: () => {
      if (!page.selectedDeclarant) page.section('declarantSettings').classList.remove('show') // deleted
      renderDeclarantCards(screen)
      renderDeclarantPricingChoices(screen)
    },
    openDeclarantSettings: () => openDeclarantSettings(screen),
    closeDeclarantSettings: () => closeDeclarantSettings(screen),
    openManagedPolicy: (person) => openManagedPolicy(screen, person),
  }
}

// Each card has a file that draws in it.
const frame = (screen: DeclarantsScreen) => html`
  <header class="header">
    <button
      class="icon"
      id="closeDeclarantSettings"
      aria-label="返回"
      @click=${() => closeDeclarantSettings(screen)}
    >${sketchIcon('back')}</button>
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
