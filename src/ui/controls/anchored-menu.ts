import { html, render } from 'lit-html'

export interface MenuItem {
  readonly label: string
  readonly danger?: boolean
  action(): void
}

/** Between a menu and its row, and between a menu and the edges of the app. */
export const GAP_PX = 8

let contextTarget: HTMLElement | undefined
let stopWatching = () => {}

/** The menu of a row that was held. */
export function openContextMenu(target: HTMLElement, items: readonly MenuItem[]): void {
  closeContextMenu()
  const menu = document.getElementById('contextMenu')
  if (!menu) return

  render(items.map(menuItem), menu)
  menu.classList.add('show')
  positionAnchoredMenu(menu, target)
  contextTarget = target
  target.classList.add('menu-open')
  stopWatching = whenLeft(target, [menu, target], closeContextMenu)
}

// The menu closes first: the action may open another one.
const menuItem = ({ label, danger, action }: MenuItem, index: number) => html`
  <button
    class=${danger ? 'danger' : ''}
    role="menuitem"
    data-context-index=${index}
    @click=${() => {
      closeContextMenu()
      action()
    }}
  >
    ${label}
  </button>`

/** True when there was one to close. */
export function closeContextMenu(): boolean {
  if (!contextTarget) return false
  stopWatching()
  contextTarget.classList.remove('menu-open')
  contextTarget = undefined
  document.getElementById('contextMenu')?.classList.remove('show')
  return true
}

/** Places a menu beside its row: above it where there is room, the right edges in line. */
export function positionAnchoredMenu(menu: HTMLElement, target: HTMLElement): void {
  const host = menu.offsetParent instanceof HTMLElement ? menu.offsetParent : document.getElementById('app')
  if (!host) return
  const view = host.getBoundingClientRect()
  const row = target.getBoundingClientRect()
  // The host may be drawn scaled; the menu is placed in its own pixels.
  const scaleX = view.width / host.offsetWidth || 1
  const scaleY = view.height / host.offsetHeight || 1
  const inView = (y: number) => (y - view.top) / scaleY - host.clientTop

  const { offsetWidth: width, offsetHeight: height } = menu
  const left = (row.right - view.left) / scaleX - host.clientLeft - width
  const above = inView(row.top) - height - GAP_PX
  const fitsAbove = above >= GAP_PX
  const top = fitsAbove ? above : inView(row.bottom) + GAP_PX
  menu.setAttribute('data-side', fitsAbove ? 'above' : 'below')
  menu.style.left = `${insideView(left, width, host.clientWidth) + host.scrollLeft}px`
  menu.style.top = `${insideView(top, height, host.clientHeight) + host.scrollTop}px`
}

/** The wanted start of a menu, moved as little as it takes to keep clear of both edges. */
export const insideView = (start: number, size: number, room: number): number =>
  Math.max(GAP_PX, Math.min(room - size - GAP_PX, start))

/**
 * Tells when the user turns away from what opened at `anchor`: by a press outside, before anything else hears of it, by
 * scrolling the anchor, or when the window changes its size. The answer ends the watch.
 */
export function whenLeft(anchor: Element, inside: readonly Element[], leave: (event: Event) => void): () => void {
  const watch = new AbortController()
  const { signal } = watch
  const pressed = (event: Event) => {
    const path = event.composedPath()
    if (!inside.some((element) => path.includes(element))) leave(event)
  }
  const scrolled = (event: Event) => {
    if (event.target instanceof Node && event.target.contains(anchor)) leave(event)
  }
  addEventListener('pointerdown', pressed, { capture: true, signal })
  addEventListener('scroll', scrolled, { capture: true, signal })
  addEventListener('resize', leave, { signal })
  visualViewport?.addEventListener('resize', leave, { signal })
  return () => watch.abort()
}
