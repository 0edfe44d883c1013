/*
 * Lets the user choose which odds a declarant may have: one profile, or several when 多赔率 is on.
 * `startDeclarantPricing` draws the switch once, and `renderDeclarantPricingChoices` draws the
 * menu from the selected person and sets the switch to match. Both handlers look the person up
 * again in the stored state, work out the main profile or the allowed list, and save through
 * `commit`. Together they keep the rule that the list is never saved empty and holds the main
 * profile.
 */
import { html, render, type TemplateResult } from 'lit-html'
import { live } from 'lit-html/directives/live.js'
import { updateDeclarant } from '../../ledger/declarants/declarant-settings'
import type { PricingProfile } from '../../ledger/records/workspace-records'
import { pricingSnapshot } from '../../ledger/settings/pricing-profiles'
import { choiceOption, setAuiSelectOpen, toggleAuiSelect } from '../controls/choice-menu'
import { sketchIcon } from '../controls/icons'
import { type ListedDeclarant, pageElement } from '../shell/page-state'
import { commit } from '../shell/saving'
import { mutationHandler } from '../shell/write-actions'
import { type DeclarantsScreen, showsSettingsOf, storedDeclarant } from './declarant-cards'

export function renderDeclarantPricingChoices(screen: DeclarantsScreen): void {
  const { state, selectedDeclarant: person } = screen.page
  if (!person) return
  const { profiles } = pricingSnapshot(state)
  render(pricingCard(screen, person, profiles), pageElement('declarantPricingCard'))
  // The switch has to be in the page already, so `startDeclarantPricing` comes first.
  pageElement('multiPricingSwitch').ariaChecked = String(person.multiPricingEnabled)
}

/** Which odds? */
export function startDeclarantPricing(screen: DeclarantsScreen): void {
  render(
    html`
      <button class="row" id="multiPricingSwitch" role="switch" @click=${switchMultiPricing(screen)}>
        多赔率<span class="amount switch"></span>
      </button>`,
    pageElement('multiPricingCard'),
  )
}

const allowedProfiles = (
  person: Pick<ListedDeclarant, 'multiPricingEnabled' | 'allowedPricingProfileIds' | 'pricingProfileId'>,
): readonly string[] => (person.multiPricingEnabled ? person.allowedPricingProfileIds : [person.pricingProfileId])

// Whether the menu is open stands in the page alone.
function pricingCard(
  screen: DeclarantsScreen,
  person: ListedDeclarant,
  profiles: readonly PricingProfile[],
): TemplateResult {
  // Decides whether the select and the listbox take several choices at once.
  const isMulti = person.multiPricingEnabled
  const allowed = new Set(allowedProfiles(person))
  // The names follow the order of `profiles`, not that of choosing: 默认赔率 can stand first in the
  // label although 熟客赔率 is the main one.
  const names = profiles.filter(({ id }) => allowed.has(id)).map(({ name }) => name)
  // The fixed `aria-expanded` is written only at the first render, so a later one does not fold an
  // open menu. `live` compares with the option as it is in the page, which may differ from the
  // last value rendered.
  return html`
    <div class="aui-select">
      <select class="aui-select-native" id="declarantPricingSelect" ?multiple=${isMulti}>
        ${profiles.map(({ id, name }) => html`<option value=${id} .selected=${live(allowed.has(id))}>${name}</option>`)}
      </select>
      <button
        class="row aui-select-trigger"
        id="declarantPricingTrigger"
        aria-haspopup="listbox"
        aria-expanded="false"
        @click=${() => toggleAuiSelect(pageElement('declarantPricingTrigger'), pageElement('declarantPricingOptions'))}
      >
        赔率选择<span class="amount" id="declarantPricingLabel">${names.join('、')}</span>${sketchIcon('down')}
      </button>
      <div class="aui-select-menu" id="declarantPricingOptions" role="listbox" aria-multiselectable=${isMulti}>
        ${profiles.map(({ id, name }) =>
          choiceOption({ value: id, text: name }, allowed.has(id), choosePricing(screen, id)),
        )}
      </div>
    </div>`
}

const choosePricing = (screen: DeclarantsScreen, choice: string) =>
  mutationHandler(screen.page, {
    capture: () => screen.page.selectedDeclarant,
    run: async (person) => {
      const { page } = screen
      const stored = person && storedDeclarant(page, person)
      if (!stored) return

      // With several allowed, a tap adds or removes: of default and regular, a tap on default
      // leaves regular. Otherwise the choice replaces the old profile.
      const allowed = stored.multiPricingEnabled ? toggled(allowedProfiles(stored), choice) : [choice]
      const [first] = allowed
      // The last profile was tapped away. This has to stop here, as there would be no main profile
      // to save.
      if (first === undefined) {
        page.showToast('至少保留一个赔率配置')
        return
      }
      // The main profile stays while it is still allowed; otherwise the first of the list takes
      // its place. With main A and the list A, B, removing A makes B the main one, while removing
      // B changes nothing about A.
      const pricingProfileId = allowed.includes(stored.pricingProfileId) ? stored.pricingProfileId : first
      const patch = { pricingProfileId, allowedPricingProfileIds: allowed }
      if (!(await commit(page, updateDeclarant(page.state, stored.id, patch)))) return
      // One profile is a finished choice, so the menu closes; with several it stays open for more.
      // The save takes time, and by now the menu may belong to someone else, hence the check.
      if (!stored.multiPricingEnabled && showsSettingsOf(screen, person)) {
        setAuiSelectOpen(pageElement('declarantPricingTrigger'), pageElement('declarantPricingOptions'), false)
      }
      page.showToast('赔率选择已保存')
    },
  })

/**
 * Gives a new list and leaves the stored one as it is. An added id goes to the end, so it does not
 * displace the first.
 */
const toggled = (ids: readonly string[], id: string): readonly string[] =>
  ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]

const switchMultiPricing = (screen: DeclarantsScreen) =>
  mutationHandler(screen.page, {
    capture: () => ({
      person: screen.page.selectedDeclarant,
      multiPricingChecked: pageElement('multiPricingSwitch').ariaChecked === 'true',
    }),
    run: async ({ person, multiPricingChecked }) => {
      const { page } = screen
      const stored = person && storedDeclarant(page, person)
      if (!stored) return
      // The opposite of what the switch showed at the tap.
      const multiPricingEnabled = !multiPricingChecked
      const { pricingProfileId: main, allowedPricingProfileIds: allowed } = stored
      // Switched on, the main profile comes first and the set drops its second mention: main B
      // with the list A, B gives B, A. Switched off, the main one alone is left.
      const allowedPricingProfileIds = multiPricingEnabled ? [...new Set([main, ...allowed])] : [main]
      const patch = { multiPricingEnabled, allowedPricingProfileIds }
      // After a failed save the success toast is left out.
      if (!(await commit(page, updateDeclarant(page.state, stored.id, patch)))) return
      page.showToast(`多赔率已${multiPricingEnabled ? '开启' : '关闭'}`)
    },
  })
