/** A way of writing, with what the rules know in its place, in as many characters. */
export type WritingHabit = readonly [habit: RegExp, known: (found: string, place: number, text: string) => string]

export const blanks = (words: string): string => ' '.repeat(words.length)
