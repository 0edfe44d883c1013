// Not built yet.

import type { ModelPass } from '../clause-message'

/** 平特一肖鼠每个号10: a price for each number under a play that has none. */
export const markPricingTargetConflicts: ModelPass = (message, model) => model

/** 01拖各10: a 拖 with nothing behind it. */
export const markDanglingDragBoundaries: ModelPass = (message, model) => model

/** 各10 alone: a price that no clause owns becomes an open clause. */
export const addUnownedPriceClauses: ModelPass = (message, model) => model
