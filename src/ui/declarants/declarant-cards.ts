/*
 * Runs the settings overlay of one declarant: opening and closing it, and the cards for name, draw
 * impact and bare zodiacs. `startDeclarantCards` puts the fixed markup into the page and has to
 * run before `renderDeclarantCards`, which fills in the values of `page.selectedDeclarant`. Each
 * change goes through a `mutationHandler`: `capture` notes what it concerns, `run` works out the
 * new records and `commit` saves them. The screen object remembers between opening and closing
 * where to return to and which version of the workspace was seen.
 */
import { html, render, type TemplateResult } from 'lit-html'
import { updateDeclarant } from '../../ledger/declarants/declarant-settings'
import { renameDeclarant } from '../../ledger/declarants/declarants'
import type { BareZodiacOrderMode, Declarant } from '../../ledger/records/order-records'
import { bindAuiSingleSelect, closeAllAuiSelects, syncAuiSingleSelect } from '../controls/choice-menu'
import { sketchIcon } from '../controls/icons'
import { searchScope } from '../shell/listed-declarants'
import { showScreen } from '../shell/navigation'
import { type ListedDeclarant, type Page, pageElement } from '../shell/page-state'
import { commit } from '../shell/saving'
import { mutationHandler } from '../shell/write-actions'

/** What the settings of one person remember; whose they are stands in `page.selectedDeclarant`. */
export interface DeclarantsScreen {
  readonly page: Page
  /** Opened from the list of all declarants, and closed back to it. */
  policyReturnToList: boolean
  /** Of the workspace that the settings were opened on. */
  openedVersion: number
  /** Draws all cards anew, the nickname picker closed. */
  show(): void
}

/**
 * Opens the settings over the order detail, which stays as it is beneath them.
 */
export function openDeclarantSettings(screen: DeclarantsScreen): void {
  screen.policyReturnToList = false // a tab may have led away from settings that the list had opened
  showSettings(screen)
}

export function openManagedPolicy(screen: DeclarantsScreen, person: ListedDeclarant): void {
  const { page } = screen
  // Selected first, as `showSettings` does nothing without a person.
  page.selectedDeclarant = person
  screen.policyReturnToList = true
  // The detail would otherwise stay open beneath the settings, though the close leads to the list.
  page.section('declarantDetail').classList.remove('show')
  showSettings(screen)
}

function showSettings(screen: DeclarantsScreen): void {
  const { page } = screen
  if (!page.selectedDeclarant) return
  screen.show()
  // Kept for the close: `refreshDetail` compares it to learn whether anything was changed
  // meanwhile.
  screen.openedVersion = page.intake.capture().version
  page.section('declarantSettings').classList.add('show')
}

/** True when they were open. */
export function closeDeclarantSettings(screen: DeclarantsScreen): boolean {
  const { page } = screen
  const overlay = page.section('declarantSettings')
  if (!overlay.classList.contains('show')) return false

  // The rename dialog has a `show` class of its own, so hiding the overlay does not close it.
  closeRename(page)
  closeAllAuiSelects()
  overlay.classList.remove('show')
  if (screen.policyReturnToList) {
    // Used up by this close, so that it does not steer a later one.
    screen.policyReturnToList = false
    page.section('declarantDetail').classList.remove('show')
    showScreen(page, 'declarant-list')
  } else refreshDetail(screen)
  return true
}

/** The detail below stands as it was left, unless something was changed. */
function refreshDetail({ page, openedVersion }: DeclarantsScreen): void {
  // Opened and closed at version 5, the detail is left alone; had a save led to version 6, it
  // would be opened anew.
  if (page.intake.capture().version === openedVersion) return
  const { detail } = page.ports
  const open = page.selectedDeclarant && detail.openDetail()
  // An accepted nickname may have brought orders that were not there when the detail was opened.
  const scope = open && !open.hasScopeOfItsOwn ? searchScope(page, open.ids) : undefined
  if (open) detail.openOrderDetailSelection(open.ids, open.tab, true, scope)
}

/** Whether the settings still show this person: a save takes its time. */
export const showsSettingsOf = ({ page }: DeclarantsScreen, { id }: ListedDeclarant): boolean =>
  page.section('declarantSettings').classList.contains('show') && page.selectedDeclarant?.id === id

/** The person as it is stored now, not as it was shown at the tap. */
export function storedDeclarant(page: Page, { id }: ListedDeclarant): Declarant | undefined {
  // Searched by id, since name and settings may have changed since the person was listed. When it
  // is gone, the toast says so and the callers stop at `undefined`.
  const stored = page.state.declarants.find((declarant) => declarant.id === id)
  if (!stored) page.showToast('申报人不存在')
  return stored
}

/**
 * Fills the elements that `startDeclarantCards` has made. Without a selected person they keep what
 * they showed.
 */
export function renderDeclarantCards({ page }: DeclarantsScreen): void {
  const { selectedDeclarant: person } = page
  if (!person) return
  showIdentity(person)
  // Only a stored `false` is off; a person without this setting counts as on. `switchDrawImpact`
  // reads it the same way.
  pageElement('declarantDrawImpactSwitch').ariaChecked = String(person.drawImpactEnabled !== false)
  // A value set by code fires no `change` event, so nothing is saved here, but the visible label
  // has to be synced by hand.
  bareZodiacSelect().value = labelOfMode(person.bareZodiacOrderMode)
  syncAuiSingleSelect(BARE_ZODIAC_PARTS)
}

function showIdentity({ name }: ListedDeclarant): void {
  pageElement('declarantSettingsTitle').textContent = `${name}设置`
  pageElement('declarantNameLabel').textContent = name
}

/** Name, switches, bare zodiacs. */
export function startDeclarantCards(screen: DeclarantsScreen): void {
  const { page } = screen
  render(nameCard(page), pageElement('declarantNameCard'))
  render(bareZodiacCard(screen), pageElement('bareZodiacCard'))
  render(drawImpactCard(screen), pageElement('declarantDrawImpactCard'))
  // Comes after the card is rendered, because the ids in `BARE_ZODIAC_PARTS` exist in the page
  // only from then on.
  bindAuiSingleSelect(BARE_ZODIAC_PARTS)

  const dialog = page.section('declarantRenameModal')
  render(renameDialog(screen), dialog)
  dialog.classList.add('has-field')
  dialog.addEventListener('click', ({ target }) => {
    // A click inside the dialog bubbles up to here too, but with another target; only one beside
    // it closes.
    if (target === dialog) closeRename(page)
  })
}

const nameCard = (page: Page): TemplateResult => html`
  <button class="row" id="renameDeclarantTrigger" @click=${() => openRename(page)}>
    申报人名称<span class="amount" id="declarantNameLabel"></span>${sketchIcon('chevron')}
  </button>`

const renameDialog = (screen: DeclarantsScreen): TemplateResult => html`
  <div class="dialog">
    <h2>修改申报人名称</h2>
    <label for="declarantRenameInput">名称</label>
    <input class="field" id="declarantRenameInput" autocomplete="off" @keydown=${saveByEnter} />
    <div class="dialog-buttons">
      <button class="button" id="cancelDeclarantRename" @click=${() => closeRename(screen.page)}>取消</button>
      <button class="button next" id="saveDeclarantRename" @click=${saveRename(screen)}>保存修改</button>
    </div>
  </div>`

const renameInput = (): HTMLInputElement => pageElement('declarantRenameInput') as HTMLInputElement

function openRename(page: Page): void {
  if (!page.selectedDeclarant) return
  const input = renameInput()
  // Set at each opening, so a name typed earlier and then cancelled does not come back.
  input.value = page.selectedDeclarant.name
  page.section('declarantRenameModal').classList.add('show')
  // A field that is not displayed cannot take the focus, so this waits for the frame after `show`
  // was added.
  requestAnimationFrame(() => {
    input.focus()
    input.select()
  })
}

const closeRename = (page: Page): void => page.section('declarantRenameModal').classList.remove('show')

function saveByEnter(event: KeyboardEvent): void {
  if (event.key !== 'Enter' || event.isComposing) return // that Enter only ends the word being typed
  event.preventDefault()
  // Goes through the button, so that Enter and a tap share one handler.
  pageElement('saveDeclarantRename').click()
}

const saveRename = (screen: DeclarantsScreen) =>
  mutationHandler(screen.page, {
    // Person and text are taken together, and `run` uses only these: a name typed for one person
    // cannot reach another who is selected later.
    capture: () => ({ person: screen.page.selectedDeclarant, name: renameInput().value }),
    run: async ({ person, name }) => {
      const { page } = screen
      if (!person) return
      const outcome = renameDeclarant(page.state, person.id, name)
      // The same name again, such as " 甲 " for 甲, needs no save and gets no toast.
      if (outcome.ok && outcome.unchanged) {
        closeRename(page)
        return
      }
      // A refused name comes this way too. Without a save the dialog stays open with the typed
      // text, which can then be corrected.
      if (!(await commit(page, outcome))) return
      closeRename(page)
      page.showToast('名称已修改')
    },
  })

const drawImpactCard = (screen: DeclarantsScreen): TemplateResult => html`
  <button class="row" id="declarantDrawImpactSwitch" role="switch" @click=${switchDrawImpact(screen)}>
    开奖号码影响<span class="amount switch"></span>
  </button>`

const switchDrawImpact = (screen: DeclarantsScreen) =>
  mutationHandler(screen.page, {
    capture: () => screen.page.selectedDeclarant,
    run: async (person) => {
      const { page } = screen
      const stored = person && storedDeclarant(page, person)
      if (!stored) return
      // The opposite of what is stored, not of what the switch shows: `false` turns into `true`,
      // while `true` or a missing value turns into `false`.
      const drawImpactEnabled = stored.drawImpactEnabled === false
      if (!(await commit(page, updateDeclarant(page.state, stored.id, { drawImpactEnabled })))) return
      page.showToast(`开奖号码影响已${drawImpactEnabled ? '开启' : '关闭'}`)
    },
  })

/**
 * These ids have to match those in `bareZodiacCard`, through which the choice menu finds its
 * elements.
 */
const BARE_ZODIAC_PARTS = {
  select: 'bareZodiacMode',
  trigger: 'bareZodiacTrigger',
  label: 'bareZodiacLabel',
  menu: 'bareZodiacOptions',
}

/**
 * The label is also the value of its option, so each label has to be unique. The options appear in
 * this order.
 */
const BARE_ZODIAC_MODES: ReadonlyMap<string, BareZodiacOrderMode> = new Map([
  ['按各数', 'expanded-numbers'],
  ['按生肖', 'zodiac'],
  ['人工核对', 'pending'],
])

/**
 * Looks the map up backwards: `pending` gives 人工核对. A mode that is not in the map shows as 按各数.
 */
const labelOfMode = (mode: BareZodiacOrderMode): string =>
  [...BARE_ZODIAC_MODES].find(([, known]) => known === mode)?.[0] ?? '按各数'

const bareZodiacSelect = (): HTMLSelectElement => pageElement('bareZodiacMode') as HTMLSelectElement

/**
 * The native select holds the value and its `change` event saves it; the trigger and the listbox
 * are what `bindAuiSingleSelect` works with.
 */
const bareZodiacCard = (screen: DeclarantsScreen): TemplateResult => html`
  <div class="aui-select">
    <select class="aui-select-native" id="bareZodiacMode" @change=${saveBareZodiacMode(screen)}>
      ${[...BARE_ZODIAC_MODES.keys()].map((label) => html`<option value=${label}>${label}</option>`)}
    </select>
    <button class="row aui-select-trigger" id="bareZodiacTrigger" aria-haspopup="listbox" aria-expanded="false">
      下注订单未注明各数或各肖时默认<span class="amount" id="bareZodiacLabel"></span>${sketchIcon('down')}
    </button>
    <div class="aui-select-menu" id="bareZodiacOptions" role="listbox"></div>
  </div>`

const saveBareZodiacMode = (screen: DeclarantsScreen) =>
  mutationHandler(screen.page, {
    capture: () => ({ person: screen.page.selectedDeclarant, label: bareZodiacSelect().value }),
    run: async ({ person, label }) => {
      const { page } = screen
      // A label that is not in the map gives `undefined`, and then nothing is saved.
      const bareZodiacOrderMode = BARE_ZODIAC_MODES.get(label)
      if (!person || !bareZodiacOrderMode) return
      // The new mode does not depend on the old one, so the stored person is not looked up first,
      // unlike in `switchDrawImpact`.
      if (!(await commit(page, updateDeclarant(page.state, person.id, { bareZodiacOrderMode })))) return
      page.showToast(`默认处理已设为${label}`)
    },
  })
