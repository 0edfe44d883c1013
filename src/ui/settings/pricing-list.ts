import { html, render, type TemplateResult } from 'lit-html'
import { DEFAULT_PRICING_PROFILE_ID } from '../../ledger/records/workspace-records'
import { addPricing } from '../../ledger/settings/pricing-profiles'
import { sketchIcon } from '../controls/icons'
import { showScreen } from '../shell/navigation'
import { pageElement } from '../shell/page-state'
import { commit } from '../shell/saving'
import { mutationHandler } from '../shell/write-actions'
import { prepareManagedPricingDeletion } from './pricing-deletion'
import { importPricingProfiles, openPricingExport } from './pricing-exchange'
import {
  type ManagedLists,
  managementSelectionItems,
  renderManagedRows,
  selectionControls,
  syncManagementSelection,
  toggleManagementSelection,
} from './selection-mode'

/** All odds profiles. */
export function renderPricingProfileList(lists: ManagedLists): void {
  const items = managementSelectionItems(lists, 'pricing')
  syncManagementSelection(lists, 'pricing', items)
  renderManagedRows(lists, 'pricing', items, pageElement('pricingProfileList'))
}

export function startPricingList(lists: ManagedLists): void {
  render(frame(lists), lists.page.section('pricing-list'))
}

function pressRow(lists: ManagedLists, { target }: Event): void {
  const id = target instanceof Element ? target.closest('.row')?.getAttribute('data-id') : undefined
  if (!id) return
  if (lists.managementSelections.pricing.enabled) {
    toggleManagementSelection(lists, 'pricing', id)
    return
  }
  lists.activePricingProfileId = id
  lists.showProfile()
  showScreen(lists.page, 'pricing')
}

const newName = (): HTMLInputElement => pageElement('newPricingName') as HTMLInputElement

/** A new profile starts with the odds of the default one. */
const addTypedProfile = (lists: ManagedLists) =>
  mutationHandler(lists.page, {
    capture: () => newName().value,
    run: async (text) => {
      const { page } = lists
      const name = text.trim()
      if (!name) {
        page.showToast('请输入配置名称')
        return
      }
      const added = addPricing(page.state, DEFAULT_PRICING_PROFILE_ID, name)
      if (!(await commit(page, added)) || !added.ok) return
      lists.activePricingProfileId = added.profileId
      lists.showProfile()
      if (newName().value === text) newName().value = ''
      page.showToast('已新增赔率配置')
    },
  })

const frame = (lists: ManagedLists): TemplateResult => html`
  <header class="header">
    <button class="icon" data-back="settings" aria-label="返回">${sketchIcon('back')}</button>
    <h1>赔率设置</h1>
  </header>
  <form class="managed-line ask" @submit=${addTypedProfile(lists)}>
    <input class="field" id="newPricingName" placeholder="输入配置名称" aria-label="输入配置名称" autocomplete="off" />
    <button class="button">新增配置</button>
  </form>
  <div class="managed-line pricing-files">
    <button class="button" id="openPricingExport" @click=${() => openPricingExport(lists)}>导出赔率</button>
    <button class="button" id="importPricingProfiles" @click=${() => importPricingProfiles(lists)}>导入赔率</button>
  </div>
  ${selectionControls(lists, 'pricing', {
    caption: '赔率配置列表',
    remove: () => prepareManagedPricingDeletion(lists),
  })}
  <div id="pricingProfileList" @click=${(event: Event) => pressRow(lists, event)}></div>
`
