import { html, nothing, render, type TemplateResult } from 'lit-html'
import { repeat } from 'lit-html/directives/repeat.js'
import { DEFAULT_PRICING_PROFILE_ID, type WorkspaceState } from '../../ledger/records/workspace-records'
import { closeContextMenu } from '../controls/anchored-menu'
import { selectionRing, sketchIcon } from '../controls/icons'
import { type ManagedKind, type Page, pageElement } from '../shell/page-state'

/** What the two managed lists and the odds screens share. */
export interface ManagedLists {
  readonly page: Page
  readonly managementSelections: Record<ManagedKind, { readonly enabled: boolean; readonly ids: ReadonlySet<string> }>
  /** The odds profile that is open. */
  activePricingProfileId: string
  /** Draws a list anew. */
  show(kind: ManagedKind): void
  /** Draws the open odds profile anew. */
  showProfile(): void
  /** A finger that rests on a declarant opens no menu any more. */
  cancelHold?(): void
}

export interface SelectableItem {
  readonly id: string
  readonly name: string
  /** Why it cannot be chosen. */
  readonly protection?: '默认' | '使用中'
}

/** What a list shows. Why a profile is protected is only worked out while one can choose. */
export function managementSelectionItems(
  { page, managementSelections }: ManagedLists,
  kind: ManagedKind,
): readonly SelectableItem[] {
  if (kind === 'declarant') return foundDeclarants(page)
  const { profiles } = page.state.pricingProfiles
  return managementSelections.pricing.enabled ? withProtection(page.state) : profiles
}

function foundDeclarants({ declarants }: Page): readonly SelectableItem[] {
  const query = declarantSearch().value.trim().toLowerCase()
  return declarants.filter(({ name, nicknames }) => [name, ...nicknames].join(' ').toLowerCase().includes(query))
}

export const declarantSearch = (): HTMLInputElement => pageElement('manageDeclarantSearch') as HTMLInputElement

function withProtection({ pricingProfiles, declarants, ledger }: WorkspaceState): readonly SelectableItem[] {
  const used = new Set([
    ...declarants.flatMap((declarant) => [declarant.pricingProfileId, ...declarant.allowedPricingProfileIds]),
    ...ledger.orders.map((order) => order.pricingProfileId),
  ])
  return pricingProfiles.profiles.map(({ id, name }) => {
    if (id === DEFAULT_PRICING_PROFILE_ID) return { id, name, protection: '默认' }
    return used.has(id) ? { id, name, protection: '使用中' } : { id, name }
  })
}

const eligibleIds = (items: readonly SelectableItem[]): readonly string[] =>
  items.filter(({ id, protection }) => !protection && id !== DEFAULT_PRICING_PROFILE_ID).map(({ id }) => id)

/** Pick several, spare the protected. */
export function setManagementSelectionMode(lists: ManagedLists, kind: ManagedKind, on: boolean): void {
  lists.managementSelections[kind] = { enabled: on, ids: new Set() }
  if (kind === 'declarant') lists.cancelHold?.()
  closeContextMenu()
  lists.show(kind)
}

export function toggleManagementSelection(lists: ManagedLists, kind: ManagedKind, id: string): void {
  const { enabled, ids } = lists.managementSelections[kind]
  if (!enabled || !eligibleIds(managementSelectionItems(lists, kind)).includes(id)) return
  choose(lists, kind, ids.has(id) ? [...ids].filter((chosen) => chosen !== id) : [...ids, id])
}

export function toggleAllManagementSelection(lists: ManagedLists, kind: ManagedKind): void {
  const { enabled, ids } = lists.managementSelections[kind]
  if (!enabled) return
  const eligible = eligibleIds(managementSelectionItems(lists, kind))
  choose(lists, kind, eligible.every((id) => ids.has(id)) ? [] : eligible)
}

function choose(lists: ManagedLists, kind: ManagedKind, ids: readonly string[]): void {
  lists.managementSelections[kind] = { enabled: true, ids: new Set(ids) }
  lists.show(kind)
}

const CONTROLS = {
  declarant: {
    toggle: 'manageDeclarantSelectionToggle',
    bar: 'manageDeclarantSelectionBar',
    all: 'manageDeclarantSelectAll',
    count: 'manageDeclarantSelectedCount',
    remove: 'deleteSelectedManagedDeclarants',
  },
  pricing: {
    toggle: 'managePricingSelectionToggle',
    bar: 'managePricingSelectionBar',
    all: 'managePricingSelectAll',
    count: 'managePricingSelectedCount',
    remove: 'deleteSelectedManagedPricing',
  },
} as const

/** The caption of a list with its switch, and the bar of the selection mode. */
export function selectionControls(
  lists: ManagedLists,
  kind: ManagedKind,
  { caption, remove }: { readonly caption: string; remove(): void },
): TemplateResult {
  const ids = CONTROLS[kind]
  const switchMode = () => setManagementSelectionMode(lists, kind, !lists.managementSelections[kind].enabled)
  return html`
    <div class="managed-caption">
      <h2>${caption}</h2>
      <button class="word" id=${ids.toggle} @click=${switchMode}></button>
    </div>
    <div class="managed-bar" id=${ids.bar} hidden>
      <button class="word" id=${ids.all} @click=${() => toggleAllManagementSelection(lists, kind)}>
        ${selectionRing()}全选
      </button>
      <span id=${ids.count}></span>
      <button class="word" id=${ids.remove} @click=${remove}>删除</button>
    </div>`
}

/** Forgets who was chosen and cannot be any more, and brings the controls in step. */
export function syncManagementSelection(
  lists: ManagedLists,
  kind: ManagedKind,
  items: readonly SelectableItem[],
): void {
  const { enabled, ids } = lists.managementSelections[kind]
  const eligible = new Set(eligibleIds(items))
  const chosen = new Set([...ids].filter((id) => eligible.has(id)))
  lists.managementSelections[kind] = { enabled, ids: chosen }

  const { toggle, bar, all, count, remove } = CONTROLS[kind]
  const button = (id: string) => pageElement(id) as HTMLButtonElement
  button(toggle).textContent = enabled ? '完成' : '选择'
  button(toggle).ariaPressed = String(enabled)
  button(toggle).disabled = !enabled && eligible.size === 0
  pageElement(bar).hidden = !enabled
  button(all).ariaPressed = String(eligible.size > 0 && chosen.size === eligible.size)
  button(all).disabled = eligible.size === 0
  pageElement(count).textContent = `已选 ${chosen.size} 项`
  button(remove).disabled = chosen.size === 0
}

/** Draws the rows of a list; who listens finds the id in `data-id`. */
export function renderManagedRows(
  { managementSelections }: ManagedLists,
  kind: ManagedKind,
  items: readonly SelectableItem[],
  list: HTMLElement,
): void {
  const { enabled, ids } = managementSelections[kind]
  const row = ({ id, name, protection }: SelectableItem, position: number) => html`
    <button
      class="row ${ids.has(id) ? 'selected' : ''}"
      data-id=${id}
      data-position=${position}
      aria-pressed=${enabled ? ids.has(id) : nothing}
      ?disabled=${protection !== undefined}
    >
      ${enabled ? selectionRing() : nothing}
      <span class="managed-name">${name}</span>
      ${enabled ? protection && html`<small>${protection}</small>` : sketchIcon('chevron')}
    </button>`
  render(
    repeat(items, ({ id }) => id, row),
    list,
  )
}
