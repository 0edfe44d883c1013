/*
 * Runs the scheduler on fake clocks and compares when refreshes start and are cut off. The table
 * cases go through evening, which applies timed actions to one scheduler and returns a log that
 * runs into the next day, so the daily restart shows too. Two further tests fire timers by hand to
 * reach moments that the log cannot separate.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { AndroidAutoDrawController, type AutoDrawScheduler } from './auto-draw-schedule'

const at = (clock: string): number => Date.parse(`2026-10-17T${clock}+08:00`)

/** 17 21:33:00 */
const told = (timeMs: number): string => new Date(timeMs + 28_800_000).toISOString().slice(8, 19).replace('T', ' ')

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

type Deeds = Readonly<Record<string, 'on' | 'off' | 'hidden' | 'shown' | 'dispose'>>

/** Lives through the evening until 21:33:20 of the next day, and tells when refreshes began and were cut off. */
async function evening(deeds: Deeds, refreshMs: number): Promise<string[]> {
  const log: string[] = []
  vi.setSystemTime(at('21:00:00'))
  const schedule = AndroidAutoDrawController.create({
    refresh: async ({ signal }) => {
      log.push(told(Date.now()))
      signal.addEventListener('abort', () => log.push(`cut ${told(Date.now())}`))
      // Ends on whichever comes first, the simulated duration or the abort, so a refresh that was
      // cut does not keep the next slot occupied.
      await new Promise((done) => {
        setTimeout(done, refreshMs)
        signal.addEventListener('abort', done)
      })
      throw new Error('offline')
    },
  })
  for (const [clock, deed] of Object.entries(deeds)) {
    // Keys are applied in the order written. 21:36:30 and 21:36:30.000 are different keys for one
    // instant, so the second advances by 0 ms, which still fires a timer that is due.
    await vi.advanceTimersByTimeAsync(at(clock) - Date.now())
    DEEDS[deed](schedule)
  }
  // Stops 20 seconds after the first slot of the next day and 10 before its second, hence a single
  // TOMORROW entry.
  await vi.advanceTimersByTimeAsync(at('21:33:20') + 86_400_000 - Date.now())
  return log
}

const DEEDS: Record<Deeds[string], (schedule: AutoDrawScheduler) => void> = {
  on: (schedule) => schedule.setEnabled(true),
  off: (schedule) => schedule.setEnabled(false),
  hidden: (schedule) => schedule.setVisible(false),
  shown: (schedule) => schedule.setVisible(true),
  dispose: (schedule) => schedule.dispose(),
}

const TOMORROW = '18 21:33:00'

// biome-ignore format: a table
test.each<[string, Deeds, number, string[]]>([
  ['eight times an evening', { '21:20:00': 'on' }, 5_000,
    [...['33:00', '33:30', '34:00', '34:30', '35:00', '35:30', '36:00', '36:30'].map((time) => `17 21:${time}`), TOMORROW]],
  ['cut off at the end', { '21:36:10': 'on' }, 40_000, ['17 21:36:30', 'cut 17 21:37:00', TOMORROW]],
  ['at once on a full slot', { '21:36:30.000': 'on' }, 5_000, ['17 21:36:30', TOMORROW]],
  ['too late for today', { '21:40:00': 'on' }, 5_000, [TOMORROW]],
  ['a slow one takes two slots', { '21:33:00': 'on', '21:34:10': 'off', '21:37:00': 'on' }, 45_000,
    ['17 21:33:00', '17 21:34:00', 'cut 17 21:34:10', TOMORROW]],
  ['an aborted slot is not repeated', { '21:20:00': 'on', '21:33:10': 'hidden', '21:33:20': 'shown', '21:33:40': 'dispose' }, 60_000,
    ['17 21:33:00', 'cut 17 21:33:10', '17 21:33:30', 'cut 17 21:33:40']],
  ['off and on again within a slot', { '21:36:30': 'on', '21:36:30.000': 'off', '21:36:30.0000': 'on' }, 5_000,
    ['17 21:36:30', 'cut 17 21:36:30', TOMORROW]],
])('%s', async (_, deeds, refreshMs, log) => expect(await evening(deeds, refreshMs)).toEqual(log))

test('a late timer uses its slot, and the next one is on time', async () => {
  const refresh = vi.fn(async () => {})
  const delays: number[] = []
  let time = at('21:32:50')
  let fire = (): void => {}
  const schedule = AndroidAutoDrawController.create({
    refresh,
    now: () => time,
    setTimeout: (run, delayMs) => {
      fire = run
      delays.push(delayMs)
      return setTimeout(() => {})
    },
  })
  schedule.setEnabled(true)
  for (const clock of ['21:33:07', '21:33:29.999', '21:33:30']) {
    time = at(clock)
    fire()
    // Lets the finished refresh clear its request; otherwise the next slot would find one still
    // running.
    await vi.advanceTimersByTimeAsync(0)
  }
  // Enabled 10 s before the start. Firing 7 s late shortens the next wait to 23 s; at 21:33:29.999
  // the slot of 21:33:00 is already used, so no refresh begins and 1 ms is waited.
  expect(delays).toEqual([10_000, 23_000, 1, 30_000])
  expect(refresh).toHaveBeenCalledTimes(2)
})

test('a refresh that is interrupted before it began does not begin', async () => {
  const refresh = vi.fn(async () => {})
  vi.setSystemTime(at('21:33:00'))
  const schedule = AndroidAutoDrawController.create({ refresh })
  schedule.setEnabled(true)
  // The synchronous advance fires the tick but runs no microtasks, so the refresh is still waiting
  // at its first await when interrupt comes.
  vi.advanceTimersByTime(0)
  schedule.interrupt()
  await vi.advanceTimersByTimeAsync(29_999)
  expect(refresh).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(1)
  expect(refresh).toHaveBeenCalledOnce()
})
