import { html, render } from 'lit-html'
import { type Outcome, refuse } from '../../ledger/records/outcome'
import { DEFAULT_PRICING_PROFILE_ID, type WorkspaceState } from '../../ledger/records/workspace-records'
import { confirmDeletePricing, previewDeletePricing } from '../../ledger/settings/pricing-profiles'
import { openBooks } from '../../ledger/workspace/workspace-state'
import { commit } from '../shell/saving'
import { mutationHandler } from '../shell/write-actions'
import { type ManagedLists, setManagementSelectionMode } from './managed-list'

/** A profile as it was when the user was asked, with the token that deletes it once. */
interface PricingDeletionPlan {
  readonly id: string
  readonly name: string
  readonly token: string
}

/** Asks about the profile that is open. */
export function openPricingDeletion(lists: ManagedLists): void {
  const { activePricingProfileId: profileId } = lists
  if (profileId === DEFAULT_PRICING_PROFILE_ID) return
  const [plan] = planDeletion(lists, [profileId]) ?? []
  if (!plan) return
  const { name } = plan
  ask(lists, { plans: [plan], question: `确认删除“${name}”？`, done: `已删除“${name}”`, isBatch: false })
}

/** Asks about those that are picked in the list. */
export function prepareManagedPricingDeletion(lists: ManagedLists): void {
  lists.show('pricing') // what came into use meanwhile is picked no more
  const plans = planDeletion(lists, [...(lists.picked.pricing ?? [])])
  if (!plans?.length) return
  const { length } = plans
  ask(lists, { plans, question: `确认删除${length}项赔率配置？`, done: `已删除${length}项配置`, isBatch: true })
}

/** Nothing when one of them cannot be deleted; the user is told why. */
function planDeletion({ page }: ManagedLists, ids: readonly string[]): readonly PricingDeletionPlan[] | undefined {
  const plans: PricingDeletionPlan[] = []
  for (const id of ids) {
    const preview = previewDeletePricing(page.state, id)
    if (!preview.ok) {
      page.showToast(preview.reason)
      return undefined
    }
    plans.push({ id, name: preview.profileName, token: preview.token })
  }
  return plans
}

interface PricingDeletion {
  readonly plans: readonly PricingDeletionPlan[]
  readonly question: string
  /** What the user is told in the end. */
  readonly done: string
  readonly isBatch: boolean
}

function ask(lists: ManagedLists, deletion: PricingDeletion): void {
  const dialog = lists.page.section('pricingDeleteModal')
  render(
    html`
      <div class="dialog">
        <h2>删除赔率配置？</h2>
        <p>${deletion.question}</p>
        <div class="dialog-buttons">
          <button class="button" id="cancelPricingDelete" @click=${() => dialog.classList.remove('show')}>取消</button>
          <button class="button danger" id="confirmPricingDelete" @click=${confirm(lists, deletion)}>确认删除</button>
        </div>
      </div>`,
    dialog,
  )
  dialog.classList.add('show')
}

const confirm = (lists: ManagedLists, { plans, done, isBatch }: PricingDeletion) =>
  mutationHandler(lists.page, {
    capture: () => plans,
    run: async () => {
      const { page } = lists
      if (!(await commit(page, confirmManagedPricingDeletion(page.state, plans)))) return
      page.section('pricingDeleteModal').classList.remove('show')
      lists.activePricingProfileId = DEFAULT_PRICING_PROFILE_ID
      if (isBatch) setManagementSelectionMode(lists, 'pricing', false)
      lists.showProfile()
      page.showToast(done)
    },
  })

/** Deletes all or none. */
function confirmManagedPricingDeletion(state: WorkspaceState, plans: readonly PricingDeletionPlan[]): Outcome {
  if (!plans.length) return refuse(state, '请先选择配置')

  let outcome = openBooks(state)
  for (const { id, name, token } of plans) {
    // Also a profile that is planned twice: the first time has taken it out.
    const isAsPlanned = outcome.state.pricingProfiles.profiles.some(
      (profile) => profile.id === id && profile.name === name,
    )
    if (!isAsPlanned || id === DEFAULT_PRICING_PROFILE_ID) return refuse(state, '删除选项已变更，请重新选择')
    outcome = confirmDeletePricing(outcome.state, token)
    if (!outcome.ok) return refuse(state, outcome.reason || '配置正在使用，不能删除')
  }
  return outcome
}
