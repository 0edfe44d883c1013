import { ANSWERS } from './answer-weights'
import { saidInMessage } from './message-leaning'
import { leaningBy } from './weighed-pieces'

/** How far an answer leans to refusing the order above it, at most 0 for receipts, questions and talk: 写不了 against 写好了. */
const refusalLeaningOf = leaningBy(ANSWERS, saidInMessage)

export const refusesOrder = (answer: string): boolean => refusalLeaningOf(answer) > 0
