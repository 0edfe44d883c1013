// Not built yet.

/**
 * Swallows taps on a list where a button stood that is gone now. It lasts until the answer is called, and 600 ms more.
 */
export function guardLateTaps(list: HTMLElement, button: HTMLElement): () => void {
  return () => {}
}
