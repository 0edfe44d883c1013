/** A sentence takes longer to read than two words. */
const shownMs = ({ length }: string): number => Math.max(1500, 150 * length)

/** Gives the page's `showToast`: a line for 1.5 s or longer, and not the same one again while it shows. */
export function createToast(element: HTMLElement): (message: unknown) => void {
  let toastMessage = ''
  let toastShownAt = 0
  let toastTimer: ReturnType<typeof setTimeout> | undefined

  return (message) => {
    const text = String(message ?? '').trim()
    if (!text) return
    // A page in the background hides its toast late; by then the same line is news again.
    const isShown = element.classList.contains('show') && performance.now() - toastShownAt < shownMs(toastMessage)
    if (isShown && text === toastMessage) return

    toastMessage = text
    toastShownAt = performance.now()
    element.textContent = text
    element.classList.add('show')
    clearTimeout(toastTimer)
    toastTimer = setTimeout(() => element.classList.remove('show'), shownMs(text))
  }
}
