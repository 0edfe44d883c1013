// Not built yet.

/** Gives the page's `showToast`: a line for 1.5 s, and not the same one again while it shows. */
export function createToast(element: HTMLElement): (message: unknown) => void {
  return () => {}
}
