/*
 * Shows a dialog with seven number fields for one region's draw, and saves or clears that draw in
 * the ledger. Opening puts a new record in `screen.editingDrawRow` and fills the fields from the
 * row on the board. While typing, the fields tidy themselves and pass the focus on. Saving
 * captures the row, its issue and the raw values together, then waits for the commit before it
 * touches the board. The record in `editingDrawRow` ties these steps together: a save that ends
 * late closes the dialog only if the same opening is still there.
 */
import { html, render } from 'lit-html'
import { AndroidDrawCatalog } from '../../ledger/draws/business-date'
import { clearDraw, setDraw } from '../../ledger/draws/current-draws'
import { type Region, shortRegionName } from '../../ledger/records/draw-regions'
import { commit } from '../shell/saving'
import { mutationHandler } from '../shell/write-actions'
import { clearDrawMissingRetention, type DrawsScreen, retainMissingDraw, shownDraw } from './draws-board'

/** Seven numbers typed. */
export function openDrawEditor(screen: DrawsScreen, region: Region): void {
  const modal = screen.page.section('drawEditModal')
  screen.show() // a new evening may have begun since, and last night's issue is not tonight's
  // Set after `show()`, so that the fields below are filled from rows just read. It must be a new
  // object even for the same region, because `saveDraw` compares records by identity.
  screen.editingDrawRow = { region }
  render(editorView(screen, region), modal)
  const balls = shownDraw(screen, region)?.balls
  // The template has no binding for the value, so rendering again would leave the digits of the
  // last opening in place. A region without a draw gets seven empty fields.
  for (const [place, field] of fieldsOf(screen).entries()) field.value = balls?.[place]?.number ?? ''
  modal.classList.add('show')
  fieldsOf(screen)[0]?.focus()
}

const editorView = (screen: DrawsScreen, region: Region) => html`
  <div class="dialog">
    <h2>编辑${shortRegionName(region)}开奖号码</h2>
    <p>依次填写6个平码与1个特码</p>
    <div class="draw-fields">${FIELD_NAMES.map((name, place) => numberField(screen, name, place))}</div>
    <div class="dialog-buttons">
      <button class="button" id="clearDrawEdit" @click=${() => emptyFields(screen)}>清空</button>
      <button class="button" id="cancelDrawEdit" @click=${() => closeDrawEditor(screen)}>取消</button>
      <button class="button next" id="saveDrawEdit" @click=${saveTypedDraw(screen)}>保存</button>
    </div>
  </div>`

/**
 * The order is the order of the balls: the position here is the `place` used for focus, and
 * becomes the index in the saved numbers. Place 6 is the special number.
 */
const FIELD_NAMES = ['平码1', '平码2', '平码3', '平码4', '平码5', '平码6', '特码']

/**
 * While an input method is composing, `input` and Enter are ignored, since rewriting the value
 * would disturb the composition. `compositionend` then takes the finished text.
 */
const numberField = (screen: DrawsScreen, name: string, place: number) => html`
  <input
    class="field" inputmode="numeric" maxlength="2" autocomplete="off"
    aria-label=${name} enterkeyhint=${place < 6 ? 'next' : 'done'}
    @focus=${(event: Event) => fieldOf(event)?.select()}
    @input=${(event: InputEvent) => !event.isComposing && takeDigits(screen, place)}
    @compositionend=${() => takeDigits(screen, place)}
    @keydown=${(event: KeyboardEvent) => event.key === 'Enter' && !event.isComposing && advance(screen, place)}
  />`

const fieldOf = ({ target }: Event): HTMLInputElement | null => (target instanceof HTMLInputElement ? target : null)

const fieldsOf = ({ page }: DrawsScreen): readonly HTMLInputElement[] => [
  ...page.section('drawEditModal').querySelectorAll('input'),
]

/**
 * Keeps at most two digits: "1a2" becomes "12" and moves on at once, while "7" waits, as it may
 * still become a number with two digits.
 */
function takeDigits(screen: DrawsScreen, place: number): void {
  const field = fieldsOf(screen)[place]
  if (!field) return
  const digits = field.value.replace(/\D/g, '').slice(0, 2)
  if (field.value !== digits) field.value = digits
  if (digits.length === 2) advance(screen, place)
}

/** To the next field, once this one holds a number that can be drawn. */
function advance(screen: DrawsScreen, place: number): void {
  // The last field has no `next`, so it stops here and keeps its text as typed. An empty field
  // counts as 0 and stops too, as does 50. In the other fields "7" and Enter give "07".
  const [field, next] = fieldsOf(screen).slice(place)
  const number = Number(field?.value)
  if (!field || !next || number < 1 || number > 49) return
  field.value = String(number).padStart(2, '0')
  next.focus()
}

function emptyFields(screen: DrawsScreen): void {
  const fields = fieldsOf(screen)
  for (const field of fields) field.value = ''
  fields[0]?.focus()
}

function closeDrawEditor(screen: DrawsScreen): void {
  screen.page.section('drawEditModal').classList.remove('show')
  screen.editingDrawRow = undefined
}

interface TypedDraw {
  readonly row: DrawsScreen['editingDrawRow']
  /** Of the draw that the user saw; empty without one. */
  readonly issue: string
  readonly values: readonly string[]
}

const saveTypedDraw = (screen: DrawsScreen) =>
  mutationHandler(screen.page, {
    capture: (): TypedDraw => {
      // The record itself is kept, not a copy of its region, so that `saveDraw` can tell later
      // whether this opening is still the current one.
      const row = screen.editingDrawRow
      const issue = (row && shownDraw(screen, row.region)?.issue) ?? ''
      return { row, issue, values: fieldsOf(screen).map(({ value }) => value.trim()) }
    },
    run: (typed) => saveDraw(screen, typed),
  })

async function saveDraw(screen: DrawsScreen, { row, issue, values }: TypedDraw): Promise<void> {
  if (!row) return
  const { page } = screen
  const { region } = row
  // Without a draw on the board the issue is an empty string, hence `||` and not `??`. The
  // expected date then stands in without its dashes: 2026-10-17 would give 20261017.
  const drawIssue = issue || AndroidDrawCatalog.expectedDate.replaceAll('-', '')
  // Clearing needs seven empty fields. If some are filled, the set goes to `setDraw`, where a gap
  // arrives as "00" and "7" as "07".
  const isCleared = values.every((value) => value === '')
  const numbers = values.map((value) => value.padStart(2, '0'))
  const outcome = isCleared ? clearDraw(page.state, region, drawIssue) : setDraw(page.state, region, drawIssue, numbers)
  // When the commit does not succeed, the dialog stays open with what was typed, and the board is
  // left as it was.
  if (!(await commit(page, outcome))) return

  // Must come before `show()`: the cleared region has no draw any more, and without this its row
  // would vanish at once instead of waiting for new numbers.
  if (isCleared) retainMissingDraw(screen, region)
  else clearDrawMissingRetention(screen, region)
  screen.show()
  // The commit takes time, and the user may have opened another row meanwhile. That dialog must
  // not be closed by this save.
  if (screen.editingDrawRow === row) closeDrawEditor(screen)
  page.showToast(`${shortRegionName(region)}开奖结果已${isCleared ? '清空' : '保存'}`)
}
