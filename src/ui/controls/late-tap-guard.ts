interface Guard {
  /** Where the button stood. */
  readonly rect: DOMRect
  until: number
  /** The finger that is down came too late. */
  isPressLate: boolean
}

const LATE_MS = 600

const guards = new WeakMap<HTMLElement, Guard>()

/**
 * Swallows taps on a list where a button stood that is gone now. It lasts until the answer is called, and 600 ms more.
 */
export function guardLateTaps(list: HTMLElement, button: HTMLElement): () => void {
  if (!guards.has(list)) listen(list)
  const guard: Guard = { rect: button.getBoundingClientRect(), until: Number.POSITIVE_INFINITY, isPressLate: false }
  guards.set(list, guard)
  return () => {
    guard.until = performance.now() + LATE_MS
  }
}

// Before the rows hear of it. A list takes a tap at the click, which may come when the time is over.
function listen(list: HTMLElement): void {
  const onPress = (event: PointerEvent): void => {
    const guard = guards.get(list)
    if (guard) guard.isPressLate = protectDeclarantDeleteGesture(guard, event)
  }
  const onClick = (event: MouseEvent): void => {
    const guard = guards.get(list)
    const byKeyboard = event.detail === 0
    if (!guard || byKeyboard) return
    if (guard.isPressLate) swallow(event)
    else protectDeclarantDeleteGesture(guard, event)
  }
  list.addEventListener('pointerdown', onPress, { capture: true })
  list.addEventListener('click', onClick, { capture: true })
}

/** True when it swallowed the event. */
function protectDeclarantDeleteGesture({ rect, until }: Guard, event: MouseEvent): boolean {
  const { clientX: x, clientY: y } = event
  const isInside = x >= rect.left && x <= rect.right && y >= rect.top && y <= rect.bottom
  if (!isInside || performance.now() >= until) return false
  swallow(event)
  return true
}

function swallow(event: Event): void {
  event.preventDefault()
  event.stopImmediatePropagation()
}
