import { beforeEach, vi } from 'vitest'

// Tests name the numbers of 马, whose lunar year runs from February 2026 to February 2027. So the clock stands in June
// 2026, for the engine too: from the start, for it reads its clock while it loads, and again before each test, for a test
// may move it.
const JUNE_2026 = new Date('2026-06-15T12:00:00+08:00')

vi.setSystemTime(JUNE_2026)
beforeEach(() => {
  vi.setSystemTime(JUNE_2026)
})
