// Not built yet.

import type { TermPass } from './canonical-term'

/** 01.02 10一个: the marker stands behind the amount. */
export const postfixQuantityMarkers: TermPass = () => []

/** Markers whose basis the scan has worked out from the layout. */
export const inferredPricingBases: TermPass = () => []

/** Near forms and OCR slips of 各 that the scan has put right. */
export const normalisedPerSelectionMarkers: TermPass = () => []

/** Markers that bring the knowledge of their basis along. */
export const markerKnowledgeBases: TermPass = () => []

/** 01.02各号10, 三中三…每组10: every price word of the vocabulary. */
export const writtenPricingSurfaces: TermPass = () => []

/** 鼠牛数10, 鼠牛各一个10: a price for each number of the zodiacs. */
export const zodiacNumberMarkers: TermPass = () => []

/** 01.02一个10: 一个 read as 各. */
export const singleItemMarkers: TermPass = () => []

/** 01.02@10: a sign in the place of 各. */
export const symbolMarkers: TermPass = () => []
