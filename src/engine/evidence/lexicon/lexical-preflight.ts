// Not built yet.

/**
 * The guarded price marker is a very large piece, and compiling it costs more than matching it. So a
 * pattern that holds it has two forms, and most texts need only the small one. Both find the same.
 */
export function selectLexicalPattern(text: string, pattern: RegExp): RegExp {
  return pattern
}

/** All matches in a text, each with its place and its groups. The pattern keeps its own place. */
export function matchAllWithLexicalPreflight(text: string, pattern: RegExp): readonly RegExpExecArray[] {
  return [...text.matchAll(selectLexicalPattern(text, pattern))]
}

/** The next match from the pattern's place on, which moves as with `exec`. */
export function execWithLexicalPreflight(text: string, pattern: RegExp): RegExpExecArray | undefined {
  return pattern.exec(text) ?? undefined
}

/** All matches, or none at once where a cheap question has shown that there can be none. */
export function matchAllWhen(
  text: string,
  possible: boolean,
  pattern: RegExp | (() => RegExp),
): readonly RegExpExecArray[] {
  if (!possible) return []
  return matchAllWithLexicalPreflight(text, typeof pattern === 'function' ? pattern() : pattern)
}
