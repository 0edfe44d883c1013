import { closeContextMenu } from './anchored-menu'

export interface PressOptions {
  /** Which elements of the list are its rows. */
  readonly rows: string
  onTap(row: HTMLElement, event: Event): void
  onHold(row: HTMLElement, event: Event): void
  /** While it answers false, a held finger does nothing, but a right click still opens the menu. */
  mayHold?(): boolean
  readonly delayMs?: number
}

const HOLD_MS = 500
/** A finger never rests quite still. */
const STILL_PX = 8

/** One gesture for all lists: a tap, or a hold of 500 ms that did not move; never both. */
export function pressAndHold(list: HTMLElement, options: PressOptions): { cancel(): void } {
  let press: { readonly x: number; readonly y: number; isTap: boolean } | undefined
  let holdTimer: ReturnType<typeof setTimeout> | undefined

  const cancel = () => {
    clearTimeout(holdTimer)
    holdTimer = undefined
  }
  const hold = (row: HTMLElement, event: Event) => {
    cancel()
    if (press) press.isTap = false
    options.onHold(row, event)
  }
  const rowOf = ({ target }: Event) => (target instanceof Element ? target.closest<HTMLElement>(options.rows) : null)

  list.addEventListener('pointerdown', (event) => {
    cancel()
    press = undefined
    const row = rowOf(event)
    if (!row || event.button !== 0) return
    press = { x: event.clientX, y: event.clientY, isTap: true }
    if (options.mayHold?.() === false) return
    holdTimer = setTimeout(() => hold(row, event), options.delayMs ?? HOLD_MS)
  })
  list.addEventListener('pointermove', (event) => {
    if (!press || Math.hypot(event.clientX - press.x, event.clientY - press.y) <= STILL_PX) return
    press.isTap = false
    cancel()
  })
  for (const end of ['pointerup', 'pointercancel', 'pointerleave']) list.addEventListener(end, cancel)
  const scrolled = ({ target }: Event) => {
    if (target instanceof Node && target.contains(list)) cancel()
  }
  addEventListener('scroll', scrolled, true)

  list.addEventListener('contextmenu', (event) => {
    event.preventDefault()
    const row = rowOf(event)
    // A held finger asks for its menu by this event too, at about the moment when the timer ends. The first one counts.
    if (!row || (event.pointerType === 'touch' && holdTimer === undefined)) return
    hold(row, event)
  })
  // Taken at the click, not when the finger rises: else the click would land on whatever the tap has opened.
  list.addEventListener('click', (event) => {
    const row = rowOf(event)
    const byKeyboard = event.detail === 0
    if (!row || !(byKeyboard || press?.isTap)) return
    closeContextMenu() // its own row's: a press there is none outside the menu
    options.onTap(row, event)
  })
  return { cancel }
}
