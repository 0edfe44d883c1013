// Not built yet.
import { NUMBER_ATTRIBUTE_RESOLVER_VERSION } from '../numbers/number-groups'
import type { DeclarantContext } from '../recognition/session-records'

/** By which rules a result was made. */

export const APP_VERSION = '0.3.0-preview'
export const RULES_VERSION = 'rules-0.371.2'

export const SEMANTIC_LOGIC_FINGERPRINT = 'semantic-fingerprint:00000000'

export const RECOGNITION_SESSION_SIGNATURE = [
  RULES_VERSION,
  NUMBER_ATTRIBUTE_RESOLVER_VERSION,
  SEMANTIC_LOGIC_FINGERPRINT,
  'business-context-v2',
].join(':')

/** The names that a declarant context makes known as senders. */
export function registeredSenderKeys(context: DeclarantContext | undefined): readonly string[] {
  return []
}

/** Of the known senders, those that head a message of the text. */
export function relevantRegisteredSenderKeys(source: string, keys: readonly string[]): readonly string[] {
  return []
}

export function registeredSenderSignature(source: string, context: DeclarantContext | undefined): string {
  return JSON.stringify(relevantRegisteredSenderKeys(source, registeredSenderKeys(context)))
}
