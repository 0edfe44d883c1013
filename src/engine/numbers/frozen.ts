/**
 * A table or record that is kept for good, made read-only to the ground. Whoever freezes freezes to the ground, so the
 * walk ends at what is frozen; it remembers nothing, for a long message has millions of records. Maps and sets inside
 * are guarded by type.
 */
export function frozen<const T>(record: T): T {
  freezeDeep(record)
  return record
}

function freezeDeep(value: unknown): void {
  if (typeof value !== 'object' || value === null || Object.isFrozen(value)) return
  if (Array.isArray(value)) {
    value.forEach(freezeDeep)
    Object.freeze(value)
  } else if (isRecord(value)) {
    Object.freeze(value)
    for (const name in value) freezeDeep(value[name])
  }
}

function isRecord(value: object): value is Readonly<Record<string, unknown>> {
  const prototype = Object.getPrototypeOf(value)
  return prototype === Object.prototype || prototype === null
}
