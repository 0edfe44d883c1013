// Not built yet.
import type { OrderSearch, Page } from '../shell/page-state'

/** What the orders screen remembers. */
export interface OrdersScreen {
  readonly page: Page
  search: OrderSearch
  declarantEditMode: boolean
  /** In the order of picking. */
  selectedDeclarantIds: readonly string[]
  show(): void
}

export function renderDeclarants(screen: OrdersScreen): void {}

export function setDeclarantEditMode(
  screen: OrdersScreen,
  on: boolean,
  { render = true }: { readonly render?: boolean } = {},
): void {}
