/*
 * Builds the template of a search form. Typing, submitting and clearing all end in the one
 * `search` callback, and the last two call it without an argument, so the field itself carries the
 * text.
 */
import { html, nothing, type TemplateResult } from 'lit-html'
import { sketchIcon } from './icons'

interface SearchForm {
  readonly className: string
  readonly id: string
  readonly label: string
  readonly placeholder?: string
  readonly clearId: string
  readonly clearLabel: string
  /** Then there is nothing to clear. */
  readonly isEmpty: boolean
}

/** Where a list is searched: every letter counts at once, and the button only closes the keyboard of the phone. */
export function searchForm(form: SearchForm, search: () => void, more: unknown = nothing): TemplateResult {
  const { className, id, label, placeholder, clearId, clearLabel, isEmpty } = form
  const submit = (event: Event): void => {
    // Without this the browser would send the form and load the page anew.
    event.preventDefault()
    search()
    document.getElementById(id)?.blur()
  }
  const clear = (): void => {
    const field = document.getElementById(id)
    // Emptied before `search` runs, so that a callback that reads the field finds no text in it.
    if (field instanceof HTMLInputElement) field.value = ''
    search()
    // The tap on × takes the focus away from the field; given back, typing can go on.
    field?.focus()
  }
  return html`
    <form class=${className} role="search" @submit=${submit}>
      <div class="search-field">
        ${sketchIcon('search')}
        <input
          class="field"
          id=${id}
          placeholder=${placeholder ?? nothing}
          aria-label=${label}
          enterkeyhint="search"
          autocomplete="off"
          @input=${search}
        />
        <button class="icon" id=${clearId} type="button" aria-label=${clearLabel} ?hidden=${isEmpty} @click=${clear}>×</button>
      </div>
      <button class="word">搜索</button>
      ${more}
    </form>`
}
