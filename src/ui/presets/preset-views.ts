import { html, type TemplateResult } from 'lit-html'
import { repeat } from 'lit-html/directives/repeat.js'
import type { ReplacementPreset } from '../../ledger/records/workspace-records'
import { selectionRing, sketchIcon } from '../controls/icons'
import { type Picked, selectionBar } from '../controls/selection'

type Listener = (event: Event) => unknown

export interface PresetEvents {
  readonly leave: Listener
  readonly switchMode: Listener
  readonly add: Listener
  pick(picked: Picked): void
  remove(): void
}

/** Without `picked` nothing can be picked. */
export const presetPage = (
  presets: readonly ReplacementPreset[],
  picked: Picked | undefined,
  on: PresetEvents,
): TemplateResult => html`
  <header class="header">
    <button class="icon" id="closeReplacement" aria-label="返回录单页" @click=${on.leave}>${sketchIcon('back')}</button>
    <h1>文字替换预设</h1>
    <button class="word" id="presetSelectionToggle" ?disabled=${!presets.length} @click=${on.switchMode}>
      ${picked ? '完成' : '选择'}
    </button>
  </header>
  <div class="preset-add ask">
    <input
      class="field"
      id="presetSource"
      aria-label="需要替换的原内容"
      placeholder="输入需要替换的字符"
      autocomplete="off"
    />
    ${sketchIcon('replace')}
    <input class="field" id="presetTarget" aria-label="替换后的规范内容" placeholder="替换后字符" autocomplete="off" />
    <button class="button" id="addPreset" @click=${on.add}>确认</button>
  </div>
  ${
    picked &&
    selectionBar(
      presets.map(({ id }) => id),
      picked,
      on,
    )
  }
  <h2 class="preset-caption">替换列表</h2>
  <div id="presetList">${presetRows(presets, picked)}</div>`

const presetRows = (presets: readonly ReplacementPreset[], picked: Picked = new Set()): unknown =>
  presets.length
    ? repeat(
        presets,
        ({ id }) => id,
        (preset) => presetRow(preset, picked.has(preset.id)),
      )
    : html`<p class="preset-empty">暂无替换预设</p>`

function presetRow({ id, source, target }: ReplacementPreset, isSelected: boolean): TemplateResult {
  const shownTarget = target === ' ' ? '空格' : target
  return html`
    <button
      class="row ${isSelected ? 'selected' : ''}"
      data-preset=${id}
      aria-label="选择 ${source} 到 ${shownTarget}"
      aria-pressed=${isSelected}
    >
      ${selectionRing()}<span class="preset-text">${source}</span>${sketchIcon('replace')}<span class="preset-text"
        >${shownTarget}</span
      >
    </button>`
}

export const presetEditDialog = (on: Record<'cancel' | 'remove' | 'save', Listener>): TemplateResult => html`
  <div class="dialog">
    <h2>修改替换预设</h2>
    <p>保存后立即生效。</p>
    <label for="presetEditSource">原内容</label>
    <input class="field" id="presetEditSource" aria-label="修改原内容" autocomplete="off" />
    <label for="presetEditTarget">替换为</label>
    <input class="field" id="presetEditTarget" aria-label="修改替换内容" autocomplete="off" />
    <div class="dialog-buttons">
      <button class="button" id="cancelPresetEdit" @click=${on.cancel}>取消</button>
      <button class="button" id="requestPresetDelete" @click=${on.remove}>删除</button>
      <button class="button next" id="savePresetEdit" @click=${on.save}>保存修改</button>
    </div>
  </div>`

export const presetDeleteDialog = (on: Record<'cancel' | 'confirm', Listener>): TemplateResult => html`
  <div class="dialog">
    <h2>删除替换预设？</h2>
    <p id="presetDeleteCopy"></p>
    <div class="dialog-buttons">
      <button class="button" id="cancelPresetDelete" @click=${on.cancel}>取消</button>
      <button class="button danger" id="confirmPresetDelete" @click=${on.confirm}>确认删除</button>
    </div>
  </div>`
