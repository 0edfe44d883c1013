// Not built yet.

/** Room for the keyboard. */
export function startKeyboardInsets(): void {}
