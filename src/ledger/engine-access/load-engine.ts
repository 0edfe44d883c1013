import './language-shims'
import { engineStartValues } from '../../engine/numbers/start-values'
import { connectEngine } from './engine'

/** Must end before anything that knows the engine is imported, for the engine reads the zodiac table while it loads. */
export async function loadEngine(storedZodiacText: string | null): Promise<void> {
  engineStartValues.storedZodiacTable = storedZodiacText
  const { installZodiacYears } = await import('../../engine/numbers/zodiac-years')
  installZodiacYears()
  const { AndroidSemanticRecognizer } = await import('../../engine/orders/engine-interface')
  connectEngine(AndroidSemanticRecognizer)
}
