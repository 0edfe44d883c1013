import { createDefaultProfile } from '../../ledger/facts/pricing'
import type { LedgerOrder } from '../../ledger/records/order-records'
import type { DrawRecord, WorkspaceState } from '../../ledger/records/workspace-records'
import { booksForTests, declarantForTests } from '../../ledger/workspace/books-for-tests'
import { currentWorkspaceView } from '../shell/current-view'
import { syncDomainDeclarants } from '../shell/listed-declarants'
import { type OpenedPage, openPage } from '../shell/open-page-for-tests'
import type { DetailPort, EntryPort, OrderSearch } from '../shell/page-state'
import { startDetail } from './detail-screen'

export { currentWorkspaceView }

export interface DetailForTests extends OpenedPage {
  readonly port: DetailPort
  /** What the orders screen searches for. */
  readonly search: { -readonly [Field in keyof OrderSearch]: OrderSearch[Field] }
  /** Books these orders in place of the old ones, as if another screen had done it. */
  book(orders: readonly Partial<LedgerOrder>[]): void
}

/** The detail in a browser. 甲 and 乙 have these orders, and 新澳 has drawn 07 as its special number today. */
export const openDetailPage = (orders: readonly Partial<LedgerOrder>[]): Promise<DetailForTests> =>
  openDetailOf(workspaceOf(orders))

export async function openDetailOf(workspace: WorkspaceState, entry: Partial<EntryPort> = {}): Promise<DetailForTests> {
  // The same object is handed to the page and to the test, so a field changed by the test counts
  // at the next search.
  const search = { query: '', region: '', declarantId: '', gameplay: '' }
  const opened = await openPage(workspace, (page, told) => ({
    ...{ detail: startDetail(page), orders: { search: () => search }, entry },
    declarants: {
      openDeclarantSettings: () => told.push('设置'),
      prepareDeclarantDeletion: (removal, label) =>
        'scope' in removal && told.push(`删除 ${removal.ordersOf} ${removal.scope.orderIds} ${label}`),
    },
  }))
  const { page } = opened
  syncDomainDeclarants(page)
  const book = (orders: readonly Partial<LedgerOrder>[]): void => {
    page.adoptDomain(workspaceOf(orders))
  }
  return { ...opened, port: page.ports.detail, search, book }
}

function workspaceOf(orders: readonly Partial<LedgerOrder>[]): WorkspaceState {
  // Goes back 13.5 hours before cutting the UTC date. At 12:00 UTC on the 5th this gives 22:30 on
  // the 4th, hence the 4th; from 13:30 UTC on it gives the 5th.
  const today = new Date(Date.now() - 48_600_000).toISOString().slice(0, 10)
  const draw = { region: '新澳门六合彩', issue: '290', drawDate: today, numbers: [1, 2, 3, 4, 5, 6, 7] }
  const profile = createDefaultProfile()
  const special = { betType: '特码', status: 'configured', includesPrincipal: true, odds: 47, waterPercent: 4 } as const
  // Both profiles below share this config, so orders at 高赔 have the same odds and differ by
  // profile id and name.
  const config = { ...profile.config, rules: { ...profile.config.rules, 特码: special } }
  const { pricingProfiles } = booksForTests()
  return booksForTests(orders, {
    pricingProfiles: {
      ...pricingProfiles,
      profiles: [
        { ...profile, config },
        { ...profile, config, id: 'high', name: '高赔' },
      ],
    },
    declarants: ['甲', '乙'].map((name) => declarantForTests(name, { nicknames: [name, `小${name}`] })),
    draws: [draw as unknown as DrawRecord],
  })
}
