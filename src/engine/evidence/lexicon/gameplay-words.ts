// Not built yet.

/** Every word for a play, longest first. */
export const GAMEPLAY_VOCABULARY_TERMS: readonly string[] = []

/** One of them; 2中2 not inside 12中2. */
export const GAMEPLAY_VOCABULARY_PATTERN: string = '(?!)'

/** 平特, 平肖, 一肖: the words for 平特一肖. */
export const PING_TE_ZODIAC_PATTERN: string = '(?!)'

/** 特肖, 平特一肖, 肖: plays on single zodiacs. */
export const DIRECT_ZODIAC_GAMEPLAY_PATTERN: string = '(?!)'

/** A play where it is written in one piece. */
export const GAMEPLAY_EVIDENCE_PATTERN = /(?!)/dgu

/** 三 中 三: the same with white space inside. */
export const FRAGMENTED_GAMEPLAY_PATTERN = /(?!)/dgu

/** The one name of a play, however it is written. */
export function gameplayValue(raw: string): string {
  return raw
}
