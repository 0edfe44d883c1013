import { pageElement } from './page-state'

/** The screens, and whatever opens above them, from the bottom up. */
const LAYERS = '#app > :is(.screen, .overlay, [role="dialog"], [role="menu"], #vorlikZodiacMask)'

/** These cover what lies below them, so that nobody gets there by Tab. A press beside a menu only closes it. */
const COVERING = '.overlay, [role="dialog"], #vorlikZodiacMask'

const FOCUSABLE = 'button, input, select, textarea, [contenteditable], [tabindex]'

/** Where the focus was. A row that was deleted leaves its place to the next one. */
interface Place {
  readonly element: HTMLElement
  readonly layer: HTMLElement | null
  readonly index: number
}

/** Who works by keyboard stands in what he has opened, and where he was before when he closes it. */
export function startLayerFocus(): void {
  const openedFrom = new Map<HTMLElement, Place>()
  let shown = allLayers().filter(isShown)
  let focused: HTMLElement = document.body
  let byKeyboard = false

  function follow(): void {
    const before = shown
    const layers = allLayers()
    shown = layers.filter(isShown)
    coverWhatIsBelow(layers, shown)
    const opened = shown.filter((layer) => !before.includes(layer))
    const closed = before.find((layer) => !shown.includes(layer))
    const origin = closed && openedFrom.get(closed)
    const isWayBack = !opened.length || (origin !== undefined && opened.includes(origin.layer ?? document.body))
    if (!isWayBack) {
      // What a menu leads to, and a dialog in place of another, was opened where those were.
      const place = origin && !closed.matches('.screen') ? origin : placeOf(focused)
      for (const layer of opened) openedFrom.set(layer, place)
    }
    if (document.activeElement instanceof HTMLElement && hasFocus()) focused = document.activeElement
    if (!byKeyboard) return
    const top = shown.at(-1)
    if (!isWayBack) enter(top)
    // In the next frame, for by then the lists are drawn without what was deleted.
    else if (closed) requestAnimationFrame(() => hasFocus() || comeBack(origin) || enter(top))
  }

  const watch = new MutationObserver(follow)
  for (const layer of allLayers()) watch.observe(layer, { attributeFilter: ['class'] })
  watch.observe(pageElement('app'), { childList: true })
  addEventListener('focusin', ({ target }) => {
    if (!(target instanceof HTMLElement)) return
    const layer = target.closest<HTMLElement>(LAYERS)
    // Some dialogs take the focus as they open; then it was elsewhere that they were opened.
    const isOpening = layer !== null && isShown(layer) && !shown.includes(layer)
    if (!isOpening) focused = target
  })
  const hear = (event: Event): void => {
    byKeyboard = event instanceof KeyboardEvent
    if (event instanceof KeyboardEvent && PRESSING.includes(event.key)) stayNearby(focused)
  }
  for (const type of ['keydown', 'pointerdown']) addEventListener(type, hear, { capture: true })
}

const PRESSING = ['Enter', ' ']

/** Some buttons are gone once they have been pressed. */
function stayNearby(pressed: HTMLElement): void {
  const place = placeOf(pressed)
  requestAnimationFrame(() => isSeen(pressed) || hasFocus() || comeBack(place))
}

const allLayers = (): readonly HTMLElement[] => [...document.querySelectorAll<HTMLElement>(LAYERS)]

const isShown = ({ classList }: Element): boolean => classList.contains('show') || classList.contains('active')

function coverWhatIsBelow(layers: readonly HTMLElement[], shown: readonly HTMLElement[]): void {
  const top = shown.filter((layer) => layer.matches(COVERING)).at(-1)
  const below = top ? layers.slice(0, layers.indexOf(top)) : []
  for (const layer of layers) layer.toggleAttribute('inert', below.includes(layer))
  document.querySelector('.nav')?.toggleAttribute('inert', top !== undefined)
}

function placeOf(element: HTMLElement): Place {
  const layer = element.closest<HTMLElement>(LAYERS)
  return { element, layer, index: layer ? focusablesIn(layer).indexOf(element) : -1 }
}

const focusablesIn = (layer: HTMLElement): readonly HTMLElement[] => [...layer.querySelectorAll<HTMLElement>(FOCUSABLE)]

const canTakeFocus = (element: HTMLElement): boolean =>
  element.tabIndex >= 0 && !element.closest(':disabled, [inert]') && isSeen(element)

const isSeen = (element: HTMLElement): boolean => element.getClientRects().length > 0

const hasFocus = (): boolean => {
  const { activeElement } = document
  return activeElement instanceof HTMLElement && activeElement !== document.body && canTakeFocus(activeElement)
}

/** A screen leaves the focus on the tab that led to it. */
function enter(layer: HTMLElement | undefined): void {
  if (!layer || layer.contains(document.activeElement) || (layer.matches('.screen') && hasFocus())) return
  focusablesIn(layer).find(canTakeFocus)?.focus({ preventScroll: true })
}

/** False when there is nobody left to take the focus. */
function comeBack(place: Place | undefined): boolean {
  if (!place) return false
  const { element, layer, index } = place
  const neighbours = layer ? focusablesIn(layer) : []
  const inOrder = [
    element,
    ...neighbours.slice(Math.max(index, 0)),
    ...neighbours.slice(0, Math.max(index, 0)).reverse(),
  ]
  const next = inOrder.find(canTakeFocus)
  next?.focus()
  return next !== undefined
}
