// Not built yet.
import { isBusinessSemanticHeader } from './business-headings'

/**
 * An exported chat with its heads written as "name:", every other character in its place. The shared
 * text is read with its own test for headings.
 */
export function officialWechatSemanticView(sourceText: string, isHeading = isBusinessSemanticHeader): string {
  return sourceText
}
