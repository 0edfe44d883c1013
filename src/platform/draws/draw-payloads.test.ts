/*
 * Checks drawOf with payloads of both routes, each case naming the issue that should come out, or
 * undefined for no draw. Many payloads are a valid record with one member changed, so a failing
 * row points at the rule concerned.
 */
import { expect, test } from 'vitest'
import { type DrawRouteId, drawOf } from './draw-payloads'

const NUMBERS = [1, 2, 3, 4, 5, 6, 49]
/**
 * The space before 03 and the time after the date both have to be dropped before the record
 * matches.
 */
const PELORA = { period: '2026290', lottery_date: '2026-10-17 21:32:32', numbers: '01,02, 03,04,05,06,49' }
/** 21:32:32 in Shanghai. */
const TARVIK = { issue: 290, bet_time: 1_792_243_952, number: NUMBERS }

const pelora = (...data: unknown[]) => ({ status: '10', data: { data } })
/**
 * Here code is the number 1, while the other route's status is the text '10'; the types are
 * compared too.
 */
const tarvik = (...data: unknown[]) => ({ code: 1, data: { history: { data } } })

// bet_time 1e300 has no date, so that record is passed over and the next one gives 290;
// subtracting 86_400 moves the draw to the day before.
test.each<[DrawRouteId, Readonly<Record<string, unknown>>, string | undefined]>([
  ['pelora-primary', pelora(null, { ...PELORA, lottery_date: '2026-10-16', period: '289' }, PELORA), '2026290'],
  ['pelora-primary', pelora({ ...PELORA, lottery_date: '2026-10-16' }), undefined],
  ['pelora-primary', { ...pelora(PELORA), status: 10 }, undefined],
  ['pelora-primary', { status: '10', data: [PELORA] }, undefined],
  ['pelora-primary', pelora({ ...PELORA, period: ' ' }), undefined],
  ['pelora-primary', pelora({ ...PELORA, numbers: '1,2,3,4,5,6,7.0' }), undefined],
  ['pelora-primary', pelora({ ...PELORA, numbers: '1,2,3,4,5,6,' }), undefined],
  ['pelora-primary', pelora({ ...PELORA, numbers: '1,2,3,4,5,6,6' }), undefined],
  // The first draw of the evening decides.
  ['pelora-primary', pelora({ ...PELORA, numbers: '1,2,3,4,5,6,50' }, PELORA), undefined],
  ['tarvik-fallback', tarvik({ ...TARVIK, bet_time: 1e300 }, TARVIK), '290'],
  ['tarvik-fallback', tarvik({ ...TARVIK, bet_time: ' 1792243952 ' }), '290'],
  ['tarvik-fallback', tarvik({ ...TARVIK, bet_time: '2026-10-17' }), undefined],
  ['tarvik-fallback', tarvik({ ...TARVIK, bet_time: 1_792_243_952 - 86_400 }), undefined],
  ['tarvik-fallback', { ...tarvik(TARVIK), code: '1' }, undefined],
  ['tarvik-fallback', { code: 1 }, undefined],
])('%s: %j has the draw %s', (routeId, payload, issue) => {
  const draw = drawOf(routeId, '香港六合彩', payload, '2026-10-17')
  expect(draw?.issue).toBe(issue)
  if (!draw) return
  const source = `Android独立开奖路线:${routeId}`
  expect(draw).toMatchObject({ region: '香港六合彩', drawDate: '2026-10-17', numbers: NUMBERS, source })
})
