// Not built yet.
import type { DeclarantsScreen } from './declarant-cards'

export function prepareNicknamePicker(screen: DeclarantsScreen): void {}

export function closeNicknamePicker(screen: DeclarantsScreen): void {}

/** Which nicknames? */
export function startNicknamePicker(screen: DeclarantsScreen): void {}
