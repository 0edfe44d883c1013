// Not built yet.
import type { OrderScope } from '../../ledger/records/integrity-records'
import type { ListedDeclarant } from '../shell/page-state'
import type { DeclarantsScreen } from './declarant-cards'

/** Opens the card that deletes people, or with a scope only their orders. */
export function prepareDeclarantDeletion(
  screen: DeclarantsScreen,
  ids: readonly string[],
  scope?: OrderScope,
  scopeLabel?: string,
): void {}

export function requestDeclarantDelete(
  screen: DeclarantsScreen,
  person: ListedDeclarant,
  { managed = false }: { readonly managed?: boolean } = {},
): void {}

export function startDeletionCard(screen: DeclarantsScreen): void {}
