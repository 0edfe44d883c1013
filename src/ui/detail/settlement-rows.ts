/*
 * Turns settlement results into what the pane shows: one sheet per person or per odds, and a short
 * text for whoever is held back.
 */
import { REGIONS, shortRegionName } from '../../ledger/records/draw-regions'
import type { Gate, SettlementDeclarantRow } from '../../ledger/records/settlement-records'
import type { SettlementRow } from './detail-state'

/** A sheet for each person, or for each of its odds. */
export function settlementPricingRows(
  rows: readonly SettlementDeclarantRow[],
  profileNames: ReadonlyMap<string, string>,
): readonly SettlementRow[] {
  return rows.flatMap((row): readonly SettlementRow[] => {
    const { pricingGroups, declarantId, declarantName } = row
    const [first, ...others] = pricingGroups
    if (!first) return [row]
    // The profile id is added even for a single odds, so that the sheet can be found again by
    // person and odds.
    if (!others.length) return [{ ...row, pricingProfileId: first.pricingProfileId }]
    return pricingGroups.map((group) => {
      // The first line is the heading, which alone gets the profile's name; the rest stays as the
      // group has it.
      const [name = '', ...lines] = group.copyLines
      // An empty name falls back too, not only a missing one.
      const profile = profileNames.get(group.pricingProfileId) || '赔率配置缺失'
      const copyLines = [`${name} · ${profile}`, ...lines]
      return { ...group, declarantId, declarantName, copyLines, copyText: copyLines.join('\n') }
    })
  })
}

/** Why somebody cannot be settled, in words. */
export function settlementGateText(gate: Gate): string {
  // A gate without issues, or with an empty list, speaks for itself.
  const issues = gate.issues?.length ? gate.issues : [gate]
  // Duplicates go after wording, so different reasons with the same text merge.
  return [...new Set(issues.map(issueText))].join('；')
}

function issueText({ code, reason }: Gate): string {
  if (code !== 'missing-draw') return reason
  const region = REGIONS.find((name) => reason.startsWith(name))
  return `${region ? shortRegionName(region) : ''}未开奖`
}
