/** A way of writing that tells the rules nothing, or one with what they know in its place. */
export type WritingHabit = RegExp | readonly [habit: RegExp, known: Known]
type Known = (found: string, place: number, text: string) => string

export const blanks = (words: string): string => ' '.repeat(words.length)

/** The text with such words as the rules know them. Every other character keeps its place. */
export function inKnownWords(text: string, writing: WritingHabit): string {
  const [habit, known] = writing instanceof RegExp ? [writing, blanks] : writing
  return text.replace(habit, (found: string, ...context: [place: number, text: string]) => {
    const words = known(found, ...context)
    return words.length > found.length ? found : words.padEnd(found.length)
  })
}
