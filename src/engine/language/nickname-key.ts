// Not built yet.

/** One spelling for each nickname: full-width letters and outer blanks make no other person. */
export function normalizeNicknameKey(value: string): string {
  return value
}
