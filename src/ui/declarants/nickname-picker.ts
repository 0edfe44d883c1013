import { html, render, type TemplateResult } from 'lit-html'
import { live } from 'lit-html/directives/live.js'
import { nicknameAcceptanceOptions, replaceAcceptedNicknames } from '../../ledger/declarants/nickname-acceptance'
import { choiceOption, setAuiSelectOpen, toggleAuiSelect } from '../controls/choice-menu'
import { sketchIcon } from '../controls/icons'
import { visibleNicknames } from '../shell/listed-declarants'
import { type ListedDeclarant, type Page, pageElement } from '../shell/page-state'
import { commit } from '../shell/saving'
import { mutationHandler } from '../shell/write-actions'

interface NicknamePicker {
  readonly options: readonly string[]
  /** In the order of ticking. */
  readonly selectedNicknameCandidates: readonly string[]
  readonly acceptedNicknameSnapshot: readonly string[]
}

const NOBODY: NicknamePicker = { options: [], selectedNicknameCandidates: [], acceptedNicknameSnapshot: [] }

interface PickerEvents {
  toggled(nickname: string): void
  accepted(event: Event): unknown
}

/** Which nicknames? Answers with what draws the card for the chosen person: closed, and ticked what is accepted. */
export function startNicknamePicker(page: Page): () => void {
  let picker = NOBODY
  const draw = (next = picker): void => {
    picker = next
    render(pickerCard(picker, on), pageElement('nicknameAcceptCard'))
  }
  const show = (): void => {
    const { state, selectedDeclarant: person } = page
    const accepted = person ? visibleNicknames(person) : []
    draw({
      options: person ? nicknameAcceptanceOptions(state, person.id) : [],
      selectedNicknameCandidates: accepted,
      acceptedNicknameSnapshot: accepted,
    })
    setAuiSelectOpen(pageElement('nicknameAcceptTrigger'), pageElement('nicknameAcceptPanel'), false)
  }
  const on: PickerEvents = {
    toggled: (nickname) => draw(withToggledNickname(picker, nickname)),
    accepted: mutationHandler(page, {
      capture: () => ({ person: page.selectedDeclarant, picker }),
      run: ({ person, picker }) => person && acceptNicknames(page, person, picker, show),
      redraw: draw,
    }),
  }
  draw()
  return show
}

// Whether the panel is open stands in the page alone.
const pickerCard = (picker: NicknamePicker, on: PickerEvents): TemplateResult => html`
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
            ? picker.options.map((nickname) => nicknameOption(picker, nickname, on))
            : html`<p class="aui-select-option">暂无昵称</p>`
        }
      </div>
      <div class="actions">
        <button
          class="button next"
          id="acceptNickname"
          ?disabled=${live(!nicknameSelectionChanged(picker))}
          @click=${on.accepted}
        >
          确认
        </button>
      </div>
    </div>
  </div>`

function nicknameOption(picker: NicknamePicker, nickname: string, on: PickerEvents): TemplateResult {
  const isTicked = picker.selectedNicknameCandidates.includes(nickname)
  return choiceOption({ value: nickname, text: nickname }, isTicked, () => on.toggled(nickname))
}

function pickerLabel({ options, selectedNicknameCandidates: { length: count } }: NicknamePicker): string {
  if (count) return `已选 ${count} 个`
  return options.length ? '选择昵称' : '暂无昵称'
}

function withToggledNickname(picker: NicknamePicker, nickname: string): NicknamePicker {
  const ticked = picker.selectedNicknameCandidates
  const selectedNicknameCandidates = ticked.includes(nickname) ? without(ticked, [nickname]) : [...ticked, nickname]
  return { ...picker, selectedNicknameCandidates }
}

const without = (nicknames: readonly string[], others: readonly string[]): readonly string[] =>
  nicknames.filter((nickname) => !others.includes(nickname))

const addedNicknames = (picker: NicknamePicker): readonly string[] =>
  without(picker.selectedNicknameCandidates, picker.acceptedNicknameSnapshot)

const removedNicknames = (picker: NicknamePicker): readonly string[] =>
  without(picker.acceptedNicknameSnapshot, picker.selectedNicknameCandidates)

const nicknameSelectionChanged = (picker: NicknamePicker): boolean =>
  addedNicknames(picker).length + removedNicknames(picker).length > 0

async function acceptNicknames(
  page: Page,
  person: ListedDeclarant,
  picker: NicknamePicker,
  show: () => void,
): Promise<void> {
  if (!nicknameSelectionChanged(picker)) return
  const outcome = replaceAcceptedNicknames(page.state, person.id, picker.selectedNicknameCandidates)
  if (!(await commit(page, outcome)) || !outcome.ok) return

  const { selectedDeclarant: saved } = page
  const isShown = page.section('declarantSettings').classList.contains('show')
  if (!isShown || saved?.id !== person.id) return

  show()
  page.showToast(acceptanceNotice(picker, saved.name, outcome.absorbedDeclarantIds.length > 0))
}

function acceptanceNotice(picker: NicknamePicker, name: string, hasAbsorbed: boolean): string {
  const added = addedNicknames(picker)
  if (added.length && hasAbsorbed) {
    return `${added.length === 1 ? `“${added[0]}”` : `${added.length} 个昵称`}的订单已归入${name}`
  }
  return removedNicknames(picker).length ? '已更新昵称接纳' : `已接纳 ${added.length} 个昵称`
}
