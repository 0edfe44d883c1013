/*
 * Offers a choice of odds for the batch in one select and writes the picked option back. Each
 * render works out which declarants named in the text may use several profiles, brings the map of
 * choices in line with them, and then draws the options from that map. The map belongs to the
 * screen and is changed in place, and a submission copies it into its command. Picking an option
 * changes one entry and renders again, so the marks in the list follow the map and not the other
 * way round.
 */
import { html, render } from 'lit-html'
import type { OrderPresentationGroup } from '../../engine/orders/wire-records'
import type { PricingProfile, WorkspaceState } from '../../ledger/records/workspace-records'
import { syncFlatSelects } from '../controls/flat-select'
import { pageElement } from '../shell/page-state'
import type { EntryScreen } from './entry-state'

/** Someone in the text for whom several odds profiles are allowed. */
interface PricingCandidate {
  readonly id: string
  readonly name: string
  readonly ownProfileId: string
  readonly profiles: readonly Pick<PricingProfile, 'id' | 'name'>[]
}

/** Asks only for people and profiles, so that a shared text is shown without looking at old orders. */
function pricingCandidates(
  { declarants, pricingProfiles }: Pick<WorkspaceState, 'declarants' | 'pricingProfiles'>,
  groups: readonly Pick<OrderPresentationGroup, 'nickname'>[],
): readonly PricingCandidate[] {
  // Blank nicknames are dropped, so a message without a sender matches nobody. The match is exact
  // against the name or one of the nicknames.
  const senders = new Set(groups.map(({ nickname }) => nickname.trim()).filter(Boolean))
  const known = new Map(pricingProfiles.profiles.map((profile) => [profile.id, profile]))
  return declarants
    .filter(
      ({ multiPricingEnabled, name, nicknames }) =>
        multiPricingEnabled && [name, ...nicknames].some((sender) => senders.has(sender)),
    )
    .map(({ id, name, pricingProfileId, allowedPricingProfileIds }) => {
      // Without a list of allowed profiles only his own counts, and the last filter then drops
      // him. Repeated ids fall together and unknown ones vanish: ['a', 'a', 'x'] with no profile
      // 'x' leaves one profile, so nothing is offered.
      const allowed = new Set(allowedPricingProfileIds ?? [pricingProfileId])
      const profiles = [...allowed].flatMap((profileId) => known.get(profileId) ?? [])
      return { id, name, ownProfileId: pricingProfileId, profiles }
    })
    .filter(({ profiles }) => profiles.length > 1)
}

/** Odds for this batch. */
export function renderBatchPricing(screen: EntryScreen): void {
  const { page, viewState, batchPricingChoices: choices } = screen
  // Leftovers are booked at the odds of their message, whatever is chosen.
  const candidates = page.state.draftContinuation ? [] : pricingCandidates(page.state, viewState.presentation.groups)
  // Has to come before the options are drawn, because the tick and the selected value are read
  // from the map. For leftovers the candidates are empty, so this also empties the map.
  keepChoices(choices, candidates)
  if (!viewState.presentation.groups.length) screen.pricedDeclarantId = undefined
  const shown = candidates.find(({ id }) => id === screen.pricedDeclarantId) ?? candidates[0]

  const { classList } = page.section('entry')
  classList.toggle('has-multi-pricing', shown !== undefined)
  const select = pricingSelect()
  render(
    candidates.map((candidate) => optionGroup(candidate, choices, candidates.length > 1)),
    select,
  )
  // Set after the options are rendered, since a select takes on a value only if it has an option
  // for it.
  select.value = shown ? optionValue(shown.id, choices.get(shown.id)) : ''
  select.disabled = !shown
  select.ariaLabel = shown ? '本批各申报人赔率配置' : '本批赔率配置（当前申报人为单一赔率）'
  syncFlatSelects()
}

/** Who has not chosen has his own odds; who no longer appears in the text has no choice. */
function keepChoices(choices: Map<string, string>, candidates: readonly PricingCandidate[]): void {
  // Copied first, because the map itself is emptied and filled again for the screen that holds it.
  const known = new Map(choices)
  choices.clear()
  for (const { id, ownProfileId, profiles } of candidates) {
    const chosen = profiles.find((profile) => profile.id === known.get(id))
    choices.set(id, chosen?.id ?? ownProfileId)
  }
}

/**
 * A closed select shows only the option's own text, so with several declarants each option repeats
 * the name. The tick marks every declarant's choice, where the select itself can show just one.
 */
const optionGroup = (
  { id, name, profiles }: PricingCandidate,
  choices: ReadonlyMap<string, string>,
  isOneOfSeveral: boolean,
) => html`
  <optgroup label=${name}>
    ${profiles.map((profile) => {
      const chosen = choices.get(id) === profile.id ? ' ✓' : ''
      const text = isOneOfSeveral ? `${name} · ${profile.name}${chosen}` : profile.name
      return html`<option value=${optionValue(id, profile.id)}>${text}</option>`
    })}
  </optgroup>`

/**
 * Declarant 'd1' with profile 'p2' gives 'd1::p2', which is split again when the user picks it.
 * Ids must not contain '::', as only the first two parts are read.
 */
const optionValue = (declarantId: string, profileId = ''): string => `${declarantId}::${profileId}`

const pricingSelect = (): HTMLSelectElement => pageElement('batchPricing') as HTMLSelectElement

export function chooseBatchPricing(screen: EntryScreen): void {
  const [declarantId, profileId] = pricingSelect().value.split('::')
  if (!declarantId || !profileId) return
  screen.batchPricingChoices.set(declarantId, profileId)
  screen.pricedDeclarantId = declarantId
  renderBatchPricing(screen)
}
