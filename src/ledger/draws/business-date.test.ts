import { expect, test } from 'vitest'
import { drawBusinessDateKey } from './business-date'

test.each([
  ['2026-10-17T21:29:59.999+08:00', '2026-10-16'],
  ['2026-10-17T21:30:00.000+08:00', '2026-10-17'],
  ['2026-10-18T00:10:00.000+08:00', '2026-10-17'],
  ['2027-01-01T12:00:00.000+08:00', '2026-12-31'],
])('%s belongs to the evening of %s', (time, evening) => expect(drawBusinessDateKey(Date.parse(time))).toBe(evening))
