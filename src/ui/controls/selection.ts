import { html, type TemplateResult } from 'lit-html'
import { selectionRing } from './icons'

/** The ids of the rows that are picked, in the order of picking. */
export type Picked = ReadonlySet<string>

/** One more, or one less when it was picked before. */
export function withToggled(picked: Picked, id: string): Picked {
  const next = new Set(picked)
  if (!next.delete(id)) next.add(id)
  return next
}

/** Forgets what cannot be picked any more. */
export const stillIn = (picked: Picked, ids: readonly string[]): Picked =>
  new Set([...picked].filter((id) => ids.includes(id)))

/** 全选: all that can be picked, or none when all are. */
export const pickAllButton = (
  ids: readonly string[],
  picked: Picked,
  pick: (picked: Picked) => void,
): TemplateResult => {
  const areAllPicked = ids.length > 0 && picked.size === ids.length
  return html`
    <button
      class="word pick-all"
      aria-pressed=${areAllPicked}
      ?disabled=${!ids.length}
      @click=${() => pick(new Set(areAllPicked ? [] : [...picked, ...ids]))}
    >
      ${selectionRing()}全选
    </button>`
}

/** What stands above a list while its rows are picked. */
export const selectionBar = (
  ids: readonly string[],
  picked: Picked,
  on: { pick(picked: Picked): void; remove(): void },
): TemplateResult => html`
  <div class="selection-bar">
    ${pickAllButton(ids, picked, on.pick)}
    <span role="status">已选 ${picked.size} 项</span>
    <button class="word" ?disabled=${!picked.size} @click=${on.remove}>删除</button>
  </div>`
