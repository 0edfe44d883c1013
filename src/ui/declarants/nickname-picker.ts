import { html, render, type TemplateResult } from 'lit-html'
import { live } from 'lit-html/directives/live.js'
import { nicknameAcceptanceOptions, replaceAcceptedNicknames } from '../../ledger/declarants/nickname-acceptance'
import { setAuiSelectOpen, toggleAuiSelect } from '../controls/choice-menu'
import { selectionRing, sketchIcon } from '../controls/icons'
import { syncDomainDeclarants, visibleNicknames } from '../shell/listed-declarants'
import { pageElement } from '../shell/page-state'
import { commit } from '../shell/saving'
import { mutationHandler } from '../shell/write-actions'
import type { DeclarantsScreen } from './declarant-cards'

interface NicknamePicker {
  readonly options: readonly string[]
  /** In the order of ticking. */
  readonly selectedNicknameCandidates: readonly string[]
  readonly acceptedNicknameSnapshot: readonly string[]
}

const NOBODY: NicknamePicker = { options: [], selectedNicknameCandidates: [], acceptedNicknameSnapshot: [] }

const pickers = new WeakMap<DeclarantsScreen, NicknamePicker>()
const pickerOf = (screen: DeclarantsScreen): NicknamePicker => pickers.get(screen) ?? NOBODY

/** Forgets what was ticked and shows what is accepted. */
export function prepareNicknamePicker(screen: DeclarantsScreen): void {
  const { state, selectedDeclarant: person } = screen.page
  const accepted = person ? visibleNicknames(person) : []
  pickers.set(screen, {
    options: person ? nicknameAcceptanceOptions(state, person.id) : [],
    selectedNicknameCandidates: accepted,
    acceptedNicknameSnapshot: accepted,
  })
  syncNicknameCandidateSelection(screen)
}

export function closeNicknamePicker(_screen: DeclarantsScreen): void {
  setAuiSelectOpen(pageElement('nicknameAcceptTrigger'), pageElement('nicknameAcceptPanel'), false)
}

/** Which nicknames? */
export function startNicknamePicker(screen: DeclarantsScreen): void {
  syncNicknameCandidateSelection(screen)
}

function syncNicknameCandidateSelection(screen: DeclarantsScreen): void {
  render(pickerCard(screen, pickerOf(screen)), pageElement('nicknameAcceptCard'))
}

// Whether the panel is open stands in the page alone.
const pickerCard = (screen: DeclarantsScreen, picker: NicknamePicker): TemplateResult => html`
  <div class="aui-select">
    <button
      class="row aui-select-trigger"
      id="nicknameAcceptTrigger"
      aria-haspopup="listbox"
      aria-expanded="false"
      @click=${() => toggleAuiSelect(pageElement('nicknameAcceptTrigger'), pageElement('nicknameAcceptPanel'))}
    >
      申报人接纳<span class="amount" id="nicknameAcceptLabel">${pickerLabel(picker)}</span>${sketchIcon('down')}
    </button>
    <div class="aui-select-menu" id="nicknameAcceptPanel">
      <div id="nicknameAcceptOptions" role="listbox" aria-multiselectable="true">
        ${
          picker.options.length
            ? picker.options.map((nickname) => nicknameOption(screen, picker, nickname))
            : html`<p class="aui-select-option">暂无昵称</p>`
        }
      </div>
      <div class="actions">
        <button
          class="button next"
          id="acceptNickname"
          ?disabled=${live(!nicknameSelectionChanged(picker))}
          @click=${acceptNicknames(screen)}
        >
          确认
        </button>
      </div>
    </div>
  </div>`

function nicknameOption(screen: DeclarantsScreen, picker: NicknamePicker, nickname: string): TemplateResult {
  const isTicked = picker.selectedNicknameCandidates.includes(nickname)
  return html`
    <button
      class="aui-select-option ${isTicked ? 'selected' : ''}"
      role="option"
      aria-selected=${isTicked}
      data-nickname=${nickname}
      @click=${() => toggleNickname(screen, nickname)}
    >
      ${selectionRing()}${nickname}
    </button>`
}

function pickerLabel({ options, selectedNicknameCandidates: { length: count } }: NicknamePicker): string {
  if (count) return `已选 ${count} 个`
  return options.length ? '选择昵称' : '暂无昵称'
}

function toggleNickname(screen: DeclarantsScreen, nickname: string): void {
  const picker = pickerOf(screen)
  const ticked = picker.selectedNicknameCandidates
  const selectedNicknameCandidates = ticked.includes(nickname) ? without(ticked, [nickname]) : [...ticked, nickname]
  pickers.set(screen, { ...picker, selectedNicknameCandidates })
  syncNicknameCandidateSelection(screen)
}

const without = (nicknames: readonly string[], others: readonly string[]): readonly string[] =>
  nicknames.filter((nickname) => !others.includes(nickname))

const addedNicknames = (picker: NicknamePicker): readonly string[] =>
  without(picker.selectedNicknameCandidates, picker.acceptedNicknameSnapshot)

const removedNicknames = (picker: NicknamePicker): readonly string[] =>
  without(picker.acceptedNicknameSnapshot, picker.selectedNicknameCandidates)

const nicknameSelectionChanged = (picker: NicknamePicker): boolean =>
  addedNicknames(picker).length + removedNicknames(picker).length > 0

const acceptNicknames = (screen: DeclarantsScreen) =>
  mutationHandler(screen.page, {
    capture: () => ({ person: screen.page.selectedDeclarant, picker: pickerOf(screen) }),
    run: async ({ person, picker }) => {
      const { page } = screen
      if (!person || !nicknameSelectionChanged(picker)) return
      const outcome = replaceAcceptedNicknames(page.state, person.id, picker.selectedNicknameCandidates)
      if (!(await commit(page, outcome)) || !outcome.ok) return

      syncDomainDeclarants(page)
      page.ports.orders.renderDeclarants()
      const isShown = page.section('declarantSettings').classList.contains('show')
      const saved = page.declarants.find(({ id }) => id === person.id)
      if (!isShown || page.selectedDeclarant?.id !== person.id || !saved) return

      page.selectedDeclarant = saved
      page.ports.detail.renderDeclarantIntro(saved)
      prepareNicknamePicker(screen)
      closeNicknamePicker(screen)
      page.showToast(acceptanceNotice(picker, saved.name, outcome.absorbedDeclarantIds.length > 0))
    },
    redraw: () => syncNicknameCandidateSelection(screen),
  })

function acceptanceNotice(picker: NicknamePicker, name: string, hasAbsorbed: boolean): string {
  const added = addedNicknames(picker)
  if (added.length && hasAbsorbed) {
    return `${added.length === 1 ? `“${added[0]}”` : `${added.length} 个昵称`}的订单已归入${name}`
  }
  return removedNicknames(picker).length ? '已更新昵称接纳' : `已接纳 ${added.length} 个昵称`
}
