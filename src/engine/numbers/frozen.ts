/** A table or record that is kept for good, made read-only to the ground. Maps and sets inside are guarded by type. */
export function frozen<const T>(record: T): T {
  freezeDeep(record)
  return record
}

/** Frozen to the ground already; a large table that others hold on to is walked once. */
const DONE = new WeakSet<object>()

function freezeDeep(value: unknown): void {
  if (!isRecordOrList(value) || DONE.has(value)) return
  DONE.add(value)
  Object.freeze(value)
  for (const member of Object.values(value)) freezeDeep(member)
}

function isRecordOrList(value: unknown): value is object {
  if (typeof value !== 'object' || value === null) return false
  const prototype = Object.getPrototypeOf(value)
  return prototype === Object.prototype || prototype === Array.prototype || prototype === null
}
