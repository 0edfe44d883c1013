import { html, render, type TemplateResult } from 'lit-html'
import { DEFAULT_PRICING_PROFILE_ID, type WorkspaceState } from '../../ledger/records/workspace-records'
import { addPricing } from '../../ledger/settings/pricing-profiles'
import { backButton, showScreen } from '../shell/navigation'
import { pageElement } from '../shell/page-state'
import { commit } from '../shell/saving'
import { mutationHandler } from '../shell/write-actions'
import { type ManagedItem, type ManagedLists, managedList } from './managed-list'
import { prepareManagedPricingDeletion } from './pricing-deletion'
import { importPricingProfiles, openPricingExport } from './pricing-exchange'

/** All odds profiles. */
export function renderPricingProfileList(lists: ManagedLists): void {
  render(pricingPage(lists), lists.page.section('pricing-list'))
}

/** Which ones are in use is only worked out while one picks. */
function managedProfiles({ page: { state }, picked }: ManagedLists): readonly ManagedItem[] {
  const used = picked.pricing ? usedProfiles(state) : new Set()
  return state.pricingProfiles.profiles.map(({ id, name }) => {
    if (id === DEFAULT_PRICING_PROFILE_ID) return { id, name, protection: '默认' }
    return used.has(id) ? { id, name, protection: '使用中' } : { id, name }
  })
}

const usedProfiles = ({ declarants, ledger }: WorkspaceState): ReadonlySet<unknown> =>
  new Set([
    ...declarants.flatMap((declarant) => [declarant.pricingProfileId, ...declarant.allowedPricingProfileIds]),
    ...ledger.orders.map((order) => order.pricingProfileId),
  ])

function openProfile(lists: ManagedLists, id: string): void {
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

const pricingPage = (lists: ManagedLists): TemplateResult => html`
  <header class="header">
    ${backButton(lists.page, 'settings', '返回')}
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
  ${managedList(lists, 'pricing', {
    id: 'pricingProfileList',
    caption: '赔率配置列表',
    items: managedProfiles(lists),
    remove: () => prepareManagedPricingDeletion(lists),
    open: (id) => openProfile(lists, id),
  })}
`
