import { html, nothing, render, type TemplateResult } from 'lit-html'
import { sketchIcon } from '../controls/icons'
import { showScreen } from '../shell/navigation'
import type { Page, ScreenName } from '../shell/page-state'
import { saveLocal } from '../shell/saving'
import { settingKey, type UserSwitch } from '../shell/user-switches'
import { openZodiacEditor, startZodiacShortcut } from './zodiac-editor'

/** Switches and rows. */
export function startSettingsHome(page: Page): void {
  showSettingsHome(page)
  startZodiacShortcut(() => location.reload())
}

function showSettingsHome(page: Page): void {
  render(frame(page), page.section('settings'))
}

interface SettingsSwitch {
  readonly name: UserSwitch
  readonly id: string
  readonly label: string
  readonly description?: string
  /** What the switch starts or stops at once; the answer is told to the user. */
  apply(page: Page, on: boolean): string | Promise<string>
}

const SWITCHES: readonly SettingsSwitch[] = [
  {
    name: 'autoPasteEnabled',
    id: 'settingsAutoPaste',
    label: '录单自动粘贴',
    apply: async ({ ports }, on) => {
      if (on) await ports.entry.pasteFromClipboard()
      return on ? '自动粘贴已开启' : '自动粘贴已关闭'
    },
  },
  {
    name: 'drawAutoRefreshEnabled',
    id: 'settingsDrawAutoRefresh',
    label: '自动刷新开奖',
    description: '北京时间每天21:33至21:37，每30秒检查一次',
    apply: ({ ports }, on) => {
      ports.draws.setAutoRefresh(on)
      return '已保存'
    },
  },
  {
    name: 'drawAutoCollapseEnabled',
    id: 'settingsDrawCollapse',
    label: '开奖区自动折叠',
    apply: ({ ports }) => {
      ports.draws.scheduleDrawBoardAutoCollapse()
      return '已保存'
    },
  },
]

/** Two quick taps ask for the same state, since it only changes once it is stored. */
async function flip(page: Page, { name, apply }: SettingsSwitch): Promise<void> {
  const next = !page.switches[name]
  if (!(await saveLocal(page, settingKey(name), next ? 'true' : 'false'))) return
  page.switches[name] = next
  showSettingsHome(page)
  page.showToast(await apply(page, next))
}

const frame = (page: Page): TemplateResult => html`
  <header class="header">
    <h1>设置</h1>
    <button
      class="icon"
      id="visionSettings"
      aria-label="云端图片识别设置"
      @click=${() => globalThis.VorlikVision?.settings()}
    >${LOCK}</button>
  </header>
  <div class="group">
    ${SWITCHES.map((setting) => switchRow(setting, page.switches[setting.name], () => flip(page, setting)))}
    ${pageRow(page, 'replacement', '文字替换预设')}
  </div>
  <div class="group">
    ${pageRow(page, 'declarant-list', '申报人设置')}
    ${pageRow(page, 'pricing-list', '赔率设置')}
    <button
      class="row"
      id="vorlikZodiacRow"
      @click=${() => openZodiacEditor(() => location.reload())}
    >生肖号码${sketchIcon('chevron')}</button>
    ${pageRow(page, 'draw-impact', '开奖号码影响')}
  </div>`

const switchRow = ({ id, label, description }: SettingsSwitch, on: boolean, press: () => void): TemplateResult => html`
  <button
    class="row"
    id=${id}
    role="switch"
    aria-checked=${on}
    aria-description=${description ?? nothing}
    @click=${press}
  >${label}<span class="amount switch"></span></button>`

const pageRow = (page: Page, name: ScreenName, label: string): TemplateResult => html`
  <button class="row" data-open-page=${name} @click=${() => showScreen(page, name)}>${label}${sketchIcon('chevron')}</button>`

const LOCK = html`
  <svg
    class="sketch-icon"
    viewBox="0 0 24 24"
    fill="none"
    stroke="currentColor"
    stroke-width="1.8"
    stroke-linecap="round"
    stroke-linejoin="round"
    aria-hidden="true"
  >
    <rect x="5.5" y="11" width="13" height="9" rx="2" />
    <path d="M8.5 11V8a3.5 3.5 0 0 1 7 0v3" />
  </svg>`
