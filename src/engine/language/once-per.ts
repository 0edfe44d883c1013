/**
 * A question that is answered once for each message, list or other object, and forgotten with it.
 * Arguments behind the first belong to it: whoever asks about the same object passes the same ones.
 */
export function oncePer<Subject extends object, Rest extends readonly unknown[], Answer>(
  answer: (subject: Subject, ...rest: Rest) => Answer,
): (subject: Subject, ...rest: Rest) => Answer {
  const answers = new WeakMap<Subject, { readonly answer: Answer }>()
  return (subject, ...rest) => {
    const known = answers.get(subject)
    if (known) return known.answer
    const found = { answer: answer(subject, ...rest) }
    answers.set(subject, found)
    return found.answer
  }
}
