/** What this process has taken of the processor, in ms. On a crowded machine it does not run on like the clock. */
export function cpuMs(): number {
  const { user, system } = process.cpuUsage()
  return (user + system) / 1000
}
