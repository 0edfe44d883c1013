import { runSemanticPrimaryRecognition } from './primary-recognition'
import type { CompletedPrimaryRecognition, SemanticRecognitionPipeline } from './recognition-records'

/** What the driver makes of a text, with other parts in place of its own where a test needs them. */
export function recognised(
  text: string,
  changed: Partial<SemanticRecognitionPipeline> = {},
): CompletedPrimaryRecognition {
  const result = runSemanticPrimaryRecognition(text)
  if (result.status !== 'completed') throw new Error(`Not recognised: ${text}`)
  return { ...result, pipeline: { ...result.pipeline, ...changed } }
}
