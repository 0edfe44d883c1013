/** With less missing it is the browser's own bar that takes the room. */
const KEYBOARD_PX = 120

/** A phone that lies on its side: header, total and buttons would leave no line of text above the keyboard. */
const CRAMPED_PX = 320

/** Room for the keyboard: tells the style sheet how much of the page is seen, and whether a keyboard covers the rest. */
export function startKeyboardInsets(): void {
  /** The height without keyboard. */
  let baseline = innerHeight
  let isRequested = false

  function measure(): void {
    isRequested = false
    const visible = visualViewport?.height ?? innerHeight
    const isEditing = isEditable(document.activeElement)
    if (!isEditing) baseline = Math.max(innerHeight, visible)
    const isOpen = isEditing && Math.max(baseline, innerHeight) - visible > KEYBOARD_PX
    document.documentElement.style.setProperty('--visual-height', `${Math.round(visible)}px`)
    document.body.classList.toggle('keyboard-open', isOpen)
    document.body.classList.toggle('is-cramped', isOpen && visible < CRAMPED_PX)
  }

  function updateKeyboardInsets(): void {
    if (!isRequested) requestAnimationFrame(measure)
    isRequested = true
  }

  visualViewport?.addEventListener('resize', updateKeyboardInsets)
  addEventListener('resize', updateKeyboardInsets)
  addEventListener('focusin', updateKeyboardInsets)
  addEventListener('focusout', updateKeyboardInsets)
  updateKeyboardInsets()
}

const isEditable = (element: Element | null): boolean =>
  element instanceof HTMLInputElement ||
  element instanceof HTMLTextAreaElement ||
  (element instanceof HTMLElement && element.isContentEditable)
