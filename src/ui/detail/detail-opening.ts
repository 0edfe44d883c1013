// Not built yet.
import type { OrderScope } from '../../ledger/records/integrity-records'
import type { WorkspaceView } from '../../ledger/views/workspace-view'
import type { DetailTab, ListedDeclarant } from '../shell/page-state'
import type { DetailScreen } from './detail-state'

/** Opens the detail of some people, or works it out anew in place. */
export function openOrderDetailSelection(
  screen: DetailScreen,
  ids: readonly string[],
  tab: DetailTab = 'settlement',
  preserveScope = false,
  explicitScope?: OrderScope,
  view?: WorkspaceView,
): void {}

/** Draws a pane once for each projection. */
export function ensureDetailPane(screen: DetailScreen, name: DetailTab): void {}

export function renderDeclarantIntro(screen: DetailScreen, person: ListedDeclarant): void {}
