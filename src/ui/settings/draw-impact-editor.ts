// Not built yet.
import type { Page } from '../shell/page-state'

/** 7个 or 前6个: the choices as they are saved, to be changed. */
export function openDrawImpactEditor(page: Page): void {}
