/*
 * Puts a button and a popup list in front of native selects, while the native select keeps the
 * options, the value and the change event. syncFlatSelects wraps each matching select once and
 * copies its state to the trigger; opening builds a popover in the app, and a choice is written
 * back to the select and announced as a change. At most one popup is open, held in flatPopup, and
 * opening another closes it first. Code that alters options or value has to sync afterwards, since
 * such changes send no event.
 */
import { html, render } from 'lit-html'
import { GAP_PX, insideView, whenLeft } from './anchored-menu'
import { closeAllAuiSelects } from './choice-menu'
import { sketchIcon } from './icons'

/** What stands in the page for a select. */
interface FlatBinding {
  readonly wrapper: HTMLElement
  readonly trigger: HTMLButtonElement
}

/**
 * Exists only while a list is open; closing needs all of it to undo what opening did.
 */
interface FlatPopup {
  readonly select: HTMLSelectElement
  readonly trigger: HTMLButtonElement
  readonly popover: HTMLElement
  /**
   * Ends the watch for presses and scrolling; without the call it would outlive the popover.
   */
  readonly stopWatching: () => void
}

/**
 * Tells which selects are wrapped already. The keys are weak, so a select that leaves the page can
 * be collected together with its binding.
 */
const flatBindings = new WeakMap<HTMLSelectElement, FlatBinding>()
let flatPopup: FlatPopup | undefined

const FLAT_SELECTS = '#app select:not([hidden], .aui-select-native, .policy-card *)'

/** Dresses every select of the app that lies in no settings card. Call it after options or value changed by code. */
export function syncFlatSelects(): void {
  // The result is a fixed list, so wrap may move selects about during the loop.
  for (const select of document.querySelectorAll<HTMLSelectElement>(FLAT_SELECTS)) {
    const { trigger } = flatBindings.get(select) ?? wrap(select)
    // Falls back to the first option when none is selected, and to a placeholder when there are no
    // options.
    const selected = (select.selectedOptions[0] ?? select.options[0])?.text ?? '请选择'
    const { emptyLabel } = select.dataset
    trigger.disabled = select.disabled
    trigger.ariaLabel = accessibleName(select)
    trigger.title = selected
    trigger.classList.toggle('is-filtering', emptyLabel !== undefined && select.value !== '')
    // An empty value shows the empty label if there is one; otherwise the text of the option
    // stands.
    render(html`<span>${(!select.value && emptyLabel) || selected}</span>${sketchIcon('down')}`, trigger)
  }
  // Comes after the loop, because the heading of the list repeats the text of its trigger.
  if (flatPopup) showChoices(flatPopup)
}

function wrap(select: HTMLSelectElement): FlatBinding {
  const wrapper = document.createElement('div')
  wrapper.className = 'flat-select'
  // The wrapper has to take the place of the select before the select moves into it; the other way
  // round its position would be lost.
  select.replaceWith(wrapper)
  select.classList.add('flat-select-native')
  // The trigger stands for the select, so the select leaves the tab order and the accessibility
  // tree; otherwise both would be met.
  select.tabIndex = -1
  select.ariaHidden = 'true'

  const trigger = document.createElement('button')
  trigger.className = 'flat-select-trigger'
  // Without this type, a click would submit a form around it.
  trigger.type = 'button'
  trigger.ariaHasPopup = 'listbox'
  trigger.ariaExpanded = 'false'
  trigger.addEventListener('click', () => {
    if (flatPopup?.select === select) closeFlatSelect()
    else openFlatSelect(select)
  })
  wrapper.append(select, trigger)
  // On the document, so that the screen's own handler comes first; said again, it changes nothing.
  document.addEventListener('change', syncFlatSelects)

  const binding = { wrapper, trigger }
  flatBindings.set(select, binding)
  return binding
}

const accessibleName = (select: HTMLSelectElement): string => select.ariaLabel || '选择选项'

export function openFlatSelect(select: HTMLSelectElement): void {
  closeAllAuiSelects()
  closeFlatSelect()
  // Also wraps a select that was added since the last call, so that the binding below is found.
  syncFlatSelects()
  const app = document.getElementById('app')
  const binding = flatBindings.get(select)
  if (!app || !binding || select.disabled || !select.options.length) return

  const { wrapper, trigger } = binding
  const popover = document.createElement('div')
  popover.className = 'flat-choice-popover'
  popover.classList.toggle('in-modal', select.closest('.modal, .order-edit-modal, .draw-edit-modal') !== null)
  popover.setAttribute('role', 'group')
  popover.ariaLabel = accessibleName(select)
  popover.addEventListener('keydown', moveByKey)
  showChoices({ select, trigger, popover })
  // Without such a dialog querySelector gives null, and insertBefore then appends at the end.
  app.insertBefore(popover, app.querySelector(':scope > .modal')) // dialogs stand above it, but for its own

  const opened = trigger.getBoundingClientRect()
  const stopWatching = whenLeft(select, [popover, wrapper], ({ type }) => {
    const { left, top } = trigger.getBoundingClientRect()
    // Scrolling the list itself moves the trigger by 0 px and keeps it open. A shift of 1 px is
    // tolerated, one of 2 px closes.
    const hasMoved = Math.max(Math.abs(left - opened.left), Math.abs(top - opened.top)) > 1
    if (type !== 'scroll' || hasMoved) closeFlatSelect()
  })
  flatPopup = { select, trigger, popover, stopWatching }
  trigger.ariaExpanded = 'true'
  // Only now: the height can be measured once the popover is in the page and filled.
  placePopup(app, popover, opened)
  // The first button is the heading. Scrolling to it could move the trigger and so close the list
  // at once.
  popover.querySelector('button')?.focus({ preventScroll: true })
  if (select.id === LONG_CHOICE) showSelected(popover)
}

/** True when one was open. */
export function closeFlatSelect(): boolean {
  if (!flatPopup) return false
  const { trigger, popover, stopWatching } = flatPopup
  // Asked before the removal, since a removed element loses the focus. If the focus was elsewhere,
  // it is left there.
  const hadFocus = popover.contains(document.activeElement)
  flatPopup = undefined
  stopWatching()
  popover.remove()
  trigger.ariaExpanded = 'false'
  if (hadFocus) trigger.focus({ preventScroll: true })
  return true
}

/** Also when the options change below an open list: a choice is told by its place. */
function showChoices({ select, trigger, popover }: Omit<FlatPopup, 'stopWatching'>): void {
  // The index in each click handler is the option's place at drawing time, so it is right only
  // until the options change.
  const choices = Array.from(
    select.options,
    ({ text, selected, disabled }, index) => html`
      <button
        role="option"
        aria-selected=${selected}
        data-flat-index=${index}
        ?disabled=${disabled}
        @click=${() => choose(select, index)}
      >
        ${text}
      </button>`,
  )
  render(
    html`
      <button class="flat-choice-heading" @click=${closeFlatSelect}>
        <span>${trigger.textContent}</span>${sketchIcon('up')}
      </button>
      <div class="flat-choice-options" role="listbox">${choices}</div>`,
    popover,
  )
}

function choose(select: HTMLSelectElement, index: number): void {
  // Setting the index by code sends no change event, so one is sent below. The list is closed
  // before that, so handlers meet a finished state. The last sync also covers handlers that stop
  // the event on its way to the document.
  select.selectedIndex = index
  closeFlatSelect()
  select.dispatchEvent(new Event('change', { bubbles: true }))
  syncFlatSelects()
}

function moveByKey(event: KeyboardEvent): void {
  if (event.key === 'Escape') {
    event.stopPropagation() // it would go on and close what lies below
    closeFlatSelect()
  }
  if (event.key !== 'ArrowDown' && event.key !== 'ArrowUp') return
  event.preventDefault()
  const options = [...document.querySelectorAll<HTMLElement>('.flat-choice-options > :enabled')]
  const focused = options.findIndex((option) => option.matches(':focus'))
  // On the heading focused is -1: down gives 0, up gives -1, which at() reads as the last. With
  // three choices, down from index 2 gives 3 % 3 = 0, and up from 0 gives -1 again.
  const next = event.key === 'ArrowDown' ? (focused + 1) % options.length : Math.max(focused, 0) - 1
  options.at(next)?.focus()
}

/** With less room below, the list opens upwards where there is more. */
const ENOUGH_ROOM_PX = 120
const LIST_HEIGHT_PX = { least: 40, most: 240 }

/** The heading covers the trigger, whichever way the list opens. */
function placePopup(app: HTMLElement, popover: HTMLElement, trigger: DOMRect): void {
  const root = app.getBoundingClientRect()
  const below = root.bottom - trigger.bottom - GAP_PX
  const above = trigger.top - root.top - GAP_PX
  const opensUp = below < ENOUGH_ROOM_PX && above > below
  // The lower bound is applied last, so 12 px of room still give a list of 40 px, even if it then
  // covers the gap.
  const listHeight = Math.max(LIST_HEIGHT_PX.least, Math.min(LIST_HEIGHT_PX.most, opensUp ? above : below))
  const width = Math.min(app.clientWidth - 2 * GAP_PX, trigger.width)
  popover.classList.toggle('opens-up', opensUp)
  popover.style.setProperty('--list-height', `${listHeight}px`)
  popover.style.width = `${width}px`

  // Read after the width and the list height are set, as both shape it.
  const height = popover.offsetHeight
  // Opening upwards lines up the bottom edges: a trigger ending at 573 and a popover of 284 px
  // give a top of 289.
  const top = opensUp ? trigger.bottom - height : trigger.top
  popover.style.left = `${insideView(trigger.left - root.left, width, app.clientWidth) + app.scrollLeft}px`
  // Counted from the corner of the app; the scroll offset is added because the popover lies in the
  // app's scrolled content.
  popover.style.top = `${insideView(top - root.top, height, app.clientHeight) + app.scrollTop}px`
}

/** All groups of plays, of which the list shows a few. */
const LONG_CHOICE = 'batchPricingGroup'

function showSelected(popover: HTMLElement): void {
  const option = popover.querySelector('[aria-selected="true"]')
  const list = option?.parentElement
  if (!option || !list) return
  const middle = ({ top, bottom }: DOMRect) => (top + bottom) / 2
  // Moves the list by the distance between both middles: an option at 500 and a list at 220 scroll
  // it by 280. Near the ends the browser stops at the limit.
  list.scrollTop += middle(option.getBoundingClientRect()) - middle(list.getBoundingClientRect())
}
