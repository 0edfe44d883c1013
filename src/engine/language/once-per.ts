/**
 * A question that is answered once for each list or other object of a message.
 * Arguments behind the first belong to it: whoever asks about the same object passes the same ones.
 */
export function oncePer<Subject extends object, Rest extends readonly [second?: unknown, third?: unknown], Answer>(
  answer: (subject: Subject, ...rest: Rest) => Answer,
): (subject: Subject, ...rest: Rest) => Answer
// Arguments by name: a short message asks a thousand times, and each time a list of the rest would be made and spread.
export function oncePer(answer: (subject: object, second?: unknown, third?: unknown) => unknown): typeof answer {
  let answers = new WeakMap<object, unknown>()
  let messageOfAnswers = messageCount
  return (subject, second, third) => {
    if (messageOfAnswers !== messageCount) {
      answers = new WeakMap()
      messageOfAnswers = messageCount
    }
    const known = answers.get(subject)
    if (known !== undefined || answers.has(subject)) return known
    const found = answer(subject, second, third)
    answers.set(subject, found)
    return found
  }
}

/** The same about a place in it, about which many ask. */
export function oncePerPlace<Subject extends object, Answer>(
  answer: (place: number, subject: Subject) => Answer,
): typeof answer {
  const answersAbout = oncePer((_: Subject) => new Map<number, Answer>())
  return (place, subject) => {
    const answers = answersAbout(subject)
    const known = answers.get(place)
    if (known !== undefined) return known
    const found = answer(place, subject)
    answers.set(place, found)
    return found
  }
}

/** The same about what outlives its message: patterns, tables, and the orders that an edit leaves as they are. */
export function oncePerLifetime<Subject extends object, Answer>(
  answer: (subject: Subject) => Answer,
): (subject: Subject) => Answer
export function oncePerLifetime(answer: (subject: object) => unknown): typeof answer {
  const answers = new WeakMap<object, unknown>()
  return (subject) => {
    const known = answers.get(subject)
    if (known !== undefined || answers.has(subject)) return known
    const found = answer(subject)
    answers.set(subject, found)
    return found
  }
}

/**
 * The same about a text. The latest answers are kept, for many rules ask about the same message, line or phrase. Of long
 * texts only a few are: each phrase of a long message asks about the whole, in each of its writings.
 */
export function oncePerText<Answer>(answer: (text: string) => Answer): (text: string) => Answer {
  const answers = new Map<string, Answer>()
  let long: readonly { readonly text: string; readonly answer: Answer }[] = []
  return (text) => {
    if (text.length > LONGEST_REMEMBERED) {
      const found = long.find((other) => other.text === text) ?? { text, answer: answer(text) }
      if (!long.includes(found)) long = [found, ...long.slice(0, MOST_LONG - 1)]
      return found.answer
    }

    const known = answers.get(text)
    if (known !== undefined && answers.size < MOST_REMEMBERED) return known
    const found = known ?? answer(text)
    // When no more fit in, whoever is asked moves to the end, so the first text is one that nobody has asked about for long.
    answers.delete(text)
    if (answers.size >= MOST_REMEMBERED) {
      const [oldest = text] = answers.keys()
      answers.delete(oldest)
    }
    answers.set(text, found)
    return found
  }
}

const LONGEST_REMEMBERED = 256
const MOST_REMEMBERED = 256
const MOST_LONG = 8

let messageCount = 0

/**
 * Lets go of what was answered about the message before. A WeakMap would keep it until the next full collection of
 * garbage, and what a long paste carries along until then costs a twentieth of its time.
 */
export function beginMessage(): void {
  messageCount += 1
}
