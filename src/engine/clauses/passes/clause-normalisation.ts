// Not built yet.

import type { ModelPass } from '../clause-message'

/** 三中三复式 01.02 and an unknown word: it blocks the clause. */
export const reportUnknownSystemMembers: ModelPass = (message, model) => model

/** A region on a line of its own does not widen the clause. */
export const trimRangesAtRegionLines: ModelPass = (message, model) => model

/** 平码 in the heading rules the number clauses below. */
export const inheritPlainNumberHeading: ModelPass = (message, model) => model

/** 01.02.03各10三中三: the play behind the price joins its clause. */
export const ownPostfixGroupGameplays: ModelPass = (message, model) => model
