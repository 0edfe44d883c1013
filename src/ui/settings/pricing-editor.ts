import { html, nothing, render, type TemplateResult } from 'lit-html'
import { keyed } from 'lit-html/directives/keyed.js'
import { typedNumber } from '../../ledger/facts/amounts'
import { AndroidPricingCatalog } from '../../ledger/facts/pricing'
import { type Outcome, refuse } from '../../ledger/records/outcome'
import {
  DEFAULT_PRICING_PROFILE_ID,
  type PricingProfile,
  type PricingRule,
  type WorkspaceState,
} from '../../ledger/records/workspace-records'
import {
  type PricingSnapshot,
  pricingSnapshot,
  renamePricing,
  updatePricing,
} from '../../ledger/settings/pricing-profiles'
import { openBooks } from '../../ledger/workspace/workspace-state'
import { syncFlatSelects } from '../controls/flat-select'
import { backButton } from '../shell/navigation'
import { pageElement } from '../shell/page-state'
import { commit } from '../shell/saving'
import { mutationHandler } from '../shell/write-actions'
import type { ManagedLists } from './managed-list'
import { openPricingDeletion } from './pricing-deletion'

/** A bet type with its odds, as the screen shows it. */
interface PricingEntry extends Pick<PricingRule, 'betType' | 'odds' | 'waterPercent'> {
  readonly group: string
  readonly name: string
}

/** In the order of the catalogue; what a file brought along besides comes last. */
function pricingEntries({ config }: PricingProfile, labels: PricingSnapshot['labels']): readonly PricingEntry[] {
  return Object.values(config.rules)
    .map(({ betType, odds, waterPercent }) => {
      const { group, position } = pricingAuthorityByBetType.get(betType) ?? OUTSIDE
      const name = (Object.hasOwn(labels, betType) && labels[betType]) || betType
      return { group, position, name, betType, odds, waterPercent }
    })
    .sort((one, other) => one.position - other.position)
}

const { groupOrder: pricingGroupOrder, rules: CATALOGUE_RULES } = AndroidPricingCatalog
const pricingAuthorityByBetType: ReadonlyMap<string, { readonly group: string; readonly position: number }> = new Map(
  CATALOGUE_RULES.map(({ betType, group }, position) => [betType, { group, position }]),
)
const OUTSIDE = { group: '其他', position: Number.MAX_SAFE_INTEGER }

function activeProfile({ page, activePricingProfileId }: ManagedLists): PricingProfile | undefined {
  const { profiles } = page.state.pricingProfiles
  return profiles.find(({ id }) => id === activePricingProfileId) ?? profiles[0]
}

const input = (id: string): HTMLInputElement => pageElement(id) as HTMLInputElement

/** The odds of one profile; the workspace may have lost the one that was open. */
export function renderPricingProfile(lists: ManagedLists): void {
  const profile = activeProfile(lists)
  if (!profile) return
  lists.activePricingProfileId = profile.id
  const isDefault = profile.id === DEFAULT_PRICING_PROFILE_ID
  pageElement('pricingPageTitle').textContent = profile.name
  input('pricingProfileName').defaultValue = profile.name
  putBack(input('pricingProfileName'))
  for (const id of ['pricingProfileName', 'renamePricingConfirm', 'deletePricingProfile'])
    input(id).disabled = isDefault
  renderPricingRules(lists, profile)
  lists.show('pricing')
}

/**
 * Shows what is stored, be it written as 08. Whoever is typing goes on with what he has: the rest of it behind the stored
 * number would be other odds.
 */
function putBack(field: HTMLInputElement): void {
  const saysTheSame = typedNumber(field.value) === typedNumber(field.defaultValue)
  if (!saysTheSame && !field.matches('[data-typing]:focus')) field.value = field.defaultValue
}

/** A field that was typed in would keep its text: what is bound is only what it starts with. */
function renderPricingRules(lists: ManagedLists, profile: PricingProfile): void {
  const entries = pricingEntries(profile, pricingSnapshot(lists.page.state).labels)
  const groups = pricingGroupOrder.map((group) => {
    const rows = entries.filter((entry) => entry.group === group).map((entry) => ruleRow(lists, entry))
    return rows.length ? html`<h3>${group}</h3>${rows}` : nothing
  })
  render(keyed(profile.id, groups), pageElement('pricingRuleList'))
  pageElement('pricingRuleList').querySelectorAll('input').forEach(putBack)
  syncFlatSelects()
}

const ruleRow = (lists: ManagedLists, { betType, name, odds, waterPercent }: PricingEntry): TemplateResult => html`
  <div class="row pricing-rule">
    <span class="managed-name">
      ${name}
      <small class="pricing-missing" ?hidden=${odds !== null && waterPercent !== null}>待配置</small>
    </span>
    ${priceField(lists, betType, 'odds', { label: `${name}赔率`, placeholder: '待配置', value: odds })}
    <small>水位</small>
    ${priceField(lists, betType, 'waterPercent', { label: `${name}水位`, placeholder: '%', value: waterPercent })}
  </div>`

type Price = 'odds' | 'waterPercent'

interface PriceField {
  readonly label: string
  readonly placeholder: string
  readonly value: number | null
}

const priceField = (
  lists: ManagedLists,
  betType: string,
  price: Price,
  { label, placeholder, value }: PriceField,
): TemplateResult => html`
  <input
    class="field"
    inputmode="decimal"
    autocomplete="off"
    aria-label=${label}
    placeholder=${placeholder}
    value=${value ?? ''}
    @input=${markTyping}
    @change=${saveRule(lists, betType, price)}
  />`

/** Saves one field, or puts back what is stored. */
const saveRule = (lists: ManagedLists, betType: string, price: Price) =>
  mutationHandler(lists.page, {
    capture: ({ currentTarget }) => {
      const field = currentTarget as HTMLInputElement
      field.removeAttribute('data-typing')
      return { field, text: field.value, profileId: lists.activePricingProfileId }
    },
    run: async ({ field, text, profileId }) => {
      const { page } = lists
      const outcome = updatePricing(page.state, profileId, betType, price, typedNumber(text))
      if (!outcome.ok && field.value === text) field.value = field.defaultValue
      if (!(await commit(page, outcome))) return
      page.showToast('赔率设置已保存')
    },
  })

const saveBatch = (lists: ManagedLists) =>
  mutationHandler(lists.page, {
    capture: () => ({
      profileId: lists.activePricingProfileId,
      group: (pageElement('batchPricingGroup') as HTMLSelectElement).value,
      text: input('batchWater').value,
    }),
    run: async ({ profileId, group, text }) => {
      const { page } = lists
      const water = typedNumber(text)
      if (water === null) {
        page.showToast('请输入水位百分比')
        return
      }
      if (!Number.isFinite(water) || water < 0) {
        page.showToast('请输入有效的水位百分比')
        return
      }
      if (!(await commit(page, withGroupWater(page.state, profileId, group, water)))) return
      if (input('batchWater').value === text) input('batchWater').value = ''
      page.showToast(`${group}水位已保存`)
    },
  })

/** The same water for all bet types of a group; their odds stay. */
function withGroupWater(state: WorkspaceState, profileId: string, group: string, water: number): Outcome {
  const profile = state.pricingProfiles.profiles.find(({ id }) => id === profileId)
  if (!profile) return refuse(state, '赔率配置不存在')

  let outcome = openBooks(state)
  for (const entry of pricingEntries(profile, {})) {
    if (outcome.ok && entry.group === group) {
      outcome = updatePricing(outcome.state, profileId, entry.betType, 'waterPercent', water)
    }
  }
  return outcome
}

const rename = (lists: ManagedLists) =>
  mutationHandler(lists.page, {
    capture: () => {
      input('pricingProfileName').removeAttribute('data-typing')
      return lists.activePricingProfileId
    },
    run: async (profileId, { value }) => {
      const { page } = lists
      const renamed = renamePricing(page.state, profileId, value)
      if (!renamed.ok) {
        page.showToast('配置名称无效或已存在')
        lists.showProfile()
        return
      }
      if (!(await commit(page, renamed))) return
      page.showToast('配置名称已保存')
    },
  })

export function startPricingEditor(lists: ManagedLists): void {
  render(frame(lists), lists.page.section('pricing'))
}

/** Leaving the field for this button has renamed already, or was refused and has put the old name back. */
function confirmName(lists: ManagedLists): void {
  const field = input('pricingProfileName')
  if (field.value !== activeProfile(lists)?.name) field.dispatchEvent(new Event('change', { bubbles: true }))
}

const markTyping = ({ currentTarget }: Event) => (currentTarget as HTMLElement).setAttribute('data-typing', '')

const frame = (lists: ManagedLists): TemplateResult => html`
  <header class="header">
    ${backButton(lists.page, 'pricing-list', '返回赔率配置列表')}
    <h1 id="pricingPageTitle"></h1>
    <button class="word" id="deletePricingProfile" @click=${() => openPricingDeletion(lists)}>删除</button>
  </header>
  <div class="managed-line">
    <input
      class="field"
      id="pricingProfileName"
      placeholder="输入配置名称"
      aria-label="输入配置名称"
      autocomplete="off"
      @input=${markTyping}
      @change=${rename(lists)}
    />
    <button class="button" id="renamePricingConfirm" @click=${() => confirmName(lists)}>确认修改</button>
  </div>
  <div class="managed-caption"><h2>水位批量修改</h2></div>
  <div class="managed-line ask">
    <select id="batchPricingGroup" aria-label="批量水位玩法类型">
      ${pricingGroupOrder.map((group) => html`<option value=${group}>${group}</option>`)}
    </select>
    <input
      class="field"
      id="batchWater"
      inputmode="decimal"
      placeholder="输入水位"
      aria-label="输入水位"
      autocomplete="off"
    />
    <button class="button" id="savePricingBatch" @click=${saveBatch(lists)}>保存</button>
  </div>
  <div id="pricingRuleList"></div>
`
