import { html, render, type TemplateResult } from 'lit-html'
import { closeFlatSelect, syncFlatSelects } from '../controls/flat-select'
import { type OrderFilter, orderFilterOptions } from '../shell/listed-declarants'
import { type OrderSearch, type Page, pageElement } from '../shell/page-state'

export const NO_SEARCH: OrderSearch = { query: '', region: '', declarantId: '', gameplay: '' }

const FILTERS: readonly { readonly filter: OrderFilter; readonly id: string; readonly label: string }[] = [
  { filter: 'region', id: 'orderFilterRegion', label: '彩种' },
  { filter: 'declarantId', id: 'orderFilterDeclarant', label: '申报人' },
  { filter: 'gameplay', id: 'orderFilterPlay', label: '玩法' },
]

export interface FilterEvents {
  choose(filter: OrderFilter, value: string): void
  reset(): void
}

/** The panel, without its choices. */
export const orderFilterPanel = ({ choose, reset }: FilterEvents): TemplateResult => html`
  <div id="orderFilters" hidden>
    ${FILTERS.map(
      ({ filter, id, label }) => html`
        <select
          id=${id}
          aria-label=${label}
          data-empty-label=${label}
          @change=${() => choose(filter, filterSelect(id).value)}
        ></select>`,
    )}
    <button class="word" id="resetOrderFilters" type="button" @click=${reset}>重置</button>
  </div>`

const filterSelect = (id: string): HTMLSelectElement => pageElement(id) as HTMLSelectElement

export function renderOrderFilters(page: Page, search: OrderSearch): void {
  const options = orderFilterOptions(page)
  for (const { filter, id } of FILTERS) {
    const select = filterSelect(id)
    render(
      options[filter].map(({ value, label }) => html`<option value=${value}>${label}</option>`),
      select,
    )
    select.value = search[filter]
  }
  syncOrderFilterState(search)
  syncFlatSelects()
}

/** The button tells how many filters are set, also while their panel is closed. */
function syncOrderFilterState(search: OrderSearch): void {
  const count = FILTERS.filter(({ filter }) => search[filter]).length
  const button = pageElement('toggleOrderFilters')
  button.ariaPressed = String(count > 0)
  button.ariaLabel = count ? `筛选，已应用${count}项` : '筛选'
}

export function toggleOrderFilters(): void {
  closeFlatSelect()
  const panel = pageElement('orderFilters')
  panel.hidden = !panel.hidden
  pageElement('toggleOrderFilters').ariaExpanded = String(!panel.hidden)
  syncFlatSelects()
}
