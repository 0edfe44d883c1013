// Not built yet.

import type { ClauseRecogniser } from './clause-message'

/** 撤销: a control that cannot be kept apart holds the whole message. */
export const messageWideControl: ClauseRecogniser = () => undefined

/** 特码01各10 02.03.04/05.06.07 三中三各5: what follows the last price before the title, as groups with one price. */
export const groupsBehindEarlierPrice: ClauseRecogniser = () => undefined

/** 三中二 01.02拖03拖04.05各10: one value of each pool makes a bet. */
export const poolCombination: ClauseRecogniser = () => undefined

/** 二连肖 鼠牛/虎兔各10: groups that share play and price, or an issue where they cannot be told apart. */
export const sharedParent: ClauseRecogniser = () => undefined
