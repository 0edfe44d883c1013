// Installs the packages when they are missing or do not fit package-lock.json, and says nothing when all is there.
// It runs before everything else on a fresh machine, so it needs nothing but Node itself.
import { spawnSync } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'

const root = fileURLToPath(new URL('..', import.meta.url))

if (!allInstalled()) {
  // npm's own words go to standard error: what is asked for afterwards may be read by a program.
  const { status } = spawnSync('npm ci', { cwd: root, shell: true, stdio: ['ignore', 2, 2] })
  process.exitCode = status ?? 1
}

/** npm notes what it has installed only at the very end, so an installation that broke off does not count. */
function allInstalled() {
  const installedList = `${root}node_modules/.package-lock.json`
  if (!existsSync(installedList)) return false

  const installed = packagesOf(installedList)
  const wanted = packagesOf(`${root}package-lock.json`)
  return (
    Object.entries(wanted).every(([path, { version, optional }]) =>
      installed[path] ? installed[path].version === version : path === '' || optional,
    ) && Object.keys(installed).every((path) => wanted[path])
  )
}

function packagesOf(lockFile) {
  return JSON.parse(readFileSync(lockFile, 'utf8')).packages
}
