// Not built yet.
import type { RecognitionFeedbackFingerprints } from '../recognition-records'

/** Hashes by which equal failures are found again without keeping their text. */
export function buildRecognitionFeedbackFingerprints(input: {
  readonly sourceText: string
  readonly evidenceShape: unknown
  readonly canonicalShape: unknown
  readonly intentGapShape: unknown
  readonly businessDifferenceShape: unknown
  readonly deduplicationShape: unknown
}): RecognitionFeedbackFingerprints {
  return {
    algorithm: 'sha256',
    rawShape: '',
    evidence: '',
    canonical: '',
    intentGap: '',
    businessDifference: '',
    deduplication: '',
  }
}
