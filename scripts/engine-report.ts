/*
 * Turns what the engine makes of a text into lines for a person to read, in three depths. The
 * plain result parses the engine's JSON answer; the steps run segmentation, headings and analysis
 * directly, and show what lies between text and order. The comparison puts the expected messages
 * through the same parsed answer and can add the steps to those that differ. The clock is fixed
 * while this module loads, before the engine is imported.
 */
import { engineStartValues } from '../src/engine/numbers/start-values'
import type { RecognitionWireResult } from '../src/engine/orders/wire-records'
import { differences, EXPECTED_MESSAGES, orderInWords } from '../tests/messages/expected-messages'
import { messageStages, written } from './message-stages'

// The engine reads its clock while it loads, so the clock is set first and the engine comes after it.
engineStartValues.now = () => new Date('2026-06-15T12:00:00+08:00')
/**
 * These are awaited imports because static ones are carried out before the first statement of a
 * module, and so before the clock is set.
 */
const { AndroidSemanticRecognizer } = await import('../src/engine/orders/engine-interface')
const { segmentMessages } = await import('../src/engine/recognition/messages/message-segments')
const { messageHeadingFact, walkRegionHeadings } = await import('../src/engine/recognition/messages/region-headings')
const { analyseMessages } = await import('../src/engine/recognition/messages/message-analyses')

/** The engine's own answer. */
export const answer = (text: string): string => AndroidSemanticRecognizer.recognize(text)

const parsedAnswer = (text: string): RecognitionWireResult => JSON.parse(answer(text))

/** Orders and open questions, a line each. */
export function result(text: string): string {
  const found = parsedAnswer(text)
  // A failure arrives as a record with an error field, not as an exception, so it has to be ruled
  // out before orders and pending are read.
  if ('error' in found) return `The engine failed: ${found.error}`

  const orders = found.orders.map((order) => `  ${orderInWords(order)} ${written(order.sourceText)}`)
  const questions = found.pending.map(
    ({ nickname, sourceText, reason, suggestion }) => `  ${nickname} ${written(sourceText)} ${reason}; ${suggestion}`,
  )
  return [`orders: ${orders.length}`, ...orders, `open questions: ${questions.length}`, ...questions].join('\n')
}

/** What each stage made of each message; where a stage breaks down, the place in the code. */
export function steps(text: string): string {
  try {
    return messagesWithStages(text).join('\n\n')
  } catch (error) {
    // The stack names the place that threw; a thrown value that is no Error has none and is shown
    // as it is.
    return error instanceof Error ? `${error.stack}` : String(error)
  }
}

function messagesWithStages(text: string): string[] {
  const segments = segmentMessages(text, {})
  // Headings are walked over the segments of the whole text together, since a region can be
  // inherited from a heading.
  const analyses = analyseMessages(segments, walkRegionHeadings(segments.map(messageHeadingFact)))
  return segments.map((segment) => {
    // Orders that are read apart each have stages of their own.
    const orders = analyses.filter(
      ({ sourceOffset, sourceEnd }) => sourceOffset >= segment.sourceOffset && sourceEnd <= segment.sourceEnd,
    )
    // An analysis belongs to the segment whose offsets enclose it: a segment at 0–40 takes those
    // at 0–15 and 16–40, and with two of them each is introduced by its own text.
    return [
      `${segment.nickname}, ${segment.sourceOffset}–${segment.sourceEnd}`,
      ...segment.text.split('\n').map((line) => `  | ${line}`),
      ...(segment.ownershipReview ? [`  sender in doubt: ${segment.ownershipReview.reason}`] : []),
      ...(segment.nonBusinessReasonCode ? [`  no business: ${segment.nonBusinessReasonCode}`] : []),
      ...segment.scopedNonBusinessRanges.map(
        ({ start, end, reasonCode }) => `  set apart: ${written(segment.text.slice(start, end))} ${reasonCode}`,
      ),
      ...orders.flatMap(({ text, inheritedRegions, formalPipeline }) => [
        ...(orders.length > 1 ? [`  read apart: ${written(text)}`] : []),
        ...(inheritedRegions ? [`  under the heading ${inheritedRegions.join(' ')}`] : []),
        messageStages(text, formalPipeline),
      ]),
    ].join('\n')
  })
}

/** How many of the expected messages are exact, and what differs in the others. */
export function expectedMessages(ids: readonly string[], withSteps = false) {
  // No ids means that all expected messages are asked for.
  const asked = EXPECTED_MESSAGES.filter(({ id }) => !ids.length || ids.includes(id))
  const compared = asked.map((message) => ({ ...message, lines: differences(message, parsedAnswer(message.text)) }))
  const settled = compared.filter((message) => message.settled)
  const different = compared.filter(({ lines }) => lines.length)

  const details = different.map(({ id, text, settled: counts, lines }) =>
    [
      `${id}${counts ? '' : ' (open in a detail, does not count)'}`,
      ...text.split('\n').map((line) => `  | ${line}`),
      ...lines.map((line) => `  ${line}`),
      ...(withSteps ? [steps(text)] : []),
    ].join('\n'),
  )
  // Messages that are not settled are listed when they differ, but stay out of both numbers. Of 10
  // asked, with 1 open and differing and 2 settled ones differing, 3 are detailed and the last
  // line says 7 of 9.
  const exact = settled.filter(({ lines }) => !lines.length).length
  return [...details, `${exact} of ${settled.length} expected messages are exact`].join('\n\n')
}
