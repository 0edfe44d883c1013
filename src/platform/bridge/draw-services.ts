import type { Region } from '../../ledger/records/draw-regions'

declare global {
  interface ImportMetaEnv {
    readonly DRAW_PRIMARY_HOST?: string
    readonly DRAW_FALLBACK_HOST?: string
  }
}

const PRIMARY_HOST = import.meta.env.DRAW_PRIMARY_HOST || 'draws.invalid'
const FALLBACK_HOST = import.meta.env.DRAW_FALLBACK_HOST || 'draws.invalid'

const lastDraws = (region: string): string =>
  `https://${PRIMARY_HOST}/openapi/drawLottery/${region}/last.kj?page=1&pageSize=3`

/** The service that is asked first has an address for each region. */
export const PRIMARY_DRAW_URLS: Readonly<Record<Region, string>> = {
  新澳门六合彩: lastDraws('nam6'),
  香港六合彩: lastDraws('xg6'),
  老澳门六合彩: lastDraws('am6'),
}

/** The second service has one address and is told the region in a form. */
export const FALLBACK_DRAW_URL = `https://${FALLBACK_HOST}/getData.php`

export const TARVIK_REGION_IDS: Readonly<Record<Region, string>> = {
  新澳门六合彩: '13',
  香港六合彩: '11',
  老澳门六合彩: '5',
}

/** All that ever leaves the device. */
export const DRAW_URLS: ReadonlySet<string> = new Set([...Object.values(PRIMARY_DRAW_URLS), FALLBACK_DRAW_URL])
