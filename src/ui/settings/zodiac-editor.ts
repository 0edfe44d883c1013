import { html, render, type TemplateResult } from 'lit-html'
import {
  lunarYearAt,
  storedZodiacTable,
  validateZodiacTable,
  ZODIAC_CYCLE,
  type Zodiac,
  type ZodiacTable,
  zodiacTableOfYear,
} from '../../engine/numbers/zodiac-table'
import { currentTimeMs } from '../../ledger/records/clock-and-ids'
import { pageElement } from '../shell/page-state'

/** Where the page finds the table when it starts. */
const STORAGE_KEY = 'vorlik.zodiac.custom'

const MASK = 'vorlikZodiacMask'

/** Opens the user's zodiac table. The page is loaded anew when it changed, for the engine reads it only then. */
export function openZodiacEditor(reload: () => void): void {
  closeZodiacEditor()
  const mask = document.createElement('div')
  mask.id = MASK
  mask.className = 'show'
  mask.addEventListener('click', ({ target }) => {
    if (target === mask) closeZodiacEditor()
  })
  pageElement('app').append(mask)

  const custom = readCustom()
  const table = custom ?? autoTable()
  const show = (fault: string): void => {
    render(dialog({ table, isCustom: custom !== undefined, fault }, { refuse: show, reload }), mask)
  }
  show('')
}

/** Ctrl+Alt+Z opens it from anywhere. */
export function startZodiacShortcut(reload: () => void): void {
  addEventListener('keydown', (event) => {
    if (!event.ctrlKey || !event.altKey || event.key.toLowerCase() !== 'z') return
    event.preventDefault()
    openZodiacEditor(reload)
  })
}

/** True when it was open. */
export function closeZodiacEditor(): boolean {
  const mask = document.getElementById(MASK)
  mask?.remove()
  return mask !== null
}

/** The stored table, if there is a valid one. */
function readCustom(): ZodiacTable | undefined {
  try {
    return storedZodiacTable(localStorage.getItem(STORAGE_KEY))
  } catch {
    return undefined // a browser that keeps nothing
  }
}

const autoTable = (): ZodiacTable => zodiacTableOfYear(lunarYearAt(new Date(currentTimeMs())))

function restoreAutomatic({ reload }: EditorEvents): void {
  try {
    localStorage.removeItem(STORAGE_KEY)
  } catch {
    // Where nothing can be removed, nothing was stored.
  }
  reload()
}

interface EditorEvents {
  refuse(fault: string): void
  reload(): void
}

function saveTyped({ refuse, reload }: EditorEvents): void {
  const typed = typedTable()
  const fault = typeof typed === 'string' ? typed : validateZodiacTable(typed)
  if (fault !== undefined) {
    refuse(fault)
    return
  }
  try {
    localStorage.setItem(STORAGE_KEY, JSON.stringify(typed))
  } catch (error) {
    refuse(`保存失败：${error instanceof Error ? error.message : error}`)
    return
  }
  reload()
}

/** The numbers of all fields, whatever separates them, or why a field cannot be read. */
function typedTable(): Readonly<Record<string, readonly number[]>> | string {
  const table: Record<string, readonly number[]> = {}
  for (const zodiac of ZODIAC_CYCLE) {
    const text = (pageElement(fieldId(zodiac)) as HTMLInputElement).value.trim()
    if (!text) return `${zodiac} 没填`
    const numbers = (text.match(/\d+/g) ?? []).map(Number)
    if (!numbers.every(Number.isFinite)) return `${zodiac} 里有非数字内容`
    table[zodiac] = numbers
  }
  return table
}

const fieldId = (zodiac: Zodiac): string => `vorlikZodiac-${zodiac}`

interface ShownTable {
  readonly table: ZodiacTable
  readonly isCustom: boolean
  readonly fault: string
}

const dialog = ({ table, isCustom, fault }: ShownTable, on: EditorEvents): TemplateResult => html`
  <div class="dialog" role="dialog" aria-modal="true" aria-labelledby="vorlikZodiacTitle">
    <h2 id="vorlikZodiacTitle">生肖号码设置</h2>
    <p>填 1–49 的数字，逗号分隔。12 个生肖合起来要正好覆盖 1–49，且只有一个生肖带 5 个号。</p>
    <p>当前：<b>${isCustom ? '自定义' : '自动（按农历年）'}</b></p>
    ${ZODIAC_CYCLE.map(
      (zodiac) => html`
        <label class="zodiac-line">
          ${zodiac}
          <input class="field" id=${fieldId(zodiac)} value=${table.get(zodiac)?.join(',') ?? ''} autocomplete="off" />
        </label>`,
    )}
    <p class="notice zodiac-fault" role="alert" ?hidden=${!fault}>${fault}</p>
    <div class="dialog-buttons">
      <button class="button" @click=${() => restoreAutomatic(on)}>恢复自动</button>
      <button class="button" @click=${closeZodiacEditor}>取消</button>
      <button class="button next" @click=${() => saveTyped(on)}>保存</button>
    </div>
  </div>`
