import { html, nothing, type TemplateResult } from 'lit-html'
import { repeat } from 'lit-html/directives/repeat.js'
import { closeContextMenu } from '../controls/anchored-menu'
import { selectionRing, sketchIcon } from '../controls/icons'
import { type Picked, selectionBar, stillIn, withToggled } from '../controls/selection'
import type { ManagedKind, Page } from '../shell/page-state'

/** What the two managed lists and the odds screens share. */
export interface ManagedLists {
  readonly page: Page
  /** What is picked in each list; nothing while its rows open at a tap. */
  readonly picked: Record<ManagedKind, Picked | undefined>
  /** The odds profile that is open. */
  activePricingProfileId: string
  /** Draws a list anew. */
  show(kind: ManagedKind): void
  /** Draws the open odds profile anew. */
  showProfile(): void
  /** A finger that rests on a declarant opens no menu any more. */
  cancelHold(): void
}

export interface ManagedItem {
  readonly id: string
  readonly name: string
  /** Why it cannot be picked. */
  readonly protection?: '默认' | '使用中' | undefined
}

export function setManagementSelectionMode(lists: ManagedLists, kind: ManagedKind, on: boolean): void {
  if (kind === 'declarant') lists.cancelHold()
  closeContextMenu()
  pick(lists, kind, on ? new Set() : undefined)
}

function pick(lists: ManagedLists, kind: ManagedKind, picked: Picked | undefined): void {
  lists.picked[kind] = picked
  lists.show(kind)
}

export function togglePicked(lists: ManagedLists, kind: ManagedKind, id: string): void {
  const picked = lists.picked[kind]
  if (picked) pick(lists, kind, withToggled(picked, id))
}

interface ShownList {
  readonly id: string
  readonly caption: string
  readonly items: readonly ManagedItem[]
  /** Asks whether the picked ones shall go. */
  remove(): void
  /** Where the list does not listen for its rows itself. */
  open?(id: string): void
}

/** A list with its caption, the switch that lets one pick several, and the bar for them. */
export function managedList(lists: ManagedLists, kind: ManagedKind, shown: ShownList): TemplateResult {
  const { id, caption, items, remove, open } = shown
  const free = items.filter(({ protection }) => !protection).map(({ id }) => id)
  const before = lists.picked[kind]
  const picked = before && stillIn(before, free)
  lists.picked[kind] = picked
  const press = (id: string) => (picked ? togglePicked(lists, kind, id) : open?.(id))
  const row = ({ id, name, protection }: ManagedItem) => html`
    <button
      class="row ${picked?.has(id) ? 'selected' : ''}"
      data-id=${id}
      aria-pressed=${picked ? picked.has(id) : nothing}
      ?disabled=${picked !== undefined && protection !== undefined}
      @click=${open ? () => press(id) : nothing}
    >
      ${picked ? selectionRing() : nothing}
      <span class="managed-name">${name}</span>
      ${picked ? protection && html`<small>${protection}</small>` : sketchIcon('chevron')}
    </button>`
  return html`
    <div class="managed-caption">
      <h2>${caption}</h2>
      <button
        class="word"
        aria-pressed=${picked !== undefined}
        ?disabled=${!picked && !free.length}
        @click=${() => setManagementSelectionMode(lists, kind, !picked)}
      >
        ${picked ? '完成' : '选择'}
      </button>
    </div>
    ${picked ? selectionBar(free, picked, { pick: (next) => pick(lists, kind, next), remove }) : nothing}
    <div id=${id}>${repeat(items, ({ id }) => id, row)}</div>`
}
