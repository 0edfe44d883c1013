/*
 * Pins what the table of plays yields as starting prices: how many bet types each group has and in
 * which order, and how a rule looks with tiers, without odds and with odds.
 */
import { expect, test } from 'vitest'
import { createDefaultProfile, PRICING_GROUP_BY_TYPE, PRICING_GROUPS } from './pricing-rows'

test('the default profile has a rule for each of the 60 bet types, group by group', () => {
  const betTypes = Object.keys(createDefaultProfile().config.rules)
  const counts = PRICING_GROUPS.map((group) => {
    const count = betTypes.filter((betType) => PRICING_GROUP_BY_TYPE.get(betType) === group).length
    return `${group}${count}`
  })

  // The counts add up to 60, and the groups stand as they first appear in PLAYS.
  expect(counts.join(' ')).toBe('特码1 特肖2 平特2 平尾2 连肖8 连码5 不中8 连尾8 波色3 单双数4 合单双2 半波12 其他3')
  expect(betTypes).toHaveLength(60)
})

test('what has no odds waits for the user, and 特码 for a choice between three', () => {
  const { 特码, 特串, 平特一肖带主肖 } = createDefaultProfile().config.rules

  // Compared as text, so the order of the keys counts too; toMatchObject below ignores it.
  expect(JSON.stringify(特码)).toBe(
    '{"betType":"特码","status":"tier-selection-required","includesPrincipal":true,"odds":null,"waterPercent":null,' +
      '"tierOptions":[{"odds":45,"waterPercent":8},{"odds":46,"waterPercent":6},{"odds":47,"waterPercent":4}]}',
  )
  expect(特串).toMatchObject({ status: 'pending', odds: null, waterPercent: null, tierOptions: [] })
  expect(平特一肖带主肖).toMatchObject({ status: 'configured', odds: 1.76, waterPercent: 5 })
})
