import { expect, test } from 'vitest'
import { revised } from './lists-and-records'

// Block ids are made of the JSON text of records.
test('a revised record keeps the order of its members, and the original stays as it was', () => {
  const original: { gameplay: string; amount: number; unit?: string } = { gameplay: '特码', amount: 10 }
  expect(JSON.stringify(revised(original, { unit: '元', gameplay: '号码' }))).toBe(
    '{"gameplay":"号码","amount":10,"unit":"元"}',
  )
  expect(original).toEqual({ gameplay: '特码', amount: 10 })
})
