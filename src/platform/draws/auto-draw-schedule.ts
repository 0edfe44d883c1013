// Not built yet.

export interface AutoDrawOptions {
  refresh(options: { readonly signal: AbortSignal }): Promise<unknown>
  now?(): number
  setTimeout?(run: () => void, delayMs: number): unknown
  clearTimeout?(timer: unknown): void
}

export interface AutoDrawScheduler {
  setEnabled(on: boolean): void
  setVisible(visible: boolean): void
  interrupt(): void
  dispose(): void
}

/** Evenings from 21:33 to 21:37, Beijing time, every 30 seconds. */
export const AndroidAutoDrawController = Object.freeze({ create })

function create(options: AutoDrawOptions): AutoDrawScheduler {
  return { setEnabled: () => {}, setVisible: () => {}, interrupt: () => {}, dispose: () => {} }
}
