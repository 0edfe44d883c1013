import { html, render, type TemplateResult } from 'lit-html'
import { selectionRing } from './icons'

/** The ids of a select and of the parts that stand for it. */
export interface ChoiceParts {
  readonly select: string
  readonly trigger: string
  readonly label: string
  readonly menu: string
}

/** The select of the settings cards. */
export function bindAuiSingleSelect(parts: ChoiceParts): void {
  const { trigger, menu } = elements(parts)
  trigger.addEventListener('click', () => toggleAuiSelect(trigger, menu))
  syncAuiSingleSelect(parts)
}

export function syncAuiSingleSelect(parts: ChoiceParts): void {
  const { select, trigger, label, menu } = elements(parts)
  const chosen = select.selectedOptions[0] ?? select.options[0]
  label.textContent = chosen?.text ?? '请选择'
  trigger.disabled = select.disabled

  const choose = (value: string) => {
    select.value = value
    syncAuiSingleSelect(parts)
    setAuiSelectOpen(trigger, menu, false)
    select.dispatchEvent(new Event('change', { bubbles: true }))
  }
  render(
    Array.from(select.options, (option) => choiceOption(option, option === chosen, () => choose(option.value))),
    menu,
  )
}

/** A row of an unfolded menu. */
export const choiceOption = (
  { value, text }: Pick<HTMLOptionElement, 'value' | 'text'>,
  isChosen: boolean,
  choose: (event: Event) => unknown,
): TemplateResult => html`
  <button
    class="aui-select-option ${isChosen ? 'selected' : ''}"
    role="option"
    aria-selected=${isChosen}
    data-aui-value=${value}
    @click=${choose}
  >
    ${selectionRing()}${text}
  </button>`

/** Only one menu is open at a time, but in a settings card it may stand beside others. */
export function setAuiSelectOpen(trigger: HTMLElement, menu: HTMLElement, open: boolean): void {
  if (open && !menu.closest('.policy-card')) closeAllAuiSelects(menu)
  menu.classList.toggle('show', open)
  trigger.ariaExpanded = String(open)
  if (open) document.addEventListener('click', closeFromOutside)
}

export function toggleAuiSelect(trigger: HTMLElement, menu: HTMLElement): void {
  setAuiSelectOpen(trigger, menu, !menu.classList.contains('show'))
}

/** True when one was open. */
export function closeAllAuiSelects(except?: HTMLElement): boolean {
  const open = [...document.querySelectorAll('.aui-select-menu.show')].filter((menu) => menu !== except)
  for (const menu of open) {
    menu.classList.remove('show')
    menu.closest('.aui-select')?.querySelector('.aui-select-trigger')?.setAttribute('aria-expanded', 'false')
  }
  return open.length > 0
}

// By the path of the click: what was pressed may be gone from the page by now.
function closeFromOutside(event: Event): void {
  const isInside = event.composedPath().some((node) => node instanceof Element && node.matches('.aui-select'))
  if (!isInside) closeAllAuiSelects()
}

function elements({ select, trigger, label, menu }: ChoiceParts) {
  return {
    select: found(select, HTMLSelectElement),
    trigger: found(trigger, HTMLButtonElement),
    label: found(label, HTMLElement),
    menu: found(menu, HTMLElement),
  }
}

function found<Kind extends HTMLElement>(id: string, kind: new () => Kind): Kind {
  const element = document.getElementById(id)
  if (element instanceof kind) return element
  throw new Error(`The page has no ${kind.name} #${id}`)
}
