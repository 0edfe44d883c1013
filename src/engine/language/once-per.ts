/**
 * A question that is answered once for each message, list or other object, and forgotten with it.
 * Arguments behind the first belong to it: whoever asks about the same object passes the same ones.
 */
export function oncePer<Subject extends object, Rest extends readonly [second?: unknown, third?: unknown], Answer>(
  answer: (subject: Subject, ...rest: Rest) => Answer,
): (subject: Subject, ...rest: Rest) => Answer
// Arguments by name: a short message asks a thousand times, and each time a list of the rest would be made and spread.
export function oncePer(answer: (subject: object, second?: unknown, third?: unknown) => unknown): typeof answer {
  const answers = new WeakMap<object, unknown>()
  return (subject, second, third) => {
    const known = answers.get(subject)
    if (known !== undefined || answers.has(subject)) return known
    const found = answer(subject, second, third)
    answers.set(subject, found)
    return found
  }
}
