/** What the engine cannot find out by itself. Whoever loads the engine sets it before, for the tables are made at load. */
export interface EngineStartValues {
  /** The zodiac table that the user stored, as it was stored. */
  storedZodiacTable: string | null
  now: () => Date
}

export const engineStartValues: EngineStartValues = { storedZodiacTable: null, now: () => new Date() }
