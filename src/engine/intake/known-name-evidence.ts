// Not built yet.

/** The known names on which the head at the start of a line depends: without them it would be cut in another way. */
export function registeredWechatHeadEvidenceKeysAtStart(
  line: string,
  nextLine: string | undefined,
  keys: ReadonlySet<string>,
): readonly string[] {
  return []
}

/** The same for the whole line with all its messages. */
export function registeredWechatHeadEvidenceKeys(
  line: string,
  nextLine: string | undefined,
  keys: ReadonlySet<string>,
): readonly string[] {
  return registeredWechatHeadEvidenceKeysAtStart(line, nextLine, keys)
}
