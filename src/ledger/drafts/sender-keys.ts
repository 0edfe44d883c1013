import type { WorkspaceState } from '../records/workspace-records'

/** Names by which the engine may tell that a line is a sender's head. A name that two people share tells nothing. */
export function registeredSenderKeys({ declarants }: Pick<WorkspaceState, 'declarants'>): readonly string[] {
  const owners = new Map<string, Set<string>>()
  for (const { id, name, nicknames } of declarants) {
    const names: readonly unknown[] = [name, ...(Array.isArray(nicknames) ? nicknames : [])]
    for (const key of names.filter(isUsableName).map(senderKey)) {
      owners.set(key, (owners.get(key) ?? new Set()).add(id))
    }
  }
  return [...owners].flatMap(([key, ids]) => (ids.size === 1 ? key : [])).sort()
}

function isUsableName(name: unknown): name is string {
  return (
    typeof name === 'string' &&
    name.replace(INVISIBLE, '') !== '' &&
    [...name.trim()].length <= LONGEST_NAME &&
    !UNWRITABLE.test(name)
  )
}

const INVISIBLE = /[\s\p{Default_Ignorable_Code_Point}]/gu
const UNWRITABLE = /[\p{Cc}\p{Cs}]/u
const LONGEST_NAME = 128

/** Ａ１ and A1 are one name. */
const senderKey = (name: string): string =>
  name
    .replace(/\u3000/g, ' ')
    .replace(/[\uFF01-\uFF5E]/g, (wide) => String.fromCharCode(wide.charCodeAt(0) - 0xfee0))
    .trim()
