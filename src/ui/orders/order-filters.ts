// Not built yet.
import type { OrderSearch } from '../shell/page-state'

export const NO_SEARCH: OrderSearch = { query: '', region: '', declarantId: '', gameplay: '' }
