// Not built yet.
import type { ControllerOptions, IntakeRequest } from '../../platform/worker/recognition-controller'
import type { RecognitionAnswer } from '../shell/page-state'
import type { EntryScreen } from './entry-state'

export function recognizeNow(
  screen: EntryScreen,
  { onlyChanged = false }: { readonly onlyChanged?: boolean } = {},
): RecognitionAnswer {
  return { mode: 'empty' }
}

/** What the controller calls. */
export function recognitionCallbacks(
  screen: EntryScreen,
): Pick<ControllerOptions, 'onResult' | 'onError' | 'onBusyChange' | 'onWorkerUnavailable'> {
  return {}
}

export function handleRecognitionError(
  screen: EntryScreen,
  request: Pick<IntakeRequest, 'revision' | 'text'>,
  reason: string,
  mode = 'worker',
): void {}

export function resetRecognitionRecovery(screen: EntryScreen): void {}

export function resumeRecognitionRecovery(screen: EntryScreen): void {}

/** The page is shown again: a recognition that gave up may go on. */
export function startRecognitionExchange(screen: EntryScreen): void {}
