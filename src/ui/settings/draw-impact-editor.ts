import { html, render, type TemplateResult } from 'lit-html'
import { DRAW_IMPACT_GROUPS, parseDrawImpactSettings } from '../../ledger/facts/draw-impact'
import type { DrawnNumbers } from '../../ledger/records/workspace-records'
import { setDrawImpactSettings } from '../../ledger/settings/common-settings'
import { selectionRing } from '../controls/icons'
import { backButton, showScreen } from '../shell/navigation'
import type { Page } from '../shell/page-state'
import { commit } from '../shell/saving'
import { mutationHandler } from '../shell/write-actions'

/** What one opening of the screen remembers. */
interface ImpactEditor {
  readonly page: Page
  /** The choices by play, not yet saved; nothing once they are saved or dropped. */
  drawImpactDraft: Readonly<Record<string, DrawnNumbers>> | undefined
}

/** 7个 or 前6个: the choices as they are saved, to be changed. */
export function openDrawImpactEditor(page: Page): void {
  const { scopes } = parseDrawImpactSettings(page.state.drawImpactSettings)
  renderDrawImpactEditor({ page, drawImpactDraft: scopes })
}

function renderDrawImpactEditor(editor: ImpactEditor): void {
  const { page, drawImpactDraft } = editor
  if (drawImpactDraft) render(frame(editor, drawImpactDraft), page.section('draw-impact'))
}

function choose(editor: ImpactEditor, play: string, scope: DrawnNumbers): void {
  if (!editor.drawImpactDraft) return
  editor.drawImpactDraft = { ...editor.drawImpactDraft, [play]: scope }
  renderDrawImpactEditor(editor)
}

function cancel(editor: ImpactEditor): void {
  editor.drawImpactDraft = undefined
  showScreen(editor.page, 'settings')
}

const save = (editor: ImpactEditor) =>
  mutationHandler(editor.page, {
    capture: () => editor.drawImpactDraft,
    run: async (scopes) => {
      const { page } = editor
      if (!scopes) return
      if (!(await commit(page, setDrawImpactSettings(page.state, { version: 'draw-impact-v1', scopes })))) return
      editor.drawImpactDraft = undefined
      // A save takes its time, and the user may be at work elsewhere by now.
      if (page.section('draw-impact').classList.contains('active')) showScreen(page, 'settings')
      page.showToast('开奖号码影响已保存')
    },
  })

const frame = (editor: ImpactEditor, scopes: Readonly<Record<string, DrawnNumbers>>): TemplateResult => html`
  <header class="header">
    ${backButton(editor.page, 'settings', '返回设置')}
    <h1>开奖号码影响</h1>
  </header>
  <p class="impact-caption">逐玩法选择：7个为全部号码，前6个不含特码</p>
  <div id="drawImpactGroups">
    ${DRAW_IMPACT_GROUPS.map(
      ({ group, rows }) => html`
        <h3>${group}</h3>
        ${rows.map(([play, label]) => impactRow({ play, label, chosen: scopes[play] }, (scope) => choose(editor, play, scope)))}`,
    )}
  </div>
  <footer class="actions">
    <button class="button" id="cancelDrawImpact" @click=${() => cancel(editor)}>取消</button>
    <button class="button next" id="saveDrawImpact" @click=${save(editor)}>保存</button>
  </footer>`

interface ImpactRow {
  readonly play: string
  readonly label: string
  readonly chosen: DrawnNumbers | undefined
}

const impactRow = ({ play, label, chosen }: ImpactRow, on: (scope: DrawnNumbers) => void): TemplateResult => html`
  <div class="row" role="radiogroup" aria-label="${label}影响范围">
    <span class="managed-name">${label}</span>
    ${OPTIONS.map(
      ({ scope, caption, name }) => html`
        <label class="impact-option ${scope === chosen ? 'selected' : ''}">
          <input
            type="radio"
            name=${play}
            value=${scope}
            aria-label=${name}
            .checked=${scope === chosen}
            @change=${() => on(scope)}
          />${selectionRing()}${caption}
        </label>`,
    )}
  </div>`

const OPTIONS = [
  { scope: 'all', caption: '7个', name: '全部7个' },
  { scope: 'regular', caption: '前6个', name: '仅前6个' },
] as const
