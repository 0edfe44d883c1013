// Not built yet.
import type { Page } from '../shell/page-state'

/** Shares one image at once, or opens the dialog to leaf through several. */
export function offerDetailImages(page: Page, images: readonly HTMLCanvasElement[]): void {}

export async function shareDetailCanvas(page: Page, image: HTMLCanvasElement): Promise<void> {}

/** The buttons of the dialog. */
export function startImageSharing(page: Page): void {}
